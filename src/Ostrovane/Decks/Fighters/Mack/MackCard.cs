/*
 * Defines Mack's cards, says when their abilities may be used and routes play and reactions to the
 * effects. The value of _ref picks both the row in Cards and, as Kind, the arm in each switch.
 * Abilities the player starts pass a Can method and then a Resolve method, which runs the effect
 * before the base class. Reactions come in through the hooks for wounds, defeats and outgoing
 * attacks, and those for wounds and defeats look up the tactics in play themselves. Whether he has
 * mercy left decides many of these checks.
 */
namespace Ostrovane.Decks;

/// <summary>MACK wins mercy with his attacks and gives it up for his shots. Without any he is at his most dangerous.</summary>
internal sealed partial class MackCard : FighterCard
{
    /// <summary>
    /// The order has to match the rows of Cards, because the value is used as an index:
    /// VengefulNature is 4 and its row is the fifth.
    /// </summary>
    public enum CardRef
    {
        Mack,
        NonLethalMeans,
        WhileTheyreDown,
        TellYourBoss,
        VengefulNature,
        IcyVeinAim,
        TemperedRage,
        OnceABlackheart,
        ScatterEm,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.Mack, "WARNING SHOTS", CardType.Fighter, ChargedName: "NO MERCY"),
        new(CardRef.NonLethalMeans, "NON-LETHAL MEANS", CardType.Attack, Copies: 3, Attack.Type.Grapple),
        new(CardRef.WhileTheyreDown, "WHILE THEY'RE DOWN", CardType.Attack, Copies: 3, Attack.Type.Kick),
        new(CardRef.TellYourBoss, "TELL YOUR BOSS", CardType.Attack, Copies: 3, Attack.Type.Punch),
        new(CardRef.VengefulNature, "VENGEFUL NATURE", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.IcyVeinAim, "ICY VEIN AIM", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.TemperedRage, "TEMPERED RAGE", CardType.Tactic, Copies: 3),
        new(CardRef.OnceABlackheart, "ONCE A BLACKHEART", CardType.Ability, Copies: 3),
        new(CardRef.ScatterEm, "SCATTER 'EM", CardType.Ability, Copies: 3),
    ];

    /// <summary>
    /// Needs Cards to be filled already, so it has to stay below it: static initialisers run in the
    /// order they are written.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();

    /// <summary>
    /// True while a TEMPERED RAGE question is open. OfferTemperedRage waits for it to clear, so
    /// that two defeats at once do not ask at the same time.
    /// </summary>
    private bool _isRageOffered;

    public MackCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, revealed)
    {
    }

    public MackCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    /// <summary>
    /// The fighter's row names no attack type. Once charged he uses NO MERCY, which attacks with
    /// direct damage.
    /// </summary>
    public override Attack.Type GetAttackType() =>
        Kind == CardRef.Mack && GetFighter().IsCharged() ? Attack.Type.Direct : base.GetAttackType();

    public override bool CanAction() => base.CanAction() && Kind == CardRef.Mack;

    /// <summary>The other tactics are exhausted only by their reactions.</summary>
    public override bool CanExhaust() =>
        base.CanExhaust() && Kind == CardRef.IcyVeinAim && !IsMerciless && GetFighter().GetMovesRemaining() == WholeMove;

    /// <summary>
    /// Each arm rules out a feint without effect or against its text: nothing to discard, mercy
    /// left on a plain ICY VEIN AIM, or no discarded mercy to heal for.
    /// </summary>
    public override bool CanFeint() => base.CanFeint() && Kind switch
    {
        CardRef.VengefulNature => !IsMerciless,
        CardRef.IcyVeinAim => _isUpgraded || IsMerciless,
        CardRef.TemperedRage => DiscardedMercy > 0,
        _ => false,
    };

    public override bool CanInteract(FighterModel? fighter) => false;

    /// <summary>
    /// The extra die depends on the mercy at the moment of asking, so a card that gives mercy back
    /// before its attack loses it.
    /// </summary>
    public override Task<int> GetBonusAttackDice(
        CharacterModel attacker, List<BoardToken> targets, Attack.Type attackType, Attack bonusDamage) =>
        Task.FromResult(Kind == CardRef.VengefulNature && IsMerciless ? 1 : 0);

    public override Task ModifyOutgoingAttack(List<BoardToken> targets, Attack attack)
    {
        if (Kind == CardRef.VengefulNature && _isUpgraded && IsMerciless)
            attack.AddDamage(Attack.Type.Direct, 1, this);
        return Task.CompletedTask;
    }

    /// <summary>
    /// Returns the wounds that are still to be dealt. Wounds to anyone but his own fighter pass
    /// through unchanged.
    /// </summary>
    public override async Task<int> HandleCharacterWounded(CharacterModel character, int wounds)
    {
        if (character != GetFighter())
            return wounds;

        // The offers are awaited one by one, so a second card sees the mercy that the first has
        // left.
        foreach (var card in GetReadyCards(CardRef.VengefulNature))
            await OfferVengefulNature(card, wounds);

        // The shot that he has answered with may have won the game before the blow lands.
        return IsGameOver ? 0 : wounds;
    }

    public override async Task HandleCharacterDefeated(CharacterModel character)
    {
        // The reward goes to the fighter who is resolving a card, so without one there is no
        // offer. Who was defeated is not checked.
        if (_gameManager.GetFighterResolvingCard() is not { } fighter)
            return;

        foreach (var card in GetReadyCards(CardRef.TemperedRage))
            await OfferTemperedRage(card, fighter);
    }

    public override async Task ResolvePlayCard(Action? minimizeCard)
    {
        // Tactics and the fighter card have no effect on being played and take the default arm.
        // The base call below still runs for them.
        await (Kind switch
        {
            CardRef.NonLethalMeans => PlayNonLethalMeans(),
            CardRef.WhileTheyreDown => PlayWhileTheyreDown(),
            CardRef.TellYourBoss => PlayTellYourBoss(),
            CardRef.OnceABlackheart => PlayOnceABlackheart(),
            CardRef.ScatterEm => PlayScatterEm(),
            _ => Task.CompletedTask,
        });
        await base.ResolvePlayCard(minimizeCard);
    }

    public override async Task ResolveAction(Action? minimizeCard)
    {
        // The side decides between the two methods, which are passed uncalled so that only one of
        // them runs.
        if (Kind == CardRef.Mack)
            await DoSideAction(DoActionWarningShots, DoActionNoMercy);
        await base.ResolveAction(minimizeCard);
    }

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        if (Kind == CardRef.IcyVeinAim)
            await ExhaustIcyVeinAim();
        await base.ResolveExhaust(minimizeCard);
    }

    public override async Task ResolveFeint(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.VengefulNature => FeintVengefulNature(),
            CardRef.IcyVeinAim => FeintIcyVeinAim(),
            CardRef.TemperedRage => FeintTemperedRage(),
            _ => Task.CompletedTask,
        });
        await base.ResolveFeint(minimizeCard);
    }

    /// <summary>
    /// Finds the cards by kind, used or not. DecreaseMercy relies on that: an exhausted ICY VEIN
    /// AIM still fires for each mercy discarded.
    /// </summary>
    private IEnumerable<MackCard> GetCardsInPlay(CardRef kind) => GetCardsInPlay<MackCard>(card => card.Kind == kind).Cast<MackCard>();

    /// <summary>Each is looked at only when it is due: an earlier reaction may have used it.</summary>
    private IEnumerable<MackCard> GetReadyCards(CardRef kind) =>
        GetCardsInPlay(kind).Where(card => !card._isExhausted && !card._isDiscarded);
}
