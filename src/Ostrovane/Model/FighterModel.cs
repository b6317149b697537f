/*
 * Represents a player's fighter on top of the common character: its power, its charged state and
 * its lookups in the fighter tables. The inherited _id is read as a FighterId, and the names,
 * voice and charge value come from the table entry at that index. The turn, the reactions and the
 * card areas work on the same object and share its fields.
 */
namespace Ostrovane.Model;

/// <summary>A player's fighter.</summary>
internal sealed partial class FighterModel : CharacterModel
{
    private Sprite? _bannerSprite;
    private int _power;
    /// <summary>
    /// Kept as a flag of its own and not worked out from _power on each call, so code that changes
    /// one has to consider the other.
    /// </summary>
    private bool _isCharged;
    private readonly List<int>? _upgrades;

    public FighterModel(GameManager gameManager, FighterId id, List<int>? upgrades = null)
        : base(gameManager, (int)id, FULL_DECK_SIZE) => throw new NotImplementedException();

    public FighterModel(GameManager gameManager, GameSaveData.CharacterSaveData saveData)
        : base(gameManager, saveData) => throw new NotImplementedException();

    /// <summary>
    /// Gives 24, the same number that goes to the base constructor. The fighter card is not
    /// counted.
    /// </summary>
    public override int GetStartingDeckSize() => FULL_DECK_SIZE;

    public override CardClass GetCardClass() => throw new NotImplementedException();

    public override CardModel CreateCard(int id, bool revealed, bool register) => throw new NotImplementedException();

    /// <summary>On the board from the reveal of its main card to the end of the game.</summary>
    public override BoardToken GetToken() => _token!;

    /// <summary>
    /// Returns null if no deck has been set; the exclamation mark adds no check.
    /// </summary>
    public override CardDeckModel GetDeck() => _deck!;

    /// <summary>
    /// Comes from the enum name, not the display name: "TigerAzules" here, "TIGER AZULES" in
    /// GetDisplayName.
    /// </summary>
    public override string GetResourceName() => ((FighterId)_id).ToString();

    public override string GetDisplayName() => DisplayNames[_id];

    public SoundManager.VoiceProfile GetVoiceProfile() => VoiceProfiles[_id];

    public Sprite? GetBannerSprite() => throw new NotImplementedException();

    public CardModel GetRandomCardForArt() => throw new NotImplementedException();

    public void SetCardUpgrade(CardModel card) => throw new NotImplementedException();

    public int GetPower() => _power;

    public bool IsCharged() => _isCharged;

    /// <summary>
    /// The threshold from the table, not the current power: 6 for Kyoryu, 4 for Megan.
    /// </summary>
    public int GetChargeValue() => ChargeValues[_id];

    public Task AddPower(int amount) => throw new NotImplementedException();

    public void RemovePower(int amount) => throw new NotImplementedException();

    public void RemoveCharged() => throw new NotImplementedException();

    public override Task AddWounds(int wounds) => throw new NotImplementedException();

    public override Task<int> RemoveDefense(Defense.Type defense, int amount, bool blocking) => throw new NotImplementedException();

    public override Task<int> GetBonusAttackDice(List<BoardToken> targets, Attack.Type attackType, Attack bonusDamage) => throw new NotImplementedException();

    /// <summary>Lets the fighter's cards change a roll before its result counts.</summary>
    public Task ModifyAttackDice(DiceRollPopup roller) => throw new NotImplementedException();

    public override BoardToken.TokenType GetMaskedTokenType(BoardToken.TokenType tokenType) => throw new NotImplementedException();

    public override GameSaveData.CharacterSaveData GetSaveData() => throw new NotImplementedException();

    public override void CompleteRestore(GameSaveData.CharacterSaveData saveData, Dictionary<string, CardModel> cards) => throw new NotImplementedException();
}
