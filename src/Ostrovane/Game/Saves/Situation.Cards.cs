namespace Ostrovane.Game;

// Which card lies where. Each verb takes one more copy of the kind out of its deck; a kind tells its deck by itself.
partial class Situation
{
    private IEnumerable<CardDeckModel> Decks =>
        Game.GetAllDecks().Concat(Game.GetHiddenCharacters().Select(figure => figure.GetDeck()).OfType<CardDeckModel>());

    public CardModel Hand(CardKind kind, bool isUpgraded = false)
    {
        var card = Take(kind, isUpgraded);
        ((FighterModel)card.GetSourceCharacter()!).AddCardToHand(card);
        return card;
    }

    /// <summary>In the play area of its deck's figure, or of another holder.</summary>
    public CardModel InPlay(CardKind kind, bool isUpgraded = false, int counter = 0, int power = 0, CharacterModel? holder = null)
    {
        var card = Take(kind, isUpgraded);
        PutInPlay(card, holder ?? card.GetSourceCharacter()!);
        if (counter > 0)
            card.SetGenericCounter(counter);
        if (power > 0)
            card.SetPower(power).Forget();
        return card;
    }

    public CardModel Threat(CardKind kind, FighterModel? fighter = null)
    {
        var card = Take(kind);
        (fighter ?? Fighter).AddCardToThreatArea(card);
        return card;
    }

    public CardModel Loot(CardKind kind, FighterModel? fighter = null)
    {
        var card = Take(kind);
        (fighter ?? Fighter).AddCardToLootArea(card);
        return card;
    }

    public CardModel Attach(CardKind kind, CharacterModel figure, bool isUpgraded = false)
    {
        var card = Take(kind, isUpgraded);
        figure.GetMainCard().AddAttachedCard(card);
        return card;
    }

    /// <summary>On top of its discard pile.</summary>
    public CardModel Discarded(CardKind kind, bool isUpgraded = false)
    {
        var card = Take(kind, isUpgraded);
        card.InitDiscarded();
        return card;
    }

    /// <summary>The cards go under their decks, and their tokens leave the board.</summary>
    public Situation PutBack(params IEnumerable<CardModel> cards)
    {
        foreach (var card in cards.ToList())
        {
            if (card.GetCardType() is CardModel.CardType.Minion or CardModel.CardType.Objective && card.GetToken() is { } token)
                Board.RemoveToken(token);
            card.SetCurrentArea(null, null);
            card.GetDeck()!.ReturnCard(card, isTop: false, isShuffle: false);
        }
        return this;
    }

    /// <summary>Puts cards on top of their decks, the first of them topmost.</summary>
    public Situation Stack(params CardKind[] kinds)
    {
        foreach (var ofDeck in kinds.GroupBy(DeckOf))
            Stack(ofDeck.Key, ofDeck.Select(kind => (kind.ToString(), (Func<CardModel, bool>)kind.Matches)));
        return this;
    }

    /// <summary>The same by the names on the cards.</summary>
    public Situation Stack(CharacterModel figure, params string[] names) =>
        Stack(figure.GetDeck()!, names.Select(name => (name, (Func<CardModel, bool>)(card => card.GetDisplayName() == name))));

    /// <summary>The deck holds these cards and no others, the first of them topmost. The rest is out of the game.</summary>
    public Situation Only(CardDeckModel deck, params CardKind[] kinds)
    {
        Stack(kinds);
        foreach (var id in deck.GetDeckCardIds().Skip(kinds.Length).ToList())
            Take(deck, id);
        return this;
    }

    /// <summary>Every deck lies in the order of its table, so that nothing is left to chance. Stacking comes after that.</summary>
    public Situation SortDecks()
    {
        foreach (var deck in Decks)
            deck.GetDeckCardIds().Sort();
        return this;
    }

