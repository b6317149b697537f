using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>Who is drawn: the spot colour, the head, the hair, what the person wears and the sign that stands for them.</summary>
internal sealed record Character(string Name, SKColor Spot, string Head, string Hair, string Gear, string Emblem)
{
    public string[] GearPieces { get; } = Gear.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public bool Wears(string piece) => GearPieces.Contains(piece);
}
