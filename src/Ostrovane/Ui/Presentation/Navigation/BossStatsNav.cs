namespace Ostrovane.Ui;

/// <summary>The enemy's health and defense tokens. A tap on a picture shows that number on every token of the board.</summary>
internal class BossStatsNav : NavigationComponent
{
    private GameManager? _gameManager;
    private bool _fixedDisplay;

    internal required Label _healthText;
    internal Label? _punchDefenseText;
    internal Label? _kickDefenseText;
    internal Label? _grappleTextDefense;

    /// <summary>All kinds together, where there is little room.</summary>
    internal Label? _defenseText;
    internal required SceneObject _healthImage;
    internal SceneObject? _punchDefenseImage;
    internal SceneObject? _kickDefenseImage;
    internal SceneObject? _grappleTextImage;

    public override void Init(GameManager gameManager)
    {
        _gameManager = gameManager;
        var board = gameManager.GetBoardManager();
        _healthImage.Get<Clickable>()!.SetOnClick(board.ShowAllCurrentHealth);
        foreach (var image in new[] { _punchDefenseImage, _kickDefenseImage, _grappleTextImage })
            image?.Get<Clickable>()!.SetOnClick(board.ShowAllCurrentDefense);
    }

    public override void SetFixedDisplay(FighterModel? fighter) => _fixedDisplay = true;

    public override void Reset(bool immediate)
    {
        Object.Active = _gameManager != null && (_fixedDisplay || !_gameManager.IsFighterDisplayed());
        if (!Object.Active)
            return;
        var enemy = _gameManager!.GetEnemy();
        Show(_healthText, enemy.GetHealth());
        Show(_punchDefenseText, enemy.GetDefense(Defense.Type.Punch));
        Show(_kickDefenseText, enemy.GetDefense(Defense.Type.Kick));
        Show(_grappleTextDefense, enemy.GetDefense(Defense.Type.Grapple));
        Show(_defenseText, enemy.GetDefense());
    }
}
