using Ostrovane.Art;

namespace Ostrovane.Ui;

partial class CardPopup
{
    /// <summary>The card stands below the column's numbers: they are wanted most while it asks for a target.</summary>
    private const float LargestScale = 0.85f;
    private const float Drop = 73;

    private const float ShadeStrength = 0.55f;

    /// <summary>Cards are drawn in the middle of a turn, and the player reads them with an eye on the board.</summary>
    private const float DrawnShadeStrength = 0.25f;

    internal required Shade _shader;

    /// <summary>The layer of all buttons, in front of the card.</summary>
    internal required SceneObject _allButtonPanel;
    internal required CardButtonsPanel _buttonPanel;
    internal required IconButton _flipButton;
    internal required IconButton _toggleRulesButton;

    /// <summary>Stands where the actions would, while a drawn card waits for a tap.</summary>
    internal required DarkTape _hint;

    // From the card's corners and its side, outward and up.
    internal Vector _flipButtonOffset = (20, -28);
    internal Vector _toggleButtonOffset = (-8, 26);
    internal Vector _buttonPanelOffset = (141, 0);

    public static SceneObject Create()
    {
        Shade shade;
        SceneObject buttons;
        IconButton flip, rules;
        DarkTape hint;
        var panel = new CardButtonsPanel { _buttonPrefab = CardButton.CreateLarge, _isAlignVerticalWithEffect = true };

        return new SceneObject
        {
            Name = nameof(CardPopup),
            Size = (CardFace.Width, CardFace.Height),
            Position = (0, -Drop),
            Children =
            [
                shade = new Shade(ShadeStrength)
                {
                    Size = Shade.Everything,
                    Components = [new ImageFade(), new Clickable { _isClosing = true }],
                },
                buttons = new SceneObject
                {
                    Children =
                    [
                        new SceneObject { Active = false, Components = [panel] },
                        flip = CreateCornerButton("Cached"),
                        rules = CreateCornerButton("CardBulleted"),
                        hint = Hint.CreateTapToContinue(),
                    ],
                },
            ],
            Components =
            [
                new Canvas(),
                new MainLayout { _layoutAlignment = MainLayout.LayoutAlignment.Navigation, _shader = shade },
                new CardPopup
                {
                    _shader = shade,
                    _allButtonPanel = buttons,
                    _buttonPanel = panel,
                    _flipButton = flip,
                    _toggleRulesButton = rules,
                    _hint = hint,
                },
            ],
        };
    }

    private static IconButton CreateCornerButton(string icon) => new(icon)
    {
        IsRound = true,
        Ink = Inks.Gold,
        Size = (58, 58),
        Active = false,
        Components = [new Clickable { _sound = SoundManager.UIAudio.ClickShort }],
    };

    /// <summary>Puts the buttons around the card once it rests.</summary>
    private void ShowButtons()
    {
        if (_isClosing || _minimized)
            return;

        // On a small card full-sized buttons would hide its rules, and each other.
        var scale = _originalScale / LargestScale;
        SceneObject[] buttons = [_flipButton, _toggleRulesButton, _buttonPanel.Object, _hint];
        Array.ForEach(buttons, button => button.Scale = scale);
        var half = new Vector(_cardObject!.Width, _cardObject.Height) * _originalScale * 0.5f;
        _flipButton.LocalPosition = half + _flipButtonOffset * scale;
        _toggleRulesButton.LocalPosition = _toggleButtonOffset * scale - half;

        // The actions stand on the board's side.
        var side = Object.LocalPosition.X > 0 ? -1 : 1;
        _buttonPanel.Object.LocalPosition = (side * (half.X + _buttonPanelOffset.X * scale.X), _buttonPanelOffset.Y * scale.Y);
        _buttonPanel.Object.Active = true;
        _hint.LocalPosition = _buttonPanel.Object.LocalPosition;

        // The tutorial says so itself, in the same place.
        _hint.Active = _isTapAwaited && !Tutorial.IsTutorialInProgress();
        ShowFlippable();
        ShowToggleRules();
        LayOutActions();
    }

    private void HideButtons() => _flipButton.Active = _toggleRulesButton.Active = _buttonPanel.Object.Active = _hint.Active = false;

    private void ShowFlippable()
    {
        _flipButton.Active = _cardModel.GetCardType()
            is CardModel.CardType.Fighter or CardModel.CardType.StageRules or CardModel.CardType.Challenge;
        _flipButton.Get<Clickable>()!.SetOnClick(ClickFlippable);
    }

    private void ShowToggleRules()
    {
        _toggleRulesButton.Active = View.HasRuleIcons();
        _toggleRulesButton.Icon = View.IsShowRuleText() ? "CardBulleted" : "TextBoxOutline";
        _toggleRulesButton.Get<Clickable>()!.SetOnClick(ClickToggleRules);
    }

    /// <summary>The other side has its own rules.</summary>
    private void ClickFlippable()
    {
        _flipButton.Active = _toggleRulesButton.Active = false;
        View.FlipCard(immediate: false, ShowButtons);
    }

    private void ClickToggleRules()
    {
        View.SetShowRuleText(!View.IsShowRuleText());
        ShowToggleRules();
        LayOutActions();
    }

    private void LayOutActions()
    {
        _buttonPanel.LayoutButtons();
        var side = Object.LocalPosition.X > 0 ? 1 : -1;
        foreach (var button in _buttonPanel.GetButtons().Cast<CardButton>())
            button.Direction = View.GetEffectObject(button.Caption) == null ? 0 : side;
    }
}
