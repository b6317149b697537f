/*
 * Runs a five-part hero story around Isabella, whose side shifts with the results listed in the
 * static table, which the base class gets through Parts. Part 1 brings her in through a nested
 * card with its own way of entering. Part 2A adds an interaction at an active objective that puts
 * power on this card. From then on _power decides the progress icon, whether interacting is still
 * possible and whether finishing the stage counts as a loss.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Stories.HeroStoryCard.CardRef;
using static Ostrovane.Stories.PartPlace;
using Effect = Ostrovane.Model.RuleIcon.EffectType;
using EnemyId = Ostrovane.Model.EnemyModel.EnemyId;
using StageId = Ostrovane.Model.StageModel.StageId;
using Who = Ostrovane.Decks.AllyRivalCard.CardRef;

namespace Ostrovane.Stories;

/// <summary>Brandon's story: Isabella blames him for the fall that ended both their careers.</summary>
internal sealed class ComebackStoryCard : HeroStoryCard
{
    /// <summary>
    /// When a result changes Isabella's side, both columns are set: losing Part 2A makes her the
    /// rival and Ally Extra.Nobody, and winning Part 2B or 3B does the reverse. Edit such a pair
    /// together.
    /// </summary>
    private static readonly PartRow[] Table =
    [
        new(Part1, WithStage, WithPerk: true, Goal: new Defeat(Who.Isabella, "Isabella", "ISABELLA has not been defeated."),
            Won: new(2, Ally: Who.Isabella, Perk: true), Lost: new(1, Rival: Who.Isabella, Penalty: true)),
        new(Part2A, WithStage, EnemyId.TheGoldenDragons, Stage: StageId.CashedOut,
            Won: new(2), Lost: new(1, Ally: Extra.Nobody, Rival: Who.Isabella, Perk: false, Penalty: true)),
        new(Part2B, Nowhere, EnemyId.TheGoldenDragons, Stage: StageId.RevodEvavevod,
            Won: new(1, Ally: Who.Isabella, Rival: Extra.Nobody, Penalty: false), Lost: new(1)),
        new(Part3A, WithStage, WithPerk: true, Goal: new Protect(Who.Isabella, "Isabella", IsAlly: true),
            Won: new(2, Perk: false), Lost: new(1, Ally: Extra.Nobody, Perk: false)),
        new(Part3B, WithStage, Goal: new Protect(Who.Isabella, "Isabella", IsAlly: false),
            Won: new(1, Ally: Who.Isabella, Rival: Extra.Nobody, Penalty: false), Lost: new(1)),
    ];

    public ComebackStoryCard(GameManager gameManager, int id, HeroStoryModel story)
        : base(gameManager, id, story)
    {
    }

    public ComebackStoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override PartRow[] Parts => Table;

    protected override string[] Rules => Part != Part2A ? [] :
    [
        "If you complete the stage before acquiring the evidence, you lose.",
        "<b>Interact:</b> If you are in a space with an active objective token, place 1 power on this card to aquire the evidence.",
    ];

    protected override RuleIcon[] Icons => Part != Part2A ? [] :
        [new(ProgressGreen, "Find Evidence:", _power, 1), new(OpDivider), new(ObjectiveActive, Effect.Interact), new(Power, "+1")];

    protected override string? MissedGoal => IsEvidenceMissing ? "The evidence has not been acquired." : base.MissedGoal;

    /// <summary>
    /// False outside Part 2A, and false again once a single power is on the card, which ends the
    /// interaction and lifts the extra loss condition at the same moment.
    /// </summary>
    private bool IsEvidenceMissing => Part == Part2A && _power == 0;

    /// <summary>
    /// A missing space, token or objective card turns the chain into null, and null == true is
    /// false, so the interaction is refused without an exception.
    /// </summary>
    public override bool CanInteract(FighterModel fighter) =>
        IsEvidenceMissing && !_gameManager.IsPaused() && !fighter.HasInteracted(this)
        && fighter.GetToken().GetHex()?.GetObjectiveToken()?.GetObjectiveCard()?.IsActive() == true;

    public override async Task ResolveInteract(FighterModel fighter)
    {
        await Progress(1, "You have acquired the evidence!");
        await base.ResolveInteract(fighter);
    }

    /// <summary>
    /// Part 1's row sets a goal about Isabella but names no Rival, so this call is what brings her
    /// in.
    /// </summary>
    protected override Task SetUpPart() => Part == Part1 ? AddRival(new IsabellaRivalCard(_gameManager)) : Task.CompletedTask;

    /// <summary>Isabella enters within reach of the fighters' spaces, twice as well guarded as usual.</summary>
    private sealed class IsabellaRivalCard(GameManager gameManager) : AllyRivalCard(gameManager, (int)Who.Isabella, isAlly: false)
    {
        public override async Task ResolveReveal(Action? minimizeCard)
        {
            var starts = _gameManager.GetStage().GetFighterSpawnLocations();
            // The ranges around several starts can overlap, and Distinct keeps a space near two of
            // them from being listed twice.
            await EnterAmong([.. starts.SelectMany(start => _board.GetHexesInRange(_board.GetHex(start), 6, isEmptyOnly: true)).Distinct()]);
            _allyRivalCharacter.AddDefense(Defense.Type.Kick, 3);
        }
    }
}
