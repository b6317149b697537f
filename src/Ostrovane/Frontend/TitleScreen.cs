namespace Ostrovane.Frontend;

/// <summary>The first screen: modes of play, and the steps that lead to a new game.</summary>
internal sealed class TitleScreen : Component
{
    /// <summary>Forgets the choices of the last visit, shows the first step and starts the theme.</summary>
    public void ShowTitleScreen() => throw new NotImplementedException();

    public void ShowOptionsMenu() => throw new NotImplementedException();
}
