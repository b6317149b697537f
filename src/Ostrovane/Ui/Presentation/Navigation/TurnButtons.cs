/*
 * Builds the button panels for the fighter's, the enemy's and the stage's turn. Each factory makes
 * its buttons, puts them into a SceneObject as children and hands the same instances to the
 * navigation component on that object. The component decides later which of them show, so a new
 * button has to be added in both places. Button, Container, Slot and Large keep the looks alike.
 */
using Ostrovane.Art;

namespace Ostrovane.Ui;

/// <summary>The buttons that drive the turns.</summary>
internal static class TurnButtons
{
    private const float Height = 58;
    private const float Padding = 5;

    public static SceneObject CreateFighter()
    {
        // These are assigned inside the Children list below and read in Components. That works
        // because an object initializer runs in written order, so Children has to stay before
        // Components.
        TapeButton start, next, move, moveInactive, play, action, complete, react, draw, enemy, stage, edit;
        // The slots are handed over as well as their buttons, so that the component can reach the
        // outline and the button together.
        SceneObject moveSlot, playSlot, actionSlot, completeSlot;
        return new SceneObject
        {
            Children =
            [
                start = Button("START TURN", "Play"),
                next = Button("NEXT FIGHTER", "AccountArrowRight"),
                moveSlot = Slot(moveInactive = Container("MOVE", "RunFast"), move = Button("MOVE", "RunFast")),
                playSlot = Slot(Container("PLAY CARD", "CardsPlaying"), play = Button("PLAY CARD", "CardsPlaying")),
                actionSlot = Slot(Container("ACTION", "LightningBolt"), action = Button("ACTION", "LightningBolt")),
                completeSlot = Slot(Container("COMPLETE", "CheckBold"), complete = Button("COMPLETE", "CheckBold", ButtonKind.Other)),
                react = Button("REACT", "Alert", ButtonKind.Danger),
                draw = Button("DRAW CARD", "CardPlus"),
                enemy = Button("ENEMY TURN", "SwordCross", ButtonKind.Danger),
                stage = Button("STAGE TURN", "HexagonMultiple", ButtonKind.Danger),
                edit = Button("EDIT DECK", "Pencil", ButtonKind.Other),
            ],
            Components =
            [
                new FighterActionsNav
                {
                    _startTurnButton = start, _nextFighterButton = next, _moveActButton = move, _moveInactiveText = moveInactive,
                    _playCardActButton = play, _actionActButton = action, _completeButton = complete,
                    _moveActContainer = moveSlot, _playCardActContainer = playSlot, _actionActContainer = actionSlot,
                    _completeContainer = completeSlot,
                    _reactButton = react, _drawCardButton = draw, _enemyTurnButton = enemy, _stageTurnButton = stage,
                    _editDeckButton = edit,
                },
            ],
        };
    }

    public static SceneObject CreateEnemy()
    {
        // Kept in a local because the child and the component's field must be the same button.
        var activate = Large("ACTIVATE", "SwordCross", ButtonKind.Danger);
        return new SceneObject { Children = [activate], Components = [new EnemyActionsNav { _activateButton = activate }] };
    }

    public static SceneObject CreateStage()
    {
        // StageActionsNav shows at most one of the first three at a time, as they need different
        // turns or phases. The edit button depends on the edit mode instead and can stand beside
        // them.
        TapeButton fighter = Large("FIGHTER TURN", "Account"), activate = Large("ACTIVATE", "SwordCross", ButtonKind.Danger),
            draw = Large("DRAW CARD", "CardPlus"), edit = Large("EDIT DECK", "Pencil", ButtonKind.Other);
        return new SceneObject
        {
            Children = [fighter, activate, draw, edit],
            Components =
            [
                new StageActionsNav
                {
                    _fighterTurnButton = fighter, _activateButton = activate, _drawCardButton = draw, _editDeckButton = edit,
                },
            ],
        };
    }

    /// <summary>
    /// Has the same size, padding and caption size as Container, so that a button covers its
    /// outline exactly. Change them together.
    /// </summary>
    private static TapeButton Button(string caption, string icon, ButtonKind kind = ButtonKind.Main) =>
        new(caption, icon) { Kind = kind, Size = (158, Height), Padding = Padding, CaptionSize = 26, Components = [new ButtonSound()] };

    /// <summary>The dashed outline that stays while its button is hidden.</summary>
    private static TapeButton Container(string caption, string icon) =>
        new(caption, icon) { IsEnabled = false, Size = (158, Height), Padding = Padding, CaptionSize = 26 };

    /// <summary>
    /// The button comes second and so lies over its outline. The slot has a fixed size of its own
    /// and does not depend on which of the two is active.
    /// </summary>
    private static SceneObject Slot(TapeButton container, TapeButton button) =>
        new() { Size = (158, Height), Children = [container, button] };

    /// <summary>
    /// Takes its size from the parent instead of the fixed 158 by 58, which leaves room for a
    /// caption of 54 instead of 26.
    /// </summary>
    private static TapeButton Large(string caption, string icon, ButtonKind kind = ButtonKind.Main) =>
        new(caption, icon) { Kind = kind, Stretch = true, Padding = 4, CaptionSize = 54, Components = [new ButtonSound()] };
}
