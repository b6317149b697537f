namespace Ostrovane.Ui;

/// <summary>What holds for every action that the player begins with a card's own buttons.</summary>
internal static class CardActions
{
    /// <summary>Whether the action must wait. While a choice is open on the board, cards can only be read.</summary>
    public static bool IsBlocked(GameManager gameManager, string caption) =>
        gameManager.GetBoardManager().IsChoiceOpen() || IsTurnStep(caption) && gameManager.Session.IsStepRunning;

    /// <summary>The action with what belongs around it: steps of a turn exclude each other, and the outermost action ends with a snapshot.</summary>
    public static CardModel.CustomCardAction Enclose(GameManager gameManager, string caption, CardModel.CustomCardAction action)
    {
        var session = gameManager.Session;

        // A snapshot taken inside another action would lose the card that resolves there.
        var isOutermost = session.IsIdle;
        return async (card, minimizeCard) =>
        {
            using var step = IsTurnStep(caption) ? session.BeginStep() : null;
            using (session.BeginAction())
                await action(card, minimizeCard);
            session.Check();
            if (isOutermost)
                gameManager.CaptureGameState();
        };
    }

    /// <summary>The others are meant to nest.</summary>
    private static bool IsTurnStep(string caption) => caption is "PLAY CARD" or "ACTION" or "INTERACT" or "ACTIVATE";
}
