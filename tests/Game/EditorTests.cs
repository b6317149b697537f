/*
 * Plays the sandbox editor through the menu and the cards on the screen, then checks what the
 * model, the save or the screen looks like afterwards. Most tests build a fight, enter the editor
 * with Start and go on through Draw, which picks a card out of its deck, or OpenDecks, which calls
 * Start itself. Start has to come before any tap on EDIT DECK, because it unlocks the sandbox and
 * answers the question that the menu entry brings up.
 */
using static Ostrovane.Decks.TheCartelCard.CardRef;
using static Ostrovane.Model.CardModel;

namespace Ostrovane.Tests;

/// <summary>The sandbox editor as the player uses it, and the game that goes on after it.</summary>
public sealed class EditorTests
{
    [Fact]
    public void An_event_that_makes_a_figure_walk_ends_in_the_editor()
    {
        using var fight = Fight.Arcade(new Lineup { Stage = StageModel.StageId.SuddenDeath, Answers = [(8, 4)] });
        var challenger = fight.Card(new CardKind(CardType.Objective, CardColor.Blue)).GetCharacter()!;
        // The enemy stands at 9 and the challenger at 5 in the same row, so the walk is long
        // enough to be told from standing still.
        fight.Crates().Place(fight.Enemy, 9, 2).Tokens(fight.Enemy).Place(challenger, 5, 2);
        Start(fight);

        Draw(fight.Dice("punch kick"), SuddenDeathCard.CardRef.Overconfident);

        // The challenger has gone from (5, 2) to (8, 2), one short of the enemy's 9, and the enemy
        // has two wounds.
        Assert.Equal(((8, 2), 2), (fight.At(challenger), fight.Enemy.GetWounds()));
    }

    /// <summary>Drawn later, a minion would face nobody.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void The_deck_list_closes_with_the_editor(int taps)
    {
        using var fight = Fight.Arcade();
        OpenDecks(fight, taps);
        // While the list is open it covers the main buttons, so MOVE 3 at the end can only be
        // tapped if the list has really gone.
        Assert.False(fight.Screen.CanTap("EDIT DECK"));

        fight.Screen.OpenMenu().Tap("STOP EDITOR").Advance(1);

        Assert.True(fight.Screen.CanTap("MOVE 3"));
    }

    [Fact]
    public void A_minion_who_is_still_being_drawn_when_the_editor_stops_faces_a_fighter()
    {
        using var fight = Fight.Arcade();
        // The turn has not started, so no fighter is acting when the minion arrives.
        fight.Turn(fight.Fighter, FighterModel.Phase.NotStarted).Stack(Tyrone);
        // No time is advanced between DRAW CARD and STOP EDITOR, so the editor stops while the
        // card is still on its way.
        OpenDecks(fight, taps: 2).Tap("DRAW CARD").OpenMenu().Tap("STOP EDITOR").Advance(5);

        fight.SaveAndContinue();

        // Being a minion is not enough: a null position would mean that he never reached the
        // board.
        Assert.NotNull(fight.At(Assert.Single(fight.Fighter.GetMinions())));
    }

    [Theory]
    [InlineData(FighterModel.Phase.Act, 1)]
    [InlineData(FighterModel.Phase.NotStarted, 0)]
    internal void Loot_drawn_beside_the_enemys_column_goes_to_the_active_fighter_or_the_first(FighterModel.Phase phase, int receiver)
    {
        using var fight = Fight.Arcade(FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Megan);
        // The second fighter gets the phase, so Act gives the loot to index 1, while NotStarted
        // leaves nobody active and it falls to index 0.
        fight.Turn(fight.Fighters[1], phase).Game.DisplayEnemy();
        Start(fight);

        Draw(fight, LootCard.CardRef.Shuriken);

        Assert.Single(fight.Fighters[receiver].GetCardsInLootArea());
    }

    [Fact]
    public void No_way_back_leads_from_the_editor_to_a_game_that_earns_achievements()
    {
        using var fight = Fight.Arcade();
        // These two lines leave an ordinary snapshot and an ordinary save behind, the two ways
        // back that the editor has to close.
        fight.Game.CaptureGameState();
        fight.Game.SaveGame();

        Start(fight);

        // The file is read again from the disk, so starting the editor must have saved the game
        // anew as a sandbox.
        Assert.Equal("Sandbox", GameSaveData.Load(false)!._gameType);
        fight.Undo();
        Assert.True(fight.Game.IsSandboxGame());
    }

    [Theory]
    [InlineData("by an edit")]
    [InlineData("by a drawn card")]
    [InlineData("behind the deck list")]
    public void The_editor_ends_with_the_game(string how)
    {
        using var fight = Fight.Arcade();
        // The fighter is left so weak that the single wound added by the edit ends the game.
        fight.Health(fight.Fighter, 1).Place(fight.Fighter, 5, 2).Place(fight.Enemy, 5, 5);
        fight.Card(FlintlockCarbine).SetPower(2).Forget();
        SettingsModel.GetInstance().SetTestMode(true);
        if (how == "behind the deck list")
            OpenDecks(fight, taps: 2).OpenMenu().Tap("SIMULATE DEFEAT").Advance(1);
        else if (how == "by a drawn card")
            Draw(Start(fight), DoubleBarrel);
        else
            Start(fight).Run(fight.Fighter.GetMainCard().DoEditStats(), "WOUNDS", "+1");

        // Both must be false: the mode itself and its button on the screen.
        Assert.False(fight.Game.IsEditMode() || fight.Screen.IsOnScreen("EDIT DECK"));
        fight.Screen.Tap("RESTART");
        fight.PlaySetUp();
        Assert.True(fight.Screen.Advance(1).CanTap("START TURN"));
    }

