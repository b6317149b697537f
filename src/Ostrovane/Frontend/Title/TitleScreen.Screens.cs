using Ostrovane.Ui;

namespace Ostrovane.Frontend;

// The options, and the screens that they open. From each the player comes back to the menu.
partial class TitleScreen
{
    internal string _optionsStepPath = "Prefabs/Frontend/OptionsMenuStep";
    internal string _storeStepPath = "Prefabs/Frontend/StoreStep";
    internal string _creditsStepPath = "Prefabs/Frontend/CreditsStep";
    internal string _tutorialStepPath = "Prefabs/Frontend/TutorialStep";
    internal string _settingsPopupPrefab = "Prefabs/Dialogs/SettingsPopup";
    internal string _achievementsPopupPrefab = "Prefabs/Dialogs/AchievementsPopup";

    /// <summary>Not behind a deck or the icon key, which lie in front of this screen until the player closes them.</summary>
    public void ShowOptionsMenu()
    {
        if (Host.Current.Find("UICanvas")!.Children.Any(viewer => viewer.Active))
            return;

        CreateStep(_optionsStepPath).Get<OptionsMenuStep>()!._titleScreen = this;
        ShowPoster();
    }

    private void ShowStore()
    {
        CreateStep(_storeStepPath).Get<StoreStep>()!._titleScreen = this;
        ShowPoster();
    }

    /// <summary>Goes back from the wall of the steps to the darkened poster.</summary>
    private void ShowPoster()
    {
        _wall.Active = _stagePreviewImage.Active = false;
        FadeIn(_shader);
    }

    public Task ShowSettings() => Visit(_settingsPopupPrefab, screen => screen.Get<SettingsPopup>()!.ShowSettings(GetGameManager()));

    public Task ShowAchievements() =>
        Visit(_achievementsPopupPrefab, screen => screen.Get<AchievementsPopup>()!.ShowAchievements(GetGameManager()));

    public Task ShowCredits() => Visit(_creditsStepPath, screen => screen.Get<CreditsStep>()!.ShowCredits());

    public async Task ShowIconKey()
    {
        DestroySteps();
        await GetGameManager().ShowIconKey();
        if (_step == null)
            ShowTitleScreen();
    }

    /// <summary>Shows a screen until the player is done with it. If he has opened another one meanwhile, that one stays.</summary>
    private async Task Visit(string path, Func<SceneObject, Task> show)
    {
        var screen = CreateStep(path);
        await show(screen);
        if (_step == screen)
            ShowTitleScreen();
    }

    /// <summary>Offers the tutorial at the first start.</summary>
    private void ShowTutorialStep()
    {
        _backgroundImage.Load("Sprites/UI/TitleOffer");
        CreateStep(_tutorialStepPath).Get<TutorialStep>()!._titleScreen = this;
        GetGameManager().GetSoundManager().StartMusic();
    }

    public void StartTutorial()
    {
        if (GetGameManager().GetTutorialManager().StartTutorial(GetGameManager()))
            Close();
    }
}
