/*
 * Plays out the activation of one rival; ResolveActivation picks the method by Kind, then lets
 * attachments act and completes the reaction. The methods string together moves, attacks and
 * defense gains, awaiting a move or attack before the next step reads the board. IsEngaged is read
 * live, so a check placed after a move or attack can answer differently from one placed before it.
 * The rival may be defeated halfway: GetToken() is then null and IsEngaged is false, which the
 * shared verbs mostly absorb, but direct calls on _allyRivalCharacter need their own HasFallen
 * check.
 */
namespace Ostrovane.Decks;

/// <summary>What each rival does when it activates.</summary>
internal partial class AllyRivalCard
{
    private async Task ActivateHanzoRival()
    {
        // A token whose character is not a FighterModel counts as power 0, so it can be chosen
        // only when nobody has more.
        var strongest = _board.GetFighterTokens(isPlayerFightersOnly: true)
            .AllMaxBy(token => (token.GetCharacter() as FighterModel)?.GetPower() ?? 0);
        // A null result skips the attack. The extra 2 general damage is not added here but in
        // ModifyAttackAsAttacker, where the target may buy it off.
        if (await MoveTowardOneOf(GetToken(), strongest, 5, "Select the fighter to move to.") != null)
            await AttackAdjacent(Blow());
    }

    private async Task ActivateIsabellaRival()
    {
        if (IsEngaged)
        {
            // FightersWithin lists the fighters once, then checks before each of them that the
            // rival still stands, so a defeat ends the loop early.
            foreach (var fighter in FightersWithin(1))
                await TakeDefense(fighter, 1, _allyRivalCharacter, isRequired: true);
            await AttackAdjacent();
            await Retreat(3);
        }
        else
        {
            await AdvanceToClosestFighter(4);
            await AttackAdjacent();
        }
    }

    private async Task ActivateZaneRival()
    {
        if (IsEngaged)
        {
            foreach (var fighter in FightersWithin(1))
            {
                await DiscardFromHand(fighter, "Choose a card to discard.");
                fighter.RemovePower(1);
            }
        }
        else
        {
            GainRandomDefense(2);
            await AdvanceToClosestFighter(3);
            await DamageAdjacentFighter(new Attack(Attack.Type.General, 2));
        }
    }

    /// <summary>She gathers power on her way and spends it all on her attack.</summary>
    private async Task ActivateSeraOQuinnRival()
    {
        if (IsEngaged)
        {
            var sweep = Blow(VFXManager.Effect.SwordCircleBig);
            // Starting from _power 0, two unengaged activations set it to 1 and then 2, and the
            // next engaged one adds 2 direct damage. The reset must follow this line, which reads
            // _power.
            sweep.AddDamage(Attack.Type.Direct, _power);
            await DoAttack(Everyone, targetRange: 2, sweep);
            await SetPower(0);
        }
        else
        {
            await SetPower(_power + 1);
            await AdvanceToClosestFighter(3);
        }
    }

    private async Task ActivateDragoRival()
    {
        await AdvanceToClosestFighter(3);
        await AttackAdjacent(Blow());
        // Asked again after the attack, which may have removed the last neighbour. A fallen figure
        // also counts as unengaged, but GainRandomDefense then does nothing.
        if (!IsEngaged)
            GainRandomDefense(1);
    }

    private async Task ActivateJinRival()
    {
        await DoAttack(Everyone, targetRange: 1, SwordSweep());
        if (IsEngaged)
            return;

        await Time.Wait(Beat);
        GainRandomDefense(1);
        await AdvanceToClosestFighter(3);
        await DamageAdjacentFighter(new Attack(Attack.Type.General, 3));
    }

    private async Task ActivateDmitriRival()
    {
        if (IsEngaged)
        {
            await DoAttack(Everyone, targetRange: 1, SwordSweep());
            await Retreat(3);
            return;
        }

        var closest = _board.GetClosestFighterTokens(GetToken(), 2, 4);
        // The empty check comes first, so players are offered to cancel only an attack that has a
        // target. A cancelled attack ends the activation.
        if (closest.Count == 0 || await _gameManager.CancelEnemyAttack(_allyRivalCharacter, GetDisplayName(), closest))
            return;
        if (await PickTarget(closest, "Select the fighter to be attacked.") is not { } target)
            return;

        await Shoot([target], async () =>
        {
            await DoAttack([target], Attack.Silent());
            // The fighters around the target are looked up only once the attack is over, and
            // DamageEach stops if the rival has fallen by then.
            await DamageEach(_board.GetFighterTokens(target, 2), Attack.Type.General, 1);
        }, Weapon.RocketLauncher);
    }

    /// <summary>He fights as DRAGO does.</summary>
    private Task ActivateAhLongRival() => ActivateDragoRival();

    private async Task ActivateJuanRival()
    {
        if (IsEngaged)
        {
            await AttackAdjacent(Blow());
            await Retreat(2);
            GainRandomDefense(1);
        }
        else
        {
            GainRandomDefense(2);
            await AdvanceToClosestFighter(3);
        }
    }

    private async Task ActivateJackalRival()
    {
        if (IsEngaged)
        {
            await AttackAdjacent(new Attack(SoundManager.Effect.Hit, VFXManager.Effect.HitFlashPurple));
            await Retreat(3);
        }
        else if (await PickTarget(_board.GetFarthestFighterTokens(GetToken()), "Select the fighter to be moved.") is { } farthest)
        {
            // The fighter's token is moved here, not Jackal's, and the closest enemy is measured
            // from that fighter.
            await AdvanceToClosestEnemy(farthest, 3);
        }
    }

