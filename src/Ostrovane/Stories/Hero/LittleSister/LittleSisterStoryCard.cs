/*
 * Plays out Dmitri's story: a prison break, a hunt for escaping traitors and a final meeting with
 * Anastasia. SetUpPart gives each part its opening cost or card trade, and ResolveActivation then
 * picks between two threats. In Part2A and Part2B PinDown spends ammo or lets _power climb towards
 * an escape that loses the game; in the Part3 pair Blast demands defense tokens or deals damage
 * around Dmitri. EscapePower is the shared limit behind the rule text, the icon and PinDown.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Stories.HeroStoryCard.CardRef;
using static Ostrovane.Stories.PartPlace;
using Effect = Ostrovane.Model.RuleIcon.EffectType;
using StageId = Ostrovane.Model.StageModel.StageId;
using Who = Ostrovane.Decks.AllyRivalCard.CardRef;

namespace Ostrovane.Stories;

/// <summary>Dmitri's story: out of prison and past two traitors to Anastasia.</summary>
internal sealed class LittleSisterStoryCard : HeroStoryCard
{
    private const int SneakingId = 20;
    private const string BlastRule =
        "<b>Activate:</b> Discard 2 defense tokens of different types or this card deals you and each figure adjacent to you 3 general damage. Then, if Anastasia has been defeated, remove this card from play.";

    /// <summary>
    /// Has to stay above Table: static fields are initialized in the order they are written, and
    /// Table reads this one, so moving it below would put null in both Goal slots.
    /// </summary>
    private static readonly Defeat StopAnastasia = new(Who.Anastasia, "Anastasia", "ANASTASIA was not defeated.");

    private static readonly PartRow[] Table =
    [
        new(Part1, Nowhere, Stage: StageId.RightToRemainSilent, Won: new(2), Lost: new(1)),
        new(Part2A, AmongThreats, Won: new(2), Lost: new(1)),
        new(Part2B, AmongThreats, Won: new(1), Lost: new(1)),
        new(Part3A, AmongThreats, Rival: Who.Anastasia, Goal: StopAnastasia, Won: new(2), Lost: new(1, Rival: Who.Anastasia)),
        new(Part3B, AmongThreats, Rival: Who.Anastasia, Goal: StopAnastasia, Won: new(1), Lost: new(1, Rival: Who.Anastasia)),
    ];

    public LittleSisterStoryCard(GameManager gameManager, int id, HeroStoryModel story)
        : base(gameManager, id, story)
    {
    }

    public LittleSisterStoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override PartRow[] Parts => Table;

    protected override string[] Rules => Part switch
    {
        Part1 => [],
        Part2A => ["If this card is removed from play, Viktor has gotten away, and you lose.", EscapeRule],
        Part2B => ["If this card is removed from play, Viktor and Anton have gotten away, and you lose.", EscapeRule],
        Part3A => [BlastRule],
        Part3B => ["After the stage setup, suffer 2 direct damage.", BlastRule],
    };

    /// <summary>
    /// Part2A and Part2B share one layout and differ in label and limit; both values are computed
    /// here so the icon follows the live _power.
    /// </summary>
    protected override RuleIcon[] Icons => Part switch
    {
        Part1 => [],
        Part2A or Part2B =>
        [
            new(ProgressRed, Part == Part2A ? "Viktor escaping:" : "Viktor & Anton escaping:", _power, EscapePower), new(OpDivider),
            new(Ammo, "-1", RuleIcon.TextColor.Red, Effect.Activate), new(OpOr), new(Power, "+1"),
        ],
        Part3A or Part3B =>
        [
            new(DefenseBlank, "-1", Effect.Activate), new(DefenseBlank, "-1"), new(OpOr),
            new(DamageGeneral, "3"), new(TargetMulti, "1", RuleIcon.TextColor.Red),
        ],
    };

    /// <summary>
    /// Viktor alone needs 4 power to escape, Viktor and Anton together 3. The fallback of 3 also
    /// covers the other parts, but nothing reads it there.
    /// </summary>
    private int EscapePower => Part == Part2A ? 4 : 3;

    private string EscapeRule =>
        $"<b>Activate:</b> Discard 1 ammo from a card you control or place 1 power on this card. Then, if there is {EscapePower} power on this card, remove it from play.";

    public override bool CanActivate() => IsDue;

    public override async Task ResolveActivation(Action? minimizeCard)
    {
        await (Part is Part2A or Part2B ? PinDown() : Blast());
        await base.ResolveActivation(minimizeCard);
    }

    /// <summary>
    /// Each part is listed without a default arm, so a new part has to be added here too or its
    /// setup would throw.
    /// </summary>
    protected override Task SetUpPart() => Part switch
    {
        Part1 => BreakOut(),
        Part2A => Rummage(draws: 2),
        Part2B => Rummage(draws: 1),
        Part3A => Task.CompletedTask,
        Part3B => Hit(GetFighter(), new Attack(Attack.Type.Direct, 2)),
    };

    private async Task BreakOut()
    {
        // The damage comes before the card is fetched, so it is suffered even when the deck yields
        // no such card and the method stops at the null test.
        await Hit(GetFighter(), new Attack(Attack.Type.Direct, 3));
        if (await Stage.GetDeck().DrawSpecificCard(_gameManager, [SneakingId], revealed: true) is not { } sneaking)
            return;

        // The card enters the play area first and is then exhausted without a log entry, so it
        // starts out unable to be used at once.
        GetFighter().AddCardToPlayArea(sneaking);
        sneaking.SetExhausted(true, log: false);
    }

    /// <summary>A hand without a tactic has nothing to hold ammo: it may trade a card.</summary>
    private async Task Rummage(int draws)
    {
        // Both conditions must hold before anything is drawn: no tactic in hand and a card really
        // discarded. Declining costs nothing and draws nothing. The spread builds a new list of
        // choices, separate from the hand that the discard changes.
        if (!GetFighter().HasCardInHand(CardType.Tactic) && await MayDiscard([.. GetFighter().GetCardsInHand()], "Choose a card to discard."))
            await DrawAndShow(draws);
    }

    private async Task PinDown()
    {
        // The cast expects Dmitri's main card, so this part cannot be played by another fighter
        // without a change here.
        var loaded = ((DmitriCard)GetFighter().GetMainCard()).GetCardsWithAmmo();
        // With required at 0 the player may decline to spend ammo, and max at 1 limits the payment
        // to a single card. The result is used as the number of cards chosen, so anything above 0
        // means the threat was held off.
        var fired = await _gameManager.ZoomCardsCustomAction(
            loaded, required: 0, max: 1, "LITTLE SISTER: Select the ammo to discard.", "DISCARD AMMO", (card, _) =>
            {
                card.DecreaseGenericCounter(1);
                return Task.CompletedTask;
            });
        if (fired > 0)
            return;

        // Reached when no ammo was spent. The power is raised before the comparison, so in Part2B
        // going from 2 to 3 loses at once, while in Part2A the same step leaves one more
        // activation to spare.
        await SetPower(_power + 1);
        if (_power < EscapePower)
            return;

        await (Part == Part2A
            ? Lose("VIKTOR has gotten away!", "VIKTOR got away.")
            : Lose("VIKTOR and ANTON have gotten away!", "VIKTOR and ANTON got away."));
        // Takes the card out of its area after the loss is declared, matching the rule that it is
        // removed from play.
        SetCurrentArea(null, null);
    }

    private async Task Blast()
    {
        // Paying spares the figures, but it does not skip the check below, which runs after either
        // outcome.
        if (!await MayPayDefense(GetFighter(), 2))
        {
            foreach (var figure in _board.GetFigureTokens(GetFighter().GetToken(), 1))
                await Hit(figure, new Attack(Attack.Type.General, 3), skipVFXDelay: true);
        }
        // Looked at after the blast, so an Anastasia who falls to this very damage already counts
        // as defeated and the card leaves now.
        if (!CheckRivalInPlay(Who.Anastasia))
            LeaveArea();
    }
}
