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

    /// <summary>Plays a fighter's card without spending its owner's step for playing a card.</summary>
    protected async Task PlayAsBonus(CardModel card, Action? minimizeCard)
    {
        using (_gameManager.Session.BeginBonusAction((FighterModel)card.GetSourceCharacter()!))
            await card.DoPlayCard(minimizeCard);
    }

    /// <summary>Takes a fighter's card out of the discard pile and plays it as a bonus.</summary>
    protected Task PlayFromDiscardPile(CardModel card, Action? minimizeCard)
    {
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
