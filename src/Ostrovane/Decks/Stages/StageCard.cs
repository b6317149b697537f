namespace Ostrovane.Decks;

/// <summary>Base of every stage's deck.</summary>
internal abstract partial class StageCard : CardModel
{
    internal SpecialModel? _objectiveCharacter;
    internal bool _isActive;

    protected StageCard(GameManager gameManager, int id, CardDeckModel? deck, int[] countsByRef, CardType[] typesByRef, bool[] colorsByRef, bool revealed)
        : base(gameManager, id, deck, countsByRef, typesByRef, colorsByRef, revealed)
    {
    }

    protected StageCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
        _isActive = saveData._isObjectiveActive;
    }

    public StageModel GetStage() => (StageModel)GetSourceCharacter()!;

    public bool IsActive() => _isActive;

    public SpecialModel? GetObjectiveCharacter() => _objectiveCharacter;

    public void SetObjectiveCharacter(SpecialModel? character) => _objectiveCharacter = character;

    public void SetActive(bool isActive) => throw new NotImplementedException();

    public Task SpawnChosenObjectivePerFighter() => throw new NotImplementedException();

    public Task DropObjective(StageCard objectiveCard, bool addToStagePlayArea) => throw new NotImplementedException();

    public Task<List<BoardToken>> DoObjectiveAttack(int targetCount, int diceCount) => throw new NotImplementedException();

    public Task AdvanceObjectiveToClosestFighter(BoardToken objectiveToken, int movement) => throw new NotImplementedException();

    public Task AdvanceObjectiveToClosestEnemy(BoardToken objectiveToken, int movement) => throw new NotImplementedException();

    public virtual string? GetTerrainName() => null;

    public virtual Hex.SpecialType GetDynamicHexSpecialType(Hex hex) => Hex.SpecialType.Not;

    public virtual void AddLootCrateToSupply()
    {
    }

    public virtual Task DoSetup() => throw new NotImplementedException();

    public override string GetTitle(bool front) => throw new NotImplementedException();

    public override string GetSubtitle(bool front) => throw new NotImplementedException();

    public override CharacterModel? GetCharacter() => throw new NotImplementedException();

    public override Sprite? GetComponentSprite(CardComponent component) => throw new NotImplementedException();

    public override string GetPrefabResourcePath() => throw new NotImplementedException();

    public override string? GetAttachedResourcePath() => throw new NotImplementedException();

    public override Task Discard() => throw new NotImplementedException();

    public override bool CanInteract(FighterModel? fighter) => throw new NotImplementedException();

    public override bool CanActivate() => throw new NotImplementedException();

    public override void InitCard() => throw new NotImplementedException();

    public override void CardDrawn() => throw new NotImplementedException();

    public override Task ResolveReveal(Action? minimizeCard) => throw new NotImplementedException();

    public override GameSaveData.CardSaveData GetSaveData() => throw new NotImplementedException();

    public override void CompleteRestore(GameSaveData.CardSaveData saveData, Dictionary<string, CharacterModel> characters, Dictionary<string, CardModel> cards) => throw new NotImplementedException();
}
