/*
 * Turns the achievements of an AchievementsModel into a record for Achievements.json and reads
 * such a record back. The constructor that takes the model copies its achievements into lists of
 * enum names, and Persist writes them; Load reads the file and hands over IsSound as the check of
 * the record. The nested classes each wrap one list of names and carry no id, so an entry is told
 * from its neighbours by its position alone.
 */
using System.Text.Json.Serialization;

namespace Ostrovane.Game;

/// <summary>The file with the player's lasting progress. Values are stored under their member names.</summary>
internal sealed class AchievementsSaveData
{
    public const string FILE_NAME = "Achievements.json";

    // Older files hold only the three that are required.
    [JsonRequired] public List<FighterBosses> _fighterBosses = [];
    [JsonRequired] public List<FighterStages> _fighterStages = [];
    public List<FighterStories> _fighterStories = [];
    public List<FighterSpecialVictories> _fighterSpecialVictories = [];
    [JsonRequired] public List<BossStages> _bossStages = [];
    public List<bool> _fightersUnlocked = [];
    public bool _isSandboxUnlocked;

    public AchievementsSaveData()
    {
    }

    public AchievementsSaveData(AchievementsModel achievements)
    {
        _fighterBosses = [.. achievements.GetFighterBossAchievements().Select(bosses => new FighterBosses { _bosses = Names(bosses) })];
        _fighterStages = [.. achievements.GetFighterStageAchievements().Select(stages => new FighterStages { _stages = Names(stages) })];
        _fighterStories = [.. achievements.GetFighterStoryAchievements().Select(stories => new FighterStories { _stories = Names(stories) })];
        _fighterSpecialVictories =
            [.. achievements.GetFighterSpecialVictories()
                .Select(victories => new FighterSpecialVictories { _specialVictories = Names(victories) })];
        _bossStages = [.. achievements.GetBossStageAchievements().Select(stages => new BossStages { _stages = Names(stages) })];
        _fightersUnlocked = achievements.GetFightersUnlocked();
        _isSandboxUnlocked = achievements.IsSandboxUnlocked();
    }

    public static AchievementsSaveData? Load() => SaveFile.ReadOrSetAside<AchievementsSaveData>(FILE_NAME, record => record.IsSound());

    public void Persist() => SaveFile.Write(FILE_NAME, this);

    /// <summary>
    /// Bounds the lengths of the lists and rejects null entries and null names. Names are not
    /// compared with their enums here, so a text that is no member name still passes.
    /// </summary>
    private bool IsSound()
    {
        // Limits the four lists kept per fighter and the unlock flags. Fewer flags are accepted,
        // as when the file has none and the list stays empty.
        var fighters = Enum.GetValues<FighterModel.FighterId>().Length;
        return AreSound(_fighterBosses, fighters, entry => entry._bosses)
            && AreSound(_fighterStages, fighters, entry => entry._stages)
            && AreSound(_fighterStories, fighters, entry => entry._stories)
            && AreSound(_fighterSpecialVictories, fighters, entry => entry._specialVictories)
            && AreSound(_bossStages, Enum.GetValues<EnemyModel.BossId>().Length, entry => entry._stages)
            && _fightersUnlocked.Count <= fighters;

        // With a limit of five, five entries or none pass and six fail. The null test has to come
        // first, because getNames reads a field of the entry.
        static bool AreSound<T>(List<T> entries, int most, Func<T, List<string>> getNames) =>
            entries.Count <= most && entries.TrueForAll(entry => entry != null && getNames(entry).TrueForAll(name => name != null));
    }

    /// <summary>
    /// Stores the member name and not the number, so an enum can be reordered without harm to
    /// existing files, while a renamed member no longer matches the text in them.
    /// </summary>
    private static List<string> Names<T>(List<T> values) where T : struct, Enum => [.. values.Select(value => value.ToString())];

    public sealed class FighterBosses
    {
        [JsonRequired] public List<string> _bosses = [];
    }

    public sealed class FighterStages
    {
        [JsonRequired] public List<string> _stages = [];
    }

    public sealed class FighterStories
    {
        [JsonRequired] public List<string> _stories = [];
    }

    public sealed class FighterSpecialVictories
    {
        [JsonRequired] public List<string> _specialVictories = [];
    }

    public sealed class BossStages
    {
        [JsonRequired] public List<string> _stages = [];
    }
}
