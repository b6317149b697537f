/*
 * Defines Megan's deck and routes the game's calls to the effect of the card at hand. One class
 * serves all the kinds: _ref is both the position in the Cards table and the value of the CardRef
 * enum, and Kind turns it into the switch value. The Can overrides decide what a card offers, and
 * the matching Resolve overrides run it and then hand over to the base class. Passive cards act
 * through the turn and attack hooks instead.
 */
namespace Ostrovane.Decks;

/// <summary>MEGAN gathers Chi tactics. They strengthen her attacks, and her own action sets off their Channeled effects.</summary>
internal sealed partial class MeganCard : FighterCard
{
    /// <summary>
    /// The order is data, since _ref is cast to this enum and also indexes Cards. A new kind must
    /// take the same position in both.
    /// </summary>
    public enum CardRef
    {
        Megan,
        FinalCut,
        ProjectedChi,
        BarrierOfWill,
        StageDive,
        GaleForce,
        FocusedResolve,
        FlyingKnee,
        VaultingKick,
        BrotherhoodsBane,
        BigKiss,
    }

    /// <summary>
    /// Rows are found by position, not by their first value. A _ref of 4 means StageDive in the
    /// enum and must hit the STAGE DIVE row here.
    /// </summary>
    private static readonly CardRow[] Cards =
    [
        new(CardRef.Megan, "FEET OF FURY", CardType.Fighter, AttackType: Attack.Type.Kick, ChargedName: "PATIENCE REWARDED"),
        new(CardRef.FinalCut, "FINAL CUT", CardType.Attack, Copies: 3, Attack.Type.Kick),
        new(CardRef.ProjectedChi, "PROJECTED CHI", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.BarrierOfWill, "BARRIER OF WILL", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.StageDive, "STAGE DIVE", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.GaleForce, "GALE FORCE", CardType.Attack, Copies: 3, Attack.Type.Punch),
        new(CardRef.FocusedResolve, "FOCUSED RESOLVE", CardType.Attack, Copies: 3, Attack.Type.Grapple),
        new(CardRef.FlyingKnee, "FLYING KNEE", CardType.Ability, Copies: 3),
        new(CardRef.VaultingKick, "VAULTING KICK", CardType.Attack, Copies: 3, Attack.Type.Kick),
        new(CardRef.BrotherhoodsBane, "BROTHERHOOD'S BANE", CardType.Perk),
        new(CardRef.BigKiss, "BIG KISS", CardType.Penalty),
    ];

    /// <summary>
    /// Static fields are initialized in the order they are written, so these two have to stay below
    /// Cards, which would still be null above them.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();

