/*
 * Keeps the cards around a fighter in three lists, for the hand, the threat area and the loot
 * area, along with the hand size limit. The plain getters return these lists themselves, so
 * callers see later changes.
 */
namespace Ostrovane.Model;

internal sealed partial class FighterModel
{
    private int _handSizeLimit;
    private readonly List<CardModel> _cardsInHand = [];
    /// <summary>
    /// StartReactions checks this list: when it is empty, the turn goes straight to the Draw phase.
    /// </summary>
    private readonly List<CardModel> _cardsInThreatArea = [];
    private readonly List<CardModel> _cardsInLootArea = [];

    /// <summary>
    /// Copy the list before a loop that adds or removes cards, since changing it during a foreach
    /// throws.
    /// </summary>
    public List<CardModel> GetCardsInHand() => _cardsInHand;

    public List<CardModel> GetCardsInHandExcept(CardModel card) => throw new NotImplementedException();

    public void AddCardToHand(CardModel card) => throw new NotImplementedException();

    public bool HasCardInHand(CardModel.CardType cardType) => throw new NotImplementedException();

    public int GetHandSizeLimit() => _handSizeLimit;

    /// <summary>
    /// Stores the number and discards nothing by itself.
    /// </summary>
    public void SetHandSizeLimit(int limit) => _handSizeLimit = limit;

    public Task EnforceHandSizeLimit() => throw new NotImplementedException();

    public Task DrawInitialHand(bool show) => throw new NotImplementedException();

    public List<CardModel> GetCardsInThreatArea() => _cardsInThreatArea;

    public void AddCardToThreatArea(CardModel card) => throw new NotImplementedException();

    public bool HasCardInThreatArea(CardModel.CardType cardType) => throw new NotImplementedException();

    /// <summary>The minions that face this fighter.</summary>
    public List<MinionModel> GetMinions() => throw new NotImplementedException();

    public List<CardModel> GetCardsInLootArea() => _cardsInLootArea;

    public void AddCardToLootArea(CardModel card) => throw new NotImplementedException();
}
