/*
 * Carries out Kemono's setup, activations and events, most of which turn on the power stored on
 * his Tactic cards. Power changes go through SetPower, which plays the crackle on a gain and lets
 * UNCONTROLLABLE SURGE burst before the new value is stored. Kemono's own activation and
 * ELECTRICAL CURRENTS let fighters feed a Tactic card through AddPowerToOneOf, while the tactics
 * raise and spend their own power when activated. Code that goes round SetPower would miss the
 * burst.
 */
namespace Ostrovane.Decks;

/// <summary>What Kemono's cards do with their power, and when they are revealed or activated.</summary>
internal sealed partial class TheKingdomKemonoCard
{
    /// <summary>The power that MUTANT PROWESS spends on its attack.</summary>
    private const int ProwessPower = 3;

    /// <summary>The power at which UNCONTROLLABLE SURGE bursts.</summary>
    private const int SurgePower = 10;

    private static readonly Weapon Bolt = new(
        VFXManager.Projectile.LightningMissileGreen,
        SoundManager.Effect.ElectricSurge, VFXManager.Effect.MuzzleLightningGreen,
        SoundManager.Effect.HitElectric, VFXManager.Effect.ElectrifyGreen);

    /// <summary>
    /// Copies Bolt except for the effect on the target, and so must be declared after it.
    /// </summary>
    private static readonly Weapon Storm = Bolt with { TargetEffect = VFXManager.Effect.LightningBlastGreen };

    /// <summary>
    /// Builds a new Attack on each call, because an attack can be altered on its way, for instance
    /// by AddDamage; a shared one would carry such changes over.
    /// </summary>
    private static Attack Nova() =>
        new(SoundManager.Effect.HitElectric, VFXManager.Effect.ElectrifyGreen, VFXManager.Effect.LightningNovaGreen);

    public override async Task DoSetup()
    {
        await base.DoSetup();
        await PutIntoPlay(Cards.IdsOf(CardRef.MutantProwess));
    }

    /// <summary>
    /// The extra die comes from MUTANT PROWESS alone and depends on neither attacker nor targets;
    /// the other cards answer 0.
    /// </summary>
    public override Task<int> GetBonusAttackDice(
        CharacterModel attacker, List<BoardToken> targets, Attack.Type attackType, Attack bonusDamage) =>
        Task.FromResult(Kind == CardRef.MutantProwess ? 1 : 0);

    /// <summary>Kemono crackles as the power grows. UNCONTROLLABLE SURGE bursts at once, whoever has filled it.</summary>
    public override async Task SetPower(int power)
    {
        // Only a gain crackles and pauses, so spending power is silent.
        if (power > _power)
        {
            Crackle();
            await Time.Wait(0.5f);
        }

        // The burst comes before the value is stored, so _power still holds the old number during
        // the attack. Raising 9 by 2 gives 11: every fighter is attacked and 1 is kept.
        if (Kind == CardRef.UncontrollableSurge && power >= SurgePower)
        {
            await AttackEveryFighter();
            power -= SurgePower;
        }
        await base.SetPower(power);
    }

    private void Crackle()
    {
        PlaySound(SoundManager.Effect.ElectricSurge);
        ShowEffect(VFXManager.Effect.ElectrifyGreen, GetToken());
    }

    private Task AttackEveryFighter() =>
        Shoot(() => DoAttack(targetCount: Everyone, targetRange: Anywhere, diceCount: 4, Attack.Silent()), Storm);

    /// <summary>
    /// Goes through the chosen card's own SetPower, so the point that takes UNCONTROLLABLE SURGE
    /// from 9 to 10 sets off the burst right here.
    /// </summary>
    private Task AddPowerToOneOf(List<CardModel> tactics) => _gameManager.ZoomCardsCustomAction(
        [.. tactics], required: 1, max: 1, $"{GetDisplayName()}: Select the card to add 1 power to.", "Add Power",
        (card, _) => card.SetPower(card.GetPower() + 1));

