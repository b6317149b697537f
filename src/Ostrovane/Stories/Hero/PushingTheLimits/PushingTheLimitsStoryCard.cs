/*
 * Guides Kyoryu through Hanzo's teaching, from using up Storm's Disciple to facing Hanzo himself.
 * Table describes the parts, and the base class judges the Part3B goal from its row. Part1 follows
 * the perk in play, Part2A takes a die from attacks, and Part3A opens with extra power and an
 * optional Tactic. The card keeps no count of its own: Part1 progress is worked out from the
 * perk's power.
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

/// <summary>Kyoryu's story: Hanzo teaches him to let the storm out, and then to stop it.</summary>
internal sealed class PushingTheLimitsStoryCard : HeroStoryCard
{
    /// <summary>
    /// The full amount from which spent power is counted, and the target shown on the Part1 icon.
    /// </summary>
    private const int DisciplePower = 10;

    private static readonly PartRow[] Table =
    [
        new(Part1, WithStage, Ally: Who.Hanzo, WithPerk: true, Won: new(2, Ally: Who.Hanzo, Perk: true), Lost: new(1, Penalty: true)),
        new(Part2A, InPlay, Stage: StageId.SuddenDeath, Won: new(2), Lost: new(1, Ally: Extra.Nobody, Penalty: true)),
        new(Part2B, Won: new(1, Penalty: false), Lost: new(1)),
        new(Part3A, Won: new(2, Perk: true), Lost: new(1, Perk: false, Penalty: true)),
        new(Part3B, WithStage, EnemyId.TheKingdom, BossId.Shadow, StageId.RevodEvavevod, Rival: Who.Hanzo,
            Goal: new Defeat(Who.Hanzo, "Hanzo", "HANZO has not been defeated."),
            Won: new(1, Ally: Who.Hanzo, Penalty: false), Lost: new(1, Rival: Who.Hanzo, Perk: false)),
    ];

    public PushingTheLimitsStoryCard(GameManager gameManager, int id, HeroStoryModel story)
        : base(gameManager, id, story)
    {
    }

    public PushingTheLimitsStoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override PartRow[] Parts => Table;

    protected override string[] Rules => Part switch
    {
        Part1 => ["If you complete the stage before removing Storm's Disciple from play, you lose."],
        Part2A => [$"You roll 1 less {Dice(1)} during each of your attacks."],
        _ => [],
    };

    /// <summary>
    /// The Part1 icon fills as the perk is used up, while the Part2A icon states the standing loss
    /// of one die.
    /// </summary>
    protected override RuleIcon[] Icons => Part switch
    {
        Part1 => [new(ProgressGreen, "Storm's Disciple:", LiveCount(CountSpentPower, 0), LiveCount(() => DisciplePower, 1))],
        Part2A => [new(Effect.Ongoing), new(AttackRed, "-1")],
        _ => [],
    };

    /// <summary>
    /// Decided by whether the perk is still in play and not by the power spent. Part3B passes to
    /// the base class, which checks that Hanzo was defeated.
    /// </summary>
    protected override string? MissedGoal =>
        Part == Part1 && CheckPerkInPlay() ? "STORM'S DISCIPLE has not been removed from play." : base.MissedGoal;

    /// <summary>
    /// A negative bonus is what removes the die: Part2A gives -1 and the other parts give 0. The
    /// result depends on Part alone and is ready at once, so nothing is awaited.
    /// </summary>
    public override Task<int> GetBonusAttackDice(
        CharacterModel attacker, List<BoardToken> targets, Attack.Type attackType, Attack bonusDamage) =>
        Task.FromResult(Part == Part2A ? -1 : 0);

    protected override async Task SetUpPart()
    {
        if (Part != Part3A)
            return;

        // The power is granted before the Tactic is offered, so it is already there when the
        // chosen card is played.
        await GetFighter().AddPower(1);
        var tactics = GetFighter().GetCardsInHand().FindAll(card => card.GetCardType() == CardType.Tactic);
        // With required at 0 the player may play nothing, and max at 1 allows a single Tactic,
        // which is handed to PlayAsBonus.
        await _gameManager.ZoomCardsCustomAction(
            tactics, required: 0, max: 1, "PUSHING THE LIMITS: Select a Tactic to play.", "Play Card", PlayAsBonus);
    }

    /// <summary>
    /// With 7 power left on the perk this gives 3. Once the perk has left play its power counts as
    /// 0, so the result is the full 10 and the icon shows the goal as reached.
    /// </summary>
    private int CountSpentPower() => DisciplePower - (GetPerkInPlay()?.GetPower() ?? 0);
}
