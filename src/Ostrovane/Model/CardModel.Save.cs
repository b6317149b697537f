namespace Ostrovane.Model;

internal partial class CardModel
{
    public virtual GameSaveData.CardSaveData GetSaveData() => throw new NotImplementedException();

    /// <summary>Links a restored card to the figures and cards that it knows, once all of them exist.</summary>
    public virtual void CompleteRestore(GameSaveData.CardSaveData saveData, Dictionary<string, CharacterModel> characters, Dictionary<string, CardModel> cards)
        => throw new NotImplementedException();
}
