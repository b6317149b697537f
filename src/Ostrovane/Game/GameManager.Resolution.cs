/*
 * Declares the start and end of a card's resolution, the questions about what is being resolved,
 * and the loot and deck services used by effects. StartResolving and EndResolving take the same
 * card and form a pair.
 */
namespace Ostrovane.Game;

// The stack of resolving cards and the services that their effects share.
partial class GameManager
{
    public void StartResolving(CardModel card, string action) => throw new NotImplementedException();

    public void EndResolving(CardModel card) => throw new NotImplementedException();

    /// <summary>
    /// Null is a possible answer, as it is for the fighter below.
    /// </summary>
    public CardModel? GetCardBeingResolved() => throw new NotImplementedException();

    public FighterModel? GetFighterResolvingCard() => throw new NotImplementedException();

    public void DrawLoot() => throw new NotImplementedException();

    /// <summary>
    /// Passes false for fromCrate, so loot from a crate must use the longer overload. A null
    /// fighter is handed on as it is.
    /// </summary>
    public void DrawLoot(FighterModel? fighter) => DrawLoot(fighter, false);

    public void DrawLoot(FighterModel? fighter, bool fromCrate) => throw new NotImplementedException();

    public Task PerformLootDraws() => throw new NotImplementedException();

    public Task<bool> CancelEnemyAttack(CharacterModel attacker, string name, List<BoardToken> targets) => throw new NotImplementedException();

    public List<CardModel> GetInteractCards() => throw new NotImplementedException();

    public List<CardModel> GetInteractCards(FighterModel fighter) => throw new NotImplementedException();

    public List<CardDeckModel> GetFighterDecks() => throw new NotImplementedException();

    public List<CardDeckModel> GetAllDecks() => throw new NotImplementedException();
}
