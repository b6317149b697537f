/*
 * Defines which cards Rhys has and routes each game event to the effect of the card concerned. One
 * class serves all of his cards: _ref picks the row in Cards and, as Kind, the arm in each switch.
 * The Can methods say whether a card may be used in a given way, and the matching Resolve methods
 * then run its effect. A new card needs an enum member, a row at the same position and an arm
 * wherever it does something, since a missing arm falls to a default that does nothing or answers
 * false.
 */
namespace Ostrovane.Decks;

/// <summary>RHYS darts in and out of reach, and everything he does cuts deeper with his knives in play.</summary>
internal sealed partial class RhysCard : FighterCard
{
    /// <summary>
    /// The order is part of the data: a member's number is the _ref of its card and the index of
    /// its row in Cards, so RuthlessPounce is 1 and must be the second row.
    /// </summary>
    public enum CardRef
    {
        Rhys,
        RuthlessPounce,
        RazorHook,
        SweepTheLeg,
        KnivesOut,
        FlankingStep,
        Prowl,
        CutAndRun,
        RhysPiece,
        Fearlessness,
        OneRegret,
    }

    /// <summary>
    /// One row for each CardRef, in the same order. RHYS' PIECE has 3 copies although 2 may be in
    /// play, which is how a third can push out the oldest.
    /// </summary>
    private static readonly CardRow[] Cards =
    [
        new(CardRef.Rhys, "BARE TEETH", CardType.Fighter, AttackType: Attack.Type.Punch, ChargedName: "TOOTH AND NAIL"),
        new(CardRef.RuthlessPounce, "RUTHLESS POUNCE", CardType.Attack, Copies: 3, Attack.Type.Grapple),
        new(CardRef.RazorHook, "RAZOR HOOK", CardType.Attack, Copies: 3, Attack.Type.Punch),
        new(CardRef.SweepTheLeg, "SWEEP THE LEG", CardType.Attack, Copies: 3, Attack.Type.Kick),
        new(CardRef.KnivesOut, "KNIVES OUT", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.FlankingStep, "FLANKING STEP", CardType.Tactic, Copies: 3),
        new(CardRef.Prowl, "PROWL", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.CutAndRun, "CUT & RUN", CardType.Ability, Copies: 3),
        new(CardRef.RhysPiece, "RHYS' PIECE", CardType.Gear, Copies: 3),
        new(CardRef.Fearlessness, "FEARLESSNESS", CardType.Perk),
        new(CardRef.OneRegret, "ONE REGRET", CardType.Penalty),
    ];

    /// <summary>
    /// Static fields are initialised from top to bottom, so this and the next one must stay below
    /// Cards, which would still be null above them.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();

    public RhysCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, revealed)
    {
    }

    public RhysCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// A _ref beyond the table gives the default value here instead of an exception.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    /// <summary>The character card counts the enemies that were engaged with Rhys when his turn started.</summary>
    public bool StartedTurnUnengaged() => GetFighter().GetMainCard().GetGenericCounter() == 0;

    /// <summary>The minions within a range that have this much health left, or less.</summary>
    public List<BoardToken> getMinionsByHealthRemaining(CharacterModel character, int range, int health) =>
        _board.GetMinionTokens(character, range).FindAll(minion => minion.GetCharacter()?.GetHealth() <= health);

    /// <summary>
    /// The "or" belongs to the pattern after "is", so the base check applies to all three kinds.
    /// </summary>
    public override bool CanAction() => base.CanAction() && Kind is CardRef.Rhys or CardRef.KnivesOut or CardRef.RhysPiece;

    public override bool CanExhaust() => base.CanExhaust() && Kind switch
    {
        CardRef.FlankingStep or CardRef.Prowl => true,
        CardRef.Fearlessness => !IsEngaged,
        _ => false,
    };

    /// <summary>
    /// KNIVES OUT needs a piece that is not already acting, the same filter that its feint uses to
    /// find one, so the feint is not offered with nothing to resolve.
    /// </summary>
    public override bool CanFeint() => base.CanFeint() && Kind switch
    {
        CardRef.FlankingStep or CardRef.Fearlessness => true,
        CardRef.KnivesOut => ExceptActing(GetRhysPiecesInPlay()).Count > 0,
        CardRef.Prowl => GetPrey().Count > 0,
        _ => false,
    };

    public override bool CanInteract(FighterModel? fighter) => false;

    /// <summary>
    /// The base is not asked here: the penalty can be activated just while it is due.
    /// </summary>
    public override bool CanActivate() => Kind == CardRef.OneRegret && IsDue;

    public override Task TurnStarted() => Kind switch
    {
        CardRef.Rhys => StartTurn(),
        CardRef.KnivesOut => GuardWithKnives(),
        _ => Task.CompletedTask,
    };

    /// <summary>
    /// Each copy that gets this call adds its own bonus, so two plain copies give +2 punch damage
    /// and two upgraded ones +4.
    /// </summary>
    public override Task ModifyOutgoingAttack(List<BoardToken> targets, Attack attack)
    {
        if (Kind == CardRef.RhysPiece)
            attack.AddDamage(Attack.Type.Punch, PieceDamage, this);
        return Task.CompletedTask;
    }

    /// <summary>
    /// The card's own effect finishes before the base goes on. For a third RHYS' PIECE this means
    /// that the oldest copy is discarded first.
    /// </summary>
    public override async Task ResolvePlayCard(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.RuthlessPounce => PlayRuthlessPounce(),
            CardRef.RazorHook => PlayRazorHook(),
            CardRef.SweepTheLeg => PlaySweepTheLeg(),
            CardRef.CutAndRun => PlayCutAndRun(),
            CardRef.RhysPiece => MakeRoomForPiece(),
            _ => Task.CompletedTask,
        });
        await base.ResolvePlayCard(minimizeCard);
    }

    /// <summary>
    /// DoSideAction gets both actions of the character card as methods, so neither starts before it
    /// has chosen.
    /// </summary>
    public override async Task ResolveAction(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.Rhys => DoSideAction(DoActionBareTeeth, DoActionToothAndNail),
            CardRef.KnivesOut => DoActionKnivesOut(),
            CardRef.RhysPiece => DoActionRhysPiece(),
            _ => Task.CompletedTask,
        });
        await base.ResolveAction(minimizeCard);
    }

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.FlankingStep => ExhaustFlankingStep(),
            CardRef.Prowl => ExhaustProwl(),
            CardRef.Fearlessness => ExhaustFearlessness(),
            _ => Task.CompletedTask,
        });
        await base.ResolveExhaust(minimizeCard);
    }

    public override async Task ResolveFeint(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.KnivesOut => FeintKnivesOut(),
            CardRef.FlankingStep => FeintFlankingStep(),
            CardRef.Prowl => FeintProwl(),
            CardRef.Fearlessness => FeintFearlessness(),
            _ => Task.CompletedTask,
        });
        await base.ResolveFeint(minimizeCard);
    }

    /// <summary>The penalty ends its fighter's reaction itself.</summary>
    public override Task ResolveActivation(Action? minimizeCard) =>
        Kind == CardRef.OneRegret ? ActivateOneRegret() : Task.CompletedTask;
}
