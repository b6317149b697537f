/*
 * Turns a single ally or rival card into a board figure. It has no deck, and the cards that give
 * it bonus dice or limit its moves are the attachments of its main card, not a play area of its
 * own. Wounds go through the base class first; once health is gone the card is discarded, the
 * figure is defeated and a rival's loot is drawn. In a restore, RestoreMainCard has to come before
 * CompleteRestore, which puts the figure back on its space.
 */
namespace Ostrovane.Model;

/// <summary>The figure of an ally or rival card.</summary>
internal sealed class AllyRivalModel : CharacterModel
{
    // What the set-up accepts in place of a character.
    public const int NONE = -2;
    public const int RANDOM = -1;

    public AllyRivalModel(GameManager gameManager, CardModel card)
        : base(gameManager, card)
    {
    }

    public AllyRivalModel(GameManager gameManager, GameSaveData.CharacterSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// CreateCard and DrawMainCard go through this, so neither works here: the main card comes from
    /// the constructor or from RestoreMainCard.
    /// </summary>
    public override CardClass GetCardClass() => throw new NotSupportedException("Cannot create cards from an ally or rival.");

    public override string GetResourceName() => GetMainCard().GetRefName();

    public override string GetDisplayName() => GetMainCard().GetDisplayName();

    /// <summary>
    /// False as well while a restored figure has no main card yet.
    /// </summary>
    public bool IsAlly() => _mainCard is AllyRivalCard { _isAlly: true };

    public List<CardModel> GetAttachments() => GetMainCard().GetAttachments();

    public override List<CardModel> GetCardsOfType(CardModel.CardType cardType) => FilterByType(GetAttachments(), cardType);

    /// <summary>A fallen rival leaves loot, a fallen ally does not.</summary>
    public override async Task AddWounds(int wounds)
    {
        // Ignoring hits on a fallen figure keeps the discard, the defeat and the loot from
        // happening twice.
        if (GetHealth() <= 0 || wounds <= 0)
            return;

        await base.AddWounds(wounds);
        // Checked again because main cards may have lowered the amount.
        if (GetHealth() > 0)
            return;

        await GetMainCard().Discard();
        await Defeated();
        if (!IsAlly())
            _gameManager.DrawLoot();
    }

    /// <summary>
    /// An ally skips the limits set by attachments and stage; a rival must satisfy both.
    /// </summary>
    public override bool CanMove(List<Hex> path, int willAttackRange, bool retreating) =>
        IsAlly() || base.CanMove(path, willAttackRange, retreating);

    public override Task<int> GetBonusAttackDice(List<BoardToken> targets, Attack.Type attackType, Attack bonusDamage) =>
        SumBonusAttackDice(GetAttachments(), targets, attackType, bonusDamage);

    /// <summary>
    /// Asks the main card itself, where the base class walks the cards in play.
    /// </summary>
    public override Task ModifyAttackAsDefender(Attack attack) =>
        (_mainCard as AllyRivalCard)?.ModifyAttackAsDefender(attack) ?? Task.CompletedTask;

    public override Task ModifyAttackAsAttacker(List<BoardToken> targets, Attack attack) =>
        (_mainCard as AllyRivalCard)?.ModifyAttackAsAttacker(targets, attack) ?? Task.CompletedTask;

    public override GameSaveData.CharacterSaveData GetSaveData()
    {
        var saveData = base.GetSaveData();
        saveData._characterType = GameSaveData.CharacterType.AllyRival;
        return saveData;
    }

    public override void CompleteRestore(GameSaveData.CharacterSaveData saveData, Dictionary<string, CardModel> cards)
    {
        base.CompleteRestore(saveData, cards);
        var board = _gameManager.GetBoardManager();
        // A figure saved off the board has no location and is not spawned.
        if (GetSavedLocation(saveData) is { } location)
            board.SpawnAllyRival(this, board.GetHex(location), false);
    }
}
