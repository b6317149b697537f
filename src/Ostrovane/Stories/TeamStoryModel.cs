namespace Ostrovane.Stories;

/// <summary>The story that the fighters of completed hero stories play together, in five parts.</summary>
internal sealed class TeamStoryModel : StoryModel
{
    public enum StoryId { RiseOfTheKingdom, IslandGetaway, ForRansom }

    public static readonly string[] DisplayNames = ["RISE OF THE KINGDOM", "ISLAND GETAWAY", "FOR RANSOM"];

    internal List<int> _heroStoryIds = [];

    public TeamStoryModel(GameManager gameManager, int id, List<int> heroStoryIds) : base(gameManager, id) => throw new NotImplementedException();
    public TeamStoryModel(GameManager gameManager, StoriesSaveData.TeamStorySaveData saveData) : base(gameManager, saveData._id) => throw new NotImplementedException();

    public override string GetRefName() => throw new NotImplementedException();
    public override string GetDisplayName() => throw new NotImplementedException();
    public override string GetSpriteResourcePath() => throw new NotImplementedException();
    public override StoryCard? CreateCard(int id) => throw new NotImplementedException();
    public override StoryCard? CreateCard(GameSaveData.CardSaveData saveData) => throw new NotImplementedException();
    public override List<FighterModel> InitFighters() => throw new NotImplementedException();
    public override List<int> GetAllies() => throw new NotImplementedException();
    public override List<int> GetRivals() => throw new NotImplementedException();
    public List<int> GetHeroStoryIds() => _heroStoryIds;
    public StoriesSaveData.TeamStorySaveData GetSaveData() => throw new NotImplementedException();
}
