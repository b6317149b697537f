/*
 * Carries out the effects of Kemono's cards once the Resolve methods have chosen one by card kind.
 * Most effects attack first and then settle Current through AddCurrentOrDamage, while Lash Out
 * spends Current beforehand to strengthen its blow. The exhaust and feint effects read the card's
 * own _counter, whereas Neutralizing Field sums the Current over the cards in play. Steps are
 * awaited in order because later ones depend on what the attack, the player's choice or the
 * counter has left.
 */
namespace Ostrovane.Decks;

/// <summary>What Kemono's cards do.</summary>
internal sealed partial class KemonoCard
{
    /// <summary>
    /// The printed text and icons use these constants too, so a change here alters the rule and its
    /// wording together.
    /// </summary>
    private const int LashOutRange = 4;
    private const int Slaps = 6;
    private const int AuraHeal = 2;

    // The numbers that an upgrade changes, as the printed rules name them too.
    private int SlapDice => Upgraded(2, 1);
    /// <summary>
    /// Serves as both range and dice count: upgraded, 3 dice within 3 spaces, otherwise 2 dice
    /// within 2.
    /// </summary>
    private int StompStrength => Upgraded(3, 2);
    private int AuraDice => Upgraded(2, 1);
    private int DischargeRange => Upgraded(4, 3);
    private int FieldDefense => Upgraded(2, 1);

    private async Task DoActionUnwillingConduit()
    {
        await AttackAdjacent(Attack.Type.Grapple, diceCount: 2);
        await AddCurrentOrDamage();
    }

    private async Task DoActionLashOut()
    {
        // Current is discarded one at a time until RemoveCurrent returns false, and the count then
        // becomes fixed damage. Three discarded give an attack of 2 dice plus 3 general damage.
        // The spending comes first because the attack needs the final total.
        var removed = 0;
        while (await RemoveCurrent($"to add damage ({removed} removed)"))
            removed++;
        await DoAttack(targetCount: Everyone, LashOutRange, Attack.Type.Punch, diceCount: 2,
            Nova(VFXManager.Effect.LightningBlastGreen, Attack.Type.General, removed));
    }

    private async Task PlayTheRack()
    {
        var target = await PickEngagedEnemy("Select the enemy to attack.", required: false);
        if (target?.GetCharacter() is not { } enemy)
            return;

        // Taken before the attack, since the drop in health afterwards is the damage suffered.
        var health = enemy.GetHealth();
        await DoFighterDiceAttack(GetFighter(), [target], Attack.Type.Grapple, 3,
            new Attack(SoundManager.Effect.HitElectric, VFXManager.Effect.LightningBlastGreen));
        // Without the upgrade, health going from 7 to 5 gives two rounds of Current or damage, and
        // an unhurt target gives none. The upgraded card runs one round whatever the damage.
        for (var current = Upgraded(1, health - enemy.GetHealth()); current > 0; current--)
            await AddCurrentOrDamage();
    }

    private async Task PlaySextupleSlap()
    {
        var remaining = Slaps;
        // The first slap needs no confirmation. From then on the player may stop, which matters
        // because each further slap also brings Current or damage. After the first, the question
        // reads "5 attacks remaining".
        do
        {
            await AttackAdjacent(Attack.Type.Punch, SlapDice);
            await AddCurrentOrDamage();
            remaining--;
        }
        while (remaining > 0 && await Confirm($"{remaining} attack{(remaining == 1 ? "" : "s")} remaining. Attack again?", "YES", "NO"));
    }

    private async Task PlayQuakingStomp()
    {
        // DoAttack returns the attacked targets, and fewer than two of them earn no bonus card.
        var targets = await DoAttack(targetCount: Everyone, StompStrength, Attack.Type.Kick, StompStrength, Nova(VFXManager.Effect.HitGreen));
        if (targets.Count < 2)
            return;

        var tactics = GetFighter().GetCardsInHand().FindAll(card => card.GetCardType() == CardType.Tactic && card.CanPlayCardOutOfTurn());
        await _gameManager.ZoomCardsCustomAction(tactics, required: 0, max: 1,
            $"{GetDisplayName()}: Select the card to put into play.", "PLAY CARD", PlayAsBonus);
    }

