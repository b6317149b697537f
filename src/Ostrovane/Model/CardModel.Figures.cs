using System.Diagnostics.CodeAnalysis;

namespace Ostrovane.Model;

/// <summary>What card effects do to single figures.</summary>
internal partial class CardModel
{
    /// <summary>Applies an attack to the figure of a token; a token without one takes nothing.</summary>
    protected Task Hit(BoardToken target, Attack attack, bool skipVFXDelay = false) =>
        target.GetCharacter() is { } character ? attack.ApplyDamage(_gameManager, character, skipVFXDelay) : Task.CompletedTask;

    /// <summary>Whether somebody was attacked who has not fallen.</summary>
    protected static bool IsStanding([NotNullWhen(true)] BoardToken? target) => target?.GetCharacter()?.GetHealth() > 0;

    /// <summary>A figure loses defense tokens; the player chooses which, where there is a choice. Gives how many of each kind.</summary>
    protected Task<int[]> DiscardDefense(CharacterModel character, int amount) =>
        _gameManager.ChooseDefenseTokens(character, amount, isAdding: false, isBlocking: false, isRequired: true);
}
