namespace Ostrovane.Decks;

/// <summary>Ammo is counted on Dmitri's tactics, and only those in play take any.</summary>
internal sealed partial class DmitriCard
{
    private int MaxAmmo => Kind switch
    {
        CardRef.FireInTheHole => 1,
        CardRef.Snapshot => 5,
        CardRef.PackingHeat => 3,
        _ => 0,
    };

    private bool HasAmmo => _counter > 0;

    public bool CanAddAmmo() => _counter < MaxAmmo;

    public List<CardModel> GetCardsThatCanTakeAmmo(CardModel? exclude = null) =>
        GetCardsInPlay<DmitriCard>(card => card != exclude && card.CanAddAmmo());

    public List<CardModel> GetCardsWithAmmo() => GetCardsInPlay<DmitriCard>(card => card.HasAmmo);

    public List<CardModel> GetDiscardedTacticCards() =>
        GetFighter().GetDeck().GetDiscardedCards().FindAll(card => card.GetCardType() == CardType.Tactic);

    /// <summary>Dmitri's character card is one of them.</summary>
    public int GetCardsInPlayNoAmmoCount() => GetFighter().GetCardsInPlayArea().Count - GetCardsWithAmmo().Count;

    /// <summary>Lets the player put 1 ammo on a card, and gives how much was placed.</summary>
    public Task<int> Add1Ammo(CardModel? exclude = null) => _gameManager.ZoomCardsCustomAction(
        GetCardsThatCanTakeAmmo(exclude), required: 0, max: 1, $"{GetDisplayName()}: Select the card to add ammo to.", "ADD AMMO", (card, _) =>
        {
            card.IncreaseGenericCounter(1);
            PlaySound(SoundManager.Effect.ShotgunReload);
            return Task.CompletedTask;
        });

    /// <summary>Places ammo one by one, until the player stops or no card takes any more.</summary>
    public async Task<int> AddAmmo(int amount)
    {
        var placed = 0;
        while (placed < amount && await Add1Ammo() > 0)
            placed++;
        return placed;
    }
}
