/*
 * Carries positions and sizes as an unchangeable pair of floats with arithmetic on each
 * coordinate. Implicit conversions let a plain tuple such as (0, 1) stand where a Vector is
 * expected, and let values pass to and from System.Numerics without a cast.
 */
using System.Numerics;

namespace Ostrovane.Engine;

/// <summary>A point or an extent in canvas units, y up.</summary>
public readonly record struct Vector(float X, float Y)
{
    public static readonly Vector Zero = new(0, 0);
    public static readonly Vector One = new(1, 1);
    public static readonly Vector Center = new(0.5f, 0.5f);

    public float Length => MathF.Sqrt(X * X + Y * Y);

    public static implicit operator Vector((float X, float Y) pair) => new(pair.X, pair.Y);
    public static implicit operator Vector2(Vector vector) => new(vector.X, vector.Y);
    public static implicit operator Vector(Vector2 vector) => new(vector.X, vector.Y);

    public static Vector operator +(Vector a, Vector b) => new(a.X + b.X, a.Y + b.Y);
    public static Vector operator -(Vector a, Vector b) => new(a.X - b.X, a.Y - b.Y);
    public static Vector operator -(Vector a) => new(-a.X, -a.Y);
    public static Vector operator *(Vector a, float factor) => new(a.X * factor, a.Y * factor);
    /// <summary>
    /// Multiplies coordinate by coordinate and is no dot product: (2, 3) * (4, 5) is (8, 15).
    /// </summary>
    public static Vector operator *(Vector a, Vector b) => new(a.X * b.X, a.Y * b.Y);
    public static Vector operator /(Vector a, float divisor) => new(a.X / divisor, a.Y / divisor);

    public static Vector Uniform(float value) => new(value, value);
    /// <summary>
    /// t is not clamped: 1.5 runs past the target by half the distance.
    /// </summary>
    public static Vector Lerp(Vector from, Vector to, float t) => from + (to - from) * t;
}
