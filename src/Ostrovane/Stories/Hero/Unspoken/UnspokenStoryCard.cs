/*
 * Runs the five parts of one hero story, each a row of Table that supplies its place, goal and
 * reward. Only Part2A and Part2B need steps of their own at set-up, which SetUpPart takes. In
 * Part2A the card's power is a countdown from Clues: ResolveActivation raises it,
 * HandleCharacterWounded lowers it, and at zero the card goes back, which ends the search that
 * IsSearching reports. In Part2B a special Drago joins as the rival to defeat.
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

/// <summary>Gabriel's story: with Drago or against him, he searches for Regina.</summary>
internal sealed class UnspokenStoryCard : HeroStoryCard
{
    private const int Clues = 5;

    /// <summary>
    /// A null entry in Won or Lost keeps what the pool holds. Winning Part2A thus grants the perk
    /// with one upgrade, and both results of Part3A take the perk away again.
    /// </summary>
    private static readonly PartRow[] Table =
    [
        new(Part1, WithStage, Ally: Who.Drago, Goal: new Protect(Who.Drago, "Drago", IsAlly: true),
            Won: new(2, Ally: Who.Drago), Lost: new(1)),
        new(Part2A, AmongThreats, Won: new(1, Perk: true), Lost: new(1, Rival: Who.Drago)),
        new(Part2B, WithStage, Goal: new Defeat(Who.Drago, "Drago", "DRAGO has not been defeated."),
            Won: new(1, Ally: Who.Drago), Lost: new(1, Rival: Who.Drago)),
        new(Part3A, Nowhere, EnemyId.TheKingdom, BossId.Jackal, StageId.OriginalCopy,
            Won: new(2, Perk: false), Lost: new(1, Ally: Extra.Nobody, Perk: false)),
        new(Part3B, Nowhere, EnemyId.TheKingdom, BossId.Jackal, StageId.OriginalCopy,
            Won: new(1, Rival: Extra.Nobody), Lost: new(1, Penalty: true)),
    ];

    public UnspokenStoryCard(GameManager gameManager, int id, HeroStoryModel story)
        : base(gameManager, id, story)
    {
    }

    public UnspokenStoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override PartRow[] Parts => Table;

    protected override string[] Rules => Part != Part2A ? [] :
    [
        "When this card is removed, you have learned Regina's whereabouts. If you complete the stage before learning Regina's whereabouts, you lose.",
        "After you defeat an enemy in your threat area, you may discard 1 defense token to gain 1 power from this card. Then, if no power remains on this card, remove it from your threat area.",
        "<b>Activate:</b> Place 1 power on this card if any enemy in your threat area is unengaged.",
    ];

    /// <summary>
    /// The bar counts up while the power counts down: with 3 power left it shows 5 - 3 = 2 of 5.
    /// </summary>
    protected override RuleIcon[] Icons => Part != Part2A ? [] :
    [
        new(ProgressGreen, "Regina's whereabouts:", IsSearching ? Clues - _power : 0, Clues), new(OpDivider),
        new(Effect.Ongoing), new(DefenseBlank, "-1"), new(OpNext), new(Power, "-1"), new(OpDivider),
        new(OpText, "Enemy unengaged", Effect.Activate), new(OpNext), new(Power, "+1"),
    ];

    /// <summary>
    /// Once the search is over the base answers null, because the row of Part2A has no Defeat goal.
    /// </summary>
    protected override string? MissedGoal => IsSearching ? "You did not learn Regina's whereabouts." : base.MissedGoal;

    private bool IsSearching => Part == Part2A && _assignedArea != null;

    public override bool CanActivate() => Part == Part2A && IsDue;

    public override async Task ResolveActivation(Action? minimizeCard)
    {
        // Adds one power however many enemies are unengaged.
        if (_board.GetTokens([BoardToken.TokenType.Minion, BoardToken.TokenType.Rival]).Exists(enemy => !enemy.IsEngaged()))
            await SetPower(_power + 1);
        await base.ResolveActivation(minimizeCard);
    }

    /// <summary>A minion that is about to fall can be made to talk.</summary>
    public override async Task<int> HandleCharacterWounded(CharacterModel character, int wounds)
    {
        var gabriel = GetFighter();
        // Wounds of 3 against a health of 3 pass, wounds of 2 do not. Confirm stands last, so the
        // player is asked only when there is a defense to discard and a search to further.
        if (!IsSearching || character is not MinionModel || wounds < character.GetHealth() || gabriel.GetDefense() == 0 || IsGameOver
            || !await Confirm("Discard 1 defense towards learning Regina's whereabouts?"))
            return wounds;

        await DiscardDefense(gabriel, 1);
        await gabriel.AddPower(1);
        await SetPower(_power - 1);
        if (_power == 0)
            ReturnToDrawn();
        // The discard buys only the clue and the power: the minion takes the same wounds either
        // way.
        return wounds;
    }

    /// <summary>
    /// DoSetup calls this after TakePlace, so in Part2A the card already lies among the threats
    /// when it gets its power. Part2B builds its rival here because a plain AllyRivalCard would
    /// lack the special ResolveReveal.
    /// </summary>
    protected override Task SetUpPart() => Part switch
    {
        Part2A => SetPower(Clues),
        Part2B => AddRival(new DragoRivalCard(_gameManager)),
        _ => Task.CompletedTask,
    };

    /// <summary>Drago enters beside the fighter, twice as well guarded as usual, and strikes at once.</summary>
    private sealed class DragoRivalCard(GameManager gameManager) : AllyRivalCard(gameManager, (int)Who.Drago, isAlly: false)
    {
        /// <summary>
        /// Does not call the base reveal, so the whole entrance has to happen here.
        /// </summary>
        public override async Task ResolveReveal(Action? minimizeCard)
        {
            var gabriel = GetFighter()!;
            await EnterAmong(_board.GetEmptyAdjacentHexes(gabriel.GetToken().GetHex(), isReturnClosestIfNone: true));
            _allyRivalCharacter.AddDefense([1, 0, 2]);
            await Hit(gabriel, new Attack(Attack.Type.Direct, 1));
        }
    }
}
