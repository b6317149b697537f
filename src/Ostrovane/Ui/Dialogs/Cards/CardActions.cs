namespace Ostrovane.Ui;

/// <summary>What holds for every action that the player begins with a card's own buttons.</summary>
internal static class CardActions
{
    /// <summary>What the player may begin with the card now.</summary>
    public static List<string> GetCaptions(GameManager gameManager, CardModel card)
    {
        // A second action could discard the card under its first.
        if (gameManager.Session.IsActing(card))
            return [];

        (bool IsOffered, string Caption)[] actions =
        [
            (card.CanPlayCard(), "PLAY CARD"),
            (gameManager.GetActiveFighter() is { } fighter && card.CanInteract(fighter), "INTERACT"),
            (card.CanExhaust(), "EXHAUST"),
            (card.CanAction(), "ACTION"),
            (card.CanFeint(), "FEINT"),
            (card.CanDoSpecial(), card.GetSpecialCaption()),
            (card.CanDiscard(), "DISCARD"),
            (card.CanActivate(), "ACTIVATE"),
            (card.CanEditMoveCard(), "MOVE CARD"),
            (card.CanEditMoveToken(), "MOVE TOKEN"),
            (card.CanEditStats(), "EDIT STATS"),
            (card.CanToggleActive(), "TOGGLE ACTIVE"),
        ];
        return [.. actions.Where(action => action.IsOffered && !IsBlocked(gameManager, action.Caption)).Select(action => action.Caption)];
    }

    /// <summary>Asked again when a button is pressed: the game may have gone on behind it.</summary>
    public static bool IsOffered(GameManager gameManager, CardModel card, string caption) =>
        GetCaptions(gameManager, card).Contains(caption);

    /// <summary>A step or an edit could take away what a running effect counts on: a card that it has offered to pick, say.</summary>
    public static bool CanBeginStep(GameManager gameManager) =>
        gameManager.Session is { IsStepRunning: false, RunningActions: 0 } && !gameManager.GetBoardManager().IsChoiceOpen();

    /// <summary>The action as a step, if it is one of the turn or of the editor: two such steps exclude each other.</summary>
    public static CardModel.CustomCardAction Enclose(GameManager gameManager, string caption, CardModel.CustomCardAction action) =>
        async (card, minimizeCard) =>
        {
            var session = gameManager.Session;
            using var step = IsStep(caption) ? session.BeginStep() : null;
            using var running = session.BeginAction(card);
            await action(card, minimizeCard);
            session.Check();
        };

    /// <summary>Takes the snapshot after an action. Inside another one it would lose the card that resolves there.</summary>
    public static void CaptureGameState(GameManager gameManager)
    {
        if (gameManager.Session.IsIdle)
            gameManager.CaptureGameState();
    }

    /// <summary>Whether the action must wait. While a choice is open on the board, cards can only be read.</summary>
    private static bool IsBlocked(GameManager gameManager, string caption) =>
        IsStep(caption) ? !CanBeginStep(gameManager) : gameManager.GetBoardManager().IsChoiceOpen();

    /// <summary>The others are meant to nest.</summary>
    private static bool IsStep(string caption) =>
        caption is "PLAY CARD" or "ACTION" or "INTERACT" or "ACTIVATE" or "MOVE CARD" or "MOVE TOKEN" or "EDIT STATS" or "TOGGLE ACTIVE";
}
