namespace Ostrovane.Stories;

/// <summary>A campaign of games: which part comes next, how the parts went, and what is carried on from one to the next.</summary>
internal abstract class StoryModel
{
    protected readonly GameManager _gameManager;
    internal int _id;
    internal int _currentPartId;
    internal StoryCard? _currentPart;
    internal bool _isComplete;
    internal List<bool> _successes = [];
    internal List<int> _enemyIds = [];
    internal List<int> _stageIds = [];
    internal int _ally = AllyRivalModel.NONE;
    internal int _rival = AllyRivalModel.NONE;

    protected StoryModel(GameManager gameManager, int id)
    {
        _gameManager = gameManager;
        _id = id;
    }

    public abstract string GetRefName();
    public abstract string GetDisplayName();
    public abstract string GetSpriteResourcePath();
    public abstract StoryCard? CreateCard(int id);
    public abstract StoryCard? CreateCard(GameSaveData.CardSaveData saveData);
    public virtual Task DoSetup() => throw new NotImplementedException();
    public virtual Task GoToNextPart(bool success) => throw new NotImplementedException();
    public abstract List<FighterModel> InitFighters();
    public abstract List<int> GetAllies();
    public abstract List<int> GetRivals();

    public int GetId() => _id;
    public int GetCurrentPartId() => _currentPartId;
    public bool IsComplete() => _isComplete;
    public bool IsWon() => throw new NotImplementedException();
    public List<bool> GetSuccesses() => _successes;
    public List<int> GetEnemyHistory() => _enemyIds;
    public List<int> GetStageHistory() => _stageIds;
    public int GetAllyInStoryPool() => _ally;
    public int GetRivalInStoryPool() => _rival;
    public void SetAllyInStoryPool(int ally) => throw new NotImplementedException();
    public void SetRivalInStoryPool(int rival) => throw new NotImplementedException();
    public Sprite GetStorySprite() => throw new NotImplementedException();
    public void Clear() => throw new NotImplementedException();
    public void SetCurrentPart(int currentPartId) => throw new NotImplementedException();
    public void SetCurrentPart(StoryCard card) => throw new NotImplementedException();
    public StoryCard? GetCurrentPart() => throw new NotImplementedException();
    public void SetComplete(bool isComplete) => throw new NotImplementedException();
    public bool CheckSuccessCriteria(bool victory, ref string reason) => throw new NotImplementedException();
    public string GetPrologueText() => throw new NotImplementedException();
    public string GetEpilogueText(bool success) => throw new NotImplementedException();
    public bool IsLastPart() => throw new NotImplementedException();
    public int GetEnemy() => throw new NotImplementedException();
    public int GetStage() => throw new NotImplementedException();
    public int GetBoss() => throw new NotImplementedException();
}
