/*
 * Defines Gabriel's cards and routes each game event to the effect of the card concerned. The
 * stored _ref picks both the table row and the Kind, and each override switches on Kind. The Can
 * methods decide what may be used; the Resolve methods run the effect first and then, in most
 * cases, the base class to finish the step. Two exceptions finish it themselves: an attack card
 * that stays in the hand, and the penalty's activation.
 */
namespace Ostrovane.Decks;

/// <summary>GABRIEL chains one Strike into the next, and takes the defense tokens of those he is engaged with.</summary>
internal sealed partial class GabrielCard : FighterCard
{
    /// <summary>
    /// The order must match the rows of Cards, because _ref is cast to this enum and also used as
    /// the index into that table.
    /// </summary>
    public enum CardRef
    {
        Gabriel,
        HammerfistHold,
        KnifehandStrike,
        LeapingPisao,
        GroundFighter,
        GracieMaster,
        Wristlock,
        BackAlleyBaiana,
        BackMountSetup,
        LetterFromRegina,
        RansomNote,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.Gabriel, "DE LA RIVA GUARD", CardType.Fighter, AttackType: Attack.Type.Grapple, ChargedName: "BERIMBOLO"),
        new(CardRef.HammerfistHold, "HAMMERFIST HOLD", CardType.Attack, Copies: 3, Attack.Type.Grapple),
        new(CardRef.KnifehandStrike, "KNIFEHAND STRIKE", CardType.Attack, Copies: 3, Attack.Type.Punch),
        new(CardRef.LeapingPisao, "LEAPING PISAO", CardType.Attack, Copies: 3, Attack.Type.Kick),
        new(CardRef.GroundFighter, "GROUND FIGHTER", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.GracieMaster, "GRACIE MASTER", CardType.Tactic, Copies: 3),
        new(CardRef.Wristlock, "WRISTLOCK", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.BackAlleyBaiana, "BACK ALLEY BAIANA", CardType.Ability, Copies: 3),
        new(CardRef.BackMountSetup, "BACK MOUNT SETUP", CardType.Ability, Copies: 3),
        new(CardRef.LetterFromRegina, "LETTER FROM REGINA", CardType.Perk),
        new(CardRef.RansomNote, "RANSOM NOTE", CardType.Penalty),
    ];

    /// <summary>
    /// Static fields are set from top to bottom, so these two must stay below Cards; above it they
    /// would read a null table.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();

    public GabrielCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, revealed)
    {
    }

    public GabrielCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// An index outside the table gives the default value instead of an exception.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    public override Attack GetDefaultAttackEffects() => new(SoundManager.Effect.Hit, VFXManager.Effect.HitYellow);

    /// <summary>All of Gabriel's attack cards are Strikes.</summary>
    public bool IsStrike() => _type == CardType.Attack;

    /// <summary>
    /// Cards that are being resolved are left out through ExceptActing, so a Strike does not offer
    /// itself as its own follow-up.
    /// </summary>
    public List<CardModel> GetStrikeCardsInHand() => StrikesIn(ExceptActing(GetFighter().GetCardsInHand()));

    public List<CardModel> GetStrikeCardsInDiscard() => StrikesIn(GetFighter().GetDeck().GetDiscardedCards());

    /// <summary>
    /// The type test comes first, so cards of another class in the list are passed over.
    /// </summary>
    private static List<CardModel> StrikesIn(List<CardModel> cards) => cards.FindAll(card => card is GabrielCard own && own.IsStrike());

    /// <summary>
    /// The "or" belongs to the pattern, so the base check applies to both kinds.
    /// </summary>
    public override bool CanAction() => base.CanAction() && Kind is CardRef.Gabriel or CardRef.Wristlock;

    /// <summary>
    /// GROUND FIGHTER needs a Strike in the discard pile as well, or there would be nothing to take
    /// back.
    /// </summary>
    public override bool CanExhaust() => base.CanExhaust() && Kind switch
    {
        CardRef.GroundFighter => IsEngaged && GetStrikeCardsInDiscard().Count > 0,
        CardRef.GracieMaster or CardRef.Wristlock or CardRef.LetterFromRegina => true,
        _ => false,
    };

    /// <summary>
    /// GRACIE MASTER has a feint only once upgraded, and WRISTLOCK needs an engaged enemy to
    /// damage.
    /// </summary>
    public override bool CanFeint() => base.CanFeint() && Kind switch
    {
        CardRef.GroundFighter => true,
        CardRef.GracieMaster => _isUpgraded,
        CardRef.Wristlock => IsEngaged,
        _ => false,
    };

    public override bool CanInteract(FighterModel? fighter) => false;

    public override bool CanActivate() => Kind == CardRef.RansomNote && IsDue;

    public override Task TurnStarted() => Kind == CardRef.GroundFighter ? StartTurnGroundFighter() : Task.CompletedTask;

    public override Task ModifyOutgoingAttack(List<BoardToken> targets, Attack attack) =>
        Kind == CardRef.GracieMaster ? ImproveAttack(attack) : Task.CompletedTask;

    public override async Task ResolvePlayCard(Action? minimizeCard)
    {
        // These two cards decide during their effect whether they stay, so they run before the
        // others. When they give false they match no arm of the second switch and go on to the
        // base class like an ordinary play.
        var staysInHand = Kind switch
        {
            CardRef.KnifehandStrike => await PlayKnifehandStrike(),
            CardRef.LeapingPisao => await PlayLeapingPisao(),
            _ => false,
        };
        if (staysInHand)
        {
            // The base class is skipped for a card that stays, so the play step has to be
            // completed here.
            GetFighter().CompleteActStep(FighterModel.ActStep.PlayCard);
            return;
        }

        await (Kind switch
        {
            CardRef.HammerfistHold => PlayHammerfistHold(minimizeCard),
            CardRef.BackAlleyBaiana => PlayBackAlleyBaiana(),
            CardRef.BackMountSetup => PlayBackMountSetup(),
            _ => Task.CompletedTask,
        });
        await base.ResolvePlayCard(minimizeCard);
    }

    public override async Task ResolveAction(Action? minimizeCard)
    {
        // The character card hands over both of its actions, and DoSideAction settles which one
        // runs.
        await (Kind switch
        {
            CardRef.Gabriel => DoSideAction(DoActionDeLaRivaGuard, DoActionBerimbolo),
            CardRef.Wristlock => DoActionWristlock(),
            _ => Task.CompletedTask,
        });
        await base.ResolveAction(minimizeCard);
    }

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.GroundFighter => ExhaustGroundFighter(),
            CardRef.GracieMaster => ExhaustGracieMaster(),
            CardRef.Wristlock => ExhaustWristlock(),
            CardRef.LetterFromRegina => ExhaustLetterFromRegina(),
            _ => Task.CompletedTask,
        });
        await base.ResolveExhaust(minimizeCard);
    }

    public override async Task ResolveFeint(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.GroundFighter => FeintGroundFighter(),
            CardRef.GracieMaster => FeintGracieMaster(),
            CardRef.Wristlock => FeintWristlock(),
            _ => Task.CompletedTask,
        });
        await base.ResolveFeint(minimizeCard);
    }

    /// <summary>The penalty ends its fighter's reaction itself.</summary>
    public override async Task ResolveActivation(Action? minimizeCard)
    {
        // Other kinds leave without completing any reaction.
        if (Kind != CardRef.RansomNote)
            return;

        await ActivateRansomNote();
        // Comes after the effect, so the reaction stays open while the player pays.
        GetFighter().CompleteReaction(this);
    }
}
