/*
 * Turns by waiting, handling queued events and taking a step, until a quit event ends the loop. A
 * step fits the picture to the window, lets the host go on by the time that has passed, then draws
 * and presents what changed. Whether it presented anything decides how short the next wait may be.
 * While a window is being resized, the event watch takes steps from within SDL's event handling,
 * so one may fall in the middle of a wait; the bookkeeping of time allows for that.
 */
using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Ostrovane.Engine;
using SDL;
using static SDL.SDL3;

namespace Ostrovane.Desktop;

/// <summary>Tells the game what the player does, lets it go on and shows it, until the window is closed.</summary>
internal sealed unsafe class GameLoop
{
    /// <summary>Without news the loop looks around this often, in milliseconds.</summary>
    private const int LongestSleep = 1000;

    /// <summary>The screen paces what it shows; what moves unseen is paced here.</summary>
    private const int UnseenFrame = 16;

    /// <summary>A frame that took longer, in seconds, must not swallow the beginning of the motion that it started.</summary>
    private const double LongestFrame = 0.05;

    /// <summary>
    /// An unmanaged callback cannot capture an instance and finds the loop here, so this must be
    /// set before the watch is added.
    /// </summary>
    private static GameLoop? _running;

    private readonly GameWindow _window;
    private readonly Host _host;
    private readonly Renderer _renderer;
    private readonly Stopwatch _clock = Stopwatch.StartNew();
    private double _lastStep;
    /// <summary>
    /// The part of the time since _lastStep that was spent waiting. Step counts it in full and sets
    /// it back to zero.
    /// </summary>
    private double _asleep;
    private bool _isPictureEmpty;
    private bool _isExposed;
    private bool _isShowing;
    private bool _isClosing;

    private GameLoop(GameWindow window, Host host)
    {
        _window = window;
        _host = host;
        _renderer = new Renderer(host.Scene);
    }

    private double Now => _clock.Elapsed.TotalSeconds;

    public static void Run(GameWindow window, Host host)
    {
        _running = new GameLoop(window, host);
        SDL_AddEventWatch(&WatchEvent, 0);
        _running.Run();
        SDL_RemoveEventWatch(&WatchEvent, 0);
        host.Quit();
    }

    private void Run()
    {
        // Comes before any event is handled: touches are scaled by the window's Pixels, which are
        // empty until the first Fit.
        _host.Guard(Step);
        while (!_isClosing)
        {
            Sleep();
            SDL_Event news;
            while (SDL_PollEvent(&news))
                Handle(news);
            _host.Guard(Step);
        }
    }

    /// <summary>Some systems hold the loop while the player drags the window's border. The picture follows all the same.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool WatchEvent(nint data, SDL_Event* news)
    {
        // SDL sets data1 to 1 when the exposure belongs to a live resize; others wait for Handle.
        if (news->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && news->window.data1 == 1)
            _running!._host.Guard(_running.Step);
        return true;
    }

    /// <summary>Waits until the player does something or the next timer is due.</summary>
    private void Sleep()
    {
        // Unfinished drawing needs no wait, as presenting keeps to the screen's refresh. A hidden
        // window draws nothing, so without the second condition the loop would spin.
        if ((!_renderer.IsUpToDate || _renderer.IsBusy) && !_window.IsHidden)
            return;

        // Rounded up, so as not to wake just before the timer: 0.0042 s becomes 5 ms.
        var due = _host.SecondsUntilNextFrame() is { } seconds ? (int)Math.Min(Math.Ceiling(seconds * 1000), LongestSleep) : LongestSleep;
        var before = Now;
        // With null the event stays in the queue for Run to poll.
        SDL_WaitEventTimeout(null, _isShowing ? due : Math.Max(due, UnseenFrame));
        // If the watch took a step during the wait, only the time after it counts; the rest has
        // already been passed to the host.
        _asleep = Now - Math.Max(before, _lastStep);
    }

    private void Step()
    {
        var now = Now;
        var busy = now - _lastStep - _asleep;
        // After 0.3 s of work and 0.2 s of sleep the game goes on by 0.05 + 0.2 = 0.25 s.
        var passed = _asleep + Math.Min(busy, LongestFrame);
        (_lastStep, _asleep) = (now, 0);

        if (_window.Fit())
        {
            _isPictureEmpty = true;
            _host.Scene.Resize(_window.Pixels);
        }
        _host.Frame((float)passed);
        // While hidden, Show is not called, so the marks for an empty or exposed picture last
        // until it can be seen.
        _isShowing = !_window.IsHidden && Show();
    }

    /// <summary>False when the screen shows it all already.</summary>
    private bool Show()
    {
        var painted = _renderer.Draw(_window.Canvas, _window.Pixels, _isPictureEmpty);
        if (painted.IsEmpty && !_isExposed)
            return false;
        _window.Show(painted);
        _isPictureEmpty = _isExposed = false;
        return true;
    }

    private void Handle(in SDL_Event news)
    {
        var input = _host.Input;
        switch (news.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                _isClosing = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                _isExposed = true;
                break;
            case SDL_EventType.SDL_EVENT_RENDER_TARGETS_RESET or SDL_EventType.SDL_EVENT_RENDER_DEVICE_RESET:
                // Empties Pixels, so that the next Fit sees a difference and makes a new texture.
                _window.Forget();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE:
                input.Leave();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when news.button.button == 1:
                input.Down(FromMouse(news.button.x, news.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when news.button.button == 1:
                input.Up(FromMouse(news.button.x, news.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                input.Move(FromMouse(news.motion.x, news.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                input.Scroll(FromMouse(news.wheel.mouse_x, news.wheel.mouse_y), (news.wheel.x, news.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                input.Down(FromTouch(news.tfinger), (long)news.tfinger.fingerID);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                input.Move(FromTouch(news.tfinger), (long)news.tfinger.fingerID);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP:
                input.Up(FromTouch(news.tfinger), (long)news.tfinger.fingerID);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                input.Cancel((long)news.tfinger.fingerID);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when !news.key.repeat:
                input.Key(SDL_GetKeyName(news.key.key) ?? "");
                break;
        }
    }

    /// <summary>
    /// The mouse counts in window units: at a density of 2, x = 100 is pixel 200.
    /// </summary>
    private Vector FromMouse(float x, float y) => _host.Scene.FromPixels(x * _window.Density, y * _window.Density);

    /// <summary>
    /// SDL gives touches as fractions of the window: 0.5 of 1400 pixels is 700.
    /// </summary>
    private Vector FromTouch(in SDL_TouchFingerEvent touch) => _host.Scene.FromPixels(touch.x * _window.Pixels.Width, touch.y * _window.Pixels.Height);
}
