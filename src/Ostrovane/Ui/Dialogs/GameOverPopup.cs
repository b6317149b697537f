/*
 * Shows the result of a game over a card's art and lets the player restart or exit. Create builds
 * the tree and Start wires the two buttons. ShowGameOver has to run before a button is pressed,
 * because it stores the game manager and the result that the handlers read. Both choices pass
 * through Leave, which moves the border out and hands the chosen action on as the callback; that
 * action ends by destroying the object.
 */
namespace Ostrovane.Ui;

/// <summary>The result of an arcade game, over the art of a card.</summary>
internal sealed class GameOverPopup : GameplayPopup
{
    private GameManager _gameManager = null!;
    private bool _victory;

    /// <summary>The player has chosen how to go on.</summary>
    private bool _isHidden;

    internal required Image _backgroundArtImage;
    internal required SceneObject _borderImage;
    internal required ResultBanner _resultText;
    internal required TapeButton _restartButton;
    internal required TapeButton _exitButton;

    public static SceneObject Create()
    {
        var art = ResultArt.Create();
        var banner = new ResultBanner();
        var restart = CreateButton("RESTART", "Restore", ButtonKind.Other, -125);
        var exit = CreateButton("EXIT", "ExitRun", ButtonKind.Main, 127);
        var border = new SceneObject { Stretch = true, Children = [banner, restart, exit], Components = [new CardReveal()] };
        return new SceneObject
        {
            Stretch = true,
            Children = [art, border],
            Components =
            [
                new Canvas(),
                new GameOverPopup { _backgroundArtImage = art, _borderImage = border, _resultText = banner, _restartButton = restart, _exitButton = exit },
            ],
        };

        static TapeButton CreateButton(string caption, string icon, ButtonKind kind, float x) => new(caption, icon)
        {
            Kind = kind,
            CaptionSize = 32,
            Size = (224, 58),
            Anchor = (0.5f, 0),
            Position = (x, 45),
            Components = [new ButtonSound()],
        };
    }

    public override void Start()
    {
        _restartButton.OnClick = RestartGame;
        _exitButton.OnClick = ExitGame;
    }

    public void ShowGameOver(GameManager gameManager, bool victory)
    {
        _gameManager = gameManager;
        _victory = victory;
        // A victory shows the displayed fighter, or a random one when none is displayed; a defeat
        // shows the enemy.
        var card = victory
            ? (gameManager.GetDisplayedFighter() ?? Host.Current.Random.Pick(gameManager.GetFighters())).GetRandomCardForArt()
            : gameManager.GetEnemy().GetRandomCardForArt();
        _backgroundArtImage.Sprite = card.GetComponentSprite(CardModel.CardComponent.Art);
        _resultText.IsVictory = victory;
        ShowPopup();
        gameManager.GetSoundManager().PlayDelayedSound(victory ? SoundManager.Announcement.Victory : SoundManager.Announcement.ItsOver, 1);
    }

    public void ShowPopup()
    {
        // Position and scroll are reset first, so that a repeated call starts from the same
        // picture.
        _borderImage.LocalPosition = Vector.Zero;
        _borderImage.Get<CardReveal>()!.DoMoveIn();
        _backgroundArtImage.Get<AutoScroll>()!.Reset();
        _backgroundArtImage.Get<ImageFade>()!.DoFadeIn();
    }

    public void RestartGame() => Leave(() =>
    {
        _gameManager.RestartGame();
        Object.Destroy();
    });

    /// <summary>After a victory the player first sees what it has earned.</summary>
    public void ExitGame() => Leave(() => Exit().Forget());

    private async Task Exit()
    {
        // Leaving waits until the achievements have been dealt with; after a defeat this step is
        // skipped.
        if (_victory)
            await _gameManager.AddAchievements();
        _gameManager.ExitGame();
        Object.Destroy();
    }

    /// <summary>Only the first choice counts.</summary>
    private void Leave(Action then)
    {
        if (_isHidden)
            return;
        // Set before the move starts and never cleared, so a second press on either button ends at
        // the check above.
        _isHidden = true;
        _borderImage.Get<CardReveal>()!.DoMoveOut(then);
    }
}
