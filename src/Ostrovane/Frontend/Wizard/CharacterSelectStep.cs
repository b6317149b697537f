/*
 * Runs one kind of choice on a grid of tiles, with _usage deciding what is locked, what the tiles
 * show and where the step leads. A public Select method stores the title screen, the usage and the
 * starting selection, then draws them. Each accepted click changes _selected and calls Reset,
 * which derives tiles, random button and the other buttons from it. NextStep and PreviousStep
 * switch off the buttons and call the title screen's method for the usage.
 */
using Ostrovane.Ui;

namespace Ostrovane.Frontend;

/// <summary>The step in which fighters, an enemy, a story, its heroes or a challenge are chosen.</summary>
internal sealed class CharacterSelectStep : SelectStep
{
    /// <summary>
    /// AllyRivalSelectStep also uses this enum: it returns AlliesRivals as its unlock type.
    /// </summary>
    public enum Usage { Fighters, Enemy, HeroStory, TeamStory, TeamHeroes, Stages, AlliesRivals, Challenges }

    /// <summary>In the order of the choice; chance may be in it several times.</summary>
    private List<int> _selected = [];
    private Usage _usage;

    /// <summary>
    /// Must be at least 1. A value above 1 also turns on the order numbers on the tiles and the
    /// counting of random picks.
    /// </summary>
    internal int _maxSelected = 1;
    internal TapeButton? _alliesRivalsButton;
    internal TapeButton? _teamStoriesButton;
    internal string _achievementsPopupPrefab = "Prefabs/Dialogs/AchievementsPopup";

    private static AchievementsModel Achievements => AchievementsModel.GetInstance();

    private static StoriesManager Stories => StoriesManager.GetInstance();

    /// <summary>Goes on with the title screen's own list, so that its picks are still there when the player comes back.</summary>
    public void SelectFighters(TitleScreen titleScreen, List<int>? fighterIds) => Select(titleScreen, Usage.Fighters, fighterIds ?? []);

    /// <summary>
    /// A stored Random opens with nothing chosen, so the player has to pick again before the step
    /// can go on.
    /// </summary>
    public void SelectEnemy(TitleScreen titleScreen, int enemyId) => Select(titleScreen, Usage.Enemy, enemyId == Random ? [] : [enemyId]);

    public void SelectHeroStory(TitleScreen titleScreen) => Select(titleScreen, Usage.HeroStory, []);

    public void SelectTeamStory(TitleScreen titleScreen, int storyId) =>
        Select(titleScreen, Usage.TeamStory, storyId == Random ? [] : [storyId]);

    public void SelectTeamHeroes(TitleScreen titleScreen) => Select(titleScreen, Usage.TeamHeroes, []);

    public void SelectChallenge(TitleScreen titleScreen) => Select(titleScreen, Usage.Challenges, []);

    public override void Start()
    {
        base.Start();
        // Not every layout of this step has these two buttons; where one is null, the assignment
        // is skipped.
        _alliesRivalsButton?.OnClick = () => Do(AlliesRivalsStep);
        _teamStoriesButton?.OnClick = () => Do(TeamStoriesStep);
        foreach (var tile in _tiles)
            tile.Stars.OnClick = AchievementsClicked;
    }

    /// <summary>Shows the selection and the player's progress.</summary>
    public void Reset()
    {
        foreach (var (id, tile) in _tiles.Index())
            ResetTile(tile, id);

        if (_selectRandom != null)
        {
            var count = _selected.Count(id => id == Random);
            _selectRandom.IsChosen = count > 0;
            _selectRandom.Count = count > 0 ? count.ToString() : "?";
        }
        _alliesRivalsButton?.Active = _selected.Count > 0;
        // Has no condition of its own, but must be set here because HideButtons turns it off.
        _teamStoriesButton?.Active = true;
        // The count is tested first, so _selected[0] is read only when it exists. A challenge that
        // is already complete can be chosen but not continued with.
        _frame.ContinueButton.Active = _selected.Count > 0
            && (_usage != Usage.Challenges || !ChallengesManager.GetInstance().IsComplete(_selected[0]));
    }

    /// <summary>Chooses an entry or gives it up. One too many pushes out the oldest.</summary>
    public void CharacterClicked(int index)
    {
        // A negative index stands for no tile, so the range is tested before _tiles is read.
        if (index >= 0 && _tiles[index].IsLocked)
        {
            ShowUnlockInfo(index);
            return;
        }

        // Random may fill several places, so a click adds another one until all are random, and
        // the next click clears them. With a maximum of 2 and the selection 3, Random, a click
        // gives Random, Random, because 3 is pushed out as the oldest; one more click leaves
        // nothing.
        if (index == Random && _selected.Count(id => id == Random) == _maxSelected)
        {
            _selected.Clear();
        }
        else if (index >= 0 && _selected.Remove(index))
        {
            // The Remove in the condition has already taken the entry out, so a second click on a
            // chosen tile only has to close its information.
            HideMoreInfo();
        }
        else
        {
            ShowMoreInfo(index);
            _selected.Add(index);
            // With a maximum of 2, the selection 4, 7 and a click on 9 give 7, 9.
            if (_selected.Count > _maxSelected)
                _selected.RemoveAt(0);
        }
        Reset();
    }

    /// <summary>Shows all achievements in front of the step.</summary>
    public void AchievementsClicked()
    {
        var gameManager = _titleScreen.GetGameManager();
        gameManager.CreateObject(Object, _achievementsPopupPrefab).Get<AchievementsPopup>()!.ShowAchievements(gameManager).Forget();
    }

