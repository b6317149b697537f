namespace Ostrovane.Decks;

/// <summary>Current is counted on Kemono's tactics, and only those in play take any.</summary>
internal sealed partial class KemonoCard
{
    private const int ChargeHealLimit = 3;

    private int MaxCurrent => Kind switch
    {
        CardRef.ElectricAura => Upgraded(5, 4),
        CardRef.LambentLashes => Upgraded(3, 2),
        CardRef.ChanneledStatic => Upgraded(4, 3),
        _ => 0,
    };

    private bool HasCurrent => _counter > 0;

    public bool CanAddCurrent() => _counter < MaxCurrent;

    public List<CardModel> GetCardsCanAddCurrent() => GetCardsInPlay<KemonoCard>(card => card.CanAddCurrent());

    public List<CardModel> GetCardsWithCurrent() => GetCardsInPlay<KemonoCard>(card => card.HasCurrent);

    public int GetAllCurrent() => GetCardsWithCurrent().Sum(card => card.GetGenericCounter());

    /// <summary>Whether 1 Current was placed. The player can only refuse it where there is a choice of cards.</summary>
    public async Task<bool> AddCurrent()
    {
        var cards = GetCardsCanAddCurrent();
        if (cards is [var only])
        {
            await _gameManager.ZoomCardAndCustomAction(only, Place);
            return true;
        }

        var instructions = $"{GetDisplayName()}: Select the card to gain 1 Current.";
        return await _gameManager.ZoomCardsCustomAction(cards, required: 0, max: 1, instructions, "GAIN CURRENT", Place) > 0;

        Task Place(CardModel card, Action? minimizeCard)
        {
            card.IncreaseGenericCounter(1);
            Electrify(Actor);
            return Time.Wait(0.5f);
        }
    }

    /// <summary>After the winning blow, nothing hurts Kemono any more.</summary>
    public async Task AddCurrentOrDamage()
    {
        if (!IsGameOver && !await AddCurrent())
            await Hit(GetFighter(), GetDefaultAttackEffects(Attack.Type.Direct, 1));
    }

    /// <summary>Whether the player spends 1 Current for the purpose that the message names.</summary>
    /// <param name="isHealing">It heals 1 damage at once, for which he must still be charged.</param>
    public async Task<bool> RemoveCurrent(string message, bool isHealing = false)
    {
        if (isHealing && !GetFighter().IsCharged())
            return false;

        var isRemoved = false;
        var instructions = $"{GetDisplayName()}: Select the card to remove 1 Current {message}.";
        var picked = await _gameManager.ZoomCardsCustomAction(
            GetCardsWithCurrent(), required: 0, max: 1, instructions, "REMOVE CURRENT", Remove);

        // The charge heal waits beside other effects, which may have emptied the picked card or spent the charge meanwhile.
        return isRemoved || picked > 0 && await RemoveCurrent(message, isHealing);

        Task Remove(CardModel card, Action? minimizeCard)
        {
            isRemoved = card.GetGenericCounter() > 0 && (!isHealing || GetFighter().IsCharged());
            if (!isRemoved)
                return Task.CompletedTask;

            card.DecreaseGenericCounter(1);
            if (isHealing)
                GetFighter().RemoveWounds(1, log: false);
            PlaySound(SoundManager.Effect.WhooshSmall);
            return Task.CompletedTask;
        }
    }

    private async Task HealWithCurrent()
    {
        var removed = 0;
        while (removed < ChargeHealLimit && GetFighter().GetWounds() > 0
            && await RemoveCurrent($"to heal ({removed} removed)", isHealing: true))
            removed++;

        // The wounds have gone with the Current. This lets the player read, hear and see it.
        if (removed > 0)
            _gameManager.GetLog().Log(GetFighter(), $"Wounds -{removed}");
        await Heal(0);
    }

    private void Electrify(BoardToken? token)
    {
        PlaySound(SoundManager.Effect.ElectricSurge);
        ShowEffect(VFXManager.Effect.ElectrifyGreen, token);
    }
}
