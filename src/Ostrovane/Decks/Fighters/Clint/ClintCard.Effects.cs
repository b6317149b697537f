/*
 * Resolves the two actions of Clint's character card and the effects of his attack and ability
 * cards. Each method picks its targets, awaits the attack or shot, and then looks at the board or
 * the target again to decide on a follow-up such as a toss, a second shot or a bonus card. Those
 * checks must stay after the attack, because they depend on its outcome. Know Your Enemy works
 * differently: it gathers the enemies' defense tokens into a pool and deals them out to fighters.
 */
namespace Ostrovane.Decks;

/// <summary>What Clint's character card, attacks and abilities do.</summary>
internal sealed partial class ClintCard
{
    private const int CoolHandRange = 3;
    private const int CoolHandTokens = 2;
    private const int EagleEyeRange = 5;
    private const int EagleEyeDamage = 6;
    private const int TossSpaces = 3;
    private const int GetBackTokens = 3;
    private const int LawRange = 4;
    private const int LawTargets = 6;
    /// <summary>
    /// Caps what Clint himself takes from the pool with a plain card. KnowYourEnemyDefense is a
    /// different number: how many tokens each enemy is asked to lose.
    /// </summary>
    private const int KnowYourEnemyKept = 3;

    /// <summary>
    /// The with expression makes a changed copy, so Weapon.Revolver itself stays as it was for the
    /// other shots.
    /// </summary>
    private static readonly Weapon AimedRevolver = Weapon.Revolver with { IsAimed = true };

    // The numbers that an upgrade changes, as the printed rules name them too.
    private int StrikeDice => Upgraded(3, 2);
    private int GetBackSpaces => Upgraded(4, 2);
    private int LawDamage => Upgraded(2, 1);
    private int KnowYourEnemyDefense => Upgraded(3, 1);

    private async Task DoActionCoolHand()
    {
        await ShootWithDice(CoolHandRange, Attack.Type.General, diceCount: 2, Weapon.Revolver);
        await AddTokensToTactics(CoolHandTokens);
    }

    private async Task DoActionEagleEye()
    {
        var near = EnemiesWithin(EagleEyeRange);
        // With no enemy within 5 spaces the attack has no target, so the question is skipped and
        // the damage is chosen. That damage may go to an enemy at any distance, while the attack
        // is limited to the near ones.
        var isSureShot = near.Count == 0 || await Confirm($"Deal {EagleEyeDamage} damage or attack?", $"{EagleEyeDamage} DAMAGE", "ATTACK");
        if (isSureShot)
        {
            if (await PickTarget(_board.GetEnemyTokens(), "Select the enemy to target.") is { } target)
                await Shoot(target, Attack.Type.General, EagleEyeDamage, Weapon.Revolver);
        }
        else if (await PickTarget(near, "Select the enemy to attack.") is { } target)
        {
            // The dice attack is passed as a function, so it is Shoot that runs it as part of the
            // shot.
            await Shoot([target], () => DoFighterDiceAttack(GetFighter(), [target], Attack.Type.Direct, 3, Attack.Silent()), Weapon.Revolver);
        }
    }

    private async Task PlayHipToss()
    {
        if (await PickEngagedEnemy("Select the enemy to attack.") is not { } target || target.GetCharacter() is not { } enemy)
            return;

        // Noted before the attack, because the toss depends on health really lost. An enemy at 5
        // before and still at 5 afterwards is not thrown.
        var health = enemy.GetHealth();
        await DoFighterDiceAttack(GetFighter(), [target], Attack.Type.Grapple, StrikeDice);
        if (!IsStanding(target) || enemy.GetHealth() >= health)
            return;

        var path = await _board.PlayerToSelectPath(target, TossSpaces, PathInstructions(enemy.GetMainCard().GetDisplayName()));
        PlaySound(SoundManager.Voice.Medium);
        await target.Move(path);
        PlaySound(SoundManager.Effect.HitEarth);
        ShowEffect(VFXManager.Effect.HitSlam, target);
        await Time.Wait(0.25f);
    }

    private async Task PlayCheapShot()
    {
        var target = await AttackAdjacent(Attack.Type.Punch, StrikeDice);
        // Defense is read after the punch, so only tokens that survived it bring on the extra
        // shot. IsStanding comes first, and the target is used only once that holds.
        if (IsStanding(target) && target.GetCharacter()!.GetDefense() > 0)
            await Shoot(target, Attack.Type.Direct, 1, AimedRevolver);
    }

