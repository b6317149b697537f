/*
 * Carries out Dmitri's actions, attacks, tactics and abilities, most of which gain ammo or spend
 * it. Ammo is the _counter of a card; it is placed through Add1Ammo and AddAmmo, and spent here by
 * lowering the counter or discarding the card. Several effects compare a value from before an
 * attack or discard with the one after it, so the order of reading and acting matters. Where a
 * target is chosen for SNAPSHOT, the choice comes before the payment, so a declined choice keeps
 * the ammo.
 */
namespace Ostrovane.Decks;

/// <summary>What Dmitri's cards do.</summary>
internal sealed partial class DmitriCard
{
    /// <summary>
    /// The same for plain and upgraded cards, unlike the feint range below.
    /// </summary>
    private const int SnapshotExhaustRange = 4;

    // The numbers that an upgrade changes, as the printed rules name them too.
    private int StrikeDice => Upgraded(3, 2);
    private int HeelCrushSpaces => Upgraded(3, 2);
    private int FireInTheHoleRange => Upgraded(6, 5);
    private int FireInTheHoleDamage => Upgraded(5, 4);
    private int SnapshotFeintRange => Upgraded(6, 5);
    private int PackingHeatDefense => Upgraded(2, 1);

    private async Task DoActionWetWork()
    {
        await MoveUpTo(1);
        await AttackAdjacent(Attack.Type.Punch, diceCount: 2);
        await GainDefense(2);
        await AddAmmo(2);
    }

    /// <summary>
    /// Ammo is earned by the defense the target lost, measured around the attack: 3 before and 1
    /// after allows up to 2 ammo. With no loss AddAmmo gets 0 and asks nothing. Without a target
    /// the action ends after the move.
    /// </summary>
    private async Task DoActionLockAndLoad()
    {
        await MoveUpTo(2);
        if (await PickEngagedEnemy("Select the enemy to attack.", required: false) is not { } target || target.GetCharacter() is not { } enemy)
            return;

        var defense = enemy.GetDefense();
        var effects = new Attack(SoundManager.Effect.Hit, VFXManager.Effect.HitAction);
        await DoFighterDiceAttack(GetFighter(), [target], Attack.Type.Punch, diceCount: 3, effects);
        await AddAmmo(defense - enemy.GetDefense());
    }

    private async Task PlayRearm()
    {
        var target = await AttackAdjacent(Attack.Type.Grapple, StrikeDice);
        // Read after the attack, as is the target's defense below, so tokens knocked off by this
        // very attack help to meet the condition.
        var tactics = GetDiscardedTacticCards();
        if (target == null)
            Log("Skipped Tactic (no target)");
        else if (target.GetCharacter()?.GetDefense() is > 0 and var defense)
            Log($"Skipped Tactic (target has {defense})");
        else if (tactics.Count == 0)
            Log("Skipped Tactic (none in discard pile)");
        else
            await _gameManager.ZoomCardsCustomAction(tactics, required: 0, max: 1,
                $"{GetDisplayName()}: Select the Tactic card to put into play.", "PLAY CARD", PlayFromDiscardPile);
    }

    private async Task PlaySurgicalStrike()
    {
        // The extra damage and the guaranteed critical result travel in this object, which
        // AttackAdjacent takes along with the dice.
        var bonus = new Attack(Attack.Type.Direct, 1, SoundManager.Effect.Hit, VFXManager.Effect.HitSpikes);
        bonus.SetAutoCrit(Attack.AutoCrit.OneMinimum);
        await AttackAdjacent(Attack.Type.Punch, StrikeDice, bonus);
    }

    /// <summary>True when the card has been attached to the enemy.</summary>
    private async Task<bool> PlayHeelCrush()
    {
        await MoveUpTo(HeelCrushSpaces);
        if (await PickEngagedEnemy("Select the enemy to attack.", required: false) is not { } target || target.GetCharacter() is not { } enemy)
            return false;

        var health = enemy.GetHealth();
        await DoFighterDiceAttack(GetFighter(), [target], Attack.Type.Kick, StrikeDice);
        // The enemy must still stand. A plain card also needs lost health: 6 before and 6 after
        // attaches nothing, 6 and 4 does. The upgraded card skips that test.
        if (!enemy.IsStanding() || !_isUpgraded && enemy.GetHealth() >= health)
            return false;

        enemy.GetMainCard().AddAttachedCard(this);
        return true;
    }

    private async Task DoActionFireInTheHole()
    {
        // Paid before the space is chosen, so the card must hold ammo when this starts.
        DecreaseGenericCounter(1);
        // Occupied spaces are included, so a figure can be targeted directly. The blast then takes
        // the figures within 1 space of the chosen one, not just enemies.
        var spaces = _board.GetHexesInRange(GetFighter().GetToken().GetHex(), FireInTheHoleRange, isEmptyOnly: false);
        if (await _board.PlayerToChooseHex(spaces, "Select the space to target.", required: true) is { } space)
            await Shoot(space, _board.GetFigureTokens(space, 1), Attack.Type.General, FireInTheHoleDamage, Weapon.RocketLauncher);
    }

