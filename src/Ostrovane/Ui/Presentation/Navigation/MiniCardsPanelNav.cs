/*
 * Lays out, from left to right, a small group for each fighter who is not displayed, then one for
 * enemy and stage while a fighter is displayed. Init makes an empty slot per fighter; Reset fills
 * missing slots, destroys the group whose owner is now displayed and adds up the row's width.
 * Groups survive between resets, so they are built only when the display changes.
 */
namespace Ostrovane.Ui;

/// <summary>One scrollable row with the card areas of everybody who is not displayed.</summary>
internal class MiniCardsPanelNav : NavigationComponent
{
    private GameManager? _gameManager;

    /// <summary>One group for each fighter of the game; none for the displayed one.</summary>
    private SceneObject?[] _fighterAreas = [];
    private SceneObject? _enemyStageAreas;
    private float _menuRoom;

    internal required SceneObject _contentObject;
    internal required string _fighterCardAreaMiniPrefab;
    internal required string _enemyStageCardAreaMiniPrefab;

    public override void Init(GameManager gameManager)
    {
        _gameManager = gameManager;
        Clear();
        _fighterAreas = new SceneObject?[gameManager.GetFighters().Count];
    }

    public override void Clear()
    {
        for (var i = 0; i < _fighterAreas.Length; i++)
            Remove(ref _fighterAreas[i]);
        _fighterAreas = [];
        Remove(ref _enemyStageAreas);
    }

    public override void Reset(bool immediate)
    {
        if (_gameManager == null || !Object.Active)
            return;

        var (width, height) = (0f, 0f);
        for (var i = 0; i < _fighterAreas.Length; i++)
        {
            if (i == _gameManager.GetDisplayedFighterIndex())
                Remove(ref _fighterAreas[i]);
            else
                Show(_fighterAreas[i] ??= CreateNavArea(_gameManager, _gameManager.GetFighters()[i], _fighterCardAreaMiniPrefab));
        }
        if (_gameManager.IsFighterDisplayed())
            Show(_enemyStageAreas ??= CreateNavArea(_gameManager, null, _enemyStageCardAreaMiniPrefab));
        else
            Remove(ref _enemyStageAreas);
        Object.Size = _contentObject.Size = (width, height);
        // Applied again with the stored width, because the outermost groups may be new or others
        // than before.
        KeepMenuFree(_menuRoom);

        void Show(SceneObject group)
        {
            // The x given is the group's centre: two groups 300 wide lie at 150 and 450, and the
            // row becomes 600 wide.
            group.Position = (width + group.Width / 2, 0);
            group.Get<ParentNav>()!.Reset(immediate);
            width += group.Width;
            height = group.Height;
        }
    }

    /// <summary>Leaves so much free in the corner that the menu button covers, the one away from the column.</summary>
    public void KeepMenuFree(float width)
    {
        _menuRoom = width;
        // Empty slots drop out here, so the first and last entries are the outermost groups shown.
        var groups = _fighterAreas.Append(_enemyStageAreas).OfType<MiniPanel>().ToList();
        var isMenuRight = SettingsModel.GetInstance().IsShowCardsOnLeftSide();
        for (var i = 0; i < groups.Count; i++)
            groups[i].MakeRoom(!isMenuRight && i == 0 ? width : 0, isMenuRight && i == groups.Count - 1 ? width : 0);
    }

    private SceneObject CreateNavArea(GameManager gameManager, FighterModel? fighter, string templatePath)
    {
        var group = gameManager.CreateObject(_contentObject, templatePath);
        var nav = group.Get<ParentNav>()!;
        // Must come before Init, which ends in a Reset: without the fixed display that Reset would
        // hide the group whenever the other side is displayed.
        nav.SetFixedDisplay(fighter);
        nav.Init(gameManager);
        foreach (var clickable in group.AllInChildren<Clickable>())
            clickable.SetScrollRect(Object);
        return group;
    }

    private static void Remove(ref SceneObject? group)
    {
        group?.Destroy();
        // Emptying the caller's slot lets the next Reset build a new group with ??=.
        group = null;
    }
}
