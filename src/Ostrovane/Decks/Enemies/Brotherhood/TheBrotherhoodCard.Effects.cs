/*
 * Carries out the effects of the Brotherhood's cards, one method for each card that acts on being
 * revealed or activated. ResolveReveal and ResolveActivation choose the method, which then moves
 * figures, attacks or hands out defense through helpers of the base class. Equip is shared by
 * Dmitri and Fully Loaded. Small methods such as GetKevlarDefense and CountGear work out numbers
 * that the rule icons show as well, so that card and effect agree.
 */
namespace Ostrovane.Decks;

/// <summary>What the Brotherhood's cards do when they are revealed or activated.</summary>
internal sealed partial class TheBrotherhoodCard
{
    private static readonly Weapon Rpg =
        Weapon.RocketLauncher with { TargetSound = SoundManager.Effect.ExplosionBig, TargetEffect = VFXManager.Effect.ExplosionNuke };

    /// <summary>Dmitri looks for gear among the cards that his deck has spent, and takes a token when there is none.</summary>
    private async Task Equip(Action? minimizeCard)
    {
        Log("Equip");
        if (await GetEnemy().DrawCard() is { } drawn)
        {
            // The drawn card is discarded before the search, so a Gear card just drawn lies in the
            // pile and can be the one recalled. Any other card is shown first, as it will not
            // enter play.
            await drawn.Discard();
            if (drawn.GetCardType() != CardType.Gear)
                await ShowWithoutReveal(drawn);
        }

        if (!await RecallDiscarded(CardType.Gear, minimizeCard))
            GetEnemy().AddDefense(Defense.Type.Random, 1);
    }

    private async Task ActivateDmitri(Action? minimizeCard)
    {
        // A null result means that nobody was attacked, and only then does Dmitri equip himself.
        // He retreats in both cases.
        if (await AttackAdjacent(diceCount: 4, new Attack(SoundManager.Effect.Hit, VFXManager.Effect.HitAction)) == null)
            await Equip(minimizeCard);
        await Retreat(1);
    }

    private async Task ActivateBoris()
    {
        // The starting space is kept to tell afterwards whether Boris moved: he rolls 3 dice if he
        // stands where he began, and 2 if he took even one step.
        var start = GetToken()?.GetHex();
        await AdvanceToClosestFighter(3);
        await AttackAdjacent(diceCount: GetToken()?.GetHex() == start ? 3 : 2);
    }

    private async Task ActivateAnastasia()
    {
        if (GetToken()?.IsEngaged() == true)
        {
            await AttackAdjacent(diceCount: 1);
            await Retreat(3);
        }
        else
        {
            await SnipeOrCloseIn();
        }
    }

    private async Task ActivateDrago()
    {
        await AdvanceToClosestFighter(3);
        await AttackAdjacent(diceCount: 3);
        // Checked after the advance and the attack, so the token depends on where Drago ends up
        // and not on where he started.
        if (!IsUnengaged())
            return;

        _minion!.AddDefense(Defense.Type.Random, 1);
        await Time.Wait(0.5f);
    }

    private Task ActivateTrustyKevlar()
    {
        GetEnemy().AddDefense(Defense.Type.Random, GetKevlarDefense());
        return Task.CompletedTask;
    }

    /// <summary>
    /// With 4 tokens Dmitri gains 3 and reaches 7; with 5 he gains none.
    /// </summary>
    private int GetKevlarDefense() => GetEnemy().GetDefense() < 5 ? 3 : 0;

    private async Task ActivateModifiedRPG7(Action? minimizeCard)
    {
        // Loading takes a whole activation, so the launcher fires at the earliest on the next one.
        // If no target is picked then, the power stays on the card.
        if (_power == 0)
        {
            await SetPower(1);
            PlaySound(SoundManager.Effect.RPGReload);
            return;
        }

        if (await PickTarget(_board.GetClosestFighterTokens(GetToken(), 1, 0), "Select the fighter to target.") is not { } target)
            return;

        // Spent before the attack can be cancelled, so a cancelled shot still costs the power and
        // the card must be loaded again.
        await SetPower(0);
        var blast = _board.GetFigureTokens(target, 4);
        if (await _gameManager.CancelEnemyAttack(GetEnemy(), GetDisplayName(), blast))
            return;

        // Health is noted before the shot because the loop below finds the wounded by comparison:
        // a fighter who drops from 9 to 7 discards a card, one still at 9 does not.
        var fighters = FightersOf(blast).ConvertAll(fighter => (Fighter: fighter, Health: fighter.GetHealth()));
        await Shoot([target], () => DoEnemyDiceAttack(GetEnemy(), blast, 4, Attack.Silent()), Rpg);

        // The blast takes longer to clear than a bullet's hit.
        await Time.Wait(1.5f);
        minimizeCard?.Invoke();
        foreach (var (fighter, health) in fighters)
        {
            if (fighter.GetHealth() < health)
                await DiscardFighterCard(fighter);
        }
    }

