/*
 * Tells Ying Hua's story of Jin and the casino. Table sets up the parts, and Part1's goal of
 * defeating Jin is left to the base class. Part2A collects power on this card by discarding cards
 * next to a damaged enemy, and Part2B watches the power on the penalty card instead. MissedGoal
 * compares those two counts at the end, with _power held here and the leads read from the penalty
 * each time.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Stories.HeroStoryCard.CardRef;
using static Ostrovane.Stories.PartPlace;
using Effect = Ostrovane.Model.RuleIcon.EffectType;
using EnemyId = Ostrovane.Model.EnemyModel.EnemyId;
using StageId = Ostrovane.Model.StageModel.StageId;
using Who = Ostrovane.Decks.AllyRivalCard.CardRef;

namespace Ostrovane.Stories;

/// <summary>Ying Hua's story: suspended, she follows Jin's envelopes to the Golden Dragons' casino.</summary>
internal sealed class OffDutyStoryCard : HeroStoryCard
{
    /// <summary>
    /// Shared by the icon, the exhaust action and MissedGoal; the 4 in the rule text is written
    /// separately.
    /// </summary>
    private const int Contacts = 4;

    private static readonly PartRow[] Table =
    [
        new(Part1, WithStage, Rival: Who.Jin, WithPerk: true, Goal: new Defeat(Who.Jin, "Jin", "JIN has not been defeated."),
            Won: new(2, Ally: Who.Jin, Perk: true), Lost: new(1, Rival: Who.Jin, Penalty: true)),
        new(Part2A, InPlayExhausted, Won: new(2), Lost: new(1, Ally: Extra.Nobody, Perk: false, Penalty: true)),
        new(Part2B, WithStage, Won: new(1, Ally: Who.Jin, Rival: Extra.Nobody, Penalty: false), Lost: new(1)),
        new(Part3A, Nowhere, EnemyId.TheGoldenDragons, Stage: StageId.CashedOut,
            Won: new(2), Lost: new(1, Ally: Extra.Nobody, Rival: Who.Jin, Perk: false)),
        new(Part3B, Nowhere, EnemyId.TheGoldenDragons, Stage: StageId.CashedOut, Won: new(1, Penalty: false), Lost: new(1)),
    ];

    public OffDutyStoryCard(GameManager gameManager, int id, HeroStoryModel story)
        : base(gameManager, id, story)
    {
    }

    public OffDutyStoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override PartRow[] Parts => Table;

    protected override string[] Rules => Part switch
    {
        Part2A =>
        [
            "When there is 4 Power on this card, you have interrogated the contacts. If you complete the stage before interrogating the contacts, you lose.",
            "<b>Exhaust:</b> If you are adjacent to a damaged enemy, discard 1 card (from your play area or hand) to place 1 power on this card.",
        ],
        Part2B => ["If you complete the stage with 0 power on Chasing Leads, you lose."],
        _ => [],
    };

    protected override RuleIcon[] Icons => Part switch
    {
        Part2A =>
        [
            new(ProgressGreen, "Interrogate Contacts:", _power, Contacts), new(OpDivider),
            new(CardDiscard, "-1", Effect.Exhaust), new(OpNext), new(Power, "+1"),
        ],
        Part2B => [new(ProgressGreen, "Chasing Leads:", LiveCount(CountLeads, 0), 1)],
        _ => [],
    };

    /// <summary>
    /// In Part2A 3 power still misses and 4 passes. Part1 falls to the last arm, where the base
    /// class judges the Defeat goal from its row.
    /// </summary>
    protected override string? MissedGoal => Part switch
    {
        Part2A when _power < Contacts => "Not enough contacts have been interrogated.",
        Part2B when CountLeads() == 0 => "CHASING LEADS does not have 1 power.",
        _ => base.MissedGoal,
    };

    /// <summary>
    /// Looks at enemies within 1 space and needs just one with a wound; with no enemy near, Exists
    /// is false.
    /// </summary>
    public bool IsAdjacentToDamagedEnemy() => FiguresOf(_board.GetEnemyTokens(GetFighter(), 1)).Exists(enemy => enemy.GetWounds() > 0);

    public override bool CanExhaust() => Part == Part2A && IsReady && IsAdjacentToDamagedEnemy();

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        // The || stops at the first discard that happens, so the play area is offered just when
        // the hand was declined and at most one card is paid. Cards are filtered through
        // ExceptActing in both choices, and the main card is kept out of the second.
        if (await MayDiscard(ExceptActing(GetFighter().GetCardsInHand()), "Discard up to 1 card from your hand.")
            || await MayDiscard(ExceptActing(GetFighter().GetCardsInPlayExceptMainCard()), "Discard up to 1 card from your play area."))
        {
            await Progress(Contacts, "You have interrogated the contacts!");
            // Once the fourth contact is reached the card has done its work and leaves its area.
            // If nothing was discarded, this block is skipped but the exhaust is still completed
            // below.
            if (_power >= Contacts)
                LeaveArea();
        }
        await base.ResolveExhaust(minimizeCard);
    }

    /// <summary>
    /// Part2B puts 1 power on the penalty so that the goal starts out met and is missed only if
    /// that power is gone at the end. With no penalty in play the guard fails and the default arm
    /// does nothing.
    /// </summary>
    protected override Task SetUpPart() => Part switch
    {
        Part2B when GetPenaltyInPlay() is { } chasingLeads => chasingLeads.SetPower(1),
        Part3B => Hit(GetFighter(), new Attack(Attack.Type.Direct, 2)),
        _ => Task.CompletedTask,
    };

    /// <summary>
    /// A missing penalty counts as 0 leads, which MissedGoal treats the same as a penalty without
    /// power.
    /// </summary>
    private int CountLeads() => GetPenaltyInPlay()?.GetPower() ?? 0;
}
