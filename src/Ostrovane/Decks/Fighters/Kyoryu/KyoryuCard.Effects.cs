/*
 * Carries out the effects of Kyoryu's cards, most of which turn on position and power. Several
 * move enemies or Kyoryu first and then attack or count who is near, so the order of the awaited
 * steps decides the result. Power spent through SpendPower comes back as a number that becomes
 * targets, dice, damage or defense. Private helpers pull enemies in, strike along a path and
 * confirm a play that would have no effect.
 */
namespace Ostrovane.Decks;

/// <summary>What Kyoryu's cards do.</summary>
internal sealed partial class KyoryuCard
{
    // The numbers that an upgrade changes, as the printed rules name them too.
    private int StrikeDice => Upgraded(3, 2);
    private int KanketsusenTargets => Upgraded(2, 1);
    private int DrawnFromTheSkyRange => Upgraded(5, 4);
    private int GatheringStormSpaces => Upgraded(4, 3);
    private int SkystrikeSpaces => Upgraded(3, 2);
    private int OraBakudanFeintRange => Upgraded(8, 6);

    private async Task ChannelTempest()
    {
        await AttackAdjacent(Attack.Type.Punch, diceCount: 2);
        // The count is taken after the attack has finished, so it reflects the state that the
        // attack leaves behind.
        await GetFighter().AddPower(GetChannelTempestCount());
    }

    private Task UnleashTheStorm() =>
        DoAttack(targetCount: 3, targetRange: 4, Attack.Type.Punch, diceCount: 3,
            new Attack(SoundManager.Effect.HitElectric, VFXManager.Effect.LightningStrikeBlue));

    private async Task Kanketsusen()
    {
        // Pulling comes first so that the enemies drawn in can be reached by the attack at range
        // 1. Six targets cover every hex around Kyoryu.
        await PullEnemies(KanketsusenTargets, spaces: 3, $"Select up to {KanketsusenTargets} {Enemies(KanketsusenTargets)} to move.");
        await DoAttack(targetCount: 6, targetRange: 1, Attack.Type.Punch, StrikeDice,
            new Attack(SoundManager.Effect.HitElectric, VFXManager.Effect.ElectrifyBlue, VFXManager.Effect.LightningNovaBlue));
    }

    private async Task DrawnFromTheSky()
    {
        // The list is fixed once and used for the tokens, the healing and the effect. Healing
        // follows the number of enemies, not the tokens removed: 3 enemies in range remove 3
        // wounds.
        var enemies = EnemiesWithin(DrawnFromTheSkyRange);
        await RemoveDefenseTokensPerEnemy(enemies, 2);
        GetFighter().RemoveWounds(enemies.Count);
        PlaySound(SoundManager.Effect.ElectricSurge);
        ShowEffect(VFXManager.Effect.ElectrifyBlue, enemies);
    }

    private async Task GatheringStorm()
    {
        await PullEnemies(3, GatheringStormSpaces, "Select up to 3 enemies to move.");
        // Counted after the pull, so enemies just drawn next to Kyoryu add to the defense.
        await GainDefense(EnemiesWithin(1).Count);
        PlaySound(SoundManager.Effect.ElectricSurge);
        ShowEffect(VFXManager.Effect.ElectrifyBlue, Actor);
    }

    private async Task ExhaustGatheringStorm()
    {
        if (await PickFighter("Select a figher to gain 1 power.") is not { } fighter)
            return;

        await fighter.AddPower(1);
        PlaySound(SoundManager.Voice.Light);
        ShowEffect(VFXManager.Effect.ElectrifyBlue, fighter.GetToken());
    }

    private async Task Skystrike()
    {
        // An engaged Kyoryu neither moves nor attacks. If the player confirms, the play simply
        // ends without effect.
        if (GetFighter().GetToken().IsEngaged())
        {
            await ConfirmSkystrikeWhileEngaged();
            return;
        }

        await MoveUpTo(SkystrikeSpaces);
        var target = await AttackAdjacent(Attack.Type.Kick, StrikeDice);
        // Power is asked for after this check, so none is spent when no target is left standing.
        if (!IsStanding(target))
            return;

        // Power turns into general damage one for one: 2 spent deal 2, and 0 skips the hit.
        var power = await SpendPower();
        if (power > 0)
            await Hit(target, GetDefaultAttackEffects(Attack.Type.General, power));
    }

    private async Task ConfirmSkystrikeWhileEngaged()
    {
        const string question = "SKYSTRIKE will have no effect because KYORYU is engaged. Are you sure you want to continue?";
        // Returning here lets the card resolve normally. Refusal undoes the turn and leaves by
        // exception, so the callers' remaining steps do not run.
        if (await Confirm(question, "YES", "NO"))
            return;

        // The undone play must not go on in the restored game.
        _gameManager.UndoLastTurn();
        throw new AbortedException();
    }

