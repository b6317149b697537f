/*
 * Drives Natalia's story, in which Zane is a perk, an ally or a rival depending on the part. Table
 * sets up the parts, and the overrides switch on Part for text, icons, activation and exhaust.
 * Part2A makes the player choose who is hurt, Part2B gathers power on this card until the serum is
 * found, and Part3A strengthens the boss. Zane's health is read live from the perk card, while the
 * serum count lives in this card's own _power.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Stories.HeroStoryCard.CardRef;
using static Ostrovane.Stories.PartPlace;
using Effect = Ostrovane.Model.RuleIcon.EffectType;
using EnemyId = Ostrovane.Model.EnemyModel.EnemyId;
using StageId = Ostrovane.Model.StageModel.StageId;
using Who = Ostrovane.Decks.AllyRivalCard.CardRef;

namespace Ostrovane.Stories;

/// <summary>Natalia's story: wherever Zane stands, he must not fall.</summary>
internal sealed class KiddingAroundStoryCard : HeroStoryCard
{
    private const string ProtectZane = "If Zane is defeated, you lose.";
    /// <summary>
    /// The same threshold feeds the icon, the exhaust action and MissedGoal, but the rule text
    /// spells out 3 by hand and has to be changed along with it.
    /// </summary>
    private const int SerumPower = 3;

    /// <summary>
    /// Zane's defeat is a Protect goal in Part3A and Part3B, with IsAlly telling which side he is
    /// on. Part1 and Part2A have no Goal in their rows although their rule text also protects him.
    /// </summary>
    private static readonly PartRow[] Table =
    [
        new(Part1, WithStage, WithPerk: true, Won: new(2, Perk: true), Lost: new(1, Penalty: true)),
        new(Part2A, WithEnemy, EnemyId.TheBrotherhood, Stage: StageId.RozoRazidovar,
            Won: new(1, Ally: Who.Zane, Perk: false), Lost: new(1, Perk: false)),
        new(Part2B, InPlayExhausted, Stage: StageId.OriginalCopy, Won: new(1, Ally: Who.Zane, Penalty: false), Lost: new(1)),
        new(Part3A, WithEnemy, Goal: new Protect(Who.Zane, "Zane", IsAlly: true), Won: new(2), Lost: new(1, Ally: Extra.Nobody)),
        new(Part3B, WithStage, Rival: Who.Zane, Goal: new Protect(Who.Zane, "Zane", IsAlly: false),
            Won: new(1, Ally: Who.Zane, Penalty: false), Lost: new(1, Penalty: true)),
    ];

    public KiddingAroundStoryCard(GameManager gameManager, int id, HeroStoryModel story)
        : base(gameManager, id, story)
    {
    }

    public KiddingAroundStoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override PartRow[] Parts => Table;

    /// <summary>
    /// There is no default arm in this switch or in Icons, so a part without an arm of its own
    /// would throw when its card is shown.
    /// </summary>
    protected override string[] Rules => Part switch
    {
        Part1 => [ProtectZane],
        Part2A => [ProtectZane, "<b>Activate:</b> If there is at least 1 unengaged enemy within 4 spaces her, Natalia must either suffer 1 direct damage or place 1 damage on Zane."],
        Part2B =>
        [
            "When there is 3 Power on this card, you have found the serum. If you complete the stage before finding the serum, you lose.",
            "You may not have more that 2 of each type of defense token.",
            "<b>Exhaust:</b> If you are in a space with an objective token, place 1 power on this card.",
        ],
        Part3A => ["<b>Activate:</b> The boss gains 2 random defense tokens."],
        Part3B => [],
    };

    protected override RuleIcon[] Icons => Part switch
    {
        Part1 => [ZanesWounds],
        Part2A =>
        [
            ZanesWounds, new(OpDivider),
            new(TargetSingle, "4", Effect.Activate), new(OpNext), new(DamageDirect, "1"), new(OpText, "Natalia or Zane"),
        ],
        Part2B =>
        [
            new(ProgressGreen, "Find Serum:", _power, SerumPower), new(OpDivider),
            new(ObjectiveActive, Effect.Exhaust), new(Power, "+1"),
        ],
        Part3A => [new(DefenseBlank, "+2", Effect.Activate)],
        Part3B => [],
    };

    /// <summary>
    /// With 2 power the serum is still missing; at 3 the test fails and the goal counts as met.
    /// </summary>
    protected override string? MissedGoal => Part == Part2B && _power < SerumPower ? "The serum has not been found." : null;

    /// <summary>
    /// Shows wounds as full health minus what the perk has left, so 2 health remaining reads as
    /// ZaneHealth minus 2. If the perk is not in play the health left counts as 0 and the bar is
    /// full.
    /// </summary>
    private RuleIcon ZanesWounds => new(ProgressRed, "Protect Zane:",
        LiveCount(() => NataliaCard.ZaneHealth - (GetZanePerk()?.GetZaneHealth() ?? 0), 0), LiveCount(() => NataliaCard.ZaneHealth, 1));

    public AllyRivalCard? GetZaneAlly() => GetAllyInPlay(Who.Zane);

    /// <summary>
    /// The cast gives null both when no perk is in play and when the perk is a different kind of
    /// card, so callers have to handle null.
    /// </summary>
    public NataliaCard? GetZanePerk() => GetPerkInPlay() as NataliaCard;

    public override bool CanActivate() => Part is Part2A or Part3A && IsDue;

    /// <summary>
    /// A fighter whose token has no hex gives null along the chain, which makes the card unusable
    /// instead of throwing.
    /// </summary>
    public override bool CanExhaust() => Part == Part2B && IsReady && GetFighter().GetToken().GetHex()?.GetObjectiveToken() != null;

    public override async Task ResolveActivation(Action? minimizeCard)
    {
        if (Part == Part2A)
            await DrawFire();
        else if (Part == Part3A)
            Enemy.AddDefense(Defense.Type.Random, 2);
        await base.ResolveActivation(minimizeCard);
    }

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        // Progress gets the threshold and the message for reaching it; the base call then
        // completes the exhaust.
        await Progress(SerumPower, "You have found the serum!");
        await base.ResolveExhaust(minimizeCard);
    }

    protected override async Task SetUpPart()
    {
        switch (Part)
        {
            case Part2A:
                await AddObjective();
                break;
            case Part2B:
                // Puts the rule text's cap of 2 on each kind in Defense.Kinds separately, so a
                // fighter may still hold several kinds at once.
                foreach (var kind in Defense.Kinds)
                    GetFighter().SetDefenseLimit(kind, 2);
                break;
            case Part3A:
                // The defense is given just when Zane is in play as an ally; the card draw that
                // follows happens either way.
                GetZaneAlly()?.GetCharacter()!.AddDefense(Defense.Type.Random, 4);
                await DrawAndShow(1);
                break;
            case Part3B:
                await DiscardAtRandom(GetFighter());
                break;
        }
    }

    private async Task DrawFire()
    {
        // TrueForAll is true for an empty list, so having no enemy within 4 spaces ends the
        // activation just as having them all engaged does. One unengaged enemy is enough to go on
        // to the choice.
        if (_board.GetEnemyTokens(GetFighter(), 4).TrueForAll(enemy => enemy.IsEngaged()))
            return;

        // True stands for the first button, Natalia, who takes a direct hit through the normal
        // attack path. Zane is wounded through his perk card instead, as he has no figure to hit
        // here.
        if (await Confirm("Choose whether to damage Natalia or Zane.", "Natalia", "Zane"))
            await Hit(GetFighter(), new Attack(Attack.Type.Direct, 1));
        else if (GetZanePerk() is { } zane)
            await zane.WoundZane();
    }
}
