/*
 * Lists the deck's cards and sends the game's calls to the effect of the card at hand. Every card
 * is an instance of this one class, told apart by _ref, which Kind reads as a CardRef and Row as
 * an index into Cards. Reveal runs the base step before the card's own effect, while activation
 * and interaction run it afterwards.
 */
namespace Ostrovane.Decks;

/// <summary>POISON THE WELL: the boss goes from vat to vat and poisons them; the fighters close them again.</summary>
internal sealed partial class PoisonTheWellCard : StageCard
{
    /// <summary>
    /// The order must follow the rows of Cards, because the same _ref selects both; InfectedRat is
    /// 2 and so the third row.
    /// </summary>
    public enum CardRef
    {
        StageRules,
        VandalPoisonVats,
        InfectedRat,
        VandalAddict,
        PoisonedPursuit,
        FaithfulUnderlings,
        CityOfThralls,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.StageRules, "POISON THE WELL", CardType.StageRules),
        new(CardRef.VandalPoisonVats, "VANDAL POISON VATS", CardType.Special),
        new(CardRef.InfectedRat, "INFECTED RAT", CardType.Event, Copies: 4),
        new(CardRef.VandalAddict, "VANDAL ADDICT", CardType.Event, Copies: 4),
        new(CardRef.PoisonedPursuit, "POISONED PURSUIT", CardType.Event, Copies: 3),
        new(CardRef.FaithfulUnderlings, "FAITHFUL UNDERLINGS", CardType.Event, Copies: 4),
        new(CardRef.CityOfThralls, "CITY OF THRALLS", CardType.Event, Copies: 4),
    ];

    /// <summary>
    /// Cards must be written above these arrays, as static fields are filled in the order of the
    /// text.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();
    public static readonly bool[] COLORS_BY_REF = Cards.Colors();

    public PoisonTheWellCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, COLORS_BY_REF, revealed)
    {
    }

    public PoisonTheWellCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    /// <summary>
    /// Only an active vat can be worked on, since interacting closes it. The base check comes
    /// before the fighter is used.
    /// </summary>
    public override bool CanInteract(FighterModel? fighter) =>
        Kind == CardRef.VandalPoisonVats && base.CanInteract(fighter) && GetObjectiveUnder(fighter!)?.IsActive() == true;

    /// <summary>What is attached to a minion is activated by that minion.</summary>
    public override bool CanActivate() => Kind is CardRef.StageRules or CardRef.VandalPoisonVats or CardRef.InfectedRat && base.CanActivate();

    /// <summary>
    /// The extra die depends on the kind alone; attacker and targets are not looked at.
    /// </summary>
    public override Task<int> GetBonusAttackDice(
        CharacterModel attacker, List<BoardToken> targets, Attack.Type attackType, Attack bonusDamage) =>
        Task.FromResult(Kind == CardRef.VandalAddict ? 1 : 0);

    public override async Task ResolveReveal(Action? minimizeCard)
    {
        await base.ResolveReveal(minimizeCard);
        // Only the two events that are over at once are wrapped in ThenDiscard. The other three
        // can remain in play on a fighter or minion, so their methods deal with the discard
        // themselves where one is needed.
        await (Kind switch
        {
            CardRef.InfectedRat => RevealInfectedRat(),
            CardRef.VandalAddict => RevealVandalAddict(),
            CardRef.PoisonedPursuit => ThenDiscard(RevealPoisonedPursuit()),
            CardRef.FaithfulUnderlings => ThenDiscard(RevealFaithfulUnderlings()),
            CardRef.CityOfThralls => RevealCityOfThralls(),
            _ => Task.CompletedTask,
        });
    }

    /// <summary>
    /// VANDAL ADDICT and CITY OF THRALLS have arms here although CanActivate refuses them, because
    /// their minion sets them off.
    /// </summary>
    public override async Task ResolveActivation(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.StageRules => ActivateStageRules(),
            CardRef.VandalPoisonVats => ActivateVandalPoisonVats(),
            CardRef.InfectedRat => ActivateInfectedRat(),
            CardRef.VandalAddict => ActivateVandalAddict(),
            CardRef.CityOfThralls => ActivateCityOfThralls(),
            _ => Task.CompletedTask,
        });
        await base.ResolveActivation(minimizeCard);
    }

    public override async Task ResolveInteract(FighterModel fighter)
    {
        if (Kind == CardRef.VandalPoisonVats)
            InteractVandalPoisonVats(fighter);
        await base.ResolveInteract(fighter);
    }
}
