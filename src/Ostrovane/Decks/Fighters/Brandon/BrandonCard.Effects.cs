/*
 * Resolves what Brandon's cards do when they are played, used as an action, exhausted, revealed or
 * activated, and when he attacks or is wounded. Most effects run as a chain of awaited steps:
 * move, attack, then a Combo offered through the OfferCombos helpers. The order counts, since
 * later steps read the board, the hand and the exhausted marks that earlier ones changed. Bite
 * Back, Viper Stance and Film Crew instead answer a moment in a fight, and hand back a number or
 * alter the attack or roll they are given.
 */
namespace Ostrovane.Decks;

/// <summary>What Brandon's cards do besides their Combos.</summary>
internal sealed partial class BrandonCard
{
    private const float Pause = 0.5f;

    // The numbers that an upgrade changes, as the printed rules name them too.
    private int NunchakuDice => Upgraded(3, 2);
    private int ShortSpaces => Upgraded(2, 1);
    private int LongSpaces => Upgraded(3, 2);
    private int BlowDamage => Upgraded(2, 1);
    private int KnockBackSpaces => Upgraded(4, 3);
    private int BiteBackProtection => Upgraded(2, 1);
    private int BiteBackDice => Upgraded(3, 2);

    private async Task DoActionBackFist()
    {
        await AttackAdjacent(Attack.Type.Punch, diceCount: 1);
        await OfferComboFromHand();
    }

    private async Task DoActionTheDragonsReach()
    {
        await AttackAdjacent(Attack.Type.Punch, diceCount: 3, new Attack(SoundManager.Effect.Hit, VFXManager.Effect.ExplosionLava));
        await Time.Wait(Pause);
        // A max of 0 lifts the limit, so every card in the hand can be picked once, where Back
        // Fist stops at one.
        await OfferCombos(Hand, required: 0, max: 0, "Resolve the Combo effect of any cards in your hand.", RunCombo);
    }

    private async Task PlayNunchakuGrab()
    {
        if (await ExhaustAdjacentMinion() is { } minion)
            await ShowStunned(minion);

        // Checked after the minion above was exhausted, so that minion no longer counts as ready
        // and can itself earn the extra die.
        var isAnyReady = FiguresOf(EnemiesWithin(1)).Any(enemy => !enemy.GetMainCard().IsExhausted());
        // A plain card rolls 2 dice, or 2 + 1 = 3 when no engaged enemy is ready. An upgraded card
        // rolls 3 either way, and its bonus is the defense taken below.
        await AttackAdjacent(Attack.Type.Grapple, NunchakuDice + (_isUpgraded || isAnyReady ? 0 : 1));
        if (!_isUpgraded)
            return;

        // The board is read again after the attack. Every exhausted minion now engaged gives a
        // token, not just the one exhausted by this card.
        foreach (var engaged in FiguresOf(_board.GetMinionTokens(GetFighter(), 1)).Where(figure => figure.GetMainCard().IsExhausted()))
            await TakeDefense(engaged, 1, isRequired: true);
    }

    private async Task PlayViperJab(Action? minimizeCard)
    {
        await MoveUpTo(ShortSpaces);
        await AttackAdjacent(Attack.Type.Punch, diceCount: 2);
        minimizeCard?.Invoke();
        // Without a drawn card there is nothing to reveal, so the effect ends here.
        if (await GetFighter().DrawCard() is not { } card)
            return;

        await _gameManager.ZoomCardCustomAction(card, "COMBO", RunCombo, required: false, reveal: true);
        var question = $"Discard {card.GetDisplayName()} or add it to your hand?";
        // The Combo may already have discarded the card, as Dragon's Teeth can do to itself, so
        // that is checked before asking. ADD TO HAND needs no further step, because DrawCard has
        // already drawn it.
        if (!card.IsDiscarded() && await Confirm(question, "DISCARD", "ADD TO HAND"))
            await DiscardAudibly(card);
    }

    private async Task PlayDragonsTeeth()
    {
        await MoveUpTo(LongSpaces);
        await AttackAdjacent(Attack.Type.Kick, diceCount: 3);
    }

    private async Task PlayHalfInchPunch()
    {
        if (await PickEngagedEnemy("Select the enemy to target.") is not { } target)
            return;

        await Hit(target, GetDefaultAttackEffects(Attack.Type.Direct, BlowDamage), skipVFXDelay: true);
        if (!IsStanding(target))
            return;

        var path = _board.GetRetreatPath(target, GetFighter().GetToken(), KnockBackSpaces);
        await target.Move(path);
        // A path shorter than the full distance means the retreat was cut short. A plain card
        // wants 3 spaces: a path of 3 ends the effect, while a path of 2 goes on to the slam and
        // its 2 direct damage.
        if (path.Count >= KnockBackSpaces)
            return;

        ShowEffect(VFXManager.Effect.HitSlam, target);
        await ResolveFighterAttackResult(GetFighter(), _board.GetEnemyTokens(target, 1), Attack.Silent(Attack.Type.Direct, 2));
    }

