namespace Ostrovane.Stories;

internal abstract class FamilyBusinessStoryCard(GameManager gameManager, int id, HeroStoryModel story) : HeroStoryCard(gameManager, id, story);
