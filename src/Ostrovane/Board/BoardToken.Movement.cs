namespace Ostrovane.Board;

partial class BoardToken
{
    /// <summary>Why a walk with an effect after each step has ended.</summary>
    public enum WalkEnd { Arrived, Blocked, Interrupted }

    private const float StepTime = 0.18f;

    private Hex? _hex;
    private Hex? _lastHex;

    /// <summary>Where the running walk is to end.</summary>
    private Hex? _destination;

    /// <summary>Places the token at once and tells the main cards. Taking it off the board (none) tells nobody.</summary>
    public void SetHex(Hex? hex, bool isMove) => Place(hex, isMove).Forget();

    /// <summary>A move without a way: the token is there at once. Ends when the main cards have answered it.</summary>
    public Task Leap(Hex hex) => Place(hex, isMove: true);

    private Task Place(Hex? hex, bool isMove)
    {
        var fromHex = _hex;
        SetHex(hex, true, IsHeldByAnother(hex));
        if (hex == null)
            return Task.CompletedTask;

        SettleDown().Forget();
        return TriggerMoveHandlers(fromHex, _hex!, isMove);
    }

    /// <summary>
    /// The placement alone. A token that is only passing leaves the space to its holder. One that is not moved at once stays
    /// where it is seen and picks nothing up: it counts as standing there for a while.
    /// </summary>
    public void SetHex(Hex? hex, bool immediate, bool moving)
    {
        if (hex == null && _hex == null)
            return;

        _hex?.RemoveToken(this);
        _lastHex = _hex;
        _hex = hex;
        _gameManager.GetBoardManager().FollowCandidate(this);
        if (hex == null)
            return;

        if (!moving || !IsHeldByAnother(hex))
            hex.SetToken(this);
        if (!immediate)
            return;

        Object.LocalPosition = hex.GetPositionOnBoard();
        CheckForLoot(hex);
        UpdateCoveredMiniTokens(hex);
    }

    /// <summary>Returns the token to a space that it has left for the rules only, or to the closest empty one if it is taken.</summary>
    /// <param name="isMoved">The token is no longer seen there.</param>
    public void PutBack(Hex hex, bool isMoved)
    {
        if (IsRemoved)
            return;

        var free = IsHeldByAnother(hex) ? hex.GetClosestEmptyHex() ?? hex : hex;
        SetHex(free, immediate: isMoved || free != hex, moving: true);
    }

    public Task Move(List<Hex>? path) => Move(path, 0, false);

    /// <summary>Walks the path. Every step is told to the main cards before the next one begins.</summary>
    public async Task Move(List<Hex>? path, int willAttackRange, bool retreating)
    {
        if (path is not { Count: > 0 } || _character?.CanMove(path, willAttackRange, retreating) == false)
            return;

        await Walk(path, null);
        await Rest();
    }

    /// <summary>
    /// One walk with an effect after each step, also on a friend's space that is only passed. It ends before a space that has
    /// become impassable and when the walker falls. Put elsewhere by a step, the walker has that step's effect there and stops.
    /// </summary>
    public async Task<WalkEnd> MoveStepwise(List<Hex> path, Func<Task> afterStep)
    {
        if (path.Count == 0)
            return WalkEnd.Arrived;
        if (_character?.CanMove(path, 0, false) == false)
            return WalkEnd.Interrupted;

        var end = await Walk(path, afterStep);
        await Rest();
        return end;
    }

    /// <summary>An opponent is within one space.</summary>
    public bool IsEngaged()
    {
        var board = _gameManager.GetBoardManager();
        var opponents = IsFighterToken() ? board.GetEnemyTokens(_character?.GetToken() ?? this, 1) : board.GetFighterTokens(this, 1);
        return opponents.Count > 0;
    }

    /// <summary>What a token that leaves so many spaces beside this one has to pay it.</summary>
    public int GetNeighborMovementCost(BoardToken neighbor, int hexCount) =>
        GetTokenType() == TokenType.Minion ? _character!.GetMainCard().GetNeighborMovementCost(neighbor, hexCount) : 0;

