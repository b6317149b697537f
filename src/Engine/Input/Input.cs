namespace Ostrovane.Engine;

/// <summary>Routes presses, drags, wheel and pinches to the objects under the pointer. Events take effect at the next frame.</summary>
public sealed class Input(Scene scene)
{
    /// <summary>The finger that stands for the mouse; real ones have other numbers.</summary>
    public const long Mouse = 0;

    /// <summary>So soon after the last one a click at the same place makes a double click.</summary>
    public const double DoubleClickTime = 0.4;

    /// <summary>A press that moves further than this is a drag, no click.</summary>
    private const float DragDistance = 8;

    /// <summary>So soon after a click a press at the same place belongs to the thing that was clicked, if to any.</summary>
    private const double EchoTime = 0.3;

    /// <summary>A press that did nothing is followed by more of them, but whoever hammers away is not held up for good.</summary>
    private const double LongestEcho = 0.6;

    /// <summary>How far fingers would have to move apart for one turn of the wheel.</summary>
    private const float WheelPinch = 1.1f;

    private readonly Queue<Action> _events = new();
    private readonly Dictionary<long, Press> _presses = [];
    private List<SceneObject> _hovered = [];

    /// <summary>Where the mouse or a pressing finger is, if anywhere.</summary>
    private Vector? _pointer;

    /// <summary>For what was last found out which objects lie under the pointer.</summary>
    private (Vector? Pointer, int Revision) _hoverState;
    private (SceneObject? Target, Vector Position, double Time, int Count) _lastClick = (null, default, double.NegativeInfinity, 0);
    private double _lastEcho;
    private float _fingerDistance;

    /// <summary>Tells of every key that goes down, by its name.</summary>
    public event Action<string>? KeyPressed;

    public void Key(string name) => _events.Enqueue(() => KeyPressed?.Invoke(name));

    public void Down(Vector position, long finger = Mouse) => _events.Enqueue(() => OnDown(position, finger));

    public void Move(Vector position, long finger = Mouse) => _events.Enqueue(() => OnMove(position, finger));

    public void Up(Vector position, long finger = Mouse) => _events.Enqueue(() => OnUp(position, finger));

    /// <summary>The press ends without a click, and what it dragged goes back.</summary>
    public void Cancel(long finger = Mouse) => _events.Enqueue(() => OnCancel(finger));

    /// <summary>The mouse has left the window.</summary>
    public void Leave() => _events.Enqueue(() => _pointer = null);

    public void Scroll(Vector position, Vector turns) => _events.Enqueue(() => OnScroll(position, turns));

    /// <summary>The front-most object at this place of the world at which the pointer stops.</summary>
    public SceneObject? FindHit(Vector position, SceneObject? except = null) =>
        DisplayList.FindHit(DisplayList.InReach(scene), position, except);

    /// <summary>The object now asks for something else: quick clicks that began before do not mean it.</summary>
    public void MakeNew(SceneObject target)
    {
        if (_lastClick.Target == target)
            _lastClick.Target = null;
        foreach (var press in _presses.Values.Where(press => press.Clicked == target))
            press.IsOver = true;
    }

    internal void Flush()
    {
        while (_events.TryDequeue(out var input))
            Host.Current.Guard(input);

        // What appears or vanishes under the resting mouse is entered or left too.
        if (_hoverState != (_pointer, SceneObject.Revision))
            Host.Current.Guard(Hover);
    }

    private void OnDown(Vector position, long finger)
    {
        _pointer = position;
        var hit = FindHit(position);
        foreach (var other in _presses.Values)
            GiveUpDrag(other);

        var clicked = FindHandler<IPointerClick>(hit);
        var press = new Press(hit, clicked, new PointerEvent { Position = position, PressPosition = position })
        {
            IsOver = IsEcho(clicked, position),
        };
        _presses[finger] = press;
        _fingerDistance = FingerDistance();
        if (!press.IsOver)
            Send<IPointerDown>(hit, handler => handler.PointerDown(press.Event));
    }

    private void OnMove(Vector position, long finger)
    {
        _pointer = position;
        if (!_presses.TryGetValue(finger, out var press))
            return;

        press.Event.Delta = position - press.Event.Position;
        press.Event.Position = position;
        if (_presses.Count > 1)
        {
            Pinch(press);
            return;
        }

        if (press.Dragged == null && !press.IsOver && (position - press.Event.PressPosition).Length > DragDistance)
        {
            press.Event.Dragged = press.Dragged = FindHandler<IDrag>(press.Target);
            Call<IBeginDrag>(press.Dragged, handler => handler.BeginDrag(press.Event));
        }
        Call<IDrag>(press.Dragged, handler => handler.Drag(press.Event));
    }

    private void OnUp(Vector position, long finger)
    {
        if (!_presses.Remove(finger, out var press))
            return;

        var pointer = press.Event;
        pointer.Position = position;
        var hit = FindHit(position);
        Send<IPointerUp>(press.Target, handler => handler.PointerUp(pointer));
        if (press.Dragged != null)
        {
            Send<IDrop>(FindHit(position, press.Dragged), handler => handler.Drop(pointer));
            Call<IEndDrag>(press.Dragged, handler => handler.EndDrag(pointer));
        }
        if (IsClick(press, hit))
            Click(press.Clicked!, pointer);
        if (finger != Mouse)
            _pointer = null;
    }

