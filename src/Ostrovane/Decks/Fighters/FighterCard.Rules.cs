/*
 * Decides when a fighter's card may be used and moves it between hand, play area, threat area and
 * discard. The Can gates combine where the card lies with what the fighter may still do and what
 * the tutorial allows, and a deck can narrow them further. Location is read from _assignedArea
 * through IsUsableIn, so a paused game closes all of these gates. CardDrawn, ResolveReveal and
 * ResolvePlayCard then choose the card's next area by its type.
 */
namespace Ostrovane.Decks;

/// <summary>When a fighter's card offers its actions, and where it goes.</summary>
internal abstract partial class FighterCard
{
    public override bool CanPlayCard() =>
        IsInHand && GetFighter().CanPlayCard() && IsAllowedByTutorial(TutorialManager.Action.PlayCard);

    /// <summary>
    /// Leaves out the fighter's own play check and the tutorial, since PlayCardFromHand uses this
    /// gate outside the steps of a turn.
    /// </summary>
    public override bool CanPlayCardOutOfTurn() => IsInHand;

    public override bool CanAction() =>
        IsInPlay && CanActWith(GetFighter()) && IsAllowedByTutorial(TutorialManager.Action.ActionCard);

    public override bool CanExhaust() =>
        IsInPlay && !_isExhausted && IsAllowedByTutorial(TutorialManager.Action.Exhaust);

    /// <summary>
    /// Exhaustion is not checked, so an exhausted card can still feint.
    /// </summary>
    public override bool CanFeint() =>
        IsInPlay && GetFighter().IsInTurn() && IsAllowedByTutorial(TutorialManager.Action.Feint);

    /// <summary>
    /// The areas are those of the card's owner, while the action is checked for the fighter passed
    /// in, who may be someone else. The null test must come first because CanActWith dereferences
    /// the fighter.
    /// </summary>
    public override bool CanInteract(FighterModel? fighter) =>
        fighter != null
        && (IsInPlay || IsUsableIn(GetFighter().GetCardsInThreatArea()))
        && CanActWith(fighter)
        && IsAllowedByTutorial(TutorialManager.Action.Interact);

    public override void CardDrawn()
    {
        if (_type == CardType.Fighter)
            GetFighter().AddCardToPlayArea(this);
        else
            GetFighter().AddCardToHand(this);
        base.CardDrawn();
    }

    /// <summary>The character card brings its fighter onto the board; story cards take their place.</summary>
    public override async Task ResolveReveal(Action? minimizeCard)
    {
        var fighter = GetFighter();
        if (_type == CardType.Fighter)
            _board.SpawnFighter(fighter, await _gameManager.GetStage().GetFighterSpawnLocation(fighter.GetDisplayName()), effects: true);
        else if (_type == CardType.Perk)
            fighter.AddCardToPlayArea(this);
        else if (_type == CardType.Penalty)
            fighter.AddCardToThreatArea(this);
        await base.ResolveReveal(minimizeCard);
    }

    /// <summary>Attacks and abilities are discarded, everything else stays in play.</summary>
    public override async Task ResolvePlayCard(Action? minimizeCard)
    {
        // The card's own effect may already have discarded it; it must not then be put into play
        // or discarded again.
        if (_isDiscarded)
            return;

        if (_type is CardType.Attack or CardType.Ability)
            await Discard();
        else
            await EnterPlay();
        GetFighter().CompleteActStep(FighterModel.ActStep.PlayCard);
    }

    public virtual async Task<CardModel?> DrawLoot(bool fromCrate)
    {
        // The crate goes to the supply before the draw, whether or not a card is then drawn.
        if (fromCrate)
            ((StageCard)_gameManager.GetStage().GetMainCard()).AddLootCrateToSupply();

        var loot = await _gameManager.GetLootDeck().DrawCard(_gameManager, revealed: false, GetFighter());
        await _gameManager.ShowDrawnCard(loot);
        return loot;
    }

    private async Task EnterPlay()
    {
        var fighter = GetFighter();
        if (_type == CardType.Tactic)
            PlaySound(SoundManager.Voice.Medium);
        // The old copy has to leave before this card is added, or the search could find this card
        // itself. Equal _ref values only count between fighters' cards.
        if (IsUniqueTactic() && fighter.GetCardsInPlayArea().Find(card => card is FighterCard && card.GetRef() == _ref) is { } copy)
            await copy.Discard();
        fighter.AddCardToPlayArea(this);
    }

    protected bool IsInHand => IsUsableIn(GetFighter().GetCardsInHand());

    private bool IsInPlay => IsUsableIn(GetFighter().GetCardsInPlayArea());

    /// <summary>
    /// Compares list references, not contents, so it relies on the fighter handing out the same
    /// list object that the card was assigned to.
    /// </summary>
    private bool IsUsableIn(List<CardModel> area) => !_gameManager.IsPaused() && _assignedArea == area;

    /// <summary>
    /// The limit is per fighter and card: having used this card blocks only that fighter.
    /// </summary>
    private bool CanActWith(FighterModel fighter) => fighter.CanPerformAction() && !fighter.HasInteracted(this);
}
