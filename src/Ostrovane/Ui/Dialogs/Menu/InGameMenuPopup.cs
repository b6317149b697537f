/*
 * Builds the in-game menu, decides which entries the game's state allows and carries out the one
 * that is pressed. Create makes all the buttons, and ShowMainMenu has to follow, since it stores
 * the game manager that the handlers, the layout of the round's track and OnDestroy depend on.
 * Entries that act on the game close the menu first and then call the game manager. Entries that
 * open a screen go through ShowScreen, which hides the menu, waits for the screen and only then
 * destroys the menu.
 */
using Ostrovane.Art;

namespace Ostrovane.Ui;

/// <summary>The menu over a running game, with the track of the round beside it.</summary>
internal sealed class InGameMenuPopup : Component
{
    private const float Width = 620;
    /// <summary>
    /// The least height; LayoutEntries makes the sheet taller when the rows need it.
    /// </summary>
    private const float Height = 520;
    private const float RowHeight = 88;

    private GameManager _gameManager = null!;

    internal required SceneObject _shader;
    internal required Sheet _borderImage;
    internal required TapeButton _returnButton;
    internal required TapeButton _undoButton;
    internal required TapeButton _logsButton;
    internal required TapeButton _settingsButton;
    internal required TapeButton _iconKeyButton;
    internal required TapeButton _achievementsButton;
    internal required TapeButton _viewCardsButton;
    internal required TapeButton _editModeButton;
    internal required TapeButton _simulateVictoryButton;
    internal required TapeButton _simulateDefeatButton;
    internal required TapeButton _restartButton;
    internal required TapeButton _exitGameButton;
    internal required TurnSummaryPopup _turnSummary;
    /// <summary>
    /// The screen paths are handed to Create only when their entry is pressed.
    /// </summary>
    internal string _logsPrefab = "Prefabs/Dialogs/LogsPopup";
    internal string _settingsPrefab = "Prefabs/Dialogs/SettingsPopup";
    internal string _achievementsPrefab = "Prefabs/Dialogs/AchievementsPopup";

    public static SceneObject Create()
    {
        var shader = new Shade { Size = Shade.Everything, Components = [new ImageFade()] };
        var border = new Sheet("MENU") { TitleSize = 44, Position = (-141, -13) };
        var track = TurnSummaryPopup.Create();
        track.Position = (338, -13);
        return new SceneObject
        {
            Children = [shader, border, track],
            Components =
            [
                new Canvas(),
                new InGameMenuPopup
                {
                    _shader = shader,
                    _borderImage = border,
                    _returnButton = Add("RETURN TO GAME", "Play", ButtonKind.Main),
                    _undoButton = Add("UNDO LAST MOVE", "Undo"),
                    _logsButton = Add("LOGS", "FormatListBulleted"),
                    _settingsButton = Add("SETTINGS", "Cog"),
                    _iconKeyButton = Add("ICON KEY", "HelpCircle"),
                    _achievementsButton = Add("ACHIEVEMENTS", "Star"),
                    _viewCardsButton = Add("VIEW CARDS", "CardsPlaying"),
                    _editModeButton = Add("START EDITOR", "HammerWrench"),
                    _simulateVictoryButton = Add("SIMULATE VICTORY", "Trophy"),
                    _simulateDefeatButton = Add("SIMULATE DEFEAT", "Skull"),
                    _restartButton = Add("RESTART", "Restore"),
                    _exitGameButton = Add("EXIT GAME", "ExitRun", ButtonKind.Danger),
                    _turnSummary = track.Get<TurnSummaryPopup>()!,
                },
            ],
        };

        // Buttons join the sheet in the order of these calls, and LayoutEntries reads the sheet's
        // children, so the order of the initializer above is the order in the menu.
        TapeButton Add(string caption, string icon, ButtonKind kind = ButtonKind.Other) =>
            border.Add(new DialogButton(caption, icon, 27, kind));
    }

    public void ShowMainMenu(GameManager gameManager)
    {
        _gameManager = gameManager;
        _shader.Get<ImageFade>()!.DoFadeIn();
        _returnButton.OnClick = ClosePopup;
        _undoButton.OnClick = Undo;
        _logsButton.OnClick = ShowLogs;
        _settingsButton.OnClick = ShowSettings;
        _iconKeyButton.OnClick = ShowIconKey;
        _achievementsButton.OnClick = ShowAchievements;
        _viewCardsButton.OnClick = ViewCards;
        _editModeButton.OnClick = () => ToggleEditMode().Forget();
        _simulateVictoryButton.OnClick = SimulateVictory;
        _simulateDefeatButton.OnClick = SimulateDefeat;
        _restartButton.OnClick = Restart;
        _exitGameButton.OnClick = ExitGame;

        _undoButton.Active = gameManager.CanUndoLastTurn();
        var isTutorial = gameManager.GetTutorialManager().IsTutorialInProgress();
        // Restarting is offered only outside the tutorial and when the game has no story.
        _restartButton.Active = !isTutorial && gameManager.GetStory() == null;
        _editModeButton.Active = gameManager.CanStartEditMode();
        // The same button starts and stops the editor, so its caption follows the present mode.
        _editModeButton.Caption = gameManager.IsEditMode() ? "STOP EDITOR" : "START EDITOR";
        // A simulated victory earns achievements like a real one. The tutorial has no result screen, and would wait for ever.
        _simulateVictoryButton.Active = _simulateDefeatButton.Active = gameManager.IsTestMode() && !isTutorial;
        // Has to come after the Active flags are set, because only active buttons are given a
        // place.
        LayoutEntries();
        _turnSummary.ShowTurnSummary(gameManager, false);
    }

