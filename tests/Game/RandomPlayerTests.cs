using Ostrovane.Bench;

namespace Ostrovane.Tests;

/// <summary>Whole games, played at random through the real screens. "bench play" plays as many as one likes.</summary>
public sealed class RandomPlayerTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void A_player_who_knows_no_rules_finishes_the_game(int seed)
    {
        using var player = new RandomPlayer(seed, Matchup.Pick(seed));
        Assert.Null(player.Play());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(9)]
    [InlineData(19)]
    public void He_finds_his_way_out_of_a_challenge(int index)
    {
        using var player = new RandomPlayer(seed: index, ChallengePart.All[index]);
        Assert.Null(player.Play());
        Assert.NotNull(player.IsFirstGameWon);
    }
}
