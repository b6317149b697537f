namespace Ostrovane.Board;

partial class BoardManager
{
    public BoardToken? SpawnFighter(FighterModel fighter, Hex? location, bool effects) => throw new NotImplementedException();
    public BoardToken SpawnBoss(EnemyModel boss, CubeIndex location, bool effects) => throw new NotImplementedException();
    public BoardToken SpawnLoot(CubeIndex location, bool effects) => throw new NotImplementedException();
    public BoardToken? SpawnMinion(MinionModel minion, Hex? hex, bool effects) => throw new NotImplementedException();
    public BoardToken? SpawnAllyRival(AllyRivalModel character, Hex? hex, bool effects) => throw new NotImplementedException();
    public Task<BoardToken?> SpawnMinion(MinionModel minion) => throw new NotImplementedException();
    public Task<BoardToken?> SpawnAllyRival(AllyRivalModel character) => throw new NotImplementedException();
    public Task<BoardToken?> SpawnObjective(StageCard card, CubeIndex location, bool effects) => throw new NotImplementedException();
    public Task<BoardToken?> SpawnSpecialToken(CardModel card, CubeIndex location, bool effects) => throw new NotImplementedException();
    public Task<Hex?> GetClosestEmptyHex(Hex center, string instructions) => throw new NotImplementedException();
    public Task<Hex?> GetClosestEmptyHex(List<Hex> centers, string instructions) => throw new NotImplementedException();
    public Task<Hex?> GetClosestHex(BoardToken token, List<Hex> hexes, string instructions) => throw new NotImplementedException();
    public Task<Hex?> GetMinionSpawnHex(MinionModel minion, CubeIndex fighterLocation, CubeIndex[] spawnLocations) => throw new NotImplementedException();
}