    /// <summary>The walk ends early when the token is removed, or put elsewhere by somebody who reacts to a step.</summary>
    private async Task<WalkEnd> Walk(List<Hex> path, Func<Task>? afterStep)
    {
        var result = WalkEnd.Arrived;
        try
        {
            foreach (var hex in path)
            {
                _destination = path[^1];
                if (afterStep != null && !hex.IsPassable(passEnemies: IsEnemyToken(), passFighters: IsFighterToken()))
                    result = WalkEnd.Blocked;
                else if (!await Step(hex, afterStep))
                    result = WalkEnd.Interrupted;
                if (result != WalkEnd.Arrived)
                    break;
            }
        }
        finally
        {
            _destination = null;
        }

        var end = _hex;
        await SettleDown();
        if (_hex != null && _hex != end)
            await TriggerMoveHandlers(end, _hex, false);
        return result;
    }

    /// <summary>False when the token is not on that space afterwards.</summary>
    private async Task<bool> Step(Hex hex, Func<Task>? afterStep)
    {
        if (_hex is not { } fromHex)
            return false;

        await Slide(fromHex, hex);
        if (_hex != fromHex)
            return false;

        SetHex(hex, true, true);
        await TriggerMoveHandlers(fromHex, hex, true);
        if (afterStep == null || _hex == null)
            return _hex == hex;

        // Nobody may wait for the walker to leave while the walker waits for the effect.
        _destination = null;
        await Rest();
        if (!HasFallen)
            await afterStep();
        return _hex == hex && !HasFallen;
    }

    /// <summary>A defeated fighter stays on the board.</summary>
    private bool HasFallen => _character is FighterModel fighter && fighter.GetHealth() <= 0;

    private async Task Rest()
    {
        await Time.Until(() => !_gameManager.IsResolutionPaused());
        await _gameManager.PerformLootDraws();
    }

    private async Task Slide(Hex fromHex, Hex toHex)
    {
        var (from, to) = (fromHex.GetPositionOnBoard(), toHex.GetPositionOnBoard());
        Object.Animate(StepTime, progress =>
        {
            if (_hex == fromHex)
                Object.LocalPosition = Vector.Lerp(from, to, progress);
        });
        await Time.Wait(StepTime);
    }

    /// <summary>Takes the space where the token has ended up: waits for a holder who is walking away, gives way to one who stays.</summary>
    private async Task SettleDown()
    {
        while (IsHeldByAnother(_hex) && _hex!.GetToken()!.IsWalkingAwayFrom(_hex))
            await Time.Frame();

        if (_hex == null || _destination != null || !IsOccupying())
            return;
        if (_hex.GetToken() == null)
            _hex.SetToken(this);
        else if (_hex.GetToken() != this && _hex.GetClosestEmptyHex() is { } free)
            SetHex(free, true, false);
    }

    private bool IsWalkingAwayFrom(Hex hex) => _destination != null && _destination != hex;

    private bool IsHeldByAnother(Hex? hex) => IsOccupying() && hex?.GetToken() is { } holder && holder != this;

    /// <summary>Crates and other items lie under whoever stands on their space.</summary>
    private bool IsOccupying() => GetTokenType() switch
    {
        TokenType.Loot => false,
        TokenType.Objective => !IsSpecial(CardModel.SpecialType.Item),
        _ => true,
    };

    /// <summary>Offers the step to the main cards, one after the other. Where one of them fails, the walk still goes on.</summary>
    private async Task TriggerMoveHandlers(Hex? fromHex, Hex toHex, bool isMove)
    {
        var session = Host.Current.Session;
        try
        {
            foreach (var card in _gameManager.GetMainCards())
                await card.HandleTokenMoved(this, fromHex, toHex, isMove);
        }
        catch (Exception exception) when (session is not { IsEnded: true })
        {
            if (exception is not AbortedException)
                Host.Current.DebugLog(exception.ToString());
        }
    }

    private void CheckForLoot(Hex hex)
    {
        if (GetTokenType() != TokenType.Fighter || hex.GetLootToken() is not { } loot)
            return;

        _gameManager.GetSoundManager().PlaySound(SoundManager.Effect.Wood);
        _gameManager.GetVFXManager().ShowEffect(VFXManager.Effect.DustPoof, loot);
        _gameManager.GetBoardManager().RemoveToken(loot);
        if (_character?.GetMainCard().GetAssignedCharacter() is FighterModel fighter)
            _gameManager.DrawLoot(fighter, true);
    }
}
