namespace Ostrovane.Decks;

/// <summary>Base of every enemy faction's deck.</summary>
internal abstract partial class EnemyCard : CardModel
{
    internal MinionModel? _minion;

    protected EnemyCard(GameManager gameManager, int id, CardDeckModel? deck, int[] countsByRef, CardType[] typesByRef, bool[] colorsByRef, bool revealed)
        : base(gameManager, id, deck, countsByRef, typesByRef, colorsByRef, revealed)
    {
    }

    protected EnemyCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    public EnemyModel GetEnemy() => (EnemyModel)GetSourceCharacter()!;

    public FighterModel? GetFighter() => GetAssignedCharacter() as FighterModel;

    public MinionModel? GetMinion() => _minion;

    public void SetMinion(MinionModel? minion) => _minion = minion;

    public virtual Task DoSetup() => throw new NotImplementedException();

    public virtual Task ModifyAttackAsDefender(Attack attack) => Task.CompletedTask;

    public virtual Task ModifyAttackAsAttacker(List<BoardToken> targets, Attack attack) => Task.CompletedTask;

    public Task<List<BoardToken>> DoAttack(int targetCount, int targetRange, int diceCount) => throw new NotImplementedException();

    public Task<List<BoardToken>> DoAttack(int targetCount, int targetRange, int diceCount, Attack? bonusDamage) => throw new NotImplementedException();

    public Task<List<BoardToken>> DoAttack(BoardToken attacker, int targetCount, int targetRange, int diceCount, Attack? bonusDamage) => throw new NotImplementedException();

    public Task AdvanceToClosestFighter(int movement) => throw new NotImplementedException();

    public override CharacterModel? GetCharacter() => throw new NotImplementedException();

    public override BoardToken? GetToken() => throw new NotImplementedException();

    public override void SetExhausted(bool exhausted, bool log) => throw new NotImplementedException();

    public override void SetExhaustedGreen(bool exhausted) => throw new NotImplementedException();

    public override string GetPrefabResourcePath() => throw new NotImplementedException();

    public override string? GetAttachedResourcePath() => throw new NotImplementedException();

    public override Sprite? GetComponentSprite(CardComponent component) => throw new NotImplementedException();

    public override bool CanActivate() => throw new NotImplementedException();

    public override void InitCard() => throw new NotImplementedException();

    public override void CardDrawn() => throw new NotImplementedException();

    public override Task ResolveReveal(Action? minimizeCard) => throw new NotImplementedException();

    public override Task ResolveActivation(Action? minimizeCard) => throw new NotImplementedException();

    public override GameSaveData.CardSaveData GetSaveData() => throw new NotImplementedException();

    public override void CompleteRestore(GameSaveData.CardSaveData saveData, Dictionary<string, CharacterModel> characters, Dictionary<string, CardModel> cards) => throw new NotImplementedException();
}
