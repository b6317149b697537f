namespace Ostrovane.Ui;

/// <summary>While the game is paused the card is back in its place, where the player can look at it like at any other.</summary>
partial class CardPopup
{
    private bool HasPlace =>
        _cardModel.GetAssignedArea() != null || _cardModel.IsDiscarded() && _cardModel.GetCardType() != CardModel.CardType.Loot;

    public override void PausePopup()
    {
        // A card on its way back for good goes on, and nothing of its dialog comes back.
        if (_isClosing)
            return;

        _isPaused = true;
        if (_minimized)
        {
            PauseCleanup();
            return;
        }

        _allButtonPanel.Active = false;
        _shader.Active = false;
        _gameManager.ResetNav(false);
        if (HasPlace)
            View.DoGradualTransformToTarget(_moveTime, true, PauseCleanup);
        else
            View.DoMoveOffScreen(PauseCleanup);
    }

    public override void UnPausePopup()
    {
        if (!_isPaused)
            return;

        _isPaused = false;
        if (_minimized || _isDone)
            return;

        _cardObject!.Active = true;
        _cardObject.Scale = _originalScale;
        _cardObject.WorldPosition = _originalPosition;
        _cardObject.Rotation = _originalRotation;
        if (_isShaderShown)
            FadeInShader();

        if (!HasPlace)
        {
            View.DoMoveIn(UnPauseCleanup);
            return;
        }
        View.DoGradualTransformFromTarget(_moveTime, true, UnPauseCleanup);
        _cardModel.SetRevealed(false);
        _gameManager.ResetNav(true);
    }

    // Both ask for the dialog's own pause: in the editor the game counts as paused all along.
    private void PauseCleanup()
    {
        if (!_isPaused)
            return;

        _cardModel.SetRevealed(true);
        _gameManager.ResetNav(true);
        _cardObject!.Active = false;
    }

    private void UnPauseCleanup()
    {
        if (!_isPaused)
            _allButtonPanel.Active = true;
    }
}
