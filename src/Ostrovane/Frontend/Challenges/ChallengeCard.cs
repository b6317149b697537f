namespace Ostrovane.Frontend;

/// <summary>The goal of one part of a challenge: it tells after every step whether the part is decided.</summary>
internal abstract class ChallengeCard : CardModel
{
    public enum ChallengeResult { Continue, Success, Failed }

    public const string CHECK_LOOT_CAPTION = "Check Loot";
    public const string CHECK_LOOT_TEXT =
        $"<b>{CHECK_LOOT_CAPTION}:</b> View the top 3 cards of the loot draw deck, in case they are important for solving the challenge.";

    private const string HelpText = "If you need help, flip this card over (using the arrow by the top right corner of the card).";

    protected ChallengeCard(GameManager gameManager, int id)
        : base(gameManager, id, CardType.Challenge, true)
    {
    }

    protected ChallengeCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>Counted from 1, as the player sees it.</summary>
    protected int Part => GetId() + 1;

    protected FighterModel Fighter => _gameManager.GetFighters()[0];

    protected EnemyModel Boss => _gameManager.GetEnemy();

    protected int Round => _gameManager.GetRound();

    /// <summary>The fighter's turn has just been completed.</summary>
    protected bool IsEnemyTurn => _gameManager.GetTurn() == GameManager.Turn.Enemy;

    protected int Minions => _board.GetMinionTokens().Count;

    protected int ObjectivesHeld => Fighter.GetCardsOfType(CardType.Objective).Count;

    public virtual ChallengesManager.ChallengeId GetChallenge() => ChallengesManager.ChallengeId.Basics;

    public virtual string GetFighterResourceName() => "Kyoryu";

    /// <summary>Whether the part is won or failed by now. The reason changes only with a decision.</summary>
    public virtual ChallengeResult CheckChallengeResult(ref string reason)
    {
        if (Judge() is not { } verdict)
            return ChallengeResult.Continue;

        reason = verdict.Reason;
        return verdict.IsWon ? ChallengeResult.Success : ChallengeResult.Failed;
    }

    /// <summary>A finished game counts as won only when the challenge says so.</summary>
    public virtual bool CheckSuccessCriteria(bool victory, ref string reason) =>
        CheckChallengeResult(ref reason) == ChallengeResult.Success;

    public override string GetRefName() => GetChallenge().ToString();

    public override string GetDisplayName() => ChallengesManager.DisplayNames[(int)GetChallenge()];

    public override string GetSubtitle(bool front) =>
        $"{GetCardType().ToString().ToUpperInvariant()} {Part} / {ChallengesManager.NumberOfParts[(int)GetChallenge()]}";

    public override string GetPrefabResourcePath() => "Prefabs/Cards/StoryCard";

    public override Sprite? GetComponentSprite(CardComponent component) => component switch
    {
        CardComponent.FooterBackground => Resources.Load<Sprite>($"Sprites/Cards/Fighters/{GetFighterResourceName()}/Footer"),
        CardComponent.HeaderBackground => Resources.Load<Sprite>($"Sprites/Cards/Stories/HeroStories/{GetFighterResourceName()}"),
        _ => null,
    };

    public override bool IsDiscardAllowed() => false;

    public override bool CanDoSpecial() => true;

    public override string GetSpecialCaption() => CHECK_LOOT_CAPTION;

    public override Task ResolveSpecial()
    {
        var deck = _gameManager.GetLootDeck();
        _gameManager.ZoomCards([.. deck.GetDeckCardIds().Take(3).Select(id => deck.CreateCard(_gameManager, id, false, false))]);
        return Task.CompletedTask;
    }

    public override Task ResolveReveal(Action? minimizeCard)
    {
        Fighter.AddCardToPlayArea(this);
        return Task.CompletedTask;
    }

    public override GameSaveData.CardSaveData GetSaveData()
    {
        var saveData = base.GetSaveData();
        saveData._isChallenge = true;
        return saveData;
    }

    /// <summary>Null while the part goes on.</summary>
    protected virtual Verdict? Judge() => null;

    protected Verdict JudgeMinions() => new(Minions == 0, "All minions have been defeated.", "Not all minions have been defeated.");

    /// <summary>The bar on the front. It is empty while the card is only looked at, outside a game.</summary>
    protected List<RuleIcon> Progress(string label, Func<int> current, int max, RuleIcon.IconType bar = RuleIcon.IconType.ProgressGreen) =>
        [new(bar, label, LiveCount(current, 0), max)];

    protected sealed record Verdict(bool IsWon, string Reason)
    {
        public Verdict(bool isWon, string won, string failed)
            : this(isWon, isWon ? won : failed)
        {
        }
    }

    /// <summary>What a part's card says: the goal on its front, the hints on its back.</summary>
    protected sealed record Briefing(string Goal, params string[] Hints)
    {
        public string GetText(bool front) =>
            string.Join(RULE_IMAGE_HR, front ? [$"<b>Challenge:</b> {Goal}", CHECK_LOOT_TEXT, HelpText] : Hints);
    }
}
