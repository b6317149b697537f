/*
 * Keeps what a fighter carries from part to part of a hero story: perk, penalty, card upgrades,
 * and an ally and a rival held by the base class. The story's id indexes the names and the card
 * factories and also serves as the fighter's id. At set-up the pool's perk and penalty enter play.
 * After a part, UpgradeStoryPool takes a snapshot and lets the current card change the pool;
 * GoToNextPart then makes the changes final, while Clear without it rolls them back.
 */
namespace Ostrovane.Stories;

/// <summary>The story of one fighter, played in three parts. It has the fighter's id.</summary>
internal sealed class HeroStoryModel : StoryModel
{
    /// <summary>
    /// The position is the id, so this enum, DisplayNames and HeroStoryCards must be kept in step.
    /// Unspoken is 3, and index 3 holds "UNSPOKEN" and the factories of UnspokenStoryCard.
    /// </summary>
    public enum StoryId
    {
        PushingTheLimits, NoTrustFund, KiddingAround, Unspoken, Comeback, OffDuty, LittleSister, HeadOfTheDragon, FamilyBusiness,
        DarkMatters, Dismount, DyingLight, FathersDay, CriminalBackground, AnEmptyShell, EnMemoria, Wanted, MaxPlaceholder,
    }

    public static readonly string[] DisplayNames =
    [
        "PUSHING THE LIMITS", "NO TRUST FUND", "KIDDING AROUND", "UNSPOKEN", "COMEBACK", "OFF DUTY", "LITTLE SISTER",
        "HEAD OF THE DRAGON", "FAMILY BUSINESS", "DARK MATTERS", "DISMOUNT", "DYING LIGHT", "FATHER'S DAY", "CRIMINAL BACKGROUND",
        "AN EMPTY SHELL", "EN MEMORIA", "WANTED", "TBD",
    ];

    /// <summary>
    /// Each entry pairs a factory for a new card with one that restores a saved card. CreateCard
    /// picks the entry by the story's id.
    /// </summary>
    public static readonly PartClass<HeroStoryModel>[] HeroStoryCards =
    [
        new((game, id, story) => new PushingTheLimitsStoryCard(game, id, story), (game, saved) => new PushingTheLimitsStoryCard(game, saved)),
        new((game, id, story) => new NoTrustFundStoryCard(game, id, story), (game, saved) => new NoTrustFundStoryCard(game, saved)),
        new((game, id, story) => new KiddingAroundStoryCard(game, id, story), (game, saved) => new KiddingAroundStoryCard(game, saved)),
        new((game, id, story) => new UnspokenStoryCard(game, id, story), (game, saved) => new UnspokenStoryCard(game, saved)),
        new((game, id, story) => new ComebackStoryCard(game, id, story), (game, saved) => new ComebackStoryCard(game, saved)),
        new((game, id, story) => new OffDutyStoryCard(game, id, story), (game, saved) => new OffDutyStoryCard(game, saved)),
        new((game, id, story) => new LittleSisterStoryCard(game, id, story), (game, saved) => new LittleSisterStoryCard(game, saved)),
        new((game, id, story) => new HeadOfTheDragonStoryCard(game, id, story), (game, saved) => new HeadOfTheDragonStoryCard(game, saved)),
        new((game, id, story) => new FamilyBusinessStoryCard(game, id, story), (game, saved) => new FamilyBusinessStoryCard(game, saved)),
        new((game, id, story) => new DarkMattersStoryCard(game, id, story), (game, saved) => new DarkMattersStoryCard(game, saved)),
        new((game, id, story) => new DismountStoryCard(game, id, story), (game, saved) => new DismountStoryCard(game, saved)),
        new((game, id, story) => new DyingLightStoryCard(game, id, story), (game, saved) => new DyingLightStoryCard(game, saved)),
        new((game, id, story) => new FathersDayStoryCard(game, id, story), (game, saved) => new FathersDayStoryCard(game, saved)),
        new((game, id, story) => new CriminalBackgroundStoryCard(game, id, story), (game, saved) => new CriminalBackgroundStoryCard(game, saved)),
        new((game, id, story) => new AnEmptyShellStoryCard(game, id, story), (game, saved) => new AnEmptyShellStoryCard(game, saved)),
        new((game, id, story) => new EnMemoriaStoryCard(game, id, story), (game, saved) => new EnMemoriaStoryCard(game, saved)),
        new((game, id, story) => new WantedStoryCard(game, id, story), (game, saved) => new WantedStoryCard(game, saved)),
        new((game, id, story) => new HeroStoryCardTemplate(game, id, story), (game, saved) => new HeroStoryCardTemplate(game, saved)),
    ];

