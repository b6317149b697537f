namespace Ostrovane.Ui;

/// <summary>Opens the menu of the running game, or the title screen's options between games.</summary>
internal class ButtonMainMenu : Component
{
    /// <summary>How far the button reaches from its corner.</summary>
    public const float Extent = 53;

    private const float Margin = 30;

    internal string _menuPopupPrefab = "Prefabs/Dialogs/InGameMenuPopup";

    public static SceneObject Create() => new IconButton("Menu")
    {
        Size = (42, 42),
        Components = [new Canvas(), new Clickable { _sound = SoundManager.UIAudio.Click }, new ButtonMainMenu(), new SeeThrough()],
    };

    public override void Start() => Object.Get<Clickable>()!.SetOnClick(ShowMenu);

    /// <summary>What the button takes of the upper edge at the left: nothing while it is at the right.</summary>
    public float RoomAtLeft => Object.WorldPosition.X < 0 ? 2 * Margin - 12 : 0;

    public void UpdateLayout(bool anchorLeft) => Object.ToCorner(anchorLeft, Margin);

    /// <summary>A second tap closes the menu again.</summary>
    public void ShowMenu()
    {
        var gameManager = GameManager.Find();
        if (!gameManager.IsGameStarted())
            gameManager.GetTitleScreen().ShowOptionsMenu();
        else if (Host.Current.Find("UICanvas")!.InChildren<InGameMenuPopup>() is { } open)
            open.ClosePopup();
        else
            gameManager.CreateUICanvasObject(_menuPopupPrefab).Get<InGameMenuPopup>()!.ShowMainMenu(gameManager);
    }
}
