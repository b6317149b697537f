namespace Ostrovane.Game;

// Who and what stands where. Spaces are given by column and row.
partial class Situation
{
    public Hex Space(int x, int y) => Board.GetHex(new CubeIndex(x, y)) ?? throw new ArgumentException($"The board has no space {x},{y}.");

    public Situation Place(CharacterModel figure, CubeIndex location) => Place(figure, location.x, location.y);

    public Situation Place(CharacterModel figure, int x, int y) => Place(figure.GetToken()!, x, y);

    /// <summary>Whoever stands there changes places with the token. A crate that lies there is taken away.</summary>
    public Situation Place(BoardToken token, int x, int y)
    {
        var (from, to) = (token.GetHex(), Space(x, y));
        var other = from?.GetToken() == token && to.GetToken() != token ? to.GetToken() : null;
        RemoveCrates(to);
        token.SetHex(null, immediate: true, moving: false);
        other?.SetHex(from, immediate: true, moving: false);
        token.SetHex(to, immediate: true, moving: false);
        return this;
    }

    /// <summary>A minion on the board, with its card in a fighter's threat area.</summary>
    public MinionModel Minion(CardKind kind, int x, int y, FighterModel? fighter = null) => Spawn(Threat(kind, fighter), x, y);

    /// <summary>The same by the name on its card.</summary>
    public MinionModel DealMinion(FighterModel fighter, string name, CubeIndex location, CardModel.CardColor? color = null) =>
        Spawn(Deal(Enemy, name, fighter.AddCardToThreatArea, color), location.x, location.y);

    public AllyRivalModel Ally(AllyRivalCard.CardRef kind, int x, int y, FighterModel? fighter = null)
    {
        var card = new AllyRivalCard(Game, (int)kind, isAlly: true);
        (fighter ?? Fighter).AddCardToPlayArea(card);
        return Join(card, Game.GetAllies(), fighter ?? Fighter, x, y);
    }

    public AllyRivalModel Rival(AllyRivalCard.CardRef kind, int x, int y, FighterModel? fighter = null)
    {
        var card = new AllyRivalCard(Game, (int)kind, isAlly: false);
        (fighter ?? Fighter).AddCardToThreatArea(card);
        return Join(card, Game.GetRivals(), fighter ?? Fighter, x, y);
    }

    /// <summary>The objective of this colour on its own space, with its card in the stage's play area.</summary>
    public StageCard Objective(CardModel.CardColor color, bool isActive = false)
    {
        var location = Stage.GetObjectiveSpawnLocation(color);
        return Objective(color, location.x, location.y, isActive);
    }

    public StageCard Objective(CardModel.CardColor color, int x, int y, bool isActive = false)
    {
        var objective = TakeObjective(color, Stage, isActive);
        var space = objective.GetSpecialType() == CardModel.SpecialType.Item ? Space(x, y) : FreeSpace(x, y);
        Board.SpawnObjective(objective, space.GetIndex(), effects: false).Forget();
        return objective;
    }

    /// <summary>The objective of this colour, off the board and with the figure that carries it.</summary>
    public StageCard Carry(CharacterModel figure, CardModel.CardColor color, bool isActive = true) => TakeObjective(color, figure, isActive);

    /// <summary>The crates lie on these spaces and on no others.</summary>
    public Situation Crates(params IEnumerable<CubeIndex> locations)
    {
        Board.GetLootTokens().ForEach(Board.RemoveToken);
        foreach (var location in locations)
            Board.SpawnLoot(location, effects: false);
        return this;
    }

    private MinionModel Spawn(CardModel card, int x, int y)
    {
        var minion = ((EnemyCard)card).GetMinion()!;
        Board.SpawnMinion(minion, FreeSpace(x, y), effects: false);
        return minion;
    }

    /// <summary>The card takes the fighter's own slot while that is empty.</summary>
    private AllyRivalModel Join(AllyRivalCard card, List<AllyRivalCard?> slots, FighterModel fighter, int x, int y)
    {
        var slot = Fighters.IndexOf(fighter);
        if (slot < slots.Count && slots[slot] == null)
            slots[slot] = card;
        else
            slots.Add(card);

        card.SetDrawn(true);
        card.SetRevealed(true);
        var figure = (AllyRivalModel)card.GetCharacter()!;
        Board.SpawnAllyRival(figure, FreeSpace(x, y), effects: false);
        return figure;
    }

    /// <summary>From wherever it is in play, else from the deck.</summary>
    private StageCard TakeObjective(CardModel.CardColor color, CharacterModel holder, bool isActive)
    {
        var deck = Stage.GetDeck();
        var objective = (StageCard)(deck.GetDrawnCards().Concat(Game.GetRegisteredCards()).FirstOrDefault(IsWanted)
            ?? Take(deck, FindId(deck, IsWanted) ?? throw new ArgumentException($"The stage has no {color} objective.")));
        if (objective.GetToken() is { } token)
            Board.RemoveToken(token);
        objective.SetToken(null);
        objective.SetActive(isActive);
        PutInPlay(objective, holder);
        return objective;

        bool IsWanted(CardModel card) => card.GetCardType() == CardModel.CardType.Objective && card.GetColor() == color;
    }

    private Hex FreeSpace(int x, int y)
    {
        var space = Space(x, y);
        RemoveCrates(space);
        return space.GetToken() == null ? space : throw new ArgumentException($"The space {x},{y} is taken.");
    }

    private void RemoveCrates(Hex space) => Board.GetLootTokens().FindAll(crate => crate.GetHex() == space).ForEach(Board.RemoveToken);
}