    /// <summary>
    /// Says whether the fighter has earned the perk, not whether its card is in play: a row can
    /// demand the perk for one part without setting this.
    /// </summary>
    private bool _isPerk;
    private bool _isPenalty;

    // The fighter's cards ask this very list whether they are upgraded.
    private readonly List<int> _upgrades = [];

    /// <summary>The pool with which the part was begun, while what it has earned is not yet recorded.</summary>
    private StoriesSaveData.HeroStorySaveData? _poolBeforePart;

    public HeroStoryModel(GameManager gameManager, int id)
        : base(gameManager, id)
    {
    }

    public HeroStoryModel(GameManager gameManager, StoriesSaveData.HeroStorySaveData saveData)
        : base(gameManager, saveData)
    {
        _isPerk = saveData._isPerk;
        _isPenalty = saveData._isPenalty;
        // Copied, so that later upgrades do not alter the save data that was read.
        _upgrades = [.. saveData._upgrades];
    }

    /// <summary>Only these fighters' decks hold a perk and a penalty, though the stories of Mack and Max hand both out, too.</summary>
    private bool HasStoryCards => (StoryId)_id is <= StoryId.OffDuty or StoryId.FathersDay or StoryId.CriminalBackground;

    public override string GetRefName() => ((StoryId)_id).ToString();

    public override string GetDisplayName() => DisplayNames[_id];

    public override string GetSpriteResourcePath() => $"Sprites/Characters/{(FighterModel.FighterId)_id}";

    public override StoryCard CreateCard(int id) => HeroStoryCards[_id].CreateNew(_gameManager, id, this);

    public override StoryCard CreateCard(GameSaveData.CardSaveData saveData) => HeroStoryCards[_id].Restore(_gameManager, saveData);

    /// <summary>
    /// Hands over the list itself, so an upgrade added later reaches the fighter without another
    /// call. Replacing the list after this point would cut that link.
    /// </summary>
    public override List<FighterModel> InitFighters() => [new FighterModel(_gameManager, (FighterModel.FighterId)_id, _upgrades)];

    /// <summary>
    /// The current part's ally goes before the one in the pool, which steps in when there is no
    /// current part or it names NONE. The list has one entry, which may itself be NONE.
    /// </summary>
    public override List<int> GetAllies() => [GetCurrentPart()?.GetAlly() is { } ally && ally != AllyRivalModel.NONE ? ally : _ally];

    public override List<int> GetRivals() => [GetCurrentPart()?.GetRival() is { } rival && rival != AllyRivalModel.NONE ? rival : _rival];

    public bool IsPerkInStoryPool() => _isPerk;

    public void SetPerkInStoryPool(bool isPerk) => _isPerk = isPerk;

    public bool IsPenaltyInStoryPool() => _isPenalty;

    public void SetPenaltyInStoryPool(bool isPenalty) => _isPenalty = isPenalty;

    public List<int> GetUpgradeIds() => _upgrades;

    public bool IsCardUpgraded(int id) => _upgrades.Contains(id);

    /// <summary>
    /// Does not look for duplicates; ChooseCardUpgrades offers only ids that are not in the list
    /// yet.
    /// </summary>
    public void AddCardUpgrade(int id) => _upgrades.Add(id);

