namespace Ostrovane.Model;

/// <summary>What the rest of the game asks a card. Decks override what their cards answer.</summary>
internal partial class CardModel
{
    /// <summary>The name of the card's kind in resource paths.</summary>
    public abstract string GetRefName();
    public abstract string GetDisplayName();
    public virtual string GetTitle(bool front) => GetDisplayName().ToUpperInvariant();
    public virtual string GetSubtitle(bool front) => _type.ToString().ToUpperInvariant();
    public virtual string GetRuleText(bool front) => "";
    public virtual List<RuleIcon>? GetRuleIcons(bool front) => null;
    public virtual SoundManager.DeathOnly GetDeathSound() => SoundManager.DeathOnly.None;
    public virtual SpecialType GetSpecialType() => SpecialType.Item;
    public virtual string GetSpecialCaption() => "SPECIAL";

    // Pictures
    public virtual Sprite? GetComponentSprite(CardComponent component) => throw new NotSupportedException("not supported yet");
    public virtual string GetPrefabResourcePath() => "Prefabs/Cards/DefaultCardImage";
    public virtual string? GetTokenSupplementPrefab() => null;
    public virtual string? GetAttachedResourcePath() => null;

    /// <summary>The picture that a figure's token shows for a card lying with it.</summary>
    public virtual Sprite? GetMiniSprite() => _type is CardType.Gear or CardType.Objective or CardType.Item ? GetAttachSprite() : null;

    public Sprite? GetAttachSprite() => GetAttachedResourcePath() is { } path ? Resources.Load<Sprite>(path) : null;

    /// <summary>The path of the card's view template, or null when it is missing.</summary>
    public string? GetCardPrefab()
    {
        var path = GetPrefabResourcePath();
        if (Resources.HasTemplate(path))
            return path;

        Host.Current.DebugLog("Could not load resource: " + path);
        return null;
    }

    // Which buttons the card offers
    public virtual bool CanPlayCard() => false;
    public virtual bool CanPlayCardOutOfTurn() => false;
    public virtual bool CanAction() => false;
    public virtual bool CanExhaust() => false;
    public virtual bool CanFeint() => false;
    public virtual bool CanInteract(FighterModel fighter) => false;
    public virtual bool CanDoSpecial() => false;
    public virtual bool CanDiscard() => false;
    public virtual bool CanActivate() => false;

    // The card's life
    /// <summary>Runs once, when the card is made from its id, never when it is restored.</summary>
    public virtual void InitCard()
    {
    }

    public virtual void CardDrawn() => _isDrawn = true;
    public virtual Task TurnStarted() => Task.CompletedTask;
    public virtual Task TurnCompleted() => Task.CompletedTask;
    public virtual Task FighterCharged() => Task.CompletedTask;

    // Attacks
    /// <summary>True cancels the attack.</summary>
    public virtual Task<bool> CancelEnemyAttack(CharacterModel attacker, string name, List<BoardToken> targets) => Task.FromResult(false);
    public virtual Task<int> GetBonusAttackDice(
        CharacterModel attacker, List<BoardToken> targets, Attack.Type attackType, Attack bonusDamage) => Task.FromResult(0);
    public virtual Task ModifyAttackDice(CharacterModel attacker, DiceRollPopup roller) => Task.CompletedTask;
    public virtual Task ModifyAttack(CharacterModel defender, Attack attack) => Task.CompletedTask;
    public virtual Task ModifyIncomingAttack(Attack attack) => Task.CompletedTask;
    public virtual Task ModifyOutgoingAttack(List<BoardToken> targets, Attack attack) => Task.CompletedTask;
    public virtual Task<CharacterModel> ModifyTarget(CharacterModel target, Attack attack) => Task.FromResult(target);
    public virtual Task DoAttackFollowUp(List<BoardToken> targets, Attack attack) => Task.CompletedTask;
    public virtual void SpecialCharacterWounded(int wounds, int excessWounds)
    {
    }

    // Figures and tokens
    public virtual BoardToken.TokenType GetMaskedTokenType(CharacterModel character, BoardToken.TokenType tokenType) => tokenType;
    public virtual bool CanMove(BoardToken? token, List<Hex> path, int willAttackRange, bool retreating) => true;
    public virtual bool CanHeal(int amount) => true;
    public virtual int GetNeighborMovementCost(BoardToken neighbor, int hexCount) => 0;
    public virtual List<BoardToken> OverrideTokensInProximity(
        List<BoardToken> allTokens, List<BoardToken> filteredTokens, int lowerRange, int upperRange) => filteredTokens;

    // Events that every main card hears
    public virtual Task HandleTokenMoved(BoardToken token, Hex? fromHex, Hex? toHex, bool isMove) => Task.CompletedTask;

    /// <summary>Returns the wounds that the figure still takes.</summary>
    public virtual Task<int> HandleCharacterWounded(CharacterModel character, int wounds) => Task.FromResult(wounds);
    public virtual Task HandleCharacterDefeated(CharacterModel character) => Task.CompletedTask;
    public virtual Task HandleDiscardPileReturned(CharacterModel? character) => Task.CompletedTask;

    /// <summary>Only the defender's own main card hears this.</summary>
    public virtual Task HandleCharacterDefended(CharacterModel character, Defense.Type defense, int amount, bool blocking) =>
        Task.CompletedTask;
}
