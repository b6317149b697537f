/*
 * Checks what the RANDOM codes turn into when a game is set up. The tests call InitFighters,
 * InitAlliesRivals and InitEnemy again on a game that already runs, and read the result from the
 * game. Where it matters, they ask for as many characters as there are, so that the outcome no
 * longer depends on chance.
 */
namespace Ostrovane.Tests;

public sealed class SetupChoiceTests
{
    [Fact]
    public void Random_fighters_are_unlocked_and_never_twice_in_a_game()
    {
        using var test = TestGame.Start();
        var game = test.Game;
        var achievements = AchievementsModel.GetInstance();
        var unlocked = Enum.GetValues<FighterModel.FighterId>().Where(achievements.IsUnlocked).Select(id => (int)id).ToList();
        Assert.NotEmpty(unlocked);

        // With n fighters unlocked, this asks for one by name and n + 1 at random. The result must
        // hold each of the n once, so the surplus requests yield nobody.
        game.InitFighters([unlocked[0], .. Enumerable.Repeat(FighterModel.RANDOM, unlocked.Count + 1)], null);

        Assert.Equal(unlocked, game.GetFighters().Select(fighter => fighter.GetId()).Order());
    }

    [Fact]
    public void Random_allies_and_rivals_never_repeat_a_character_of_the_game()
    {
        using var test = TestGame.Start();
        var game = test.Game;
        game.InitAlliesRivals([AllyRivalModel.RANDOM, AllyRivalModel.NONE, 5], [.. Enumerable.Repeat(AllyRivalModel.RANDOM, 30)]);

        // OfType passes over the null slots, such as the ally asked for as NONE. The slots
        // themselves stay, which is why the counts below are still 3 and 30.
        var cards = game.GetAllies().Concat(game.GetRivals()).OfType<AllyRivalCard>().ToList();
        Assert.Null(game.GetAllies()[1]);
        Assert.Distinct(cards.Select(card => card.GetId()));
        Assert.Equal((3, 30), (game.GetAllies().Count, game.GetRivals().Count));
        Assert.All(game.GetRivals().OfType<AllyRivalCard>(), rival => Assert.False(rival._isAlly));
    }

    [Theory]
    [InlineData(false, "Juan, TigerAzules")]
    [InlineData(true, "Jackal, Kemono")]
    public void The_strangers_of_a_story_are_neither_its_heroes_nor_its_boss(bool isTeam, string known)
    {
        using var fight = isTeam
            ? StoryFights.Begin(TeamStoryModel.StoryId.IslandGetaway, "3B", new() { Fighters = [FighterModel.FighterId.Kemono] })
            : StoryFights.Begin(HeroStoryModel.StoryId.EnMemoria, "1");
        var everybody = Enum.GetValues<AllyRivalCard.CardRef>();

        // There are as many random allies as kinds, so the draw uses up everyone it may take.
        // Whoever is missing afterwards was barred by the story, and that is compared with the
        // expected names.
        fight.Game.InitAlliesRivals([.. everybody.Select(_ => AllyRivalModel.RANDOM)], []);

        Assert.Equal(known, string.Join(", ", everybody.Except(fight.Game.GetAllies().OfType<AllyRivalCard>().Select(ally => ally.Kind))));
    }

    [Theory]
    [InlineData(EnemyModel.RANDOM_2_AND_UP, 2, 4)]
    [InlineData(EnemyModel.RANDOM_1_TO_3, 1, 3)]
    public void Random_enemies_have_the_complexity_asked_for(int code, int min, int max)
    {
        using var test = TestGame.Start();
        var game = test.Game;
        // One draw could be in range by luck, so twenty are made.
        for (var draw = 0; draw < 20; draw++)
        {
            game.InitEnemy(code, null);
            Assert.InRange(EnemyModel.Complexity[game.GetEnemy().GetId()], min, max);
        }
    }
}
