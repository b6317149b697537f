/*
 * Runs a five-part hero story in which Project X is tracked down or fought, and ends as ally or
 * rival by the results in the static table. Part 2A has a mechanic of its own: exhausting the card
 * on a crate space adds power toward a total of 3. IsTracking, computed from _power, links the
 * exhaust condition to the loss for finishing the stage too early. Otherwise the base class judges
 * the goal.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Stories.HeroStoryCard.CardRef;
using static Ostrovane.Stories.PartPlace;
using BossId = Ostrovane.Model.EnemyModel.BossId;
using Effect = Ostrovane.Model.RuleIcon.EffectType;
using EnemyId = Ostrovane.Model.EnemyModel.EnemyId;
using StageId = Ostrovane.Model.StageModel.StageId;
using Who = Ostrovane.Decks.AllyRivalCard.CardRef;

namespace Ostrovane.Stories;

/// <summary>The Jackal's story: the Kingdom has grown Project X to replace her.</summary>
internal sealed class DarkMattersStoryCard : HeroStoryCard
{
    private const int Traces = 3;

    /// <summary>
    /// In Parts 1 and 2B the Defeat goal names the same card as the row's Rival, so change the two
    /// together.
    /// </summary>
    private static readonly PartRow[] Table =
    [
        new(Part1, WithStage, Rival: Who.Kemono, Goal: new Defeat(Who.Kemono, "Kemono", "KEMONO was not defeated."),
            Won: new(2), Lost: new(1)),
        new(Part2A, InPlay, Won: new(2, Ally: Who.ProjectX), Lost: new(1, Rival: Who.ProjectX)),
        new(Part2B, WithStage, Rival: Who.ProjectX, Goal: new Defeat(Who.ProjectX, "Project X", "PROJECT X was not defeated."),
            Won: new(1, Ally: Who.ProjectX), Lost: new(1, Rival: Who.ProjectX)),
        new(Part3A, Nowhere, EnemyId.TheKingdom, BossId.Shadow, StageId.RevodEvavevod, Won: new(2), Lost: new(1, Rival: Who.ProjectX)),
        new(Part3B, Nowhere, EnemyId.TheKingdom, BossId.Shadow, StageId.RevodEvavevod, Won: new(1), Lost: new(1)),
    ];

    public DarkMattersStoryCard(GameManager gameManager, int id, HeroStoryModel story)
        : base(gameManager, id, story)
    {
    }

    public DarkMattersStoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override PartRow[] Parts => Table;

    protected override string[] Rules => Part != Part2A ? [] :
    [
        "When there is 3 Power on this card, you have tracked down Project X. If you complete the stage before tracking down Project X, you lose.",
        "<b>Exhaust:</b> If you are in a crate space, place 1 power on this card.",
    ];

    protected override RuleIcon[] Icons => Part != Part2A ? [] :
        [new(ProgressGreen, "Find Project X:", _power, Traces), new(OpDivider), new(Power, "+1", Effect.Exhaust)];

    protected override string? MissedGoal => IsTracking ? "PROJECT X was not tracked down." : base.MissedGoal;

    /// <summary>
    /// In Part 2A this holds from 0 to 2 power. The third power makes it false, which both stops
    /// further exhausting and hands MissedGoal back to the base check.
    /// </summary>
    private bool IsTracking => Part == Part2A && _power < Traces;

    public override bool CanExhaust() => IsTracking && IsReady && IsOnCrateSpace;

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        // Traces is the total to reach, not the amount added; one exhaust is worth 1 power.
        await Progress(Traces, "You have tracked down PROJECT X!");
        await base.ResolveExhaust(minimizeCard);
    }
}
