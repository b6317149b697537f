namespace Ostrovane.Tests;

public sealed class CardActionTests : IDisposable
{
    private readonly CardTable _table = new();

    public void Dispose() => _table.Dispose();

    [Fact]
    public async Task An_action_activates_the_attached_cards_and_completes_the_step()
    {
        var fighter = new FighterModel(_table.Game, FighterModel.FighterId.Kyoryu);
        var card = new TestCard(_table.Game, 1, null);
        fighter.AddCardToPlayArea(card);
        card.AddAttachedCard(new TestCard(_table.Game, 2, null));
        card.AddAttachedCard(new TestCard(_table.Game, 4, null));
        await fighter.StartTurn();
        fighter.CompletePhase(FighterModel.Phase.Threat);

        await card.GetAction("ACTION")!(card, null);

        Assert.Equal(["KYORYU: CARD 1 Action", "KYORYU: CARD 2 Activate", "KYORYU: CARD 4 Activate"], _table.Log[^3..]);
        Assert.True(fighter.HasInteracted(card));
        Assert.False(fighter.CanPerformAction());
        Assert.Null(_table.Game.GetCardBeingResolved());
    }

    [Fact]
    public async Task A_failed_effect_is_logged_and_leaves_its_card_on_the_stack()
    {
        var card = new TestCard(_table.Game, 1, null);

        await Assert.ThrowsAsync<NotSupportedException>(() => card.DoPlayCard(null));

        Assert.Contains(_table.Log, line => line.EndsWith("CARD 1 Error resolving Play Card:"));
        Assert.Same(card, _table.Game.GetCardBeingResolved());
    }

    [Fact]
    public void A_card_that_the_player_uses_meanwhile_ends_first()
    {
        var outer = new TestCard(_table.Game, 1, null) { Special = () => Time.Wait(1) };
        var inner = new TestCard(_table.Game, 2, null) { Special = () => Time.Wait(2) };
        var (first, second) = (outer.DoSpecial(), inner.DoSpecial());

        Advance(1.5f);
        Assert.False(first.IsCompleted);
        Assert.Same(inner, _table.Game.GetCardBeingResolved());

        Advance(1);
        Assert.True(first.IsCompletedSuccessfully && second.IsCompletedSuccessfully);
        Assert.Null(_table.Game.GetCardBeingResolved());

        static void Advance(float seconds)
        {
            for (var time = 0f; time < seconds; time += 0.1f)
                Host.Current.Frame(0.1f);
        }
    }

    [Fact]
    public async Task An_effect_that_outlives_its_game_stops_without_a_word()
    {
        var card = new TestCard(_table.Game, 1, null) { Special = EndGame };

        await Assert.ThrowsAsync<AbortedException>(card.DoSpecial);

        Assert.EndsWith("CARD 1 Special", _table.Log[^1]);

        Task EndGame()
        {
            _table.Game.Session.End();
            return Task.CompletedTask;
        }
    }
}
