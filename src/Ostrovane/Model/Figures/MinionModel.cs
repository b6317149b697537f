/*
 * A minion is a figure around one card: its names, attachments and removal go through that main
 * card. AddWounds lets the base class apply the wounds and, when no health is left, calls
 * DefeatMinion, which discards the card, finishes the figure and draws loot. The stage's main card
 * can mask the token type, and a minion masked as something else does not count as standing and
 * takes no wounds.
 */
namespace Ostrovane.Model;

/// <summary>The figure of an enemy minion card.</summary>
internal sealed class MinionModel : CharacterModel
{
    /// <summary>
    /// When false, AddWounds ignores every blow, and the figure counts as a token store as long as
    /// it has no token.
    /// </summary>
    private readonly bool _isWoundsAllowed;

    /// <summary>The minion's deck sets its health, defense tokens and dice.</summary>
    public MinionModel(GameManager gameManager, CardModel card)
        : this(gameManager, card, 0, true)
    {
    }

    public MinionModel(GameManager gameManager, CardModel card, int maxHealth, bool isWoundsAllowed)
        : base(gameManager, card)
    {
        _maxHealth = maxHealth;
        _isWoundsAllowed = isWoundsAllowed;
    }

    public MinionModel(GameManager gameManager, GameSaveData.CharacterSaveData saveData)
        : base(gameManager, saveData)
    {
        _isWoundsAllowed = saveData._isWoundsAllowed;
    }

    public override CardClass GetCardClass() => throw new NotSupportedException("Cannot create cards from a minion.");

    public override string GetResourceName() => $"{GetMainCard().GetRefName()}{GetMainCard().GetColor()}";

    public override string GetDisplayName() => GetMainCard().GetDisplayName();

    public override bool IsTokenStore() => !_isWoundsAllowed && _token == null;

    public List<CardModel> GetAttachments() => GetMainCard().GetAttachments();

    public void AddAttachedCard(CardModel card) => GetMainCard().AddAttachedCard(card);

    public override List<CardModel> GetCardsOfType(CardModel.CardType cardType) => FilterByType(GetAttachments(), cardType);

    public override BoardToken.TokenType GetMaskedTokenType(BoardToken.TokenType tokenType) =>
        _gameManager.GetStage().GetMainCard().GetMaskedTokenType(this, tokenType);

    /// <summary>A fallen clone is whole again, but it waits in its tank and is no minion there.</summary>
    public override bool IsStanding() => base.IsStanding() && GetMaskedTokenType(BoardToken.TokenType.Minion) == BoardToken.TokenType.Minion;

    public override async Task AddWounds(int wounds)
    {
        // Wounds of 0 or less stop here too, so they cannot lead to DefeatMinion.
        if (!IsStanding() || wounds <= 0 || !_isWoundsAllowed)
            return;

        await base.AddWounds(wounds);
        if (GetHealth() <= 0)
            await DefeatMinion();
    }

    /// <summary>Takes the minion out of the game; the fighter whose card resolves draws loot.</summary>
    public async Task DefeatMinion()
    {
        // A minion whose card is already discarded gives no second loot.
        if (GetMainCard().IsDiscarded())
            return;

        // Discarding comes first, so that the check above stops a further call that arrives while
        // Defeated is still running.
        await GetMainCard().Discard();
        await Defeated();
        _gameManager.DrawLoot();
    }

    /// <summary>
    /// The attachments alone give dice here; unlike a fighter, a minion does not add the result of
    /// the base class.
    /// </summary>
    public override Task<int> GetBonusAttackDice(List<BoardToken> targets, Attack.Type attackType, Attack bonusDamage) =>
        SumBonusAttackDice(GetAttachments(), targets, attackType, bonusDamage);

    public override async Task ModifyAttackAsDefender(Attack attack)
    {
        // The minion's own card goes first, so the attachments work on the attack it has already
        // changed. A main card that is no EnemyCard is passed over.
        if (GetMainCard() is EnemyCard enemyCard)
            await enemyCard.ModifyAttackAsDefender(attack);
        foreach (var card in GetAttachments())
            await card.ModifyIncomingAttack(attack);
    }

    public override async Task ModifyAttackAsAttacker(List<BoardToken> targets, Attack attack)
    {
        if (GetMainCard() is EnemyCard enemyCard)
            await enemyCard.ModifyAttackAsAttacker(targets, attack);
        foreach (var card in GetAttachments())
            await card.ModifyOutgoingAttack(targets, attack);
    }

    public override GameSaveData.CharacterSaveData GetSaveData()
    {
        var saveData = base.GetSaveData();
        saveData._characterType = GameSaveData.CharacterType.Minion;
        // The restoring constructor takes the flag from here and has no other source for it.
        saveData._isWoundsAllowed = _isWoundsAllowed;
        return saveData;
    }

    public override void CompleteRestore(GameSaveData.CharacterSaveData saveData, Dictionary<string, CardModel> cards)
    {
        base.CompleteRestore(saveData, cards);
        var board = _gameManager.GetBoardManager();
        if (GetSavedLocation(saveData) is { } location)
            board.SpawnMinion(this, board.GetHex(location), false);
    }
}