    /// <summary>The game goes on behind the menu. A victory that became a sandbox game would earn nothing.</summary>
    [Theory]
    [InlineData("START EDITOR")]
    [InlineData("STOP EDITOR")]
    public void A_menu_that_is_still_open_after_the_end_starts_no_editor(string entry)
    {
        using var fight = Fight.Arcade();
        AchievementsModel.GetInstance().SetSandboxUnlocked(true);
        if (entry == "STOP EDITOR")
            fight.Game.StartEditMode();
        // Taken before the end, since only a change caused by the late tap would be wrong; the two
        // entries may start from different values.
        var wasSandbox = fight.Game.IsSandboxGame();
        // The menu must be opened before the game ends, so that its entry dates from the running
        // game when it is tapped.
        fight.Screen.OpenMenu().Game.ShowGameOver(victory: true, "Won.");

        fight.Screen.Advance(1).Tap(entry).Advance(1);

        Assert.Equal((wasSandbox, false), (fight.Game.IsSandboxGame(), fight.Game.IsEditMode()));
    }

    [Fact]
    public void What_acts_behind_the_editors_question_is_in_the_snapshot()
    {
        using var fight = Fight.Arcade();
        fight.Turn(fight.Enemy).Place(fight.Fighter, 1, 0).Place(fight.Enemy, 8, 0);
        AchievementsModel.GetInstance().SetSandboxUnlocked(true);
        fight.Game.ResetNav(true);

        // The activation is still going on when the editor is requested, and YES or NO is left
        // unanswered while ten seconds pass.
        fight.Screen.Advance(1).Tap("ACTIVATE").OpenMenu().Tap("START EDITOR").Advance(10);

        Assert.True(fight.Screen.CanTap("NO"));
        AssertInSnapshot(fight);
    }

    [Fact]
    public void What_acts_behind_the_choice_of_an_action_is_in_the_snapshot()
    {
        using var fight = Fight.Arcade();
        var drink = fight.Loot(LootCard.CardRef.EnergyDrink, fight.Fighter);
        fight.Screen.Advance(1).Tap("ACTION").Game.ZoomCard(drink);

        fight.Screen.Advance(1).Tap("DISCARD").Advance(2);

        Assert.True(fight.Screen.CanTap("SPRINT"));
        AssertInSnapshot(fight);
    }

    [Fact]
    public void A_card_drawn_in_the_editor_is_seen_once_also_when_the_windows_size_changes()
    {
        using var fight = Fight.Arcade();
        OpenDecks(fight, taps: 2).Tap("DRAW CARD");

        fight.Screen.Host.Scene.Resize(new(1600, 750));

        // A card counts as seen only if it is visible and wider than zero, so a hidden or shrunken
        // image left in the list does no harm.
        Assert.DoesNotContain(ListedCards(fight), view => view.Object is { IsVisible: true, Scale.X: > 0 });
    }

    /// <summary>
    /// Compares the whole state as text with the newest snapshot, so anything that changed after
    /// the last capture makes the test fail.
    /// </summary>
    private static void AssertInSnapshot(Fight fight) =>
        Assert.Equal(new GameSaveData(fight.Game).ToString(), fight.Game.GetGameSnapshots()[^1].ToString());

    private static Fight Start(Fight fight)
    {
        AchievementsModel.GetInstance().SetSandboxUnlocked(true);
        fight.Screen.OpenMenu().Tap("START EDITOR").Tap("YES");
        return fight;
    }

    /// <summary>Opens the decks, then the enemy's, then its top card.</summary>
    private static TestGame OpenDecks(Fight fight, int taps)
    {
        Start(fight).Screen.Tap("EDIT DECK").Advance(1);
        // Take cuts the sequence short: 0 taps leave the list of decks, 1 opens its second entry,
        // 2 also opens the first card of that deck. ListedCards is asked again in each round,
        // because the tap before has changed what is listed.
        foreach (var index in new[] { 1, 0 }.Take(taps))
            fight.Screen.TapAt(ListedCards(fight).ElementAt(index).Object.WorldPosition).Advance(1);
        return fight.Screen;
    }

    private static IEnumerable<CardImage> ListedCards(Fight fight) => fight.Screen.Host.Find("UICanvas")!.AllInChildren<CardImage>();

    /// <summary>
    /// The kind is used twice, first to find the deck that holds the card and then to choose the
    /// card inside it.
    /// </summary>
    private static void Draw(Fight fight, CardKind kind) => fight.Press("EDIT DECK", fight.DeckOf(kind), kind, "DRAW CARD");
}
