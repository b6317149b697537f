/*
 * Checks what a single card knows and keeps: its kind and colour by id, the one area it lies in,
 * what a discard does to it and its attachments, and what survives saving. Cards are made directly
 * or through the deck of a TestFigure with size 0, so nothing is dealt that a test did not put
 * there. The areas and piles of the figure then show where a card went.
 */
namespace Ostrovane.Tests;

public sealed class CardModelTests : IDisposable
{
    private readonly TestGame _test = TestGame.Start();

    public void Dispose() => _test.Dispose();

    [Theory]
    [InlineData(0, 0, CardModel.CardType.Fighter, CardModel.CardColor.None)]
    [InlineData(1, 1, CardModel.CardType.Attack, CardModel.CardColor.None)]
    [InlineData(4, 1, CardModel.CardType.Attack, CardModel.CardColor.None)]
    [InlineData(5, 2, CardModel.CardType.Minion, CardModel.CardColor.Blue)]
    [InlineData(8, 2, CardModel.CardType.Minion, CardModel.CardColor.Purple)]
    internal void A_card_follows_from_its_id(int id, int kind, CardModel.CardType type, CardModel.CardColor color)
    {
        // The rows probe the edges of the id ranges: 1 and 4 are both of kind 1, while 5 already
        // belongs to kind 2. Of the kinds tested, kind 2 alone has colours, and there the colour
        // depends on the id as well.
        var card = new CountedCard(_test.Game, id, null);

        Assert.Equal((kind, type, color), (card.GetRef(), card.GetCardType(), card.GetColor()));
    }

    [Fact]
    public async Task Discarding_a_card_discards_its_attachments_first_the_last_one_before_the_others()
    {
        var figure = new TestFigure(_test.Game, 0);
        var (card, first, second) = (Card(1), Card(2), Card(4));
        figure.AddCardToPlayArea(card);
        card.AddAttachedCard(first);
        card.AddAttachedCard(second);
        // Attaching the same card again must have no effect; otherwise it would turn up twice in
        // the discard pile below.
        card.AddAttachedCard(second);
        card.SetGenericCounter(2);
        card.SetExhausted(true);

        await card.Discard();

        // Attachments leave from last to first and the card itself goes last, so it lies at the
        // end of the pile. Its counter and exhaustion are cleared on the way.
        Assert.Equal([second, first, card], figure.GetDeck()!.GetDiscardedCards());
        Assert.Empty(figure.GetCardsInPlayArea());
        Assert.Empty(card.GetAttachments());
        Assert.Null(first.GetAssignedArea());
        Assert.False(card.IsExhausted());
        Assert.Equal(0, card.GetGenericCounter());

        CardModel Card(int id) => figure.GetDeck()!.CreateCard(_test.Game, id, true, true);
    }

    [Fact]
    public void A_card_lies_in_one_area_and_there_once()
    {
        var card = _test.Fighter.GetDeck().CreateCard(_test.Game, 1, true, false);
        _test.Fighter.AddCardToHand(card);

        _test.Fighter.AddCardToPlayArea(card);
        // Adding the card to the same area again must not list it twice, just as the first move
        // had to take it out of the hand.
        _test.Fighter.AddCardToPlayArea(card);

        Assert.Empty(_test.Fighter.GetCardsInHand());
        Assert.Single(_test.Fighter.GetCardsInPlayArea(), card);
    }

    [Theory]
    [InlineData(CardModel.CardType.Boss, false, false)]
    [InlineData(CardModel.CardType.Perk, true, false)]
    [InlineData(CardModel.CardType.Gear, true, true)]
    internal async Task Only_some_cards_are_discarded_and_perks_to_no_pile(CardModel.CardType type, bool leavesPlay, bool joinsPile)
    {
        var figure = new TestFigure(_test.Game, 0);
        var card = new CountedCard(_test.Game, type, figure.GetDeck()!);
        figure.AddCardToPlayArea(card);

        await card.Discard();

        Assert.Equal(leavesPlay, card.IsDiscarded());
        // The card is alone in the play area, so an empty area means that it has left. A boss card
        // stays, a perk leaves without joining the pile, and gear does both.
        Assert.Equal(leavesPlay, figure.GetCardsInPlayArea().Count == 0);
        Assert.Equal(joinsPile, figure.GetDeck()!.GetDiscardedCards().Contains(card));
    }

    [Fact]
    public void A_restored_card_saves_the_same_again()
    {
        var figure = new TestFigure(_test.Game, 0);
        var card = new CountedCard(_test.Game, 7, figure.GetDeck());
        var attached = new CountedCard(_test.Game, 1, figure.GetDeck());
        card.AddAttachedCard(attached);
        card.SetGenericCounter(3);
        card.SetUpgraded(true);
        card.SetExhaustedGreen(true);
        card.SetGenericValue("value");
        var saved = card.GetSaveData();

        var restored = new CountedCard(_test.Game, saved);
        // Restoring takes two steps: the constructor reads the plain values, then the dictionaries
        // resolve the saved guids to the owner and the attached cards.
        restored.CompleteRestore(saved, new() { [figure.GetGuid()] = figure }, new() { [attached.GetGuid()] = attached });

        // Comparing the JSON covers every saved value at once, so a value that is saved but not
        // restored shows up without an assertion of its own.
        Assert.Equal(SaveFile.ToJson(saved), SaveFile.ToJson(restored.GetSaveData()));
        Assert.Equal([attached], restored.GetAttachments());
        Assert.Same(restored.GetAttachments()[0].GetDeck(), restored.GetDeck());
    }
}
