/*
 * A component that holds a UI sound and declares callbacks for clicks, double clicks, holds and
 * swipes, the last kept apart by direction. Its methods throw NotImplementedException when called.
 */
namespace Ostrovane.Ui;

/// <summary>Turns the pointer's events on its object into clicks, holds and swipes.</summary>
internal class Clickable : Component
{
    /// <summary>
    /// The directions run clockwise from Up, so their numeric values are 0 to 3 in that order.
    /// </summary>
    public enum SwipeDirection { Up, Right, Down, Left }

    internal SoundManager.UIAudio _sound;

    public void SetOnClick(Action? action) => throw new NotImplementedException();

    public void SetOnDoubleClick(Action? action) => throw new NotImplementedException();

    public void SetOnHold(Action? action) => throw new NotImplementedException();

    public void SetOnSwipe(SwipeDirection direction, Action? action) => throw new NotImplementedException();

    public Action? GetOnSwipe(SwipeDirection direction) => throw new NotImplementedException();

    public void RemoveListeners() => throw new NotImplementedException();

    public void SetScrollRect(SceneObject? scrollRect) => throw new NotImplementedException();

    public static SwipeDirection GetSwipeDirection(Vector drag) => throw new NotImplementedException();
}
