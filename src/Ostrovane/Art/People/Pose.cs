using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>Where an arm or a leg begins, bends and ends.</summary>
internal readonly record struct Limb(Vector Root, Vector Bend, Vector End);

/// <summary>The joints of a figure in a square of 200; "front" is the side towards the viewer.</summary>
internal sealed record Pose(Vector Head, float HeadTurn, Vector Neck, Limb FrontArm, Limb BackArm, Limb FrontLeg, Limb BackLeg)
{
    private static readonly Dictionary<string, Pose> All = new()
    {
        ["lunge"] = Of(10, (118, 40), (108, 58), (121, 70), (150, 68), (182, 58), (94, 62), (70, 84), (94, 92), (88, 112), (126, 130), (120, 174), (58, 142), (18, 172)),
        ["upper"] = Of(-14, (102, 58), (100, 76), (116, 80), (138, 56), (140, 16), (88, 84), (68, 106), (90, 116), (94, 126), (124, 140), (112, 180), (72, 152), (42, 180)),
        ["round"] = Of(-24, (58, 44), (68, 62), (84, 70), (104, 88), (90, 104), (60, 74), (38, 90), (56, 104), (88, 112), (130, 86), (182, 42), (82, 146), (74, 184)),
        ["flying"] = Of(-18, (62, 40), (72, 56), (88, 64), (106, 84), (128, 72), (62, 68), (40, 58), (22, 78), (84, 104), (130, 110), (188, 116), (62, 128), (96, 150)),
        ["guard"] = Of(6, (110, 36), (100, 54), (117, 65), (142, 86), (160, 58), (84, 66), (98, 94), (128, 74), (92, 116), (122, 138), (126, 180), (68, 144), (44, 178)),
        ["channel"] = Of(0, (100, 50), (100, 70), (118, 76), (150, 76), (172, 36), (82, 76), (50, 76), (28, 36), (100, 122), (130, 142), (138, 182), (70, 142), (62, 182)),
        ["crouch"] = Of(16, (124, 76), (112, 92), (124, 102), (146, 118), (166, 98), (94, 96), (74, 118), (92, 138), (74, 126), (118, 126), (114, 174), (58, 158), (18, 172)),
        ["lift"] = Of(0, (98, 66), (98, 84), (114, 90), (134, 68), (122, 40), (82, 90), (62, 68), (74, 40), (98, 130), (126, 146), (130, 182), (72, 146), (64, 182)),
        ["shoot"] = Of(0, (88, 36), (88, 56), (104, 66), (134, 66), (164, 62), (74, 66), (100, 84), (136, 68), (88, 116), (114, 142), (126, 180), (68, 146), (50, 180)),
        ["fall"] = Of(-64, (34, 40), (52, 42), (62, 50), (52, 76), (30, 90), (62, 34), (78, 14), (102, 8), (108, 46), (142, 66), (172, 52), (140, 34), (176, 20)),
    };

    public static IEnumerable<string> Names => All.Keys;

    public static Pose Get(string name) => All[name];

    public Vector Hip => FrontLeg.Root;

    /// <summary>The space that a figure in this pose needs, with its clothes and hair.</summary>
    public SKRect Extent
    {
        get
        {
            var extent = new SKRect(Head.X - 26, Head.Y - 37, Head.X + 26, Head.Y + 26);
            foreach (var joint in (Vector[])[FrontArm.Bend, FrontArm.End, BackArm.Bend, BackArm.End, FrontLeg.Bend, FrontLeg.End, BackLeg.Bend, BackLeg.End])
                extent.Union(new SKRect(joint.X - 11, joint.Y - 11, joint.X + 11, joint.Y + 11));
            return extent;
        }
    }

    private static Pose Of(float headTurn, Vector head, Vector neck, Vector shoulder, Vector elbow, Vector hand,
        Vector backShoulder, Vector backElbow, Vector backHand, Vector hip, Vector knee, Vector foot, Vector backKnee, Vector backFoot) =>
        new(head, headTurn, neck, new(shoulder, elbow, hand), new(backShoulder, backElbow, backHand), new(hip, knee, foot), new(hip, backKnee, backFoot));
}
