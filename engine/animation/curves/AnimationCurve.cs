namespace Runa;

/// <summary>A number that changes over time, drawn smoothly through its keys. Before the first and after the last it stands still.</summary>
public sealed class AnimationCurve
{
    private readonly CurveKey[] keys;

    /// <param name="keys">In any order.</param>
    public AnimationCurve(params IEnumerable<CurveKey> keys)
    {
        this.keys = [.. keys.OrderBy(key => key.Time)];
        foreach (var key in this.keys)
        {
            Finite.Require(key.Time, "A key's time", nameof(AnimationCurve));
            Finite.Require(key.Value, "A key's value", nameof(AnimationCurve));
        }
    }

    public IReadOnlyList<CurveKey> Keys => keys;

    /// <summary>The last key's time: where the curve comes to rest.</summary>
    public float LastTime => keys.Length == 0 ? 0 : keys[^1].Time;

    public static AnimationCurve Constant(float value) => new(new CurveKey(0, value));

    public static AnimationCurve Linear(float startTime, float startValue, float endTime, float endValue) =>
        Lines((startTime, startValue), (endTime, endValue));

    /// <summary>Starts and ends gently.</summary>
    public static AnimationCurve EaseInOut(float startTime, float startValue, float endTime, float endValue) =>
        new(new CurveKey(startTime, startValue), new CurveKey(endTime, endValue));

    /// <summary>Straight lines from point to point.</summary>
    public static AnimationCurve Lines(params IReadOnlyList<(float Time, float Value)> points) =>
        Through(points, (before, after) => (before, after));

    /// <summary>One smooth line through all points; at peaks it lies flat, so that it never goes beyond them.</summary>
    public static AnimationCurve Smooth(params IReadOnlyList<(float Time, float Value)> points) => Through(points, (before, after) =>
    {
        var slope = MathF.Sign(before) == MathF.Sign(after) ? 2 / ((1 / before) + (1 / after)) : 0;
        return (slope, slope);
    });

    public float Evaluate(float time)
    {
        if (keys.Length == 0)
        {
            return 0;
        }

        if (time <= keys[0].Time)
        {
            return keys[0].Value;
        }

        for (var i = 1; i < keys.Length; i++)
        {
            if (time < keys[i].Time)
            {
                return Between(keys[i - 1], keys[i], time);
            }
        }

        return keys[^1].Value;
    }

    private static float Between(in CurveKey from, in CurveKey to, float time)
    {
        if (!float.IsFinite(from.OutTangent + to.InTangent))
        {
            return from.Value;
        }

        var length = to.Time - from.Time;
        var t = (time - from.Time) / length;
        var (t2, t3) = (t * t, t * t * t);
        return ((2 * t3) - (3 * t2) + 1) * from.Value
            + (t3 - (2 * t2) + t) * length * from.OutTangent
            + ((3 * t2) - (2 * t3)) * to.Value
            + (t3 - t2) * length * to.InTangent;
    }

    /// <param name="points">In the order of time.</param>
    /// <param name="tangents">From the slopes of the lines before and after a point to its two tangents.</param>
    private static AnimationCurve Through(IReadOnlyList<(float Time, float Value)> points, Func<float, float, (float In, float Out)> tangents)
    {
        return new(points.Select((point, i) =>
        {
            var (before, after) = (Slope(i - 1), Slope(i));
            var (arriving, leaving) = tangents(before ?? after ?? 0, after ?? before ?? 0);
            return new CurveKey(point.Time, point.Value, arriving, leaving);
        }));

        float? Slope(int i) => i < 0 || i + 1 >= points.Count
            ? null
            : (points[i + 1].Value - points[i].Value) / (points[i + 1].Time - points[i].Time);
    }
}
