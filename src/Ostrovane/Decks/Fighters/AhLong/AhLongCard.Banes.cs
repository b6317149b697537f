/*
 * Handles the cards that Ah Long attaches to enemies: finding them, attaching them, and resolving
 * the Bane effect of each. Attach is the common way onto an enemy, whether the card comes from the
 * hand, the top of the deck or the discard pile. ResolveBane is the common way to an effect; it
 * first checks that card and enemy are still there, then picks the method by Kind. Since damage
 * can defeat the enemy and take its cards away, effects that discard their own card do so last,
 * through DiscardFrom, which looks again at where the card is.
 */
namespace Ostrovane.Decks;

/// <summary>How Ah Long's cards get onto an enemy, and what they do there.</summary>
internal sealed partial class AhLongCard
{
    private const float Pause = 0.5f;

    // A Bane's numbers follow its own upgrade, not that of the card that sets it off.
    private int ChokeBaneDamage => Upgraded(2, 1);
    /// <summary>
    /// Upgraded returns its first value for an upgraded card and its second otherwise. This amount
    /// is used twice by DRAGON'S DUE, so an upgraded card deals 3 damage and heals 3, a plain one 2
    /// and 2.
    /// </summary>
    private int DragonsDueAmount => Upgraded(3, 2);
    private int ArmorBreakerSpaces => Upgraded(3, 2);
    private int ArmorBreakerDefense => Upgraded(2, 1);
    private int JudgementPower => Upgraded(2, 1);
    private int PurityBaneRange => Upgraded(4, 3);
    private int PurityBaneDamage => Upgraded(4, 3);

    /// <summary>A new list of Ah Long's cards on a figure, in the order in which they were attached.</summary>
    public static List<CardModel> GetBaneCards(CharacterModel target) =>
        target.GetMainCard().GetAttachments().FindAll(card => card is AhLongCard);

    /// <summary>
    /// A missing token, or one without a character, gives an empty list. Callers can therefore pass
    /// on the result of a declined pick without checking it.
    /// </summary>
    private static List<CardModel> BanesOn(BoardToken? enemy) => enemy?.GetCharacter() is { } character ? GetBaneCards(character) : [];

    /// <summary>The player may attach a card from Ah Long's hand.</summary>
    public Task AttachBaneCard(CharacterModel enemy) => _gameManager.ZoomCardsCustomAction(
        ExceptActing(GetFighter().GetCardsInHand()), required: 0, max: 1,
        $"{GetDisplayName()}: Select the card to attach to the target.", "ATTACH CARD", (card, _) => Attach(card, enemy));

    /// <summary>Makes room for a unique tactic: its copies in play and on enemies are discarded.</summary>
    public async Task DiscardUniqueCardInPlay(AhLongCard card)
    {
        if (!card.IsUniqueTactic())
            return;

        // The play area is searched first, then the enemies one by one, with at most one copy
        // discarded from each. Cards are compared by kind and not by identity, so Attach has to
        // call this before it adds the new card, or that card would be found as its own copy.
        foreach (var cards in _board.GetEnemyTokens().Select(BanesOn).Prepend(GetFighter().GetCardsInPlayArea()))
        {
            if (cards.Find(other => other is AhLongCard own && own.Kind == card.Kind) is { } copy)
                await copy.Discard();
        }
    }

    /// <summary>Sets off this card's Bane against the figure that carries it.</summary>
    public async Task ResolveBane()
    {
        // A picker goes on offering a card that an earlier Bane has taken off its enemy.
        if (_isDiscarded || _assignedCharacter is not { } enemy || !IsStanding(enemy.GetToken()))
        {
            Log($"Bane skipped ({(_isDiscarded ? "card discarded" : "character defeated")})");
            return;
        }

        Log("Bane");
        await (Kind switch
        {
            CardRef.NeutralizingChoke => BaneNeutralizingChoke(enemy),
            CardRef.DragonsDue => BaneDragonsDue(enemy),
            CardRef.ArmorBreaker => BaneArmorBreaker(enemy),
            CardRef.Judgement => BaneJudgement(enemy),
            CardRef.PathToPurity => BanePathToPurity(enemy),
            CardRef.DivineFocus => BaneDivineFocus(enemy),
            CardRef.SufferTheSins => BaneSufferTheSins(enemy),
            CardRef.DirectedHatred => BaneDirectedHatred(enemy),
            _ => Task.CompletedTask,
        });
    }

