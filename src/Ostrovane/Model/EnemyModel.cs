/*
 * Represents a faction and its boss as a single character with one deck and one token. The
 * inherited _id is read as an EnemyId and selects the faction's names, while _bossId selects the
 * boss and stays fixed after construction. The two are separate numbers and index separate tables.
 */
namespace Ostrovane.Model;

/// <summary>An enemy faction and its boss, played as one figure.</summary>
internal sealed partial class EnemyModel : CharacterModel
{
    private int _nextActivation;
    private readonly BossId _bossId;
    private Sprite? _bossSprite;

    /// <summary>
    /// DEFAULT_BOSS is -1, which no BossId has. The cast is legal in C#, but the result is a marker
    /// and cannot serve as a table index.
    /// </summary>
    public EnemyModel(GameManager gameManager, EnemyId id)
        : this(gameManager, id, (BossId)DEFAULT_BOSS)
    {
    }

    public EnemyModel(GameManager gameManager, EnemyId id, BossId boss)
        : base(gameManager, (int)id, FULL_DECK_SIZE) => throw new NotImplementedException();

    public EnemyModel(GameManager gameManager, GameSaveData.CharacterSaveData saveData)
        : base(gameManager, saveData) => throw new NotImplementedException();

    public override int GetStartingDeckSize() => FULL_DECK_SIZE;

    public override CardClass GetCardClass() => throw new NotImplementedException();

    /// <summary>On the board from the reveal of the boss card to the end of the game.</summary>
    public override BoardToken GetToken() => _token!;

    /// <summary>
    /// The exclamation mark only quiets the compiler. Without a deck this returns null.
    /// </summary>
    public override CardDeckModel GetDeck() => _deck!;

    /// <summary>
    /// Uses the enum member's own name, so id 1 gives "TheGoldenDragons". Renaming a member changes
    /// the resource name too.
    /// </summary>
    public override string GetResourceName() => ((EnemyId)_id).ToString();

    public override string GetDisplayName() => DisplayNames[_id];

    public BossId GetBossId() => _bossId;

    /// <summary>
    /// Needs a real boss in _bossId, because an index of -1 would throw.
    /// </summary>
    public string GetBossDisplayName() => BossDisplayNames[(int)_bossId];

    public Sprite? GetBossSprite() => throw new NotImplementedException();

    public CardModel GetRandomCardForArt() => throw new NotImplementedException();

    public int GetStartingMaxHealth() => throw new NotImplementedException();

    public Task DoSetup() => throw new NotImplementedException();

    public override Task AddWounds(int wounds) => throw new NotImplementedException();

    public override GameSaveData.CharacterSaveData GetSaveData() => throw new NotImplementedException();

    public override void CompleteRestore(GameSaveData.CharacterSaveData saveData, Dictionary<string, CardModel> cards) => throw new NotImplementedException();

    public void InitTurn() => throw new NotImplementedException();

    public bool CanActivate(CardModel card) => throw new NotImplementedException();

    public int GetNextActivation() => _nextActivation;

    public void CompleteActivation(GameManager gameManager, CardModel? card) => throw new NotImplementedException();

    public void RemoveCardFromPlayDuringActivation(CardModel card) => throw new NotImplementedException();
}
