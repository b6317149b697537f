/*
 * Sets up one overfull fight and checks that its plates, tiles, labels and controls stay visible,
 * tappable and large enough to read. The constructor adds minions, tokens and cards in play to the
 * line-up in _fight and then resets the column; xunit repeats this for each case. Tests choose a
 * view and a window size, mostly through Show, and collect parts below Root. They then probe
 * points with HitAt or measure lettering with PaintedTexts. HitAt asks the game's own input what a
 * press would reach, so a covered part shows up as a wrong answer.
 */
using static Ostrovane.Decks.KyoryuCard.CardRef;
using static Ostrovane.Decks.TheCartelCard.CardRef;
using static Ostrovane.Model.FighterModel;
using static Ostrovane.Game.SettingsModel;

namespace Ostrovane.Tests;

/// <summary>Four fighters with allies and rivals against a crowd: nothing that the player needs is hidden or too small.</summary>
public sealed class CrowdedTableTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(new Lineup
    {
        Fighters = [FighterId.Kyoryu, FighterId.Mack, FighterId.Rhys, FighterId.TigerAzules],
        Stage = StageModel.StageId.RevodEvavevod,
        Allies = [AllyRivalCard.CardRef.Hanzo],
        Rivals = [AllyRivalCard.CardRef.Zane, AllyRivalCard.CardRef.Darius, AllyRivalCard.CardRef.Isabella, AllyRivalCard.CardRef.Leeta],
    });

    public CrowdedTableTests()
    {
        // Three rounds of the three kinds give nine minions with indexes 0 to 8. They stand on the
        // hexes 20 to 28 of the list, one each; the first six are given the first fighter and the
        // last three the second.
        foreach (var (index, kind) in Enumerable.Repeat(new[] { Ignacio, Tyrone, Lucille }, 3).SelectMany(kinds => kinds).Index())
        {
            var space = _fight.Board.GetHexes(true)[20 + index].GetIndex();
            _fight.Tokens(_fight.Minion(kind, space.x, space.y, _fight.Fighters[index < 6 ? 0 : 1]), 1, 1, 1);
        }
        Array.ForEach([Shockwave, GatheringStorm, OraBakudan, RidingLightning], kind => _fight.InPlay(kind));
        // The column is reset last, so that it is laid out with all the minions, tokens and cards
        // added above.
        _fight.Game.ResetNav(true);
    }

    private SceneObject Root => _fight.Screen.Host.Scene.Root;

    public void Dispose() => _fight.Dispose();

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void Health_and_defense_of_every_figure_can_be_seen_on_its_card(int loot)
    {
        for (var i = 0; i < loot; i++)
            _fight.Loot(LootCard.CardRef.Soda);
        _fight.Game.ResetNav(true);

        var plates = _fight.Game.GetNavContainer().Object.AllInChildren<StatPlate>().Where(plate => plate.IsVisible && plate.Alpha > 0).ToList();
        // Assert.All passes on an empty list, so the count is checked first.
        Assert.InRange(plates.Count, 30, 60);
        // The point lies close to the right end of the plate: with a width of 50 it is 20 from the
        // middle and 5 from the edge. If a neighbouring card covers that end, the hit belongs to
        // another CardImage.
        Assert.All(plates, plate => Assert.Same(plate.InParents<CardImage>(), HitAt(plate.ToWorld((plate.Width * 0.4f, 0)))?.Get<CardImage>()));
    }

    [Theory]
    [InlineData(1334, 750, false)]
    [InlineData(1334, 750, true)]
    [InlineData(1024, 768, false)]
    public void The_row_of_characters_holds_every_enemy(int width, int height, bool isColumnRight)
    {
        Show(ZoomedOutBoardView.BoardAndStats, width, height, isColumnRight);

        var tiles = Root.AllInChildren<SummaryTile>().ToList();
        // The four fighters and their ally make 5. The four rivals and nine minions make 13 of the
        // 14 on the other side.
        Assert.Equal(5 + 14, tiles.Count);
        // Both ends of a tile are probed, so a neighbour that overlaps from either side is
        // noticed, as is a tile that runs off the side of the window.
        Assert.All(tiles, tile => Assert.All([-0.4f, 0.4f], side => Assert.Same(tile, HitAt(tile.ToWorld((tile.Width * side, 0))))));
    }

    /// <summary>What is printed on a small card is read by a tap on it; its numbers in the column must do without.</summary>
    [Theory]
    [InlineData(ZoomedOutBoardView.BoardAndCardsAbove, false)]
    [InlineData(ZoomedOutBoardView.BoardAndCardsAbove, true)]
    [InlineData(ZoomedOutBoardView.BoardAndStats, false)]
    internal void In_a_window_of_1024_by_768_no_label_is_under_11_pixels(ZoomedOutBoardView view, bool isEnemyShown)
    {
        if (isEnemyShown)
            _fight.Game.DisplayEnemy();
        Show(view, 1024, 768, isColumnRight: false);
        _fight.Board.ShowAllCurrentHealth();
        var attack = new Attack();
        // Damage of each type is added, so that the defense dialog has all of them to label.
        Array.ForEach(Enum.GetValues<Attack.Type>(), kind => attack.AddDamage(kind, 2));
        // The task is dropped on purpose: nobody answers, so the dialog stays open while its
        // labels are measured.
        _ = _fight.Tokens(_fight.Fighter, 1, 1, 1).Game.ChooseDefenseTokens(_fight.Fighter, attack);
        _fight.Game.GetButtonMainMenu().ShowMenu();
        _ = _fight.Game.ShowIconKey();

        var column = _fight.Game.GetNavContainer().Object;
        // Collects visible parts that are not inside a card, plus the stat plates of cards in the
        // column, as && binds tighter than ||. Other print on a card is left out because a tap
        // enlarges it.
        var labels = Root.AllInChildren<SceneObject>()
            .Where(part => part.IsVisible && part.Alpha > 0 && part is not (Image or Flattened))
            .Where(part => part.InParents<CardImage>() == null || part is StatPlate && part.IsInside(column))
            .SelectMany(PaintedTexts.Of).ToList();
        // Without a lower bound the next check would also pass if the search found no labels.
        Assert.InRange(labels.Count, 40, int.MaxValue);
        Assert.Empty(labels.Where(label => label.Pixels < 11).Distinct());
    }

    [Fact]
    public void The_smallest_cards_leave_their_rules_out_and_tell_the_health_in_a_size_that_can_be_read()
    {
        _fight.Game.DisplayEnemy();
        Show(ZoomedOutBoardView.BoardAndCardsAbove, 1024, 768, isColumnRight: false);

        var panel = Root.AllInChildren<MiniPanel>().ElementAt(2);
        var rival = panel.AllInChildren<CardImage>().Single(view => view.GetCardModel() is AllyRivalCard);
        var plate = Assert.Single(rival.Object.AllInChildren<StatPlate>(), plate => plate.IsVisible && plate.Alpha > 0);
        Assert.Equal($"{rival.GetCardModel().GetCharacter()!.GetHealth()}", plate.Text);
        Assert.InRange(PaintedTexts.Of(plate).Min(text => text.Pixels), 11, 20);
        Assert.DoesNotContain(panel.AllInChildren<RuleIconImage>(), icon => icon.Object.IsVisible);

        // Twice the width and height keep the proportions and change only the pixels available.
        // The same rival view is checked again, so its icons have to return without a new view
        // being made.
        Show(ZoomedOutBoardView.BoardAndCardsAbove, 2048, 1536, isColumnRight: false);
        Assert.Contains(rival.Object.AllInChildren<RuleIconImage>(), icon => icon.Object.IsVisible);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void While_a_card_asks_for_a_target_the_numbers_and_the_arrows_can_be_pressed(bool isColumnRight)
    {
        _fight.Game.AlignNavRight(isColumnRight);
        _fight.Game.ZoomCard(_fight.Card(OraBakudan));
        _fight.Screen.Advance(0.5f).Tap("EXHAUST").AdvanceUntil(_fight.Board.IsChoiceOpen, "the choice of a target");

        // The pattern covers both types before && applies, so hidden controls of either type are
        // dropped.
        var controls = Root.AllInChildren<SceneObject>().Where(part => part is StatTape or TapeIcon && part.IsVisible).ToList();
        Assert.Equal(7, controls.Count);
        // The probe is near the lower edge of each control, at 40% of its height below the middle,
        // where 50% would be the edge itself.
        Assert.All(controls, control => Assert.Same(control, HitAt(control.ToWorld((0, -control.Height * 0.4f)))));
    }

    /// <summary>
    /// Gives the object a press would reach, or null if the point is beyond the left or right side.
    /// X is measured from the middle, so with a root 1000 wide the limit is 500. Callers compare by
    /// identity, so null counts as hidden.
    /// </summary>
    private SceneObject? HitAt(Vector place) =>
        MathF.Abs(place.X) < Root.Width / 2 ? _fight.Screen.Host.Input.FindHit(place) : null;

    /// <summary>
    /// Stores the view in the shared settings before zooming out, so that the zoom uses it, and
    /// resizes and aligns before that too. The second that follows lets movements end, so that
    /// positions are final when the caller measures them.
    /// </summary>
    private void Show(ZoomedOutBoardView view, int width, int height, bool isColumnRight)
    {
        SettingsModel.GetInstance().SetZoomedOutBoardView(view);
        _fight.Screen.Host.Scene.Resize(new(width, height));
        _fight.Game.AlignNavRight(isColumnRight);
        _fight.Game.GetBoardContainer().ZoomBoardOut();
        _fight.Screen.Advance(1);
    }
}
