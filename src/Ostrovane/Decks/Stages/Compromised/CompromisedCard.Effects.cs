/*
 * Resolves the event cards of COMPROMISED, mostly by frightening staff, flipping them between
 * active and inactive, or moving tokens. ResolveReveal starts the Reveal methods, and ResolveFeint
 * starts the feint of CALMING WORDS. Active and inactive staff are looked up when an effect runs,
 * so the order of steps inside an effect decides whom the later steps touch.
 */
namespace Ostrovane.Decks;

/// <summary>What the events of the deck do.</summary>
internal sealed partial class CompromisedCard
{
    private const int CalmingDefense = 4;

    private async Task RevealCalmingWords()
    {
        // Fighters tied for the least defense are all offered; the receiver then keeps the card in
        // play, ready for its feint.
        var fighters = _gameManager.GetFighters().AllMinBy(fighter => fighter.GetDefense());
        if (await PickFighter(fighters, "Select the fighter to receive CALMING WORDS.") is not { } receiver)
            return;

        _gameManager.DisplayFighter(receiver);
        receiver.AddCardToPlayArea(this);
    }

    private async Task FeintCalmingWords()
    {
        var tokens = await OfferDefense(_assignedCharacter!, CalmingDefense);
        var steps = tokens.Sum();
        // Giving up no defense ends the feint before a staff is asked for.
        if (steps == 0)
            return;

        var staff = await PickTarget(ActiveObjectives, "Select the SCARED STAFF to move.");
        await MoveUpTo(staff, steps, $"Select the path to move (up to {steps} spaces).");
    }

    private async Task RevealRisingFear()
    {
        var scared = InactiveObjectives;
        // Counted before Frighten, which changes the answer. With fears 5, 4 and 2 the count is 2
        // and nobody is flipped; counted afterwards, at 5, 5 and 3, it would be 1.
        var placed = scared.Count(staff => FearOf(staff) < MaxFear);
        await Frighten(scared);
        if (placed >= 2)
            return;

        await Time.Wait(0.5f);
        var calm = await PickTarget(ActiveObjectives, "Select the SCARED STAFF to set inactive.");
        calm?.GetObjectiveCard()!.SetActive(false);
    }

    private async Task RevealBribesAndThreats()
    {
        var boss = _gameManager.GetEnemy();
        foreach (var staff in _board.GetObjectiveTokens().Where(staff => CanStillAct(staff) && FearOf(staff) > 0))
        {
            _board.HighlightToken(staff);
            await MoveToward(staff, boss.GetToken().GetHex(), 3);
        }
        _board.HighlightBoss();
        // Counted after the moves, so staff that just arrived beside the boss add to its defense,
        // as do fearless or active ones already there.
        boss.AddDefense(Defense.Type.Random, _board.GetObjectiveTokens(boss.GetToken(), 1, onlyInactive: false, onlyActive: false).Count);
    }

    private async Task RevealMisguidedHeroics()
    {
        var heroes = ActiveObjectives;
        foreach (var staff in heroes.Where(CanStillAct))
        {
            _board.HighlightToken(staff);
            var enemy = await PickTarget(_board.GetClosestEnemyTokens(staff, 1, 0), "Select the enemy to move towards.");
            await MoveToward(staff, enemy?.GetHex(), 2);
        }
        // The filter runs again as this loop advances, so a staff that the moves above left unable
        // to act does not attack.
        foreach (var staff in heroes.Where(CanStillAct))
        {
            _board.HighlightToken(staff);
            await DoEnemyDiceAttack(staff.GetCharacter()!, targetCount: 1, targetRange: 1, diceCount: 2, targetFighters: false);
        }
        _board.HighlightBoss();
    }

    private async Task RevealHackedSecuritySystem()
    {
        // Must precede the flip below, or the staff turned inactive there would gain fear as well.
        await Frighten(InactiveObjectives);
        await Time.Wait(0.5f);
        foreach (var staff in ActiveObjectives)
            staff.GetObjectiveCard()!.SetActive(false);

        foreach (var enemy in _board.GetEnemyTokens().Where(CanStillAct))
            await MoveToClosest(enemy, GetStage().GetTerrainHexes(), 3, $"Select the safe space to move {NameOf(enemy)} towards.");
        _board.HighlightBoss();
    }
}
