/*
 * Carries out the effects of Jackal's cards, most of which act on or through the enemy he
 * possesses. Actions that possess call PossessEnemy first and then look up the possessed enemy
 * again, since the player may decline and keep the former one. Effects on that enemy go through
 * WithPossessed, which does nothing when there is none, or receive its token as a parameter.
 * BlastAround and TurnOnItsOwnSide hold the two shared attacks, one spreading around the possessed
 * enemy and one made by it.
 */
namespace Ostrovane.Decks;

/// <summary>What Jackal's cards do.</summary>
internal sealed partial class JackalCard
{
    private const int PossessionRange = 5;

    /// <summary>How far GRASPING DREAD and TIGHTEN THE REINS spread from their victim.</summary>
    private const int DreadRange = 3;

    private static readonly Weapon Spike = new(
        VFXManager.Projectile.MissilePink,
        SoundManager.Effect.Whoosh, VFXManager.Effect.MuzzlePurple,
        SoundManager.Effect.HitSimple, VFXManager.Effect.HitFlashPurple);

    private static readonly Weapon Blast = new(
        VFXManager.Projectile.MagicMissilePurple,
        SoundManager.Effect.Whoosh, VFXManager.Effect.MuzzlePurple,
        SoundManager.Effect.HitShadow, VFXManager.Effect.NovaPurple);

    // The numbers that an upgrade changes, as the printed rules name them too.
    private int StrikeDice => Upgraded(3, 2);
    /// <summary>
    /// Counted for each engaged enemy, not once for the card.
    /// </summary>
    private int LeachingStrikeDefense => Upgraded(2, 1);
    private int MindSpikeRange => Upgraded(6, 5);
    private int MindSpikeBlast => Upgraded(4, 3);
    private int MindSpikeFeintDamage => Upgraded(3, 2);
    private int PresenceAmount => Upgraded(2, 1);
    private int BiopsychicRange => Upgraded(3, 1);
    private int BiopsychicAmount => Upgraded(2, 1);
    private int PuppetSpaces => Upgraded(4, 3);

    private async Task DoActionInfluence()
    {
        await PossessEnemy(GetFighter(), PossessionRange);
        // Holds for a newly possessed enemy and for a former one alike; the fighter's card play
        // below follows in either case.
        if (GetPossessedEnemy() is { } enemy)
            await TakeDefense(enemy, 1);
        await ChooseFighterToPlayCard();
    }

    private async Task DoActionDominate()
    {
        await PossessEnemy(GetFighter(), PossessionRange);
        var target = await PickEngagedEnemy("Select the enemy to attack.", required: false);
        if (target?.GetCharacter() is not { } enemy)
            return;

        // Health is noted before the attack because the healing equals what was really lost: from
        // 7 down to 4 heals 3, and a fully blocked attack heals nothing.
        var health = enemy.GetHealth();
        await DoFighterDiceAttack(GetFighter(), [target], Attack.Type.General, 3);
        if (enemy.GetHealth() < health)
            HealQuietly(health - enemy.GetHealth(), GetFighter());
    }

    private async Task PlayGraspingDread()
    {
        // "And" binds tighter than "or": without a target the effect ends, and a card that is not
        // upgraded goes on only if the target is the possessed enemy.
        if (await AttackAdjacent(Attack.Type.Grapple, StrikeDice) is not { } target || !_isUpgraded && !IsPossessed(target))
            return;

        ShowEffect(VFXManager.Effect.NovaPurple, target);
        await Time.Wait(0.5f);
        foreach (var enemy in FiguresOf(_board.GetEnemyTokens(target, DreadRange)))
            await DiscardDefense(enemy, 1);
    }

    private async Task PlayLeachingStrike()
    {
        ShowEffect(VFXManager.Effect.NovaPurple, Actor);
        // With 3 enemies around, this gives 3 tokens, or 6 when upgraded; with none it gives 0.
        // The tokens arrive before the attack.
        GetFighter().AddDefense(Defense.Type.Random, LeachingStrikeDefense * EnemiesWithin(1).Count);
        await Time.Wait(0.5f);
        await AttackAdjacent(Attack.Type.Punch, StrikeDice);
    }

    private async Task PlayPsyKick()
    {
        await DoAttack(targetCount: Everyone, targetRange: 1, Attack.Type.Kick, StrikeDice,
            new Attack(SoundManager.Effect.Hit, VFXManager.Effect.SwordHit, VFXManager.Effect.NovaPurple));
        // Runs after the kick, so a possessed enemy that the kick removed from the board is passed
        // over.
        if (_isUpgraded)
            await WithPossessed(possessed => Hit(possessed, GetDefaultAttackEffects(Attack.Type.Direct, 1)));
    }

    private Task ExhaustMindSpike() => SpikePossessed(1);

    private Task FeintMindSpike() => SpikePossessed(MindSpikeFeintDamage);

