/*
 * Shows the end of an arcade game as a banner over card art, with buttons to restart or exit.
 * Create builds the scene, Start connects the buttons, and ShowGameOver fills in art, outcome and
 * reason before the popup appears. Both handlers act only on the first choice and hand the next
 * step to Leave.
 */
using Ostrovane.Art;

namespace Ostrovane.Ui;

/// <summary>The result of an arcade game, over the art of a card.</summary>
internal sealed class GameOverPopup : ResultPopup
{
    internal required ResultBanner _resultText;
    internal required TapeButton _restartButton;
    internal required TapeButton _exitButton;

    public static SceneObject Create()
    {
        var art = ResultArt.Create();
        var banner = new ResultBanner();
        var restart = CreateButton("RESTART", "Restore", ButtonKind.Other, -125);
        var exit = CreateButton("EXIT", "ExitRun", ButtonKind.Main, 127);
        var border = new SceneObject { Stretch = true, Children = [banner, restart, exit], Components = [new CardReveal()] };
        return new SceneObject
        {
            Stretch = true,
            Children = [art, border],
            Components =
            [
                new Canvas(),
                new GameOverPopup
                {
                    _backgroundArtImage = art,
                    _borderImage = border,
                    _resultText = banner,
                    _restartButton = restart,
                    _exitButton = exit,
                },
            ],
        };

        // The middles at -125 and 127 with a length of 224 leave a gap of 28 between the buttons.
        static DialogButton CreateButton(string caption, string icon, ButtonKind kind, float x) =>
            new(caption, icon, 32, kind) { Size = (224, 58), Anchor = (0.5f, 0), Position = (x, 45) };
    }

    public override void Start()
    {
        _restartButton.OnClick = RestartGame;
        _exitButton.OnClick = ExitGame;
    }

    public void ShowGameOver(GameManager gameManager, bool victory)
    {
        SetResult(gameManager, victory);
        _backgroundArtImage.Sprite = PickArt();
        _resultText.IsVictory = victory;
        // Explain gets an empty text when there is no result or no reason. The banner paints no
        // tape for an empty reason.
        _resultText.Reason = Explain(gameManager.GetResult()?.Reason ?? "");
        ShowPopup();
    }

    public void RestartGame()
    {
        if (IsFirstChoice())
            Leave(_gameManager.RestartGame);
    }

    public void ExitGame()
    {
        if (IsFirstChoice())
            Leave(_gameManager.ExitGame);
    }
}
