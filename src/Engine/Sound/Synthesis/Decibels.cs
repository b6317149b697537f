/*
 * Converts decibels to amplitude factors and powers to decibels.
 */
namespace Ostrovane.Engine;

internal static class Decibels
{
    public static float ToFactor(float decibels) => MathF.Pow(10, decibels / 20);

    /// <summary>
    /// The tiny addend makes zero power -200, not minus infinity.
    /// </summary>
    public static float FromPower(double power) => 10 * MathF.Log10((float)power + 1e-20f);
}
