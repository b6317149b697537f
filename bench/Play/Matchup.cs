namespace Ostrovane.Bench;

/// <summary>Who fights whom, and where.</summary>
internal sealed record Matchup(FighterModel.FighterId[] Fighters, EnemyModel.EnemyId Enemy, StageModel.StageId Stage)
{
    /// <summary>Any enemy and stage, for one to four fighters. Neighbouring seeds differ in all of it.</summary>
    public static Matchup Pick(int seed)
    {
        var random = new GameRandom(seed);
        var fighters = Enum.GetValues<FighterModel.FighterId>().Where(id => id != FighterModel.FighterId.Max).ToArray();
        random.Shuffle(fighters);
        return new Matchup(
            fighters[..Math.Min(fighters.Length, random.Range(1, 5))],
            random.Pick(Enum.GetValues<EnemyModel.EnemyId>()),
            random.Pick(Enum.GetValues<StageModel.StageId>()));
    }

    public override string ToString() => $"{string.Join(", ", Fighters)} against {Enemy} in {Stage}";
}
