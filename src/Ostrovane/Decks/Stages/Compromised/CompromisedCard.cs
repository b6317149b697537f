/*
 * Defines which cards make up the COMPROMISED stage and sends each game event to the method for
 * the card at hand. One class serves all of them: _ref says which card an instance is, Kind reads
 * it as a CardRef, and Row uses it as an index into the card table. The Resolve overrides switch
 * on Kind and leave other cards to the base class, while the Can overrides decide when an action
 * is offered.
 */
namespace Ostrovane.Decks;

/// <summary>COMPROMISED: scared staff must be calmed and led to the safe rooms before the intruders get to two of them.</summary>
internal sealed partial class CompromisedCard : StageCard
{
    /// <summary>
    /// The order must match the rows of Cards, because _ref is both cast to this enum and used as
    /// an index: 3 is CalmingWords here and the CALMING WORDS row there.
    /// </summary>
    public enum CardRef
    {
        StageRules,
        Objective,
        ArmedIntruders,
        CalmingWords,
        RisingFear,
        BribesAndThreats,
        MisguidedHeroics,
        HackedSecuritySystem,
    }

    /// <summary>
    /// Five staff and 14 events (4 + 3 + 3 + 2 + 2) besides the two single cards.
    /// </summary>
    private static readonly CardRow[] Cards =
    [
        new(CardRef.StageRules, "COMPROMISED", CardType.StageRules),
        new(CardRef.Objective, "SCARED STAFF", CardType.Objective, Copies: 5, Colors: true),
        new(CardRef.ArmedIntruders, "ARMED INTRUDERS", CardType.StageCondition),
        new(CardRef.CalmingWords, "CALMING WORDS", CardType.Event, Copies: 4),
        new(CardRef.RisingFear, "RISING FEAR", CardType.Event, Copies: 3),
        new(CardRef.BribesAndThreats, "BRIBES AND THREATS", CardType.Event, Copies: 3),
        new(CardRef.MisguidedHeroics, "MISGUIDED HEROICS", CardType.Event, Copies: 2),
        new(CardRef.HackedSecuritySystem, "HACKED SECURITY SYSTEM", CardType.Event, Copies: 2),
    ];

    /// <summary>
    /// Static fields are initialized from top to bottom, so these three must stay below Cards in
    /// the same file.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();
    public static readonly bool[] COLORS_BY_REF = Cards.Colors();

    public CompromisedCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, COLORS_BY_REF, revealed)
    {
    }

    public CompromisedCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// A _ref beyond the table gives the default instead of an exception.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    public override SpecialType GetSpecialType() => SpecialType.Figure;

    public override string GetTerrainName() => "SAFE ROOM";

    /// <summary>
    /// The search for staff comes last, so it runs only for a rules card that the base class
    /// already allows.
    /// </summary>
    public override bool CanInteract(FighterModel? fighter) =>
        Kind == CardRef.StageRules && base.CanInteract(fighter) && GetStaffToCalm(fighter!).Count > 0;

    /// <summary>
    /// The "or" belongs to the pattern, so the base check applies to both kinds of card.
    /// </summary>
    public override bool CanActivate() => Kind is CardRef.Objective or CardRef.ArmedIntruders && base.CanActivate();

    public override bool CanFeint() => Kind == CardRef.CalmingWords && IsInHoldersTurn();

    public override void InitCard()
    {
        base.InitCard();
        // The staff's health is what caps its fear in IncreaseFear.
        if (Kind == CardRef.Objective)
            _objectiveCharacter = new SpecialModel(_gameManager, this, maxHealth: MaxFear, isDefenseAllowed: false, isWoundsAllowed: false);
    }

    public override void CardDrawn()
    {
        base.CardDrawn();
        if (Kind == CardRef.ArmedIntruders)
            GetStage().AddCardToPlayArea(this);
    }

    public override async Task ResolveReveal(Action? minimizeCard)
    {
        await base.ResolveReveal(minimizeCard);
        // CALMING WORDS is not wrapped in ThenDiscard, since it stays with the fighter who
        // receives it. The other events leave after their effect.
        await (Kind switch
        {
            CardRef.CalmingWords => RevealCalmingWords(),
            CardRef.RisingFear => ThenDiscard(RevealRisingFear()),
            CardRef.BribesAndThreats => ThenDiscard(RevealBribesAndThreats()),
            CardRef.MisguidedHeroics => ThenDiscard(RevealMisguidedHeroics()),
            CardRef.HackedSecuritySystem => ThenDiscard(RevealHackedSecuritySystem()),
            _ => Task.CompletedTask,
        });
    }

    public override async Task ResolveActivation(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.Objective => ActivateObjective(),
            CardRef.ArmedIntruders => ActivateArmedIntruders(),
            _ => Task.CompletedTask,
        });
        // The base class comes after the card's own effect here, in contrast to ResolveReveal.
        await base.ResolveActivation(minimizeCard);
    }

    public override async Task ResolveInteract(FighterModel fighter)
    {
        if (Kind == CardRef.StageRules)
            await InteractStageRules(fighter);
        await base.ResolveInteract(fighter);
    }

    public override async Task ResolveFeint(Action? minimizeCard)
    {
        if (Kind == CardRef.CalmingWords)
            await FeintCalmingWords();
        await base.ResolveFeint(minimizeCard);
    }
}
