/*
 * Plays out the Onyx League's cards, many of which use the fighters' decks as a cost or a measure.
 * DiscardFromDeck turns over a top card, and DiscardAndCountCopies makes a number of it that
 * becomes damage or lost defense. Ranges and engagement are read from the board when needed, so
 * moving a step changes who is hit. Tokens gained go to the boss through GetEnemy or to the card's
 * own character in _minion.
 */
namespace Ostrovane.Decks;

/// <summary>What the Onyx League's cards do when they are revealed, activated or dealt with.</summary>
internal sealed partial class OnyxLeagueCard
{
    private const int CrosshairsHandSize = 4;

    /// <summary>The player sees the top card of a fighter's deck and discards it. Null when the fighter has none.</summary>
    private async Task<CardModel?> DiscardFromDeck(FighterModel fighter)
    {
        var card = await fighter.GetDeck().DrawCard(_gameManager, revealed: true);
        await ShowToDiscard(card);
        return card;
    }

    /// <summary>
    /// A count of zero or less does nothing, which lets callers pass a difference in health as it
    /// is.
    /// </summary>
    private async Task DiscardFromDeck(FighterModel fighter, int count)
    {
        for (var i = 0; i < count; i++)
            await DiscardFromDeck(fighter);
    }

    /// <summary>Discards a fighter's top card. Gives its copies in the discard pile, itself included; 0 when there was no card.</summary>
    private async Task<int> DiscardAndCountCopies(FighterModel fighter) =>
        await DiscardFromDeck(fighter) is { } card ? CountCopies(card, fighter.GetDeck().GetDiscardedCards()) : 0;

    /// <summary>
    /// Compares the kind of card, not the card itself, so the card counts too if it is in the list:
    /// kinds 7, 2, 7 give 2 for a card of kind 7.
    /// </summary>
    private static int CountCopies(CardModel card, List<CardModel> cards) => cards.Count(other => other.GetRef() == card.GetRef());

    /// <summary>One roll against everybody in range, which no card can cancel. Each wound costs a fighter a card of the deck.</summary>
    private async Task AttackAllWithDiscards(VFXManager.Effect sourceVFX, int range, int dice)
    {
        var targets = _board.GetFighterTokens(GetToken(), range);
        if (targets.Count == 0)
            return;

        // Health is noted before the roll, as it is the only way to tell afterwards how much each
        // fighter lost.
        var fighters = FightersWithin(range).ConvertAll(fighter => (Fighter: fighter, Health: fighter.GetHealth()));
        using (_gameManager.Session.DeferBadges(_board))
        {
            // The attack is silent, so the whirl is played once at the attacker and the hit once
            // for each target below.
            await DoEnemyDiceAttack(_minion!, targets, dice, Attack.Silent());
            PlaySound(SoundManager.Effect.Whoosh);
            ShowEffect(sourceVFX, GetToken());
            foreach (var target in targets)
            {
                PlaySound(SoundManager.Effect.HitSimple);
                ShowEffect(VFXManager.Effect.SwordHit, target);
            }
        }
        await Time.Wait(0.5f);

        // From 9 health down to 7 costs two cards; an unhurt fighter discards none.
        foreach (var (fighter, health) in fighters)
            await DiscardFromDeck(fighter, health - fighter.GetHealth());
    }

    private async Task ActivateMack()
    {
        await AttackAdjacent(diceCount: 4);
        await Retreat(4);
        // Checked once, before the shooting. The tokens Mack gains from the first fighter
        // therefore do not spare the next one.
        if (GetEnemy().GetDefense() > 0)
            return;

        // Range is measured after the retreat. If the discarded card makes two copies in the pile,
        // that fighter takes 2 general damage and Mack gains 2 random tokens.
        foreach (var fighter in FightersWithin(7))
        {
            var copies = await DiscardAndCountCopies(fighter);
            if (copies == 0)
                continue;

            await Shoot(fighter.GetToken(), Attack.Type.General, copies, Weapon.AssaultRifle);
            GetEnemy().AddDefense(Defense.Type.Random, copies);
        }
    }

