namespace Ostrovane.Ui;

/// <summary>A fighter's health, power and defense tokens. A tap on a picture shows that number on every token of the board.</summary>
internal class FighterStatsNav : NavigationComponent
{
    private GameManager? _gameManager;
    private FighterModel? _fixedFighter;
    private bool _fixedDisplay;

    internal required Label _healthText;
    internal required Label _powerText;
    internal required Label _punchDefenseText;
    internal required Label _kickDefenseText;
    internal required Label _grappleTextDefense;
    internal required SceneObject _healthImage;
    internal required SceneObject _powerImage;
    internal SceneObject? _punchDefenseImage;
    internal SceneObject? _kickDefenseImage;
    internal SceneObject? _grappleTextImage;

    public override void Init(GameManager gameManager)
    {
        _gameManager = gameManager;
        var board = gameManager.GetBoardManager();
        _healthImage.Get<Clickable>()!.SetOnClick(board.ShowAllCurrentHealth);
        _powerImage.Get<Clickable>()!.SetOnClick(board.ShowAllCurrentPower);
        foreach (var image in new[] { _punchDefenseImage, _kickDefenseImage, _grappleTextImage })
            image?.Get<Clickable>()!.SetOnClick(board.ShowAllCurrentDefense);
    }

    public override void SetFixedDisplay(FighterModel? fighter)
    {
        _fixedFighter = fighter;
        _fixedDisplay = true;
    }

    public override void Reset(bool immediate)
    {
        var fighter = _fixedDisplay ? _fixedFighter : _gameManager?.GetDisplayedFighter();
        Object.Active = _gameManager != null && fighter != null;
        if (fighter == null)
            return;
        _healthText.Text = $"{fighter.GetHealth()}";
        _powerText.Text = $"{fighter.GetPower()}";
        _punchDefenseText.Text = $"{fighter.GetDefense(Defense.Type.Punch)}";
        _kickDefenseText.Text = $"{fighter.GetDefense(Defense.Type.Kick)}";
        _grappleTextDefense.Text = $"{fighter.GetDefense(Defense.Type.Grapple)}";
    }
}
