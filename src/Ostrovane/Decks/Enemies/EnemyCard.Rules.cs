namespace Ostrovane.Decks;

/// <summary>Where an enemy card goes, when it acts and how it attacks.</summary>
internal abstract partial class EnemyCard
{
    /// <summary>A minion may fall during its own activation, and a fallen clone keeps its token.</summary>
    protected BoardToken? StandingToken => IsStanding(GetToken()) ? GetToken() : null;

    public override void SetExhausted(bool exhausted, bool log)
    {
        base.SetExhausted(exhausted, log);
        GetToken()?.Reset();
    }

    public override void SetExhaustedGreen(bool exhausted)
    {
        base.SetExhaustedGreen(exhausted);
        GetToken()?.Reset();
    }

    public override bool CanActivate() => GetFighter()?.CanActivate(this) ?? GetEnemy().CanActivate(this);

    /// <summary>The figure of a new minion card; its deck gives it its statistics.</summary>
    public override void InitCard()
    {
        if (_type == CardType.Minion)
            _minion = new MinionModel(_gameManager, this);
        base.InitCard();
    }

    /// <summary>The statistics of a new minion: its health, its dice and the defense tokens that it brings along.</summary>
    protected void InitMinion(int health, int attackDice, int punch = 0, int kick = 0, int grapple = 0, int random = 0)
    {
        _minion!.SetMaxHealth(health);
        _minion.SetAttackDiceCount(attackDice);
        _minion.InitDefense(punch, kick, grapple, random);
    }

    /// <summary>Gives the card a figure that never enters the board: it holds the defense tokens that lie on the card.</summary>
    protected MinionModel InitTokenStore() => _minion = new MinionModel(_gameManager, this, maxHealth: 1, isWoundsAllowed: false);

    public override void CardDrawn()
    {
        _minion?.LogStartingDefense();
        if (_type is CardType.Boss or CardType.Gear or CardType.Tactic or CardType.Special)
            GetEnemy().AddCardToPlayArea(this);
        else if (_type == CardType.Minion)
            GetThreatenedFighter()?.AddCardToThreatArea(this);
        base.CardDrawn();
    }

    public override async Task ResolveReveal(Action? minimizeCard)
    {
        switch (_type)
        {
            case CardType.Boss:
                await DoSetup();
                break;
            case CardType.Minion when _minion != null && GetToken() == null:
                await _board.SpawnMinion(_minion);
                break;
            case CardType.Gear:
                PlaySound(SoundManager.Effect.GrabObject);
                break;
            case CardType.Tactic:
                PlaySound(SoundManager.Effect.WhooshAdd);
                break;
            case CardType.Event:
                await Discard();
                break;
        }
        await base.ResolveReveal(minimizeCard);
    }

    /// <summary>What is attached to the card acts after it; then the turn moves on.</summary>
    public override async Task ResolveActivation(Action? minimizeCard)
    {
        await ActivateAttachments();
        if (GetFighter() is { } fighter)
            fighter.CompleteReaction(this);
        else
            GetEnemy().CompleteActivation(_gameManager, this);
    }

    /// <summary>The boss card's reveal, before the first round.</summary>
    public virtual Task DoSetup()
    {
        _board.SpawnBoss(GetEnemy(), _gameManager.GetStage().GetBossSpawnLocation(), effects: true);
        return Task.CompletedTask;
    }

    /// <summary>Takes one of these cards out of the enemy's deck and reveals it, for the set-up.</summary>
    protected async Task PutIntoPlay(List<int> ids)
    {
        if (await GetEnemy().GetDeck().DrawSpecificCard(_gameManager, ids, revealed: true) is { } card)
            await card.CardRevealed(null);
    }

    /// <summary>A minion's card changes an attack on its minion.</summary>
    public virtual Task ModifyAttackAsDefender(Attack attack) => Task.CompletedTask;

    /// <summary>A minion's card changes an attack that its minion makes.</summary>
    public virtual Task ModifyAttackAsAttacker(List<BoardToken> targets, Attack attack) => Task.CompletedTask;

