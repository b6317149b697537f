using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>A whole person in a pose, put together from tapered limbs and the portrait's head.</summary>
internal sealed class Figure
{
    /// <summary>The side of the square that figures are designed in.</summary>
    public const float Box = 200;

    private const float HeadScale = 0.31f;

    private readonly Print _print = new();
    private readonly SKColor _spot;
    private readonly SKColor _deep;
    private readonly float _build;

    private Figure(Pose pose, Character who, SKColor spot)
    {
        _spot = spot;
        _deep = spot.Darker(0.5f);
        _build = who.Head switch { "soft" => 0.86f, "strong" => 1.1f, "huge" => 1.26f, _ => 0.98f };

        Leg(pose.BackLeg, isBack: true);
        Arm(pose.BackArm, isBack: true);
        Leg(pose.FrontLeg, isBack: false);
        Jacket(pose);
        Belt(pose.Hip);
        Piece(Capsule(pose.Neck - (0, 2), 6.4f, pose.Head + (0, 8), 6.4f), _spot, _deep, 2);
        Head(pose, who);
        Arm(pose.FrontArm, isBack: false);
    }

    /// <summary>The shapes in the square of 200, back to front.</summary>
    public static Print Draw(Pose pose, Character who, SKColor spot) => new Figure(pose, who, spot)._print;

    /// <summary>A piece of the body: an ink line around it and the light from the upper left on it.</summary>
    private void Piece(SKPath path, SKColor light, SKColor shade, float shadeWidth)
    {
        _print.Add(path, Inks.Ink, line: 4);
        _print.Add(path, shade);
        _print.Add(Shapes.Moved(path, -shadeWidth, -shadeWidth), light, inside: path);
    }

    /// <summary>A narrow light along the upper left edge of dark cloth.</summary>
    private void Edge(SKPath path, float right, float down) =>
        _print.Add(path.Op(Shapes.Moved(path, right, down), SKPathOp.Difference), _spot, inside: path);

    private void Arm(Limb arm, bool isBack)
    {
        var upper = Capsule(arm.Root, 8.6f, arm.Bend, 6.8f);
        var lower = Capsule(arm.Bend, 7.6f, arm.End, 4.6f);
        Piece(upper.Op(lower, SKPathOp.Union), isBack ? _spot : Inks.Bone, isBack ? _deep : _spot, 3);

        var wrap = Capsule(Vector.Lerp(arm.Bend, arm.End, 0.5f), 6.3f, Vector.Lerp(arm.Bend, arm.End, 0.86f), 5.6f, hasRoundEnd: false);
        Piece(wrap, isBack ? Inks.Ink : _spot, isBack ? Inks.Ink : _deep, 2.2f);
        Fist(arm, isBack);

        var sleeve = Capsule(arm.Root, 10, Vector.Lerp(arm.Root, arm.Bend, 0.62f), 9, hasRoundEnd: false);
        Piece(sleeve, isBack ? _deep : Inks.Ink, Inks.Ink, 3);
        if (!isBack)
            Edge(sleeve, 3, 3.4f);
    }

    private void Fist(Limb arm, bool isBack)
    {
        var direction = arm.End - arm.Bend;
        var angle = MathF.Atan2(direction.Y, direction.X) * 180 / MathF.PI;
        var place = SKMatrix.CreateScale(_build, MathF.Abs(angle) > 90 ? -_build : _build)
            .PostConcat(SKMatrix.CreateRotationDegrees(angle))
            .PostConcat(SKMatrix.CreateTranslation(arm.End.X, arm.End.Y));

        var fist = Shapes.RoundCorners(Shapes.Polygon((-5, -7), (7, -8), (10, -4), (10, 5), (6, 8.5f), (-5, 7)), 5.5f);
        Piece(Shapes.Placed(fist, place), isBack ? _spot : Inks.Bone, isBack ? _deep : _spot.Paler(0.1f), 2.4f);
        var knuckles = SKPath.ParseSvgPathData("M9.5 -3.6L3 -3.2M10 0.6L3.4 0.8M8.6 4.8L-1 4.4L-2.5 1.2");
        _print.Add(Shapes.Placed(knuckles, place), Inks.Ink, line: 1.7f * _build);
    }

