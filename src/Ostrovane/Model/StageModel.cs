/*
 * Presents a stage as a character whose _id is the number of its StageId. That number leads to the
 * display name and announcer in the shared arrays, and cast back to the enum it gives the resource
 * name. The phase and the next activation are the state of the stage turn, open to callers through
 * plain getters.
 */
namespace Ostrovane.Model;

/// <summary>The stage, played as a figure without health.</summary>
internal sealed partial class StageModel : CharacterModel
{
    public enum Phase
    {
        Activate,
        DrawCard,
    }

    private Phase _phase;
    private int _nextActivation;

    public StageModel(GameManager gameManager, StageId id)
        : base(gameManager, (int)id, FULL_DECK_SIZE) => throw new NotImplementedException();

    public StageModel(GameManager gameManager, GameSaveData.CharacterSaveData saveData)
        : base(gameManager, saveData) => throw new NotImplementedException();

    public override int GetStartingDeckSize() => FULL_DECK_SIZE;

    public override CardClass GetCardClass() => throw new NotImplementedException();

    /// <summary>
    /// The exclamation mark silences the compiler and checks nothing, so _deck has to be set before
    /// the first call.
    /// </summary>
    public override CardDeckModel GetDeck() => _deck!;

    /// <summary>
    /// The text is the name of the enum member, so renaming a member changes the resource name.
    /// </summary>
    public override string GetResourceName() => ((StageId)_id).ToString();

    /// <summary>
    /// Needs an _id from 0 upwards; the RANDOM values do not qualify.
    /// </summary>
    public override string GetDisplayName() => DisplayNames[_id];

    public Phase GetPhase() => _phase;

    public SoundManager.AnnouncerProfile GetAnnouncerProfile() => AnnouncerProfiles[_id];

    public Task DoSetup() => throw new NotImplementedException();

    public Task<CardModel?> DrawObjective(GameManager gameManager) => throw new NotImplementedException();

    public override GameSaveData.CharacterSaveData GetSaveData() => throw new NotImplementedException();

    public override void CompleteRestore(GameSaveData.CharacterSaveData saveData, Dictionary<string, CardModel> cards) => throw new NotImplementedException();

    public void InitTurn() => throw new NotImplementedException();

    public bool CanActivate(CardModel card) => throw new NotImplementedException();

    public int GetNextActivation() => _nextActivation;

    public void CompleteActivation(GameManager gameManager, CardModel? card) => throw new NotImplementedException();

    public void RemoveCardFromPlayDuringActivation(GameManager gameManager, CardModel card) => throw new NotImplementedException();
}
