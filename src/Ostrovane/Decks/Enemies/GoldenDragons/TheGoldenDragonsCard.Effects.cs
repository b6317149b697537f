/*
 * Holds the Golden Dragons' set-up and the effects of their cards. DoSetup deals the Heavenly
 * Dragon cards to the fighters' threat areas, and Ah Long's activation later looks there for cards
 * whose mercy effect applies. Minion cards act through their own _minion and token, while boss
 * effects go through GetEnemy. The order inside a method often matters, since engagement, distance
 * or targets are read at one moment and used after figures have moved or been hit.
 */
namespace Ostrovane.Decks;

/// <summary>What the Golden Dragons' cards do when they are revealed or activated.</summary>
internal sealed partial class TheGoldenDragonsCard
{
    private static readonly Weapon DarkGrasp = new(
        VFXManager.Projectile.MagicMissileDark,
        SoundManager.Effect.Whoosh, VFXManager.Effect.NovaPurple,
        SoundManager.Effect.HitShadow, VFXManager.Effect.ExplosionShadow);

    private static readonly Weapon ArmorShards = new(
        VFXManager.Projectile.BulletBigBlue,
        SoundManager.Effect.Whoosh, VFXManager.Effect.MuzzlePurple,
        SoundManager.Effect.HitShadow, VFXManager.Effect.SwordHit);

    /// <summary>Each fighter starts under one Heavenly Dragon card, the others are discarded. SHADOWSON is in play.</summary>
    public override async Task DoSetup()
    {
        // Puts the boss on the board before any card is dealt or revealed.
        await base.DoSetup();

        List<int> dragons = [.. Cards.IdsOf(CardRef.BlackTyphoonKick), .. Cards.IdsOf(CardRef.PhasingHookPunch)];
        // The draw number doubles as the fighter's index. With 2 fighters, draws 0 and 1 go to
        // their threat areas and every later one is discarded. The loop ends early if the deck has
        // no matching card left.
        for (var i = 0; i < dragons.Count; i++)
        {
            if (await GetEnemy().GetDeck().DrawSpecificCard(_gameManager, dragons, revealed: true) is not { } card)
                break;

            if (_gameManager.GetFighters().ElementAtOrDefault(i) is { } fighter)
                fighter.AddCardToThreatArea(card);
            else
                await card.Discard();
        }

        // Unlike the dealt cards above, this one also goes through CardRevealed, so its reveal
        // effect runs.
        await PutIntoPlay(Cards.IdsOf(CardRef.Shadowson));
    }

    private static List<TheGoldenDragonsCard> GetHeavenlyDragonCards(FighterModel fighter) =>
        [.. fighter.GetCardsInThreatArea().OfType<TheGoldenDragonsCard>().Where(card => card.IsHeavenlyDragonCard())];

    private async Task ActivateAhLong()
    {
        var bonus = new Attack(Attack.Type.Direct, 1, SoundManager.Effect.Hit, VFXManager.Effect.ExplosionShadow);
        var attacked = await AttackAdjacent(diceCount: 4, bonus);
        // When nobody was attacked, attacked is null and every fighter with a token counts as
        // spared. Mercy runs once per card, so a spared fighter with two Heavenly Dragon cards
        // triggers two effects.
        var spared = _gameManager.GetFighters().Where(fighter => fighter.GetToken() != attacked);
        foreach (var card in spared.SelectMany(GetHeavenlyDragonCards))
        {
            Log("Mercy");
            if (card.Kind == CardRef.BlackTyphoonKick)
                await DoBlackTyphoonKickMercy();
            else
                DoBPhasingHookPunchMercy();
        }
        await Time.Wait(0.5f);
    }

    private async Task DoBlackTyphoonKickMercy()
    {
        // Reaches every fighter in range, including the one just attacked, and not just the holder
        // of the card.
        foreach (var fighter in FightersWithin(Anywhere))
            await DiscardDefense(fighter, 1);
    }

    private void DoBPhasingHookPunchMercy() => HealQuietly(1, GetEnemy());

    private async Task ActivateJin()
    {
        var whirl = new Attack(SoundManager.Effect.Hit, VFXManager.Effect.SwordHit, VFXManager.Effect.SwordCircle);
        await DoAttack(targetCount: 6, targetRange: 1, diceCount: 4, whirl);
        // Also false when Jin has fallen during his own attack, because IsUnengaged needs a
        // standing token. The steps below therefore run just for a living, unengaged minion.
        if (!IsUnengaged())
            return;

        _minion!.AddDefense(Defense.Type.Random, 1);
        await AdvanceToClosestFighter(3);
        if (await PickTarget(_board.GetFighterTokens(GetToken(), 1), "Select the fighter to damage.") is { } target)
            await Hit(target, new Attack(Attack.Type.General, 3));
    }

    private async Task ActivateDao()
    {
        await AdvanceToClosestFighter(4);
        await AttackAdjacent(diceCount: 3);

        // Taken after the advance and the attack, so that only the retreat counts. Ending 2 spaces
        // from here gives 2 tokens; a blocked retreat gives 0.
        var start = GetToken()?.GetHex();
        await Retreat(2);
        _minion!.AddDefense(Defense.Type.Random, _board.GetHexDistance(start, GetToken()?.GetHex()));
    }

