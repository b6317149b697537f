using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>A part of a head, a garment or a thing, and the ink that this person has it in.</summary>
internal sealed record Piece(string Name, string Ink)
{
    /// <summary>From "boots:spot"; black where no ink is named.</summary>
    public static Piece Read(string word) => word.Split(':') is [var name, var ink] ? new(name, ink) : new(word, "ink");
}

/// <summary>Who is drawn: the spot colour, the sign that stands for them, their body and what is on it.</summary>
internal sealed record Character(string Name, SKColor Spot, string Emblem)
{
    public Build Build { get; init; } = Build.Get("lean");

    /// <summary>The ink of bare skin.</summary>
    public string Skin { get; init; } = "bone";

    /// <summary>Skull, eyes, mouth, hair and what is worn on them.</summary>
    public Piece[] Head { get; init; } = [];

    /// <summary>In the order in which they are put on.</summary>
    public Piece[] Clothes { get; init; } = [];

    /// <summary>What the hands hold where a pose has them hold something: one thing for either, or one for each.</summary>
    public Piece[] Things { get; init; } = [];

    public Setting Setting { get; init; } = new(Light.Day, Ground.Rays);

    /// <summary>The pose that the person is known by.</summary>
    public string Stance { get; init; } = "guard";
}
