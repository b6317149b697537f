/*
 * Carries out what Ah Long's cards do when they are played or exhausted, used as an action, or
 * triggered at the start of a turn or after an attack. The methods ask for a target, attack or
 * draw, and then hand over to AttachBaneCard, AttachTopCard or OfferBanes for the cards on
 * enemies. Most choices may be declined, and a declined one usually skips just its own step.
 * BanesOn turns a missing target into an empty list, which lets several methods chain the pick and
 * the offer without a check between them.
 */
namespace Ostrovane.Decks;

/// <summary>What Ah Long's cards do from his hand and his play area.</summary>
internal sealed partial class AhLongCard
{
    private const string SelectBaneCarrier = "Select an enemy to resolve an attached card's Bane effect.";

    // The numbers that an upgrade changes, as the printed rules name them too.
    private int ChokeDice => Upgraded(3, 2);
    private int JudgementRange => Upgraded(4, 3);
    private int PurityAttachRange => Upgraded(6, 5);

    private async Task DoActionHeavensFall()
    {
        // The card is drawn even when no enemy is engaged; only the attack and the attachment need
        // one.
        await DrawAndShow();
        if (!IsEngaged)
            return;

        var target = await AttackAdjacent(await ChooseDamageType(), diceCount: 2);
        // A defeated target can't carry a card, so the offer depends on its surviving the attack.
        if (IsStanding(target))
            await AttachBaneCard(target.GetCharacter()!);
    }

    private async Task DoActionSufferTheDivine()
    {
        foreach (var fighter in _gameManager.GetFighters())
            await DrawAndShow(fighter);
        if (!IsEngaged)
            return;

        await AttackAdjacent(await ChooseDamageType(), diceCount: 3);
        // This may be a different enemy from the one just attacked, at any distance. If none is
        // picked, BanesOn gives an empty list and there is nothing to resolve.
        var enemy = await AskTarget(_board.GetEnemyTokens(), "Select the enemy to resolve each Bane effect.", required: false);
        await OfferBanes(BanesOn(enemy), max: 0, "Select each Bane effect to resolve.");
    }

    private async Task PlayNeutralizingChoke()
    {
        SetCurrentArea(null, GetFighter());
        var target = await AttackAdjacent(Attack.Type.Grapple, ChokeDice);
        if (!IsStanding(target))
            return;

        const string question = "Attach the top card to the target or resolve a Bane effect on the target?";
        var banes = BanesOn(target);
        // The question is asked only if the target carries a card to resolve. Without one, the top
        // card is attached straight away. Confirm is true for the first label, ATTACH.
        if (banes.Count > 0 && !await Confirm(question, "ATTACH", "BANE"))
            await OfferOneBane(banes);
        else
            await AttachTopCard(target.GetCharacter()!);
    }

    private async Task PlayDragonsDue()
    {
        if (await PickEngagedEnemy("Select the enemy to attack.", required: false) is { } target)
        {
            // Two dice, plus one for each of Ah Long's cards on the target. With 3 attached that
            // makes 5 dice, enough for the grandest effect in SwordEffects.
            var dice = 2 + BanesOn(target).Count;
            await DoFighterDiceAttack(GetFighter(), [target], Attack.Type.Punch, dice, SwordEffects(dice));
        }
        // Drawing doesn't depend on the attack, so it follows even if no target was chosen.
        await ChooseFighterToDrawCard();
    }

    private async Task PlayArmorBreaker()
    {
        const string instructions = "Select an enemy to discard any of your attached cards.";
        var dice = 2;
        // The player may visit several enemies, or the same one again, until the pick is declined.
        // Every discarded card adds a die: 2 from one enemy and 1 from another make 5. All this
        // comes before the attack because it settles the number of dice.
        while (await AskTarget(_board.GetEnemyTokens(), instructions, required: false) is { } enemy)
            dice += await _gameManager.DiscardCards(BanesOn(enemy), required: 0, max: 0, "Select any of your attached cards to discard.");
        await AttackAdjacent(Attack.Type.Kick, dice, SwordEffects(dice));
    }

    private async Task StartTurnJudgement()
    {
        if (await PickFigure(EnemiesWithin(1), "Select an enemy to attach a card to.") is { } enemy)
            await AttachBaneCard(enemy);
    }

    private async Task ExhaustJudgement() => await OfferOneBane(BanesOn(await AskTarget(EnemiesWithin(JudgementRange), SelectBaneCarrier)));

