/*
 * Keeps what is fixed about each stage in one private table and splits it into public arrays, one
 * for each property. The rest of the class reads those arrays with _id as the index, so StageId,
 * Rows and the spawn tables must all keep the same order. The card column stores ways to make
 * cards, not cards, so loading the table creates none. To add a stage, append an enum member and a
 * row at the same position, then extend the spawn tables and the terrain switch.
 */
namespace Ostrovane.Model;

internal sealed partial class StageModel
{
    /// <summary>
    /// The numbers run from 0 without gaps and serve as array indexes. The member names matter too:
    /// GetResourceName returns them as text, so renaming one changes the resource that is looked
    /// up.
    /// </summary>
    public enum StageId
    {
        RozoRazidovar,
        SuddenDeath,
        RightToRemainSilent,
        SupplyAndDemand,
        RevodEvavevod,
        Compromised,
        OriginalCopy,
        CashedOut,
        PoisonTheWell,
        /// <summary>
        /// Number 9, the last row. The player sees UNDER DESTRUCTION, while the resource name stays
        /// that of the member, so the two texts must not be swapped for each other.
        /// </summary>
        VurivOvarurozavo,
    }

    // What the set-up accepts in place of a stage.
    public const int RANDOM = -1;
    /// <summary>
    /// Negative like RANDOM, so that it cannot be mistaken for a StageId, which starts at 0.
    /// </summary>
    public const int RANDOM_1_TO_3 = -2;
    /// <summary>
    /// These values have no row: a real stage must replace them before anything is indexed, as a
    /// negative index throws.
    /// </summary>
    public const int RANDOM_2_AND_UP = -3;

    /// <summary>The deck without the rules card, which has id 0.</summary>
    public const int FULL_DECK_SIZE = 20;

    /// <summary>
    /// Cards pairs two functions: the first makes a new card from its id, deck and revealed state,
    /// the second makes one from saved data. Both must create the same card type, or a loaded game
    /// would continue with different cards than it was started with.
    /// </summary>
    private sealed record Row(
        StageId Id, string Name, int Complexity, SoundManager.AnnouncerProfile Announcer, CardClass Cards, string MoreInfo);

