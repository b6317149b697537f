namespace Ostrovane.Decks;

/// <summary>
/// The prisoners and what they tell. The ESCAPED PRISONERS card of the deck only holds their rules; each prisoner is a
/// coloured copy of it that lies in no area, or is attached to the enemy who carries him.
/// </summary>
internal sealed partial class RightToRemainSilentCard
{
    private const int LossPower = 10;

    private StageCard? Intel => GetCardInPlay(CardRef.RecoveredIntel);

    public override async Task DoSetup()
    {
        await base.DoSetup();
        var prisonerId = Cards.IdsOf(CardRef.EscapedPrisoners)[0];
        await DrawForSetup(prisonerId);
        await DrawForSetup(Cards.IdsOf(CardRef.RecoveredIntel)[0]);
        foreach (var color in ObjectiveColors)
            await SpawnObjectiveToken(prisonerId, color);
        GetStage().MarkTerrain(Hex.SpecialType.BlockedSpace);
    }

    /// <summary>Damage gives a sneaking fighter away, and makes an enemy let go of its prisoner.</summary>
    public override async Task<int> HandleCharacterWounded(CharacterModel character, int wounds)
    {
        if (wounds <= 0)
            return wounds;

        if (character is FighterModel fighter)
            await StopSneaking(fighter);
        else if (GetCarriedObjective(character) is { } prisoner)
            await DropObjective(prisoner, addToStagePlayArea: false);
        return wounds;
    }

    /// <summary>In the stage's play area the prisoner of a discarded carrier would activate as a second reference card.</summary>
    public override Task Discard() => Kind == CardRef.EscapedPrisoners && _assignedCharacter is not (null or StageModel)
        ? DropObjective(this, addToStagePlayArea: false)
        : base.Discard();

    private async Task AddPowerToRecoveredIntel()
    {
        if (Intel is not { } intel)
            return;

        var carriers = GetEnemies(isCarrying: true);
        if (carriers.Count > 0)
        {
            _gameManager.GetSoundManager().PlaySound(SoundManager.DeathOnly.Male10);
            ShowEffect(VFXManager.Effect.Talking, carriers);
        }
        await Time.Wait(0.5f);

        await intel.SetPower(intel.GetPower() + carriers.Count);
        if (intel.GetPower() >= LossPower)
            _gameManager.ShowGameOver(false, $"{intel.GetDisplayName()} has gained {LossPower} power.");
    }

    private Task RemovePowerFromRecoveredIntel() => Intel is { } intel ? intel.SetPower(intel.GetPower() - 1) : Task.CompletedTask;

    /// <summary>A carried prisoner is activated with his carrier, and does nothing.</summary>
    private async Task ActivateEscapedPrisoners()
    {
        if (_assignedCharacter != GetStage())
            return;

        foreach (var carrier in GetEnemies(isCarrying: true))
            carrier.GetCharacter()!.AddDefense(Defense.Type.Random, 1);
        await Time.Wait(0.5f);
    }

    private async Task ActivateRecoveredIntel()
    {
        var pursuers = await ChoosePursuers();
        foreach (var pursuer in pursuers.Where(CanStillAct))
            await Pursue(pursuer);
        foreach (var pursuer in pursuers.Where(CanStillAct))
            await Seize(pursuer);
        _board.HighlightBoss();
        await Time.Wait(0.5f);
    }

    /// <summary>All enemies with their hands free, or where they outnumber the prisoners, the nearest one for each prisoner.</summary>
    private async Task<List<BoardToken>> ChoosePursuers()
    {
        var prisoners = _board.GetObjectiveTokens();
        var available = GetEnemies(isCarrying: false);
        if (available.Count <= prisoners.Count)
            return available;

        List<BoardToken> chosen = [];
        foreach (var prisoner in prisoners)
        {
            _board.HighlightToken(prisoner);
            if (await PickTarget(_board.GetClosestTokens(prisoner, available), "Select the enemy to move.") is not { } enemy)
                continue;

            available.Remove(enemy);
            chosen.Add(enemy);
        }
        return chosen;
    }

    private async Task Pursue(BoardToken enemy)
    {
        _board.HighlightToken(enemy);
        var nearest = _board.GetClosestTokens(enemy, _board.GetObjectiveTokens());
        if (nearest.Count > 1 && _board.GetTokenDistance(enemy, nearest[0]) == 1)
            return;

        var prisoner = await PickTarget(nearest, $"Select the objective {NameOf(enemy)} should move towards.");
        await MoveToward(enemy, prisoner?.GetHex(), 3);
    }

    private async Task Seize(BoardToken enemy)
    {
        _board.HighlightToken(enemy);
        var adjacent = _board.GetClosestTokens(_board.GetObjectiveTokens(), enemy.GetHex(), 1, 1);
        if (await PickTarget(adjacent, $"Select the objective {NameOf(enemy)} should pick up.") is not { } prisoner)
            return;

        _gameManager.GetSoundManager().PlaySound(SoundManager.VoiceProfile.Male2, SoundManager.Voice.Light);
        ShowEffect(VFXManager.Effect.DustPoof, prisoner);
        enemy.GetCharacter()!.GetMainCard().AddAttachedCard(prisoner.GetObjectiveCard()!);
        _board.RemoveToken(prisoner);
    }

    private async Task InteractStageRules()
    {
        if (await AskTarget(_board.GetObjectiveTokens(), "Select an objective to move.") is { } prisoner)
        {
            _board.HighlightToken(prisoner);
            await MoveUpTo(prisoner, 3);
            await DoEnemyDiceAttack(prisoner.GetCharacter()!, targetCount: 1, targetRange: 1, diceCount: 3, targetFighters: false);
            _board.HighlightFighter(_gameManager.GetActiveFighter());
        }
        await RemovePowerFromRecoveredIntel();
    }

    private int CountCarriedPrisoners() => ObjectiveColors.Length - _board.GetObjectiveTokens().Count;
}
