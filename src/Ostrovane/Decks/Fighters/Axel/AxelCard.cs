/*
 * Lists Axel's cards and decides, from the card's Kind and type, when each can be used and which
 * effect then runs. _ref identifies the card: it indexes Cards and is cast to CardRef for the
 * switches. Playing, acting, exhausting and feinting first await the chosen effect and then hand
 * over to the base class, except that Annabelle's feint removes the card instead. The public
 * distance and defense checks belong to AmberAlert and are shared by its conditions, effects and
 * icons.
 */
namespace Ostrovane.Decks;

/// <summary>AXEL hoards defense tokens, takes them from his enemies and turns them into dice and damage.</summary>
internal sealed partial class AxelCard : FighterCard
{
    /// <summary>
    /// Values count up from 0 and must keep the order of the rows in Cards, which are looked up by
    /// that number.
    /// </summary>
    public enum CardRef
    {
        Axel,
        CounterAssault,
        DroppingGuard,
        CalculatedKick,
        CautiousTactics,
        DefensiveTraining,
        KeepingTheAdvantage,
        Regroup,
        CoordinatedOffensive,
        Annabelle,
        AmberAlert,
    }

    /// <summary>
    /// The card type given here steers behaviour: Tactic and Perk open up exhausting and feinting.
    /// A new card of either type therefore needs an arm in both ResolveExhaust and ResolveFeint, or
    /// using it would bring no effect of its own.
    /// </summary>
    private static readonly CardRow[] Cards =
    [
        new(CardRef.Axel, "DEFENSIVE STANCE", CardType.Fighter, AttackType: Attack.Type.Punch, ChargedName: "TURN THE TABLES"),
        new(CardRef.CounterAssault, "COUNTER ASSAULT", CardType.Attack, Copies: 3, Attack.Type.Grapple),
        new(CardRef.DroppingGuard, "DROPPING GUARD", CardType.Attack, Copies: 3, Attack.Type.Punch),
        new(CardRef.CalculatedKick, "CALCULATED KICK", CardType.Attack, Copies: 3, Attack.Type.Kick),
        new(CardRef.CautiousTactics, "CAUTIOUS TACTICS", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.DefensiveTraining, "DEFENSIVE TRAINING", CardType.Tactic, Copies: 3),
        new(CardRef.KeepingTheAdvantage, "KEEPING THE ADVANTAGE", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.Regroup, "REGROUP", CardType.Ability, Copies: 3),
        new(CardRef.CoordinatedOffensive, "COORDINATED OFFENSIVE", CardType.Ability, Copies: 3),
        new(CardRef.Annabelle, "ANNABELLE", CardType.Perk),
        new(CardRef.AmberAlert, "AMBER ALERT", CardType.Penalty),
    ];

    /// <summary>
    /// Derived from Cards, and so placed after it; static fields are initialized from top to
    /// bottom.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();

