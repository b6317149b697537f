/*
 * Keeps one view for each visible card of one area in step with the game's own card list. Reset
 * looks the list up anew, lets the CardLayout on the same object choose which cards get a view,
 * removes and adds views to match, and then has them laid out. A tap zooms one card or the whole
 * area, and swipes lead from one zoomed card to its neighbours. Init must have supplied the game
 * manager before; until then Reset only hides the object.
 */
namespace Ostrovane.Ui;

/// <summary>Shows one card area of a character, one view for each card that can be seen.</summary>
internal class CardAreaNav : NavigationComponent
{
    public enum CardArea
    {
        /// <summary>
        /// The fighter's areas must come first and end with FighterDiscard, because
        /// InitCardModelList tells the sides apart by comparing with that value.
        /// </summary>
        FighterHand, FighterPlay, FighterThreat, FighterLoot, FighterDiscard, EnemyPlay, EnemyDiscard, StagePlay, StageDiscard
    }

    private GameManager? _gameManager;
    /// <summary>
    /// The views belong to this component, which destroys them itself. After Reset they stand in
    /// the order of the shown cards.
    /// </summary>
    private List<SceneObject> _cardObjects = [];

    /// <summary>The area itself, not a copy; null while it does not apply.</summary>
    private List<CardModel>? _cardModels;
    private FighterModel? _fixedFighter;
    private bool _fixedDisplay;

    /// <summary>With more cards than this a tap shows the whole area instead of one card.</summary>
    internal int _zoomSingleThreshold = int.MaxValue;
    internal required CardArea _cardAreaType;

    public override void Init(GameManager gameManager)
    {
        _gameManager = gameManager;
        Clear();
    }

    /// <summary>
    /// Makes the area apply whichever side is displayed. With null the cards still come from the
    /// displayed fighter.
    /// </summary>
    public override void SetFixedDisplay(FighterModel? fighter)
    {
        _fixedFighter = fighter;
        _fixedDisplay = true;
    }

    /// <summary>With two cards more than the area has places, they lie so close that a tap shows all of them.</summary>
    public void SetPlaces(int places) => _zoomSingleThreshold = places + 2;

    public override void Clear()
    {
        foreach (var view in _cardObjects)
            view.Destroy();
        _cardObjects = [];
    }

    public override void Reset(bool immediate)
    {
        InitCardModelList();
        Object.Active = _cardModels != null;
        if (_gameManager == null || _cardModels == null)
            return;

        var layout = Object.Get<CardLayout>()!;
        var shown = layout.PutAwayCovered(_gameManager, _cardModels);
        // Superfluous views must go first: AddMissingCards inserts by position and counts on
        // finding only views of shown cards.
        RemoveExtraCards(shown);
        var added = AddMissingCards(_gameManager, shown);
        foreach (var view in _cardObjects)
        {
            // The index counts in the whole area, not among the shown cards, since zooming and
            // swiping go through covered cards too.
            var index = _cardModels.IndexOf(CardOf(view));
            view.Get<Clickable>()!.SetOnClick(() => CardClicked(index));
            // New views stay hidden during the layout and appear only after it, if their card is
            // revealed.
            view.Active = CardOf(view).IsRevealed() && !added.Contains(view);
        }

        // A card that is new here lies in its place at once; the others glide to theirs.
        layout.DoLayout(_gameManager, _cardObjects, immediate);
        added.ForEach(view => view.Active = CardOf(view).IsRevealed());
        foreach (var view in _cardObjects)
            view.Get<CardImage>()!.Reset();
    }

