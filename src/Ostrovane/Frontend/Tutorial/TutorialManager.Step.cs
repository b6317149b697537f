using Ostrovane.Ui;

namespace Ostrovane.Frontend;

partial class TutorialManager
{
    public enum Vertical { Center, Top, Bottom }

    /// <summary>What a step can wait for.</summary>
    public enum Action
    {
        Next, StartTurn, StartMove, CompleteMove, Defend, Sprint, DrawFighterCard, DrawStageCard, PlayCard, ActionCard, Exhaust, Feint,
        Interact, Activate, Discard, CardRevealed, CompleteFighterTurn, DiceRoll, DefenseTokens, PowerTokens, TargetToken, CustomAction,
        SkipCustomAction,
    }

    /// <summary>What a text may talk about, besides the things that its step asks to press.</summary>
    [Flags]
    public enum Subject
    {
        Stats = 1, CardsInPlay = 2, Threat = 4, Hand = 8, EnemyCards = 16, Fighter = 32, Boss = 64, Minions = 128, Objectives = 256,
    }

    /// <summary>What the panel shows by itself when a step begins.</summary>
    public enum Cue
    {
        None,

        // The introduction, in front of a picture of the stage.
        EnterFighter, EnterBoss, ExitBoss,

        // At the table.
        LandStage, OpenFighterCard, OpenTactic, OpenThreat, OpenBossCard, OfferBossActions, ShowEnemy, OpenObjective, CloseCards, Finish,

        // Legends under the box.
        FighterDice, DamageTypes, EnemyDice,
    }

    /// <summary>One step of the script: what completes it, and what the panel says until then.</summary>
    public readonly record struct Step(Action _action)
    {
        public Vertical _vertical { get; init; }
        public MainLayout.LayoutAlignment _horizontal { get; init; }
        public string? _title { get; init; }
        public string? _description { get; init; }

        /// <summary>The card on which the action must be done.</summary>
        public Type? _cardType { get; init; }
        public int _cardRef { get; init; }

        /// <summary>The board space of a move or a target.</summary>
        public string? _target { get; init; }

        /// <summary>The number of tokens to choose.</summary>
        public int _result { get; init; }

        /// <summary>The faces that the dice must show.</summary>
        public DiceImage.DiceFace[]? _results { get; init; }
        public bool _isShowTurnSummary { get; init; }

        /// <summary>What the panel must leave in sight.</summary>
        public Subject _subjects { get; init; }
        public Cue _cue { get; init; }

        /// <summary>The table is not to be seen yet.</summary>
        public bool IsIntroduction => _cue is Cue.EnterFighter or Cue.EnterBoss or Cue.ExitBoss;

        /// <summary>A narrow screen has room above the defense dialog.</summary>
        public Step FitTo(Vector screen) => _action != Action.DefenseTokens || screen.X / screen.Y >= 1.6f ? this : this with
        {
            _horizontal = MainLayout.LayoutAlignment.Center,
            _vertical = _vertical == Vertical.Center ? Vertical.Top : _vertical,
        };
    }
}
