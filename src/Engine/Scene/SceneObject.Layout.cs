using System.Numerics;
using SkiaSharp;

namespace Ostrovane.Engine;

public partial class SceneObject
{
    [ThreadStatic]
    private static int _revision;

    private Vector _position;
    private Vector _scale = Vector.One;
    private Vector _size;
    private Vector _anchorMin = Vector.Center;
    private Vector _anchorMax = Vector.Center;
    private Vector _pivot = Vector.Center;
    private float _rotation;
    private float _yaw;

    /// <summary>Grows with every change that can be seen.</summary>
    internal static int Revision => _revision;

    /// <summary>The revision of the last change to anything below the object.</summary>
    internal int RevisionBelow { get; private set; }

    /// <summary>Grows when the object's own look changes.</summary>
    internal int Look { get; private protected set; }

    /// <summary>Where the pivot is, seen from the anchor in the parent's rectangle.</summary>
    public Vector Position { get => _position; set => Set(ref _position, value); }

    public Vector Scale { get => _scale; set => Set(ref _scale, value); }

    /// <summary>Degrees, counter-clockwise.</summary>
    public float Rotation { get => _rotation; set => Set(ref _rotation, value); }

    /// <summary>Degrees about the vertical axis: at 90 the object is edge-on.</summary>
    public float Yaw { get => _yaw; set => Set(ref _yaw, value); }

    /// <summary>The object's extent; between separated anchors, what it is larger than they are apart.</summary>
    public Vector Size { get => _size; set => Set(ref _size, value); }

    public Vector AnchorMin { get => _anchorMin; set => Set(ref _anchorMin, value); }

    public Vector AnchorMax { get => _anchorMax; set => Set(ref _anchorMax, value); }

    public Vector Anchor { init => _anchorMin = _anchorMax = value; }

    public Vector Pivot { get => _pivot; set => Set(ref _pivot, value); }

    /// <summary>Fills the parent's rectangle.</summary>
    public bool Stretch
    {
        init
        {
            if (value)
                (_anchorMin, _anchorMax) = (Vector.Zero, Vector.One);
        }
    }

    public float Width => _anchorMin.X == _anchorMax.X ? _size.X : _size.X + (_anchorMax.X - _anchorMin.X) * (Parent?.Width ?? 0);

    public float Height => _anchorMin.Y == _anchorMax.Y ? _size.Y : _size.Y + (_anchorMax.Y - _anchorMin.Y) * (Parent?.Height ?? 0);

    /// <summary>Where the pivot is, seen from the parent's pivot.</summary>
    public Vector LocalPosition
    {
        get => _position + AnchorPoint;
        set => Position = value - AnchorPoint;
    }

    public Vector WorldPosition
    {
        get => Vector2.Transform(Vector2.Zero, WorldMatrix);
        set
        {
            if (Parent == null)
                Position = value;
            else
                LocalPosition = Parent.ToLocal(value);
        }
    }

    /// <summary>The rectangle around the pivot, y up.</summary>
    public SKRect LocalRect
    {
        get
        {
            float width = Width, height = Height;
            return new SKRect(-_pivot.X * width, -_pivot.Y * height, (1 - _pivot.X) * width, (1 - _pivot.Y) * height);
        }
    }

    public Matrix3x2 WorldMatrix => Parent == null ? LocalMatrix : LocalMatrix * Parent.WorldMatrix;

    internal Matrix3x2 LocalMatrix
    {
        get
        {
            var anchor = AnchorPoint;
            var scaleX = _yaw == 0 ? _scale.X : _scale.X * MathF.Cos(_yaw * MathF.PI / 180);
            var matrix = Matrix3x2.CreateScale(scaleX, _scale.Y);
            if (_rotation != 0)
                matrix *= Matrix3x2.CreateRotation(_rotation * MathF.PI / 180);
            (matrix.M31, matrix.M32) = (_position.X + anchor.X, _position.Y + anchor.Y);
            return matrix;
        }
    }

    private Vector AnchorPoint
    {
        get
        {
            if (Parent == null)
                return Vector.Zero;
            var x = _anchorMin.X + (_anchorMax.X - _anchorMin.X) * _pivot.X - Parent._pivot.X;
            var y = _anchorMin.Y + (_anchorMax.Y - _anchorMin.Y) * _pivot.Y - Parent._pivot.Y;
            return new Vector(x == 0 ? 0 : x * Parent.Width, y == 0 ? 0 : y * Parent.Height);
        }
    }

    public Vector ToWorld(Vector local) => Vector2.Transform(local, WorldMatrix);

    public Vector ToLocal(Vector world) =>
        Matrix3x2.Invert(WorldMatrix, out var inverse) ? Vector2.Transform(world, inverse) : Vector.Zero;

    /// <summary>Paints the object again: call it when its look has changed.</summary>
    public void Redraw()
    {
        Look++;
        MarkChanged();
    }

    /// <summary>Sets something that the look depends on; false when it was so already.</summary>
    protected bool Restyle<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return false;
        field = value;
        Redraw();
        return true;
    }

    internal void MarkChanged()
    {
        var revision = ++_revision;
        for (var above = Parent; above != null; above = above.Parent)
            above.RevisionBelow = revision;
    }

    private void Set<T>(ref T field, T value) where T : struct, IEquatable<T>
    {
        if (field.Equals(value))
            return;
        field = value;
        MarkChanged();
    }
}
