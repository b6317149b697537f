/*
 * Checks the geometry of cards and panels in two ways. Some tests hand a bare layout to Arrange,
 * which fills an area with cards, runs the layout once and returns the views to be measured. The
 * others resize the window of a running game and compare the nav container, the board container
 * and the popups with each other or with the places their models name. xUnit builds a new instance
 * for each test case, so a case gets its own game in _test and may resize or restyle it freely.
 */
namespace Ostrovane.Tests;

/// <summary>Where cards and panels go.</summary>
public sealed class LayoutTests : IDisposable
{
    private readonly TestGame _test = TestGame.Start();

    public void Dispose() => _test.Dispose();

    // Cards of 500 x 700 in an area 140 high are 100 wide.
    [Theory]
    [InlineData(2, 400, "-150 -46")]
    [InlineData(5, 400, "-150 -75 0 75 150")]
    [InlineData(1, 60, "20")]
    public void Cards_in_a_row_stand_side_by_side_or_overlap_from_end_to_end(int count, float width, string places)
    {
        // At scale 0.2 a card is 100 wide. Two need 204 with the padding, so they start at the
        // left edge: centres at -200 + 50 = -150 and 104 further, at -46. Five would need 516 of
        // 400, so their centres are spread evenly from -150 to 150, 75 apart. One card in an area
        // 60 wide still starts at the left edge, -30 + 50 = 20, and sticks out on the right.
        var layout = new CardLineLayout { _padding = 4 };

        Assert.Equal(places, string.Join(' ', Arrange(layout, count, (width, 140)).Select(view => MathF.Round(view.LocalPosition.X))));
    }

    [Theory]
    [InlineData(1, 1, 1)]
    [InlineData(4, 1, 0.627f)]
    [InlineData(12, 2, 0.405f)]
    public void A_spread_has_as_many_rows_as_make_its_cards_largest(int count, int rows, float scale)
    {
        // For twelve cards one row allows a scale of at most 1334 / 12 / 500 = 0.22, and three
        // rows at most 750 / 3 / 700 = 0.36. Two rows of six reach 0.405, so two must win.
        var views = Arrange(new CardSpreadLayout(), count, (1334, 750));

        Assert.Equal(rows, views.Select(view => view.LocalPosition.Y).Distinct().Count());
        Assert.Equal(scale, views[0].Scale.X, 0.001f);
        // Each card is held against its successor: it either begins a lower row or lies at least
        // one scaled card width further right, so neighbours in a row do not overlap.
        foreach (var (view, next) in views.Zip(views.Skip(1)))
            Assert.True(next.LocalPosition.Y < view.LocalPosition.Y || next.LocalPosition.X - view.LocalPosition.X >= view.Width * view.Scale.X);
    }

    [Fact]
    public void Buttons_that_do_not_fit_below_their_cards_take_no_room()
    {
        var layout = new CardSpreadLayout();
        layout.SetButtonAreas([new SceneObject { Size = (1000, 100) }]);

        // The same three cards laid out without any button area give the expected scale. Equal
        // scales show that the area of 1000 x 100 took nothing from the cards.
        Assert.Equal(Arrange(new CardSpreadLayout(), 3, (1334, 500))[0].Scale, Arrange(layout, 3, (1334, 500))[0].Scale);
        Assert.False(layout.CanButtonsFit());
    }

