/*
 * Represents a minion on the board as a character built around its card. The display name is read
 * from the main card on each call, so the figure and the card show the same text.
 */
namespace Ostrovane.Model;

/// <summary>The figure of an enemy minion card.</summary>
internal sealed class MinionModel : CharacterModel
{
    /// <summary>
    /// Being readonly, it can be set during construction and not later in the game.
    /// </summary>
    private readonly bool _isWoundsAllowed;

    /// <summary>
    /// The short form passes on zero health with wounds allowed, so a minion with health of its own
    /// needs the longer constructor.
    /// </summary>
    public MinionModel(GameManager gameManager, CardModel card)
        : this(gameManager, card, 0, true)
    {
    }

    public MinionModel(GameManager gameManager, CardModel card, int maxHealth, bool isWoundsAllowed)
        : base(gameManager, card) => throw new NotImplementedException();

    public MinionModel(GameManager gameManager, GameSaveData.CharacterSaveData saveData)
        : base(gameManager, saveData) => throw new NotImplementedException();

    public override CardClass GetCardClass() => throw new NotImplementedException();

    public override string GetResourceName() => throw new NotImplementedException();

    public override string GetDisplayName() => GetMainCard().GetDisplayName();

    public List<CardModel> GetAttachments() => throw new NotImplementedException();

    public void AddAttachedCard(CardModel card) => throw new NotImplementedException();

    /// <summary>Takes the minion out of the game; the fighter whose card resolves draws loot.</summary>
    public Task DefeatMinion() => throw new NotImplementedException();
}
