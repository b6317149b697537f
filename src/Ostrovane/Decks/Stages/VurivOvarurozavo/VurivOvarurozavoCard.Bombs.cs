/*
 * Carries a bomb from arming to explosion or disarming. Its state is held in three places:
 * _isActive says that it is armed, _power is its countdown, and the attachments of the stage's
 * main card stand for the bombs that have gone off. Changes of power go through SetPower, which
 * beeps or calls Explode, so the methods that add power need no check of their own. EnemyArrived
 * arms the bomb in the space an enemy reaches and marks him as moved, which keeps ActivateTimeBomb
 * from luring him.
 */
namespace Ostrovane.Decks;

/// <summary>The time bombs: how they are armed, tick, explode and are disarmed. An armed bomb is an active objective.</summary>
internal sealed partial class VurivOvarurozavoCard
{
    private const int LossCount = 3;
    private const int ExplosionPower = 4;

    /// <summary>A bomb ticks with every change of its power and explodes at 4, armed or not.</summary>
    public override async Task SetPower(int power)
    {
        // Runs first because the tests below read _power. Other kinds, and a bomb without a token,
        // get the new power and no more.
        await base.SetPower(power);
        if (Kind != CardRef.TimeBomb || GetToken() is not { } bomb)
            return;

        // Going from 3 to 4 sets the bomb off; 1 to 3 only beep, and 0, as set by Disarm, is
        // silent.
        if (_power >= ExplosionPower)
        {
            await Explode(bomb);
        }
        else if (_power > 0)
        {
            PlaySound(SoundManager.Effect.ComputerBeep);
            ShowEffect(VFXManager.Effect.PortalWhite, bomb);
        }
    }

    public override bool CanDoSpecial() =>
        Kind == CardRef.TimeBomb && _isActive && !_gameManager.IsPaused()
        && _gameManager.GetActiveFighter() is { } fighter && fighter.GetDefense() > 0 && IsUnder(fighter);

    private async Task ActivateStageRules()
    {
        // Each bomb is awaited, so one explosion is over before the next bomb ticks.
        foreach (var bomb in ActiveObjectives)
            await AddPower(bomb);
    }

    /// <summary>A bomb that is not armed lures the nearest enemy who has not moved in this round.</summary>
    private async Task ActivateTimeBomb()
    {
        if (_isActive || GetToken() is not { } bomb)
            return;

        // The tag on the main card means moved. An enemy token without a character passes too, as
        // null is not true.
        var rested = _board.GetEnemyTokens().FindAll(enemy => enemy.GetCharacter()?.GetMainCard().IsTagged() != true);
        if (await PickTarget(_board.GetClosestTokens(bomb, rested), "Select the enemy to move.") is { } lured)
            await MoveToward(lured, bomb.GetHex(), 3);
    }

    private void EnemyArrived(BoardToken enemy, Hex space)
    {
        if (space.GetObjectiveToken() is { } bomb && !bomb.GetObjectiveCard()!.IsActive())
            SetObjectiveActive(bomb);
        SetMoved(enemy, true);
    }

    private void SetObjectiveActive(BoardToken objective)
    {
        objective.GetObjectiveCard()!.SetActive(true);
        PlaySound(SoundManager.Effect.PowerUp);
        ShowEffect(VFXManager.Effect.DustPoof, objective);
    }

    private async Task Explode(BoardToken bomb)
    {
        Log("Exploded");
        // The blast is measured from the bomb's token and its effect is shown there, so both come
        // before the token is removed.
        using (_gameManager.Session.DeferBadges(_board))
            await Damage(_board.GetFighterTokens(bomb, 2), Attack.Type.Direct, 5);
        PlaySound(SoundManager.Effect.ExplosionMedium);
        ShowEffect(VFXManager.Effect.ExplosionSpikes, bomb);
        _board.RemoveToken(bomb);
        await Time.Wait(1);

        // Attached before the count, so this bomb is included: with two earlier ones the count is
        // 3 and the game is lost.
        GetStage().GetMainCard().AddAttachedCard(this);
        var count = CountExplodedBombs();
        await Tell(count == 1 ? "1 TIME BOMB has exploded!" : $"{count} TIME BOMBS have exploded!");
        if (count >= LossCount)
            _gameManager.ShowGameOver(false, $"{LossCount} TIME BOMBS have exploded.");
    }

