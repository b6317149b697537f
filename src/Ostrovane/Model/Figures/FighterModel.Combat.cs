/*
 * Power builds up until it reaches the fighter's charge value and is then traded for a charge,
 * while wounds, blocked damage and bonus dice extend what the base class does. AddPower and
 * RemoveCharged both lead to GainCharge, which pays for the charge through RemovePower. Blocking
 * feeds the same path, because RemoveDefense passes the blocked amount to AddPower. For an attack,
 * GetBonusAttackDice gathers dice from cards and discarded loot, and ModifyAttackDice lets the
 * cards in play change the roll.
 */
namespace Ostrovane.Model;

/// <summary>Power, wounds and attacks.</summary>
internal sealed partial class FighterModel
{
    private int _power;
    private bool _isCharged;

    public int GetPower() => _power;

    public bool IsCharged() => _isCharged;

    public int GetChargeValue() => ChargeValues[_id];

    /// <summary>The power of a prepared game: it charges nobody.</summary>
    public void InitPower(int power, bool isCharged) => (_power, _isCharged) = (power, isCharged);

    public Task AddPower(int amount)
    {
        // A loss is cut to the power at hand, so the log shows what is really taken: with 3 power,
        // -5 becomes -3 and leaves 0.
        amount = Math.Max(amount, -_power);
        Log($"Power {amount:+0;-0;+0}");
        _power += amount;
        // A charged fighter just keeps collecting power. With a charge value of 6 and 5 power,
        // adding 3 makes 8, and the charge leaves 2.
        if (!_isCharged && _power >= GetChargeValue())
            GainCharge();
        return Task.CompletedTask;
    }

    public void RemovePower(int amount)
    {
        Log($"Power -{amount}");
        _power = Math.Max(0, _power - amount);
    }

    /// <summary>Spends the charge. Power enough for the next one charges the fighter again at once.</summary>
    public void RemoveCharged()
    {
        Log("Charge spent");
        _isCharged = false;
        if (_power >= GetChargeValue())
            GainCharge();
        else
            _token?.Reset();
    }

    private void GainCharge()
    {
        Log("Charge gained");
        _isCharged = true;
        _token?.ChargeUp();
        RemovePower(GetChargeValue());
    }

    /// <summary>The game is lost with the first fighter who falls. Once it is decided, nobody is hurt any more.</summary>
    public override async Task AddWounds(int wounds)
    {
        if (GetHealth() <= 0 || _gameManager.GetTurn() == GameManager.Turn.GameOver)
            return;

        await base.AddWounds(wounds);
        if (GetHealth() > 0)
            return;

        Log("Defeated");
        _gameManager.GetSoundManager().PlaySound(this, SoundManager.Voice.Death);
        _gameManager.ShowGameOver(false, $"{GetDisplayName()} has been defeated.");
    }

    /// <summary>Every token that blocks damage gives the fighter power.</summary>
    public override async Task<int> RemoveDefense(Defense.Type defense, int amount, bool blocking)
    {
        var rest = await base.RemoveDefense(defense, amount, blocking);
        // The base call returns what was not removed: of an amount of 4 with a rest of 1, 3 were
        // blocked and give 3 power.
        if (blocking && rest < amount)
            await AddPower(amount - rest);
        return rest;
    }

    public override async Task<int> GetBonusAttackDice(List<BoardToken> targets, Attack.Type attackType, Attack bonusDamage)
    {
        var total = await base.GetBonusAttackDice(targets, attackType, bonusDamage);
        var others = _gameManager.GetFighters().Where(fighter => fighter != this).Select(fighter => fighter.GetMainCard()).ToList();
        total += await SumBonusAttackDice(others, targets, attackType, bonusDamage);
        return total + await DiscardLootForDice(targets, attackType);
    }

    private async Task<int> DiscardLootForDice(List<BoardToken> targets, Attack.Type attackType)
    {
        var total = 0;
        // The filter lets only LootCard through, which the cast in Discard relies on.
        var loot = _cardsInLootArea.Where(card => card is LootCard item && item.CanAddAttackBonus(this, targets, attackType)).ToList();
        if (loot.Count > 0)
            await _gameManager.ZoomCardsCustomAction(loot, 0, loot.Count, "Discard Loot to gain an attack bonus.", "DISCARD", Discard);
        return total;

        async Task Discard(CardModel card, Action? minimizeCard)
        {
            var dice = ((LootCard)card).GetAttackBonus();
            if (dice > 0)
                card.Log($"Bonus +{dice} dice");
            total += dice;
            await card.Discard();
        }
    }

    /// <summary>Lets the fighter's cards change a roll before its result counts.</summary>
    public async Task ModifyAttackDice(DiceRollPopup roller)
    {
        // A copy, so that a card may leave play while it changes the roll.
        foreach (var card in _cardsInPlayArea.ToList())
            await card.ModifyAttackDice(this, roller);
    }
}
