namespace Ostrovane.Stories;

/// <summary>One part of a story: it shapes its game, judges the result and names the next part.</summary>
internal abstract class StoryCard : CardModel
{
    internal StoryModel? _story;
    internal CharacterModel? _storyCharacter;

    protected StoryCard(GameManager gameManager, int id, StoryModel story)
        : base(gameManager, id, CardType.Story, true)
    {
        _story = story;
    }

    protected StoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    public virtual int GetEnemy() => EnemyModel.RANDOM;
    public virtual int GetBoss() => EnemyModel.DEFAULT_BOSS;
    public virtual int GetStage() => StageModel.RANDOM;
    public virtual int GetAlly() => AllyRivalModel.NONE;
    public virtual int GetRival() => AllyRivalModel.NONE;
    public virtual Task DoSetup() => throw new NotImplementedException();
    public virtual bool CheckSuccessCriteria(bool victory, ref string reason) => victory;
    public virtual Task UpgradeStoryPool(bool success) => Task.CompletedTask;
    public abstract string GetPrologueText();
    public abstract string GetEpilogueText(bool success);
    public abstract int GetNextPart(bool success);

    public CharacterModel? GetStoryCharacter() => _storyCharacter;
    public void SetStoryCharacter(CharacterModel? character) => _storyCharacter = character;
}
