/*
 * Shows the parts of a round as a column of labels and marks each as Past, Present or Future.
 * Create builds the sheet and labels; ShowTurnSummary stores the game and the tutorial flag and
 * must come before any Reset. Reset reads the state anew each time: SetTurns first gives all
 * labels a time by whose turn it is, then the fighter's or stage's phase refines that. TurnLabel
 * turns its time into a tick, a gold tape or plain lettering when it paints.
 */
using Ostrovane.Art;
using SkiaSharp;
using static Ostrovane.Ui.TurnLabel.Time;

namespace Ostrovane.Ui;

/// <summary>The track of a round: what is over, what runs now, what is still to come.</summary>
internal class TurnSummaryPopup : Component
{
    private const float Width = 250;
    private const float Height = 520;

    private GameManager _gameManager = null!;

    /// <summary>In the tutorial the track shows without the round, and only on steps that ask for it.</summary>
    private bool _showInTutorial;

    internal required Sheet _sheet;
    internal required TurnLabel _fighterTurn;
    internal required TurnLabel _threatPhase;
    internal required TurnLabel _actPhase;
    internal required TurnLabel _moveStep;
    internal required TurnLabel _cardStep;
    internal required TurnLabel _actionStep;
    internal required TurnLabel _reactPhase;
    internal required TurnLabel _fighterDrawPhase;
    internal required TurnLabel _enemyTurn;
    internal required TurnLabel _stageTurn;
    internal required TurnLabel _activationPhase;
    internal required TurnLabel _stageDrawPhase;

    public static SceneObject Create()
    {
        var sheet = new Sheet { Size = (Width, Height), TitleSize = 32, Spot = Inks.Blue };
        // Moved down by each call of Add below, so the labels stand in the order in which the
        // initializer assigns them. The last one starts at 59 + 3 * 39 + 8 * 36.5 = 468 and ends
        // at 500, inside the height of 520.
        var top = 59f;
        return new SceneObject
        {
            Size = (Width, Height),
            Children = [sheet],
            Components =
            [
                new TurnSummaryPopup
                {
                    _sheet = sheet,
                    _fighterTurn = Add("FIGHTER TURN", 0),
                    _threatPhase = Add("THREAT", 1),
                    _actPhase = Add("ACT", 1),
                    _moveStep = Add("MOVE", 2),
                    _cardStep = Add("CARD", 2),
                    _actionStep = Add("ACTION", 2),
                    _reactPhase = Add("REACT", 1),
                    _fighterDrawPhase = Add("DRAW", 1),
                    _enemyTurn = Add("ENEMY TURN", 0),
                    _stageTurn = Add("STAGE TURN", 0),
                    _activationPhase = Add("ACTIVATION", 1),
                    _stageDrawPhase = Add("DRAW", 1),
                },
            ],
        };

        TurnLabel Add(string text, int level)
        {
            var label = sheet.Add(new TurnLabel(text, level).At(16, top, Width - 32, 32));
            top += level == 0 ? 39 : 36.5f;
            return label;
        }
    }

    /// <summary>
    /// Gives the popup itself back, so that a caller can create, fill and keep it in one
    /// expression.
    /// </summary>
    public TurnSummaryPopup ShowTurnSummary(GameManager gameManager, bool showInTutorial)
    {
        _gameManager = gameManager;
        _showInTutorial = showInTutorial;
        Reset();
        return this;
    }

