/*
 * Holds the effects of the loot items, each as a method that asks for what it needs, applies the
 * effect and reports whether it took place. Where a target is needed, some items give false when
 * none is picked, while STINK BOMB, CASH and the magazine count as used all the same. Effects that
 * call GetFighter()! rely on the card having a holder.
 */
namespace Ostrovane.Decks;

/// <summary>What the items do when their holder discards them. An effect that gives false has not taken place.</summary>
internal sealed partial class LootCard
{
    private async Task<bool> Shuriken()
    {
        if (await PickTarget(_board.GetEnemyTokens(), "Select the enemy to damage.", required: false) is not { } target)
            return false;

        await Shoot(target, Attack.Type.Direct, 2, Weapon.ThrownBlade);
        return true;
    }

    private async Task<bool> Soda()
    {
        PlaySound(SoundManager.Effect.OpenDrink);
        await DrawAndShow(GetFighter()!);
        return true;
    }

    private Task<bool> CookedTurkey()
    {
        PlaySound(SoundManager.Effect.WhooshSmall);
        HealQuietly(3, GetFighter()!);
        return Task.FromResult(true);
    }

    /// <summary>One space for each power on the card.</summary>
    private async Task<bool> SmokeBombs()
    {
        var token = GetFighter()!.GetToken();
        var path = await _board.PlayerToSelectPath(token, 1, "Select the path to move.");
        // An empty path means that the player did not move, so no power is spent.
        if (path.Count == 0)
            return false;

        PlaySound(SoundManager.Effect.GasLeakBurst);
        ShowEffect(VFXManager.Effect.SmokeWhite, token);
        await token.Move(path);
        await SetPower(_power - 1);
        // The power has already gone down, so this is true only for the last space. A card with 3
        // power gives false twice and true on the third move.
        return _power == 0;
    }

    private async Task<bool> Flashbang()
    {
        var target = await PickTarget(_board.GetEnemyTokens(GetFighter()!, 1), "Select the enemy to discard defense.", required: false);
        // Covers both a declined pick and a token without a character, before any defense is lost.
        if (target?.GetCharacter() is not { } enemy)
            return false;

        await DiscardDefense(enemy, 2);
        PlaySound(SoundManager.Effect.Flashbang);
        ShowEffect(VFXManager.Effect.ExplosionFlash, target);
        return true;
    }

    private async Task<bool> StinkBomb()
    {
        if (await PickTarget(_board.GetEnemyTokens(), "Select the enemy to move.", required: false) is { } target)
        {
            _board.HighlightToken(target);
            PlaySound(SoundManager.Effect.HitIce);
            ShowEffect(VFXManager.Effect.SmokeGreen, target);
            await MoveUpTo(target, 3, "Select the path to move the enemy.");
            // Brings the highlight back from the moved enemy to the active character.
            _board.HighlightActiveCharacter();
        }
        // Reached with or without a target, so declining still counts as use.
        return true;
    }

    private async Task<bool> EnergyDrink()
    {
        PlaySound(SoundManager.Effect.OpenDrink);
        await GetFighter()!.AddPower(2);
        return true;
    }

    private async Task<bool> MartialArtsMagazine()
    {
        var target = await PickTarget(_board.GetFighterTokens(GetFighter()!.GetToken(), 1),
            "Select the fighter to gain defense.", required: false);
        if (target?.GetCharacter() is FighterModel fighter)
            PlaySound(fighter, SoundManager.Voice.Medium);
        // Whichever character is picked gains the defense, while the voice above needs a
        // FighterModel. With no target both steps are skipped.
        target?.GetCharacter()?.AddDefense(Defense.Type.Random, 2);
        return true;
    }

    private async Task<bool> Cash()
    {
        // Only minions within 4 spaces of the holder are offered, and the chosen one is exhausted
        // through Stun.
        if (await PickTarget(_board.GetMinionTokens(GetFighter()!, 4), "Select the minion to exhaust.", required: false) is { } target)
        {
            PlaySound(SoundManager.Effect.WhooshSmall);
            Stun(target);
        }
        return true;
    }

    private async Task<bool> LeadPipe()
    {
        if (await PickTarget(_board.GetEnemyTokens(GetFighter()!, 1), "Select the enemy to damage.", required: false) is not { } target)
            return false;

        await Hit(target, new Attack(Attack.Type.Direct, 3, SoundManager.Effect.Hit, VFXManager.Effect.HitSpikes));
        return true;
    }

    /// <summary>Burns everyone next to the space, friends too.</summary>
    private async Task<bool> MolotovCocktail()
    {
        // Occupied spaces are included, so the throw can be aimed straight at a figure.
        var spaces = _board.GetHexesInRange(GetFighter()!.GetToken().GetHex(), 3, isEmptyOnly: false);
        if (await _board.PlayerToChooseHex(spaces, "Select the space to target.", required: false) is not { } space)
            return false;

        await Shoot(space, _board.GetFigureTokens(space, 1), Attack.Type.General, 3, Molotov);
        return true;
    }

    /// <summary>
    /// One weapon serves all cards. Its first sound and effect are None, which leaves the
    /// projectile and the fiery hit to show the throw.
    /// </summary>
    private static readonly Weapon Molotov = new(
        VFXManager.Projectile.RocketSmallFire,
        SoundManager.Effect.None, VFXManager.Effect.None,
        SoundManager.Effect.HitFire, VFXManager.Effect.ExplosionFire);
}
