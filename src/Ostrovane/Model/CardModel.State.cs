/*
 * Stores what changes about a card during play: its flags, counters, token, place and attached
 * cards. Most simple setters only write their field and move nothing between piles or areas, so
 * the caller keeps the lists in step. Situation.Take shows this, handing the card to its deck's
 * drawn pile before it sets the drawn flag. The virtual setters can be overridden, so code outside
 * the class hierarchy changes state through them and subclasses that write the protected fields
 * directly bypass such overrides.
 */
namespace Ostrovane.Model;

/// <summary>Flags, counters, areas and attachments.</summary>
internal partial class CardModel
{
    protected int _power;
    protected int _counter;
    private int _multiple;
    private string? _genericValue;

    protected bool _isDrawn;
    protected bool _isRevealed;
    protected bool _isExhausted;
    protected bool _isExhaustedGreen;
    protected bool _isDiscarded;
    private bool _isReturnedToDeck;
    private bool _isRedraw;
    protected bool _isUpgraded;
    protected bool _isTagged;

    protected BoardToken? _token;
    protected SpecialModel? _specialCharacter;
    /// <summary>
    /// The list that the card lies in, held by reference, with the figure it belongs to in the next
    /// field. Both are cleared together by passing two nulls to SetCurrentArea, as
    /// Situation.PutBack does before a card returns to its deck.
    /// </summary>
    protected List<CardModel>? _assignedArea;
    protected CharacterModel? _assignedCharacter;
    protected readonly List<CardModel> _attachedCards = [];

    public bool IsDrawn() => _isDrawn;
    public void SetDrawn(bool drawn) => _isDrawn = drawn;
    public bool IsRevealed() => _isRevealed;
    public void SetRevealed(bool revealed) => _isRevealed = revealed;
    public bool IsExhausted() => _isExhausted;
    /// <summary>
    /// Logs by default. This overload is not virtual, so a subclass that reacts to exhaustion
    /// overrides the one with two parameters.
    /// </summary>
    public void SetExhausted(bool exhausted) => SetExhausted(exhausted, true);
    public virtual void SetExhausted(bool exhausted, bool log) => throw new NotImplementedException();
    public bool IsExhaustedGreen() => _isExhaustedGreen;
    public virtual void SetExhaustedGreen(bool exhausted) => throw new NotImplementedException();
    public bool IsDiscarded() => _isDiscarded;
    public bool IsReturnedToDeck() => _isReturnedToDeck;
    public bool IsRedraw() => _isRedraw;
    public void SetRedraw(bool redraw) => _isRedraw = redraw;
    public bool IsUpgraded() => _isUpgraded;
    public void SetUpgraded(bool upgraded) => _isUpgraded = upgraded;
    public bool IsTagged() => _isTagged;
    public virtual void SetTagged(bool tagged) => _isTagged = tagged;
    public string? GetGenericValue() => _genericValue;
    public virtual void SetGenericValue(string? value) => _genericValue = value;
    public int GetGenericCounter() => _counter;
    /// <summary>
    /// The counter never drops below zero by this path: at 2, a decrease of 5 asks for -3 and
    /// stores 0. The increase and decrease methods both come through here and share that floor.
    /// </summary>
    public void SetGenericCounter(int amount) => _counter = Math.Max(0, amount);
    public void IncreaseGenericCounter(int amount) => SetGenericCounter(_counter + amount);
    public void DecreaseGenericCounter(int amount) => SetGenericCounter(_counter - amount);
    public int GetMultiple() => _multiple;
    public void SetMultiple(int multiple) => _multiple = multiple;
    public int GetPower() => _power;
    /// <summary>
    /// Returns a task, unlike the other setters here. Situation.InPlay does not await it, so
    /// nothing there may rely on its having finished.
    /// </summary>
    public virtual Task SetPower(int power) => throw new NotImplementedException();
    /// <summary>
    /// Virtual, so a subclass can give a token other than the field; read the token through here
    /// and not from _token.
    /// </summary>
    public virtual BoardToken? GetToken() => _token;
    public void SetToken(BoardToken? token) => _token = token;
    public SpecialModel? GetSpecialCharacter() => _specialCharacter;
    public void SetSpecialCharacter(SpecialModel? character) => _specialCharacter = character;

    /// <summary>Moves the card's membership to an area; the caller adds it to the list.</summary>
    public void SetCurrentArea(List<CardModel>? area, CharacterModel? assignedCharacter) => throw new NotImplementedException();
    public List<CardModel>? GetAssignedArea() => _assignedArea;
    public CharacterModel? GetAssignedCharacter() => _assignedCharacter;

    /// <summary>The figure that this card stands for.</summary>
    public virtual CharacterModel? GetCharacter() => null;

    /// <summary>The figure from whose deck the card comes.</summary>
    public CharacterModel? GetSourceCharacter() => _sourceDeck?.GetCharacter();

    public void AddAttachedCard(CardModel card) => throw new NotImplementedException();
    public Task RemoveAttachedCard(CardModel card) => throw new NotImplementedException();
    /// <summary>
    /// A fresh copy, so a caller can detach cards while looping over it, and adding to the result
    /// attaches nothing.
    /// </summary>
    public List<CardModel> GetAttachments() => [.. _attachedCards];

    public void Log(string message) => throw new NotImplementedException();

    public virtual bool IsDiscardAllowed() => throw new NotImplementedException();
    public virtual Task Discard() => throw new NotImplementedException();
    public Task RemoveFromGame() => throw new NotImplementedException();
    /// <summary>
    /// Goes back anywhere but by choice on top, and asks for a shuffle: isTop is false and
    /// isShuffle is true.
    /// </summary>
    public Task ReturnToDeck() => ReturnToDeck(false, true);
    public Task ReturnToDeck(bool isTop, bool isShuffle) => throw new NotImplementedException();
    public void ReturnToDrawn() => throw new NotImplementedException();
}
