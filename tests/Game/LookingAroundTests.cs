/*
 * Checks that pauses, opened screens, zoomed cards and a turn to another figure neither lose,
 * repeat nor hasten what the game is doing. Many tests start an action without awaiting it, let a
 * chosen time pass with Advance, disturb the game and then let the action finish. The outcome is
 * read from the log, the phase, the card areas or what can be tapped. Pauses come either from the
 * button, through PressPause, or straight from PauseResolution and UnPauseResolution.
 * StartReactions prepares the enemies for several tests of the react phase.
 */
using static Ostrovane.Model.FighterModel.FighterId;
using Who = Ostrovane.Decks.AllyRivalCard.CardRef;

namespace Ostrovane.Tests;

/// <summary>The player pauses, opens screens and turns to other figures while the game goes on. None of that changes the game.</summary>
public sealed class LookingAroundTests
{
    [Fact]
    public void An_effect_waits_through_a_pause_and_then_offers_its_card()
    {
        using var fight = Fight.Arcade(Kemono);
        fight.Stack(KemonoCard.CardRef.ChanneledStatic);
        // The task is kept and not awaited, so the effect is still under way when the pause begins
        // 0.2 seconds later; Run finishes it at the end.
        var play = fight.Hand(KemonoCard.CardRef.ShockAndAwe).DoPlayCard(null);
        fight.Screen.Advance(0.2f);

        PressPause(fight);
        fight.Screen.Advance(10);
        // The button shows Play as long as the game is paused, so ten seconds of waiting have not
        // ended the pause.
        Assert.Equal("Play", PauseButton(fight).Icon);
        PressPause(fight);

        fight.Run(play, KemonoCard.CardRef.ChanneledStatic);
        Assert.Contains(fight.Card(KemonoCard.CardRef.ChanneledStatic), fight.Fighter.GetCardsInPlayArea());
    }

    [Theory]
    [InlineData("LOGS", "CLOSE")]
    [InlineData("SETTINGS", "DONE")]
    [InlineData("ICON KEY", null)]
    [InlineData("ACHIEVEMENTS", "DONE")]
    [InlineData("VIEW CARDS", "DONE")]
    public void A_screen_closes_in_a_pause_that_began_before_it_or_behind_it(string screen, string? close)
    {
        using var fight = Fight.Arcade(Kemono);
        var play = fight.Hand(KemonoCard.CardRef.ShockAndAwe).DoPlayCard(null);
        fight.Screen.Advance(0.2f);
        PressPause(fight);
        // First case: the pause is older than the screen, and nothing happens while the screen is
        // open.
        OpenAndClose(() => { });

        // Second case: this press ends the first pause, so that the next one can begin while the
        // screen is already open. VIEW CARDS goes through the first case only.
        PressPause(fight);
        if (screen != "VIEW CARDS")
            OpenAndClose(() => PressPause(fight));

        void OpenAndClose(Action meanwhile)
        {
            fight.Screen.OpenMenu().Tap(screen).Advance(1);
            meanwhile();
            // ICON KEY comes with no closing button in the data above, so a tap at the default
            // position has to close it.
            if (close != null)
                fight.Screen.Tap(close);
            else
                fight.Screen.TapAt(default);
            fight.Screen.Advance(1);
            // A screen that is still open, or only half closed after a second, would leave a child
            // on this canvas.
            Assert.Empty(fight.Screen.Host.Find("UICanvas")!.Children);
        }
    }

    [Fact]
    public void The_panels_offer_their_steps_again_after_a_pause()
    {
        using var test = TestGame.Start();
        Assert.True(test.CanTap("START TURN"));

        test.Game.PauseResolution();
        // Turning to the boss and back again makes the fighter's panel show itself anew during the
        // pause, when it must not offer the step.
        test.TapToken(test.Boss).TapToken(test.Fighter);
        Assert.False(test.CanTap("START TURN"));
        test.Game.UnPauseResolution();

        Assert.True(test.Advance(0.1f).CanTap("START TURN"));
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(1)]
    public void A_card_that_a_pause_meets_in_flight_lands_in_its_place(float length)
    {
        using var test = TestGame.Start();
        var card = test.Fighter.GetMainCard();
        // The pause falls at a different point of the flight in each pass: after 0.02, 0.08, 0.14
        // seconds and so on, up to about half a second.
        for (var moment = 0.02f; moment < 0.5f; moment += 0.06f)
        {
            var answer = test.Game.ZoomCardCustomAction(card, "GO ON", (_, _) => Task.CompletedTask, required: true, reveal: false);
            var button = test.Advance(1).TextsOnScreen().First(shown => shown.Text == "GO ON").Object.WorldPosition;
            // Pressed through the host's input, so that the time between the press and the pause
            // is set by the Advance below.
            test.Host.Input.Down(button);
            test.Host.Input.Up(button);

            test.Advance(moment).Game.PauseResolution();
            test.Advance(length);
            // After a full second of pause the card can be tapped and opens only for reading. With
            // 0.1 seconds this step is left out, and only the landing after the pause is checked.
            if (length >= 1)
                Assert.Contains(test.Tap(card.GetDisplayName()).Host.Scene.Root.AllInChildren<CardPopup>(), dialog => dialog.IsOnlyRead);
            test.Game.UnPauseResolution();

            Assert.True(test.Wait(answer));
            // The message names the moment of the pause, since one run of the loop covers many of
            // them.
            Assert.True(test.Advance(1).CanTap(card.GetDisplayName()), $"{moment}");
        }
    }

