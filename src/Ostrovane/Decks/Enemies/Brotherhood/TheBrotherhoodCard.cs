/*
 * Defines the Brotherhood's deck: its table of cards, the figures of its boss and minions, and the
 * routing of each card to its effect. The number _ref, read as Kind, selects both the table row
 * and the arm of each switch. InitCard sets up the characters, ResolveReveal runs the events, and
 * ResolveActivation runs the boss, minions, gear and tactic. Boris and Drago also have standing
 * rules, which work through overrides outside any activation.
 */
namespace Ostrovane.Decks;

/// <summary>THE BROTHERHOOD: DMITRI always finds another weapon, and his soldiers keep the fighters busy.</summary>
internal sealed partial class TheBrotherhoodCard : EnemyCard
{
    /// <summary>
    /// The order must match the rows of Cards, because Row looks a card up by position.
    /// </summary>
    public enum CardRef
    {
        Dmitri,
        Boris,
        Anastasia,
        Drago,
        ExtraAmmo,
        TrustyKevlar,
        ModifiedRPG7,
        SteelyDefense,
        FullyLoaded,
        N40Punisher,
        HoldThemBack,
    }

    /// <summary>
    /// Ids count through the copies in this order: Dmitri is 0, the five copies of Boris are 1 to
    /// 5, Anastasia 6 to 10, Drago 11 to 13. Moving a row or changing its copies shifts the ids of
    /// all later cards.
    /// </summary>
    private static readonly CardRow[] Cards =
    [
        new(CardRef.Dmitri, "DMITRI", CardType.Boss),
        new(CardRef.Boris, "BORIS", CardType.Minion, Copies: 5, Colors: true),
        new(CardRef.Anastasia, "ANASTASIA", CardType.Minion, Copies: 5, Colors: true),
        new(CardRef.Drago, "DRAGO", CardType.Minion, Copies: 3, Colors: true),
        new(CardRef.ExtraAmmo, "EXTRA AMMO", CardType.Event),
        new(CardRef.TrustyKevlar, "TRUSTY KEVLAR", CardType.Gear),
        new(CardRef.ModifiedRPG7, "MODIFIED RPG-7", CardType.Gear),
        new(CardRef.SteelyDefense, "STEELY DEFENSE", CardType.Event),
        new(CardRef.FullyLoaded, "FULLY LOADED", CardType.Tactic),
        new(CardRef.N40Punisher, "N-40 PUNISHER", CardType.Gear),
        new(CardRef.HoldThemBack, "HOLD THEM BACK!", CardType.Event),
    ];

    /// <summary>
    /// These three arrays are built from Cards and must stay below it, since static fields are
    /// initialized in the order of the text.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();
    public static readonly bool[] COLORS_BY_REF = Cards.Colors();

    public TheBrotherhoodCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, COLORS_BY_REF, revealed)
    {
    }

    public TheBrotherhoodCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// Gives null for a number outside the table instead of throwing.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    /// <summary>The minions of one kind on the board.</summary>
    public List<BoardToken> GetMinions(CardRef cardRef) =>
        _board.GetMinionTokens().FindAll(minion => minion.GetCharacter()?.GetMainCard() is TheBrotherhoodCard card && card.Kind == cardRef);

    /// <summary>
    /// Counted from the board at each call, so the result changes as soon as a minion joins or
    /// falls.
    /// </summary>
    public int GetMinionCount(CardRef cardRef) => GetMinions(cardRef).Count;

    public override SoundManager.DeathOnly GetDeathSound() => Kind switch
    {
        CardRef.Dmitri => SoundManager.DeathOnly.Male4,
        CardRef.Boris => SoundManager.DeathOnly.Male3,
        CardRef.Anastasia => SoundManager.DeathOnly.Female2,
        CardRef.Drago => SoundManager.DeathOnly.Male5,
        _ => base.GetDeathSound(),
    };

    public override void InitCard()
    {
        base.InitCard();
        // Only the boss and the minions have figures to set. The activations pass their own dice
        // counts, such as 4 for Dmitri and 3 for Drago, so a change here does not alter those
        // attacks by itself.
        switch (Kind)
        {
            case CardRef.Dmitri:
                GetEnemy().SetAttackDiceCount(4);
                break;
            case CardRef.Boris:
                InitMinion(health: 6, attackDice: 2, punch: 2);
                break;
            case CardRef.Anastasia:
                InitMinion(health: 4, attackDice: 1, kick: 1, grapple: 1);
                break;
            case CardRef.Drago:
                InitMinion(health: 8, attackDice: 3, grapple: 2);
                break;
        }
    }

    /// <summary>Nobody walks away from Boris for nothing.</summary>
    public override int GetNeighborMovementCost(BoardToken neighbor, int hexCount) =>
        Kind == CardRef.Boris && neighbor.GetTokenType() == BoardToken.TokenType.Fighter ? hexCount : 0;

    /// <summary>Drago shrugs off a part of all direct damage.</summary>
    public override Task ModifyAttackAsDefender(Attack attack)
    {
        // Takes 1 off direct damage only, so 2 direct damage becomes 1 while general damage is
        // untouched.
        if (Kind == CardRef.Drago)
            attack.RemoveDamage(Attack.Type.Direct, 1, this);
        return Task.CompletedTask;
    }

    public override async Task ResolveReveal(Action? minimizeCard)
    {
        // The base class handles the reveal before the event takes effect. Cards that are not
        // events do nothing more here and wait for their activation.
        await base.ResolveReveal(minimizeCard);
        await (Kind switch
        {
            CardRef.ExtraAmmo => ExtraAmmo(),
            CardRef.SteelyDefense => SteelyDefense(),
            CardRef.HoldThemBack => HoldThemBack(),
            _ => Task.CompletedTask,
        });
    }

    public override async Task ResolveActivation(Action? minimizeCard)
    {
        // Runs the card's own effect before the base class finishes the activation, the reverse of
        // the order in ResolveReveal. Events fall through to the completed task.
        await (Kind switch
        {
            CardRef.Dmitri => ActivateDmitri(minimizeCard),
            CardRef.Boris => ActivateBoris(),
            CardRef.Anastasia => ActivateAnastasia(),
            CardRef.Drago => ActivateDrago(),
            CardRef.TrustyKevlar => ActivateTrustyKevlar(),
            CardRef.ModifiedRPG7 => ActivateModifiedRPG7(minimizeCard),
            CardRef.FullyLoaded => ActivateFullyLoaded(minimizeCard),
            CardRef.N40Punisher => ActivateN40Punisher(),
            _ => Task.CompletedTask,
        });
        await base.ResolveActivation(minimizeCard);
    }
}