    private async Task ActivateAbolo()
    {
        // Kept in a variable because the attack object records the defense spent against it, which
        // is read after the roll.
        var attack = new Attack();
        await AdvanceToClosestFighter(3);
        await AttackAdjacent(diceCount: 3, attack);
        // Spent tokens are collected only if Abolo is still standing after the attack.
        if (_minion!.IsStanding())
            _minion.AddDefense(attack.GetDefenseSpent());
        if (IsUnengaged())
            _minion.AddDefense(Defense.Type.Random, 1);
        await Time.Wait(0.5f);
    }

    private async Task ActivateFeliciaSalt()
    {
        // The attack goes out from the starting space, before the advance; ActivateVeronicaPepper
        // does it the other way round.
        await AttackAllWithDiscards(VFXManager.Effect.SwordCircleBig, range: 2, dice: 2);
        await AdvanceToClosestFighter(3);
        await Time.Wait(0.5f);
    }

    private async Task ActivateVeronicaPepper()
    {
        await AdvanceToClosestFighter(3);
        await AttackAllWithDiscards(VFXManager.Effect.SwordCircle, range: 1, dice: 4);
        await Time.Wait(0.5f);
    }

    /// <summary>
    /// Engagement is tested once, at the start, and exactly one of the two effects runs.
    /// </summary>
    private Task ActivateTakingAim() => IsUnengaged() ? TakeAimedShot() : StrikeEngagedFighters();

    private async Task StrikeEngagedFighters()
    {
        GetEnemy().AddDefense(Defense.Type.Random, 3);
        PlaySound(SoundManager.Effect.Whoosh);
        ShowEffect(VFXManager.Effect.SwordCircle, GetToken());
        // Each target gets an Attack of its own, since the object is changed while it resolves.
        // The delay is skipped for each hit and made up by the single wait at the end.
        foreach (var target in _board.GetFighterTokens(GetToken(), 1))
            await Hit(target, new Attack(Attack.Type.General, 2, SoundManager.Effect.Hit, VFXManager.Effect.HitAction), skipVFXDelay: true);
        await Time.Wait(0.5f);
    }

    /// <summary>Mack shoots at an ally only when no fighter is in range.</summary>
    private async Task TakeAimedShot()
    {
        var candidates = _board.GetFighterTokens(GetToken(), 7, isPlayerFightersOnly: FightersWithin(7).Count > 0);
        if (await PickTarget(candidates, "Choose the fighter to be damaged.") is not { } target)
            return;

        await Shoot(target, Attack.Type.Direct, 1, Weapon.AssaultRifle);
        // An ally can be shot but is not a FighterModel, so only a player's fighter goes on to
        // lose a card.
        if (target.GetCharacter() is FighterModel fighter)
            await DiscardFromHand(fighter, "TAKING AIM: Choose the card to discard.");
    }

    /// <summary>A fighter next to Mack pays three cards of the deck to be rid of TAKING AIM.</summary>
    private async Task SpoilTakingAim()
    {
        var engaged = _board.GetFighterTokens(GetToken(), 1, isPlayerFightersOnly: true);
        // The choice may be declined, and then nothing is paid and the card stays.
        var chosen = await PickTarget(engaged, "Choose the fighter to discard 3 cards from their deck.", required: false);
        if (chosen?.GetCharacter() is not FighterModel fighter)
            return;

        PlaySound(fighter, SoundManager.Voice.Light);
        await DiscardFromDeck(fighter, 3);
        await Time.Wait(0.25f);
        // If the card could still activate, that activation is marked as completed before the card
        // leaves play.
        if (CanActivate())
            GetEnemy().CompleteActivation(_gameManager, this);
        await DiscardAudibly(this);
    }

    private async Task ActivateBlackHeartedMercy()
    {
        var near = FightersWithin(4);
        foreach (var fighter in near)
        {
            // Copies include the discarded card, so any discard costs at least 1 defense; three
            // copies cost 3.
            if (await DiscardAndCountCopies(fighter) is > 0 and var copies)
                await DiscardDefense(fighter, copies);
        }
        // What counts is whether someone was near, not whether they lost anything. Only with
        // nobody within 4 spaces does every fighter give Mack a token.
        if (near.Count > 0)
            return;

        foreach (var fighter in _gameManager.GetFighters())
            await TakeDefense(fighter, 1, GetEnemy(), isRequired: true);
    }

