namespace Ostrovane.Tests;

// What a test plays. A card acts zoomed, as it does for the player, and only when it offers the action.
partial class Fight
{
    public void Play(CardModel card, params Answer[] answers) => Use(card, "PLAY CARD", card.CanPlayCard(), answers);

    public void Action(CardModel card, params Answer[] answers) => Use(card, "ACTION", card.CanAction(), answers);

    public void Exhaust(CardModel card, params Answer[] answers) => Use(card, "EXHAUST", card.CanExhaust(), answers);

    public void Feint(CardModel card, params Answer[] answers) => Use(card, "FEINT", card.CanFeint(), answers);

    public void Special(CardModel card, params Answer[] answers) => Use(card, card.GetSpecialCaption()!, card.CanDoSpecial(), answers);

    /// <summary>The card's own Discard effect, as loot has one.</summary>
    public void Discard(CardModel card, params Answer[] answers) => Use(card, "DISCARD", card.CanDiscard(), answers);

    /// <summary>The fighter whose turn it is interacts with the card.</summary>
    public void Interact(CardModel card, params Answer[] answers) =>
        Use(card, "INTERACT", Game.GetActiveFighter() is { } fighter && card.CanInteract(fighter), answers);

    /// <summary>One card activates, due or not, as in the turn of whoever holds it. No other card follows.</summary>
    public void Activate(CardModel card, params Answer[] answers)
    {
        if (card.GetAssignedCharacter() is FighterModel fighter && Game.GetActiveFighter() != fighter)
            Turn(fighter);
        Step($"activate {card.GetDisplayName()}", () => InTurnOf(card.GetAssignedCharacter(), () => Perform(card, "ACTIVATE")), answers);
    }

    public void Activate(CharacterModel figure, params Answer[] answers) => Activate(figure.GetMainCard(), answers);

    /// <summary>Draws and reveals a card: a stage's as in its turn, any other in the turn that it is now.</summary>
    public CardModel Reveal(CardKind kind, params Answer[] answers)
    {
        var deck = DeckOf(kind);
        return FindId(deck, kind.Matches) is { } id ? Reveal(deck, id, answers) : Reveal(deck, $"{kind}", () => Take(kind), answers);
    }

    public CardModel Reveal(CardDeckModel deck, int id, params Answer[] answers) =>
        Reveal(deck, $"card {id}", () => id > deck.GetCharacter()?.GetStartingDeckSize()
            ? deck.GetCharacter()!.CreateCard(id, revealed: true, register: true)
            : Take(deck, id), answers);

    private CardModel Reveal(CardDeckModel deck, string name, Func<CardModel> take, Answer[] answers)
    {
        CardModel card = null!;
        Step($"reveal {name}", () => InTurnOf(deck.GetCharacter() as StageModel, () =>
        {
            card = take();
            card.SetRevealed(false);
            card.CardDrawn();
            return card.IsRedraw() ? Task.CompletedTask : Game.ShowDrawnCard(card);
        }), answers);
        return card;
    }

    /// <summary>The figure walks through these spaces, with all that a step sets off.</summary>
    public void Walk(CharacterModel figure, (int X, int Y)[] path, params Answer[] answers) =>
        Step("walk", () => figure.GetToken()!.Move([.. path.Select(space => Space(space.X, space.Y))]), answers);

    /// <summary>Damage out of nowhere, against which the figure defends as against any other.</summary>
    public void Damage(CharacterModel figure, Attack.Type type, int amount, params Answer[] answers) =>
        Step($"{amount} {type} damage", () => new Attack(type, amount).ApplyDamage(Game, figure), answers);

    /// <summary>What the start of a turn sets off, without the threat card. The fighter is then about to act.</summary>
    public void StartTurn(FighterModel fighter, params Answer[] answers)
    {
        Turn(fighter, FighterModel.Phase.NotStarted);
        Step("start turn", async () =>
        {
            await fighter.StartTurn();
            fighter.CompletePhase(FighterModel.Phase.Threat);
        }, answers);
    }

