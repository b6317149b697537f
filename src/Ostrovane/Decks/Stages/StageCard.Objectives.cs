namespace Ostrovane.Decks;

/// <summary>Objectives: on the board, carried by a figure, or figures themselves.</summary>
internal abstract partial class StageCard
{
    /// <summary>The colours of the five objectives, in the order of their spaces.</summary>
    protected static readonly CardColor[] ObjectiveColors = [CardColor.Blue, CardColor.Red, CardColor.Green, CardColor.Purple, CardColor.Yellow];

    protected SpecialModel? _objectiveCharacter;
    protected bool _isActive;

    public bool IsActive() => _isActive;

    public SpecialModel? GetObjectiveCharacter() => _objectiveCharacter;

    public void SetObjectiveCharacter(SpecialModel? character) => _objectiveCharacter = character;

    /// <summary>Turns the objective's side.</summary>
    public void SetActive(bool isActive)
    {
        if (isActive != _isActive)
            Log(isActive ? "to Active" : "to Inactive");
        _isActive = isActive;

        if (GetToken() is not { } token)
            return;
        token.ResetSprite();
        token.GetHex()?.GetToken()?.UpdateCoveredMiniTokens();
    }

    /// <summary>Makes an objective of that colour outside the deck and places it on the colour's space. It lies in no area.</summary>
    /// <param name="prepare">What the card needs before its token is made.</param>
    protected async Task<StageCard> SpawnObjectiveToken(
        int id, CardColor color, Action<StageCard>? prepare = null, bool revealed = false, bool effects = true)
    {
        var objective = (StageCard)GetStage().CreateCard(id, revealed, register: true);
        objective.SetColor(color);
        prepare?.Invoke(objective);
        await _board.SpawnObjective(objective, GetStage().GetObjectiveSpawnLocation(color), effects);
        return objective;
    }

    /// <summary>Each fighter puts one objective of the player's choice into play.</summary>
    public async Task SpawnChosenObjectivePerFighter()
    {
        var spaces = GetStage().GetObjectiveSpawnHexes();
        var free = spaces.ToList();
        foreach (var fighter in _gameManager.GetFighters())
        {
            _gameManager.DisplayFighter(fighter);
            var space = await _board.PlayerToChooseHex(free, "Select an objective to put into play.", required: true);
            if (space == null)
                return;

            // The objectives are the ids after the rules card, in the order of their colours.
            if (await DrawForSetup(spaces.IndexOf(space) + 1) is { } objective)
                await objective.CardRevealed(null);
            free.Remove(space);
        }
    }

    /// <summary>The objective's carrier puts it down next to itself, inactive.</summary>
    public async Task DropObjective(StageCard objectiveCard, bool addToStagePlayArea)
    {
        // A carrier can fall while it is lifted off the board.
        var carrier = objectiveCard.GetAssignedCharacter()?.GetToken();
        var carrierHex = carrier?.GetHex() ?? carrier?.GetLastHex();
        objectiveCard.SetActive(false);
        objectiveCard.SetCurrentArea(null, null);
        if (addToStagePlayArea)
            GetStage().AddCardToPlayArea(objectiveCard);

        var candidates = _board.GetEmptyAdjacentHexes(carrierHex, isReturnClosestIfNone: true);
        var space = candidates.Count == 0 ? carrierHex : await PickHex(candidates, "Select the space to drop the objective.");
        if (space != null)
            await _board.SpawnObjective(objectiveCard, space.GetIndex(), effects: true);
    }

    /// <summary>The objective's figure attacks the other side; its reach equals the number of its targets.</summary>
    public Task<List<BoardToken>> DoObjectiveAttack(int targetCount, int diceCount) => DoEnemyDiceAttack(
        _objectiveCharacter!, targetCount, targetRange: targetCount, diceCount, targetFighters: GetSpecialType() == SpecialType.Enemy);

    /// <summary>Walks an objective towards the nearest fighter, unless one is adjacent already.</summary>
    public async Task AdvanceObjectiveToClosestFighter(BoardToken token, int movement)
    {
        if (_board.GetOtherFighterTokens(token, 1).Count == 0)
            await MoveTowardOneOf(token, _board.GetClosestFighterTokens(token, 1, 0), movement, "Select the fighter to advance towards.");
    }

    /// <summary>Walks an objective towards the nearest enemy, unless one is adjacent already.</summary>
    public async Task AdvanceObjectiveToClosestEnemy(BoardToken token, int movement)
    {
        if (_board.GetEnemyTokens(token, 1).Count == 0)
            await MoveTowardOneOf(token, _board.GetClosestEnemyTokens(token, 1, 0), movement, "Select the enemy to advance towards.");
    }
}
