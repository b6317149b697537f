/*
 * Turns pointer events into a visual state and click callbacks. The pointer handlers keep two
 * flags, hovered and pressed, from which State is worked out together with IsEnabled. Each real
 * change of a flag calls Redraw. Toggle builds on the click path and adds a value that flips with
 * each accepted click.
 */
namespace Ostrovane.Engine;

public enum ButtonState { Normal, Hovered, Pressed, Disabled }

/// <summary>Something to press. How it looks is up to the derived class or its children.</summary>
public class Button : SceneObject, IPointerClick, IPointerDown, IPointerUp, IPointerEnter, IPointerExit
{
    private bool _isEnabled = true;
    private bool _isHovered;
    private bool _isPressed;

    public Button() => HitTarget = true;

    public event Action? Clicked;

    /// <summary>Replaces what a click does.</summary>
    public Action? OnClick { get; set; }

    public bool IsEnabled
    {
        get => _isEnabled;
        set
        {
            if (_isEnabled == value)
                return;
            _isEnabled = value;
            Redraw();
        }
    }

    /// <summary>
    /// Disabled outranks pressed, and pressed outranks hovered. The flags go on following the
    /// pointer while disabled, so enabling shows the state that fits by then.
    /// </summary>
    public ButtonState State => !_isEnabled ? ButtonState.Disabled : _isPressed ? ButtonState.Pressed : _isHovered ? ButtonState.Hovered : ButtonState.Normal;

    public virtual void PointerClick(PointerEvent pointer)
    {
        if (!_isEnabled)
            return;
        OnClick?.Invoke();
        Clicked?.Invoke();
    }

    public void PointerDown(PointerEvent pointer) => Change(ref _isPressed, true);

    public void PointerUp(PointerEvent pointer) => Change(ref _isPressed, false);

    public void PointerEnter(PointerEvent pointer) => Change(ref _isHovered, true);

    public void PointerExit(PointerEvent pointer)
    {
        // Leaving ends the press too, so State falls back to Normal without waiting for PointerUp.
        Change(ref _isHovered, false);
        Change(ref _isPressed, false);
    }

    private void Change(ref bool flag, bool value)
    {
        if (flag == value)
            return;
        flag = value;
        Redraw();
    }
}

/// <summary>A switch. Setting its value from code does not call back.</summary>
public class Toggle : Button
{
    private bool _isOn;

    public event Action<bool>? Changed;

    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (_isOn == value)
                return;
            _isOn = value;
            Redraw();
        }
    }

    public override void PointerClick(PointerEvent pointer)
    {
        if (!IsEnabled)
            return;
        // Flipped before the base call, so that handlers of OnClick and Clicked already read the
        // new value.
        IsOn = !IsOn;
        base.PointerClick(pointer);
        Changed?.Invoke(IsOn);
    }
}
