using static Ostrovane.Decks.KyoryuCard.CardRef;
using static Ostrovane.Decks.LootCard.CardRef;
using static Ostrovane.Decks.RozoRazidovarCard.CardRef;
using static Ostrovane.Decks.TheBrotherhoodCard.CardRef;
using static Ostrovane.Model.CardModel.CardColor;

namespace Ostrovane.Frontend;

/// <summary>The positions of MASTERING KYORYU.</summary>
internal static class KyoryuPuzzles
{
    public static readonly Action<Puzzle>[] Parts = [TwoCaches, LastBreath, LiveGrenade, Ambush, PerfectStorm, FriendlyFire];

    /// <summary>
    /// The ORA BAKUDAN in play clears BORIS and his mine from afar; the one in hand, with both caches behind it, stops ANASTASIA
    /// and her sidearm. The one guard that this rolls must be kept for WEAPON JAM. Either attack card leaves her standing.
    /// </summary>
    private static void TwoCaches(Puzzle table)
    {
        table.Stand(fighter: (2, 2), boss: (4, 6));
        table.Health(table.Fighter, 5).Power(table.Fighter, 2).Carry(table.Fighter, Red);
        table.Objective(Purple);
        table.Attach(ProximityMine, table.Minion(Boris, 6, 2, health: 4));
        table.Attach(RecoveredSidearm, table.Minion(Anastasia, 10, 0));
        table.Crates((11, -4), (11, 3));
        table.InPlay(OraBakudan);
        table.Hand(Skystrike, OraBakudan, Kanketsusen);
        table.Stack(CookedTurkey, Flashbang, LeatherWhip, WeaponJam);
    }

    /// <summary>
    /// One space lets KANKETSUSEN and SHOCKWAVE both hit the two ANASTASIAS, makes BORIS walk, so that the tokens block him, and
    /// is out of DRAGO's reach. In the second round the loot pays for the other two, and DRAGO falls to one SKYSTRIKE. Healing
    /// or guarding in the first round survives, but is too slow.
    /// </summary>
    private static void LastBreath(Puzzle table)
    {
        table.Stand(fighter: (7, 1), boss: (9, 4));
        table.Health(table.Fighter, 1).Tokens(table.Fighter, punch: 1, kick: 1).Power(table.Fighter, 2).Carry(table.Fighter, Green);
        table.Minion(Anastasia, 3, 1);
        table.Minion(Anastasia, 2, 4);
        table.Minion(Boris, 5, -2, health: 4);
        table.Minion(Drago, 10, 1, health: 7);
        table.InPlay(Shockwave);
        table.Hand(EyeOfTheStorm, Kanketsusen, DrawnFromTheSky, Skystrike);
        table.Stack(BrassKnuckles, Sneakers, Flashbang, CookedTurkey);
        table.Stack(GatheringStorm, GatheringStorm, Boris, TrustyKevlar, Boris, new(Objective, Blue), new(Objective, Red));
    }

    /// <summary>
    /// EYE OF THE STORM rolls the toll for BORIS and buys the two tokens that block him when he follows. The grenade fells both
    /// wounded minions only if it lands on DRAGO, and their cash silences the sidearm, from which no space is safe.
    /// </summary>
    private static void LiveGrenade(Puzzle table)
    {
        table.Stand(fighter: (3, 2), boss: (3, 7));
        table.Health(table.Fighter, 1).Power(table.Fighter, 2);
        table.Minion(Boris, 2, 2);
        table.Minion(Drago, 10, 1, health: 1);
        table.Minion(Anastasia, 10, 2, health: 1);
        table.Attach(RecoveredSidearm, table.Minion(Anastasia, 8, -2));
        table.Threat(StrayGrenade);
        table.Hand(DrawnFromTheSky, Kanketsusen, EyeOfTheStorm);
        table.Stack(Sneakers, Cash, Flashbang, SupplyTruck);
    }

    /// <summary>
    /// DMITRI is out of reach, so he has to come. Punching DRAGO brings the pipe and a guard, and frees SKYSTRIKE. Engaged from
    /// the left, ANASTASIA retreats onto the green cache, and DMITRI's way to the red one ends next to KYORYU. Who takes the red one
    /// himself cannot hit DMITRI from there: ORA BAKUDAN falls one space short.
    /// </summary>
    private static void Ambush(Puzzle table)
    {
        table.Stand(fighter: (1, 2), boss: (9, 1));
        table.Health(table.Fighter, 1).Health(table.Enemy, 3).Tokens(table.Enemy, punch: 2, kick: 2, grapple: 2);
        table.Objective(Green);
        table.Objective(Red, 2, 1);
        table.Minion(Drago, 0, 2, health: 1);
        table.Minion(Anastasia, 6, 2);
        table.Hand(Skystrike, EyeOfTheStorm, OraBakudan);
        table.Stack(LeadPipe, CookedTurkey, Flashbang, SupplyTruck);
    }

    /// <summary>
    /// KANKETSUSEN pulls DRAGO only into the range of UNLEASH THE STORM, where knuckles and RIDING LIGHTNING make 6 hits on three
    /// minions. What power is left rides into range of the last ANASTASIA and goes into ORA BAKUDAN.
    /// </summary>
    private static void PerfectStorm(Puzzle table)
    {
        table.Stand(fighter: (0, 1), boss: (0, 8));
        table.Power(table.Fighter, 5);
        table.Minion(Anastasia, 4, 0, health: 2);
        table.Minion(Boris, 3, 4, health: 4);
        table.Minion(Boris, 6, -2, health: 4);
        table.Minion(Drago, 10, 1, health: 6);
        table.Tokens(table.Minion(Anastasia, 9, 4));
        table.Crates((2, 1));
        table.InPlay(RidingLightning, OraBakudan, Shockwave);
        table.Hand(Skystrike, Kanketsusen, DrawnFromTheSky);
        table.Stack(BrassKnuckles, EnergyDrink, EnergyDrink, CookedTurkey, MartialArtsMagazine, CookedTurkey);
    }

    /// <summary>
    /// From the middle, GATHERING STORM brings three enemies into the rocket's blast and DRAGO walks in by himself. Stripped by
    /// DRAWN FROM THE SKY, all minions but BORIS fall. ORA BAKUDAN must wait until then: only his loot finishes DMITRI.
    /// </summary>
    private static void FriendlyFire(Puzzle table)
    {
        table.Stand(fighter: (6, -1), boss: (11, -5));
        table.Health(table.Fighter, 5).Health(table.Enemy, 6).Tokens(table.Enemy, kick: 1, grapple: 1);
        table.Minion(Anastasia, 7, -1);
        table.Minion(Anastasia, 0, 0);
        table.Minion(Anastasia, 0, 9);
        table.Minion(Boris, 3, 5, health: 5);
        table.Minion(Drago, 10, 4, health: 2);
        table.InPlay(ModifiedRPG7, power: 1);
        table.InPlay(GatheringStorm, OraBakudan);
        table.Hand(Kanketsusen, EyeOfTheStorm, DrawnFromTheSky);
        table.Stack(MolotovCocktail, CookedTurkey, Sneakers, SupplyTruck);
    }
}
