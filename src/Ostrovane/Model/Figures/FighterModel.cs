/*
 * A fighter is built either new, from an id, or from saved data in two steps. The second
 * constructor restores the plain values; CompleteRestore follows with the cards, finds them by
 * their guids, fills the hand and the other areas, and puts the figure back on the board.
 * GetSaveData writes the fields that these two steps read, so a new piece of state needs a line in
 * both directions. Name, voice and card class are not saved here but looked up by _id in the
 * arrays of the fighter table.
 */
namespace Ostrovane.Model;

/// <summary>A player's fighter.</summary>
internal sealed partial class FighterModel : CharacterModel
{
    // The ids of the upgraded cards: a story's own list, which grows while the story goes on.
    private readonly List<int>? _upgrades;
    private Sprite? _bannerSprite;

    public FighterModel(GameManager gameManager, FighterId id, List<int>? upgrades = null)
        : base(gameManager, (int)id, FULL_DECK_SIZE)
    {
        _maxHealth = HealthValues[_id];
        // The list itself, not a copy, so cards created later also see upgrades that the story has
        // added since.
        _upgrades = upgrades;
        // InitTurn starts the activations, so they must exist before it runs.
        Activations = new(gameManager, _cardsInThreatArea, 0);
        InitTurn();
        DrawMainCard();
    }

    public FighterModel(GameManager gameManager, GameSaveData.CharacterSaveData saveData)
        : base(gameManager, saveData)
    {
        _deck = new CardDeckModel(this, 0);
        _power = saveData._fighterPower;
        _isCharged = saveData._isFighterCharged;
        _handSizeLimit = saveData._handSizeLimit;
        _upgrades = saveData._fighterUpgrades?.ToList();
        // Set directly, because CompletePhase would move on to the next phase and run what belongs
        // to its start.
        _phase = (Phase)saveData._fighterPhase;
        _completedSteps.AddRange(saveData._fighterCompletedSteps.Select(step => (ActStep)step));
        _movesSpent = saveData._fighterMovesSpent;
        _movesRemaining = saveData._fighterMovesRemaining;
        Activations = new(gameManager, _cardsInThreatArea, saveData._fighterNextReaction);
        _isBonusAction = saveData._isFighterBonusAction;
    }

    public override int GetStartingDeckSize() => FULL_DECK_SIZE;

    public override CardClass GetCardClass() => FighterCards[_id];

    public override CardModel CreateCard(int id, bool revealed, bool register)
    {
        var card = base.CreateCard(id, revealed, register);
        SetCardUpgrade(card);
        return card;
    }

    public void SetCardUpgrade(CardModel card)
    {
        // Without a list the expression is null, not true, and no card is upgraded.
        if (_upgrades?.Contains(card.GetId()) == true)
            card.SetUpgraded(true);
    }

    /// <summary>On the board from the reveal of the fighter's card to the end of the game.</summary>
    public override BoardToken GetToken() => _token!;

    public override CardDeckModel GetDeck() => _deck!;

    public override string GetResourceName() => ((FighterId)_id).ToString();

    public override string GetDisplayName() => DisplayNames[_id];

    public SoundManager.VoiceProfile GetVoiceProfile() => VoiceProfiles[_id];

    /// <summary>
    /// Loaded at the first request and then kept. A null result is not kept, so the next call loads
    /// again.
    /// </summary>
    public Sprite? GetBannerSprite() => _bannerSprite ??= Resources.Load<Sprite>($"Sprites/UI/Banner{GetResourceName()}");

    /// <summary>Any card of the deck, only to be looked at.</summary>
    public CardModel GetRandomCardForArt() => CreateCard(Host.Current.Decoration.Range(1, FULL_DECK_SIZE + 1), true, false);

    /// <summary>
    /// Each card in play gets the type that the card before it returned, so several masks build on
    /// one another in play order; with no cards the type stays as it is.
    /// </summary>
    public override BoardToken.TokenType GetMaskedTokenType(BoardToken.TokenType tokenType) =>
        _cardsInPlayArea.Aggregate(tokenType, (type, card) => card.GetMaskedTokenType(this, type));

    public override GameSaveData.CharacterSaveData GetSaveData()
    {
        var saveData = base.GetSaveData();
        saveData._characterType = GameSaveData.CharacterType.Fighter;
        saveData._fighterPower = _power;
        saveData._isFighterCharged = _isCharged;
        saveData._handSizeLimit = _handSizeLimit;
        saveData._fighterCardsInHandGuids = GetGuids(_cardsInHand);
        saveData._fighterCardsInThreatAreaGuids = GetGuids(_cardsInThreatArea);
        saveData._fighterCardsInLootAreaGuids = GetGuids(_cardsInLootArea);
        // A copy, so that the saved data does not change when the story's list grows.
        saveData._fighterUpgrades = _upgrades?.ToList();
        saveData._fighterPhase = (int)_phase;
        saveData._fighterCompletedSteps = [.. _completedSteps.Select(step => (int)step)];
        saveData._fighterInteractionGuids = GetGuids(_interactions);
        saveData._fighterAttackTargetGuids = GetGuids(_attackTargets);
        saveData._fighterMovesSpent = _movesSpent;
        saveData._fighterMovesRemaining = _movesRemaining;
        saveData._fighterNextReaction = Activations.Next;
        saveData._isFighterBonusAction = _isBonusAction;
        return saveData;
    }

    public override void CompleteRestore(GameSaveData.CharacterSaveData saveData, Dictionary<string, CardModel> cards)
    {
        base.CompleteRestore(saveData, cards);
        RestoreDeck(saveData, cards);
        RestoreArea(_cardsInHand, saveData._fighterCardsInHandGuids, cards);
        RestoreArea(_cardsInThreatArea, saveData._fighterCardsInThreatAreaGuids, cards);
        RestoreArea(_cardsInLootArea, saveData._fighterCardsInLootAreaGuids, cards);

        // A card may have left the game after it was used or attacked.
        _interactions.AddRange(saveData._fighterInteractionGuids.Select(cards.GetValueOrDefault).OfType<CardModel>());
        // An unknown guid gives null, which OfType drops: of 3 saved targets with one gone, 2
        // remain.
        _attackTargets.AddRange(saveData._fighterAttackTargetGuids.Select(cards.GetValueOrDefault).OfType<CardModel>());

        var board = _gameManager.GetBoardManager();
        // Without a saved location no figure is put on the board.
        if (GetSavedLocation(saveData) is { } location)
            board.SpawnFighter(this, board.GetHex(location), false);
    }
}
