namespace Ostrovane.Ui;

/// <summary>The gunman's main card shows the shells in his shotgun.</summary>
internal class CardImageJuan : CardImageComponentized
{
    internal required SceneObject _shotgunAmmo1;
    internal required SceneObject _shotgunAmmo2;

    public override void Reset()
    {
        _shotgunAmmo1.Active = _cardModel.GetGenericCounter() > 0;
        _shotgunAmmo2.Active = _cardModel.GetGenericCounter() > 1;
        base.Reset();
    }
}
