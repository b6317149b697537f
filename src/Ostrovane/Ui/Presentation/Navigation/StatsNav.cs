namespace Ostrovane.Ui;

/// <summary>A character's health and defense tokens. A tap on a picture shows that number on every token of the board.</summary>
internal abstract class StatsNav : NavigationComponent
{
    protected GameManager? _gameManager;
    protected bool _fixedDisplay;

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
        var character = _gameManager == null ? null : GetCharacter(_gameManager);
        Object.Active = character != null;
        if (character != null)
            ShowStats(character);
    }

    /// <summary>Whose numbers the panel shows; null while its side is not displayed.</summary>
    protected abstract CharacterModel? GetCharacter(GameManager gameManager);

    protected virtual void ShowStats(CharacterModel character)
    {
        Show(_healthText, character.GetHealth());
        Show(_punchDefenseText, character.GetDefense(Defense.Type.Punch));
        Show(_kickDefenseText, character.GetDefense(Defense.Type.Kick));
        Show(_grappleTextDefense, character.GetDefense(Defense.Type.Grapple));
        Show(_defenseText, character.GetDefense());
    }

    protected static void Show(Label? label, int number)
    {
        if (label != null)
            label.Text = $"{number}";
    }
}
