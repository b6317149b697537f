namespace Ostrovane.Model;

/// <summary>Where a card lies, what is attached to it, and how it leaves play.</summary>
internal partial class CardModel
{
    protected List<CardModel>? _assignedArea;
    protected CharacterModel? _assignedCharacter;
    protected readonly List<CardModel> _attachedCards = [];

    public List<CardModel>? GetAssignedArea() => _assignedArea;
    public CharacterModel? GetAssignedCharacter() => _assignedCharacter;

    /// <summary>The figure that this card stands for.</summary>
    public virtual CharacterModel? GetCharacter() => null;

    /// <summary>The figure from whose deck the card comes.</summary>
    public CharacterModel? GetSourceCharacter() => _sourceDeck?.GetCharacter();

    /// <summary>Takes the card out of its area and assigns it to the new one, to whose list the caller adds it.</summary>
    public void SetCurrentArea(List<CardModel>? area, CharacterModel? assignedCharacter)
    {
        var formerCharacter = _assignedCharacter;
        if (_assignedArea != null && _assignedArea != area)
        {
            if (formerCharacter != null)
                formerCharacter.RemoveFromArea(_assignedArea, this);
            else
                _assignedArea.Remove(this);
        }

        _assignedArea = area;
        _assignedCharacter = assignedCharacter;

        if (formerCharacter != assignedCharacter)
            formerCharacter?.GetToken()?.UpdateAttachedMiniTokens();
        assignedCharacter?.GetToken()?.UpdateAttachedMiniTokens();
    }

    public List<CardModel> GetAttachments() => [.. _attachedCards];

    public void AddAttachedCard(CardModel card)
    {
        if (!_attachedCards.Contains(card))
            _attachedCards.Add(card);
        card.SetCurrentArea(_attachedCards, GetCharacter());
        GetToken()?.UpdateAttachedMiniTokens();
    }

    public async Task RemoveAttachedCard(CardModel card)
    {
        _attachedCards.Remove(card);
        await card.Discard();
        GetToken()?.UpdateAttachedMiniTokens();
    }

    public virtual bool IsDiscardAllowed() => _type is not (CardType.Fighter or CardType.Boss or CardType.Story or CardType.StageCondition);

    public virtual async Task Discard()
    {
        if (!IsDiscardAllowed())
            return;

        _isExhausted = false;
        _isDiscarded = true;
        _counter = 0;
        await DiscardAttachments();
        LeaveArea();
        if (_type is not (CardType.Perk or CardType.Penalty))
            _sourceDeck?.DiscardCard(this);
    }

    /// <summary>The card lies on the discard pile of a prepared game: nothing comes of that.</summary>
    public void InitDiscarded()
    {
        _isDiscarded = true;
        _sourceDeck?.DiscardCard(this);
    }

    public async Task RemoveFromGame()
    {
        Log("Removed from game");
        await DiscardAttachments();
        LeaveArea();
    }

    public Task ReturnToDeck() => ReturnToDeck(false, true);

    public async Task ReturnToDeck(bool isTop, bool isShuffle)
    {
        _isDiscarded = false;
        _isReturnedToDeck = true;
        Log("Returned to Deck");
        await DiscardAttachments();
        LeaveArea();
        _sourceDeck?.ReturnCard(this, isTop, isShuffle && !_gameManager.GetTutorialManager().IsTutorialInProgress());
    }

    /// <summary>Takes a card back from its area or the discard pile, as if it had just been drawn.</summary>
    public void ReturnToDrawn()
    {
        _isDiscarded = false;
        LeaveArea();
        _sourceDeck?.ReturnCardToDrawn(this);
    }

    protected async Task DiscardAttachments()
    {
        foreach (var card in Enumerable.Reverse(GetAttachments()))
            await card.Discard();
    }

    /// <summary>Takes the card out of play, into no pile.</summary>
    protected virtual void LeaveArea()
    {
        var character = _assignedCharacter;
        SetCurrentArea(null, null);
        // The fighter may have been waiting for this card's reaction.
        (character as FighterModel)?.UpdateReactions();
    }
}
