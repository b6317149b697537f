/*
 * Records what happens to a token and shows it as numbers, sounds, effects or blinking. Reports of
 * wounds, defense, charging, effects and removal are first stored in fields; then IsDeferred
 * decides whether they show at once or the token is registered with the board and waits.
 * ShowDeferredStatChanges later shows what has gathered. Marks, current values and small tokens
 * bypass this and change immediately.
 */
namespace Ostrovane.Board;

// What a token shows. Changes wait while the board defers them, so that those of one attack show together.
partial class BoardToken
{
    private const float BlinkDuration = 1;
    private const float BlinkIteration = 0.1f;

    private int _wounds;
    private int _defense;
    private SoundManager.Effect _deferredSFX;
    private VFXManager.Effect _deferredVFX;
    private bool _isHighlighted;
    private bool _isTargeted;
    private bool _isRemove;
    private bool _isChargeUp;

    /// <summary>Shows whether the figure is charged or exhausted.</summary>
    public void Reset()
    {
        _charged.Active = _chargedRim.Active = _character is FighterModel fighter && fighter.IsCharged();

        if (_character is MinionModel minion)
        {
            var card = minion.GetMainCard();
            _exhaustedImage.Active = card.IsExhausted() && !card.IsExhaustedGreen();
            _greenExhaustedImage.Active = card.IsExhausted() && card.IsExhaustedGreen();
        }
    }

    public void SetHighlighted(bool highlight)
    {
        _isHighlighted = highlight;
        _highlightImage.Active = highlight;
        _shadowImage.Active = !highlight;
        if (highlight && IsFigureToken())
            Object.MoveToFront();
    }

    public void SetTargeted(bool target)
    {
        _isTargeted = target;
        _targetImage.Active = target;
    }

    /// <summary>The gold of an offered space is lost under a lit ring or a boss's saw edge: the token has a mark of its own.</summary>
    public void SetOffered(bool isOffered) => _offeredImage.Active = isOffered;

    public void UpdateCoveredMiniTokens() => UpdateCoveredMiniTokens(_hex);

    /// <summary>Shows small what lies under the token.</summary>
    public void UpdateCoveredMiniTokens(Hex? hex)
    {
        var type = GetTokenType();
        List<BoardToken> covered = [];
        if (type != TokenType.Loot && hex?.GetLootToken() is { } loot)
            covered.Add(loot);

        // Without a space the list is empty, so that ShowCovered clears the small tokens and hides
        // the patch. An objective must not count itself as covered.
        var objectives = hex?.GetObjectiveTokens().FindAll(token => token != this) ?? [];
        covered.AddRange(objectives);
        if (type == TokenType.Objective)
            objectives.ForEach(token => token.Object.MoveToBack());

        ShowCovered(covered.Select(token => token.GetSprite()));
    }

    /// <summary>Shows small what the figure holds.</summary>
    public void UpdateAttachedMiniTokens()
    {
        if (_character != null)
        {
            var cards = _character.GetMainCard().GetAttachments().Concat(_character.GetCardsInPlayArea());
            ShowHeld(cards.Select(card => card.GetMiniSprite()));
        }
    }

    public void ShowWounds(int wounds)
    {
        // Wounds add up until the badge's callback clears the sum: 2 and then 3 while deferred
        // show as one 5. A report of zero does not register the token.
        _wounds += wounds;
        if (wounds != 0 && !IsDeferred())
            ShowWounds();
    }

    public void ShowDefense(int defense)
    {
        _defense += defense;
        if (defense != 0 && !IsDeferred())
            ShowDefense();
    }

    public void ShowCurrentHealth()
    {
        if (_character?.GetHealth() > 0)
            _healthBadge.Show($"{_character.GetHealth()}");
    }

    public void ShowCurrentDefense()
    {
        if (_character?.GetDefense() > 0)
        {
            // The badge is about to show the whole value, so a change still waiting is dropped;
            // otherwise ShowDefense would later put it over that value.
            _defense = 0;
            _defenseBadge.Show($"{_character.GetDefense()}");
        }
    }