    [Fact]
    public void A_card_that_is_about_to_act_outlasts_a_pause_that_ends_twice_in_haste()
    {
        using var fight = Fight.Arcade(Kemono);
        fight.Turn(fight.Enemy);
        var boss = fight.Enemy.GetMainCard();
        fight.Game.ZoomCardAndActivate(boss);
        // From here the intervals are the test: a pause 0.1 seconds into the activation, another
        // card opened during it, and then two resumptions only 0.05 seconds apart. Rounding these
        // times may miss the overlap that the test is after.
        fight.Screen.Advance(0.1f).Game.PauseResolution();
        fight.Game.ZoomCard(fight.Fighter.GetMainCard());
        fight.Screen.Advance(0.97f);

        fight.Game.UnPauseResolution();
        fight.Screen.Advance(0.05f).Game.PauseResolution();
        fight.Game.UnPauseResolution();
        fight.Screen.Advance(0.32f).Game.PauseResolution();
        fight.Screen.Advance(1).Game.UnPauseResolution();
        // The result of ZoomCardAndActivate was not kept, so Run gets a completed task, and the
        // log has to show whether the boss acted.
        fight.AllDice().LeaveToChance().Run(Task.CompletedTask);

        Assert.Contains("JUAN Activate", fight.Log);
    }

