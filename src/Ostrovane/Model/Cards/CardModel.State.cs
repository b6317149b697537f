namespace Ostrovane.Model;

/// <summary>What a card carries with it: flags, counters and its token.</summary>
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

    private BoardToken? _token;
    protected SpecialModel? _specialCharacter;

    public bool IsDrawn() => _isDrawn;
    public void SetDrawn(bool drawn) => _isDrawn = drawn;
    public bool IsRevealed() => _isRevealed;
    public void SetRevealed(bool revealed) => _isRevealed = revealed;
    public bool IsDiscarded() => _isDiscarded;
    public bool IsReturnedToDeck() => _isReturnedToDeck;

    /// <summary>The card has removed itself while it was drawn; its deck draws again.</summary>
    public bool IsRedraw() => _isRedraw;
    public void SetRedraw(bool redraw) => _isRedraw = redraw;
    public bool IsUpgraded() => _isUpgraded;
    public void SetUpgraded(bool upgraded) => _isUpgraded = upgraded;
    public bool IsTagged() => _isTagged;
    public virtual void SetTagged(bool tagged) => _isTagged = tagged;

    public bool IsExhausted() => _isExhausted;
    public void SetExhausted(bool exhausted) => SetExhausted(exhausted, true);

    public virtual void SetExhausted(bool exhausted, bool log)
    {
        _isExhausted = exhausted;
        if (!exhausted)
            return;

        if (log)
            Log("Exhausted");
        (_assignedCharacter as FighterModel)?.UpdateReactions();
    }

    public bool IsExhaustedGreen() => _isExhaustedGreen;
    public virtual void SetExhaustedGreen(bool exhausted) => _isExhausted = _isExhaustedGreen = exhausted;

    public string? GetGenericValue() => _genericValue;
    public virtual void SetGenericValue(string? value) => _genericValue = value;

    /// <summary>Ammunition, mercy, supply: whatever the deck counts on its cards.</summary>
    public int GetGenericCounter() => _counter;
    public void SetGenericCounter(int amount) => _counter = Math.Max(0, amount);
    public void IncreaseGenericCounter(int amount) => SetGenericCounter(_counter + amount);
    public void DecreaseGenericCounter(int amount) => SetGenericCounter(_counter - amount);

    /// <summary>In a deck's preview, the number of like copies that this card stands for.</summary>
    public int GetMultiple() => _multiple;
    public void SetMultiple(int multiple) => _multiple = multiple;

    public int GetPower() => _power;

    public virtual Task SetPower(int power)
    {
        _power = Math.Max(0, power);
        return Task.CompletedTask;
    }

    /// <summary>The card's token, until it has left the board for good.</summary>
    public BoardToken? GetToken() => OwnToken is { IsRemoved: false } token ? token : null;

    /// <summary>The token that was made for the card or its figure, on the board or not.</summary>
    protected virtual BoardToken? OwnToken => _token;

    public void SetToken(BoardToken? token) => _token = token;
    public SpecialModel? GetSpecialCharacter() => _specialCharacter;

    public void Log(string message) => Logger.GetInstance().Log(this, message);
}
