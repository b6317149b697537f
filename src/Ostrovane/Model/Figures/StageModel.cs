namespace Ostrovane.Model;

/// <summary>The stage, played as a figure without health.</summary>
internal sealed partial class StageModel : CharacterModel
{
    /// <summary>The steps of the stage turn.</summary>
    public enum Phase
    {
        Activate,
        DrawCard,
    }

    private static readonly int[] ObjectiveIds = [1, 2, 3, 4, 5];

    private Phase _phase;

    public StageModel(GameManager gameManager, StageId id)
        : base(gameManager, (int)id, FULL_DECK_SIZE)
    {
        Activations = new(gameManager, _cardsInPlayArea, ActivationOrder.NONE);
        DrawMainCard();
    }

    public StageModel(GameManager gameManager, GameSaveData.CharacterSaveData saveData)
        : base(gameManager, saveData)
    {
        _deck = new CardDeckModel(this, 0);
        _phase = (Phase)saveData._stagePhase;
        Activations = new(gameManager, _cardsInPlayArea, saveData._stageNextActivation);
    }

    protected override ActivationOrder Activations { get; }

    public override int GetStartingDeckSize() => FULL_DECK_SIZE;

    public override CardClass GetCardClass() => StageCards[_id];

    public override CardDeckModel GetDeck() => _deck!;

    public override string GetResourceName() => ((StageId)_id).ToString();

    public override string GetDisplayName() => DisplayNames[_id];

    public SoundManager.AnnouncerProfile GetAnnouncerProfile() => AnnouncerProfiles[_id];

    /// <summary>The topmost objective card of the deck; null when none is left in it.</summary>
    public Task<CardModel?> DrawObjective(GameManager gameManager) => GetDeck().DrawSpecificCard(gameManager, [.. ObjectiveIds], true);

    public Phase GetPhase() => _phase;

    public void InitTurn()
    {
        _phase = Phase.Activate;
        Activations.Start();
        CompleteActivation(_gameManager, null);
    }

    /// <summary>Whether it is this card's turn to activate. The cards themselves ask whether the game is paused.</summary>
    public override bool CanActivate(CardModel card) => IsTurn(_gameManager) && Activations.IsDue(card);

    public int GetNextActivation() => Activations.Next;

    /// <summary>Moves on to the next card that can activate; after the last one the player draws the stage card.</summary>
    public void CompleteActivation(GameManager gameManager, CardModel? card)
    {
        if (IsTurn(gameManager) && Activations.Complete(card))
            _phase = Phase.DrawCard;
    }

    /// <summary>The count on the rules card that tells how near the stage is to winning; null for a stage without one.</summary>
    public RuleIcon? GetDanger() => GetMainCard()?.GetRuleIcons(true)?.Find(icon => icon.IsProgressBar());

    private static bool IsTurn(GameManager gameManager) => gameManager.GetTurn(true) == GameManager.Turn.Stage;

    public override GameSaveData.CharacterSaveData GetSaveData()
    {
        var saveData = base.GetSaveData();
        saveData._characterType = GameSaveData.CharacterType.Stage;
        saveData._stagePhase = (int)_phase;
        saveData._stageNextActivation = Activations.Next;
        return saveData;
    }

    public override void CompleteRestore(GameSaveData.CharacterSaveData saveData, Dictionary<string, CardModel> cards)
    {
        base.CompleteRestore(saveData, cards);
        RestoreDeck(saveData, cards);
    }
}
