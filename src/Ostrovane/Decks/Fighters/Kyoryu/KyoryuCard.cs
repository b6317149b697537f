/*
 * Defines Kyoryu's cards and routes each moment of play to the effect of the card at hand. The
 * number _ref is the key to it all: it picks the row in Cards and, cast to CardRef, the arm in
 * each switch. The Can methods decide whether an ability may be used. The Resolve methods for
 * playing, action, exhaust and feint then run the card's own effect first and hand over to the
 * base class afterwards. Passive cards instead answer the turn and attack hooks, adding power or
 * dice.
 */
namespace Ostrovane.Decks;

/// <summary>KYORYU gathers power with his Tempest tactics and spends it on his attacks.</summary>
internal sealed partial class KyoryuCard : FighterCard
{
    /// <summary>
    /// The value of each name is its index in Cards and in the two arrays made from it:
    /// GatheringStorm is 3, and its row is the fourth. Add or move a name only together with its
    /// row, or cards take on the title and type of a neighbour.
    /// </summary>
    public enum CardRef
    {
        Kyoryu,
        Kanketsusen,
        DrawnFromTheSky,
        GatheringStorm,
        Skystrike,
        Shockwave,
        OraBakudan,
        RidingLightning,
        EyeOfTheStorm,
        StormsDisciple,
        CrashCourse,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.Kyoryu, "CHANNEL TEMPEST", CardType.Fighter, AttackType: Attack.Type.Punch, ChargedName: "UNLEASH THE STORM"),
        new(CardRef.Kanketsusen, "KANKETSUSEN", CardType.Attack, Copies: 3, Attack.Type.Punch),
        new(CardRef.DrawnFromTheSky, "DRAWN FROM THE SKY", CardType.Ability, Copies: 3),
        new(CardRef.GatheringStorm, "GATHERING STORM", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.Skystrike, "SKYSTRIKE", CardType.Attack, Copies: 3, Attack.Type.Kick),
        new(CardRef.Shockwave, "SHOCKWAVE", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.OraBakudan, "ORA BAKUDAN", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.RidingLightning, "RIDING LIGHTNING", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.EyeOfTheStorm, "EYE OF THE STORM", CardType.Attack, Copies: 3, Attack.Type.Grapple),
        new(CardRef.StormsDisciple, "STORM'S DISCIPLE", CardType.Perk),
        new(CardRef.CrashCourse, "CRASH COURSE", CardType.Penalty),
    ];

    /// <summary>
    /// Static initialisers run from top to bottom, so this line and the next must stay below Cards,
    /// or they would work on a null table.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();

    public KyoryuCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, revealed)
    {
    }

    public KyoryuCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// An index outside the table gives the default here instead of an exception.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    /// <summary>
    /// Shockwave is a tactic without an attack type in its row, yet its action attacks, so it is
    /// marked by name.
    /// </summary>
    public override bool HasAttackMark() => Kind == CardRef.Shockwave || base.HasAttackMark();

    public override Attack GetDefaultAttackEffects() => new(SoundManager.Effect.Hit, VFXManager.Effect.HitBlue);

    /// <summary>All of Kyoryu's tactics are Tempest cards.</summary>
    public bool IsTempestCard() => _type == CardType.Tactic;

    /// <summary>
    /// Counts the tactics in play, which is what the front side's action pays out: three of them
    /// are worth 3 power. The icon uses the same count.
    /// </summary>
    public int GetChannelTempestCount() => GetCardsInPlay<KyoryuCard>(card => card.IsTempestCard()).Count;

    /// <summary>
    /// The "or" belongs to the pattern, so base.CanAction() is required for all three kinds and not
    /// just for the first.
    /// </summary>
    public override bool CanAction() =>
        base.CanAction() && Kind is CardRef.Kyoryu or CardRef.GatheringStorm or CardRef.Shockwave;

    public override bool CanExhaust() => base.CanExhaust() && Kind switch
    {
        CardRef.GatheringStorm => _isUpgraded,
        CardRef.OraBakudan or CardRef.StormsDisciple => true,
        _ => false,
    };

    /// <summary>
    /// Riding Lightning moves one space for each power, so with 0 power its feint would do nothing
    /// and is not allowed.
    /// </summary>
    public override bool CanFeint() => base.CanFeint() && Kind switch
    {
        CardRef.RidingLightning => GetFighter().GetPower() > 0,
        CardRef.Shockwave or CardRef.OraBakudan => true,
        _ => false,
    };

    public override bool CanInteract(FighterModel? fighter) => false;

    public override bool CanActivate() => Kind == CardRef.CrashCourse && IsDue;

    public override Task TurnStarted() => Kind == CardRef.GatheringStorm ? GetFighter().AddPower(1) : Task.CompletedTask;

    public override Task TurnCompleted() => Kind == CardRef.RidingLightning ? GetFighter().AddPower(1) : Task.CompletedTask;

    /// <summary>
    /// The number that SpendPower(1) returns is used as the number of extra dice. Attacker, targets
    /// and attack type are not looked at, so the offer comes with any attack for which this hook is
    /// called.
    /// </summary>
    public override async Task<int> GetBonusAttackDice(
        CharacterModel attacker, List<BoardToken> targets, Attack.Type attackType, Attack? bonusDamage) =>
        Kind == CardRef.RidingLightning ? await SpendPower(1) : 0;

    public override async Task ResolveReveal(Action? minimizeCard)
    {
        // The power is put on the card itself, not on the fighter. The exhaust ability draws from
        // this stock, so it has to be there once the card is revealed.
        if (Kind == CardRef.StormsDisciple)
            await SetPower(10);
        await base.ResolveReveal(minimizeCard);
    }

    public override async Task ResolvePlayCard(Action? minimizeCard)
    {
        // Only the matching arm is evaluated, so one effect starts at most. The default arm
        // returns a completed task because the await needs one for the other kinds too.
        await (Kind switch
        {
            CardRef.Kanketsusen => Kanketsusen(),
            CardRef.DrawnFromTheSky => DrawnFromTheSky(),
            CardRef.Skystrike => Skystrike(),
            CardRef.EyeOfTheStorm => EyeOfTheStorm(),
            _ => Task.CompletedTask,
        });
        // Runs for each kind, but only after the effect has finished. An effect that throws skips
        // it.
        await base.ResolvePlayCard(minimizeCard);
    }

    public override async Task ResolveAction(Action? minimizeCard)
    {
        // Both sides are handed over as uncalled methods, so that DoSideAction can start just the
        // one it needs.
        await (Kind switch
        {
            CardRef.Kyoryu => DoSideAction(ChannelTempest, UnleashTheStorm),
            CardRef.GatheringStorm => GatheringStorm(),
            CardRef.Shockwave => DoActionShockwave(),
            _ => Task.CompletedTask,
        });
        await base.ResolveAction(minimizeCard);
    }

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.GatheringStorm => ExhaustGatheringStorm(),
            CardRef.OraBakudan => ExhaustOraBakudan(),
            CardRef.StormsDisciple => ExhaustStormsDisciple(),
            _ => Task.CompletedTask,
        });
        await base.ResolveExhaust(minimizeCard);
    }

    public override async Task ResolveFeint(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.Shockwave => FeintShockwave(),
            CardRef.OraBakudan => FeintOraBakudan(),
            CardRef.RidingLightning => FeintRidingLightning(),
            _ => Task.CompletedTask,
        });
        await base.ResolveFeint(minimizeCard);
    }

    /// <summary>The penalty ends its fighter's reaction itself.</summary>
    public override Task ResolveActivation(Action? minimizeCard) =>
        Kind == CardRef.CrashCourse ? ActivateCrashCourse() : Task.CompletedTask;
}
