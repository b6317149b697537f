namespace Ostrovane.Decks;

/// <summary>The conveyor belts with their buzzsaws and crates, and the fighters who are shoved onto them.</summary>
internal sealed partial class VurivOvarurozavoCard
{
    /// <summary>Its counter is the number of crates that are off the board.</summary>
    private StageCard? CrateSupply => GetCardInPlay(CardRef.ConveyorBelts);

    public override void AddLootCrateToSupply() => CrateSupply?.IncreaseGenericCounter(1);

    /// <summary>Whom the enemy or the stage moves goes around the buzzsaws. Only belts and fighters lead into them.</summary>
    public override Hex.SpecialType GetDynamicHexSpecialType(Hex hex) => _gameManager.GetCardBeingResolved() switch
    {
        EnemyCard or VurivOvarurozavoCard { Kind: not CardRef.ConveyorBelts } => Hex.SpecialType.BlockedSpace,
        AllyRivalCard card when !card.IsAlly() => Hex.SpecialType.BlockedSpace,
        _ => Hex.SpecialType.Not,
    };

    private void MarkBeltsAndBuzzsaws()
    {
        foreach (var belt in StageModel.Belts)
            _board.GetHexes(belt.Spaces).ForEach(hex => hex.SetSpecialType(Hex.SpecialType.Stage));
        GetStage().MarkTerrain(Hex.SpecialType.Dynamic);
    }

    private async Task ActivateConveyorBelts()
    {
        foreach (var belt in StageModel.Belts)
        {
            // From the buzzsaw backwards: what rides ahead is gone before the next one arrives, who would pick up a crate.
            var riders = _board.GetHexes(belt.Spaces).SelectMany(hex => new[] { hex.GetToken(), hex.GetLootToken() }).OfType<BoardToken>();
            await Task.WhenAll([.. riders.Reverse().Select(rider => rider.Move(_board.GetHexes([rider.GetHex()!.GetIndex() + belt.Step])))]);
            await Time.Wait(0.25f);
        }
    }

    /// <summary>Ends the path on its first buzzsaw, and with it the Move step of the fighter whose turn it is.</summary>
    private void CutAtBuzzsaw(BoardToken? token, List<Hex> path)
    {
        var length = path.FindIndex(IsBuzzsaw) + 1;
        if (length == 0 || length == path.Count)
            return;

        path.RemoveRange(length, path.Count - length);

        // During a bonus action, completing a step would use that action up.
        if (token?.GetCharacter() is FighterModel fighter && fighter.CanMove() && !fighter.IsBonusAction())
            fighter.CompleteActStep(FighterModel.ActStep.Move);
        Log("Buzzsaw ended movement");
    }

    private void SawCrate(BoardToken crate)
    {
        PlaySound(SoundManager.Effect.Wood);
        ShowEffect(VFXManager.Effect.SmokeSmall, crate);
        _board.RemoveToken(crate);
        AddLootCrateToSupply();
    }

    private async Task SawFigure(BoardToken figure, Hex buzzsaw)
    {
        PlaySound(SoundManager.Effect.Drill);
        await Time.Wait(0.2f);
        await Hit(figure, new Attack(Attack.Type.General, 4, SoundManager.Effect.HitElectric, VFXManager.Effect.BloodSplat));
        await Time.Wait(0.5f);
        if (!IsStanding(figure))
            return;

        var spaces = _board.GetEmptyAdjacentHexes(buzzsaw, isReturnClosestIfNone: true);
        if (await _board.PlayerToChooseHex(spaces, $"Select the space to move {NameOf(figure)}.", required: true) is not { } space)
            return;

        var arrival = figure.Leap(space);
        ShowEffect(VFXManager.Effect.DustPoof, figure);
        await arrival;
    }

    private async Task RevealSpecialDelivery()
    {
        // A space holds one crate: a second would hide the first for good.
        var starts = _board.GetHexes([.. StageModel.Belts.Select(belt => belt.First)])
            .FindAll(hex => hex.IsEmpty() && hex.GetLootToken() == null);
        while (CrateSupply is { } supply && supply.GetGenericCounter() > 0
            && await _board.PlayerToChooseHex(starts, "Select a space to add a crate.", required: true) is { } space)
        {
            _board.SpawnLoot(space.GetIndex(), effects: true);
            starts.Remove(space);
            supply.DecreaseGenericCounter(1);
            await Time.Wait(0.5f);
        }
    }

    private async Task RevealShovedAround()
    {
        foreach (var token in _board.GetFighterTokens(isPlayerFightersOnly: true))
        {
            _board.HighlightToken(token);
            if (!token.IsEngaged() || token.GetCharacter() is not FighterModel fighter)
                continue;

            var offer = $"Discard 1 card to prevent {fighter.GetDisplayName()} from being shoved around.";
            if (await MayDiscard(fighter.GetDiscardableCardsInPlay(), offer))
                continue;

            await ShoveTowardBelt(token);
            if (IsGameOver)
                return;
            await KnockDown(fighter);
        }
        _board.HighlightBoss();
    }

    private async Task ShoveTowardBelt(BoardToken fighter)
    {
        var belts = _board.GetHexes(Hex.SpecialType.Stage);
        if (!belts.Contains(fighter.GetHex()!))
            await MoveToClosest(fighter, belts.FindAll(hex => hex.IsEmpty()), 3, "Select the hex to move toward.");
    }

    private async Task KnockDown(FighterModel fighter)
    {
        var card = GetStage().CreateCard(Cards.IdsOf(CardRef.KnockedDown)[0], revealed: false, register: true);
        fighter.GetMainCard().AddAttachedCard(card);
        await _gameManager.ShowDrawnCard(card);
        PlaySound(SoundManager.Effect.DropObject);
    }

    private bool CanMoveKnockedDown(BoardToken? token)
    {
        var isCarried = _gameManager.GetCardBeingResolved() is VurivOvarurozavoCard { Kind: CardRef.ConveyorBelts };
        if (isCarried || token?.GetCharacter() is not FighterModel fighter)
            return true;

        Log($"Blocked {fighter.GetDisplayName()} move");
        PlayErrorSound();
        return false;
    }

    /// <summary>Standing up is the fighter's Move step.</summary>
    private async Task StandUp()
    {
        if (_assignedCharacter is not FighterModel fighter)
            return;

        fighter.CompleteActStep(FighterModel.ActStep.Move);
        await Discard();
        _gameManager.UnregisterCard(this);
        await Tell($"{fighter.GetDisplayName()} stands back up.");
    }

    private static bool IsBuzzsaw(Hex hex) => hex.GetSpecialType() == Hex.SpecialType.Dynamic;
}