    private async Task ActivateKemonoRival()
    {
        GainRandomDefense(2);
        await AdvanceToEngageMostFighters(3);
        await DoAttack(Everyone, targetRange: 1, KemonoNova());
    }

    private async Task ActivateShadowRival()
    {
        var nova = new Attack(SoundManager.Effect.HitShadow, VFXManager.Effect.SwordHit, VFXManager.Effect.NovaWhiteLarge);
        var attacked = await DoAttack(Everyone, targetRange: 6, nova);
        // With nobody attacked there is neither a leap nor any defense to gain.
        if (attacked.Count == 0)
            return;

        await Time.Wait(Beat);
        var farthest = await PickTarget(_board.GetFarthestTokens(attacked, GetToken()?.GetHex(), 0, 0), "Select the fighter to move to.");
        var spaces = _board.GetEmptyAdjacentHexes(farthest?.GetHex(), isReturnClosestIfNone: true);
        var space = await PickHex(spaces, "Select the space to move to.");
        if (space != null && GetToken() is { } shadow)
        {
            PlaySound(SoundManager.Effect.Whoosh);
            ShowEffect(VFXManager.Effect.PortalWhite, shadow);
            // The leap is started without being awaited so that the second portal shows while it
            // runs. Awaiting it afterwards keeps the defense gain from coming before the arrival.
            var arrival = shadow.Leap(space);
            await ShowOnFigure(VFXManager.Effect.PortalWhite);
            await arrival;
        }
        // Counts the fighters attacked, whether or not they were hurt: three attacked give 3
        // random defense tokens.
        GainRandomDefense(attacked.Count);
    }

    private async Task ActivateAnastasiaRival()
    {
        if (IsEngaged)
        {
            await AttackAdjacent();
            await Retreat(3);
        }
        else
        {
            await SnipeOrCloseIn();
        }
    }

    private async Task ActivateDariusRival()
    {
        await AdvanceToClosestFighter(4);
        await DoAttack(Everyone, targetRange: 2, DariusWhirl());
        // This adds defense directly instead of through GainRandomDefense, so HasFallen must be
        // tested here; IsEngaged alone would let a fallen figure through.
        if (!HasFallen && !IsEngaged)
            _allyRivalCharacter.AddDefense(Defense.Type.Punch, 2);
    }

    private async Task ActivateProjectXRival()
    {
        if (!IsEngaged)
            await AdvanceToClosestFighter(3);
        await ShowOnFigure(VFXManager.Effect.Fear);
        foreach (var fighter in FightersWithin(3))
        {
            // A fighter who does not pay is moved away. The list was made before the loop, so
            // these retreats do not change who is asked.
            if (!await MayPayDefense(fighter))
                await Retreat(fighter.GetToken(), 3);
        }
    }

    private async Task ActivateShinYokaiRival()
    {
        await AdvanceToEngageMostFighters(3);
        // Kept in a variable because the same Attack object is asked after the roll which defense
        // was spent against it.
        var sweep = Blow(VFXManager.Effect.SwordCircle);
        await DoAttack(Everyone, targetRange: 1, sweep);
        await Time.Wait(Beat);
        if (HasFallen)
            return;

        _allyRivalCharacter.AddDefense(sweep.GetDefenseSpent());
        if (!IsEngaged)
            HealAndGainDefense();
    }

    private async Task ActivateTigerAzulesRival()
    {
        await AdvanceToClosestFighter(3);
        var target = await AttackAdjacent(Blow());
        if (target != null && !HasFallen)
            await Retreat(target, 3);
    }

    private async Task ActivateWanBoRival()
    {
        await AdvanceToClosestFighter(1);
        await AttackAdjacent(Blow());
        if (HasFallen || IsEngaged)
            return;

        PlaySound(SoundManager.Effect.Whoosh);
        ShowEffect(VFXManager.Effect.SwordCircleBig, GetToken());
        // The list is taken once and serves twice: each fighter in it is dealt 2 general damage
        // without dice, and only an empty list earns the defense token.
        var near = _board.GetFighterTokens(GetToken(), 2);
        await DamageEach(near, Attack.Type.General, 2, Blow());
        await Time.Wait(Beat);
        if (near.Count == 0)
            GainRandomDefense(1);
    }

    private async Task ActivateMaryAnn()
    {
        if (IsEngaged)
        {
            await AttackAdjacent(Blow());
            await Retreat(3);
        }
        else
        {
            await AdvanceToClosestFighter(3);
            foreach (var fighter in FightersWithin(3))
                await fighter.AddPower(-1);
        }
    }

    private async Task ActivateLeeta()
    {
        await AttackAdjacent(LeetaStab());
        if (GetToken() is not { } leeta)
            return;

        var crates = _board.GetHexes(_gameManager.GetStage().GetLootSpawnLocations());
        // Leeta's own space is not empty while she stands on it, so it is let in by name;
        // otherwise she would be sent off a crate space she already holds.
        var free = crates.FindAll(space => space.IsEmpty() || space == leeta.GetHex());
        if (await _board.GetClosestHex(leeta, free, "Select the space to move to.") is { } goal)
            await MoveToward(leeta, goal, 4);

        // Her space is read again after the move, since 4 spaces may not reach the goal: with the
        // nearest crate space 6 away she stops short and does not throw.
        if (leeta.GetHex() is { } space && crates.Contains(space)
            && await PickTarget(_board.GetClosestFighterTokens(leeta, 1, 0), "Select the fighter to damage.") is { } target)
        {
            await Shoot(target, Attack.Type.General, 1, Weapon.ThrownBlade);
        }
    }
}
