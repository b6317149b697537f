/*
 * Defines Shadow's cards as a table and routes the game's calls to the effect of the card at hand.
 * One class serves all the kinds: _ref selects the row in Cards and, cast to CardRef, the branch
 * taken in the overrides. The Can methods say which moves a card offers, and the matching Resolve
 * methods await its effect before they pass on to the base class. Further overrides react to
 * events, such as the start of a turn or an attack on an illusion, and act for a single kind of
 * card.
 */
namespace Ostrovane.Decks;

/// <summary>SHADOW fights through his illusions: tokens that count as fighters, strike for him and trade places with him.</summary>
internal sealed partial class ShadowCard : FighterCard
{
    /// <summary>
    /// The values double as positions in Cards, so a new kind has to go in at the same place in
    /// both.
    /// </summary>
    public enum CardRef
    {
        Shadow,
        DarkReach,
        Shadestrike,
        Duskfall,
        Lightsbane,
        ShatteredSelf,
        WhereDarknessLies,
        FocusedProjections,
        OneWithTheDark,
        Illusion,
    }

    /// <summary>
    /// Row finds an entry by position and does not look at the CardRef inside it, so moving a row
    /// alone would give its name and type to another kind.
    /// </summary>
    private static readonly CardRow[] Cards =
    [
        new(CardRef.Shadow, "SPIRIT STEP", CardType.Fighter, AttackType: Attack.Type.Kick, ChargedName: "SHADOW LEGION"),
        new(CardRef.DarkReach, "DARK REACH", CardType.Attack, Copies: 3, Attack.Type.Grapple),
        new(CardRef.Shadestrike, "SHADESTRIKE", CardType.Attack, Copies: 3, Attack.Type.Punch),
        new(CardRef.Duskfall, "DUSKFALL", CardType.Attack, Copies: 3, Attack.Type.Kick),
        new(CardRef.Lightsbane, "LIGHTSBANE", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.ShatteredSelf, "SHATTERED SELF", CardType.Tactic, Copies: 3),
        new(CardRef.WhereDarknessLies, "WHERE DARKNESS LIES", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.FocusedProjections, "FOCUSED PROJECTIONS", CardType.Ability, Copies: 3),
        new(CardRef.OneWithTheDark, "ONE WITH THE DARK", CardType.Ability, Copies: 3),
        new(CardRef.Illusion, "ILLUSION", CardType.Special),
    ];

    /// <summary>
    /// Static fields are initialised in the order in which they are written, so these two must stay
    /// below Cards, which would otherwise still be null.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();

    public ShadowCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, revealed)
    {
    }

    public ShadowCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// A _ref past the end of the table yields the default value instead of an exception.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    /// <summary>
    /// The charge belongs to the fighter and not to the card, so it is read afresh each time. It
    /// turns on both the general damage and the placing or swapping at the start of the turn.
    /// </summary>
    private bool IsLegion => Kind == CardRef.Shadow && GetFighter().IsCharged();

    public override Attack.Type GetAttackType() => IsLegion ? Attack.Type.General : base.GetAttackType();

    public override Attack GetDefaultAttackEffects() => new(SoundManager.Effect.HitShadow, VFXManager.Effect.SwordHit);

    public override SpecialType GetSpecialType() => Kind == CardRef.Illusion ? SpecialType.Fighter : base.GetSpecialType();

    /// <summary>
    /// The or joins the two kinds inside the pattern, so base.CanAction() has to hold for both.
    /// </summary>
    public override bool CanAction() => base.CanAction() && Kind is CardRef.Shadow or CardRef.ShatteredSelf;

    public override bool CanExhaust() => base.CanExhaust() && HasIllusion && Kind is CardRef.Lightsbane or CardRef.WhereDarknessLies;

    /// <summary>
    /// Tests the type and not the kind because each of the three tactics has an arm in
    /// ResolveFeint. A further tactic would need an arm there too.
    /// </summary>
    public override bool CanFeint() => base.CanFeint() && HasIllusion && _type == CardType.Tactic;

    public override bool CanInteract(FighterModel? fighter) => false;

    /// <summary>SHATTERED SELF can be given up for a swap in anybody's turn.</summary>
    public override bool CanDiscard() => Kind == CardRef.ShatteredSelf && _gameManager.IsGameInProgress() && IsInHand && HasIllusion;

    public override Task TurnStarted() => IsLegion ? PlaceOrSwap() : Task.CompletedTask;

    public override Task<bool> CancelEnemyAttack(CharacterModel attacker, string name, List<BoardToken> targets) =>
        Kind == CardRef.Shadow ? OfferShatteredSelf(name, targets) : Task.FromResult(false);

    /// <summary>
    /// The &amp;&amp; stops before OfferLightsbane unless this is the illusion card, so attacks on
    /// others raise no question. A yes makes Shadow himself the target.
    /// </summary>
    public override async Task<CharacterModel> ModifyTarget(CharacterModel target, Attack attack) =>
        Kind == CardRef.Illusion && await OfferLightsbane() ? GetFighter() : target;

    public override void SpecialCharacterWounded(int wounds, int excessWounds)
    {
        // A void method gives its caller no task to await, so the defeat is handed to RunBeside.
        // The wound counts are not read: any size of wound leads here.
        if (Kind == CardRef.Illusion)
            RunBeside(DefeatIllusion);
    }

    public override async Task ResolvePlayCard(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.DarkReach => PlayDarkReach(),
            CardRef.Shadestrike => PlayShadestrike(),
            CardRef.Duskfall => PlayDuskfall(),
            CardRef.FocusedProjections => PlayFocusedProjections(),
            CardRef.OneWithTheDark => PlayOneWithTheDark(),
            _ => Task.CompletedTask,
        });
        await base.ResolvePlayCard(minimizeCard);
    }

    public override async Task ResolveAction(Action? minimizeCard)
    {
        // The first method belongs to the front, SPIRIT STEP, and the second to the charged side,
        // SHADOW LEGION.
        await (Kind switch
        {
            CardRef.Shadow => DoSideAction(DoActionSpiritStep, DoActionShadowLegion),
            CardRef.ShatteredSelf => DoActionShatteredSelf(),
            _ => Task.CompletedTask,
        });
        await base.ResolveAction(minimizeCard);
    }

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.Lightsbane => ExhaustLightsbane(),
            CardRef.WhereDarknessLies => ExhaustWhereDarknessLies(),
            _ => Task.CompletedTask,
        });
        await base.ResolveExhaust(minimizeCard);
    }

    public override async Task ResolveFeint(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.Lightsbane => FeintLightsbane(),
            CardRef.ShatteredSelf => FeintShatteredSelf(),
            CardRef.WhereDarknessLies => FeintWhereDarknessLies(),
            _ => Task.CompletedTask,
        });
        await base.ResolveFeint(minimizeCard);
    }

    public override async Task ResolveDiscard()
    {
        // The swap is awaited before the base class completes the discard.
        if (Kind == CardRef.ShatteredSelf)
            await PickIllusionAndSwap();
        await base.ResolveDiscard();
    }
}
