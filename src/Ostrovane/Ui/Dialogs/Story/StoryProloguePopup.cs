/*
 * Runs the introduction to a part of a story, over a picture of its board. One of the two Create
 * methods builds the objects for three or five parts; ShowIntro fills them, moves poster and sheet
 * in after a pause, and then waits. A tap on the button starts Continue, which moves them out
 * again, fades the shade and brings the board's picture to the real board. The two methods meet in
 * the done flag: Continue sets it at the very end, and ShowIntro returns once it is set or the
 * dialog is destroyed.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>Opens a part of a story: its picture and text, before the board on which it will be played.</summary>
internal sealed class StoryProloguePopup : Component
{
    private const float Pause = 0.5f;

    private GameManager _gameManager = null!;
    /// <summary>
    /// Set by the first tap and never cleared, so the way out runs only once.
    /// </summary>
    private bool _isLeaving;
    /// <summary>
    /// Set when the picture has arrived at the board, which is what releases ShowIntro.
    /// </summary>
    private bool _done;

    internal required Image _stagePreviewImage;

    /// <summary>Darkens the board behind the texts.</summary>
    internal required SceneObject _shader;
    internal required StoryPoster _storyImage;
    internal required SceneObject _borderImage;
    internal required Sheet _sheet;
    internal required StoryText _prologueText;
    internal required StoryPartBar _storyParts;
    internal required TapeButton _continueButton;

    public static SceneObject CreateForHero() => Create(partCount: 3);

    public static SceneObject CreateForTeam() => Create(partCount: 5);

    /// <summary>
    /// The part count sets both the number of hexagons and the bar's width, 62 for each. Five parts
    /// take 310 and end at 34 + 310 = 344, well before the button at 790 - 290 = 500.
    /// </summary>
    private static SceneObject Create(int partCount)
    {
        const float width = 790, height = 586;
        var preview = new Image
        {
            Size = (BoardPicture.Size, BoardPicture.Size),
            IsOpaque = true,
            Components = [new AutoScroll(), new TransformToTarget()],
        };
        var shader = new Flattened { Stretch = true, Children = [new StoryShade { Stretch = true }], Components = [new ImageFade()] };
        // Poster and sheet start inactive, so the first pause shows just the shaded picture of the
        // board.
        var poster = new StoryPoster
        {
            Position = (-405, 3),
            Active = false,
            Components = [new CardReveal { _startEdge = CardReveal.LEFT }],
        };
        var text = new StoryText(31);
        var parts = new StoryPartBar(partCount);
        var next = new DialogButton("CONTINUE", "ArrowRightBold", 33);
        var sheet = new Sheet
        {
            IsPaper = true,
            TitleSize = 60,
            Size = (width, height),
            Position = (228, -10),
            Children =
            [
                text.At(40, 72, width - 76, height - 172),
                parts.At(34, height - 81, partCount * 62, 54),
                next.At(width - 290, height - 84, 250, 60),
            ],
        };
        var border = new SceneObject { Stretch = true, Active = false, Children = [sheet], Components = [new CardReveal()] };
        return new SceneObject
        {
            Stretch = true,
            Children = [preview, shader, poster, border],
            Components =
            [
                new Canvas(),
                new StoryProloguePopup
                {
                    _stagePreviewImage = preview,
                    _shader = shader,
                    _storyImage = poster,
                    _borderImage = border,
                    _sheet = sheet,
                    _prologueText = text,
                    _storyParts = parts,
                    _continueButton = next,
                },
            ],
        };
    }

    /// <summary>Ends when the player has gone on and the board has reached its place on the table.</summary>
    public async Task ShowIntro(GameManager gameManager, StoryModel story)
    {
        // Kept for Continue, which asks it for the board to move to.
        _gameManager = gameManager;
        _continueButton.OnClick = () => Continue().Forget();
        _stagePreviewImage.Sprite = gameManager.GetBoardManager().GetBoardSprite();
        _storyImage.Show(story);
        _sheet.Title = story.GetDisplayName();
        _sheet.Spot = Posters.LeadOf(story).Spot;
        _prologueText.Text = story.GetPrologueText();
        // Only the parts already played are listed, so the bar marks the coming one as next.
        _storyParts.Results = story.GetSuccesses();

        // An end simulated from the menu takes the dialog away.
        await Time.Wait(Pause);
        // The dialog may be gone after the pause, hence the null checks.
        _borderImage.Get<CardReveal>()?.DoMoveIn();
        _storyImage.Get<CardReveal>()?.DoMoveIn();
        // Testing for destruction as well keeps the caller from waiting forever when the dialog is
        // removed without a tap.
        await Time.Until(() => _done || IsDestroyed);
    }

    public async Task Continue()
    {
        if (_isLeaving)
            return;
        // Set before the first await, so a tap during the pause is already turned away.
        _isLeaving = true;
        _borderImage.Get<CardReveal>()!.DoMoveOut(null);
        _storyImage.Get<CardReveal>()!.DoMoveOut(null);
        await Time.Wait(Pause);
        // If the dialog was removed during the wait, there is nothing left to animate, and
        // ShowIntro ends by itself.
        if (IsDestroyed)
            return;

        // Scrolling stops first, so that it doesn't work against the move to the board's place.
        _stagePreviewImage.Get<AutoScroll>()!.SetPaused(true);
        _shader.Get<ImageFade>()!.DoFadeOut();
        // The callback runs when the move has ended. Only then does the picture go, leaving the
        // real board in its place.
        _stagePreviewImage.Get<TransformToTarget>()!.DoGradualTransformToTarget(_gameManager.GetBoardManager().Object, () =>
        {
            Object.Destroy();
            _done = true;
        });
    }

    private sealed class StoryShade : SceneObject
    {
        public override void Paint(SKCanvas canvas)
        {
            // Covers the whole stretched object from its middle; the even tint is laid first and
            // the dots over it.
            var area = new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2);
            canvas.Box(area, Inks.Ink.Faint(0.53f));
            canvas.Halftone(area, 18, Inks.Ink, direction: 90, from: 0.3f, to: 1.3f);
        }
    }
}
