namespace Ostrovane.Ui;

/// <summary>What holds for every action that the player begins with a card's own buttons.</summary>
internal static class CardActions
{
    /// <summary>Whether the action must wait. While a choice is open on the board, cards can only be read.</summary>
    public static bool IsBlocked(GameManager gameManager, string caption) =>
        gameManager.GetBoardManager().IsChoiceOpen() || IsTurnStep(caption) && gameManager.Session.IsStepRunning;

    /// <summary>The action as a step of the turn, if it is one: two such steps exclude each other.</summary>
    public static CardModel.CustomCardAction Enclose(GameManager gameManager, string caption, CardModel.CustomCardAction action) => async (card, minimizeCard) =>
    {
        var session = gameManager.Session;
        using var step = IsTurnStep(caption) ? session.BeginStep() : null;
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

    /// <summary>The others are meant to nest.</summary>
    private static bool IsTurnStep(string caption) => caption is "PLAY CARD" or "ACTION" or "INTERACT" or "ACTIVATE";
}
