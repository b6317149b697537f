namespace Ostrovane.Board;

partial class BoardToken
{
    public void Reset() => throw new NotImplementedException();
    public void SetHighlighted(bool highlight) => throw new NotImplementedException();
    public void SetTargeted(bool target) => throw new NotImplementedException();
    public void UpdateCoveredMiniTokens() => throw new NotImplementedException();
    public void UpdateCoveredMiniTokens(Hex? hex) => throw new NotImplementedException();
    public void UpdateAttachedMiniTokens() => throw new NotImplementedException();
    public void ShowWounds(int wounds) => throw new NotImplementedException();
    public void ShowDefense(int defense) => throw new NotImplementedException();
    public void ShowCurrentHealth() => throw new NotImplementedException();
    public void ShowCurrentDefense() => throw new NotImplementedException();
    public void ShowCurrentPower() => throw new NotImplementedException();
    public void ChargeUp() => throw new NotImplementedException();
    public void DoDeferrableFX(SoundManager.Effect sfx, VFXManager.Effect vfx) => throw new NotImplementedException();
    public void BlinkToRemove() => throw new NotImplementedException();
    public void ShowDeferredStatChanges() => throw new NotImplementedException();
}
