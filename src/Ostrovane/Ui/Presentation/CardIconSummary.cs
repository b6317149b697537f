/*
 * Ties rule icons to effects by name, with the front or back of the card chosen by a flag on each
 * call. No side is remembered between calls, and each method throws NotImplementedException.
 */
namespace Ostrovane.Ui;

/// <summary>The strip of rule icons on a card face.</summary>
internal class CardIconSummary : Component
{
    public void SetCardModel(CardModel card, bool front) => throw new NotImplementedException();

    public void Reset(bool front) => throw new NotImplementedException();

    public SceneObject? GetEffectObject(string effect, bool front) => throw new NotImplementedException();

    public List<string> GetEffects(bool front) => throw new NotImplementedException();

    public float GetRuleIconsHeight(bool front) => throw new NotImplementedException();
}
