/*
 * Shows a list of newly unlocked fighters and achievements and waits until the player closes it.
 * Create builds the sheet and hands its parts to the component. ShowAchievementsAdded then fills
 * the list, fits the sheet to it and waits for the flag that the button sets. The flag is not
 * reset and the object is destroyed at the end, so a popup serves for one showing.
 */
using Ostrovane.Art;

namespace Ostrovane.Ui;

/// <summary>What the game that was just won has earned: new fighters first, then achievements.</summary>
internal sealed class AchievementsAddedPopup : GameplayPopup
{
    private const float UnlockHeight = 75;
    private const float AchievementHeight = 60;

    private bool _isDone;

    internal required Sheet _sheet;
    internal required ScrollSheet _list;
    internal required TapeButton _doneButton;

    public static SceneObject Create()
    {
        var done = new DialogButton("DONE", "CheckBold", 32);
        var list = new ScrollSheet { BarInks = (Inks.Line, Inks.Ash) };
        var sheet = new Sheet("EARNED") { TitleSize = 50, Children = [list, done] };
        return new SceneObject
        {
            Children = [new Shade(0.59f) { Size = Shade.Everything }, sheet],
            Components = [new Canvas(), new AchievementsAddedPopup { _sheet = sheet, _list = list, _doneButton = done }],
        };
    }

    public async Task ShowAchievementsAdded(GameManager gameManager)
    {
        _doneButton.OnClick = ClosePopup;
        var achievements = AchievementsModel.GetInstance();
        var top = 0f;
        foreach (var fighter in achievements.GetUnlocksAdded())
            AddRow(EarnedRows.CreateUnlock((int)fighter), UnlockHeight).Get<FighterUnlock>()!.Show((int)fighter);
        foreach (var text in achievements.GetAchievementsAdded())
            AddRow(EarnedRows.CreateAchievement(), AchievementHeight).Get<Achievement>()!.Show(text, true);
        Layout(top);
        gameManager.GetSoundManager().PlaySound(SoundManager.Effect.Achievement);

        await WaitFor(() => _isDone);
        Object.Destroy();

        SceneObject AddRow(SceneObject row, float height)
        {
            // The row goes below those before it, since top belongs to the enclosing method. In
            // the end top is the height of the whole list: two unlocks and three achievements give
            // 2 * 75 + 3 * 60 = 330.
            _list.Area.Content.Add(row.At(0, top, EarnedRows.Width, height));
            top += height;
            return row;
        }
    }

    public void ClosePopup() => _isDone = true;

    /// <summary>The sheet stands on a line near the foot of the screen and is as high as its list, up to a limit.</summary>
    private void Layout(float contentHeight)
    {
        const float width = 760, head = 50, foot = 104, highest = 480, ground = -353;
        // Beyond 480 only the content grows, not the sheet: rows of 600 give a list of 480 and a
        // sheet of 50 + 480 + 104 = 634.
        var listHeight = Math.Min(contentHeight, highest);
        _sheet.Size = (width, head + listHeight + foot);
        // Half the height is added because the position is that of the middle. The lower edge so
        // stays at -353 for a list of any length.
        _sheet.Position = (0, ground + _sheet.Height / 2);
        _list.At(36, head, width - 42, listHeight);
        _list.Area.Content.Size = (EarnedRows.Width, contentHeight);
        _doneButton.At(width / 2 - 110, _sheet.Height - 74, 220, 54);
    }
}
