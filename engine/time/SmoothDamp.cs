using System.Numerics;

namespace Runa;

/// <summary>
/// A spring that comes to rest at its target as fast as it can without swinging past it. The caller keeps the velocity from
/// step to step.
/// </summary>
public static class SmoothDamp
{
    private const float ShortestTime = 0.0001f;

    /// <param name="from">The value now.</param>
    /// <param name="to">Its target, which may move.</param>
    /// <param name="velocity">Starts at 0; changed by each step.</param>
    /// <param name="smoothTime">About the time that the way to the target takes.</param>
    /// <param name="deltaTime">The time of this step.</param>
    /// <param name="maxSpeed">The fastest that the value may change.</param>
    public static float Step(float from, float to, ref float velocity, float smoothTime, float deltaTime, float maxSpeed = float.PositiveInfinity)
    {
        var both = new Vector3(velocity, 0, 0);
        var next = Step(new Vector3(from, 0, 0), new(to, 0, 0), ref both, smoothTime, deltaTime, maxSpeed);
        velocity = both.X;
        return next.X;
    }

    public static Vector2 Step(Vector2 from, Vector2 to, ref Vector2 velocity, float smoothTime, float deltaTime, float maxSpeed = float.PositiveInfinity)
    {
        var both = new Vector3(velocity, 0);
        var next = Step(new Vector3(from, 0), new(to, 0), ref both, smoothTime, deltaTime, maxSpeed);
        velocity = both.AsVector2();
        return next.AsVector2();
    }

    public static Vector3 Step(Vector3 from, Vector3 to, ref Vector3 velocity, float smoothTime, float deltaTime, float maxSpeed = float.PositiveInfinity)
    {
        if (deltaTime <= 0)
        {
            return from;
        }

        smoothTime = Math.Max(smoothTime, ShortestTime);
        var way = from - to;
        var longest = maxSpeed * smoothTime;
        if (way.Length() > longest)
        {
            way *= longest / way.Length();
        }

        // The exact motion of the spring: (way + push * t) * e^(-rate * t).
        var rate = 2 / smoothTime;
        var push = velocity + way * rate;
        var decay = MathF.Exp(-rate * deltaTime);
        var target = from - way;
        var next = target + (way + push * deltaTime) * decay;
        velocity = (velocity - push * (rate * deltaTime)) * decay;

        // A fast start can carry it past: it stops at the target.
        if (Vector3.Dot(to - from, next - to) > 0)
        {
            velocity = Vector3.Zero;
            return to;
        }

        return next;
    }
}