    /// <summary>The cards in the fighter's threat area activate in their order.</summary>
    public void React(FighterModel fighter, params Answer[] answers)
    {
        Turn(fighter, FighterModel.Phase.React);
        Step("react",
            () => ActivateAll(fighter.GetCardsInThreatArea(), fighter.GetNextReaction, fighter.CanReact, fighter.UpdateReactions), answers);
    }

    /// <summary>What the end of a turn sets off, without reactions and without the card that the fighter would draw.</summary>
    public void EndTurn(FighterModel fighter, params Answer[] answers)
    {
        Turn(fighter, FighterModel.Phase.Draw);
        Step("end turn", () =>
        {
            fighter.CompletePhase(FighterModel.Phase.Draw);
            Game.CompleteFighterTurn();
            return Task.CompletedTask;
        }, answers);
    }

    /// <summary>The enemy's cards activate in their order. The stage's first card is then due.</summary>
    public void EnemyTurn(params Answer[] answers)
    {
        Turn(Enemy);
        Step("enemy turn", () => ActivateAll(
            Enemy.GetCardsInPlayArea(), Enemy.GetNextActivation, () => Game.GetTurn() == GameManager.Turn.Enemy,
            () => Enemy.CompleteActivation(Game, null)), answers);
    }

    /// <summary>The stage's cards activate in their order. Its card is then still to be drawn.</summary>
    public void StageTurn(params Answer[] answers)
    {
        Turn(Stage);
        Step("stage turn", () => ActivateAll(
            Stage.GetCardsInPlayArea(), Stage.GetNextActivation, () => Stage.GetPhase() == StageModel.Phase.Activate,
            () => Stage.CompleteActivation(Game, null)), answers);
    }

    /// <summary>What the end of a round sets off, without activations and without a stage card. Nobody has started the next one.</summary>
    public void EndRound(params Answer[] answers)
    {
        Turn(Stage);
        Step("end round", () =>
        {
            Game.CompleteStageTurn();
            return Task.CompletedTask;
        }, answers);
    }

    private void Use(CardModel card, string caption, bool isOffered, Answer[] answers)
    {
        if (!isOffered)
            throw Screen.Failure($"{card.GetDisplayName()} does not offer {caption} now. A fighter has each step once a turn.");
        Step($"{caption} {card.GetDisplayName()}", () => Perform(card, caption), answers);
    }

    /// <summary>Between two snapshots, so that an undo finds what the test has arranged.</summary>
    private void Step(string name, Func<Task> effect, Answer[] answers)
    {
        Screen.Note(name);
        Refresh();
        Game.CaptureGameState();
        var session = Game.Session;
        Run(effect(), answers);
        if (!session.IsEnded && Result == null)
            Game.CaptureGameState();
    }

    private Task Perform(CardModel card, string caption) =>
        Game.ZoomCardAndCustomAction(card, CardActions.Enclose(Game, caption, card.GetAction(caption)!));

    private async Task ActivateAll(List<CardModel> area, Func<int> next, Func<bool> isDue, Action passOn)
    {
        while (isDue() && Result == null)
        {
            if (area.ElementAtOrDefault(next()) is { } card)
                await Perform(card, "ACTIVATE");
            else
                passOn();
            await Time.Frame();
        }
    }

    /// <summary>No fighter is active while the enemy or the stage acts.</summary>
    private async Task InTurnOf(CharacterModel? figure, Func<Task> effect)
    {
        var before = Game.GetTurn();
        var turn = figure switch { EnemyModel => GameManager.Turn.Enemy, StageModel => GameManager.Turn.Stage, _ => before };
        var displayed = Game.GetDisplayedFighterIndex();
        if (turn != before)
        {
            Game.SkipTo(turn);
            Game.DisplayEnemy();
        }

        await effect();
        if (turn == before || Result != null)
            return;
        Game.SkipTo(before);
        Game.DisplayFighter(displayed);
    }
}
