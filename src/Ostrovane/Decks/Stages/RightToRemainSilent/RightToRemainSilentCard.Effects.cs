/*
 * Runs the event effects of the deck and the actions of SNEAKING. The events hurt fighters,
 * activate enemies through Activate or add power to the RECOVERED INTEL card, and a sneaking feint
 * takes 1 power off again. GetSneakingCards finds the copies in a fighter's play area, both for
 * the count in RevealFindThem and for StopSneaking, which HandleCharacterWounded calls when a
 * fighter takes wounds.
 */
namespace Ostrovane.Decks;

/// <summary>What the events of the deck do, and SNEAKING.</summary>
internal sealed partial class RightToRemainSilentCard
{
    /// <summary>To an enemy or rival who acts from afar, a sneaking fighter is only a blocked space.</summary>
    public override BoardToken.TokenType GetMaskedTokenType(CharacterModel character, BoardToken.TokenType tokenType) =>
        Kind == CardRef.Sneaking && GetActingEnemy() is { } enemy && character.GetToken() is { } fighter && !_board.IsAdjacent(enemy, fighter)
            ? BoardToken.TokenType.Blocking
            : tokenType;

    /// <summary>
    /// Null unless the card being resolved is an EnemyCard or a rival that is no ally;
    /// GetMaskedTokenType then leaves the token type as it is.
    /// </summary>
    private BoardToken? GetActingEnemy() =>
        _gameManager.GetCardBeingResolved() is (EnemyCard or AllyRivalCard { _isAlly: false }) and var card ? card.GetToken() : null;

    private async Task RevealArmedGuards()
    {
        foreach (var fighter in _board.GetFighterTokens())
        {
            var shot = new Attack(Attack.Type.General, 1, SoundManager.Effect.Pistol, VFXManager.Effect.HitBullet);
            await Hit(fighter, shot, skipVFXDelay: true);
        }
    }

    private async Task RevealTripwire()
    {
        // TakeWhile is lazy and tests IsGameOver again before each fighter, so an activation that
        // ends the game also ends the loop.
        foreach (var fighter in _gameManager.GetFighters().TakeWhile(_ => !IsGameOver))
        {
            _gameManager.DisplayFighter(fighter);
            // A fighter with nothing to discard is not asked and goes straight to the enemy, as
            // does one who declines.
            if (HasCardToDiscard(fighter) && await Confirm("Discard a card to avoid activating an enemy?"))
                await DiscardFighterCard(fighter, "Select a card to discard.");
            else if (await PickTarget(_board.GetClosestEnemyTokens(fighter.GetToken(), 0, 0), "Select the enemy to activate.") is { } enemy)
                await Activate(enemy);
        }
    }

    private async Task RevealInterrogationEfforts(Action? minimizeCard)
    {
        var candidates = _gameManager.GetFighters().Where(HasCardToDiscard);
        if (await AskFighter(candidates, "Select the fighter to discard a card from play to cancel this effect.") is { } fighter)
        {
            minimizeCard?.Invoke();
            await DiscardFighterCard(fighter, "Select a card to discard.");
        }
        else
        {
            await AddPowerToRecoveredIntel();
        }
    }

    private async Task RevealFindThem()
    {
        // Cards are counted, not fighters: two copies with one fighter and one with another make 3
        // enemies.
        var count = GetSneakingCount();
        if (count == 0)
        {
            PlaySound(SoundManager.Effect.WhooshDiscard);
            return;
        }

        var instructions = $"Select the {count} {(count > 1 ? "enemies" : "enemy")} to activate.";
        var enemies = await PickTargets(_board.GetEnemyTokens(), count, instructions);
        // The filter runs just before each activation, so an enemy that an earlier one has put out
        // of action is passed over.
        foreach (var enemy in enemies.Where(CanStillAct))
            await Activate(enemy);
    }

    private static Task Activate(BoardToken enemy) => enemy.GetCharacter()!.GetMainCard().DoActivate(null);

    private Task RevealSneaking() => OfferForDefense(1);

    private Task ExhaustSneaking() =>
        DoFighterDiceAttack(_assignedCharacter!, targetCount: 1, targetRange: 1, Attack.Type.General, diceCount: 1);

    private async Task FeintSneaking()
    {
        // The power below comes off even when no minion is picked.
        if (await PickTarget(_board.GetMinionTokens(_assignedCharacter!, 1), "Select the minion to defeat.") is { } minion)
            await FinishOff(minion);
        await RemovePowerFromRecoveredIntel();
    }

    private static async Task StopSneaking(FighterModel fighter)
    {
        // Reverse buffers the cards before the loop body runs, so Discard may change the play area
        // meanwhile.
        foreach (var card in GetSneakingCards(fighter).Reverse())
        {
            fighter.GetToken().DoDeferrableFX(SoundManager.Effect.Footstep, VFXManager.Effect.DustPoof);
            await card.Discard();
        }
    }

    private int GetSneakingCount() => _gameManager.GetFighters().SelectMany(GetSneakingCards).Count();

    private static IEnumerable<CardModel> GetSneakingCards(FighterModel fighter) =>
        fighter.GetCardsInPlayArea().FindAll(card => card is RightToRemainSilentCard { Kind: CardRef.Sneaking });
}
