namespace Ostrovane.Tests;

public sealed class CardEditTests : IDisposable
{
    private readonly TestGame _test = TestGame.Start();

    public void Dispose() => _test.Dispose();

    /// <summary>Once the game is over the editor's question answers with its first option, and so shows which place comes first.</summary>
    [Theory]
    [InlineData(CardModel.CardType.Tactic, "hand", "play")]
    [InlineData(CardModel.CardType.Tactic, "play", "hand")]
    [InlineData(CardModel.CardType.Tactic, "pile", "play")]
    [InlineData(CardModel.CardType.Attack, "hand", "pile")]
    [InlineData(CardModel.CardType.Attack, "pile", "hand")]
    internal async Task A_card_moves_to_a_place_where_it_can_lie_and_to_no_other(CardModel.CardType type, string from, string to)
    {
        var fighter = _test.Fighter;
        var card = new CountedCard(_test.Game, type, fighter.GetDeck());
        if (from == "play")
            fighter.AddCardToPlayArea(card);
        else
            fighter.AddCardToHand(card);
        if (from == "pile")
            await card.Discard();
        _test.Game.SkipTo(GameManager.Turn.GameOver);

        await card.DoEditMoveCard();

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
