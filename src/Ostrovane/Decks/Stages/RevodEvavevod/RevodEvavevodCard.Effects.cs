/*
 * Carries out the effects of the crowbars and events, which the Resolve methods and CanActivate
 * select by Kind. Recruit counts come from CountRecruitsNear, and an event that finds no taker
 * ends in Discard. The effects share state through _assignedCharacter, the holder, _power on
 * SURROUNDED and _counter on DEMORALIZING FINISHER, which SpecialCharacterWounded fills before a
 * feint can spend it.
 */
namespace Ostrovane.Decks;

/// <summary>What the crowbars and the events of the deck do.</summary>
internal sealed partial class RevodEvavevodCard
{
    private const int SurroundedRange = 2;
    private const int SurroundedPower = 5;

    private async Task PickUpCrowbar()
    {
        if (_gameManager.GetActiveFighter() is not { } fighter || GetToken() is not { } token)
            return;

        await DiscardDefense(fighter, 1);
        fighter.AddCardToPlayArea(this);
        _board.RemoveToken(token);
    }

    private Task ExhaustCrowbar() =>
        DoFighterDiceAttack(_assignedCharacter!, targetCount: 2, targetRange: 1, Attack.Type.General, diceCount: 1);

    private async Task RevealEdgeOfDefeat(Action? minimizeCard)
    {
        foreach (var fighter in _gameManager.GetFighters())
        {
            var damage = CountRecruitsNear(fighter, 1);
            // With 0 or 1 adjacent recruits nobody is asked, as the action needs at least 2
            // damage; 3 recruits offer 3 damage. IsGameOver comes first, so no question opens once
            // an earlier fighter's turn in the loop has ended the game.
            if (IsGameOver || damage < 2 || !await Confirm($"Should {fighter.GetDisplayName()} suffer {damage} damage to perform an action."))
                continue;

            minimizeCard?.Invoke();
            _gameManager.DisplayFighter(fighter);
            await fighter.AddWounds(damage);
            if (!IsGameOver)
                await PerformBonusAction(fighter);
        }
        await Discard();
    }

    private async Task RevealSurrounded()
    {
        // Holders of a copy drop out before the maximum is taken: with counts 3, 2, 2 and a copy
        // on the first, the other two tie for the card.
        var fighters = _gameManager.GetFighters()
            .Where(fighter => GetCardInThreatArea(fighter, CardRef.Surrounded) == null)
            .AllMaxBy(fighter => CountRecruitsNear(fighter, SurroundedRange));
        if (await PickFighter(fighters, "Select the fighter to receive SURROUNDED.") is { } receiver)
            receiver.AddCardToThreatArea(this);
        else
            await Discard();
    }

    private async Task ActivateSurrounded()
    {
        if (CountRecruitsNear(_assignedCharacter, SurroundedRange) is > 0 and var recruits)
            await DiscardDefense(_assignedCharacter!, recruits);
        await Time.Wait(0.5f);
    }

    /// <summary>The holder has defeated a recruit.</summary>
    private async Task LoosenSurrounded()
    {
        await SetPower(_power + 1);
        if (_power >= SurroundedPower)
            await Discard();
    }

    private async Task ActivateTrueUnderdog()
    {
        if (_assignedCharacter is not FighterModel fighter)
            return;

        // This runs outside ActivateStageRules, which opens the recruit spaces itself, so Recruit
        // has to open them here.
        if (fighter.GetToken().IsEngaged())
            await GainDefense(1, fighter);
        else
            await Recruit(fighter.GetToken(), isUnblockRecruitSpaces: true);
        await Time.Wait(0.5f);
    }

    private async Task RevealDemoralizingFinisher()
    {
        if (await AskFighter(_gameManager.GetFighters(), $"Select a fighter to gain {GetDisplayName()}.") is { } fighter)
            fighter.AddCardToPlayArea(this);
        else
            await Discard();
    }

    private async Task FeintDemoralizingFinisher()
    {
        if (_assignedCharacter is FighterModel fighter)
        {
            _gameManager.GetSoundManager().PlaySound(SoundManager.VoiceProfile.Male3, SoundManager.Voice.Death);
            ShowEffect(VFXManager.Effect.BloodSplat, fighter.GetToken());
        }
        // A supply of 2 with a _counter of 3 falls short, so the boss is hit once for
        // ShortfallDamage.
        if (SupplyCard is { } supply)
            await supply.DecreaseRecruitSupply(_counter);
    }
}
