/*
 * Keeps what a piece on the board stands for and answers which side it counts for. Each Init
 * method hands its model to InitFigure, which stores the kind and links the character back to the
 * token; one of them has to run first, since _gameManager is null until then. Two kinds exist side
 * by side: the stored _tokenType, which chooses the picture, and the result of GetTokenType, which
 * cards may mask and which the side questions and ShowInNav use. Objectives and special tokens
 * take their side from their card.
 */
namespace Ostrovane.Board;

/// <summary>One piece on the board: what it stands for, where it is, which side it counts for.</summary>
internal sealed partial class BoardToken : Component
{
    public enum TokenType
    {
        Fighter = 0,
        Boss = 1,
        Objective = 2,
        Minion = 3,
        Loot = 4,
        Ally = 5,
        Rival = 6,
        /// <summary>Only as what cards make of another kind, like <see cref="Figure"/>.</summary>
        Blocking = 7,
        SpecialToken = 8,
        Figure = 9,
    }

    private GameManager _gameManager = null!;
    /// <summary>
    /// The kind given at Init. Rule questions go through GetTokenType instead, because this one
    /// ignores masking.
    /// </summary>
    private TokenType _tokenType;
    /// <summary>
    /// Null for loot, which therefore can't be masked: GetTokenType returns the stored kind without
    /// asking anyone.
    /// </summary>
    private CharacterModel? _character;
    private StageCard? _objectiveCard;
    private CardModel? _specialCard;
    private Sprite? _sprite;

    /// <summary>The token has left the board for good; one that is only lifted off it has not.</summary>
    public bool IsRemoved { get; set; }

    public void InitFighter(GameManager gameManager, FighterModel fighter) => InitFigure(gameManager, fighter, TokenType.Fighter);

    public void InitBoss(GameManager gameManager, EnemyModel boss) => InitFigure(gameManager, boss, TokenType.Boss);

    public void InitMinion(GameManager gameManager, MinionModel minion) => InitFigure(gameManager, minion, TokenType.Minion);

    /// <summary>
    /// The side is read once, here; a later change of IsAlly does not alter the stored kind.
    /// </summary>
    public void InitAllyRival(GameManager gameManager, AllyRivalModel character) =>
        InitFigure(gameManager, character, character.IsAlly() ? TokenType.Ally : TokenType.Rival);

    public void InitObjective(GameManager gameManager, StageCard card)
    {
        // The card is set before InitFigure runs, because the sprite path of an objective
        // dereferences it.
        _objectiveCard = card;
        card.SetToken(this);
        InitFigure(gameManager, card.GetObjectiveCharacter(), TokenType.Objective);
    }

    public void InitSpecialToken(GameManager gameManager, CardModel card)
    {
        _specialCard = card;
        card.SetToken(this);
        InitFigure(gameManager, card.GetSpecialCharacter(), TokenType.SpecialToken);
    }

    public void InitLoot(GameManager gameManager) => InitFigure(gameManager, null, TokenType.Loot);

    /// <summary>The kind that the rules see: once the game is set up, cards may make another one of it.</summary>
    public TokenType GetTokenType() =>
        _character == null || _gameManager.GetTurn() == GameManager.Turn.Setup ? _tokenType : _character.GetMaskedTokenType(_tokenType);

    /// <summary>
    /// A minion masked as Ally passes, and so does an objective whose card says Fighter.
    /// </summary>
    public bool IsFighterToken() => GetTokenType() is TokenType.Fighter or TokenType.Ally || IsSpecial(CardModel.SpecialType.Fighter);

    public bool IsEnemyToken() =>
        GetTokenType() is TokenType.Boss or TokenType.Minion or TokenType.Rival || IsSpecial(CardModel.SpecialType.Enemy);

    /// <summary>A figure of neither side.</summary>
    public bool IsFigureTokenOnly() => IsSpecial(CardModel.SpecialType.Figure);

    public bool IsFigureToken() => IsFighterToken() || IsEnemyToken() || IsFigureTokenOnly();

    /// <summary>
    /// Hex.IsBlockedSpace asks this, so a true answer closes the space to walkers and makes
    /// distances go around it.
    /// </summary>
    public bool IsBlockingToken() => GetTokenType() == TokenType.Blocking || IsSpecial(CardModel.SpecialType.Blocking);

