namespace Ostrovane.Ui;

/// <summary>The cards that a dialog spreads over the screen, each with its view and perhaps buttons below it.</summary>
internal sealed class CardSpread(GameManager gameManager, SceneObject dialog)
{
    public const float MoveTime = 0.3f;

    private readonly List<SceneObject> _views = [];
    private readonly List<SceneObject> _buttonAreas = [];

    /// <summary>Counts the flights: cards that are called back on their way to the panels do not land there.</summary>
    private int _flights;

    /// <summary>When all have landed in the spread.</summary>
    private double _landing;

    public List<CardModel> Cards { get; } = [];

    public SceneObject this[CardModel card] => _views[Cards.IndexOf(card)];

    public SceneObject Add(CardModel card)
    {
        var view = gameManager.CreateObject(dialog, card.GetCardPrefab()!);
        view.Get<CardImage>()!.SetCardModel(gameManager, card);
        Cards.Add(card);
        _views.Add(view);
        return view;
    }

    /// <summary>Puts buttons below the card added last, if the player wants any: these captions, else what it allows now.</summary>
    public void AddButtons(Action<string> onClick, List<string>? captions = null)
    {
        if (!SettingsModel.GetInstance().IsShowButtonsOnCardList())
            return;

        var panel = new CardButtonsPanel { _buttonPrefab = CardButton.CreateSmall, _margin = 9 };
        var area = gameManager.CreateObject(dialog, new SceneObject { Active = false, Components = [panel] });
        var view = _views[^1].Get<CardImage>()!;
        if (captions == null)
            panel.InitButtons(gameManager, Cards[^1], view, onClick);
        else
            panel.InitButtons(gameManager, Cards[^1], view, onClick, captions);
        _buttonAreas.Add(area);
    }

    /// <summary>Lets the cards fly from where they lie to their places in the spread.</summary>
    public void FlyIn()
    {
        _flights++;
        foreach (var view in _views)
        {
            view.Active = true;
            view.Get<CardImage>()!.DoTargetTransform(true);
        }
        LayOut(immediate: false);
    }

    /// <summary>Cards that are still flying in are sent on to their new places: their flight would end at the old ones.</summary>
    public void LayOut(bool immediate)
    {
        immediate &= Time.Now > _landing;
        if (!immediate)
            _landing = Time.Now + MoveTime;

        var layout = dialog.Get<CardSpreadLayout>()!;
        layout.SetButtonAreas(_buttonAreas);
        layout.DoLayout(gameManager, _views, immediate);
    }

    /// <summary>Sends the cards back to their places on the panels. One that is shown elsewhere meanwhile stays away.</summary>
    public void FlyBack(Action done, CardModel? away = null)
    {
        var flight = ++_flights;
        HideButtons();

        // Each card learns its place on the panels, which show it again from their next reset on.
        TakeFromPanels();
        var flying = _views.FindAll(view => view.Active);
        if (flying.Count == 0)
            Land();
        for (var i = 0; i < flying.Count; i++)
            flying[i].Get<CardImage>()!.DoGradualTransformToTarget(MoveTime, true, i == 0 ? Land : null);

        void Land()
        {
            if (flight != _flights)
                return;
            Reveal(away);
            done();
        }
    }

    /// <summary>Lets the panels show all cards again but one that is shown elsewhere.</summary>
    public void Reveal(CardModel? away)
    {
        foreach (var card in Cards)
            if (card != away)
                card.SetRevealed(true);
    }

    public void TakeFromPanels()
    {
        Cards.ForEach(card => card.SetRevealed(false));
        gameManager.ResetNav(true);
    }

    public void GiveBack()
    {
        Reveal(away: null);
        gameManager.ResetNav(true);
    }

    /// <summary>Refreshes the panels, but leaves the cards here their places in the spread.</summary>
    public void ResetNavAround()
    {
        Cards.ForEach(card => card.SetTargetTransformLocked(true));
        gameManager.ResetNav(true);
        Cards.ForEach(card => card.SetTargetTransformLocked(false));
    }

    public void Move(CardModel card, int to)
    {
        var view = this[card];
        _views.Remove(view);
        _views.Insert(to, view);
        Cards.Remove(card);
        Cards.Insert(to, card);
    }

    /// <summary>Takes a card out of the spread and leaves its view to the caller.</summary>
    public SceneObject Remove(CardModel card)
    {
        var index = Cards.IndexOf(card);
        var view = _views[index];
        Cards.RemoveAt(index);
        _views.RemoveAt(index);
        if (index < _buttonAreas.Count)
        {
            _buttonAreas[index].Destroy();
            _buttonAreas.RemoveAt(index);
        }
        return view;
    }

    public void HideViews() => _views.ForEach(view => view.Active = false);

    /// <summary>Cards that are still flying in must not bring them back.</summary>
    private void HideButtons()
    {
        dialog.Get<CardSpreadLayout>()!.SetButtonAreas([]);
        _buttonAreas.ForEach(area => area.Active = false);
    }
}
