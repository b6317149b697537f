namespace Ostrovane.Tests;

/// <summary>Walks every card of every built deck and lists what is missing.</summary>
public sealed class DeckTests : IDisposable
{
    private readonly TestGame _test = new();
    private readonly List<string> _faults = [];

    public void Dispose() => _test.Dispose();

    internal static IEnumerable<FighterModel.FighterId> Fighters => Enum.GetValues<FighterModel.FighterId>().Where(FighterModel.IsBuilt);

    internal static IEnumerable<EnemyModel.BossId> Bosses => Enum.GetValues<EnemyModel.BossId>().Where(id => EnemyModel.BossCards[(int)id] != null);

    internal static IEnumerable<StageModel.StageId> Stages => Enum.GetValues<StageModel.StageId>().Where(StageModel.IsBuilt);

    public static TheoryData<string> Decks =>
    [
        .. Fighters.Select(id => $"fighter {id}"),
        .. Bosses.Select(id => $"boss {id}"),
        .. Stages.Select(id => $"stage {id}"),
        "loot",
    ];

    [Theory]
    [MemberData(nameof(Decks))]
    public void Every_card_is_complete(string deck)
    {
        var (kind, name) = (deck.Split(' ')[0], deck.Split(' ')[^1]);
        CharacterModel? owner = kind switch
        {
            "fighter" => new FighterModel(_test.Game, Enum.Parse<FighterModel.FighterId>(name)),
            "boss" => CreateEnemy(Enum.Parse<EnemyModel.BossId>(name)),
            "stage" => new StageModel(_test.Game, Enum.Parse<StageModel.StageId>(name)),
            _ => null,
        };
        _test.Game._lootDeck = new CardDeckModel(GameManager.LOOT_DECK_SIZE);

        foreach (var id in GetIds(owner))
            CheckCard(owner, id);

        Assert.Empty(_faults);
    }

    /// <summary>The main card, the draw deck and, for a fighter, what hero stories put into play.</summary>
    private static IEnumerable<int> GetIds(CharacterModel? owner) => owner == null
        ? Enumerable.Range(1, GameManager.LOOT_DECK_SIZE)
        : Enumerable.Range(0, GetCounts(owner).Sum());

    /// <summary>How many copies of each kind the figure's deck has.</summary>
    internal static int[] GetCounts(CharacterModel owner) =>
        (int[])owner.CreateCard(0, true, false).GetType().GetField("COUNTS_BY_REF")!.GetValue(null)!;

    private EnemyModel CreateEnemy(EnemyModel.BossId boss)
    {
        _test.Game._enemy = new EnemyModel(_test.Game, EnemyModel.GetEnemyId(boss), boss);
        return _test.Game._enemy;
    }

    private void CheckCard(CharacterModel? owner, int id)
    {
        var plain = CreateCard();
        CheckFaces(plain);
        CheckSaving(plain, owner);

        if (plain.GetCardType() is not (CardModel.CardType.Attack or CardModel.CardType.Tactic or CardModel.CardType.Ability) || owner is not FighterModel)
            return;

        var upgraded = CreateCard();
        upgraded.SetUpgraded(true);
        CheckFaces(upgraded);
        CheckSaving(upgraded, owner);
        Check(upgraded, "an upgrade changes the rules", IsPlaceholder(plain) || upgraded.GetRuleText(true) != plain.GetRuleText(true));

        CardModel CreateCard() => owner?.CreateCard(id, true, false) ?? _test.Game._lootDeck.CreateCard(_test.Game, id, true, false);
    }

    private void CheckFaces(CardModel card)
    {
        Check(card, "a kind", card.GetRefName() is { Length: > 0 } name && !char.IsDigit(name[0]));
        Check(card, "a name", IsPlaceholder(card) || card.GetDisplayName() is not ("" or "UNKNOWN"));
        Check(card, "a subtitle", card.GetSubtitle(true) != "");
        Check(card, "a picture", (card.GetComponentSprite(CardModel.CardComponent.Art) ?? card.GetComponentSprite(CardModel.CardComponent.ArtBackground)) != null);
        Check(card, "a view", Resources.HasTemplate(card.GetPrefabResourcePath()));
        foreach (var front in new[] { true, false })
        {
            var text = card.GetRuleText(front);
            Check(card, "a rule text", IsPlaceholder(card) || text != "");
            Check(card, "tidy rules", !text.Contains("  ") || text.Contains(CardModel.RULE_TEXT_HR));
            Check(card, "closed tags", text.Split("<b>").Length == text.Split("</b>").Length);

            var icons = card.GetRuleIcons(front);
            Check(card, "rule icons", icons?.Count > 0);
            Check(card, "a new strip for each call", icons != card.GetRuleIcons(front));
            Check(card, "texts on word labels", icons?.TrueForAll(icon => icon.GetIconType() != RuleIcon.IconType.OpText || icon.GetText() != null) == true);
        }
    }

    /// <summary>A saved card comes back the same, whatever its state.</summary>
    private void CheckSaving(CardModel card, CharacterModel? owner)
    {
        card.SetGenericCounter(3);
        card.SetTagged(true);
        var saved = card.GetSaveData();
        var figures = new[] { owner, card.GetCharacter(), card.GetSpecialCharacter() }.OfType<CharacterModel>().DistinctBy(figure => figure.GetGuid()).ToDictionary(figure => figure.GetGuid());

        var restored = owner?.CreateCard(saved) ?? new LootCard(_test.Game, saved);
        restored.CompleteRestore(saved, figures, []);

        Check(card, "the same record after a restore", SaveFile.ToJson(restored.GetSaveData()) == SaveFile.ToJson(saved));
        Check(card, "the same figure after a restore", restored.GetCharacter() == card.GetCharacter());
        Check(card, "the same rules after a restore", restored.GetDisplayName() == card.GetDisplayName() && restored.GetRuleText(true) == card.GetRuleText(true));
    }

    /// <summary>MAX has the shape of a deck, but neither names nor rules.</summary>
    private static bool IsPlaceholder(CardModel card) => card is FighterCardTemplate;

    private void Check(CardModel card, string what, bool isMet)
    {
        if (!isMet)
            _faults.Add($"{card.GetType().Name} {card.GetId()}{(card.IsUpgraded() ? "*" : "")} lacks {what}.");
    }
}
