/*
 * Carries Megan's story about Sera and Dmitri, where the card can hold tokens, stand for a figure
 * on the board or act as covering fire. SetUpPart prepares a story character in Part1, and in
 * Part3A when Dmitri is not already the boss; later methods read it back through
 * GetStoryCharacter. Activation is routed by Part to ChaseSera, FrightenStaff or Charge.
 * HandleCharacterWounded steps in on lethal wounds, and leaving the assigned area is how the card
 * records that its Part1 goal is met.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Stories.HeroStoryCard.CardRef;
using static Ostrovane.Stories.PartPlace;
using Effect = Ostrovane.Model.RuleIcon.EffectType;
using EnemyId = Ostrovane.Model.EnemyModel.EnemyId;
using StageId = Ostrovane.Model.StageModel.StageId;
using Who = Ostrovane.Decks.AllyRivalCard.CardRef;

namespace Ostrovane.Stories;

/// <summary>Megan's story: Sera O'Quinn knows what Dmitri has done with her inheritance.</summary>
internal sealed class NoTrustFundStoryCard : HeroStoryCard
{
    /// <summary>
    /// Serves as the icon's target, the cap on how many tokens may be placed and the test for a
    /// confession; the rule text repeats the number by hand.
    /// </summary>
    private const int ConfessionTokens = 5;

    private static readonly PartRow[] Table =
    [
        new(Part1, InPlay, Rival: Who.SeraOQuinn, Won: new(2, Ally: Who.SeraOQuinn), Lost: new(1, Rival: Who.SeraOQuinn, Penalty: true)),
        new(Part2A, AmongThreats, EnemyId.TheBrotherhood, Stage: StageId.RozoRazidovar,
            Won: new(2), Lost: new(1, Ally: Extra.Nobody, Rival: Who.SeraOQuinn)),
        new(Part2B, AmongThreats, EnemyId.TheBrotherhood, Stage: StageId.Compromised,
            Won: new(1, Ally: Who.SeraOQuinn, Rival: Extra.Nobody, Penalty: false), Lost: new(1)),
        new(Part3A, AmongThreats, Won: new(2, Perk: true, Penalty: false), Lost: new(1, Penalty: true)),
        new(Part3B, InPlayExhausted, Won: new(1, Perk: true, Penalty: false), Lost: new(1)),
    ];

    public NoTrustFundStoryCard(GameManager gameManager, int id, HeroStoryModel story)
        : base(gameManager, id, story)
    {
    }

    public NoTrustFundStoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override PartRow[] Parts => Table;

    protected override string[] Rules => Part switch
    {
        Part1 =>
        [
            "If you would defeat Sera with an attack, instead of dealing damage you may discard any number of defense tokens to place on this card.",
            "If there are 5 defense tokens on this card, you've gotten Sera to confess; you may gain each defense token from this card.",
            "If you complete the stage before getting Sera to confess, you lose.",
        ],
        Part2A => ["<b>Activate:</b> Dmitri moves 2 spaces toward Sera. Then, if Dmitri is engaged with Sera, you must discard 2 cards from your hand or flip Sera's card to its rival side and discard all damage from her."],
        Part2B => ["<b>Activate:</b> Place 1 power on the objective nearest you. Then, if that objective has 5 power on it, defeat it."],
        Part3A =>
        [
            "If you complete the stage before defeating Dmitri, you lose.",
            "This card represents Dmitri. He cannot gain defense tokens.",
            "<b>Activate:</b> Dmitri moves 3 spaces toward Megan or Sera (whichever is closer) and attacks.",
        ],
        Part3B =>
        [
            "This card represents Agent West providing covering fire.",
            "The boss is immune to direct damage.",
            "<b>Exhaust:</b> Deal 1 direct damage to any figure.",
        ],
    };

    /// <summary>
    /// The guarded Part3A arm must come before the plain one. When Dmitri is the boss there is no
    /// separate figure to track, so just the charge icons are shown; otherwise his defeat progress
    /// is placed in front of them.
    /// </summary>
    protected override RuleIcon[] Icons => Part switch
    {
        Part1 => [new(ProgressGreen, "Sera confession:", GetStoryCharacter()?.GetDefense() ?? 0, ConfessionTokens)],
        Part2A =>
        [
            new(Move, "2", Effect.Activate), new(OpNext), new(OpText, "Sera"), new(TargetSingle, "1"), new(OpNext), new(OpDivider),
            new(CardDiscard, "-2"), new(OpOr), new(OpText, "Rival"),
        ],
        Part2B => [new(ObjectiveActive, Effect.Activate), new(Power, "+1")],
        Part3A when IsDmitriTheBoss => ChargeIcons,
        Part3A => [GetProgressRuleIcon(GetStoryCharacter(), "Defeat Dmitri:", isRed: true), new(OpDivider), .. ChargeIcons],
        Part3B => [new(Effect.Ongoing), new(OpText, "Boss"), new(DamageDirect, "X"), new(OpDivider), new(DamageDirect, "1", Effect.Exhaust)],
    };

    /// <summary>
    /// Part1 reads the card's place as its state: still assigned means no confession yet. Part3A
    /// looks for a token on the board instead, which is what SetUpPart spawns when the boss is
    /// someone else.
    /// </summary>
    protected override string? MissedGoal => Part switch
    {
        Part1 when _assignedArea != null => "SERA O'QUINN has not confessed.",
        Part3A when GetToken() != null => "DMITRI has not been defeated.",
        _ => null,
    };

    private static RuleIcon[] ChargeIcons => [new(Move, "3", Effect.Activate), new(OpNext), new(AttackWhite, "3")];

    /// <summary>
    /// The game-started test comes first so that the boss is not examined before the game is
    /// running. The answer affects the icons, the setup and the dice used in Charge.
    /// </summary>
    private bool IsDmitriTheBoss => _gameManager.IsGameStarted() && Enemy.GetMainCard() is TheBrotherhoodCard;

    // Dmitri's figure takes its names from this card.
    public override string GetRefName() => Part == Part3A ? "Dmitri" : base.GetRefName();

    public override string GetDisplayName() => Part == Part3A ? "DMITRI" : base.GetDisplayName();

    public AllyRivalCard? GetSeraOQuinnAlly() => GetAllyInPlay(Who.SeraOQuinn);

    /// <summary>
    /// Part2A needs Sera in play as an ally, since she is the one being chased; Part2B and Part3A
    /// need just the card to be due.
    /// </summary>
    public override bool CanActivate() => IsDue && (Part is Part2B or Part3A || Part == Part2A && GetSeraOQuinnAlly() != null);

    public override bool CanExhaust() => Part == Part3B && IsReady;

    public override async Task ResolveActivation(Action? minimizeCard)
    {
        await (Part switch
        {
            Part2A => ChaseSera(),
            Part2B => FrightenStaff(),
            Part3A => Charge(),
            _ => Task.CompletedTask,
        });
        await base.ResolveActivation(minimizeCard);
    }

    public override async Task ResolveExhaust(Action? minimizeCard)
    {
        // If no figure is chosen the damage is skipped, yet the base call still runs and completes
        // the exhaust.
        if (await AskTarget(_board.GetFigureTokens(), "Select the figure to target.") is { } target)
            await Hit(target, new Attack(Attack.Type.Direct, 1));
        await base.ResolveExhaust(minimizeCard);
    }

    /// <summary>
    /// Returns the wounds that should go through: the same number to let the hit stand, or 0 to
    /// cancel it.
    /// </summary>
    public override async Task<int> HandleCharacterWounded(CharacterModel character, int wounds)
    {
        // Lets through hits on other kinds of character, hits that are not lethal and hits after
        // the card has left its area. Against 3 health, 2 wounds pass untouched while 3 go on to
        // the part checks.
        if (character is not AllyRivalModel || wounds < character.GetHealth() || _assignedArea == null)
            return wounds;

        // Sera falls to the blow only if she has confessed; otherwise the whole hit is replaced by
        // 0, even when no token was placed.
        if (Part == Part1 && Is(character.GetMainCard(), Who.SeraOQuinn))
            return await PressForConfession() ? wounds : 0;
        if (Part == Part3A)
            LeaveArea();
        return wounds;
    }

    protected override async Task SetUpPart()
    {
        switch (Part)
        {
            case Part1:
                // This character is the holder for the tokens placed on the card;
                // PressForConfession and the Part1 icon read its defense.
                SetStoryCharacter(new StoryCharacterModel(_gameManager, this));
                break;
            // Skipped when the Brotherhood boss already is Dmitri, so he is not on the board
            // twice. His maximum health of 10 and his link to this card are set before he is
            // spawned.
            case Part3A when !IsDmitriTheBoss:
                var dmitri = new AllyRivalModel(_gameManager, this);
                dmitri.SetMaxHealth(10);
                SetStoryCharacter(dmitri);
                await _board.SpawnAllyRival(dmitri);
                break;
            case Part3B:
                Enemy.SetImmuneDirectDamage(true);
                break;
        }
    }

    /// <summary>True when Sera has confessed; until then she does not fall.</summary>
    private async Task<bool> PressForConfession()
    {
        var (megan, confession) = (GetFighter(), GetStoryCharacter()!);
        // Caps the payment by both what is missing and what Megan owns. With 3 tokens placed and 4
        // in hand the limit is 2; with none in hand it is 0 and the prompt is skipped.
        var limit = Math.Min(ConfessionTokens - confession.GetDefense(), megan.GetDefense());
        if (limit > 0)
            await TakeDefense(megan, limit, confession);
        // Tokens placed so far stay on the card, so a later lethal hit continues from this count.
        if (confession.GetDefense() < ConfessionTokens)
            return false;

        await Tell("SERA O'QUINN has confessed!");
        // Megan receives the tokens before the card leaves its area, and leaving is what makes
        // MissedGoal and the wound check treat Part1 as done.
        megan.AddDefense(confession.GetAllDefense());
        LeaveArea();
        return true;
    }

    private async Task ChaseSera()
    {
        var sera = GetSeraOQuinnAlly();
        // Stops when Sera has no ally card, no token or no hex, since there is then nowhere for
        // Dmitri to go.
        if (sera?.GetToken()?.GetHex() is not { } hex)
            return;

        await MoveToward(Enemy.GetToken(), hex, 2);
        // Checked after the move, so the price is due just when Dmitri has reached her.
        if (!AreAdjacent(Enemy, sera.GetCharacter()))
            return;

        // A hand of exactly 2 still pays. With fewer the discard is not offered, and the game ends
        // as a loss below.
        if (GetFighter().GetCardsInHand().Count >= 2)
        {
            await DiscardFromHand(GetFighter(), "Select 2 cards to discard.", count: 2);
            return;
        }
        await Tell("SERA has become a rival...");
        _gameManager.ShowGameOver(false, "SERA became a rival.");
    }

    private async Task FrightenStaff()
    {
        var nearest = _board.GetClosestObjectiveTokens(
            GetFighter().GetToken(), 0, onlyInactive: false, onlyActive: false, onlyEmptyHexesUnlessNone: false);
        // Ends quietly if nothing is picked or the objective is not a CompromisedCard, the type
        // that keeps the fear count.
        if ((await PickTarget(nearest, "Select the objective add 1 power."))?.GetObjectiveCard() is not CompromisedCard staff)
            return;

        // Fear goes up before it is compared, so the step that reaches MaxFear defeats the
        // objective in the same activation.
        await staff.IncreaseFear();
        if (staff.GetPower() >= CompromisedCard.MaxFear)
            await staff.DefeatObjective(staff);
    }

    private async Task Charge()
    {
        // Picks both who charges and how hard: the boss attacks with 4 dice, the spawned figure
        // with 3.
        var (dmitri, dice) = IsDmitriTheBoss ? (Enemy, 4) : (GetStoryCharacter()!, 3);
        var token = dmitri.GetToken()!;
        await MoveTowardOneOf(token, _board.GetClosestFighterTokens(token, 1, 0), 3, "Select the fighter to move to.");
        // The token is held from before the move because the figure may be taken off the board
        // along the way; in that case no attack follows.
        if (!token.IsRemoved)
            await DoEnemyDiceAttack(dmitri, targetCount: 1, targetRange: 1, dice);
    }
}