    /// <summary>What both HIP TOSS and CHEAP SHOT are upgraded to.</summary>
    private async Task KnockOutOrToss()
    {
        // The character is fetched before the check below, so its name is at hand for the path
        // instructions.
        if (await AttackAdjacent(Attack.Type.Punch, StrikeDice) is not { } target || target.GetCharacter() is not { } enemy)
            return;

        await Time.Wait(0.5f);
        if (IsStanding(target))
        {
            await MoveUpTo(target, TossSpaces, PathInstructions(enemy.GetMainCard().GetDisplayName()));
            return;
        }

        // Reached only when the punch left the target no longer standing. The reward is then one
        // tactic from the hand, played as a bonus.
        var tactics = GetFighter().GetCardsInHand().FindAll(card => card.GetCardType() == CardType.Tactic);
        await _gameManager.ZoomCardsCustomAction(tactics, required: 1, max: 1,
            "Select the card to put into play.", "Play Card", PlayAsBonus);
    }

    private async Task PlayGetBack()
    {
        await AttackAdjacent(Attack.Type.Kick, StrikeDice);
        await Time.Wait(0.5f);
        await MoveUpTo(Actor, GetBackSpaces, PathInstructions(GetFighter().GetDisplayName()));
        if (_isUpgraded)
            await AddTokensToTactics(GetBackTokens);
    }

    private async Task PlayLayingDownTheLaw()
    {
        // A plain card offers enemies within 4 spaces and passes a limit of 6. An upgraded one
        // offers every enemy on the board and passes 0 instead.
        var targets = await PickTargets(EnemiesInSight(LawRange), Upgraded(0, LawTargets), $"Select {LawTargets} enemies to damage.");
        if (targets.Count == 0)
            return;

        await FanTheHammer(targets);
        // Compares the enemies left with the number shot at. If 4 were targeted and 3 enemies
        // remain, the bonus card is played; if 4 or more remain, the effect ends.
        if (!_isUpgraded || _board.GetEnemyTokens().Count >= targets.Count)
            return;

        // Not among the cards that it offers.
        SetCurrentArea(null, null);
        await PlayCardFromHand(GetFighter());
    }

    /// <summary>Every target gets a shot of its own, heard and seen to land before the next one.</summary>
    private async Task FanTheHammer(List<BoardToken> targets)
    {
        await Time.Wait(0.5f);
        // Held until the method returns, so it spans the damage, dealt to all targets at once, and
        // every projectile shown afterwards.
        using var badges = _gameManager.Session.DeferBadges(_board);
        await Damage(targets, Attack.Type.Direct, LawDamage);
        foreach (var target in targets)
        {
            await _gameManager.GetVFXManager().FireProjectile(
                Weapon.Revolver.Projectile, Weapon.Revolver.SourceSound, Weapon.Revolver.SourceEffect, GetFighter().GetToken(),
                Weapon.Revolver.TargetSound, Weapon.Revolver.TargetEffect, target);
            await Time.Wait(0.25f);
        }
    }

    private async Task PlayKnowYourEnemy()
    {
        var pool = await CollectEnemyDefense();
        if (!_isUpgraded)
        {
            await TakeFromPool(GetFighter(), pool, KnowYourEnemyKept);
            return;
        }

        do
        {
            // Each round may choose another fighter, and the limit is whatever the pool holds at
            // that time. Choosing nobody leaves the pool as it is and leads to the question again.
            if (await PickFighter("Select a fighter to gain defense.") is { } fighter)
                await TakeFromPool(fighter, pool, pool.GetDamage());
        }
        while (pool.GetDamage() > 0 && !IsGameOver && await Confirm("Add more defense tokens to a fighter?", "YES", "NO"));
    }

    /// <summary>Gives the tokens that the enemies lose as damage of their kinds, which is how the token dialog takes a pool.</summary>
    private async Task<Attack> CollectEnemyDefense()
    {
        var pool = new Attack();
        foreach (var enemy in FiguresOf(_board.GetEnemyTokens()))
        {
            _board.HighlightToken(enemy.GetToken());
            // The position in the returned counts is the kind of defense, and it is cast straight
            // to an attack type, so both must be numbered alike. Counts of 0, 2 and 1 add 2 damage
            // of type 1 and 1 of type 2.
            foreach (var (kind, count) in (await DiscardDefense(enemy, KnowYourEnemyDefense)).Index())
                pool.AddDamage((Attack.Type)kind, count);
        }
        // Puts the highlight back on the active character after the loop has moved it from enemy
        // to enemy.
        _board.HighlightActiveCharacter();
        return pool;
    }

    private async Task TakeFromPool(FighterModel fighter, Attack pool, int limit)
    {
        await _gameManager.ChooseDefenseTokens(fighter, pool, limit, isAdding: true, isBlocking: false, isRequired: false);
        PlaySound(fighter, SoundManager.Voice.Light);
    }

    /// <summary>The enemies within a range; an upgraded card reaches all of them.</summary>
    private List<BoardToken> EnemiesInSight(int range) => _isUpgraded ? _board.GetEnemyTokens() : EnemiesWithin(range);

    private static string PathInstructions(string name) => $"Select the path to move {name}.";
}
