/*
 * Stacks the mode buttons in one column on the left, centred on a fixed height whatever their
 * number. The property initializers create the buttons before the constructor's body runs, which
 * then sizes and places those on offer by their Kind.
 */
using Ostrovane.Art;
using Ostrovane.Ui;

namespace Ostrovane.Frontend;

/// <summary>The modes of play, at their places on the poster.</summary>
internal sealed class TitleMenu : SceneObject
{
    private const float Left = 58;
    private const float Middle = 461;

    public TitleMenu()
    {
        Size = Scene.DesignSize;
        List<TapeButton> offered = [StoryModeButton, ArcadeModeButton, QuickStartButton, ChallengeButton, StoreButton, ExitButton];
        if (!StoreStep.HasLinks)
            offered.Remove(StoreButton);
        // The store has left the list by now if it has no links, so the column closes up around
        // Middle: six buttons take 3 * 87 + 3 * 63 = 450 and start at 236, five take 387 and start
        // at 267.5.
        var top = Middle - offered.Sum(HeightOf) / 2;
        foreach (var button in offered)
        {
            var isMain = button.Kind == ButtonKind.Main;
            button.Add(new ButtonSound());
            Add(button).At(Left, top, isMain ? 330 : 250, isMain ? 74 : 52);
            top += HeightOf(button);
        }

        // Button and gap together: 74 + 13 or 52 + 11.
        static float HeightOf(TapeButton button) => button.Kind == ButtonKind.Main ? 87 : 63;
    }

    public TapeButton StoryModeButton { get; } = Main("STORY MODE", "BookOpenPageVariant");

    public TapeButton ArcadeModeButton { get; } = Main("ARCADE", "SwordCross");

    public TapeButton QuickStartButton { get; } = Main("QUICK START", "Flash");

    public TapeButton ChallengeButton { get; } = Other("CHALLENGES", "Trophy");

    public TapeButton StoreButton { get; } = Other("STORE", "Cart");

    public TapeButton ExitButton { get; } = Other("EXIT", "ExitRun");

    private static TapeButton Main(string caption, string icon) => new(caption, icon) { CaptionSize = 40 };

    private static TapeButton Other(string caption, string icon) => new(caption, icon) { CaptionSize = 28, Kind = ButtonKind.Other };
}
