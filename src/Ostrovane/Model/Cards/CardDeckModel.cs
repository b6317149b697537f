namespace Ostrovane.Model;

/// <summary>The deck of a figure, or the loot deck. Cards still in it are ids, the top one first; leaving the deck makes the card.</summary>
internal sealed class CardDeckModel
{
    private readonly List<int> _cardsDeck;
    private readonly List<CardModel> _cardsDrawn = [];
    private readonly List<CardModel> _cardsDiscarded = [];
    private readonly CharacterModel? _character;

    public CardDeckModel(int deckSize) : this(null, deckSize)
    {
    }

    public CardDeckModel(CharacterModel? character, int deckSize)
    {
        _character = character;
        _cardsDeck = [.. Enumerable.Range(1, deckSize)];
        ShuffleDeck();
    }

    public CharacterModel? GetCharacter() => _character;
    public bool IsDeckEmpty() => _cardsDeck.Count == 0;
    public List<int> GetDeckCardIds() => _cardsDeck;
    public List<CardModel> GetDrawnCards() => _cardsDrawn;
    public List<CardModel> GetDiscardedCards() => _cardsDiscarded;

    /// <summary>Whether the card has been drawn from this deck and has not gone back into it.</summary>
    public bool Holds(CardModel card) => _cardsDrawn.Contains(card) || _cardsDiscarded.Contains(card);

    public CardModel CreateCard(GameManager gameManager, int id, bool revealed, bool drawn)
    {
        var card = _character?.CreateCard(id, revealed, register: false) ?? new LootCard(gameManager, id, this, revealed);
        if (drawn)
        {
            _cardsDrawn.Add(card);
            card.CardDrawn();
        }
        return card;
    }

    /// <summary>Draws the top card. Null when neither the deck nor its discard pile holds one.</summary>
    /// <param name="drawer">Who draws from the loot deck, which has no owner.</param>
    public async Task<CardModel?> DrawCard(GameManager gameManager, bool revealed, FighterModel? drawer = null)
    {
        await RefillDeck(gameManager);
        if (IsDeckEmpty())
            return null;

        var isChosen = gameManager.IsTestMode() && !gameManager.GetTutorialManager().IsTutorialInProgress();
        var card = isChosen ? await DrawCardPlayerChoice(gameManager, revealed, drawer) : DrawCardAtIndex(gameManager, revealed, 0, drawer);
        if (card?.IsRedraw() != true)
            return card;

        return IsOnlyRedrawsLeft() ? null : await DrawCard(gameManager, revealed, drawer);
    }

    /// <summary>Draws the topmost of the cards with these ids. The discard pile is not searched.</summary>
    public async Task<CardModel?> DrawSpecificCard(GameManager gameManager, List<int> eligible, bool revealed, FighterModel? drawer = null)
    {
        await RefillDeck(gameManager);
        var index = _cardsDeck.FindIndex(eligible.Contains);
        if (index < 0)
            return null;

        var card = DrawCardAtIndex(gameManager, revealed, index, drawer);
        if (!card.IsRedraw())
            return card;

        return IsOnlyRedrawsLeft() ? null : await DrawSpecificCard(gameManager, eligible, revealed, drawer);
    }

    /// <summary>Cards that all send themselves away would go round for ever.</summary>
    private bool IsOnlyRedrawsLeft() => IsDeckEmpty() && _cardsDiscarded.TrueForAll(card => card.IsRedraw());

    public CardModel DrawCardAtIndex(GameManager gameManager, bool revealed, int index, FighterModel? drawer = null)
    {
        // Loot goes to the fighter on display, and the player may have looked at somebody else meanwhile.
        if (drawer != null)
            gameManager.DisplayFighter(drawer);

        var id = _cardsDeck[index];
        _cardsDeck.RemoveAt(index);
        return CreateCard(gameManager, id, revealed, drawn: true);
    }

    /// <summary>Lets the player pick the card to draw. Null when there is none to pick from.</summary>
    public async Task<CardModel?> DrawCardPlayerChoice(GameManager gameManager, bool revealed, FighterModel? drawer = null)
    {
        await RefillDeck(gameManager);

        CardModel? chosen = null;
        await gameManager.ZoomCardsCustomAction(GetAllCardsInDeck(gameManager), required: 1, max: 1,
            "Choose the card to draw from the deck.", "DRAW CARD", (card, _) => Task.FromResult(chosen = card));
        if (chosen == null)
            return null;

        // A card that the player has used meanwhile may have drawn the chosen one.
        var index = _cardsDeck.IndexOf(chosen.GetId());
        return index >= 0
            ? DrawCardAtIndex(gameManager, revealed, index, drawer)
            : await DrawCardPlayerChoice(gameManager, revealed, drawer);
    }

