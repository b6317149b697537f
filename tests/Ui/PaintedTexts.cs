using System.Globalization;
using System.Xml.Linq;

namespace Ostrovane.Tests;

internal static class PaintedTexts
{
    /// <summary>Painted as vectors, an object tells how large it really writes. The signs inside icons do not count.</summary>
    public static List<(string Text, float Pixels)> Of(SceneObject part)
    {
        using var drawing = new MemoryStream();
        using (var canvas = SKSvgCanvas.Create(SKRect.Create(4000, 4000), drawing))
        {
            // What lies left of the origin or above it would be left out.
            canvas.Translate(2000, 2000);
            part.Paint(canvas);
        }
        drawing.Position = 0;
        var scale = (part.ToWorld((1, 0)) - part.WorldPosition).Length * Host.Current.Scene.PixelsPerUnit;
        return
        [
            .. from text in XDocument.Load(drawing).Descendants()
               where text.Name.LocalName == "text" && text.Value.Any(char.IsLetterOrDigit)
               let size = float.Parse(text.Attribute("font-size")!.Value, CultureInfo.InvariantCulture)
               select (TestGame.TextOf(part) ?? part.GetType().Name, size * scale),
        ];
    }
}
