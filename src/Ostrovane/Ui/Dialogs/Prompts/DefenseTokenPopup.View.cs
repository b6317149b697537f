/*
 * Builds the popup in which defense tokens are chosen, and keeps its display in step with the
 * choice. Create makes the controls, Init writes what depends on the character and wires the
 * clicks, and Reset redraws what depends on the choice so far. All of it reads shared state of the
 * class: _counts by kind, _countGeneral, _limit, _attack and _isAdding, which tells gaining tokens
 * from discarding them. The Get methods work out from these how much damage is left and what
 * tokens can still stop, and ShowDamage turns that into two rows.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

partial class DefenseTokenPopup
{
    private const float RowLeft = -149;
    private const float RowWidth = 470;
    private const float TokenPitch = 178;

    internal required Sheet _sheet;
    internal required Image _tokenImage;

    /// <summary>The column may show somebody else than the one who has to block.</summary>
    internal required Label _healthText;
    internal required Label _instructions;

    /// <summary>Stands in place of the line while there is something to block, or a cause to tell.</summary>
    internal required Label _purposeText;
    internal required Image _line;

    /// <summary>What tokens can still be chosen for, and beside it the damage that none of them stops.</summary>
    internal required DamageRow _open;
    internal required DamageRow _unstopped;

    /// <summary>By kind of token.</summary>
    internal required TokenPile[] _tokens;
    internal required TapeButton _resetButton;
    internal required TapeButton _maximumButton;
    internal required TapeButton _doneButton;

    public static SceneObject Create()
    {
        Sheet sheet;
        Image token, line;
        DamageRow open, unstopped;
        Label health, instructions, purpose;
        TapeButton reset, maximum, done;
        // The piles are later looked up as _tokens[(int)kind], so Defense.Kinds has to list the
        // kinds by number, starting at 0.
        TokenPile[] tokens = [.. Defense.Kinds.Select(CreatePile)];

        return new SceneObject
        {
            Name = nameof(DefenseTokenPopup),
            Size = (690, 470),
            Position = (0, -14),
            Children =
            [
                new BoardShade(),
                sheet = new Sheet { Size = (690, 470), TitleSize = 42 },
                token = new Image
                {
                    Size = (144, 144),
                    Position = (-249, 127),
                    Children =
                    [
                        new Image("Sprites/Board/Health")
                        {
                            Size = (68, 68),
                            Position = (-44, -40),
                            Children = [health = new Label { Stretch = true, FontSize = 28, Weight = 900, FontWidth = 75 }],
                        },
                    ],
                },
                instructions = new Label
                {
                    FontSize = 28, Weight = 800, FontWidth = 80, Color = Inks.Bone, Wrap = true, Align = SKTextAlign.Left,
                    Size = (460, 90), Position = (81, 121),
                },
                open = new DamageRow(Inks.Ash),
                unstopped = new DamageRow(Inks.Danger.Paler(0.3f)),
                purpose = new Label
                {
                    FontSize = 20, Weight = 800, FontWidth = 80, Color = Inks.Bone, Size = (380, 24), Position = (0, 66),
                },
                line = new Image { Color = Inks.Line, Size = (630, 3), Position = (0, 55) },
                .. tokens,
                reset = CreateButton("RESET", "Restore", ButtonKind.Other, -210),
                maximum = CreateButton("MAXIMUM", "ShieldPlus", ButtonKind.Other, 0),
                done = CreateButton("DONE", "CheckBold", ButtonKind.Main, 210),
            ],
            Components =
            [
                new Canvas(),
                new MainLayout { _layoutAlignment = MainLayout.LayoutAlignment.Board },
                new DefenseTokenPopup
                {
                    _sheet = sheet, _tokenImage = token, _healthText = health, _instructions = instructions,
                    _open = open, _unstopped = unstopped, _purposeText = purpose, _line = line, _tokens = tokens,
                    _resetButton = reset, _maximumButton = maximum, _doneButton = done,
                },
            ],
        };
    }

    /// <summary>
    /// Kind 1 stands in the middle: kinds 0, 1 and 2 come to x = -178, 0 and 178.
    /// </summary>
    private static TokenPile CreatePile(Defense.Type kind) =>
        new((canvas, isGrey) => DefenseTokens.Paint(canvas, kind, 0, 0, 106, isGrey))
        {
            Radius = 72,
            CountRadius = 20,
            CountPlace = (44, 42),
            Position = (((int)kind - 1) * TokenPitch, -34),
            Caption = kind.ToString().ToUpperInvariant(),
            Components = [new Clickable { _sound = SoundManager.UIAudio.ClickShort }],
        };

    private static DialogButton CreateButton(string caption, string icon, ButtonKind kind, float x) =>
        new(caption, icon, 27, kind) { Size = (190, 52), Position = (x, -179) };

    private void Init()
    {
        // An enemy goes by the name on its main card, any other character by its own.
        var name = (_character is EnemyModel ? _character.GetMainCard().GetDisplayName() : _character.GetDisplayName()).ToUpperInvariant();
        _sheet.Title = name;
        // A character without a main card gets a grey sheet.
        _sheet.Spot = _character.GetMainCard() is { } card ? CardInks.Of(card).Spot : Inks.Grey;
        _tokenImage.Sprite = _character.GetToken()?.GetSprite();
        _tokenImage.Active = _tokenImage.Sprite != null;
        _healthText.Text = $"{_character.GetHealth()}";

        // The loop variable is a new one in each round, so every pile's handler keeps its own
        // kind.
        foreach (var kind in Defense.Kinds)
            _tokens[(int)kind].Get<Clickable>()!.SetOnClick(() => DoClick(kind));
        _resetButton.OnClick = ResetTokens;
        _maximumButton.OnClick = MaximizeTokens;
        _doneButton.OnClick = ClosePopup;
    }

    /// <summary>Shows what is chosen and what is left.</summary>
    private void Reset()
    {
        foreach (var kind in Defense.Kinds)
        {
            var chosen = _counts[(int)kind];
            // Shows the stock as it will be after the choice: with 3 tokens held and 1 chosen, the
            // pile reads 4 when adding and 2 when discarding.
            _tokens[(int)kind].Count = _character.GetDefense(kind) + (_isAdding ? chosen : -chosen);
            _tokens[(int)kind].IsOffered = CanChoose(kind);
        }

        // Has to come before the lines below, which ask whether the two damage rows are active.
        ShowDamage();
        _instructions.Text = _attack == null ? GetInstruction() : _isAdding ? "All added" : "All blocked";
        // Text and rows use the same place, so the text shows only when neither row has an amount.
        // With an attack that means nothing is left, hence "All added" or "All blocked".
        _instructions.Active = !_open.Active && !_unstopped.Active;
        // The call to discard goes before the cause; the cause, which may be empty, shows in all
        // other cases. The rule below then fills the place of an empty text.
        _purposeText.Text = !_isAdding && _open.Active ? "Discard defense tokens to block:" : _cause;
        _purposeText.Active = _purposeText.Text.Length > 0;
        _line.Active = !_purposeText.Active;
        _resetButton.Active = _attack != null && Count > 0;
        // Offered only against an attack, with room under the limit and a kind that can be chosen.
        // When adding, the limit must also equal the attack's whole damage; when discarding, some
        // token must still be unchosen.
        _maximumButton.Active = _attack != null && Count < _limit && Defense.Kinds.Any(CanChoose)
            && (_isAdding ? _attack.GetDamage() == _limit : Count < _character.GetDefense());
        // A choice that is not required can end at any time. A required one ends at the limit, or
        // earlier when no kind can be chosen any more.
        _doneButton.Active = !_isRequired || Count == _limit || !Defense.Kinds.Any(CanChoose);

        // Gold is the sensible step. It is not DONE while a token could still be gained or stop damage.
        var isNoneWanted = IsNoneWantedByTutorial();
        // When the tutorial wants no block, the sensible step is RESET until nothing is chosen,
        // and only then DONE. Otherwise a token that can still be chosen keeps DONE plain, except
        // when discarding without an attack.
        var isMoreWanted = isNoneWanted ? Count > 0 : (_isAdding || _attack != null) && Defense.Kinds.Any(CanChoose);
        _resetButton.Kind = isNoneWanted ? ButtonKind.Main : ButtonKind.Other;
        // When discarding, gold depends on IsMaximumMore: either some token still meets damage of
        // its own kind, or all tokens left together do not exceed the General damage left, so that
        // none has to be picked over another.
        _maximumButton.Kind = !isNoneWanted && (_isAdding || IsMaximumMore()) ? ButtonKind.Main : ButtonKind.Other;
        _doneButton.Kind = isMoreWanted ? ButtonKind.Other : ButtonKind.Main;
    }

    /// <summary>The tutorial lets the player go on only without a block.</summary>
    private bool IsNoneWantedByTutorial()
    {
        var tutorial = _gameManager.GetTutorialManager();
        // The pattern also fails when there is no current step, so the tutorial then wants nothing
        // here.
        return tutorial.IsTutorialInProgress() && tutorial.GetCurrentStep() is { _action: TutorialManager.Action.DefenseTokens, _result: 0 };
    }

    private void ShowDamage()
    {
        if (_isAdding)
        {
            var left = _limit - Count;
            _open.Show(left > 0 ? $"ADD UP TO {left} TOKEN{(left == 1 ? "" : "S")} FROM THESE:" : "LEFT OVER", GetDamageLeft);
            // Amounts of zero are dropped by the row, which hides it and makes its width 0.
            _unstopped.Show("", _ => 0);
        }
        else
        {
            // A token counts once. With 3 tokens of a kind and 1 damage of that kind, 1 goes there
            // and 2 are over for General damage; if 3 General is left, this row shows 2 of it and
            // the next row 1.
            _open.Show("STILL TO BLOCK", GetBlockable);
            // Cannot be negative, because GetBlockable is capped at the damage left.
            _unstopped.Show("GETS THROUGH", kind => GetDamageLeft(kind) - GetBlockable(kind));
        }

        // Show has set both zooms back to 1, and both shrink together until the rows fit. Rows of
        // 3 and 2 amounts take 350 + 238 = 588 at first and fit at about 0.78. The loop ends
        // because a row shrinks no further than its heading of 180, and two of these make 360,
        // less than 470.
        while (_open.Width + _unstopped.Width > RowWidth)
            _open.Zoom = _unstopped.Zoom -= 0.02f;
        _open.Position = (RowLeft, 134);
        // Follows directly on the first row, or starts at the left edge when that one is hidden
        // and has no width.
        _unstopped.Position = (RowLeft + _open.Width, 134);
    }

    /// <summary>Tokens stop damage of their own kind first, and General damage with what is over.</summary>
    private int GetBlockable(Attack.Type kind) => Math.Min(GetDamageLeft(kind), kind switch
    {
        Attack.Type.General => Defense.Kinds.Sum(token => GetTokensLeft(token) - GetBlockable((Attack.Type)token)),
        Attack.Type.Direct => 0,
        _ => GetTokensLeft((Defense.Type)kind),
    });

    /// <summary>
    /// Takes the chosen tokens off the stock, which fits discarding only; the uses here are reached
    /// only when not adding.
    /// </summary>
    private int GetTokensLeft(Defense.Type kind) => _character.GetDefense(kind) - _counts[(int)kind];

    /// <summary>MAXIMUM does not choose among tokens that could each stop General damage.</summary>
    private bool IsMaximumMore() => _attack != null
        && (Defense.Kinds.Any(kind => GetBlockable((Attack.Type)kind) > 0)
            || Defense.Kinds.Sum(GetTokensLeft) <= GetDamageLeft(Attack.Type.General));

    /// <summary>
    /// Without an attack the damage is 0. Chosen tokens count against their own kind, those spent
    /// on General damage through _countGeneral, and nothing lowers Direct damage. The other kinds
    /// must share their numbers with Defense.Type, as they index _counts. The floor of 0 covers
    /// more tokens than damage.
    /// </summary>
    private int GetDamageLeft(Attack.Type kind) => Math.Max(0, (_attack?.GetDamage(kind) ?? 0) - kind switch
    {
        Attack.Type.General => _countGeneral,
        Attack.Type.Direct => 0,
        _ => _counts[(int)kind],
    });

    /// <summary>
    /// Reset asks for this only when there is no attack. With one token left, not required and
    /// discarding, it reads "Choose up to 1 defense token to remove."
    /// </summary>
    private string GetInstruction()
    {
        var left = _limit - Count;
        return left == 0 ? "All chosen"
            : $"Choose {(_isRequired ? "" : "up to ")}{left} defense token{(left >= 2 ? "s" : "")} to {(_isAdding ? "add" : "remove")}.";
    }
}
