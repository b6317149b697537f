/*
 * Carries out Mack's cards: attacks, shots, healing and draws, most of them tied to his mercy. An
 * effect reads its dice from the small properties at the top, which depend on the upgrade or on
 * the current mercy, so it matters whether mercy changes before or after an attack. Mercy is given
 * up through DecreaseMercy, which also fires ICY VEIN AIM when that card is in play, so a discard
 * can itself cause attacks. It is taken back through OfferMercy, or directly by TEMPERED RAGE and
 * NO MERCY.
 */
namespace Ostrovane.Decks;

/// <summary>What Mack's cards do.</summary>
internal sealed partial class MackCard
{
    private const int WarningShotsRange = 6;
    private const int IcyVeinAimDamage = 5;
    /// <summary>
    /// ICY VEIN AIM can be exhausted only while exactly this many moves remain, and it then spends
    /// them all. A single step taken before rules it out.
    /// </summary>
    private const int WholeMove = 3;

    // The numbers that mercy or an upgrade changes, as the printed rules name them too.
    private int WarningShotsDice => IsMerciless ? 4 : 2;
    private int NoMercyDice => IsMerciless ? 4 : 3;
    private int StrikeDice => Upgraded(3, 2);
    private int VengefulNatureHealing => Upgraded(3, 2);
    private int IcyVeinAimDice => Upgraded(2, 1);
    private int HealingPerMercy => Upgraded(2, 1);
    /// <summary>
    /// With 2 mercy discarded this is 2 * 2 = 4 for an upgraded card and 2 * 1 = 2 for a plain one.
    /// With all mercy in hand it is 0.
    /// </summary>
    private int TemperedRageHealing => DiscardedMercy * HealingPerMercy;
    private int BlackheartDamage => Upgraded(3, 2);

    private async Task DoActionWarningShots()
    {
        var target = await ShootWithDice(WarningShotsRange, Attack.Type.General, WarningShotsDice, Weapon.AssaultRifle);
        if (IsStanding(target))
            await DecreaseMercy(1);
    }

    private async Task DoActionNoMercy()
    {
        List<BoardToken> targets = await PickAnyEnemy("Select the enemy to attack.") is { } target ? [target] : [];
        // Without mercy the threats are attacked even if no enemy was picked. Union drops
        // duplicates, so a picked enemy who is also a threat is hit once.
        if (IsMerciless)
            targets = [.. targets.Union(GetThreats(GetFighter()))];
        // Leaving here also skips the refill below, so an attack on nobody brings no mercy back.
        if (targets.Count == 0)
            return;

        await Shoot(targets, () => DoFighterDiceAttack(GetFighter(), targets, Attack.Type.Direct, NoMercyDice, Attack.Silent()),
            Weapon.HeavyRifle, Weapon.BURST_INTERVAL);
        // Has to come after the attack: NoMercyDice is read when the lambda runs, and refilled
        // mercy would turn its 4 dice into 3.
        SetMercy(MercyTokens);
    }

    private async Task PlayNonLethalMeans()
    {
        // Asked before the attack, since the answer sets the dice: a plain card rolls 2 + 2 = 4.
        // Going from 0 to 1 mercy also ends the bonus of VENGEFUL NATURE for this attack.
        var bonusDice = await OfferMercy("Add 1 mercy for +2 dice?") ? 2 : 0;
        await AttackAdjacent(Attack.Type.Grapple, StrikeDice + bonusDice);
    }

    private async Task PlayWhileTheyreDown()
    {
        if (await PickAnyEnemy("Select the enemy to attack.") is { } target)
        {
            // A target without a character gives null, which does not equal 0, so it brings no
            // bonus die.
            var bonusDice = target.GetCharacter()?.GetDefense() == 0 ? 1 : 0;
            await DoFighterDiceAttack(GetFighter(), [target], Attack.Type.Kick, StrikeDice + bonusDice);
        }

        // Stands outside the block above, so the offer comes even if no enemy was picked.
        if (await OfferMercy("Add 1 mercy for +3 defense?"))
            await GainDefense(3);
    }

    private async Task PlayTellYourBoss()
    {
        // The answer is not needed, because the next line looks at the mercy itself. Whoever
        // already has all 3 is not asked and still gets the extra die.
        await OfferMercy("Add 1 mercy?");
        var target = await AttackAdjacent(Attack.Type.Punch, StrikeDice + (DiscardedMercy == 0 ? 1 : 0));
        if (!_isUpgraded && !IsStanding(target))
            return;

        foreach (var fighter in _gameManager.GetFighters())
            await DrawAndShow(fighter);
    }

