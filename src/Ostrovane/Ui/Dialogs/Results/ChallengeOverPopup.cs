/*
 * Reports whether a part of a challenge was won and offers the ways on from there. Create builds
 * the sheet with the buttons for every outcome, and Start connects them. ShowPopup records the
 * result, moves the challenge on after a win and only then picks the texts and buttons, because
 * they depend on whether parts are still open. Each button's handler asks IsFirstChoice before it
 * acts, so a further tap does not start a second way out.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>The result of a challenge's part. Once all parts are won, the art of a card celebrates it.</summary>
internal sealed class ChallengeOverPopup : ResultPopup
{
    internal required Shade _shader;
    internal required Sheet _sheet;
    internal required Label _reasonText;
    internal required Image _reasonVictoryImage;
    internal required Image _reasonDefeatImage;
    internal required ChallengeIndicatorBar _indicatorBar;
    internal required TapeButton _restartButton;
    internal required TapeButton _nextButton;
    internal required TapeButton _exitButton;

    public static SceneObject Create()
    {
        const float width = 780, height = 390;
        var shader = new Shade { Components = [new ImageFade()] };
        var art = ResultArt.Create();
        // Both bursts share one place, since ShowPopup activates just one of them.
        var won = new Image("Sprites/Results/BurstWon").At(50, 74, 136, 136);
        var failed = new Image("Sprites/Results/BurstFailed").At(50, 74, 136, 136);
        var reason = new Label { FontSize = 36, Weight = 800, FontWidth = 80, Color = Inks.Bone, Align = SKTextAlign.Left, Wrap = true };
        var parts = ChallengeIndicatorBar.Create(size: 52);
        // RETRY and NEXT PART lie on the same spot and are not active together. With EXIT from
        // -286 to -66 and the other from -10 to 286, the pair is centred on the sheet.
        var exit = CreateButton("EXIT", "ExitRun", ButtonKind.Other, -176, 220, 32);
        var retry = CreateButton("RETRY", "Restore", ButtonKind.Main, 138, 296, 35);
        var next = CreateButton("NEXT PART", "ArrowRightBold", ButtonKind.Main, 138, 296, 35);
        var sheet = new Sheet
        {
            TitleSize = 54,
            Size = (width, height),
            Position = (0, -6),
            Children =
            [
                won, failed, reason.At(206, 87, width - 250, 110),
                new SceneObject { Position = (0, -51), Components = [parts] },
                exit, retry, next,
            ],
        };
        var border = new SceneObject { Stretch = true, Children = [sheet], Components = [new CardReveal()] };
        return new SceneObject
        {
            Stretch = true,
            Children = [shader, art, border],
            Components =
            [
                new Canvas(),
                new ChallengeOverPopup
                {
                    _shader = shader,
                    _backgroundArtImage = art,
                    _borderImage = border,
                    _sheet = sheet,
                    _reasonText = reason,
                    _reasonVictoryImage = won,
                    _reasonDefeatImage = failed,
                    _indicatorBar = parts,
                    _restartButton = retry,
                    _nextButton = next,
                    _exitButton = exit,
                },
            ],
        };

        static DialogButton CreateButton(string caption, string icon, ButtonKind kind, float x, float length, float size) =>
            new(caption, icon, size, kind) { Size = (length, 60), Anchor = (0.5f, 0), Position = (x, 56) };
    }

    public override void Start()
    {
        _restartButton.OnClick = Restart;
        _nextButton.OnClick = GoToNextPart;
        _exitButton.OnClick = ExitGame;
    }

    public void ShowPopup(GameManager gameManager, bool victory, string reason)
    {
        SetResult(gameManager, victory);
        var challenges = gameManager.GetChallengesManager();
        if (victory)
            challenges.CompleteChallengePart();
        // Has to be asked after CompleteChallengePart, so that the part just won is counted. A
        // lost part does not count as complete, even when IsComplete would be true in a replay.
        var isComplete = victory && challenges.IsComplete();

        _sheet.Title = challenges.GetDisplayName();
        _sheet.Spot = victory ? Inks.Success : Inks.Danger;
        _reasonText.Text = reason;
        _reasonVictoryImage.Active = victory;
        _reasonDefeatImage.Active = !victory;
        // A loss offers RETRY and EXIT, a win with parts still open NEXT PART and EXIT, and the
        // last win EXIT alone, which Celebrate turns into COMPLETE.
        _restartButton.Active = !victory;
        _nextButton.Active = victory && !isComplete;
        if (isComplete)
            Celebrate();

        // The mark of a miss goes on the first open part, which a replay has not touched.
        if (victory || challenges.IsReplay())
            _indicatorBar.LayoutIndicators();
        else
            _indicatorBar.SetLastFailed();
        _shader.Get<ImageFade>()!.DoFadeIn();
        ShowPopup();
    }

    /// <summary>
    /// Does not go through Leave as the other two choices do: the game restarts within this call
    /// and the popup is destroyed right after.
    /// </summary>
    public void Restart()
    {
        if (!IsFirstChoice())
            return;
        _gameManager.RestartGame();
        Object.Destroy();
    }

    public void GoToNextPart()
    {
        // ShowPopup has already marked the part as won, so starting the current challenge again
        // leads on. The task is not awaited here; Forget lets it run on its own.
        var challenges = _gameManager.GetChallengesManager();
        if (IsFirstChoice())
            Leave(() => challenges.StartChallenge(challenges.GetCurrentChallenge()).Forget());
    }

    /// <summary>
    /// Also serves the COMPLETE button. Both steps share one callback, so the challenge step of the
    /// title screen is opened after the game has been left.
    /// </summary>
    public void ExitGame()
    {
        if (IsFirstChoice())
            Leave(() =>
            {
                _gameManager.ExitGame();
                _gameManager.GetTitleScreen().ShowChallengeStep();
            });
    }

    /// <summary>The sheet stands below the art, and only one way leads on.</summary>
    private void Celebrate()
    {
        _backgroundArtImage.Sprite = PickArt();
        _sheet.AnchorMin = _sheet.AnchorMax = (0.5f, 0);
        // Now counted from the foot of the screen: 390 / 2 + 26 = 221 puts the lower edge 26 above
        // it.
        _sheet.Position = (0, _sheet.Height / 2 + 26);
        _exitButton.Caption = "COMPLETE";
        _exitButton.Icon = "CheckBold";
        _exitButton.Kind = ButtonKind.Main;
        // The other two buttons are inactive after the last win, so this one moves to the middle
        // and keeps its height.
        _exitButton.Position = (0, _exitButton.Position.Y);
    }
}
