/*
 * Turns a won game into lasting achievements, messages about them, and unlocked fighters. The
 * AddAchievement overloads record values through Add; after a boss or a team story, the locks that
 * name it are tested again. Special victories take two steps: NoteSpecialVictories keeps those
 * that hold at the winning blow, and AddSpecialVictoryAchievements later joins them with those
 * that hold by then. Messages and unlocks pile up until Clear, and nothing here saves the
 * progress: Persist must be called for that.
 */
namespace Ostrovane.Game;

// Recording a won game.
partial class AchievementsModel
{
    /// <summary>
    /// The order must match SpecialVictoryDescriptions, which is read by number. The constructor
    /// reads saved values by name, so renaming a member loses the victories saved under the old
    /// name.
    /// </summary>
    public enum SpecialVictories { Survivor, Finisher, Power10, Hoarder6, Untouchable, NoTactics, Swift5, Dominate }

    public static readonly string[] SpecialVictoryDescriptions =
    [
        "<b>Survivor</b>: Victory with 1 health and 0 defense remaining",
        "<b>Finisher</b>: Defeat a boss that has at least 1 of each defense",
        "<b>Power (10)</b>: Victory with at least 10 power",
        "<b>Hoarder (6)</b>: Victory with 6 <b>Loot</b> cards in your loot area",
        "<b>Untouchable</b>: Victory without any wounds",
        "<b>No Tactics</b>: Victory with 0 <b>Tactic</b> cards in your play area",
        "<b>Swift (5)</b>: Victory in 5 or fewer rounds",
        "<b>Dominate</b>: Victory with no enemies in play",
    ];

    /// <summary>
    /// Hands out the list itself: a later Clear empties it for whoever still holds it.
    /// </summary>
    public List<string> GetAchievementsAdded() => _achievementsAdded;

    public List<FighterModel.FighterId> GetUnlocksAdded() => _unlocksAdded;

    public string GetSpecialVictoryDescription(SpecialVictories victory) => SpecialVictoryDescriptions[(int)victory];

    public void AddAchievement(StoryModel story)
    {
        if (!story.IsWon())
            return;

        // Every fighter of the team gets the story. Other stories leave no entry in these lists,
        // only the message below.
        if (story is TeamStoryModel teamStory)
            foreach (var fighter in teamStory.GetHeroStoryIds())
                Add(_fighterStories, fighter, (TeamStoryModel.StoryId)story.GetId());
        // Does not depend on Add, so a story won again is announced again, unlike a boss, stage or
        // special victory.
        _achievementsAdded.Add($"{story.GetDisplayName()} story completed");

        // Must follow the recording above, since the steps left are counted from _fighterStories.
        // Locks without a story have null here and never match.
        if (story is TeamStoryModel)
            CheckUnlockFighters(closed => closed.Story == (TeamStoryModel.StoryId)story.GetId());
    }

    public void AddAchievement(FighterModel fighter, EnemyModel enemy)
    {
        if (Add(_fighterBosses, fighter.GetId(), enemy.GetBossId()))
            _achievementsAdded.Add($"{fighter.GetDisplayName()} defeated {enemy.GetBossDisplayName()}");
        // Runs after Add so that this victory counts: the sixth different fighter brings the steps
        // left for that boss from 1 to 0.
        CheckUnlockFighters(closed => closed.Boss == enemy.GetBossId());
    }

    public void AddAchievement(FighterModel fighter, StageModel stage)
    {
        if (Add(_fighterStages, fighter.GetId(), (StageModel.StageId)stage.GetId()))
            _achievementsAdded.Add($"{fighter.GetDisplayName()} won on {stage.GetDisplayName()}");
    }

    public void AddAchievement(FighterModel fighter, SpecialVictories victory)
    {
        if (Add(_fighterSpecialVictories, fighter.GetId(), victory))
            _achievementsAdded.Add($"{fighter.GetDisplayName()} {GetSpecialVictoryDescription(victory)}");
    }

