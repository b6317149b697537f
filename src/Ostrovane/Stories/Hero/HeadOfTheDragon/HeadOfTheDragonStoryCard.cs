/*
 * Runs Ah Long's five story parts, in which Shadow, Jackal and Wan Bo stand in his way. Table
 * gives each part's setup and outcomes, and simple defeat goals sit there as Defeat records.
 * Part3B has two rivals to defeat, so it adds the second in SetUpPart and judges both in
 * MissedGoal. Activation exists in Part1, where Shadow strikes, and in Part3B, where a defense
 * token is lost; CanActivate decides which applies before ResolveActivation runs it.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Stories.HeroStoryCard.CardRef;
using static Ostrovane.Stories.PartPlace;
using Effect = Ostrovane.Model.RuleIcon.EffectType;
using EnemyId = Ostrovane.Model.EnemyModel.EnemyId;
using StageId = Ostrovane.Model.StageModel.StageId;
using Who = Ostrovane.Decks.AllyRivalCard.CardRef;

namespace Ostrovane.Stories;

/// <summary>Ah Long's story: the Kingdom wants his chair.</summary>
internal sealed class HeadOfTheDragonStoryCard : HeroStoryCard
{
    /// <summary>
    /// Part3B names Jackal alone and carries no Goal, because SetUpPart brings in Wan Bo and
    /// MissedGoal tests the pair.
    /// </summary>
    private static readonly PartRow[] Table =
    [
        new(Part1, AmongThreats, Rival: Who.Shadow, Goal: new Defeat(Who.Shadow, "Shadow", "SHADOW was not defeated."),
            Won: new(2), Lost: new(1)),
        new(Part2A, Nowhere, EnemyId.TheGoldenDragons, Stage: StageId.RevodEvavevod, Won: new(2), Lost: new(1)),
        new(Part2B, Nowhere, EnemyId.TheKingdom, Stage: StageId.RevodEvavevod, Won: new(1), Lost: new(1)),
        new(Part3A, WithStage, Ally: Who.WanBo, Rival: Who.Jackal, Goal: new Defeat(Who.Jackal, "Jackal", "THE JACKAL was not defeated."),
            Won: new(2, Ally: Who.WanBo), Lost: new(1)),
        new(Part3B, AmongThreats, Rival: Who.Jackal, Won: new(1), Lost: new(1)),
    ];

    public HeadOfTheDragonStoryCard(GameManager gameManager, int id, HeroStoryModel story)
        : base(gameManager, id, story)
    {
    }

    public HeadOfTheDragonStoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override PartRow[] Parts => Table;

    protected override string[] Rules => Part switch
    {
        Part1 => ["<b>Activate:</b> Shadow deals you 1 general damage unless you choose and discard 1 of you cards that is attached to an enemy."],
        Part3B => ["If you complete the stage before defeating Jackal and Wan Bo, you lose.", "<b>Activate:</b> Discard 1 defense token."],
        _ => [],
    };

    protected override RuleIcon[] Icons => Part switch
    {
        Part1 => [new(DamageGeneral, "1", Effect.Activate), new(OpOr), new(CardDiscard, "-1")],
        Part3B =>
        [
            GetProgressRuleIcon(Who.Jackal, "Defeat Jackal:", isRed: false, isAlly: false), new(OpDivider),
            GetProgressRuleIcon(Who.WanBo, "Defeat Wan Bo:", isRed: false, isAlly: false), new(OpDivider),
            new(DefenseBlank, "-1", Effect.Activate),
        ],
        _ => [],
    };

    /// <summary>
    /// One surviving rival is enough to miss the goal: with Jackal gone and Wan Bo still in play
    /// the message is returned. The remaining parts go to the base class, which is where the Goal
    /// records in Table matter.
    /// </summary>
    protected override string? MissedGoal => Part == Part3B && (CheckRivalInPlay(Who.Jackal) || CheckRivalInPlay(Who.WanBo))
        ? "THE JACKAL and WAN BO were not both defeated."
        : base.MissedGoal;

    /// <summary>
    /// The &amp;&amp; binds tighter than the ||, so the Shadow test belongs to Part1 alone. Once
    /// Shadow is out of play, Part1 stops activating, while Part3B activates whenever it is due.
    /// </summary>
    public override bool CanActivate() => IsDue && (Part == Part3B || Part == Part1 && CheckRivalInPlay(Who.Shadow));

    public override async Task ResolveActivation(Action? minimizeCard)
    {
        // Anything but Part1 takes the discard branch, so this relies on CanActivate having let
        // through just Part1 and Part3B.
        await (Part == Part1 ? ShadowStrikes() : DiscardDefense(GetFighter(), 1));
        await base.ResolveActivation(minimizeCard);
    }

    /// <summary>
    /// Wan Bo joins here since the Part3B row already uses its Rival for Jackal.
    /// </summary>
    protected override Task SetUpPart() => Part == Part3B ? AddRivals(Who.WanBo) : Task.CompletedTask;

    /// <summary>The question comes back until a Bane is given up or the damage is taken.</summary>
    private async Task ShadowStrikes()
    {
        // A true answer means DAMAGE and ends the loop; DISCARD enters the body. Picking no enemy,
        // or backing out of the card choice, returns to this question, so the player can still
        // change to damage.
        while (!await Confirm("Have Shadow deal 1 general damage or discard 1 attached card?", "DAMAGE", "DISCARD"))
        {
            var enemy = await PickFigure(_board.GetEnemyTokens(), "Select the enemy to discard an attached card.");
            // A completed discard returns from the method and so skips the hit below. The null
            // test must come first, as GetBaneCards is asked about the chosen enemy.
            if (enemy != null && await MayDiscard(AhLongCard.GetBaneCards(enemy), "Select the card to discard"))
                return;
        }
        await Hit(GetFighter(), new Attack(Attack.Type.General, 1));
    }
}
