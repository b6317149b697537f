namespace Ostrovane.Model;

/// <summary>What effects do with other cards: draw them, show them, use them out of turn.</summary>
internal partial class CardModel
{
    /// <summary>A figure draws from its deck and the player sees the card, whose reveal runs. Null when none came.</summary>
    protected async Task<CardModel?> DrawAndShow(CharacterModel character)
    {
        var card = await character.DrawCard();
        await _gameManager.ShowDrawnCard(card);
        return card;
    }

    /// <summary>A figure draws so many cards, and the player sees one after the other.</summary>
    protected async Task DrawAndShow(CharacterModel character, int count)
    {
        for (var drawn = 0; drawn < count; drawn++)
            await DrawAndShow(character);
    }

    /// <summary>A card lies in the hand until its play has ended, but no effect may use it a second time meanwhile.</summary>
    protected List<CardModel> ExceptActing(List<CardModel> cards) => cards.FindAll(card => !_gameManager.Session.IsActing(card));

    /// <summary>The player sees a card whose reveal is not to run.</summary>
    protected Task ShowWithoutReveal(CardModel? card)
    {
        card?.SetDrawn(false);
        card?.SetRevealed(true);
        return _gameManager.ShowDrawnCard(card);
    }

    /// <summary>The player must pick one of the cards. The picker has closed before anything is done with it.</summary>
    protected async Task<CardModel?> AskCard(List<CardModel> cards, string instructions, string caption)
    {
        CardModel? picked = null;
        await _gameManager.ZoomCardsCustomAction(cards, required: 1, max: 1, instructions, caption,
            (card, _) => Task.FromResult(picked = card));
        return picked;
    }

    protected async Task DiscardAudibly(CardModel card)
    {
        await card.Discard();
        PlaySound(SoundManager.Effect.WhooshDiscard);
    }

    /// <summary>The player sees a card that has left its deck without taking effect, until he discards it.</summary>
    protected Task ShowToDiscard(CardModel? card, bool isAudible = true) => _gameManager.ZoomCardCustomAction(
        card, "DISCARD", (shown, _) => isAudible ? DiscardAudibly(shown) : shown.Discard(), required: true, reveal: true);

    /// <summary>A fighter gives up so many cards from the hand, or all if there are fewer.</summary>
    protected Task DiscardFromHand(FighterModel fighter, string instructions, int count = 1) =>
        _gameManager.DiscardCards(ExceptActing(fighter.GetCardsInHand()), required: count, max: count, instructions);

    /// <summary>A fighter gives up one card in play, if there is any besides the character card.</summary>
    protected async Task DiscardFighterCard(FighterModel fighter, string instructions = "Select the card to discard.")
    {
        var cards = fighter.GetDiscardableCardsInPlay();
        if (cards.Count == 0)
            return;

        _gameManager.DisplayFighter(fighter);
        await _gameManager.DiscardCards(cards, required: 1, max: 1, instructions);
    }

    /// <summary>The player may discard one of the cards. True when he has.</summary>
    protected async Task<bool> MayDiscard(List<CardModel> cards, string instructions) =>
        await _gameManager.DiscardCards(cards, required: 0, max: 1, instructions) > 0;

    /// <summary>A minion that an effect has drawn threatens this fighter and enters near him. The player then sees its card.</summary>
    protected async Task BringInMinion(MinionModel minion, FighterModel fighter)
    {
        _gameManager.DisplayFighter(fighter);
        fighter.AddCardToThreatArea(minion.GetMainCard());
        var entries = _gameManager.GetStage().GetMinionSpawnLocations();
        var entry = await _board.GetMinionSpawnHex(minion, fighter.GetToken().GetHex()!.GetIndex(), entries);
        _board.SpawnMinion(minion, entry, effects: true)?.UpdateAttachedMiniTokens();
        await _gameManager.ShowDrawnCard(minion.GetMainCard());
    }

    /// <summary>Plays a fighter's card without spending its owner's step for playing a card.</summary>
    protected async Task PlayAsBonus(CardModel card, Action? minimizeCard)
    {
        using (_gameManager.Session.BeginBonusAction((FighterModel)card.GetSourceCharacter()!))
            await card.DoPlayCard(minimizeCard);
    }

    /// <summary>Takes a fighter's card out of the discard pile and plays it as a bonus, unless it has been drawn anew meanwhile.</summary>
    protected Task PlayFromDiscardPile(CardModel card, Action? minimizeCard)
    {
        if (card.GetDeck()!.IsReplaced(card))
            return Task.CompletedTask;

        card.ReturnToDrawn();
        return PlayAsBonus(card, minimizeCard);
    }

    /// <summary>Performs the Action of a card in play without spending the action of the fighter who has it.</summary>
    protected async Task ActAsBonus(CardModel card, Action? minimizeCard)
    {
        using (_gameManager.Session.BeginBonusAction((FighterModel)card.GetAssignedCharacter()!))
            await card.DoAction(minimizeCard);
    }
}
