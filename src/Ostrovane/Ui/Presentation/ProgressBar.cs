/*
 * SetProgress throws NotImplementedException, whatever values it is given.
 */
namespace Ostrovane.Ui;

internal class ProgressBar : Component
{
    public void SetProgress(int currentValue, int maxValue) => throw new NotImplementedException();
}
