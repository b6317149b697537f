using System.Diagnostics;
using Ostrovane.Engine;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Ostrovane.Desktop;

/// <summary>A resizable window that shows the scene and hands on what mouse, fingers and keys do.</summary>
internal sealed unsafe class GameWindow : IPlatform, IDisposable
{
    /// <summary>Without news the loop looks around this often, in milliseconds.</summary>
    private const int LongestSleep = 1000;

    private readonly SDL_Window* _window;
    private readonly SDL_Renderer* _renderer;
    private SDL_Texture* _texture;
    private SKSurface? _surface;
    private SKSizeI _pixels;
    private Renderer? _scene;
    private bool _isShown;
    private bool _isHidden;
    private bool _isClosing;

    private GameWindow(SDL_Window* window, SDL_Renderer* renderer)
    {
        _window = window;
        _renderer = renderer;
    }

    public string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    /// <summary>Null when the machine has no screen.</summary>
    public static GameWindow? Open(string title)
    {
        // Fingers are told apart from the mouse; the first one must not count twice.
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            return null;

        var (width, height) = StartSize();
        var flags = SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        var window = SDL_CreateWindow(title, width, height, flags);
        if (window == null)
            return null;
        SDL_SetWindowMinimumSize(window, 640, 400);
        var renderer = SDL_CreateRenderer(window, (byte*)null);
        if (renderer == null)
            return null;
        SDL_SetRenderVSync(renderer, 1);
        return new GameWindow(window, renderer);
    }

    /// <summary>Asks the loop to end, from any thread.</summary>
    public static void RequestClose()
    {
        var quit = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_QUIT };
        SDL_PushEvent(&quit);
    }

    public void OpenUrl(string url) => SDL_OpenURL(url);

    public void Quit() => _isClosing = true;

    public void Run(Host host)
    {
        _scene = new Renderer(host.Scene);
        var clock = Stopwatch.StartNew();
        var last = clock.Elapsed;
        Resize(host);
        while (!_isClosing)
        {
            Sleep(host);
            SDL_Event news;
            while (SDL_PollEvent(&news))
                Handle(host, news);

            var now = clock.Elapsed;
            host.Frame((float)(now - last).TotalSeconds);
            last = now;
            if (!_isHidden)
                Show();
        }
        host.Quit();
    }

    public void Dispose()
    {
        _surface?.Dispose();
        SDL_DestroyTexture(_texture);
        SDL_DestroyRenderer(_renderer);
        SDL_DestroyWindow(_window);
        SDL_Quit();
    }

    /// <summary>The design's size, or as much of it as the screen has room for.</summary>
    private static (int Width, int Height) StartSize()
    {
        SDL_Rect room;
        var display = SDL_GetPrimaryDisplay();
        var scale = Math.Max(1, SDL_GetDisplayContentScale(display));
        if (!SDL_GetDisplayUsableBounds(display, &room))
            return ((int)Scene.DesignSize.X, (int)Scene.DesignSize.Y);
        scale = Math.Min(scale, Math.Min(room.w / Scene.DesignSize.X, room.h / Scene.DesignSize.Y));
        return ((int)(Scene.DesignSize.X * scale), (int)(Scene.DesignSize.Y * scale));
    }

    /// <summary>Sleeps until the player does something or the next timer is due.</summary>
    private void Sleep(Host host)
    {
        if (!_scene!.IsUpToDate && !_isHidden)
            return;
        var seconds = host.SecondsUntilNextFrame();
        // While something moves unseen, the screen does not set the pace.
        var milliseconds = seconds == null ? LongestSleep : Math.Clamp((int)Math.Ceiling(seconds.Value * 1000), 8, LongestSleep);
        SDL_WaitEventTimeout(null, milliseconds);
    }

    private void Handle(Host host, SDL_Event news)
    {
        switch (news.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                _isClosing = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                Resize(host);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                Present();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED or SDL_EventType.SDL_EVENT_WINDOW_OCCLUDED:
                _isHidden = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_SHOWN or SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                _isHidden = false;
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when news.button.button == 1:
                host.Input.Down(FromMouse(host, news.button.x, news.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when news.button.button == 1:
                host.Input.Up(FromMouse(host, news.button.x, news.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                host.Input.Move(FromMouse(host, news.motion.x, news.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                host.Input.Scroll(FromMouse(host, news.wheel.mouse_x, news.wheel.mouse_y), (news.wheel.x, news.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                host.Input.Down(FromTouch(host, news.tfinger), Finger(news.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                host.Input.Move(FromTouch(host, news.tfinger), Finger(news.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP:
                host.Input.Up(FromTouch(host, news.tfinger), Finger(news.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                host.Input.Cancel(Finger(news.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when !news.key.repeat:
                host.Input.Key(SDL_GetKeyName(news.key.key) ?? "");
                break;
        }
    }

    /// <summary>The mouse is finger 0; real fingers count from 1.</summary>
    private static int Finger(SDL_TouchFingerEvent touch) => 1 + (int)((ulong)touch.fingerID & 0xFFFF);

    private Vector FromMouse(Host host, float x, float y)
    {
        var density = SDL_GetWindowPixelDensity(_window);
        return host.Scene.FromPixels(x * density, y * density);
    }

    private Vector FromTouch(Host host, SDL_TouchFingerEvent touch) => host.Scene.FromPixels(touch.x * _pixels.Width, touch.y * _pixels.Height);

    private void Resize(Host host)
    {
        int width, height;
        SDL_GetWindowSizeInPixels(_window, &width, &height);
        var pixels = new SKSizeI(Math.Max(1, width), Math.Max(1, height));
        if (pixels == _pixels)
            return;

        _pixels = pixels;
        _surface?.Dispose();
        SDL_DestroyTexture(_texture);
        _surface = SKSurface.Create(new SKImageInfo(pixels.Width, pixels.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        _texture = SDL_CreateTexture(_renderer, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, SDL_TextureAccess.SDL_TEXTUREACCESS_STREAMING, pixels.Width, pixels.Height);
        SDL_SetTextureBlendMode(_texture, SDL_BLENDMODE_NONE);
        host.Scene.Resize(pixels);
    }

    private void Show()
    {
        var changed = _scene!.Draw(_surface!.Canvas, _pixels);
        if (changed.IsEmpty)
            return;

        using var pixmap = _surface.PeekPixels();
        var area = new SDL_Rect { x = changed.Left, y = changed.Top, w = changed.Width, h = changed.Height };
        var first = pixmap.GetPixels() + changed.Top * pixmap.RowBytes + changed.Left * 4;
        SDL_UpdateTexture(_texture, &area, first, pixmap.RowBytes);
        Present();
        if (_isShown)
            return;
        _isShown = true;
        SDL_ShowWindow(_window);
    }

    private void Present()
    {
        SDL_RenderTexture(_renderer, _texture, null, null);
        SDL_RenderPresent(_renderer);
    }
}
