/*
 * Runs a five-part hero story with a mechanic of its own in Parts 1, 2A and 2B. The inherited
 * _counter changes meaning between them: in Part 1 it is the tokens left, falling from 3 to a loss
 * at 0, and in Part 2B the crates collected, which must reach 5. Part 2A uses _power instead,
 * which rises to 3 as the card is exhausted next to Tiger. Each mechanic runs from a Can method to
 * its Resolve method, which does the work and then calls the base version, and MissedGoal judges
 * the outcome.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Stories.HeroStoryCard.CardRef;
using static Ostrovane.Stories.PartPlace;
using Effect = Ostrovane.Model.RuleIcon.EffectType;
using EnemyId = Ostrovane.Model.EnemyModel.EnemyId;
using StageId = Ostrovane.Model.StageModel.StageId;
using Who = Ostrovane.Decks.AllyRivalCard.CardRef;

namespace Ostrovane.Stories;

/// <summary>Juan's story: to keep his family safe he needs his cousin, Tiger Azules.</summary>
internal sealed class FamilyBusinessStoryCard : HeroStoryCard
{
    private const int Family = 3;
    private const int Arguments = 3;
    private const int Crates = 5;

    private static readonly PartRow[] Table =
    [
        new(Part1, AmongThreats, EnemyId.TheKingdom, Stage: StageId.Compromised, Won: new(2), Lost: new(1)),
        new(Part2A, InPlayExhausted, Rival: Who.TigerAzules, Won: new(2, Ally: Who.TigerAzules), Lost: new(1, Rival: Who.TigerAzules)),
        new(Part2B, InPlay, Won: new(1, Ally: Who.TigerAzules), Lost: new(1)),
        new(Part3A, Won: new(2), Lost: new(1, Ally: Extra.Nobody)),
        new(Part3B, WithStage, Rival: Who.TigerAzules, Goal: new Defeat(Who.TigerAzules, "Tiger", "TIGER AZULES was not defeated."),
            Won: new(1), Lost: new(1, Rival: Who.TigerAzules)),
    ];

    public FamilyBusinessStoryCard(GameManager gameManager, int id, HeroStoryModel story)
        : base(gameManager, id, story)
    {
    }

    /// <summary>
    /// This class declares no instance fields, as its progress sits in the inherited counter and
    /// power, so passing the save to the base is enough. A field added here would need restoring in
    /// this constructor.
    /// </summary>
    public FamilyBusinessStoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override PartRow[] Parts => Table;

    protected override string[] Rules => Part switch
    {
        Part1 => ["If no more tokens remain on this card, you lose.", "<b>Activate:</b> Discard 1 defense token or remove 1 token from this card."],
        Part2A =>
        [
            "When there is 3 Power on this card, you have convinced Tiger. If you complete the stage before convincing Tiger, you lose.",
            "<b>Exhaust:</b> If you are engaged with Tiger, place 1 power on this card.",
        ],
        Part2B =>
        [
            "Each time you discard a crate token by moving into its space, you may place that crate token on this card instead of drawing a loot card.",
            "If you complete the stage with less that 5 tokens on this card, you lose.",
            "<b>Action:</b> For each crate token on this card, you may reveal 1 card from the loot deck. Choose 1 of the revealed cards, then shuffle the test of the cards back into the loot deck.",
        ],
        _ => [],
    };

    /// <summary>
    /// Part 1 shows tokens lost, not tokens left: a counter of 1 reads as 2 of 3. Without an
    /// assigned area it shows 0, since a counter not yet set up would look like a full loss.
    /// </summary>
    protected override RuleIcon[] Icons => Part switch
    {
        Part1 =>
        [
            new(ProgressRed, "Protect family:", _assignedArea != null ? Family - _counter : 0, Family), new(OpDivider),
            new(DefenseBlank, "-1", Effect.Activate), new(OpOr), new(OpText, "Remove token"),
        ],
        Part2A =>
        [
            new(ProgressGreen, "Convince Tiger:", _power, Arguments), new(OpDivider),
            new(OpText, "Tiger", Effect.Exhaust), new(Power, "+1"),
        ],
        Part2B =>
        [
            new(ProgressGreen, "Collect loot:", _counter, Crates), new(OpDivider),
            new(CardBlank, $"+{_counter}", RuleIcon.TextColor.Green, Effect.Action),
        ],
        _ => [],
    };

    protected override string? MissedGoal => Part switch
    {
        Part1 when _counter == 0 => "FAMILY BUSINESS has no more tokens.",
        Part2A when _power < Arguments => "TIGER AZULES was not convinced.",
        Part2B when _counter < Crates => "5 crate tokens were not collected.",
        _ => base.MissedGoal,
    };

    /// <summary>
    /// With no tokens left the part is already lost, so the card stops asking for defense.
    /// </summary>
    public override bool CanActivate() => Part == Part1 && _counter > 0 && IsDue;

    /// <summary>
    /// At 3 power Tiger is convinced, and the limit keeps the card from being exhausted for more.
    /// </summary>
    public override bool CanExhaust() =>
        Part == Part2A && IsReady && _power < Arguments && AreAdjacent(GetFighter(), GetRivalInPlay(Who.TigerAzules)?.GetCharacter());

    /// <summary>
    /// The type pattern also refuses when no character is assigned, or one that is not a fighter,
    /// before CanPerformAction is called.
    /// </summary>
    public override bool CanAction() =>
        Part == Part2B && _counter > 0 && !_gameManager.IsPaused() && _assignedCharacter is FighterModel juan && juan.CanPerformAction();

    public override async Task ResolveActivation(Action? minimizeCard)
    {
        // A token goes only when no defense is paid, so three unpaid activations use up the 3
        // tokens from SetUpPart and lose the part.
        if (!await MayPayDefense(GetFighter()))
        {
            DecreaseGenericCounter(1);
            PlaySound(SoundManager.Effect.WhooshDiscard);
        }
        await base.ResolveActivation(minimizeCard);
    }

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        await Progress(Arguments, "You have convinced TIGER AZULES!");
        await base.ResolveExhaust(minimizeCard);
    }

    public override async Task ResolveAction(Action? minimizeCard)
    {
        await OpenCrates();
        await base.ResolveAction(minimizeCard);
    }

    protected override Task SetUpPart()
    {
        if (Part == Part1)
            SetGenericCounter(Family);
        return Task.CompletedTask;
    }

    /// <summary>Nothing is discarded before the last draw: an empty deck would take it back and show it twice.</summary>
    private async Task OpenCrates()
    {
        var juan = GetFighter();
        _gameManager.DisplayFighter(juan);
        List<CardModel> revealed = [];
        // Draws at most one card for each crate, and a null draw ends the loop early. With 5
        // crates and loot that runs out after 3 draws, the player chooses among 3 cards.
        while (revealed.Count < _counter && await ((FighterCard)juan.GetMainCard()).DrawLoot(fromCrate: false) is { } loot)
            revealed.Add(loot);
        foreach (var loot in revealed)
            await loot.Discard();

        await _gameManager.ZoomCardsCustomAction(
            revealed, required: 1, max: 1, "FAMILY BUSINESS: Select the loot card to keep.", "KEEP LOOT", (loot, _) =>
            {
                // The kept card was discarded with the others, so it is taken back before it joins
                // the loot area; otherwise the return of the discards below could sweep it into
                // the loot deck too.
                loot.ReturnToDrawn();
                juan.AddCardToLootArea(loot);
                return Task.CompletedTask;
            });
        await _gameManager.GetLootDeck().ReturnDiscardedCards(_gameManager);
    }
}
