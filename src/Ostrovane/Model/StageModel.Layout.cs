/*
 * Finds the spawn spaces of a stage by using _id as the row number in each table. The lookups do
 * no range check of their own, so rows must follow the order of StageId.
 */
namespace Ostrovane.Model;

internal sealed partial class StageModel
{
    public static readonly CubeIndex[] BossSpawnLocations = [];
    public static readonly CubeIndex[][] FighterSpawnLocations = [];
    public static readonly CubeIndex[][] LootSpawnLocations = [];
    public static readonly CubeIndex[][] ObjectiveSpawnLocations = [];
    public static readonly CubeIndex[][] MinionSpawnLocations = [];

    public CubeIndex GetBossSpawnLocation() => BossSpawnLocations[_id];

    public CubeIndex[] GetFighterSpawnLocations() => FighterSpawnLocations[_id];

    public CubeIndex[] GetLootSpawnLocations() => LootSpawnLocations[_id];

    public CubeIndex[] GetMinionSpawnLocations() => MinionSpawnLocations[_id];

    /// <summary>
    /// The stage picks the row and the colour's number the column, so each row must follow the
    /// order of the colours.
    /// </summary>
    public CubeIndex GetObjectiveSpawnLocation(CardModel.CardColor color) => ObjectiveSpawnLocations[_id][(int)color];

    public List<Hex> GetObjectiveSpawnHexes() => throw new NotImplementedException();

    /// <summary>The starting space of one fighter; the player chooses while several are free.</summary>
    public Task<Hex> GetFighterSpawnLocation(string name) => throw new NotImplementedException();
}
