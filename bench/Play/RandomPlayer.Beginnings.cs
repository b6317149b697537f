namespace Ostrovane.Bench;

// His ways from the title to a table. What must have been played before is put into his files.
partial class RandomPlayer
{
    /// <summary>The first copy of each kind of card in a fighter's deck.</summary>
    private static readonly int[] Upgrades = [1, 4, 7, 10, 13, 16, 19, 22];

    private static StoriesManager Stories => StoriesManager.GetInstance();

    private void Begin()
    {
        if (_outing is StoryPart next)
            PrepareStory(next);
        if (IsChosen(oneIn: 3))
            LeaveAnotherGame();

        switch (_outing)
        {
            case Matchup matchup:
                ChooseArcade(matchup);
                break;
            case Sandbox sandbox:
                AchievementsModel.GetInstance().SetSandboxUnlocked(true);
                ChooseArcade(sandbox.Matchup);
                break;
            case QuickStart:
                Press("QUICK START");
                TryPress("ABANDON");
                break;
            case StoryPart part:
                ChooseStory(part);
                break;
            case ChallengePart part:
                ChooseChallenge(part);
                break;
        }

        if (!_game.IsGameStarted())
            _faults.Add("No game has begun.");
        else if (_outing is not ChallengePart)
            Prepare();
    }

    /// <summary>Nothing of a game that was left at some moment may be found in the next.</summary>
    private void LeaveAnotherGame()
    {
        var matchup = Matchup.Pick(_seed + 1);
        _steps.Add($"first {matchup}");
        ChooseArcade(matchup);
        for (var presses = _chance.Range(0, 150); _game.IsGameStarted(); presses--)
        {
            // The game may end by itself while he is about to leave it.
            if (presses <= 0 && (TryLeave() || !_game.IsGameStarted()))
                break;
            PressAnything();
        }

        // The menu that he opened last may be the title's.
        TryPress("DONE");
    }

    /// <summary>False while the menu cannot be opened.</summary>
    private bool TryLeave() => (IsMenuOpen || TryPress(Pressable.Menu)) && TryPress("EXIT GAME");

    private void Prepare()
    {
        MakeEasy();

        // An upgrade is one card of a deck, which a short game would seldom bring.
        foreach (var fighter in _game.GetFighters().Where(_ => _outing is StoryPart && _seed % 2 == 0))
            Stories.GetHeroStory(fighter.GetId())!.GetUpgradeIds().ForEach(fighter.GetDeck().MoveCardToTop);
    }

    /// <summary>Nobody wins at random. Every second game is so easy that it lasts long, or is won.</summary>
    private void MakeEasy()
    {
        if (_seed % 2 == 0)
            _game.GetFighters().ForEach(fighter => fighter.SetMaxHealth(5 * fighter.GetMaxHealth()));
        if (_seed % 4 == 0)
            _game.GetEnemy().SetMaxHealth(5);
    }

    private void ContinueSavedGame()
    {
        if (_outing is StoryPart)
        {
            // Whichever story he chooses, he is asked about the one in progress.
            Press("STORY MODE");
            Choose(FighterModel.DisplayNames[0]);
        }
        else
        {
            Press("ARCADE");
        }
        Press("CONTINUE");
    }

    /// <summary>Picks these tiles of a step, and goes on.</summary>
    private void Choose(params IEnumerable<string> tiles)
    {
        Pick(tiles);
        Press("CONTINUE");
    }

    private void Pick(IEnumerable<string> tiles)
    {
        foreach (var tile in tiles)
        {
            Press(tile);

            // The box about this one may cover the next.
            _host.Scene.Root.InChildren<MoreInfoBox>()?.HideInfo();
            Advance(0.5f);
        }
    }

    private void ChooseArcade(Matchup matchup)
    {
        var fighters = Array.ConvertAll(matchup.Fighters, fighter => FighterModel.DisplayNames[(int)fighter]);
        Press("ARCADE");
        TryPress("ABANDON");
        Pick(fighters);
        if (_seed % 3 == 0)
        {
            var others = Shuffled(AllyRivalCard.DisplayNames.Except(fighters));
            Press("ALLIES & RIVALS");
            Choose(others.Take(fighters.Length));
            Pick(others.TakeLast(fighters.Length));
        }
        Press("CONTINUE");
        Choose(EnemyModel.DisplayNames[(int)matchup.Enemy]);
        Choose(StageModel.DisplayNames[(int)matchup.Stage]);
    }

    private void ChooseChallenge(ChallengePart part)
    {
        ChallengesManager.GetInstance().GetAllCompletedParts()[(int)part.Challenge] = part.Number - 1;
        Press("CHALLENGES");
        Choose(part.Title);
    }

    private List<int> GetHeroes(StoryPart part) => part.IsTeam ? [.. Matchup.Pick(_seed).Fighters.Select(fighter => (int)fighter)] : [];

    private void PrepareStory(StoryPart part)
    {
        var heroes = GetHeroes(part);
        foreach (var hero in heroes)
            Pass(Stories.StartNewHeroStory(hero), [IsChosen(oneIn: 2), IsChosen(oneIn: 2), IsChosen(oneIn: 2)]);
        for (var before = 0; part.IsTeam && before < part.Story; before++)
            Pass(Stories.StartNewTeamStory(before, heroes), [true, true, true, true, true]);
        if (part.Results.Length > 0)
            Pass(part.IsTeam ? Stories.StartNewTeamStory(part.Story, heroes) : Stories.StartNewHeroStory(part.Story), part.Results);
        Stories.Persist();
        Quit();
    }

    private void ChooseStory(StoryPart part)
    {
        if (part.Results.Length > 0)
            ContinueSavedGame();
        else
            ChooseNewStory(part, GetHeroes(part));
        if (_game.GetStory() is not { } story || (story is TeamStoryModel, story.GetId(), story.GetCurrentPartId()) != (part.IsTeam, part.Story, part.Part))
            _faults.Add("That part has not begun.");
    }

    private void ChooseNewStory(StoryPart part, List<int> heroes)
    {
        Press("STORY MODE");
        if (part.IsTeam)
        {
            Press("TEAM STORIES");
            Choose(TeamStoryModel.DisplayNames[part.Story]);
        }
        Choose((part.IsTeam ? heroes : [part.Story]).Select(hero => FighterModel.DisplayNames[hero]));
    }

    /// <summary>Moves the story on as if its next parts had ended so, with what they bring.</summary>
    private void Pass(StoryModel story, bool[] results)
    {
        // After a game's end nothing is asked: he takes the upgrades by chance.
        _game.InitFighters([], story);
        _game.SkipTo(GameManager.Turn.GameOver);
        foreach (var isWon in results)
        {
            if (story is HeroStoryModel hero)
            {
                hero.GetCurrentPart()!.UpgradeStoryPool(isWon).Forget();
                hero.GetUpgradeIds().AddRange(Shuffled(Upgrades.Except(hero.GetUpgradeIds())).Take(2));
            }
            story.GoToNextPart(isWon).Forget();
        }
    }

    private T[] Shuffled<T>(IEnumerable<T> items)
    {
        var shuffled = items.ToArray();
        _chance.Shuffle(shuffled);
        return shuffled;
    }
}
