/*
 * Defines the calls through which other code shows, flips, highlights and moves one card.
 * Subclasses supply the face by overriding the virtual methods. Drawing a side and looking up
 * effects have harmless defaults here, while the other members throw NotImplementedException.
 */
namespace Ostrovane.Ui;

/// <summary>The view of one card.</summary>
internal class CardImage : Component
{
    /// <summary>
    /// Draws nothing by default; CardImageComponentized overrides it.
    /// </summary>
    public virtual void ShowSide(bool front) { }

    public virtual void Reset() => throw new NotImplementedException();

    public virtual bool CanShowStats(CharacterModel character) => throw new NotImplementedException();

    /// <summary>
    /// Null means that the face has no place for the effect. A button panel that aligns by effect
    /// then puts the button into its stack.
    /// </summary>
    public virtual SceneObject? GetEffectObject(string effect) => null;

    /// <summary>
    /// A new empty list at each call, so a caller may remove names from it without touching the
    /// card.
    /// </summary>
    public virtual List<string> GetEffects() => [];

    public void SetCardModel(GameManager gameManager, CardModel cardModel) => throw new NotImplementedException();

    public void SetCardModel(GameManager gameManager, CardModel cardModel, bool isShowRuleText) => throw new NotImplementedException();

    public CardModel GetCardModel() => throw new NotImplementedException();

    public GameManager GetGameManager() => throw new NotImplementedException();

    public bool IsFaceDown() => throw new NotImplementedException();

    public bool IsShowRuleText() => throw new NotImplementedException();

    /// <summary>
    /// The callback is optional here, whereas the reveal and move methods below require the
    /// argument but accept null.
    /// </summary>
    public void FlipCard(bool immediate, Action? callback = null) => throw new NotImplementedException();

    public void DoReveal(Action? callback) => throw new NotImplementedException();

    public void DoMoveIn(Action? callback) => throw new NotImplementedException();

    public void DoMoveOffScreen(Action? callback) => throw new NotImplementedException();

    public void SuppressHighlight(bool suppress) => throw new NotImplementedException();

    public void SetHighlight(bool highlight) => throw new NotImplementedException();

    public bool IsHighlight() => throw new NotImplementedException();

    public void SetShowRuleText(bool show) => throw new NotImplementedException();

    public void SetAttachClickable(bool clickable) => throw new NotImplementedException();

    public void AttachmentClicked(int index) => throw new NotImplementedException();

    public void DoTargetTransform(bool isGlobal) => throw new NotImplementedException();

    public void DoGradualTransformToTarget(float time, bool isGlobal, Action? callback) => throw new NotImplementedException();

    public void DoGradualTransformFromTarget(float time, bool isGlobal, Action? callback) => throw new NotImplementedException();
}