    private async Task ActivateWanBo()
    {
        await AdvanceToClosestFighter(1);
        await AttackAdjacent(diceCount: 5, new Attack(SoundManager.Effect.Hit, VFXManager.Effect.HitAction));
        if (!IsUnengaged())
            return;

        PlaySound(SoundManager.Effect.Whoosh);
        ShowEffect(VFXManager.Effect.SwordCircleBig, GetToken());
        // Nobody is adjacent at this point, so range 2 finds the figures exactly 2 spaces away.
        // The list is fixed before the hits, and its being empty is what earns the token below.
        var targets = _board.GetFighterTokens(GetToken(), 2);
        foreach (var target in targets)
            await Hit(target, new Attack(Attack.Type.General, 2, SoundManager.Effect.Hit, VFXManager.Effect.HitAction), skipVFXDelay: true);
        await Time.Wait(0.5f);
        if (targets.Count == 0)
            _minion!.AddDefense(Defense.Type.Random, 1);
    }

    private Task ActivateBlackTyphoonKick() => StrikeOrGuard(Attack.Type.Kick, VFXManager.Effect.HitAction);

    private Task ActivatePhasingHookPunch() => StrikeOrGuard(Attack.Type.Punch, VFXManager.Effect.HitFlashOrange);

    /// <summary>Ah Long strikes the card's fighter, if it has one and he is near. Else he gains a token of that kind.</summary>
    private async Task StrikeOrGuard(Attack.Type type, VFXManager.Effect effect)
    {
        if (GetFighter()?.GetToken() is { } target && _board.GetTokenDistance(target, GetToken()) <= 2)
        {
            await Hit(target, new Attack(type, 3, SoundManager.Effect.Hit, effect));
            return;
        }

        // The cast relies on Attack.Type and Defense.Type giving Punch and Kick the same numbers.
        GetEnemy().AddDefense((Defense.Type)type, 1);
        await Time.Wait(0.5f);
    }

    /// <summary>Who was in range keeps his token even when the attack is cancelled.</summary>
    private async Task ActivateMercilessClutch()
    {
        var targets = _board.GetFighterTokens(GetToken(), 3);
        await Shoot(targets, () => AttackTargets(targets, diceCount: 4, Attack.Silent()), DarkGrasp);

        // Moves tokens instead of creating them: a figure without Grapple is skipped, so the boss
        // gains exactly one for each figure that loses one.
        foreach (var token in _board.GetFighterTokens().Except(targets))
        {
            if (token.GetCharacter() is not { } figure || figure.GetDefense(Defense.Type.Grapple) == 0)
                continue;

            await figure.RemoveDefense(Defense.Type.Grapple, 1, blocking: false);
            GetEnemy().AddDefense(Defense.Type.Grapple, 1);
        }
        await Time.Wait(0.5f);
    }

    private async Task ActivateInvincibleArmor()
    {
        var armor = _minion!;
        var shards = new Attack();
        // Empties the armor and keeps the totals by kind, which become damage of the same kind: 2
        // Punch and 1 Kick tokens deal 2 punch and 1 kick damage to each target. With no tokens
        // there is no shot, only the refill.
        var tokens = await armor.RemoveDefenseAndReturnTotals(armor.GetDefense(), blocking: false);
        foreach (var kind in Defense.Kinds)
            shards.AddDamage((Attack.Type)kind, tokens[(int)kind]);

        if (shards.GetDamage() > 0)
        {
            var targets = _board.GetFighterTokens();
            await Shoot(targets, async () =>
            {
                // Each target gets its own Attack, since defenders' cards may remove damage from
                // the one they are handed.
                foreach (var target in targets)
                    await Hit(target, new Attack(shards, SoundManager.Effect.None, VFXManager.Effect.None), skipVFXDelay: true);
            }, ArmorShards);
        }

        // Has to follow the removal, or the new tokens would be fired at once instead of staying
        // for the next activation.
        armor.AddDefense(Defense.Type.Random, 3);
        await Time.Wait(0.5f);
    }

    /// <summary>
    /// Adds to the current maximum, so each call raises it again: with 3 fighters, 20 becomes 35.
    /// </summary>
    private void RevealShadowson() => GetEnemy().SetMaxHealth(GetEnemy().GetMaxHealth() + 5 * _gameManager.GetFighters().Count);

    private async Task ActivateShadowson()
    {
        foreach (var kind in Defense.Kinds)
            GetEnemy().AddDefense(kind, GetMissingDefense(kind));
        await Time.Wait(0.5f);
    }

    /// <summary>
    /// Tops up to 2 of a kind: holding 0 gives 2, holding 1 gives 1. The floor of 0 keeps a
    /// surplus, such as 3, from becoming a negative amount.
    /// </summary>
    private int GetMissingDefense(Defense.Type kind) => Math.Max(0, 2 - GetEnemy().GetDefense(kind));
}
