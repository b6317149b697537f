/*
 * Carries out the deck's event cards, both when they are revealed and, for those that stay in
 * play, when they activate later. A Reveal method either attaches the card to a fighter or minion,
 * or runs a one-time effect whose discard is left to the caller. The Activate methods rely on that
 * attachment through _assignedCharacter or on the shared shooting helper. Boss moves go through
 * the objective helpers, so a reveal can itself poison a vat.
 */
namespace Ostrovane.Decks;

/// <summary>What the events of the deck do.</summary>
internal sealed partial class PoisonTheWellCard
{
    private async Task RevealInfectedRat()
    {
        var nearest = GetTokensNearestTo(_board.GetFighterTokens(isPlayerFightersOnly: true), _board.GetObjectiveTokens());
        if (await PickFigure(nearest, "Select the fighter to gain the INFECTED RAT.") is FighterModel fighter)
            fighter.AddCardToThreatArea(this);
    }

    private async Task ActivateInfectedRat()
    {
        if (_assignedCharacter is not FighterModel fighter)
            return;

        await Hit(fighter.GetToken(), Poison(SoundManager.Effect.HitSimple));
        await Time.Wait(0.5f);

        // Pairs are counted after the hit, so only tokens the fighter still has are offered.
        var pairs = Defense.Kinds.Where(type => fighter.GetDefense(type) >= 2).ToList();
        if (pairs.Count == 0)
            return;

        string[] options = [.. pairs.Select(type => $"-2 {type}".ToUpperInvariant()), "SKIP"];
        var answer = await _gameManager.AskQuestion("Discard 2 defense tokens to discard the INFECTED RAT?", options);
        // SKIP is the last option, so its index equals the number of pairs. With two kinds to
        // offer, answers 0 and 1 pay with that kind and 2 declines.
        if (answer == pairs.Count)
            return;

        PlaySound(fighter, SoundManager.Voice.Light);
        await fighter.RemoveDefense(pairs[answer], 2, blocking: false);
        await Discard();
    }

    /// <summary>Without a minion to take it, the card stays out of play for good.</summary>
    private async Task RevealVandalAddict()
    {
        await MoveBossToNearestInactiveObjective(1);
        await Time.Wait(0.25f);

        // The boss has moved by now, so a vat poisoned on the way no longer counts as inactive in
        // this search.
        var nearest = GetTokensNearestTo(_board.GetMinionTokens(), InactiveObjectives);
        if (await PickFigure(nearest, "Select the minion to gain VANDAL ADDICT.") is MinionModel minion)
            minion.AddAttachedCard(this);
        else
            _gameManager.GetEnemy().AddDefense(Defense.Type.Random, 1);
    }

    private async Task ActivateVandalAddict()
    {
        // Another copy may have been the minion's end.
        if (_assignedCharacter is not { } minion)
            return;

        minion.AddDefense(Defense.Type.Random, 1);
        await Hit(minion, Poison(SoundManager.Effect.HitSimple));
    }

    private async Task RevealPoisonedPursuit()
    {
        await MoveBossToNearestInactiveObjective(1);
        // Fighters with an empty hand are passed over, as they have no card to pay with.
        foreach (var fighter in _gameManager.GetFighters().Where(fighter => fighter.GetCardsInHand().Count > 0))
        {
            if (!await Confirm($"{fighter.GetDisplayName()}: Discard 1 card to move 3 spaces?", "DISCARD", "SKIP"))
                continue;

            _board.HighlightFighter(fighter);
            await DiscardFromHand(fighter, "Choose a card to discard.");
            await MoveUpTo(fighter.GetToken(), 3);
        }

        _board.HighlightBoss();
        // Engagement is checked after the fighters' moves, so a fighter who pays to reach the boss
        // can prevent the extra card.
        if (!_gameManager.GetEnemy().GetToken().IsEngaged())
            await DrawAndShow();
    }

    private async Task RevealFaithfulUnderlings()
    {
        foreach (var minion in _board.GetMinionTokens().Where(minion => !minion.IsEngaged()))
        {
            _board.HighlightToken(minion);
            await MoveTowardInactiveObjective(minion, 3, "Choose the objective to move to.");
        }

        _board.HighlightBoss();
        // This looks at all enemies and not just the minions moved above, so an engaged minion
        // that stayed on a vat poisons it too.
        foreach (var vat in InactiveObjectives.Where(IsUnderEnemy))
            await SetObjectiveActive(vat);
    }

    private async Task RevealCityOfThralls()
    {
        var target = await PickTarget(GetFarthestMinionsOfLeastThreatened(), "Select the minion to receive CITY OF THRALLS.");
        if (target?.GetCharacter() is MinionModel minion)
        {
            // Once attached, the card must stay in play, hence the return before the discard and
            // the replacement draw.
            minion.AddAttachedCard(this);
            return;
        }

        await DiscardAudibly(this);
        await DrawAndShow();
    }

    private Task ActivateCityOfThralls() => ShootClosestUnengagedFighter(Weapon.AssaultRifle);
}
