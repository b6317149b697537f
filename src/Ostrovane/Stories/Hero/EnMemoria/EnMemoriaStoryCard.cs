/*
 * Runs a three-part hero story in which each part needs a minimum when the stage is completed:
 * defense on the contact, cards in hand, or damage held on this card. MissedGoal compares these
 * with the constants, and Icons shows the same numbers as progress. Defense links the parts as a
 * currency: it is given to the contact in Part 1, paid for cards in Part 2A and paid to keep the
 * held damage in Part 3A.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Stories.HeroStoryCard.CardRef;
using static Ostrovane.Stories.PartPlace;
using StageId = Ostrovane.Model.StageModel.StageId;

namespace Ostrovane.Stories;

/// <summary>Tiger Azules's story, without branches: how his brother died. In Part 3A the counter is the damage held back.</summary>
internal sealed class EnMemoriaStoryCard : HeroStoryCard
{
    private const int ContactDefense = 2;
    private const int HandSize = 7;
    private const int HeldBack = 3;

    private static readonly PartRow[] Table =
    [
        new(Part1, AmongThreats, Ally: Extra.Anybody, Won: new(2), Lost: new(1)),
        new(Part2A, WithStage, Stage: StageId.SupplyAndDemand, Won: new(2), Lost: new(1)),
        new(Part3A, WithStage, Won: new(2), Lost: new(1)),
    ];

    public EnMemoriaStoryCard(GameManager gameManager, int id, HeroStoryModel story)
        : base(gameManager, id, story)
    {
    }

    public EnMemoriaStoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override PartRow[] Parts => Table;

    protected override string[] Rules => Part switch
    {
        Part1 =>
        [
            "Tiger's contact is his ally. Tiger's contact must have at least 2 defense when you complete the stage. Otherwise, you lose.",
            "<b>Special Rules:</b> Once during Tiger's turn, while adjacent to the Tiger's contact, you may move 1 defense from Tiger to the contact.",
        ],
        Part2A =>
        [
            "Tiger must have at least 7 cards in his hand when you complete the stage. Otherwise, you lose.",
            "<b>Activate:</b> Tiger may move 1 of his defense tokens to this card to draw 1 card.",
        ],
        Part3A =>
        [
            "There must be at least 3 damage on this card when you complete the stage. Otherwise, you lose.",
            "<b>Special Rules:</b> Each time Tiger deals 1 or more damage to an enemy, he may reduce that damage by 1 to place 1 damage on this card.",
            "<b>Activate:</b> The fighters must either each discard 1 defense token or discard 1 damage from this card.",
        ],
        _ => [],
    };

    protected override RuleIcon[] Icons => Part switch
    {
        Part1 => [new(ProgressGreen, "2 defense on contact:", LiveCount(CountContactDefense, 0), ContactDefense)],
        Part2A => [new(ProgressGreen, "7 cards in hand:", LiveCount(CountHand, 0), HandSize)],
        Part3A => [new(ProgressGreen, "3 damage:", _counter, HeldBack)],
        _ => [],
    };

    protected override string? MissedGoal => Part switch
    {
        Part1 when CountContactDefense() < ContactDefense => "Contact does not have 2 defense.",
        Part2A when CountHand() < HandSize => "Tiger has less than 7 cards in his hand.",
        Part3A when _counter < HeldBack => "Less than 3 damage on the story card.",
        _ => null,
    };

    /// <summary>
    /// Matches only when the fighter has exactly one ally or rival card; none or two give null. The
    /// contact's defense then counts as 0, which misses the goal of Part 1.
    /// </summary>
    private CardModel? Contact => GetFighter().GetCardsOfType(CardType.AllyRival) is [var ally] ? ally : null;

    public override string GetSpecialCaption() => "GIVE 1 DEFENSE";

    /// <summary>
    /// ResolveSpecial exhausts the card, and the test of _isExhausted then blocks a second gift
    /// until the card is readied.
    /// </summary>
    public override bool CanDoSpecial() =>
        Part == Part1 && !_isExhausted && _gameManager.GetActiveFighter() is { } tiger && tiger.GetDefense() > 0
        && AreAdjacent(tiger, Contact?.GetCharacter());

    /// <summary>
    /// The "or" joins the two patterns only, so IsDue is required in both parts.
    /// </summary>
    public override bool CanActivate() => Part is Part2A or Part3A && IsDue;

    public override async Task ResolveSpecial()
    {
        if (Contact?.GetCharacter() is not { } contact)
            return;

        await TakeDefense(GetFighter(), 1, contact);
        SetExhausted(true);
    }

    public override async Task ResolveActivation(Action? minimizeCard)
    {
        // The same offer works in opposite directions. In Part 2A paying earns a card and refusing
        // costs nothing. In Part 3A paying leaves the counter alone and refusing lowers it by 1,
        // so 3 held damage becomes 2 and the goal is no longer met.
        var isPaid = await MayPayDefense(GetFighter());
        if (Part == Part2A && isPaid)
            await DrawAndShow(1);
        else if (Part == Part3A && !isPaid)
            DecreaseGenericCounter(1);
        await base.ResolveActivation(minimizeCard);
    }

    public override Task UpgradeStoryPool(bool success)
    {
        // The row for Part 1 takes Extra.Anybody as ally and its Won result names no one, so the
        // contact actually used is recorded here, and only after a win.
        if (Part == Part1 && success && Contact is { } contact)
            _story.SetAllyInStoryPool(contact.GetRef());
        return base.UpgradeStoryPool(success);
    }

    protected override Task SetUpPart()
    {
        // Matches when the first recorded result is a success; an empty list does not match, so
        // the bonus defense depends on having won the opening part.
        if (Part == Part2A && _story.GetSuccesses() is [true, ..])
            GetFighter().AddDefense([1, 1, 1]);
        return Task.CompletedTask;
    }

    private int CountContactDefense() => Contact?.GetCharacter()?.GetDefense() ?? 0;

    private int CountHand() => GetFighter().GetCardsInHand().Count;
}
