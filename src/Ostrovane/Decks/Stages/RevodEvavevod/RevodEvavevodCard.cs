/*
 * Defines the card kinds of the deck and routes each game event to the handler for the card's
 * Kind. The Can methods decide whether an action is open, and the Resolve methods run its effect
 * together with the base step. InitCard gives a card its counter or its character, CardDrawn puts
 * the supply card into the stage's play area, and TurnStarted clears unspent excess damage. The
 * recruits on the board are cards of this class too, so code that tests for FreshRecruits meets
 * both them and the supply card.
 */
namespace Ostrovane.Decks;

/// <summary>REVOD EVAVEVOD: weak recruits keep coming, and when their supply runs out the boss pays for it.</summary>
internal sealed partial class RevodEvavevodCard : StageCard
{
    /// <summary>
    /// The values must keep the order of the rows in Cards, because _ref is both cast to CardRef
    /// and used as an index there: 4 is Surrounded here and the SURROUNDED row below. A kind
    /// inserted in only one of the two shifts the cards after it.
    /// </summary>
    public enum CardRef
    {
        StageRules,
        Objective,
        FreshRecruits,
        EdgeOfDefeat,
        Surrounded,
        TrueUnderdog,
        DemoralizingFinisher,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.StageRules, "REVOD EVAVEVOD", CardType.StageRules),
        new(CardRef.Objective, "CROWBAR", CardType.Objective, Copies: 5, Colors: true),
        new(CardRef.FreshRecruits, "FRESH RECRUITS", CardType.Special),
        new(CardRef.EdgeOfDefeat, "EDGE OF DEFEAT", CardType.Event, Copies: 4),
        new(CardRef.Surrounded, "SURROUNDED", CardType.Event, Copies: 3),
        new(CardRef.TrueUnderdog, "TRUE UNDERDOG", CardType.Event, Copies: 4),
        new(CardRef.DemoralizingFinisher, "DEMORALIZING FINISHER", CardType.Event, Copies: 3),
    ];

    /// <summary>
    /// Static fields are initialised from top to bottom, so these three arrays have to stay below
    /// Cards, which would still be null above it.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();
    public static readonly bool[] COLORS_BY_REF = Cards.Colors();

    public RevodEvavevodCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, COLORS_BY_REF, revealed)
    {
    }

    public RevodEvavevodCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// A _ref beyond the last row gives null instead of an exception.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    /// <summary>The blue objective is an enemy; the other four are crowbars.</summary>
    private bool IsUpAndComer => Kind == CardRef.Objective && GetColor() == CardColor.Blue;

    private bool IsCrowbar => Kind == CardRef.Objective && !IsUpAndComer;

    public override string GetDisplayName() => IsUpAndComer ? "UP-AND-COMER" : base.GetDisplayName();

    public override string GetSubtitle(bool front) => Kind == CardRef.FreshRecruits ? "REFERENCE" : base.GetSubtitle(front);

    public override Sprite? GetComponentSprite(CardComponent component) => IsUpAndComer && component == CardComponent.ArtBackground
        ? Resources.Load<Sprite>($"Sprites/Cards/Stages/{GetStage().GetResourceName()}/Art{_ref}{GetColor()}")
        : base.GetComponentSprite(component);

    public override SpecialType GetSpecialType() => Kind == CardRef.FreshRecruits || IsUpAndComer ? SpecialType.Enemy : SpecialType.Item;

    public override SoundManager.DeathOnly GetDeathSound() =>
        Kind == CardRef.FreshRecruits ? SoundManager.DeathOnly.Male1 : base.GetDeathSound();

    public override string GetTerrainName() => "RECRUIT SPACE";

    public override string GetSpecialCaption() => "PICK UP";

    public override bool CanInteract(FighterModel? fighter) => false;

    /// <summary>
    /// Edit mode is tested before the base rule, so the editor can reach the recruit branch of
    /// ResolveActivation even when the base would refuse.
    /// </summary>
    public override bool CanActivate() => Kind switch
    {
        CardRef.StageRules => _gameManager.IsEditMode() || base.CanActivate(),
        CardRef.Surrounded or CardRef.TrueUnderdog => base.CanActivate(),
        _ => false,
    };

    /// <summary>
    /// The defense test covers the price: PickUpCrowbar discards 1 token, so a fighter with 0
    /// cannot start it.
    /// </summary>
    public override bool CanDoSpecial() =>
        IsCrowbar && !_gameManager.IsPaused()
        && _gameManager.GetActiveFighter() is { } fighter && fighter.GetDefense() > 0 && IsUnder(fighter);

    /// <summary>
    /// ExhaustCrowbar uses _assignedCharacter without a null test and relies on the fighter being
    /// established here.
    /// </summary>
    public override bool CanExhaust() =>
        IsCrowbar && !_isExhausted && !_gameManager.IsPaused()
        && _assignedCharacter is FighterModel fighter && fighter.GetToken().IsEngaged();

    /// <summary>
    /// Only excess damage opens the feint: a defeat with none to spare sets _counter to 0 and
    /// leaves it closed.
    /// </summary>
    public override bool CanFeint() => Kind == CardRef.DemoralizingFinisher && _counter > 0 && IsInHoldersTurn();

    /// <summary>
    /// A recruit made by CreateRecruit is also of kind FreshRecruits, which is why that method sets
    /// its counter back to 0; only the card in play should hold the supply.
    /// </summary>
    public override void InitCard()
    {
        base.InitCard();
        if (Kind == CardRef.FreshRecruits)
            SetGenericCounter(FullSupply);
        else if (IsUpAndComer)
            InitUpAndComer();
    }

    public override void CardDrawn()
    {
        base.CardDrawn();
        if (Kind == CardRef.FreshRecruits)
            GetStage().AddCardToPlayArea(this);
        else if (IsUpAndComer)
            Log("to Active"); // Not before: a card may also be made just to be looked at.
    }

    /// <summary>
    /// Excess damage left from before cannot pay for a feint in the new turn.
    /// </summary>
    public override Task TurnStarted()
    {
        if (Kind == CardRef.DemoralizingFinisher)
            SetGenericCounter(0);
        return Task.CompletedTask;
    }

    public override async Task ResolveReveal(Action? minimizeCard)
    {
        await base.ResolveReveal(minimizeCard);
        await (Kind switch
        {
            CardRef.EdgeOfDefeat => RevealEdgeOfDefeat(minimizeCard),
            CardRef.Surrounded => RevealSurrounded(),
            CardRef.DemoralizingFinisher => RevealDemoralizingFinisher(),
            _ => Task.CompletedTask,
        });
    }

    /// <summary>
    /// The base step comes after the effect, and the editor's early return leaves it out.
    /// </summary>
    public override async Task ResolveActivation(Action? minimizeCard)
    {
        // The editor borrows the button to place a recruit; the card's real activation is still to come.
        if (Kind == CardRef.StageRules && _gameManager.IsEditMode())
        {
            await Recruit(_gameManager.GetFighters()[0].GetToken(), isUnblockRecruitSpaces: true);
            return;
        }

        await (Kind switch
        {
            CardRef.StageRules => ActivateStageRules(),
            CardRef.Surrounded => ActivateSurrounded(),
            CardRef.TrueUnderdog => ActivateTrueUnderdog(),
            _ => Task.CompletedTask,
        });
        await base.ResolveActivation(minimizeCard);
    }

    public override Task ResolveSpecial() => PickUpCrowbar();

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        if (IsCrowbar)
            await ExhaustCrowbar();
        await base.ResolveExhaust(minimizeCard);
    }

    public override async Task ResolveFeint(Action? minimizeCard)
    {
        if (Kind == CardRef.DemoralizingFinisher)
            await FeintDemoralizingFinisher();
        await base.ResolveFeint(minimizeCard);
    }
}
