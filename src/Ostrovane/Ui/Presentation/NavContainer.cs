/*
 * Gives the column's starting width as a constant; the methods to set up, reset, clear and lay out
 * the column throw NotImplementedException.
 */
namespace Ostrovane.Ui;

/// <summary>The column of panels beside the board.</summary>
internal class NavContainer : Component
{
    public const float STARTING_WIDTH = 584;

    public void Init(GameManager gameManager) => throw new NotImplementedException();

    public void ResetNav(bool immediate) => throw new NotImplementedException();

    public void Clear() => throw new NotImplementedException();

    public void UpdateLayout(bool anchorLeft) => throw new NotImplementedException();
}
