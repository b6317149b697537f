/*
 * Defines the deck's cards and routes the game's calls to the effect that belongs to each kind.
 * One class serves the whole deck: _ref tells which card an instance is, Kind turns it into a
 * CardRef, and the overrides switch on that. Reveal, activation and interaction each combine the
 * card's own effect with the base class's step. Attack bonuses and discarding are decided by kind
 * in the same way.
 */
namespace Ostrovane.Decks;

/// <summary>ORIGINAL COPY: five clones of another faction grow in their tanks, the faster the more terminals the enemy holds.</summary>
internal sealed partial class OriginalCopyCard : StageCard
{
    /// <summary>
    /// The values are positions in Cards as well as names, since both Row and Kind read _ref.
    /// VandalSerum is 2 and must stay the third row; a new kind goes into both lists at the same
    /// place.
    /// </summary>
    public enum CardRef
    {
        StageRules,
        ComputerTerminals,
        VandalSerum,
        AcceleratedMutation,
        DeadlySecurityProtocols,
        RegenerativeTests,
        DirectiveProgrammingAccess,
        ExperimentalSerums,
        DevotedSubjects,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.StageRules, "ORIGINAL COPY", CardType.StageRules),
        new(CardRef.ComputerTerminals, "COMPUTER TERMINALS", CardType.Objective),
        new(CardRef.VandalSerum, "VANDAL SERUM", CardType.Item, Copies: 5),
        new(CardRef.AcceleratedMutation, "ACCELERATED MUTATION", CardType.Event, Copies: 3),
        new(CardRef.DeadlySecurityProtocols, "DEADLY SECURITY PROTOCOLS", CardType.Event, Copies: 2),
        new(CardRef.RegenerativeTests, "REGENERATIVE TESTS", CardType.Event, Copies: 2),
        new(CardRef.DirectiveProgrammingAccess, "DIRECTIVE PROGRAMMING ACCESS", CardType.Event),
        new(CardRef.ExperimentalSerums, "EXPERIMENTAL SERUMS", CardType.Item, Copies: 3),
        new(CardRef.DevotedSubjects, "DEVOTED SUBJECTS", CardType.Event, Copies: 3),
    ];

    /// <summary>
    /// Static fields are initialised in the order they are written, so Cards has to stand above
    /// these three arrays.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();
    public static readonly bool[] COLORS_BY_REF = Cards.Colors();

    public OriginalCopyCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, COLORS_BY_REF, revealed)
    {
    }

    public OriginalCopyCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// A _ref beyond the table gives null instead of an exception.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    /// <summary>
    /// The base check runs first and ends the test if it fails. A terminal needs an active
    /// objective under the fighter, as interacting switches it off; DIRECTIVE PROGRAMMING ACCESS
    /// accepts one in either state.
    /// </summary>
    public override bool CanInteract(FighterModel? fighter) => base.CanInteract(fighter) && Kind switch
    {
        CardRef.ComputerTerminals => GetObjectiveUnder(fighter!)?.IsActive() == true,
        CardRef.DirectiveProgrammingAccess => GetObjectiveUnder(fighter!) != null,
        _ => false,
    };

    public override bool CanActivate() => Kind == CardRef.StageRules && base.CanActivate();

    public override Task<int> GetBonusAttackDice(
        CharacterModel attacker, List<BoardToken> targets, Attack.Type attackType, Attack bonusDamage) =>
        Task.FromResult(Kind == CardRef.ExperimentalSerums ? 1 : 0);

    public override Task ModifyOutgoingAttack(List<BoardToken> targets, Attack attack)
    {
        if (Kind == CardRef.ExperimentalSerums)
            attack.AddDamage(Attack.Type.Direct, 1, this);
        return Task.CompletedTask;
    }

    public override void CardDrawn()
    {
        base.CardDrawn();
        // The placing below is only for a game in progress; cards drawn at other times get just
        // the base handling.
        if (!_gameManager.IsGameInProgress())
            return;

        if (Kind == CardRef.DirectiveProgrammingAccess)
            GetStage().AddCardToPlayArea(this);
        else if (Kind == CardRef.ExperimentalSerums)
            DrawExperimentalSerums();
    }

    /// <summary>
    /// ThenDiscard wraps the events that are finished after their effect. EXPERIMENTAL SERUMS is
    /// not wrapped because it may stay attached to a minion, and DIRECTIVE PROGRAMMING ACCESS has
    /// no arm because CardDrawn has already put it into the play area.
    /// </summary>
    public override async Task ResolveReveal(Action? minimizeCard)
    {
        await base.ResolveReveal(minimizeCard);
        await (Kind switch
        {
            CardRef.AcceleratedMutation => RevealAcceleratedMutation(minimizeCard),
            CardRef.DeadlySecurityProtocols => ThenDiscard(RevealDeadlySecurityProtocols()),
            CardRef.RegenerativeTests => ThenDiscard(RevealRegenerativeTests()),
            CardRef.ExperimentalSerums => RevealExperimentalSerums(),
            CardRef.DevotedSubjects => ThenDiscard(RevealDevotedSubjects()),
            _ => Task.CompletedTask,
        });
    }

    public override async Task ResolveActivation(Action? minimizeCard)
    {
        if (Kind == CardRef.StageRules)
            await ActivateStageRules();
        await base.ResolveActivation(minimizeCard);
    }

    public override async Task ResolveInteract(FighterModel fighter)
    {
        await (Kind switch
        {
            CardRef.ComputerTerminals => InteractComputerTerminals(fighter),
            CardRef.DirectiveProgrammingAccess => InteractDirectiveProgrammingAccess(fighter),
            _ => Task.CompletedTask,
        });
        await base.ResolveInteract(fighter);
    }

    /// <summary>
    /// A serum has its own way out of play; the other kinds use the normal discard.
    /// </summary>
    public override Task Discard() => Kind == CardRef.VandalSerum ? DiscardVandalSerum() : base.Discard();
}