    private async Task FollowUpPathToPurity(List<BoardToken> targets)
    {
        // A plain card takes 1 defense from each target of the attack; an upgraded one takes it
        // from each enemy within 1 space, whether it was attacked or not.
        foreach (var enemy in FiguresOf(Upgraded(EnemiesWithin(1), targets)))
            await TakeDefense(enemy, 1);
    }

    private async Task ExhaustPathToPurity()
    {
        var enemy = await PickFigure(EnemiesWithin(PurityAttachRange), "Select the enemy to attach a card to.", required: false);
        // AttachTopCard is tried only after an enemy was picked, so the log entry means that no
        // card could be drawn, not that the player declined.
        if (enemy != null && !await AttachTopCard(enemy))
            Log("skipping (no cards available)");
    }

    private async Task ExhaustDivineFocus()
    {
        if (await PickFighter($"Select the fighter to draw a card{Upgraded(", heal 1 damage, and gain 1 power.", ".")}") is not { } fighter)
            return;

        await DrawAndShow(fighter);
        // The plain card ends with the draw. The healing and the power belong to the upgrade, as
        // the wording of the question above already says.
        if (!_isUpgraded)
            return;

        HealQuietly(1, fighter);
        PlaySound(SoundManager.Voice.Light);
        await fighter.AddPower(1);
    }

    private async Task DoActionDivineFocus()
    {
        // The two halves are independent: declining the Bane still leaves the choice of a fighter
        // for the bonus action.
        await OfferOneBane(BanesOn(await PickTarget(_board.GetEnemyTokens(), SelectBaneCarrier)));
        if (await PickFighter("Select the fighter to perform an action.") is { } fighter)
            await PerformBonusAction(fighter);
    }

    private async Task PlaySufferTheSins()
    {
        SetCurrentArea(null, GetFighter());
        // Each engaged enemy gets its own offer of one Bane, so 2 engaged enemies allow up to 2,
        // but never 2 from the same enemy in this step.
        foreach (var engaged in EnemiesWithin(1))
            await OfferOneBane(BanesOn(engaged));

        if (await PickFigure(_board.GetEnemyTokens(), "Select an enemy to attach a card to.") is not { } enemy)
            return;

        await AttachBaneCard(enemy);
        // The second card goes to the enemy already chosen. Each of the two offers can be declined
        // on its own.
        if (_isUpgraded)
            await AttachBaneCard(enemy);
    }

    private async Task PlayDirectedHatred()
    {
        var ahLong = GetFighter();
        var pile = ahLong.GetDeck().GetDiscardedCards();
        var limit = Upgraded(ahLong.GetPower(), 3);
        List<CardModel> attached = [];
        // The question stands last in the condition, so the player isn't asked when the limit is
        // reached, the pile is empty or the game is over.
        while (ahLong.GetPower() > 0 && attached.Count < limit && pile.Count > 0 && !IsGameOver
            && await Confirm("Discard a power to attach a card from the discard pile?", "DISCARD", "SKIP"))
        {
            await _gameManager.ZoomCardsCustomAction(
                pile, required: 0, max: 1, $"{GetDisplayName()}: Select the card to attach to an enemy.", "ATTACH CARD", AttachFromPile);
        }

        // A unique tactic may have been replaced by its copy and attached once more.
        await OfferOneBane([.. attached.Distinct()]);

        async Task AttachFromPile(CardModel card, Action? minimizeCard)
        {
            // Leaving here, before the card is counted, keeps a declined pick from using up the
            // limit. The loop then simply asks again.
            if (await PickFigure(_board.GetEnemyTokens(), "Select an enemy to attach the card to.") is not { } enemy
                || ahLong.GetDeck().IsReplaced(card))
                return;

            // The list feeds both the limit and the Bane offered at the end, so a card attached
            // twice counts twice towards the limit but is offered once.
            attached.Add(card);
            card.ReturnToDrawn();
            await Attach(card, enemy);
            if (!_isUpgraded)
                ahLong.RemovePower(1);
        }
    }

    /// <summary>
    /// The answer's number is cast straight to Attack.Type, so the three labels must stay in the
    /// order of the enum's values.
    /// </summary>
    private async Task<Attack.Type> ChooseDamageType() =>
        (Attack.Type)await _gameManager.AskQuestion("Choose the type of damage for your attack.", ["PUNCH", "KICK", "GRAPPLE"]);

    /// <summary>The more dice, the grander the blow.</summary>
    private static Attack SwordEffects(int dice) => new(SoundManager.Effect.Hit, dice switch
    {
        <= 2 => VFXManager.Effect.SwordHit,
        <= 4 => VFXManager.Effect.SwordFlash,
        _ => VFXManager.Effect.SwordCritical,
    });
}