    private Task BaneNeutralizingChoke(CharacterModel enemy) =>
        Hit(enemy, new Attack(Attack.Type.Direct, ChokeBaneDamage, SoundManager.Effect.Hit, VFXManager.Effect.HitSpikes));

    private async Task BaneDragonsDue(CharacterModel enemy)
    {
        // The healing doesn't depend on how much of the damage gets through, and it happens even
        // if the blow defeats the enemy.
        await DealGeneralDamage(enemy, DragonsDueAmount);
        await Heal(DragonsDueAmount);
        await DiscardFrom(enemy);
    }

    private async Task BaneArmorBreaker(CharacterModel enemy)
    {
        // The move comes before the defense is taken: up to 3 spaces and 2 defense when upgraded,
        // 2 spaces and 1 defense otherwise.
        await MoveUpTo(ArmorBreakerSpaces);
        await TakeDefense(enemy, ArmorBreakerDefense, isRequired: true);
        await Time.Wait(Pause);
    }

    private async Task BaneJudgement(CharacterModel enemy)
    {
        // Without a token there is no place to measure from, so no fighter is asked.
        if (enemy.GetToken() is not { } token)
            return;

        // Each player's fighter within 1 space of the enemy chooses separately: an attack with 2
        // dice, or a card and then power. The upgrade makes the attack direct instead of general
        // and raises the power from 1 to 2.
        foreach (var fighter in FightersOf(_board.GetFighterTokens(token, 1, isPlayerFightersOnly: true)))
        {
            var question = $"Should {fighter.GetDisplayName()} attack or draw 1 card and gain 1 power?";
            if (await Confirm(question, "ATTACK", "CARD & POWER"))
            {
                await DoFighterDiceAttack(fighter, [token], Upgraded(Attack.Type.Direct, Attack.Type.General), diceCount: 2);
                continue;
            }
            await DrawAndShow(fighter);
            await fighter.AddPower(JudgementPower);
        }
    }

    private async Task BanePathToPurity(CharacterModel enemy)
    {
        // The enemy that carries the card is left out of this first wave, which deals 2 general
        // damage to the others in range. It is hurt only if the player then agrees to give up the
        // card, for 4 damage when upgraded and 3 otherwise.
        var others = _board.GetOtherEnemyTokens(enemy.GetToken(), PurityBaneRange);
        await ResolveFighterAttackResult(GetFighter(), others, GetDefaultAttackEffects(Attack.Type.General, 2));
        if (!await Confirm($"Discard {GetDisplayName()} to damage {enemy.GetDisplayName()}?", "DISCARD", "SKIP"))
            return;

        await DealGeneralDamage(enemy, PurityBaneDamage);
        await DiscardFrom(enemy);
    }

    private async Task BaneDivineFocus(CharacterModel enemy)
    {
        if (await PickFigure(_board.GetFighterTokens(), "Select the fighter to gain 3 defense.") is { } taker)
            await TakeDefense(enemy, 3, taker);
        // A card may be played only if the enemy has no defense left, whether it was taken just
        // now or was never there. From 3 tokens, taking 3 leaves 0 and the offer follows; from 4,
        // one remains and the Bane ends here.
        if (enemy.GetDefense() > 0 || await PickFighter("Select the fighter to play a card.") is not { } fighter)
            return;

        await _gameManager.ZoomCardsCustomAction(
            ExceptActing(fighter.GetCardsInHand()), required: 0, max: 1,
            $"{GetDisplayName()}: Select the card to play.", "PLAY CARD", PlayAsBonus);
    }

