using Ostrovane.Art;
using Ostrovane.Ui;

namespace Ostrovane.Frontend;

/// <summary>What the player sees while no game runs: the modes of play, and the steps that lead to a new game.</summary>
internal sealed partial class TitleScreen : Component
{
    // The choices on the way to a game. Ids are set-up codes: chance is one of them.
    private List<int>? _fighterIds;
    private List<int>? _allyIds;
    private List<int>? _rivalIds;
    private int _enemyId = EnemyModel.RANDOM;
    private int _stageId = StageModel.RANDOM;
    private int _storyId = NoStory;

    /// <summary>The screen or step that is open instead of the menu.</summary>
    private SceneObject? _step;

    internal required Image _backgroundImage;
    internal required Shade _shader;

    /// <summary>Hides the poster behind the steps.</summary>
    internal required Image _wall;

    /// <summary>The board of the chosen stage.</summary>
    internal required Image _stagePreviewImage;
    internal required TitleMenu _welcomeStep;

    public static SceneObject Create()
    {
        var background = new Image("Sprites/UI/Title") { Size = default, Stretch = true, IsOpaque = true, Components = [new ImageFade()] };
        var shader = new Shade { Active = false, Components = [new ImageFade()] };
        var wall = new Image("Sprites/UI/Wall")
        {
            Size = default,
            Stretch = true,
            IsOpaque = true,
            Active = false,
            Components = [new ImageFade()],
        };
        var preview = new Image
        {
            Active = false,
            Size = (BoardPicture.Size, BoardPicture.Size),
            IsOpaque = true,
            HasDraft = true,
            Components = [new AutoScroll(), new TransformToTarget()],
        };
        var menu = new TitleMenu { Active = false };
        return new SceneObject
        {
            Name = "TitleScreen",
            Stretch = true,
            Active = false,
            Children = [background, shader, wall, preview, menu],
            Components =
            [
                new Canvas { SortingOrder = 1 },
                new TitleScreen
                {
                    _backgroundImage = background,
                    _shader = shader,
                    _wall = wall,
                    _stagePreviewImage = preview,
                    _welcomeStep = menu,
                },
            ],
        };
    }

    public GameManager GetGameManager() => GameManager.Find();

    public override void Start()
    {
        _welcomeStep.StoryModeButton.OnClick = ShowHeroStoryStep;
        _welcomeStep.ArcadeModeButton.OnClick = () => ShowNewArcadeGame().Forget();
        _welcomeStep.QuickStartButton.OnClick = () => QuickStart().Forget();
        _welcomeStep.ChallengeButton.OnClick = ShowChallengeStep;
        _welcomeStep.StoreButton.OnClick = ShowStore;
        _welcomeStep.ExitButton.OnClick = Host.Current.Platform.Quit;
        ReadProgress();
        if (SettingsModel.GetInstance().IsSkipTutorial())
            ShowTitleScreen();
        else
            ShowTutorialStep();
        TellFileTroubles().Forget();
    }

    /// <summary>Forgets the choices of the last visit and shows the menu.</summary>
    public void ShowTitleScreen()
    {
        _fighterIds = _allyIds = _rivalIds = null;
        _enemyId = EnemyModel.RANDOM;
        _stageId = StageModel.RANDOM;
        _storyId = NoStory;

        Object.Active = true;
        _backgroundImage.Load("Sprites/UI/Title");
        _backgroundImage.Active = true;
        _shader.Active = _wall.Active = _stagePreviewImage.Active = false;
        DestroySteps();
        _welcomeStep.Active = true;
        Host.Current.Scene.Foreseen.Enqueue(ListWizardPictures());
        GetGameManager().GetSoundManager().StartMusic();
        TellFileTroubles().Forget();
    }

    /// <summary>Opens a screen in place of the one that is open.</summary>
    private SceneObject CreateStep(string path)
    {
        DestroySteps();
        _welcomeStep.Active = false;
        return _step = GetGameManager().CreateObject(Object, path);
    }

    private void DestroySteps()
    {
        _question?.AbortPopup();
        _question = null;
        _step?.Destroy();
        _step = null;
    }

    /// <summary>Opens one of the steps in which the player chooses, on a wall of its own.</summary>
    private T CreateSelectStep<T>(string path) where T : class
    {
        var step = CreateStep(path).Get<T>()!;
        FadeIn(_wall);
        return step;
    }

    private static void FadeIn(SceneObject cover)
    {
        if (!cover.Active)
            cover.Get<ImageFade>()!.DoFadeIn();
    }

    /// <summary>Leaves the screen to the game that has started. A chosen stage flies onto the table.</summary>
    private void Close()
    {
        _welcomeStep.Active = false;
        DestroySteps();
        GetGameManager().GetSoundManager().StopMusic();

        // What cannot be seen now must not shine through while the rest goes.
        if (_wall.Active)
            _backgroundImage.Active = _shader.Active = false;
        if (_stagePreviewImage.Active)
        {
            _wall.Active = false;
            LandStage();
        }
        foreach (var cover in new SceneObject[] { _backgroundImage, _shader, _wall })
            if (cover.Active)
                cover.Get<ImageFade>()!.DoFadeOut();
    }

    private void LandStage()
    {
        var scroll = _stagePreviewImage.Get<AutoScroll>()!;
        scroll.SetPaused(true);
        _stagePreviewImage.Get<TransformToTarget>()!.DoGradualTransformToTarget(GetGameManager().GetBoardManager().Object, () =>
        {
            _stagePreviewImage.Active = false;
            scroll.SetPaused(false);
            scroll.Reset();
        });
    }
}
