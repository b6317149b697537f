/*
 * Checks how records are written to and read from the data folder. The constructor gives a Host a
 * temporary folder and collects its debug messages. GameSaveData and SaveFile are then called
 * without naming a folder, so the Host has to exist first.
 */
namespace Ostrovane.Tests;

public sealed class SaveFileTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;
    private readonly List<string> _debugLog = [];
    private readonly Host _host;

    public SaveFileTests()
    {
        _host = new Host(1, Path.Combine(_folder, "data"));
        _host.DebugLogged += _debugLog.Add;
    }

    public void Dispose()
    {
        // The host goes before the folder it works in.
        _host.Dispose();
        Directory.Delete(_folder, true);
    }

    [Fact]
    public void A_game_record_survives_its_file_under_the_declared_names()
    {
        var record = new GameSaveData
        {
            _gameType = "Arcade Game",
            _turn = (int)GameManager.Turn.Enemy,
            _allyCardGuids = [null, "a"],
            _characters = [new() { _characterType = GameSaveData.CharacterType.Minion, _guid = "m", _defense = [1, 0, 2] }],
        };

        record.Persist();

        var text = File.ReadAllText(GameSaveData.GetPath(false));
        Assert.EndsWith("ArcadeGame.json", GameSaveData.GetPath(false));
        // The exact beginning pins the field names, their order, and that null and empty lists are
        // written out.
        Assert.StartsWith("{\"_enemyGuid\":null,\"_stageGuid\":null,\"_fighterGuids\":[]", text);
        Assert.Contains("\"_characterType\":4", text);
        Assert.Equal(text, GameSaveData.Load(false)!.ToString());
        // One file in the folder means that saving leaves no working copy behind.
        Assert.Single(Directory.GetFiles(_host.DataFolder));
    }

    [Fact]
    public void Keys_that_a_file_lacks_keep_their_defaults()
    {
        var record = SaveFile.FromJson<GameSaveData>("{\"_round\":3}");

        Assert.Equal(3, record._round);
        Assert.Null(record._dynamicLocationIndexes);
        Assert.Empty(record._cards);
    }

    [Fact]
    public void An_unreadable_file_is_kept_beside_its_successors()
    {
        for (var attempt = 1; attempt <= 2; attempt++)
        {
            SaveFile.Write("Progress.json", new GameSaveData());
            // The good file is spoiled after writing, and reading then moves it out of the way.
            // The second pass would overwrite the first copy if both were set aside under one
            // name.
            File.WriteAllText(SaveFile.GetPath("Progress.json"), $"broken {attempt}");

            Assert.Null(SaveFile.ReadOrSetAside<GameSaveData>("Progress.json"));
        }

        // Nothing is left under the plain name, so this read also gives null, but it adds no third
        // message to the log.
        Assert.Null(SaveFile.ReadOrSetAside<GameSaveData>("Progress.json"));
        Assert.Equal(["broken 1", "broken 2"], Directory.GetFiles(_host.DataFolder).Order().Select(File.ReadAllText));
        Assert.Equal(2, _debugLog.Count);
    }
}