    public void Reset()
    {
        // Outside the tutorial the track is always active, and the tutorial step is not even asked
        // for. When it is hidden, Reset stops here and the labels keep their old times until a
        // later Reset shows the track again.
        Object.Active = !_showInTutorial || _gameManager.GetTutorialManager().GetCurrentStep()._isShowTurnSummary;
        if (!Object.Active)
            return;

        _sheet.Title = _showInTutorial ? "" : $"ROUND: {_gameManager.GetRound()}";
        switch (_gameManager.GetTurn(true))
        {
            case GameManager.Turn.Fighter:
                // Everything starts as Future, and ShowFighterTurn then marks only what is over or
                // running.
                SetTurns(Future, Future, Future);
                ShowFighterTurn();
                break;
            case GameManager.Turn.Enemy:
                SetTurns(Past, Present, Future);
                break;
            case GameManager.Turn.Stage:
                SetTurns(Past, Past, Future);
                // Every phase but Activate counts as drawing. The tape goes to the phase and not
                // to the STAGE TURN heading, which stays Future.
                var isDrawing = _gameManager.GetStage().GetPhase() != StageModel.Phase.Activate;
                _activationPhase.When = isDrawing ? Past : Present;
                _stageDrawPhase.When = isDrawing ? Present : Future;
                break;
            default:
                SetTurns(Past, Past, Past);
                break;
        }
    }

    private void ShowFighterTurn()
    {
        // With no active fighter there is no phase to show, so the heading itself gets the tape
        // and its phases stay Future.
        if (_gameManager.GetActiveFighter() is not { } fighter)
        {
            _fighterTurn.When = Present;
            return;
        }

        // Indexed by the number of the phase, so the order must follow FighterModel.Phase. Numbers
        // 0 and 5 have no label; for them the method returns and leaves all labels as SetTurns put
        // them.
        TurnLabel?[] phases = [null, _threatPhase, _actPhase, _reactPhase, _fighterDrawPhase, null];
        var phase = (int)fighter.GetPhase();
        if (phases[phase] is not { } present)
            return;
        // The range stops before the current phase: at index 3 the threat and act labels become
        // Past, and react becomes Present below.
        foreach (var past in phases[..phase])
            if (past != null)
                past.When = Past;
        present.When = Present;

        // Relies on the enum's order: every phase after Act has all three steps behind it.
        var isOver = fighter.GetPhase() > FighterModel.Phase.Act;
        var isActing = fighter.GetPhase() == FighterModel.Phase.Act;
        // During Act a step is ticked off as soon as the fighter can no longer do it. If no move
        // is left but a card can be played, MOVE is Past and CARD still Future. Steps are never
        // Present, as the player may take them in any order.
        _moveStep.When = isOver || isActing && !fighter.CanMove() ? Past : Future;
        _cardStep.When = isOver || isActing && !fighter.CanPlayCard() ? Past : Future;
        _actionStep.When = isOver || isActing && !fighter.CanPerformAction() ? Past : Future;
    }

    /// <summary>
    /// Writes every label of the track, so no mark from an earlier Reset survives.
    /// </summary>
    private void SetTurns(TurnLabel.Time fighter, TurnLabel.Time enemy, TurnLabel.Time stage)
    {
        _fighterTurn.When = _threatPhase.When = _actPhase.When = _reactPhase.When = _fighterDrawPhase.When = fighter;
        _moveStep.When = _cardStep.When = _actionStep.When = fighter;
        _enemyTurn.When = enemy;
        _stageTurn.When = _activationPhase.When = _stageDrawPhase.When = stage;
    }
}

/// <summary>One part of a round: ticked off, on a gold tape, or plain.</summary>
internal sealed class TurnLabel(string text, int level) : Label(text)
{
    public enum Time { Past, Present, Future }

    public Time When { get; set => Restyle(ref field, value); } = Time.Future;

    public override void Paint(SKCanvas canvas)
    {
        // Painted first, so that the lettering lies on top of the tape.
        if (When == Time.Present)
            canvas.Tape(new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2), Inks.Gold);
        // Zero is the middle of the label, so the text starts from the left edge. With a width of
        // 218, level 2 starts at -109 + 10 + 48 = -51; when Past, the tick sits at -43 and the
        // text moves on to -27.
        var x = -Width / 2 + 10 + level * 24;
        if (When == Time.Past)
        {
            canvas.Icon("CheckBold", x + 8, 0, 19, Inks.Ash);
            x += 24;
        }
        var lettering = Lettering.Title(level switch { 0 => 25, 1 => 21, _ => 18 });
        canvas.Text(Text, x, 0, lettering, When switch { Time.Past => Inks.Ash, Time.Present => Inks.Ink, _ => Inks.Bone });
    }
}
