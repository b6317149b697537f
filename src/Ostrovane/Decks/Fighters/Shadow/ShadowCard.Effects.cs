/*
 * Carries out the effects of Shadow's character card, attacks and abilities, most of which place,
 * swap, move or spend illusions around an attack. The board is the shared state: effects ask it
 * for the illusions and the enemies beside them when they need them, so a swap or a placement
 * changes what the next step can reach. EachIllusion takes its list when called but tests each
 * illusion only when the loop gets to it, which lets a loop go on after an earlier step has
 * removed one. Damage and dice go through the shared attack helpers, and several effects turn
 * their outcome into defense for Shadow.
 */
namespace Ostrovane.Decks;

/// <summary>What Shadow's character card, his attacks and his abilities do.</summary>
internal sealed partial class ShadowCard
{
    private const int SpiritStepRange = 5;
    private const int ShadestrikeDice = 3;

    // The numbers that an upgrade changes, as the printed rules name them too.
    private int StrikeDice => Upgraded(3, 2);
    private int IllusionDice => Upgraded(2, 1);
    private int IllusionSpaces => Upgraded(4, 3);
    private int ProjectionRange => Upgraded(6, 4);
    private int OneWithTheDarkTokens => Upgraded(3, 2);

    /// <summary>
    /// The swap comes first so that the kick is made from Shadow's new space. The defense equals
    /// the number of enemies within 1 space of the new illusion: two give 2, and none is gained if
    /// no illusion was placed.
    /// </summary>
    private async Task DoActionSpiritStep()
    {
        await PickIllusionAndSwap();

        var critical = GetDefaultAttackEffects();
        critical.SetAutoCrit(Attack.AutoCrit.One);
        await AttackAdjacent(Attack.Type.Kick, diceCount: 1, critical);

        if (await CreateIllusion(SpiritStepRange) is { } illusion)
            await GainDefense(_board.GetEnemyTokens(illusion, 1).Count);
    }

    /// <summary>
    /// Attacked enemies are kept in a set, so one hit by several figures counts once. If Shadow and
    /// one illusion attack the same enemy and a second illusion attacks another, he gains 2
    /// defense, not 3.
    /// </summary>
    private async Task DoActionShadowLegion()
    {
        HashSet<BoardToken> attacked = [.. await DoAttack(targetCount: 1, targetRange: 1, Attack.Type.General, diceCount: 2)];
        foreach (var illusion in EachIllusion())
            attacked.UnionWith(await AttackWith(illusion, Attack.Type.General, diceCount: 2));
        await GainDefense(attacked.Count);
    }

    /// <summary>
    /// Without an illusion the question is skipped, as placing is the only choice.
    /// </summary>
    private async Task PlaceOrSwap()
    {
        if (!HasIllusion || await Confirm("Place a new illusion or swap spaces with an illusion?", "PLACE", "SWAP"))
            await CreateIllusion(range: Anywhere);
        else
            await PickIllusionAndSwap();
    }

    /// <summary>
    /// After the discard, an upgraded card deals the damage and gives the draw, while a plain one
    /// does one of the two. If the target no longer stands, no damage is offered and just the draw
    /// remains.
    /// </summary>
    private async Task PlayDarkReach()
    {
        var target = await AttackAdjacent(Attack.Type.Grapple, StrikeDice);
        if (!HasIllusion || !await Confirm("Discard an illusion for extra damage or a card draw?", "DISCARD", "SKIP"))
            return;
        if (await PickTarget(GetIllusions(), "Select the illusion to discard.", required: false) is not { } illusion)
            return;

        await RemoveIllusion(illusion, skipDelay: false);
        var isDamage = IsStanding(target)
            && (_isUpgraded || await Confirm("Deal 1 direct damage or choose 1 fighter to draw a card?", "DAMAGE", "DRAW CARD"));
        if (isDamage)
            await Hit(target!, GetDefaultAttackEffects(Attack.Type.Direct, 1));
        if (_isUpgraded || !isDamage)
            await AnyFighterDrawCard();
    }

    /// <summary>
    /// An upgraded card makes Shadow's attack and then one by an illusion. A plain card makes a
    /// single attack, by either.
    /// </summary>
    private async Task PlayShadestrike()
    {
        // An illusion that Shadow's own attack places does not follow it up.
        var illusions = EachIllusion();
        if (_isUpgraded)
            await DoShadestrikeAttack(GetFighter());

        // The illusions are filtered here, not where the variable was set, so one that fell during
        // Shadow's attack is no longer offered.
        var attacker = _isUpgraded
            ? await PickTarget([.. illusions], "Select an illusion to perform the attack.")
            : await PickTarget([.. illusions, GetFighter().GetToken()], "Select SHADOW or an illusion to perform the attack.");
        if (attacker?.GetCharacter() is { } figure)
            await DoShadestrikeAttack(figure);
    }

