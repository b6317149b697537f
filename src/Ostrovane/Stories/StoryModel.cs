namespace Ostrovane.Stories;

/// <summary>A campaign of games: which part comes next, how the parts went, and what is carried on from one to the next.</summary>
internal abstract class StoryModel
{
    protected readonly int _id;
    protected int _ally = AllyRivalModel.NONE;
    protected int _rival = AllyRivalModel.NONE;

    protected readonly GameManager _gameManager;

    private int _currentPartId;
    private StoryCard? _currentPart;
    private bool _isComplete;
    private readonly List<bool> _successes = [];
    private readonly List<int> _enemyIds = [];
    private readonly List<int> _stageIds = [];

    protected StoryModel(GameManager gameManager, int id)
    {
        _gameManager = gameManager;
        _id = id;
    }

    protected StoryModel(GameManager gameManager, StoriesSaveData.StorySaveData saveData)
        : this(gameManager, saveData._id)
    {
        _currentPartId = saveData._currentPartId;
        _isComplete = saveData._isComplete;
        _successes = [.. saveData._successes];
        _enemyIds = [.. saveData._enemyIds];
        _stageIds = [.. saveData._stageIds];
        _ally = saveData._ally;
        _rival = saveData._rival;
    }

    public abstract string GetRefName();

    public abstract string GetDisplayName();

    public abstract string GetSpriteResourcePath();

    public abstract StoryCard CreateCard(int id);

    public abstract StoryCard CreateCard(GameSaveData.CardSaveData saveData);

    /// <summary>The fighters of the story's next game.</summary>
    public abstract List<FighterModel> InitFighters();

    /// <summary>One ally for each fighter, as set-up codes.</summary>
    public abstract List<int> GetAllies();

    /// <summary>One rival for each fighter, as set-up codes.</summary>
    public abstract List<int> GetRivals();

    public int GetId() => _id;

    public int GetCurrentPartId() => _currentPartId;

    public bool IsComplete() => _isComplete;

    public bool IsWon() => _isComplete && _successes.LastOrDefault();

    public List<bool> GetSuccesses() => _successes;

    public List<int> GetEnemyHistory() => _enemyIds;

    public List<int> GetStageHistory() => _stageIds;

    public int GetAllyInStoryPool() => _ally;

    public int GetRivalInStoryPool() => _rival;

    /// <summary>The ally whom the story carries on. Nobody can be ally and rival at once.</summary>
    public void SetAllyInStoryPool(int ally)
    {
        _ally = ally;
        if (_rival == ally)
            _rival = AllyRivalModel.NONE;
    }

    public void SetRivalInStoryPool(int rival)
    {
        _rival = rival;
        if (_ally == rival)
            _ally = AllyRivalModel.NONE;
    }

    public Sprite? GetStorySprite() => Resources.Load<Sprite>(GetSpriteResourcePath());

    /// <summary>The next game starts from a fresh card of the same part.</summary>
    public virtual void Clear() => _currentPart = null;

    public StoryCard? GetCurrentPart() => _isComplete ? null : _currentPart ??= CreateCard(_currentPartId);

    public void SetCurrentPart(int currentPartId)
    {
        _currentPartId = currentPartId;
        _currentPart = null;
    }

    /// <summary>Takes over the card of a restored game.</summary>
    public void SetCurrentPart(StoryCard card)
    {
        _currentPartId = card.GetId();
        _currentPart = card;
    }

    public int GetEnemy() => GetCurrentPart()?.GetEnemy() ?? EnemyModel.RANDOM;

    public int GetBoss() => GetCurrentPart()?.GetBoss() ?? EnemyModel.DEFAULT_BOSS;

    public int GetStage() => GetCurrentPart()?.GetStage() ?? StageModel.RANDOM;

    /// <summary>Whether a victory on the table is a success for the part, which may give its own reason.</summary>
    public bool CheckSuccessCriteria(bool victory, ref string reason) => GetCurrentPart()!.CheckSuccessCriteria(victory, ref reason);

    public string GetPrologueText() => GetCurrentPart()!.GetPrologueText();

    public string GetEpilogueText(bool success) => GetCurrentPart()!.GetEpilogueText(success);

    public bool IsLastPart() => GetCurrentPart()!.GetNextPart(true) == -1;

    /// <summary>Runs once for each game of the story, when its part is revealed.</summary>
    public virtual Task DoSetup()
    {
        _enemyIds.Add(_gameManager.GetEnemy().GetId());
        _stageIds.Add(_gameManager.GetStage().GetId());
        return Task.CompletedTask;
    }

    /// <summary>Records how the part went and moves on to the next one, if there is one.</summary>
    public virtual Task GoToNextPart(bool success)
    {
        _successes.Add(success);
        var nextPart = GetCurrentPart()!.GetNextPart(success);
        if (nextPart < 0)
            SetComplete(true);
        else
            SetCurrentPart(nextPart);
        StoriesManager.GetInstance().Persist();
        return Task.CompletedTask;
    }

    public void SetComplete(bool isComplete)
    {
        _isComplete = isComplete;
        if (isComplete)
            StoriesManager.GetInstance().CompleteStoryInProgress(this);
    }

    protected T Save<T>(T saveData) where T : StoriesSaveData.StorySaveData
    {
        saveData._id = _id;
        saveData._currentPartId = _currentPartId;
        saveData._isComplete = _isComplete;
        saveData._successes = [.. _successes];
        saveData._enemyIds = [.. _enemyIds];
        saveData._stageIds = [.. _stageIds];
        saveData._ally = _ally;
        saveData._rival = _rival;
        return saveData;
    }

    /// <summary>How a story makes the cards of its parts.</summary>
    internal sealed record PartClass<TStory>(
        Func<GameManager, int, TStory, StoryCard> Create,
        Func<GameManager, GameSaveData.CardSaveData, StoryCard> Restore)
    {
        public StoryCard CreateNew(GameManager gameManager, int id, TStory story)
        {
            var card = Create(gameManager, id, story);
            card.InitCard();
            return card;
        }
    }
}
