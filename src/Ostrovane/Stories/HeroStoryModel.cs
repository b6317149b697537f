namespace Ostrovane.Stories;

/// <summary>The story of one fighter, played in three parts. It has the fighter's id.</summary>
internal sealed class HeroStoryModel : StoryModel
{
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

    /// <summary>Null where a story is not built yet.</summary>
    public static readonly PartClass?[] HeroStoryCards = new PartClass?[DisplayNames.Length];

    internal bool _isPerk;
    internal bool _isPenalty;

    // The fighter's cards ask this very list whether they are upgraded.
    private readonly List<int> _upgrades = [];

    public HeroStoryModel(GameManager gameManager, int id)
        : base(gameManager, id)
    {
    }

    public HeroStoryModel(GameManager gameManager, StoriesSaveData.HeroStorySaveData saveData)
        : base(gameManager, saveData)
    {
        _isPerk = saveData._isPerk;
        _isPenalty = saveData._isPenalty;
        _upgrades = [.. saveData._upgrades];
    }

    public static bool IsBuilt(StoryId id) => HeroStoryCards[(int)id] != null;

    public override string GetRefName() => ((StoryId)_id).ToString();

    public override string GetDisplayName() => DisplayNames[_id];

    public override string GetSpriteResourcePath() => $"Sprites/Characters/{(FighterModel.FighterId)_id}";

    public override StoryCard? CreateCard(int id) => HeroStoryCards[_id]?.CreateNew(_gameManager, id, this);

    public override StoryCard? CreateCard(GameSaveData.CardSaveData saveData) => HeroStoryCards[_id]?.Restore(_gameManager, saveData);

    public override List<FighterModel> InitFighters() => [new FighterModel(_gameManager, (FighterModel.FighterId)_id, _upgrades)];

    public override List<int> GetAllies() => [GetCurrentPart()?.GetAlly() is { } ally && ally != AllyRivalModel.NONE ? ally : _ally];

    public override List<int> GetRivals() => [GetCurrentPart()?.GetRival() is { } rival && rival != AllyRivalModel.NONE ? rival : _rival];

    public bool IsPerkInStoryPool() => _isPerk;

    public void SetPerkInStoryPool(bool isPerk) => _isPerk = isPerk;

    public bool IsPenaltyInStoryPool() => _isPenalty;

    public void SetPenaltyInStoryPool(bool isPenalty) => _isPenalty = isPenalty;

    public List<int> GetUpgradeIds() => _upgrades;

    public bool IsCardUpgraded(int id) => _upgrades.Contains(id);

    public void AddCardUpgrade(int id) => _upgrades.Add(id);

    /// <summary>Lets the player take what the part has earned. Prompts open only while the game does not count as over.</summary>
    public async Task UpgradeStoryPool(bool success)
    {
        _gameManager.StartStoryUpgrades();
        try
        {
            await GetCurrentPart()!.UpgradeStoryPool(success);
        }
        finally
        {
            _gameManager.CompleteStoryUpgrades();
        }
    }

    public override async Task DoSetup()
    {
        await base.DoSetup();
        if (_isPerk)
            (await PutInPlay(FighterCard.PERK_ID)).SetExhausted(true, false);
        if (_isPenalty)
            await PutInPlay(FighterCard.PENALTY_ID);
    }

    public StoriesSaveData.HeroStorySaveData GetSaveData() =>
        Save(new StoriesSaveData.HeroStorySaveData { _isPerk = _isPerk, _isPenalty = _isPenalty, _upgrades = [.. _upgrades] });

    private async Task<CardModel> PutInPlay(int cardId)
    {
        var card = _gameManager.GetFighter((FighterModel.FighterId)_id)!.CreateCard(cardId, true, true);
        card.CardDrawn();
        await _gameManager.RevealCardNoFlip(card, true, true);
        return card;
    }
}
