/*
 * Plays one team story in which Part2A and Part2B set a second goal beside the victory on the
 * table. Their card lies with the enemy while the goal is open, and MissedGoal turns a victory
 * into a failure for as long as it does. Fighters next to the enemy work on the goal through
 * CanInteract and ResolveInteract: they pay the keycard's price in Part2A, or wear down the card's
 * power in Part2B. When the goal is met, the card leaves its area. The later parts only change the
 * start of the game, in SetUpPart.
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

/// <summary>The trail of forty missing fighters leads to the Kingdom's new army.</summary>
internal sealed class RiseOfTheKingdomStoryCard : TeamStoryCard
{
    /// <summary>
    /// Part3A and Part3B share enemy and stage, as do Part5A and Part5B; SetUpPart makes the
    /// difference between a success and a failure in the part before.
    /// </summary>
    private static readonly PartRow[] Table =
    [
        new(Part1, Nowhere, EnemyId.TheKingdom, BossId.Kemono, StageId.SuddenDeath),
        new(Part2A, WithEnemy, EnemyId.TheBrotherhood, Stage: StageId.RozoRazidovar),
        new(Part2B, WithEnemy, EnemyId.TheBrotherhood, Stage: StageId.RozoRazidovar),
        new(Part3A, Nowhere, EnemyId.TheGoldenDragons, Stage: StageId.Compromised),
        new(Part3B, Nowhere, EnemyId.TheGoldenDragons, Stage: StageId.Compromised),
        new(Part4A, Nowhere, EnemyId.TheKingdom, BossId.Jackal, StageId.OriginalCopy),
        new(Part4B, Nowhere, EnemyId.TheGoldenDragons, Stage: StageId.CashedOut),
        new(Part5A, Nowhere, EnemyId.TheKingdom, BossId.Shadow, StageId.RevodEvavevod),
        new(Part5B, Nowhere, EnemyId.TheKingdom, BossId.Shadow, StageId.RevodEvavevod),
    ];

    public RiseOfTheKingdomStoryCard(GameManager gameManager, int id, TeamStoryModel story)
        : base(gameManager, id, story)
    {
    }

    public RiseOfTheKingdomStoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override PartRow[] Parts => Table;

    protected override string[] Rules => Part switch
    {
        Part2A =>
        [
            "When this card has been removed, you have found the keycard. If you complete the stage before finding the keycard, you lose.",
            "During their turn, a fighter engaged with Dmitri may discard defense tokens of the same quantity and type as those on this card to remove this card.",
            "<b>Activate:</b> Place 1 random defense token on this card.",
        ],
        Part2B =>
        [
            "If you complete the stage before successfully interrogating Dmitri, you lose.",
            "<b>Interact:</b> If you are engaged with Dmitri, discard 1 defense token of a type of which Dmitri has 0 to discard 1 power from this card. Then, if no power remains on this card, you have successfully interrogated Dmitri.",
        ],
        _ => [],
    };

    /// <summary>
    /// Power counts the questions still to ask, so progress is the total less the power: with two
    /// fighters and 3 power left it shows 1 of 4. A card outside any area shows 0 of 1.
    /// </summary>
    protected override RuleIcon[] Icons => Part switch
    {
        Part2A => [new(ProgressGreen, "Find keycard:", 0, 1), new(OpDivider), new(DefenseBlank, "+1", Effect.Activate)],
        Part2B =>
        [
            new(ProgressGreen, "Interrogate Dmitri:", IsOpen ? Questions - _power : 0, IsOpen ? Questions : 1),
            new(Effect.Ongoing), new(Power, "1+"), new(OpNext), new(OpText, "Defeat", RuleIcon.TextColor.Red), new(OpDivider),
            new(DefenseBlank, "-1*", Effect.Interact), new(OpNext), new(Power, "-1"),
        ],
        _ => [],
    };

    /// <summary>
    /// Any text returned here makes CheckSuccessCriteria answer false and replaces the reason given
    /// to it.
    /// </summary>
    protected override string? MissedGoal => Part switch
    {
        Part2A when IsOpen => "You do not have the keycard.",
        Part2B when IsOpen => "DMITRI was not interrotated successfully.",
        _ => null,
    };

    /// <summary>The card lies with the enemy until its goal is met.</summary>
    private bool IsOpen => _assignedArea != null;

    /// <summary>
    /// Two for each fighter, so 6 for three. It is both the starting power and the total on the
    /// progress icon, and the two must agree.
    /// </summary>
    private int Questions => 2 * Fighters.Count;

    /// <summary>
    /// Only Part2A has this figure, so callers must check the part first.
    /// </summary>
    private CharacterModel Keycard => GetStoryCharacter()!;

    /// <summary>
    /// Compares kind by kind, and a surplus of one kind does not make up for another. A keycard
    /// with 2 of one kind needs 2 of that same kind; one without tokens costs nothing.
    /// </summary>
    public static bool CanRemoveDefenseTokens(CharacterModel fighter, CharacterModel keycard) =>
        Defense.Kinds.All(kind => fighter.GetDefense(kind) >= keycard.GetDefense(kind));

    /// <summary>
    /// Does not check that the fighter can pay; call CanRemoveDefenseTokens first.
    /// </summary>
    public static async Task RemoveDefenseTokens(CharacterModel fighter, CharacterModel keycard)
    {
        foreach (var kind in Defense.Kinds)
            await fighter.RemoveDefense(kind, keycard.GetDefense(kind), blocking: false);
    }

    /// <summary>
    /// Gives a new card its figure. For a restored card, CompleteRestore finds the figure again by
    /// its saved guid.
    /// </summary>
    public override void InitCard()
    {
        base.InitCard();
        if (Part == Part2A)
            SetStoryCharacter(new StoryCharacterModel(_gameManager, this));
    }

    /// <summary>
    /// The test for Part2A also protects ResolveActivation, which needs the keycard's figure.
    /// </summary>
    public override bool CanActivate() => Part == Part2A && IsDue;

    /// <summary>
    /// Part2A asks for the tokens and Part2B for an action. The last branch can stand for Part2B
    /// because no other part has a place in Table.
    /// </summary>
    public override bool CanInteract(FighterModel fighter) =>
        IsOpen && !_gameManager.IsPaused() && !fighter.HasInteracted(this) && AreAdjacent(fighter, Enemy)
        && (Part == Part2A ? CanRemoveDefenseTokens(fighter, Keycard) : fighter.CanPerformAction());

    /// <summary>
    /// Each activation adds a token to the price, so the keycard gets dearer the longer the
    /// fighters wait.
    /// </summary>
    public override Task ResolveActivation(Action? minimizeCard)
    {
        Keycard.AddDefense(Defense.Type.Random, 1);
        return base.ResolveActivation(minimizeCard);
    }

    /// <summary>Taking the keycard costs tokens, but no action.</summary>
    public override async Task ResolveInteract(FighterModel fighter)
    {
        if (Part == Part2A)
        {
            // Returning here keeps Part2A away from the base call, which only an interrogation
            // reaches.
            await TakeKeycard(fighter);
            return;
        }
        await Interrogate(fighter);
        await base.ResolveInteract(fighter);
    }

    protected override async Task SetUpPart()
    {
        switch (Part)
        {
            case Part2B:
                // Must be set before anyone interacts, since Interrogate takes a power of 0 as the
                // end of the interrogation.
                await SetPower(Questions);
                break;
            case Part3A:
                FiguresOf(_board.GetFighterTokens()).ForEach(figure => figure.AddDefense(Defense.Type.Random, 2));
                break;
            case Part3B:
                foreach (var fighter in Fighters)
                    await DiscardAtRandom(fighter);
                break;
            case Part4B:
                Enemy.AddDefense([2, 2, 2]);
                break;
            case Part5A:
                await AddRivals(Extra.Anybody);
                break;
            case Part5B:
                await AddRivals(Who.Jackal, Who.Kemono);
                break;
        }
    }

    private async Task TakeKeycard(FighterModel fighter)
    {
        // The price is read from the keycard's own tokens. Leaving the area afterwards is what
        // closes the goal for MissedGoal.
        await RemoveDefenseTokens(fighter, Keycard);
        LeaveArea();
        await Tell("You have gained the keycard!");
    }

    private async Task Interrogate(FighterModel fighter)
    {
        var discarded = await OfferDefense(fighter, 1);
        // The discard counts only if the enemy has none of that kind; otherwise the token is spent
        // and the power stays. One interaction takes off 1 power at most, so two fighters need
        // four good answers in all.
        if (Defense.Kinds.Any(kind => discarded[(int)kind] > 0 && Enemy.GetDefense(kind) == 0))
            await SetPower(_power - 1);
        if (_power > 0)
            return;

        LeaveArea();
        await Tell("You have sucessfully interrogated DMITRI!");
    }
}
