/*
 * Gives the Kingdom's decks their common minions: health and defense, death sounds, and what they
 * do when activated. InitCard must have run before an activation, because the attacks rely on the
 * _minion it sets up. The Activate methods are called by the deck classes, whose card numbers have
 * to match MinionRef. Each of them moves and attacks in its own order and tests engagement only
 * after both, so the bonus depends on where the minion ends up.
 */
namespace Ostrovane.Decks;

/// <summary>THE KINGDOM has three bosses, each with a deck of its own. This is what they share: the minions.</summary>
internal abstract partial class TheKingdomCard : EnemyCard
{
    /// <summary>The places that the minions have in the table of each of the three decks.</summary>
    private enum MinionRef
    {
        /// <summary>
        /// Starts at 1 because 0 is the boss in the decks' own lists.
        /// </summary>
        MarionetteDoll = 1,
        PowerSoldier,
        MountainGeneral,
    }

    private static readonly Weapon Needle = Weapon.ThrownBlade with { TargetSound = SoundManager.Effect.HitSimple };

    protected TheKingdomCard(
        GameManager gameManager, int id, CardDeckModel? deck, int[] countsByRef, CardType[] typesByRef, bool[] colorsByRef, bool revealed)
        : base(gameManager, id, deck, countsByRef, typesByRef, colorsByRef, revealed)
    {
    }

    protected TheKingdomCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// Bosses, Tactics and Events give a value that has no name here, and so fall to the default
    /// arms.
    /// </summary>
    private MinionRef MinionKind => (MinionRef)_ref;

    /// <summary>Only the minions look the same under every boss.</summary>
    public override Sprite? GetComponentSprite(CardComponent component) => component == CardComponent.Art && _type != CardType.Minion
        ? Resources.Load<Sprite>($"Sprites/Cards/Enemies/{GetEnemy().GetResourceName()}/Art{_ref}{GetEnemy().GetBossId()}")
        : base.GetComponentSprite(component);

    public override SoundManager.DeathOnly GetDeathSound() => MinionKind switch
    {
        MinionRef.MarionetteDoll => SoundManager.DeathOnly.Female4,
        MinionRef.PowerSoldier => SoundManager.DeathOnly.Male7,
        MinionRef.MountainGeneral => SoundManager.DeathOnly.Male5,
        _ => base.GetDeathSound(),
    };

    /// <summary>
    /// Both exhausting and readying are ignored for the Power Soldier, so its state never changes
    /// through this call.
    /// </summary>
    public override void SetExhausted(bool exhausted, bool log)
    {
        if (MinionKind != MinionRef.PowerSoldier)
            base.SetExhausted(exhausted, log);
    }

    public override void InitCard()
    {
        base.InitCard();
        switch (MinionKind)
        {
            case MinionRef.MarionetteDoll:
                InitMarrionetteDoll();
                break;
            case MinionRef.PowerSoldier:
                InitPowerSoldier();
                break;
            case MinionRef.MountainGeneral:
                InitMountainGeneral();
                break;
        }
    }

    /// <summary>
    /// Punch defense is passed as a function over the current fighters, not as a number fixed when
    /// the card is set up.
    /// </summary>
    private void InitMarrionetteDoll() => InitMinion(health: 5, attackDice: 2, punch: LiveCount(() => _gameManager.GetFighters().Count, 1));

    private void InitPowerSoldier() => InitMinion(health: 6, attackDice: 3, kick: 1, grapple: 1);

    private void InitMountainGeneral() => InitMinion(health: 7, attackDice: 4, punch: 2, grapple: 1);

    protected async Task ActivateMarionetteDoll()
    {
        await AttackAsDoll();
        await AdvanceToClosestFighter(3);

        // Searched after the advance, from the new space. The search starts at 2 spaces because a
        // fighter at 1 is engaged, and then there is no needle at all.
        var nearest = _board.GetClosestFighterTokens(GetToken(), 2, 6);
        if (IsUnengaged() && await PickTarget(nearest, "Select the fighter to damage.") is { } target)
            await Shoot(target, Attack.Type.Direct, 1, Needle);
    }

    /// <summary>The target comes first: one without defense tokens faces a die more.</summary>
    private async Task AttackAsDoll()
    {
        var engaged = _board.GetFighterTokens(GetToken(), 1);
        // Cancelling is settled before the player is asked for a target, so nobody picks one for
        // an attack that will not happen.
        if (engaged.Count == 0 || await _gameManager.CancelEnemyAttack(_minion!, GetDisplayName(), engaged))
            return;

        if (await PickTarget(engaged, "Select the target to be attacked.") is { } target)
        {
            // One token or more means two dice, none means three. A target without a character
            // also gets three, as a comparison with null is false.
            var dice = target.GetCharacter()?.GetDefense() > 0 ? 2 : 3;
            await DoEnemyDiceAttack(_minion!, [target], dice, new Attack(SoundManager.Effect.Hit, VFXManager.Effect.HitAction));
        }
    }

    protected async Task ActivatePowerSoldier()
    {
        await AdvanceToClosestFighter(4);
        await AttackAdjacent(diceCount: 3);
        // Still engaged after moving and attacking means no tokens for anyone.
        if (!IsUnengaged())
            return;

        foreach (var enemy in _board.GetEnemyTokens(GetToken(), 3))
            enemy.GetCharacter()?.AddDefense(Defense.Type.Random, 1);
        await Time.Wait(0.5f);
    }

    protected async Task ActivateMountainGeneral()
    {
        await AttackAdjacent(diceCount: 4, new Attack(SoundManager.Effect.Hit, VFXManager.Effect.HitAction));

        // Adjacent fighters are left out, so the General leaves the one he has just attacked to go
        // after another.
        var next = await PickTarget(_board.GetClosestFighterTokens(GetToken(), 2, 0), "Select the fighter to advance towards.");
        await MoveToward(GetToken(), next?.GetHex(), 4);
        // Tested after the move: a General who reaches a new fighter gains nothing.
        if (IsUnengaged())
            _minion!.AddDefense(Defense.Type.Random, 1);
        await Time.Wait(0.5f);
    }
}
