/*
 * Plays whole games with a random player and checks how cards are counted as played. PlayToTheEnd
 * makes a test fail with the report that RandomPlayer.Play returns; null means the game came to
 * its end. The seed or challenge index fixes which game is played, so a failure names its own
 * case.
 */
using Ostrovane.Bench;

namespace Ostrovane.Tests;

/// <summary>Whole games, played at random through the real screens. "bench play" plays as many as one likes.</summary>
public sealed class RandomPlayerTests
{
    public static TheoryData<int> Seeds => [.. Enumerable.Range(1, Outing.Cycle)];

    [Theory]
    [MemberData(nameof(Seeds))]
    public void A_player_who_knows_no_rules_finishes_every_kind_of_game(int seed)
    {
        using var player = new RandomPlayer(seed, Outing.ForSeed(seed));
        PlayToTheEnd(player);
    }

    [Fact]
    public void A_card_that_was_only_drawn_has_not_been_played()
    {
        using var fight = Fight.Arcade();
        var played = new PlayedCards();
        fight.Game.Resolving += played.AddResolving;

        fight.Run(fight.Game.ShowDrawnCard(fight.Hand(KyoryuCard.CardRef.Skystrike)));
        fight.InPlay(KyoryuCard.CardRef.EyeOfTheStorm, isUpgraded: true);
        played.AddTable(fight.Game);

        // Skystrike was only shown as drawn, so it is still missing. The star marks the upgraded
        // side: laying EyeOfTheStorm upgraded accounts for "EyeOfTheStorm*" and leaves the plain
        // name on the list.
        var missing = PlayedCards.FindMissing([played]).Select(kind => kind.Name).ToHashSet();
        Assert.Superset(new HashSet<string> { "Skystrike", "EyeOfTheStorm", "Hanzo as rival", "Part5A" }, missing);
        Assert.DoesNotContain("EyeOfTheStorm*", missing);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(9)]
    [InlineData(19)]
    public void He_finds_his_way_out_of_a_challenge(int index)
    {
        using var player = new RandomPlayer(seed: index, ChallengePart.All[index]);
        PlayToTheEnd(player);
        Assert.NotNull(player.IsFirstGameWon);
    }

    private static void PlayToTheEnd(RandomPlayer player)
    {
        if (player.Play() is { } report)
            Assert.Fail(report);
    }
}
