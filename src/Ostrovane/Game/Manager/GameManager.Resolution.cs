namespace Ostrovane.Game;

// The stack of resolving cards, innermost on top, and the services that their effects share.
partial class GameManager
{
    /// <summary>A card begins to resolve, under the word that the log has for it.</summary>
    public event Action<CardModel, string>? Resolving;

    public void StartResolving(CardModel card, string action)
    {
        Resolving?.Invoke(card, action);
        GetLog().Log(card, action);
        // Some cards act in a pause, which then goes on.
        if (!_isPaused)
            _buttonPausePlay.ShowPauseButton();
        _cardResolutionStack.Push(card);
    }

    public void EndResolving(CardModel card)
    {
        if (GetCardBeingResolved() == card)
        {
            _cardResolutionStack.Pop();
        }
        else
        {
            // The end of the game breaks off what resolves within this card.
            if (_turn != Turn.GameOver)
                Host.Current.DebugLog(card.GetDisplayName() + " resolution inconsistent with stack.");
            _cardResolutionStack.Clear();
        }

        if (_cardResolutionStack.Count == 0 && _turn != Turn.GameOver)
        {
            // A paused game needs its button to go on.
            if (!_isPaused)
                _buttonPausePlay.HideButton();
            GetChallengesManager().CheckChallengeResult();
        }
    }

    public CardModel? GetCardBeingResolved() => _cardResolutionStack.TryPeek(out var card) ? card : null;

    /// <summary>The fighter on whose behalf the innermost card resolves, else the one on display.</summary>
    public FighterModel? GetFighterResolvingCard() => ResolvingFighter ?? GetDisplayedFighter();

    /// <summary>Queues a draw for the fighter who resolves a card or else acts, never for one who is only looked at.</summary>
    public void DrawLoot() => DrawLoot(ResolvingFighter ?? GetActiveFighter());

    private FighterModel? ResolvingFighter => GetCardBeingResolved()?.GetAssignedCharacter() as FighterModel;

    public void DrawLoot(FighterModel? fighter) => DrawLoot(fighter, false);

    public void DrawLoot(FighterModel? fighter, bool fromCrate)
    {
        if (fighter != null)
            (fromCrate ? _lootDrawsFromCrates : _lootDraws).Add(fighter);
    }

    /// <summary>Makes the queued draws. Those queued meanwhile wait for the next call.</summary>
    public async Task PerformLootDraws()
    {
        var (fromCrates, others) = (_lootDrawsFromCrates, _lootDraws);
        _lootDrawsFromCrates = [];
        _lootDraws = [];

        foreach (var fighter in fromCrates)
            await Draw(fighter, true);
        foreach (var fighter in others)
            await Draw(fighter, false);

        Task Draw(FighterModel fighter, bool fromCrate)
        {
            DisplayFighter(fighter);
            return ((FighterCard)fighter.GetMainCard()).DrawLoot(fromCrate);
        }
    }

    /// <summary>Lets the cards in play cancel an attack on fighters before it is made; true when one does.</summary>
    public async Task<bool> CancelEnemyAttack(CharacterModel attacker, string name, List<BoardToken> targets)
    {
        foreach (var card in _fighters.SelectMany(fighter => fighter.WalkCardsInPlay()))
            if (await card.CancelEnemyAttack(attacker, name, targets))
                return true;
        return false;
    }

    /// <summary>The cards that the active fighter may interact with now.</summary>
    public List<CardModel> GetInteractCards() => GetActiveFighter() is { } fighter ? GetInteractCards(fighter) : [];

    public List<CardModel> GetInteractCards(FighterModel fighter) =>
    [
        .. _fighters.SelectMany(other => other.GetCardsInPlayArea())
            .Concat(_fighters.SelectMany(other => other.GetCardsInThreatArea()))
            .Concat(_enemy.GetCardsInPlayArea())
            .Concat(_stage.GetCardsInPlayArea())
            .Where(card => card.CanInteract(fighter)),
    ];

    public List<CardDeckModel> GetFighterDecks() => [.. _fighters.Select(fighter => fighter.GetDeck())];

    public List<CardDeckModel> GetAllDecks() => [.. GetFighterDecks(), _enemy.GetDeck(), _stage.GetDeck(), _lootDeck];
}
