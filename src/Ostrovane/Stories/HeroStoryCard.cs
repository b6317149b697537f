namespace Ostrovane.Stories;

/// <summary>A part of a hero story: one fighter, three games, a branch after each of the first two.</summary>
internal abstract class HeroStoryCard : StoryCard
{
    public enum CardRef { Part1, Part2A, Part2B, Part3A, Part3B }

    protected HeroStoryCard(GameManager gameManager, int id, HeroStoryModel story)
        : base(gameManager, id, story)
    {
    }

    protected HeroStoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    public CardRef Part => (CardRef)_ref;
}
