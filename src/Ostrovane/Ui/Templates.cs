namespace Ostrovane.Ui;

/// <summary>Every template by its resource path.</summary>
internal static class Templates
{
    /// <summary>Makes all templates loadable on the current host.</summary>
    public static void Register()
    {
        CardTemplates.Register();
        RuleIconTemplates.Register();
    }
}
