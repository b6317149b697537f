/*
 * Defines Ying Hua's set of cards and routes each use of a card to its effect. The number in _ref
 * selects both the row in Cards and the Kind, and the switches below turn that Kind into one
 * method call. The Can methods decide which uses are open, and the matching Resolve methods run
 * the effect and, except for activation, then hand over to the base class. Lookups in the enemy
 * discard pile also live here, as several effects share them.
 */
namespace Ostrovane.Decks;

/// <summary>YING HUA profits from what lies in the enemy's discard pile, and exhausts her cards in play for stronger attacks.</summary>
internal sealed partial class YingHuaCard : FighterCard
{
    /// <summary>
    /// The order must match the rows of Cards, because _ref is cast to this enum and also used as
    /// an index there. For example, 3 is NoShadowKick and has to find the NO SHADOW KICK row. A new
    /// card needs its entry at the same position in both.
    /// </summary>
    public enum CardRef
    {
        YingHua,
        Apprehend,
        LongArmOfTheLaw,
        NoShadowKick,
        Hunch,
        RemainSilent,
        ObserveAndReport,
        PhoenixTail,
        FallBack,
        Informant,
        ChasingLeads,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.YingHua, "INTERROGATE", CardType.Fighter, AttackType: Attack.Type.Grapple, ChargedName: "DEAD TO RIGHTS"),
        new(CardRef.Apprehend, "APPREHEND", CardType.Attack, Copies: 3, Attack.Type.Grapple),
        new(CardRef.LongArmOfTheLaw, "LONG ARM OF THE LAW", CardType.Attack, Copies: 3, Attack.Type.Punch),
        new(CardRef.NoShadowKick, "NO SHADOW KICK", CardType.Attack, Copies: 3, Attack.Type.Kick),
        new(CardRef.Hunch, "HUNCH", CardType.Tactic, Copies: 3),
        new(CardRef.RemainSilent, "REMAIN SILENT", CardType.Tactic, Copies: 3),
        new(CardRef.ObserveAndReport, "OBSERVE & REPORT", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.PhoenixTail, "PHOENIX TAIL", CardType.Ability, Copies: 3, Attack.Type.Kick),
        new(CardRef.FallBack, "FALL BACK", CardType.Ability, Copies: 3),
        new(CardRef.Informant, "INFORMANT", CardType.Perk),
        new(CardRef.ChasingLeads, "CHASING LEADS", CardType.Penalty),
    ];

    /// <summary>
    /// Static fields are set in the order they are written, so this line and the next must stay
    /// below Cards, or they would read it while it is still null.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();

    public YingHuaCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, revealed)
    {
    }

    public YingHuaCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// Gives the default value instead of throwing when _ref lies beyond the last row.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    private CardDeckModel EnemyDeck => _gameManager.GetEnemy().GetDeck();

    /// <summary>
    /// Compares display names exactly, so a minion matches its copies only while figure and card
    /// share the same name. Gives 0 when none lies there.
    /// </summary>
    public int GetEnemyDiscardCount(string name) => EnemyDeck.GetDiscardedCards().Count(card => card.GetDisplayName() == name);

    public CardModel? GetEnemyDiscard(string name) => EnemyDeck.GetDiscardedCards().Find(card => card.GetDisplayName() == name);

    public List<CardModel> GetDiscardedTacticCards() =>
        GetFighter().GetDeck().GetDiscardedCards().FindAll(card => card.GetCardType() == CardType.Tactic);

    /// <summary>
    /// The "or" belongs to the pattern, so the base check applies to both kinds.
    /// </summary>
    public override bool CanAction() => base.CanAction() && Kind is CardRef.YingHua or CardRef.Hunch;

    /// <summary>The upgraded HUNCH has no button: it is offered when a minion wounds her.</summary>
    public override bool CanExhaust() => base.CanExhaust() && Kind switch
    {
        CardRef.RemainSilent or CardRef.ObserveAndReport => true,
        CardRef.Informant => GetFighter().GetDefense() > 0 && GetDiscardedTacticCards().Count > 0,
        _ => false,
    };

    public override bool CanFeint() => base.CanFeint() && Kind == CardRef.ObserveAndReport;

    public override bool CanInteract(FighterModel? fighter) => false;

    /// <summary>
    /// Depends on the kind and IsDue alone, without asking the base class.
    /// </summary>
    public override bool CanActivate() => Kind == CardRef.ChasingLeads && IsDue;

    public override async Task ResolvePlayCard(Action? minimizeCard)
    {
        // Only the arm that matches starts its task. HUNCH and OBSERVE & REPORT have no effect on
        // being played, since theirs come from later uses, and go straight to the base step.
        await (Kind switch
        {
            CardRef.Apprehend => PlayApprehend(),
            CardRef.LongArmOfTheLaw => PlayLongArmOfTheLaw(),
            CardRef.NoShadowKick => PlayNoShadowKick(),
            CardRef.RemainSilent => PlayRemainSilent(),
            CardRef.PhoenixTail => PlayPhoenixTail(),
            CardRef.FallBack => PlayFallBack(),
            _ => Task.CompletedTask,
        });
        await base.ResolvePlayCard(minimizeCard);
    }

    public override async Task ResolveAction(Action? minimizeCard)
    {
        // Both side actions are handed over as methods, not called here, so that DoSideAction can
        // run the one for the side in use.
        await (Kind switch
        {
            CardRef.YingHua => DoSideAction(DoActionInterrogate, DoActionDeadToRights),
            CardRef.Hunch => DoActionHunch(),
            _ => Task.CompletedTask,
        });
        await base.ResolveAction(minimizeCard);
    }

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.RemainSilent => ExhaustRemainSilent(),
            CardRef.ObserveAndReport => ExhaustObserveAndReport(),
            CardRef.Informant => ExhaustInformant(),
            _ => Task.CompletedTask,
        });
        await base.ResolveExhaust(minimizeCard);
    }

    public override async Task ResolveFeint(Action? minimizeCard)
    {
        if (Kind == CardRef.ObserveAndReport)
            await FeintObserveAndReport();
        await base.ResolveFeint(minimizeCard);
    }

    /// <summary>The penalty ends its fighter's reaction itself.</summary>
    public override Task ResolveActivation(Action? minimizeCard) =>
        Kind == CardRef.ChasingLeads ? ActivateChasingLeads() : Task.CompletedTask;
}
