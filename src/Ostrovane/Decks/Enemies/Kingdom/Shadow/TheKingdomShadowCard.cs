/*
 * Holds the card table of Shadow's deck and decides which effect a card runs and when. The table
 * supplies counts, types and colors to the base constructor, and _ref finds a card's row and kind
 * again, also after loading. FAN OF BLADES acts at both moments, once to prepare its token store
 * on reveal and then on activation, while the two Events act on reveal only.
 */
namespace Ostrovane.Decks;

/// <summary>THE KINGDOM under SHADOW: he warps around the map behind a wall of defense tokens, many of them stolen.</summary>
internal sealed partial class TheKingdomShadowCard : TheKingdomCard
{
    /// <summary>
    /// Values double as row numbers in Cards. Inserting a kind before the minions would also break
    /// the base class, which looks for them at 1, 2 and 3.
    /// </summary>
    public enum CardRef
    {
        Shadow,
        MarionetteDoll,
        PowerSoldier,
        MountainGeneral,
        Prescience,
        FanOfBlades,
        HexedSwords,
        SpiritStep,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.Shadow, "SHADOW", CardType.Boss),
        new(CardRef.MarionetteDoll, "MARIONETTE DOLL", CardType.Minion, Copies: 5, Colors: true),
        new(CardRef.PowerSoldier, "POWER SOLDIER", CardType.Minion, Copies: 5, Colors: true),
        new(CardRef.MountainGeneral, "MOUNTAIN GENERAL", CardType.Minion, Copies: 3, Colors: true),
        new(CardRef.Prescience, "PRESCIENCE", CardType.Tactic),
        new(CardRef.FanOfBlades, "FAN OF BLADES", CardType.Tactic),
        new(CardRef.HexedSwords, "HEXED SWORDS", CardType.Event, Copies: 2),
        new(CardRef.SpiritStep, "SPIRIT STEP", CardType.Event, Copies: 3),
    ];

    /// <summary>
    /// These read Cards, so they have to be written after it to be initialized after it.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();
    public static readonly bool[] COLORS_BY_REF = Cards.Colors();

    public TheKingdomShadowCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, COLORS_BY_REF, revealed)
    {
    }

    public TheKingdomShadowCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    /// <summary>
    /// The cast checks nothing; a number without a name simply reaches the default arms of the
    /// switches.
    /// </summary>
    private CardRef Kind => (CardRef)_ref;

    public override SoundManager.DeathOnly GetDeathSound() => Kind == CardRef.Shadow ? SoundManager.DeathOnly.Male8 : base.GetDeathSound();

    /// <summary>
    /// Every card passes through the base, but only the boss card sets the enemy's dice.
    /// </summary>
    public override void InitCard()
    {
        base.InitCard();
        if (Kind == CardRef.Shadow)
            GetEnemy().SetAttackDiceCount(2);
    }

    /// <summary>
    /// PRESCIENCE has no arm because its lasting rule is found by looking for the card in play.
    /// </summary>
    public override async Task ResolveReveal(Action? minimizeCard)
    {
        await base.ResolveReveal(minimizeCard);
        await (Kind switch
        {
            CardRef.FanOfBlades => RevealFanOfBlades(),
            CardRef.HexedSwords => RevealHexedSwords(),
            CardRef.SpiritStep => RevealSpiritStep(),
            _ => Task.CompletedTask,
        });
    }

    /// <summary>
    /// The effect comes first and the base afterwards, for Events too, which have no effect of
    /// their own here.
    /// </summary>
    public override async Task ResolveActivation(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.Shadow => ActivateShadow(),
            CardRef.MarionetteDoll => ActivateMarionetteDoll(),
            CardRef.PowerSoldier => ActivatePowerSoldier(),
            CardRef.MountainGeneral => ActivateMountainGeneral(),
            CardRef.Prescience => ActivatePrescience(),
            CardRef.FanOfBlades => ActivateFanOfBlades(),
            _ => Task.CompletedTask,
        });
        await base.ResolveActivation(minimizeCard);
    }
}
