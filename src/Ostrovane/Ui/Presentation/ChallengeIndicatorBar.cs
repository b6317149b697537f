/*
 * A component whose two methods both throw NotImplementedException when called.
 */
namespace Ostrovane.Ui;

internal class ChallengeIndicatorBar : Component
{
    public void LayoutIndicators() => throw new NotImplementedException();

    public void SetLastFailed() => throw new NotImplementedException();
}
