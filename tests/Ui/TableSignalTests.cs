/*
 * Checks that the signs on the table agree with the rules behind them and can be seen, read and
 * tapped. Each test sets up a situation through _fight, opens a dialog or refreshes the column,
 * and compares what is shown with the state of the game. Screen and Root are short ways to the
 * same running game, so a resize or a tap through one is seen by the other.
 */
using static Ostrovane.Decks.KyoryuCard.CardRef;

namespace Ostrovane.Tests;

/// <summary>What the table tells the player is true, and stays long enough to be read.</summary>
public sealed class TableSignalTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade();

    private TestGame Screen => _fight.Screen;

    private SceneObject Root => Screen.Host.Scene.Root;

    public void Dispose() => _fight.Dispose();

    [Theory]
    [InlineData("2 0 0", "Punch Punch Punch Direct", "2 Punch", "1 Punch, 1 Direct", "MAXIMUM")]
    [InlineData("0 1 0", "Punch Direct", "", "1 Punch, 1 Direct", "DONE")]
    [InlineData("2 0 0", "Punch General General", "1 Punch, 1 General", "1 General", "MAXIMUM")]
    [InlineData("1 1 0", "General", "1 General", "", "")]
    public void The_defense_dialog_tells_what_can_be_blocked_and_gilds_the_sensible_step(
        string tokens, string damage, string blockable, string unstopped, string gold)
    {
        // The three numbers are passed to the fighter in the order in which they are written. With
        // "2 0 0" against three Punch and one Direct, two Punch can be blocked and one Punch and
        // the Direct get through.
        var counts = tokens.Split(' ').Select(int.Parse).ToArray();
        var attack = new Attack();
        Array.ForEach(damage.Split(' '), kind => attack.AddDamage(Enum.Parse<Attack.Type>(kind), 1));
        _fight.Tokens(_fight.Fighter, counts[0], counts[1], counts[2]);
        // The choice is left open and its task dropped, since only the dialog is looked at.
        _ = _fight.Game.ChooseDefenseTokens(_fight.Fighter, attack);
        var dialog = Root.InChildren<DefenseTokenPopup>()!;

        Assert.Equal((blockable, unstopped), (Read(dialog._open), Read(dialog._unstopped)));
        // Gold means a visible button of the kind Main. The last case expects none, so no step is
        // recommended there.
        var gilded = dialog.Object.AllInChildren<TapeButton>().Where(button => button is { IsVisible: true, Kind: ButtonKind.Main });
        Assert.Equal(gold, string.Join(' ', gilded.Select(button => button.Caption)));

        static string Read(DamageRow row) => string.Join(", ", row.Amounts.Select(entry => $"{entry.Amount} {entry.Kind}"));
    }

    [Theory]
    [InlineData(false, 1.5, 2.5)]
    [InlineData(true, 0.5, 1.2)]
    public void A_card_that_activates_by_itself_stays_to_be_read_on_a_lit_table_unless_it_is_tapped(bool isTapped, double least, double most)
    {
        _fight.Turn(_fight.Enemy);
        // The main card is marked as done first, so that the enemy's next card, at index 1, is the
        // one to activate.
        _fight.Enemy.CompleteActivation(_fight.Game, _fight.Enemy.GetMainCard());
        var start = Time.Now;
        _fight.Game.ZoomCardAndActivate(_fight.Enemy.GetCardsInPlayArea()[1]);
        var dialog = Root.InChildren<CardPopup>()!;
        Screen.Advance(0.6f);
        // The shade behind the card is fully transparent, so the table stays lit while the card is
        // read.
        Assert.Equal(0, dialog._shader.Fill!.Value.Alpha);

        if (isTapped)
            Screen.TapAt(dialog.Object.WorldPosition);
        Screen.AdvanceUntil(() => dialog.IsDestroyed, "the card to go");
        // The time runs from before the card was opened and includes the 0.6 seconds above. A
        // tapped card therefore has at most 0.6 more to go, while an untapped one must stay for
        // 1.5 in all.
        Assert.InRange(Time.Now - start, least, most);
    }

    [Fact]
    public void Complete_does_not_come_up_where_another_button_stood()
    {
        _fight.Hand(Skystrike);
        _fight.Game.ResetNav(true);
        // The list has to be made now, because the slots change with the presses below. It holds
        // the places where a hasty second tap could land.
        var taken = Root.InChildren<FighterActionsNav>()!.Object.Children.Where(slot => slot.Active).Select(slot => slot.WorldPosition).ToList();

        _fight.Press("ACTION", "DEFEND");

        Assert.DoesNotContain(Screen.TextsOnScreen().First(shown => shown.Text == "COMPLETE").Object.WorldPosition, taken);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_instructions_keep_off_figures_or_let_them_be_seen_and_tapped(bool isBottomTakenToo)
    {
        // The fighter's place decides the case. At -3 he stands where the instructions would
        // otherwise move to, so they have to become see-through instead.
        _fight.Crates().Place(_fight.Enemy, 6, 6).Place(_fight.Fighter, 5, isBottomTakenToo ? -3 : 2);
        _ = _fight.Board.PlayerToChooseHex([_fight.Space(4, 2), _fight.Space(4, 3)], "Select the space to move to.", required: false);
        Screen.Advance();

        Assert.Equal(isBottomTakenToo, _fight.Board._instructions._box.IsSeeThrough);
        // A press on any figure must reach the board itself and not be caught by the instructions
        // above it.
        Assert.All(_fight.Board.GetTokens(), token => Assert.Same(_fight.Board.Object, Screen.Host.Input.FindHit(token.Object.WorldPosition)));
    }

    [Fact]
    public void The_stages_band_tells_how_near_the_stage_is_to_winning()
    {
        _fight.Game.DisplayEnemy();
        var band = Root.InChildren<StageBand>()!;
        // The band holds a caption, the present count and the limit: none of three so far. One red
        // crate carried by the enemy raises the count to 1 after the refresh.
        Assert.Equal(("CAPTURED WEAPONS", 0, 3), band.Danger);

        _fight.Carry(_fight.Enemy, CardModel.CardColor.Red);
        _fight.Game.ResetNav(true);
        Assert.Equal(1, band.Danger?.Count);
    }

    [Fact]
    public void Open_dialogs_follow_the_window()
    {
        _fight.Game.ZoomCard(_fight.Fighter.GetMainCard());
        _fight.Game.ZoomCards([_fight.Hand(Skystrike), _fight.Hand(Shockwave), _fight.Hand(OraBakudan), _fight.Hand(Kanketsusen)]);
        _ = _fight.Game.AskQuestion("Attack?", ["Yes", "No"]);
        // The dialogs first settle in a very wide window, so that places kept from there would lie
        // clearly wrong in the narrow one.
        Screen.Host.Scene.Resize(new(2400, 750));
        Screen.Advance(1);

        Screen.Host.Scene.Resize(new(1024, 768));
        Screen.Advance();

        Assert.Equal(_fight.Game.GetNavContainer().Object.WorldPosition.X, Root.InChildren<CardPopup>()!.Object.WorldPosition.X, 0.1f);
        Assert.Equal(_fight.Game.GetBoardContainer().Object.WorldPosition.X, Root.InChildren<QuestionPopup>()!.Object.WorldPosition.X, 0.1f);
        // The distance from the middle plus half the scaled card width gives the outer edge, which
        // must stay within half the screen.
        Assert.All(Root.InChildren<CardsPopup>()!.Object.AllInChildren<CardImage>(), card =>
            Assert.InRange(MathF.Abs(card.Object.WorldPosition.X) + CardFace.Width * card.Object.Scale.X / 2, 0, Root.Width / 2));
    }

    [Fact]
    public void The_mark_on_a_fighters_card_is_the_kind_that_his_attack_deals()
    {
        foreach (var id in Enum.GetValues<FighterModel.FighterId>())
        {
            var fighter = new FighterModel(_fight.Game, id);
            var kind = ((FighterCard)fighter.CreateCard(0, true, false)).GetAttackType();
            // A resource name without a mark of its own counts as General. The id stands on both
            // sides only so that a failure names the fighter.
            Assert.Equal((id, kind), (id, (Attack.Type?)AttackMarks.KindOf(fighter.GetResourceName()) ?? Attack.Type.General));
        }
    }
}
