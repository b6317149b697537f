namespace Ostrovane.Engine;

/// <summary>A window on content that is larger than itself, moved by drag and wheel.</summary>
public class ScrollArea : SceneObject, IBeginDrag, IDrag, IEndDrag, IScroll
{
    private const float WheelStep = 60;

    /// <summary>Only the last moment of a drag counts for how fast the content glides on, in seconds.</summary>
    private const float DragMemory = 0.05f;
    private const float GlideTime = 0.23f;
    private const float SlowestGlide = 30;

    /// <summary>In units a second, as of the last drag.</summary>
    private float _speed;
    private double _lastDrag;
    private bool _isDragging;

    public ScrollArea()
    {
        ClipsChildren = true;
        HitTarget = true;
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
        _speed = SpeedNow() + step / DragMemory;
        _lastDrag = Time.Now;
    }

    public void EndDrag(PointerEvent pointer)
    {
        _isDragging = false;
        _speed = SpeedNow();
        StartRoutine(Glide());
    }

    public void Scroll(PointerEvent pointer) => Offset -= (pointer.Scroll.Y - pointer.Scroll.X) * WheelStep;

    private float SpeedNow() => _speed * MathF.Exp((float)(_lastDrag - Time.Now) / DragMemory);

    private IEnumerable<float> Glide()
    {
        while (!_isDragging && MathF.Abs(_speed) > SlowestGlide)
        {
            var last = Time.Now;
            yield return 0;
            var seconds = (float)(Time.Now - last);
            Offset += _speed * seconds;
            _speed *= MathF.Exp(-seconds / GlideTime);
        }
    }
}
