namespace Ostrovane.Stories;

/// <summary>One part of a story: it shapes its game, judges the result and names the next part.</summary>
internal abstract partial class StoryCard : CardModel
{
    protected readonly StoryModel _story;
    private CharacterModel? _storyCharacter;

    protected StoryCard(GameManager gameManager, int id, StoryModel story)
        : base(gameManager, id, CardType.Story, true) => _story = story;

    protected StoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData) => _story = StoriesManager.GetInstance().GetStoryInProgress()!;

    /// <summary>The story's table.</summary>
    protected abstract PartRow[] Parts { get; }

    /// <summary>The part's line in that table; an empty one for a part that the story does not play.</summary>
    protected PartRow Row => Array.Find(Parts, row => Convert.ToInt32(row.Part) == _ref) ?? new PartRow(_type);

    /// <summary>The sections of the part's own rule text.</summary>
    protected virtual string[] Rules => [];

    /// <summary>The part's own rule icons.</summary>
    protected virtual RuleIcon[] Icons => [];

    /// <summary>Why a victory on the table would now be a failure for the story; null when it would be none.</summary>
    protected virtual string? MissedGoal => null;

    protected override BoardToken? OwnToken => _storyCharacter?.GetToken();

    protected virtual Tale Tale => new(_story.GetRefName(), heroes: []);

    /// <summary>"2A" for the second part after a success.</summary>
    private string Number => GetRefName(_ref)["Part".Length..];

    public override CharacterModel? GetCharacter() => _storyCharacter;

    public CharacterModel? GetStoryCharacter() => _storyCharacter;

    /// <summary>The figure that the part brings into play, if any.</summary>
    public void SetStoryCharacter(CharacterModel? character) => _storyCharacter = character;

    public override string GetRefName() => GetRefName(_ref);

    public override string GetDisplayName() => $"PART {Number}";

    public override string GetPrefabResourcePath() => "Prefabs/Cards/StoryCard";

    public override string GetRuleText(bool front) => string.Join(RULE_IMAGE_HR, Rules);

    public override List<RuleIcon>? GetRuleIcons(bool front) => Icons is { Length: > 0 } icons ? [.. icons] : null;

    // The codes of the part's game, as set-up knows them.
    public virtual int GetEnemy() => (int?)Row.Enemy ?? EnemyModel.RANDOM;

    public virtual int GetBoss() => (int?)Row.Boss ?? EnemyModel.DEFAULT_BOSS;

    public virtual int GetStage() => (int?)Row.Stage ?? StageModel.RANDOM;

    public virtual int GetAlly() => Row.Ally?.Code ?? AllyRivalModel.NONE;

    public virtual int GetRival() => Row.Rival?.Code ?? AllyRivalModel.NONE;

    /// <summary>Sets the part's game up when its card is revealed.</summary>
    public virtual Task DoSetup() => _story.DoSetup();

    /// <summary>Whether a victory on the table is a success for the story. A part may give its own reason.</summary>
    public virtual bool CheckSuccessCriteria(bool victory, ref string reason)
    {
        if (MissedGoal is not { } missed)
            return victory;

        reason = missed;
        return false;
    }

    /// <summary>Changes what the story carries on after the part.</summary>
    public virtual Task UpgradeStoryPool(bool success)
    {
        var change = success ? Row.Won : Row.Lost;
        if (change?.Ally is { } ally)
            _story.SetAllyInStoryPool(ally.Code);
        if (change?.Rival is { } rival)
            _story.SetRivalInStoryPool(rival.Code);
        return Task.CompletedTask;
    }

    public virtual string GetPrologueText() => Tale.Prologue(Number);

    public virtual string GetEpilogueText(bool success) => Tale.Epilogue(Number, success);

    /// <summary>The part to play next, or -1 when the story ends. A story without B parts goes on to A whatever the result.</summary>
    public virtual int GetNextPart(bool success)
    {
        var nextA = (_ref + 1) / 2 * 2 + 1;
        return !success && Has(nextA + 1) ? nextA + 1 : Has(nextA) ? nextA : -1;

        bool Has(int part) => Array.Exists(Parts, row => Convert.ToInt32(row.Part) == part);
    }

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

    public override void CompleteRestore(
        GameSaveData.CardSaveData saveData, Dictionary<string, CharacterModel> characters, Dictionary<string, CardModel> cards)
    {
        if (!string.IsNullOrEmpty(saveData._storyCharacterGuid))
            _storyCharacter = characters[saveData._storyCharacterGuid];
        base.CompleteRestore(saveData, characters, cards);
    }

    /// <summary>What only this part does at its set-up, once its card has its place.</summary>
    protected virtual Task SetUpPart() => Task.CompletedTask;

    // A hero story's parts are the first five of a team story's.
    private static string GetRefName(int part) => ((TeamStoryCard.CardRef)part).ToString();
}
