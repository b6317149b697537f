namespace Ostrovane.Ui;

/// <summary>What the dialogs that spread cards over the whole screen have in common.</summary>
internal static class CardListTemplate
{
    public static Shade CreateShade() => new(Shade.CardList)
    {
        Size = Shade.Everything,
        Active = false,
        Components = [new ImageFade(), new Clickable { _isClosing = true }],
    };

    /// <summary>The cards stand below the instructions, if there are any.</summary>
    public static SceneObject Create(Component dialog, Shade shade, InstructionStrip? instructions = null, float largestScale = 1)
    {
        var room = instructions == null ? 0 : InstructionStrip.Room;
        return new SceneObject
        {
            Name = dialog.GetType().Name,
            Stretch = true,
            Size = (0, -room),
            Position = (0, -room / 2),
            Children = instructions == null ? [shade] : [shade, instructions],
            Components = [new Canvas(), new CardSpreadLayout { _largestScale = largestScale }, dialog],
        };
    }
}
