namespace Ostrovane.Decks;

/// <summary>What several stages ask about the figures and objectives on the board.</summary>
internal abstract partial class StageCard
{
    protected List<BoardToken> ActiveObjectives => _board.GetObjectiveTokens(onlyInactive: false, onlyActive: true);

    protected List<BoardToken> InactiveObjectives => _board.GetObjectiveTokens(onlyInactive: true, onlyActive: false);

    /// <summary>The card of the objective on whose space a figure stands.</summary>
    protected static StageCard? GetObjectiveUnder(CharacterModel figure) =>
        figure.GetToken()?.GetHex()?.GetObjectiveToken()?.GetObjectiveCard();

    /// <summary>Whether an enemy stands on the objective's space.</summary>
    protected static bool IsUnderEnemy(BoardToken objective) => objective.GetHex()?.GetToken()?.IsEnemyToken() == true;

    /// <summary>The objective that a figure carries, in its play area or attached to its card.</summary>
    protected static StageCard? GetCarriedObjective(CharacterModel figure) =>
        figure.GetCardsInPlayArea().Concat(figure.GetMainCard().GetAttachments())
            .OfType<StageCard>().FirstOrDefault(card => card.GetCardType() == CardType.Objective);

    /// <summary>The enemies who carry an objective, or those who carry none.</summary>
    protected List<BoardToken> GetEnemies(bool isCarrying) =>
        _board.GetEnemyTokens().FindAll(enemy => isCarrying == (GetCarriedObjective(enemy.GetCharacter()!) != null));

    /// <summary>A figure's own name: not that of a fighter's card, nor that of a boss's faction.</summary>
    protected static string NameOf(BoardToken figure) =>
        figure.GetCharacter() is FighterModel fighter ? fighter.GetDisplayName() : figure.GetCharacter()!.GetMainCard().GetDisplayName();

    /// <summary>Whether a token that was listed a while ago is still on the board, in a game that still runs.</summary>
    protected bool CanStillAct(BoardToken token) => token.GetHex() != null && !IsGameOver;

    /// <summary>Whether the figure stands on this card's token.</summary>
    protected bool IsUnder(CharacterModel figure) => GetToken()?.GetHex() is { } hex && hex == figure.GetToken()?.GetHex();

    /// <summary>The inactive objective under the token; else the nearest ones, of those that nobody stands on if there are such.</summary>
    protected List<BoardToken> GetNearestInactiveObjectives(BoardToken token) =>
        _board.GetClosestObjectiveTokens(token, 0, onlyInactive: true, onlyActive: false, onlyEmptyHexesUnlessNone: true);

    /// <summary>The inactive objective with the longest way to the boss; the player breaks a tie.</summary>
    protected Task<BoardToken?> PickInactiveObjectiveFarthestFromBoss() =>
        PickTarget(_board.GetFarthestTokens(_gameManager.GetEnemy().GetToken(), InactiveObjectives), "Select the objective to set active.");

    /// <summary>Of the tokens, those with the shortest way to any of the goals; none when there is no goal.</summary>
    protected List<BoardToken> GetTokensNearestTo(List<BoardToken> tokens, List<BoardToken> goals) =>
        goals.Count == 0 ? [] : tokens.AllMinBy(token => goals.Min(goal => _board.GetTokenDistance(token, goal)));

    /// <summary>Of the fighters with the fewest minions, but at least one, the minions farthest from their fighter.</summary>
    protected List<BoardToken> GetFarthestMinionsOfLeastThreatened()
    {
        var fighters = _gameManager.GetFighters().Where(fighter => fighter.GetMinions().Count > 0)
            .AllMinBy(fighter => fighter.GetMinions().Count);
        var minions = fighters.SelectMany(fighter => fighter.GetMinions(), (fighter, minion) => (fighter, token: minion.GetToken()));
        return [.. minions.Where(minion => minion.token != null)
            .AllMaxBy(minion => _board.GetTokenDistance(minion.token, minion.fighter.GetToken()))
            .Select(minion => minion.token!)];
    }
}