    private async Task DoActionElectricAura()
    {
        await Heal(AuraHeal);
        await DoAttack(targetCount: Everyone, targetRange: 1, Attack.Type.General, AuraDice,
            new Attack(SoundManager.Effect.ElectricSurge, VFXManager.Effect.ElectrifyGreen, VFXManager.Effect.LightningNovaGreen));
    }

    private async Task ExhaustElectricAura()
    {
        // Exhausting reads the counter without lowering it here, so 4 Current give 4 defense and
        // remain available for later effects.
        await GainDefense(_counter);
        Electrify(Actor);
    }

    private async Task ExhaustLambentLashes()
    {
        await GetFighter().AddPower(1);
        Electrify(Actor);
        await Time.Wait(0.5f);
        if (_isUpgraded && await PickEngagedEnemy("Select the enemy to damage.", required: false) is { } target)
            await Hit(target, GetDefaultAttackEffects(Attack.Type.Direct, 1));
    }

    private Task FeintLambentLashes() => Discharge(Attack.Type.Direct);

    private Task FeintChanneledStatic() => Discharge(Attack.Type.General);

    /// <summary>A feinted Surge card lets its Current loose on all enemies around.</summary>
    private Task Discharge(Attack.Type type) =>
        ResolveFighterAttackResult(GetFighter(), EnemiesWithin(DischargeRange), Nova(VFXManager.Effect.ElectrifyGreen, type, _counter));

    private async Task PlayShockAndAwe()
    {
        // Every card with room gains one, so there is nothing to choose and AddCurrent is not
        // used. The filter leaves out full cards, which keeps each within MaxCurrent.
        GetCardsCanAddCurrent().ForEach(card => card.IncreaseGenericCounter(1));
        Electrify(Actor);
        await Time.Wait(0.5f);
        var fighter = await PickFighter($"Select the fighter to {Upgraded("heal, gain a power, ", "")}draw a card and play a card.");
        if (fighter == null)
            return;

        if (_isUpgraded)
        {
            fighter.RemoveWounds(1);
            PlaySound(SoundManager.Voice.Light);
            ShowEffect(VFXManager.Effect.Heal, Actor);
            await fighter.AddPower(1);
            await Time.Wait(0.5f);
        }
        await DrawAndShow(fighter);

        // Not among the cards that it offers.
        SetCurrentArea(null, null);
        await OfferCardToPlay(fighter, fighter.GetCardsInHand().FindAll(card => card.CanPlayCardOutOfTurn()));
    }

    private async Task PlayNeutralizingField()
    {
        var defense = FieldDefense * GetAllCurrent();
        // Tokens without a character are dropped here, and the null-forgiving access in the loop
        // below relies on it.
        var friends = _board.GetFighterTokens().FindAll(token => token.GetCharacter() != null);
        // With the upgrade each friend gets the full amount, so 3 Current give everyone 6. A lone
        // friend also takes everything at once, since there is nobody to share with.
        if (_isUpgraded || friends.Count == 1)
        {
            PlaySound(SoundManager.Effect.ElectricSurge);
            ShowEffect(VFXManager.Effect.ElectrifyGreen, friends);
            FiguresOf(friends).ForEach(friend => friend.AddDefense(Defense.Type.Random, defense));
            return;
        }

        // Tokens are handed out singly so that they can be split among friends. Declining a pick
        // gives up the remainder.
        for (; defense > 0; defense--)
        {
            if (await AskTarget(friends, $"Select the fighter to gain defense ({defense} remaining).") is not { } friend)
                return;

            Electrify(friend);
            friend.GetCharacter()!.AddDefense(Defense.Type.Random, 1);
        }
    }

    /// <summary>Lightning that spreads from Kemono, with fixed damage if any.</summary>
    private static Attack Nova(VFXManager.Effect hit, Attack.Type type = Attack.Type.General, int damage = 0)
    {
        // With the default damage of 0 the blow adds no fixed damage and leaves the harm to the
        // dice. Discharge and Lash Out pass their Current count instead.
        var nova = new Attack(SoundManager.Effect.HitElectric, hit, VFXManager.Effect.LightningNovaGreen);
        nova.AddDamage(type, damage);
        return nova;
    }
}
