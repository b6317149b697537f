/*
 * Lists the cards of the Onyx League and routes the game's calls to the code for each kind. The
 * number in _ref ties it together: it picks the row in Cards and, cast to CardRef, the arm in each
 * switch. InitCard prepares a card's figure or token store; after that the Can methods say what is
 * allowed, and the Resolve methods carry out a reveal, an activation, an interaction or the
 * special.
 */
namespace Ostrovane.Decks;

/// <summary>ONYX LEAGUE: MACK burns through the fighters' decks and shoots whoever has to make a new one.</summary>
internal sealed partial class OnyxLeagueCard : EnemyCard
{
    /// <summary>
    /// The order matters: _ref is cast to this enum and also used as an index into Cards, so the
    /// values must stand in the same order as the rows. Abolo is 1 here and row 1 there; a value
    /// inserted in only one place would shift every card after it.
    /// </summary>
    public enum CardRef
    {
        Mack,
        Abolo,
        FeliciaSalt,
        VeronicaPepper,
        TakingAim,
        BlackHeartedMercy,
        ForMackTheBlackheart,
        HotLead,
        SuppressingFire,
        InTheCrosshairs,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.Mack, "MACK", CardType.Boss),
        new(CardRef.Abolo, "ABOLO", CardType.Minion, Copies: 5, Colors: true),
        new(CardRef.FeliciaSalt, "FELICIA SALT", CardType.Minion, Copies: 5, Colors: true),
        new(CardRef.VeronicaPepper, "VERONICA PEPPER", CardType.Minion, Copies: 3, Colors: true),
        new(CardRef.TakingAim, "TAKING AIM", CardType.Tactic),
        new(CardRef.BlackHeartedMercy, "BLACK-HEARTED MERCY", CardType.Tactic),
        new(CardRef.ForMackTheBlackheart, "FOR MACK, THE BLACKHEART!", CardType.Tactic),
        new(CardRef.HotLead, "HOT LEAD", CardType.Event),
        new(CardRef.SuppressingFire, "SUPPRESSING FIRE", CardType.Event, Copies: 2),
        new(CardRef.InTheCrosshairs, "IN THE CROSSHAIRS", CardType.Event),
    ];

    /// <summary>
    /// These arrays are computed from Cards. Static fields are initialized from top to bottom, so
    /// they must stay below the table; above it they would be handed null.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();
    public static readonly bool[] COLORS_BY_REF = Cards.Colors();

    public OnyxLeagueCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, COLORS_BY_REF, revealed)
    {
    }

    public OnyxLeagueCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// A number outside the table gives the default here instead of an exception.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    /// <summary>
    /// The cast doesn't check its range, which is why the switches on Kind need a default arm.
    /// </summary>
    private CardRef Kind => (CardRef)_ref;

    public override SoundManager.DeathOnly GetDeathSound() => Kind switch
    {
        CardRef.Mack => SoundManager.DeathOnly.Male4,
        CardRef.Abolo => SoundManager.DeathOnly.Male7,
        CardRef.FeliciaSalt => SoundManager.DeathOnly.Female5,
        CardRef.VeronicaPepper => SoundManager.DeathOnly.Female3,
        _ => base.GetDeathSound(),
    };

    /// <summary>
    /// An event is refused before the base class is asked, and that includes IN THE CROSSHAIRS,
    /// although it stays in play.
    /// </summary>
    public override bool CanActivate() => _type != CardType.Event && base.CanActivate();

    public override bool CanDoSpecial() => Kind == CardRef.TakingAim && IsWithinReach() && FightersWithin(1).Count > 0;

    /// <summary>
    /// The distance must be exactly 1, the engagement that the printed rule asks for, and the
    /// fighter must still be able to perform an action.
    /// </summary>
    public override bool CanInteract(FighterModel fighter) =>
        Kind == CardRef.BlackHeartedMercy && IsWithinReach()
        && fighter.CanPerformAction() && _board.GetTokenDistance(fighter.GetToken(), GetToken()) == 1;

    /// <summary>The fighters can do something about the card: it is in play, and the game is running.</summary>
    private bool IsWithinReach() => _assignedCharacter == GetEnemy() && _gameManager.IsGameInProgress() && !_gameManager.IsPaused();

    /// <summary>
    /// The base set-up runs first, and the kinds not listed need nothing more. Mack's dice go on
    /// the enemy itself, while the minions get their values through InitMinion.
    /// </summary>
    public override void InitCard()
    {
        base.InitCard();
        switch (Kind)
        {
            case CardRef.Mack:
                GetEnemy().SetAttackDiceCount(4);
                break;
            case CardRef.Abolo:
                InitMinion(health: 8, attackDice: 3, random: 3);
                break;
            case CardRef.FeliciaSalt:
                InitMinion(health: 5, attackDice: 2, punch: 3);
                break;
            case CardRef.VeronicaPepper:
                InitMinion(health: 6, attackDice: 4, kick: 2, grapple: 2);
                break;
            // HandleCharacterDefeated moves tokens only to a card whose _minion is set, so this
            // card needs its store before the first minion falls.
            case CardRef.ForMackTheBlackheart:
                InitTokenStore();
                break;
        }
    }

    public override async Task ResolveReveal(Action? minimizeCard)
    {
        // The one event that stays in play.
        if (Kind == CardRef.InTheCrosshairs)
        {
            // Returning here skips the base reveal, which the other kinds go through.
            RevealInTheCrosshairs();
            return;
        }

        // For the other two events the base reveal comes first and their effect after it. Minions,
        // tactics and Mack have only the base step.
        await base.ResolveReveal(minimizeCard);
        await (Kind switch
        {
            CardRef.HotLead => RevealHotLead(),
            CardRef.SuppressingFire => RevealSuppressingFire(),
            _ => Task.CompletedTask,
        });
    }

    public override async Task ResolveActivation(Action? minimizeCard)
    {
        // The order is the reverse of a reveal: the card's own effect is finished before the base
        // class completes the activation.
        await (Kind switch
        {
            CardRef.Mack => ActivateMack(),
            CardRef.Abolo => ActivateAbolo(),
            CardRef.FeliciaSalt => ActivateFeliciaSalt(),
            CardRef.VeronicaPepper => ActivateVeronicaPepper(),
            CardRef.TakingAim => ActivateTakingAim(),
            CardRef.BlackHeartedMercy => ActivateBlackHeartedMercy(),
            CardRef.ForMackTheBlackheart => ActivateForMackTheBlackheart(),
            CardRef.InTheCrosshairs => ActivateInTheCrosshairs(),
            _ => Task.CompletedTask,
        });
        await base.ResolveActivation(minimizeCard);
    }

    public override async Task ResolveInteract(FighterModel fighter)
    {
        if (Kind == CardRef.BlackHeartedMercy)
            await InteractBlackHeartedMercy();
        await base.ResolveInteract(fighter);
    }

    public override Task ResolveSpecial() => Kind == CardRef.TakingAim ? SpoilTakingAim() : Task.CompletedTask;
}
