/*
 * Carries one attack from its target to the wounds. ApplyDamage first lets the cards redirect and
 * change the attack, then lets the defender block, and last adds the wounds and shows the hit. The
 * hooks and the blocking work on this same Attack object, so their order decides the result.
 */
namespace Ostrovane.Model;

/// <summary>The one way in which damage reaches a figure.</summary>
internal sealed partial class Attack
{
    /// <summary>How long a hit is looked at before the game goes on.</summary>
    public const float HIT_SECONDS = 0.5f;

    public async Task ApplyDamage(GameManager gameManager, CharacterModel character, bool skipVFXDelay = false)
    {
        // A figure that has already fallen triggers no hooks, sound or loot, so a card may hit a
        // list of targets without checking each.
        if (!character.IsStanding())
            return;

        // The hook may name another figure to take the hit, so everything below must use defender
        // and not character.
        var defender = await character.GetMainCard().ModifyTarget(character, this);
        await gameManager.GetEnemy().GetMainCard().ModifyAttack(defender, this);
        // The enemy's card comes first, then the fighters' in their order, then the defender
        // itself, and each sees what the earlier ones changed. All must run before blocking, which
        // reads the final damage.
        foreach (var fighter in gameManager.GetFighters())
            await fighter.GetMainCard().ModifyAttack(defender, this);
        await defender.ModifyAttackAsDefender(this);

        var wounds = defender is FighterModel ? await BlockAsFighter(gameManager, defender) : await Block(gameManager, defender);
        await defender.AddWounds(wounds);

        _hasWounded = wounds > 0;
        // Just the standard Hit sound is swapped when nothing got through; an attack with a sound
        // of its own keeps it.
        var sound = _sfx == SoundManager.Effect.Hit && !_hasWounded ? SoundManager.Effect.HitSimple : _sfx;
        gameManager.GetSoundManager().PlaySound(sound, GetVolume());
        gameManager.GetVFXManager().ShowEffect(_targetVFX, defender.GetToken());
        if (!skipVFXDelay && _targetVFX != VFXManager.Effect.None)
            await Time.Wait(HIT_SECONDS);

        // While the board defers token changes, as during a volley, no loot is drawn here.
        if (!gameManager.GetBoardManager().IsTokenStatChangesDeferred())
            await gameManager.PerformLootDraws();
    }

    // The player decides what a fighter blocks. Returns the wounds that are left.
    private async Task<int> BlockAsFighter(GameManager gameManager, CharacterModel fighter)
    {
        // The call's result is not used: a block counts through what it changes in this attack
        // before GetDamage is read.
        if (CanBlock(fighter))
            await gameManager.ChooseDefenseTokens(fighter, this);
        return GetDamage();
    }

    // Every other figure blocks what it can.
    private async Task<int> Block(GameManager gameManager, CharacterModel defender)
    {
        var wounds = 0;
        // Typed damage is blocked before General, which then meets just the tokens that are left.
        // With Punch 3 against 2 Punch tokens, 1 wound remains.
        var before = GetDefenseSnapshot(defender);
        foreach (var type in (Type[])[Type.Punch, Type.Kick, Type.Grapple])
            wounds += await defender.RemoveDefense(type, GetDamage(type), true);
        UpdateSpentDefense(defender, before);

        if (!defender.IsImmuneDirectDamage())
            wounds += GetDamage(Type.Direct);

        // A fresh snapshot keeps the tokens spent on typed damage out of the second comparison.
        before = GetDefenseSnapshot(defender);
        var general = GetDamage(Type.General);
        if (defender.CanAutoRemoveDefenseTokens(general))
            wounds += await defender.RemoveDefense(general, true);
        else if (general > 0)
            await gameManager.ChooseDefenseTokens(defender, general, isAdding: false, isBlocking: true, isRequired: true);
        UpdateSpentDefense(defender, before);
        return wounds;
    }
}