    private async Task ActivateFullyLoaded(Action? minimizeCard)
    {
        // The count is also the damage: two Gear cards mean 2 damage to each target. With none,
        // Dmitri equips himself instead of shooting.
        var gear = CountGear();
        if (gear > 0)
        {
            await Shoot(_board.GetTokensInRange(_board.GetFighterTokens(), GetToken(), 2, 0), Attack.Type.General,
                gear, Weapon.MachineGun, Weapon.BURST_INTERVAL);
            return;
        }

        await Equip(minimizeCard);
        await Time.Wait(0.5f);
    }

    private int CountGear() => GetEnemy().GetCardsOfType(CardType.Gear).Count;

    private async Task ActivateN40Punisher()
    {
        // The card stays in play as long as it hits someone adjacent. Otherwise it is thrown at
        // the closest fighter and goes back to the deck.
        if ((await DoAttack(targetCount: Everyone, targetRange: 1, diceCount: 4)).Count > 0)
            return;

        await ShootClosestUnengagedFighter(Weapon.ThrownBlade);
        await ReturnToDeck();
    }

    private Task ExtraAmmo()
    {
        var anastasias = GetMinions(CardRef.Anastasia);
        var (weapon, shooters) = anastasias.Count > 0 ? (Weapon.HeavyRifle, anastasias) : (Weapon.HeavyMachineGun, [GetEnemy().GetToken()]);
        return Shoot(_board.GetFighterTokens(), Attack.Type.Direct, GetExtraAmmoDamage(), weapon, Weapon.BURST_INTERVAL, shooters);
    }

    /// <summary>
    /// Three Anastasias give 3 damage and one gives 1, which is less than the 2 that Dmitri deals
    /// when there are none.
    /// </summary>
    private int GetExtraAmmoDamage() => GetMinionCount(CardRef.Anastasia) is > 0 and var count ? count : 2;

    /// <summary>One Drago of each fighter activates.</summary>
    private async Task SteelyDefense()
    {
        if (GetMinionCount(CardRef.Drago) == 0)
        {
            GetEnemy().AddDefense([2, 2, 2]);
            PlaySound(SoundManager.Effect.GearMovement);
            return;
        }

        // Holds the fighters already dealt with, so two Dragos on one fighter and a third on
        // another make two activations. Candidates are looked up anew each round, since an
        // activation can change the board, and the loop ends when no target comes back.
        var done = new HashSet<CharacterModel?>();
        while (await PickTarget(GetMinions(CardRef.Drago).FindAll(drago => !done.Contains(GetThreatened(drago))),
            "Select the Drago to activate next.") is { } next)
        {
            done.Add(GetThreatened(next));
            await next.GetCharacter()!.GetMainCard().DoActivate(null);
        }

        static CharacterModel? GetThreatened(BoardToken minion) => minion.GetCharacter()?.GetMainCard().GetAssignedCharacter();
    }

    private async Task HoldThemBack()
    {
        var borises = GetMinions(CardRef.Boris);
        // The filter runs as the loop advances, so a Boris who falls during an earlier attack is
        // skipped. The list itself was taken beforehand, and Dmitri gets his tokens only if it was
        // empty from the start.
        foreach (var boris in borises.Where(boris => IsStanding(boris)))
            await DoAttack(boris, targetCount: 1, targetRange: 1, diceCount: 2, new Attack(Attack.Type.Grapple, 1));
        if (borises.Count > 0)
            return;

        GetEnemy().AddDefense(Defense.Type.Random, 3);
        PlaySound(SoundManager.Effect.GearMovement);
    }
}
