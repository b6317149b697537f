/*
 * Completes at once when asked to show achievements, without displaying anything.
 */
namespace Ostrovane.Ui;

internal sealed class AchievementsPopup : Component
{
    public Task ShowAchievements(GameManager gameManager) => Task.CompletedTask;
}
