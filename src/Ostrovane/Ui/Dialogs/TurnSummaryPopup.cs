/*
 * Creating, showing and resetting all throw NotImplementedException, so no caller gets a popup
 * back from here.
 */
namespace Ostrovane.Ui;

internal class TurnSummaryPopup : Component
{
    public static SceneObject Create() => throw new NotImplementedException();

    public TurnSummaryPopup ShowTurnSummary(GameManager gameManager, bool showInTutorial) => throw new NotImplementedException();

    public void Reset() => throw new NotImplementedException();
}
