using System.Numerics;

namespace Rackmoor;

/// <summary>Balls put on the table by hand, and the questions that come with it.</summary>
public sealed partial class Table
{
    public void RespotBall(Ball ball, Vector2 position, RespotRule rule)
    {
        Physics.Placement.RespotBall(ball.Index, position, rule);
        ball.UpdateShadow(lightSourcePosition);
    }

    public Vector2 FindClosestFit(Ball ball, bool considerBorder, Vector2 position) =>
        Physics.Placement.FindClosestFit(ball.Index, considerBorder, position);

    public bool IsLegalSpot(Ball ball, Vector2 point) => Physics.Placement.IsLegalSpot(ball.Index, point);

    public bool IsBallInBounds(Vector2 point, float radius) => Physics.Placement.IsBallInBounds(point, radius);

    public bool IsBallOverlappingAnyPocket(Ball ball, Vector2 position) =>
        Physics.Placement.IsBallOverlappingAnyPocket(ball.Index, position);

    public bool IsLineIntersectingCushions(Vector2 lineStart, Vector2 lineEnd, out Vector2 intersection) =>
        Physics.Placement.IsLineIntersectingCushions(lineStart, lineEnd, out intersection);

    public bool IsLineIntersectingCushionsAll(Vector2 lineStart, Vector2 lineEnd, out Vector2[] intersections) =>
        Physics.Placement.IsLineIntersectingCushionsAll(lineStart, lineEnd, out intersections);

    /// <summary>Casts find the cushions where balls bounce off them.</summary>
    private void SetCutSplineCollider()
    {
        const string Name = "Cushions";
        Node.FindChild(Name)?.DestroyNow();
        var cushions = new SceneNode(Name) { Layer = TableLayers.Cushions };
        foreach (var cushion in tableProperties!.GetCushions())
        {
            cushions.Add(new EdgeCollider { Points = [.. cushion.Segments.Select(segment => segment.PointA), cushion.Segments[0].PointA] });
        }

        cushions.Enter(Node);
    }
}