    private async Task DoActionShockwave()
    {
        // Each power spent adds a target to the first: spending 0 attacks one enemy, spending 2 up
        // to three.
        var power = await SpendPower(2);
        await DoAttack(targetCount: power + 1, targetRange: 3, Attack.Type.Punch, StrikeDice,
            new Attack(SoundManager.Effect.HitElectric, VFXManager.Effect.LightningStrikeBlueSmall));
    }

    private async Task FeintShockwave()
    {
        var kyoryu = GetFighter();
        // The upgrade grants both benefits, and the short circuit then skips the question.
        // Otherwise answer 0 means power and any other means healing, so the order of the options
        // matters.
        var isPower = _isUpgraded || await _gameManager.AskQuestion("Select the benefit to gain.", ["2 Power", "Heal 2"]) == 0;
        if (isPower)
            await kyoryu.AddPower(2);
        if (_isUpgraded || !isPower)
            kyoryu.RemoveWounds(2);
        PlaySound(SoundManager.Voice.Medium);
        ShowEffect(VFXManager.Effect.ElectrifyBlue, Actor);
    }

    private async Task ExhaustOraBakudan()
    {
        // Without the upgrade there is no offer to spend power, and the shot has one die.
        var power = _isUpgraded ? await SpendPower(1) : 0;
        await ShootWithDice(range: 6, Attack.Type.General, 1 + power, Weapon.Lightning);
    }

    private async Task FeintOraBakudan()
    {
        var power = await SpendPower();
        // The "with" expression makes a changed copy, so the shared Lightning weapon keeps its own
        // effect for other shots. Spending 3 power gives 4 dice.
        await ShootWithDice(OraBakudanFeintRange, Attack.Type.Direct, 1 + power,
            Weapon.Lightning with { TargetEffect = VFXManager.Effect.LightningStrikeBlue });
    }

    private async Task FeintRidingLightning()
    {
        var kyoryu = GetFighter();
        // Power is the length allowed for the path, so without any there is nothing to select. It
        // is measured here, not spent.
        if (kyoryu.GetPower() == 0)
            return;

        var path = await _board.PlayerToSelectPath(kyoryu.GetToken(), kyoryu.GetPower(), "Select the path to move.");
        if (_isUpgraded)
        {
            await RideThrough(path);
            return;
        }
        PlaySound(SoundManager.Voice.Light);
        await kyoryu.GetToken().Move(path);
    }

    /// <summary>Damages each enemy along the way once.</summary>
    private Task RideThrough(List<Hex> path)
    {
        // Add returns false for a token already in the set, which filters out repeats. An enemy
        // adjacent at three steps in a row is hit at the first alone. Neighbours are looked up
        // again at each step, and the set lasts for one ride.
        var damaged = new HashSet<BoardToken>();
        return GetFighter().GetToken().MoveStepwise(path, async () =>
        {
            foreach (var enemy in EnemiesWithin(1).Where(damaged.Add))
                await Hit(enemy, GetDefaultAttackEffects(Attack.Type.Direct, 2), skipVFXDelay: true);
        });
    }

    private async Task EyeOfTheStorm()
    {
        await AttackAdjacent(Attack.Type.Grapple, StrikeDice);
        // The power is spent after the attack, so its outcome is known when the player chooses.
        // Each point becomes 1 defense.
        await GainDefense(await SpendPower());
    }

    private async Task ExhaustStormsDisciple()
    {
        // The chosen amount is both gain and price: taking 3 gives 3 power and deals 3 direct
        // damage to Kyoryu.
        var power = await _gameManager.ChoosePowerTokens(GetDisplayName(), this, _power);
        await GetFighter().AddPower(power);
        await Hit(GetFighter(),
            new Attack(Attack.Type.Direct, power, SoundManager.Effect.ElectricSurge, VFXManager.Effect.LightningStrikeBlueSmall));
        // Checked last, once the choice has been made. With no power on it, the card leaves its
        // area.
        if (_power == 0)
            SetCurrentArea(null, null);
    }

    private async Task ActivateCrashCourse()
    {
        var kyoryu = GetFighter();
        // The question appears only when Kyoryu has both power and defense, and answer 1 is power.
        // With power alone he pays with it unasked, and without power the cost goes to defense.
        var payWithPower = kyoryu.GetPower() > 0
            && (kyoryu.GetDefense() == 0 || await _gameManager.AskQuestion("Discard 1 defense or 1 power?", ["1 Defense", "1 Power"]) == 1);
        if (payWithPower)
            kyoryu.RemovePower(1);
        else
            await DiscardDefense(kyoryu, 1);
        PlaySound(SoundManager.Voice.Light);
        // Comes after the awaited payment, so the reaction is not completed while the cost is
        // still open.
        kyoryu.CompleteReaction(this);
    }

    /// <summary>Draws enemies from anywhere on the board towards Kyoryu.</summary>
    private async Task PullEnemies(int count, int spaces, string instructions)
    {
        // The player picks all targets before the first one moves. The choice is optional, and an
        // empty one moves nobody.
        foreach (var enemy in await _board.PlayerToChooseTargets(_board.GetEnemyTokens(), count, instructions, required: false))
            await MoveToward(enemy, GetFighter().GetToken().GetHex(), spaces);
    }
}
