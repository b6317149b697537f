namespace Ostrovane.Ui;

/// <summary>Steps through the enemy's cards in its turn.</summary>
internal class EnemyActionsNav : TurnNav
{
    internal required Button _activateButton;

    public override void Start() => _activateButton.Clicked += ActivateCard;

    public override void Reset(bool immediate)
    {
        Object.Active = _gameManager is { } game && !game.IsFighterDisplayed();
        if (Object.Active)
            _activateButton.Active = Game.GetTurn() == GameManager.Turn.Enemy && !Game.IsPaused() && !IsBusy;
    }

    public void ActivateCard()
    {
        if (IsBusy)
            return;

        var enemy = Game.GetEnemy();
        var cards = enemy.GetCardsInPlayArea();
        if (enemy.GetNextActivation() < cards.Count)
        {
            Game.ZoomCardAndActivate(cards[enemy.GetNextActivation()]);
            return;
        }
        enemy.CompleteActivation(Game, null);
        EndStep(isSaved: true);
    }
}
