/*
 * Keeps a deck as three piles: bare ids for the cards still to be drawn, and card models for the
 * drawn and the discarded ones. The getters hand out the lists themselves and not copies, which is
 * how Situation sorts a deck in place. To take a chosen card out, Situation calls CreateCard, then
 * ReturnCardToDrawn, then SetDrawn on the card.
 */
namespace Ostrovane.Model;

/// <summary>The deck of a figure, or the loot deck. Cards still in it are ids; drawing one makes the card.</summary>
internal sealed class CardDeckModel
{
    /// <summary>
    /// Situation reads index 0 as the top: Only stacks its n kinds, skips the first n ids and takes
    /// out the rest.
    /// </summary>
    private List<int> _cardsDeck = [];
    private readonly List<CardModel> _cardsDrawn = [];
    private List<CardModel> _cardsDiscarded = [];
    private readonly CharacterModel? _character;

    /// <summary>
    /// Without a figure GetCharacter gives null, and so does GetSourceCharacter on a card that has
    /// this deck as its source.
    /// </summary>
    public CardDeckModel(int deckSize) : this(null, deckSize)
    {
    }

    public CardDeckModel(CharacterModel? character, int deckSize) => throw new NotImplementedException();

    public CharacterModel? GetCharacter() => _character;
    public CardModel CreateCard(GameManager gameManager, int id, bool revealed, bool drawn) => throw new NotImplementedException();

    public Task<CardModel?> DrawCard(GameManager gameManager, bool revealed) => throw new NotImplementedException();
    public Task<CardModel?> DrawSpecificCard(GameManager gameManager, List<int> eligible, bool revealed) => throw new NotImplementedException();
    public CardModel DrawCardAtIndex(GameManager gameManager, bool revealed, int index) => throw new NotImplementedException();
    public Task<CardModel?> DrawCardPlayerChoice(GameManager gameManager, bool revealed) => throw new NotImplementedException();
    public Task<CardModel?> GetTopCard(GameManager gameManager) => throw new NotImplementedException();
    public List<CardModel> GetAllCardsInDeck(GameManager gameManager) => throw new NotImplementedException();

    public void MoveCardToTop(int id) => throw new NotImplementedException();
    public void MoveCardToBottom(int id) => throw new NotImplementedException();
    public void ShuffleDeck() => throw new NotImplementedException();
    public Task ReturnDiscardedCards(GameManager gameManager) => throw new NotImplementedException();
    public void ReturnDiscardedCards(CardModel.CardType cardType) => throw new NotImplementedException();

    /// <summary>
    /// Counts undrawn ids only, so a deck with a full discard pile can still be empty.
    /// </summary>
    public bool IsDeckEmpty() => _cardsDeck.Count == 0;
    /// <summary>
    /// This is the live list. Changing a List while walking it throws, so a caller that takes cards
    /// out as it goes copies the ids first, as Situation.Only does with ToList.
    /// </summary>
    public List<int> GetDeckCardIds() => _cardsDeck;
    public List<CardModel> GetDrawnCards() => _cardsDrawn;
    public List<CardModel> GetDiscardedCards() => _cardsDiscarded;

    public void DiscardCard(CardModel card) => throw new NotImplementedException();
    public void ReturnCard(CardModel card, bool isTop, bool isShuffle) => throw new NotImplementedException();
    public void ReturnCardToDrawn(CardModel card) => throw new NotImplementedException();

    public GameSaveData.DeckSaveData GetSaveData() => throw new NotImplementedException();
    public CardDeckModel CompleteRestore(GameSaveData.DeckSaveData saveData, Dictionary<string, CardModel> cards) => throw new NotImplementedException();
}
