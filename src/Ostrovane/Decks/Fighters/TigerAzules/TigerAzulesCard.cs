/*
 * Lists Tiger's cards and connects them to the game: Can methods offer moves, Resolve methods run
 * the effect and then the base step, and the Modify methods change attacks as they happen. His
 * tactics work from play in two ways. Each adds its own damage to outgoing attacks, while the
 * character card listens for enemy attacks and passes them to the tactics one by one. Both ways
 * change the Attack object they are given.
 */
namespace Ostrovane.Decks;

/// <summary>TIGER AZULES throws his enemies about. Each of his tactics masters one kind of damage, dealt and taken.</summary>
internal sealed partial class TigerAzulesCard : FighterCard
{
    /// <summary>
    /// The order has to match the rows of Cards, since _ref is cast to this enum and also used as
    /// an index into that table.
    /// </summary>
    public enum CardRef
    {
        TigerAzules,
        RollingSuplex,
        LeapingClothesline,
        LoadedDropkick,
        HuntingGrounds,
        ClawsOut,
        PrimedToPounce,
        BestialRoar,
        HyperAwareness,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.TigerAzules, "ISOLATING HOLD", CardType.Fighter, AttackType: Attack.Type.Grapple, ChargedName: "THIN THE HERD"),
        new(CardRef.RollingSuplex, "ROLLING SUPLEX", CardType.Attack, Copies: 3, Attack.Type.Grapple),
        new(CardRef.LeapingClothesline, "LEAPING CLOTHESLINE", CardType.Attack, Copies: 3, Attack.Type.Punch),
        new(CardRef.LoadedDropkick, "LOADED DROPKICK", CardType.Attack, Copies: 3, Attack.Type.Kick),
        new(CardRef.HuntingGrounds, "HUNTING GROUNDS", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.ClawsOut, "CLAWS OUT", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.PrimedToPounce, "PRIMED TO POUNCE", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.BestialRoar, "BESTIAL ROAR", CardType.Ability, Copies: 3),
        new(CardRef.HyperAwareness, "HYPER AWARENESS", CardType.Ability, Copies: 3),
    ];

    /// <summary>
    /// Cards has to be written above these two, because static fields are filled in from top to
    /// bottom and both are computed from it.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();

    public TigerAzulesCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, revealed)
    {
    }

    public TigerAzulesCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    /// <summary>
    /// The cast is not checked: a number outside the enum matches no named arm and falls to the
    /// default arms of the switches.
    /// </summary>
    private CardRef Kind => (CardRef)_ref;

    private bool IsTactic => _type == CardType.Tactic;

    public override Attack GetDefaultAttackEffects() => new(SoundManager.Effect.Hit, VFXManager.Effect.HitYellow);

    public override bool CanAction() => base.CanAction() && Kind == CardRef.TigerAzules;

    /// <summary>The tactics are exhausted only by their reaction.</summary>
    public override bool CanExhaust() => false;

    public override bool CanFeint() => base.CanFeint() && IsTactic;

    public override bool CanInteract(FighterModel? fighter) => false;

    public override Task ModifyOutgoingAttack(List<BoardToken> targets, Attack attack)
    {
        // Each tactic in play adds only its own kind, so different tactics add up. The card passes
        // itself along as the source of the damage.
        if (IsTactic)
            attack.AddDamage(TacticDamage, TacticAmount, this);
        return Task.CompletedTask;
    }

    /// <summary>The character card hears of every attack on any figure.</summary>
    public override async Task ModifyAttack(CharacterModel defender, Attack attack)
    {
        // This comes before the test for an enemy attacker, because it concerns the damage that
        // Tiger deals, which that test would turn away.
        await OfferEnMemoria(defender, attack);
        if (attack.GetAttacker()?.GetToken() is not { } attacker || !attacker.IsEnemyToken())
            return;

        // The tactics are asked one after another, so each question is settled before the next and
        // a later tactic sees the attack as already reduced. Exhausted ones are passed over inside
        // OfferReaction.
        foreach (var tactic in GetCardsInPlay<TigerAzulesCard>(card => card.IsTactic).Cast<TigerAzulesCard>())
            await tactic.OfferReaction(attacker, attack);
    }

    public override async Task ResolvePlayCard(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.RollingSuplex => PlayRollingSuplex(),
            CardRef.LeapingClothesline => PlayLeapingClothesline(),
            CardRef.LoadedDropkick => PlayLoadedDropkick(),
            CardRef.BestialRoar => PlayBestialRoar(),
            CardRef.HyperAwareness => PlayHyperAwareness(),
            _ => Task.CompletedTask,
        });
        // The base step waits until the card's effect is over, and kinds without an arm go
        // straight to it.
        await base.ResolvePlayCard(minimizeCard);
    }

    public override async Task ResolveAction(Action? minimizeCard)
    {
        // ISOLATING HOLD is the front side's action and THIN THE HERD the charged side's, in that
        // order.
        if (Kind == CardRef.TigerAzules)
            await DoSideAction(DoActionIsolatingHold, DoActionThinTheHerd);
        await base.ResolveAction(minimizeCard);
    }

    public override async Task ResolveFeint(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.HuntingGrounds => FeintHuntingGrounds(),
            CardRef.ClawsOut => FeintClawsOut(),
            CardRef.PrimedToPounce => FeintPrimedToPounce(),
            _ => Task.CompletedTask,
        });
        await base.ResolveFeint(minimizeCard);
    }
}
