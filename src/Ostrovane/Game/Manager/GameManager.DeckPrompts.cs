using Ostrovane.Ui;

namespace Ostrovane.Game;

// Decks to choose, to look through and to edit, and notices.
partial class GameManager
{
    /// <summary>Lets the player pick one of the decks that hold a card. An empty draw pile first takes its discard pile back.</summary>
    public async Task<CardDeckModel?> ChooseDeck(List<CardDeckModel> decks, string instructions)
    {
        foreach (var deck in decks.TakeWhile(_ => _turn != Turn.GameOver))
            await deck.RefillDeck(this);

        return _turn == Turn.GameOver
            ? null
            : await OpenDialog<DecksPopup>(_decksPopupPrefab)
                .ChooseDeck(this, WithCards(decks), instructions, required: true, moveIn: true, moveOut: true, showShader: true);
    }

    private static List<CardDeckModel> WithCards(List<CardDeckModel> decks) => decks.FindAll(deck => !deck.IsDeckEmpty());

    /// <summary>Lets the player look through the game's decks, one after another, until he is done.</summary>
    public async Task PreviewDecks()
    {
        List<CardDeckModel> decks = [.. GetFighterDecks(), _enemy.GetDeck(), _stage.GetDeck()];
        for (var isFirst = true; ; isFirst = false)
        {
            var deck = await OpenViewer<DecksPopup>(_decksPopupPrefab)
                .ChooseDeck(this, decks, "View the decks used in this game.", required: false, moveIn: isFirst,
                    moveOut: false, showShader: false);
            if (deck?.GetCharacter() is not { } character)
                return;

            var story = character is not FighterModel ? null : _story switch
            {
                HeroStoryModel hero => hero,
                TeamStoryModel => StoriesManager.GetInstance().GetHeroStory(character.GetId()),
                _ => null,
            };
            await PreviewDeck(character, story, false);
        }
    }

    /// <summary>Shows a figure's starting deck, equal cards as one, and what its story has added.</summary>
    public async Task PreviewDeck(CharacterModel character, HeroStoryModel? story, bool showShader)
    {
        List<CardModel> cards = [];
        for (var id = 0; id <= character.GetStartingDeckSize(); id++)
        {
            var card = character.CreateCard(id, false, false);
            if (id > 0 && cards[^1] is var last
                && (last.GetRef(), last.GetColor(), last.IsUpgraded()) == (card.GetRef(), card.GetColor(), card.IsUpgraded()))
                last.SetMultiple(Math.Max(last.GetMultiple(), 1) + 1);
            else
                cards.Add(card);
        }

        cards.AddRange(story?.PreviewPool(character) ?? []);
        await OpenViewer<CardsPreviewPopup>(_cardsPreviewPopupPrefab).PreviewCards(this, cards, showShader, false);
    }

    public async Task EditDeck()
    {
        var decks = GetAllDecks();
        foreach (var empty in decks.Where(deck => deck.IsDeckEmpty()))
            empty.ShuffleDiscardsBack();

        var deck = await OpenViewer<DecksPopup>(_decksPopupPrefab)
            .ChooseDeck(this, WithCards(decks), "Choose the deck to edit.", required: false, moveIn: true, moveOut: false, showShader: false);
        if (deck != null)
            await EditDeck(deck, false);
    }

    public Task EditDeck(CardDeckModel deck, bool showShader)
    {
        var cards = deck.GetDeckCardIds().Select(id => deck.CreateCard(this, id, false, false)).ToList();
        return OpenViewer<CardsPreviewPopup>(_cardsPreviewPopupPrefab).PreviewCards(this, cards, showShader, true);
    }

    /// <summary>A card that is already being drawn is still shown. Outside the editor a minion would find nobody to face.</summary>
    private static void CloseDeckEditor()
    {
        foreach (var dialog in UICanvas.Children.ToList())
        {
            dialog.Get<DecksPopup>()?.ClosePopup();
            dialog.Get<CardsPreviewPopup>()?.ClosePopup();
        }
    }

    public async Task ShowStoryIntro()
    {
        if (_story != null)
            await OpenDialog<StoryProloguePopup>(_story is HeroStoryModel ? _heroStoryProloguePopupPrefab : _teamStoryProloguePopupPrefab)
                .ShowIntro(this, _story);
    }

    public Task ShowIconKey() => OpenViewer<IconKeyPopup>(_iconKeyPopupPrefab).ShowIconKey();

    /// <summary>Tells that a fighter has charged up; nobody waits for it.</summary>
    public void ShowCharged()
    {
        if (_turn == Turn.GameOver)
            return;

        var notice = CreateUICanvasObject(_chargedPopupPrefab);
        notice.Get<CardReveal>()!.DoMoveInThenOut(notice.Destroy);
    }
}
