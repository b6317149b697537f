namespace Ostrovane.Ui;

/// <summary>A card face put together from the pictures that the card supplies.</summary>
internal class CardImageComponentized : CardImage
{
    public override void ShowSide(bool front) => throw new NotImplementedException();

    public override void Reset() => throw new NotImplementedException();

    public override bool CanShowStats(CharacterModel character) => throw new NotImplementedException();

    public override SceneObject? GetEffectObject(string effect) => throw new NotImplementedException();

    public override List<string> GetEffects() => throw new NotImplementedException();
}
