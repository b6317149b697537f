namespace Ostrovane.Ui;

/// <summary>Builds the objects that live as long as the program.</summary>
internal static class GameScene
{
    public static void Build(SceneObject scene) => throw new NotImplementedException();
}