    /// <summary>Looks at the top card, which stays in the deck.</summary>
    public async Task<CardModel?> GetTopCard(GameManager gameManager)
    {
        await RefillDeck(gameManager);
        return IsDeckEmpty() ? null : CreateCard(gameManager, _cardsDeck[0], revealed: false, drawn: false);
    }

    /// <summary>A card whose back stands for the deck, also while the draw pile is empty. It changes nothing.</summary>
    public CardModel GetCardForBack(GameManager gameManager) =>
        CreateCard(gameManager, _cardsDeck.FirstOrDefault(1), revealed: false, drawn: false);

    public List<CardModel> GetAllCardsInDeck(GameManager gameManager) =>
        [.. _cardsDeck.Select(id => CreateCard(gameManager, id, revealed: false, drawn: false))];

    public void MoveCardToTop(int id)
    {
        if (_cardsDeck.Remove(id))
            _cardsDeck.Insert(0, id);
    }

    public void MoveCardToBottom(int id)
    {
        if (_cardsDeck.Remove(id))
            _cardsDeck.Add(id);
    }

    /// <summary>Challenges are played without chance: their decks keep the order of the start state.</summary>
    public void ShuffleDeck()
    {
        if (!ChallengesManager.GetInstance().IsChallengeInProgress())
            Host.Current.Random.Shuffle(_cardsDeck);
    }

    /// <summary>An empty draw pile takes the discard pile back.</summary>
    public Task RefillDeck(GameManager gameManager) => IsDeckEmpty() ? ReturnDiscardedCards(gameManager) : Task.CompletedTask;

    /// <summary>Puts the discard pile back into the deck and tells the main cards.</summary>
    public async Task ReturnDiscardedCards(GameManager gameManager)
    {
        ShuffleDiscardsBack();
        if (gameManager.GetTurn() == GameManager.Turn.Setup)
            return;
        foreach (var card in gameManager.GetMainCards())
            await card.HandleDiscardPileReturned(_character);
    }

    /// <summary>Puts the discard pile back into the deck outside the rules: no card hears of it.</summary>
    public void ShuffleDiscardsBack()
    {
        _cardsDeck.AddRange(_cardsDiscarded.Select(card => card.GetId()));
        _cardsDiscarded.Clear();
        ShuffleDeck();
    }

    /// <summary>Puts the discarded cards of one type back into the deck.</summary>
    public void ReturnDiscardedCards(CardModel.CardType cardType)
    {
        // The last one first: challenges, which are not shuffled, count on it.
        _cardsDeck.AddRange(Enumerable.Reverse(_cardsDiscarded).Where(card => card.GetCardType() == cardType).Select(card => card.GetId()));
        _cardsDiscarded.RemoveAll(card => card.GetCardType() == cardType);
        ShuffleDeck();
    }

    public void DiscardCard(CardModel card)
    {
        _cardsDrawn.Remove(card);
        if (!_cardsDiscarded.Contains(card))
            _cardsDiscarded.Add(card);
    }

    public void ReturnCard(CardModel card, bool isTop, bool isShuffle)
    {
        if (IsReplaced(card))
            return;

        // Picked out of the discard pile, it may have gone back with the whole pile meanwhile.
        if (!Holds(card))
            _cardsDeck.Remove(card.GetId());
        _cardsDrawn.Remove(card);
        _cardsDiscarded.Remove(card);
        _cardsDeck.Insert(isTop ? 0 : _cardsDeck.Count, card.GetId());
        if (isShuffle)
            ShuffleDeck();
    }

    /// <summary>The card has gone back into the deck and was then drawn anew, as another object: this one is in the game no more.</summary>
    public bool IsReplaced(CardModel card) =>
        !Holds(card) && _cardsDrawn.Concat(_cardsDiscarded).Any(other => other.GetId() == card.GetId());

    public void ReturnCardToDrawn(CardModel card)
    {
        _cardsDeck.Remove(card.GetId());
        _cardsDiscarded.Remove(card);
        _cardsDrawn.Add(card);
    }

    public GameSaveData.DeckSaveData GetSaveData() => new()
    {
        _cardsDeckIds = [.. _cardsDeck],
        _cardsDrawnGuids = [.. _cardsDrawn.Select(card => card.GetGuid())],
        _cardsDiscardedGuids = [.. _cardsDiscarded.Select(card => card.GetGuid())],
    };

    /// <summary>Fills an empty deck as it was saved.</summary>
    public CardDeckModel CompleteRestore(GameSaveData.DeckSaveData saveData, Dictionary<string, CardModel> cards)
    {
        _cardsDeck.AddRange(saveData._cardsDeckIds);
        _cardsDrawn.AddRange(saveData._cardsDrawnGuids.Select(guid => cards[guid]));
        _cardsDiscarded.AddRange(saveData._cardsDiscardedGuids.Select(guid => cards[guid]));
        return this;
    }
}