    /// <summary>An attack with dice on fighters in range of the card's token; gives the tokens attacked.</summary>
    public Task<List<BoardToken>> DoAttack(int targetCount, int targetRange, int diceCount, Attack? bonusDamage = null) =>
        StandingToken is { } attacker
            ? DoAttack(attacker, targetCount, targetRange, diceCount, bonusDamage)
            : Task.FromResult<List<BoardToken>>([]);

    /// <summary>An attack with dice by another figure on fighters in its range; gives the tokens attacked.</summary>
    public Task<List<BoardToken>> DoAttack(BoardToken attacker, int targetCount, int targetRange, int diceCount, Attack? bonusDamage) =>
        DoEnemyDiceAttack(attacker.GetCharacter()!, targetCount, targetRange, diceCount, bonusDamage, targetFighters: true);

    /// <summary>The attack of most cards: on 1 fighter next to the card's token. Gives that fighter, or null when nobody was attacked.</summary>
    protected async Task<BoardToken?> AttackAdjacent(int diceCount, Attack? bonusDamage = null) =>
        (await DoAttack(targetCount: 1, targetRange: 1, diceCount, bonusDamage)).FirstOrDefault();

    /// <summary>The boss attacks these tokens with dice, unless a fighter's card cancels it. Gives the tokens attacked.</summary>
    protected async Task<List<BoardToken>> AttackTargets(List<BoardToken> targets, int diceCount, Attack bonusDamage)
    {
        if (targets.Count == 0 || await _gameManager.CancelEnemyAttack(GetEnemy(), GetDisplayName(), targets))
            return [];

        await DoEnemyDiceAttack(GetEnemy(), targets, diceCount, bonusDamage);
        return targets;
    }

    /// <summary>The boss attacks one token with dice, and the weapon shows it.</summary>
    protected Task ShootWithDice(BoardToken target, int diceCount, Attack bonusDamage, Weapon weapon) =>
        Shoot([target], () => DoEnemyDiceAttack(GetEnemy(), [target], diceCount, bonusDamage), weapon);

    /// <summary>The card's token stands on the board with no fighter next to it.</summary>
    protected bool IsUnengaged() => StandingToken?.IsEngaged() == false;

    /// <summary>The players' own fighters up to a number of spaces from the card's token, without their allies.</summary>
    protected List<FighterModel> FightersWithin(int range) =>
        FightersOf(_board.GetFighterTokens(GetToken(), range, isPlayerFightersOnly: true));

    /// <summary>Walks the card's token towards the nearest fighter, unless one is adjacent already.</summary>
    public async Task AdvanceToClosestFighter(int movement)
    {
        if (StandingToken is { } token && !token.IsEngaged())
            await MoveTowardOneOf(token, _board.GetClosestFighterTokens(token, 0, 0), movement, "Select the fighter to advance towards.");
    }

    /// <summary>Brings the topmost discarded card of a type back into play; its reveal does not run again. False when there is none.</summary>
    protected async Task<bool> RecallDiscarded(CardType type, Action? minimizeCard)
    {
        var deck = GetEnemy().GetDeck();
        if (deck.GetDiscardedCards().FindLast(card => card.GetCardType() == type) is not { } discarded)
            return false;

        minimizeCard?.Invoke();
        await discarded.ReturnToDeck();
        await ShowWithoutReveal(await deck.DrawSpecificCard(_gameManager, [discarded.GetId()], revealed: true));
        return true;
    }

    /// <summary>Whom an event calls "you": the active fighter; outside a turn the one on display, else the first.</summary>
    protected FighterModel GetRevealingFighter() =>
        _gameManager.GetActiveFighter() ?? _gameManager.GetDisplayedFighter() ?? _gameManager.GetFighters()[0];

    /// <summary>Outside a fighter's turn only the sandbox editor finds a fighter for a minion.</summary>
    private FighterModel? GetThreatenedFighter() => _gameManager.IsEditMode() ? GetRevealingFighter() : _gameManager.GetActiveFighter();
}
