/*
 * Turns a row of a story's table into a playable part for a single fighter. DoSetup places the
 * card, adds the perk or penalty that the row demands and then hands over to SetUpPart of the
 * concrete story. During the game the row's goal drives the rule text, the progress bar and the
 * two ways to lose: a Protect goal fails in HandleCharacterDefeated, a Defeat goal through
 * MissedGoal. Afterwards UpgradeStoryPool writes the row's Won or Lost change into the
 * HeroStoryModel and lets the player choose upgrades.
 */
using static Ostrovane.Model.RuleIcon.IconType;

namespace Ostrovane.Stories;

/// <summary>A part of a hero story: one fighter, three games, a branch after each of the first two.</summary>
internal abstract class HeroStoryCard : StoryCard
{
    public const string ADD_UPGRADE_CAPTION = "ADD UPGRADE";

    private const int UpgradesOffered = 3;

    /// <summary>The first copy of each kind of card in a fighter's deck.</summary>
    private static readonly int[] UpgradeIds = [1, 4, 7, 10, 13, 16, 19, 22];

    /// <summary>
    /// Part casts _ref straight to this enum, so the order of the names decides which part a card
    /// is.
    /// </summary>
    public enum CardRef { Part1, Part2A, Part2B, Part3A, Part3B }

    protected HeroStoryCard(GameManager gameManager, int id, HeroStoryModel story)
        : base(gameManager, id, story)
    {
    }

    protected HeroStoryCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    public CardRef Part => (CardRef)_ref;

    /// <summary>
    /// The rival counts as defeated once it is no longer in the threat area. Protect goals are
    /// absent here because they end the game at once.
    /// </summary>
    protected override string? MissedGoal => Row.Goal is Defeat goal && CheckRivalInPlay(goal.Character) ? goal.Reason : null;

    protected bool IsOnCrateSpace => IsCrateSpace(GetFighter().GetToken().GetHex());

    /// <summary>
    /// Story and fighter share one number, so the two enums must keep the same order.
    /// </summary>
    private FighterModel.FighterId Hero => (FighterModel.FighterId)_story.GetId();

    public HeroStoryModel GetStory() => (HeroStoryModel)_story;

    /// <summary>
    /// InitFighters of the story creates one fighter, so the first is the hero. The list must be
    /// filled before this is called.
    /// </summary>
    public FighterModel GetFighter() => _gameManager.GetFighters()[0];

    public override string GetTitle(bool front) => _story.GetDisplayName();

    public override string GetSubtitle(bool front) => $"{FighterModel.DisplayNames[(int)Hero]} - HERO STORY";

    /// <summary>
    /// The enum's name is part of both paths, so renaming a fighter id means renaming its
    /// resources.
    /// </summary>
    public override Sprite? GetComponentSprite(CardComponent component) => component switch
    {
        CardComponent.FooterBackground => Resources.Load<Sprite>($"Sprites/Cards/Fighters/{Hero}/Footer"),
        CardComponent.HeaderBackground => Resources.Load<Sprite>($"Sprites/Cards/Stories/HeroStories/{Hero}"),
        _ => null,
    };

    /// <summary>The row's goal comes first, then the part's own rules.</summary>
    public override string GetRuleText(bool front) => string.Join(RULE_IMAGE_HR, Row.Goal switch
    {
        Defeat goal => [$"If you complete the stage before defeating {goal.Name}, you lose.", .. Rules],
        Protect goal => [$"If {goal.Name} is defeated, you lose.", .. Rules],
        _ => Rules,
    });

    public override List<RuleIcon>? GetRuleIcons(bool front)
    {
        if (Row.Goal is not { } goal)
            return base.GetRuleIcons(front);

        // A protected character is looked up as ally or rival by its flag, one to defeat only as a
        // rival.
        var progress = goal is Protect protect
            ? GetProgressRuleIcon(goal.Character, $"Protect {goal.Name}:", isRed: true, protect.IsAlly)
            : GetProgressRuleIcon(goal.Character, $"Defeat {goal.Name}:", isRed: false, isAlly: false);
        return Icons is { Length: > 0 } icons ? [progress, new(OpDivider), .. icons] : [progress];
    }

    /// <summary>
    /// The row's choice wins, and only null falls through, so an enemy with the value 0 would still
    /// count. In the Unspoken table Part1 names none and gets RANDOM_1_TO_3, while Part3A gets
    /// TheKingdom.
    /// </summary>
    public override int GetEnemy() => (int?)Row.Enemy ?? ByStep(EnemyModel.RANDOM_1_TO_3, EnemyModel.RANDOM, EnemyModel.RANDOM_2_AND_UP);

    /// <summary>
    /// Chosen apart from the enemy: Part3A of Wanted fixes its enemy but still takes a stage from
    /// RANDOM_2_AND_UP.
    /// </summary>
    public override int GetStage() => (int?)Row.Stage ?? ByStep(StageModel.RANDOM_1_TO_3, StageModel.RANDOM, StageModel.RANDOM_2_AND_UP);

    public override async Task DoSetup()
    {
        await base.DoSetup();
        TakePlace(GetFighter());
        // A perk in the pool is put into play by the story's own DoSetup, so adding it here as
        // well would give the fighter two.
        if (Row.WithPerk && !GetStory().IsPerkInStoryPool())
            await GetStory().PutPerkInPlay();
        if (Row.WithPenalty && !GetStory().IsPenaltyInStoryPool())
            await GetStory().PutPenaltyInPlay();
        // Comes last so that the story's own steps find the card, the perk and the penalty in
        // their places.
        await SetUpPart();
    }

