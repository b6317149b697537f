using ChallengeId = Ostrovane.Game.ChallengesManager.ChallengeId;

namespace Ostrovane.Tests;

/// <summary>One try at a challenge's part, played by nothing but taps on the screen.</summary>
internal sealed class Attempt : IDisposable
{
    /// <param name="part">Counted from 1. Those before it are completed.</param>
    public Attempt(ChallengeId challenge, int part)
        : this(Fight.Of(game =>
        {
            game.GetChallengesManager().GetAllCompletedParts()[(int)challenge] = part - 1;
            game.GetTitleScreen().CompleteChallengeStep((int)challenge);
        }))
    {
    }

    /// <summary>Takes over a part that has just begun.</summary>
    public Attempt(Fight fight)
    {
        Fight = fight;
        Screen.Advance(1);
        Close();
    }

    public Fight Fight { get; }

    public TestGame Screen => Fight.Screen;

    public void Dispose() => Fight.Dispose();

    /// <summary>Puts away the card that is open.</summary>
    public void Close()
    {
        Assert.True(Prompt.Screen(Screen).Give(Answer.Close));
        Screen.Advance(1);
    }

    public Attempt Press(string caption, params Answer[] answers)
    {
        Fight.Press(caption, answers);
        return this;
    }

    public Attempt Move(params Answer[] answers)
    {
        Show(Fight.Fighter);
        return Press($"MOVE {Fight.Fighter.GetMovesRemaining()}", answers);
    }

    public Attempt Sprint(params Answer[] answers) => Press("ACTION", ["SPRINT", .. answers]);

    public Attempt Play(CardKind kind, params Answer[] answers) => Use(kind, "PLAY CARD", card => card.CanPlayCard(), answers);

    /// <summary>The action of the fighter's own card.</summary>
    public Attempt Act(params Answer[] answers) => Use(Fight.Fighter.GetMainCard(), "ACTION", answers);

    public Attempt ActWith(CardKind kind, params Answer[] answers) => Use(kind, "ACTION", card => card.CanAction(), answers);

    public Attempt Exhaust(CardKind kind, params Answer[] answers) => Use(kind, "EXHAUST", card => card.CanExhaust(), answers);

    public Attempt Feint(CardKind kind, params Answer[] answers) => Use(kind, "FEINT", card => card.CanFeint(), answers);

    public Attempt Discard(CardKind kind, params Answer[] answers) =>
        Use(kind, "DISCARD", card => !card.IsDiscarded() && card.CanDiscard(), answers);

    public Attempt Interact(CardKind kind, params Answer[] answers) =>
        Use(kind, "INTERACT", card => card.CanInteract(Fight.Fighter), answers);

    public Attempt PickUpCrowbar(params Answer[] answers) =>
        Use(RevodEvavevodCard.CardRef.Objective, "PICK UP", card => card.CanDoSpecial(), answers);

    /// <summary>Walks through these spaces, one smoke bomb at a time.</summary>
    public Attempt Smoke(params (int X, int Y)[] spaces) =>
        spaces.Aggregate(this, (attempt, space) => attempt.Discard(LootCard.CardRef.SmokeBombs, space));

    /// <summary>The threats activate, if there are any, and the fighter draws.</summary>
    public Attempt EndTurn(params Answer[] answers)
    {
        if (Fight.Fighter.CanCompleteActPhase())
            Press("COMPLETE");
        if (Fight.Fighter.CanReact())
            Press("REACT", answers);
        return Fight.Result == null ? Press("DRAW CARD") : this;
    }

    /// <summary>The enemy's cards activate, and after them the stage's.</summary>
    public Attempt Activate(params Answer[] answers)
    {
        Show(Fight.Enemy);
        return Press("ACTIVATE", answers);
    }

    public Attempt DrawStageCard(params Answer[] answers)
    {
        Show(Fight.Enemy);
        return Press("DRAW CARD", answers);
    }

    /// <summary>The rest of a round in which nothing more is asked.</summary>
    public Attempt EndRound() => Activate().DrawStageCard();

    private Attempt Use(CardKind kind, string caption, Predicate<CardModel> isOffered, Answer[] answers) =>
        Use(Fight.Cards(kind).Find(isOffered) ?? throw Screen.Failure($"No {kind} offers {caption}."), caption, answers);

    /// <summary>Opens the card where it lies, through the list of its area if it shares its place, and presses its button.</summary>
    public Attempt Use(CardModel card, string caption, params Answer[] answers)
    {
        Show(card.GetAssignedCharacter() as FighterModel ?? (CharacterModel)Fight.Enemy);
        Screen.Note($"open {card.GetDisplayName()}");
        for (var taps = 0; Screen.Host.Scene.Root.InChildren<CardPopup>() == null; taps++)
        {
            if (taps > 1 || !Prompt.Screen(Screen).Give(card))
                throw Screen.Failure($"{card.GetDisplayName()} cannot be opened.");
        }
        return Press(caption, answers);
    }

    /// <summary>A tap on a figure shows its side's panels.</summary>
    private void Show(CharacterModel figure)
    {
        if (Fight.Game.IsFighterDisplayed() != figure is FighterModel)
            Screen.TapToken(figure).Advance(0.5f);
    }
}
