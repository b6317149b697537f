/*
 * Builds a tape button for each caption, wires it to one callback and places it beside the card.
 * InitButtons stores the game, card view and callback, replaces the old buttons and lays the new
 * ones out. Buttons that match an effect on the face can stand level with it; the rest form a
 * centred stack. Enabled and disabled buttons are kept in separate lists because the disabled ones
 * are rebuilt at each layout.
 */
namespace Ostrovane.Ui;

/// <summary>The action buttons beside a card: those that the card allows now, or those that a dialog asks for.</summary>
internal class CardButtonsPanel : Component
{
    private readonly List<SceneObject> _buttons = [];
    private readonly List<SceneObject> _disabledButtons = [];
    private GameManager _gameManager = null!;
    private CardImage _cardImage = null!;
    private Action<string> _actionCallback = null!;

    internal required Func<string, TapeButton> _buttonPrefab;
    internal Func<string, TapeButton>? _disabledButtonPrefab;

    /// <summary>Puts each button level with the effect that it triggers.</summary>
    internal bool _isAlignVerticalWithEffect;

    /// <summary>What the panel keeps free above its stacked buttons.</summary>
    internal float _margin;

    /// <summary>Shows the effects that cannot be used now, without an action.</summary>
    internal bool _isAddDisabledEffectButtons;

    /// <summary>
    /// The captions are worked out once, at this call, from the card's state at that moment.
    /// </summary>
    public void InitButtons(GameManager gameManager, CardModel cardModel, CardImage cardImage, Action<string> actionCallback) =>
        InitButtons(gameManager, cardModel, cardImage, actionCallback, CardActions.GetCaptions(gameManager, cardModel));

    public void InitButtons(
        GameManager gameManager, CardModel cardModel, CardImage cardImage, Action<string> actionCallback, List<string> captions)
    {
        // Stored first, since InitButton needs the game and LayoutButtons needs the card view.
        _gameManager = gameManager;
        _cardImage = cardImage;
        _actionCallback = actionCallback;
        InitButtonList();
        foreach (var caption in captions)
            InitButton(caption);
        LayoutButtons();
    }

    public void InitButtonList() => Remove(_buttons);

    /// <summary>
    /// Adds a button without placing it, so LayoutButtons has to follow. The callback field is read
    /// at the tap, not when the button is made.
    /// </summary>
    public void InitButton(string caption)
    {
        var button = _buttonPrefab(caption);
        button.Clicked += () => _actionCallback(caption);
        _buttons.Add(_gameManager.CreateObject(Object, button));
    }

    /// <summary>
    /// Hands out the panel's own list, which the next InitButtonList empties.
    /// </summary>
    public List<SceneObject> GetButtons() => _buttons;

    public void HideButtons()
    {
        foreach (var button in _buttons)
            button.Active = false;
    }

    /// <summary>
    /// Can be repeated without piling up disabled buttons, as the earlier ones are destroyed first.
    /// </summary>
    public void LayoutButtons()
    {
        Remove(_disabledButtons);
        var effects = _cardImage.GetEffects();
        var half = _cardImage.Object.Height / 2;
        // Starts at the card's lower edge, so that with nothing aligned (half + top) / 2 is 0, the
        // card's middle.
        var top = -half;
        var stack = new List<SceneObject>();
        foreach (var button in _buttons)
        {
            var caption = ((TapeButton)button).Caption;
            if (_isAlignVerticalWithEffect && _cardImage.GetEffectObject(caption) is { } effect)
            {
                // Taken off the list so that the effect doesn't get a disabled button as well.
                // Names are matched in upper case, and the list from GetEffects is changed in
                // place.
                effects.Remove(caption.ToUpperInvariant());
                Align(button, effect);
            }
            else
            {
                stack.Add(button);
            }
        }
        // Must run before the stack is placed, because aligning these buttons can raise top too.
        if (_isAddDisabledEffectButtons && _disabledButtonPrefab != null)
            foreach (var name in effects)
                if (_cardImage.GetEffectObject(name) is { } effect)
                {
                    var button = _gameManager.CreateObject(Object, _disabledButtonPrefab(name));
                    _disabledButtons.Add(button);
                    Align(button, effect);
                }

        if (stack.Count > 0)
        {
            // Between the card's upper edge and the highest aligned button; with none of those beside its middle.
            var height = stack[0].Height;
            // With half 350, top 50, three buttons 60 high and a margin of 20, y starts at 200 +
            // 60 - 10 = 250 and the next ones stand at 190 and 130.
            var y = (_isAlignVerticalWithEffect ? (half + top) / 2 : 0) + height * (stack.Count - 1) / 2 - _margin / 2;
            foreach (var button in stack)
            {
                button.LocalPosition = (0, y);
                y -= height;
            }
            Object.Size = (stack[0].Width, height * stack.Count + _margin);
        }
        Object.MoveToFront();

        void Align(SceneObject button, SceneObject effect)
        {
            // Only the height is taken from the effect. It is set in world space, then read back
            // in the panel's own space to compare with the card's half height.
            button.WorldPosition = (button.WorldPosition.X, effect.WorldPosition.Y);
            top = MathF.Max(top, button.LocalPosition.Y);
        }
    }

    private static void Remove(List<SceneObject> buttons)
    {
        foreach (var button in buttons)
            button.Destroy();
        buttons.Clear();
    }
}