    /// <summary>
    /// An override that skips this base method switches off the loss for a Protect goal, so it may
    /// do so only if no row of its story has one.
    /// </summary>
    public override async Task HandleCharacterDefeated(CharacterModel character)
    {
        if (Row.Goal is Protect goal && Is(character.GetMainCard(), goal.Character))
            await Lose($"{character.GetDisplayName()} has been defeated...", $"{character.GetDisplayName()} has been defeated.");
    }

    public override async Task UpgradeStoryPool(bool success)
    {
        // A row without an entry for this result changes nothing, and even the base step is
        // skipped.
        if ((success ? Row.Won : Row.Lost) is not { } change)
            return;

        await base.UpgradeStoryPool(success);
        // The flag has three states: null leaves the pool as it is, true grants the perk and false
        // takes it away.
        if (change.Perk is { } isPerk)
            GetStory().SetPerkInStoryPool(isPerk);
        if (change.Penalty is { } isPenalty)
            GetStory().SetPenaltyInStoryPool(isPenalty);
        await ChooseCardUpgrades(change.Upgrades);
    }

    /// <summary>The player adds so many of three random upgrades to the story pool.</summary>
    public Task ChooseCardUpgrades(int amount)
    {
        var ids = UpgradeIds.Where(id => !GetStory().IsCardUpgraded(id)).ToList();
        // Random ids are struck out until three remain: with two kinds already upgraded, six are
        // left and three go. With three or fewer left, all are offered.
        while (ids.Count > UpgradesOffered)
            ids.Remove(Host.Current.Random.Pick(ids));

        // These cards serve the choice only: they are not registered, and are marked as upgraded
        // to show what the player would gain.
        var cards = ids.ConvertAll(id => GetFighter().CreateCard(id, revealed: true, register: false));
        cards.ForEach(card => card.SetUpgraded(true));
        var instructions = $"Select {amount} upgrade{(amount > 1 ? "s" : "")} to add to the story pool.";
        // Required and maximum are equal, so the player has to take exactly this amount.
        return _gameManager.ZoomCardsCustomAction(cards, required: amount, max: amount, instructions, ADD_UPGRADE_CAPTION, (card, _) =>
        {
            GetStory().AddCardUpgrade(card.GetId());
            return Task.CompletedTask;
        });
    }

    // A fallen ally or rival has left its area.
    public AllyRivalCard? GetRivalInPlay(AllyRivalCard.CardRef rival) =>
        (AllyRivalCard?)GetFighter().GetCardsInThreatArea().Find(card => Is(card, rival));

    public bool CheckRivalInPlay(AllyRivalCard.CardRef rival) => GetRivalInPlay(rival) != null;

    /// <summary>
    /// Is compares only the character, so the area searched is what tells an ally from a rival.
    /// </summary>
    public AllyRivalCard? GetAllyInPlay(AllyRivalCard.CardRef ally) =>
        (AllyRivalCard?)GetFighter().GetCardsInPlayArea().Find(card => Is(card, ally));

    public bool CheckAllyInPlay(AllyRivalCard.CardRef ally) => GetAllyInPlay(ally) != null;

    public CardModel? GetPerkInPlay() => GetFighter().GetCardsInPlayArea().Find(card => card.GetCardType() == CardType.Perk);

    public bool CheckPerkInPlay() => GetPerkInPlay() != null;

    public CardModel? GetPenaltyInPlay() => GetFighter().GetCardsInThreatArea().Find(card => card.GetCardType() == CardType.Penalty);

    public bool CheckPenaltyInPlay() => GetPenaltyInPlay() != null;

    public RuleIcon GetProgressRuleIcon(AllyRivalCard.CardRef character, string action, bool isRed, bool isAlly)
    {
        // Outside a game there is no fighter's area to search, so the card stays null and the bar
        // falls back to its default counts.
        var card = !_gameManager.IsGameInProgress() ? null : isAlly ? GetAllyInPlay(character) : GetRivalInPlay(character);
        return GetProgressRuleIcon(card?.GetCharacter(), action, isRed);
    }

    /// <summary>A bar of the figure's wounds: empty outside a game, full once the figure is gone.</summary>
    public RuleIcon GetProgressRuleIcon(CharacterModel? character, string action, bool isRed) =>
        new(isRed ? ProgressRed : ProgressGreen, action,
            LiveCount(() => character?.GetWounds() ?? 1, 0), LiveCount(() => character?.GetMaxHealth() ?? 1, 1));

    /// <summary>One of the spaces where the stage puts its crates, with one on it or not.</summary>
    public bool IsCrateSpace(Hex? hex) => hex != null && Stage.GetLootSpawnLocations().Contains(hex.GetIndex());

    /// <summary>The hero draws so many cards, and the player sees them.</summary>
    protected Task DrawAndShow(int count) => DrawAndShow(GetFighter(), count);

    /// <summary>One more power on the card; from the goal on, the player is told so.</summary>
    protected async Task Progress(int goal, string news)
    {
        // The power is raised before the comparison: with a goal of 3, the step from 2 to 3
        // already brings the news.
        await SetPower(_power + 1);
        if (_power >= goal)
            await Tell(news);
    }

    /// <summary>
    /// Both branches of a step share its value. A number outside the five names would throw, as
    /// there is no default case.
    /// </summary>
    private int ByStep(int first, int second, int third) => Part switch
    {
        CardRef.Part1 => first,
        CardRef.Part2A or CardRef.Part2B => second,
        CardRef.Part3A or CardRef.Part3B => third,
    };
}