    /// <summary>
    /// Goes by the stored kind, so a masked token keeps its own picture. The switch binds tighter
    /// than the plus, so the folder prefix precedes every arm. Story and the objective's active
    /// state enter the name, so the path can change during a game.
    /// </summary>
    public string GetResourcePath() => "Sprites/Tokens/" + _tokenType switch
    {
        TokenType.Fighter => $"Fighters/{_character!.GetResourceName()}{(_gameManager.GetStory() == null ? "" : "Gold")}",
        TokenType.Boss => $"Enemies/{_character!.GetResourceName()}/{_character.GetMainCard().GetRefName()}",
        TokenType.Objective => $"Objectives/{_objectiveCard!.GetStage().GetResourceName()}"
            + $"/Objective{_objectiveCard.GetColor()}{(_objectiveCard.IsActive() ? "Active" : "Inactive")}",
        TokenType.Minion => $"Enemies/{_character!.GetMainCard().GetSourceCharacter()?.GetResourceName()}/{_character.GetResourceName()}",
        TokenType.Loot => "Loot",
        TokenType.Ally => $"Allies/{_character!.GetResourceName()}",
        TokenType.Rival => $"Rivals/{_character!.GetResourceName()}",
        TokenType.SpecialToken => $"Special/{_specialCard!.GetSourceCharacter()?.GetResourceName()}{_specialCard.GetRefName()}",
        _ => "",
    };

    public Sprite? GetSprite()
    {
        // Only a successful load is kept; after a failure the next call tries and logs again.
        _sprite ??= Resources.Load<Sprite>(GetResourcePath());
        if (_sprite == null)
            Host.Current.DebugLog("Could not load resource: " + GetResourcePath());
        return _sprite;
    }

    public void ResetSprite()
    {
        // Without clearing the cache, GetSprite would return the old picture even though the path
        // has changed.
        _sprite = null;
        _tokenImage.Sprite = GetSprite();
    }

    public CharacterModel? GetCharacter() => _character;

    public StageCard? GetObjectiveCard() => _objectiveCard;

    public CardModel? GetSpecialCard() => _specialCard;

    public Hex? GetHex() => _hex;

    /// <summary>Where the token was before; a token that is lifted off the board still measures from there.</summary>
    public Hex? GetLastHex() => _lastHex;

    public bool IsHighlighted() => _isHighlighted;

    public bool IsTargeted() => _isTargeted;

    /// <summary>Shows what the token stands for: its character beside the board, or its card.</summary>
    public void ShowInNav()
    {
        switch (GetTokenType())
        {
            // The first click brings up the fighter. Once he is displayed the guard fails, and the
            // next case passes the click on to the first objective on his space, if there is one.
            case TokenType.Fighter when _gameManager.GetDisplayedFighter() != _character:
                _gameManager.DisplayFighter((FighterModel)_character!);
                PlayBack();
                break;
            case TokenType.Fighter:
                _hex?.GetObjectiveToken()?.ShowInNav();
                break;
            // With no fighter displayed, a click on the boss matches no case and does nothing, not
            // even a sound.
            case TokenType.Boss when _gameManager.IsFighterDisplayed():
                _gameManager.DisplayEnemy();
                PlayBack();
                break;
            case TokenType.Objective:
                Zoom(_objectiveCard!);
                break;
            case TokenType.SpecialToken:
                Zoom(_specialCard!);
                break;
            case TokenType.Minion or TokenType.Figure or TokenType.Ally or TokenType.Rival:
                var card = _character!.GetMainCard();
                if (!_gameManager.IsShowingAllCards())
                    ShowOwner(card);
                Zoom(card);
                break;
        }
    }

    private void ShowOwner(CardModel card)
    {
        // A card assigned to a fighter brings up that fighter, whatever the token's kind.
        // Otherwise minions and figures bring up the enemy, while allies and rivals leave the
        // display as it is.
        if (card.GetAssignedCharacter() is FighterModel fighter)
            _gameManager.DisplayFighter(fighter);
        else if (GetTokenType() is TokenType.Minion or TokenType.Figure)
            _gameManager.DisplayEnemy();
    }

    private void Zoom(CardModel card)
    {
        _gameManager.ZoomCard(card);
        PlayBack();
    }

    private void PlayBack() => _gameManager.GetSoundManager().PlaySound(SoundManager.UIAudio.ClickBack);

    private void InitFigure(GameManager gameManager, CharacterModel? character, TokenType tokenType)
    {
        // All three fields are set before the character gets the token and before the look is
        // built, so code called from there can already ask for the kind.
        _gameManager = gameManager;
        _character = character;
        _tokenType = tokenType;
        character?.SetToken(this);
        InitLook();
        Reset();
    }

    /// <summary>Objectives and special tokens count as their card says.</summary>
    private bool IsSpecial(CardModel.SpecialType type) => GetTokenType() switch
    {
        TokenType.Objective => _objectiveCard?.GetSpecialType() == type,
        TokenType.SpecialToken => _specialCard?.GetSpecialType() == type,
        _ => false,
    };
}
