using Ostrovane.Engine;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Ostrovane.Desktop;

/// <summary>A resizable window for a picture that is painted in memory, and what else only the system can do.</summary>
internal sealed unsafe class GameWindow : IPlatform, IDisposable
{
    private const string Title = "OSTROVANE";

    private readonly SDL_Window* _window;
    private readonly SDL_Renderer* _renderer;
    private SDL_Texture* _texture;
    private SKSurface? _surface;

    private GameWindow(SDL_Window* window, SDL_Renderer* renderer)
    {
        _window = window;
        _renderer = renderer;
    }

    public SKSizeI Pixels { get; private set; }

    /// <summary>Pixels for each step of the mouse.</summary>
    public float Density => SDL_GetWindowPixelDensity(_window);

    /// <summary>Paints the picture; only what is then shown reaches the screen.</summary>
    public SKCanvas Canvas => _surface!.Canvas;

    /// <summary>Nobody can see the picture, though the game may go on.</summary>
    public bool IsHidden => (SDL_GetWindowFlags(_window) & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_OCCLUDED)) != 0;

    public string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    /// <summary>Tells the player what hinders the game from starting as usual, and waits until he has read it.</summary>
    public static void Tell(string message)
    {
        if (!SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_WARNING, Title, message, null))
            Console.Error.WriteLine(message);
    }

    /// <summary>Null when the machine has no screen.</summary>
    public static GameWindow? Open()
    {
        SDL_SetAppMetadata(Title, (string?)null, Title);
        // Fingers are told apart from the mouse; the first one must not count twice.
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            return null;

        ClickEcho.Silence();

        // Who thinks for long may let the screen go dark.
        SDL_EnableScreenSaver();
        var (width, height) = StartSize();
        var flags = SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        using var shield = new XErrorShield();
        var window = SDL_CreateWindow(Title, width, height, flags);
        var renderer = window == null ? null : SDL_CreateRenderer(window, (byte*)null);
        if (renderer == null)
            return null;
        SDL_SetWindowMinimumSize(window, 640, 400);
        SDL_SetRenderVSync(renderer, 1);
        return new GameWindow(window, renderer);
    }

    public void OpenUrl(string url)
    {
        if (!SDL_OpenURL(url))
            Host.Current.DebugLog($"{url} cannot be opened: {SDL_GetError()}");
    }

    public void Quit() => RequestClose();

    /// <summary>Asks the program to end, from any thread.</summary>
    public static void RequestClose()
    {
        var quit = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_QUIT };
        SDL_PushEvent(&quit);
    }

    /// <summary>Marks the window among others.</summary>
    public void SetIcon(Sprite picture)
    {
        const int size = 64;
        using var pixels = picture.GetImage(new SKSizeI(size, size), picture.Size).PeekPixels();
        var surface = SDL_CreateSurfaceFrom(size, size, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(_window, surface);
        SDL_DestroySurface(surface);
    }

    /// <summary>The system has lost the picture: the next one is new.</summary>
    public void Forget() => Pixels = default;

    /// <summary>Makes the picture as large as the window; true when it is a new one, still empty.</summary>
    public bool Fit()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(_window, &width, &height);
        var pixels = new SKSizeI(Math.Max(1, width), Math.Max(1, height));
        if (pixels == Pixels)
            return false;

        Pixels = pixels;
        _surface?.Dispose();
        SDL_DestroyTexture(_texture);
        _surface = Surfaces.Create(pixels);
        _texture = SDL_CreateTexture(_renderer, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, SDL_TextureAccess.SDL_TEXTUREACCESS_STREAMING, pixels.Width, pixels.Height);
        SDL_SetTextureBlendMode(_texture, SDL_BLENDMODE_NONE);
        return true;
    }

    /// <summary>Shows the picture, of which this area is new. The window appears with the first one.</summary>
    public void Show(SKRectI painted)
    {
        using var pixmap = _surface!.PeekPixels();
        var area = new SDL_Rect { x = painted.Left, y = painted.Top, w = painted.Width, h = painted.Height };
        SDL_UpdateTexture(_texture, &area, pixmap.GetPixels(painted.Left, painted.Top), pixmap.RowBytes);
        SDL_RenderTexture(_renderer, _texture, null, null);
        SDL_RenderPresent(_renderer);
        SDL_ShowWindow(_window);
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
        if (SDL_GetDisplayUsableBounds(display, &room))
            scale = Math.Min(scale, Math.Min(room.w / Scene.DesignSize.X, room.h / Scene.DesignSize.Y));
        return ((int)(Scene.DesignSize.X * scale), (int)(Scene.DesignSize.Y * scale));
    }
}
