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

    public static readonly string RULE_TEXT_HR = "\n      " + new string('\u2014', 18) + "\n";
    public const string RULE_IMAGE_HR = "\n<sprite=5/>\n";

    protected readonly GameManager _gameManager;
    protected readonly BoardManager _board;

    private readonly string _guid;
    protected readonly int _id;
    protected readonly int _ref;
    protected readonly CardType _type;
    private CardColor _color = CardColor.None;
    protected CardDeckModel? _sourceDeck;

    /// <summary>A card of a counted deck: its kind, type and colour follow from its id.</summary>
    protected CardModel(GameManager gameManager, int id, CardDeckModel? deck, int[]? countsByRef, CardType[]? typesByRef, bool[]? colorsByRef, bool revealed)
        => throw new NotImplementedException();

    protected CardModel(GameManager gameManager, int id, CardDeckModel? deck, int[]? countsByRef, CardType[]? typesByRef, bool revealed)
        : this(gameManager, id, deck, countsByRef, typesByRef, null, revealed)
    {
    }

    /// <summary>A card outside any deck, the only one of its kind.</summary>
    protected CardModel(GameManager gameManager, int id, CardType cardType, bool revealed)
        => throw new NotImplementedException();

    /// <summary>A saved card, still without its links to others: see <see cref="CompleteRestore"/>.</summary>
    protected CardModel(GameManager gameManager, GameSaveData.CardSaveData saveData)
        => throw new NotImplementedException();

    public string GetGuid() => _guid;
    public int GetId() => _id;
    public int GetRef() => _ref;
    public CardType GetCardType() => _type;
    public CardColor GetColor() => _color;
    public void SetColor(CardColor color) => _color = color;
    public CardDeckModel? GetDeck() => _sourceDeck;
    public void SetDeck(CardDeckModel? deck) => _sourceDeck = deck;
}
