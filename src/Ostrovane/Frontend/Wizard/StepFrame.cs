using Ostrovane.Art;
using Ostrovane.Ui;
using SkiaSharp;

namespace Ostrovane.Frontend;

/// <summary>What the steps to a new game share: a heading across the top, the way back at the left foot, the way on at the right.</summary>
internal sealed class StepFrame : SceneObject
{
    private const float FootMargin = 20;
    private const float ButtonHeight = 56;

    private readonly string _note;
    private string _title;
    private string _instructions = "";

    public StepFrame(string title, string note = "")
    {
        _title = title;
        _note = note;
        Stretch = true;
        BackButton = AddButton(new TapeButton("BACK", "ArrowLeftBold") { Kind = ButtonKind.Other, CaptionSize = 29 }, 34, 150);
        ContinueButton = AddButton(new TapeButton("CONTINUE", "ArrowRightBold") { CaptionSize = 33 }, -28, 250);
    }

    public TapeButton BackButton { get; }

    public TapeButton ContinueButton { get; }

    /// <summary>For a step that serves several purposes.</summary>
    public void ShowHeading(string title, string instructions)
    {
        (_title, _instructions) = (title, instructions);
        Redraw();
    }

    /// <summary>Puts a button on the foot, so far from the left edge or, if negative, from the right one.</summary>
    public T AddButton<T>(T button, float margin, float width) where T : Button
    {
        var side = margin < 0 ? 1 : 0;
        button.AnchorMin = button.AnchorMax = (side, 0);
        button.Size = (width, ButtonHeight);
        button.Position = (margin + (side == 0 ? width / 2 : -width / 2), FootMargin + ButtonHeight / 2);
        button.Add(new ButtonSound());
        return Add(button);
    }

    public override void Paint(SKCanvas canvas)
    {
        const float titleSize = 50;
        float left = -Width / 2, right = Width / 2, top = -Height / 2;
        var lettering = Lettering.Title(titleSize);
        canvas.Polygon(Inks.Ink, (left, top), (right, top), (right, top + 64), (left, top + 90));
        left += GameManager.Find().GetButtonMainMenu().RoomAtLeft;
        canvas.Text(_title, left + 34, top + 44, lettering, Inks.Bone);
        var beside = left + 62 + lettering.Measure(_title);
        canvas.Text(_note, beside, top + 51, Lettering.Title(24, spacing: 1), Inks.Gold);
        canvas.Text(_instructions, beside, top + 49, Lettering.Question(26), Inks.Gold);
    }
}

/// <summary>The choice that leaves the choice to chance; it tells how often it was taken.</summary>
internal sealed class RandomSlot : TapeButton
{
    public RandomSlot() : base("RANDOM", "DiceMultiple") => Overflow = 20;

    public string Count { get; set => Restyle(ref field, value); } = "";

    public bool IsChosen { get; set => Restyle(ref field, value); }

    public override void Paint(SKCanvas canvas)
    {
        var box = new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2);
        using var tape = Shapes.Tape(box);
        canvas.Line(tape, Inks.Ink, IsChosen ? 15 : 7);
        if (IsChosen)
            canvas.Line(tape, Inks.Gold, 9);
        canvas.Fill(tape, State == ButtonState.Hovered ? Inks.Grey.Mix(SKColors.White, 0.2f) : Inks.Grey);
        canvas.Icon(Icon!, box.Left + 36, 0, 40, Inks.Bone);
        canvas.Text(Caption, box.Left + 64, 0, Lettering.Title(28), Inks.Bone);
        canvas.Text(Count, box.Right - 22, 0, Lettering.Number(34), Inks.Gold, SKTextAlign.Center);
    }
}
