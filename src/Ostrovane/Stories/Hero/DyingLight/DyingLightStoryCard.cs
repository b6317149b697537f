namespace Ostrovane.Stories;

internal abstract class DyingLightStoryCard(GameManager gameManager, int id, HeroStoryModel story) : HeroStoryCard(gameManager, id, story);
