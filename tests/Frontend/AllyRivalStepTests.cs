/*
 * Drives the step that hands out allies and then rivals by taps and drags on a simulated screen,
 * and reads the outcome back from the labels of the roster. xUnit builds the class anew for each
 * test and disposes it afterwards, so no choice carries over from one test to another. Open
 * chooses three fighters, which is why the tests that use it expect three names in Assigned.
 */
namespace Ostrovane.Tests;

/// <summary>Giving the fighters their allies and rivals on the way to a game.</summary>
public sealed class AllyRivalStepTests : IDisposable
{
    private readonly TestGame _test = new();

    public void Dispose() => _test.Dispose();

    private FighterRow[] Rows => _test.Host.Scene.Root.InChildren<FighterRoster>()!.Rows;

    private string Assigned => string.Join(", ", Rows.Where(row => row.Active).Select(row => row.Assigned.InChildren<Label>()!.Text));

    [Fact]
    public void Taps_fill_the_fighters_in_turn_and_a_cleared_one_first()
    {
        // With three fighters the fourth tap comes round to the first again, so JACKAL replaces
        // DRAGO.
        Open().Tap("DRAGO").Tap("AH LONG").Tap("RANDOM").Tap("JACKAL");
        Assert.Equal("JACKAL, AH LONG, RANDOM", Assigned);

        _test.TapAt(Rows[2].WorldPosition);
        Assert.Equal("JACKAL, AH LONG, NONE", Assigned);
        // The turn would now be the second fighter's, but the emptied third row is served before
        // it.
        _test.Tap("DRAGO");
        Assert.Equal("JACKAL, AH LONG, DRAGO", Assigned);
    }

    [Fact]
    public void A_drag_gives_a_character_to_one_fighter_and_beside_the_rows_changes_nothing()
    {
        Open();
        var place = PlaceOf("JIN");
        _test.Drag(place, (0, 300));
        Assert.Equal(("NONE, NONE, NONE", place), (Assigned, PlaceOf("JIN")));

        _test.Drag(place, Rows[2].WorldPosition).Tap("ZANE");
        Assert.Equal("ZANE, NONE, JIN", Assigned);

        // The first tap clears the third row, and the second, where JIN first stood, fills that
        // same row again.
        _test.TapAt(Rows[2].WorldPosition).TapAt(place);
        Assert.Equal("ZANE, NONE, JIN", Assigned);
    }

    [Fact]
    public void Going_back_keeps_the_earlier_side_and_gives_up_the_one_that_is_left()
    {
        Open();
        var place = PlaceOf("JIN");
        // JIN is an ally already, so the tap at its place among the rivals gives nothing and ZANE
        // still lands in the first row.
        _test.Tap("JIN").Tap("CONTINUE").TapAt(place).Tap("ZANE").Tap("CONTINUE").Tap("BACK");
        Assert.Equal("ZANE, NONE, NONE", Assigned);

        _test.Tap("BACK");
        Assert.Equal("JIN, NONE, NONE", Assigned);
        _test.Tap("CONTINUE");
        Assert.Equal("NONE, NONE, NONE", Assigned);
        _test.Tap("BACK").Tap("BACK").Tap("ALLIES & RIVALS");
        Assert.Equal("NONE, NONE, NONE", Assigned);
    }

    [Fact]
    public void The_game_starts_with_those_who_were_chosen()
    {
        _test.Tap("ARCADE").Tap("KYORYU").Tap("MEGAN").Tap("ALLIES & RIVALS").Tap("VIEW CARDS").Tap("DONE").Tap("CONTINUE");
        // Only the second of the two fighters gets a rival, hence the empty first list among the
        // expected threat areas.
        _test.Drag(PlaceOf("JIN"), Rows[1].WorldPosition).Tap("CONTINUE");
        _test.Tap("THE CARTEL").Tap("CONTINUE").Tap("ROZO RAZIDOVAR").Tap("CONTINUE").PlaySetUp();

        Assert.Empty(_test.Game.GetAllies());
        Assert.Equal([[], ["JIN"]], _test.Game.GetFighters().Select(fighter => fighter.GetCardsInThreatArea().Select(card => card.GetDisplayName())));
        Assert.True(_test.IsOnScreen("START TURN"));
        _test.ExpectNoFailures();
    }

    [Theory]
    [InlineData("An ally for each", 2, 0)]
    [InlineData("A rival for each", 0, 2)]
    public void A_switch_in_the_settings_brings_them_to_a_quick_start(string caption, int allies, int rivals)
    {
        // Two fighters make the expected count 2 on the side that is switched on.
        SettingsModel.GetInstance().SetQuickStartFighters(2);
        _test.OpenMenu().Tap("SETTINGS").Tap(caption).Tap("DONE").Tap("QUICK START");

        Assert.Equal((allies, rivals), (_test.Game.GetAllies().Count(card => card != null), _test.Game.GetRivals().Count(card => card != null)));
    }

    private TestGame Open() => _test.Tap("ARCADE").Tap("KYORYU").Tap("MEGAN").Tap("RANDOM").Tap("ALLIES & RIVALS");

    private Vector PlaceOf(string name) => _test.TextsOnScreen().First(shown => shown.Text == name).Object.WorldPosition;
}
