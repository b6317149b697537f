/*
 * Asks on a sheet with two buttons whether the player wants the guided fight. Create builds the
 * sheet and gives both buttons to the component, and Start connects them to their handlers. Both
 * answers go through the title screen: SKIP first stores the choice in the settings and then shows
 * the title again, FIGHT starts the tutorial.
 */
using Ostrovane.Art;
using Ostrovane.Ui;
using SkiaSharp;

namespace Ostrovane.Frontend;

/// <summary>The offer of a first, guided fight.</summary>
internal sealed class TutorialStep : Component
{
    private const string Offer =
        "HANZO teaches you one fight from the first step to the last blow.\n\nIt takes about half an hour. You can leave at any time.";

    /// <summary>
    /// Create leaves this unset, so whoever shows the step must assign it before a button can be
    /// clicked.
    /// </summary>
    internal TitleScreen _titleScreen = null!;
    internal required TapeButton _skipButton;
    internal required TapeButton _fightButton;

    public static SceneObject Create()
    {
        // The teacher and the buttons are measured from height: the bust's box is 410 - 152 = 258
        // high and the buttons stand at 410 - 88 = 322. The text keeps its fixed 220, so check it
        // when height changes.
        const float width = 560, height = 410;
        var hanzo = Cast.Find("HANZO");
        var skip = new TapeButton("SKIP", "SkipNext") { Kind = ButtonKind.Other, CaptionSize = 34, Components = [new ButtonSound()] };
        var fight = new TapeButton("FIGHT", "BoxingGlove") { CaptionSize = 40, Components = [new ButtonSound()] };
        return new SceneObject
        {
            Size = Scene.DesignSize,
            Children =
            [
                new Sheet("FIRST FIGHT?")
                {
                    Spot = hanzo.Spot,
                    TitleSize = 44,
                    Children =
                    [
                        new Teacher(hanzo).At(4, 40, 230, height - 152),
                        new Label(Offer)
                        {
                            FontSize = 24, Color = Inks.Bone, Align = SKTextAlign.Left, VerticalAlign = 0, Wrap = true, LineHeight = 1.32f,
                        }.At(246, 62, 284, 220),
                        fight.At(36, height - 88, 264, 62),

                        // Clear of the title's buttons, so that a double click does not land on EXIT.
                        skip.At(328, height - 88, 196, 62),
                    ],
                }.At(40, 268, width, height),
            ],
            Components = [new TutorialStep { _skipButton = skip, _fightButton = fight }],
        };
    }

    public override void Start()
    {
        _skipButton.OnClick = GoBack;
        _fightButton.OnClick = StartTutorial;
    }

    /// <summary>The offer is not made again.</summary>
    public void GoBack()
    {
        SettingsModel.GetInstance().SetSkipTutorial(true, true);
        _titleScreen.ShowTitleScreen();
    }

    public void StartTutorial() => _titleScreen.StartTutorial();

    /// <summary>The bust of the teacher before a disc, standing on a line above the buttons.</summary>
    private sealed class Teacher(Character who) : SceneObject
    {
        public override void Paint(SKCanvas canvas)
        {
            canvas.Save();
            // Coordinates count from the centre of the box. The clip cuts the portrait at the
            // sides and the bottom edge but leaves 40 free above, so the picture may rise over its
            // box.
            canvas.ClipRect(new(-Width / 2, -Height / 2 - 40, Width / 2, Height / 2));
            canvas.Disc(-3, 1, 96, who.Spot);
            Portrait.Paint(canvas, who, -Width / 2 + 8, -Height / 2 + 20, 212);
            canvas.Restore();
            // Drawn after Restore, because the line is 504 wide under a box of only 230 and lies
            // just below its edge, where the clip would swallow it.
            canvas.Box(SKRect.Create(-Width / 2 + 24, Height / 2, 504, 3), Inks.Line);
        }
    }
}
