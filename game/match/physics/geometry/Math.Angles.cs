using System.Numerics;

namespace Rackmoor.Geometry;

/// <summary>Plane geometry in table units. Angles are radians unless a name says degrees.</summary>
public static partial class Math
{
    private const float DegreesToRadians = 0.017453292f;
    private const float FullTurn = 6.2831855f;
    private const float HalfTurn = 3.1415927f;

    /// <summary>From the X axis to the point, counter-clockwise, in (-π, π].</summary>
    public static float CalculateAngle(Vector2 p) => (float)System.Math.Atan2(p.Y + 0.0, p.X + 0.0);

    /// <summary>The same angle in [0, 2π].</summary>
    public static float ClampAngle(float angle) =>
        float.Clamp(angle - MathF.Floor(angle / FullTurn) * FullTurn, 0, FullTurn);

    /// <summary>The shorter way round from one angle to another, in (-π, π].</summary>
    public static float CalculateAngleDistance(float start, float end)
    {
        var distance = ClampAngle(end) - ClampAngle(start);
        return distance > HalfTurn ? distance - FullTurn
            : distance <= -HalfTurn ? distance + FullTurn
            : distance;
    }

    public static Vector2 RotateVector(Vector2 v, float degrees)
    {
        var (sin, cos) = SinCos(degrees * DegreesToRadians);
        return new(v.X * cos - v.Y * sin, v.X * sin + v.Y * cos);
    }

    public static Vector2 PointInCircle(float angle, float radius)
    {
        var (sin, cos) = SinCos(angle);
        return new(cos * radius, sin * radius);
    }

    public static float ToRadians(float degrees) => degrees * DegreesToRadians;

    /// <summary>Rounded from the double's, so that every machine gets the same numbers, whoever made its maths library.</summary>
    public static (float Sin, float Cos) SinCos(float angle) => ((float)System.Math.Sin(angle), (float)System.Math.Cos(angle));
}
