namespace Ostrovane.Stories;

/// <summary>One part of a story: it shapes its game, judges the result and names the next part.</summary>
internal abstract class StoryCard : CardModel
{
    protected readonly StoryModel _story;
    internal CharacterModel? _storyCharacter;

    protected StoryCard(GameManager gameManager, int id, StoryModel story)
        : base(gameManager, id, CardType.Story, true) => _story = story;

    protected StoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData) => _story = StoriesManager.GetInstance().GetStoryInProgress()!;

    public override CharacterModel? GetCharacter() => _storyCharacter;

    public CharacterModel? GetStoryCharacter() => _storyCharacter;

    /// <summary>The figure that the part brings into play, if any.</summary>
    public void SetStoryCharacter(CharacterModel? character) => _storyCharacter = character;

    public override string GetPrefabResourcePath() => "Prefabs/Cards/StoryCard";

    // The codes of the part's game, as set-up knows them.
    public virtual int GetEnemy() => EnemyModel.RANDOM;

    public virtual int GetBoss() => EnemyModel.DEFAULT_BOSS;

    public virtual int GetStage() => StageModel.RANDOM;

    public virtual int GetAlly() => AllyRivalModel.NONE;

    public virtual int GetRival() => AllyRivalModel.NONE;

    /// <summary>Sets the part's game up when its card is revealed.</summary>
    public virtual Task DoSetup() => _story.DoSetup();

    /// <summary>Whether a victory on the table is a success for the story. A part may give its own reason.</summary>
    public virtual bool CheckSuccessCriteria(bool victory, ref string reason) => victory;

    /// <summary>Changes what the story carries on after the part.</summary>
    public virtual Task UpgradeStoryPool(bool success) => Task.CompletedTask;

    public abstract string GetPrologueText();

    public abstract string GetEpilogueText(bool success);

    /// <summary>The part to play next, or -1 when the story ends.</summary>
    public abstract int GetNextPart(bool success);

    public override async Task ResolveReveal(Action? minimizeCard)
    {
        minimizeCard?.Invoke();
        await DoSetup();
        if (GetAssignedArea() == null)
            await ReturnToDeck();
    }

    public override GameSaveData.CardSaveData GetSaveData()
    {
        var saveData = base.GetSaveData();
        saveData._storyCharacterGuid = _storyCharacter?.GetGuid();
        saveData._isStory = true;
        return saveData;
    }

    public override void CompleteRestore(GameSaveData.CardSaveData saveData, Dictionary<string, CharacterModel> characters, Dictionary<string, CardModel> cards)
    {
        if (saveData._storyCharacterGuid is { } guid)
            _storyCharacter = characters[guid];
        base.CompleteRestore(saveData, characters, cards);
    }
}