    public override void NextStep()
    {
        HideButtons();
        // The usages with a single choice read _selected[0], which relies on Reset keeping the
        // continue button off while nothing is chosen.
        switch (_usage)
        {
            case Usage.Fighters: _titleScreen.CompleteFightersStep(_selected, alliesRivals: false); break;
            case Usage.Enemy: _titleScreen.CompleteEnemyStep(_selected[0]); break;
            case Usage.HeroStory: _titleScreen.CompleteHeroStoryStep(_selected[0]).Forget(); break;
            case Usage.TeamStory: _titleScreen.CompleteTeamStoryStep(_selected[0]).Forget(); break;
            case Usage.TeamHeroes: _titleScreen.CompleteTeamHeroesStep(_selected); break;
            case Usage.Challenges: _titleScreen.CompleteChallengeStep(_selected[0]); break;
        }
    }

    public void AlliesRivalsStep()
    {
        HideButtons();
        _titleScreen.CompleteFightersStep(_selected, alliesRivals: true);
    }

    public void TeamStoriesStep()
    {
        HideButtons();
        _titleScreen.ShowTeamStoryStep();
    }

    public override void PreviousStep()
    {
        HideButtons();
        switch (_usage)
        {
            case Usage.Fighters: _titleScreen.GoBackFromFightersStep(); break;
            case Usage.Enemy: _titleScreen.GoBackFromEnemyStep(); break;
            case Usage.HeroStory: _titleScreen.GoBackFromHeroStoryStep(); break;
            case Usage.TeamStory: _titleScreen.GoBackFromTeamStoryStep(); break;
            case Usage.TeamHeroes: _titleScreen.GoBackFromTeamHeroesStep(); break;
            case Usage.Challenges: _titleScreen.GoBackFromChallengeStep(); break;
        }
    }

    public override MoreInfoBox.SelectionType GetMoreInfoType() => _usage switch
    {
        Usage.Fighters => MoreInfoBox.SelectionType.Fighter,
        Usage.Enemy => MoreInfoBox.SelectionType.Enemy,
        Usage.Challenges => MoreInfoBox.SelectionType.Challenge,
        _ => MoreInfoBox.SelectionType.Hero,
    };

    protected override Usage GetUnlockType() => _usage;

    protected override void Clicked(int index) => CharacterClicked(index);

    protected override bool IsCounted(int index) => index == Random && _maxSelected > 1;

    private void Select(TitleScreen titleScreen, Usage usage, List<int> selected)
    {
        _titleScreen = titleScreen;
        _usage = usage;
        // Stored without copying, so clicks edit the list that the caller passed. Reset has to
        // come last, as it reads the usage and the selection.
        _selected = selected;
        Reset();
    }

    /// <summary>No second press can follow; a step that stays is reset and has them back.</summary>
    private void HideButtons()
    {
        _frame.ContinueButton.Active = false;
        _alliesRivalsButton?.Active = false;
        _teamStoriesButton?.Active = false;
    }

    private void ResetTile(SelectTile tile, int id)
    {
        tile.IsLocked = IsLocked(id);
        tile.IsChosen = _selected.Contains(id);
        // IndexOf gives -1 for an entry that is not chosen, so 0 means no number. With the
        // selection 4, 7, tile 7 gets 2.
        tile.Marks.Order = _maxSelected > 1 ? _selected.IndexOf(id) + 1 : 0;
        if (_usage is Usage.Fighters or Usage.HeroStory or Usage.TeamHeroes)
        {
            var fighter = (FighterModel.FighterId)id;
            // The count has two meanings: for a locked fighter the achievements needed to unlock,
            // otherwise those already earned.
            tile.Stars.IsMissing = !Achievements.IsUnlocked(fighter);
            tile.Stars.Count = tile.Stars.IsMissing
                ? Achievements.GetAchievementsCountToUnlock(fighter)
                : Achievements.GetAchievementCount(fighter);
        }
        if (_usage is Usage.HeroStory or Usage.TeamHeroes)
        {
            // A hero without a story gets an empty list of results, which also clears what the
            // tile showed before.
            tile.Marks.Results = Stories.GetHeroStory(id)?.GetSuccesses() ?? [];
            tile.Marks.IsComplete = Stories.IsHeroStoryComplete(id);
        }
        else if (_usage == Usage.TeamStory && Stories.GetTeamStory(id) is { } story)
        {
            tile.Marks.Results = story.GetSuccesses();
            tile.Marks.IsComplete = story.IsWon();
            tile.Marks.Heroes = [.. story.GetHeroStoryIds().Select(hero => FighterModel.DisplayNames[hero])];
        }
    }

    /// <summary>
    /// Heroes for a team story are unlocked by completing their own story, not by achievements.
    /// Usages without a case, such as Challenges, lock nothing.
    /// </summary>
    private bool IsLocked(int id) => _usage switch
    {
        Usage.Fighters or Usage.HeroStory => !Achievements.IsUnlocked((FighterModel.FighterId)id),
        Usage.Enemy => !Achievements.IsUnlocked((EnemyModel.EnemyId)id),
        Usage.TeamStory => !Achievements.IsUnlocked((TeamStoryModel.StoryId)id),
        Usage.TeamHeroes => !Stories.IsHeroStoryComplete(id),
        _ => false,
    };
}
