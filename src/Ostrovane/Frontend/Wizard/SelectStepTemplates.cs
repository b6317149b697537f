/*
 * Builds the scene objects of the selection steps. Each method makes a frame and one tile per enum
 * value, then hands the same objects to the step component, which controls them, and to the scene,
 * which shows them. CreateTiles and CreateGrid do the common work, and Create joins the parts for
 * each step that uses CharacterSelectStep; the stage step is put together by hand because it also
 * needs a shade.
 */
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
        // Places on the foot are counted from the edges. The random slot at 210 clears the back
        // button, which ends at 34 + 150 = 184; a side button at -302 clears the continue button,
        // which ends 28 + 250 = 278 from the right.
        var frame = new StepFrame("CHOOSE YOUR FIGHTERS", $"UP TO {LargestTeam}");
        return Create(new CharacterSelectStep
        {
            _frame = frame,
            _tiles = CreateTiles<FighterModel.FighterId>(Tiles.Narrow, id => $"Fighters/{id}", FighterModel.DisplayNames),
            _maxSelected = LargestTeam,
            _alliesRivalsButton = frame.AddButton(SideButton("ALLIES & RIVALS", "AccountGroup"), -302, 262),
            _selectRandom = AddRandomSlot(frame),
        });
    }

    public static SceneObject CreateEnemyStep()
    {
        var frame = new StepFrame("CHOOSE THE ENEMY");
        var tiles = CreateTiles<EnemyModel.EnemyId>(Tiles.High, id => $"Enemies/{id}", EnemyModel.DisplayNames);
        return Create(new CharacterSelectStep { _frame = frame, _tiles = tiles, _selectRandom = AddRandomSlot(frame) });
    }

    public static SceneObject CreateHeroStoryStep()
    {
        var frame = new StepFrame("CHOOSE A HERO STORY");
        return Create(new CharacterSelectStep
        {
            _frame = frame,
            _tiles = CreateHeroTiles(),
            _teamStoriesButton = frame.AddButton(SideButton("TEAM STORIES", "AccountGroup"), -302, 262),
        });
    }

    /// <summary>
    /// Without a prefab name ShowMoreInfo only hides boxes, so tapping a team story explains
    /// nothing. The pictures go by SpriteNames instead of the ids.
    /// </summary>
    public static SceneObject CreateTeamStoryStep()
    {
        var frame = new StepFrame("CHOOSE A TEAM STORY");
        return Create(new CharacterSelectStep
        {
            _frame = frame,
            _tiles = CreateTiles<TeamStoryModel.StoryId>(
                Tiles.Wide, id => $"TeamStories/{TeamStoryModel.SpriteNames[(int)id]}", TeamStoryModel.DisplayNames, partCount: 5),
            _moreInfoBoxPrefab = null,
        });
    }

    /// <summary>
    /// Offers the same tiles as the hero stories, but sets a limit of LargestTeam and has no random
    /// slot.
    /// </summary>
    public static SceneObject CreateTeamHeroStep() => Create(new CharacterSelectStep
    {
        _frame = new StepFrame("CHOOSE THE HEROES", $"UP TO {LargestTeam}"),
        _tiles = CreateHeroTiles(),
        _maxSelected = LargestTeam,
    });

    public static SceneObject CreateChallengeStep()
    {
        var frame = new StepFrame("CHOOSE A CHALLENGE");
        // Takes the place that the random slot has in other steps, which is free here.
        var moreInfo = frame.AddButton(SideButton("MORE INFO", "HelpCircle"), 210, 220);
        var tiles = CreateTiles<ChallengesManager.ChallengeId>(Tiles.Wide,
            id => id == ChallengesManager.ChallengeId.Basics ? "Challenges/Hanzo" : $"Challenges/{id}", ChallengesManager.DisplayNames);
        foreach (var (challenge, tile) in tiles.Index())
        {
            // The tile's position in the array serves as the number of the challenge. The bar is a
            // child of the tile, 72 above its lower edge, and so moves and scales with it.
            var progress = ChallengeIndicatorBar.Create(size: 20, challenge);
            tile.Add(new SceneObject { Position = (-4, -tile.Height / 2 + 72), Components = [progress] });
        }

        var step = Create(new CharacterSelectStep { _frame = frame, _tiles = tiles });
        step.Add(ChallengeHelpBox.Create(moreInfo));
        step.Add(ChallengeSecretUnlockBox.Create());
        return step;
    }

    public static SceneObject CreateStageStep()
    {
        var frame = new StepFrame("CHOOSE THE STAGE");
        // The shade is the first child, behind the tiles, and stays hidden until the step shows a
        // board. The step holds the same object to switch it.
        var shade = new Shade(StageSelectStep.PreviewShade) { Active = false };
        var tiles = CreateTiles<StageModel.StageId>(Tiles.Wide, id => $"Stages/{id}", StageModel.DisplayNames);
        // StageSelectStep uses this slot in each Reset without a null check, so it must be given.
        var random = AddRandomSlot(frame);
        return new SceneObject
        {
            Stretch = true,
            Children = [shade, CreateGrid(tiles), frame],
            Components = [new StageSelectStep { _frame = frame, _tiles = tiles, _selectRandom = random, _previewShade = shade }],
        };
    }

    private static RandomSlot AddRandomSlot(StepFrame frame) => frame.AddButton(new RandomSlot(), 210, 220);

    private static TapeButton SideButton(string caption, string icon) => new(caption, icon) { Kind = ButtonKind.Other, CaptionSize = 28 };

    /// <summary>Hero stories have the ids and faces of their fighters.</summary>
    private static SelectTile[] CreateHeroTiles() =>
        CreateTiles<HeroStoryModel.StoryId>(Tiles.Narrow, id => $"Fighters/{(FighterModel.FighterId)id}",
            FighterModel.DisplayNames, partCount: 3);

    private static SceneObject Create(CharacterSelectStep step) =>
        new() { Stretch = true, Children = [CreateGrid(step._tiles), step._frame], Components = [step] };

    /// <summary>
    /// Enum.GetValues sorts by value and names are taken by position, so a name fits its id only
    /// while the ids run from 0 without gaps. The stage step also casts a tile's position to its
    /// id.
    /// </summary>
    private static SelectTile[] CreateTiles<T>(Vector size, Func<T, string> picture, string[] names, int partCount = 0)
        where T : struct, Enum =>
        [.. Enum.GetValues<T>().Select((id, index) => new SelectTile(picture(id), names[index], size, partCount))];

    /// <summary>
    /// The first tile's size decides for all, so the array must not be empty.
    /// </summary>
    private static TileGrid CreateGrid(SelectTile[] tiles) => new(tiles, tiles[0].Size == Tiles.Narrow ? NarrowGap : WideGap);
}
