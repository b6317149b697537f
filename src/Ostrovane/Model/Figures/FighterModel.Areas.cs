namespace Ostrovane.Model;

/// <summary>The hand, the cards that threaten the fighter, and its loot.</summary>
internal sealed partial class FighterModel
{
    private const int StartingHandSize = 4;

    // 0 is no limit.
    private int _handSizeLimit;
    private readonly List<CardModel> _cardsInHand = [];
    private readonly List<CardModel> _cardsInThreatArea = [];
    private readonly List<CardModel> _cardsInLootArea = [];

    public List<CardModel> GetCardsInHand() => _cardsInHand;

    public List<CardModel> GetCardsInHandExcept(CardModel card) => [.. _cardsInHand.Where(other => other != card)];

    public void AddCardToHand(CardModel card)
    {
        if (card.IsDiscarded())
            card.ReturnToDrawn();
        AddToArea(_cardsInHand, card);
    }

    public bool HasCardInHand(CardModel.CardType cardType) => FilterByType(_cardsInHand, cardType).Count > 0;

    public void SetHandSizeLimit(int limit) => _handSizeLimit = limit;

    public async Task EnforceHandSizeLimit()
    {
        // A card whose own effect still runs is on its way out of the hand. If it stays after all, it counts when that effect ends.
        var session = _gameManager.Session;
        var held = _cardsInHand.FindAll(card => !session.IsActing(card) || session.IsInnermost(card));
        var excess = held.Count - _handSizeLimit;
        if (_handSizeLimit == 0 || excess <= 0)
            return;

        await _gameManager.DiscardCards(held, excess, excess, $"Discard down to the current hand size limit of {_handSizeLimit}.");
    }

    /// <summary>Fills the hand up at the start of a game. The deck then takes back what was discarded from it.</summary>
    public async Task DrawInitialHand(bool show)
    {
        for (var missing = StartingHandSize - _cardsInHand.Count; missing > 0; missing--)
        {
            var card = await GetDeck().DrawCard(_gameManager, !show);
            if (show && card != null)
                await _gameManager.ShowDrawnCard(card, true, false);
        }

        await GetDeck().ReturnDiscardedCards(_gameManager);
    }

    public List<CardModel> GetCardsInThreatArea() => _cardsInThreatArea;

    public void AddCardToThreatArea(CardModel card) => AddToArea(_cardsInThreatArea, card);

    /// <summary>The minions that face this fighter.</summary>
    public List<MinionModel> GetMinions() =>
        [.. FilterByType(_cardsInThreatArea, CardModel.CardType.Minion)
            .Select(card => (card as EnemyCard)?.GetMinion()).OfType<MinionModel>()];

    public List<CardModel> GetCardsInLootArea() => _cardsInLootArea;

    public void AddCardToLootArea(CardModel card) => AddToArea(_cardsInLootArea, card);
}
