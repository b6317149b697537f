/*
 * Defines the cards of Natalia's deck, the conditions for using them and the effect that each use
 * starts. One class serves all the kinds: _ref selects the row in Cards and, cast to CardRef, the
 * branch taken in the overrides. The Can methods decide whether a use is allowed; the Resolve
 * methods then await the effect for the Kind, and most of them finish in the base class. Turn
 * start, charging, attacks and wounds arrive through further overrides, which let a card act
 * without being played at that moment. The Stealth queries read the fighter's hand and discard
 * pile afresh on each call.
 */
namespace Ostrovane.Decks;

/// <summary>NATALIA's Stealth cards go on working from her discard pile.</summary>
internal sealed partial class NataliaCard : FighterCard
{
    /// <summary>
    /// The values double as indexes into Cards, so members and rows must stay in the same order; a
    /// member inserted here needs its row at the same position there.
    /// </summary>
    public enum CardRef
    {
        Natalia,
        RushB,
        RazorsEdge,
        Disarm,
        SonicBlade,
        SnapKick,
        Commando,
        Recon,
        Infiltrate,
        Zane,
        OrphanedAgain,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.Natalia, "CRIPPLING STRIKE", CardType.Fighter, ChargedName: "INCURSION"),
        new(CardRef.RushB, "RUSH B.", CardType.Ability, Copies: 3),
        new(CardRef.RazorsEdge, "RAZOR'S EDGE", CardType.Ability, Copies: 3),
        new(CardRef.Disarm, "DISARM", CardType.Attack, Copies: 3, Attack.Type.Grapple),
        new(CardRef.SonicBlade, "SONIC BLADE", CardType.Attack, Copies: 3, Attack.Type.Punch),
        new(CardRef.SnapKick, "SNAP KICK", CardType.Attack, Copies: 3, Attack.Type.Kick),
        new(CardRef.Commando, "COMMANDO", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.Recon, "RECON", CardType.Tactic, Copies: 3),
        new(CardRef.Infiltrate, "INFILTRATE", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.Zane, "ZANE", CardType.Perk),
        new(CardRef.OrphanedAgain, "ORPHANED AGAIN", CardType.Penalty),
    ];

    /// <summary>
    /// Static fields are initialised in textual order, so this and the next field must stay below
    /// Cards, which would otherwise still be null when read.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();

    // Never saved: no snapshot is taken during a Feint.
    private bool _isFeinting;

    public NataliaCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, revealed)
    {
    }

    public NataliaCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// A _ref outside the table yields the default instead of throwing.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    private bool IsIncursion => Kind == CardRef.Natalia && GetFighter().IsCharged();

    public override Attack GetDefaultAttackEffects() => new(SoundManager.Effect.Hit, VFXManager.Effect.HitRed);

    public bool IsStealthCard() => Kind is CardRef.SnapKick or CardRef.Commando or CardRef.Recon or CardRef.Infiltrate;

    public bool IsFeinting() => _isFeinting;

    public void SetFeinting(bool isFeinting) => _isFeinting = isFeinting;

    public List<CardModel> GetStealthCardsInDiscard() => FilterStealth(GetFighter().GetDeck().GetDiscardedCards());

    public List<CardModel> GetStealthCardsInHand() => FilterStealth(GetFighter().GetCardsInHand());

    public List<CardModel> GetAttackCardsInDiscard() =>
        GetFighter().GetDeck().GetDiscardedCards().FindAll(card => card.GetCardType() == CardType.Attack);

    public NataliaCard? GetNataliaCardFromPlay(CardRef cardRef) => Find(cardRef, GetFighter().GetCardsInPlayArea());

    /// <summary>
    /// Drops a Natalia card whose Feint is being resolved, so that its own effect cannot pick it;
    /// cards of other classes pass the filter untouched.
    /// </summary>
    public List<CardModel> GetCardsInPlayExceptMainCardAndFeinting() =>
        GetFighter().GetCardsInPlayExceptMainCard().FindAll(card => card is not NataliaCard own || !own.IsFeinting());

    public override bool CanAction() => base.CanAction() && Kind is CardRef.Natalia or CardRef.Commando or CardRef.Infiltrate;

    /// <summary>
    /// RECON and INFILTRATE both take a Stealth card out of the discard pile, so an empty selection
    /// there blocks them. INFILTRATE also needs Natalia to be unengaged, as its text says.
    /// </summary>
    public override bool CanExhaust() => base.CanExhaust() && Kind switch
    {
        CardRef.Recon => GetStealthCardsInDiscard().Count > 0,
        CardRef.Infiltrate => GetStealthCardsInDiscard().Count > 0 && !IsEngaged,
        CardRef.Zane => true,
        _ => false,
    };

    /// <summary>
    /// COMMANDO can Feint in both versions, RECON when upgraded, matching the section that its
    /// plain text leaves out.
    /// </summary>
    public override bool CanFeint() => base.CanFeint() && (Kind == CardRef.Commando || Kind == CardRef.Recon && _isUpgraded);

    public override bool CanInteract(FighterModel? fighter) => false;

    public override bool CanActivate() => Kind == CardRef.OrphanedAgain && IsDue;

    public override void InitCard()
    {
        if (Kind == CardRef.Zane)
            SetGenericCounter(ZaneHealth);
        base.InitCard();
    }

    public override Task TurnStarted()
    {
        // The uncharged side gives no extra spaces, and for other kinds IsIncursion is false.
        if (IsIncursion)
            GetFighter().IncreaseMovement(IncursionSpaces);
        return Task.CompletedTask;
    }

    /// <summary>A turn that has not started gets the charged side's spaces when it does.</summary>
    public override Task FighterCharged()
    {
        if (GetFighter().GetPhase() != FighterModel.Phase.NotStarted && !HasExtraMoves)
            GetFighter().IncreaseMovement(IncursionSpaces);
        return Task.CompletedTask;
    }

    /// <summary>
    /// The main card makes the RECON offer; a RECON asked directly answers false, so the prompt
    /// does not come from each copy.
    /// </summary>
    public override Task<bool> CancelEnemyAttack(CharacterModel attacker, string name, List<BoardToken> targets) =>
        Kind == CardRef.Natalia ? OfferRecon(name, targets) : Task.FromResult(false);

    public override Task<int> GetBonusAttackDice(
        CharacterModel attacker, List<BoardToken> targets, Attack.Type attackType, Attack bonusDamage) =>
        Task.FromResult(Kind == CardRef.Commando ? 1 : 0);

    public override Task ModifyOutgoingAttack(List<BoardToken> targets, Attack attack)
    {
        // The list pattern fails on an empty target list, so RUSH B. then adds nothing, and with
        // several targets the first one decides. Once HasBeenTargeted is true for that enemy,
        // entering another space beside it brings no second bonus. INCURSION adds its 1 direct
        // damage without looking at the targets.
        if (IsIncursion || Kind == CardRef.RushB && targets is [var target, ..] && !GetFighter().HasBeenTargeted(target))
            attack.AddDamage(Attack.Type.Direct, 1, this);
        return Kind == CardRef.Commando && _isUpgraded ? OfferDirectDamage(attack) : Task.CompletedTask;
    }

    /// <summary>
    /// Passes the wounds on unchanged and reacts to them on the way. A defeat is judged by
    /// comparing the wounds with the health at this moment: 2 wounds on an enemy with 2 health
    /// count for the penalty, 1 wound does not. A character without a token is not counted.
    /// </summary>
    public override async Task<int> HandleCharacterWounded(CharacterModel character, int wounds)
    {
        if (character == GetFighter())
            await EndangerZane();
        else if (character.GetToken()?.IsEnemyToken() == true && wounds >= character.GetHealth())
            await CountDefeatedEnemy();
        return wounds;
    }

    public override async Task ResolvePlayCard(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.RushB => PlayRushB(),
            CardRef.RazorsEdge => PlayRazorsEdge(),
            CardRef.Disarm => PlayDisarm(minimizeCard),
            CardRef.SonicBlade => PlaySonicBlade(minimizeCard),
            CardRef.SnapKick => PlaySnapKick(minimizeCard),
            _ => Task.CompletedTask,
        });
        await base.ResolvePlayCard(minimizeCard);
    }

    public override async Task ResolveAction(Action? minimizeCard)
    {
        // IsIncursion is read before the effect starts, so the side showing at that time decides,
        // even though INCURSION's text flips the card at its end.
        await (Kind switch
        {
            CardRef.Natalia => IsIncursion ? DoActionIncursion() : DoActionCripplingStrike(minimizeCard),
            CardRef.Commando => DoActionCommando(),
            CardRef.Infiltrate => DoActionInfiltrate(minimizeCard),
            _ => Task.CompletedTask,
        });
        await base.ResolveAction(minimizeCard);
        // By its text INFILTRATE may discard itself during its action, so its completion has this
        // extra step, which has to follow the base call.
        if (Kind == CardRef.Infiltrate)
            CompleteActionOutOfPlay();
    }

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.Recon => ExhaustRecon(minimizeCard),
            CardRef.Infiltrate => ExhaustInfiltrate(minimizeCard),
            CardRef.Zane => ExhaustZane(minimizeCard),
            _ => Task.CompletedTask,
        });

        // A RECON that has discarded itself must not come back exhausted.
        if (!_isDiscarded)
            await base.ResolveExhaust(minimizeCard);
    }

    public override async Task ResolveFeint(Action? minimizeCard)
    {
        // The flag stays up through both the effect and the base call, keeping this card out of
        // GetCardsInPlayExceptMainCardAndFeinting. A return added in between would leave the card
        // hidden from that list after the Feint.
        SetFeinting(true);
        await (Kind switch
        {
            CardRef.Commando => FeintCommando(minimizeCard),
            CardRef.Recon => FeintRecon(minimizeCard),
            _ => Task.CompletedTask,
        });
        await base.ResolveFeint(minimizeCard);
        SetFeinting(false);
    }

    /// <summary>The penalty ends its fighter's reaction itself.</summary>
    public override Task ResolveActivation(Action? minimizeCard) =>
        Kind == CardRef.OrphanedAgain ? ActivateOrphanedAgain() : Task.CompletedTask;

    /// <summary>
    /// FindAll builds a new list, so a caller may change the result without disturbing the list
    /// passed in.
    /// </summary>
    private static List<CardModel> FilterStealth(List<CardModel> cards) =>
        cards.FindAll(card => card is NataliaCard own && own.IsStealthCard());

    /// <summary>
    /// With several copies present the first in list order is returned, and null if there is none.
    /// </summary>
    private static NataliaCard? Find(CardRef kind, List<CardModel> cards) =>
        cards.OfType<NataliaCard>().FirstOrDefault(card => card.Kind == kind);
}
