/*
 * Carries out the effect of each ally as a sequence of awaited steps: moves, attacks, damage,
 * defense and choices by the player. The order of the steps is part of the rule, because ranges
 * are taken from where the tokens stand at that moment; a search before the move finds other
 * figures than one after it. A step may also cost the ally its place on the board, so several
 * methods test HasFallen or the token before they go on. A declined choice comes back as null and
 * usually ends the effect there.
 */
namespace Ostrovane.Decks;

/// <summary>What each ally does when it is exhausted.</summary>
internal partial class AllyRivalCard
{
    private async Task ExhaustHanzoAlly()
    {
        // Without a picked fighter the whole effect ends, the move and the attack included.
        if (await PickFighter("Select the fighter to gain a power.") is not { } fighter)
            return;

        await fighter.AddPower(1);
        await MoveUpTo(3);
        // Measured after the move, so walking away can lose the bonus: at distance 3 the attack
        // gets one extra die, at 4 none.
        var isNear = _board.GetTokenDistance(GetToken(), fighter.GetToken()) <= 3;
        await DoAttack(targetCount: 1, targetRange: 1, Blow(), bonusDice: isNear ? 1 : 0);
    }

    /// <summary>She attacks each enemy once, as she passes it.</summary>
    private async Task ExhaustIsabellaAlly()
    {
        if (GetToken() is not { } isabella)
            return;

        HashSet<BoardToken> attacked = [];
        var path = await _board.PlayerToSelectPath(isabella, 4, "Select the path to move.", pathCanSelectStart: true);
        await isabella.MoveStepwise(path, async () =>
        {
            // Add returns false for a token already in the set, so this both filters and records.
            // If she meets A and B on one step and B and C on the next, the second attack is on C
            // alone.
            var met = EnemiesWithin(1).FindAll(attacked.Add);
            if (met.Count > 0)
                await DoAttack(met);
        });
    }

    private async Task ExhaustZaneAlly()
    {
        // Runs before the move, so it reaches the fighters beside his starting space; the damage
        // below falls where he ends up.
        foreach (var fighter in FightersWithin(1))
            await GainDefense(1, fighter);
        await MoveUpTo(3);
        await DamageAdjacentEnemy(new Attack(Attack.Type.General, 1));
    }

    private async Task ExhaustSeraOQuinnAlly()
    {
        await MoveUpTo(3);
        await DoAttack(targetCount: 1, targetRange: 2, Blow());
    }

    private async Task ExhaustDragoAlly()
    {
        await MoveUpTo(3);
        // The question is asked only while he is engaged; otherwise he gets the defense token
        // without being asked.
        if (IsEngaged && await Confirm("Attack or gain 1 random defense token?", "Attack", "Defense"))
            await AttackAdjacent();
        else
            GainRandomDefense(1);
    }

    private async Task ExhaustJinAlly()
    {
        await MoveUpTo(3);
        if (HasFallen)
            return;

        // Stays in force until the method returns, so it spans the damage as well as the sound and
        // effects after it.
        using var badges = _gameManager.Session.DeferBadges(_board);
        // Taken once, before the damage, so the effect below is shown on the same enemies that
        // were hit.
        var enemies = EnemiesWithin(1);
        await DamageEach(enemies, Attack.Type.General, 3);
        PlaySound(SoundManager.Effect.Hit);
        ShowEffect(VFXManager.Effect.SwordCircle, GetToken());
        ShowEffect(VFXManager.Effect.HitSmall, enemies);
    }

    private async Task ExhaustDmitriAlly()
    {
        await MoveUpTo(3);
        await Shoot(async () =>
        {
            var targets = await DoAttack(targetCount: 1, targetRange: 4, Attack.Silent());
            // The pattern matches exactly one target, so an attack that found none does no further
            // damage. The range of 2 is counted from the target, not from Dmitri.
            if (targets is [var target])
                await DamageEach(_board.GetOtherEnemyTokens(target, 2), Attack.Type.General, 1);
            return targets;
        }, Weapon.RocketLauncher);
    }

    private async Task ExhaustAhLongAlly()
    {
        var first = await AttackAdjacent(Blow());
        await MoveUpTo(3);
        // The second target must differ from the first; if first is null, nobody is filtered out.
        if (await PickTarget(EnemiesWithin(1).FindAll(enemy => enemy != first), "Select the target to be attacked.") is { } second)
            await DoAttack([second], Blow());
    }

    private async Task ExhaustJuanAlly()
    {
        await MoveUpTo(3);
        await Shoot(() => DoAttack(targetCount: 1, targetRange: 6, Attack.Silent()), Weapon.Shotgun);
    }

    private async Task ExhaustJackalAlly()
    {
        await MoveUpTo(3);
        if (await PickTarget(EnemiesWithin(3), "Select the enemy to move.") is not { } moved)
            return;

        await MoveUpTo(moved, 3, "Select the path to move the enemy.");
        ShowEffect(VFXManager.Effect.HitFlashPurple, moved);
        await Time.Wait(Beat);
        // Searched around the moved enemy after its move, so where the player drops it decides who
        // loses defense.
        foreach (var enemy in UntilFallen(_board.GetEnemyTokens(moved, 3)))
            await StripDefense(enemy);
    }

