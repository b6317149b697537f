namespace Ostrovane.Ui;

/// <summary>Turns what the pointer does on its object into clicks, holds and swipes, or hands drags on to a list around it.</summary>
internal class Clickable : Component, IPointerDown, IPointerUp, IPointerClick, IBeginDrag, IDrag, IEndDrag, IScroll
{
    public enum SwipeDirection { Up, Right, Down, Left }

    private const float HoldTime = 0.4f;

    /// <summary>So soon after something has opened, a click still belongs to what opened it.</summary>
    internal const float DoubleClickTime = 0.25f;

    private readonly Action?[] _onSwipe = new Action?[4];
    private GameManager? _gameManager;
    private Action? _onClick;
    private Action? _onDoubleClick;
    private Action? _onHold;
    private SceneObject? _scrollRect;

    /// <summary>Counts up when a press begins and when it ends: a hold belongs to one press only.</summary>
    private int _press;
    private double _appeared;
    private bool _isHeld;
    private bool _isSwiping;
    private Vector _startPosition;
    private Vector _offset;

    /// <summary>How far a drag must go to count as a swipe.</summary>
    internal float _swipeThreshold = 25;
    internal SoundManager.UIAudio _sound;

    /// <summary>A click closes something, but not right after it has appeared: that one ends the double click that opened it.</summary>
    internal bool _isClosing;

    public void SetOnClick(Action? action) => _onClick = action;

    public void SetOnDoubleClick(Action? action) => _onDoubleClick = action;

    public void SetOnHold(Action? action) => _onHold = action;

    public void SetOnSwipe(SwipeDirection direction, Action? action) => _onSwipe[Index(direction)] = action;

    public Action? GetOnSwipe(SwipeDirection direction) => _onSwipe[Index(direction)];

    /// <summary>With the short sound of a tap on the table.</summary>
    public static Clickable Tapped() => new() { _sound = SoundManager.UIAudio.ClickShort };

    public void RemoveListeners()
    {
        _onClick = _onHold = null;
        Array.Clear(_onSwipe);
    }

    /// <summary>Names the scrolling list that takes this object's drags.</summary>
    public void SetScrollRect(SceneObject? scrollRect) => _scrollRect = scrollRect;

    public static SwipeDirection GetSwipeDirection(Vector drag)
    {
        if (MathF.Abs(drag.X) > MathF.Abs(drag.Y))
            return drag.X > 0 ? SwipeDirection.Right : SwipeDirection.Left;
        return drag.Y > 0 ? SwipeDirection.Up : SwipeDirection.Down;
    }

    public override void Start()
    {
        _gameManager = Host.Current.Find("GameManager")?.Get<GameManager>();
        _appeared = Time.Now;
    }

    public void PointerDown(PointerEvent pointer)
    {
        _press++;
        _isHeld = _isSwiping = false;
        if (_onHold is { } onHold)
            Object.StartRoutine(Hold(onHold, _press));
    }

    // A press that ends elsewhere gives no click, but it must not become a hold either.
    public void PointerUp(PointerEvent pointer) => _press++;

    public void PointerClick(PointerEvent pointer)
    {
        if (_isHeld || _isClosing && Time.Now - _appeared < DoubleClickTime)
            return;
        if (_onClick != null && !_isSwiping)
            Run(_onClick);
        if (_onDoubleClick != null && pointer.ClickCount == 2)
            Run(_onDoubleClick);
    }

    public void BeginDrag(PointerEvent pointer)
    {
        if (_scrollRect != null)
        {
            _isSwiping = true;
            _scrollRect.Get<IBeginDrag>()?.BeginDrag(pointer);
            return;
        }
        if (_onSwipe.All(action => action == null))
            return;
        _isSwiping = true;
        _startPosition = Object.LocalPosition;
        _offset = Object.WorldPosition - pointer.PressPosition;
    }

    public void Drag(PointerEvent pointer)
    {
        if (_scrollRect != null)
            _scrollRect.Get<IDrag>()?.Drag(pointer);
        else if (_isSwiping)
            Object.WorldPosition = pointer.Position + _offset;
    }

    // The press stays a swipe until the next one begins: its click comes after the end of the drag.
    public void EndDrag(PointerEvent pointer)
    {
        if (_scrollRect != null)
        {
            _scrollRect.Get<IEndDrag>()?.EndDrag(pointer);
            return;
        }
        if (!_isSwiping)
            return;

        var drag = pointer.Position - pointer.PressPosition;
        if (drag.Length > _swipeThreshold && GetOnSwipe(GetSwipeDirection(drag)) is { } onSwipe)
            onSwipe();
        else
            Object.LocalPosition = _startPosition;
    }

    public void Scroll(PointerEvent pointer) => _scrollRect?.Get<IScroll>()?.Scroll(pointer);

    private static int Index(SwipeDirection direction) =>
        direction is SwipeDirection.Up or SwipeDirection.Right or SwipeDirection.Down ? (int)direction : (int)SwipeDirection.Left;

    private void Run(Action action)
    {
        _gameManager?.GetSoundManager().PlaySound(_sound);
        action();
    }

    private IEnumerable<float> Hold(Action onHold, int press)
    {
        yield return HoldTime;
        if (press != _press || _isSwiping)
            yield break;
        _isHeld = true;
        onHold();
    }
}
