/*
 * Finds the rectangles that the tutorial's panels should leave uncovered, and uses them to choose
 * a corner for the turn summary. TutorialPopup takes the list from FindAll and weighs places for
 * its box with GetHidden; PutOnBoard weighs the corners of the board in the same way. An instance
 * serves one step and keeps no results: each call reads the scene afresh, as cards, dialogs and
 * figures change while a step lasts. With y growing upward, a rectangle's Top is its lower edge
 * and its Bottom the upper one.
 */
using Ostrovane.Ui;
using SkiaSharp;
using static Ostrovane.Frontend.TutorialManager;
using static Ostrovane.Ui.CardAreaNav;
using Action = Ostrovane.Frontend.TutorialManager.Action;

namespace Ostrovane.Frontend;

/// <summary>The areas of the screen that a step talks about or asks to press, as they are now. Their y grows upward.</summary>
internal sealed class TutorialFocus(GameManager game, Step step)
{
    /// <summary>How far a dialog's title stands out above its sheet.</summary>
    private const float TitleOverhang = 32;
    private const float SpaceRadius = 36;
    /// <summary>
    /// Used for the scale and again for the half size in PutOnBoard; the two must agree, or the
    /// summary misses its margins.
    /// </summary>
    private const float SummaryScale = 0.8f;

    private static SceneObject Foreground => Host.Current.Find("ForegroundCanvas")!;

    private SceneObject Column => game.GetNavContainer().Object;

    private BoardManager Board => game.GetBoardManager();

    /// <summary>
    /// Two opposite corners are turned into world coordinates and then sorted, so that Top is never
    /// above Bottom. A sheet's upper edge is raised to take in its title.
    /// </summary>
    public static SKRect BoundsOf(SceneObject shown)
    {
        var local = shown.LocalRect;
        var (from, to) = (shown.ToWorld((local.Left, local.Top)), shown.ToWorld((local.Right, local.Bottom)));
        return new SKRect(from.X, from.Y, to.X, to.Y + (shown is Sheet ? TitleOverhang : 0)).Standardized;
    }

    /// <summary>How much of these areas lies under a cover: 1 for each that is hidden whole.</summary>
    public static float GetHidden(SKRect cover, IEnumerable<SKRect> areas) =>
        areas.Sum(area => SKRect.Intersect(cover, area) is { Width: > 1, Height: > 1 } part ? SizeOf(part) / SizeOf(area) : 0);

    public List<SKRect> FindAll()
    {
        var summary = Host.Current.Find("UICanvas")!.Children.Where(child => child.Get<TurnSummaryPopup>() != null);
        // Made into a list because it is counted and then read again. A dialog that yields no
        // visible part does not count as open, and the column stays in the list.
        var dialogs = Foreground.Children.SelectMany(FindInDialog).Where(part => part.IsVisible).ToList();

        // Behind a dialog the table cannot be pressed.
        var parts = dialogs.Count > 0 ? dialogs : FindInColumn().Append(Board._instructions._box);
        var pause = Host.Current.Find("Corners")!.InChildren<ButtonPausePlay>()!.Object;
        // The spaces on the board are added even while a dialog is open.
        return [.. parts.Concat(summary).Append(pause).Where(part => part.IsVisible).Select(BoundsOf), .. FindOnBoard()];
    }

    /// <summary>Puts the track of the round into the corner of the board where it hides least of what matters.</summary>
    public void PutOnBoard(SceneObject summary)
    {
        const float margin = 14;
        summary.Scale = Vector.Uniform(SummaryScale);
        var half = summary.Size * (SummaryScale / 2);
        var board = BoundsOf(game.GetBoardContainer().Object);
        var (left, right) = (board.Left + half.X + margin, board.Right - half.X - margin);
        // The upper corners also stay clear of a strip as high as ButtonMainMenu.Extent.
        var (low, high) = (board.Top + half.Y + margin, board.Bottom - half.Y - margin - ButtonMainMenu.Extent);
        var needed = FindOnBoard().ToList();
        var figures = Board.GetFigureTokens().Concat(Board.GetObjectiveTokens()).SelectMany(SpaceOf).ToList();

        // The order settles ties, since MinBy keeps the first of equals: with nothing hidden
        // anywhere, the summary goes to the upper right.
        Vector[] corners = [(right, high), (right, low), (left, high), (left, low)];
        summary.WorldPosition = corners.MinBy(corner =>
        {
            var cover = SKRect.Create(corner.X - half.X, corner.Y - half.Y, 2 * half.X, 2 * half.Y);
            // Pairs compare by their first number, so figures decide only between corners that
            // hide equally much of what the step needs: (0, 1.5) wins over (0.1, 0).
            return (GetHidden(cover, needed), GetHidden(cover, figures));
        });
    }

