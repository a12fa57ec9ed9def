using System.Numerics;

namespace Korvelin.Core;

/// <summary>The curves on which things fly through the interface.</summary>
public static class BezierHelper
{
    public static Vector2 GetPositionInBezier(Vector2 start, Vector2 startControlPoint, Vector2 end, Vector2 endControlPoint, float time)
    {
        var rest = 1 - time;
        return start * (rest * rest * rest)
            + startControlPoint * (3 * rest * rest * time)
            + endControlPoint * (3 * rest * time * time)
            + end * (time * time * time);
    }

    /// <summary>Bends the way between two points, more the longer it is; the direction decides whether up or down.</summary>
    public static BezierControlPoints GetControlPointsPositions(Vector3 start, Vector3 end, float maximumOffset)
    {
        var way = end - start;
        var length = way.Length();
        var direction = length > 0.00001f ? way / length : Vector3.Zero;
        var offset = Math.Clamp(length / 75 * maximumOffset, 0, maximumOffset);
        var eighthOfTurn = (float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) + 180) / 45;
        var bend = new Vector3(0, eighthOfTurn % 2 < 1 ? -offset : offset, 0);
        var third = direction * (length / 3);
        return new(start + third + bend, start + 2 * third + bend);
    }

    public readonly record struct BezierControlPoints(Vector3 startControlPoint, Vector3 endControlPoint)
    {
        public Vector3 GetPosition(Vector3 start, Vector3 end, float time) => new(
            GetPositionInBezier(start.AsVector2(), startControlPoint.AsVector2(), end.AsVector2(), endControlPoint.AsVector2(), time), 0);
    }
}