    private async Task BaneSufferTheSins(CharacterModel enemy)
    {
        // The plain card counts Ah Long's cards on this enemy, itself included; the upgraded one
        // counts those on all enemies. With 2 here and 3 elsewhere, that heals 2 or 5.
        var amount = Upgraded(GetBaneCards(enemy).Count, _board.GetEnemyTokens().Sum(token => BanesOn(token).Count));
        foreach (var figure in FiguresOf(await EachOrOne(_board.GetFighterTokens(), $"Select the fighter to heal {amount} damage.")))
            HealQuietly(amount, figure);
        PlaySound(SoundManager.Voice.Light);
        await Time.Wait(Pause);
    }

    private async Task BaneDirectedHatred(CharacterModel enemy)
    {
        await GetFighter().AddPower(1);
        // Cards of this card's own kind are left out, so that the Bane can't set itself off again,
        // directly or through a second copy.
        var others = GetBaneCards(enemy).FindAll(card => card.GetRef() != _ref);
        // A plain card costs each chosen Bane its place on the enemy once it has resolved.
        // DiscardFrom covers a Bane that has already discarded itself. An upgraded card leaves
        // them attached for the step below.
        await OfferBanes(others, max: 0, "Select a card to resolve its Bane effect and discard.", async bane =>
        {
            await bane.ResolveBane();
            if (!_isUpgraded)
                await bane.DiscardFrom(enemy);
        });
        if (!_isUpgraded || !IsStanding(enemy.GetToken()))
            return;

        // The list is read afresh because the Banes above may have removed cards. It now includes
        // this card as well, so it can be discarded for damage too.
        var discarded = await _gameManager.DiscardCards(
            GetBaneCards(enemy), required: 0, max: 0, $"{GetDisplayName()}: Select the cards to discard to damage the enemy.");
        // Each discarded card is worth 2 damage: 3 cards deal 6 in a single hit, and none means no
        // hit at all.
        if (discarded > 0)
            await DealGeneralDamage(enemy, 2 * discarded);
    }

    private Task OfferOneBane(List<CardModel> banes) => OfferBanes(banes, max: 1, "Select the Bane effect to resolve.");

    /// <summary>The player sets off Banes of a list, each once; 0 is no limit.</summary>
    private Task OfferBanes(List<CardModel> banes, int max, string instructions, Func<AhLongCard, Task>? resolve = null) =>
        _gameManager.ZoomCardsCustomAction(
            banes, required: 0, max, $"{GetDisplayName()}: {instructions}", "BANE",
            (card, _) => resolve?.Invoke((AhLongCard)card) ?? ((AhLongCard)card).ResolveBane());

    /// <summary>False when Ah Long has no card left to draw.</summary>
    private async Task<bool> AttachTopCard(CharacterModel enemy)
    {
        if (await GetFighter().DrawCard() is not { } card)
            return false;

        await Attach(card, enemy, isShown: true);
        return true;
    }

    private async Task Attach(CardModel card, CharacterModel enemy, bool isShown = false)
    {
        // The enemy must still have a token, because the projectile needs somewhere to land.
        // Callers that attach after an attack check IsStanding first.
        await _gameManager.GetVFXManager().FireProjectile(
            VFXManager.Projectile.MagicMissileDark, SoundManager.Effect.Whoosh, VFXManager.Effect.MuzzlePurple, GetFighter().GetToken(),
            SoundManager.Effect.HitShadow, VFXManager.Effect.ExplosionShadow, enemy.GetToken()!);
        // The older copy of a unique tactic goes before the new card is added, so that the search
        // can't hit the new one on this enemy.
        if (card is AhLongCard own)
            await DiscardUniqueCardInPlay(own);
        enemy.GetMainCard().AddAttachedCard(card);
        if (isShown)
            await _gameManager.ShowDrawnCard(card);
        await Time.Wait(Pause);
    }

    /// <summary>The Bane may be gone already: a defeated enemy takes its cards along.</summary>
    private Task DiscardFrom(CharacterModel enemy) => _assignedCharacter == enemy ? Discard() : Task.CompletedTask;

    private Task DealGeneralDamage(CharacterModel enemy, int damage) =>
        Hit(enemy, GetDefaultAttackEffects(Attack.Type.General, damage));
}
