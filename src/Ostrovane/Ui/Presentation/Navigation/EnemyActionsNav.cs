/*
 * Offers one button during the enemy's turn while no fighter is displayed; a press passes the
 * enemy's next activation and its completion callback to the inherited ActivateCard.
 */
namespace Ostrovane.Ui;

/// <summary>Steps through the enemy's cards in its turn.</summary>
internal class EnemyActionsNav : TurnNav
{
    internal required Button _activateButton;

    public override void Start() => _activateButton.Clicked += ActivateCard;

    public override void Reset(bool immediate)
    {
        // Without a game manager the pattern fails and the panel hides, so Game is not read below.
        Object.Active = _gameManager is { } game && !game.IsFighterDisplayed();
        if (Object.Active)
            _activateButton.Active = Game.GetTurn() == GameManager.Turn.Enemy && !Game.IsPaused() && !IsBusy;
    }

    public void ActivateCard()
    {
        var enemy = Game.GetEnemy();
        ActivateCard(enemy, enemy.GetNextActivation(), enemy.CompleteActivation);
    }
}
