/*
 * Shows two pages of explained icons over a shade and waits until they are closed. ShowIconKey
 * moves both pages in and makes a tap on the shade or on a page call ClosePopup. That only starts
 * the move out; its callback sets the flag on which ShowIconKey waits before it destroys the
 * object.
 */
namespace Ostrovane.Ui;

/// <summary>The key to the rule icons: two pages that slide in from both sides and out again at any tap.</summary>
internal sealed class IconKeyPopup : Component
{
    private bool _isDone;

    internal required Clickable _shader;
    internal required SceneObject _commonKeys1;
    internal required SceneObject _commonKeys2;

    public static SceneObject Create()
    {
        var tap = new Clickable();
        var shade = new Shade(Shade.CardList) { Size = Shade.Everything, Components = [tap] };
        var left = CreatePage(IconKeyPage.CreateFirst(), CardReveal.LEFT);
        var right = CreatePage(IconKeyPage.CreateSecond(), CardReveal.RIGHT);
        return new SceneObject
        {
            Children = [shade, left, right],
            Components = [new Canvas(), new IconKeyPopup { _shader = tap, _commonKeys1 = left, _commonKeys2 = right }],
        };
    }

    /// <summary>Completes when the player has closed the key.</summary>
    public async Task ShowIconKey()
    {
        _shader.SetOnClick(ClosePopup);
        foreach (var page in new[] { _commonKeys1, _commonKeys2 })
        {
            page.Get<CardReveal>()!.DoMoveIn();
            page.Get<Clickable>()!.SetOnClick(ClosePopup);
        }
        // Destruction from elsewhere also ends the wait.
        await Time.UntilClosed(() => _isDone || IsDestroyed);
        Object.Destroy();
    }

    public void ClosePopup()
    {
        // One callback is enough to finish, so the second page gets none.
        _commonKeys1.Get<CardReveal>()!.DoMoveOut(() => _isDone = true);
        _commonKeys2.Get<CardReveal>()!.DoMoveOut(null);
    }

    private static SceneObject CreatePage(IconKeyPage page, int edge)
    {
        // Pages 632 wide, centred 325 to either side, leave a gap of 18 between them.
        var x = edge == CardReveal.LEFT ? -325 : 325;
        return new SceneObject
        {
            Size = page.Size,
            Position = (x, -10),
            Children = [page],
            Components = [new Clickable(), new CardReveal { _startEdge = edge }],
        };
    }
}
