/*
 * Checks what the editor offers and does when a player changes a running fight by hand. Most tests
 * set up a Fight, switch on edit mode and pass an editor task to Run together with the options to
 * choose, in order. The last test needs no player, because it moves the game to its end before it
 * calls the editor. Each test creates and disposes its own game, so no state is shared.
 */
namespace Ostrovane.Tests;

public sealed class CardEditTests
{
    [Fact]
    public void A_fallen_minion_has_no_token_to_move()
    {
        using var fight = Fight.Arcade(EnemyModel.BossId.Dmitri, FighterModel.FighterId.Kyoryu);
        var boris = fight.Minion(TheBrotherhoodCard.CardRef.Boris, 5, 0);
        fight.Game.StartEditMode();
        Assert.True(boris.GetMainCard().CanEditMoveToken());

        fight.Damage(boris, Attack.Type.Direct, 99);

        Assert.False(boris.GetMainCard().CanEditMoveToken());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_loot_of_a_figure_felled_in_the_editor_comes_at_once(bool isDiscarded)
    {
        using var fight = Fight.Arcade();
        var rival = fight.Rival(AllyRivalCard.CardRef.Hanzo, 5, 0);
        fight.Health(rival, 1);
        fight.Game.StartEditMode();

        // The rival has 1 health, so discarding its main card and adding one wound both fell it.
        // Exactly one loot card must come, without any further step.
        if (isDiscarded)
            fight.Run(rival.GetMainCard().DoEditMoveCard(), "DISCARD");
        else
            fight.Run(rival.GetMainCard().DoEditStats(), "WOUNDS", "+1");

        Assert.Single(fight.Fighter.GetCardsInLootArea());
    }

    [Fact]
    public void A_fallen_minion_is_not_offered_a_place_in_play_without_his_figure()
    {
        using var fight = Fight.Arcade();
        var tyrone = fight.Minion(TheCartelCard.CardRef.Tyrone, 5, 0);
        fight.Damage(tyrone, Attack.Type.Direct, 99);
        fight.Game.StartEditMode();

        // The question stays open while its options are read from the screen. Choosing DECK
        // afterwards lets the task finish before the fight is disposed.
        var moving = tyrone.GetMainCard().DoEditMoveCard();

        Assert.False(fight.Screen.Advance(1).IsOnScreen("PLAY AREA"));
        fight.Run(moving, "DECK");
    }

    [Fact]
    public void An_exhausted_card_is_fresh_again_in_the_hand()
    {
        using var fight = Fight.Arcade();
        var card = fight.InPlay(KyoryuCard.CardRef.Shockwave);
        card.SetExhausted(true);
        fight.Game.StartEditMode();

        fight.Run(card.DoEditMoveCard(), "HAND");

        Assert.False(card.IsExhausted());
    }

    /// <summary>Once the game is over the editor's question answers with its first option, and so shows which place comes first.</summary>
    [Theory]
    [InlineData(CardModel.CardType.Tactic, "hand", "play")]
    [InlineData(CardModel.CardType.Tactic, "play", "hand")]
    [InlineData(CardModel.CardType.Tactic, "pile", "play")]
    [InlineData(CardModel.CardType.Attack, "hand", "pile")]
    [InlineData(CardModel.CardType.Attack, "pile", "hand")]
    internal async Task A_card_moves_to_a_place_where_it_can_lie_and_to_no_other(CardModel.CardType type, string from, string to)
    {
        using var test = TestGame.Start();
        var fighter = test.Fighter;
        var card = new CountedCard(test.Game, type, fighter.GetDeck());
        // The card is built directly and not drawn, so it is entered among the drawn cards by
        // hand.
        fighter.GetDeck().GetDrawnCards().Add(card);
        if (from == "play")
            fighter.AddCardToPlayArea(card);
        else
            fighter.AddCardToHand(card);
        // The card has been put in the hand first, so that it reaches the pile by a normal
        // discard.
        if (from == "pile")
            await card.Discard();
        test.Game.SkipTo(GameManager.Turn.GameOver);

        await card.DoEditMoveCard();

        // All three areas are searched, so a card that also stayed behind at its old place would
        // fail here. An attack goes from hand to pile and back, never into play, while a tactic in
        // the pile goes to play first.
        Assert.Equal([to], Places());

        IEnumerable<string> Places()
        {
            if (fighter.GetCardsInHand().Contains(card))
                yield return "hand";
            if (fighter.GetCardsInPlayArea().Contains(card))
                yield return "play";
            if (fighter.GetDeck().GetDiscardedCards().Contains(card))
                yield return "pile";
        }
    }
}
