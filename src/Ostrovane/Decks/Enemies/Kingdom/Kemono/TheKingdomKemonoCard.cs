/*
 * Defines the nine kinds of card in Kemono's deck and sends them to their effects. The number in
 * _ref ties it together: it is the index into Cards, the value behind Kind, and the minion number
 * that the base class reads. Events act from ResolveReveal, while the boss, the minions and the
 * Tactics act from ResolveActivation.
 */
namespace Ostrovane.Decks;

/// <summary>THE KINGDOM under KEMONO: power builds up on his tactics until it strikes every fighter.</summary>
internal sealed partial class TheKingdomKemonoCard : TheKingdomCard
{
    /// <summary>
    /// The order is a rule: a value must equal the index of its row in Cards, and the minions must
    /// stay at 1 to 3, where MinionRef in the base class expects them.
    /// </summary>
    public enum CardRef
    {
        Kemono,
        MarionetteDoll,
        PowerSoldier,
        MountainGeneral,
        MutantProwess,
        UncontrollableSurge,
        CracklingLashes,
        StaticGrab,
        ElectricalCurrents,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.Kemono, "KEMONO", CardType.Boss),
        new(CardRef.MarionetteDoll, "MARIONETTE DOLL", CardType.Minion, Copies: 5, Colors: true),
        new(CardRef.PowerSoldier, "POWER SOLDIER", CardType.Minion, Copies: 5, Colors: true),
        new(CardRef.MountainGeneral, "MOUNTAIN GENERAL", CardType.Minion, Copies: 3, Colors: true),
        new(CardRef.MutantProwess, "MUTANT PROWESS", CardType.Tactic),
        new(CardRef.UncontrollableSurge, "UNCONTROLLABLE SURGE", CardType.Tactic),
        new(CardRef.CracklingLashes, "CRACKLING LASHES", CardType.Tactic),
        new(CardRef.StaticGrab, "STATIC GRAB", CardType.Event, Copies: 2),
        new(CardRef.ElectricalCurrents, "ELECTRICAL CURRENTS", CardType.Event, Copies: 2),
    ];

    /// <summary>
    /// Static fields are set in the order they are written, so these three columns must stay below
    /// Cards; above it they would be built from null.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();
    public static readonly bool[] COLORS_BY_REF = Cards.Colors();

    public TheKingdomKemonoCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, COLORS_BY_REF, revealed)
    {
    }

    public TheKingdomKemonoCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// A _ref outside the table gives the default value instead of an exception.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    public override SoundManager.DeathOnly GetDeathSound() => Kind == CardRef.Kemono ? SoundManager.DeathOnly.Male9 : base.GetDeathSound();

    /// <summary>
    /// The base runs first because it sets up the minions; the boss card then gives the enemy its
    /// four attack dice.
    /// </summary>
    public override void InitCard()
    {
        base.InitCard();
        if (Kind == CardRef.Kemono)
            GetEnemy().SetAttackDiceCount(4);
    }

    /// <summary>
    /// The base finishes its own reveal before the Event acts. Kinds other than the two Events have
    /// nothing more to do here.
    /// </summary>
    public override async Task ResolveReveal(Action? minimizeCard)
    {
        await base.ResolveReveal(minimizeCard);
        await (Kind switch
        {
            CardRef.StaticGrab => RevealStaticGrab(),
            CardRef.ElectricalCurrents => RevealElectricalCurrents(minimizeCard),
            _ => Task.CompletedTask,
        });
    }

    /// <summary>
    /// The card's own effect is awaited before the base completes the activation. An Event that
    /// gets here falls to the empty arm and goes straight to the base.
    /// </summary>
    public override async Task ResolveActivation(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.Kemono => ActivateKemono(),
            CardRef.MarionetteDoll => ActivateMarionetteDoll(),
            CardRef.PowerSoldier => ActivatePowerSoldier(),
            CardRef.MountainGeneral => ActivateMountainGeneral(),
            CardRef.MutantProwess => ActivateMutantProwess(),
            CardRef.UncontrollableSurge => ActivateUncontrollableSurge(),
            CardRef.CracklingLashes => ActivateCracklingLashes(),
            _ => Task.CompletedTask,
        });
        await base.ResolveActivation(minimizeCard);
    }
}