    [Theory]
    [InlineData(1334, 750, 584)]
    [InlineData(1024, 768, 584)]
    [InlineData(2000, 750, 875.6f)]
    public void Column_and_board_share_the_screen_on_either_side(int width, int height, float column)
    {
        _test.Host.Scene.Resize(new(width, height));
        foreach (var isRight in new[] { false, true })
        {
            _test.Game.AlignNavRight(isRight);
            SceneObject nav = _test.Game.GetNavContainer().Object, board = _test.Game.GetBoardContainer().Object;

            Assert.Equal(column, nav.Width, 0.5f);
            Assert.Equal(_test.Host.Scene.Root.Width, nav.Width + board.Width, 0.5f);
            Assert.Equal(isRight, nav.WorldPosition.X > board.WorldPosition.X);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_zoomed_card_stands_over_the_column_and_its_actions_and_questions_over_the_board(bool isColumnRight)
    {
        _test.Game.AlignNavRight(isColumnRight);
        // The middle of the screen is x = 0. Multiplied by this sign, a position is positive on
        // the column's side and negative on the board's, so the same checks serve both cases.
        var side = isColumnRight ? 1 : -1;
        var zoomed = _test.Game.ZoomCard(_test.Fighter.GetMainCard())!;
        _test.Advance(0.5f);
        // Nobody answers the question, so its task is dropped and the popup stays open to be
        // measured.
        _ = _test.Game.AskQuestion("Attack?", ["Yes", "No"]);
        _test.Advance(0.1f);

        Assert.True(zoomed.Object.WorldPosition.X * side > 0);
        // This position is relative to the zoomed card, so the sign says that the buttons lie on
        // the card's board side.
        Assert.True(zoomed._buttonPanel.Object.LocalPosition.X * side < 0);
        Assert.True(_test.Host.Scene.Root.InChildren<QuestionPopup>()!.Object.WorldPosition.X * side < 0);
    }

    [Theory]
    [InlineData(1334, 750, false)]
    [InlineData(1024, 768, true)]
    public void A_high_screen_shows_everybodys_cards_beside_the_whole_board(int width, int height, bool isShown)
    {
        _test.Host.Scene.Resize(new(width, height));
        _test.Game.AlignNavRight(false);
        var container = _test.Game.GetBoardContainer();

        Assert.Equal(isShown, _test.Game.IsShowingAllCards());
        // The scale is 1 in both windows. In the 4:3 window that same scale already counts as
        // zoomed out to the minimum.
        Assert.Equal(1, container.GetBoardCurrentScale());
        Assert.Equal(isShown, container.IsZoomedMin());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_list_that_the_window_outgrows_drops_its_buttons_and_leaves_done_free(float opened)
    {
        SettingsModel.GetInstance()._isShowButtonsOnCardList = true;
        _test.Host.Scene.Resize(new(1920, 750));
        List<CardModel> cards = [.. Enumerable.Range(1, 14).Select(id => _test.Fighter.CreateCard(id, true, false))];
        _test.Game.ZoomCardsCustomAction(cards, 0, 3, "Select cards.", "TAKE", (_, _) => Task.CompletedTask).Forget();
        // With 0 the window shrinks as soon as the list opens, with 1 after it has stood for a
        // second. Both must end in the same arrangement.
        _test.Advance(opened);

        _test.Host.Scene.Resize(new(1000, 750));
        _test.Advance(1);

        Assert.False(_test.IsOnScreen("TAKE"));
        Assert.True(_test.CanTap("DONE"));
        var views = _test.Host.Scene.Root.InChildren<CardsCustomActionPopup>()!.Object.AllInChildren<CardImage>();
        // Views may lie at most one unit from the place their model names. A view still bound for
        // its place in the old window would be further off.
        Assert.All(views, view => Assert.InRange((view.Object.LocalPosition - view.GetCardModel().GetTargetPosition()).Length, 0, 1));
    }

    [Fact]
    public void Decks_that_slide_in_while_the_window_grows_narrow_end_inside_it()
    {
        _test.Host.Scene.Resize(new(1920, 750));
        List<CardDeckModel> decks = [.. Enumerable.Repeat(_test.Fighter.GetDeck(), 6)];
        _ = _test.Game.ChooseDeck(decks, "Choose a deck.");
        // The window changes after only 0.2 seconds, to catch the decks on their way. The second
        // that follows gives them time to arrive.
        _test.Advance(0.2f).Host.Scene.Resize(new(1000, 750));
        _test.Advance(1);

        var views = _test.Host.Scene.Root.InChildren<DecksPopup>()!.Object.AllInChildren<CardImage>();
        Assert.All(views, view => Assert.InRange((view.Object.LocalPosition - view.GetCardModel().GetTargetPosition()).Length, 0, 1));
    }

    [Fact]
    public void A_card_knows_its_place_after_the_window_has_changed_its_shape()
    {
        _test.Host.Scene.Resize(new(1024, 768));

        // No time is advanced after the resize, so the model's answer has to agree with the view
        // at once.
        var view = _test.Game.GetNavContainer().Object.InChildren<CardImage>()!;
        Assert.InRange((view.GetCardModel().GetTargetGlobalPosition() - view.Object.WorldPosition).Length, 0, 0.1f);
    }

    private List<SceneObject> Arrange(CardLayout layout, int count, Vector size)
    {
        // The area is added to the live scene and stays there until the game is disposed. A test
        // that calls this twice gets two separate areas, so pass a new layout each time.
        var area = _test.Host.Scene.Root.Add(new SceneObject { Size = size, Components = [layout] });
        var views = Enumerable.Range(0, count).Select(_ =>
        {
            var card = _test.Fighter.CreateCard(1, true, false);
            var view = _test.Game.CreateObject(area, card.GetCardPrefab()!);
            view.Get<CardImage>()!.SetCardModel(_test.Game, card);
            return view;
        }).ToList();
        // Callers read positions and scales without advancing time, so the views must be in place
        // when this call returns.
        layout.DoLayout(_test.Game, views, true);
        return views;
    }
}
