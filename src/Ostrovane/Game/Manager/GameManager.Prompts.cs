using Ostrovane.Ui;

namespace Ostrovane.Game;

// What all prompts share: dialogs made from their templates, drawn above everything already open, and paused together.
partial class GameManager
{
    /// <summary>Whether cards can still be looked at.</summary>
    private bool CanZoom => _turn != Turn.GameOver || IsPaused();

    private static SceneObject ForegroundCanvas => Host.Current.Find("ForegroundCanvas")!;

    private static SceneObject UICanvas => Host.Current.Find("UICanvas")!;

    /// <summary>The dialog is only looked at: no effect waits for it, and it may stay open while one goes on.</summary>
    public static bool IsViewer(SceneObject dialog) => dialog.Parent == UICanvas;

    public SceneObject CreateObject(SceneObject parent, string templatePath) => CreateObject(parent, Resources.Create(templatePath));

    /// <summary>Puts a new object in front of everything under its parent's canvas and lines it up with the screen's halves.</summary>
    public SceneObject CreateObject(SceneObject parent, SceneObject created)
    {
        var hasCanvas = created.InChildren<Canvas>() != null;
        var sortingOrder = hasCanvas ? parent.InParents<SortingLayerStack>()?.GetNextSortingOrder() ?? 1 : 1;
        parent.Add(created);
        created.Scale = Vector.One;
        created.Get<MainLayout>()?.UpdateMainLayout(_navContainer.Object, _boardContainer.Object);

        if (hasCanvas && parent.InParents<Canvas>() != null)
            foreach (var canvas in created.AllInChildren<Canvas>())
                canvas.SortingOrder = sortingOrder;
        return created;
    }

    public SceneObject CreateForegroundObject(string templatePath) => CreateObject(ForegroundCanvas, templatePath);

    public SceneObject CreateUICanvasObject(string templatePath) => CreateObject(UICanvas, templatePath);

    /// <summary>For dialogs that zoom one of their own cards.</summary>
    public CardPopup? CreateZoomCardPopup(SceneObject parent) =>
        CanZoom || _isCleared ? CreateObject(parent, _cardPopupPrefab).Get<CardPopup>() : null;

    public string GetCardsCustomActionPopupPrefab() => _cardsCustomActionPopupPrefab;

    /// <summary>Holds up what the game waits for, so that no rule is asked in the pause, and clears the table for a look.</summary>
    public void PauseResolution()
    {
        _isPaused = true;
        Session.Hold();
        foreach (var popup in GetGameplayPopups())
            popup.SetPaused(true);
        _boardManager.Pause();
    }

    public void UnPauseResolution()
    {
        EndPause();
        Resume().Forget();

        async Task Resume()
        {
            await CloseCardPopups();

            // The player may have paused again meanwhile.
            if (_isPaused)
                return;
            foreach (var popup in GetGameplayPopups())
                popup.SetPaused(false);
            _boardManager.UnPause();
            ResetNav(true);
        }
    }

    private void EndPause()
    {
        _isPaused = false;
        Session.Release();
    }

    /// <summary>Closes what the player has only opened to read; a card that waits for an answer stays.</summary>
    public async Task CloseCardPopups()
    {
        // Chosen before the first wait: a card that comes back from a pause meanwhile is about to act.
        foreach (var child in ForegroundCanvas.Children.Reverse().Where(IsOnlyRead).ToList())
        {
            if (child.Get<CardsPopup>() is { } cards)
                cards.ClosePopup();
            else if (IsOnlyRead(child))
                await child.Get<CardPopup>()!.ClosePopup();
        }

        static bool IsOnlyRead(SceneObject child) => child.Get<CardsPopup>() != null || child.Get<CardPopup>() is { IsOnlyRead: true };
    }

    /// <summary>Offers on the cards that are open to be read what can be done with them now.</summary>
    public void RefreshReadCards()
    {
        foreach (var child in ForegroundCanvas.Children.ToList())
            child.Get<CardPopup>()?.RefreshActions();
    }

    /// <summary>What is open follows the window's size and the side of the column.</summary>
    private void RealignDialogs()
    {
        // Cards fly to and from their places in the panels, and those have moved.
        if (IsGameStarted())
            _navContainer.ResetNav(true);
        foreach (var dialog in ForegroundCanvas.Children.Concat(UICanvas.Children).ToList())
        {
            dialog.Get<MainLayout>()?.Realign(_navContainer.Object, _boardContainer.Object);
            dialog.Get<IFollowsScreen>()?.FollowScreen();
        }
    }

    private T OpenDialog<T>(string templatePath) where T : class
    {
        var dialog = CreateForegroundObject(templatePath);
        _tutorialManager.MakeRoomFor(dialog);
        return dialog.Get<T>()!;
    }

    private T OpenViewer<T>(string templatePath) where T : class => CreateUICanvasObject(templatePath).Get<T>()!;

    private static List<GameplayPopup> GetGameplayPopups() =>
        [.. ForegroundCanvas.Children.Reverse().Concat(UICanvas.Children.Reverse())
            .Select(child => child.Get<GameplayPopup>()).OfType<GameplayPopup>()];
}