    public AxelCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, revealed)
    {
    }

    public AxelCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// Does not throw for an index outside the table but gives the default value.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    /// <summary>From Axel to the nearest space on which the stage puts crates, with one on it or not; -1 when it has none.</summary>
    public int GetLeastLootSpaceDistance() =>
        _board.GetHexes(_gameManager.GetStage().GetLootSpawnLocations())
            .Select(hex => _board.GetHexDistance(hex, Actor?.GetHex()))
            .DefaultIfEmpty(-1)
            .Min();

    /// <summary>
    /// Only a distance of exactly 0 counts. The -1 of a stage without crate spaces therefore gives
    /// false and cannot pass for standing on one.
    /// </summary>
    public bool IsLootSpace() => GetLeastLootSpaceDistance() == 0;

    /// <summary>
    /// Needs at least one token of every kind, not a total: many of one kind do not make up for a
    /// missing other.
    /// </summary>
    public bool HasEachDefense() => Defense.Kinds.All(kind => GetFighter().GetDefense(kind) > 0);

    /// <summary>
    /// Both names after "is" form one pattern, so the base condition applies to CautiousTactics as
    /// well as to Axel.
    /// </summary>
    public override bool CanAction() => base.CanAction() && Kind is CardRef.Axel or CardRef.CautiousTactics;

    public override bool CanExhaust() => base.CanExhaust() && _type is CardType.Tactic or CardType.Perk;

    /// <summary>
    /// The same cards as for exhausting, the three tactics and the perk; which of the two uses is
    /// open at a given moment is up to the base condition.
    /// </summary>
    public override bool CanFeint() => base.CanFeint() && _type is CardType.Tactic or CardType.Perk;

    /// <summary>Any fighter may spend the action; place and price are always Axel's.</summary>
    public override bool CanInteract(FighterModel? fighter) =>
        Kind == CardRef.AmberAlert && base.CanInteract(fighter) && IsLootSpace() && HasEachDefense();

    public override bool CanActivate() => Kind == CardRef.AmberAlert && IsDue;

    /// <summary>The character card answers for every DEFENSIVE TRAINING, so that the player is asked only once.</summary>
    public override Task TurnStarted() => Kind == CardRef.Axel ? StartTurnDefensiveTraining() : Task.CompletedTask;

    /// <summary>
    /// Asked of a card for an attack, and answers with 1 or 0. The die does not grow with the lead
    /// in tokens or the number of targets.
    /// </summary>
    public override Task<int> GetBonusAttackDice(
        CharacterModel attacker, List<BoardToken> targets, Attack.Type attackType, Attack bonusDamage) =>
        Task.FromResult(Kind == CardRef.KeepingTheAdvantage && HasTheAdvantage(targets) ? 1 : 0);

    public override async Task ResolvePlayCard(Action? minimizeCard)
    {
        // Tactics and the other cards without an effect on being played pass through the default
        // arm and get only the base class's handling.
        await (Kind switch
        {
            CardRef.CounterAssault => PlayCounterAssault(),
            CardRef.DroppingGuard => PlayDroppingGuard(),
            CardRef.CalculatedKick => PlayCalculatedKick(),
            CardRef.Regroup => PlayRegroup(),
            CardRef.CoordinatedOffensive => PlayCoordinatedOffensive(),
            _ => Task.CompletedTask,
        });
        await base.ResolvePlayCard(minimizeCard);
    }

    public override async Task ResolveAction(Action? minimizeCard)
    {
        // The side methods are handed over as delegates, so DoSideAction can run one and leave the
        // other unstarted.
        await (Kind switch
        {
            CardRef.Axel => DoSideAction(DoActionDefensiveStance, DoActionTurnTheTables),
            CardRef.CautiousTactics => DoActionCautiousTactics(),
            _ => Task.CompletedTask,
        });
        await base.ResolveAction(minimizeCard);
    }

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.CautiousTactics => ExhaustCautiousTactics(),
            CardRef.DefensiveTraining => ExhaustDefensiveTraining(),
            CardRef.KeepingTheAdvantage => ExhaustKeepingTheAdvantage(),
            CardRef.Annabelle => ExhaustAnnabelle(),
            _ => Task.CompletedTask,
        });
        await base.ResolveExhaust(minimizeCard);
    }

    public override async Task ResolveFeint(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.CautiousTactics => FeintCautiousTactics(),
            CardRef.DefensiveTraining => FeintDefensiveTraining(),
            CardRef.KeepingTheAdvantage => FeintKeepingTheAdvantage(),
            CardRef.Annabelle => FeintAnnabelle(),
            _ => Task.CompletedTask,
        });
        // By now the loot draws are queued. Clearing the area takes Annabelle out of the game, so
        // the base class's steps for a feinted card, which would treat it as still in use, are
        // skipped for it alone.
        if (Kind == CardRef.Annabelle)
            SetCurrentArea(null, null);
        else
            await base.ResolveFeint(minimizeCard);
    }

    public override async Task ResolveInteract(FighterModel fighter)
    {
        if (Kind == CardRef.AmberAlert)
            await InteractAmberAlert();
        // Runs for each interaction, even if InteractAmberAlert turned back at its checks without
        // taking any tokens.
        await base.ResolveInteract(fighter);
    }

    /// <summary>The penalty ends its fighter's reaction itself.</summary>
    public override Task ResolveActivation(Action? minimizeCard) =>
        Kind == CardRef.AmberAlert ? ActivateAmberAlert() : Task.CompletedTask;
}
