/*
 * Key, pointer and wheel calls only queue closures; Flush runs them in order, so handlers are
 * called within the frame. A press is kept per finger from down to up or cancel and holds the
 * target found at its start, so drags and the release go there even when the pointer has left it.
 * Send climbs from an object to the nearest ancestor that handles the event, whereas Call
 * addresses just one object and its components. While two fingers are down, moves become pinches.
 */
namespace Ostrovane.Engine;

/// <summary>Routes presses, drags, wheel and pinches to the objects under the pointer. Events take effect at the next frame.</summary>
public sealed class Input(Scene scene)
{
    /// <summary>A press that moves further than this is a drag, no click.</summary>
    private const float DragDistance = 8;
    private const double DoubleClickTime = 0.4;

    private readonly Queue<Action> _events = new();
    private readonly Dictionary<int, Press> _presses = [];
    private readonly HashSet<string> _keysDown = [];
    private List<SceneObject> _hovered = [];
    private (Vector Position, double Time, int Count) _lastClick;
    private float _pinchDistance;

    /// <summary>Keys by name that went down in this frame.</summary>
    public bool IsKeyDown(string key) => _keysDown.Contains(key);

    public event Action<string>? KeyPressed;

    public void Key(string name) => _events.Enqueue(() =>
    {
        _keysDown.Add(name);
        KeyPressed?.Invoke(name);
    });

    public void Down(Vector position, int finger = 0) => _events.Enqueue(() => OnDown(position, finger));

    public void Move(Vector position, int finger = 0) => _events.Enqueue(() => OnMove(position, finger));

    public void Up(Vector position, int finger = 0) => _events.Enqueue(() => OnUp(position, finger));

    /// <summary>The press ends without a click.</summary>
    public void Cancel(int finger = 0) => _events.Enqueue(() =>
    {
        if (_presses.Remove(finger, out var press) && press.Dragged != null)
            Send<IEndDrag>(press.Dragged, handler => handler.EndDrag(press.Event));
    });

    public void Scroll(Vector position, Vector turns) => _events.Enqueue(() =>
    {
        var pointer = new PointerEvent { Position = position, PressPosition = position, Scroll = turns };
        Send<IScroll>(FindHit(position), handler => handler.Scroll(pointer));
    });

    /// <summary>The front-most object at this place of the world at which the pointer stops.</summary>
    public SceneObject? FindHit(Vector position, SceneObject? except = null) => DisplayList.FindHit(DisplayList.Of(scene), position, except);

    internal void Flush()
    {
        _keysDown.Clear();
        // Guard logs a handler's exception, so the events behind it still run. What handlers queue
        // meanwhile is run by this same loop.
        while (_events.TryDequeue(out var input))
            Host.Current.Guard(input);
    }

    private void OnDown(Vector position, int finger)
    {
        Hover(position);
        var hit = FindHit(position);
        var press = new Press(hit, new PointerEvent { Position = position, PressPosition = position });
        _presses[finger] = press;
        // Taken as the second finger lands, or its first move would be compared with the distance
        // left from an earlier pinch.
        if (_presses.Count == 2)
            _pinchDistance = FingerDistance();
        Send<IPointerDown>(hit, handler => handler.PointerDown(press.Event));
    }

    private void OnMove(Vector position, int finger)
    {
        if (!_presses.TryGetValue(finger, out var press))
        {
            Hover(position);
            return;
        }

        // Delta needs the old position, so it comes before Position is overwritten.
        press.Event.Delta = position - press.Event.Position;
        press.Event.Position = position;
        if (_presses.Count == 2)
        {
            Pinch(press);
            return;
        }

        // Measured from where the press began, not from the last move: (6, 5) away is 7.8 and no
        // drag yet, (6, 6) is 8.5 and begins one.
        if (press.Dragged == null && !press.IsOver && (position - press.Event.PressPosition).Length > DragDistance)
        {
            press.Dragged = FindHandler<IDrag>(press.Target);
            press.Event.Dragged = press.Dragged;
            if (press.Dragged == null)
                return;
            Send<IBeginDrag>(press.Dragged, handler => handler.BeginDrag(press.Event));
        }
        if (press.Dragged != null)
            Send<IDrag>(press.Dragged, handler => handler.Drag(press.Event));
        Hover(position);
    }

