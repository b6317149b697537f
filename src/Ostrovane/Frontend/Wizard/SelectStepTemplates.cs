using Ostrovane.Art;
using Ostrovane.Ui;

namespace Ostrovane.Frontend;

/// <summary>The selection steps, each laid out for what is chosen in it.</summary>
internal static class SelectStepTemplates
{
    private const int LargestTeam = FighterModel.MOST_FIGHTERS;

    private static readonly Vector NarrowGap = (9, 10);
    private static readonly Vector WideGap = (11, 16);

    public static SceneObject CreateFighterStep()
    {
        var frame = new StepFrame("CHOOSE YOUR FIGHTERS", $"UP TO {LargestTeam}");
        var alliesRivals = frame.AddButton(SideButton("ALLIES & RIVALS", "AccountGroup"), -302, 262);
        var tiles = CreateTiles<FighterModel.FighterId>(Tiles.Narrow, id => $"Fighters/{id}", FighterModel.DisplayNames);
        var step = Create(frame, LargestTeam, tiles, hasRandom: true);
        step.Get<CharacterSelectStep>()!._alliesRivalsButton = alliesRivals;
        return step;
    }

    public static SceneObject CreateEnemyStep() =>
        Create(new StepFrame("CHOOSE THE ENEMY"), 1, CreateTiles<EnemyModel.EnemyId>(Tiles.High,
            id => $"Enemies/{id}", EnemyModel.DisplayNames), hasRandom: true);

    public static SceneObject CreateHeroStoryStep()
    {
        var frame = new StepFrame("CHOOSE A HERO STORY");
        var teamStories = frame.AddButton(SideButton("TEAM STORIES", "AccountGroup"), -302, 262);
        return Create(frame, 1, CreateHeroTiles(), teamStoriesButton: teamStories);
    }

    public static SceneObject CreateTeamStoryStep() =>
        Create(new StepFrame("CHOOSE A TEAM STORY"), 1, CreateTiles<TeamStoryModel.StoryId>(Tiles.Wide,
            id => $"TeamStories/{TeamStoryModel.SpriteNames[(int)id]}", TeamStoryModel.DisplayNames, partCount: 5), hasInfo: false);

    public static SceneObject CreateTeamHeroStep() =>
        Create(new StepFrame("CHOOSE THE HEROES", $"UP TO {LargestTeam}"), LargestTeam, CreateHeroTiles());

    public static SceneObject CreateChallengeStep()
    {
        var frame = new StepFrame("CHOOSE A CHALLENGE");
        var moreInfo = frame.AddButton(SideButton("MORE INFO", "HelpCircle"), 210, 220);
        var tiles = CreateTiles<ChallengesManager.ChallengeId>(Tiles.Wide,
            id => id == ChallengesManager.ChallengeId.Basics ? "Challenges/Hanzo" : $"Challenges/{id}", ChallengesManager.DisplayNames);
        foreach (var (challenge, tile) in tiles.Index())
        {
            var progress = ChallengeIndicatorBar.Create(size: 20, challenge);
            tile.Add(new SceneObject { Position = (-4, -tile.Height / 2 + 72), Components = [progress] });
        }

        var step = Create(frame, 1, tiles);
        step.Add(ChallengeHelpBox.Create(moreInfo));
        step.Add(ChallengeSecretUnlockBox.Create());
        return step;
    }

    public static SceneObject CreateStageStep()
    {
        var frame = new StepFrame("CHOOSE THE STAGE");
        var shade = new Shade(StageSelectStep.PreviewShade) { Active = false };
        var tiles = CreateTiles<StageModel.StageId>(Tiles.Wide, id => $"Stages/{id}", StageModel.DisplayNames);
        var random = frame.AddButton(new RandomSlot(), 210, 204);
        return new SceneObject
        {
            Stretch = true,
            Children = [shade, CreateGrid(tiles), frame],
            Components = [new StageSelectStep { _frame = frame, _tiles = tiles, _selectRandom = random, _previewShade = shade }],
        };
    }

    private static TapeButton SideButton(string caption, string icon) => new(caption, icon) { Kind = ButtonKind.Other, CaptionSize = 28 };

    /// <summary>Hero stories have the ids and faces of their fighters.</summary>
    private static SelectTile[] CreateHeroTiles() =>
        CreateTiles<HeroStoryModel.StoryId>(Tiles.Narrow, id => $"Fighters/{(FighterModel.FighterId)id}",
            FighterModel.DisplayNames, partCount: 3);

    private static SceneObject Create(StepFrame frame, int maxSelected, SelectTile[] tiles, bool hasRandom = false,
        bool hasInfo = true, TapeButton? teamStoriesButton = null)
    {
        var random = hasRandom ? frame.AddButton(new RandomSlot(), 210, 204) : null;
        var step = new CharacterSelectStep
        {
            _frame = frame,
            _tiles = tiles,
            _maxSelected = maxSelected,
            _selectRandom = random,
            _teamStoriesButton = teamStoriesButton,
        };
        if (!hasInfo)
            step._moreInfoBoxPrefab = null;
        return new SceneObject { Stretch = true, Children = [CreateGrid(tiles), frame], Components = [step] };
    }

    private static SelectTile[] CreateTiles<T>(Vector size, Func<T, string> picture, string[] names, int partCount = 0) where T : struct, Enum =>
        [.. Enum.GetValues<T>().Select((id, index) => new SelectTile(picture(id), names[index], size, partCount))];

    private static TileGrid CreateGrid(SelectTile[] tiles) => new(tiles, tiles[0].Size == Tiles.Narrow ? NarrowGap : WideGap);
}