    private async Task PlayFlipKick()
    {
        await StrikeAround(Attack.Type.Kick, 2, SoundManager.Effect.HitFire);
        await Time.Wait(Pause);
        await MoveUpTo(LongSpaces);
        await OfferComboFromDiscardPile(required: 0);
    }

    /// <summary>Gives the wounds that Brandon still takes, once the whole answer to them has been given.</summary>
    private async Task<int> OfferBiteBack(int wounds)
    {
        // The card is marked exhausted only after its effect, during which he can be wounded again.
        var ready = GetReadyCards(CardRef.BiteBack).Find(card => !_gameManager.Session.IsActing(card));
        var isUsed = await _gameManager.ZoomCardCustomAction(
            ready, "EXHAUST", (card, minimizeCard) => card.DoExhaust(minimizeCard), required: false, reveal: false);
        // The protection comes from the card that was used, since this method may run on another
        // Brandon card with a different upgrade. One wound against an upgraded card gives 1 - 2,
        // held at 0 so that it never turns into a negative count.
        return isUsed ? Math.Max(0, wounds - ready!.BiteBackProtection) : wounds;
    }

    private async Task ExhaustBiteBack()
    {
        await OfferComboFromDiscardPile(required: 1);
        if (!await Confirm($"Discard {GetDisplayName()} to perform an extra attack?", "DISCARD", "SKIP"))
            return;

        await AttackAdjacent(Attack.Type.General, BiteBackDice);
        await DiscardAudibly(this);
    }

    /// <summary>Gives the extra dice. Upgraded cards are asked about one by one, the plain ones together.</summary>
    private async Task<int> OfferViperStances(CharacterModel attacker, Attack bonusDamage)
    {
        if (attacker.GetToken() is not { } token || !token.IsFighterToken())
            return 0;
        // Brandon always qualifies for his own attacks. Another fighter must stand at a distance
        // of exactly 1 from him.
        if (attacker != GetFighter() && _board.GetTokenDistance(Actor, token) != 1)
            return 0;

        var dice = 0;
        var stances = GetReadyCards(CardRef.ViperStance);
        foreach (var stance in stances.Where(card => card._isUpgraded))
        {
            if (!await stance.OfferExhaust($"Exhaust the upgraded {stance.GetDisplayName()} for +1 dice  and +1 direct damage?"))
                continue;

            // The direct damage goes straight into the caller's attack, while the die is only
            // counted and returned. The stance is passed along with the damage it adds.
            bonusDamage.AddDamage(Attack.Type.Direct, 1, stance);
            dice++;
        }

        var plain = stances.FindAll(card => !card._isUpgraded);
        if (plain.Count == 0)
            return dice;

        // The options are ordered so that the index of the answer is the number of cards to
        // exhaust. With two plain cards they are NONE, +1 DICE and +2 DICE, so answer 2 exhausts
        // both and adds 2 dice.
        string[] options = ["NONE", .. plain.Select((_, index) => $"+{index + 1} DICE")];
        var count = await _gameManager.AskQuestion("Exhaust VIPER STANCE cards for +1 dice each.", options);
        plain[..count].ForEach(card => card.SetExhausted(true));
        return dice + count;
    }

    private async Task ExhaustChameleonStance()
    {
        await TakeBackIntoHand(DiscardPile, required: 0, max: 1, $"{GetDisplayName()}: Return a discarded card to your hand.", "GAIN CARD");
        // The hand is read after the return above, so the card just taken back can be the one
        // discarded for its Combo.
        await OfferDiscardForCombo();
    }

    private async Task RevealFilmCrew()
    {
        await DrawAndShow();
        await GainDefense(1);
    }

    private async Task OfferFilmCrew(DiceRollPopup roll)
    {
        // The question comes last, so the player is asked only when the card is ready and the roll
        // holds a guard to change.
        if (_isExhausted || roll.GetGuards() == 0 || !await OfferExhaust($"Exhaust {GetDisplayName()} to change 1 Guard to 1 Hit?"))
            return;

        roll.RemoveGuards(1);
        roll.AddSuccesses(1);
    }

    private async Task ActivateSomethingToProve()
    {
        var brandon = GetFighter();
        // Only an unengaged Brandon pays the penalty, but the reaction below is completed in both
        // cases.
        if (!IsEngaged)
        {
            brandon.RemovePower(1);
            await DiscardDefense(brandon, 1);
            PlaySound(SoundManager.Voice.Light);
        }
        brandon.CompleteReaction(this);
    }

    private List<BrandonCard> GetReadyCards(CardRef kind) =>
        [.. GetCardsInPlay<BrandonCard>(card => card.Kind == kind && !card._isExhausted).Cast<BrandonCard>()];

    /// <summary>A ring of fire around Brandon that hits every engaged enemy.</summary>
    private Task StrikeAround(Attack.Type type, int damage, SoundManager.Effect sound)
    {
        // Carries a fixed amount of damage with no dice. Bite Back's Combo uses it for general
        // damage and Flip Kick for kick damage.
        var attack = new Attack(sound, VFXManager.Effect.HitFlashOrange, VFXManager.Effect.NovaFire);
        attack.AddDamage(type, damage);
        return ResolveFighterAttackResult(GetFighter(), EnemiesWithin(1), attack);
    }
}
