namespace Ostrovane.Model;

/// <summary>Attacks with dice, for every deck.</summary>
internal partial class CardModel
{
    /// <summary>An attack with enemy dice on tokens in range. Gives the tokens attacked.</summary>
    /// <param name="targetCount">How many are attacked, or <see cref="Everyone"/>.</param>
    /// <param name="bonusDamage">Added to the roll. Afterwards it also tells what the targets spent on their defense.</param>
    /// <param name="targetFighters">False to attack the attacker's own side.</param>
    public async Task<List<BoardToken>> DoEnemyDiceAttack(
        CharacterModel attacker, int targetCount, int targetRange, int diceCount, Attack? bonusDamage = null, bool targetFighters = true)
    {
        var targets = targetFighters
            ? _board.GetOtherFighterTokens(attacker.GetToken(), targetRange)
            : _board.GetOtherEnemyTokens(attacker.GetToken(), targetRange);
        if (targets.Count == 0)
            return [];

        if (targetFighters && await _gameManager.CancelEnemyAttack(attacker, attacker.GetDisplayName(), targets))
            return [];

        var instructions = targetCount == 1 ? "Select the target to be attacked." : $"Select {targetCount} targets to be attacked.";
        targets = await PickTargets(targets, targetCount, instructions);
        await DoEnemyDiceAttack(attacker, targets, diceCount, bonusDamage);
        return targets;
    }

    /// <summary>An attack with enemy dice on the given tokens.</summary>
    public async Task DoEnemyDiceAttack(CharacterModel attacker, List<BoardToken> targets, int diceCount, Attack? bonusDamage = null)
    {
        bonusDamage ??= new Attack();
        await Strike(attacker, targets, async () =>
        {
            diceCount += await attacker.GetBonusAttackDice(targets, Attack.Type.General, bonusDamage);
            var roll = await _gameManager.RollDice(GetDisplayName(), diceCount, isFighterDice: false, isAutoClose: true, Attack.AutoCrit.None);
            if (roll == null)
                return null;

            var attack = WithEffects(roll.GetEnemyAttack(), attacker, bonusDamage);
            await attacker.ModifyAttackAsAttacker(targets, attack);
            attack.AddDamage(bonusDamage);
            await ApplyToAll(targets, attack, bonusDamage);
            return attack;
        });
    }

    /// <summary>An attack with fighter dice on enemies in range. Gives the tokens attacked.</summary>
    /// <param name="targetCount">How many may be attacked, or <see cref="Everyone"/>.</param>
    public async Task<List<BoardToken>> DoFighterDiceAttack(
        CharacterModel fighter, int targetCount, int targetRange, Attack.Type attackType, int diceCount, Attack? bonusDamage = null)
    {
        var targets = _board.GetEnemyTokens(fighter, targetRange);
        if (targets.Count == 0)
            return [];

        var instructions = targetCount == 1 ? "Select the enemy to attack." : $"Select {targetCount} enemies to attack.";
        targets = await PickTargets(targets, targetCount, instructions, required: false);
        await DoFighterDiceAttack(fighter, targets, attackType, diceCount, bonusDamage);
        return targets;
    }

    /// <summary>An attack with fighter dice on the given tokens. Gives the attack as it was applied.</summary>
    public async Task<Attack> DoFighterDiceAttack(
        CharacterModel fighter, List<BoardToken> targets, Attack.Type attackType, int diceCount, Attack? bonusDamage = null)
    {
        bonusDamage ??= new Attack();
        var attack = await RollFighterAttack(fighter, targets, attackType, diceCount, bonusDamage);
        if (attack == null)
            return bonusDamage;

        await ResolveFighterAttackResult(fighter, targets, attack);
        await fighter.DoAttackFollowUp(targets, attack);
        return attack;
    }

