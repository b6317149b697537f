using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>A whole person in a pose: the pieces of wardrobe.txt, laid along the bones, under the portrait's head.</summary>
internal sealed class Figure
{
    /// <summary>The side of the square that figures are designed in.</summary>
    public const float Box = 200;

    /// <summary>A portrait's head on a figure.</summary>
    public const float HeadScale = 0.32f;

    // The lengths that the wardrobe is cut for.
    private const float TrunkLength = 54;
    private const float ArmBone = 29;
    private const float LegBone = 42;

    private readonly Pose _pose;
    private readonly Character _who;
    private readonly Build _build;
    private readonly SKColor _spot;
    private readonly Press _press;

    private Figure(Pose pose, Character who, SKColor spot, bool isBust)
    {
        _build = isBust ? who.Build.ForBust() : who.Build;
        (_pose, _who, _spot) = (pose.On(_build), who, spot);
        _press = new(spot, who.Skin, edge: isBust ? 2 : 3, shade: 3);

        Wear(new Fitting("cape", Outlines.Place(pose.Neck, pose.Wind, (_build.Shoulders, 1))));
        Wear(new Fitting("tail", Outlines.Place(pose.Hip, pose.Wind, (_build.Hips, _build.Stride))));
        if (!isBust)
            Wear(new Fitting("back", path => Outlines.Warped(path, point => OnTrunk(point, _build.Shoulders))));
        Head(isBehind: true);
        Arms(depth: -1);
        if (!isBust)
            Legs();
        Wear(new Fitting("trunk", path => Outlines.Warped(path, point => OnTrunk(point, _build.WidthAt(point.Y)))));
        Arms(depth: 0);
        Wear(new Fitting("collar", path => Outlines.Warped(path, point => OnTrunk(point, _build.Shoulders))));
        Head(isBehind: false);
        Arms(depth: 1);
    }

    /// <summary>The shapes in the square of 200, back to front.</summary>
    public static Print Draw(Pose pose, Character who, SKColor spot) => new Figure(pose, who, spot, isBust: false)._press.Print;

    /// <summary>Without legs or what is carried on the back, and in finer lines, as a portrait enlarges them.</summary>
    public static Print DrawBust(Pose pose, Character who, SKColor spot) => new Figure(pose, who, spot, isBust: true)._press.Print;

    /// <summary>Dresses a part of the body, from the skin outwards.</summary>
    private void Wear(params Fitting[] fittings)
    {
        _press.Add(Stencils.Wardrobe["body"], "skin", fittings);
        foreach (var (name, ink) in _who.Clothes)
            _press.Add(Stencils.Wardrobe[name], ink, fittings);
    }

    /// <summary>The trunk bows with the spine, and its middle line turns the way that the face does.</summary>
    private Vector OnTrunk(Vector point, float width)
    {
        var spine = _pose.Hip - _pose.Neck;
        var along = point.Y / TrunkLength;
        var turned = _pose.Look * 2.6f * Math.Max(0, 1 - point.X * point.X / 300);
        var bowed = _pose.Arch * MathF.Sin(Math.Clamp(along, 0, 1) * MathF.PI);
        return _pose.Neck + spine * along + spine.Across() * ((point.X + turned) * width + bowed);
    }

    private void Head(bool isBehind)
    {
        var size = HeadScale * _build.Head;
        var neck = _pose.Neck + (_pose.Hip - _pose.Neck).Unit() * _build.Stoop;
        var place = Outlines.Place(neck, _pose.HeadTurn, (size, size)).PreConcat(Outlines.Shift(-Portrait.Neck));
        _press.Print.Add(Portrait.DrawHead(_who, _spot, _pose, isBehind), place);
    }

    private void Arms(int depth)
    {
        if (DepthOf(_pose.BackArm) == depth)
            Arm(_pose.BackArm, _who.Things.LastOrDefault());
        if (DepthOf(_pose.FrontArm) == depth)
            Arm(_pose.FrontArm, _who.Things.FirstOrDefault());
    }

    /// <summary>A sleeve comes out of its armhole where it can; before the trunk it would look pinned on.</summary>
    private int DepthOf(Limb arm) =>
        arm is { Depth: 0, IsClear: true } && Worn(stencil => stencil is { Place: "upper", Way: Way.Cloth }) != null ? -1 : arm.Depth;