    [Theory]
    [InlineData("card")]
    [InlineData("neighbour")]
    [InlineData("list")]
    public void The_next_card_to_act_waits_while_the_player_reads_his_own(string what)
    {
        using var fight = StartReactions();
        var first = fight.Screen.Tap("REACT").Host.Scene.Root.InChildren<CardPopup>()!;
        // The player's own cards in play; the click below opens the first of them, while the list
        // opens them together.
        var inPlay = fight.Screen.Host.Scene.Root.AllInChildren<CardAreaNav>().First(area => area._cardAreaType == CardAreaNav.CardArea.FighterPlay);
        if (what == "list")
            fight.Game.ZoomCards(fight.Fighter.GetCardsInPlayArea());
        else
            inPlay.CardClicked(0);
        // Three more seconds after the first card is gone give the second enemy ample time to act,
        // if the open card did not hold him back.
        fight.Screen.AdvanceUntil(() => first.IsDestroyed, "the first card to fly back").Advance(3);
        if (what == "neighbour")
            fight.Screen.Drag((-300, 0), (-500, 0)).Advance(3);
        // One of the three enemies has acted, and the second is still waiting for his turn.
        Assert.Equal(1, fight.Fighter.GetNextReaction());

        // A tap beside the cards closes what the player reads, and the others follow by
        // themselves, without another REACT.
        fight.Screen.TapAt((600, -300)).AdvanceUntil(() => fight.Fighter.GetPhase() == FighterModel.Phase.Draw, "the others to act");
        // Minions are logged with their colour in brackets, as in "TYRONE (Red)", so this ending
        // counts them and leaves out a boss. Three means that none was skipped and none acted
        // twice.
        Assert.Equal(3, fight.Screen.Log.Count(line => line.EndsWith(") Activate")));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void After_a_card_that_he_uses_the_player_goes_on_with_the_button(bool isInList)
    {
        using var fight = StartReactions();
        var first = fight.Screen.Tap("REACT").Host.Scene.Root.InChildren<CardPopup>()!;
        // Both cases go through ZoomCards: once with everything in play, once with Shockwave as
        // the only card.
        fight.Game.ZoomCards(isInList ? fight.Fighter.GetCardsInPlayArea() : [fight.Card(KyoryuCard.CardRef.Shockwave)]);
        fight.Screen.AdvanceUntil(() => first.IsDestroyed, "the first card to fly back");

        fight.Screen.Tap("FEINT").Advance(1).Tap("HEAL 2").Advance(3);
        // StartReactions gave nine wounds, and HEAL 2 leaves seven. The reaction counter stays at
        // 1, so using the card did not set off the next enemy.
        Assert.Equal((7, 1), (fight.Fighter.GetWounds(), fight.Fighter.GetNextReaction()));

        // Unlike after mere reading, the remaining two enemies wait until REACT is tapped again.
        fight.Screen.Tap("REACT").AdvanceUntil(() => fight.Fighter.GetPhase() == FighterModel.Phase.Draw, "the others to act");
        Assert.Equal(3, fight.Screen.Log.Count(line => line.EndsWith(") Activate")));
    }

    [Fact]
    public void Nobody_acts_any_more_during_the_upgrades()
    {
        using var fight = StoryFights.Begin(HeroStoryModel.StoryId.PushingTheLimits, "1");
        fight.Minion(TheCartelCard.CardRef.Ignacio, 11, -5);
        var next = fight.Minion(TheCartelCard.CardRef.Ignacio, 11, -3).GetMainCard();
        // The phase is set by hand, so the navigation is reset before REACT is looked for.
        fight.Turn(fight.Fighter, FighterModel.Phase.React).Game.ResetNav(true);
        // Victory arrives 0.3 seconds after REACT, while the first minion is acting and the second
        // has yet to follow.
        fight.Screen.Advance().Tap("REACT").Advance(0.3f).Game.ShowGameOver(victory: true, simulated: true, "Victory simulated.");
        fight.Screen.Advance(3).Tap("CHOOSE UPGRADES").Advance(1).Game.PauseResolution();

        // Opening the waiting minion's card in a pause and then resuming must not start his
        // action.
        fight.Game.ZoomCard(next);
        fight.Screen.Advance(1).Game.UnPauseResolution();
        fight.Screen.Advance(3);

        // The one line belongs to the first minion; a second one would mean that the enemies went
        // on during the upgrades.
        Assert.Single(fight.Screen.Log, line => line.EndsWith(") Activate"));
    }

    /// <summary>A tap hurries a card that acts. The next tap may meet a card that lies under it, and open or close that.</summary>
    [Fact]
    public void Whoever_taps_on_while_the_enemies_act_holds_none_of_them_up()
    {
        using var fight = StartReactions();
        fight.Screen.Tap("REACT");
        // Read once, while the first card is open: later taps hit the same spot, whatever lies
        // there by then.
        var place = fight.Screen.Host.Scene.Root.InChildren<CardPopup>()!.Object.WorldPosition;

        // Forty taps at 0.33 seconds make about 13 seconds. The limit turns a game that is held up
        // into a failed check of the phase instead of an endless loop.
        for (var taps = 0; taps < 40 && fight.Fighter.GetPhase() == FighterModel.Phase.React; taps++)
        {
            fight.Screen.Host.Input.Down(place);
            fight.Screen.Host.Input.Up(place);
            fight.Screen.Advance(0.33f);
        }

        Assert.Equal(FighterModel.Phase.Draw, fight.Fighter.GetPhase());
        Assert.Equal(3, fight.Screen.Log.Count(line => line.EndsWith(") Activate")));
    }

    [Fact]
    public void A_drawn_card_that_is_tapped_on_its_way_into_a_pause_waits()
    {
        using var test = TestGame.Start();
        var card = test.Fighter.GetDeck().DrawCardAtIndex(test.Game, revealed: true, 0);
        var shown = test.Game.ShowDrawnCard(card, isShaderClear: false, isClickToReveal: true);
        // Taken after two seconds, when the card is on show, so that a later line can only come
        // from the tap in the pause.
        var log = test.Advance(2).Log.Length;

        test.Game.PauseResolution();
        test.TapAt(test.Host.Scene.Root.InChildren<CardPopup>()!.Object.WorldPosition);
        Assert.Equal(log, test.Log.Length);
        test.Game.UnPauseResolution();

        // The same tap counts once the game runs again, and the drawn card can then finish.
        test.Advance(1).TapAt(test.Host.Scene.Root.InChildren<CardPopup>()!.Object.WorldPosition).Wait(shown);
    }

    [Fact]
    public void An_offer_whose_card_is_tapped_on_its_way_into_a_pause_stands()
    {
        using var test = TestGame.Start();
        // The offer is optional, so a tap beside the button might pass for an answer; GO ON must
        // still be there after the pause.
        var answer = test.Game.ZoomCardCustomAction(test.Fighter.GetMainCard(), "GO ON", (_, _) => Task.CompletedTask, required: false, reveal: false);

        test.Advance(1).Game.PauseResolution();
        test.TapAt(test.Host.Scene.Root.InChildren<CardPopup>()!.Object.WorldPosition);
        test.Game.UnPauseResolution();

        Assert.True(test.Advance(1).Tap("GO ON").Wait(answer));
    }

    [Fact]
    public void Each_ally_and_rival_joins_his_fighter_whoever_is_looked_at()
    {
        using var fight = Fight.Of(game => game.StartGame(
            [(int)Kyoryu, (int)Megan], [(int)Who.Hanzo, (int)Who.Isabella], [(int)Who.Drago, (int)Who.Jin],
            (int)EnemyModel.EnemyId.TheCartel, (int)StageModel.StageId.RozoRazidovar, null, "Arcade Game"));
        var looks = 0;

        fight.PlaySetUp(prompt =>
        {
            // The board is zoomed out once, before the first prompt is answered.
            if (looks == 0)
                fight.Game.GetBoardContainer().ZoomBoardOut();
            // Gives -1, 0, 1, -1 and so on, so the view moves over both fighters and a value
            // outside their indexes while the prompts are answered.
            fight.Game.DisplayFighter(looks++ % 3 - 1);
            return prompt.GiveDefault();
        });

        // Allies lie in the play area and rivals in the threat area, in the order of the fighters.
        // Single in Extra also fails when one fighter has received both cards or none.
        Assert.Equal([Who.Hanzo, Who.Isabella], fight.Fighters.Select(fighter => Extra(fighter.GetCardsInPlayArea())));
        Assert.Equal([Who.Drago, Who.Jin], fight.Fighters.Select(fighter => Extra(fighter.GetCardsInThreatArea())));

        static Who Extra(List<CardModel> area) => area.OfType<AllyRivalCard>().Single().Kind;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Loot_goes_to_whoever_draws_it_whoever_is_looked_at(bool isTestMode)
    {
        using var fight = Fight.Arcade(YingHua, Kyoryu);
        SettingsModel.GetInstance()._isTestMode = isTestMode;
        if (!isTestMode)
            fight.Threat(YingHuaCard.CardRef.ChasingLeads);
        fight.Game.DrawLoot(fight.Fighter);
        // The draw is started but not awaited, so that the view can turn to the enemy while it is
        // in progress.
        var draw = fight.Game.PerformLootDraws();

        fight.Screen.Advance(1).Game.DisplayEnemy();
        // The two modes ask differently: in test mode the first card is picked, otherwise the
        // prompt is answered with NO.
        fight.Run(draw, isTestMode ? Answer.FirstCard : "NO");

        Assert.Single(fight.Fighter.GetCardsInLootArea());
    }

    [Fact]
    public void An_action_that_ends_behind_a_screen_can_be_undone_alone()
    {
        using var fight = Fight.Arcade();
        fight.Place(fight.Fighter, 4, 0).Place(fight.Enemy, 5, 0).Loot(LootCard.CardRef.LeadPipe);
        // The state before the action needs a snapshot of its own, which is then the last one in
        // the list.
        fight.Game.CaptureGameState();
        fight.Game.ResetNav(true);
        var before = fight.Game.GetGameSnapshots()[^1];
        var button = fight.Screen.Tap("LEAD PIPE").TextsOnScreen().First(shown => shown.Text == "DISCARD").Object.WorldPosition;

        fight.Screen.Host.Input.Down(button);
        fight.Screen.Host.Input.Up(button);
        // The decks open 0.05 seconds after the press, so the discard has to end behind them.
        fight.Screen.Advance(0.05f).Game.PreviewDecks().Forget();
        fight.Screen.Advance(3);

        Assert.Equal(3, fight.Enemy.GetWounds());
        // A new last snapshot stands for the finished action, so an undo can take back this action
        // without the set-up before it.
        Assert.NotSame(before, fight.Game.GetGameSnapshots()[^1]);
    }

    /// <summary>Three enemies, who stay out of reach, are about to act.</summary>
    private static Fight StartReactions()
    {
        var fight = Fight.Arcade();
        // Lets the tests tap the buttons of cards that are shown in a list.
        SettingsModel.GetInstance()._isShowButtonsOnCardList = true;
        fight.InPlay(KyoryuCard.CardRef.Shockwave);
        // The rows -5, -3 and -1 give three minions in column 11, far from the fighter at 0, 0.
        for (var y = -5; y <= -1; y += 2)
            fight.Minion(TheCartelCard.CardRef.Ignacio, 11, y);
        // Nine wounds leave something to heal, and the phase is set last, when every figure is in
        // its place.
        fight.Place(fight.Fighter, 0, 0).Wounds(fight.Fighter, 9).Turn(fight.Fighter, FighterModel.Phase.React);
        fight.Game.ResetNav(true);
        fight.Screen.Advance();
        return fight;
    }

    /// <summary>
    /// Looked up at each call, so that the icon and the position are those of the moment.
    /// </summary>
    private static IconButton PauseButton(Fight fight) =>
        (IconButton)fight.Screen.Host.Find("Corners")!.InChildren<ButtonPausePlay>()!.Object;

    private static void PressPause(Fight fight) => fight.Screen.TapAt(PauseButton(fight).WorldPosition);
}
