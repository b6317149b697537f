namespace Ostrovane.Decks;

/// <summary>Where a stage card goes and when it can be used.</summary>
internal abstract partial class StageCard
{
    /// <summary>An objective brings its own figure.</summary>
    public override void InitCard()
    {
        if (_type == CardType.Objective)
            _objectiveCharacter = new SpecialModel(_gameManager, this);
        base.InitCard();
    }

    public override void CardDrawn()
    {
        if (_type is CardType.StageRules or CardType.Objective)
            GetStage().AddCardToPlayArea(this);
        base.CardDrawn();
    }

    public override async Task ResolveReveal(Action? minimizeCard)
    {
        if (_type == CardType.StageRules)
            await DoSetup();
        else if (_type == CardType.Objective && GetColor() != CardColor.None) // Without a colour it only holds its copies' rules.
            await _board.SpawnObjective(this, GetStage().GetObjectiveSpawnLocation(GetColor()), effects: true);
        await base.ResolveReveal(minimizeCard);
    }

    /// <summary>The rules card's reveal, before the first round.</summary>
    public virtual Task DoSetup()
    {
        foreach (var location in GetStage().GetLootSpawnLocations())
            _board.SpawnLoot(location, effects: true);
        return Task.CompletedTask;
    }

    /// <summary>The first card of a kind of this deck in the stage's play area.</summary>
    public StageCard? GetCardInPlay(Enum kind) =>
        GetStage().GetCardsInPlayArea().OfType<StageCard>().FirstOrDefault(card => kind.Equals(card.Row?.Ref));

    /// <summary>An objective that a figure carries is dropped, not discarded.</summary>
    public override Task Discard() =>
        _type == CardType.Objective && _assignedCharacter != null && _assignedCharacter != GetStage()
            ? DropObjective(this, true)
            : base.Discard();

    public override bool CanInteract(FighterModel? fighter) =>
        fighter != null && !_gameManager.IsPaused() && fighter.CanPerformAction() && !fighter.HasInteracted(this)
        && IsAllowedByTutorial(TutorialManager.Action.Interact);

    public override bool CanActivate() => IsDue;
}
