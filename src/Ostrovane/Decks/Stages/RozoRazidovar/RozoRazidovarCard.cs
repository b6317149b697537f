/*
 * Defines the cards of the deck and sends each draw, reveal, activation and interaction to the
 * method for the card's Kind. The static table supplies names, types and copies, and its derived
 * arrays go to the base constructor. Drawing can already place or replace gear, the reveal then
 * completes it, and activation or interaction follows while the card is in play. Discard is
 * overridden because the vest has to take its health back on the way out.
 */
namespace Ostrovane.Decks;

/// <summary>ROZO RAZIDOVAR: fighters and boss race for weapons caches, which make their carriers strike harder.</summary>
internal sealed partial class RozoRazidovarCard : StageCard
{
    /// <summary>
    /// _ref is cast to this enum and also indexes Cards, so both must keep the same order:
    /// Objective is 1 and the second row, ProximityMine is 7 and the eighth.
    /// </summary>
    public enum CardRef
    {
        StageRules,
        Objective,
        WeaponJam,
        SupplyTruck,
        StrayGrenade,
        RecoveredSidearm,
        HiddenBallisticVest,
        ProximityMine,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.StageRules, "ROZO RAZIDOVAR", CardType.StageRules),
        new(CardRef.Objective, "WEAPONS CACHE", CardType.Objective, Copies: 5, Colors: true),
        new(CardRef.WeaponJam, "WEAPON JAM", CardType.Event, Copies: 3),
        new(CardRef.SupplyTruck, "SUPPLY TRUCK", CardType.Event, Copies: 2),
        new(CardRef.StrayGrenade, "STRAY GRENADE", CardType.Event, Copies: 2),
        new(CardRef.RecoveredSidearm, "RECOVERED SIDEARM", CardType.Gear, Copies: 3),
        new(CardRef.HiddenBallisticVest, "HIDDEN BALLISTIC VEST", CardType.Gear, Copies: 2),
        new(CardRef.ProximityMine, "PROXIMITY MINE", CardType.Gear, Copies: 3),
    ];

    /// <summary>
    /// These arrays must stay below Cards, since static initializers run in the order in which they
    /// are written.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();
    public static readonly bool[] COLORS_BY_REF = Cards.Colors();

    public RozoRazidovarCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, COLORS_BY_REF, revealed)
    {
    }

    public RozoRazidovarCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    /// <summary>
    /// An objective can be taken only while the stage holds it and the fighter stands on its hex,
    /// so a cache carried by the boss or another fighter is refused. The grenade answers only to
    /// the fighter who holds it.
    /// </summary>
    public override bool CanInteract(FighterModel? fighter) => base.CanInteract(fighter) && Kind switch
    {
        CardRef.Objective => _assignedCharacter == GetStage() && GetToken()?.GetHex() == fighter!.GetToken().GetHex(),
        CardRef.StrayGrenade => _assignedCharacter == fighter,
        _ => false,
    };

    /// <summary>
    /// The "or" is part of the pattern, so the base check covers both kinds.
    /// </summary>
    public override bool CanActivate() => base.CanActivate() && Kind is CardRef.StageRules or CardRef.StrayGrenade;

    public override void CardDrawn()
    {
        // Outside a running game the gear is neither placed nor replaced on drawing, and only the
        // base class acts.
        if (_gameManager.IsGameInProgress())
        {
            if (Kind == CardRef.RecoveredSidearm)
                DrawRecoveredSidearm();
            else if (Kind == CardRef.HiddenBallisticVest)
                DrawHiddenBallisticVest();
        }
        base.CardDrawn();
    }

    public override async Task ResolveReveal(Action? minimizeCard)
    {
        await base.ResolveReveal(minimizeCard);
        // Nothing is discarded here: each effect calls Discard itself if its card is spent,
        // because the grenade and the gear stay in play. A new event must do the same.
        await (Kind switch
        {
            CardRef.WeaponJam => RevealWeaponJam(),
            CardRef.SupplyTruck => RevealSupplyTruck(),
            CardRef.StrayGrenade => RevealStrayGrenade(),
            CardRef.RecoveredSidearm => RevealRecoveredSidearm(),
            CardRef.HiddenBallisticVest => RevealHiddenBallisticVest(),
            CardRef.ProximityMine => RevealProximityMine(),
            _ => Task.CompletedTask,
        });
    }

    public override async Task ResolveActivation(Action? minimizeCard)
    {
        // The effect runs before the base class, the reverse of ResolveReveal. Kinds without an
        // arm go straight on to the base class.
        await (Kind switch
        {
            CardRef.StageRules => ActivateStageRules(),
            CardRef.StrayGrenade => ActivateStrayGrenade(),
            CardRef.RecoveredSidearm => ActivateRecoveredSidearm(),
            _ => Task.CompletedTask,
        });
        await base.ResolveActivation(minimizeCard);
    }

    public override async Task ResolveInteract(FighterModel fighter)
    {
        await (Kind switch
        {
            CardRef.Objective => InteractObjective(fighter),
            CardRef.StrayGrenade => InteractStrayGrenade(fighter),
            _ => Task.CompletedTask,
        });
        await base.ResolveInteract(fighter);
    }

    public override async Task Discard()
    {
        // TakeBackHealth finds the minion through _assignedCharacter, so it has to run while the
        // vest is still assigned. A vest that never found a wearer passes through it unchanged.
        if (Kind == CardRef.HiddenBallisticVest)
            await TakeBackHealth();

        // A minion that dies of it has discarded the vest already.
        if (!_isDiscarded)
            await base.Discard();
    }
}
