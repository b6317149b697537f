/*
 * Defines the Cartel's deck and routes each card's reveal and activation to its effect. A card's
 * _ref picks both its CardRef and its row in Cards, which supplies its name, copies, type and
 * colors. InitCard gives the figures their statistics, ResolveReveal runs what happens on entering
 * play, and ResolveActivation runs the effects of the cards that CanActivate admits. Rules that
 * answer attacks, wounds and moves are overrides in the same class.
 */
namespace Ostrovane.Decks;

/// <summary>THE CARTEL: JUAN keeps his distance behind his people and unloads his carbine.</summary>
internal sealed partial class TheCartelCard : EnemyCard
{
    /// <summary>
    /// The order is data: _ref is cast to this enum and also indexes Cards, so members and rows
    /// must stay in step. A _ref of 4 is FlintlockCarbine here and the fifth row there.
    /// </summary>
    public enum CardRef
    {
        Juan,
        Ignacio,
        Tyrone,
        Lucille,
        FlintlockCarbine,
        HumanShields,
        OnAlert,
        DoubleBarrel,
        Getaway,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.Juan, "JUAN", CardType.Boss),
        new(CardRef.Ignacio, "IGNACIO", CardType.Minion, Copies: 5, Colors: true),
        new(CardRef.Tyrone, "TYRONE", CardType.Minion, Copies: 5, Colors: true),
        new(CardRef.Lucille, "LUCILLE", CardType.Minion, Copies: 3, Colors: true),
        new(CardRef.FlintlockCarbine, "1812 FLINTLOCK CARBINE", CardType.Special),
        new(CardRef.HumanShields, "HUMAN SHIELDS", CardType.Tactic),
        new(CardRef.OnAlert, "ON ALERT", CardType.Tactic, Copies: 2),
        new(CardRef.DoubleBarrel, "DOUBLE-BARREL", CardType.Event),
        new(CardRef.Getaway, "GETAWAY", CardType.Event, Copies: 2),
    ];

    /// <summary>
    /// Static fields are initialized in the order they are written, so these three must stay below
    /// Cards; above it they would read a null table.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();
    public static readonly bool[] COLORS_BY_REF = Cards.Colors();

    public TheCartelCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, COLORS_BY_REF, revealed)
    {
    }

    public TheCartelCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    public override SoundManager.DeathOnly GetDeathSound() => Kind switch
    {
        CardRef.Juan => SoundManager.DeathOnly.Male7,
        CardRef.Ignacio => SoundManager.DeathOnly.Male8,
        CardRef.Tyrone => SoundManager.DeathOnly.Male5,
        CardRef.Lucille => SoundManager.DeathOnly.Female4,
        _ => base.GetDeathSound(),
    };

    public override string? GetTokenSupplementPrefab() =>
        Kind == CardRef.Juan ? "Prefabs/Misc/JuanCigaretteSmoke" : base.GetTokenSupplementPrefab();

    public override bool IsDiscardAllowed() => Kind != CardRef.FlintlockCarbine && base.IsDiscardAllowed();

    /// <summary>
    /// These three never wait for an activation: On Alert is triggered by a fighter's move, and the
    /// two events do their work when revealed.
    /// </summary>
    public override bool CanActivate() =>
        Kind is not (CardRef.OnAlert or CardRef.DoubleBarrel or CardRef.Getaway) && base.CanActivate();

    public override void InitCard()
    {
        // Must come first: the base creates the _minion that InitMinion fills in without a null
        // check.
        base.InitCard();
        switch (Kind)
        {
            case CardRef.Juan:
                GetEnemy().SetAttackDiceCount(3);
                break;
            case CardRef.Ignacio:
                InitMinion(health: 6, attackDice: 2);
                break;
            case CardRef.Tyrone:
                InitMinion(health: 5, attackDice: 3, punch: 1, kick: 1, grapple: 1);
                break;
            case CardRef.Lucille:
                InitMinion(health: 4, attackDice: 4, punch: 2, grapple: 2);
                break;
        }
    }

    public override async Task ResolveReveal(Action? minimizeCard)
    {
        // The base step spawns a minion or discards an event first, so Double-Barrel and Getaway
        // take effect with their card already discarded.
        await base.ResolveReveal(minimizeCard);
        await (Kind switch
        {
            CardRef.FlintlockCarbine => SetPower(MaxPower),
            CardRef.DoubleBarrel => RevealDoubleBarrel(),
            CardRef.Getaway => RevealGetaway(),
            _ => Task.CompletedTask,
        });
    }

    public override async Task ResolveActivation(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.Juan => ActivateJuan(),
            CardRef.Ignacio => ActivateIgnacio(),
            CardRef.Tyrone => ActivateTyrone(),
            CardRef.Lucille => ActivateLucille(),
            CardRef.FlintlockCarbine => ActivateFlintlockCarbine(),
            CardRef.HumanShields => ActivateHumanShields(),
            _ => Task.CompletedTask,
        });
        // Comes last because it activates the attachments and then reports the card as completed,
        // which lets the turn move on.
        await base.ResolveActivation(minimizeCard);
    }
}
