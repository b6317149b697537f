namespace Ostrovane.Model;

internal sealed partial class Attack
{
    /// <summary>Applies the attack to one figure: redirects, modifiers, defense, wounds, then the hit.</summary>
    public Task ApplyDamage(GameManager gameManager, CharacterModel character, bool skipVFXDelay = false) =>
        throw new NotImplementedException();
}
