/*
 * Defines the cards of the stage and routes the game's calls to their effects. A card's _ref
 * serves as its CardRef and as its row in Cards, and the switches on Kind pick the method to run.
 * Cards are initialised by InitCard and, when drawn, handled by CardDrawn; ResolveReveal,
 * ResolveActivation and ResolveInteract then carry out their effects. CanActivate and CanInteract
 * decide beforehand which cards may be used in the last two ways.
 */
namespace Ostrovane.Decks;

/// <summary>CASHED OUT: every table that the boss and his pit bosses hold pays THE HOUSE, which wins with 10 power.</summary>
internal sealed partial class CashedOutCard : StageCard
{
    /// <summary>
    /// Must keep the order of the rows in Cards: PitBoss is 2 and has to find its name and copies
    /// in row 2.
    /// </summary>
    public enum CardRef
    {
        StageRules,
        TheHouse,
        PitBoss,
        BlindBet,
        LooseChips,
        CollateralDamage,
        ArmedDealers,
        FrightenedGambler,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.StageRules, "CASHED OUT", CardType.StageRules),
        new(CardRef.TheHouse, "THE HOUSE", CardType.Special),
        new(CardRef.PitBoss, "PIT BOSS", CardType.Special, Copies: 3),
        new(CardRef.BlindBet, "BLIND BET", CardType.Event, Copies: 3),
        new(CardRef.LooseChips, "LOOSE CHIPS", CardType.Event, Copies: 3),
        new(CardRef.CollateralDamage, "COLLATERAL DAMAGE", CardType.Event, Copies: 2),
        new(CardRef.ArmedDealers, "ARMED DEALERS", CardType.Event, Copies: 3),
        new(CardRef.FrightenedGambler, "FRIGHTENED GAMBLER", CardType.Event, Copies: 5),
    ];

    /// <summary>
    /// These tables are computed from Cards and must stay below it, since static fields are
    /// initialised in written order.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();
    public static readonly bool[] COLORS_BY_REF = Cards.Colors();

    public CashedOutCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, COLORS_BY_REF, revealed)
    {
    }

    public CashedOutCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// Null for a _ref beyond the table, so no exception is thrown.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    public override Sprite? GetMiniSprite() => Kind == CardRef.PitBoss ? GetAttachSprite() : base.GetMiniSprite();

    /// <summary>
    /// The base check stands before fighter! on purpose, as the fighter may be null and is used
    /// only once the base has agreed. Without a table in the fighter's space the last test is
    /// false, not an error.
    /// </summary>
    public override bool CanInteract(FighterModel? fighter) =>
        Kind == CardRef.StageRules && base.CanInteract(fighter) && GetObjectiveUnder(fighter!)?.IsActive() == true;

    /// <summary>
    /// The or joins the three kinds into one pattern, so base.CanActivate applies to all of them
    /// and not just to the gambler.
    /// </summary>
    public override bool CanActivate() => Kind is CardRef.StageRules or CardRef.TheHouse or CardRef.FrightenedGambler && base.CanActivate();

    /// <summary>A gambler's figure only holds the defense tokens that his fighter gives him.</summary>
    public override void InitCard()
    {
        if (Kind == CardRef.FrightenedGambler)
        {
            // Defense is allowed and wounds are not, so the figure serves as a store of tokens.
            // Other kinds get no figure here.
            _specialCharacter = new SpecialModel(_gameManager, this, maxHealth: 1, isDefenseAllowed: true, isWoundsAllowed: false);
            _specialCharacter.SetHealthShown(true);
        }
        base.InitCard();
    }

    public override void CardDrawn()
    {
        base.CardDrawn();
        // THE HOUSE must reach the play area to count as in play; without it no power can be
        // gained or lost.
        if (Kind == CardRef.TheHouse)
            GetStage().AddCardToPlayArea(this);
    }

    public override async Task ResolveReveal(Action? minimizeCard)
    {
        await base.ResolveReveal(minimizeCard);
        // Events wrapped in ThenDiscard are spent once their effect is over. PIT BOSS and
        // FRIGHTENED GAMBLER are not wrapped, because they stay in play on a minion or in a threat
        // area.
        await (Kind switch
        {
            CardRef.PitBoss => RevealPitBoss(minimizeCard),
            CardRef.BlindBet => ThenDiscard(RevealBlindBet()),
            CardRef.LooseChips => ThenDiscard(RevealLooseChips()),
            CardRef.CollateralDamage => ThenDiscard(RevealCollateralDamage(minimizeCard)),
            CardRef.ArmedDealers => ThenDiscard(RevealArmedDealers()),
            CardRef.FrightenedGambler => RevealFrightenedGambler(),
            _ => Task.CompletedTask,
        });
    }

    public override async Task ResolveActivation(Action? minimizeCard)
    {
        // The card's own effect runs to its end before the base class completes the activation.
        await (Kind switch
        {
            CardRef.StageRules => ActivateStageRules(),
            CardRef.TheHouse => ActivateTheHouse(),
            CardRef.FrightenedGambler => ActivateFrightenedGambler(),
            _ => Task.CompletedTask,
        });
        await base.ResolveActivation(minimizeCard);
    }

    public override async Task ResolveInteract(FighterModel fighter)
    {
        // CanInteract allows the rules card alone, so other kinds go straight to the base class.
        if (Kind == CardRef.StageRules)
            await InteractStageRules(fighter);
        await base.ResolveInteract(fighter);
    }
}
