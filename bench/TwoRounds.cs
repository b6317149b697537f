namespace Ostrovane.Bench;

/// <summary>A player with a mouse who goes from the title through the wizard and plays two rounds with four fighters, by chance.</summary>
internal sealed class TwoRounds(GameManager game, int seed)
{
    private const int Rounds = 2;
    private const int Fighters = 4;
    private const int MostPresses = 3000;

    /// <summary>In seconds: long enough for what a press starts to be seen to its end.</summary>
    private const float Pause = 0.5f;

    private readonly GameRandom _chance = new(seed);

    public bool IsOver => game.IsGameStarted() && game.GetRound() > Rounds;

    public string LastPress { get; private set; } = "";

    /// <summary>His steps, with the seconds that he waits after each.</summary>
    public IEnumerable<float> Play()
    {
        yield return 2;
        foreach (var name in WayThroughWizard())
        {
            Press(Pressable.FindAll(game, _chance).Find(press => press.Name == name) ?? throw new InvalidOperationException($"No {name}."));
            yield return 2 * Pause;

            // The box about a fighter may cover the next one.
            Host.Current.Scene.Root.InChildren<MoreInfoBox>()?.HideInfo();
            yield return Pause;
        }

        // However badly they play, the team lives through both rounds.
        game.GetFighters().ForEach(fighter => fighter.SetMaxHealth(3 * fighter.GetMaxHealth()));
        for (var presses = 0; !IsOver; presses++)
        {
            if (presses == MostPresses || game.GetTurn() == GameManager.Turn.GameOver)
                throw new InvalidOperationException($"The game has ended or stuck in round {game.GetRound()}.");
            var offered = Pressable.FindAll(game, _chance);
            var left = _chance.Range(0, offered.Sum(press => press.Weight));
            if (offered.Find(press => (left -= press.Weight) < 0) is { } chosen)
                Press(chosen);
            yield return Pause;
        }
    }

    /// <summary>He knows the game and has earned every fighter.</summary>
    public static void Prepare()
    {
        SettingsModel.GetInstance().SetSkipTutorial(true, true);
        var unlocked = AchievementsModel.GetInstance().GetFightersUnlocked();
        for (var fighter = 0; fighter < unlocked.Count; fighter++)
            unlocked[fighter] = true;
    }

    private string[] WayThroughWizard()
    {
        var fighters = Enum.GetValues<FighterModel.FighterId>().Where(id => id != FighterModel.FighterId.Max).ToArray();
        _chance.Shuffle(fighters);
        return
        [
            "ARCADE", .. fighters[..Fighters].Select(fighter => FighterModel.DisplayNames[(int)fighter]), "CONTINUE",
            EnemyModel.DisplayNames[(int)_chance.Pick(Enum.GetValues<EnemyModel.EnemyId>())], "CONTINUE",
            StageModel.DisplayNames[(int)_chance.Pick(Enum.GetValues<StageModel.StageId>())], "CONTINUE",
        ];
    }

    private void Press(Pressable press)
    {
        LastPress = press.Name;
        var input = Host.Current.Input;
        input.Move(press.Place);
        input.Down(press.Place);
        input.Up(press.Place);
    }
}