    private IEnumerable<SceneObject> FindInDialog(SceneObject dialog)
    {
        // A card that is only passing through does not count: the box would dance around it.
        if (dialog.Get<CardPopup>() is { } card)
            return card.IsOnlyRead || step._action is Action.CardRevealed or Action.CustomAction
                ? [dialog, .. dialog.AllInChildren<TapeButton>()]
                : [];
        return dialog.AllInChildren<SceneObject>()
            .Where(part => part is Sheet or RollSum or InstructionStrip or TapeButton || part.Get<CardImage>() != null);
    }

    private IEnumerable<SceneObject> FindInColumn()
    {
        var (cardType, cardRef) = (step._cardType, step._cardRef);
        // A step without a card has a null type, which matches no card. The type must be exactly
        // the same; a derived one does not match.
        var parts = Column.AllInChildren<CardImage>()
            .Where(view => view.GetCardModel() is { } card && card.GetType() == cardType && card.GetRef() == cardRef)
            .Select(view => view.Object).ToList();
        // Enabled buttons count in every step, whatever its action.
        parts.AddRange(Column.AllInChildren<TapeButton>().Where(button => button.IsEnabled));
        if (Is(Subject.Stats))
            parts.AddRange(Column.AllInChildren<StatsNav>().Select(stats => stats.Object));

        (Subject Subject, CardArea Area)[] areas =
        [
            (Subject.CardsInPlay, CardArea.FighterPlay), (Subject.Threat, CardArea.FighterThreat),
            (Subject.Hand, CardArea.FighterHand), (Subject.EnemyCards, CardArea.EnemyPlay),
        ];
        foreach (var (subject, area) in areas)
            if (Is(subject))
                parts.AddRange(Column.AllInChildren<CardAreaNav>().Where(panel => panel._cardAreaType == area).SelectMany(WithLabel));
        return parts;

        // The labels are found as siblings of the panel, so both must stay under one parent.
        static IEnumerable<SceneObject> WithLabel(CardAreaNav panel) =>
            [panel.Object, .. panel.Object.Parent!.Children.OfType<AreaLabel>()];
    }

    private IEnumerable<SKRect> FindOnBoard()
    {
        List<BoardToken> tokens = [];
        if (Is(Subject.Fighter) || step._action == Action.CompleteMove)
            tokens.AddRange(Board.GetFighterTokens());
        if (Is(Subject.Boss))
            tokens.Add(game.GetEnemy().GetToken()!);
        if (Is(Subject.Minions))
            tokens.AddRange(Board.GetMinionTokens());
        if (Is(Subject.Objectives))
            tokens.AddRange(Board.GetObjectiveTokens());

        // A token that stands on no space drops out here.
        var spaces = tokens.SelectMany(SpaceOf);
        return step._target == null ? spaces : spaces.Append(Around(Board.GetHex(new CubeIndex(step._target))!));
    }

    /// <summary>
    /// Subjects are flags and may be combined: Fighter and Boss together are 96, and both tests
    /// succeed.
    /// </summary>
    private bool Is(Subject subject) => step._subjects.HasFlag(subject);

    /// <summary>
    /// GetHidden divides by this only after finding an overlap more than 1 wide and high, so the
    /// area is not zero there.
    /// </summary>
    private static float SizeOf(SKRect area) => area.Width * area.Height;

    private static IEnumerable<SKRect> SpaceOf(BoardToken token) => token.GetHex() is { } space ? [Around(space)] : [];

    /// <summary>
    /// A square of 72 by 72 in the space's own units, taken through ToWorld so that it follows the
    /// board's place and scale.
    /// </summary>
    private static SKRect Around(Hex space)
    {
        var (from, to) = (space.Object.ToWorld((-SpaceRadius, -SpaceRadius)), space.Object.ToWorld((SpaceRadius, SpaceRadius)));
        return new SKRect(from.X, from.Y, to.X, to.Y);
    }
}
