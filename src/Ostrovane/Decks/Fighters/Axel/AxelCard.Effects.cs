/*
 * Carries out Axel's character actions, attacks and abilities, mostly as a trade between defense
 * tokens and dice or damage. Each Play or DoAction method is one card's whole effect, a chain of
 * awaited choices and attacks whose order matters, since later steps read the tokens and positions
 * left by earlier ones. Upgrades act through _isUpgraded, either by changing a number or by
 * choosing another branch. The helpers at the end, TakeTurns and MayDiscardDefense among them,
 * also serve the cards in play.
 */
namespace Ostrovane.Decks;

/// <summary>What Axel's character card, attacks and abilities do.</summary>
internal sealed partial class AxelCard
{
    private const string SelectDefenseLoser = "Select the enemy to remove defense from.";

    // The numbers that an upgrade changes, as the printed rules name them too.
    private int StrikeDice => Upgraded(3, 2);
    /// <summary>
    /// Extra dice on top of the fixed 2, not the total: the attack rolls 4 dice when upgraded and 3
    /// otherwise, if the bonus applies.
    /// </summary>
    private int CounterAssaultBonus => Upgraded(2, 1);
    private int OffensiveSpaces => Upgraded(3, 2);
    private int OffensiveDefense => Upgraded(2, 1);

    private async Task DoActionDefensiveStance()
    {
        // The attack is resolved before the token is given. If no fighter is picked the action
        // ends there, without sound or defense.
        await AttackAdjacent(Attack.Type.Punch, diceCount: 2);
        if (await PickFigure(_board.GetFighterTokens(), "Select the fighter to gain 1 defense.") is not { } figure)
            return;

        PlaySound(SoundManager.Voice.Light);
        figure.AddDefense(Defense.Type.Random, 1);
    }

    private async Task DoActionTurnTheTables()
    {
        // Each fighter token on the board gets its 2 defense after the attack, however that went;
        // there is no choice to make on this side.
        await DoAttack(targetCount: Everyone, targetRange: 1, Attack.Type.Punch, diceCount: 3);
        foreach (var figure in FiguresOf(_board.GetFighterTokens()))
            figure.AddDefense(Defense.Type.Random, 2);
    }

    private async Task PlayCounterAssault()
    {
        var axel = GetFighter();
        // Collected once and used by both branches: the upgraded card takes from the whole list in
        // one go, the plain one from a single enemy the player picks.
        var guarded = GetEnemiesWithDefense(axel, 1);
        if (_isUpgraded)
        {
            axel.AddDefense(await RemoveDefenseTokensPerEnemy(guarded, 1));
            PlaySound(SoundManager.Voice.Medium);
        }
        else if (await PickTarget(guarded, "Select the enemy to gain 1 defense from.") is { } enemy)
        {
            await TakeDefense(enemy.GetCharacter()!, 1);
            PlaySound(SoundManager.Voice.Light);
        }

        // Tokens are compared only now, after the gain above, so defense just taken counts toward
        // the bonus. With Axel on 2 and the target on 1 the attack rolls 2 + 1 dice, or 2 + 2 when
        // upgraded; on equal numbers it rolls 2. Declining the target skips the attack but keeps
        // the defense gained.
        if (await PickEngagedEnemy("Select the enemy to attack.", required: false) is { } target)
            await DoFighterDiceAttack(axel, [target], Attack.Type.Grapple, 2 + (HasFewerTokens(target) ? CounterAssaultBonus : 0));
    }

    private async Task PlayDroppingGuard()
    {
        // The limit of 0 means no limit here. The number given up is also the number the enemy
        // loses, and with none given up the player is not asked for an enemy at all. Declining the
        // enemy does not bring the tokens back.
        var dropped = await MayDiscardDefense(GetFighter(), limit: 0);
        if (dropped > 0 && (await PickEngagedEnemy(SelectDefenseLoser, required: false))?.GetCharacter() is { } enemy)
        {
            await DiscardDefense(enemy, dropped);
            PlaySound(SoundManager.Voice.Medium);
        }
        // Outside the condition, so the attack follows whether or not any defense was discarded.
        await AttackAdjacent(Attack.Type.Punch, StrikeDice);
    }

