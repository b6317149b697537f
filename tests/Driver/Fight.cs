namespace Ostrovane.Tests;

/// <summary>
/// The game of a deck's test. It has had its real set-up; then the hands are back in the decks, the decks lie in the order
/// of their tables, and the first fighter is about to act. The test arranges the rest with the verbs of a situation, names the
/// dice and plays, with an answer for every prompt.
/// </summary>
internal sealed partial class Fight : Situation, IDisposable
{
    private readonly string _folder;
    private readonly LoadedDice _dice = new();

    private Fight(string folder, TestGame screen)
        : base(screen.Game)
    {
        _folder = folder;
        Screen = screen;
        Prepare();
    }

    /// <summary>The program around the game, for pictures and single taps.</summary>
    public TestGame Screen { get; private set; }

    public override GameManager Game => Screen.Game;

    public string Log => Game.GetLog().GetLogs(isChronological: true);

    /// <summary>Null while the game runs.</summary>
    public (bool IsVictory, string Reason)? Result => Game.GetResult();

    public static Fight Arcade(params FighterModel.FighterId[] fighters) => Arcade(EnemyModel.BossId.Juan, fighters);

    public static Fight Arcade(EnemyModel.BossId boss, params FighterModel.FighterId[] fighters) =>
        Arcade(boss, StageModel.StageId.RozoRazidovar, fighters);

    public static Fight Arcade(EnemyModel.BossId boss, StageModel.StageId stage, params FighterModel.FighterId[] fighters) =>
        Arcade(new Lineup { Boss = boss, Stage = stage, Fighters = fighters.Length > 0 ? fighters : [FighterModel.FighterId.Kyoryu] });

    public static Fight Arcade(Lineup lineup) => Start(lineup, game =>
    {
        game.StartGame(
            [.. lineup.Fighters.Select(id => (int)id)], Slots(lineup.Allies), Slots(lineup.Rivals),
            (int)EnemyModel.GetEnemyId(lineup.Boss), (int)lineup.Stage, null, "Arcade Game", lineup.Boss);

        List<int> Slots(AllyRivalCard.CardRef?[] kinds) =>
            [.. lineup.Fighters.Select((_, index) => (int?)kinds.ElementAtOrDefault(index) ?? AllyRivalModel.NONE)];
    });

    /// <param name="part">The id of the part's card.</param>
    /// <param name="carried">Gives the story what earlier parts would have: perk, penalty, upgrades, ally, rival.</param>
    public static Fight HeroStory(HeroStoryModel.StoryId id, int part, Action<HeroStoryModel>? carried = null, Lineup? lineup = null) =>
        Story(part, lineup ?? new Lineup(), "Hero Story", stories =>
        {
            var story = stories.StartNewHeroStory((int)id);
            carried?.Invoke(story);
            return story;
        });

    /// <summary>The fighters of the line-up have completed their hero stories, and carry nothing over from them.</summary>
    public static Fight TeamStory(TeamStoryModel.StoryId id, int part, Action<TeamStoryModel>? carried = null, Lineup? lineup = null) =>
        Story(part, lineup ??= new Lineup(), "Team Story", stories =>
        {
            List<int> heroes = [.. lineup.Fighters.Select(fighter => (int)fighter)];
            heroes.ForEach(hero => stories.StartNewHeroStory(hero).SetComplete(true));
            var story = stories.StartNewTeamStory((int)id, heroes);
            carried?.Invoke(story);
            return story;
        });

    /// <summary>A game that the test starts in its own way, a challenge for one. It stays as it is.</summary>
    public static Fight Of(Action<GameManager> start, int seed = 1)
    {
        var folder = Directory.CreateTempSubdirectory("ostrovane").FullName;
        var fight = new Fight(folder, new TestGame(folder, seed));
        start(fight.Game);
        return fight;
    }

    /// <summary>Column and row of the space on which the figure stands; null off the board.</summary>
    public (int X, int Y)? At(CharacterModel figure) => At(figure.GetToken());

    public (int X, int Y)? At(BoardToken? token) => token?.GetHex()?.GetIndex() is { } index ? (index.x, index.y) : null;

