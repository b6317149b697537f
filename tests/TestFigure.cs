/*
 * Gives tests a figure and cards with fixed, simple behaviour. The figure's card class builds a
 * CountedCard either for an id in a deck or from saved data, and a test can also make a loose one
 * with a type and an effect of its own.
 */
namespace Ostrovane.Tests;

/// <summary>A figure whose deck deals counted cards.</summary>
internal sealed class TestFigure(GameManager game, int deckSize) : CharacterModel(game, 0, deckSize)
{
    public override string GetResourceName() => "Test";
    public override string GetDisplayName() => "FIGURE";
    public override CardClass GetCardClass() => new((game, id, deck, _) => new CountedCard(game, id, deck), (game, saveData) => new CountedCard(game, saveData));
}

/// <summary>One main card, then attacks, then coloured minions. The card of one id sends itself away when it is drawn.</summary>
internal sealed class CountedCard : CardModel
{
    public const int SHY_ID = 3;

    /// <summary>
    /// The three arrays belong together by index: 1 fighter card, 4 attacks and 5 minions make 10
    /// cards, and just the minions have the colour flag.
    /// </summary>
    private static readonly int[] Counts = [1, 4, 5];
    private static readonly CardType[] Types = [CardType.Fighter, CardType.Attack, CardType.Minion];
    private static readonly bool[] Colors = [false, false, true];

    public CountedCard(GameManager game, int id, CardDeckModel? deck)
        : base(game, id, deck, Counts, Types, Colors, true)
    {
    }

    /// <summary>
    /// The id is fixed at 1, so such a card does not discard itself when drawn.
    /// </summary>
    public CountedCard(GameManager game, CardType type, CardDeckModel deck)
        : base(game, 1, type, true) => SetDeck(deck);

    public CountedCard(GameManager game, GameSaveData.CardSaveData saveData)
        : base(game, saveData)
    {
    }

    public Func<Task>? Special { get; init; }

    public override bool CanDoSpecial() => Special != null;

    public override Task ResolveSpecial() => Special?.Invoke() ?? base.ResolveSpecial();

    public override string GetRefName() => "Card";
    public override string GetDisplayName() => $"CARD {_id}";
    public override Sprite? GetComponentSprite(CardComponent component) => null;

    public override void CardDrawn()
    {
        base.CardDrawn();
        if (_id != SHY_ID)
            return;
        // CardDrawn cannot await, so the discard is started and left to run.
        Discard().Forget();
        SetRedraw(true);
    }
}
