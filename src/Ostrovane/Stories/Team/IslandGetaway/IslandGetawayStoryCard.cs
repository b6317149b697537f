/*
 * Plays one team story that is told mostly through Table: enemy, boss, stage and rivals of each
 * part. Only Part1 gives the card a place in the game, with an ability that strengthens an
 * unengaged enemy. The other parts act, if at all, through SetUpPart, which places fighters, adds
 * an objective or brings in further rivals.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Stories.TeamStoryCard.CardRef;
using static Ostrovane.Stories.PartPlace;
using BossId = Ostrovane.Model.EnemyModel.BossId;
using Effect = Ostrovane.Model.RuleIcon.EffectType;
using EnemyId = Ostrovane.Model.EnemyModel.EnemyId;
using StageId = Ostrovane.Model.StageModel.StageId;
using Who = Ostrovane.Decks.AllyRivalCard.CardRef;

namespace Ostrovane.Stories;

/// <summary>A week on an island where all five gangs are holding their conference.</summary>
internal sealed class IslandGetawayStoryCard : TeamStoryCard
{
    /// <summary>
    /// Bosses are named only in the rows of TheKingdom; elsewhere GetBoss falls back to
    /// DEFAULT_BOSS. Lost in Part4A works through UpgradeStoryPool: after a failure Zane becomes
    /// the rival whom the story carries on, and if he was its ally, he stops being that.
    /// </summary>
    private static readonly PartRow[] Table =
    [
        new(Part1, WithEnemy, EnemyId.TheBrotherhood, Stage: StageId.RightToRemainSilent),
        new(Part2A, Nowhere, EnemyId.TheKingdom, BossId.Kemono, StageId.SupplyAndDemand),
        new(Part2B, Nowhere, EnemyId.TheGoldenDragons, Stage: StageId.SuddenDeath),
        new(Part3A, Nowhere, EnemyId.TheCartel, Stage: StageId.RozoRazidovar),
        new(Part3B, Nowhere, EnemyId.TheKingdom, BossId.Jackal, StageId.Compromised, Rival: Extra.Anybody),
        new(Part4A, Nowhere, EnemyId.TheBrotherhood, Stage: StageId.SupplyAndDemand, Rival: Who.Zane, Lost: new(0, Rival: Who.Zane)),
        new(Part4B, Nowhere, EnemyId.TheCartel, Stage: StageId.CashedOut),
        new(Part5A, Nowhere, EnemyId.TheKingdom, BossId.Kemono, StageId.RevodEvavevod),
        new(Part5B, Nowhere, EnemyId.TheKingdom, BossId.Shadow, StageId.OriginalCopy),
    ];

    public IslandGetawayStoryCard(GameManager gameManager, int id, TeamStoryModel story)
        : base(gameManager, id, story)
    {
    }

    public IslandGetawayStoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override PartRow[] Parts => Table;

    protected override string[] Rules => Part == Part1 ? ["<b>Activate:</b> If Dmitri is unengaged, he gains 1 random defense token."] : [];

    protected override RuleIcon[] Icons =>
        Part == Part1 ? [new(OpText, "Dmitri unengaged", Effect.Activate), new(OpNext), new(DefenseBlank, "+1")] : [];

    /// <summary>
    /// No test for the part is made here, since the rows of all parts but Part1 say Nowhere.
    /// </summary>
    public override bool CanActivate() => IsDue;

    public override Task ResolveActivation(Action? minimizeCard)
    {
        // An engaged enemy gains nothing, but the base call still completes the activation.
        if (!Enemy.GetToken().IsEngaged())
            Enemy.AddDefense(Defense.Type.Random, 1);
        return base.ResolveActivation(minimizeCard);
    }

    /// <summary>
    /// These rivals come on top of the one that a row may name. Part3B and Part4A have theirs from
    /// the row alone.
    /// </summary>
    protected override Task SetUpPart() => Part switch
    {
        Part2A => TakeCover(),
        Part3A => AddObjective(),
        Part4A => MeetZane(),
        Part4B => AddRivals(Who.Dmitri, Who.AhLong),
        Part5A => AddRivals(Who.Shadow, Who.Jackal),
        Part5B => AddRivals(Who.AhLong, Extra.Anybody),
        _ => Task.CompletedTask,
    };

    private async Task TakeCover()
    {
        foreach (var fighter in Fighters)
        {
            _gameManager.DisplayFighter(fighter);
            // Asked anew for each fighter, because a space that an earlier fighter took is no
            // longer empty.
            var cover = _board.GetHexes(requireEmpty: true).FindAll(hex => hex.GetSpecialType() == Hex.SpecialType.Stage);
            var instructions = $"Select a cover space to place {fighter.GetDisplayName()}.";
            // A player who declines leaves the fighter where he stands. With isMove false, the
            // change of hex is a placement and not a move.
            if (await _board.PlayerToChooseHex(cover, instructions, required: false) is { } space)
                fighter.GetToken().SetHex(space, isMove: false);
        }
    }

    private async Task MeetZane()
    {
        // Zane comes from the Rival of Part4A's row and must already lie in a threat area by now;
        // otherwise the loop finds nobody and no tokens are given.
        foreach (var zane in Fighters.SelectMany(fighter => fighter.GetCardsInThreatArea()).Where(card => Is(card, Who.Zane)))
            zane.GetCharacter()!.AddDefense([1, 1, 1]);
        if (await PickTarget(_board.GetFighterTokens(), "Select a fighter to suffer 1 direct damage.") is { } target)
            await Hit(target, new Attack(Attack.Type.Direct, 1));
    }
}
