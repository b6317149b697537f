using static Ostrovane.Decks.RevodEvavevodCard.CardRef;
using ChallengeId = Ostrovane.Game.ChallengesManager.ChallengeId;

namespace Ostrovane.Frontend;

/// <summary>The position from which a challenge's part starts. The fighter is about to act, and no crate lies on the board yet.</summary>
/// <remarks>
/// Nothing is left to chance. A fighter's dice fall hit, guard, hit, both, hit, critical, so that 1 to 6 of them give 1, 1, 2, 3, 4
/// and 6 hits; the enemy's dice and random defense tokens come as punch, kick, grapple. Every defeated minion draws loot, so the
/// loot deck is stacked for as many cards as a player can get. The solutions are played in the tests.
/// </remarks>
internal sealed class Puzzle : Situation
{
    private Puzzle(GameManager game, FighterModel.FighterId fighter, EnemyModel.BossId boss, StageModel.StageId stage)
        : base(game, [fighter], boss, stage) => SortDecks().Turn(Fighter);

    /// <summary>How each part is arranged, by the resource path of its start state.</summary>
    public static IEnumerable<KeyValuePair<string, Func<GameManager, Situation>>> ByPath =>
    [
        .. Series(ChallengeId.Basics, ForKyoryu, BasicsPuzzles.Parts),
        .. Series(ChallengeId.Kyoryu, ForKyoryu, KyoryuPuzzles.Parts),
        .. Series(ChallengeId.Megan, ForMegan, MeganPuzzles.Parts),
    ];

    public void Stand((int X, int Y) fighter, (int X, int Y) boss) => Place(Enemy, boss.X, boss.Y).Place(Fighter, fighter.X, fighter.Y);

    public void Hand(params CardKind[] kinds) => Array.ForEach(kinds, kind => Hand(kind, isUpgraded: false));

    public void InPlay(params CardKind[] kinds) => Array.ForEach(kinds, kind => InPlay(kind, isUpgraded: false));

    public void Crates(params (int X, int Y)[] spaces) => Crates(spaces.Select(space => new CubeIndex(space.X, space.Y)));

    /// <summary>A minion who has only so much health left.</summary>
    public MinionModel Minion(CardKind kind, int x, int y, int health)
    {
        var minion = Minion(kind, x, y);
        Health(minion, health);
        return minion;
    }

    /// <summary>Fresh recruits come out of the supply onto these spaces.</summary>
    public void Recruits(params (int X, int Y)[] spaces)
    {
        var supply = (RevodEvavevodCard)Card(FreshRecruits);
        foreach (var (x, y) in spaces)
            Board.SpawnSpecialToken(supply.CreateRecruit(), Space(x, y).GetIndex(), effects: false).Forget();
        supply.DecreaseGenericCounter(spaces.Length);
    }

    private static IEnumerable<KeyValuePair<string, Func<GameManager, Situation>>> Series(
        ChallengeId challenge, Func<GameManager, Puzzle> lay, Action<Puzzle>[] parts) =>
        parts.Select((arrange, part) => KeyValuePair.Create(ChallengesManager.GetStartPath(challenge, part), Situation (GameManager game) =>
        {
            var puzzle = lay(game);
            arrange(puzzle);
            return puzzle;
        }));

    private static Puzzle ForKyoryu(GameManager game) =>
        new(game, FighterModel.FighterId.Kyoryu, EnemyModel.BossId.Dmitri, StageModel.StageId.RozoRazidovar);

    /// <summary>With what JUAN and the stage always bring along.</summary>
    private static Puzzle ForMegan(GameManager game)
    {
        var table = new Puzzle(game, FighterModel.FighterId.Megan, EnemyModel.BossId.Juan, StageModel.StageId.RevodEvavevod);
        table.InPlay(TheCartelCard.CardRef.FlintlockCarbine, power: 2);
        table.InPlay(FreshRecruits);
        table.Threat(TrueUnderdog);
        table.Stack(EdgeOfDefeat, EdgeOfDefeat);
        table.Stage.MarkTerrain(Hex.SpecialType.BlockedSpace);
        return table;
    }
}
