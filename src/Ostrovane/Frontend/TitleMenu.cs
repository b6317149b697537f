/*
 * Lays out the buttons of the title menu and paints a dotted wall. The menu makes all six buttons
 * with its properties, before the constructor's body runs, and then adds only the offered ones to
 * itself, from the top down. TitleScreen.Start sets a click action on every button, so one that is
 * not offered must still exist. PrintedWall shares nothing with the menu.
 */
namespace Ostrovane.Frontend;

/// <summary>The modes of play, at their places on the poster. What is not built yet has no button.</summary>
internal sealed class TitleMenu : SceneObject
{
    private const float Left = 58;
    private const float Top = 236;

    public TitleMenu()
    {
        Size = Scene.DesignSize;
        // Only an offered button moves this down, so a missing one leaves no gap. With all six
        // offered and the first three of the main kind, the tops are 236, 323, 410, 497, 560 and
        // 623.
        var top = Top;
        foreach (var (button, isOffered) in new[]
        {
            (StoryModeButton, Enum.GetValues<HeroStoryModel.StoryId>().Any(HeroStoryModel.IsBuilt)),
            (ArcadeModeButton, true),
            (QuickStartButton, true),
            (ChallengeButton, Enum.GetValues<ChallengesManager.ChallengeId>().Any(ChallengesManager.IsBuilt)),
            (StoreButton, StoreStep.HasLinks),
            (ExitButton, true),
        })
        {
            if (!isOffered)
                continue;
            var isMain = button.Kind == ButtonKind.Main;
            button.Add(new ButtonSound());
            Add(button).At(Left, top, isMain ? 330 : 250, isMain ? 74 : 52);
            // Height plus gap: 74 + 13 or 52 + 11.
            top += isMain ? 87 : 63;
        }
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

/// <summary>The dark wall behind the steps to a new game, with dots that grow towards its lower left corner.</summary>
internal sealed class PrintedWall : Image
{
    public PrintedWall()
    {
        Stretch = true;
        HitTarget = true;
    }

    public override void Paint(SKCanvas canvas)
    {
        var box = new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2);
        canvas.Box(box, Inks.Wall);
        canvas.Halftone(box, 18, new(0xFF2C2537), direction: 120, from: 0.2f, to: 1.5f);
    }
}