    private void Leg(Limb leg, bool isBack)
    {
        var (_, knee, foot) = leg;
        var shin = foot - knee;
        var toes = MathF.Abs(shin.Y) > MathF.Abs(shin.X) ? new Vector(1, 0.05f) : new Vector(shin.Y / shin.Length * 0.2f, -1);
        Piece(Capsule(foot, 6, foot + toes * 13 * _build, 4), isBack ? _spot : Inks.Bone, isBack ? _deep : _spot, 2);

        var thigh = Capsule(leg.Root + (isBack ? -3 : 3, 0), 12.5f, knee, 9.6f);
        var calf = Capsule(knee, 9.6f, Vector.Lerp(knee, foot, 0.9f), 9.4f, hasRoundEnd: false);
        var trousers = thigh.Op(calf, SKPathOp.Union);
        Piece(trousers, isBack ? _deep : Inks.Ink, Inks.Ink, 4);
        if (!isBack)
            Edge(trousers, 5, 4.5f);
    }

    private void Jacket(Pose pose)
    {
        Vector neck = pose.Neck, hip = pose.Hip, middle = (neck + hip) / 2;
        var shoulder = new Vector(7 * _build, -1);
        var jacket = Shapes.RoundCorners(Shapes.Polygon(pose.BackArm.Root + (-shoulder.X, shoulder.Y), neck + (-3, -7), neck + (5, -7),
            pose.FrontArm.Root + shoulder, hip + (13 * _build, 4), hip + (-12 * _build, 4)), 7);
        Piece(jacket, Inks.Bone, _spot, 9 * _build);

        var lapel = Shapes.Polygon(neck + (-9, -10), neck + (-3, -10), middle + (5, 2), neck + (10, -10), neck + (16, -8),
            middle + (5, 14), hip + (-2, 4), hip + (-7, 4), middle + (1, 10));
        _print.Add(lapel, Inks.Ink, inside: jacket);
    }

    private void Belt(Vector hip)
    {
        Strap(hip + (-11 * _build, 1), 4.6f, hip + (12 * _build, 1), 4.6f);
        Strap(hip + (3, 2), 3.2f, hip + (15, 22), 2.2f);
        Strap(hip + (2, 2), 3.2f, hip + (-2, 24), 2.2f);

        void Strap(Vector from, float fromWidth, Vector to, float toWidth) =>
            Piece(Capsule(from, fromWidth / _build, to, toWidth / _build), _spot, _deep, 2);
    }

    private void Head(Pose pose, Character who)
    {
        var scale = who.Head == "huge" ? HeadScale * 1.08f : HeadScale;
        var place = SKMatrix.CreateTranslation(-100, -104)
            .PostConcat(SKMatrix.CreateScale(scale, scale))
            .PostConcat(SKMatrix.CreateRotationDegrees(pose.HeadTurn))
            .PostConcat(SKMatrix.CreateTranslation(pose.Head.X, pose.Head.Y));
        _print.Add(Portrait.Draw(who, _spot, isHeadOnly: true), place);
    }

    /// <summary>A tapered limb between two points; its widths grow with the figure's build.</summary>
    private SKPath Capsule(Vector from, float fromWidth, Vector to, float toWidth, bool hasRoundEnd = true)
    {
        fromWidth *= _build;
        toWidth *= _build;
        var length = MathF.Max(0.1f, (to - from).Length);
        var side = new Vector(from.Y - to.Y, to.X - from.X) / length;
        var limb = Shapes.Polygon(from + side * fromWidth, to + side * toWidth, to - side * toWidth, from - side * fromWidth)
            .Op(Shapes.Disc(from.X, from.Y, fromWidth), SKPathOp.Union);
        return hasRoundEnd ? limb.Op(Shapes.Disc(to.X, to.Y, toWidth), SKPathOp.Union) : limb;
    }
}
