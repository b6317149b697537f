namespace Ostrovane.Tests;

/// <summary>What the game waits for: a dialog, or a choice on the board. It is answered by taps that pass the hit test.</summary>
internal sealed class Prompt
{
    /// <summary>A mouse would light up what lies under it, in every frame.</summary>
    private const long Finger = 1;

    /// <summary>Longer than a double tap, and than an answered dialog stays.</summary>
    private const int FramesAfterTap = 5;

    /// <summary>From the middle of a space, whose edge can still be pressed when a button covers the rest.</summary>
    private const float SpaceReach = 26;

    private static readonly float[] Shares = [0.5f, 0.25f, 0.75f, 0.04f, 0.96f];

    private readonly TestGame _test;
    private readonly SceneObject _dialog;

    private Prompt(TestGame test, SceneObject dialog, bool isNotice = false) => (_test, _dialog, IsNotice) = (test, dialog, isNotice);

    /// <summary>It only wants to be seen: a drawn card, a roll, a prologue.</summary>
    public bool IsNotice { get; }

    private bool IsOnBoard => _dialog.Get<BoardInstructions>() != null;

    private List<SceneObject> Parts => [.. _dialog.AllInChildren<SceneObject>().Where(part => part.IsVisible)];

    private List<Hex> OfferedSpaces => IsOnBoard ? _test.Board.GetHexes(false).FindAll(hex => hex.IsHighlighted() || hex.IsInReach()) : [];

    /// <summary>The foremost one; null while the game waits for nobody.</summary>
    public static Prompt? Find(TestGame test)
    {
        var dialogs = test.Host.Find("ForegroundCanvas")!.Children.Concat(test.Host.Find("UICanvas")!.Children)
            .Reverse().Where(child => child.Active).ToList();
        if (dialogs.Find(IsAsking) is { } asking)
            return new Prompt(test, asking, asking.Get<DiceRollPopup>() != null || asking.Get<StoryProloguePopup>() != null);
        if (test.Board.IsPlayerInteration())
            return new Prompt(test, test.Board._instructions.Object);
        return dialogs.Find(dialog => dialog.Get<CardPopup>() != null && dialog.InChildren<CardImage>()?.IsHighlight() == true) is { } drawn
            ? new Prompt(test, drawn, isNotice: true)
            : null;
    }

    /// <summary>The whole screen, for a press that no prompt has asked for.</summary>
    public static Prompt Screen(TestGame test) => new(test, test.Host.Scene.Root);

    public void Dismiss()
    {
        if (_dialog.Get<StoryProloguePopup>() != null)
            Give("CONTINUE");
        else
            TapFirst(Parts.Where(part => part.Get<Clickable>() != null && part is not IconButton), frames: 1);
    }

    /// <summary>False when the prompt does not offer this, or not yet.</summary>
    public bool Give(Answer answer)
    {
        if (answer.Text is { } text)
            return Showing(text).Any();
        if (answer.Caption is { } caption)
            return TapFirst(Showing(caption).Where(part => part is not Button { IsEnabled: false }));
        if (answer == Answer.Close)
            return TapFirst(Parts.Where(part => part.Get<Clickable>() is { _isClosing: true }));
        if (IsOnBoard)
            return answer.Spaces != null && Choose([.. answer.Spaces().Select(index => index == null ? null : _test.Board.GetHex(index.Value))]);

        return answer.IsCard != null && _dialog.Get<CardPopup>() == null
            && TapFirst(Parts.Where(part => part.Get<CardImage>() is { } view && answer.IsCard(view.GetCardModel())));
    }

    /// <summary>Is done where that is offered, and else takes the first offer.</summary>
    public bool GiveDefault() => Give("DONE") || (IsOnBoard ? OfferedSpaces.Exists(hex => Choose([hex])) : TapFirst(Controls()));

    public bool GiveAny(Random chance)
    {
        if (!IsOnBoard)
            return TapFirst(Controls().OrderBy(_ => chance.Next()));
        return chance.Next(8) == 0 && Give("DONE") || OfferedSpaces.OrderBy(_ => chance.Next()).Any(hex => Choose([hex])) || Give("DONE");
    }

    public override string ToString()
    {
        var texts = Parts.Select(TestGame.TextOf).Where(text => !string.IsNullOrWhiteSpace(text)).Distinct().Take(30);
        return $"{_dialog.Name} [{string.Join(" | ", texts)}] {TestGame.Names(OfferedSpaces)}".ReplaceLineEndings(" ");
    }

    private static bool IsAsking(SceneObject dialog) =>
        dialog.Get<CardsCustomActionPopup>()?.IsWaiting
        ?? dialog.Get<CardPopup>()?._buttonPanel.GetButtons().Any(button => button.IsVisible)
        ?? (dialog.Get<GameplayPopup>() is not (null or ResultPopup)
            || dialog.Get<CardsPopup>() != null || dialog.Get<CardsPreviewPopup>()?._instructions.Active == true
            || dialog.Get<StoryProloguePopup>() != null);

    private IEnumerable<SceneObject> Showing(string text) =>
        Parts.Where(part => TestGame.TextOf(part) is { } shown && TestGame.Matches(shown, text));

    private IEnumerable<SceneObject> Controls() => Parts.Where(part =>
        part is TokenPile { IsOffered: true } or TapeButton { IsEnabled: true }
        || part.Get<CardImage>() != null && _dialog.Get<CardPopup>() == null);

    /// <summary>A path is drawn space by space and then confirmed.</summary>
    private bool Choose(List<Hex?> spaces)
    {
        var offered = OfferedSpaces;
        var isPath = offered.Exists(hex => hex.IsInReach());
        if (!offered.Contains(spaces[^1]!) || !isPath && spaces.Count > 1)
            return false;
        return spaces.TrueForAll(TapSpace) && (!isPath || Give("DONE"));
    }

    private bool TapSpace(Hex? space)
    {
        return space != null && (TryTap() || TapFirst(Parts.Where(part => part is DarkTape && part.Width < 100)) && TryTap());

        bool TryTap()
        {
            var shown = DisplayList.Of(_test.Host.Scene);
            var spots = Spots(SKRect.Create(-SpaceReach, -SpaceReach, 2 * SpaceReach, 2 * SpaceReach))
                .Select(spot => space.Object.WorldPosition + spot);
            return Tap(spots.Where(spot => DisplayList.FindHit(shown, spot)?.InParents<IPointerClick>() is BoardManager), FramesAfterTap);
        }
    }

    private bool TapFirst(IEnumerable<SceneObject> parts, int frames = FramesAfterTap)
    {
        var shown = DisplayList.Of(_test.Host.Scene);
        return Tap(
            from part in parts
            from spot in Spots(part.LocalRect).Select(spot => part.ToWorld(spot))
            where DisplayList.FindHit(shown, spot)?.InParents<IPointerClick>() is { } handler && handler == part.InParents<IPointerClick>()
            select spot,
            frames);
    }

    private bool Tap(IEnumerable<Vector> spots, int frames)
    {
        if (spots.Take(1).ToList() is not [var spot])
            return false;

        _test.Host.Input.Down(spot, Finger);
        _test.Host.Input.Up(spot, Finger);
        for (var frame = 0; frame < frames; frame++)
            _test.Host.Frame(Fight.Frame);
        return true;
    }

    private static IEnumerable<Vector> Spots(SKRect area) =>
        from y in Shares from x in Shares select new Vector(area.Left + x * area.Width, area.Top + y * area.Height);
}
