namespace Ostrovane.Ui;

/// <summary>A fighter's health, power and defense tokens. A tap on a picture shows that number on every token of the board.</summary>
internal class FighterStatsNav : NavigationComponent
{
    private GameManager? _gameManager;
    private FighterModel? _fixedFighter;
    private bool _fixedDisplay;

    internal required Label _healthText;
    internal required Label _powerText;
    internal Label? _punchDefenseText;
    internal Label? _kickDefenseText;
    internal Label? _grappleTextDefense;

    /// <summary>All kinds together, where there is little room.</summary>
    internal Label? _defenseText;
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
        Show(_healthText, fighter.GetHealth());
        Show(_powerText, fighter.GetPower());
        Show(_punchDefenseText, fighter.GetDefense(Defense.Type.Punch));
        Show(_kickDefenseText, fighter.GetDefense(Defense.Type.Kick));
        Show(_grappleTextDefense, fighter.GetDefense(Defense.Type.Grapple));
        Show(_defenseText, fighter.GetDefense());
    }
}
