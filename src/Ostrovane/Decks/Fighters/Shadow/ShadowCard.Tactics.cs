/*
 * Holds the effects of three tactics that move, discard or count Shadow's illusions. Two methods
 * are offers that return whether the player accepted: one puts Shadow in an illusion's place as
 * the target, the other cancels an attack. The rest carry out the cards' actions, exhausts and
 * feints. Rewards follow the number of illusions, so it matters whether a method counts them
 * before or after it places or removes any.
 */
namespace Ostrovane.Decks;

/// <summary>What LIGHTSBANE, SHATTERED SELF and WHERE DARKNESS LIES do.</summary>
internal sealed partial class ShadowCard
{
    private const int ShatteredSelfRange = 6;

    private int LightsbaneSpaces => Upgraded(3, 2);
    private int HealingPerIllusion => Upgraded(2, 1);
    /// <summary>
    /// Counted anew at each read. With three illusions of which one is engaged, this is 2, or 4 for
    /// an upgraded card.
    /// </summary>
    private int ShatteredSelfHealing => GetIllusionsUnengagedCount() * HealingPerIllusion;

    /// <summary>True when Shadow takes the damage in place of this illusion.</summary>
    private async Task<bool> OfferLightsbane() =>
        GetCardsInPlay<ShadowCard>(card => card.Kind == CardRef.Lightsbane).Count > 0
        && await Confirm("Use LIGHTSBANE target to change the target?", "SHADOW", "ILLUSION");

    private async Task ExhaustLightsbane()
    {
        // The filter runs as the loop advances, so the second illusion is checked after the first
        // has moved.
        foreach (var illusion in (await PickTargets(GetIllusions(), 2, "Select 2 illusions to move.")).Where(IsPresent))
        {
            using (_gameManager.Session.MarkTargets(_board, [illusion]))
                await MoveIllusion(illusion, LightsbaneSpaces);
        }

        // Gathered after the moves, from where the illusions now stand. An enemy beside two of
        // them would be listed twice without Distinct.
        List<BoardToken> engaged = [.. GetIllusions().SelectMany(illusion => _board.GetEnemyTokens(illusion, 1)).Distinct()];
        if (await PickFigure(engaged, "Select the enemy to gain 1 defense from.") is { } enemy)
            await TakeDefense(enemy, 1);
    }

    private async Task FeintLightsbane()
    {
        var picked = await _board.PlayerToChooseTargets(GetIllusions(), MostIllusions, "Select illusions to discard.", required: false);
        // This list has to be made before the removals, since a removed illusion no longer passes
        // IsPresent and the count is needed below.
        var discarded = picked.FindAll(IsPresent);
        // Skipping the delay lets the illusions vanish together, with one wait after the loop.
        foreach (var illusion in discarded)
            await RemoveIllusion(illusion, skipDelay: true);
        await Time.Wait(PortalSeconds);
        if (discarded.Count == 0)
            return;

        // Two discarded illusions deal 2 damage to a single enemy, followed by two separate draws.
        if (await PickTarget(_board.GetEnemyTokens(), "Select the enemy to damage.") is { } enemy)
            await Hit(enemy, GetDefaultAttackEffects(Upgraded(Attack.Type.Direct, Attack.Type.General), discarded.Count));
        for (var draw = 0; draw < discarded.Count; draw++)
            await AnyFighterDrawCard();
    }

    /// <summary>True when an attack that could hit an illusion is cancelled. Each copy in the hand asks.</summary>
    private async Task<bool> OfferShatteredSelf(string attackName, List<BoardToken> targets)
    {
        // Attacks that target no illusion end here without a question.
        if (!targets.Intersect(GetIllusions()).Any())
            return false;

        var hand = GetFighter().GetCardsInHand();
        foreach (var card in ExceptActing(hand).FindAll(card => card is ShadowCard { Kind: CardRef.ShatteredSelf }).Where(hand.Contains))
        {
            var question = $"Discard SHADOW's SHATTERED SELF to cancel the attack from {attackName}?";
            if (!await Confirm(question, "DISCARD", "SKIP"))
                continue;

            await card.Discard();
            PlaySound(SoundManager.Effect.Whoosh);
            // Returning at once means that one attack costs no more than one copy.
            return true;
        }
        return false;
    }

    private async Task DoActionShatteredSelf()
    {
        await CreateIllusion(ShatteredSelfRange);
        // The number of rounds is fixed once the new illusion is placed, which therefore counts
        // too. With two illusions an upgraded card gives a draw and 2 defense twice, and a plain
        // card one of them per round.
        for (var left = GetIllusions().Count; left > 0; left--)
        {
            var isDraw = _isUpgraded || await Confirm("Draw a card or gain 2 defense?", "DRAW CARD", "GAIN DEFENSE");
            if (isDraw)
                await AnyFighterDrawCard();
            if ((_isUpgraded || !isDraw) && await PickFighter("Select the fighter to gain defense.", required: false) is { } fighter)
                await GainDefense(2, fighter);
        }
    }

    private Task FeintShatteredSelf()
    {
        HealAloud(ShatteredSelfHealing, GetFighter());
        return Task.CompletedTask;
    }

    private async Task ExhaustWhereDarknessLies()
    {
        if (await Confirm("Move an illusion or attack with each illusion?", "MOVE", "ATTACK"))
        {
            await PickIllusionAndMove(IllusionSpaces);
            return;
        }

        foreach (var illusion in EachIllusion())
        {
            // Without a target this illusion is passed over and the next still gets its attack.
            if (await PickTarget(_board.GetEnemyTokens(illusion, 1), "Select the enemy to attack.") is not { } enemy)
                continue;

            var attacker = illusion.GetCharacter()!;
            var attack = await DoFighterDiceAttack(attacker, [enemy], Attack.Type.General, IllusionDice, GetDefaultAttackEffects());
            // Shadow gains as much defense as the enemy spent against the illusion.
            GetFighter().AddDefense(attack.GetDefenseSpent());
            await Time.Wait(Attack.HIT_SECONDS);
        }
    }

    /// <summary>
    /// One die for each illusion on the board, so none gives 0 dice.
    /// </summary>
    private Task FeintWhereDarknessLies() => AttackAdjacent(Attack.Type.Direct, GetIllusions().Count);
}
