/*
 * Specialises the componentized card face by overriding Reset, which throws
 * NotImplementedException.
 */
namespace Ostrovane.Ui;

internal class CardImageVurivOvarurozavo : CardImageComponentized
{
    public override void Reset() => throw new NotImplementedException();
}
