/*
 * Turns pointer events into button states and clicks. The pointer handlers only set two flags
 * through Restyle, and State is worked out from these and IsEnabled at each read. A click runs
 * OnClick, then Clicked; Toggle flips its value before both and raises Changed after them.
 */
namespace Ostrovane.Engine;

public enum ButtonState { Normal, Hovered, Pressed, Disabled }

/// <summary>Something to press. How it looks is up to the derived class or its children.</summary>
public class Button : SceneObject, IPointerClick, IPointerDown, IPointerUp, IPointerEnter, IPointerExit
{
    private bool _isHovered;
    private bool _isPressed;

    public Button() => HitTarget = true;

    public event Action? Clicked;

    /// <summary>Replaces what a click does.</summary>
    public Action? OnClick { get; set; }

    public bool IsEnabled { get; set => Restyle(ref field, value); } = true;

    /// <summary>
    /// Disabled wins over pressed, and pressed over hovered: with both flags set it reads Pressed.
    /// The flags are kept up while disabled, too.
    /// </summary>
    public ButtonState State => !IsEnabled ? ButtonState.Disabled
        : _isPressed ? ButtonState.Pressed
        : _isHovered ? ButtonState.Hovered : ButtonState.Normal;

    public virtual void PointerClick(PointerEvent pointer)
    {
        if (!IsEnabled)
            return;
        OnClick?.Invoke();
        Clicked?.Invoke();
    }

    public void PointerDown(PointerEvent pointer) => Restyle(ref _isPressed, true);

    public void PointerUp(PointerEvent pointer) => Restyle(ref _isPressed, false);

    public void PointerEnter(PointerEvent pointer) => Restyle(ref _isHovered, true);

    public void PointerExit(PointerEvent pointer)
    {
        Restyle(ref _isHovered, false);
        // A press does not outlast leaving: coming back gives Hovered until the next PointerDown.
        Restyle(ref _isPressed, false);
    }
}

/// <summary>A switch. Setting its value from code does not call back.</summary>
public class Toggle : Button
{
    public event Action<bool>? Changed;

    public bool IsOn { get; set => Restyle(ref field, value); }

    public override void PointerClick(PointerEvent pointer)
    {
        // The base method's own check would only skip its handlers; a disabled toggle would still
        // flip and raise Changed.
        if (!IsEnabled)
            return;
        // Flipped before the base call, so that click handlers already read the new value.
        IsOn = !IsOn;
        base.PointerClick(pointer);
        Changed?.Invoke(IsOn);
    }
}
