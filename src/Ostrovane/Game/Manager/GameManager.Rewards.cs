using Ostrovane.Ui;

namespace Ostrovane.Game;

// What a won game earns, recorded when the player leaves its result screen.
partial class GameManager
{
    private bool _isStoryUpgraded;
    private int _storyPartsPlayed;

    /// <summary>Records what the game earned and shows it. The result screens call it when the player leaves them after a victory.</summary>
    public async Task AddAchievements()
    {
        if (RecordAchievements())
            await OpenDialog<AchievementsAddedPopup>(_achievementsAddedPopupPrefab).ShowAchievementsAdded(this);
    }

    /// <summary>Whether there was anything new.</summary>
    private bool RecordAchievements()
    {
        _isVictoryUnrecorded = false;
        if (IsSandboxGame())
            return false;

        if (GetChallengesManager().IsChallengeInProgress())
        {
            Achievements.CheckChallengeUnlockFighter();
        }
        else
        {
            if (_story != null && _story.IsWon())
                Achievements.AddAchievement(_story);
            foreach (var fighter in _fighters)
            {
                Achievements.AddAchievement(fighter, _enemy);
                Achievements.AddAchievement(fighter, _stage);
                Achievements.AddSpecialVictoryAchievements(fighter);
            }
            Achievements.AddAchievement(_enemy, _stage);
        }

        if (Achievements.GetAchievementsAdded().Count == 0 && Achievements.GetUnlocksAdded().Count == 0)
            return false;

        Achievements.Persist();
        return true;
    }

    /// <summary>Records what the exit button of the result screen would have, when the player leaves the game another way.</summary>
    private void RecordVictory()
    {
        // During a story's upgrades the turn is that of a set-up, in which other figures count as enemies.
        _turn = Turn.GameOver;

        // The exit button of a hero story appears only after the upgrades; closing before it leaves the part to be played again.
        var isPartOver = _story is TeamStoryModel || _isStoryUpgraded;
        if (_story != null && isPartOver && _story.GetSuccesses().Count == _storyPartsPlayed)
            _story.GoToNextPart(true).Forget();
        RecordAchievements();
    }
}
