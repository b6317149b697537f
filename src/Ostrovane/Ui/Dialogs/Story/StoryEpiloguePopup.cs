/*
 * Builds and runs the panel that closes a part of a story. Create lays out the objects and Start
 * wires the buttons; ShowEpilogue then fills the sheet and moves it in. A team story offers its
 * ways on at once, while a hero story first shows only the upgrade button, and ChooseUpgrades
 * brings the other buttons afterwards. Next and exit both run through LeavePart, which lets one
 * choice pass, moves the story on and hands the last step to Leave. ShowEpilogue must come before
 * any tap, since the handlers read the story and the game manager it stores.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>Ends a part of a story: what became of it, and the ways on. The fighter of a hero story first chooses his upgrades.</summary>
internal sealed class StoryEpiloguePopup : ResultPopup
{
    private const float Width = 640;
    private const float TextTop = 67;
    private const float LargestText = 390;

    private StoryModel _story = null!;
    /// <summary>
    /// Set in ShowEpilogue before ShowWaysOn reads it; while true, the next button stays hidden.
    /// </summary>
    private bool _isLastPart;

    internal required Sheet _sheet;
    internal required StoryText _epilogueText;
    internal required Label _reasonText;
    internal required Image _reasonVictoryImage;
    internal required Image _reasonDefeatImage;
    internal required StoryPartBar _heroStoryIndicatorBar;
    internal required StoryPartBar _teamStoryIndicatorBar;
    internal required TapeButton _upgradeButton;
    internal required TapeButton _nextButton;
    internal required TapeButton _exitButton;

    /// <summary>What the sheet holds besides the text.</summary>
    internal int _additionalHeight = 290;

    public static SceneObject Create()
    {
        var art = ResultArt.Create();
        var text = new StoryText(25);
        // Both discs lie on the same spot, and ShowEpilogue leaves just one of them active.
        var won = new Image("Sprites/Results/DiscWon").At(24, 9, 44, 44);
        var failed = new Image("Sprites/Results/DiscFailed").At(24, 9, 44, 44);
        var reason = new Label
        {
            FontSize = 28,
            Weight = 800,
            FontWidth = 80,
            Color = Inks.Bone,
            Align = SKTextAlign.Left,
            Wrap = true,
            LineHeight = 1.1f,
        };
        var heroParts = new StoryPartBar(3).AtFoot(30, 35, 3 * 62, 54);
        // Five hexagons get 49 each instead of 62, so the bar ends at 30 + 245 = 275. With 62 it
        // would reach 340 and run under the exit button, which starts at 310 - 22 = 288.
        var teamParts = new StoryPartBar(5).AtFoot(30, 35, 5 * 49, 54);
        // The three buttons share one strip 294 wide. Upgrade fills it alone; later exit takes -22
        // to 96 and next 106 to 294, so upgrade must be hidden before the other two appear.
        var upgrade = new DialogButton("CHOOSE UPGRADES", "ChevronDoubleUp", 26);
        var exit = new DialogButton("EXIT", "ExitRun", 26, ButtonKind.Other);
        var next = new DialogButton("NEXT PART", "ArrowRightBold", 26);
        var sheet = new Sheet
        {
            IsPaper = true,
            TitleSize = 52,
            AnchorMin = (1, 0.5f),
            AnchorMax = (1, 0.5f),
            Position = (-44 - Width / 2, -16),
            Children =
            [
                text,
                new ReasonTape { Children = [won, failed, reason.At(84, 4, Width - 150, 54)] }.AtFoot(24, 134, Width - 48, 62),
                heroParts, teamParts,
                new SceneObject
                {
                    Children = [upgrade.At(0, 0, 294, 62), exit.At(-22, 0, 118, 62), next.At(106, 0, 188, 62)],
                }.AtFoot(Width - 330, 32, 294, 62),
            ],
        };
        var border = new SceneObject { Stretch = true, Children = [sheet], Components = [new CardReveal()] };
        return new SceneObject
        {
            Stretch = true,
            Children = [art, border],
            Components =
            [
                new Canvas(),
                new StoryEpiloguePopup
                {
                    _backgroundArtImage = art,
                    _borderImage = border,
                    _sheet = sheet,
                    _epilogueText = text,
                    _reasonText = reason,
                    _reasonVictoryImage = won,
                    _reasonDefeatImage = failed,
                    _heroStoryIndicatorBar = heroParts,
                    _teamStoryIndicatorBar = teamParts,
                    _upgradeButton = upgrade,
                    _nextButton = next,
                    _exitButton = exit,
                },
            ],
        };
    }

    public override void Start()
    {
        _upgradeButton.OnClick = () => ChooseUpgrades().Forget();
        _nextButton.OnClick = () => GoToNextPart().Forget();
        _exitButton.OnClick = () => ExitGame().Forget();
    }

    public void ShowEpilogue(GameManager gameManager, bool victory, StoryModel story, string reason)
    {
        // Comes first because PickArt and Explain read the game manager and the verdict stored
        // here.
        SetResult(gameManager, victory);
        _story = story;
        _backgroundArtImage.Sprite = ResultArt.BesideSheet(PickArt());
        _sheet.Title = story.GetDisplayName();
        _sheet.Spot = Posters.LeadOf(story).Spot;
        ShowText(story.GetEpilogueText(victory));
        _reasonText.Text = Explain(reason);
        _reasonVictoryImage.Active = victory;
        _reasonDefeatImage.Active = !victory;

        var isHeroStory = story is HeroStoryModel;
        _heroStoryIndicatorBar.Active = isHeroStory;
        _teamStoryIndicatorBar.Active = !isHeroStory;
        // This part's result is appended by hand, since the story moves on only in LeavePart. With
        // one part won before and this one lost, the list is won, failed, and the third hexagon is
        // marked as next. Both bars get the list, but only one is active.
        _heroStoryIndicatorBar.Results = _teamStoryIndicatorBar.Results = [.. story.GetSuccesses(), victory];

        _isLastPart = story.IsLastPart();
        if (_isLastPart)
            OfferToComplete();
        // In a hero story the upgrade button stands alone, so the player can't leave before he has
        // opened the upgrades.
        _upgradeButton.Active = isHeroStory;
        ShowWaysOn(!isHeroStory);
        // Must follow the choice of art, because ShowPopup fades the background in only if it has
        // a sprite.
        ShowPopup();
    }

    public async Task ChooseUpgrades()
    {
        // Hidden before the first await, so a second tap can't open the upgrades twice.
        _upgradeButton.Active = false;
        try
        {
            // Prompts open again for the upgrades: the effect that has ended the game must have run out by then.
            await Time.Until(() => _gameManager.Session.IsIdle);
            // The cast holds because the button that leads here is active for hero stories only.
            await ((HeroStoryModel)_story).UpgradeStoryPool(_victory);
        }
        finally
        {
            // Runs even if the wait or the upgrade throws; otherwise the sheet would be left
            // without any button.
            ShowWaysOn(true);
        }
    }

    /// <summary>
    /// The lambda runs only after the panel has moved out and, on a victory, the achievements are
    /// added. By then the story has moved on, so the save holds its new state; the old game is
    /// cleared before the next one starts.
    /// </summary>
    public Task GoToNextPart() => LeavePart(() =>
    {
        _gameManager.SaveGame();
        _gameManager.ClearGame();
        _gameManager.StartGame(_story);
    });

    public Task ExitGame() => LeavePart(_gameManager.ExitGame);

    /// <summary>Both ways on record how the part went.</summary>
    private async Task LeavePart(Action goOn)
    {
        // The check also marks the choice as made, so next and exit can't both take effect, nor
        // one of them twice.
        if (!IsFirstChoice())
            return;
        // Awaited before Leave, so that the final step finds the story already moved on.
        await _story.GoToNextPart(_victory);
        Leave(goOn);
    }

    private void ShowWaysOn(bool isShown)
    {
        _exitButton.Active = isShown;
        _nextButton.Active = isShown && !_isLastPart;
    }

    /// <summary>After the last part there is only one way.</summary>
    private void OfferToComplete()
    {
        // The button keeps its ExitGame handler and changes only its looks. It widens to the full
        // 294 because the next button never appears after the last part.
        _exitButton.Caption = "COMPLETE STORY";
        _exitButton.Icon = "CheckBold";
        _exitButton.Kind = ButtonKind.Main;
        _exitButton.At(0, 0, 294, 62);
    }

    /// <summary>The sheet is as high as its text asks for; a very long text is written smaller.</summary>
    private void ShowText(string text)
    {
        const float textWidth = Width - 76;
        _epilogueText.Text = text;
        // Capped at 390, so the sheet is at most 390 + 290 = 680 high. A text that needs 200 gives
        // a sheet of 490.
        var height = Math.Min(_epilogueText.HeightFor(textWidth), LargestText);
        _epilogueText.At(38, TextTop, textWidth, height);
        _sheet.Size = (Width, height + _additionalHeight);
    }

    private sealed class ReasonTape : SceneObject
    {
        /// <summary>
        /// The origin is the middle of the object, so the edges lie half a width and half a height
        /// away.
        /// </summary>
        public override void Paint(SKCanvas canvas) =>
            canvas.Tape(new(-Width / 2, -Height / 2, Width / 2, Height / 2), Inks.Ink, 0.4f, 0.4f);
    }
}
