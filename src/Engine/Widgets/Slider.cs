namespace Ostrovane.Engine;

/// <summary>A value between two limits. Setting it from code does not call back.</summary>
public class Slider : SceneObject, IPointerDown, IBeginDrag, IDrag
{
    public Slider() => HitTarget = true;

    public event Action<float>? Changed;

    public float Min { get; init; }

    public float Max { get; init; } = 1;

    public bool IsWhole { get; init; }

    public float Value { get; set => Restyle(ref field, Math.Clamp(IsWhole ? MathF.Round(value) : value, Min, Max)); }

    /// <summary>The knob's middle goes from half of this to as much before the end.</summary>
    protected virtual float KnobWidth => 0;

    /// <summary>Where the value lies between the limits, 0 to 1.</summary>
    public float Share => Max > Min ? (Value - Min) / (Max - Min) : 0;

    public void PointerDown(PointerEvent pointer) => Follow(pointer);

    public void BeginDrag(PointerEvent pointer) => Follow(pointer);

    public void Drag(PointerEvent pointer) => Follow(pointer);

    private void Follow(PointerEvent pointer)
    {
        var before = Value;
        var way = ToLocal(pointer.Position).X + Pivot.X * Width - KnobWidth / 2;
        Value = Min + (Max - Min) * Math.Clamp(way / (Width - KnobWidth), 0, 1);
        if (Value != before)
            Changed?.Invoke(Value);
    }
}
