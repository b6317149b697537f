namespace Ostrovane.Game;

// Rebuilds a game from its record: first every figure and card from its plain values, then their links by guid.
partial class GameManager
{
    /// <summary>Goes on with the saved game. One that cannot be loaded leaves the player on the title screen, and its file as it is.</summary>
    /// <returns>Whether the game runs.</returns>
    public bool ContinueSavedGame(bool isStory) => TryRestore(() =>
    {
        var gameState = GameSaveData.Load(isStory) ?? throw new FileNotFoundException("There is no saved game.");
        SavedGameCheck.Run(this, gameState, isStory);
        StartGame(gameState);
    });

    /// <summary>Starts a prepared or saved game. A record that cannot be restored leaves no game running and fails.</summary>
    public void StartGame(GameSaveData gameState)
    {
        Logger.Clear();
        RestoreGameState(gameState);
        _gameStateSnapshots = [gameState];
        GetSoundManager().PlaySound(SoundManager.Announcement.Fight);
    }

    /// <summary>Starts from the position under this resource path. If that cannot be loaded, the player is not left at an empty table.</summary>
    /// <returns>Whether that game runs.</returns>
    public bool StartPreparedGame(string path) => TryStart(() =>
        StartGame(SaveFile.FromJson<GameSaveData>(Resources.Text(path) ?? throw new FileNotFoundException($"There is no {path}."))));

    private bool TryRestore(Action restore)
    {
        var isRunning = TryStart(restore);
        if (!isRunning)
            _titleScreen.Tell("This saved game cannot be loaded. Its file has been kept.").Forget();
        return isRunning;
    }

    /// <summary>A start that fails leads back to the title screen.</summary>
    private bool TryStart(Action start)
    {
        try
        {
            start();
            return true;
        }
        catch (Exception exception)
        {
            Host.Current.DebugLog(exception.ToString());
            if (!_isCleared)
                ClearGame();
            _titleScreen.ShowTitleScreen();
            return false;
        }
    }

    public void RestoreGameState(GameSaveData gameState)
    {
        if (!_isCleared)
            ClearGame();
        BeginSession();
        try
        {
            Restore(gameState);
        }
        catch
        {
            // Half a game must neither be played nor replace the saved one.
            ClearGame();
            _gameStateSnapshots = [];
            throw;
        }
    }

    private void Restore(GameSaveData gameState)
    {
        GetLog().StartSetup("Game State Restored", false);
        _gameType = gameState._gameType;
        _round = gameState._round;
        _turn = Turn.Setup;
        _story = gameState._isStory ? StoriesManager.GetInstance().GetStoryInProgress() : null;

        var characters = new Dictionary<string, CharacterModel>();
        foreach (var record in gameState._characters)
            if (CreateCharacter(record) is { } character)
                characters.Add(record._guid, character);

        var cards = new Dictionary<string, CardModel>();
        foreach (var record in gameState._cards)
            cards.Add(record._guid, CreateCard(record, characters));

        _fighters = [.. gameState._fighterGuids.Select(guid => (FighterModel)characters[guid])];
        _hiddenCharacters = [.. gameState._hiddenGuids.Select(guid => characters[guid])];
        _registeredCards = [.. gameState._registeredCardGuids.Select(guid => cards[guid])];
        _allies = [.. gameState._allyCardGuids.Select(FindSlot)];
        _rivals = [.. gameState._rivalCardGuids.Select(FindSlot)];
        _enemy = (EnemyModel)characters[gameState._enemyGuid!];
        _stage = (StageModel)characters[gameState._stageGuid!];

        _boardManager.DoSetup(this);
        _lootDeck = new CardDeckModel(0).CompleteRestore(gameState._lootDeck, cards);
        var figures = gameState._characters.FindAll(record => characters.ContainsKey(record._guid));
        foreach (var record in figures)
            characters[record._guid].RestoreMainCard(record, cards);
        foreach (var record in gameState._cards)
            cards[record._guid].CompleteRestore(record, characters, cards);
        foreach (var record in figures)
        {
            characters[record._guid].CompleteRestore(record, cards);
            characters[record._guid].GetToken()?.UpdateAttachedMiniTokens();
        }

        // The crates come last: a fighter who stands on one would pick it up.
        foreach (var location in gameState._lootLocationIndexes)
            _boardManager.SpawnLoot(new CubeIndex(location), false);
        _boardManager.GetObjectiveTokens().ForEach(token => token.UpdateCoveredMiniTokens());

        MarkSpaces(gameState._blockedLocationIndexes, Hex.SpecialType.BlockedSpace);
        MarkSpaces(gameState._dynamicLocationIndexes ?? [], Hex.SpecialType.Dynamic);
        MarkSpaces(gameState._stageLocationIndexes, Hex.SpecialType.Stage);

        InitMainCards();
        _turn = (Turn)gameState._turn;
        _displayedFighterIndex = gameState._displayedFighterIndex;
        _navContainer.Init(this);
        _boardContainer.SetBoardZoomDefault();
        DisplayFighter(_displayedFighterIndex);
        _isRestored = true;

        AllyRivalCard? FindSlot(string? guid) => string.IsNullOrEmpty(guid) ? null : (AllyRivalCard)cards[guid];
    }

    private CharacterModel? CreateCharacter(GameSaveData.CharacterSaveData record) => record._characterType switch
    {
        GameSaveData.CharacterType.Fighter => new FighterModel(this, record),
        GameSaveData.CharacterType.Enemy => new EnemyModel(this, record),
        GameSaveData.CharacterType.Stage => new StageModel(this, record),
        GameSaveData.CharacterType.AllyRival => new AllyRivalModel(this, record),
        GameSaveData.CharacterType.Minion => new MinionModel(this, record),
        GameSaveData.CharacterType.ObjectiveCharacter => new SpecialModel(this, record),
        GameSaveData.CharacterType.StoryCharacter => new StoryCharacterModel(this, record),
        _ => null,
    };

    private CardModel CreateCard(GameSaveData.CardSaveData record, Dictionary<string, CharacterModel> characters)
    {
        if (!string.IsNullOrEmpty(record._sourceCharacterGuid))
            return characters[record._sourceCharacterGuid].CreateCard(record);

        if (record._isStory)
        {
            var story = _story ?? throw new InvalidDataException("The story of the saved game is no longer in progress.");
            var part = story.CreateCard(record);
            story.SetCurrentPart(part);
            return part;
        }

        if (!string.IsNullOrEmpty(record._allyRivalGuid))
            return new AllyRivalCard(this, record);

        return record._isChallenge ? GetChallengesManager().CreateCard(record) : new LootCard(this, record);
    }

    private void MarkSpaces(List<string> locations, Hex.SpecialType type)
    {
        foreach (var location in locations)
            _boardManager.GetHex(new CubeIndex(location))?.SetSpecialType(type);
    }
}
