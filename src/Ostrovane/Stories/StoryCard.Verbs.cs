namespace Ostrovane.Stories;

/// <summary>The steps that the parts of stories share.</summary>
internal abstract partial class StoryCard
{
    /// <summary>The ids of the minions in every faction's deck.</summary>
    protected static List<int> MinionIds => [.. Enumerable.Range(1, 13)];

    protected EnemyModel Enemy => _gameManager.GetEnemy();

    protected StageModel Stage => _gameManager.GetStage();

    /// <summary>The card lies ready in a fighter's play area.</summary>
    protected bool IsReady =>
        !_gameManager.IsPaused() && !_isExhausted
        && _assignedCharacter is FighterModel fighter && _assignedArea == fighter.GetCardsInPlayArea();

    /// <summary>Ties go to the first fighter.</summary>
    public void DisplayFighterWithLeastThreat() =>
        _gameManager.DisplayFighter(_gameManager.GetFighters().MinBy(fighter => fighter.GetCardsInThreatArea().Count)!);

    /// <summary>A rival joins at the set-up. A random one is nobody who is in the game already, not even as its boss.</summary>
    public async Task<CardModel?> AddRivalSetup(int cardRef)
    {
        if (cardRef == AllyRivalModel.RANDOM)
        {
            var candidates = _gameManager.GetPossibleRandomAllyRivalIds(Refs(_gameManager.GetAllies()), Refs(_gameManager.GetRivals()));
            cardRef = candidates.Count > 0 ? Host.Current.Random.Pick(candidates) : AllyRivalModel.NONE;
        }
        return cardRef == AllyRivalModel.NONE ? null : await AddRival(new AllyRivalCard(_gameManager, cardRef, isAlly: false));

        static List<int> Refs(List<AllyRivalCard?> slots) => [.. slots.OfType<AllyRivalCard>().Select(card => card.GetRef())];
    }

    /// <summary>Several rivals join at the set-up, one after the other.</summary>
    protected async Task AddRivals(params Extra[] rivals)
    {
        foreach (var rival in rivals)
            await AddRivalSetup(rival.Code);
    }

    /// <summary>The rival is revealed, and threatens the fighter with the fewest threats.</summary>
    protected async Task<CardModel> AddRival(AllyRivalCard rival)
    {
        DisplayFighterWithLeastThreat();
        rival.CardDrawn();
        await _gameManager.RevealCardNoFlip(rival, isShaderClear: true, isClickToReveal: false);
        return rival;
    }

    /// <summary>The stage puts one more objective into play, without showing its card.</summary>
    protected async Task AddObjective()
    {
        if (await Stage.DrawObjective(_gameManager) is { } objective)
            await objective.CardRevealed(null);
    }

    /// <summary>Lays the card where its row says.</summary>
    protected void TakePlace(FighterModel fighter)
    {
        switch (Row.Place)
        {
            case PartPlace.WithStage:
                Stage.AddCardToPlayArea(this);
                break;
            case PartPlace.WithEnemy:
                Enemy.AddCardToPlayArea(this);
                break;
            case PartPlace.InPlay or PartPlace.InPlayExhausted:
                fighter.AddCardToPlayArea(this);
                SetExhausted(Row.Place == PartPlace.InPlayExhausted, log: false);
                break;
            case PartPlace.AmongThreats:
                fighter.AddCardToThreatArea(this);
                break;
        }
    }

    /// <summary>The fighter loses a card from the hand that chance picks, if there is any.</summary>
    protected static Task DiscardAtRandom(FighterModel fighter) =>
        fighter.GetCardsInHand() is { Count: > 0 } hand ? Host.Current.Random.Pick(hand).Discard() : Task.CompletedTask;

    /// <summary>Whether both figures are on the board, side by side.</summary>
    protected bool AreAdjacent(CharacterModel one, CharacterModel? other) =>
        one.GetToken() is { } token && other?.GetToken() is { } otherToken && _board.IsAdjacent(token, otherToken);

    /// <summary>Tells the player what has gone wrong, and ends the game with it.</summary>
    protected async Task Lose(string news, string reason)
    {
        await Tell(news);
        Log("Defeated");
        _gameManager.ShowGameOver(false, reason);
    }

    /// <summary>Whether the card is that character, as an ally or as a rival.</summary>
    protected static bool Is(CardModel card, AllyRivalCard.CardRef character) => card is AllyRivalCard extra && extra.Kind == character;
}
