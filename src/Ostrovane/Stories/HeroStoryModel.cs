namespace Ostrovane.Stories;

/// <summary>The story of one fighter, played in three parts.</summary>
internal sealed class HeroStoryModel : StoryModel
{
    internal bool _isPerk;
    internal bool _isPenalty;
    internal List<int> _upgrades = [];

    public HeroStoryModel(GameManager gameManager, int id) : base(gameManager, id) { }
    public HeroStoryModel(GameManager gameManager, StoriesSaveData.HeroStorySaveData saveData) : base(gameManager, saveData._id) => throw new NotImplementedException();

    public override string GetRefName() => throw new NotImplementedException();
    public override string GetDisplayName() => throw new NotImplementedException();
    public override string GetSpriteResourcePath() => throw new NotImplementedException();
    public override StoryCard? CreateCard(int id) => throw new NotImplementedException();
    public override StoryCard? CreateCard(GameSaveData.CardSaveData saveData) => throw new NotImplementedException();
    public override List<FighterModel> InitFighters() => throw new NotImplementedException();
    public override List<int> GetAllies() => throw new NotImplementedException();
    public override List<int> GetRivals() => throw new NotImplementedException();
    public StoriesSaveData.HeroStorySaveData GetSaveData() => throw new NotImplementedException();
    public Task UpgradeStoryPool(bool success) => throw new NotImplementedException();
}
