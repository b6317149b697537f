/*
 * Holds the state that a figure's combat, defense and card methods share: its identity, its token,
 * its wounds, its defense tokens and its cards. Health is not stored but worked out from the
 * maximum and the wounds. The main card is the figure's link to the rules, since an attack reaches
 * the card hooks through GetMainCard.
 */
namespace Ostrovane.Model;

/// <summary>A figure of the game: what holds health, defense tokens, cards and a place on the board.</summary>
internal abstract partial class CharacterModel
{
    protected readonly GameManager _gameManager;
    protected readonly string _guid;
    protected readonly int _id;
    protected BoardToken? _token;
    protected bool _isImmuneDirectDamage;
    protected int _maxHealth;
    protected int _wounds;
    /// <summary>
    /// Counts of tokens, indexed by the Defense.Type value. The array is fixed but its entries
    /// change, and GetAllDefense hands out this very array.
    /// </summary>
    protected readonly int[] _defense;
    /// <summary>
    /// Uses the same index as _defense, so both must have an entry for each kind.
    /// </summary>
    protected readonly int[] _defenseLimits;
    protected int _attackDiceCount;
    protected CardModel? _mainCard;
    protected CardDeckModel? _deck;
    protected readonly List<CardModel> _cardsInPlayArea = [];

    protected CharacterModel(GameManager gameManager, int id, int deckSize) => throw new NotImplementedException();

    protected CharacterModel(GameManager gameManager, CardModel card) => throw new NotImplementedException();

    protected CharacterModel(GameManager gameManager, GameSaveData.CharacterSaveData saveData) => throw new NotImplementedException();

    public abstract string GetResourceName();

    public abstract string GetDisplayName();

    public string GetGuid() => _guid;

    public int GetId() => _id;

    /// <summary>
    /// A derived figure may answer with another token than the one SetToken stored, so callers
    /// should ask here and not rely on the field.
    /// </summary>
    public virtual BoardToken? GetToken() => _token;

    public void SetToken(BoardToken? token) => _token = token;

    public int GetAttackDiceCount() => _attackDiceCount;

    public void SetAttackDiceCount(int count) => _attackDiceCount = count;

    /// <summary>Every figure has one as soon as it is built or restored.</summary>
    public CardModel GetMainCard() => _mainCard!;

    public virtual CardDeckModel? GetDeck() => _deck;

    public void SetDeck(CardDeckModel deck) => _deck = deck;

    /// <summary>
    /// Gives back the type it was asked about; a figure that is to pass for another kind overrides
    /// it.
    /// </summary>
    public virtual BoardToken.TokenType GetMaskedTokenType(BoardToken.TokenType tokenType) => tokenType;

    public virtual GameSaveData.CharacterSaveData GetSaveData() => throw new NotImplementedException();

    public virtual void CompleteRestore(GameSaveData.CharacterSaveData saveData, Dictionary<string, CardModel> cards) => throw new NotImplementedException();
}
