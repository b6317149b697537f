/*
 * Checks how dialogs and card lists behave when they are paused, stacked or left with nothing to
 * ask. The tests start a prompt on the running test game and keep its task, move time on with
 * Advance, and then look at the open popups and at whether the task has ended. Popups reads the
 * foreground canvas in the order of its children, on which the check of the sorting order relies.
 */
namespace Ostrovane.Tests;

public sealed class PromptTests : IDisposable
{
    private readonly TestGame _test = TestGame.Start();

    public void Dispose() => _test.Dispose();

    private GameManager Game => _test.Game;

    private FighterModel Fighter => _test.Fighter;

    [Fact]
    public void Play_goes_on_where_it_was_paused()
    {
        var waiting = Game.ZoomCardCustomAction(Fighter.GetMainCard(), "CHOOSE", (_, _) => Task.CompletedTask, required: true, reveal: false);
        _test.Advance(1);
        var popup = Assert.Single(Popups<CardPopup>());

        Game.PauseResolution();
        _test.Advance(1);
        // A card opened in the pause lies beside the waiting one, hence two popups until play goes
        // on.
        Game.ZoomCard(Game.GetEnemy().GetMainCard());
        _test.Advance(1);
        Assert.Equal(2, Popups<CardPopup>().Count);
        Game.UnPauseResolution();
        _test.Advance(2);

        // The very same popup must be left: the waiting one is kept through the pause and not
        // built again, and the card opened meanwhile is gone.
        Assert.Same(popup, Assert.Single(Popups<CardPopup>()));
        Assert.False(waiting.IsCompleted);
        _test.ExpectNoFailures();
    }

    [Fact]
    public void A_list_of_cards_is_back_after_pauses_in_haste()
    {
        Fighter.AddCardToHand(Fighter.GetDeck().DrawCardAtIndex(Game, true, 0));
        var picked = Game.ZoomCardsCustomAction([.. Fighter.GetCardsInHand()], 1, 1, "Pick a card.", "PICK", (_, _) => Task.CompletedTask);
        _test.Advance(0.1f);
        Game.PauseResolution();
        _test.Advance(1);
        Assert.False(_test.IsOnScreen("PICK"));

        Game.ZoomCard(Game.GetEnemy().GetMainCard());
        _test.Advance(1);
        Game.UnPauseResolution();
        _test.Advance(0.1f);
        // Pausing and resuming with no time between them, 0.1 seconds after the first resumption,
        // catches the list while it is still coming back.
        Game.PauseResolution();
        Game.UnPauseResolution();
        _test.Advance(2).Tap("PICK").AdvanceUntil(() => picked.IsCompleted, "the pick");
    }

    [Fact]
    public void A_list_of_cards_whose_last_pick_is_paused_does_not_come_back()
    {
        Fighter.AddCardToHand(Fighter.GetDeck().DrawCardAtIndex(Game, true, 0));
        Fighter.AddCardToHand(Fighter.GetDeck().DrawCardAtIndex(Game, true, 0));
        // Exactly one card is to be picked, so this pick is the last and the list has no reason to
        // return.
        var picked = Game.ZoomCardsCustomAction([.. Fighter.GetCardsInHand()], 1, 1, "Pick a card.", "PICK", swipeUp: true, (card, _) => card.Discard());
        _test.Advance(1);

        // The card still flies to its new place, and then the others to theirs.
        var pick = _test.TextsOnScreen().First(shown => shown.Text == "PICK").Object.WorldPosition;
        _test.Host.Input.Down(pick);
        _test.Host.Input.Up(pick);
        _test.Advance(0.1f);
        Game.PauseResolution();
        _test.Advance(0.4f);
        Game.UnPauseResolution();

        _test.AdvanceUntil(() => picked.IsCompleted, "the pick");
        // Two cards were in hand and one was discarded; an empty hand would mean that the pick was
        // carried out twice.
        Assert.Single(Fighter.GetCardsInHand());
    }

    [Fact]
    public void Each_dialog_opens_in_front_of_the_others()
    {
        for (var i = 0; i < 3; i++)
            _ = Game.AskQuestion("Attack?", ["Yes"]);

        var orders = Popups<QuestionPopup>().Select(popup => popup.Object.Get<Canvas>()!.SortingOrder).ToList();
        // Needed besides the next check, which equal sorting orders would pass as well.
        Assert.Equal(3, orders.Distinct().Count());
        Assert.Equal(orders.Order(), orders);
    }

    [Fact]
    public void Cards_that_must_stay_are_never_offered_for_discarding()
    {
        var card = Fighter.CreateCard(1, true, false);
        // The main card is the one that must stay; only the other may be chosen.
        List<CardModel> cards = [Fighter.GetMainCard(), card];
        Game.SkipTo(GameManager.Turn.GameOver);

        var discarded = Game.DiscardCards(cards, 1, 1, "Select the card to discard.");

        // With one card left for one discard there is no choice to make, so the task is complete
        // on return and no popup opens.
        Assert.True(discarded.IsCompletedSuccessfully);
        // The list that was passed in is itself changed: the main card has been taken out of it.
        Assert.Equal([card], cards);
        Assert.Empty(Popups<GameplayPopup>());
    }

    [Fact]
    public void A_deck_is_shown_with_equal_cards_as_one()
    {
        _ = Game.PreviewDeck(Fighter, null, false);
        _test.Advance(1);

        var shown = _test.Host.Find("UICanvas")!.AllInChildren<CardImage>().Select(view => view.GetCardModel()).ToList();
        Assert.Equal(shown.Count, shown.Select(card => card.GetRef()).Distinct().Count());
        // A view counts for as many cards as its multiple says, and for at least one when that is
        // 0, so that merging equal cards loses none of the total.
        Assert.Equal(FighterModel.FULL_DECK_SIZE + 1, shown.Sum(card => Math.Max(1, card.GetMultiple())));
    }

    private List<T> Popups<T>() where T : class => [.. _test.Host.Find("ForegroundCanvas")!.AllInChildren<T>()];
}