    /// <summary>Goes back to the game; not past a screen that was opened from here.</summary>
    public void ClosePopup()
    {
        // ShowScreen makes the border inactive and destroys the menu itself when the screen is
        // done, so until then this does nothing.
        if (_borderImage.Active)
            Object.Destroy();
    }

    /// <summary>
    /// Brings back the button that ShowScreen hides, whichever way the menu goes.
    /// </summary>
    public override void OnDestroy() => MenuButton.Active = true;

    public void SimulateVictory()
    {
        // The game manager is a plain reference held in a field, so it can still be called after
        // the menu's object has been destroyed; the other handlers count on this too.
        ClosePopup();
        _gameManager.ShowGameOver(true, true, "Victory simulated.");
    }

    public void SimulateDefeat()
    {
        ClosePopup();
        _gameManager.ShowGameOver(false, true, "Defeat simulated.");
    }

    public void Undo()
    {
        ClosePopup();
        _gameManager.UndoLastTurn();
    }

    /// <summary>
    /// The screen is created inside the lambda, which ShowScreen calls after it has hidden the
    /// menu.
    /// </summary>
    public void ShowLogs() => ShowScreen(() => Create(_logsPrefab).Get<LogsPopup>()!.ShowLogs(_gameManager)).Forget();

    public void ShowSettings() => ShowScreen(() => Create(_settingsPrefab).Get<SettingsPopup>()!.ShowSettings(_gameManager)).Forget();

    /// <summary>
    /// The game manager opens this screen itself, so no path is needed here.
    /// </summary>
    public void ShowIconKey() => ShowScreen(_gameManager.ShowIconKey).Forget();

    public void ShowAchievements() =>
        ShowScreen(() => Create(_achievementsPrefab).Get<AchievementsPopup>()!.ShowAchievements(_gameManager)).Forget();

    public void ViewCards() => ShowScreen(_gameManager.PreviewDecks).Forget();

    /// <summary>Opens the sandbox editor or closes it. A game that has been edited earns nothing any more.</summary>
    public async Task ToggleEditMode()
    {
        ClosePopup();
        // The answer is the index of the button, so 0 is YES and any other value leaves the game
        // as it is. A sandbox game skips the question. The menu is closed by then, so NO leads
        // back to the game and not to the menu.
        if (!_gameManager.IsSandboxGame() && await _gameManager.AskQuestion(
            "The Editor will convert this into a Sandbox game, where you can't earn achievements. Continue?", ["YES", "NO"],
            isOfEffect: false) != 0)
            return;

        // The game may have ended behind the menu, and a victory is not to become a sandbox game.
        if (!_gameManager.CanStartEditMode())
            return;

        if (_gameManager.IsEditMode())
            _gameManager.EndEditMode();
        else
            _gameManager.StartEditMode();
    }

    public void Restart()
    {
        ClosePopup();
        _gameManager.RestartGame();
    }

    public void ExitGame()
    {
        ClosePopup();
        _gameManager.ExitGame();
    }

    /// <summary>Two columns; a first entry without a partner takes both.</summary>
    private void LayoutEntries()
    {
        const float left = 38, pitch = 280, width = 262;
        // Hidden entries are left out before counting, so they leave no holes.
        var entries = _borderImage.Children.OfType<TapeButton>().Where(entry => entry.Active).ToList();
        // Rounded up: 7 entries need 4 rows, as do 8.
        var rows = (entries.Count + 1) / 2;
        // 4 rows need 4 * 88 + 80 = 432 and keep the least height of 520; 6 rows need 608 and
        // stretch the sheet.
        _borderImage.Size = (Width, Math.Max(Height, rows * RowHeight + 80));
        // Half the spare height goes above the rows: 58 + (520 - 352 - 80) / 2 = 102 for 4 rows,
        // and just 58 once the sheet has grown. The height is read from the sheet, so its size
        // must be set first.
        var top = 58 + (_borderImage.Height - rows * RowHeight - 80) / 2;
        var isOdd = entries.Count % 2 == 1;
        for (var i = 0; i < entries.Count; i++)
        {
            // With an odd count the first entry fills places 0 and 1, and the others move on by
            // one. Of 7 entries, the second gets place 2, which is row 1 on the left, and the last
            // gets place 7, row 3 on the right.
            var place = isOdd && i > 0 ? i + 1 : i;
            // The wide entry measures 280 + 262 = 542 and so ends level with the right column.
            entries[i].At(left + place % 2 * pitch, top + place / 2 * RowHeight, isOdd && i == 0 ? pitch + width : width, 64);
        }
    }

    /// <summary>The menu makes room for a screen, and is gone when the player comes back from it.</summary>
    private async Task ShowScreen(Func<Task> show)
    {
        // Also the sign by which ClosePopup knows that a screen is open. The shade is not touched
        // and stays behind the screen.
        _borderImage.Active = false;
        _turnSummary.Object.Active = false;
        // The button could neither open nor close anything now.
        MenuButton.Active = false;
        await show();
        Object.Destroy();
    }

    private SceneObject MenuButton => _gameManager.GetButtonMainMenu().Object;

    /// <summary>
    /// The screen is placed under the menu's parent, beside the menu and not inside it.
    /// </summary>
    private SceneObject Create(string path) => _gameManager.CreateObject(Object.Parent!, path);
}
