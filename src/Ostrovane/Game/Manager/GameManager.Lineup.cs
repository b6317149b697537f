namespace Ostrovane.Game;

// Whom a new game is played with and against, and where. Random choices prefer what still earns an achievement.
partial class GameManager
{
    private AchievementsModel Achievements => AchievementsModel.GetInstance();

    private static GameRandom Random => Host.Current.Random;

    public void InitFighters(List<int> fighterIds, StoryModel? story)
    {
        if (story != null)
        {
            _fighters = story.InitFighters();
            return;
        }

        _fighters = [];
        var pool = GetPossibleRandomFighterIds(fighterIds);
        foreach (var fighterId in fighterIds)
        {
            var id = fighterId;
            if (id == FighterModel.RANDOM)
            {
                if (pool.Count == 0)
                    continue;
                id = GetRandomFighterId(pool);
                pool.Remove(id);
            }
            _fighters.Add(new FighterModel(this, (FighterModel.FighterId)id));
        }
    }

    /// <summary>The unlocked fighters that the list does not name.</summary>
    public List<int> GetPossibleRandomFighterIds(List<int> fighterIds)
        => [.. Enum.GetValues<FighterModel.FighterId>().Where(Achievements.IsUnlocked).Select(id => (int)id).Except(fighterIds)];

    public int GetRandomFighterId(List<int> possibleIds)
    {
        var earning = possibleIds.FindAll(id => Achievements.HasArcadeModeAchievementsToEarn((FighterModel.FighterId)id));
        return Random.Pick(earning.Count > 0 ? earning : possibleIds);
    }

    /// <summary>Fills one slot for each id. No character comes up twice at random.</summary>
    public void InitAlliesRivals(List<int>? allyIds, List<int>? rivalIds)
    {
        _allies = [];
        _rivals = [];
        if (allyIds == null || rivalIds == null)
            return;

        var pool = GetPossibleRandomAllyRivalIds(allyIds, rivalIds);
        _allies.AddRange(allyIds.Select(id => CreateAllyRival(id, pool, true)));
        _rivals.AddRange(rivalIds.Select(id => CreateAllyRival(id, pool, false)));
    }

    /// <summary>The unlocked characters whom the lists do not name and who are not in the game's story already.</summary>
    public List<int> GetPossibleRandomAllyRivalIds(List<int> allyIds, List<int> rivalIds)
        => [.. Enum.GetValues<AllyRivalCard.CardRef>().Where(Achievements.IsUnlocked).Where(character => !IsInStory(character))
            .Select(id => (int)id).Except(allyIds).Except(rivalIds)];

    /// <summary>The character is one of the story's heroes, or the boss of this game.</summary>
    private bool IsInStory(AllyRivalCard.CardRef character) => _story != null
        && _fighters.Select(fighter => $"{(FighterModel.FighterId)fighter.GetId()}").Append($"{_enemy.GetBossId()}").Contains($"{character}");

    private AllyRivalCard? CreateAllyRival(int id, List<int> pool, bool isAlly)
    {
        if (id == AllyRivalModel.RANDOM && pool.Count > 0)
        {
            id = Random.Pick(pool);
            pool.Remove(id);
        }
        return id < 0 ? null : new AllyRivalCard(this, id, isAlly);
    }

    public void InitEnemy(int enemyId, StoryModel? story, EnemyModel.BossId? chosenBoss = null)
    {
        var boss = (int?)chosenBoss ?? story?.GetBoss() ?? EnemyModel.DEFAULT_BOSS;
        if (enemyId < 0)
        {
            var candidates = GetCandidates<EnemyModel.EnemyId>(
                Achievements.IsUnlocked, enemyId, EnemyModel.Complexity, story?.GetEnemyHistory());
            if (boss == EnemyModel.DEFAULT_BOSS && GetRewardingBosses(candidates) is { Count: > 0 } bosses)
            {
                boss = (int)Random.Pick(bosses);
                enemyId = (int)EnemyModel.GetEnemyId((EnemyModel.BossId)boss);
            }
            else
            {
                enemyId = (int)Random.Pick(candidates);
            }
        }
        _enemy = new EnemyModel(this, (EnemyModel.EnemyId)enemyId, (EnemyModel.BossId)boss);
    }

    /// <summary>Each boss once for every fighter who has not beaten it yet; else those not yet beaten on every stage.</summary>
    private List<EnemyModel.BossId> GetRewardingBosses(List<EnemyModel.EnemyId> candidates)
    {
        var bosses = candidates.SelectMany(enemy => EnemyModel.Bosses[(int)enemy]).ToList();
        var unbeaten = bosses.SelectMany(boss => _fighters
            .Where(fighter => !Achievements.GetDefeatedBosses((FighterModel.FighterId)fighter.GetId()).Contains(boss))
            .Select(_ => boss)).ToList();
        return unbeaten.Count > 0 ? unbeaten : bosses.FindAll(Achievements.HasAchievementsToEarn);
    }

    public void InitStage(int stageId, StoryModel? story)
    {
        if (stageId < 0)
        {
            var candidates = GetCandidates<StageModel.StageId>(
                Achievements.IsUnlocked, stageId, StageModel.Complexity, story?.GetStageHistory());
            if (!Achievements.CanEarnAchievement(_fighters, _enemy))
            {
                var earning = candidates.FindAll(id => Achievements.CanStageEarnAchievement(_fighters, _enemy, id));
                if (earning.Count > 0)
                    candidates = earning;
            }
            stageId = (int)Random.Pick(candidates);
        }
        _stage = new StageModel(this, (StageModel.StageId)stageId);
    }

    /// <summary>What a random enemy or stage may be: of the complexity asked for and not the story's last one, if there is such.</summary>
    private static List<T> GetCandidates<T>(Func<T, bool> isUnlocked, int code, int[] complexity, List<int>? history) where T : struct, Enum
    {
        var unlocked = Enum.GetValues<T>().Where(isUnlocked).ToList();
        var rated = unlocked.FindAll(id => code switch
        {
            EnemyModel.RANDOM_1_TO_3 => complexity[Convert.ToInt32(id)] < 4,
            EnemyModel.RANDOM_2_AND_UP => complexity[Convert.ToInt32(id)] > 1,
            _ => true,
        });
        var fresh = rated.FindAll(id => history is not [.., var last] || Convert.ToInt32(id) != last);
        return fresh.Count > 0 ? fresh : rated.Count > 0 ? rated : unlocked;
    }
}
