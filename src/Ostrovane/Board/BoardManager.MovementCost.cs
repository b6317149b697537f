namespace Ostrovane.Board;

// Some enemies let nobody pass for nothing: the walker gives them grapple tokens.
partial class BoardManager
{
    /// <summary>What the walker of the chosen path has agreed to pay.</summary>
    private List<(BoardToken Token, int Amount)> _toll = [];

    /// <summary>Asks the walker of the chosen path to pay the tokens beside it. False when he cannot or will not.</summary>
    public async Task<bool> PayMovementCost()
    {
        _toll = [];

        // The effect of another card may have taken the walker off the board while his path was drawn.
        if (_pathToken?.GetHex() == null)
            ClearPath();
        if (_path.Count == 0 || _pathToken is not { } walker || walker.GetCharacter() is not { } character)
            return true;

        var demands = GetDemands(walker, _path);
        var cost = demands.Sum(demand => demand.Amount);
        if (cost == 0)
            return true;

        var tokens = cost > 1 ? $"{cost} Grapple tokens" : $"{cost} Grapple token";
        if (character.GetDefense(Defense.Type.Grapple) < cost)
        {
            await AskWhileChoosing($"Fighter does not have {tokens} to discard.", ["Ok"]);
            return false;
        }

        if (await AskWhileChoosing($"Discard {tokens} to move?", ["Yes", "No"]) == 1)
            return false;

        _toll = demands;
        return true;
    }

    /// <summary>Comes after the choice has closed: a card that reacts to the lost tokens may open one of its own.</summary>
    private async Task HandOverToll(BoardToken walker)
    {
        foreach (var (token, amount) in _toll)
        {
            await walker.GetCharacter()!.RemoveDefense(Defense.Type.Grapple, amount, false);
            token.GetCharacter()?.AddDefense(Defense.Type.Grapple, amount);
        }
    }

    /// <summary>What each token asks for the spaces beside it that the walker leaves; the last one he only enters.</summary>
    private static List<(BoardToken Token, int Amount)> GetDemands(BoardToken walker, List<Hex> path)
    {
        Hex[] left = [walker.GetHex()!, .. path.SkipLast(1)];
        return [.. left
            .SelectMany(hex => hex.Neighbors)
            .Select(hex => hex.GetToken())
            .OfType<BoardToken>()
            .GroupBy(token => token)
            .Select(group => (group.Key, group.Key.GetNeighborMovementCost(walker, group.Count())))];
    }

    private async Task<int> AskWhileChoosing(string question, string[] options)
    {
        _instructions.ShowDone(false);
        try
        {
            return await _gameManager.AskQuestion(question, options);
        }
        finally
        {
            if (_pathToken != null)
                _instructions.ShowDone(true);
        }
    }
}
