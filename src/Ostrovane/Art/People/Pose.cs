using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>Where an arm or a leg begins, bends and ends.</summary>
internal readonly record struct Limb(Vector Root, Vector Bend, Vector End)
{
    /// <summary>The shape of the hand: fist, open, claw, flat, palm, point or hold.</summary>
    public string Hand { get; init; } = "fist";

    /// <summary>The direction of the foot, or of what the hand holds, where it does not follow from the limb.</summary>
    public float? Aim { get; init; }

    /// <summary>For an arm: -1 behind the trunk, 0 before it, 1 before the head too.</summary>
    public int Depth { get; init; }

    /// <summary>For an arm: it covers nothing of the trunk.</summary>
    public bool IsClear { get; init; }
}

/// <summary>The joints of a figure in a square of 200, turned to the right; "front" is the side that leads. See poses.txt.</summary>
internal sealed record Pose(Vector Neck, Vector Hip, float HeadTurn)
{
    /// <summary>An ankle this low stands on the floor.</summary>
    private const float Floor = 182;

    private static readonly Lazy<Dictionary<string, Pose>> All = new(() => ArtFiles.Lines("poses.txt")
        .Select(line => line.Split('|').Select(column => column.Split(' ', StringSplitOptions.RemoveEmptyEntries)).ToArray())
        .Where(columns => columns.Length >= 6)
        .ToDictionary(columns => columns[0][0], Read));

    public Limb FrontArm { get; private init; }

    public Limb BackArm { get; private init; }

    public Limb FrontLeg { get; private init; }

    public Limb BackLeg { get; private init; }

    /// <summary>How far the spine bows to the right.</summary>
    public float Arch { get; private init; }

    /// <summary>By how many degrees capes and tails are blown back.</summary>
    public float Wind { get; private init; } = 10;

    /// <summary>Where the face is turned: -1 back, 0 to the viewer, 1 ahead.</summary>
    public float Look { get; private init; } = 1;

    /// <summary>Eyes or a mouth in place of the person's own.</summary>
    public string[] Expression { get; private init; } = [];

    public Vector Head => Shapes.Around(Neck.X, Neck.Y, 18, float.DegreesToRadians(HeadTurn - 90));

    public static IEnumerable<string> Names => All.Value.Keys;

    /// <summary>The space that a figure in this pose needs, with its clothes and hair.</summary>
    public SKRect Extent
    {
        get
        {
            var extent = new SKRect(Head.X - 26, Head.Y - 35, Head.X + 26, Head.Y + 26);
            foreach (var joint in new[] { FrontArm, BackArm, FrontLeg, BackLeg }.SelectMany(limb => new[] { limb.Bend, limb.End }))
                extent.Union(new SKRect(joint.X - 14, joint.Y - 13, joint.X + 14, joint.Y + 13));
            return extent;
        }
    }

    public static Pose Get(string name) => All.Value[name];

    /// <summary>The pose as a body of that build takes it: shoulders and hips apart, and the legs at their length.</summary>
    public Pose On(Build build)
    {
        var across = (Hip - Neck).Across();
        return this with
        {
            FrontArm = Arm(FrontArm, 1),
            BackArm = Arm(BackArm, -1),
            FrontLeg = Leg(FrontLeg, 1),
            BackLeg = Leg(BackLeg, -1),
        };

        Limb Arm(Limb arm, int side)
        {
            var outward = across * (side * 18.5f);
            var wider = outward * (build.Shoulders - 1);
            var root = Vector.Lerp(Neck, Hip, 0.19f) + outward + wider;
            arm = arm with { Root = root, Bend = arm.Bend + wider * 1.1f, End = arm.End + wider * 0.6f };
            return arm with { IsClear = Math.Min(Aside(arm.Bend) * side, Aside(arm.End) * side) > 21 * build.Chest + 5 };
        }

        float Aside(Vector joint) => (joint.X - Neck.X) * across.X + (joint.Y - Neck.Y) * across.Y;

        Limb Leg(Limb leg, int side)
        {
            var outward = across * (side * 7);
            var wider = outward * (build.Hips - 1);
            return leg with { Root = Hip + outward + wider, Bend = Stretched(leg.Bend) + wider, End = Stretched(leg.End) + wider };
        }

        Vector Stretched(Vector joint) => Hip + (joint - Hip) * build.Stride;
    }

    private static Pose Read(string[][] columns)
    {
        var pose = new Pose(ArtFiles.Point(columns[1][0]), ArtFiles.Point(columns[1][1]), ArtFiles.Number(columns[1][2]))
        {
            FrontArm = ReadLimb(columns[2]),
            BackArm = ReadLimb(columns[3]),
            FrontLeg = ReadLeg(columns[4]),
            BackLeg = ReadLeg(columns[5]),
        };
        return (columns.ElementAtOrDefault(6) ?? []).Aggregate(pose, (read, word) => word.Split('=') switch
        {
            ["arch", var value] => read with { Arch = ArtFiles.Number(value) },
            ["wind", var value] => read with { Wind = ArtFiles.Number(value) },
            ["look", var value] => read with { Look = ArtFiles.Number(value) },
            _ => read with { Expression = [.. read.Expression, word] },
        });
    }

    private static Limb ReadLimb(string[] words) =>
        words[2..].Aggregate(new Limb(Vector.Zero, ArtFiles.Point(words[0]), ArtFiles.Point(words[1])), (limb, word) => word switch
        {
            "under" => limb with { Depth = -1 },
            "over" => limb with { Depth = 1 },
            _ when char.IsLetter(word[0]) => limb with { Hand = word },
            _ => limb with { Aim = ArtFiles.Number(word) },
        });

    /// <summary>A foot on the floor lies flat.</summary>
    private static Limb ReadLeg(string[] words) =>
        ReadLimb(words) is var leg && leg is { Aim: null, End.Y: >= Floor } ? leg with { Aim = 0 } : leg;
}
