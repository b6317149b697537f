/*
 * Combines several hero stories into one story, keeping only their ids and looking the stories up
 * through StoriesManager. Fighters, allies and rivals are gathered from them in id order, and the
 * current part fills gaps among allies and rivals. The story's own _id selects its names, sprite
 * and card class.
 */
namespace Ostrovane.Stories;

/// <summary>The story that the fighters of completed hero stories play together, in five parts.</summary>
internal sealed class TeamStoryModel : StoryModel
{
    /// <summary>
    /// The values index DisplayNames, SpriteNames and TeamStoryCards, so all four must keep the
    /// same order: 1 is Island Getaway in each. The member names also end up in resource paths
    /// through GetRefName.
    /// </summary>
    public enum StoryId { RiseOfTheKingdom, IslandGetaway, ForRansom }

    public static readonly string[] DisplayNames = ["RISE OF THE KINGDOM", "ISLAND GETAWAY", "FOR RANSOM"];
    public static readonly string[] SpriteNames = ["TheKingdom", "IslandGetaway", "ForRansom"];

    public static readonly PartClass<TeamStoryModel>[] TeamStoryCards =
    [
        new((game, id, story) => new RiseOfTheKingdomStoryCard(game, id, story), (game, saved) => new RiseOfTheKingdomStoryCard(game, saved)),
        new((game, id, story) => new IslandGetawayStoryCard(game, id, story), (game, saved) => new IslandGetawayStoryCard(game, saved)),
        new((game, id, story) => new ForRansomStoryCard(game, id, story), (game, saved) => new ForRansomStoryCard(game, saved)),
    ];

    /// <summary>
    /// A new story keeps the caller's list itself, while loading and saving copy it.
    /// </summary>
    private readonly List<int> _heroStoryIds;

    public TeamStoryModel(GameManager gameManager, int id, List<int> heroStoryIds)
        : base(gameManager, id) => _heroStoryIds = heroStoryIds;

    public TeamStoryModel(GameManager gameManager, StoriesSaveData.TeamStorySaveData saveData)
        : base(gameManager, saveData) => _heroStoryIds = [.. saveData._heroStoryIds];

    /// <summary>
    /// Evaluated lazily, so each enumeration looks the stories up again.
    /// </summary>
    private IEnumerable<HeroStoryModel> HeroStories => _heroStoryIds.Select(id => StoriesManager.GetInstance().GetHeroStory(id)!);

    public override string GetRefName() => ((StoryId)_id).ToString();

    public override string GetDisplayName() => DisplayNames[_id];

    public override string GetSpriteResourcePath() => $"Sprites/Symbols/{SpriteNames[_id]}";

    public override StoryCard CreateCard(int id) => TeamStoryCards[_id].CreateNew(_gameManager, id, this);

    public override StoryCard CreateCard(GameSaveData.CardSaveData saveData) => TeamStoryCards[_id].Restore(_gameManager, saveData);

    public override List<FighterModel> InitFighters() => [.. HeroStories.SelectMany(story => story.InitFighters())];

    /// <summary>The part's ally joins every fighter who brings none.</summary>
    public override List<int> GetAllies()
    {
        // With a part ally of 7, [NONE, 4, NONE] becomes [7, 4, 7]. Without a current part the
        // gaps stay NONE.
        var partAlly = GetCurrentPart()?.GetAlly() ?? AllyRivalModel.NONE;
        return [.. HeroStories.SelectMany(story => story.GetAllies()).Select(ally => ally == AllyRivalModel.NONE ? partAlly : ally)];
    }

    /// <summary>The part's rival threatens the first fighter who brings none.</summary>
    public override List<int> GetRivals()
    {
        var rivals = HeroStories.SelectMany(story => story.GetRivals()).ToList();
        var free = rivals.IndexOf(AllyRivalModel.NONE);
        // With a part rival of 8, [3, NONE, NONE] becomes [3, 8, NONE]. If no entry is NONE, the
        // part's rival is left out.
        if (free >= 0)
            rivals[free] = GetCurrentPart()?.GetRival() ?? AllyRivalModel.NONE;
        return rivals;
    }

    public List<int> GetHeroStoryIds() => _heroStoryIds;

    public override async Task DoSetup()
    {
        await base.DoSetup();
        // The copy keeps the loop valid if the ids change during an await.
        foreach (var story in HeroStories.ToList())
            await story.DoSetup();
    }

    public override async Task GoToNextPart(bool success)
    {
        // Runs before the base moves on, so that the upgrade comes from the part just played.
        // There must be a current part.
        await GetCurrentPart()!.UpgradeStoryPool(success);
        await base.GoToNextPart(success);
    }

    public StoriesSaveData.TeamStorySaveData GetSaveData() =>
        Save(new StoriesSaveData.TeamStorySaveData { _heroStoryIds = [.. _heroStoryIds] });
}
