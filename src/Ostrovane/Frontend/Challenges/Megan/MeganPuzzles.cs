using static Ostrovane.Decks.LootCard.CardRef;
using static Ostrovane.Decks.MeganCard.CardRef;
using static Ostrovane.Decks.RevodEvavevodCard.CardRef;
using static Ostrovane.Decks.TheCartelCard.CardRef;
using static Ostrovane.Model.CardModel.CardColor;

namespace Ostrovane.Frontend;

/// <summary>The positions of MASTERING MEGAN.</summary>
internal static class MeganPuzzles
{
    public static readonly Action<Puzzle>[] Parts = [SevenAtOnce, ThreeCrowbars, OverTheGuard, NobodyLeftToHire, ThroughJuan, GrandFinale];

    /// <summary>
    /// VAULTING KICK takes two recruits and rolls the token for the crowbar, which takes two more in passing. The action belongs
    /// to IGNACIO, whose shuriken reaches the last one, while PROJECTED CHI sees to the two beside him.
    /// </summary>
    private static void SevenAtOnce(Puzzle table)
    {
        table.Stand(fighter: (2, 1), boss: (6, 1));
        table.Recruits((1, 1), (2, 3), (4, 3), (5, 1), (7, 1), (6, 3), (10, 3));
        table.Minion(Ignacio, 7, 2, health: 2);
        table.Objective(Green, 4, 2);
        table.InPlay(ProjectedChi);
        table.Hand(FinalCut, FlyingKnee, VaultingKick);
        table.Stack(Shuriken, CookedTurkey, Flashbang);
    }

    /// <summary>
    /// The near second crowbar is a dead end. The far one lies by TYRONE, who has the second smoke bombs, and only FINAL CUT after
    /// the crowbar gives both the third token and the one step that is still missing.
    /// </summary>
    private static void ThreeCrowbars(Puzzle table)
    {
        table.Stand(fighter: (2, 4), boss: (6, 5));
        table.Tokens(table.Fighter, grapple: 1);
        table.Objective(Green, 2, 1);
        table.Objective(Yellow, 1, -1);
        table.Objective(Purple, 8, 1);
        table.Objective(Red, 11, 2);
        table.Minion(Ignacio, 3, 0, health: 4);
        table.Minion(Tyrone, 9, 0, health: 2);
        table.Recruits((0, 0), (4, 4), (7, -2));
        table.InPlay(StageDive);
        table.Hand(FlyingKnee, GaleForce, FinalCut);
        table.Stack(SmokeBombs, SmokeBombs, CookedTurkey);
    }

    /// <summary>
    /// FLYING KNEE on IGNACIO lands next to JUAN without a step, and the energy drink charges MEGAN. JUAN's tokens leave no damage
    /// to spare: it takes all three Chi cards, and the crowbar that BARRIER OF WILL pays for on the way.
    /// </summary>
    private static void OverTheGuard(Puzzle table)
    {
        table.Stand(fighter: (2, 2), boss: (8, 1));
        table.Power(table.Fighter, 2).Health(table.Enemy, 5).Tokens(table.Enemy, punch: 1, kick: 4);
        table.Minion(Ignacio, 6, 1, health: 3);
        table.Recruits((6, 2), (7, 3), (7, -1));
        table.Objective(Green, 4, 1);
        table.InPlay(StageDive, ProjectedChi, BarrierOfWill, OnAlert);
        table.Hand(FocusedResolve, VaultingKick, FlyingKnee);
        table.Stack(EnergyDrink, CookedTurkey, Cash);
    }

    /// <summary>
    /// 3 for the UP-AND-COMER, 4 for two rounds of recruiting while unengaged, and 5 for one recruit, hit with the whip and three
    /// Chi cards. The corner is out of the carbine's range in the first round, when MEGAN has too few tokens for it, and out of
    /// the recruits' in both.
    /// </summary>
    private static void NobodyLeftToHire(Puzzle table)
    {
        table.Stand(fighter: (7, 3), boss: (2, 3));
        table.Health(table.Fighter, 1);
        table.Objective(Blue, 8, 3, isActive: true);
        table.Recruits((6, 1), (4, 5), (8, -1), (5, 1), (7, 0));
        table.Card(FreshRecruits).SetGenericCounter(12);
        table.Crates((10, 3));
        table.InPlay(StageDive, ProjectedChi);
        table.InPlay(DemoralizingFinisher, holder: table.Fighter);
        table.Hand(FocusedResolve, FlyingKnee, BarrierOfWill);
        table.Stack(LeatherWhip, Flashbang, Cash, ProjectedChi, ProjectedChi, OnAlert);
    }

    /// <summary>
    /// Only the Interact of PROJECTED CHI gets MEGAN through the enemy's turn, and it bares the three beside her. The crowbar
    /// takes LUCILLE and TYRONE; then GALE FORCE on JUAN reaches one IGNACIO with its dice and the other with its Chi cards.
    /// </summary>
    private static void ThroughJuan(Puzzle table)
    {
        table.Stand(fighter: (2, 1), boss: (6, 1));
        table.Health(table.Fighter, 1).Tokens(table.Enemy, punch: 1).Carry(table.Fighter, Green, isActive: false);
        table.Tokens(table.Minion(Lucille, 6, 0, health: 2), grapple: 1);
        table.Tokens(table.Minion(Tyrone, 5, 2, health: 2), kick: 1);
        table.Minion(Ignacio, 10, 2, health: 2);
        table.Minion(Ignacio, 10, -3, health: 3);
        table.InPlay(StageDive, ProjectedChi, BarrierOfWill, HumanShields);
        table.Hand(FinalCut, GaleForce);
        table.Stack(LeatherWhip, Flashbang, Cash, Flashbang, FlyingKnee);
    }

    /// <summary>
    /// FLYING KNEE fells LUCILLE and carries MEGAN through her ring of recruits. TIGER AZULES attacks the recruit, so that IGNACIO
    /// is left to be thrown into the ring. The stink bomb fetches JUAN, and STAGE DIVE is channeled last.
    /// </summary>
    private static void GrandFinale(Puzzle table)
    {
        table.Stand(fighter: (1, 1), boss: (10, 1));
        table.Power(table.Fighter, 0, isCharged: true).Health(table.Enemy, 3).Tokens(table.Enemy, punch: 2, grapple: 2);
        table.Ally(AllyRivalCard.CardRef.TigerAzules, 1, 5);
        table.Minion(Lucille, 5, 1, health: 3);
        table.Minion(Ignacio, 4, 4, health: 2);
        table.Recruits((6, 0), (5, 2), (4, 2), (5, 0), (7, 0), (6, 2), (4, 5));
        table.InPlay(StageDive, ProjectedChi, OnAlert);
        table.Hand(VaultingKick, FlyingKnee, FocusedResolve);
        table.Stack(StinkBomb, CookedTurkey, Cash);
    }
}
