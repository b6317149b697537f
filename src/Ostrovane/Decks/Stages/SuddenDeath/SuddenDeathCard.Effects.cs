/*
 * Carries out the deck's events, most of which turn on whether challengers are active or inactive.
 * A method reads the objectives from the board, lets the player pick where there is a choice, and
 * then walks, attacks or flips the picked ones. Flips to active go through Rouse, which also heals
 * a wound, while flips to inactive call SetActive directly. Steps are awaited one by one, because
 * each can change the board that the next one reads.
 */
namespace Ostrovane.Decks;

/// <summary>What the events of the deck do.</summary>
internal sealed partial class SuddenDeathCard
{
    private async Task RevealPersonalVendetta()
    {
        // The list is fixed before anyone moves, but CanStillAct runs lazily, just before each
        // turn, so it sees what earlier attacks did. The later count uses the same list: a
        // challenger who was active at the start rules out the flips below, even if he has fallen
        // since.
        var challengers = ActiveObjectives;
        foreach (var challenger in challengers.Where(CanStillAct))
        {
            await AdvanceObjectiveToClosestFighter(challenger, 3);
            await DoEnemyDiceAttack(challenger.GetCharacter()!, targetCount: 1, targetRange: 1, diceCount: 2);
        }
        if (challengers.Count > 0)
            return;

        foreach (var challenger in await PickToFlip(InactiveObjectives, _gameManager.GetFighters().Count, "active"))
            Rouse(challenger.GetObjectiveCard()!, VFXManager.Effect.Heal);
    }

    private async Task RevealOverconfident()
    {
        if (await PickTarget(NearestToBoss(ActiveObjectives), "Select the objective to advance.") is { } challenger)
        {
            _board.HighlightToken(challenger);
            await MoveToward(challenger, _gameManager.GetEnemy().GetToken().GetHex(), 4);
            await DoEnemyDiceAttack(challenger.GetCharacter()!, targetCount: 1, targetRange: 1, diceCount: 2, targetFighters: false);
            _board.HighlightBoss();
        }
        else if (await PickTarget(NearestToBoss(InactiveObjectives), "Select the objective to make active.") is { } fallen)
        {
            Rouse(fallen.GetObjectiveCard()!, VFXManager.Effect.Heal);
        }
    }

    private async Task RevealAssistanceRequired(Action? minimizeCard)
    {
        var candidates = _gameManager.GetFighters().Where(HasCardToDiscard).Select(fighter => fighter.GetToken()).ToList();
        var helpers = await _board.PlayerToChooseTargets(candidates, 4, "Select the fighters to discard a card.", required: false);
        // Noted before the discards, so that they cannot change which branch is taken.
        var isAnyActive = ActiveObjectives.Count > 0;
        if (helpers.Count > 0 || !isAnyActive)
            minimizeCard?.Invoke();

        foreach (var helper in helpers)
            await DiscardFighterCard((FighterModel)helper.GetCharacter()!, "Choose the card to discard.");

        // Each objective counts with its nearest enemy: with enemies 2 and 5 spaces from one and 3
        // from another, the first is exposed. Without enemies the list is empty.
        var exposed = GetTokensNearestTo(ActiveObjectives, _board.GetEnemyTokens());
        if (!isAnyActive)
            await _gameManager.ShowDrawnCard(await GetStage().DrawObjective(_gameManager));
        else if (helpers.Count == 0 && await PickTarget(exposed, "Select the objective to damage.") is { } challenger)
            await Hit(challenger, new Attack(Attack.Type.General, 3));
    }

    private async Task RevealMutualCause()
    {
        // Counts the fighters who gave nothing, including those who had nothing to give. If one of
        // three gives, two objectives are to be flipped.
        var refusals = 0;
        foreach (var fighter in _gameManager.GetFighters())
        {
            if (await ShareDefense(fighter) == 0)
                refusals++;
        }
        if (refusals == 0)
            return;

        foreach (var challenger in await PickToFlip(ActiveObjectives, refusals, "inactive"))
        {
            challenger.GetObjectiveCard()!.SetActive(false);
            ShowEffect(VFXManager.Effect.HitStun, challenger);
        }
    }

    /// <summary>The fighter hands up to three defense tokens to challengers, to each of them once. Gives how many.</summary>
    private async Task<int> ShareDefense(FighterModel fighter)
    {
        // The boss stands for the challenger whom he carries.
        var carried = GetObjectiveCarriedByBoss();
        var receivers = _board.GetObjectiveTokens();
        if (carried != null)
            receivers.Add(_gameManager.GetEnemy().GetToken());

        // With 5 tokens the limit is 3: after 2 go to one challenger, the next can get 1 at most,
        // and then the loop ends.
        var limit = Math.Min(fighter.GetDefense(), 3);
        var given = 0;
        var instructions = $"{fighter.GetDisplayName()}: Select an objective to give defense.";
        while (given < limit && await AskTarget(receivers, instructions, required: false) is { } receiver)
        {
            var challenger = receiver.GetObjectiveCard() ?? carried!;
            var tokens = (await TakeDefense(fighter, limit - given, challenger.GetObjectiveCharacter()!)).Sum();
            // Nothing was handed over, so the receiver stays on offer. Declining the next question
            // ends the loop.
            if (tokens == 0)
                continue;

            if (challenger == carried)
            {
                // The drop turns the card inactive, so Rouse has to come after it.
                await DropObjective(carried, addToStagePlayArea: true);
                Rouse(carried, VFXManager.Effect.None);
            }
            given += tokens;
            receivers.Remove(receiver);
        }
        return given;
    }

    private Task<List<BoardToken>> PickToFlip(List<BoardToken> challengers, int count, string side) =>
        PickTargets(challengers, count, $"Select {count} objective{(count > 1 ? "s" : "")} to make {side}.");

    private Task RevealSoundAdvice() => OfferForDefense(2);

    private async Task ExhaustSoundAdvice()
    {
        var challenger = await PickTarget(_board.GetObjectiveTokens(), "Select the objective to move.");
        await MoveUpTo(challenger, 1, "Select the path to move the objective.");
    }

    private async Task DoSoundAdviceAction()
    {
        foreach (var fighter in _gameManager.GetFighters())
        {
            await DrawAndShow(fighter);
            fighter.AddDefense(Defense.Type.Random, 3);
        }
    }
}
