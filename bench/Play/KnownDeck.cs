using System.Reflection;

namespace Ostrovane.Bench;

/// <summary>One of the game's decks, under a name like "fighter Kyoryu".</summary>
/// <param name="Owner">Lays a table with the deck on it, and gives its figure: none for loot, allies and rivals.</param>
internal sealed record KnownDeck(string Name, Func<GameManager, CharacterModel?> Owner)
{
    public const string Loot = "loot";
    public const string Allies = "allies";

    public static IEnumerable<FighterModel.FighterId> Fighters => Enum.GetValues<FighterModel.FighterId>();

    public static IEnumerable<EnemyModel.BossId> Bosses => Enum.GetValues<EnemyModel.BossId>();

    public static IEnumerable<StageModel.StageId> Stages => Enum.GetValues<StageModel.StageId>();

    public static List<KnownDeck> All =>
    [
        .. Fighters.Select(id => new KnownDeck($"fighter {id}", game => Lay(game, fighter: id).Fighter)),
        .. Bosses.Select(id => new KnownDeck($"boss {id}", game => Lay(game, boss: id).Enemy)),
        .. Stages.Select(id => new KnownDeck($"stage {id}", game => Lay(game, stage: id).Stage)),
        .. new[] { Loot, Allies }.Select(name => new KnownDeck(name, game =>
        {
            Lay(game);
            return null;
        })),
    ];

    /// <summary>The main card, the draw deck and, for a fighter, what hero stories put into play.</summary>
    public static IEnumerable<int> GetIds(CharacterModel owner)
    {
        var counts = owner.GetMainCard().GetType().GetField("COUNTS_BY_REF", BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy);
        return Enumerable.Range(0, ((int[]?)counts?.GetValue(null))?.Sum() ?? owner.GetStartingDeckSize() + 1);
    }

    public static bool IsUpgradable(CardModel card) =>
        card is FighterCard && card.GetId() is >= 1 and <= FighterModel.FULL_DECK_SIZE;

    /// <summary>Every card, and after each that has one its upgraded form.</summary>
    public List<CardModel> CreateCards(GameManager game)
    {
        var owner = Owner(game);
        if (Name == Loot)
            return [.. Enumerable.Range(1, GameManager.LOOT_DECK_SIZE).Select(id => game.GetLootDeck().CreateCard(game, id, true, false))];
        if (owner == null)
            return
            [
                .. from id in Enum.GetValues<AllyRivalCard.CardRef>()
                   from isAlly in new[] { true, false }
                   select new AllyRivalCard(game, (int)id, isAlly),
            ];

        List<CardModel> cards = [];
        foreach (var id in GetIds(owner))
        {
            cards.Add(owner.CreateCard(id, true, false));
            if (!IsUpgradable(cards[^1]))
                continue;
            cards.Add(owner.CreateCard(id, true, false));
            cards[^1].SetUpgraded(true);
        }
        return cards;
    }

    private static Situation Lay(
        GameManager game, FighterModel.FighterId fighter = default, EnemyModel.BossId boss = default, StageModel.StageId stage = default) =>
        new(game, [fighter], boss, stage);
}