    private Task InteractBlackHeartedMercy() => DiscardAudibly(this);

    private async Task ActivateForMackTheBlackheart()
    {
        // Tokens on this card go to Mack and end the effect. With none, or with no character on
        // the card, the engaged fighters discard instead.
        if (_minion?.GetDefense() > 0)
        {
            await MoveAllDefense(_minion, GetEnemy());
            return;
        }

        // A fighter who hides from Mack counts as a blocked space, and that would be "engaged" with any friend beside it.
        foreach (var fighter in _gameManager.GetFighters())
        {
            if (fighter.GetToken().IsFighterToken() && fighter.GetToken().IsEngaged())
                await DiscardFromDeck(fighter);
        }
    }

    private static Task MoveAllDefense(CharacterModel from, CharacterModel to)
    {
        // The tokens must be added before they are removed, or there would be nothing left to
        // read. The removal is marked as not blocking, so it does not pass for a defense.
        to.AddDefense(from.GetAllDefense());
        return from.RemoveDefense(from.GetDefense(), blocking: false);
    }

    private async Task RevealHotLead()
    {
        // Everybody is offered the discard before the shots, because damage depends on the hand:
        // four cards less one means 3 direct damage, and an empty hand means 0.
        foreach (var fighter in _gameManager.GetFighters())
            await OfferDiscard(fighter);

        await Shoot(_board.GetFighterTokens(isPlayerFightersOnly: true), async () =>
        {
            // Hand sizes are read inside the callback, not when the volley is set up.
            foreach (var fighter in FightersWithin(Anywhere))
                await Hit(fighter, Attack.Silent(Attack.Type.Direct, fighter.GetCardsInHand().Count));
        }, Weapon.HeavyRifle, Weapon.BURST_INTERVAL);
    }

    private async Task RevealSuppressingFire()
    {
        foreach (var fighter in _gameManager.GetFighters())
        {
            // Here copies are sought in the hand, leaving out the discarded card itself, so unlike
            // DiscardAndCountCopies a card without a match gives 0 and no shot.
            var copies = await DiscardFromDeck(fighter) is { } card ? CountCopies(card, fighter.GetCardsInHandExcept(card)) : 0;
            if (copies > 0)
                await Shoot(fighter.GetToken(), Attack.Type.Direct, copies, Weapon.AssaultRifle);
        }

        // A second round, begun after all the shots of the first. A discard here buys the fighter
        // 1 direct damage on the enemies in their threat area.
        foreach (var fighter in _gameManager.GetFighters())
        {
            if (!await OfferDiscard(fighter))
                continue;

            // OfType drops the cards that have no board token, as it passes over nulls.
            var enemies = fighter.GetCardsInThreatArea().Select(card => card.GetToken()).OfType<BoardToken>();
            await Shoot([.. enemies], Attack.Type.Direct, 1, Weapon.HeavyRifle, Weapon.BURST_INTERVAL);
        }
    }

    /// <summary>The fighter may discard a card from the hand. True when one was.</summary>
    private Task<bool> OfferDiscard(FighterModel fighter) =>
        MayDiscard([.. fighter.GetCardsInHand()], $"{GetDisplayName()}: Choose a card to discard.");

    /// <summary>
    /// Attaching the card to the fighter's main card ties it to the one who revealed it, whose hand
    /// limit becomes four.
    /// </summary>
    private void RevealInTheCrosshairs()
    {
        var fighter = GetRevealingFighter();
        fighter.GetMainCard().AddAttachedCard(this);
        fighter.SetHandSizeLimit(CrosshairsHandSize);
    }

    /// <summary>Never takes more than the draw pile holds, so it does not bring on the new deck that would end it.</summary>
    private async Task ActivateInTheCrosshairs()
    {
        if (GetFighter() is not { } fighter)
            return;

        // With 5 defense and 3 cards left in the draw pile the count is 3; with no defense it is 0
        // and only the message appears.
        var count = Math.Min(fighter.GetDefense(), fighter.GetDeck().GetDeckCardIds().Count);
        await Tell($"{GetDisplayName()}: Discard {count} cards");
        await DiscardFromDeck(fighter, count);
    }
}
