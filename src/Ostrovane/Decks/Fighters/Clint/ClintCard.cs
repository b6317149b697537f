/*
 * Defines Clint's cards and routes what the player does with them. The table gives each CardRef
 * its name, type and number of copies, and _ref is both the index into it and the value behind
 * Kind. The Can methods decide what a card offers, and the Resolve methods pick the effect by
 * Kind, await it and then hand over to the base class. GetBonusAttackDice is the side entrance
 * through which STEELY GAZE joins an attack.
 */
namespace Ostrovane.Decks;

/// <summary>CLINT lets tokens gather on his tactics, turn after turn, until the moment is right.</summary>
internal sealed partial class ClintCard : FighterCard
{
    /// <summary>
    /// The order must match the rows of Cards, because the same _ref is cast to this enum and used
    /// as the row index: 4 is TrueGrit and also the fifth row. Inserting a kind in only one of them
    /// shifts the cards after it.
    /// </summary>
    public enum CardRef
    {
        Clint,
        HipToss,
        CheapShot,
        GetBack,
        TrueGrit,
        SteadyHand,
        SteelyGaze,
        LayingDownTheLaw,
        KnowYourEnemy,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.Clint, "COOL HAND", CardType.Fighter, ChargedName: "EAGLE EYE"),
        new(CardRef.HipToss, "HIP TOSS", CardType.Attack, Copies: 3, Attack.Type.Grapple),
        new(CardRef.CheapShot, "CHEAP SHOT", CardType.Attack, Copies: 3, Attack.Type.Punch),
        new(CardRef.GetBack, "GET BACK", CardType.Attack, Copies: 3, Attack.Type.Kick),
        new(CardRef.TrueGrit, "TRUE GRIT", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.SteadyHand, "STEADY HAND", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.SteelyGaze, "STEELY GAZE", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.LayingDownTheLaw, "LAYING DOWN THE LAW", CardType.Ability, Copies: 3),
        new(CardRef.KnowYourEnemy, "KNOW YOUR ENEMY", CardType.Ability, Copies: 3),
    ];

    /// <summary>
    /// Static fields are initialized in the order written, so these two must stay below Cards;
    /// above it they would find it null.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();

    public ClintCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, revealed)
    {
    }

    public ClintCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// A _ref outside the table gives the default and does not throw.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    public override bool CanAction() => base.CanAction() && Kind == CardRef.Clint;

    /// <summary>STEELY GAZE is offered before attacks instead.</summary>
    public override bool CanExhaust() => base.CanExhaust() && Tokens > 0 && Kind is CardRef.TrueGrit or CardRef.SteadyHand;

    /// <summary>
    /// The plain STEELY GAZE is left out because its feint is offered by OfferSteelyGaze during an
    /// attack.
    /// </summary>
    public override bool CanFeint() => base.CanFeint() && Tokens > 0 && Kind switch
    {
        CardRef.TrueGrit or CardRef.SteadyHand => true,
        CardRef.SteelyGaze => _isUpgraded,
        _ => false,
    };

    public override bool CanInteract(FighterModel? fighter) => false;

    /// <summary>The character card speaks for STEELY GAZE, since it also hears of the other fighters' attacks.</summary>
    public override Task<int> GetBonusAttackDice(
        CharacterModel attacker, List<BoardToken> targets, Attack.Type attackType, Attack bonusDamage) =>
        Kind == CardRef.Clint && attacker is FighterModel
        && GetCardsInPlay<ClintCard>(card => card is { Kind: CardRef.SteelyGaze, Tokens: > 0 }) is [.., ClintCard gaze]
            ? gaze.OfferSteelyGaze(bonusDamage)
            : Task.FromResult(0);

    public override async Task ResolvePlayCard(Action? minimizeCard)
    {
        // The guarded arm must stay first, since it takes both strikes once they are upgraded and
        // leaves the next two arms for plain cards.
        await (Kind switch
        {
            CardRef.HipToss or CardRef.CheapShot when _isUpgraded => KnockOutOrToss(),
            CardRef.HipToss => PlayHipToss(),
            CardRef.CheapShot => PlayCheapShot(),
            CardRef.GetBack => PlayGetBack(),
            CardRef.LayingDownTheLaw => PlayLayingDownTheLaw(),
            CardRef.KnowYourEnemy => PlayKnowYourEnemy(),
            _ => Task.CompletedTask,
        });
        await base.ResolvePlayCard(minimizeCard);
    }

    public override async Task ResolveAction(Action? minimizeCard)
    {
        if (Kind == CardRef.Clint)
            await DoSideAction(DoActionCoolHand, DoActionEagleEye);
        await base.ResolveAction(minimizeCard);
    }

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.TrueGrit => ExhaustTrueGrit(),
            CardRef.SteadyHand => ExhaustSteadyHand(),
            _ => Task.CompletedTask,
        });
        await base.ResolveExhaust(minimizeCard);
    }

    public override async Task ResolveFeint(Action? minimizeCard)
    {
        // The effects read Tokens, and Discard empties TRUE GRIT, so they have to finish before
        // the base class completes the feint.
        await (Kind switch
        {
            CardRef.TrueGrit => FeintTrueGrit(),
            CardRef.SteadyHand => FeintSteadyHand(),
            CardRef.SteelyGaze => FeintSteelyGaze(),
            _ => Task.CompletedTask,
        });
        await base.ResolveFeint(minimizeCard);
    }
}