    public void AddAchievement(EnemyModel enemy, StageModel stage)
    {
        // This list goes by boss id, not by fighter id.
        if (Add(_bossStages, (int)enemy.GetBossId(), (StageModel.StageId)stage.GetId()))
            _achievementsAdded.Add($"{enemy.GetBossDisplayName()} defeated on {stage.GetDisplayName()}");
    }

    /// <summary>Keeps what holds at the winning blow. What its card does after that takes none of it back.</summary>
    public void NoteSpecialVictories(List<FighterModel> fighters)
    {
        // A second call replaces what was noted before instead of adding to it.
        _victoriesAtBlow.Clear();
        _victoriesAtBlow.AddRange(
            from fighter in fighters
            from victory in Enum.GetValues<SpecialVictories>()
            where CheckSpecialVictory(fighter, victory)
            select (fighter, victory));
    }

    /// <summary>Adds those that held at the winning blow or hold now.</summary>
    public void AddSpecialVictoryAchievements(FighterModel fighter)
    {
        // Power that rises from 9 to 10 after the blow still earns Power10, and a Survivor healed
        // afterwards keeps his victory. One that holds both times is added once.
        foreach (var victory in Enum.GetValues<SpecialVictories>())
            if (_victoriesAtBlow.Contains((fighter, victory)) || CheckSpecialVictory(fighter, victory))
                AddAchievement(fighter, victory);
    }

    /// <summary>Asked while the won game still stands on the table.</summary>
    public bool CheckSpecialVictory(FighterModel fighter, SpecialVictories victory) => victory switch
    {
        SpecialVictories.Survivor => fighter.GetHealth() == 1 && fighter.GetDefense() == 0,
        SpecialVictories.Finisher => _gameManager.GetEnemy().GetAllDefense().All(tokens => tokens > 0),
        SpecialVictories.Power10 => fighter.GetPower() >= 10,
        SpecialVictories.Hoarder6 => fighter.GetCardsInLootArea().Count >= 6,
        SpecialVictories.Untouchable => fighter.GetWounds() == 0,
        SpecialVictories.NoTactics => fighter.GetCardsOfType(CardModel.CardType.Tactic).Count == 0,
        SpecialVictories.Swift5 => _gameManager.GetRound() <= 5,
        SpecialVictories.Dominate => _gameManager.GetBoardManager().GetEnemyTokens().Count == 1,
    };

    /// <summary>Unlocks the fighter when nothing is left to do for him.</summary>
    public void CheckUnlockFighter(FighterModel.FighterId fighter)
    {
        // A fighter already open is passed over, so that he is reported as new just once.
        if (IsInTest(fighter) || IsUnlocked(fighter) || GetAchievementsCountToUnlock(fighter) != 0)
            return;

        // The index exists because the constructor has made a flag for each fighter id.
        _fightersUnlocked[(int)fighter] = true;
        _unlocksAdded.Add(fighter);
    }

    public void CheckChallengeUnlockFighter() => CheckUnlockFighters(closed => closed.ChallengeParts > 0);

    /// <summary>
    /// The filter only chooses whom to look at. CheckUnlockFighter tests the whole lock, so it does
    /// not matter whether the defeats or the story come first.
    /// </summary>
    private void CheckUnlockFighters(Func<FighterLock, bool> isConcerned)
    {
        foreach (var closed in Locks.Where(isConcerned))
            CheckUnlockFighter(closed.Fighter);
    }

    /// <summary>False when the list held the value already.</summary>
    private static bool Add<T>(List<List<T>> lists, int id, T value)
    {
        // Fills the gap up to the id with empty lists: id 3 in a list of length 1 adds three.
        while (lists.Count <= id)
            lists.Add([]);
        // The counts of stars and of steps left rely on this, since they take the length of a list
        // or the number of lists as the number of different achievements.
        if (lists[id].Contains(value))
            return false;

        lists[id].Add(value);
        return true;
    }
}
