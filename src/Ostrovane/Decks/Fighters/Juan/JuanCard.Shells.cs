namespace Ostrovane.Decks;

/// <summary>The loaded shells are counted on Juan's character card, for all his cards.</summary>
internal sealed partial class JuanCard
{
    private const int Shells = 2;

    private CardModel Shotgun => GetFighter().GetMainCard();

    private bool IsLoaded => GetAmmoCount() > 0;

    public int GetAmmoCount() => Shotgun.GetGenericCounter();

    public int GetEmptyCount() => Shells - GetAmmoCount();

    /// <summary>Loads shells, as far as they are empty.</summary>
    public void GainAmmo(int shells = 1)
    {
        for (; shells > 0 && GetEmptyCount() > 0; shells--)
        {
            Shotgun.IncreaseGenericCounter(1);
            PlaySound(SoundManager.Effect.ShotgunReload);
        }
    }

    public void SpendAmmo() => Shotgun.DecreaseGenericCounter(1);

    public Task FireShotgun(BoardToken target, int damage) => FireShotgun([target], Attack.Type.General, damage);

    public Task FireShotgun(List<BoardToken> targets, Attack.Type attackType, int damage) =>
        Shoot(targets, attackType, damage, Weapon.Shotgun);

    /// <summary>The player may fire a shell at an enemy in range. Without a target it stays loaded.</summary>
    private async Task OfferShot(int range)
    {
        if (await PickTarget(EnemiesWithin(range), "Select the enemy to damage.", required: false) is not { } target)
            return;

        SpendAmmo();
        await FireShotgun(target, ShellDamage);
    }
}
