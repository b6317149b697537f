namespace Ostrovane.Ui;

/// <summary>Lets the player pick a deck by the back of its top card.</summary>
internal class DecksPopup : GameplayPopup, IFollowsScreen
{
    private const float LargestScale = 0.58f;

    /// <summary>Longer than the cards take to slide in.</summary>
    private const float SlideTime = 0.4f;

    private readonly List<SceneObject> _cardObjects = [];
    private GameManager _gameManager = null!;
    private CardDeckModel? _selectedDeck;
    private bool _moveIn;
    private bool _moveOut;
    private bool _showShader;
    private bool _isClosing;
    private bool _isDone;

    internal required SceneObject _shader;
    internal required InstructionStrip _instructions;

    public static SceneObject Create()
    {
        var (shade, strip) = (CardListTemplate.CreateShade(), new InstructionStrip());
        return CardListTemplate.Create(new DecksPopup { _shader = shade, _instructions = strip }, shade, strip, LargestScale);
    }

    /// <summary>Gives the picked deck; null when the player is done without one, which a required choice does not offer.</summary>
    public async Task<CardDeckModel?> ChooseDeck(GameManager gameManager, List<CardDeckModel> decks, string instructions,
        bool required, bool moveIn, bool moveOut, bool showShader)
    {
        _gameManager = gameManager;
        _moveIn = moveIn;
        _moveOut = moveOut;
        _showShader = showShader;
        _instructions.Show(instructions, isDoneOffered: !required);
        _instructions.DoneButton.OnClick = ClosePopup;

        foreach (var deck in decks)
            AddDeck(deck, deck.GetCardForBack(gameManager));

        _isDone = _cardObjects.Count == 0;
        _instructions.MoveToFront();
        ShowPopup();
        await WaitFor(() => _isDone);
        Object.Destroy();
        return _selectedDeck;
    }

    public void ClosePopup()
    {
        if (_isClosing)
            return;

        _isClosing = true;
        HideInstructions();
        if (!_moveOut && _selectedDeck != null)
        {
            _isDone = true;
            return;
        }
        foreach (var view in _cardObjects)
            view.Get<CardReveal>()!.DoMoveOut(() => _isDone = true);
    }

    public override void PausePopup()
    {
        HideInstructions();
        LayOut();
        foreach (var view in _cardObjects)
            if (_moveOut)
                view.Get<CardReveal>()!.DoMoveOut(null);
            else
                view.Active = false;
    }

    public override void UnPausePopup() => ShowPopup();

    /// <summary>Cards that are still sliding in would go on to their old places.</summary>
    public void FollowScreen() => Object.Animate(SlideTime, _ =>
    {
        if (_instructions.Active)
            LayOut();
    });

    private void AddDeck(CardDeckModel deck, CardModel card)
    {
        var view = _gameManager.CreateObject(Object, card.GetCardPrefab()!);
        var image = view.Get<CardImage>()!;
        image.SetCardModel(_gameManager, card);
        image.FlipCard(immediate: true);
        image.SetHighlight(true);
        view.Active = false;
        view.Get<Clickable>()!.SetOnClick(() => SelectCard(deck));
        _cardObjects.Add(view);
    }

    private void SelectCard(CardDeckModel deck)
    {
        if (_isClosing)
            return;

        _selectedDeck = deck;
        ClosePopup();
    }

    private void ShowPopup()
    {
        // Coming back from a deck, the player finds the screen as dark as he left it.
        _shader.Active = true;
        if (_showShader || _moveIn)
            _shader.Get<ImageFade>()!.DoFadeIn();

        _instructions.Active = true;
        LayOut();
        foreach (var view in _cardObjects)
            if (_moveIn)
                view.Get<CardReveal>()!.DoMoveIn();
            else
                view.Active = true;
    }

    /// <summary>The shade stays for the deck that comes next.</summary>
    private void HideInstructions()
    {
        _instructions.Active = false;
        if (_showShader || _selectedDeck == null)
            _shader.Get<ImageFade>()!.DoFadeOut();
    }

    private void LayOut() => Object.Get<CardLayout>()!.DoLayout(_gameManager, _cardObjects, true);
}
