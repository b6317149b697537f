/*
 * Covers a figure's deck, its draws and its play area. The play area is one list that lives as
 * long as the figure, while RemoveFromArea works on whichever list the caller passes in.
 */
namespace Ostrovane.Model;

internal abstract partial class CharacterModel
{
    /// <summary>
    /// A figure has no starting deck unless its class overrides this.
    /// </summary>
    public virtual int GetStartingDeckSize() => 0;

    public abstract CardClass GetCardClass();

    public virtual CardModel CreateCard(int id, bool revealed, bool register) => throw new NotImplementedException();

    public CardModel CreateCard(GameSaveData.CardSaveData saveData) => throw new NotImplementedException();

    public CardModel DrawMainCard() => throw new NotImplementedException();

    public virtual Task<CardModel?> DrawCard() => throw new NotImplementedException();

    /// <summary>
    /// Hands out the figure's own list, not a copy: changes made to it change the play area, and
    /// removing cards while looping over it makes the loop throw.
    /// </summary>
    public List<CardModel> GetCardsInPlayArea() => _cardsInPlayArea;

    public List<CardModel> GetCardsInPlayExceptMainCard() => throw new NotImplementedException();

    public virtual List<CardModel> GetCardsOfType(CardModel.CardType cardType) => throw new NotImplementedException();

    public bool HasCardInPlayArea(CardModel.CardType cardType) => throw new NotImplementedException();

    public void AddCardToPlayArea(CardModel card) => throw new NotImplementedException();

    /// <summary>Takes a card out of one of this figure's areas; an activation order keeps its place.</summary>
    public virtual void RemoveFromArea(List<CardModel> area, CardModel card) => area.Remove(card);

    public void ReturnDiscardedCards(CardModel.CardType cardType) => throw new NotImplementedException();
}
