/*
 * Switches one round button between pausing and resuming the resolution of a card. The caller
 * reveals it through the pause or play variant, and a tap then tells the GameManager to pause or
 * resume and picks the next face. The object starts inactive, so nothing shows until one of the
 * two variants is asked for.
 */
namespace Ostrovane.Ui;

/// <summary>Pauses a card that resolves, and lets it go on.</summary>
internal class ButtonPausePlay : Component
{
    private const float Margin = 50;

    /// <summary>
    /// What the next tap does, not the present state: true while the pause icon shows.
    /// </summary>
    private bool _isPauseOption;

    public static SceneObject Create() => new IconButton("Pause")
    {
        Size = (46, 46),
        IsRound = true,
        Active = false,
        Components = [new Canvas(), new Clickable { _sound = SoundManager.UIAudio.Click }, new ButtonPausePlay()],
    };

    public override void Wake() => Object.Get<Clickable>()!.SetOnClick(OptionClicked);

    public void UpdateLayout(bool anchorLeft) => Object.ToCorner(anchorLeft, Margin);

    public void ShowPauseButton() => Show(isPause: true);

    public void ShowPlayButton() => Show(isPause: false);

    public void HideButton() => Object.Active = false;

    public void OptionClicked()
    {
        var gameManager = GameManager.Find();
        if (_isPauseOption)
        {
            gameManager.PauseResolution();
            ShowPlayButton();
        }
        else
        {
            gameManager.UnPauseResolution();
            // Asked only after resuming: the button stays, as pause, while a card is still being
            // resolved or the turn is GameOver; otherwise it disappears.
            if (gameManager.GetCardBeingResolved() != null || gameManager.GetTurn() == GameManager.Turn.GameOver)
                ShowPauseButton();
            else
                HideButton();
        }
    }

    private void Show(bool isPause)
    {
        _isPauseOption = isPause;
        ((IconButton)Object).Icon = isPause ? "Pause" : "Play";
        Object.Active = true;
    }
}
