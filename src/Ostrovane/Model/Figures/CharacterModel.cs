namespace Ostrovane.Model;

/// <summary>A figure of the game: what holds health, defense tokens, cards and a place on the board.</summary>
internal abstract partial class CharacterModel
{
    protected readonly GameManager _gameManager;
    protected readonly string _guid;
    protected readonly int _id;
    protected BoardToken? _token;
    protected CardModel? _mainCard;
    protected CardDeckModel? _deck;

    /// <summary>A figure with a deck. The derived figure sets its health, then draws its main card.</summary>
    protected CharacterModel(GameManager gameManager, int id, int deckSize)
        : this(gameManager, id, Host.Current.NewGuid(), new int[3], new int[3])
    {
        _deck = new CardDeckModel(this, deckSize);
    }

    /// <summary>The figure of one card.</summary>
    protected CharacterModel(GameManager gameManager, CardModel card)
        : this(gameManager, card.GetId(), Host.Current.NewGuid(), new int[3], new int[3])
    {
        _mainCard = card;
    }

    /// <summary>A saved figure, still without its cards: see <see cref="CompleteRestore"/>.</summary>
    protected CharacterModel(GameManager gameManager, GameSaveData.CharacterSaveData saveData)
        : this(gameManager, saveData._id, saveData._guid, [.. saveData._defense], [.. saveData._defenseLimits])
    {
        _isImmuneDirectDamage = saveData._isImmuneDirectDamage;
        _maxHealth = saveData._maxHealth;
        _wounds = saveData._wounds;
        _attackDiceCount = saveData._attackDiceCount;
    }

    private CharacterModel(GameManager gameManager, int id, string guid, int[] defense, int[] defenseLimits)
    {
        _gameManager = gameManager;
        _id = id;
        _guid = guid;
        _defense = defense;
        _defenseLimits = defenseLimits;
    }

    /// <summary>The figure's name in resource paths.</summary>
    public abstract string GetResourceName();

    public abstract string GetDisplayName();

    public string GetGuid() => _guid;

    public int GetId() => _id;

    public virtual BoardToken? GetToken() => _token;

    public void SetToken(BoardToken? token) => _token = token;

    /// <summary>Every figure has one as soon as it is built or restored.</summary>
    public CardModel GetMainCard() => _mainCard!;

    public virtual CardDeckModel? GetDeck() => _deck;

    /// <summary>No figure of the board, only a place where a card keeps defense tokens.</summary>
    public virtual bool IsTokenStore() => false;

    /// <summary>The kind of token that this figure counts as.</summary>
    public virtual BoardToken.TokenType GetMaskedTokenType(BoardToken.TokenType tokenType) => tokenType;

    public virtual GameSaveData.CharacterSaveData GetSaveData() => new()
    {
        _guid = _guid,
        _id = _id,
        _tokenLocationIndex = _token?.GetHex()?.GetIndex().ToString(),
        _isImmuneDirectDamage = _isImmuneDirectDamage,
        _defense = [.. _defense],
        _defenseLimits = [.. _defenseLimits],
        _maxHealth = _maxHealth,
        _wounds = _wounds,
        _attackDiceCount = _attackDiceCount,
        _deck = _deck?.GetSaveData(),
        _mainCardGuid = _mainCard?.GetGuid(),
        _cardsInPlayAreaGuids = GetGuids(_cardsInPlayArea),
    };

    /// <summary>Comes before all other links of a restore: tokens look as the main card of their figure says.</summary>
    public void RestoreMainCard(GameSaveData.CharacterSaveData saveData, Dictionary<string, CardModel> cards)
    {
        if (!string.IsNullOrEmpty(saveData._mainCardGuid))
            _mainCard = cards[saveData._mainCardGuid];
    }

    /// <summary>Links a restored figure to its cards, once all cards and figures exist.</summary>
    public virtual void CompleteRestore(GameSaveData.CharacterSaveData saveData, Dictionary<string, CardModel> cards)
    {
        RestoreArea(_cardsInPlayArea, saveData._cardsInPlayAreaGuids, cards);
    }

    protected void RestoreDeck(GameSaveData.CharacterSaveData saveData, Dictionary<string, CardModel> cards)
    {
        if (saveData._deck != null)
            _deck = _deck?.CompleteRestore(saveData._deck, cards);
    }

    protected void RestoreArea(List<CardModel> area, List<string> guids, Dictionary<string, CardModel> cards)
    {
        foreach (var guid in guids)
            AddToArea(area, cards[guid]);
    }

    protected static List<string> GetGuids(List<CardModel> cards) => [.. cards.Select(card => card.GetGuid())];

    /// <summary>The space on which a saved figure stood; null for one that was off the board.</summary>
    protected static CubeIndex? GetSavedLocation(GameSaveData.CharacterSaveData saveData) =>
        string.IsNullOrEmpty(saveData._tokenLocationIndex) ? null : new CubeIndex(saveData._tokenLocationIndex);
}
