namespace Ostrovane.Ui;

/// <summary>An event of the stage with the bomb shows the wires that it can cut.</summary>
internal class CardImageVurivOvarurozavo : CardImageComponentized
{
    internal required SceneObject _wireImageA;
    internal required SceneObject _wireImageB;
    internal required SceneObject _wireImageC;

    /// <summary>A single wire takes the first place. All three lie side by side, as the template has them.</summary>
    public override void Reset()
    {
        if (_cardModel is VurivOvarurozavoCard card && card.GetWires() is [var wire])
        {
            _wireImageB.LocalPosition = _wireImageC.LocalPosition = _wireImageA.LocalPosition;
            _wireImageA.Active = wire == VurivOvarurozavoCard.Wire.A;
            _wireImageB.Active = wire == VurivOvarurozavoCard.Wire.B;
            _wireImageC.Active = wire == VurivOvarurozavoCard.Wire.C;
        }
        base.Reset();
    }
}
