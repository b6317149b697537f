namespace Ostrovane.Ui;

/// <summary>Repeats the progress bar of the stage's rules card, most of which the next card of its row covers.</summary>
internal class StageDangerNav : NavigationComponent
{
    private GameManager? _gameManager;

    internal required StageBand _band;

    public override void Init(GameManager gameManager) => _gameManager = gameManager;

    public override void Reset(bool immediate)
    {
        var bar = _gameManager?.GetStage().GetDanger();
        _band.Danger = bar == null ? null
            : (bar.GetText()!.TrimEnd(':').ToUpperInvariant(), bar.GetProgressCurrent(), bar.GetProgressMax());
    }
}
