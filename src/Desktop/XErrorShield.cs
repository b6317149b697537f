using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Ostrovane.Desktop;

/// <summary>Under X11 a broken graphics driver would end the program. As long as this stands, another way to draw is found instead.</summary>
internal readonly unsafe ref struct XErrorShield
{
    private readonly delegate* unmanaged[Cdecl]<nint, nint> _setHandler;
    private readonly nint _usual;

    public XErrorShield()
    {
        if (!NativeLibrary.TryLoad("libX11.so.6", out var library))
            return;
        _setHandler = (delegate* unmanaged[Cdecl]<nint, nint>)NativeLibrary.GetExport(library, "XSetErrorHandler");
        _usual = _setHandler((nint)(delegate* unmanaged[Cdecl]<nint, nint, int>)&Ignore);
    }

    public void Dispose()
    {
        if (_setHandler != null)
            _setHandler(_usual);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Ignore(nint display, nint error) => 0;
}
