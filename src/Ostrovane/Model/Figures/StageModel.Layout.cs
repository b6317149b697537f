/*
 * Holds the board set-up of each stage as tables and looks them up by _id, which is the number of
 * the StageId. The row order must therefore follow that enum, and a new stage needs a row in every
 * table here. Most lookups return plain coordinates, while those that return a Hex ask the board
 * manager for it. GetFighterSpawnLocation goes further: it also looks at which spaces are still
 * empty and may ask the player.
 */
namespace Ostrovane.Model;

/// <summary>Where figures and items enter the board, one row for each stage.</summary>
internal sealed partial class StageModel
{
    /// <summary>
    /// One space for each stage, in cube coordinates whose three parts add up to zero, as in 5 + 5
    /// - 10. Stage 5, Compromised, puts the boss at (11, -1, -10).
    /// </summary>
    public static readonly CubeIndex[] BossSpawnLocations =
    [
        new(5, 5, -10),
        new(10, -5, -5),
        new(5, 2, -7),
        new(5, 2, -7),
        new(5, 3, -8),
        new(11, -1, -10),
        new(5, 6, -11),
        new(5, 2, -7),
        new(0, 5, -5),
        new(5, 6, -11),
    ];

    /// <summary>
    /// Four candidate spaces for each stage. Their number limits how many fighters can be placed,
    /// since an occupied one is no longer offered.
    /// </summary>
    public static readonly CubeIndex[][] FighterSpawnLocations =
    [
        [new(4, -1, -3), new(5, -1, -4), new(5, -2, -3), new(6, -2, -4)],
        [new(0, 8, -8), new(0, 9, -9), new(1, 7, -8), new(1, 8, -9)],
        [new(0, 0, 0), new(0, 9, -9), new(11, -6, -5), new(11, 3, -14)],
        [new(0, 0, 0), new(1, -1, 0), new(10, 4, -14), new(11, 3, -14)],
        [new(0, 5, -5), new(4, 7, -11), new(7, -4, -3), new(11, -2, -9)],
        [new(2, -1, -1), new(3, 7, -10), new(7, 1, -8), new(8, -4, -4)],
        [new(0, 0, 0), new(1, -1, 0), new(11, -6, -5), new(11, -5, -6)],
        [new(0, 4, -4), new(5, -3, -2), new(6, 6, -12), new(11, -2, -9)],
        [new(11, 1, -12), new(11, 0, -11), new(11, -1, -10), new(11, -2, -9)],
        [new(4, -2, -2), new(5, -2, -3), new(5, -3, -2), new(6, -3, -3)],
    ];

    /// <summary>
    /// Five spaces for each stage.
    /// </summary>
    public static readonly CubeIndex[][] LootSpawnLocations =
    [
        [new(1, -1, 0), new(5, 6, -11), new(9, 0, -9), new(11, -4, -7), new(11, 3, -14)],
        [new(1, -1, 0), new(5, 1, -6), new(6, -3, -3), new(10, 4, -14), new(11, 0, -11)],
        [new(0, 6, -6), new(4, 1, -5), new(4, 4, -8), new(7, 2, -9), new(10, -1, -9)],
        [new(0, 2, -2), new(2, 6, -8), new(6, 6, -12), new(8, 2, -10), new(11, -3, -8)],
        [new(0, 8, -8), new(5, -3, -2), new(5, 2, -7), new(8, 5, -13), new(11, 0, -11)],
        [new(0, 5, -5), new(4, 3, -7), new(5, 0, -5), new(6, 6, -12), new(11, 0, -11)],
        [new(0, 4, -4), new(2, 8, -10), new(8, -3, -5), new(10, 4, -14), new(11, -1, -10)],
        [new(3, 0, -3), new(3, 6, -9), new(4, 3, -7), new(5, 3, -8), new(8, 3, -11)],
        [new(0, 0, 0), new(0, 9, -9), new(5, 6, -11), new(10, 4, -14), new(11, -6, -5)],
        [new(0, 1, -1), new(0, 9, -9), new(5, 3, -8), new(7, 5, -12), new(11, -2, -9)],
    ];

