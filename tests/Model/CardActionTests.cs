/*
 * Checks what surrounds the effect of a card: the log lines, the stack of cards being resolved,
 * and how an effect ends when it fails, is overlapped or loses its game. The tests call a card's
 * action, play or special directly and then read the log and GetCardBeingResolved, which gives the
 * top of the stack or null. Special injects the effect to be run.
 */
namespace Ostrovane.Tests;

public sealed class CardActionTests : IDisposable
{
    private readonly TestGame _test = TestGame.Start();

    public void Dispose() => _test.Dispose();

    [Fact]
    public async Task An_action_activates_the_attached_cards_and_completes_the_step()
    {
        var fighter = _test.Fighter;
        var card = new CountedCard(_test.Game, 1, null);
        fighter.AddCardToPlayArea(card);
        card.AddAttachedCard(new CountedCard(_test.Game, 2, null));
        card.AddAttachedCard(new CountedCard(_test.Game, 4, null));
        await fighter.StartTurn();
        fighter.CompletePhase(FighterModel.Phase.Threat);

        await card.GetAction("ACTION")!(card, null);

        // The action is logged before the attached cards, which activate in the order in which
        // they were attached.
        Assert.Equal(["KYORYU: CARD 1 Action", "KYORYU: CARD 2 Activate", "KYORYU: CARD 4 Activate"], _test.Log[^3..]);
        Assert.True(fighter.HasInteracted(card));
        Assert.False(fighter.CanPerformAction());
        Assert.Null(_test.Game.GetCardBeingResolved());
    }

    [Fact]
    public async Task A_failed_effect_is_logged_and_leaves_its_card_on_the_stack()
    {
        var card = new CountedCard(_test.Game, 1, null);

        await Assert.ThrowsAsync<NotSupportedException>(() => card.DoPlayCard(null));

        Assert.Contains(_test.Log, line => line.EndsWith("CARD 1 Error resolving Play Card:"));
        Assert.Same(card, _test.Game.GetCardBeingResolved());
    }

    [Fact]
    public void A_card_that_the_player_uses_meanwhile_ends_first()
    {
        var outer = new CountedCard(_test.Game, 1, null) { Special = () => Time.Wait(1) };
        var inner = new CountedCard(_test.Game, 2, null) { Special = () => Time.Wait(2) };
        var (first, second) = (outer.DoSpecial(), inner.DoSpecial());

        // The outer effect's wait of 1 is over at 1.5, but the inner card still lies on top of it
        // until 2, so the first task has to stay open. At 2.5 both are done.
        _test.Advance(1.5f);
        Assert.False(first.IsCompleted);
        Assert.Same(inner, _test.Game.GetCardBeingResolved());

        _test.Advance(1);
        Assert.True(first.IsCompletedSuccessfully && second.IsCompletedSuccessfully);
        Assert.Null(_test.Game.GetCardBeingResolved());
    }

    [Fact]
    public async Task An_effect_that_outlives_its_game_stops_without_a_word()
    {
        var card = new CountedCard(_test.Game, 1, null) { Special = EndGame };

        await Assert.ThrowsAsync<AbortedException>(card.DoSpecial);

        // The line that announces the special is still the last one, so the abort adds no error
        // line, unlike the failure above.
        Assert.EndsWith("CARD 1 Special", _test.Log[^1]);

        Task EndGame()
        {
            _test.Game.Session.End();
            return Task.CompletedTask;
        }
    }
}
