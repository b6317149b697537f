/*
 * Pits the SNEAKING card against cards from other decks: a fighter's own ward, a rival ally and a
 * boss's league card. Each test builds its own fight, puts SNEAKING in play with the fighter as
 * holder, sets off one foreign card and checks that the holder, or the ally in the second test,
 * comes through untouched. Nothing is shared between tests, and the using declaration closes each
 * fight.
 */
using static Ostrovane.Decks.RightToRemainSilentCard.CardRef;

namespace Ostrovane.Tests;

/// <summary>Where SNEAKING meets the cards of other decks.</summary>
public sealed class SneakingTests
{
    [Fact]
    public void A_fighter_who_wards_off_the_whole_wound_stays_hidden()
    {
        using var fight = Fight.Arcade(EnemyModel.BossId.Juan, StageModel.StageId.RightToRemainSilent, FighterModel.FighterId.Brandon);
        var sneaking = fight.InPlay(Sneaking, holder: fight.Fighter);
        fight.Tokens(fight.Fighter).InPlay(BrandonCard.CardRef.BiteBack);

        fight.Reveal(ArmedGuards, "EXHAUST", "SKIP");

        Assert.Equal((0, false), (fight.Fighter.GetWounds(), sneaking.IsDiscarded()));
    }

    [Fact]
    public void A_rival_hanzo_who_sees_no_fighter_leaves_the_ally_beside_him_alone()
    {
        using var fight = Fight.Arcade(EnemyModel.BossId.Juan, StageModel.StageId.RightToRemainSilent);
        fight.Place(fight.Fighter, 0, 0).InPlay(Sneaking, holder: fight.Fighter);
        fight.AllDice();
        // He stands one space from Hanzo's (7, 0), so he is within arm's reach when the rival
        // finds no fighter.
        var ally = fight.Ally(AllyRivalCard.CardRef.Drago, 6, 0);

        fight.Activate(fight.Rival(AllyRivalCard.CardRef.Hanzo, 7, 0));

        Assert.Equal(0, ally.GetWounds());
    }

    [Fact]
    public void Mack_does_not_take_a_hidden_fighter_beside_a_friend_for_engaged()
    {
        using var fight = Fight.Arcade(
            EnemyModel.BossId.Mack, StageModel.StageId.RightToRemainSilent, FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Max);
        fight.Place(fight.Fighter, 0, 0).Place(fight.Fighters[1], 0, 1).Place(fight.Enemy, 5, 2);
        fight.InPlay(Sneaking, holder: fight.Fighter);

        fight.Activate(fight.InPlay(OnyxLeagueCard.CardRef.ForMackTheBlackheart));

        Assert.Empty(fight.Fighter.GetDeck().GetDiscardedCards());
    }
}
