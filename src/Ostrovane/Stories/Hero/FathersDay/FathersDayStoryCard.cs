/*
 * Supplies the five story parts in which Annabelle is missing and Mary Ann is either rival or
 * ally. Table describes each part's placement, opponents, goal and outcomes, and the base class
 * reads it through Parts. The other overrides switch on the current Part to give rules, icons and
 * the end-of-stage check. Part1 and Part2B share one goal, getting the penalty card out of play,
 * while Part2B alone can also activate, at the cost of a defense token.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Stories.HeroStoryCard.CardRef;
using static Ostrovane.Stories.PartPlace;
using Effect = Ostrovane.Model.RuleIcon.EffectType;
using EnemyId = Ostrovane.Model.EnemyModel.EnemyId;
using StageId = Ostrovane.Model.StageModel.StageId;
using Who = Ostrovane.Decks.AllyRivalCard.CardRef;

namespace Ostrovane.Stories;

/// <summary>Axel's story: Annabelle is missing, and her mother, Mary Ann, rides for the Onyx League.</summary>
internal class FathersDayStoryCard : HeroStoryCard
{
    private const string EndTheAlert = "If you complete the stage before removing Amber Alert from play, you lose.";

    /// <summary>
    /// Part2A, Part2B and Part3A differ in Mary Ann's side: she is named as Rival in the first two
    /// and as Ally in the third, and IsAlly in each Protect goal has to agree with that.
    /// </summary>
    private static readonly PartRow[] Table =
    [
        new(Part1, WithStage, WithPenalty: true, Won: new(2, Perk: true), Lost: new(1, Penalty: true)),
        new(Part2A, WithStage, EnemyId.OnyxLeague, Stage: StageId.VurivOvarurozavo, Rival: Who.MaryAnn,
            Goal: new Protect(Who.MaryAnn, "Mary Ann", IsAlly: false), Won: new(2), Lost: new(1, Rival: Who.MaryAnn, Perk: false)),
        new(Part2B, AmongThreats, EnemyId.OnyxLeague, Stage: StageId.VurivOvarurozavo, Rival: Who.MaryAnn,
            Won: new(1, Perk: true, Penalty: false), Lost: new(1, Rival: Who.MaryAnn)),
        new(Part3A, WithStage, Ally: Who.MaryAnn,
            Goal: new Protect(Who.MaryAnn, "Mary Ann", IsAlly: true), Won: new(2, Ally: Who.MaryAnn), Lost: new(1, Perk: false)),
        new(Part3B, Won: new(1, Rival: Extra.Nobody, Penalty: false), Lost: new(1, Penalty: true)),
    ];

    public FathersDayStoryCard(GameManager gameManager, int id, HeroStoryModel story)
        : base(gameManager, id, story)
    {
    }

    public FathersDayStoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override PartRow[] Parts => Table;

    protected override string[] Rules => Part switch
    {
        Part1 => [EndTheAlert],
        Part2B => [EndTheAlert, "<b>Activate:</b> Discard 1 defense token."],
        _ => [],
    };

    protected override RuleIcon[] Icons => Part switch
    {
        Part1 => [Alert],
        Part2B => [Alert, new(OpDivider), new(DefenseBlank, "-1", Effect.Activate)],
        _ => [],
    };

    /// <summary>
    /// The type pattern groups Part1 or Part2B before the &amp;&amp; applies, so both parts need
    /// the penalty gone. In the other parts this is null whatever is in play.
    /// </summary>
    protected override string? MissedGoal =>
        Part is Part1 or Part2B && CheckPenaltyInPlay() ? "AMBER ALERT has not been removed from play." : null;

    /// <summary>
    /// Progress runs from 0 to 1: it is 0 while the penalty is in play and 1 once it has gone, the
    /// same test that MissedGoal makes.
    /// </summary>
    private RuleIcon Alert => new(ProgressGreen, "Amber Alert:", LiveCount(() => CheckPenaltyInPlay() ? 0 : 1, 0), 1);

    public override bool CanActivate() => Part == Part2B && IsDue;

    public override async Task ResolveActivation(Action? minimizeCard)
    {
        // The token is taken before the base class finishes the activation, an order the other
        // story cards follow as well.
        await DiscardDefense(GetFighter(), 1);
        await base.ResolveActivation(minimizeCard);
    }
}