    public void ShowCurrentPower()
    {
        if (_character is FighterModel fighter)
            _powerBadge.Show($"{fighter.GetPower()}");
    }

    public void ChargeUp()
    {
        _isChargeUp = true;
        if (!IsDeferred())
            ShowChargeUp();
    }

    public void DoDeferrableFX(SoundManager.Effect sfx, VFXManager.Effect vfx)
    {
        // Unlike wounds, effects do not add up: a second call while deferred replaces the first
        // pair.
        _deferredSFX = sfx;
        _deferredVFX = vfx;
        if (!IsDeferred())
            ShowDeferredFX();
    }

    /// <summary>The token leaves the board at once and is seen blinking out.</summary>
    public void BlinkToRemove()
    {
        _isRemove = true;
        // The object has to outlive this call, since BlinkOut still blinks it and destroys it at
        // the end.
        _gameManager.GetBoardManager().RemoveToken(this, false);
        if (!IsDeferred())
            ShowRemoval();
    }

    public void ShowDeferredStatChanges()
    {
        ShowWounds();
        ShowDefense();
        ShowRemoval();
        ShowChargeUp();
        ShowDeferredFX();
        Reset();
    }

    private bool IsDeferred()
    {
        var board = _gameManager.GetBoardManager();
        // Asking has a side effect: the token is registered for the later showing, so callers
        // store their change first.
        if (board.IsTokenStatChangesDeferred())
            board.RegisterTokenStatChanged(this);
        return board.IsTokenStatChangesDeferred();
    }

    private void ShowWounds()
    {
        if (_wounds != 0)
            _woundBadge.Show($"{_wounds}", () => _wounds = 0);
    }

    private void ShowDefense()
    {
        // The sign tells a change from the plain value of ShowCurrentDefense: 2 reads +2. Changes
        // that cancel out, such as 2 and -2, leave zero and show nothing.
        if (_defense != 0)
            _defenseBadge.Show($"{_defense:+0;-0}", () => _defense = 0);
    }

    private void ShowRemoval()
    {
        if (!_isRemove)
            return;

        SetTargeted(false);
        if (_character?.GetMainCard() is { } card)
            _gameManager.GetSoundManager().PlaySound(card.GetDeathSound());
        Object.StartRoutine(BlinkOut());
    }

    private IEnumerable<float> BlinkOut()
    {
        // The time is tested only before each off and on pair of 0.2, so a pair once begun is
        // finished: about five blinks, the last ending with the pictures visible.
        for (var end = Time.Now + BlinkDuration; Time.Now < end;)
        {
            // The list holds the rings and faces but no badges, so a wound number does not blink
            // along.
            _pictures.ForEach(picture => picture.Alpha = 0);
            yield return BlinkIteration;
            _pictures.ForEach(picture => picture.Alpha = 1);
            yield return BlinkIteration;
        }

        Object.Destroy();
    }

    private void ShowChargeUp()
    {
        if (!_isChargeUp || _character is not FighterModel fighter)
            return;

        // Cleared before the card is told, so that a reaction leading back here finds nothing
        // waiting.
        _isChargeUp = false;
        _gameManager.ShowCharged();
        _gameManager.GetSoundManager().PlaySound(fighter, SoundManager.Voice.Medium);
        _gameManager.GetVFXManager().ShowEffect(VFXManager.Effect.ChargeUp, this);
        fighter.GetMainCard().FighterCharged().Forget();
        Reset();
    }

    private void ShowDeferredFX()
    {
        _gameManager.GetSoundManager().PlaySound(_deferredSFX);
        _gameManager.GetVFXManager().ShowEffect(_deferredVFX, this);
        // Set back so that the next showing does not repeat them. With nothing stored, both
        // managers are simply given None.
        _deferredSFX = SoundManager.Effect.None;
        _deferredVFX = VFXManager.Effect.None;
    }
}