    /// <summary>Deals the card with this name from the figure's deck to where the second call puts it.</summary>
    public CardModel Deal(CharacterModel figure, string name, Action<CardModel> put, CardModel.CardColor? color = null)
    {
        var deck = figure.GetDeck()!;
        var id = FindId(deck, card => card.GetDisplayName() == name && (color == null || card.GetColor() == color));
        var card = Take(deck, id ?? throw Missing(name));
        put(card);
        return card;
    }

    /// <summary>A card out of its deck that lies nowhere yet. A hero story's perk or penalty is made for the occasion.</summary>
    public CardModel Take(CardKind kind, bool isUpgraded = false)
    {
        var deck = DeckOf(kind);
        var card = FindId(deck, kind.Matches) is { } id ? Take(deck, id) : CreateExtra(deck, kind) ?? throw Missing(kind.ToString());
        if (isUpgraded)
            card.SetUpgraded(true);
        return card;
    }

    /// <summary>The cards of a kind that have left their deck: in play or in hand first, then the discarded ones.</summary>
    public List<CardModel> Cards(CardKind kind) =>
    [
        .. Game.GetMainCards().Concat(Decks.SelectMany(deck => deck.GetDrawnCards())).Concat(Game.GetRegisteredCards())
            .Concat(Game.GetAllies().Concat(Game.GetRivals()).OfType<CardModel>())
            .Concat(Decks.SelectMany(deck => deck.GetDiscardedCards())).Where(kind.Matches).Distinct(),
    ];

    public CardModel Card(CardKind kind) => Cards(kind).FirstOrDefault() ?? throw new ArgumentException($"No {kind} has left its deck.");

    public CardDeckModel DeckOf(CardKind kind) =>
        Decks.FirstOrDefault(deck => kind.SharesDeckWith(deck.GetCharacter()?.GetMainCard() ?? Peek(deck, 1)))
            ?? throw new ArgumentException($"No deck of this game has {kind}.");

    protected int? FindId(CardDeckModel deck, Func<CardModel, bool> isWanted) =>
        deck.GetDeckCardIds().Order().Cast<int?>().FirstOrDefault(id => isWanted(Peek(deck, id!.Value)));

    public CardModel Take(CardDeckModel deck, int id)
    {
        var card = deck.CreateCard(Game, id, revealed: true, drawn: false);
        deck.ReturnCardToDrawn(card);
        card.SetDrawn(true);
        return card;
    }

    private CardModel? CreateExtra(CardDeckModel deck, CardKind kind)
    {
        if (deck.GetCharacter() is not FighterModel fighter)
            return null;

        var id = Array.Find([FighterCard.PERK_ID, FighterCard.PENALTY_ID], id => kind.Matches(Peek(deck, id)));
        var card = id == 0 ? null : fighter.CreateCard(id, revealed: true, register: true);
        card?.SetDrawn(true);
        return card;
    }

    private Situation Stack(CardDeckModel deck, IEnumerable<(string Name, Func<CardModel, bool> IsWanted)> cards)
    {
        List<int> top = [];
        foreach (var (name, isWanted) in cards)
            top.Add(FindId(deck, card => !top.Contains(card.GetId()) && isWanted(card)) ?? throw Missing(name));
        foreach (var id in Enumerable.Reverse(top))
            deck.MoveCardToTop(id);
        return this;
    }

    /// <summary>A minion, an ally or a rival has no play area: what it holds is attached to its card.</summary>
    private static void PutInPlay(CardModel card, CharacterModel holder)
    {
        if (holder.GetDeck() == null)
            holder.GetMainCard().AddAttachedCard(card);
        else
            holder.AddCardToPlayArea(card);
    }

    private CardModel Peek(CardDeckModel deck, int id) =>
        deck.GetCharacter()?.GetCardClass().Create(Game, id, deck, false) ?? deck.CreateCard(Game, id, revealed: false, drawn: false);

    private static ArgumentException Missing(string name) => new($"No {name} is left in the deck.");
}
