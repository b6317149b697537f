namespace Ostrovane.Ui;

/// <summary>Every template by its resource path.</summary>
internal static class Templates
{
    /// <summary>Makes every template of the game loadable by its resource path.</summary>
    public static void Register() => throw new NotImplementedException();
}
