namespace Ostrovane.Bench;

/// <summary>Who fights whom, and where.</summary>
internal sealed record Matchup(FighterModel.FighterId[] Fighters, EnemyModel.EnemyId Enemy, StageModel.StageId Stage)
{
    /// <summary>Any of what is built, for one to four fighters. Neighbouring seeds differ in all of it.</summary>
    public static Matchup Pick(int seed)
    {
        var random = new GameRandom(seed);
        var fighters = Enum.GetValues<FighterModel.FighterId>().Where(id => id != FighterModel.FighterId.Max && FighterModel.IsBuilt(id)).ToArray();
        random.Shuffle(fighters);
        return new Matchup(
            fighters[..Math.Min(fighters.Length, random.Range(1, 5))],
            random.Pick(Enum.GetValues<EnemyModel.EnemyId>().Where(EnemyModel.IsBuilt).ToArray()),
            random.Pick(Enum.GetValues<StageModel.StageId>().Where(StageModel.IsBuilt).ToArray()));
    }

    public override string ToString() => $"{string.Join(", ", Fighters)} against {Enemy} in {Stage}";
}
