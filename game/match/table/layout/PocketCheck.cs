using System.Numerics;

namespace Rackmoor;

/// <summary>Whether balls get into one pocket, and out of sight in it.</summary>
internal sealed class PocketCheck(TableDesign design, PocketDesign pocket, CushionCutter cut, TableModel model)
{
    private const float Radius = BallMotions.Radius;

    private readonly PocketShape shape = design.ShapeOf(pocket);

    private Vector2 CatchingPoint => cut.ToTable(new(0, -shape.CatchDistance));

    /// <summary>The first rule that the pocket breaks.</summary>
    public string? FindFault() => Rules().FirstOrDefault(rule => !rule.Holds()).Fault;

    private IEnumerable<(Func<bool> Holds, string Fault)> Rules() =>
    [
        (() => !design.Cushions.Any(cushion => cut.IsPointContained(cushion.Points[0])), "lies where a cushion begins: begin it in the middle of a rail"),
        (() => design.Cushions.Any(cushion => cushion.Points.Any(cut.IsPointContained)), "has no point of a cushion in its mouth"),
        (() => !IsCrossedAtCorner(), "is crossed by a cushion exactly at a corner of its outline"),
        (() => cut.IntersectPoints.Count == 2, "is not crossed by cushions on both sides of its mouth"),
        (IsMouthOpen, "has a mouth that no ball gets through"),
        (() => pocket.MoreAims.All(IsInReach), "is aimed at where no ball drops into it"),
        (() => shape.PullDistance > 0 && shape.PullDistance + shape.CatchDistance > 2 * shape.CatchRadius, "pulls balls to a point that is not far enough behind it"),
        (HasRoom, "has no room for a caught ball to get away from its catching point"),
        (AreJawsMarked, "has a jaw circle that does not hold all of the hole but the corners of its mouth"),
    ];

    private bool IsCrossedAtCorner() =>
        cut.BorderPoints is [var first, .., var last]
        && cut.GetCorners().Any(corner => Vector2.Distance(corner, first) < 0.001f || Vector2.Distance(corner, last) < 0.001f);

    private bool IsMouthOpen() => IsWayIn(FindPlaceBeforeMouth());

    private bool IsInReach(Vector2 aim) =>
        Vector2.Distance(aim, CatchingPoint) <= Vector2.Distance(FindPlaceBeforeMouth(), CatchingPoint) && IsWayIn(aim);

    private Vector2 FindPlaceBeforeMouth() =>
        (cut.IntersectPoints[0] + cut.IntersectPoints[1]) / 2 + Geometry.Math.RotateVector(new(0, -Radius), cut.Rotation);

    /// <summary>Rolls a ball from there to the catching point.</summary>
    private bool IsWayIn(Vector2 from)
    {
        var placement = new BallPlacement(model, new(0));
        return Enumerable.Range(0, 11).All(i => placement.IsBallInBounds(Vector2.Lerp(from, CatchingPoint, i / 10f), Radius));
    }

    private bool HasRoom()
    {
        var depth = shape.Form == HoleForm.Rectangle ? shape.Size.Y / 2 : shape.Radius;
        return depth - Radius + shape.CatchDistance > 2 * shape.CatchRadius;
    }

    private bool AreJawsMarked()
    {
        var built = shape.CreatePocket(cut);
        return !cut.IntersectPoints.Any(built.IsPointInCushionArea)
            && cut.BorderPoints.Zip(cut.BorderPoints.Skip(1)).All(ends => built.IsPointInCushionArea(ends.First) || built.IsPointInCushionArea(ends.Second));
    }
}
