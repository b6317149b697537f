namespace Ostrovane.Ui;

/// <summary>An event of the stage with the bomb shows the wires that it can cut.</summary>
internal class CardImageVurivOvarurozavo : CardImageComponentized
{
    internal required SceneObject _wireImageA;
    internal required SceneObject _wireImageB;
    internal required SceneObject _wireImageC;
}
