namespace Ostrovane.Tests;

public sealed class CardEditTests : IDisposable
{
    private readonly CardTable _table = new();

    public void Dispose() => _table.Dispose();

    /// <summary>Once the game is over the editor's question answers with its first option, and so shows which place comes first.</summary>
    [Theory]
    [InlineData(CardModel.CardType.Tactic, "hand", "play")]
    [InlineData(CardModel.CardType.Tactic, "play", "hand")]
    [InlineData(CardModel.CardType.Tactic, "pile", "play")]
    [InlineData(CardModel.CardType.Attack, "hand", "pile")]
    [InlineData(CardModel.CardType.Attack, "pile", "hand")]
    internal async Task A_card_moves_to_a_place_where_it_can_lie_and_to_no_other(CardModel.CardType type, string from, string to)
    {
        var fighter = new FighterModel(_table.Game, FighterModel.FighterId.Kyoryu);
        var card = new TestCard(_table.Game, type);
        card.SetDeck(fighter.GetDeck());
        if (from == "play")
            fighter.AddCardToPlayArea(card);
        else
            fighter.AddCardToHand(card);
        if (from == "pile")
            await card.Discard();
        _table.Game._turn = GameManager.Turn.GameOver;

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