    private async Task ReloadSnapshot()
    {
        // Checked first, so a full card never costs the player a defense token.
        if (!CanAddAmmo())
            return;

        if (!_isUpgraded)
        {
            var dmitri = GetFighter();
            // With no defense the question is skipped. Refusing it leaves both the defense and the
            // ammo as they were.
            if (dmitri.GetDefense() == 0 || !await Confirm("Discard 1 defense to place 1 ammo on SNAPSHOT?"))
                return;

            await DiscardDefense(dmitri, 1);
            PlaySound(SoundManager.Effect.ShotgunReload);
        }
        IncreaseGenericCounter(1);
    }

    private async Task ExhaustSnapshot()
    {
        if (await AskTarget(EnemiesWithin(SnapshotExhaustRange), "Choose the target to damage.") is not { } target)
            return;

        DecreaseGenericCounter(1);
        await Shoot(target, Attack.Type.General, 1, Weapon.Pistol);
    }

    private async Task FeintSnapshot()
    {
        if (await AskTarget(EnemiesWithin(SnapshotFeintRange), "Choose the target to damage.") is not { } target)
            return;

        // Kept aside because the counter is emptied before the shot: 4 ammo leaves 0 on the card
        // and deals 4 damage.
        var ammo = _counter;
        DecreaseGenericCounter(ammo);
        await Shoot(target, Attack.Type.General, ammo, Weapon.MachineGun);
    }

    /// <summary>
    /// Add1Ammo gives 1 when ammo was placed and 0 when the player declined, so this card loses
    /// just what the other gained. Excluding this card keeps it from being its own receiver.
    /// </summary>
    private async Task ExhaustPackingHeat() => DecreaseGenericCounter(await Add1Ammo(exclude: this));

    private async Task FeintPackingHeat()
    {
        // The ammo is paid after each completed pass, and the return below skips that step. With 3
        // ammo, two choices and then a refusal leave 1 on the card.
        for (; HasAmmo; DecreaseGenericCounter(1))
        {
            var target = await AskTarget(_board.GetFighterTokens(isPlayerFightersOnly: true),
                "Select the fighter to draw a card or gain defense.");
            if (target?.GetCharacter() is not FighterModel fighter)
                return;

            if (await _gameManager.AskQuestion("Draw a card or gain defense?", ["DRAW CARD", "GAIN DEFENSE"]) == 0)
                await DrawAndShow(fighter);
            else
                await GainDefense(PackingHeatDefense, fighter);
        }
    }

    private async Task PlayBattlefieldCommander()
    {
        // Neither counted nor offered among the cards in hand.
        SetCurrentArea(null, null);

        if (await PickFighter("Select the fighter to draw a card and gain defense.") is { } drawing)
        {
            await DrawAndShow(drawing);
            // Counted after the draw, so a hand of 2 that draws 1 is worth 3 defense.
            await GainDefense(drawing.GetCardsInHand().Count);
        }

        // An upgraded card is never asked to discard, because the right side is then not
        // evaluated.
        var isPaid = _isUpgraded
            || await MayDiscard(GetFighter().GetCardsInPlayExceptMainCard(), "Discard a card to choose a fighter to act.");
        if (isPaid && await PickFighter("Select the fighter to act.") is { } acting)
            await PlayOrAct(acting);
    }

    private async Task PlayOrAct(FighterModel fighter)
    {
        var name = fighter.GetDisplayName();
        // The answer is a position in the list, so the labels and the comparison with 0 must
        // change together.
        if (await _gameManager.AskQuestion($"Choose whether {name} should play a card or perform an action.", ["PLAY CARD", "ACTION"]) == 0)
            await OfferCardToPlay(fighter, fighter.GetCardsInHand());
        else
            await PerformBonusAction(fighter);
    }

    private Task PlaySoldiersDiscipline() => _isUpgraded ? HealAndFireOneCard() : HealAndFireDiscardedCards();

    private async Task HealAndFireDiscardedCards()
    {
        await Heal(GetHealCount());
        var ammo = CountAmmo();
        await _gameManager.DiscardCards(GetCardsWithAmmo(), required: 0, max: 0, "Discard any cards with ammo to damage an enemy.");
        // Discarded cards drop out of CountAmmo, so the difference is the ammo given up: 6 before
        // and 2 after deals 4 damage.
        await FireAmmo(Attack.Type.General, ammo - CountAmmo());
    }

    private async Task HealAndFireOneCard()
    {
        GetFighter().RemoveWounds(GetHealCount());
        // The chosen card stays in play and its ammo is only read, not spent.
        await _gameManager.ZoomCardsCustomAction(GetCardsWithAmmo(), required: 0, max: 1,
            $"{GetDisplayName()}: Select a card with ammo to apply that amount of damage.", "USE AMMO",
            (card, _) => FireAmmo(Attack.Type.Direct, card.GetGenericCounter()));
    }

    /// <summary>
    /// Upgraded counts the whole play area, plain only the cards without ammo: with 5 cards, 2 of
    /// them loaded, that is 5 or 3. The plain count must be taken before cards are discarded for
    /// damage.
    /// </summary>
    private int GetHealCount() => Upgraded(GetFighter().GetCardsInPlayArea().Count, GetCardsInPlayNoAmmoCount());

    private int CountAmmo() => GetCardsWithAmmo().Sum(card => card.GetGenericCounter());

    private async Task FireAmmo(Attack.Type type, int ammo)
    {
        if (ammo > 0 && await AskTarget(_board.GetEnemyTokens(), $"Choose the enemy to deal {ammo} damage to.") is { } target)
            await Shoot(target, type, ammo, Weapon.MachineGun);
    }
}
