/*
 * Gives the cards of the stage their behaviour: the Cards table tells what each one is, and
 * overrides of StageCard switch on Kind to choose what it may do and what then happens. The Can
 * methods answer whether an interaction, action, activation or exhaust is open, and the matching
 * Resolve methods await the effect before they hand over to the base class. Challengers are the
 * objective cards, which InitCard gives a figure model of their own. From then on _isActive tells
 * their side, and _assignedCharacter whether the stage or the boss holds them.
 */
namespace Ostrovane.Decks;

/// <summary>SUDDEN DEATH: new challengers fight beside the fighters, and the boss carries the fallen ones off to be executed.</summary>
internal sealed partial class SuddenDeathCard : StageCard
{
    /// <summary>
    /// Kind casts _ref straight to this enum and Row uses the same number as an index into Cards,
    /// so members and rows must stay in the same order.
    /// </summary>
    public enum CardRef
    {
        StageRules,
        Objective,
        CullTheWeak,
        PersonalVendetta,
        Overconfident,
        AssistanceRequired,
        MutualCause,
        SoundAdvice,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.StageRules, "SUDDEN DEATH", CardType.StageRules),
        new(CardRef.Objective, "A NEW CHALLENGER", CardType.Objective, Copies: 5, Colors: true),
        new(CardRef.CullTheWeak, "CULL THE WEAK", CardType.StageCondition),
        new(CardRef.PersonalVendetta, "PERSONAL VENDETTA", CardType.Event, Copies: 2),
        new(CardRef.Overconfident, "OVERCONFIDENT", CardType.Event, Copies: 3),
        new(CardRef.AssistanceRequired, "ASSISTANCE REQUIRED", CardType.Event, Copies: 3),
        new(CardRef.MutualCause, "MUTUAL CAUSE", CardType.Event, Copies: 3),
        new(CardRef.SoundAdvice, "SOUND ADVICE", CardType.Event, Copies: 3),
    ];

    /// <summary>
    /// Static initializers run from top to bottom, so these three arrays must stay below Cards,
    /// which they read.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();
    public static readonly bool[] COLORS_BY_REF = Cards.Colors();

    public SuddenDeathCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, COLORS_BY_REF, revealed)
    {
    }

    public SuddenDeathCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    /// <summary>A challenger is on the fighters' side for as long as he is active.</summary>
    public override SpecialType GetSpecialType() => _isActive ? SpecialType.Fighter : SpecialType.Figure;

    public override bool CanInteract(FighterModel? fighter) => base.CanInteract(fighter) && Kind == CardRef.Objective && IsInReach(fighter!);

    /// <summary>
    /// An inactive challenger on the stage is measured from his own token, one held by the boss
    /// from the boss's token. The fighter must be exactly 1 space away: 0 or 2 fails.
    /// </summary>
    private bool IsInReach(FighterModel fighter) => _assignedCharacter switch
    {
        StageModel => !_isActive && _board.GetTokenDistance(fighter.GetToken(), GetToken()) == 1,
        EnemyModel boss => _board.GetTokenDistance(fighter.GetToken(), boss.GetToken()) == 1,
        _ => false,
    };

    /// <summary>
    /// The "or" joins two constants into one pattern, so the base check applies to both kinds and
    /// not just to the second.
    /// </summary>
    public override bool CanActivate() => Kind is CardRef.Objective or CardRef.CullTheWeak && base.CanActivate();

    public override bool CanExhaust() =>
        Kind == CardRef.SoundAdvice && !_gameManager.IsPaused() && _assignedCharacter != null && !_isExhausted;

    public override bool CanAction() =>
        Kind == CardRef.SoundAdvice && !_gameManager.IsPaused()
        && _assignedCharacter is FighterModel fighter && fighter.CanPerformAction()
        && _board.GetObjectiveTokens(fighter.GetToken(), 3, onlyInactive: false, onlyActive: true).Count > 0;

    public override void InitCard()
    {
        base.InitCard();
        if (Kind != CardRef.Objective)
            return;

        // Only a challenger gets this far: he starts active, with 1 health, and is allowed to
        // defend.
        _isActive = true;
        _objectiveCharacter = new SpecialModel(_gameManager, this, maxHealth: 1, isDefenseAllowed: true, isWoundsAllowed: true);
    }

    /// <summary>Only now does the log hear of a challenger's side: a card may also be made just to be looked at.</summary>
    public override void CardDrawn()
    {
        if (Kind == CardRef.Objective)
            Log("to Active");
        base.CardDrawn();
    }

    public override async Task ResolveReveal(Action? minimizeCard)
    {
        await base.ResolveReveal(minimizeCard);
        // Sound Advice is the one event not passed to ThenDiscard: it has to stay with its
        // character, as CanAction and CanExhaust both look at _assignedCharacter later.
        await (Kind switch
        {
            CardRef.PersonalVendetta => ThenDiscard(RevealPersonalVendetta()),
            CardRef.Overconfident => ThenDiscard(RevealOverconfident()),
            CardRef.AssistanceRequired => ThenDiscard(RevealAssistanceRequired(minimizeCard)),
            CardRef.MutualCause => ThenDiscard(RevealMutualCause()),
            CardRef.SoundAdvice => RevealSoundAdvice(),
            _ => Task.CompletedTask,
        });
    }

    public override async Task ResolveActivation(Action? minimizeCard)
    {
        // The effect comes before the base step here, the reverse of ResolveReveal.
        await (Kind switch
        {
            CardRef.Objective => ActivateObjective(),
            CardRef.CullTheWeak => ActivateCullTheWeak(),
            _ => Task.CompletedTask,
        });
        await base.ResolveActivation(minimizeCard);
    }

    public override async Task ResolveInteract(FighterModel fighter)
    {
        if (Kind == CardRef.Objective)
            await InteractObjective(fighter);
        await base.ResolveInteract(fighter);
    }

    public override async Task ResolveAction(Action? minimizeCard)
    {
        if (Kind == CardRef.SoundAdvice)
            await DoSoundAdviceAction();
        await base.ResolveAction(minimizeCard);
    }

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        if (Kind == CardRef.SoundAdvice)
            await ExhaustSoundAdvice();
        await base.ResolveExhaust(minimizeCard);
    }
}