    // Null once the game is over.
    private async Task<Attack?> RollFighterAttack(
        CharacterModel fighter, List<BoardToken> targets, Attack.Type attackType, int diceCount, Attack bonusDamage)
    {
        using var marks = _gameManager.Session.MarkTargets(_board, targets);

        diceCount += await fighter.GetBonusAttackDice(targets, attackType, bonusDamage);
        var roll = await _gameManager.RollDice(GetDisplayName(), diceCount, isFighterDice: true, isAutoClose: true, bonusDamage.GetAutoCrit());
        if (roll == null)
            return null;

        var player = fighter as FighterModel;
        if (player != null)
            await player.ModifyAttackDice(roll);

        var attack = WithEffects(new Attack(attackType, roll.GetSuccesses()), fighter, bonusDamage);
        var guards = roll.GetGuards();
        await fighter.ModifyAttackAsAttacker(targets, attack);
        attack.AddDamage(bonusDamage);
        // A card in play has already had its say among the attacker's cards.
        if (player?.GetCardsInHand().Contains(this) == true)
            await ModifyOutgoingAttack(targets, attack);

        await GainFighterDefenseTokens(fighter, attackType, guards);
        return attack;
    }

    /// <summary>Applies a finished attack to every target, then plays the hit once.</summary>
    public Task ResolveFighterAttackResult(CharacterModel fighter, List<BoardToken> targets, Attack attack) =>
        Strike(fighter, targets, async () =>
        {
            if (fighter is FighterModel player)
                targets.ForEach(player.AddAttackTarget);
            await ApplyToAll(targets, attack, attack);
            return attack;
        });

    /// <summary>Turns the guards of a roll into defense tokens.</summary>
    public async Task GainFighterDefenseTokens(CharacterModel fighter, Attack.Type attackType, int guards)
    {
        if (guards == 0 || !fighter.GetDefenseAllowed())
            return;

        if (attackType is Attack.Type.General or Attack.Type.Direct)
            await GainDefense(guards, fighter);
        else
            fighter.AddDefense((Defense.Type)attackType, guards);
    }

    // Marks the targets and holds all badges back while the attack resolves, then plays the hit.
    // Of attacks within attacks, the outermost one shows the badges and draws the loot.
    private async Task Strike(CharacterModel attacker, List<BoardToken> targets, Func<Task<Attack?>> resolve)
    {
        Attack? attack;
        bool isOutermost;
        using (var badges = _gameManager.Session.DeferBadges(_board))
        using (_gameManager.Session.MarkTargets(_board, targets))
        {
            isOutermost = badges.IsOpener;
            attack = await resolve();
        }

        if (attack == null)
            return;

        await PlayHit(attacker, targets, attack);
        if (isOutermost)
            await _gameManager.PerformLootDraws();
    }

    private async Task PlayHit(CharacterModel attacker, List<BoardToken> targets, Attack attack)
    {
        _gameManager.GetSoundManager().PlaySound(attack.GetSoundEffect(), attack.GetVolume());
        if (attack.GetSourceVFXEffect() == VFXManager.Effect.None && attack.GetTargetVFXEffect() == VFXManager.Effect.None)
            return;

        ShowEffect(attack.GetSourceVFXEffect(), attacker.GetToken());
        ShowEffect(attack.GetTargetVFXEffect(), targets);
        await Time.Wait(Attack.HIT_SECONDS);
    }

    // Each target gets a silent copy: what it changes there concerns nobody else.
    private async Task ApplyToAll(List<BoardToken> targets, Attack attack, Attack spent)
    {
        foreach (var target in targets)
        {
            var copy = new Attack(attack, SoundManager.Effect.None, VFXManager.Effect.None);
            await Hit(target, copy);
            spent.AddDefenseSpent(copy);
            attack.AddWounded(copy);
        }
    }

    private static Attack WithEffects(Attack attack, CharacterModel attacker, Attack effects)
    {
        attack.SetAttacker(attacker);
        attack.SetSoundEffect(effects.GetSoundEffect());
        attack.SetSourceVFXEffect(effects.GetSourceVFXEffect());
        attack.SetTargetVFXEffect(effects.GetTargetVFXEffect());
        return attack;
    }
}
