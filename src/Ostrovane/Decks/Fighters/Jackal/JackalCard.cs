/*
 * Defines Jackal's deck and routes each use of a card to its effect. The Cards table describes the
 * deck, and _ref is both the index of a card's row and, cast to Kind, the value that the switches
 * branch on. The Can methods combine the base check with the kind and, where the rule needs it,
 * with whether an enemy is possessed. ResolvePlayCard, ResolveAction, ResolveExhaust and
 * ResolveFeint await the effect of the kind and then the base method, while ResolveReveal runs the
 * base first.
 */
namespace Ostrovane.Decks;

/// <summary>JACKAL possesses one enemy at a time and turns it against the others.</summary>
internal sealed partial class JackalCard : FighterCard
{
    /// <summary>
    /// The values double as indexes into Cards, so a member added or moved here needs its row at
    /// the same position there. PsyKick, for example, is 3 and finds the fourth row.
    /// </summary>
    public enum CardRef
    {
        Jackal,
        GraspingDread,
        LeachingStrike,
        PsyKick,
        MindSpike,
        GrowingPresence,
        Biopsychic,
        ForcedDirective,
        TightenTheReins,
        Possession,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.Jackal, "INFLUENCE", CardType.Fighter, ChargedName: "DOMINATE"),
        new(CardRef.GraspingDread, "GRASPING DREAD", CardType.Attack, Copies: 3, Attack.Type.Grapple),
        new(CardRef.LeachingStrike, "LEACHING STRIKE", CardType.Attack, Copies: 3, Attack.Type.Punch),
        new(CardRef.PsyKick, "PSY-KICK", CardType.Attack, Copies: 3, Attack.Type.Kick),
        new(CardRef.MindSpike, "MIND SPIKE", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.GrowingPresence, "GROWING PRESENCE", CardType.Tactic, Copies: 3),
        new(CardRef.Biopsychic, "BIOPSYCHIC", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.ForcedDirective, "FORCED DIRECTIVE", CardType.Ability, Copies: 3),
        new(CardRef.TightenTheReins, "TIGHTEN THE REINS", CardType.Ability, Copies: 3),
        new(CardRef.Possession, "POSSESSION", CardType.Special),
    ];

    /// <summary>
    /// Static fields are initialised in textual order, so this field and the next have to stay
    /// below Cards, which would still be null if they ran first.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();

    public JackalCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, revealed)
    {
    }

    public JackalCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// A _ref outside the table gives the default value instead of an exception.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    public override Attack GetDefaultAttackEffects() => new(SoundManager.Effect.HitShadow, VFXManager.Effect.HitFlashPurple);

    /// <summary>
    /// Both abilities move and use the possessed enemy, so they cannot be played while there is
    /// none. The other kinds need only the base check.
    /// </summary>
    public override bool CanPlayCard() =>
        base.CanPlayCard() && (Kind is not (CardRef.ForcedDirective or CardRef.TightenTheReins) || IsPossessing);

    /// <summary>
    /// The "or" pattern belongs wholly to "is", which binds tighter than &amp;&amp;, so the base
    /// check holds for all three kinds. None of them needs a possessed enemy beforehand, as their
    /// actions possess one themselves.
    /// </summary>
    public override bool CanAction() => base.CanAction() && Kind is CardRef.Jackal or CardRef.MindSpike or CardRef.Biopsychic;

    public override bool CanExhaust() => base.CanExhaust() && IsUsableTactic;

    public override bool CanFeint() => base.CanFeint() && IsUsableTactic;

    /// <summary>
    /// Shared by exhausting and feinting: both uses of MIND SPIKE and GROWING PRESENCE fall on the
    /// possessed enemy, while those of BIOPSYCHIC serve the fighters.
    /// </summary>
    private bool IsUsableTactic => Kind switch
    {
        CardRef.MindSpike or CardRef.GrowingPresence => IsPossessing,
        CardRef.Biopsychic => true,
        _ => false,
    };

    public override bool CanInteract(FighterModel? fighter) => false;

    public override Task TurnStarted() => Kind == CardRef.GrowingPresence ? StartTurnGrowingPresence() : Task.CompletedTask;

    public override async Task ResolveReveal(Action? minimizeCard)
    {
        await base.ResolveReveal(minimizeCard);
        if (Kind == CardRef.Jackal)
            await RevealPossession(minimizeCard);
    }

    public override async Task ResolvePlayCard(Action? minimizeCard)
    {
        // The parentheses are needed because await binds tighter than switch; the switch picks a
        // task, which is then awaited. Kinds without an effect get a completed task, so the base
        // call below still runs for them.
        await (Kind switch
        {
            CardRef.GraspingDread => PlayGraspingDread(),
            CardRef.LeachingStrike => PlayLeachingStrike(),
            CardRef.PsyKick => PlayPsyKick(),
            CardRef.ForcedDirective => WithPossessed(PlayForcedDirective),
            CardRef.TightenTheReins => WithPossessed(PlayTightenTheReins),
            _ => Task.CompletedTask,
        });
        await base.ResolvePlayCard(minimizeCard);
    }

    public override async Task ResolveAction(Action? minimizeCard)
    {
        // The order of the two methods matters: the first is the action printed on the front, the
        // second the one on the reverse.
        await (Kind switch
        {
            CardRef.Jackal => DoSideAction(DoActionInfluence, DoActionDominate),
            CardRef.MindSpike => DoActionMindSpike(),
            CardRef.Biopsychic => DoActionBiopsychic(),
            _ => Task.CompletedTask,
        });
        await base.ResolveAction(minimizeCard);
    }

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.MindSpike => ExhaustMindSpike(),
            CardRef.GrowingPresence => WithPossessed(ExhaustGrowingPresence),
            CardRef.Biopsychic => ExhaustBiopsychic(),
            _ => Task.CompletedTask,
        });
        await base.ResolveExhaust(minimizeCard);
    }

    public override async Task ResolveFeint(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.MindSpike => FeintMindSpike(),
            CardRef.GrowingPresence => WithPossessed(FeintGrowingPresence),
            CardRef.Biopsychic => FeintBiopsychic(),
            _ => Task.CompletedTask,
        });
        await base.ResolveFeint(minimizeCard);
    }

    /// <summary>POSSESSION activates with the card that carries it, and must not end that card's activation.</summary>
    public override Task ResolveActivation(Action? minimizeCard) => Task.CompletedTask;
}
