/*
 * Names nine card areas of fighter, enemy and stage, and overrides the setup, fixed display,
 * clearing and reset of NavigationComponent. Those overrides and the click handler, which takes a
 * card index, throw NotImplementedException.
 */
namespace Ostrovane.Ui;

internal class CardAreaNav : NavigationComponent
{
    public enum CardArea { FighterHand, FighterPlay, FighterThreat, FighterLoot, FighterDiscard, EnemyPlay, EnemyDiscard, StagePlay, StageDiscard }

    public override void Init(GameManager gameManager) => throw new NotImplementedException();

    public override void SetFixedDisplay(FighterModel? fighter) => throw new NotImplementedException();

    public override void Clear() => throw new NotImplementedException();

    public override void Reset(bool immediate) => throw new NotImplementedException();

    public void CardClicked(int index) => throw new NotImplementedException();
}
