/*
 * Models a character that stands on the board for a story card and takes its names from that card.
 * Hits have no effect on it, because AddWounds is overridden to do nothing. It adds no state of
 * its own, so saving it needs just its type on top of the base data.
 */
namespace Ostrovane.Model;

/// <summary>A character that a story card brings into the game. It cannot be wounded.</summary>
internal sealed class StoryCharacterModel : CharacterModel
{
    public StoryCharacterModel(GameManager gameManager, CardModel card)
        : base(gameManager, card)
    {
        // Stays as it is under attack, since AddWounds takes nothing away.
        _maxHealth = 1;
    }

    public StoryCharacterModel(GameManager gameManager, GameSaveData.CharacterSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    public override CardClass GetCardClass() => throw new NotSupportedException("Cannot create cards from a story character.");

    public override string GetResourceName() => GetMainCard().GetRefName();

    public override string GetDisplayName() => GetMainCard().GetDisplayName();

    public override bool IsTokenStore() => true;

    /// <summary>
    /// The base method is deliberately not called: a hit of any size leaves the figure unchanged.
    /// </summary>
    public override Task AddWounds(int wounds) => Task.CompletedTask;

    public override GameSaveData.CharacterSaveData GetSaveData()
    {
        var saveData = base.GetSaveData();
        saveData._characterType = GameSaveData.CharacterType.StoryCharacter;
        return saveData;
    }
}
