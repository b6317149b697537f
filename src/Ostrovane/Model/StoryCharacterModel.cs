/*
 * Represents a story character on the board and reads both its resource name and its display name
 * from the main card, so neither is stored here. Its one field says whether health is shown.
 */
namespace Ostrovane.Model;

/// <summary>A character that a story card brings into the game; it takes no wounds.</summary>
internal sealed class StoryCharacterModel : CharacterModel
{
    private bool _isHealthShown;

    public StoryCharacterModel(GameManager gameManager, CardModel card)
        : base(gameManager, card) => throw new NotImplementedException();

    public StoryCharacterModel(GameManager gameManager, GameSaveData.CharacterSaveData saveData)
        : base(gameManager, saveData) => throw new NotImplementedException();

    public override CardClass GetCardClass() => throw new NotImplementedException();

    public override string GetResourceName() => GetMainCard().GetRefName();

    public override string GetDisplayName() => GetMainCard().GetDisplayName();

    public bool GetHealthShown() => _isHealthShown;

    /// <summary>
    /// Changes the flag alone; whoever draws the figure has to read it again through
    /// GetHealthShown.
    /// </summary>
    public void SetHealthShown(bool healthShown) => _isHealthShown = healthShown;
}
