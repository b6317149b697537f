/*
 * Fills the screen with two grids of achievements, of which one is visible at a time. Create
 * builds the scene and passes its parts to the component; ShowAchievements connects the buttons,
 * builds both grids and waits for the popup to close. When the window is resized both grids are
 * built anew inside containers that stay, so the chosen view is kept. A special victory tapped in
 * the fighters' grid calls back into this class, which shows its description in a box.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>All achievements in a grid: by fighter, or by boss.</summary>
internal sealed class AchievementsPopup : Component
{
    private bool _isDone;
    private bool _isFighters;

    internal required SceneObject _containerByFighters;
    internal required SceneObject _containerByBosses;
    internal required TapeButton _doneButton;
    internal required TapeButton _toggleButton;

    /// <summary>Explains one special victory.</summary>
    internal required SceneObject _achievementInfoBox;
    internal required Label _achievementInfoText;

    public static SceneObject Create()
    {
        // The caption stays empty until ShowView sets it for the first view.
        var toggle = new DialogButton("", "SwapHorizontal", 25, ButtonKind.Other);
        var done = new DialogButton("DONE", "CheckBold", 26);
        var infoText = new Label { FontSize = 26, Color = Inks.Bone, BoldColor = Inks.Gold, Wrap = true, Size = (540, 100) };
        var info = new Sheet { Size = (600, 150), Active = false, Children = [infoText], Components = [new Clickable()] };
        var popup = new AchievementsPopup
        {
            _containerByFighters = new SceneObject { Stretch = true },
            _containerByBosses = new SceneObject { Stretch = true },
            _doneButton = done,
            _toggleButton = toggle,
            _achievementInfoBox = info,
            _achievementInfoText = infoText,
        };
        return new TableWall
        {
            HitTarget = true,
            Stretch = true,
            IsOpaque = true,
            Children =
            [
                new Heading { Stretch = true },
                popup._containerByFighters,
                popup._containerByBosses,
                PlaceRight(toggle, 272, 176),
                PlaceRight(done, 70, 176),
                info,
            ],
            Components = [new Canvas(), popup],
        };

        static TapeButton PlaceRight(TapeButton button, float margin, float width)
        {
            button.AnchorMin = button.AnchorMax = (1, 1);
            button.Size = (width, 40);
            // Counts from the right edge of the screen to the middle of the button. DONE covers 70
            // to 246 and the toggle 272 to 448, which leaves 26 between them.
            button.Position = (-margin - width / 2, -28);
            return button;
        }
    }

    public Task ShowAchievements(GameManager gameManager) => ShowAchievements(gameManager, false);

    /// <summary>Completes when the player is done.</summary>
    public async Task ShowAchievements(GameManager gameManager, bool isBosses)
    {
        _toggleButton.OnClick = ToggleView;
        _doneButton.OnClick = ClosePopup;
        _achievementInfoBox.Get<Clickable>()!.SetOnClick(HideAchievementInfo);
        BuildGrids();
        // The scene outlives the popup, so OnDestroy has to take this handler off again. Otherwise
        // a later resize would build grids for a popup that is gone.
        Host.Current.Scene.Resized += BuildGrids;
        ShowView(!isBosses);

        // The second condition ends the wait when the popup is destroyed without a tap on DONE.
        await Time.UntilClosed(() => _isDone || IsDestroyed);
        Object.Destroy();
    }

    public override void OnDestroy() => Host.Current.Scene.Resized -= BuildGrids;

    public void ToggleView()
    {
        // The box explains a row that only the fighters' grid has, so it must not stay open over
        // the other view.
        HideAchievementInfo();
        ShowView(!_isFighters);
    }

    public void ClosePopup() => _isDone = true;

    public void ShowSpecialVictoryDescription(AchievementsModel.SpecialVictories victory)
    {
        _achievementInfoText.Text = AchievementsModel.GetInstance().GetSpecialVictoryDescription(victory);
        _achievementInfoBox.Active = true;
    }

    public void HideAchievementInfo() => _achievementInfoBox.Active = false;

    /// <summary>A grid is made to the measure of the window.</summary>
    private void BuildGrids()
    {
        // ToList makes a copy, so the loop does not depend on the Children collections while their
        // grids are being destroyed.
        foreach (var grid in _containerByFighters.Children.Concat(_containerByBosses.Children).ToList())
            grid.Destroy();
        _containerByFighters.Add(AchievementsGrid.CreateByFighters(ShowSpecialVictoryDescription));
        _containerByBosses.Add(AchievementsGrid.CreateByBosses());
    }

    private void ShowView(bool isFighters)
    {
        _isFighters = isFighters;
        _containerByFighters.Active = isFighters;
        _containerByBosses.Active = !isFighters;
        // Names the view that a tap leads to, not the one on show.
        _toggleButton.Caption = isFighters ? "BOSSES" : "FIGHTERS";
    }

    /// <summary>The name of the screen on an ink band.</summary>
    private sealed class Heading : SceneObject
    {
        public override void Paint(SKCanvas canvas)
        {
            float left = -Width / 2, top = -Height / 2;
            // As left is negative, -left is the right edge. The band is 60 high at the left and
            // narrows to 46 at the right.
            canvas.Polygon(Inks.Ink, (left, top), (-left, top), (-left, top + 46), (left, top + 60));
            // Moves the title clear of the main menu button.
            left += GameManager.Find().GetButtonMainMenu().RoomAtLeft;
            canvas.Text("ACHIEVEMENTS", left + 26, top + 29, Lettering.Title(42), Inks.Bone);
        }
    }
}
