/*
 * Defines Kemono's deck and sends each play, action, exhaust or feint to the effect for the card's
 * kind. The number in _ref picks both the kind and its row in the table, so the enum and the table
 * depend on each other's order. The Can methods decide what is offered, and the Resolve methods
 * await the effect before handing over to the base class. Being charged changes much: it permits
 * healing, unlocks Electric Aura's action, turns the fighter's attack into a punch and starts a
 * round of healing paid with Current.
 */
namespace Ostrovane.Decks;

/// <summary>KEMONO stores Current on his Surge tactics. What finds no room there hurts him.</summary>
internal sealed partial class KemonoCard : FighterCard
{
    /// <summary>
    /// The values index Cards, so members and rows must keep the same order: QuakingStomp is 3 and
    /// sits in the fourth row. A new card needs an entry at the same position in both.
    /// </summary>
    public enum CardRef
    {
        Kemono,
        TheRack,
        SextupleSlap,
        QuakingStomp,
        ElectricAura,
        LambentLashes,
        ChanneledStatic,
        ShockAndAwe,
        NeutralizingField,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.Kemono, "UNWILLING CONDUIT", CardType.Fighter, AttackType: Attack.Type.Grapple, ChargedName: "LASH OUT"),
        new(CardRef.TheRack, "THE RACK", CardType.Attack, Copies: 3, Attack.Type.Grapple),
        new(CardRef.SextupleSlap, "SEXTUPLE SLAP", CardType.Attack, Copies: 3, Attack.Type.Punch),
        new(CardRef.QuakingStomp, "QUAKING STOMP", CardType.Attack, Copies: 3, Attack.Type.Kick),
        new(CardRef.ElectricAura, "ELECTRIC AURA", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.LambentLashes, "LAMBENT LASHES", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.ChanneledStatic, "CHANNELED STATIC", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.ShockAndAwe, "SHOCK & AWE", CardType.Ability, Copies: 3),
        new(CardRef.NeutralizingField, "NEUTRALIZING FIELD", CardType.Ability, Copies: 3),
    ];

    /// <summary>
    /// Has to stay below Cards, because static initializers run in textual order and the table
    /// would still be null above it.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();

    public KemonoCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, revealed)
    {
    }

    public KemonoCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// A _ref outside the table yields the default instead of throwing.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    /// <summary>
    /// The cast is unchecked. A number without a named member falls into the default arms of the
    /// switches.
    /// </summary>
    private CardRef Kind => (CardRef)_ref;

    /// <summary>All of Kemono's tactics are Surge cards.</summary>
    private bool IsSurge => _type == CardType.Tactic;

    /// <summary>
    /// Charged, the fighter card attacks as Lash Out does, with a punch. Otherwise the base class
    /// answers.
    /// </summary>
    public override Attack.Type GetAttackType() =>
        Kind == CardRef.Kemono && GetFighter().IsCharged() ? Attack.Type.Punch : base.GetAttackType();

    public override Attack GetDefaultAttackEffects() => new(SoundManager.Effect.HitElectric, VFXManager.Effect.HitGreen);

    /// <summary>
    /// The amount plays no part, as the charge alone decides.
    /// </summary>
    public override bool CanHeal(int amount) => GetFighter().IsCharged();

    public override bool CanAction() => base.CanAction() && Kind switch
    {
        CardRef.Kemono => true,
        CardRef.ElectricAura => GetFighter().IsCharged(),
        _ => false,
    };

    /// <summary>
    /// Electric Aura needs Current because its defense equals the counter. Channeled Static is
    /// refused here since it is exhausted during an attack, through GetBonusAttackDice.
    /// </summary>
    public override bool CanExhaust() => base.CanExhaust() && Kind switch
    {
        CardRef.ElectricAura => HasCurrent,
        CardRef.LambentLashes => true,
        _ => false,
    };

    /// <summary>
    /// The "or" belongs to the pattern, so the base check and the need for Current apply to both
    /// cards.
    /// </summary>
    public override bool CanFeint() => base.CanFeint() && HasCurrent && Kind is CardRef.LambentLashes or CardRef.ChanneledStatic;

    public override bool CanInteract(FighterModel? fighter) => false;

    /// <summary>Whatever has charged Kemono goes on while he heals.</summary>
    public override Task FighterCharged()
    {
        // The task returned below is already complete, so the caller does not wait for the
        // player's healing choices.
        RunBeside(HealWithCurrent);
        return Task.CompletedTask;
    }

    public override async Task<int> GetBonusAttackDice(
        CharacterModel attacker, List<BoardToken> targets, Attack.Type attackType, Attack bonusDamage)
    {
        // These checks come before the question so that the player is asked only when the card can
        // pay.
        if (Kind != CardRef.ChanneledStatic || _isExhausted || !HasCurrent)
            return 0;
        if (!await Confirm("Exhaust CHANNELED STATIC and discard 1 Current for +1 dice?", "YES", "NO"))
            return 0;

        // The discarded Current also weakens a later feint: from 3 Current, 2 remain to deal
        // damage.
        DecreaseGenericCounter(1);
        SetExhausted(true);
        return 1;
    }

    public override async Task ResolvePlayCard(Action? minimizeCard)
    {
        // Kinds without a play effect get a completed task and go straight on to the base class.
        await (Kind switch
        {
            CardRef.TheRack => PlayTheRack(),
            CardRef.SextupleSlap => PlaySextupleSlap(),
            CardRef.QuakingStomp => PlayQuakingStomp(),
            CardRef.ShockAndAwe => PlayShockAndAwe(),
            CardRef.NeutralizingField => PlayNeutralizingField(),
            _ => Task.CompletedTask,
        });
        await base.ResolvePlayCard(minimizeCard);
    }

    public override async Task ResolveAction(Action? minimizeCard)
    {
        // Both effects are passed uncalled, so neither starts until DoSideAction invokes it.
        await (Kind switch
        {
            CardRef.Kemono => DoSideAction(DoActionUnwillingConduit, DoActionLashOut),
            CardRef.ElectricAura => DoActionElectricAura(),
            _ => Task.CompletedTask,
        });
        await base.ResolveAction(minimizeCard);
    }

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.ElectricAura => ExhaustElectricAura(),
            CardRef.LambentLashes => ExhaustLambentLashes(),
            _ => Task.CompletedTask,
        });
        await base.ResolveExhaust(minimizeCard);
    }

    public override async Task ResolveFeint(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.LambentLashes => FeintLambentLashes(),
            CardRef.ChanneledStatic => FeintChanneledStatic(),
            _ => Task.CompletedTask,
        });
        await base.ResolveFeint(minimizeCard);
    }
}
