/*
 * Creates the cards of one known deck per test case and checks their texts, pictures, icons,
 * upgrades and saved records. Check does not stop at a failure but adds a line to _faults, and the
 * single assertion at the end reports the whole list. Faces and upgrades are checked first,
 * because CheckSaving changes the counter and the tag of the cards.
 */
using Ostrovane.Bench;

namespace Ostrovane.Tests;

/// <summary>Walks every card of every deck and lists what is missing.</summary>
public sealed class DeckTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so every deck starts with a fresh game and an
    /// empty list of faults.
    /// </summary>
    private readonly TestGame _test = new();
    private readonly List<string> _faults = [];

    public void Dispose() => _test.Dispose();

    public static TheoryData<string> Decks => [.. KnownDeck.All.Select(deck => deck.Name)];

    [Theory]
    [MemberData(nameof(Decks))]
    public void Every_card_is_complete(string deck)
    {
        var cards = KnownDeck.All.Single(known => known.Name == deck).CreateCards(_test.Game);
        foreach (var (index, card) in cards.Index())
        {
            CheckFaces(card);
            // Relies on CreateCards putting an upgraded card directly after its plain version,
            // which is the one it is compared with.
            if (card.IsUpgraded())
                Check(card, "an upgrade that changes the rules", IsPlaceholder(card) || card.GetRuleText(true) != cards[index - 1].GetRuleText(true));
        }
        cards.ForEach(CheckSaving);

        // Both sides of a card can report the same fault, so duplicates are dropped.
        Assert.True(_faults.Count == 0, string.Join("\n", _faults.Distinct()));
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
            // Two spaces in a row are accepted only in a text that contains the rule line.
            Check(card, "tidy rules", !text.Contains("  ") || text.Contains(CardModel.RULE_TEXT_HR));
            // Splitting at n tags gives n + 1 parts, so equal lengths mean as many closing tags as
            // opening ones.
            Check(card, "closed tags", text.Split("<b>").Length == text.Split("</b>").Length);

            var icons = card.GetRuleIcons(front);
            Check(card, "rule icons", icons?.Count > 0);
            // Compares references: two calls must not hand out the same list, or a change to one
            // strip would show in the other.
            Check(card, "a new strip for each call", icons != card.GetRuleIcons(front));
            Check(card, "texts on word labels", icons?.TrueForAll(icon => icon.GetIconType() != RuleIcon.IconType.OpText || icon.GetText() != null) == true);
        }
    }

    /// <summary>A saved card comes back the same, whatever its state.</summary>
    private void CheckSaving(CardModel card)
    {
        var owner = card.GetSourceCharacter();
        // Counter and tag are set so that the record holds more than the values of an untouched
        // card.
        card.SetGenericCounter(3);
        card.SetTagged(true);
        var saved = card.GetSaveData();
        // The three roles may be empty or filled by the same figure. Empty ones are dropped and
        // repeated ones merged, as ToDictionary throws on a duplicate key.
        var figures = new[] { owner, card.GetCharacter(), card.GetSpecialCharacter() }.OfType<CharacterModel>().DistinctBy(figure => figure.GetGuid()).ToDictionary(figure => figure.GetGuid());

        // A card with an owner is restored by that owner; one without is built directly, as an
        // ally or rival card or else as loot.
        var restored = owner?.CreateCard(saved)
            ?? (card is AllyRivalCard ? new AllyRivalCard(_test.Game, saved) : (CardModel)new LootCard(_test.Game, saved));
        restored.CompleteRestore(saved, figures, []);

        // The records are compared as JSON, so that their content counts and not their identity.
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
