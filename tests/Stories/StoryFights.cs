using Who = Ostrovane.Decks.AllyRivalCard.CardRef;

namespace Ostrovane.Tests;

/// <summary>What the tests of stories do with a fight.</summary>
internal static class StoryFights
{
    /// <summary>Parts are named as on their cards: "1", "2A".</summary>
    public static Fight Begin(HeroStoryModel.StoryId story, string part, Action<HeroStoryModel>? carried = null, Lineup? lineup = null) =>
        Fight.HeroStory(story, IdOf(part), carried, lineup);

    /// <summary>Kyoryu and Mack play, unless the line-up names others.</summary>
    public static Fight Begin(TeamStoryModel.StoryId story, string part, Lineup? lineup = null) =>
        Fight.TeamStory(story, IdOf(part), null, lineup ?? new() { Fighters = [FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Mack] });

    public static int IdOf(string part) => (int)Enum.Parse<TeamStoryCard.CardRef>($"Part{part}");

    public static Action<HeroStoryModel> WithAlly(Who ally) => story => story.SetAllyInStoryPool((int)ally);

    public static StoryCard Part(this Fight fight) => fight.Game.GetStory()!.GetCurrentPart()!;

    public static CharacterModel Figure(this Fight fight, Who who) =>
        fight.Game.GetAllies().Concat(fight.Game.GetRivals()).First(card => card?.Kind == who)!.GetCharacter()!;

    /// <summary>The figure steps onto a free space next to the other.</summary>
    public static Fight Beside(this Fight fight, CharacterModel figure, CharacterModel other)
    {
        fight.Place(figure, fight.Board.GetEmptyAdjacentHexes(other.GetToken()!.GetHex(), false)[0].GetIndex());
        return fight;
    }

    public static void Fell(this Fight fight, CharacterModel figure, params Answer[] answers) =>
        fight.Damage(figure, Attack.Type.Direct, 99, answers);

    /// <summary>The boss falls. That is a success where the goal is met, and else a failure for this reason.</summary>
    public static void Finish(this Fight fight, bool isMet, string reason)
    {
        fight.LeaveToChance().Run(fight.Enemy.AddWounds(99));
        Assert.Equal((isMet, isMet ? $"{fight.Enemy.GetMainCard().GetDisplayName()} has been defeated." : reason), fight.Result);
    }

    /// <summary>Takes so many upgrades on the epilogue, or as many as there are to take.</summary>
    public static TestGame ChooseUpgrades(this TestGame screen, int picks = int.MaxValue)
    {
        screen.Tap("CHOOSE UPGRADES").Advance(1);
        for (; picks > 0 && screen.IsOnScreen("ADD UPGRADE"); picks--)
            screen.Tap("ADD UPGRADE").Advance(1);
        return screen;
    }

    /// <summary>The hero stories of the seven fighters who are also bosses.</summary>
    public static List<int> BossHeroes =>
        [.. Enum.GetNames<EnemyModel.BossId>().Select(boss => (int)Enum.Parse<FighterModel.FighterId>(boss))];
}