    /// <summary>
    /// Exhaust and feint differ only in damage: 1 for the exhaust, 2 or 3 for the feint.
    /// </summary>
    private Task SpikePossessed(int damage) => WithPossessed(possessed => Shoot(possessed, Attack.Type.Direct, damage, Spike));

    private async Task DoActionMindSpike()
    {
        // The blast spreads from whoever is possessed after this choice, so it can still go off
        // around the former enemy when no new one is picked.
        await PossessEnemy(GetFighter(), MindSpikeRange);
        await WithPossessed(possessed => BlastAround(possessed, MindSpikeBlast, enemies =>
            ResolveFighterAttackResult(GetFighter(), enemies, Attack.Silent(Attack.Type.Direct, 1))));
    }

    private async Task StartTurnGrowingPresence()
    {
        if (GetPossessedEnemy() is not { } enemy)
            return;

        // Only one of the two happens: healing is for a possessed enemy with no tokens at all.
        if (enemy.GetDefense() > 0)
            await TakeDefense(enemy, PresenceAmount, isRequired: true);
        else
            HealQuietly(PresenceAmount, GetFighter());
    }

    private async Task ExhaustGrowingPresence(BoardToken possessed)
    {
        // The possessed enemy is marked while the player moves it, and the mark goes back to the
        // active character afterwards.
        _board.HighlightToken(possessed);
        await MoveUpTo(possessed, PresenceAmount);
        _board.HighlightActiveCharacter();
    }

    private Task FeintGrowingPresence(BoardToken possessed) =>
        TurnOnItsOwnSide(possessed, targetCount: 1, GetDefaultAttackEffects(Attack.Type.Direct, Upgraded(1, 0)));

    private async Task ExhaustBiopsychic()
    {
        if (await PickFighter("Select the fighter to replace a card.") is not { } fighter)
            return;

        var name = fighter.GetDisplayName();
        // An upgraded card skips the discard. Otherwise the player may pick no card, which counts
        // as 0 and ends the effect before anything is taken back.
        var isPaid = _isUpgraded || await _gameManager.ZoomCardsCustomAction(ExceptActing(fighter.GetCardsInHand()), required: 0, max: 1,
            $"{GetDisplayName()}: Select the card to replace from {name}'s hand.", "REMOVE CARD", (card, _) => card.Discard()) > 0;
        if (!isPaid)
            return;

        // The pile is read only now, after the discard that pays for it.
        await TakeBackIntoHand(fighter.GetDeck().GetDiscardedCards(), required: 0, max: 1,
            $"{GetDisplayName()}: Select the card to add from {name}'s discard pile.", "ADD CARD");
    }

    private async Task DoActionBiopsychic()
    {
        // The range is measured from the fighter who drew the card, who need not be Jackal.
        if (await ChooseFighterToDrawCard() is { } fighter)
            await PossessEnemy(fighter, BiopsychicRange);
    }

    private async Task FeintBiopsychic()
    {
        foreach (var friend in FiguresOf(_board.GetFighterTokens()))
        {
            HealQuietly(BiopsychicAmount, friend);
            await Time.Wait(0.5f);
            // Figures on the fighters' side that are not a FighterModel draw no card, but still
            // heal and gain defense.
            if (friend is FighterModel)
                await DrawAndShow(friend);
            friend.AddDefense(Defense.Type.Random, BiopsychicAmount);
        }
    }

    private async Task PlayForcedDirective(BoardToken possessed)
    {
        await MoveUpTo(possessed, PuppetSpaces);
        await TurnOnItsOwnSide(possessed, targetCount: Upgraded(0, 1));
    }

    private async Task PlayTightenTheReins(BoardToken possessed)
    {
        // The move comes first because the blast is measured from where the possessed enemy ends
        // up.
        await MoveUpTo(possessed, PuppetSpaces);
        await BlastAround(possessed, DreadRange, enemies =>
            DoFighterDiceAttack(GetFighter(), enemies, Attack.Type.General, StrikeDice, Attack.Silent()));
    }

    /// <summary>The possessed enemy attacks enemies next to it with its own dice.</summary>
    private Task TurnOnItsOwnSide(BoardToken possessed, int targetCount, Attack? bonusDamage = null)
    {
        // The token must belong to a character, since its own attack dice are used. Fighters are
        // ruled out as targets.
        var enemy = possessed.GetCharacter()!;
        return DoEnemyDiceAttack(enemy, targetCount, targetRange: 1, enemy.GetAttackDiceCount(), bonusDamage, targetFighters: false);
    }

    /// <summary>One missile flies at the possessed enemy, and the attack hits all enemies around it as well.</summary>
    private Task BlastAround(BoardToken possessed, int range, Func<List<BoardToken>, Task> attack) =>
        Shoot([possessed], () => attack(_board.GetEnemyTokens(possessed, range)), Blast);
}
