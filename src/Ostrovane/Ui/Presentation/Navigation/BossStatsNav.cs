/*
 * Gives StatsNav the enemy, but null while a fighter is displayed without fixed display.
 */
namespace Ostrovane.Ui;

/// <summary>The enemy's numbers.</summary>
internal class BossStatsNav : StatsNav
{
    protected override CharacterModel? GetCharacter(GameManager gameManager) =>
        _fixedDisplay || !gameManager.IsFighterDisplayed() ? gameManager.GetEnemy() : null;
}
