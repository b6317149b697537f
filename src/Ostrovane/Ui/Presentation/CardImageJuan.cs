/*
 * Specialises the componentized card face by overriding Reset, which throws
 * NotImplementedException.
 */
namespace Ostrovane.Ui;

internal class CardImageJuan : CardImageComponentized
{
    public override void Reset() => throw new NotImplementedException();
}
