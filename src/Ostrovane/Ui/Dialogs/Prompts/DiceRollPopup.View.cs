/*
 * Builds the scene of the dice dialog, places the dice and shows the outcome, while RollDice and
 * DoRolls drive the rolling. RollDice calls Init once and then AddDice, which runs again for each
 * batch of criticals. The dice share the list _dice, whose count sets the tilt of a new die and
 * the size of the sheet, so a layout must follow whenever dice are added. ShowResults comes last,
 * after CountResults has filled in the totals that it reads.
 */
namespace Ostrovane.Ui;

partial class DiceRollPopup
{
    private const float Gap = 20;
    private const float Padding = 38;
    private const int RowLimit = 5;
    private const float SmallestWidth = 400;

    /// <summary>The room that the sum under the dice takes.</summary>
    private const float Foot = 140;

    internal required BoardShade _shader;
    internal required SceneObject _window;
    internal required Sheet _backgroundImage;
    internal required SceneObject _diceArea;
    internal required RollSum _sum;
    internal required DarkTape _hint;

    public static SceneObject Create()
    {
        // Initializers run in the order written: Children fills these locals before the popup
        // under Components reads them.
        BoardShade shade;
        SceneObject window, dice;
        Sheet sheet;
        RollSum sum;
        DarkTape hint;

        return new SceneObject
        {
            Name = nameof(DiceRollPopup),
            Size = (690, 180),
            Position = (0, 10),
            Children =
            [
                shade = new BoardShade { Components = [new Clickable { _sound = SoundManager.UIAudio.ClickShort }] },
                window = new SceneObject
                {
                    Children =
                    [
                        sheet = new Sheet { TitleSize = 38, Components = [new Clickable { _sound = SoundManager.UIAudio.ClickShort }] },
                        dice = new SceneObject { Position = (3, -12) },
                        sum = new RollSum { Active = false },
                        hint = Hint.CreateTapToContinue(),
                    ],
                },
            ],
            Components =
            [
                new Canvas(),
                new MainLayout { _layoutAlignment = MainLayout.LayoutAlignment.Board },
                new DiceRollPopup
                {
                    _shader = shade,
                    _window = window,
                    _backgroundImage = sheet,
                    _diceArea = dice,
                    _sum = sum,
                    _hint = hint,
                },
            ],
        };
    }

    private void Init()
    {
        _backgroundImage.Title = _title;
        if (_gameManager.GetCardBeingResolved() is { } card)
            _backgroundImage.Spot = CardInks.Of(card).Spot;
        // Read back from the sheet, so this has to follow the choice above; with no card being
        // resolved, the sheet's own Spot is used.
        _shader.Rays = _backgroundImage.Spot;
        _shader.Get<Clickable>()!.SetOnClick(DoClick);
        _backgroundImage.Get<Clickable>()!.SetOnClick(DoClick);
        _hint.OnClick = DoClick;
    }

    private void AddDice(int count)
    {
        for (var i = 0; i < count; i++)
            AddDie(_isFighterDice ? DiceImage.CreateFighterDie() : DiceImage.CreateEnemyDie());
        UpdateLayout();
    }

    /// <summary>
    /// Leaves the die unplaced, so the caller must run UpdateLayout. The tilt comes from the count
    /// before the die joins: 5, 1, -3, 4 and so on, from -5 to 5, repeating after 11 dice.
    /// </summary>
    private DiceImage AddDie(SceneObject die)
    {
        // No two neighbours lie alike.
        die.Rotation = 5 - _dice.Count * 37 % 11;
        _diceArea.Add(die);
        _dice.Add(die.Get<DiceImage>()!);
        return _dice[^1];
    }

    /// <summary>Full rows in the middle; the last one begins where they begin.</summary>
    private void UpdateLayout()
    {
        const float pitch = DiceImage.Width + Gap;
        // Rounds up: 7 dice give (7 + 4) / 5 = 2 rows, and index 6 lands in the lower one, one
        // pitch left of the middle.
        var rows = (_dice.Count + RowLimit - 1) / RowLimit;
        var columns = rows > 1 ? RowLimit : _dice.Count;
        for (var i = 0; i < _dice.Count; i++)
            _dice[i].Object.Position = (pitch * (i % columns - (columns - 1) / 2f), pitch * ((rows - 1) / 2f - i / columns));

        // A pitch includes the gap after a die, so the last gap is taken off before the padding is
        // added.
        Vector size = (Math.Max(SmallestWidth, pitch * columns - Gap + 2 * Padding), pitch * rows - Gap + 2 * Padding);
        _backgroundImage.Size = size;
        _sum.Position = (0, -size.Y / 2 - 52);
        _hint.Position = (0, -size.Y / 2 - 116);
        FitWindow(size.Y);
    }

    /// <summary>Very many dice shrink and move up, so that the sum stays on the screen.</summary>
    private void FitWindow(float height)
    {
        const float title = 40, margin = 10;
        var screen = Scene.DesignSize.Y - 2 * margin;
        var scale = Math.Min(1, screen / (title + height + Foot));
        _window.Scale = Vector.Uniform(scale);
        // Rises only by as much as the scaled foot would pass the lower margin; the dialog's own
        // offset already gives some of that room.
        _window.Position = (0, Math.Max(0, (height / 2 + Foot) * scale - screen / 2 - Object.Position.Y));
    }

    private void ShowResults()
    {
        if (_isFighterDice)
            _sum.ShowFighterRoll(_fighterSuccesses, _fighterGuards);
        else
            _sum.ShowEnemyRoll(_enemyAttack);
        _sum.Active = true;
        // A pause clears _isAutoClose, so a roll that ends because of it does show the hint.
        _hint.Active = !_isAutoClose;
    }
}
