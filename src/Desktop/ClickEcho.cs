using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Ostrovane.Desktop;

/// <summary>
/// X11 tells of a button twice: for the mouse itself and for the pointer that it moves. A window manager that looks at clicks
/// first holds the pointer's press back, so that the echo of a quick tap comes after its release and would be a second click.
/// </summary>
internal static unsafe class ClickEcho
{
    private const int GenericEvent = 35;
    private const int ButtonPress = 4;
    private const int ButtonRelease = 5;

    /// <summary>When the mouse itself last told of a press and of a release, by the X server's clock.</summary>
    private static uint? _pressed, _released;

    public static void Silence() => SDL_SetX11EventHook(&IsNews, 0);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool IsNews(nint data, nint xEvent)
    {
        var cookie = (Cookie*)xEvent;
        if (cookie->Type != GenericEvent || cookie->Kind is not (ButtonPress or ButtonRelease) || cookie->Data->Button != 1)
            return true;

        var news = cookie->Data;
        ref var told = ref cookie->Kind == ButtonPress ? ref _pressed : ref _released;
        if (news->Device != news->Source)
            return told is not { } time || (int)(news->Time - time) > 0;
        told = news->Time;
        return true;
    }

    [StructLayout(LayoutKind.Explicit)]
    private struct Cookie
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(36)] public int Kind;
        [FieldOffset(48)] public DeviceEvent* Data;
    }

    [StructLayout(LayoutKind.Explicit)]
    private struct DeviceEvent
    {
        [FieldOffset(40)] public uint Time;
        [FieldOffset(48)] public int Device;
        [FieldOffset(52)] public int Source;
        [FieldOffset(56)] public int Button;
    }
}
