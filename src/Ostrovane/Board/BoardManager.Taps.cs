namespace Ostrovane.Board;

// What the player does on the board: build the answer of a choice, look at what stands there, or zoom.
partial class BoardManager : IPointerClick, IPinch
{
    /// <summary>For so long the rest of a quick series of taps belongs to the one that has completed an answer.</summary>
    private const double AnswerTime = 0.6;

    /// <summary>The choice whose answer is being paid for or taken over. Taps change it no more.</summary>
    private BoardInteractionStatus? _answeredStatus;

    private double _lastAnswer = -AnswerTime;

    public void PointerClick(PointerEvent pointer)
    {
        // A tap at another place is meant.
        if (pointer.ClickCount == 1)
            _lastAnswer = -AnswerTime;
        var isDoubleTap = pointer.ClickCount == 2;
        var isAfterAnswer = Time.Now - _lastAnswer < AnswerTime;

        // After an answer the next quick taps would meet whatever comes of it.
        var container = _gameManager.GetBoardContainer();
        if (isAfterAnswer || container.IsZooming() || _grid.GetHexAtPosition(Object.ToLocal(pointer.Position)) is not { } hex)
            return;

        var isAnswered = false;
        if (IsChoosing())
            isAnswered = TapChoice(hex);
        else
            ShowWhatStandsOn(hex, isDoubleTap);
        if (isAnswered)
            _lastAnswer = Time.Now;

        if (isDoubleTap && !isAnswered)
            container.ZoomBoard();
    }

    public void Pinch(PointerEvent pointer)
    {
        var container = _gameManager.GetBoardContainer();
        if (container.IsZooming())
            return;

        if (pointer.Pinch > 1)
            container.ZoomBoardIn();
        else
            container.ZoomBoardOut();
    }

    /// <summary>Accepts the answer that the player has built, unless payment or tutorial send him back to the choice.</summary>
    public async Task InteractionDone()
    {
        var status = _interactionStatus;
        if (status == _answeredStatus || status.IsComplete)
            return;

        _answeredStatus = status;
        try
        {
            if (_pathToken != null && !await PayMovementCost())
            {
                if (!status.IsAborted)
                    ClearPath();
                return;
            }

            if (!status.IsAborted && IsExpectedByTutorial())
                status.IsComplete = true;
            else if (!status.IsAborted && _targetTokenCandidates != null)
                DropTargets();
        }
        finally
        {
            if (_answeredStatus == status)
                _answeredStatus = null;
        }
    }

    /// <summary>While the player has paused the game, taps only show things.</summary>
    private bool IsChoosing() =>
        (_pathToken != null || _targetHexCandidates != null || _targetTokenCandidates != null)
        && (!_gameManager.IsPaused() || _gameManager.IsEditMode());

    /// <summary>True when the tap has completed the answer.</summary>
    private bool TapChoice(Hex hex)
    {
        if (_interactionStatus == _answeredStatus || _interactionStatus.IsComplete)
            return true;

        return _pathToken != null ? TapPath(_pathToken, hex)
            : _targetHexCandidates != null ? TapHex(hex)
            : TapToken(hex);
    }

    private bool TapPath(BoardToken token, Hex hex)
    {
        if (_path.LastOrDefault() == hex)
        {
            PlaySound(SoundManager.UIAudio.Click);
            InteractionDone().Forget();
            return true;
        }

        PlaySound(SoundManager.UIAudio.ClickShort);

        // Who has fallen since the choice began goes nowhere.
        if (token.GetHex() is not { } start)
        {
            ClearPath();
            return false;
        }

        if (!ExtendPath(token, hex))
        {
            ClearPath();
            _path = GetPath(token, start, hex, _pathRange, _pathCanSelectStart);
        }

        for (var i = 0; i < _path.Count; i++)
            _path[i].ShowStep(i + 1, i == _path.Count - 1, i == 0 ? start : _path[i - 1]);
        return false;
    }

    /// <summary>Goes on from the path's end, if that leads to the space within the range.</summary>
    private bool ExtendPath(BoardToken token, Hex hex)
    {
        if (_path.Count == 0 || _path.Count >= _pathRange)
            return false;

        var extension = GetPath(token, _path[^1], hex, _pathRange - _path.Count, _pathCanSelectStart);
        if (extension.LastOrDefault() != hex)
            return false;

        _path.AddRange(extension);
        return true;
    }

    private void ClearPath()
    {
        ClearHighlights();
        _path = [];
    }

    private bool TapHex(Hex hex)
    {
        if (!_targetHexCandidates!.Contains(hex))
            return false;

        PlaySound(SoundManager.UIAudio.ClickShort);
        _targetHex = hex;
        InteractionDone().Forget();
        return true;
    }

    private bool TapToken(Hex hex)
    {
        var candidates = _targetTokenCandidates!;
        if (GetTokensOn(hex).Find(candidates.Contains) is not { } tapped)
            return false;

        PlaySound(SoundManager.UIAudio.ClickShort);
        if (!_targetTokens.Remove(tapped))
            _targetTokens.Add(tapped);

        ShowCandidates();

        if (_targetTokens.Count < Math.Min(_targetCount, candidates.Count(token => token.GetHex() != null)))
            return false;
        InteractionDone().Forget();
        return true;
    }

    /// <summary>A refused target would stay chosen, and spoil the right one.</summary>
    private void DropTargets()
    {
        _targetTokens.Clear();
        ShowCandidates();
    }

    private void ShowWhatStandsOn(Hex hex, bool isDoubleTap)
    {
        if (GetTokensOn(hex).FirstOrDefault() is { } token)
        {
            token.ShowInNav();
        }
        else if (!isDoubleTap)
        {
            PlaySound(SoundManager.UIAudio.ClickBack);
            _gameManager.GetVFXManager().ShowEffect(VFXManager.Effect.DustPoof, hex);
        }
    }

    /// <summary>The occupant first, then the objectives under it.</summary>
    private static List<BoardToken> GetTokensOn(Hex hex) =>
        hex.GetToken() is { } token ? [token, .. hex.GetObjectiveTokens()] : hex.GetObjectiveTokens();

    private bool IsExpectedByTutorial()
    {
        var tutorial = _gameManager.GetTutorialManager();
        if (_pathToken != null)
            return tutorial.CompleteMoveStep(GetName(_path.LastOrDefault() ?? _pathToken.GetHex()));
        if (_targetTokenCandidates != null)
            return tutorial.CompleteTargetTokens(GetName(_targetTokens.Count == 1 ? _targetTokens[0].GetHex() : null));
        return true;

        static string GetName(Hex? hex) => hex?.GetIndex().ToString() ?? "";
    }

    private void PlaySound(SoundManager.UIAudio sound) => _gameManager.GetSoundManager().PlaySound(sound);
}