    private void Arm(Limb arm, Piece? thing)
    {
        var forearm = arm.End - arm.Bend;
        var side = forearm.X < 0 ? -1 : 1;
        Wear(Bone("upper", arm.Root, arm.Bend, ArmBone, _build.Arms * side), Bone("fore", arm.Bend, arm.End, ArmBone, _build.Arms * side));

        var aim = arm.Aim ?? forearm.Angle();
        var grip = Outlines.Place(arm.End + forearm.Unit() * (6 * _build.Hands), aim, (1, Math.Abs(aim) > 90 ? -1 : 1));
        var wrist = Outlines.Place(arm.End, forearm.Angle(), (_build.Hands, _build.Hands * side));
        var hand = arm.Hand == "hold" ? "fist" : arm.Hand;
        Hold("prop");
        if (Worn("hand") is { } mitt)
            _press.Add(Stencils.Wardrobe[mitt.Name], mitt.Ink, new Fitting("hand", wrist));
        else
            _press.Add(Stencils.Wardrobe["hands"], Worn("glove")?.Ink ?? "skin", new Fitting(hand, wrist));
        Hold("cover");

        void Hold(string place)
        {
            if (arm.Hand == "hold" && thing != null)
                _press.Add(Stencils.Props[thing.Name], thing.Ink, new Fitting(place, grip));
        }
    }

    /// <summary>The garment that has something for that place.</summary>
    private Piece? Worn(string place) => Worn(stencil => stencil.Place == place);

    private Piece? Worn(Func<Stencil, bool> has) => _who.Clothes.FirstOrDefault(piece => Stencils.Wardrobe[piece.Name].Any(has));

    private void Legs()
    {
        Wear(new Fitting("lining", path => Outlines.Warped(path, OnSkirt)));
        Leg(_pose.BackLeg);
        Leg(_pose.FrontLeg);
        Wear(new Fitting("skirt", path => Outlines.Warped(path, OnSkirt)));
    }

    private void Leg(Limb leg)
    {
        Vector thigh = (leg.Bend - leg.Root).Unit(), shin = (leg.End - leg.Bend).Unit();

        // Knee and toes point the same way.
        var side = thigh.X * shin.Y - thigh.Y * shin.X < -0.3f ? -1 : 1;
        var toes = leg.Aim ?? shin.Angle() - side * 48;
        Vector mirror = leg.Aim == 0 ? (side, 1) : (1, side);
        Wear(new Fitting("foot", Outlines.Place(leg.End, toes, mirror * _build.Feet)));
        Wear(Bone("thigh", leg.Root, leg.Bend, LegBone, _build.Legs * side), Bone("shin", leg.Bend, leg.End, LegBone, _build.Legs * side));
    }

    /// <summary>A skirt is stretched between the legs, which lie at 10 to either side, and stands off beyond them.</summary>
    private Vector OnSkirt(Vector point)
    {
        var (back, front) = (Along(_pose.BackLeg), Along(_pose.FrontLeg));
        var leg = point.X < 0 ? _pose.BackLeg : _pose.FrontLeg;
        var beyond = (point.X - Math.Clamp(point.X, -10, 10)) * _build.Legs;
        var down = Vector.Lerp(leg.Bend - leg.Root, leg.End - leg.Bend, Math.Clamp(point.Y / LegBone - 0.5f, 0, 1));
        return Vector.Lerp(back, front, Math.Clamp(point.X / 20 + 0.5f, 0, 1)) + down.Across() * beyond;

        Vector Along(Limb limb) => point.Y switch
        {
            < 0 => limb.Root + (_pose.Hip - _pose.Neck).Unit() * point.Y,
            < LegBone => Vector.Lerp(limb.Root, limb.Bend, point.Y / LegBone),
            _ => Vector.Lerp(limb.Bend, limb.End, point.Y / LegBone - 1),
        };
    }

    private static Fitting Bone(string place, Vector from, Vector to, float length, float girth) =>
        new(place, Outlines.Place(from, (to - from).Angle(), ((to - from).Length / length, girth)));
}
