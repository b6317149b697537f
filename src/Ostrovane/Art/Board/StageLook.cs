/*
 * Keeps the colours and emblem of ten stages in one fixed table, from which the board's painters
 * derive their inks. Of finds a look by the stage's number and Find by its name, which it first
 * parses into an id and then passes to Of.
 */
using SkiaSharp;
using static Ostrovane.Model.StageModel;

namespace Ostrovane.Art;

/// <summary>The colours and the sign of a stage. The spot is that of its cards.</summary>
internal sealed record StageLook(StageId Id, SKColor Spot, SKColor Ground, SKColor Plate, SKColor Accent, string Emblem)
{
    /// <summary>
    /// A look's place in this list must equal the number of its StageId, because Of goes by
    /// position and does not compare the Id. If two rows changed places, each stage would get the
    /// other's colours, and its Id as well.
    /// </summary>
    private static readonly StageLook[] All =
    [
        new(StageId.RozoRazidovar, new(0xFF4C8C9B), new(0xFF253740), new(0xFF44606E), new(0xFFF2B01E), "TreasureChest"),
        new(StageId.SuddenDeath, new(0xFFB0444E), new(0xFF35191F), new(0xFF5A2E37), new(0xFFFF5A4A), "BoxingGlove"),
        new(StageId.RightToRemainSilent, new(0xFF6C7F8C), new(0xFF262B30), new(0xFF46505A), new(0xFFA9C3D2), "Handcuffs"),
        new(StageId.SupplyAndDemand, new(0xFFA8824A), new(0xFF33281B), new(0xFF5B4830), new(0xFFE8BE7C), "Package"),
        new(StageId.RevodEvavevod, new(0xFF5D74A8), new(0xFF20252F), new(0xFF3C4659), new(0xFF8DB0E8), "YinYang"),
        new(StageId.Compromised, new(0xFF3F8C6A), new(0xFF1C2F33), new(0xFF345259), new(0xFF5CD98A), "DoorOpen"),
        new(StageId.OriginalCopy, new(0xFF2F8F88), new(0xFF162C30), new(0xFF2A4F54), new(0xFF62E8CC), "Flask"),
        new(StageId.CashedOut, new(0xFF3E8C57), new(0xFF15301F), new(0xFF28593C), new(0xFFF05A92), "CardsSpade"),
        new(StageId.PoisonTheWell, new(0xFF3A78B5), new(0xFF15263D), new(0xFF274A73), new(0xFF9BE35A), "BottleTonicSkull"),
        new(StageId.VurivOvarurozavo, new(0xFFC07A2E), new(0xFF332914), new(0xFF62502B), new(0xFFFF9440), "Crane"),
    ];

    public static StageLook Of(StageId id) => All[(int)id];

    /// <summary>
    /// The name must match the enum's spelling and case; text that does not parse gives null.
    /// </summary>
    public static StageLook? Find(string resourceName) => Enum.TryParse<StageId>(resourceName, out var id) ? Of(id) : null;
}