    private async Task DoShadestrikeAttack(CharacterModel fighter)
    {
        if (await PickTarget(_board.GetEnemyTokens(fighter, 1), "Select the enemy to attack.", required: false) is not { } target)
            return;

        // The attack can take the enemy off the board.
        var space = target.GetHex();
        await DoFighterDiceAttack(fighter, [target], Attack.Type.Punch, ShadestrikeDice, GetDefaultAttackEffects());

        // With the fallback to the closest space turned off, the list can be empty. It is tested
        // before SpendPower, so a plain card pays no power when there is nowhere to place an
        // illusion.
        var beside = _board.GetEmptyAdjacentHexes(space, isReturnClosestIfNone: false);
        if (beside.Count > 0 && (_isUpgraded || await SpendPower(1) == 1))
            await CreateIllusion(beside);
    }

    /// <summary>
    /// The extra die depends on an illusion having been picked: 2 dice become 3, or 3 become 4 when
    /// upgraded. The swap comes before the kick, which therefore reaches the enemies around the new
    /// space.
    /// </summary>
    private async Task PlayDuskfall()
    {
        var illusion = await AskTarget(GetIllusions(), "Select an illusion to swap spaces and gain +1 dice.", required: false);
        if (illusion != null)
            await SwapSpacesWithIllusion(illusion);
        await AttackAdjacent(Attack.Type.Kick, StrikeDice + (illusion != null ? 1 : 0));
    }

    /// <summary>
    /// Placing and moving come before the strikes, so that an illusion strikes from the space where
    /// it ends up.
    /// </summary>
    private async Task PlayFocusedProjections()
    {
        await CreateIllusion(ProjectionRange);
        await PickIllusionAndMove(3);

        var shadow = GetFighter().GetToken();
        await StrikeAround(shadow, Upgraded(Attack.Type.Direct, Attack.Type.General));
        foreach (var figure in EachIllusion().Append(shadow))
            await StrikeAround(figure, Attack.Type.General);
    }

    private async Task StrikeAround(BoardToken figure, Attack.Type type)
    {
        foreach (var enemy in await PickEnemiesBeside(figure))
        {
            // Every enemy gets a new attack object, because the defense that it spent is read back
            // from that object and given to Shadow.
            var blow = GetDefaultAttackEffects(type, 1);
            await Hit(enemy, blow);
            GetFighter().AddDefense(blow.GetDefenseSpent());
        }
    }

    private async Task PlayOneWithTheDark()
    {
        foreach (var illusion in EachIllusion())
        {
            // The mark lasts until the end of this pass, also when it is cut short by continue.
            using var mark = _gameManager.Session.MarkTargets(_board, [illusion]);
            var answer = await _gameManager.AskQuestion("Choose an option for the illusion:", ["MOVE", "ATTACK", "DISCARD", "SWAP"]);
            // The illusion may have gone while the question was open.
            if (!IsPresent(illusion))
                continue;

            // Answers are positions in the list of captions, so the two must keep the same order.
            // The last arm is SWAP.
            await (answer switch
            {
                0 => MoveIllusion(illusion, IllusionSpaces),
                1 => AttackWith(illusion, Attack.Type.Direct, IllusionDice),
                2 => DissolveForTheTeam(illusion),
                _ => SwapAndStrike(illusion),
            });
        }
    }

    private async Task DissolveForTheTeam(BoardToken illusion)
    {
        await RemoveIllusion(illusion, skipDelay: false);
        foreach (var fighter in _gameManager.GetFighters())
        {
            await DrawAndShow(fighter);
            fighter.AddDefense(Defense.Type.Random, OneWithTheDarkTokens);
        }
    }

    /// <summary>
    /// Enemies are looked up after the swap, around the space that Shadow has just taken.
    /// </summary>
    private async Task SwapAndStrike(BoardToken illusion)
    {
        await SwapSpacesWithIllusion(illusion);
        var enemies = await PickEnemiesBeside(GetFighter().GetToken());
        await ResolveFighterAttackResult(GetFighter(), enemies, GetDefaultAttackEffects(Attack.Type.Direct, 1));
    }

    /// <summary>One of the enemies engaged with the figure; for an upgraded card all of them.</summary>
    private Task<List<BoardToken>> PickEnemiesBeside(BoardToken figure) =>
        PickTargets(_board.GetEnemyTokens(figure, 1), count: Upgraded(0, 1), "Select the enemy to damage.");

    private Task AnyFighterDrawCard() => ChooseFighterToDrawCard(required: false);
}