    public MeganCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, revealed)
    {
    }

    public MeganCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// An index outside the table gives the default instead of an exception.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    public override Attack GetDefaultAttackEffects() => new(SoundManager.Effect.Hit, VFXManager.Effect.HitBlue);

    /// <summary>All of Megan's tactics are Chi cards.</summary>
    public bool IsChiCard() => _type == CardType.Tactic;

    /// <summary>
    /// The list is built at each call, so a count taken after a discard or an attack can differ
    /// from one taken before it.
    /// </summary>
    public List<CardModel> GetChiCardsInPlay() => GetCardsInPlay<MeganCard>(card => card.IsChiCard());

    public override bool CanAction() => base.CanAction() && Kind == CardRef.Megan;

    /// <summary>
    /// The base check comes first and can rule out exhausting for any kind. PROJECTED CHI has this
    /// ability only when upgraded, as its rule text says; kinds not named here have none.
    /// </summary>
    public override bool CanExhaust() => base.CanExhaust() && Kind switch
    {
        CardRef.ProjectedChi => _isUpgraded,
        CardRef.BarrierOfWill or CardRef.BrotherhoodsBane => true,
        _ => false,
    };

    public override bool CanFeint() => base.CanFeint() && Kind == CardRef.BrotherhoodsBane;

    public override bool CanInteract(FighterModel? fighter) => base.CanInteract(fighter) && Kind == CardRef.ProjectedChi;

    public override Task TurnStarted()
    {
        // The tokens are random here, while the Exhaust of the same card goes through GainDefense.
        // Both use BarrierOfWillAmount.
        if (Kind == CardRef.BarrierOfWill)
            GetFighter().AddDefense(Defense.Type.Random, BarrierOfWillAmount);
        return Task.CompletedTask;
    }

    public override Task ModifyOutgoingAttack(List<BoardToken> targets, Attack attack)
    {
        // The bonus is added to the attack passed in, with this card as its source. STAGE DIVE
        // adds a flat 1. FOCUSED RESOLVE adds the Chi cards in play at this moment: with 2 of them
        // an upgraded card adds 2 direct damage, a plain one 2 general.
        if (Kind == CardRef.StageDive)
            attack.AddDamage(Upgraded(Attack.Type.Direct, Attack.Type.Kick), 1, this);
        else if (Kind == CardRef.FocusedResolve)
            attack.AddDamage(Upgraded(Attack.Type.Direct, Attack.Type.General), GetChiCardsInPlay().Count, this);
        return Task.CompletedTask;
    }

    public override Task DoAttackFollowUp(List<BoardToken> targets, Attack attack) =>
        Kind == CardRef.StageDive ? OfferStageDive() : Task.CompletedTask;

    public override Task ResolveReveal(Action? minimizeCard) =>
        Kind == CardRef.BigKiss ? RevealBigKiss() : base.ResolveReveal(minimizeCard);

    public override async Task ResolvePlayCard(Action? minimizeCard)
    {
        // The switch yields a task for each kind, and the completed task lets a card without an
        // effect here go on to the base call.
        await (Kind switch
        {
            CardRef.FinalCut => FinalCut(),
            CardRef.GaleForce => GaleForce(minimizeCard),
            CardRef.FocusedResolve => FocusedResolve(),
            CardRef.FlyingKnee => FlyingKnee(),
            CardRef.VaultingKick => VaultingKick(),
            _ => Task.CompletedTask,
        });
        // The base step waits until the card's own effect, with its player choices, is done.
        await base.ResolvePlayCard(minimizeCard);
    }

    public override async Task ResolveAction(Action? minimizeCard)
    {
        // The order of the two delegates matters: first the front side with 2 dice, then the
        // charged side with 3 dice and no limit on Channeled cards.
        if (Kind == CardRef.Megan)
            await DoSideAction(() => FeetOfFury(minimizeCard), () => PatienceRewarded(minimizeCard));
        await base.ResolveAction(minimizeCard);
    }

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        // The kinds here have to match those that CanExhaust allows. One allowed there but absent
        // here would exhaust without an effect.
        await (Kind switch
        {
            CardRef.ProjectedChi => ExhaustProjectedChi(),
            CardRef.BarrierOfWill => ExhaustBarrierOfWill(),
            CardRef.BrotherhoodsBane => ExhaustBrotherhoodsBane(),
            _ => Task.CompletedTask,
        });
        await base.ResolveExhaust(minimizeCard);
    }

    public override async Task ResolveFeint(Action? minimizeCard)
    {
        if (Kind == CardRef.BrotherhoodsBane)
            await FeintBrotherhoodsBane();
        await base.ResolveFeint(minimizeCard);
    }

    public override async Task ResolveInteract(FighterModel fighter)
    {
        // The fighter who interacts is passed on, because the benefits go to that fighter and not
        // to the card's owner.
        if (Kind == CardRef.ProjectedChi)
            await InteractProjectedChi(fighter);
        await base.ResolveInteract(fighter);
    }

    /// <summary>The Channeled effects. No button offers them, only Megan's own action.</summary>
    public override Task ResolveSpecial() => Kind switch
    {
        CardRef.ProjectedChi => ChannelProjectedChi(),
        CardRef.BarrierOfWill => Heal(BarrierOfWillAmount),
        CardRef.StageDive => ChannelStageDive(),
        _ => Task.CompletedTask,
    };

    /// <summary>The penalty is attached to a rival, whose own card ends the activation.</summary>
    public override Task ResolveActivation(Action? minimizeCard) =>
        Kind == CardRef.BigKiss ? ActivateBigKiss() : Task.CompletedTask;
}
