/*
 * Declares a MainLayout whose UpdateMainLayout throws NotImplementedException for every alignment.
 */
namespace Ostrovane.Ui;

internal class SummaryLayout : MainLayout
{
    public override void UpdateMainLayout(SceneObject nav, SceneObject board, LayoutAlignment layoutAlignment) => throw new NotImplementedException();
}
