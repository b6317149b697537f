/*
 * Runs a five-part hero story that turns on Shadow's illusion tokens. In Part 1, activating the
 * card lets the player remove one from the map. Setup for Part 3A puts 3 on the card's counter,
 * exhausting it next to Shin Yokai takes them off one at a time, and any still there when the
 * stage is completed mean a loss. Setup for Part 3B trades damage for cards. Parts 2A and 2B rest
 * on the static table and the base class.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Stories.HeroStoryCard.CardRef;
using static Ostrovane.Stories.PartPlace;
using Effect = Ostrovane.Model.RuleIcon.EffectType;
using EnemyId = Ostrovane.Model.EnemyModel.EnemyId;
using Who = Ostrovane.Decks.AllyRivalCard.CardRef;

namespace Ostrovane.Stories;

/// <summary>Shadow's story: his illusions fade, and Shin Yokai wants them back. In Part 3A the counter holds those that are lost.</summary>
internal sealed class DyingLightStoryCard : HeroStoryCard
{
    private const int Illusions = 3;

    private static readonly PartRow[] Table =
    [
        new(Part1, AmongThreats, EnemyId.TheCartel, Rival: Who.Dmitri, Goal: new Defeat(Who.Dmitri, "Dmitri", "DMITRI was not defeated."),
            Won: new(2), Lost: new(1)),
        new(Part2A, Rival: Who.AhLong, Won: new(2), Lost: new(1)),
        new(Part2B, Ally: Who.ShinYokai, Won: new(1), Lost: new(1)),
        new(Part3A, InPlayExhausted, Rival: Who.ShinYokai, Won: new(2, Ally: Who.ShinYokai), Lost: new(1, Rival: Who.ShinYokai)),
        new(Part3B, Rival: Who.ShinYokai, Won: new(1), Lost: new(1, Rival: Who.ShinYokai)),
    ];

    public DyingLightStoryCard(GameManager gameManager, int id, HeroStoryModel story)
        : base(gameManager, id, story)
    {
    }

    public DyingLightStoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override PartRow[] Parts => Table;

    protected override string[] Rules => Part switch
    {
        Part1 => ["<b>Activate:</b> Discard 1 of your illusions from the map."],
        Part3A =>
        [
            "If you complete the stage before removing all illusions from this card, you lose.",
            "Illusion tokens on this card cannot be placed on the map.",
            "<b>Exhaust:</b> If you are engaged with Shin Yokai, remove 1 of your illusions from this card and place it in your supply.",
        ],
        _ => [],
    };

    /// <summary>
    /// Recovered illusions are 3 minus the counter, so a counter of 2 shows 1 of 3. While the card
    /// has no area yet, 0 is shown instead, because a counter still at 0 would read as 3 of 3
    /// recovered.
    /// </summary>
    protected override RuleIcon[] Icons => Part switch
    {
        Part1 => [new(Illusion, "-1", Effect.Activate)],
        Part3A =>
        [
            new(ProgressGreen, "Recover Illusions:", _assignedArea != null ? Illusions - _counter : 0, Illusions), new(OpDivider),
            new(OpText, "Shin Yokai", Effect.Exhaust), new(Illusion, "-1"),
        ],
        _ => [],
    };

    protected override string? MissedGoal =>
        Part == Part3A && _counter > 0 ? "All 3 illusions were not removed from the DYING LIGHT story card." : base.MissedGoal;

    public override bool CanActivate() => Part == Part1 && IsDue;

    public override bool CanExhaust() =>
        Part == Part3A && IsReady && AreAdjacent(GetFighter(), GetRivalInPlay(Who.ShinYokai)?.GetCharacter());

    public override async Task ResolveActivation(Action? minimizeCard)
    {
        var illusions = _board.GetSpecialTokens(typeof(ShadowCard));
        if (await PickTarget(illusions, "Select the illusion to remove.", required: false) is { } illusion)
        {
            _board.RemoveToken(illusion);
            PlaySound(SoundManager.Effect.WhooshDiscard);
        }
        // Runs even when the player declines to remove an illusion, so the activation is still
        // completed.
        await base.ResolveActivation(minimizeCard);
    }

    public override Task ResolveExhaust(Action? minimizeCard)
    {
        DecreaseGenericCounter(1);
        return base.ResolveExhaust(minimizeCard);
    }

    protected override async Task SetUpPart()
    {
        if (Part == Part3A)
            SetGenericCounter(Illusions);
        if (Part != Part3B)
            return;

        // Kemono is a second rival here; the row for Part 3B already names Shin Yokai.
        await AddRivals(Who.Kemono);
        // The answer is used directly as the amount, so the options must stay in the order 0, 1,
        // 2. Choosing 2 DAMAGE deals 2 direct damage and then draws 2 cards. The defense at the
        // end does not depend on the choice.
        var amount = await _gameManager.AskQuestion("Choose the amount of damage to suffer.", ["0 DAMAGE", "1 DAMAGE", "2 DAMAGE"]);
        await Hit(GetFighter(), new Attack(Attack.Type.Direct, amount));
        await DrawAndShow(amount);
        GetFighter().AddDefense([1, 1, 1]);
    }
}