    /// <summary>Lets the player take what the part has earned. Prompts open only while the game does not count as over.</summary>
    public async Task UpgradeStoryPool(bool success)
    {
        // Must come before the part touches the pool. A second call before the next part keeps the
        // first snapshot, so a rollback still reaches the state in which the part began.
        _poolBeforePart ??= GetSaveData();
        _gameManager.StartStoryUpgrades();
        try
        {
            // Needs a current part. The finally block closes the upgrade phase even if a choice
            // throws, so the game does not stay in it.
            await GetCurrentPart()!.UpgradeStoryPool(success);
        }
        finally
        {
            _gameManager.CompleteStoryUpgrades();
        }
    }

    public override Task GoToNextPart(bool success)
    {
        // Dropping the snapshot makes the earnings final: a later Clear finds nothing to roll
        // back.
        _poolBeforePart = null;
        return base.GoToNextPart(success);
    }

    /// <summary>A part's result and what it has earned count together or not at all.</summary>
    public override void Clear()
    {
        base.Clear();
        // Without a snapshot no earnings are pending, and the pool stays as it is.
        if (_poolBeforePart is not { } pool)
            return;

        (_ally, _rival, _isPerk, _isPenalty) = (pool._ally, pool._rival, pool._isPerk, pool._isPenalty);
        // Removes in place because the fighter shares this list. Taking out the additions is
        // enough, since upgrades are only ever added: from [1, 7, 13] with a snapshot of [1, 7],
        // only 13 goes.
        _upgrades.RemoveAll(id => !pool._upgrades.Contains(id));
        _poolBeforePart = null;
    }

    public override async Task DoSetup()
    {
        await base.DoSetup();
        // Covers only what the pool holds; a perk that just the row demands is added by the part's
        // card in its own DoSetup.
        if (_isPerk)
            await PutPerkInPlay();
        if (_isPenalty)
            await PutPenaltyInPlay();
    }

    /// <summary>
    /// The perk enters exhausted, unlike the penalty. For a fighter without story cards PutInPlay
    /// returns null, and nothing happens.
    /// </summary>
    public async Task PutPerkInPlay() => (await PutInPlay(FighterCard.PERK_ID))?.SetExhausted(true, false);

    public Task PutPenaltyInPlay() => PutInPlay(FighterCard.PENALTY_ID);

    /// <summary>The cards that the pool adds to the fighter's deck, only to be looked at.</summary>
    public IEnumerable<CardModel> PreviewPool(CharacterModel fighter)
    {
        // The cards are made one by one as the caller reads them, so a second pass makes new ones.
        // HasStoryCards keeps out ids that the fighter's deck does not hold.
        if (_isPerk && HasStoryCards)
            yield return fighter.CreateCard(FighterCard.PERK_ID, false, false);
        if (_isPenalty && HasStoryCards)
            yield return fighter.CreateCard(FighterCard.PENALTY_ID, false, false);
        if (_ally != AllyRivalModel.NONE)
            yield return new AllyRivalCard(_gameManager, _ally, true);
        if (_rival != AllyRivalModel.NONE)
            yield return new AllyRivalCard(_gameManager, _rival, false);
    }

    /// <summary>
    /// The list is copied because the result also serves as the snapshot for Clear: a shared list
    /// would take in the new upgrades, and none could be undone.
    /// </summary>
    public StoriesSaveData.HeroStorySaveData GetSaveData() =>
        Save(new StoriesSaveData.HeroStorySaveData { _isPerk = _isPerk, _isPenalty = _isPenalty, _upgrades = [.. _upgrades] });

    private async Task<CardModel?> PutInPlay(int cardId)
    {
        // The pool can hold a perk or penalty for a fighter without such cards; it then has no
        // effect at set-up.
        if (!HasStoryCards)
            return null;

        // The fighter must already be in the game, so this can run only after the fighters have
        // been created.
        var fighter = _gameManager.GetFighter((FighterModel.FighterId)_id)!;
        // The fighter is displayed before the card is drawn and revealed, the same order in which
        // AddRival brings in a rival.
        _gameManager.DisplayFighter(fighter);
        var card = fighter.CreateCard(cardId, true, true);
        card.CardDrawn();
        await _gameManager.RevealCardNoFlip(card, true, true);
        return card;
    }
}
