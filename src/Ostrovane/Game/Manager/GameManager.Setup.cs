namespace Ostrovane.Game;

partial class GameManager
{
    /// <summary>Starts the current part of a story.</summary>
    public void StartGame(StoryModel story)
    {
        if (story.IsComplete())
            throw new InvalidOperationException("Not able to start a game with a completed story.");

        var gameType = story is TeamStoryModel ? "Team Story" : "Hero Story";
        StartGame([], story.GetAllies(), story.GetRivals(), story.GetEnemy(), story.GetStage(), story, gameType);
    }

    /// <summary>Starts a new game. Its set-up goes on by itself while the player answers.</summary>
    /// <param name="boss">One of the faction's bosses, in place of the one that the story or chance would choose.</param>
    public void StartGame(
        List<int> fighterIds, List<int>? allyIds, List<int>? rivalIds, int enemyId, int stageId, StoryModel? story, string gameType,
        EnemyModel.BossId? boss = null)
        => SetUpGame(fighterIds, allyIds, rivalIds, enemyId, stageId, story, gameType, boss).Forget();

    /// <summary>The bare table of an arcade game in its first round, for a <see cref="Situation"/> to fill.</summary>
    public void LayTable(FighterModel.FighterId[] fighters, EnemyModel.BossId boss, StageModel.StageId stage)
    {
        BeginSession();
        _story = null;
        _registeredCards = [];
        _hiddenCharacters = [];
        _displayedFighterIndex = 0;
        InitFighters([.. fighters.Select(fighter => (int)fighter)], null);
        InitAlliesRivals([.. fighters.Select(_ => AllyRivalModel.NONE)], [.. fighters.Select(_ => AllyRivalModel.NONE)]);
        InitEnemy((int)EnemyModel.GetEnemyId(boss), null, boss);
        InitStage((int)stage, null);
        _lootDeck = new CardDeckModel(LOOT_DECK_SIZE);
        _gameType = ARCADE_GAME;
        SkipTo(Turn.Fighter, round: 1);
        _boardManager.DoSetup(this);
    }

    private async Task SetUpGame(
        List<int> fighterIds, List<int>? allyIds, List<int>? rivalIds, int enemyId, int stageId, StoryModel? story, string gameType,
        EnemyModel.BossId? boss)
    {
        if (!_isCleared)
            ClearGame();
        BeginSession();
        _gameType = gameType;
        GetLog().StartSetup("Start Setup", true);

        _round = 0;
        _turn = Turn.Setup;
        _story = story;
        _registeredCards = [];
        _hiddenCharacters = [];
        _displayedFighterIndex = 0;
        InitFighters(fighterIds, story);
        InitEnemy(enemyId, story, boss);
        InitAlliesRivals(allyIds, rivalIds);
        InitStage(stageId, story);
        _lootDeck = new CardDeckModel(LOOT_DECK_SIZE);

        _boardManager.DoSetup(this);
        _navContainer.Init(this);
        _boardContainer.SetBoardZoomDefault();
        GetSoundManager().PlaySound(SoundManager.Announcement.Fight);

        var session = Session;
        await Step(story != null ? ShowStoryIntro() : Time.Wait(1));
        DisplayEnemy();
        await Step(PreviewDecks());
        await Step(RevealCardNoFlip(_stage.GetMainCard(), true, true));
        await Step(RevealCardNoFlip(_enemy.GetMainCard(), true, true));

        for (var index = 0; index < _fighters.Count; index++)
        {
            DisplayFighter(index);
            await Step(RevealCardNoFlip(_fighters[index].GetMainCard(), true, false));
        }

        for (var index = 0; index < _fighters.Count; index++)
        {
            await Step(DrawSlot(_allies, index));
            await Step(DrawSlot(_rivals, index));
        }

        for (var index = 0; index < _fighters.Count; index++)
        {
            DisplayFighter(index);
            await Step(_fighters[index].DrawInitialHand(false));
            ResetNav(true);
            await Step(DiscardCards([.. _fighters[index].GetCardsInHand()], 0, 0, "Select any cards to discard from your starting hand."));
            await Step(_fighters[index].DrawInitialHand(true));
        }

        if (story?.GetCurrentPart() is { } part)
        {
            part.CardDrawn();
            await Step(part.GetRuleText(true) != "" ? RevealCardNoFlip(part, true, true) : part.CardRevealed(null));
        }

        InitMainCards();
        _round = 1;
        GetLog().StartNewRound("Start Round " + _round);
        _turn = Turn.Fighter;
        DisplayFighter(0);
        _isRestored = false;
        _gameStateSnapshots = [];
        CaptureGameState();

        // The player may leave the game, end it, or start another, during any step.
        async Task Step(Task step)
        {
            await step;
            session.Check();
            if (_turn == Turn.GameOver)
                throw new AbortedException();
        }
    }

    private async Task DrawSlot(List<AllyRivalCard?> slots, int index)
    {
        if (slots.ElementAtOrDefault(index) is not { } card)
            return;

        // Whoever is on display gains the card, and the player can look at others while one is placed.
        DisplayFighter(index);
        card.CardDrawn();
        await RevealCardNoFlip(card, true, false);
    }

    /// <summary>Lists the cards to which the events of the game are offered, in their order.</summary>
    public void InitMainCards()
    {
        _mainCards = [.. _fighters.Select(fighter => fighter.GetMainCard()), _enemy.GetMainCard(), _stage.GetMainCard()];
        if (_story?.GetCurrentPart() is { } part)
            _mainCards.Add(part);
    }

    /// <summary>From here on waits belong to the game that starts, and nothing of the last one takes part in it.</summary>
    private void BeginSession()
    {
        Session = new GameSession();
        Session.StepsChanged += _navContainer.ResetOffers;
        Session.StepsChanged += RefreshReadCards;
        Host.Current.Session = Session;
        _isCleared = false;
        _result = null;
        _mainCards = [];
        _cardResolutionStack = [];
        _lootDraws = [];
        _lootDrawsFromCrates = [];
    }
}