    private void OnUp(Vector position, int finger)
    {
        if (!_presses.Remove(finger, out var press))
            return;

        var pointer = press.Event;
        pointer.Position = position;
        Send<IPointerUp>(press.Target, handler => handler.PointerUp(pointer));
        if (press.Dragged != null)
        {
            // Drop comes before EndDrag. The dragged object is left out of the search, as it may
            // lie under the pointer itself and hide the receiver.
            Send<IDrop>(FindHit(position, press.Dragged), handler => handler.Drop(pointer));
            Send<IEndDrag>(press.Dragged, handler => handler.EndDrag(pointer));
        }

        // A press that has dragged something that scrolls is no click; one on a still thing may slip a little.
        var clicked = FindHandler<IPointerClick>(press.Target);
        // The release must lead to the same click handler as the press. After a drag there is a
        // click only if the dragged object is that handler too.
        if (press.IsOver || clicked == null || press.Dragged != null && press.Dragged != clicked || FindHandler<IPointerClick>(FindHit(position)) != clicked)
            return;

        // Each click is compared with the one before it, so a quick series counts 1, 2, 3; a pause
        // of 0.4 seconds or a shift of 16 starts again at 1.
        var isRepeated = Time.Now - _lastClick.Time < DoubleClickTime && (position - _lastClick.Position).Length < 2 * DragDistance;
        pointer.ClickCount = isRepeated ? _lastClick.Count + 1 : 1;
        _lastClick = (position, Time.Now, pointer.ClickCount);
        Send<IPointerClick>(clicked, handler => handler.PointerClick(pointer));
    }

    private void Pinch(Press press)
    {
        // Both presses are spent, so the finger that stays down can neither begin a drag nor
        // click.
        foreach (var other in _presses.Values)
            other.IsOver = true;
        var distance = FingerDistance();
        if (_pinchDistance > 0 && distance > 0)
        {
            // The factor counts from the last move, not from the start of the pinch: 100 to 110
            // gives 1.1, then 110 to 121 gives 1.1 again.
            press.Event.Pinch = distance / _pinchDistance;
            Send<IPinch>(press.Target, handler => handler.Pinch(press.Event));
        }
        _pinchDistance = distance;
    }

    /// <summary>
    /// Needs two presses, which both callers check first; with fewer the index would fail.
    /// </summary>
    private float FingerDistance()
    {
        var fingers = _presses.Values.Take(2).Select(press => press.Event.Position).ToArray();
        return (fingers[0] - fingers[1]).Length;
    }

    /// <summary>
    /// The list holds the hit object and its ancestors, so going from a child to its parent sends
    /// only an exit to the child.
    /// </summary>
    private void Hover(Vector position)
    {
        var pointer = new PointerEvent { Position = position, PressPosition = position };
        var under = new List<SceneObject>();
        for (var current = FindHit(position); current != null; current = current.Parent)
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

    private static void Send<T>(SceneObject? hit, Action<T> call) where T : class
    {
        if (FindHandler<T>(hit) is { } target)
            Call(target, call);
    }

    private static void Call<T>(SceneObject target, Action<T> call) where T : class
    {
        if (target.IsDestroyed)
            return;
        if (target is T self)
            call(self);
        // Loops over a copy, as a handler may add or remove components meanwhile.
        foreach (var component in target.Components.ToArray())
            if (component is T handler)
                call(handler);
    }

    private sealed class Press(SceneObject? target, PointerEvent pointer)
    {
        public SceneObject? Target { get; } = target;

        public PointerEvent Event { get; } = pointer;

        public SceneObject? Dragged { get; set; }

        /// <summary>Two fingers have pinched: no click or drag follows.</summary>
        public bool IsOver { get; set; }
    }
}
