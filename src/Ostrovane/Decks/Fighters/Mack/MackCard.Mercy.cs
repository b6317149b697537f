namespace Ostrovane.Decks;

/// <summary>Mercy is counted on Mack's character card. The tokens that do not lie there are the discarded ones.</summary>
internal sealed partial class MackCard
{
    private const int MercyTokens = 3;

    private bool IsMerciless => GetMercy() == 0;

    private int DiscardedMercy => MercyTokens - GetMercy();

    public int GetMercy() => GetFighter().GetMainCard().GetGenericCounter();

    public void SetMercy(int mercy) => GetFighter().GetMainCard().SetGenericCounter(mercy);

    public void IncreaseMercy(int amount) => SetMercy(GetMercy() + amount);

    /// <summary>Discards up to a number of tokens. ICY VEIN AIM then fires once for each of them.</summary>
    public async Task DecreaseMercy(int amount)
    {
        var discarded = Math.Min(amount, GetMercy());
        SetMercy(GetMercy() - discarded);
        if (GetCardsInPlay(CardRef.IcyVeinAim).LastOrDefault() is not { } aim)
            return;

        for (var shot = 0; shot < discarded; shot++)
            await ShootWithDice(range: Anywhere, Attack.Type.Direct, aim.IcyVeinAimDice, Weapon.AssaultRifle);
    }

    /// <summary>Whether the player takes a discarded token back.</summary>
    private async Task<bool> OfferMercy(string question)
    {
        if (DiscardedMercy <= 0 || !await Confirm(question, "+1 MERCY", "SKIP"))
            return false;

        IncreaseMercy(1);
        return true;
    }
}
