/*
 * Scrolls by moving Content inside this object's clipped rectangle. Dragging, the wheel and
 * gliding all go through the Offset setter, which keeps the value between 0 and MaxOffset and then
 * raises Scrolled, even if nothing moved. Drag leaves its latest step in _speed; EndDrag starts
 * Glide, which spends that speed until it is small or a new drag begins.
 */
namespace Ostrovane.Engine;

/// <summary>A window on content that is larger than itself, moved by drag and wheel.</summary>
public class ScrollArea : SceneObject, IBeginDrag, IDrag, IEndDrag, IScroll
{
    private const float WheelStep = 60;
    private const float Friction = 0.93f;

    private float _speed;
    private bool _isDragging;

    public ScrollArea()
    {
        ClipsChildren = true;
        HitTarget = true;
        // With y up, (0, 1) is the top left corner, so position zero shows the beginning and a
        // vertical list moves up as it scrolls.
        Content = Add(new SceneObject { AnchorMin = (0, 1), AnchorMax = (0, 1), Pivot = (0, 1) });
    }

    public event Action? Scrolled;

    /// <summary>Holds what is scrolled; its size decides how far.</summary>
    public SceneObject Content { get; }

    public bool IsHorizontal { get; init; }

    /// <summary>How far the content is scrolled, 0 at the beginning.</summary>
    public float Offset
    {
        get => IsHorizontal ? -Content.Position.X : Content.Position.Y;
        set
        {
            var offset = Math.Clamp(value, 0, MaxOffset);
            Content.Position = IsHorizontal ? (-offset, 0) : (0, offset);
            Scrolled?.Invoke();
        }
    }

    /// <summary>
    /// Must not be negative, or Math.Clamp in Offset would throw: content of 300 in a window of 400
    /// gives 0.
    /// </summary>
    public float MaxOffset => Math.Max(0, IsHorizontal ? Content.Width - Width : Content.Height - Height);

    public void BeginDrag(PointerEvent pointer)
    {
        _isDragging = true;
        _speed = 0;
    }

    public void Drag(PointerEvent pointer)
    {
        var step = IsHorizontal ? -pointer.Delta.X : pointer.Delta.Y;
        Offset += step;
        _speed = step;
    }

    public void EndDrag(PointerEvent pointer)
    {
        _isDragging = false;
        StartRoutine(Glide());
    }

    public void Scroll(PointerEvent pointer) => Offset -= (pointer.Scroll.Y - pointer.Scroll.X) * WheelStep;

    private IEnumerable<float> Glide()
    {
        // The speed shrinks once per step: from 10 it takes 42 steps to fall below 0.5.
        for (; !_isDragging && MathF.Abs(_speed) >= 0.5f; _speed *= Friction)
        {
            Offset += _speed;
            yield return 0;
        }
    }
}
