namespace Ostrovane.Decks;

/// <summary>The steps that the effects of several stages share.</summary>
internal abstract partial class StageCard
{
    /// <summary>The stage draws a card and the player sees it.</summary>
    protected Task<CardModel?> DrawAndShow() => DrawAndShow(GetStage());

    /// <summary>Takes a card out of the stage deck, face up. Its reveal does not run.</summary>
    protected Task<CardModel?> DrawForSetup(int id) => GetStage().GetDeck().DrawSpecificCard(_gameManager, [id], revealed: true);

    /// <summary>An event is discarded once its effect has ended.</summary>
    protected async Task ThenDiscard(Task effect)
    {
        await effect;
        await Discard();
    }

    /// <summary>A card that is just being drawn finds nobody to take it: the stage draws another one in its place.</summary>
    protected void GiveWayToNextCard()
    {
        DiscardAudibly(this).Forget();
        SetRedraw(true);
    }

    /// <summary>Walks a token toward the nearest inactive objective, which it gives; the player breaks a tie.</summary>
    protected Task<BoardToken?> MoveTowardInactiveObjective(BoardToken token, int distance, string instructions) =>
        MoveTowardOneOf(token, GetNearestInactiveObjectives(token), distance, instructions);

    /// <summary>Highlights a token and walks it toward the nearest of the spaces; the player breaks a tie.</summary>
    protected async Task MoveToClosest(BoardToken token, List<Hex> goals, int distance, string instructions)
    {
        _board.HighlightToken(token);
        await MoveToward(token, await _board.GetClosestHex(token, goals, instructions), distance);
    }

    /// <summary>A walk waits for what a step sets off. A placement does not, and must not be saved half resolved.</summary>
    protected Task ReactToMove(bool isMove, Func<Task> reaction)
    {
        if (isMove)
            return reaction();

        RunBeside(reaction);
        return Task.CompletedTask;
    }

    /// <summary>Each fighter gets one of these cards into the threat area; the others are out of the game.</summary>
    protected async Task DealToThreatAreas(List<int> ids)
    {
        foreach (var (index, id) in ids.Index())
        {
            if (await DrawForSetup(id) is { } card)
                _gameManager.GetFighters().ElementAtOrDefault(index)?.AddCardToThreatArea(card);
        }
    }

    /// <summary>The only one of these fighters, or the player's choice among several.</summary>
    protected async Task<FighterModel?> PickFighter(List<FighterModel> fighters, string instructions) =>
        await PickFigure(fighters.ConvertAll(fighter => fighter.GetToken()), instructions) as FighterModel;

    /// <summary>The player may choose one of these fighters, or none.</summary>
    protected async Task<FighterModel?> AskFighter(IEnumerable<FighterModel> fighters, string instructions) =>
        (await AskTarget([.. fighters.Select(fighter => fighter.GetToken())], instructions, required: false))?.GetCharacter() as FighterModel;

    /// <summary>A fighter may pay defense tokens to take this card into the play area. Otherwise it is discarded.</summary>
    protected async Task OfferForDefense(int price)
    {
        var candidates = _gameManager.GetFighters().Where(fighter => fighter.GetDefense() >= price);
        if (await AskFighter(candidates, $"Select a fighter to discard {price} defense to gain {GetDisplayName()}.") is not { } buyer)
        {
            await Discard();
            return;
        }

        await DiscardDefense(buyer, price);
        buyer.AddCardToPlayArea(this);
    }

    /// <summary>Whether this card lies in the play area of the fighter whose turn runs, and the game is not paused.</summary>
    protected bool IsInHoldersTurn() =>
        !_gameManager.IsPaused()
        && _gameManager.GetActiveFighter() is { } fighter && fighter.GetCardsInPlayArea().Contains(this) && fighter.IsInTurn();

    /// <summary>Whether the fighter has a card in play to pay with.</summary>
    protected static bool HasCardToDiscard(FighterModel fighter) => fighter.GetDiscardableCardsInPlay().Count > 0;
}
