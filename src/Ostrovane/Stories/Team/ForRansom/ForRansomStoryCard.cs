/*
 * Plays one team story in which Table gives each part its place, enemy and stage, and the switches
 * on Part add what a part does beyond that. SetUpPart acts when a part begins: it changes power or
 * fear, deals out stage cards or removes them. In Part2A, Part3A and Part3B the card itself lies
 * in the game with an ability. CanExhaust, CanFeint and CanActivate decide when it may be used,
 * and the matching Resolve methods rely on those checks, for instance in their casts. Meeting the
 * ability's condition removes the card from the game.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Stories.TeamStoryCard.CardRef;
using static Ostrovane.Stories.PartPlace;
using Effect = Ostrovane.Model.RuleIcon.EffectType;
using EnemyId = Ostrovane.Model.EnemyModel.EnemyId;
using StageId = Ostrovane.Model.StageModel.StageId;

namespace Ostrovane.Stories;

/// <summary>A kidnapped chemist is handed from gang to gang.</summary>
internal sealed class ForRansomStoryCard : TeamStoryCard
{
    /// <summary>
    /// The ids count only within one stage's deck: these belong to Part4A's stage, the next two
    /// arrays to that of Part5A and Part5B. A change of stage in Table needs new ids here.
    /// </summary>
    private static readonly int[] CalmingWordsIds = [7, 8, 9, 10];
    private static readonly int[] InfectedRatIds = [2, 3, 4, 5];
    private static readonly int[] VandalAddictIds = [6, 7, 8, 9];

    /// <summary>
    /// GetNextPart looks for its target among these rows: a success leads to the next A row, a
    /// failure to the B row beside it, and after Part5A or Part5B no row is left, which ends the
    /// story. No row names a boss, so GetBoss falls back to DEFAULT_BOSS.
    /// </summary>
    private static readonly PartRow[] Table =
    [
        new(Part1, Nowhere, EnemyId.OnyxLeague, Stage: StageId.RevodEvavevod),
        new(Part2A, InPlay, EnemyId.TheBrotherhood, Stage: StageId.VurivOvarurozavo),
        new(Part2B, Nowhere, EnemyId.TheBrotherhood, Stage: StageId.VurivOvarurozavo),
        new(Part3A, InPlay, EnemyId.TheGoldenDragons, Stage: StageId.OriginalCopy),
        new(Part3B, AmongThreats, EnemyId.TheGoldenDragons, Stage: StageId.OriginalCopy),
        new(Part4A, Nowhere, EnemyId.TheCartel, Stage: StageId.Compromised),
        new(Part4B, Nowhere, EnemyId.TheCartel, Stage: StageId.Compromised),
        new(Part5A, Nowhere, EnemyId.OnyxLeague, Stage: StageId.PoisonTheWell),
        new(Part5B, Nowhere, EnemyId.OnyxLeague, Stage: StageId.PoisonTheWell),
    ];

    public ForRansomStoryCard(GameManager gameManager, int id, TeamStoryModel story)
        : base(gameManager, id, story)
    {
    }

    public ForRansomStoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override PartRow[] Parts => Table;

    protected override string[] Rules => Part switch
    {
        Part2A => ["<b>Exhaust:</b> Move 1 power from a \"Time Bomb\" card to this card. Then, if there is 5 power on this card, remove it from the game."],
        Part3A => ["<b>Feint:</b> Remove this card from the game to choose a copy of \"Vandal Serum\" attached to a card in the cloning area. Return the chosen card to the serum supply."],
        Part3B => ["<b>Activate:</b> Suffer 1 direct damage. Then, if you are on or adjacent to an objective space, remove this card from the game."],
        _ => [],
    };

    protected override RuleIcon[] Icons => Part switch
    {
        Part2A => [new(Effect.Exhaust), new(Power, "+1"), new(OpText, "from Time Bomb")],
        Part3A => [new(Effect.Feint), new(CardBlank, "-1"), new(OpText, "Vandal Serum")],
        Part3B => [new(Effect.Activate), new(DamageDirect, "1")],
        _ => [],
    };

    /// <summary>The boss does the shooting.</summary>
    protected override BoardToken? Actor => Enemy.GetToken();

    /// <summary>
    /// Expects a card behind each objective token. CanExhaust and ResolveExhaust share this list,
    /// so the ability is offered only when there is a target to choose.
    /// </summary>
    public List<BoardToken> GetObjectivesWithPower() =>
        _board.GetObjectiveTokens().FindAll(token => token.GetObjectiveCard()!.GetPower() != 0);

    public override bool CanExhaust() => Part == Part2A && IsReady && GetObjectivesWithPower().Count > 0;

    /// <summary>
    /// The type pattern also turns down a card that is assigned to nobody.
    /// </summary>
    public override bool CanFeint() =>
        Part == Part3A && !_gameManager.IsPaused() && _assignedCharacter is FighterModel fighter && fighter.IsInTurn();

    public override bool CanActivate() => Part == Part3B && IsDue;

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        // The choice is optional: with no target no power moves, yet the base call at the end
        // still runs.
        var target = await AskTarget(GetObjectivesWithPower(), "Select the objective to take power from.", required: false);
        if (target?.GetObjectiveCard() is { } bomb)
        {
            // One power changes sides, so the total stays the same: with 4 here and 3 on the bomb,
            // the result is 5 here and 2 there.
            await SetPower(_power + 1);
            await bomb.SetPower(bomb.GetPower() - 1);
        }
        // Power rises here by one at a time, so testing for exactly 5 catches the fifth.
        if (_power == 5)
            await RemoveFromGame();
        await base.ResolveExhaust(minimizeCard);
    }

    /// <summary>The card is used up only when a serum comes off.</summary>
    public override async Task ResolveFeint(Action? minimizeCard)
    {
        // The cast holds because CanFeint admits only Part3A, whose row sets the OriginalCopy
        // stage.
        var lab = (OriginalCopyCard)Stage.GetMainCard();
        // With required 0 the player may confirm without a clone. The result is then 0 and the
        // card stays for another try.
        var removed = await _gameManager.ZoomCardsCustomAction(
            lab.GetClonesInCloningArea(onlyWithVandalSerum: true, onlyWithoutVandalSerum: false), required: 0, max: 1,
            "Remove the VANDAL SERUM from one of the clones in the cloning area.", "REMOVE SERUM", (clone, _) =>
            {
                lab.RemoveVandalSerum(clone);
                return Task.CompletedTask;
            });
        if (removed > 0)
            await RemoveFromGame();
    }

    /// <summary>
    /// Damage comes first and is suffered wherever the fighter stands; only the removal depends on
    /// his place. Range 1 covers both "on" and "adjacent" in the rule text, and the two false flags
    /// let active and inactive objectives count alike.
    /// </summary>
    public override async Task ResolveActivation(Action? minimizeCard)
    {
        var fighter = (FighterModel)_assignedCharacter!;
        await Hit(fighter, new Attack(Attack.Type.Direct, 1));
        if (_board.GetObjectiveTokens(fighter.GetToken(), 1, onlyInactive: false, onlyActive: false).Count > 0)
            await RemoveFromGame();
        await base.ResolveActivation(minimizeCard);
    }

    /// <summary>
    /// Part2B, Part4A, Part4B, Part5A and Part5B lie Nowhere in Table, so this one-time effect is
    /// all that they add to their row.
    /// </summary>
    protected override Task SetUpPart() => Part switch
    {
        Part2B => ArriveLate(),
        Part4A => DealOut(CalmingWordsIds, (fighter, card) => fighter.AddCardToPlayArea(card)),
        Part4B => FrightenStaff(),
        Part5A => SendAddictsAway(),
        Part5B => DealOut(InfectedRatIds, (fighter, card) => fighter.AddCardToThreatArea(card)),
        _ => Task.CompletedTask,
    };

    private async Task ArriveLate()
    {
        // Each player's fighter adds one power, and nothing stops two from choosing the same
        // objective: two fighters can raise one bomb from 0 to 2.
        foreach (var fighter in _board.GetFighterTokens(isPlayerFightersOnly: true))
        {
            _board.HighlightToken(fighter);
            if ((await AskTarget(_board.GetObjectiveTokens(), "Select an objective to add power to."))?.GetObjectiveCard() is { } bomb)
                await bomb.SetPower(bomb.GetPower() + 1);
        }
        _board.HighlightBoss();
        // The shots go to the unfiltered list of fighter tokens, not just to the players' fighters
        // as in the loop above.
        await Shoot(_board.GetFighterTokens(), Attack.Type.Direct, 1, Weapon.HeavyMachineGun, Weapon.BURST_INTERVAL);
    }

    /// <summary>Each fighter gets exactly one: the card's own reveal would choose a fighter anew.</summary>
    private async Task DealOut(int[] ids, Action<FighterModel, CardModel> give)
    {
        foreach (var fighter in Fighters)
        {
            // Any one of the ids will do. When none can be drawn, the dealing ends and the
            // remaining fighters get nothing.
            if (await Stage.GetDeck().DrawSpecificCard(_gameManager, [.. ids], revealed: true) is not { } card)
                return;

            _gameManager.DisplayFighter(fighter);
            give(fighter, card);
            await ShowWithoutReveal(card);
        }
    }

    private async Task FrightenStaff()
    {
        // The cast needs the Compromised stage, which Part4B's row sets; on another stage it would
        // throw.
        foreach (var staff in _board.GetObjectiveTokens())
            await ((CompromisedCard)staff.GetObjectiveCard()!).IncreaseFear();
    }

    private async Task SendAddictsAway()
    {
        // Each id is drawn on its own, so one that is not found is skipped and the others still
        // go.
        foreach (var id in VandalAddictIds)
        {
            if (await Stage.GetDeck().DrawSpecificCard(_gameManager, [id], revealed: true) is { } addict)
                await addict.RemoveFromGame();
        }
    }
}
