/*
 * Gives the three tactics their shared reaction and their separate Feints, with Kind deciding the
 * damage type that each works with. An enemy's attack reaches OfferReaction through ModifyAttack,
 * and a yes lowers that attack in place and exhausts the card. Each Feint begins with
 * TakeTacticTokens, and only an upgraded card goes on to its bonus.
 */
namespace Ostrovane.Decks;

/// <summary>The three tactics work alike, each for its own kind of damage.</summary>
internal sealed partial class TigerAzulesCard
{
    private const int ClawsOutDamage = 3;
    private const int PrimedToPounceSpaces = 2;

    /// <summary>
    /// The last arm serves PrimedToPounce but would also catch a card that is no tactic, so the
    /// value has a meaning only on tactics.
    /// </summary>
    private Attack.Type TacticDamage => Kind switch
    {
        CardRef.HuntingGrounds => Attack.Type.Grapple,
        CardRef.ClawsOut => Attack.Type.Punch,
        _ => Attack.Type.Kick,
    };

    /// <summary>
    /// The cast goes by number, so both enums have to give grapple, punch and kick the same values.
    /// </summary>
    private Defense.Type TacticDefense => (Defense.Type)TacticDamage;

    /// <summary>The damage that a tactic adds, and the tokens that its Feint takes from each enemy.</summary>
    private int TacticAmount => Upgraded(2, 1);

    private int ReactionRange => Upgraded(4, 1);

    private int TacticTokens => GetFighter().GetDefense(TacticDefense);

    /// <summary>Tiger's tokens take damage off an enemy's attack on anybody, and he keeps them.</summary>
    private async Task OfferReaction(BoardToken attacker, Attack attack)
    {
        // Bounded by the damage and by the tokens: 3 damage against 2 tokens comes down by 2, and
        // 0 of either means that no question is asked.
        var amount = Math.Min(attack.GetDamage(TacticDamage), TacticTokens);
        if (_isExhausted || amount == 0 || _board.GetTokenDistance(Actor, attacker) > ReactionRange)
            return;

        var question = $"Exhaust {GetDisplayName()} for -{amount} {TacticDamage} damage (from {attack.GetSummary()})?";
        if (!await Confirm(question, "EXHAUST", "SKIP"))
            return;

        attack.RemoveDamage(TacticDamage, amount, GetFighter().GetMainCard());
        SetExhausted(true);
    }

    private async Task FeintHuntingGrounds()
    {
        await TakeTacticTokens();
        var minions = _board.GetMinionTokens(GetFighter(), 1);
        if (!_isUpgraded || minions.Count == 0)
            return;

        await Time.Wait(0.5f);
        if (await Confirm("Exhaust adjacent minions?", "EXHAUST", "SKIP"))
            minions.ForEach(Stun);
        PlaySound(SoundManager.Voice.Light);
    }

    private async Task FeintClawsOut()
    {
        await TakeTacticTokens();
        var enemies = EnemiesWithin(1);
        if (!_isUpgraded || enemies.Count == 0)
            return;

        await Time.Wait(0.5f);
        PlaySound(SoundManager.Effect.Whoosh);
        ShowEffect(VFXManager.Effect.SwordCircle, Actor);
        foreach (var enemy in enemies)
        {
            // Built anew for each enemy, because AddDamage and RemoveDamage change an Attack in
            // place.
            var claws = new Attack(Attack.Type.Direct, ClawsOutDamage, SoundManager.Effect.Hit, VFXManager.Effect.HitAction);
            await Hit(enemy, claws, skipVFXDelay: true);
        }
    }

    private async Task FeintPrimedToPounce()
    {
        await TakeTacticTokens();
        if (!_isUpgraded)
            return;

        await Time.Wait(0.5f);
        await MoveUpTo(PrimedToPounceSpaces);
    }

    private async Task TakeTacticTokens()
    {
        foreach (var enemy in FiguresOf(_board.GetEnemyTokens()))
        {
            var held = enemy.GetDefense(TacticDefense);
            if (held == 0)
                continue;

            await enemy.RemoveDefense(TacticDefense, TacticAmount, blocking: false);
            // Tiger gains what the enemy really lost, measured before and after. One that drops
            // from 1 token to 0 gives him 1, even when TacticAmount is 2.
            GetFighter().AddDefense(TacticDefense, held - enemy.GetDefense(TacticDefense));
        }
        PlaySound(SoundManager.Voice.Light);
    }
}
