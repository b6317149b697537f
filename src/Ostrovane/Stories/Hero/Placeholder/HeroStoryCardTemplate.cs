namespace Ostrovane.Stories;

/// <summary>The story of Max, who is never offered: Axel's rules without a tale, and Mary Ann's fall is judged only at the end.</summary>
internal sealed class HeroStoryCardTemplate : FathersDayStoryCard
{
    public HeroStoryCardTemplate(GameManager gameManager, int id, HeroStoryModel story)
        : base(gameManager, id, story)
    {
    }

    public HeroStoryCardTemplate(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override string? MissedGoal =>
        Row.Goal is Protect goal && !(goal.IsAlly ? CheckAllyInPlay(goal.Character) : CheckRivalInPlay(goal.Character))
            ? "MARY ANN was defeated."
            : base.MissedGoal;

    public override Task HandleCharacterDefeated(CharacterModel character) => Task.CompletedTask;
}
