namespace Ostrovane.Model;

/// <summary>A card of any deck: its identity, its state and the hooks through which it takes part in the rules.</summary>
internal abstract partial class CardModel
{
    public enum CardType
    {
        Special, Fighter, Boss, Minion, Gear, Event, Tactic, Attack, Ability, Objective,
        Loot, AllyRival, Item, Story, Perk, Penalty, StageCondition, StageRules, Challenge,
    }

    public enum CardColor { Blue, Red, Green, Purple, Yellow, None }

    /// <summary>How the token that a card puts on the board counts.</summary>
    public enum SpecialType { Item, Fighter, Enemy, Figure, Blocking }

    /// <summary>The parts of a card's picture that its view asks for one by one.</summary>
    public enum CardComponent
    {
        Art, ArtBackground, ArtBackgroundReverse, HeaderBackground, HeaderCardType, DividerBackground,
        FooterBackground, Reverse, AttackType, AttackTypeReverse, Terrain, GenericCounter,
    }

    public const string RULE_TEXT_HR = "\n      ——————————————————\n";
    public const string RULE_IMAGE_HR = "\n<sprite=5/>\n";

    protected readonly GameManager _gameManager;
    protected readonly BoardManager _board;

    private readonly string _guid;
    protected readonly int _id;
    protected readonly int _ref;
    protected readonly CardType _type;
    private CardColor _color = CardColor.None;
    protected CardDeckModel? _sourceDeck;

    private CardModel(GameManager gameManager, string guid, int id, bool revealed)
    {
        _gameManager = gameManager;
        _board = gameManager.GetBoardManager();
        _guid = guid;
        _id = id;
        _isRevealed = revealed;
    }

    /// <summary>A card of a counted deck. The copies of a kind have consecutive ids, in the order of the colours.</summary>
    protected CardModel(
        GameManager gameManager, int id, CardDeckModel? deck, int[] countsByRef, CardType[] typesByRef, bool[]? colorsByRef, bool revealed)
        : this(gameManager, Host.Current.NewGuid(), id, revealed)
    {
        _sourceDeck = deck;

        var copy = id;
        while (copy >= countsByRef[_ref])
            copy -= countsByRef[_ref++];

        _type = typesByRef[_ref];
        if (colorsByRef?[_ref] == true)
            _color = (CardColor)copy;
    }

    protected CardModel(GameManager gameManager, int id, CardDeckModel? deck, int[] countsByRef, CardType[] typesByRef, bool revealed)
        : this(gameManager, id, deck, countsByRef, typesByRef, null, revealed)
    {
    }

    /// <summary>A card outside any deck, the only one of its kind.</summary>
    protected CardModel(GameManager gameManager, int id, CardType cardType, bool revealed)
        : this(gameManager, Host.Current.NewGuid(), id, revealed)
    {
        _ref = id;
        _type = cardType;
    }

    /// <summary>A saved card, still without its links to others: see <see cref="CompleteRestore"/>.</summary>
    protected CardModel(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : this(gameManager, saveData._guid, saveData._id, saveData._isRevealed)
    {
        _ref = saveData._ref;
        _type = (CardType)saveData._type;
        _color = (CardColor)saveData._color;
        _power = saveData._power;
        _counter = saveData._counter;
        _multiple = saveData._multiple;
        _genericValue = saveData._genericValue;
        _isDrawn = saveData._isDrawn;
        _isExhausted = saveData._isExhausted;
        _isExhaustedGreen = saveData._isExhaustedGreen;
        _isDiscarded = saveData._isDiscarded;
        _isReturnedToDeck = saveData._isReturnedToDeck;
        _isRedraw = saveData._isRedraw;
        _isUpgraded = saveData._isUpgraded;
        _isTagged = saveData._isTagged;
    }

    public string GetGuid() => _guid;
    public int GetId() => _id;
    public int GetRef() => _ref;
    public CardType GetCardType() => _type;
    public CardColor GetColor() => _color;
    public void SetColor(CardColor color) => _color = color;
    public CardDeckModel? GetDeck() => _sourceDeck;
    public void SetDeck(CardDeckModel? deck) => _sourceDeck = deck;
}