    /// <summary>
    /// The position of a row decides which stage it describes, not its Id, because the arrays below
    /// drop the Id. Were the first two rows swapped, RozoRazidovar would be shown as SUDDEN DEATH
    /// and would play with its cards. Each row therefore stands at the number of its StageId:
    /// OriginalCopy is 6 and is the seventh row.
    /// </summary>
    private static readonly Row[] Rows =
    [
        new(StageId.RozoRazidovar, "ROZO RAZIDOVAR", 1, SoundManager.AnnouncerProfile.Male1, new(
            (game, id, deck, revealed) => new RozoRazidovarCard(game, id, deck, revealed),
            (game, saved) => new RozoRazidovarCard(game, saved)),
            "Weapons lie around everywhere here, and the enemies are quick to pick up the deadliest gear. "
                + "Five weapons caches give extra damage to whoever carries them, the boss included. "
                + "They are hard to hold on to: every hit may cost you one. Never let the boss collect three."),
        new(StageId.SuddenDeath, "SUDDEN DEATH", 2, SoundManager.AnnouncerProfile.Male2, new(
            (game, id, deck, revealed) => new SuddenDeathCard(game, id, deck, revealed),
            (game, saved) => new SuddenDeathCard(game, saved)),
            "The Kingdom is known for using underground fighting events as a means to find new recruits. "
                + "However, sometimes the games get deadly serious. The fighters have chosen to intervene in such an event, "
                + "where any challenger that's deemed unworthy is removed from the games\u2014permanently."),
        new(StageId.RightToRemainSilent, "RIGHT TO REMAIN SILENT", 2, SoundManager.AnnouncerProfile.Male1, new(
            (game, id, deck, revealed) => new RightToRemainSilentCard(game, id, deck, revealed),
            (game, saved) => new RightToRemainSilentCard(game, saved)),
            "In makeshift prisons the Kingdom questions those who know too much. The fighters have sneaked in, and five prisoners "
                + "are on the run. Wound the guards who drag them back, and get the prisoners away before enough intel has been shared."),
        new(StageId.SupplyAndDemand, "SUPPLY & DEMAND", 3, SoundManager.AnnouncerProfile.Male1, new(
            (game, id, deck, revealed) => new SupplyAndDemandCard(game, id, deck, revealed),
            (game, saved) => new SupplyAndDemandCard(game, saved)),
            "A deal has turned into a firefight, and the cover is the only friend you have. "
                + "The contraband on the floor pays for everything the Kingdom does. "
                + "Stop the carriers before they reach the exits with it, and mind where you stand when the shooting starts."),
        new(StageId.RevodEvavevod, "REVOD EVAVEVOD", 3, SoundManager.AnnouncerProfile.Male2, new(
            (game, id, deck, revealed) => new RevodEvavevodCard(game, id, deck, revealed),
            (game, saved) => new RevodEvavevodCard(game, saved)),
            "Champions were once made in this room of steel. Today the Kingdom trains its recruits in the old tournament pit "
                + "and throws its enemies in with them. The recruits are weak but they keep coming. "
                + "Grab a crowbar and outlast them: when they run out, the boss pays for it."),
        new(StageId.Compromised, "COMPROMISED", 2, SoundManager.AnnouncerProfile.Female1, new(
            (game, id, deck, revealed) => new CompromisedCard(game, id, deck, revealed),
            (game, saved) => new CompromisedCard(game, saved)),
            "The office has been raided, and its staff is caught between the desks. Escape tunnels lead out from the conference "
                + "room in the middle. Calm the frightened people down and bring them to safety. If the intruders get to two of them, "
                + "all is lost."),
        new(StageId.OriginalCopy, "ORIGINAL COPY", 4, SoundManager.AnnouncerProfile.Female1, new(
            (game, id, deck, revealed) => new OriginalCopyCard(game, id, deck, revealed),
            (game, saved) => new OriginalCopyCard(game, saved)),
            "This lab turns out loyal underlings by the tank. The clones of a second enemy faction are growing while you fight, "
                + "and every computer terminal in the wrong hands speeds them up. Interrupt the work, "
                + "turn the terminals against their masters, and never let the last tank open."),
        new(StageId.CashedOut, "CASHED OUT", 2, SoundManager.AnnouncerProfile.Female1, new(
            (game, id, deck, revealed) => new CashedOutCard(game, id, deck, revealed),
            (game, saved) => new CashedOutCard(game, saved)),
            "The house always wins, and in this illegal gambling den it carries guns. Its dealers have orders to collect "
                + "everything on the tables. Take the tables back, rob the house of its winnings, and keep the frightened gamblers out "
                + "of the line of fire."),
        new(StageId.PoisonTheWell, "POISON THE WELL", 1, SoundManager.AnnouncerProfile.Male2, new(
            (game, id, deck, revealed) => new PoisonTheWellCard(game, id, deck, revealed),
            (game, saved) => new PoisonTheWellCard(game, saved)),
            "Somebody wants a whole city to drink VANDAL, a mutagen that leaves nobody as they were. Five vats stand in the water "
                + "treatment plant. Each one that the boss opens poisons the air around it. Close them again, for when all five run at "
                + "once it is too late."),
        new(StageId.VurivOvarurozavo, "UNDER DESTRUCTION", 3, SoundManager.AnnouncerProfile.Female1, new(
            (game, id, deck, revealed) => new VurivOvarurozavoCard(game, id, deck, revealed),
            (game, saved) => new VurivOvarurozavoCard(game, saved)),
            "There are time bombs on the construction site, and nobody has switched off the conveyor belts. "
                + "Disarm the bombs while the floor carries you towards the buzzsaws. Keep your balance and your defense tokens: "
                + "after the third explosion there is nothing left to save."),
    ];

    /// <summary>
    /// This and the arrays after it must stay below Rows. Static fields are initialised in the
    /// order of the text, so above it Rows would still be null and the type would fail to load.
    /// </summary>
    public static readonly string[] DisplayNames = [.. Rows.Select(row => row.Name)];
    /// <summary>
    /// Runs from 1 to 4 in the present rows; OriginalCopy is the one stage with 4.
    /// </summary>
    public static readonly int[] Complexity = [.. Rows.Select(row => row.Complexity)];
    public static readonly SoundManager.AnnouncerProfile[] AnnouncerProfiles = [.. Rows.Select(row => row.Announcer)];
    /// <summary>
    /// GetCardClass returns the entry at _id, which makes this array the link between a stage and
    /// the type of its cards.
    /// </summary>
    public static readonly CardClass[] StageCards = [.. Rows.Select(row => row.Cards)];
    /// <summary>
    /// The long description of each stage, already joined into one string.
    /// </summary>
    public static readonly string[] MoreInfo = [.. Rows.Select(row => row.MoreInfo)];
}
