namespace Ostrovane.Model;

/// <summary>An enemy faction and its boss, played as one figure.</summary>
internal sealed partial class EnemyModel : CharacterModel
{
    // Ah Long has the same health against any number of fighters.
    private const int AhLongHealth = 15;

    private readonly BossId _bossId;

    public EnemyModel(GameManager gameManager, EnemyId id)
        : this(gameManager, id, (BossId)DEFAULT_BOSS)
    {
    }

    public EnemyModel(GameManager gameManager, EnemyId id, BossId boss)
        : base(gameManager, (int)id, FULL_DECK_SIZE)
    {
        _bossId = (int)boss == DEFAULT_BOSS ? Host.Current.Random.Pick(Bosses[_id]) : boss;
        _maxHealth = GetStartingMaxHealth();
        Activations = new(gameManager, _cardsInPlayArea, ActivationOrder.NONE);
        DrawMainCard();
    }

    public EnemyModel(GameManager gameManager, GameSaveData.CharacterSaveData saveData)
        : base(gameManager, saveData)
    {
        _deck = new CardDeckModel(this, 0);
        _bossId = saveData._enemyBoss == DEFAULT_BOSS ? Bosses[_id][0] : (BossId)saveData._enemyBoss;
        Activations = new(gameManager, _cardsInPlayArea, saveData._enemyNextActivation);
    }

    protected override ActivationOrder Activations { get; }

    public override int GetStartingDeckSize() => FULL_DECK_SIZE;

    public override CardClass GetCardClass() => BossCards[(int)_bossId];

    /// <summary>On the board from the reveal of the boss card to the end of the game.</summary>
    public override BoardToken GetToken() => _token!;

    public override CardDeckModel GetDeck() => _deck!;

    public override string GetResourceName() => ((EnemyId)_id).ToString();

    public override string GetDisplayName() => DisplayNames[_id];

    public BossId GetBossId() => _bossId;

    public string GetBossDisplayName() => BossDisplayNames[(int)_bossId];

    /// <summary>Any card but a minion, only to be looked at.</summary>
    public CardModel GetRandomCardForArt() => CreateCard(Host.Current.Decoration.Range(14, FULL_DECK_SIZE + 1), true, false);

    /// <summary>The boss's health against the fighters of the game, or against one while there is no game.</summary>
    public int GetStartingMaxHealth() => _bossId == BossId.AhLong
        ? AhLongHealth
        : HealthPerFighter[(int)_bossId] * (_gameManager.IsGameStarted() ? _gameManager.GetFighters().Count : 1);

    /// <summary>The game is won with the boss's last wound.</summary>
    public override async Task AddWounds(int wounds)
    {
        if (GetHealth() <= 0)
            return;

        await base.AddWounds(wounds);
        if (GetHealth() > 0)
            return;

        var boss = GetMainCard();
        boss.Log("Defeated");
        _gameManager.GetSoundManager().PlaySound(boss.GetDeathSound());
        _gameManager.ShowGameOver(true, $"{boss.GetDisplayName()} has been defeated.");
    }

    public void InitTurn() => Activations.Start();

    /// <summary>Whether it is this card's turn to activate.</summary>
    public override bool CanActivate(CardModel card) => !_gameManager.IsPaused() && IsTurn(_gameManager) && Activations.IsDue(card);

    public int GetNextActivation() => Activations.Next;

    /// <summary>Moves on to the next card that can activate; after the last one the enemy turn ends.</summary>
    public void CompleteActivation(GameManager gameManager, CardModel? card)
    {
        if (IsTurn(gameManager) && Activations.Complete(card))
            gameManager.CompleteEnemyTurn();
    }

    /// <summary>Takes a card out of play in the middle of its activation, which then counts as complete.</summary>
    public void RemoveCardFromPlayDuringActivation(CardModel card)
    {
        CompleteActivation(_gameManager, card);
        card.SetCurrentArea(null, null);
    }

    private static bool IsTurn(GameManager gameManager) => gameManager.GetTurn(true) == GameManager.Turn.Enemy;

    public override GameSaveData.CharacterSaveData GetSaveData()
    {
        var saveData = base.GetSaveData();
        saveData._characterType = GameSaveData.CharacterType.Enemy;
        saveData._enemyNextActivation = Activations.Next;
        saveData._enemyBoss = (int)_bossId;
        return saveData;
    }

    public override void CompleteRestore(GameSaveData.CharacterSaveData saveData, Dictionary<string, CardModel> cards)
    {
        base.CompleteRestore(saveData, cards);
        RestoreDeck(saveData, cards);
        if (GetSavedLocation(saveData) is { } location)
            _gameManager.GetBoardManager().SpawnBoss(this, location, false);
    }
}