    private async Task PlayCalculatedKick()
    {
        await AttackAdjacent(Attack.Type.Kick, StrikeDice);
        // Asked after the attack, so the player knows its outcome before paying. With 3 tokens
        // discarded the plain card has 3 damage to divide among the enemies, while the upgraded
        // one deals 3 to each of them.
        var damage = await MayDiscardDefense(GetFighter(), limit: 3);
        if (!_isUpgraded)
        {
            await SpreadDamage(EnemiesWithin(1), damage);
            return;
        }

        ShowEffect(VFXManager.Effect.SwordCircle, Actor);
        foreach (var enemy in EnemiesWithin(1))
            await Hit(enemy, new Attack(Attack.Type.Direct, damage));
    }

    /// <summary>The player deals direct damage point by point; the last enemy standing takes all that is left.</summary>
    private async Task SpreadDamage(List<BoardToken> enemies, int damage)
    {
        while (damage > 0 && enemies.Count > 0 && !IsGameOver)
        {
            if (await PickTarget(enemies, "Select the enemy to damage.", required: false) is { } target)
            {
                // With 3 damage and two enemies, the first pick takes 1. If that enemy falls, the
                // other is alone and takes the remaining 2 in one hit; if both stand, the player
                // picks again.
                var share = enemies.Count == 1 ? damage : 1;
                await Hit(target, new Attack(Attack.Type.Direct, share));
                damage -= share;
            }
            // Drops enemies that have left the board or fallen, so they cannot be picked again. It
            // shrinks the caller's list, and the share above depends on this count being current.
            enemies.RemoveAll(enemy => enemy.GetHex() == null || !IsStanding(enemy));
        }
    }

    private async Task PlayRegroup()
    {
        // The plain card lets each fighter choose one benefit in turn; the upgraded one grants
        // both to everybody, so it needs no questions.
        if (!_isUpgraded)
        {
            await TakeTurns(GuardOrHeal);
            return;
        }

        foreach (var fighter in PlayerFighters)
        {
            fighter.AddDefense(Defense.Type.Random, 2);
            HealAloud(2, fighter);
        }
    }

    private async Task GuardOrHeal(FighterModel fighter)
    {
        var question = $"{fighter.GetDisplayName()}: Gain 2 defense of heal 2 damage?";
        // An unwounded fighter is not asked and simply gets the defense, as healing would do
        // nothing for him.
        if (fighter.GetWounds() == 0 || await Confirm(question, "+2 DEFENSE", "HEAL 2"))
            fighter.AddDefense(Defense.Type.Random, 2);
        else
            HealQuietly(2, fighter);
        PlaySound(fighter, SoundManager.Voice.Light);
    }

    private async Task PlayCoordinatedOffensive()
    {
        // The moves must be finished first, because the enemy list below is built from where the
        // fighters then stand. It filters enemies, not fighters, so an enemy next to two fighters
        // is still listed once and loses defense once.
        await TakeTurns(fighter => MoveUpTo(fighter.GetToken(), OffensiveSpaces, $"{fighter.GetDisplayName()}: Select the path to move."));
        foreach (var enemy in FiguresOf(_board.GetEnemyTokens().FindAll(token => _board.GetFighterTokens(token, 1).Count > 0)))
            await DiscardDefense(enemy, OffensiveDefense);
    }

    /// <summary>
    /// A token without a character compares null with a number, which is false. Equal counts are
    /// false too.
    /// </summary>
    private bool HasFewerTokens(BoardToken enemy) => enemy.GetCharacter()?.GetDefense() < GetFighter().GetDefense();

    /// <summary>The player takes up to so many defense tokens off a figure; 0 is no limit. Gives their number.</summary>
    private async Task<int> MayDiscardDefense(CharacterModel character, int limit) =>
        (await OfferDefense(character, limit)).Sum();

    private void GainRandomDefense(FighterModel fighter, int amount)
    {
        fighter.AddDefense(Defense.Type.Random, amount);
        PlaySound(fighter, SoundManager.Voice.Light);
    }

    /// <summary>One fighter after the other, each marked on the board meanwhile.</summary>
    private async Task TakeTurns(Func<FighterModel, Task> effect)
    {
        // Each effect is awaited before the next fighter is marked, so prompts do not overlap. An
        // effect that returns early ends only that fighter's turn. Afterwards the highlight goes
        // back to Axel.
        foreach (var fighter in PlayerFighters)
        {
            _board.HighlightToken(fighter.GetToken());
            await effect(fighter);
        }
        _board.HighlightToken(Actor);
    }
}
