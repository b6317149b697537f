/*
 * Defines Ah Long's card list and routes each game event to the effect of the card concerned. A
 * card knows itself only by _ref, which serves both as index into Cards and, cast to CardRef, as
 * the value that the switches test. The Resolve methods for playing, acting and exhausting await
 * the card's own effect first and then the base class, which receives minimizeCard. The Can
 * methods decide which of these are offered, so their conditions and the switch arms have to
 * agree.
 */
namespace Ostrovane.Decks;

/// <summary>AH LONG attaches his cards to enemies, where each becomes a Bane that he can set off against its carrier.</summary>
internal sealed partial class AhLongCard : FighterCard
{
    /// <summary>
    /// The order must match the rows of Cards, because the numeric value is used as an index there.
    /// Moving or inserting a value without its row would give a card another card's name, type and
    /// count.
    /// </summary>
    public enum CardRef
    {
        AhLong,
        NeutralizingChoke,
        DragonsDue,
        ArmorBreaker,
        Judgement,
        PathToPurity,
        DivineFocus,
        SufferTheSins,
        DirectedHatred,
    }

    /// <summary>
    /// One row for each CardRef, in the same order. Type has effects beyond display: CanExhaust
    /// tests it, so marking a row as Tactic makes that card exhaustible and calls for an arm in
    /// ResolveExhaust.
    /// </summary>
    private static readonly CardRow[] Cards =
    [
        new(CardRef.AhLong, "HEAVEN'S FALL", CardType.Fighter, ChargedName: "SUFFER THE DIVINE"),
        new(CardRef.NeutralizingChoke, "NEUTRALIZING CHOKE", CardType.Attack, Copies: 3, Attack.Type.Grapple),
        new(CardRef.DragonsDue, "DRAGON'S DUE", CardType.Attack, Copies: 3, Attack.Type.Punch),
        new(CardRef.ArmorBreaker, "ARMOR BREAKER", CardType.Attack, Copies: 3, Attack.Type.Kick),
        new(CardRef.Judgement, "JUDGEMENT", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.PathToPurity, "PATH TO PURITY", CardType.Tactic, Copies: 3),
        new(CardRef.DivineFocus, "DIVINE FOCUS", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.SufferTheSins, "SUFFER THE SINS", CardType.Ability, Copies: 3),
        new(CardRef.DirectedHatred, "DIRECTED HATRED", CardType.Ability, Copies: 3),
    ];

    /// <summary>
    /// Has to stay below Cards: static initializers run in textual order, and above it Cards would
    /// still be null.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();

    public AhLongCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, revealed)
    {
    }

    public AhLongCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// An index outside the table yields the default value where an indexer would throw.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    /// <summary>
    /// The cast is unchecked, so an unknown _ref does not fail here but lands in the default arm of
    /// each switch.
    /// </summary>
    private CardRef Kind => (CardRef)_ref;

    public override Attack GetDefaultAttackEffects() => new(SoundManager.Effect.Hit, VFXManager.Effect.HitBlue);

    /// <summary>
    /// The "or" belongs to the pattern, so this reads as base and (AhLong or DivineFocus); the base
    /// condition holds for both cards.
    /// </summary>
    public override bool CanAction() => base.CanAction() && Kind is CardRef.AhLong or CardRef.DivineFocus;

    /// <summary>
    /// Lets through the three tactics, which are the cards with an arm in ResolveExhaust.
    /// </summary>
    public override bool CanExhaust() => base.CanExhaust() && _type == CardType.Tactic;

    public override bool CanFeint() => false;

    public override bool CanInteract(FighterModel? fighter) => false;

    public override Task TurnStarted() => Kind == CardRef.Judgement ? StartTurnJudgement() : Task.CompletedTask;

    /// <summary>
    /// Reached after an attack; PathToPurity alone reacts, and it needs the targets because its
    /// unupgraded rule names the target of the attack.
    /// </summary>
    public override Task DoAttackFollowUp(List<BoardToken> targets, Attack attack) =>
        Kind == CardRef.PathToPurity ? FollowUpPathToPurity(targets) : Task.CompletedTask;

    public override async Task ResolvePlayCard(Action? minimizeCard)
    {
        // The tactics have no effect on being played, so they reach the default arm, which deals
        // with a unique card already in play before the base class finishes playing this one.
        await (Kind switch
        {
            CardRef.NeutralizingChoke => PlayNeutralizingChoke(),
            CardRef.DragonsDue => PlayDragonsDue(),
            CardRef.ArmorBreaker => PlayArmorBreaker(),
            CardRef.SufferTheSins => PlaySufferTheSins(),
            CardRef.DirectedHatred => PlayDirectedHatred(),
            _ => DiscardUniqueCardInPlay(this),
        });
        await base.ResolvePlayCard(minimizeCard);
    }

    public override async Task ResolveAction(Action? minimizeCard)
    {
        // DoSideAction receives both methods uncalled, one for each side of the card. Calling them
        // here would start both effects at once.
        await (Kind switch
        {
            CardRef.AhLong => DoSideAction(DoActionHeavensFall, DoActionSufferTheDivine),
            CardRef.DivineFocus => DoActionDivineFocus(),
            _ => Task.CompletedTask,
        });
        await base.ResolveAction(minimizeCard);
        // Comes last, once the effect and the base class's own steps have been awaited.
        CompleteActionOutOfPlay();
    }

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.Judgement => ExhaustJudgement(),
            CardRef.PathToPurity => ExhaustPathToPurity(),
            CardRef.DivineFocus => ExhaustDivineFocus(),
            _ => Task.CompletedTask,
        });
        await base.ResolveExhaust(minimizeCard);
    }

    /// <summary>A Bane is activated along with its enemy, whose own card ends the activation.</summary>
    public override Task ResolveActivation(Action? minimizeCard) => Task.CompletedTask;
}
