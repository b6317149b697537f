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
}
