using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

partial class DefenseTokenPopup
{
    private const float DamagePitch = 112;
    private const float TokenPitch = 178;

    internal required Sheet _sheet;
    internal required Image _tokenImage;
    internal required Hint _heading;
    internal required Label _instructions;
    internal required SceneObject _damageRow;

    /// <summary>By kind of damage: what is left of it.</summary>
    internal required DamageCount[] _damages;

    /// <summary>By kind of token.</summary>
    internal required TokenPile[] _tokens;
    internal required TapeButton _resetButton;
    internal required TapeButton _maximumButton;
    internal required TapeButton _doneButton;

    public static SceneObject Create()
    {
        Sheet sheet;
        Image token;
        SceneObject damageRow;
        Hint heading;
        Label instructions;
        TapeButton reset, maximum, done;
        DamageCount[] damages = [.. Enum.GetValues<Attack.Type>().Select(kind => new DamageCount(kind))];
        TokenPile[] tokens = [.. Kinds.Select(CreatePile)];

        return new SceneObject
        {
            Name = nameof(DefenseTokenPopup),
            Size = (690, 470),
            Position = (0, -14),
            Children =
            [
                new BoardShade(),
                sheet = new Sheet { Size = (690, 470), TitleSize = 42 },
                token = new Image { Size = (144, 144), Position = (-249, 127) },
                heading = new Hint { FontSize = 17, Color = Inks.Ash, Align = SKTextAlign.Left, Size = (400, 20), Position = (51, 179) },
                instructions = new Label
                {
                    FontSize = 28, Weight = 800, FontWidth = 80, Color = Inks.Bone, Wrap = true, Align = SKTextAlign.Left,
                    Size = (460, 90), Position = (81, 121),
                },
                damageRow = new SceneObject { Position = (-113, 119), Children = damages },
                new Image { Color = Inks.Line, Size = (630, 3), Position = (0, 55) },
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
                    _sheet = sheet, _tokenImage = token, _heading = heading, _instructions = instructions,
                    _damageRow = damageRow, _damages = damages, _tokens = tokens, _resetButton = reset, _maximumButton = maximum, _doneButton = done,
                },
            ],
        };
    }

    private static TokenPile CreatePile(Defense.Type kind) =>
        new((canvas, isEmpty) => DefenseTokens.Paint(canvas, kind, 0, 0, 106, isEmpty))
        {
            Radius = 72,
            CountRadius = 20,
            CountPlace = (44, 42),
            Position = (((int)kind - 1) * TokenPitch, -23),
            Caption = kind.ToString().ToUpperInvariant(),
            Components = [new Clickable { _sound = SoundManager.UIAudio.ClickShort }],
        };

    private static TapeButton CreateButton(string caption, string icon, ButtonKind kind, float x) =>
        new(caption, icon) { Kind = kind, Size = (190, 52), CaptionSize = 27, Position = (x, -179), Components = [new ButtonSound()] };

    private void Init()
    {
        var name = (_character is EnemyModel ? _character.GetMainCard().GetDisplayName() : _character.GetDisplayName()).ToUpperInvariant();
        _sheet.Title = name;
        _sheet.Spot = Cast.Find(name).Spot;
        _tokenImage.Sprite = _character.GetToken()?.GetSprite();
        _tokenImage.Active = _tokenImage.Sprite != null;
        _heading.Text = _isAdding ? "STILL TO GAIN" : "STILL TO BLOCK";

        foreach (var kind in Kinds)
            _tokens[(int)kind].Get<Clickable>()!.SetOnClick(() => DoClick(kind));
        _resetButton.OnClick = ResetTokens;
        _maximumButton.OnClick = MaximizeTokens;
        _doneButton.OnClick = ClosePopup;
    }

    /// <summary>Shows what is chosen and what is left.</summary>
    private void Reset()
    {
        foreach (var kind in Kinds)
        {
            var chosen = _counts[(int)kind];
            _tokens[(int)kind].Count = _character.GetDefense(kind) + (_isAdding ? chosen : -chosen);
            _tokens[(int)kind].IsOffered = CanChoose(kind);
        }

        ShowDamage();
        _instructions.Text = _attack == null ? GetInstruction() : _isAdding ? "All added" : "All blocked";
        _instructions.Active = !_heading.Active;
        _resetButton.Active = _attack != null && Count > 0;
        _maximumButton.Active = _attack != null && Count < _limit && Kinds.Any(CanChoose)
            && (_isAdding ? _attack.GetDamage() == _limit : Count < _character.GetDefense());
        _doneButton.Active = !_isRequired || Count == _limit || !Kinds.Any(CanChoose);
    }

    private void ShowDamage()
    {
        var shown = 0;
        foreach (var damage in _damages)
        {
            damage.Amount = GetDamageLeft(damage.Kind);
            damage.Active = damage.Amount > 0;
            if (damage.Active)
                damage.Position = (DamagePitch * shown++, 0);
        }
        _damageRow.Scale = Vector.Uniform(shown == _damages.Length ? 0.85f : 1);
        _heading.Active = shown > 0;
    }

    private int GetDamageLeft(Attack.Type kind) => (_attack?.GetDamage(kind) ?? 0) - kind switch
    {
        Attack.Type.General => _countGeneral,
        Attack.Type.Direct => 0,
        _ => _counts[(int)kind],
    };

    private string GetInstruction()
    {
        var left = _limit - Count;
        return $"Choose {(_isRequired ? "" : "up to ")}{left} defense token{(left >= 2 ? "s" : "")} to {(_isAdding ? "add" : "remove")}.";
    }
}
