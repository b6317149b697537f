using Ostrovane.Art;
using Ostrovane.Frontend;

namespace Ostrovane.Ui;

/// <summary>Builds the objects that live as long as the program.</summary>
internal static class GameScene
{
    // Back to front: the table, what flashes over the board, prompts and zoomed cards, menus and viewers,
    // and the corner buttons above every shade.
    private const int Table = 1;
    private const int Effects = 50;
    private const int Foreground = 100;
    private const int Menus = 200;
    private const int Corners = 300;

    public static GameManager Build(SceneObject scene)
    {
        Pictures.Register();
        Sounds.Register();
        Templates.Register();

        // What needs no font comes first: at the start of the program the fonts are still being fetched.
        var tutorial = new SceneObject { Name = "TutorialManager", Components = [new TutorialManager()] };
        var sounds = SoundManager.Create();
        var effects = new SceneObject
        {
            Name = "VFXManager",
            PassesHits = true,
            Components = [new VFXManager(), new Canvas { SortingOrder = Effects }],
        };
        var boardPanels = BoardPanels.Create();
        var menu = ButtonMainMenu.Create();
        var column = ColumnTemplate.Create([.. boardPanels, menu]);
        var board = BoardContainer.Create(boardPanels);
        var title = TitleScreen.Create();
        var pause = ButtonPausePlay.Create();
        var gameManager = new GameManager(
            column.Get<NavContainer>()!,
            board.Get<BoardContainer>()!,
            board.InChildren<BoardManager>()!,
            sounds.Get<SoundManager>()!,
            effects.Get<VFXManager>()!,
            tutorial.Get<TutorialManager>()!,
            title.Get<TitleScreen>()!,
            menu.Get<ButtonMainMenu>()!,
            pause.Get<ButtonPausePlay>()!,
            board.InChildren<BoardInstructions>()!);

        scene.Add(new SceneObject { Name = "GameManager", Components = [gameManager, new CameraCapture()] });
        foreach (var part in new[] { sounds, effects, tutorial })
            scene.Add(part);
        var wall = new TableWall { Stretch = true, IsOpaque = true };
        scene.Add(Layer("Table", Table, wall, board, column, title));
        scene.Add(Layer("ForegroundCanvas", Foreground));
        scene.Add(Layer("UICanvas", Menus));
        scene.Add(Layer("Corners", Corners, menu, pause));
        StartStates.Register(gameManager);
        return gameManager;
    }

    private static SceneObject Layer(string name, int order, params SceneObject[] children) => new()
    {
        Name = name,
        Stretch = true,
        Children = children,
        Components = [new Canvas { SortingOrder = order }, new SortingLayerStack()],
    };
}
