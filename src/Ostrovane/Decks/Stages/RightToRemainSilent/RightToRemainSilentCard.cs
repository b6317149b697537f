/*
 * Defines the cards of the deck and routes each game event to the effect of the card concerned.
 * One static table gives every kind its name, type and copies; arrays derived from it go to the
 * base constructor, and _ref selects both the table row and the enum value. The Can methods tell
 * whether an action is possible, and the Resolve methods run it by switching on Kind. Activation,
 * interaction, exhaust and feint run the card's effect before the base class, whereas a reveal
 * runs the base class first.
 */
namespace Ostrovane.Decks;

/// <summary>RIGHT TO REMAIN SILENT: the enemies drag escaped prisoners back, and every one whom they hold talks.</summary>
internal sealed partial class RightToRemainSilentCard : StageCard
{
    /// <summary>
    /// The numeric values count, because _ref is cast to this enum and also indexes Cards.
    /// StageRules is 0 and must stay the first row, Sneaking is 7 and must stay the eighth.
    /// </summary>
    public enum CardRef
    {
        StageRules,
        EscapedPrisoners,
        RecoveredIntel,
        ArmedGuards,
        Tripwire,
        InterrogationEfforts,
        FindThem,
        Sneaking,
    }

    /// <summary>
    /// Rows stand in the order of CardRef. A row that does not name Copies or Colors takes the
    /// defaults of CardRow.
    /// </summary>
    private static readonly CardRow[] Cards =
    [
        new(CardRef.StageRules, "RIGHT TO REMAIN SILENT", CardType.StageRules),
        new(CardRef.EscapedPrisoners, "ESCAPED PRISONERS", CardType.Objective),
        new(CardRef.RecoveredIntel, "RECOVERED INTEL", CardType.Special),
        new(CardRef.ArmedGuards, "ARMED GUARDS", CardType.Event, Copies: 4),
        new(CardRef.Tripwire, "TRIPWIRE", CardType.Event, Copies: 3),
        new(CardRef.InterrogationEfforts, "INTERROGATION EFFORTS", CardType.Event, Copies: 4),
        new(CardRef.FindThem, "FIND THEM!", CardType.Event, Copies: 3),
        new(CardRef.Sneaking, "SNEAKING", CardType.Special, Copies: 4),
    ];

    /// <summary>
    /// Static initializers run from top to bottom, so these three arrays have to stay below Cards;
    /// above it they would be computed from a null table.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();
    public static readonly bool[] COLORS_BY_REF = Cards.Colors();

    public RightToRemainSilentCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, COLORS_BY_REF, revealed)
    {
    }

    public RightToRemainSilentCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// A ref beyond the table gives the default value instead of an exception.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    public override string GetSubtitle(bool front) => _type == CardType.Objective ? "OBJECTIVE - REFERENCE" : base.GetSubtitle(front);

    public override SpecialType GetSpecialType() => SpecialType.Figure;

    public override string GetTerrainName() => "WALL";

    public override bool CanInteract(FighterModel? fighter) => Kind == CardRef.StageRules && base.CanInteract(fighter);

    /// <summary>
    /// The "or" belongs to the pattern and binds tighter than &amp;&amp;, so the base check applies
    /// to all three kinds and not just to RecoveredIntel.
    /// </summary>
    public override bool CanActivate() =>
        Kind is CardRef.StageRules or CardRef.EscapedPrisoners or CardRef.RecoveredIntel && base.CanActivate();

    /// <summary>
    /// Decides without the base class: the card must be held by a fighter, not yet exhausted, and
    /// the game not paused.
    /// </summary>
    public override bool CanExhaust() =>
        Kind == CardRef.Sneaking && !_gameManager.IsPaused() && _assignedCharacter is FighterModel && !_isExhausted;

    public override bool CanFeint() => Kind == CardRef.Sneaking && IsInHoldersTurn();

    public override void CardDrawn()
    {
        // The intel card enters the stage play area as soon as it is drawn, before the base class
        // handles the draw.
        if (Kind == CardRef.RecoveredIntel)
            GetStage().AddCardToPlayArea(this);
        base.CardDrawn();
    }

    public override async Task ResolveReveal(Action? minimizeCard)
    {
        await base.ResolveReveal(minimizeCard);
        // The four events are wrapped in ThenDiscard, so their effects need not discard the card
        // themselves. Sneaking is not wrapped, because a fighter may keep it in play. The
        // remaining kinds do nothing on reveal.
        await (Kind switch
        {
            CardRef.ArmedGuards => ThenDiscard(RevealArmedGuards()),
            CardRef.Tripwire => ThenDiscard(RevealTripwire()),
            CardRef.InterrogationEfforts => ThenDiscard(RevealInterrogationEfforts(minimizeCard)),
            CardRef.FindThem => ThenDiscard(RevealFindThem()),
            CardRef.Sneaking => RevealSneaking(),
            _ => Task.CompletedTask,
        });
    }

    public override async Task ResolveActivation(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.StageRules => AddPowerToRecoveredIntel(),
            CardRef.EscapedPrisoners => ActivateEscapedPrisoners(),
            CardRef.RecoveredIntel => ActivateRecoveredIntel(),
            _ => Task.CompletedTask,
        });
        await base.ResolveActivation(minimizeCard);
    }

    public override async Task ResolveInteract(FighterModel fighter)
    {
        if (Kind == CardRef.StageRules)
            await InteractStageRules();
        await base.ResolveInteract(fighter);
    }

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        if (Kind == CardRef.Sneaking)
            await ExhaustSneaking();
        await base.ResolveExhaust(minimizeCard);
    }

    public override async Task ResolveFeint(Action? minimizeCard)
    {
        if (Kind == CardRef.Sneaking)
            await FeintSneaking();
        await base.ResolveFeint(minimizeCard);
    }
}
