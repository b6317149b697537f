namespace Ostrovane.Bench;

/// <summary>An arcade game: who fights whom, and where.</summary>
internal sealed record Matchup(FighterModel.FighterId[] Fighters, EnemyModel.EnemyId Enemy, StageModel.StageId Stage) : Outing("arcade")
{
    public static IEnumerable<FighterModel.FighterId> Playable => KnownDeck.Fighters.Where(id => id != FighterModel.FighterId.Max);

    /// <summary>Any enemy and stage, for one to four fighters. Neighbouring seeds differ in all of it.</summary>
    public static Matchup Pick(int seed)
    {
        var random = new GameRandom(seed);
        var fighters = Playable.ToArray();
        random.Shuffle(fighters);
        return new Matchup(
            fighters[..random.Range(1, FighterModel.MOST_FIGHTERS + 1)],
            random.Pick(Enum.GetValues<EnemyModel.EnemyId>()),
            random.Pick(Enum.GetValues<StageModel.StageId>()));
    }

    public override string ToString() => $"{string.Join(", ", Fighters)} against {Enemy} in {Stage}";
}
