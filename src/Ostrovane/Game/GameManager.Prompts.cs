/*
 * Declares how scene objects and popups are created, and how resolution is paused and resumed
 * around them.
 */
namespace Ostrovane.Game;

partial class GameManager
{
    public SceneObject CreateObject(SceneObject parent, SceneObject template) => throw new NotImplementedException();
    /// <summary>
    /// WizardStep.CreateBox passes a template path and takes the wanted component from the returned
    /// object without a null check, so the template must carry it.
    /// </summary>
    public SceneObject CreateObject(SceneObject parent, string templatePath) => throw new NotImplementedException();
    public SceneObject CreateForegroundObject(string templatePath) => throw new NotImplementedException();
    public SceneObject CreateUICanvasObject(string templatePath) => throw new NotImplementedException();
    public CardPopup? CreateZoomCardPopup(SceneObject parent) => throw new NotImplementedException();
    public QuestionPopup? CreateQuestionPopup(SceneObject parent) => throw new NotImplementedException();
    public string GetCardsCustomActionPopupPrefab() => _cardsCustomActionPopupPrefab;
    /// <summary>
    /// Has its counterpart in UnPauseResolution and returns no scope, so the caller must pair the
    /// two itself.
    /// </summary>
    public void PauseResolution() => throw new NotImplementedException();
    public void UnPauseResolution() => throw new NotImplementedException();
    public Task CloseCardPopups() => throw new NotImplementedException();
}
