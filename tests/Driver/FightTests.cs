/*
 * Checks the driver itself: a script whose dice or answers do not match what the card asks for
 * must fail with a fitting complaint, an undo must return to the arranged table, and tumbling dice
 * must not shift the random numbers. The first two tests play one card in an arcade fight; the
 * last drives a bare TestGame.
 */
using static Ostrovane.Decks.KyoryuCard.CardRef;

namespace Ostrovane.Tests;

/// <summary>Every deck's tests rely on the driver to fail when the game does not go as they say.</summary>
public sealed class FightTests
{
    /// <summary>
    /// The card rolls two dice here, so a third face stays queued, while a crit adds a die for
    /// which no face is left.
    /// </summary>
    [Theory]
    [InlineData("hit hit", null, "Unexpected prompt PowerTokenPopup")]
    [InlineData("hit hit", "YES", "The answer YES does not fit")]
    [InlineData("hit hit", "REMOVE 0, DONE", "No prompt came for: DONE")]
    [InlineData("hit crit", "REMOVE 0", "names no face")]
    [InlineData("hit kick", "REMOVE 0", "has no face Kick")]
    [InlineData("hit hit hit", "REMOVE 0", "No dice were rolled for")]
    public void A_script_that_does_not_fit_fails(string dice, string? answers, string complaint)
    {
        using var fight = Fight.Arcade();
        var card = fight.Place(fight.Fighter, 5, 0).Place(fight.Enemy, 5, 1).Power(fight.Fighter, 1).Hand(EyeOfTheStorm);

        var failure = Assert.ThrowsAny<Exception>(() => fight.Dice(dice).Play(card, Answer.List(answers)));

        Assert.Contains(complaint, failure.Message);
    }

    [Fact]
    public void An_undo_finds_what_was_arranged()
    {
        using var fight = Fight.Arcade();
        fight.Place(fight.Fighter, 5, 0).Place(fight.Enemy, 5, 1);
        fight.Dice("hit hit").Play(fight.Hand(EyeOfTheStorm));

        fight.Undo();

        Assert.Equal(((5, 0), 0), (fight.At(fight.Fighter), fight.Enemy.GetWounds()));
        // Undo makes every card a new object, so the card is looked up afresh.
        Assert.Equal([fight.Card(EyeOfTheStorm)], fight.Fighter.GetCardsInHand());
    }

    [Fact]
    public void How_long_dice_tumble_changes_no_seeded_game()
    {
        Assert.Equal(NextNumber(tumbling: 0), NextNumber(tumbling: 0.4f));

        static int NextNumber(float tumbling)
        {
            using var test = TestGame.Start();
            test.Game.RollDice("ROLL", 5, isFighterDice: true, isAutoClose: false, Attack.AutoCrit.None).Forget();
            test.Game.GetSoundManager().PlaySound(test.Fighter, SoundManager.Voice.Light);
            // The numbers agree only if 0.4 seconds of frames draw nothing from Host.Random.
            return test.Advance(tumbling).Host.Random.Range(0, int.MaxValue);
        }
    }
}
