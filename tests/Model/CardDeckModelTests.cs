/*
 * Checks how cards travel between the deck, the drawn cards and the discard pile. The undrawn deck
 * is a list of ids, while drawn and discarded cards are objects, so an id that goes back and is
 * drawn again comes as a new object with a new guid. Most tests use the deck of a TestFigure,
 * whose size gives the ids 1 up to that number, and arrange the order with MoveCardToTop. The last
 * test uses the fighter's own deck and the shared settings.
 */
namespace Ostrovane.Tests;

public sealed class CardDeckModelTests : IDisposable
{
    private readonly TestGame _test = TestGame.Start();

    public void Dispose() => _test.Dispose();

    [Fact]
    public async Task An_empty_deck_takes_its_discard_pile_back()
    {
        var deck = new TestFigure(_test.Game, 2).GetDeck()!;
        var first = (await Draw(deck))!;
        var second = (await Draw(deck))!;
        // Both cards are drawn and none is discarded, so there is nothing to take back and the
        // draw yields null.
        Assert.Null(await Draw(deck));
        await first.Discard();

        var again = (await Draw(deck))!;

        Assert.Equal(first.GetId(), again.GetId());
        Assert.NotEqual(first.GetGuid(), again.GetGuid());
        Assert.Equal([second, again], deck.GetDrawnCards());
        Assert.Empty(deck.GetDiscardedCards());
    }

    [Fact]
    public async Task A_card_that_goes_away_while_it_is_drawn_is_followed_by_the_next()
    {
        var deck = new TestFigure(_test.Game, 4).GetDeck()!;
        deck.MoveCardToTop(2);
        // The card moved last lies on top, so the one that sends itself away is drawn first and
        // card 2 follows it.
        deck.MoveCardToTop(CountedCard.SHY_ID);

        var drawn = await Draw(deck);

        Assert.Equal(2, drawn!.GetId());
        Assert.Equal(CountedCard.SHY_ID, Assert.Single(deck.GetDiscardedCards()).GetId());
    }

    [Fact]
    public async Task Cards_that_all_go_away_end_the_draw()
    {
        var deck = new TestFigure(_test.Game, CountedCard.SHY_ID).GetDeck()!;
        // The size of the deck makes sure that this id is in it. Removing the others from the list
        // changes the deck itself. The one card left discards itself when drawn, so a draw that
        // kept shuffling the pile back would never end.
        deck.GetDeckCardIds().RemoveAll(id => id != CountedCard.SHY_ID);

        Assert.Null(await Draw(deck));
        Assert.Null(await Draw(deck));
    }

    [Fact]
    public async Task A_card_returned_to_the_top_is_drawn_next_and_others_are_found_by_id()
    {
        var deck = new TestFigure(_test.Game, 8).GetDeck()!;
        deck.MoveCardToTop(5);
        var card = (await Draw(deck))!;
        await card.ReturnToDeck(isTop: true, isShuffle: false);

        // GetTopCard looks without drawing: card 5 is still there for the draw below. Of 8 cards,
        // 7 and 5 are then gone, which leaves 6.
        Assert.Equal(5, (await deck.GetTopCard(_test.Game))!.GetId());
        Assert.Equal(7, (await deck.DrawSpecificCard(_test.Game, [7], true))!.GetId());
        Assert.Null(await deck.DrawSpecificCard(_test.Game, [7], true));
        Assert.Equal(5, (await Draw(deck))!.GetId());
        Assert.Equal(6, deck.GetDeckCardIds().Count);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_card_whose_pile_has_gone_back_returns_only_once(bool isDrawnAnew)
    {
        var deck = new TestFigure(_test.Game, 4).GetDeck()!;
        var card = (await Draw(deck))!;
        await card.Discard();
        // The id is now back in the deck while the old card object still exists. Returning that
        // object may move the id to the top but must not add a second one, and if the id has been
        // drawn anew it must stay out of the deck.
        deck.ShuffleDiscardsBack();
        deck.MoveCardToBottom(card.GetId());
        if (isDrawnAnew)
            await deck.DrawSpecificCard(_test.Game, [card.GetId()], true);

        await card.ReturnToDeck(isTop: true, isShuffle: false);

        Assert.Equal(!isDrawnAnew, deck.GetDeckCardIds()[0] == card.GetId());
        Assert.Equal([1, 2, 3, 4], deck.GetDeckCardIds().Concat(deck.GetDrawnCards().Select(drawn => drawn.GetId())).Order());
    }

    [Fact]
    public async Task A_restored_deck_deals_the_same_cards()
    {
        var figure = new TestFigure(_test.Game, 8);
        var deck = figure.GetDeck()!;
        var cards = new List<CardModel> { (await Draw(deck))!, (await Draw(deck))! };
        await cards[0].Discard();

        // The new deck starts empty and takes its order from the saved data; the dictionary turns
        // saved guids back into the same card objects.
        var restored = new CardDeckModel(figure, 0).CompleteRestore(deck.GetSaveData(), cards.ToDictionary(card => card.GetGuid()));

        Assert.Equal(deck.GetDeckCardIds(), restored.GetDeckCardIds());
        Assert.Equal(deck.GetDrawnCards(), restored.GetDrawnCards());
        Assert.Equal(deck.GetDiscardedCards(), restored.GetDiscardedCards());
    }

    [Fact]
    public void In_test_mode_the_player_picks_the_card_but_never_in_the_tutorial()
    {
        var deck = _test.Fighter.GetDeck();
        SettingsModel.GetInstance().SetTestMode(true);
        // The draw waits for the player's choice and is left open; a completed task would mean
        // that the card came from the top unasked.
        Assert.False(Draw(deck).IsCompleted);

        _test.Game.GetTutorialManager().StartTutorial(_test.Game);

        Assert.True(Draw(_test.Fighter.GetDeck()).IsCompletedSuccessfully);
    }

    private Task<CardModel?> Draw(CardDeckModel deck) => deck.DrawCard(_test.Game, true);
}