    private async Task ExhaustKemonoAlly()
    {
        await MoveUpTo(3);
        await DoAttack(Everyone, targetRange: 1, KemonoNova());
    }

    private async Task ExhaustShadowAlly()
    {
        await MoveUpTo(3);
        await AttackAdjacent(new Attack(SoundManager.Effect.Hit, VFXManager.Effect.SwordHit));
        if (HasFallen || !await Confirm("Swap spaces with Shadow?"))
            return;

        // The question can be paused, and whatever happens meanwhile may leave one of them without a space.
        if (GetToken() is { } shadow && GetFighter()?.GetToken() is { } fighter && fighter.GetHex() != null)
        {
            ShowEffect(VFXManager.Effect.PortalWhite, [shadow, fighter]);
            _board.SwapTokens(shadow, fighter);
        }
    }

    private async Task ExhaustAnastasiaAlly()
    {
        await MoveUpTo(3);
        await Shoot(() => DoAttack(targetCount: 1, targetRange: 6, Attack.Silent()), Weapon.AssaultRifle);
    }

    private async Task ExhaustDariusAlly()
    {
        await MoveUpTo(3);
        await DoAttack(Everyone, targetRange: 2, DariusWhirl());
    }

    private async Task ExhaustProjectXAlly()
    {
        await MoveUpTo(3);
        await ShowOnFigure(VFXManager.Effect.Fear);
        // The enemies are gathered once, before the first retreat, so one enemy's retreat doesn't
        // change who else is affected.
        foreach (var enemy in UntilFallen(EnemiesWithin(3)))
        {
            await StripDefense(enemy);
            await Retreat(enemy, 3);
        }
    }

    private async Task ExhaustShinYokaiAlly()
    {
        await MoveUpTo(3);
        if (HasFallen)
            return;

        if (await Confirm("Attack or heal 1 damage and gain 1 random defense?", "ATTACK", "HEAL & DEFENSE"))
            await DoAttack(Everyone, targetRange: 1, Blow(VFXManager.Effect.SwordCircle));
        else
            HealAndGainDefense();
    }

    private async Task ExhaustTigerAzulesAlly()
    {
        await MoveUpTo(3);
        await AttackAdjacent();
        // Any adjacent enemy can be picked, not just the one attacked. Declining skips the throw
        // and its damage.
        if (await PickTarget(EnemiesWithin(1), "Select the enemy to move.") is not { } thrown)
            return;

        await MoveUpTo(thrown, 3, $"Select the path to move {thrown.GetCharacter()?.GetMainCard().GetDisplayName()}.");
        PlaySound(SoundManager.Effect.HitEarth);
        ShowEffect(VFXManager.Effect.HitSlam, thrown);
        await DamageEach(_board.GetOtherEnemyTokens(thrown, 1), Attack.Type.Direct, 1);
    }

    private async Task ExhaustWanBoAlly()
    {
        await MoveUpTo(1);
        // Tested after the move and before the attack: stepping away from the enemies earns the
        // token, while felling them afterwards does not.
        if (!IsEngaged)
            GainRandomDefense(1);
        await DoAttack(Everyone, targetRange: 2, Blow(VFXManager.Effect.SwordCircleBig));
    }

    private async Task ExhaustMaryAnn()
    {
        await AttackAdjacent(Blow());
        await MoveUpTo(3);
        foreach (var fighter in FightersWithin(3))
            await fighter.AddPower(1);
    }

    private async Task ExhaustLeeta()
    {
        await MoveUpTo(5);
        GainRandomDefense(1);
        // False covers both an interaction that could not be offered and one the player skipped,
        // and either way she attacks.
        if (!await OfferInteraction())
            await AttackAdjacent(LeetaStab());
    }

    /// <summary>In his own turn, LEETA's fighter may interact as if he stood on her space. True when he has.</summary>
    private async Task<bool> OfferInteraction()
    {
        if (GetToken() is not { } leeta || GetFighter() is not { } fighter || fighter != _gameManager.GetActiveFighter()
            || fighter.GetToken().GetHex() == null)
        {
            return false;
        }

        using var standIn = _gameManager.Session.StandIn(fighter.GetToken(), leeta);
        return await _gameManager.ZoomCardsCustomAction(_gameManager.GetInteractCards(fighter), required: 0, max: 1,
            "Perform an Interact Action or skip to attack.", "INTERACT", (card, _) => card.DoInteract(fighter)) > 0;
    }

    /// <summary>The enemy loses 1 defense token of the player's choice.</summary>
    private Task StripDefense(BoardToken enemy) => enemy.GetCharacter() is { } figure ? DiscardDefense(figure, 1) : Task.CompletedTask;
}
