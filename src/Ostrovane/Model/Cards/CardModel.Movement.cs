namespace Ostrovane.Model;

/// <summary>Advances, retreats and bonus actions, for every deck.</summary>
internal partial class CardModel
{
    private const int SprintRange = 3;

    /// <summary>Walks a token up to a number of spaces towards a goal. Nothing happens when either is missing.</summary>
    protected Task MoveToward(BoardToken? token, Hex? goal, int distance) =>
        token == null || goal == null ? Task.CompletedTask : token.Move(_board.GetPath(token, goal, distance));

    /// <summary>Walks a token towards the only one of the goals, or the one of the player's choice. Gives that goal.</summary>
    protected async Task<BoardToken?> MoveTowardOneOf(BoardToken? token, List<BoardToken> goals, int distance, string instructions)
    {
        var goal = await PickTarget(goals, instructions);
        await MoveToward(token, goal?.GetHex(), distance);
        return goal;
    }

    /// <summary>Moves this card's token towards the closest fighter until that one is in range.</summary>
    /// <param name="willAttackRange">The range of the attack that follows the move.</param>
    public async Task AdvanceWithinRangeClosestFighter(int movement, int stopAtRange, int willAttackRange)
    {
        var token = GetToken();
        if (token == null || _board.GetClosestFighterTokens(token, 0, stopAtRange).Count > 0)
            return;

        var goal = await PickTarget(_board.GetClosestFighterTokens(token, 0, 0), "Select the fighter to move to.");
        if (goal?.GetHex() is not { } goalHex || _board.GetTokenDistance(token, goal) <= stopAtRange)
            return;

        var path = _board.GetPath(token, goalHex, movement);
        if (path.Count == 0)
            return;

        var stop = GetFreeStop(token, GetStop(path, goalHex, stopAtRange), goalHex, stopAtRange);
        await token.Move(_board.GetPath(token, stop, movement), willAttackRange, false);
    }

    // The end of the path, or the space on it from which the goal comes into range.
    private Hex GetStop(List<Hex> path, Hex goal, int range)
    {
        var index = _board.GetHexDistance(path[^1], goal) + path.Count - range - 1;
        return index >= 0 && index < path.Count ? path[index] : path[^1];
    }

    // When somebody stands there: the free space nearby from which the goal is still in range.
    private Hex GetFreeStop(BoardToken token, Hex stop, Hex goal, int range)
    {
        if (stop.IsEmpty())
            return stop;

        return _board.GetHexesInRange(stop, 2, true)
            .Where(hex => _board.GetHexDistance(hex, goal) <= range)
            .MinBy(hex => _board.GetHexDistance(token.GetHex(), hex)) ?? stop;
    }

    /// <summary>This card's own token retreats.</summary>
    public Task<int> Retreat(int movement) => GetToken() is { } token ? Retreat(token, movement) : Task.FromResult(0);

    /// <summary>Moves a token straight away from an adjacent opponent. Gives the length of its way.</summary>
    public async Task<int> Retreat(BoardToken retreatingToken, int movement)
    {
        var isEnemy = retreatingToken.IsEnemyToken();
        var opponents = isEnemy
            ? _board.GetFightersWithLongestRetreats(retreatingToken, movement)
            : _board.GetEnemiesWithLongestRetreats(retreatingToken, movement);
        var opponent = await PickTarget(opponents, $"Select the {(isEnemy ? "fighter" : "enemy")} to retreat from.");
        if (opponent == null)
            return 0;

        var path = _board.GetRetreatPath(retreatingToken, opponent, movement);
        await retreatingToken.Move(path, 0, true);
        return path.Count;
    }

    /// <summary>Lets the fighter defend, act, sprint or interact outside the steps of its turn.</summary>
    public async Task PerformBonusAction(FighterModel fighter)
    {
        using (_gameManager.Session.BeginBonusAction(fighter))
            await ChooseBonusAction(fighter);
        _gameManager.ResetNav(true);
    }

    private async Task ChooseBonusAction(FighterModel fighter)
    {
        var actionCards = fighter.GetCardsInPlayArea().Where(card => card.CanAction()).ToList();
        var interactCards = _gameManager.GetInteractCards(fighter);

        List<string> options = ["Defend"];
        if (actionCards.Count > 0)
            options.Add("Action");
        options.Add("Sprint");
        if (interactCards.Count > 0)
            options.Add("Interact");

        switch (options[await _gameManager.AskQuestion("Select the action to perform.", [.. options])])
        {
            case "Defend":
                fighter.AddDefense(Defense.Type.Random, 2);
                break;
            case "Action":
                await _gameManager.ZoomCardsCustomAction(actionCards, 1, 1, "Select the card to perform the action.", "Action",
                    (card, minimizeCard) => card.DoAction(minimizeCard));
                break;
            case "Sprint":
                await MoveUpTo(fighter.GetToken(), SprintRange);
                break;
            case "Interact":
                await _gameManager.ZoomCardsCustomAction(interactCards, 1, 1, "Select the card to interact with.", "Interact",
                    (card, _) => card.DoInteract(fighter));
                break;
        }
    }
}
