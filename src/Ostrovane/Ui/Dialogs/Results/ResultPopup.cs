namespace Ostrovane.Ui;

/// <summary>How a game ended: a panel over the art of a card. The player leaves it by one of its buttons.</summary>
internal abstract class ResultPopup : GameplayPopup
{
    protected GameManager _gameManager = null!;
    protected bool _victory;

    /// <summary>The player has chosen how to go on.</summary>
    private bool _isHidden;

    internal required Image _backgroundArtImage;
    internal required SceneObject _borderImage;

    protected void SetResult(GameManager gameManager, bool victory)
    {
        _gameManager = gameManager;
        _victory = victory;
    }

    /// <summary>The reason and, when the stage's count has run full, a second line that says so: the art hides the table.</summary>
    protected string Explain(string reason)
    {
        var count = _gameManager.GetStage().GetDanger();
        return _victory || count == null || count.GetProgressCurrent() < count.GetProgressMax()
            ? reason
            : $"{reason}\nThe stage has beaten you. {count.GetText()} {count.GetProgressMax()}/{count.GetProgressMax()}";
    }

    /// <summary>The art of one of the winner's cards: of the fighter on display, else of any fighter, or of the enemy.</summary>
    protected Sprite? PickArt()
    {
        var card = _victory
            ? (_gameManager.GetDisplayedFighter() ?? Host.Current.Decoration.Pick(_gameManager.GetFighters())).GetRandomCardForArt()
            : _gameManager.GetEnemy().GetRandomCardForArt();
        return card.GetComponentSprite(CardModel.CardComponent.Art);
    }

    protected void ShowPopup()
    {
        _borderImage.Get<CardReveal>()!.DoMoveIn();
        if (_backgroundArtImage.Sprite != null)
        {
            _backgroundArtImage.Get<AutoScroll>()!.Reset();
            _backgroundArtImage.Get<ImageFade>()!.DoFadeIn();
        }
        var verdict = _victory ? SoundManager.Announcement.Victory : SoundManager.Announcement.ItsOver;
        _gameManager.GetSoundManager().PlayDelayedSound(verdict, 1);
    }

    /// <summary>Whether the player has not chosen before: a second tap changes nothing.</summary>
    protected bool IsFirstChoice()
    {
        var isFirst = !_isHidden;
        _isHidden = true;
        return isFirst;
    }

    /// <summary>Goes on once the panel has moved out and the player has seen what a victory has earned.</summary>
    protected void Leave(Action goOn) => _borderImage.Get<CardReveal>()!.DoMoveOut(() => ShowEarned(goOn).Forget());

    private async Task ShowEarned(Action goOn)
    {
        if (_victory)
            await _gameManager.AddAchievements();
        goOn();
        Object.Destroy();
    }
}
