using static Ostrovane.Decks.KyoryuCard.CardRef;
using static Ostrovane.Decks.LootCard.CardRef;
using static Ostrovane.Decks.RozoRazidovarCard.CardRef;
using static Ostrovane.Decks.TheBrotherhoodCard.CardRef;
using static Ostrovane.Model.CardModel.CardColor;

namespace Ostrovane.Frontend;

/// <summary>The positions of BASIC TRAINING.</summary>
internal static class BasicsPuzzles
{
    public static readonly Action<Puzzle>[] Parts =
        [Attacking, KeepingAway, HoldingAnObjective, Charging, Healing, OpeningCrates, NotBlocking, OrderOfAttacks];

    /// <summary>The crate lies next to where ANASTASIA enters. Its knife, the card and the action deal her exactly 4 wounds.</summary>
    private static void Attacking(Puzzle table)
    {
        table.Stand(fighter: (4, -1), boss: (5, 5));
        table.Turn(table.Fighter, FighterModel.Phase.NotStarted);
        table.Crates(table.Stage.GetLootSpawnLocations());
        table.Hand(EyeOfTheStorm, isUpgraded: true);
        table.Stack(Anastasia, ButterflyKnife, CookedTurkey, Flashbang);
    }

    /// <summary>Three steps back are out of her range. Three steps forward find the whip, whose dice bring a second guard.</summary>
    private static void KeepingAway(Puzzle table)
    {
        table.Stand(fighter: (6, 0), boss: (5, 5));
        table.Minion(Anastasia, 10, 0);
        table.Crates((9, 0), (5, 6), (11, 3));
        table.Hand(EyeOfTheStorm);
        table.Stack(LeatherWhip, Sneakers, Flashbang);
    }

    /// <summary>ANASTASIA will hit. The guard from an attack on DMITRI is the token that keeps the cache.</summary>
    private static void HoldingAnObjective(Puzzle table)
    {
        table.Stand(fighter: (4, 2), boss: (0, 3));
        table.Objective(Red);
        table.Minion(Anastasia, 4, 4);
        table.Crates((9, 0), (11, -4), (11, 3));
        table.Hand(EyeOfTheStorm);
    }

    /// <summary>3 power, 2 for the tactics, and 1 for blocking DRAGO with the guard that the action has rolled.</summary>
    private static void Charging(Puzzle table)
    {
        table.Stand(fighter: (3, 1), boss: (5, 5));
        table.Power(table.Fighter, 3);
        table.Minion(Drago, 6, 1);
        table.Crates((11, -4), (11, 3));
        table.InPlay(GatheringStorm);
        table.Hand(OraBakudan);
    }

    /// <summary>The feint heals 2 and the turkey 3. Both minions reach the crate's space, so the action is a sprint.</summary>
    private static void Healing(Puzzle table)
    {
        table.Stand(fighter: (6, 0), boss: (5, 5));
        table.Wounds(table.Fighter, 5);
        table.Minion(Boris, 5, 2);
        table.Minion(Anastasia, 4, 1);
        table.Crates((9, 0), (5, 6));
        table.InPlay(Shockwave);
        table.Stack(CookedTurkey, Sneakers, Flashbang);
    }

    /// <summary>The crates along the right edge are 11 steps: move, sprint, SKYSTRIKE and smoke bombs, once BORIS has made way.</summary>
    private static void OpeningCrates(Puzzle table)
    {
        table.Stand(fighter: (10, -5), boss: (5, 5));
        table.Minion(Boris, 10, -2);
        table.Crates(table.Stage.GetLootSpawnLocations());
        table.Hand(Skystrike);
        table.Stack(StinkBomb, SmokeBombs, CookedTurkey);
    }

    /// <summary>
    /// Two feints make up the 5 steps to the cache, with none to spare for the crate. Blocking BORIS takes both tokens, and
    /// FULLY LOADED then takes the cache; suffering his attack takes only one.
    /// </summary>
    private static void NotBlocking(Puzzle table)
    {
        table.Stand(fighter: (4, 2), boss: (2, 6));
        table.Tokens(table.Fighter, punch: 1, kick: 1);
        table.Objective(Green);
        table.Minion(Boris, 10, -1);
        table.Crates((6, 1), (1, -1));
        table.InPlay(Shockwave, TrustyKevlar, FullyLoaded);
        table.Hand(RidingLightning);
        table.Stack(CookedTurkey, Flashbang, Sneakers, SupplyTruck);
    }

    /// <summary>
    /// Only the punch gets past DRAGO's tokens, and it brings the third power that the feint needs for ANASTASIA. The card and
    /// the exhaust are left for BORIS.
    /// </summary>
    private static void OrderOfAttacks(Puzzle table)
    {
        table.Stand(fighter: (4, 1), boss: (2, 6));
        table.Power(table.Fighter, 2).Carry(table.Fighter, Red);
        table.Minion(Boris, 7, 1, health: 3);
        table.Minion(Drago, 6, 2, health: 1);
        table.Minion(Anastasia, 10, -1);
        table.Crates((11, 3), (11, -4));
        table.InPlay(OraBakudan);
        table.Hand(EyeOfTheStorm);
        table.Stack(CookedTurkey, MartialArtsMagazine, CookedTurkey);
    }
}
