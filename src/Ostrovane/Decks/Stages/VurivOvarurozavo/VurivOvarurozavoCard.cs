/*
 * Runs the stage's cards, with a single class acting as every kind: _ref selects both the row in
 * Cards and the Kind on which the hooks branch. Setup draws the special cards and bombs out of the
 * stage deck before shuffling it. During play, events resolve on reveal and are then discarded,
 * while the rules card, bombs and belts act on activation. Movement passes through two hooks:
 * CanMove before the step, and HandleTokenMoved once a token has a new space.
 */
namespace Ostrovane.Decks;

/// <summary>UNDER DESTRUCTION: time bombs are to be disarmed on a floor of conveyor belts that end in buzzsaws.</summary>
internal sealed partial class VurivOvarurozavoCard : StageCard
{
    /// <summary>
    /// The order must match the rows of Cards, because _ref is used as an index there and cast to
    /// this enum in Kind.
    /// </summary>
    public enum CardRef
    {
        StageRules,
        TimeBomb,
        KnockedDown,
        ConveyorBelts,
        RemoteArming,
        ShovedAround,
        SpecialDelivery,
        WrongWire,
    }

    /// <summary>
    /// The order decides which copy of an event carries which wire, as GetWires indexes these
    /// values by copy.
    /// </summary>
    public enum Wire { A, B, C }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.StageRules, "UNDER DESTRUCTION", CardType.StageRules),
        new(CardRef.TimeBomb, "TIME BOMB", CardType.Objective, Copies: 5, Colors: true),
        new(CardRef.KnockedDown, "KNOCKED DOWN", CardType.Special),
        new(CardRef.ConveyorBelts, "CONVEYOR BELTS", CardType.Special),
        new(CardRef.RemoteArming, "REMOTE ARMING", CardType.Event, Copies: 3),
        new(CardRef.ShovedAround, "SHOVED AROUND", CardType.Event, Copies: 4),
        new(CardRef.SpecialDelivery, "SPECIAL DELIVERY", CardType.Event, Copies: 3),
        new(CardRef.WrongWire, "WRONG WIRE", CardType.Event, Copies: 3),
    ];

    /// <summary>
    /// These three tables must stay below Cards: static fields initialise in textual order, and
    /// above it they would read null.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();
    public static readonly bool[] COLORS_BY_REF = Cards.Colors();

    public VurivOvarurozavoCard(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, COLORS_BY_REF, revealed)
    {
    }

    public VurivOvarurozavoCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// A _ref outside the table yields the default instead of throwing.
    /// </summary>
    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    /// <summary>The wire marks printed on the card. The copies of an event carry one each; a fourth copy has them all.</summary>
    public Wire[] GetWires()
    {
        if (_type != CardType.Event)
            return [];

        var wires = Enum.GetValues<Wire>();
        // The position among the card's own copies picks the wire: indexes 0, 1 and 2 give A, B
        // and C, while index 3, reached only by SHOVED AROUND with its 4 copies, gives all three.
        var copy = Cards.IdsOf(Kind).IndexOf(_id);
        return copy < wires.Length ? [wires[copy]] : wires;
    }

    public override bool CanInteract(FighterModel? fighter) => false;

    /// <summary>
    /// The pattern binds tighter than &amp;&amp;, so the base check applies to all three kinds.
    /// </summary>
    public override bool CanActivate() => Kind is CardRef.StageRules or CardRef.TimeBomb or CardRef.ConveyorBelts && base.CanActivate();

    public override async Task DoSetup()
    {
        await base.DoSetup();

        // Only set aside: a fighter who is knocked down gets a copy of his own.
        await DrawForSetup(Cards.IdsOf(CardRef.KnockedDown)[0]);
        if (await DrawForSetup(Cards.IdsOf(CardRef.ConveyorBelts)[0]) is { } belts)
            GetStage().AddCardToPlayArea(belts);
        // Draws until no objective is left, finishing each bomb's reveal before the next draw.
        while (await GetStage().DrawObjective(_gameManager) is { } bomb)
            await bomb.CardRevealed(null);
        // Shuffling waits until every setup card has left the deck.
        GetStage().GetDeck().ShuffleDeck();
        MarkBeltsAndBuzzsaws();
    }

    public override async Task ResolveReveal(Action? minimizeCard)
    {
        await base.ResolveReveal(minimizeCard);
        await (Kind switch
        {
            CardRef.RemoteArming => ThenDiscard(RevealRemoteArming()),
            CardRef.ShovedAround => ThenDiscard(RevealShovedAround()),
            CardRef.SpecialDelivery => ThenDiscard(RevealSpecialDelivery()),
            CardRef.WrongWire => ThenDiscard(RevealWrongWire()),
            _ => Task.CompletedTask,
        });
    }

    public override async Task ResolveActivation(Action? minimizeCard)
    {
        await (Kind switch
        {
            CardRef.StageRules => ActivateStageRules(),
            CardRef.TimeBomb => ActivateTimeBomb(),
            CardRef.ConveyorBelts => ActivateConveyorBelts(),
            _ => Task.CompletedTask,
        });
        // The base step comes last here, whereas ResolveReveal runs it first.
        await base.ResolveActivation(minimizeCard);
    }

    public override Task ResolveSpecial() => Kind == CardRef.TimeBomb ? Disarm() : Task.CompletedTask;

    public override Task TurnStarted() => Kind == CardRef.KnockedDown ? StandUp() : Task.CompletedTask;

    /// <summary>In the next round every enemy may be lured by a bomb again.</summary>
    public override Task TurnCompleted()
    {
        if (Kind == CardRef.StageRules)
            _board.GetEnemyTokens().ForEach(enemy => SetMoved(enemy, false));
        return Task.CompletedTask;
    }

    /// <summary>
    /// More than a query: the rules card hands the caller's own path list to CutAtBuzzsaw before
    /// answering. Only a Knocked Down card can refuse the move.
    /// </summary>
    public override bool CanMove(BoardToken? token, List<Hex> path, int willAttackRange, bool retreating)
    {
        if (Kind == CardRef.StageRules)
            CutAtBuzzsaw(token, path);
        return Kind != CardRef.KnockedDown || CanMoveKnockedDown(token);
    }

    public override async Task HandleTokenMoved(BoardToken token, Hex? fromHex, Hex? toHex, bool isMove)
    {
        if (toHex == null)
            return;

        if (token.IsEnemyToken())
            EnemyArrived(token, toHex);
        if (!IsBuzzsaw(toHex))
            return;

        // A crate is sawn however it got here, a figure only when it arrived by a move.
        if (token.GetTokenType() == BoardToken.TokenType.Loot)
            SawCrate(token);
        else if (isMove && token.IsFigureToken())
            await SawFigure(token, toHex);
    }
}