    private void OnCancel(long finger)
    {
        if (!_presses.Remove(finger, out var press))
            return;
        Send<IPointerUp>(press.Target, handler => handler.PointerUp(press.Event));
        GiveUpDrag(press);
        _pointer = null;
    }

    /// <summary>The nearest thing that scrolls or pinches takes the wheel.</summary>
    private void OnScroll(Vector position, Vector turns)
    {
        var pointer = new PointerEvent { Position = position, PressPosition = position, Scroll = turns, Pinch = MathF.Pow(WheelPinch, turns.Y) };
        for (var current = FindHit(position); current != null; current = current.Parent)
        {
            if (current.Get<IScroll>() == null && current.Get<IPinch>() == null)
                continue;
            Call<IScroll>(current, handler => handler.Scroll(pointer));
            if (turns.Y != 0)
                Call<IPinch>(current, handler => handler.Pinch(pointer));
            return;
        }
    }

    /// <summary>A press that has dragged something else is no click; one on a still thing may slip a little.</summary>
    private static bool IsClick(Press press, SceneObject? hit) =>
        !press.IsOver
        && press.Clicked is { IsDestroyed: false } clicked
        && (press.Dragged ?? clicked) == clicked
        && FindHandler<IPointerClick>(hit) == clicked;

    /// <summary>The second half of a double click, whose first has brought something under the pointer that nobody has seen yet.</summary>
    private bool IsEcho(SceneObject? clicked, Vector position)
    {
        var isEcho = _lastClick.Target != clicked
            && FollowsLastClick(position, LongestEcho) && Time.Now - Math.Max(_lastClick.Time, _lastEcho) < EchoTime;
        if (isEcho)
            _lastEcho = Time.Now;
        return isEcho;
    }

    private bool FollowsLastClick(Vector position, double seconds) =>
        Time.Now - _lastClick.Time < seconds && (position - _lastClick.Position).Length < 2 * DragDistance;

    private void Click(SceneObject clicked, PointerEvent pointer)
    {
        var isRepeated = _lastClick.Target == clicked && FollowsLastClick(pointer.Position, DoubleClickTime);
        pointer.ClickCount = isRepeated ? _lastClick.Count + 1 : 1;
        _lastClick = (clicked, pointer.Position, Time.Now, pointer.ClickCount);
        Call<IPointerClick>(clicked, handler => handler.PointerClick(pointer));
    }

    private void Pinch(Press press)
    {
        foreach (var other in _presses.Values)
            other.IsOver = true;
        var distance = FingerDistance();
        if (_fingerDistance > 0 && distance > 0)
        {
            press.Event.Pinch = distance / _fingerDistance;
            Send<IPinch>(press.Target, handler => handler.Pinch(press.Event));
        }
        _fingerDistance = distance;
    }

    private float FingerDistance()
    {
        var fingers = _presses.Values.Take(2).Select(press => press.Event.Position).ToArray();
        return fingers.Length < 2 ? 0 : (fingers[0] - fingers[1]).Length;
    }

    /// <summary>Nothing comes of the drag: it ends where it began.</summary>
    private static void GiveUpDrag(Press press)
    {
        if (press.Dragged == null)
            return;
        var (pointer, position) = (press.Event, press.Event.Position);
        pointer.Position = pointer.PressPosition;
        Call<IEndDrag>(press.Dragged, handler => handler.EndDrag(pointer));
        pointer.Position = position;
        press.Dragged = null;
        press.IsOver = true;
    }

    private void Hover()
    {
        _hoverState = (_pointer, SceneObject.Revision);
        var pointer = new PointerEvent { Position = _pointer ?? default, PressPosition = _pointer ?? default };
        var under = new List<SceneObject>();
        for (var current = _pointer is { } position ? FindHit(position) : null; current != null; current = current.Parent)
            under.Add(current);
        var before = _hovered;
        _hovered = under;
        foreach (var left in before.Where(left => !under.Contains(left)))
            Call<IPointerExit>(left, handler => handler.PointerExit(pointer));
        foreach (var entered in under.Where(entered => !before.Contains(entered)))
            Call<IPointerEnter>(entered, handler => handler.PointerEnter(pointer));
    }

    private static SceneObject? FindHandler<T>(SceneObject? hit) where T : class
    {
        for (var current = hit; current != null; current = current.Parent)
            if (current.Get<T>() != null)
                return current;
        return null;
    }

    private static void Send<T>(SceneObject? hit, Action<T> call) where T : class => Call(FindHandler<T>(hit), call);

    private static void Call<T>(SceneObject? target, Action<T> call) where T : class
    {
        if (target is null or { IsDestroyed: true })
            return;
        if (target is T self)
            call(self);
        foreach (var component in target.Components)
            if (component is T handler)
                call(handler);
    }

    private sealed class Press(SceneObject? target, SceneObject? clicked, PointerEvent pointer)
    {
        public SceneObject? Target { get; } = target;

        /// <summary>What a click would go to.</summary>
        public SceneObject? Clicked { get; } = clicked;

        public PointerEvent Event { get; } = pointer;

        public SceneObject? Dragged { get; set; }

        /// <summary>No click or drag follows: two fingers were at work, or the press means what is no longer there.</summary>
        public bool IsOver { get; set; }
    }
}
