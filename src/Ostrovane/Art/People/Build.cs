namespace Ostrovane.Art;

/// <summary>A body's widths and sizes, as parts of those that the wardrobe is cut for.</summary>
/// <param name="Stride">The length of the legs.</param>
/// <param name="Stoop">How far the head sinks between the shoulders.</param>
internal sealed record Build(
    float Neck, float Shoulders, float Chest, float Waist, float Hips, float Arms, float Legs,
    float Stride = 1, float Head = 1, float Stoop = 0)
{
    private static readonly Dictionary<string, Build> All = new()
    {
        ["lean"] = new(1, 1, 0.97f, 0.9f, 0.9f, Arms: 0.98f, Legs: 0.95f),
        ["gaunt"] = new(0.85f, 0.9f, 0.82f, 0.76f, 0.78f, Arms: 0.8f, Legs: 0.78f, Stride: 1.08f, Head: 0.97f),
        ["tall"] = new(1, 1.1f, 1.02f, 0.92f, 0.9f, Arms: 1, Legs: 0.9f, Stride: 1.1f, Head: 0.96f),
        ["strong"] = new(1.2f, 1.24f, 1.22f, 1.02f, 1, Arms: 1.26f, Legs: 1.08f),
        ["stout"] = new(1.25f, 1.15f, 1.3f, 1.65f, 1.35f, Arms: 1.15f, Legs: 1.15f, Stride: 0.86f, Head: 1.04f, Stoop: 2),
        ["huge"] = new(1.6f, 1.62f, 1.58f, 1.2f, 1.12f, Arms: 1.66f, Legs: 1.25f, Stride: 0.95f, Stoop: 2),
        ["vast"] = new(1.6f, 1.5f, 1.8f, 2.4f, 1.85f, Arms: 1.5f, Legs: 1.5f, Stride: 0.8f, Stoop: 4),
        ["beast"] = new(2.2f, 1.85f, 1.75f, 1.1f, 1.05f, Arms: 1.95f, Legs: 1.25f, Stride: 0.82f, Head: 1.08f, Stoop: 10),
        ["lithe"] = new(0.78f, 0.8f, 0.86f, 0.7f, 0.98f, Arms: 0.76f, Legs: 0.88f, Stride: 1.03f),
        ["wiry"] = new(0.85f, 0.92f, 0.94f, 0.82f, 1, Arms: 0.88f, Legs: 0.96f),
        ["willowy"] = new(0.68f, 0.72f, 0.74f, 0.56f, 0.84f, Arms: 0.62f, Legs: 0.72f, Stride: 1.08f),
        ["young"] = new(0.75f, 0.72f, 0.74f, 0.82f, 0.78f, Arms: 0.68f, Legs: 0.7f, Stride: 0.76f, Head: 1.14f),
        ["little"] = new(0.75f, 0.68f, 0.76f, 0.9f, 0.85f, Arms: 0.68f, Legs: 0.72f, Stride: 0.6f, Head: 1.4f),
    };

    public static Build Get(string name) => All[name];

    /// <summary>Hands and feet differ less from person to person than the limbs do.</summary>
    public float Hands => 0.42f + 0.62f * Arms;

    public float Feet => 0.45f + 0.6f * Legs;

    /// <summary>The width of the trunk so far below the neck.</summary>
    public float WidthAt(float y) => y switch
    {
        < 5 => float.Lerp(Neck, Shoulders, Math.Max(0, y + 3) / 8),
        < 22 => float.Lerp(Shoulders, Chest, (y - 5) / 17),
        < 42 => float.Lerp(Chest, Waist, (y - 22) / 20),
        _ => float.Lerp(Waist, Hips, Math.Min(1, (y - 42) / 14)),
    };

    /// <summary>Drawn in so far that the broadest shoulders fit under a portrait.</summary>
    public Build ForBust() =>
        this with { Shoulders = 0.5f + Shoulders * 0.42f, Chest = 0.5f + Chest * 0.42f, Arms = 0.4f + Arms * 0.46f, Head = 1, Stoop = 0 };
}
