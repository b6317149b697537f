/*
 * Defines the Jackal's deck on top of the common Kingdom rules and routes each card to its
 * behaviour. The stored _ref number picks the row in Cards and, as Kind, the branch in each
 * override. The two events act when they are revealed, while the boss, minions and tactics act
 * when they are activated, so no card appears in both switches. The constructors only pass on to
 * the base class, one for a new card with the deck's tables and one for a saved card.
 */
namespace Ostrovane.Decks;

/// <summary>THE KINGDOM under THE JACKAL: she suffers with her dolls, and lives on in one of them as long as there is any.</summary>
internal sealed partial class TheKingdomTheJackalCard : TheKingdomCard
{
    /// <summary>
    /// The order must match the rows of Cards, since the same number serves as enum value and as
    /// row index. MarionetteDoll is 1, and so must be the second row.
    /// </summary>
    public enum CardRef
    {
        Jackal,
        MarionetteDoll,
        PowerSoldier,
        MountainGeneral,
        SistersOfFlesh,
        BreakTheMold,
        DarkLance,
        NeuralInvasion,
    }

    /// <summary>
    /// Stands above the arrays derived from it because static fields are initialised in textual
    /// order.
    /// </summary>
    private static readonly CardRow[] Cards =
    [
        new(CardRef.Jackal, "THE JACKAL", CardType.Boss),
        new(CardRef.MarionetteDoll, "MARIONETTE DOLL", CardType.Minion, Copies: 5, Colors: true),
        new(CardRef.PowerSoldier, "POWER SOLDIER", CardType.Minion, Copies: 5, Colors: true),
        new(CardRef.MountainGeneral, "MOUNTAIN GENERAL", CardType.Minion, Copies: 3, Colors: true),
        new(CardRef.SistersOfFlesh, "SISTERS OF FLESH", CardType.Tactic),
        new(CardRef.BreakTheMold, "BREAK THE MOLD", CardType.Tactic),
        new(CardRef.DarkLance, "DARK LANCE", CardType.Event, Copies: 2),
        new(CardRef.NeuralInvasion, "NEURAL INVASION", CardType.Event, Copies: 3),
    ];

    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();
    public static readonly bool[] COLORS_BY_REF = Cards.Colors();

    public TheKingdomTheJackalCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, COLORS_BY_REF, revealed)
    {
    }

    public TheKingdomTheJackalCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// A number outside the table gives the default value instead of an exception.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    public override SoundManager.DeathOnly GetDeathSound() => Kind == CardRef.Jackal ? SoundManager.DeathOnly.Female6 : base.GetDeathSound();

    public override void InitCard()
    {
        base.InitCard();
        // Only the boss gets her dice here. The 3 is repeated in ActivateTheJackal and in her
        // attack icon.
        if (Kind == CardRef.Jackal)
            GetEnemy().SetAttackDiceCount(3);
    }

    public override async Task ResolveReveal(Action? minimizeCard)
    {
        // The base reveal is finished before an event strikes. The event receives minimizeCard so
        // that it can clear the view when a player has to choose cards.
        await base.ResolveReveal(minimizeCard);
        await (Kind switch
        {
            CardRef.DarkLance => RevealDarkLance(minimizeCard),
            CardRef.NeuralInvasion => RevealNeuralInvasion(minimizeCard),
            _ => Task.CompletedTask,
        });
    }

    public override async Task ResolveActivation(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.Jackal => ActivateTheJackal(),
            CardRef.MarionetteDoll => ActivateMarionetteDoll(),
            CardRef.PowerSoldier => ActivatePowerSoldier(),
            CardRef.MountainGeneral => ActivateMountainGeneral(),
            CardRef.SistersOfFlesh => ActivateSistersInFlesh(),
            CardRef.BreakTheMold => ActivateBreakTheMold(),
            _ => Task.CompletedTask,
        });
        // Runs last, so the base class closes the activation only after attacks, choices and waits
        // are over.
        await base.ResolveActivation(minimizeCard);
    }
}
