/*
 * Runs the game program that the random player uses and turns his choices into touches on its
 * screen. StartProgram builds a host and a game over one temporary folder, and Quit replaces both
 * while the folder, the steps and the faults stay, so that a saved game can be continued.
 * StartProgram has to come first, since _host and _game are null until then. Touches alone take no
 * time: the game moves on only in Advance, frame by frame.
 */
namespace Ostrovane.Bench;

// The program that he plays, without a window and on the virtual clock, and what his finger does on its screen.
partial class RandomPlayer
{
    private const float Frame = 1 / 60f;

    /// <summary>A mouse would light up what lies under it, in every frame: a finger lets the games run faster.</summary>
    private const long Finger = 1;

    /// <summary>
    /// 0.3 stands twice and so fills two of the five places that a pick can fall on.
    /// </summary>
    private static readonly float[] Waits = [Frame, 0.1f, 0.3f, 0.3f, 0.7f];

    private readonly string _folder = Directory.CreateTempSubdirectory("ostrovane").FullName;
    private Host _host = null!;
    private GameManager _game = null!;
    private int _starts;

    public void Dispose()
    {
        _host.Dispose();
        Directory.Delete(_folder, true);
    }

    private void StartProgram()
    {
        // The seed moves on with each start: seed 7 gives 7 to the first program and 8 to the one
        // after a quit, which keeps a run repeatable.
        _host = new Host(_seed + _starts, _folder);
        _host.DebugLogged += _faults.Add;
        _game = GameScene.Build(_host.Scene.Root);
        _game.Resolving += Played.AddResolving;
        // Only the first start draws settings; a restart takes nothing from _chance here.
        if (_starts++ == 0)
            ChooseSettings();

        var unlocked = AchievementsModel.GetInstance().GetFightersUnlocked();
        for (var fighter = 0; fighter < unlocked.Count; fighter++)
            unlocked[fighter] = true;
        Advance(0.1f);
    }

    /// <summary>
    /// Afterwards _game is another object, so callers must read the field again and not keep the
    /// old game.
    /// </summary>
    private void Quit()
    {
        _steps.Add("quit");
        _host.Quit();
        _host.Dispose();
        StartProgram();
    }

    private void ChooseSettings()
    {
        var settings = SettingsModel.GetInstance();
        settings._ruleIconographyLevel = _chance.Range(1, 4);
        settings._zoomedOutBoardView = _chance.Pick(Enum.GetValues<SettingsModel.ZoomedOutBoardView>());
        settings._isShowCardsOnLeftSide = IsChosen(oneIn: 2);
        settings._isShowButtonsOnCardList = IsChosen(oneIn: 2);
        settings._isSpeedChooseCardConfirm = IsChosen(oneIn: 2);
        settings._isSpeedCardDrawnClick = IsChosen(oneIn: 2);
        settings._isSpeedDiceRollClick = IsChosen(oneIn: 2);
        settings._isTestMode = IsChosen(oneIn: 8);
        // Range leaves out its upper end, hence the + 1, without which the full number of fighters
        // would not occur.
        settings._quickStartFighters = _chance.Range(1, FighterModel.MOST_FIGHTERS + 1);
        settings._isQuickStartAllies = IsChosen(oneIn: 2);
        settings._isQuickStartRivals = IsChosen(oneIn: 2);
        settings.SetSkipTutorial(true, true);
        _isHasty = IsChosen(oneIn: 4);
    }

    /// <summary>
    /// For a button that must be there: the exception ends the game, and Play reports it as a
    /// fault.
    /// </summary>
    private void Press(string name)
    {
        if (!TryPress(name))
            throw new InvalidOperationException($"\"{name}\" cannot be pressed.");
    }

    /// <summary>
    /// True means only that the button was found and tapped, not that it had an effect. These taps
    /// do not count in _presses.
    /// </summary>
    private bool TryPress(string name)
    {
        if (Pressable.FindAll(_game, _chance, withExits: true).Find(press => press.Name == name) is not { } press)
            return false;

        _steps.Add(name);
        Tap(press.Place);
        Advance(0.5f);
        return true;
    }

    /// <summary>Mostly a tap, but he may also hold, swipe or tap twice. In a hasty game he taps two or three times as a rule.</summary>
    private void Press(Pressable press)
    {
        _presses++;
        _steps.Add(press.Name);
        if (_isHasty && !IsChosen(oneIn: 4))
        {
            // One or two taps more, and the one below makes two or three. The place is not looked
            // up again, so a later tap may hit whatever has appeared there.
            for (var more = _chance.Range(1, 3); more > 0; more--)
            {
                Tap(press.Place);
                Advance(_chance.Range(0.08f, 0.2f));
            }
        }

        // Holding, swiping and the double tap have one chance in thirty each; the other 27 are a
        // plain tap.
        switch (_chance.Range(0, 30))
        {
            case 0:
                _host.Input.Down(press.Place, Finger);
                Advance(0.5f);
                _host.Input.Up(press.Place, Finger);
                break;
            case 1:
                Swipe(press.Place, press.Place + (_chance.Range(-300f, 300f), _chance.Range(-300f, 300f)));
                break;
            case 2:
                Tap(press.Place);
                Tap(press.Place);
                break;
            default:
                Tap(press.Place);
                break;
        }
    }

    private void Tap(Vector place)
    {
        _host.Input.Down(place, Finger);
        _host.Input.Up(place, Finger);
    }

    private void Swipe(Vector from, Vector to)
    {
        _host.Input.Down(from, Finger);
        for (var step = 1; step <= 5; step++)
        {
            // From x = 0 to 100 the finger is seen at 20, 40, 60, 80 and 100, one frame each.
            _host.Input.Move(Vector.Lerp(from, to, step / 5f), Finger);
            Advance(Frame);
        }
        _host.Input.Up(to, Finger);
    }

    /// <summary>
    /// Runs whole frames, so a part of one counts as a full one. Advance(Frame) runs exactly one,
    /// and zero runs none.
    /// </summary>
    private void Advance(float seconds)
    {
        for (var time = 0f; time < seconds; time += Frame)
            _host.Frame(Frame);
    }
}
