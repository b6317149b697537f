/*
 * Turns a card into plain save data and ties a restored card back to its surroundings. Links to
 * characters and cards are written as guids, which CompleteRestore looks up again in the
 * dictionaries, so these must be filled beforehand.
 */
namespace Ostrovane.Model;

internal partial class CardModel
{
    /// <summary>
    /// Enums are stored as numbers and the token as the index of its hex, null when it has no token
    /// or hex.
    /// </summary>
    public virtual GameSaveData.CardSaveData GetSaveData() => new()
    {
        _guid = _guid,
        _id = _id,
        _ref = _ref,
        _power = _power,
        _counter = _counter,
        _multiple = _multiple,
        _type = (int)_type,
        _color = (int)_color,
        _tokenLocationIndex = _token?.GetHex()?.GetIndex().ToString(),
        _sourceCharacterGuid = GetSourceCharacter()?.GetGuid(),
        _attachedCardGuids = [.. _attachedCards.Select(card => card._guid)],
        _specialGuid = _specialCharacter?.GetGuid(),
        _isDrawn = _isDrawn,
        _isRevealed = true, // Only a dialog turns a card in play face down, and no dialog survives a restore.
        _isExhausted = _isExhausted,
        _isDiscarded = _isDiscarded,
        _isReturnedToDeck = _isReturnedToDeck,
        _isRedraw = _isRedraw,
        _isExhaustedGreen = _isExhaustedGreen,
        _isUpgraded = _isUpgraded,
        _isTagged = _isTagged,
        _genericValue = _genericValue,
    };

    /// <summary>Links a restored card to figures and other cards, once all of them exist.</summary>
    public virtual void CompleteRestore(
        GameSaveData.CardSaveData saveData, Dictionary<string, CharacterModel> characters, Dictionary<string, CardModel> cards)
    {
        // A guid missing from the dictionary throws; only an empty one is skipped.
        if (!string.IsNullOrEmpty(saveData._specialGuid))
            _specialCharacter = (SpecialModel)characters[saveData._specialGuid];
        // The deck itself isn't saved but is found again through the source character.
        if (!string.IsNullOrEmpty(saveData._sourceCharacterGuid))
            _sourceDeck = characters[saveData._sourceCharacterGuid].GetDeck();
        foreach (var guid in saveData._attachedCardGuids)
            AddAttachedCard(cards[guid]);
        // Needs _specialCharacter from the first step. The spawn isn't awaited, so the token may
        // appear after this method returns.
        if (_specialCharacter != null && !string.IsNullOrEmpty(saveData._tokenLocationIndex))
            _board.SpawnSpecialToken(this, new CubeIndex(saveData._tokenLocationIndex), false).Forget();
    }
}
