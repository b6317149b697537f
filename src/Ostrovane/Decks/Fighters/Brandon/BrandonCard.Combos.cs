/*
 * Carries out the second effect of Brandon's attack, tactic and ability cards, and shows the
 * player the piles from which one can be set off. The Offer methods open a zoomed view of the hand
 * or the discard pile, and the picked card's DoSpecial starts its Combo. A Combo can open such a
 * view itself, as Dragon's Teeth and Flip Kick do, so these calls nest. The code therefore has to
 * work for a card that is already discarded as well as for one in the hand.
 */
namespace Ostrovane.Decks;

/// <summary>Brandon's Combos, and the pickers that set them off.</summary>
internal sealed partial class BrandonCard
{
    private int ChameleonHealing => Upgraded(2, 1);

    /// <summary>
    /// Read from the fighter again at each use, so a view opened after a discard or a draw shows
    /// the hand as it then is.
    /// </summary>
    private List<CardModel> Hand => GetFighter().GetCardsInHand();

    private List<CardModel> DiscardPile => GetFighter().GetDeck().GetDiscardedCards();

    private async Task ComboNunchakuGrab()
    {
        if (await ExhaustAdjacentMinion() is not { } minion)
            return;

        await TakeDefense(minion, 1, isRequired: true);
        await ShowStunned(minion);
    }

    private async Task ComboViperJab()
    {
        if (await PickEngagedEnemy("Select the enemy to target.") is { } target)
            await Hit(target, GetDefaultAttackEffects(Attack.Type.Direct, BlowDamage));
    }

    private async Task ComboDragonsTeeth()
    {
        await GetFighter().AddPower(1);
        if (_isUpgraded)
            GetFighter().AddDefense(Defense.Type.Random, 1);

        var question = $"Discard {GetDisplayName()} to resolve a Combo effect in your hand?";
        // This Combo can also start from the discard pile, or after OfferDiscardForCombo has
        // discarded the card. It then cannot be discarded as a cost, so the effect ends with the
        // power and defense gained.
        if (_isDiscarded || !await Confirm(question, "DISCARD", "SKIP"))
            return;

        await Discard();
        await OfferComboFromHand();
        PlaySound(SoundManager.Effect.WhooshDiscard);
    }

    private async Task ComboBiteBack()
    {
        await GainDefense(1);
        await StrikeAround(Attack.Type.General, BlowDamage, SoundManager.Effect.Hit);
    }

    private async Task ComboViperStance()
    {
        var token = await PickTarget(_board.GetFighterTokens(), "Select a fighter to draw a card or move.");
        // Only a fighter can draw, so the question needs one. Answering MOVE 2 makes the condition
        // false and falls through to the move below.
        if (token?.GetCharacter() is FighterModel fighter
            && await Confirm($"Should {fighter.GetDisplayName()} draw 1 card or move 2 spaces?", "DRAW CARD", "MOVE 2"))
        {
            await DrawAndShow(fighter);
            return;
        }
        await MoveUpTo(token, 2);
    }

    private Task ComboChameleonStance() => Heal(ChameleonHealing);

    private async Task ComboHalfInchPunch()
    {
        var guarded = GetEnemiesWithDefense(GetFighter(), 3);
        foreach (var enemy in FiguresOf(await EachOrOne(guarded, "Select the target to gain 1 defense from.")))
            await TakeDefense(enemy, 1, isRequired: true);
        PlaySound(SoundManager.Voice.Light);
        await Time.Wait(Pause);
    }

    private async Task ComboFlipKick()
    {
        await MoveUpTo(ShortSpaces);
        await OfferDiscardForCombo();
    }

    /// <summary>Exhausts an engaged minion, ready or not, and gives it. Null when there is none.</summary>
    private async Task<CharacterModel?> ExhaustAdjacentMinion()
    {
        var minion = await PickFigure(_board.GetMinionTokens(GetFighter(), 1), "Select the minion to exhaust.");
        // Set without looking at the old state, so a minion that was already exhausted still
        // counts as picked and still gives its defense token.
        minion?.GetMainCard().SetExhausted(true);
        return minion;
    }

    private Task ShowStunned(CharacterModel minion)
    {
        PlaySound(SoundManager.Voice.Light);
        ShowEffect(VFXManager.Effect.HitStun, minion.GetToken());
        return Time.Wait(Pause);
    }

    private Task OfferComboFromHand() =>
        OfferCombos(Hand, required: 0, max: 1, "Resolve the Combo effect of 1 card in your hand.", RunCombo);

    /// <summary>
    /// Flip Kick passes 0, which lets the player decline, while Bite Back passes 1.
    /// </summary>
    private Task OfferComboFromDiscardPile(int required) =>
        OfferCombos(DiscardPile, required, max: 1, "Resolve the Combo effect of 1 discarded card.", RunCombo);

    private Task OfferDiscardForCombo() =>
        OfferCombos(Hand, required: 0, max: 1, "Discard and resolve the Combo effect of 1 card in your hand.", async (card, _) =>
        {
            // The discard comes before the Combo. A Dragon's Teeth discarded here gives its power
            // and then skips its own discard question.
            await card.Discard();
            await card.DoSpecial();
            PlaySound(SoundManager.Effect.WhooshDiscard);
        });

    /// <summary>The player picks cards of a pile, each once; 0 is no limit.</summary>
    private Task OfferCombos(List<CardModel> cards, int required, int max, string instructions, CustomCardAction combo) =>
        _gameManager.ZoomCardsCustomAction([.. cards], required, max, $"{GetDisplayName()}: {instructions}", "COMBO", combo);

    private static Task RunCombo(CardModel card, Action? minimizeCard) => card.DoSpecial();
}
