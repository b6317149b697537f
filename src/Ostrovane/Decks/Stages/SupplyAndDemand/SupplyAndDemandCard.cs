/*
 * Sets out the deck of the stage and sends what happens to a card on to its effect. Cards lists
 * the kinds with their type and copies, and the constructor for a new card passes arrays made from
 * it to StageCard. The Can methods decide what is open; the Resolve methods pick the effect by
 * Kind and also run the base step, before the effect on a reveal and after it otherwise.
 */
namespace Ostrovane.Decks;

/// <summary>SUPPLY &amp; DEMAND: the enemies carry contraband to the exits, under fire that only cover keeps off.</summary>
internal sealed partial class SupplyAndDemandCard : StageCard
{
    /// <summary>
    /// Row indexes Cards by the number behind these names, so a kind added here needs its row at
    /// the same place: DriveBy is 4 and finds the fifth row.
    /// </summary>
    public enum CardRef
    {
        StageRules,
        Objective,
        DistributionNetwork,
        PinnedDown,
        DriveBy,
        Crossfire,
        KingpinRising,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.StageRules, "SUPPLY & DEMAND", CardType.StageRules),
        new(CardRef.Objective, "CONTRABAND", CardType.Objective, Copies: 5, Colors: true),
        new(CardRef.DistributionNetwork, "DISTRIBUTION NETWORK", CardType.Special),
        new(CardRef.PinnedDown, "PINNED DOWN", CardType.Special, Copies: 4),
        new(CardRef.DriveBy, "DRIVE BY", CardType.Event, Copies: 4),
        new(CardRef.Crossfire, "CROSSFIRE", CardType.Event, Copies: 3),
        new(CardRef.KingpinRising, "KINGPIN RISING", CardType.Event, Copies: 3),
    ];

    /// <summary>
    /// These arrays read Cards and must follow it in the text, as static fields are set from top to
    /// bottom.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();
    public static readonly bool[] COLORS_BY_REF = Cards.Colors();

    public SupplyAndDemandCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, COLORS_BY_REF, revealed)
    {
    }

    public SupplyAndDemandCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    public override string GetTerrainName() => "COVER";

    /// <summary>
    /// Contraband that is assigned to an enemy is refused, so a fighter can only take one that
    /// still belongs to the stage and lies where he stands.
    /// </summary>
    public override bool CanInteract(FighterModel? fighter) =>
        Kind == CardRef.Objective && base.CanInteract(fighter) && _assignedCharacter == GetStage() && IsUnder(fighter!);

    /// <summary>
    /// All three kinds form one pattern, so the base check holds for each of them.
    /// </summary>
    public override bool CanActivate() =>
        Kind is CardRef.StageRules or CardRef.DistributionNetwork or CardRef.PinnedDown && base.CanActivate();

    public override void CardDrawn()
    {
        if (Kind == CardRef.DistributionNetwork)
            GetStage().AddCardToPlayArea(this);
        base.CardDrawn();
    }

    public override async Task ResolveReveal(Action? minimizeCard)
    {
        await base.ResolveReveal(minimizeCard);
        // Kingpin Rising gets no minimizeCard because it draws nothing; the other two call it
        // before they show a further card.
        await (Kind switch
        {
            CardRef.DriveBy => ThenDiscard(RevealDriveBy(minimizeCard)),
            CardRef.Crossfire => ThenDiscard(RevealCrossfire(minimizeCard)),
            CardRef.KingpinRising => ThenDiscard(RevealKingpinRising()),
            _ => Task.CompletedTask,
        });
    }

    public override async Task ResolveActivation(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.StageRules => ActivateStageRules(),
            CardRef.DistributionNetwork => ActivateDistributionNetwork(),
            CardRef.PinnedDown => ActivatePinnedDown(),
            _ => Task.CompletedTask,
        });
        await base.ResolveActivation(minimizeCard);
    }

    public override async Task ResolveInteract(FighterModel fighter)
    {
        if (Kind == CardRef.Objective)
            await InteractObjective(fighter);
        await base.ResolveInteract(fighter);
    }
}