    /// <summary>In the order of the objectives' colours.</summary>
    public static readonly CubeIndex[][] ObjectiveSpawnLocations =
    [
        [new(1, 6, -7), new(1, 2, -3), new(9, 2, -11), new(5, 2, -7), new(9, -2, -7)],
        [new(8, 4, -12), new(10, -1, -9), new(1, 2, -3), new(4, -1, -3), new(6, 2, -8)],
        [new(8, -2, -6), new(3, -2, -1), new(8, 5, -13), new(2, 6, -8), new(11, -3, -8)],
        [new(3, 4, -7), new(7, 1, -8), new(4, 2, -6), new(6, 0, -6), new(5, 3, -8)],
        [new(5, 1, -6), new(9, 3, -12), new(2, 0, -2), new(9, -3, -6), new(2, 6, -8)],
        [new(0, 0, 0), new(11, -6, -5), new(5, -3, -2), new(10, 4, -14), new(0, 9, -9)],
        [new(3, 2, -5), new(5, -1, -4), new(3, 5, -8), new(7, 3, -10), new(7, 0, -7)],
        [new(8, -3, -5), new(2, 6, -8), new(3, 1, -4), new(6, 1, -7), new(9, 2, -11)],
        [new(3, 6, -9), new(8, -3, -5), new(8, 4, -12), new(3, 0, -3), new(5, 2, -7)],
        [new(3, 5, -8), new(11, -3, -8), new(10, 2, -12), new(5, -1, -4), new(2, 3, -5)],
    ];

    /// <summary>
    /// The rows differ in length: SupplyAndDemand, row 3, has two spaces, Compromised, row 5, has
    /// five and the others four. Loop over the length of the row instead of a fixed count.
    /// </summary>
    public static readonly CubeIndex[][] MinionSpawnLocations =
    [
        [new(0, 0, 0), new(0, 9, -9), new(10, 4, -14), new(11, -6, -5)],
        [new(0, 5, -5), new(4, 3, -7), new(4, 7, -11), new(9, -3, -6)],
        [new(0, 4, -4), new(6, -3, -3), new(6, 6, -12), new(11, -1, -10)],
        [new(4, 7, -11), new(7, -4, -3)],
        [new(0, 0, 0), new(0, 9, -9), new(11, -6, -5), new(11, 3, -14)],
        [new(0, 3, -3), new(0, 6, -6), new(11, -3, -8), new(11, 1, -12), new(7, 5, -12)],
        [new(0, 8, -8), new(5, -3, -2), new(5, 3, -8), new(11, 1, -12)],
        [new(0, 0, 0), new(0, 9, -9), new(11, -6, -5), new(11, 3, -14)],
        [new(2, 1, -3), new(2, 7, -9), new(9, -4, -5), new(8, 3, -11)],
        [new(0, 3, -3), new(0, 7, -7), new(11, 3, -14), new(11, -6, -5)],
    ];

    public CubeIndex GetBossSpawnLocation() => BossSpawnLocations[_id];

    /// <summary>
    /// Returns the row of the shared table itself, not a copy. A caller that sorts or changes it
    /// would alter the stage for the rest of the program run.
    /// </summary>
    public CubeIndex[] GetFighterSpawnLocations() => FighterSpawnLocations[_id];

    public CubeIndex[] GetLootSpawnLocations() => LootSpawnLocations[_id];

    public CubeIndex[] GetMinionSpawnLocations() => MinionSpawnLocations[_id];

    /// <summary>
    /// The colour's number picks the column, so it has to lie between 0 and 4. In stage 0, colour
    /// number 2 leads to (9, 2, -11).
    /// </summary>
    public CubeIndex GetObjectiveSpawnLocation(CardModel.CardColor color) => ObjectiveSpawnLocations[_id][(int)color];

    /// <summary>
    /// Covers the whole row at once, for callers that need the board spaces of all five colours.
    /// </summary>
    public List<Hex> GetObjectiveSpawnHexes() => _gameManager.GetBoardManager().GetHexes(ObjectiveSpawnLocations[_id]);

    /// <summary>The starting space of one fighter; the player chooses while several are free.</summary>
    public async Task<Hex> GetFighterSpawnLocation(string name)
    {
        var board = _gameManager.GetBoardManager();
        // Occupancy is read anew on each call, so place one fighter before asking for the next, or
        // both may get the same space.
        var free = board.GetHexes(FighterSpawnLocations[_id]).Where(hex => hex.IsEmpty()).ToList();
        if (free.Count == 0)
            throw new InvalidOperationException("No valid fighter starting location.");

        // With a single free space there is nothing to choose and the player is not asked. If two
        // of the four are taken, the choice is between the other two.
        var chosen = free.Count > 1 ? await board.PlayerToChooseHex(free, $"Select the starting space for {name}.", true) : null;
        // A null choice, whether nobody was asked or no hex came back, falls back to the first
        // free space, so the caller always gets a hex.
        return chosen ?? free[0];
    }
}
