/*
 * Runs a five-part hero story around Leeta, who becomes ally or rival through the Won and Lost
 * results in the static table. Both branches of Part 2 are played on the same stage and work on
 * its objective tokens: 2A is lost if too many are active at the end, and 2B has the player open
 * one during setup. The tokens are counted on the board at each call, so this card stores no count
 * that could fall out of step.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Stories.HeroStoryCard.CardRef;
using static Ostrovane.Stories.PartPlace;
using EnemyId = Ostrovane.Model.EnemyModel.EnemyId;
using StageId = Ostrovane.Model.StageModel.StageId;
using Who = Ostrovane.Decks.AllyRivalCard.CardRef;

namespace Ostrovane.Stories;

/// <summary>Rhys's story: he once left Leeta behind, and means not to do it again.</summary>
internal sealed class CriminalBackgroundStoryCard : HeroStoryCard
{
    /// <summary>
    /// Reaching this number already loses: 3 active objectives pass, 4 fail.
    /// </summary>
    private const int TooManyVats = 4;

    private static readonly PartRow[] Table =
    [
        new(Part1, WithStage, Ally: Who.Leeta, WithPenalty: true, Goal: new Protect(Who.Leeta, "Leeta", IsAlly: true),
            Won: new(2, Ally: Who.Leeta), Lost: new(1, Rival: Who.Leeta, Penalty: true)),
        new(Part2A, WithStage, EnemyId.OnyxLeague, Stage: StageId.PoisonTheWell,
            Won: new(2), Lost: new(1, Rival: Who.Leeta, Penalty: true)),
        new(Part2B, WithStage, EnemyId.OnyxLeague, Stage: StageId.PoisonTheWell, Goal: new Protect(Who.Leeta, "Leeta", IsAlly: false),
            Won: new(1, Ally: Who.Leeta, Penalty: false), Lost: new(1, Rival: Extra.Nobody)),
        new(Part3A, WithPerk: true, Won: new(2, Perk: true, Penalty: false), Lost: new(1, Ally: Extra.Nobody)),
        new(Part3B, Won: new(1, Perk: true, Penalty: false), Lost: new(1, Penalty: true)),
    ];

    public CriminalBackgroundStoryCard(GameManager gameManager, int id, HeroStoryModel story)
        : base(gameManager, id, story)
    {
    }

    public CriminalBackgroundStoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override PartRow[] Parts => Table;

    protected override string[] Rules => Part == Part2A ? ["If you complete the stage with 4 or more active objectives, you lose."] : [];

    protected override RuleIcon[] Icons =>
        Part == Part2A ? [new(ProgressRed, "Vandal Poison Vats:", LiveCount(CountOpenVats, 0), TooManyVats)] : [];

    protected override string? MissedGoal =>
        Part == Part2A && CountOpenVats() >= TooManyVats ? $"There were {CountOpenVats()} active objectives." : null;

    protected override async Task SetUpPart()
    {
        // Leeta gains the defense only if she is in play as an ally; otherwise the ?. skips the
        // rest of the chain and setup goes on without her.
        if (Part == Part2A)
            GetAllyInPlay(Who.Leeta)?.GetCharacter()!.AddDefense(Defense.Type.Random, 5);
        else if (Part == Part2B)
            await OpenVat();
    }

    /// <summary>
    /// The cast relies on Part 2B's row, which fixes the stage to PoisonTheWell; on a stage with
    /// another main card it would throw. When AskTarget gives null, no objective is opened.
    /// </summary>
    private async Task OpenVat()
    {
        var closed = _board.GetObjectiveTokens(onlyInactive: true, onlyActive: false);
        if (await AskTarget(closed, "Select the objective to set active.") is { } vat)
            await ((PoisonTheWellCard)Stage.GetMainCard()).SetObjectiveActive(vat);
    }

    private int CountOpenVats() => _board.GetObjectiveTokens(onlyInactive: false, onlyActive: true).Count;
}