    /// <summary>The card of the objective of this colour that is on the board, whatever its type.</summary>
    public StageCard ObjectiveOnBoard(CardModel.CardColor color) =>
        Board.GetObjectiveTokens().Select(token => token.GetObjectiveCard()!).Single(card => card.GetColor() == color);

    /// <summary>Takes back the last thing that was played. Every card and figure is a new object after that.</summary>
    public void Undo()
    {
        Screen.Note("undo");
        Game.UndoLastTurn();
        Drive(Task.CompletedTask, []);
    }

    /// <summary>Quits, starts the program again and continues the saved game, which must be the same. Every card and figure is new.</summary>
    public void SaveAndContinue()
    {
        Game.CaptureGameState();
        var (before, isStory) = (Game.GetGameSnapshots()[^1].ToString(), Game.GetStory() != null);
        Screen = Screen.StartAgain();
        Prepare();
        if (!Game.ContinueSavedGame(isStory))
            throw Screen.Failure("The saved game cannot be loaded.");
        Drive(Task.CompletedTask, []);
        Assert.Equal(before, new GameSaveData(Game).ToString());
    }

    /// <summary>Quits and starts the program again, which then shows its title.</summary>
    public void StartAgain()
    {
        Screen = Screen.StartAgain();
        Prepare();
        Game.GetTitleScreen().Object.Active = true;
    }

    /// <summary>Plays the set-up of a game that the test has started, with fair dice. The table stays as the set-up leaves it.</summary>
    /// <param name="otherwise">Answers what the answers do not; by default with DONE or the first offer.</param>
    public void PlaySetUp(Func<Prompt, bool>? otherwise = null, params Answer[] answers)
    {
        _dice.IsFair = true;
        Drive(FirstRound(), answers, otherwise ?? (prompt => prompt.GiveDefault()));
        _dice.IsFair = false;

        // A story may leave its card open to be read.
        async Task FirstRound()
        {
            await Time.Until(() => Game.GetTurn() != GameManager.Turn.Setup);
            Game.ClearPopups();
        }
    }

    public void Picture(string path)
    {
        Refresh();
        Screen.Advance(0.5f).Picture(path);
    }

    public void Dispose()
    {
        Screen.Dispose();
        Directory.Delete(_folder, true);
    }

    private static Fight Story(int part, Lineup lineup, string gameType, Func<StoriesManager, StoryModel> begin) => Start(lineup, game =>
    {
        var story = begin(StoriesManager.GetInstance());
        story.SetCurrentPart(part);
        var (enemy, stage) = (story.GetEnemy(), story.GetStage());
        EnemyModel.BossId? boss = story.GetBoss() != EnemyModel.DEFAULT_BOSS ? (EnemyModel.BossId)story.GetBoss()
            : enemy < 0 || enemy == (int)EnemyModel.GetEnemyId(lineup.Boss) ? lineup.Boss
            : null;
        game.StartGame(
            [], story.GetAllies(), story.GetRivals(), boss == null ? enemy : (int)EnemyModel.GetEnemyId(boss.Value),
            stage < 0 ? (int)lineup.Stage : stage, story, gameType, boss);
    });

    private static Fight Start(Lineup lineup, Action<GameManager> start)
    {
        var fight = Of(start, lineup.Seed);
        try
        {
            fight.SetUp(lineup.Answers);
            return fight;
        }
        catch
        {
            fight.Dispose();
            throw;
        }
    }

    private void SetUp(Answer[] answers)
    {
        PlaySetUp(answers: answers);
        PutBack(Fighters.SelectMany(fighter => fighter.GetCardsInHand())).SortDecks().Turn(Fighter);
    }

    /// <summary>One tap picks a card, and a drawn one needs none.</summary>
    private void Prepare()
    {
        Screen.Host.Singleton<DiceCup>(() => _dice);
        Game.GetTitleScreen().Object.Active = false;
        var settings = SettingsModel.GetInstance();
        settings._isSpeedChooseCardConfirm = settings._isSpeedCardDrawnClick = false;
    }

    /// <summary>Shows what the test has arranged.</summary>
    private void Refresh()
    {
        Board.GetTokens().ForEach(token => token.Reset());
        Game.ResetNav(true);
    }
}
