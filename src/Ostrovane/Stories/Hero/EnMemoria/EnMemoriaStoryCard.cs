namespace Ostrovane.Stories;

internal abstract class EnMemoriaStoryCard(GameManager gameManager, int id, HeroStoryModel story) : HeroStoryCard(gameManager, id, story);