    /// <summary>Mack is about to take the wounds: what he heals now, he heals before them.</summary>
    private async Task OfferVengefulNature(MackCard tactic, int wounds)
    {
        if (!IsMerciless)
        {
            if (await tactic.OfferExhaust("Exhaust VENGEFUL NATURE to Discard 1 mercy?", "-1 MERCY"))
                await DecreaseMercy(1);
            // Only one of the two uses is offered for a blow: discarding the last mercy here does
            // not lead on to the healing.
            return;
        }

        var healing = tactic.VengefulNatureHealing;
        // A blow equal to his health defeats him: with 3 health, 2 wounds leave the offer open and
        // 3 do not.
        var survives = wounds < GetFighter().GetHealth();
        if (survives && await tactic.OfferExhaust($"Exhaust VENGEFUL NATURE to heal {healing} wounds?", $"HEAL {healing}"))
            HealAloud(healing, GetFighter());
    }

    private async Task FeintVengefulNature()
    {
        // The answer is the index of the option, so 1 means "-2 MERCY". A plain card, or a single
        // mercy, discards 1 without a question.
        var isTwo = _isUpgraded && GetMercy() >= 2
            && await _gameManager.AskQuestion("VENGEFUL NATURE: Discard 1 or 2 mercy?", ["-1 MERCY", "-2 MERCY"]) == 1;
        await DecreaseMercy(isTwo ? 2 : 1);
    }

    private async Task ExhaustIcyVeinAim()
    {
        PlaySound(SoundManager.Voice.Light);
        GetFighter().SpendMovement(WholeMove);
        // The shot is not fired here: DecreaseMercy finds the aim in play and fires it.
        await DecreaseMercy(1);
    }

    private async Task FeintIcyVeinAim()
    {
        if (await PickAnyEnemy("Select the enemy to damage.") is { } target)
            await Shoot(target, Attack.Type.Direct, IcyVeinAimDamage, Weapon.AssaultRifle);
    }

    /// <summary>Several figures can fall at once. He is asked for one after the other, but none waits for another's draw.</summary>
    private async Task OfferTemperedRage(MackCard tactic, FighterModel fighter)
    {
        await Time.Until(() => !_isRageOffered);
        // Checked after the wait, because the offer that was open until now may have exhausted
        // this card or taken back the last mercy.
        if (tactic._isExhausted || tactic._isDiscarded || DiscardedMercy <= 0)
            return;

        int answer;
        _isRageOffered = true;
        try
        {
            var question = $"Exhaust TEMPERED RAGE to gain 1 mercy for {fighter.GetDisplayName()} to draw 1 card or gain 1 loot?";
            answer = await _gameManager.AskQuestion(question, ["DRAW CARD", "GAIN LOOT", "SKIP"]);
        }
        finally
        {
            // Reset even if the question fails, or later offers would wait forever.
            _isRageOffered = false;
        }
        if (answer == 2)
            return;

        // No await stands between the reset of the flag and these two changes, so the next offer
        // finds the card already used.
        tactic.SetExhausted(true);
        IncreaseMercy(1);
        if (answer == 0)
            await DrawAndShow(fighter);
        else
            _gameManager.DrawLoot(fighter);
    }

    private Task FeintTemperedRage() => Heal(TemperedRageHealing);

    private async Task PlayOnceABlackheart()
    {
        await MoveUpTo(3);
        if (_isUpgraded || EnemiesWithin(4).Count >= 3)
            await DecreaseMercy(1);

        // Gathered after the move and the discard, so it fits the board they leave behind.
        // Distinct keeps an enemy who threatens two fighters from being hit twice.
        List<BoardToken> threats = [.. _gameManager.GetFighters().SelectMany(GetThreats).Distinct()];
        await Shoot(threats, Attack.Type.Direct, BlackheartDamage, Weapon.HeavyRifle, Weapon.BURST_INTERVAL);
    }

    private async Task PlayScatterEm()
    {
        foreach (var fighter in _gameManager.GetFighters())
            await GainDefense(GetThreats(fighter).Count(), fighter, isRequired: false);

        // NONE takes index 0, so the answer is also the amount: with 2 mercy the options are NONE,
        // -1 and -2. With 0 mercy the range is empty and only NONE is left.
        string[] amounts = ["NONE", .. Enumerable.Range(1, GetMercy()).Select(amount => $"-{amount} MERCY")];
        var discarded = await _gameManager.AskQuestion("Choose the number of mercy tokens to discard.", amounts);
        await DecreaseMercy(discarded);

        for (var draw = 0; draw < discarded; draw++)
        {
            // Picking nobody gives up the remaining draws as well, though their mercy is already
            // spent.
            if (await PickFighter($"Select a fighter to draw a card{Upgraded(" and heal 1 damage", "")}.") is not { } fighter)
                return;

            await DrawAndShow(fighter);
            if (_isUpgraded)
                HealAloud(1, fighter);
        }
    }

    /// <summary>
    /// The pick is optional and reaches the whole board, so callers have to handle null.
    /// </summary>
    private Task<BoardToken?> PickAnyEnemy(string instructions) => PickTarget(EnemiesWithin(Anywhere), instructions, required: false);

    /// <summary>One token for each card in the fighter's threat area that has one.</summary>
    private static IEnumerable<BoardToken> GetThreats(FighterModel fighter) =>
        fighter.GetCardsInThreatArea().Select(card => card.GetToken()).OfType<BoardToken>();
}
