namespace Ostrovane.Model;

internal abstract partial class CharacterModel
{
    protected readonly List<CardModel> _cardsInPlayArea = [];

    public virtual int GetStartingDeckSize() => 0;

    public abstract CardClass GetCardClass();

    /// <param name="register">For cards outside the starting deck: the game then saves them.</param>
    public virtual CardModel CreateCard(int id, bool revealed, bool register)
    {
        var card = GetCardClass().Create(_gameManager, id, _deck, revealed);
        if (register)
            _gameManager.RegisterCard(card);

        card.InitCard();
        return card;
    }

    public CardModel CreateCard(GameSaveData.CardSaveData saveData) => GetCardClass().Restore(_gameManager, saveData);

    public CardModel DrawMainCard()
    {
        _mainCard = CreateCard(0, false, false);
        _mainCard.CardDrawn();
        return _mainCard;
    }

    /// <summary>Null when neither the deck nor its discard pile holds a card.</summary>
    public virtual Task<CardModel?> DrawCard() => _deck?.DrawCard(_gameManager, false) ?? Task.FromResult<CardModel?>(null);

    public void ReturnDiscardedCards(CardModel.CardType cardType) => _deck?.ReturnDiscardedCards(cardType);

    public List<CardModel> GetCardsInPlayArea() => _cardsInPlayArea;

    public List<CardModel> GetCardsInPlayExceptMainCard() => [.. _cardsInPlayArea.Where(card => card != _mainCard)];

    /// <summary>Each card in play once, from the last to the first. One that leaves the area before its turn is left out.</summary>
    public IEnumerable<CardModel> WalkCardsInPlay() => Enumerable.Reverse([.. _cardsInPlayArea]).Where(_cardsInPlayArea.Contains);

    /// <summary>What the figure can pay with: a story's card lies in play too, but never leaves it that way.</summary>
    public List<CardModel> GetDiscardableCardsInPlay() => GetCardsInPlayExceptMainCard().FindAll(card => card.IsDiscardAllowed());

    public virtual List<CardModel> GetCardsOfType(CardModel.CardType cardType) => FilterByType(_cardsInPlayArea, cardType);

    public void AddCardToPlayArea(CardModel card) => AddToArea(_cardsInPlayArea, card);

    /// <summary>The order in which the cards of one of the areas activate, for figures with such an area.</summary>
    protected virtual ActivationOrder? Activations => null;

    /// <summary>Whether it is this card's turn among the figure's activations.</summary>
    public virtual bool CanActivate(CardModel card) => false;

    /// <summary>Takes a card out of one of this figure's areas.</summary>
    public void RemoveFromArea(List<CardModel> area, CardModel card)
    {
        if (Activations?.Covers(area) == true)
            Activations.Remove(card);
        else
            area.Remove(card);
    }

    protected void AddToArea(List<CardModel> area, CardModel card)
    {
        if (!area.Contains(card))
            area.Add(card);
        card.SetCurrentArea(area, this);
    }

    protected static List<CardModel> FilterByType(List<CardModel> cards, CardModel.CardType cardType) =>
        [.. cards.Where(card => card.GetCardType() == cardType)];
}