    public void CardClicked(int index)
    {
        // The index dates from the last Reset while the list is the live one, so it may have
        // become too short since.
        if (_gameManager == null || _cardModels == null || index >= _cardModels.Count)
            return;
        // For a row with 4 places the threshold is 6: six cards still zoom singly, seven open
        // together.
        if (_cardModels.Count > _zoomSingleThreshold)
        {
            _gameManager.ZoomCards(_cardModels);
            return;
        }
        if (_gameManager.ZoomCard(_cardModels[index]) is not { } popup)
            return;
        // The first and the last card get no swipe beyond the end.
        if (index < _cardModels.Count - 1)
            popup.SetOnSwipe(Clickable.SwipeDirection.Left, () => ShowInstead(popup, index + 1).Forget());
        if (index > 0)
            popup.SetOnSwipe(Clickable.SwipeDirection.Right, () => ShowInstead(popup, index - 1).Forget());
    }

    private async Task ShowInstead(CardPopup popup, int index)
    {
        // The neighbour comes before the card that activates next.
        var session = _gameManager!.Session;
        var next = session.NextCard;
        // The waiting card is taken out while the popup closes and put back afterwards, unless
        // another has taken its place meanwhile.
        session.NextCard = null;
        await popup.ClosePopup();
        CardClicked(index);
        session.NextCard ??= next;
        _gameManager.ZoomNextCard();
    }

    private FighterModel? GetFighter() => _fixedFighter ?? _gameManager?.GetDisplayedFighter();

    private void InitCardModelList()
    {
        _cardModels = null;
        if (_gameManager == null)
            return;

        var isFighterArea = _cardAreaType <= CardArea.FighterDiscard;
        // Leaves the list null, and so the object hidden, when the other side is displayed or
        // there is no fighter.
        if (_fixedDisplay || _gameManager.IsFighterDisplayed() == isFighterArea)
            _cardModels = _cardAreaType switch
            {
                CardArea.FighterHand => GetFighter()?.GetCardsInHand(),
                CardArea.FighterPlay => GetFighter()?.GetCardsInPlayArea(),
                CardArea.FighterThreat => GetFighter()?.GetCardsInThreatArea(),
                CardArea.FighterLoot => GetFighter()?.GetCardsInLootArea(),
                CardArea.FighterDiscard => GetFighter()?.GetDeck().GetDiscardedCards(),
                CardArea.EnemyPlay => _gameManager.GetEnemy().GetCardsInPlayArea(),
                CardArea.EnemyDiscard => _gameManager.GetEnemy().GetDeck().GetDiscardedCards(),
                CardArea.StagePlay => _gameManager.GetStage().GetCardsInPlayArea(),
                CardArea.StageDiscard => _gameManager.GetStage().GetDeck().GetDiscardedCards(),
            };
    }

    private void RemoveExtraCards(List<CardModel> cards)
    {
        // Runs backwards so that a removal does not shift the views still to be checked.
        for (var i = _cardObjects.Count - 1; i >= 0; i--)
        {
            if (cards.Contains(CardOf(_cardObjects[i])))
                continue;
            _cardObjects[i].Destroy();
            _cardObjects.RemoveAt(i);
        }
    }

    /// <summary>Gives the new views. All stand in the order of their cards, also when a card has joined in the middle.</summary>
    private List<SceneObject> AddMissingCards(GameManager gameManager, List<CardModel> cards)
    {
        var result = new List<SceneObject>();
        var isShowRuleText = SettingsModel.GetInstance().GetRuleIconographyLevel() == 1;
        for (var i = 0; i < cards.Count; i++)
        {
            // After step i the first i + 1 views match the cards. With views for A and C and the
            // cards A, B, C, B is inserted at 1 and C, now at 2, stays there.
            var shown = _cardObjects.FindIndex(view => CardOf(view) == cards[i]);
            if (shown >= 0)
            {
                var view = _cardObjects[shown];
                _cardObjects.RemoveAt(shown);
                _cardObjects.Insert(i, view);
                continue;
            }
            var added = gameManager.CreateObject(Object, cards[i].GetCardPrefab()!);
            added.Get<CardImage>()!.SetCardModel(gameManager, cards[i], isShowRuleText);
            _cardObjects.Insert(i, added);
            result.Add(added);
        }
        return result;
    }

    private static CardModel CardOf(SceneObject view) => view.Get<CardImage>()!.GetCardModel();
}
