/*
 * Fills a two-column StepMenu with the options and passes the clicks on, nearly all to the title
 * screen. Create makes the buttons, ShowOptionsMenu then sets _titleScreen, and Start connects the
 * two, so the screen has to be set before Start runs.
 */
using Ostrovane.Ui;

namespace Ostrovane.Frontend;

/// <summary>The options between games.</summary>
internal sealed class OptionsMenuStep : Component
{
    internal TitleScreen _titleScreen = null!;
    internal required TapeButton _settingsButton;
    internal required TapeButton _achievementsButton;
    internal required TapeButton _tutorialButton;
    internal required TapeButton _iconKeyButton;
    internal required TapeButton _creditsButton;

    /// <summary>Only when the rule book has a page.</summary>
    internal TapeButton? _rulebookButton;
    internal required TapeButton _doneButton;

    public static SceneObject Create()
    {
        var menu = new StepMenu("OPTIONS", columns: 2);
        // The initializers run from top to bottom, and that order is the order on screen. AddDone
        // stays last, since it places its button below the entries counted so far.
        menu.Add(new OptionsMenuStep
        {
            _settingsButton = menu.AddEntry("SETTINGS", "Cog"),
            _achievementsButton = menu.AddEntry("ACHIEVEMENTS", "Star"),
            _tutorialButton = menu.AddEntry("TUTORIAL", "School"),
            _iconKeyButton = menu.AddEntry("ICON KEY", "HelpCircle"),
            _creditsButton = menu.AddEntry("CREDITS", "AccountGroup"),
            _rulebookButton = Links.RuleBook.Length > 0 ? menu.AddEntry("RULE BOOK", "BookOpenVariant") : null,
            _doneButton = menu.AddDone(),
        });
        return menu;
    }

    public override void Start()
    {
        _settingsButton.OnClick = () => _titleScreen.ShowSettings().Forget();
        _achievementsButton.OnClick = () => _titleScreen.ShowAchievements().Forget();
        _iconKeyButton.OnClick = () => _titleScreen.ShowIconKey().Forget();
        _creditsButton.OnClick = () => _titleScreen.ShowCredits().Forget();
        _doneButton.OnClick = GoBack;
        // This reads _titleScreen at once, while the lambdas above read it only on a click.
        _tutorialButton.OnClick = _titleScreen.StartTutorial;
        _rulebookButton?.OnClick = OpenRulebook;
    }

    public void GoBack() => _titleScreen.ShowTitleScreen();

    public static void OpenRulebook() => Host.Current.Platform.OpenUrl(Links.RuleBook);
}