    /// <summary>Each defense token spent reveals a stage card; two with the same wire disarm the bomb.</summary>
    private async Task Disarm()
    {
        if (_gameManager.GetActiveFighter() is not { } fighter)
            return;

        var spent = await OfferDefense(fighter, limit: 0);
        var wires = await RevealWires(spent.Sum());
        // A repeated wire makes the distinct count smaller: X, Y, X give 2 < 3 and disarm, while
        // X, Y give 2 < 2 and fail, as does the empty list when nothing is spent.
        var isDisarmed = wires.Distinct().Count() < wires.Count;
        var letters = string.Join(", ", wires);
        var message = isDisarmed ? $"Disarm successful: {letters}!" : $"Disarm failed: {letters}.";

        Log(message);
        if (isDisarmed)
        {
            PlaySound(SoundManager.Effect.PowerDown);
            ShowEffect(VFXManager.Effect.DustPoof, GetToken());
            SetActive(false);
            await SetPower(0);
        }
        else
        {
            PlayErrorSound();
            ShowEffect(VFXManager.Effect.Sparks, GetToken());
        }

        await Time.Wait(0.25f);
        await Tell(message);
        // The revealed cards go back into the deck whether or not the attempt worked.
        await GetStage().GetDeck().ReturnDiscardedCards(_gameManager);
    }

    private async Task<List<Wire>> RevealWires(int cardCount)
    {
        List<Wire> wires = [];
        // The count is tested before the draw, so no extra card is taken, and a draw that yields
        // no card of this deck ends the loop early.
        for (var drawn = 0; drawn < cardCount && await GetStage().DrawCard() is VurivOvarurozavoCard card; drawn++)
        {
            wires.AddRange(card.GetWires());
            await ShowToDiscard(card);
        }
        return wires;
    }

    private async Task RevealRemoteArming()
    {
        if (await PickInactiveObjectiveFarthestFromBoss() is { } bomb)
            SetObjectiveActive(bomb);
        else
            _gameManager.GetEnemy().AddDefense(Defense.Type.Random, 3);
    }

    private async Task RevealWrongWire()
    {
        var nearest = GetTokensNearestTo(InactiveObjectives, _board.GetFighterTokens());
        if ((await PickTarget(nearest, "Select the objective to set active."))?.GetObjectiveCard() is { } bomb)
        {
            bomb.SetActive(true);
            // Assigns 1 instead of adding to the old power; the beep comes from SetPower.
            await bomb.SetPower(1);
        }
        else
        {
            foreach (var fighter in _gameManager.GetFighters())
                await DiscardOrAddPower(fighter);
        }
        _board.HighlightBoss();
    }

    private async Task DiscardOrAddPower(FighterModel fighter)
    {
        _board.HighlightFighter(fighter);
        if (await MayDiscard([.. fighter.GetCardsInHand()], "Discard a card to avoid adding a power to an objective."))
            return;

        // A bomb already at 3 goes off at once, since AddPower ends in SetPower.
        if (await AskTarget(_board.GetObjectiveTokens(), "Select the objective to add 1 power to.") is { } bomb)
            await AddPower(bomb);
    }

    /// <summary>
    /// Counts whatever is attached to the stage's main card, so attaching anything but an exploded
    /// bomb there would bring the defeat nearer.
    /// </summary>
    private int CountExplodedBombs() => GetStage().GetMainCard().GetAttachments().Count;

    private void PlayErrorSound() => _gameManager.GetSoundManager().PlaySound(SoundManager.UIAudio.Error);

    private static Task AddPower(BoardToken bomb)
    {
        var card = bomb.GetObjectiveCard()!;
        return card.SetPower(card.GetPower() + 1);
    }

    private static void SetMoved(BoardToken enemy, bool hasMoved) => enemy.GetCharacter()?.GetMainCard().SetTagged(hasMoved);
}
