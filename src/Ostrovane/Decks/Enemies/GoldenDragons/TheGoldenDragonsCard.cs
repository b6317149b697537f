/*
 * Defines the Golden Dragons' deck and routes each card to its behaviour. The stored _ref number
 * selects both the row in Cards and the Kind on which the overrides branch. InitCard gives the
 * boss, the minions and INVINCIBLE ARMOR their starting values; afterwards CardDrawn,
 * ResolveReveal and ResolveActivation react as the card enters play, is revealed and is activated.
 * These overrides also call the base class, and the place of that call matters: first when setting
 * up, drawing or revealing, last when activating.
 */
namespace Ostrovane.Decks;

/// <summary>THE GOLDEN DRAGONS: AH LONG hangs his Heavenly Dragon attacks over the fighters, and they pay for keeping away.</summary>
internal sealed partial class TheGoldenDragonsCard : EnemyCard
{
    /// <summary>
    /// The numeric values are positions in Cards, because Row looks up the row by _ref and Kind
    /// casts the same number. A new card must be inserted at the same place in both, or names,
    /// types and effects drift apart.
    /// </summary>
    public enum CardRef
    {
        AhLong,
        Jin,
        Dao,
        WanBo,
        BlackTyphoonKick,
        PhasingHookPunch,
        MercilessClutch,
        InvincibleArmor,
        Shadowson,
    }

    /// <summary>
    /// This must stay above the three arrays below: static fields are initialised from top to
    /// bottom, and those arrays are computed from it.
    /// </summary>
    private static readonly CardRow[] Cards =
    [
        new(CardRef.AhLong, "AH LONG", CardType.Boss),
        new(CardRef.Jin, "JIN", CardType.Minion, Copies: 5, Colors: true),
        new(CardRef.Dao, "DAO", CardType.Minion, Copies: 5, Colors: true),
        new(CardRef.WanBo, "WAN BO", CardType.Minion, Copies: 3, Colors: true),
        new(CardRef.BlackTyphoonKick, "BLACK TYPHOON KICK", CardType.Special, Copies: 2),
        new(CardRef.PhasingHookPunch, "PHASING HOOK PUNCH", CardType.Special, Copies: 2),
        new(CardRef.MercilessClutch, "MERCILESS CLUTCH", CardType.Tactic),
        new(CardRef.InvincibleArmor, "INVINCIBLE ARMOR", CardType.Tactic),
        new(CardRef.Shadowson, "SHADOWSON", CardType.Tactic),
    ];

    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();
    public static readonly bool[] COLORS_BY_REF = Cards.Colors();

    public TheGoldenDragonsCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, COLORS_BY_REF, revealed)
    {
    }

    public TheGoldenDragonsCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// A _ref beyond the table gives the default value instead of an exception.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    /// <summary>
    /// Keep this in step with the cards that belong in a threat area: CardDrawn attaches a card to
    /// a fighter, and GetSubtitle labels it, by this test alone.
    /// </summary>
    public bool IsHeavenlyDragonCard() => Kind is CardRef.BlackTyphoonKick or CardRef.PhasingHookPunch;

    public override SoundManager.DeathOnly GetDeathSound() => Kind switch
    {
        CardRef.AhLong => SoundManager.DeathOnly.Male6,
        CardRef.Jin => SoundManager.DeathOnly.Male7,
        CardRef.Dao => SoundManager.DeathOnly.Male2,
        CardRef.WanBo => SoundManager.DeathOnly.Male4,
        _ => base.GetDeathSound(),
    };

    /// <summary>
    /// SHADOWSON refuses before the base class is asked; for the other cards the base rule decides.
    /// </summary>
    public override bool IsDiscardAllowed() => Kind != CardRef.Shadowson && base.IsDiscardAllowed();

    public override void InitCard()
    {
        // The base setup runs first, so the values set below have the last word.
        base.InitCard();
        switch (Kind)
        {
            case CardRef.AhLong:
                // These dice and those of the minions below are printed again as literals in
                // GetRuleIcons, so change both together.
                GetEnemy().SetAttackDiceCount(4);
                break;
            case CardRef.Jin:
                InitMinion(health: 5, attackDice: 4, punch: 2);
                break;
            case CardRef.Dao:
                InitMinion(health: 6, attackDice: 3, kick: 1, grapple: 1);
                break;
            case CardRef.WanBo:
                InitMinion(health: 7, attackDice: 5);
                break;
            case CardRef.InvincibleArmor:
                // The card is no fighter, but it needs somewhere to keep the defense tokens that
                // its activation places and ModifyIncomingAttack spends.
                InitTokenStore();
                break;
        }
    }

    /// <summary>A Heavenly Dragon card threatens the fighter whose turn it is, like a minion.</summary>
    public override void CardDrawn()
    {
        // If no fighter is active, the card is still drawn but hangs over nobody.
        base.CardDrawn();
        if (IsHeavenlyDragonCard())
            _gameManager.GetActiveFighter()?.AddCardToThreatArea(this);
    }

    public override async Task ResolveReveal(Action? minimizeCard)
    {
        await base.ResolveReveal(minimizeCard);
        if (Kind == CardRef.Shadowson)
            RevealShadowson();
    }

    public override async Task ResolveActivation(Action? minimizeCard)
    {
        // Only the chosen effect is started, and it is awaited to its end before the base class
        // finishes the activation. A Kind without an effect passes straight on.
        await (Kind switch
        {
            CardRef.AhLong => ActivateAhLong(),
            CardRef.Jin => ActivateJin(),
            CardRef.Dao => ActivateDao(),
            CardRef.WanBo => ActivateWanBo(),
            CardRef.BlackTyphoonKick => ActivateBlackTyphoonKick(),
            CardRef.PhasingHookPunch => ActivatePhasingHookPunch(),
            CardRef.MercilessClutch => ActivateMercilessClutch(),
            CardRef.InvincibleArmor => ActivateInvincibleArmor(),
            CardRef.Shadowson => ActivateShadowson(),
            _ => Task.CompletedTask,
        });
        await base.ResolveActivation(minimizeCard);
    }
}
