/*
 * Carries out the character card's two actions and the plays of the three attack cards.
 * ResolveAction and ResolvePlayCard call in here and then finish the step themselves; the bool
 * from two of the plays tells ResolvePlayCard whether the card stays in the hand. Menus go through
 * Choose, and bonus Strikes through PlayStrike, which reports how many were played. The Strike
 * lists are read just before they are offered, because earlier steps can change the hand and the
 * discard pile.
 */
namespace Ostrovane.Decks;

/// <summary>What Gabriel's character card and his Strikes do.</summary>
internal sealed partial class GabrielCard
{
    private const int BerimboloSpaces = 3;
    private const int BerimboloStrikes = 2;

    private int HammerfistHoldDefense => Upgraded(2, 1);
    private int LeapingPisaoSpaces => Upgraded(3, 2);

    private async Task DoActionDeLaRivaGuard()
    {
        if (await PickEngagedEnemy("Select the enemy to attack.", required: false) is not { } target)
            return;

        var attack = await DoFighterDiceAttack(GetFighter(), [target], Attack.Type.Grapple, 2);
        // The spent tokens are known only from the attack's result: a target that blocks with 2
        // gives Gabriel those 2.
        GetFighter().AddDefense(attack.GetDefenseSpent());

        var strikes = GetStrikeCardsInHand();
        // The hand is checked first, so no token is asked for when there is no Strike to play.
        if (strikes.Count > 0 && await MayPayDefense(GetFighter()))
            await PlayStrike(strikes, required: 0);
    }

    private async Task DoActionBerimbolo()
    {
        await DoAttack(targetCount: 6, targetRange: 1, Attack.Type.Grapple, diceCount: 3,
            new Attack(SoundManager.Effect.Hit, VFXManager.Effect.HitAction, VFXManager.Effect.HitSlam));
        await Time.Wait(0.5f);

        // Both budgets shrink by what was really used. A path of 2 spaces leaves 1 move, and a
        // pick of no card leaves the plays as they were. With 0 moves and no Strike in hand only
        // SKIP is open, so Choose gives null and the loop ends.
        var (moves, plays) = (BerimboloSpaces, BerimboloStrikes);
        while (!IsGameOver)
        {
            var strikes = GetStrikeCardsInHand();
            var choice = await Choose($"Choose: {moves} moves remaining, {plays} cards to play remaining.",
                ("MOVE", moves > 0), ("PLAY STRIKE", plays > 0 && strikes.Count > 0), ("SKIP", true));
            if (choice == "MOVE")
                moves -= (await MoveUpTo(Actor, moves, $"Select the path to move up to {moves} space{(moves == 1 ? "" : "s")}.")).Count;
            else if (choice == "PLAY STRIKE")
                plays -= await PlayStrike(strikes);
            else
                return;
        }
    }

    private async Task PlayHammerfistHold(Action? minimizeCard)
    {
        await TakeEngagedDefense(HammerfistHoldDefense);
        await AttackAdjacent(Attack.Type.Grapple, diceCount: 1);
        // An upgraded card skips the payment entirely; otherwise spending 0 power ends the effect
        // here, after the attack.
        if (!_isUpgraded && await SpendPower(1) == 0)
            return;

        // Not among the Strikes that it offers.
        SetCurrentArea(null, null);

        var (discarded, held) = (GetStrikeCardsInDiscard(), GetStrikeCardsInHand());
        var choice = await Choose("Choose to gain 1 discarded Strike card or play 1 Strike card?",
            ("GAIN STRIKE", discarded.Count > 0), ("PLAY STRIKE", held.Count > 0));
        if (choice == null)
            return;

        minimizeCard?.Invoke();
        if (choice == "GAIN STRIKE")
            await GainStrike(discarded, $"{GetDisplayName()}: Choose the discarded Strike card to gain.");
        else
            await PlayStrike(held);
    }

    /// <summary>True when the card stays in the hand.</summary>
    private async Task<bool> PlayKnifehandStrike()
    {
        var target = await PickEngagedEnemy("Select the enemy to attack.", required: false);
        if (target?.GetCharacter() is not { } enemy)
            return false;

        var gabriel = GetFighter();
        // The dice are settled before the attack, from the tokens both hold then: without the
        // upgrade, 2 against 1 gives two dice, and 1 against 1 gives one.
        await DoFighterDiceAttack(gabriel, [target], Attack.Type.Punch, _isUpgraded || enemy.GetDefense() < gabriel.GetDefense() ? 2 : 1);
        // Tokens are compared again after the attack, so those spent on blocking no longer count.
        return Upgraded(gabriel.GetDefense() > enemy.GetDefense(), enemy.IsStanding() && enemy.GetDefense() == 0);
    }

    /// <summary>True when the card stays in the hand.</summary>
    private async Task<bool> PlayLeapingPisao()
    {
        await MoveUpTo(LeapingPisaoSpaces);
        await AttackAdjacent(Attack.Type.Kick, diceCount: 2);
        // The card leaves itself out of the choice, since discarding it could not pay for keeping
        // it.
        return _isUpgraded
            ? await MayPayDefense(GetFighter())
            : await MayDiscard(ExceptActing(GetFighter().GetCardsInHandExcept(this)), "Select a card to discard instead.");
    }

    /// <summary>The player picks a Strike to play as a bonus. Gives how many were played.</summary>
    private Task<int> PlayStrike(List<CardModel> strikes, int required = 1) => _gameManager.ZoomCardsCustomAction(
        strikes, required, max: 1, $"{GetDisplayName()}: Choose the Strike card to play.", "PLAY CARD", PlayAsBonus);

    private Task GainStrike(List<CardModel> discarded, string instructions) =>
        TakeBackIntoHand(discarded, required: 1, max: 1, instructions, "GAIN CARD");

    /// <summary>Takes defense tokens from an engaged enemy. False when none has any.</summary>
    private async Task<bool> TakeEngagedDefense(int amount, string instructions = "Choose a target to gain 1 defense from.")
    {
        var guarded = GetEnemiesWithDefense(GetFighter(), 1);
        if (await PickFigure(guarded, instructions) is not { } enemy)
            return false;

        await TakeDefense(enemy, amount, isRequired: true);
        return true;
    }

    /// <summary>Asks among the options that are open and gives the answer. Null, unasked, when there is nothing to do but skip.</summary>
    private async Task<string?> Choose(string question, params (string Caption, bool IsOpen)[] options)
    {
        // The answer is an index into the open options only, so it is turned back into a caption.
        // With MOVE closed, index 0 means PLAY STRIKE.
        string[] open = [.. options.Where(option => option.IsOpen).Select(option => option.Caption)];
        return open is [] or ["SKIP"] ? null : open[await _gameManager.AskQuestion(question, open)];
    }
}
