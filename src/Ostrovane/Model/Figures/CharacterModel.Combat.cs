/*
 * Tracks a figure's wounds and lets cards influence its fights. Health is not stored but worked
 * out from maximum and wounds, so a change to either shows at once. Incoming wounds pass through
 * the game's main cards before they count, and a defeat is announced to those same cards before
 * the token goes. The attack hooks ask the figure's cards one after the other, and derived figures
 * override them to ask other cards.
 */
namespace Ostrovane.Model;

internal abstract partial class CharacterModel
{
    protected bool _isImmuneDirectDamage;
    protected int _maxHealth;
    protected int _wounds;
    protected int _attackDiceCount;

    public int GetMaxHealth() => _maxHealth;

    public void SetMaxHealth(int maxHealth) => _maxHealth = maxHealth;

    /// <summary>
    /// Can fall below zero when the maximum is lowered under the wounds: 18 wounds with a new
    /// maximum of 15 give -3. Test with &gt; 0 or &lt;= 0, not for equality with zero.
    /// </summary>
    public int GetHealth() => _maxHealth - _wounds;

    public int GetWounds() => _wounds;

    /// <summary>Whether the figure takes part in the fight: only then can it be hurt.</summary>
    public virtual bool IsStanding() => GetHealth() > 0;

    /// <summary>The wounds of a prepared game: no card hears of them.</summary>
    public void InitWounds(int wounds) => _wounds = wounds;

    public bool IsImmuneDirectDamage() => _isImmuneDirectDamage;

    public void SetImmuneDirectDamage(bool isImmune) => _isImmuneDirectDamage = isImmune;

    public int GetAttackDiceCount() => _attackDiceCount;

    public void SetAttackDiceCount(int count) => _attackDiceCount = count;

    /// <summary>Wounds the figure by what the main cards of the game leave of the amount.</summary>
    public virtual async Task AddWounds(int wounds)
    {
        if (wounds <= 0)
            return;

        // Each card gets what the card before it left, so the order of the main cards can matter.
        foreach (var card in _gameManager.GetMainCards())
            wounds = await card.HandleCharacterWounded(this, wounds);

        Log($"Wounds +{wounds}");
        // The cap keeps health from going below zero here: at 18 wounds of 20, a hit of 5 ends at
        // 20, though log and token still show 5.
        _wounds = Math.Min(_maxHealth, _wounds + wounds);
        _token?.ShowWounds(wounds);
    }

    public void RemoveWounds(int wounds, bool log = true)
    {
        // The main card can refuse the whole healing, and it is asked even if the figure has no
        // wounds.
        if (_mainCard != null && !_mainCard.CanHeal(wounds))
        {
            Log("Cannot heal");
            return;
        }

        // Logs only what is really healed: 5 against 3 wounds logs 3 and leaves 0.
        if (log && wounds > 0 && _wounds > 0)
            Log($"Wounds -{Math.Min(wounds, _wounds)}");
        _wounds = Math.Max(0, _wounds - wounds);
    }

    /// <summary>Takes a fallen figure off the board.</summary>
    public virtual async Task Defeated()
    {
        // The cards hear of the defeat while the figure still has its token.
        foreach (var card in _gameManager.GetMainCards())
            await card.HandleCharacterDefeated(this);

        _token?.BlinkToRemove();
        Log("Defeated");
    }

    /// <summary>Whether the cards attached to the figure and the stage let it walk this way.</summary>
    public virtual bool CanMove(List<Hex> path, int willAttackRange, bool retreating) =>
        GetMainCard().GetAttachments().All(card => card.CanMove(_token, path, willAttackRange, retreating))
            && _gameManager.GetStage().GetMainCard().CanMove(_token, path, willAttackRange, retreating);

    /// <summary>
    /// Passes a copy, since a card may enter or leave play during an awaited answer, and changing a
    /// list while it is enumerated throws.
    /// </summary>
    public virtual Task<int> GetBonusAttackDice(List<BoardToken> targets, Attack.Type attackType, Attack bonusDamage) =>
        SumBonusAttackDice([.. _cardsInPlayArea], targets, attackType, bonusDamage);

    public virtual Task ModifyAttackAsDefender(Attack attack) =>
        AskCardsInPlay(card => card.ModifyIncomingAttack(attack));

    public virtual Task ModifyAttackAsAttacker(List<BoardToken> targets, Attack attack) =>
        AskCardsInPlay(card => card.ModifyOutgoingAttack(targets, attack));

    public virtual Task DoAttackFollowUp(List<BoardToken> targets, Attack attack) =>
        AskCardsInPlay(card => card.DoAttackFollowUp(targets, attack));

    /// <summary>
    /// Adds up the answers of the cards, which may be negative: +2 and -1 give 1. The sum has no
    /// lower bound here. All cards receive the same bonusDamage object.
    /// </summary>
    protected async Task<int> SumBonusAttackDice(List<CardModel> cards, List<BoardToken> targets, Attack.Type attackType, Attack bonusDamage)
    {
        var total = 0;
        foreach (var card in cards)
        {
            var dice = await card.GetBonusAttackDice(this, targets, attackType, bonusDamage);
            if (dice != 0)
                card.Log($"Bonus {(dice > 0 ? "+" : "")}{dice} dice");
            total += dice;
        }

        return total;
    }

    protected void Log(string action) => Logger.GetInstance().Log(this, action);

    private async Task AskCardsInPlay(Func<CardModel, Task> ask)
    {
        // Awaited one by one, so a card sees the attack as the cards before it left it, and a card
        // that an earlier one removed is not asked.
        foreach (var card in WalkCardsInPlay())
            await ask(card);
    }
}