    private async Task ActivateKemono()
    {
        var attacked = await DoAttack(targetCount: Everyone, targetRange: 2, diceCount: 4, Nova());
        if (attacked.Count > 0)
            await Time.Wait(0.5f);

        // Read once, after the attack. If Kemono has no Tactic card, the fighters are not asked
        // and he gains defense.
        var tactics = GetEnemy().GetCardsOfType(CardType.Tactic);
        foreach (var fighter in _board.GetFighterTokens(isPlayerFightersOnly: true).Except(attacked))
        {
            var question = $"{fighter.GetCharacter()!.GetDisplayName()}, increase KEMONO's power or defense?";
            if (tactics.Count > 0 && await Confirm(question, "Power", "Defense"))
            {
                await AddPowerToOneOf(tactics);
                // SetPower has already crackled and paused for the gain, so the steps below would
                // repeat it.
                continue;
            }

            GetEnemy().AddDefense(Defense.Type.Random, 1);
            Crackle();
            await Time.Wait(0.5f);
        }
    }

    private async Task ActivateMutantProwess()
    {
        // The power is noted before the attack, and the cost is taken from that number. With 5 the
        // card attacks and keeps 2; with 2 it only rises to 3 and attacks at its next activation.
        var power = _power;
        if (power >= ProwessPower)
        {
            await AttackEveryFighter();
            await SetPower(power - ProwessPower);
            return;
        }

        await SetPower(power + 1);
        await Time.Wait(0.5f);
    }

    private async Task ActivateUncontrollableSurge()
    {
        await SetPower(_power + 2);

        var nearest = _board.GetClosestFighterTokens(GetToken(), 1, 0);
        // The power is read afresh: a rise from 8 to 10 has burst and left 0, so there is nothing
        // to discard and nobody is asked. A volunteer takes 2 direct damage and clears all the
        // power that is left.
        if (_power > 0 && await AskTarget(nearest, "Select up to 1 fighter to discard each power.", required: false) is { } volunteer)
        {
            await Shoot(volunteer, Attack.Type.Direct, 2, Bolt);
            await SetPower(0);
            return;
        }
        await Time.Wait(0.5f);
    }

    /// <summary>The lash is as long as the card has power.</summary>
    private async Task ActivateCracklingLashes()
    {
        // The reach is fixed at the start. At 0 there is nobody to choose from, so the card gains
        // its first power instead.
        var reach = _power;
        var nearest = reach > 0 ? _board.GetClosestFighterTokens(GetToken(), 1, reach) : [];
        var target = await PickTarget(nearest, "Select the fighter to target.");
        // A cancelled attack counts like a missing target: the power grows by 1 and none is spent.
        if (target == null || await _gameManager.CancelEnemyAttack(GetEnemy(), GetDisplayName(), [target]))
        {
            await SetPower(reach + 1);
            return;
        }

        // Measured before the shot, so what the attack does to the target cannot change the price.
        // A reach of 4 used over a distance of 3 leaves 1.
        var distance = _board.GetTokenDistance(GetToken(), target);
        await ShootWithDice(target, diceCount: 4, Attack.Silent(), Bolt);
        await SetPower(reach - distance);
    }

    private async Task RevealStaticGrab()
    {
        var kemono = GetEnemy().GetToken();
        // The list is drawn up before anyone moves, so the attack below strikes those who were
        // pulled, wherever they end up.
        var pulled = _board.GetTokensInRange(_board.GetFighterTokens(), kemono, 2, 3);
        foreach (var fighter in pulled)
            await MoveToward(fighter, kemono.GetHex(), 3);

        if (pulled.Count > 0)
        {
            await AttackTargets(pulled, diceCount: 4, Nova());
            return;
        }

        // Reached only if nobody was pulled; the card gives either an attack or 3 defense tokens.
        GetEnemy().AddDefense(Defense.Type.Random, 3);
        Crackle();
    }

    private async Task RevealElectricalCurrents(Action? minimizeCard)
    {
        minimizeCard?.Invoke();
        var tactics = GetEnemy().GetCardsOfType(CardType.Tactic);
        foreach (var fighter in _gameManager.GetFighters())
        {
            var cards = fighter.GetDiscardableCardsInPlay();
            // A question is asked only when both choices exist. Without Tactic cards the fighter
            // must discard; with them but nothing to discard, the power is added unasked.
            if (tactics.Count > 0 && (cards.Count == 0 || await Confirm("Add 1 power or discard 1 card?", "Add Power", "Discard")))
                await AddPowerToOneOf(tactics);
            else
                await _gameManager.DiscardCards(cards, required: 1, max: 1, "Select the card to discard.");
        }

        // Judged by the list read before the loop, and done after it, so a recalled Tactic card
        // cannot be offered power by this same event.
        if (tactics.Count == 0)
            await RecallDiscarded(CardType.Tactic, minimizeCard);
    }
}
