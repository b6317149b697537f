using Ostrovane.Art;

namespace Ostrovane.Ui;

/// <summary>The game's button as dialogs and screens have it: with its click.</summary>
internal sealed class DialogButton : TapeButton
{
    public DialogButton(string caption, string? icon, float captionSize, ButtonKind kind = ButtonKind.Main) : base(caption, icon)
    {
        CaptionSize = captionSize;
        Kind = kind;
        Add(new ButtonSound());
    }
}
