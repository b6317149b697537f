namespace Ostrovane.Engine;

/// <summary>What one finger or the mouse does.</summary>
public sealed class PointerEvent
{
    /// <summary>Where it is now, in the world.</summary>
    public Vector Position { get; internal set; }

    /// <summary>Where the press began.</summary>
    public Vector PressPosition { get; internal set; }

    /// <summary>The way since the last event.</summary>
    public Vector Delta { get; internal set; }

    /// <summary>2 for the second of two quick clicks at one place.</summary>
    public int ClickCount { get; internal set; }

    /// <summary>Turns of the wheel, up and right positive.</summary>
    public Vector Scroll { get; internal set; }

    /// <summary>The factor by which two fingers have moved apart since the last event.</summary>
    public float Pinch { get; internal set; } = 1;

    /// <summary>What is being dragged.</summary>
    public SceneObject? Dragged { get; internal set; }
}

public interface IPointerDown { void PointerDown(PointerEvent pointer); }

public interface IPointerUp { void PointerUp(PointerEvent pointer); }

public interface IPointerClick { void PointerClick(PointerEvent pointer); }

public interface IBeginDrag { void BeginDrag(PointerEvent pointer); }

public interface IDrag { void Drag(PointerEvent pointer); }

public interface IEndDrag { void EndDrag(PointerEvent pointer); }

public interface IDrop { void Drop(PointerEvent pointer); }

public interface IPointerEnter { void PointerEnter(PointerEvent pointer); }

public interface IPointerExit { void PointerExit(PointerEvent pointer); }

public interface IScroll { void Scroll(PointerEvent pointer); }

public interface IPinch { void Pinch(PointerEvent pointer); }
