namespace Ostrovane.Model;

/// <summary>The spaces that a stage treats in a way of its own. Its rules and the picture of its board both read them here.</summary>
internal sealed partial class StageModel
{
    /// <summary>A conveyor belt: it carries whatever is on it from <paramref name="First"/> in steps of <paramref name="Step"/>.</summary>
    public sealed record Belt(CubeIndex First, CubeIndex Step, int Length)
    {
        /// <summary>From the first space to the last, without the buzzsaw.</summary>
        public CubeIndex[] Spaces { get; } = [.. Enumerable.Range(0, Length).Select(i => First + new CubeIndex(Step.x * i, Step.y * i))];

        /// <summary>The space after the last one.</summary>
        public CubeIndex Buzzsaw => Spaces[^1] + Step;
    }

    /// <summary>The belts of UNDER DESTRUCTION, in the order in which they run.</summary>
    public static readonly Belt[] Belts =
    [
        new(new(6, -2), new(1, 0), 4),
        new(new(5, 0), new(-1, 0), 5),
        new(new(4, 2), new(-1, 1), 4),
        new(new(2, 7), new(1, -1), 5),
        new(new(9, 0), new(0, 1), 4),
    ];

    /// <summary>The walls, cover, recruit spaces, safe rooms, cloning tanks or buzzsaws of a stage; empty when it has no terrain.</summary>
    public static CubeIndex[] GetTerrainLocations(StageId id) => id switch
    {
        StageId.RightToRemainSilent =>
        [
            new(0, 7), new(1, 6), new(2, 5), new(3, 5), new(4, 5),
            new(2, 2), new(3, 1), new(4, 0),
            new(7, -1), new(8, -1), new(9, -1), new(10, -2), new(11, -2),
            new(7, 3), new(8, 2),
        ],
        StageId.SupplyAndDemand =>
            [new(0, 8), new(1, 4), new(2, -1), new(2, 1), new(5, -2), new(8, -3), new(8, 4), new(10, -1), new(10, 2), new(11, -4)],
        StageId.RevodEvavevod => [new(0, 4), new(5, 6), new(6, -3), new(11, -1)],
        StageId.Compromised => [new(5, 1), new(5, 2), new(5, 3), new(6, 1), new(6, 2)],
        StageId.OriginalCopy => [new(2, 3), new(5, -2), new(2, 6), new(8, 3), new(8, 0)],
        StageId.VurivOvarurozavo => [.. Belts.Select(belt => belt.Buzzsaw)],
        StageId.RozoRazidovar or StageId.SuddenDeath or StageId.CashedOut or StageId.PoisonTheWell => [],
    };

    /// <summary>This stage's terrain on the board, in the order of <see cref="GetTerrainLocations"/>.</summary>
    public List<Hex> GetTerrainHexes() => _gameManager.GetBoardManager().GetHexes(GetTerrainLocations((StageId)_id));

    /// <summary>Tells the board what this stage's terrain is to those who move.</summary>
    public void MarkTerrain(Hex.SpecialType type) => GetTerrainHexes().ForEach(hex => hex.SetSpecialType(type));
}
