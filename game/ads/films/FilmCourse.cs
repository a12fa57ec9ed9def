namespace Rackmoor;

/// <summary>How a film goes, in seconds: a look at the balls, the stroke, the last of them in slow motion, and a moment of rest.</summary>
/// <param name="LastDrop">From the stroke until the last ball drops.</param>
public readonly record struct FilmCourse(float LastDrop)
{
    public const float Look = 1;
    public const float Stroke = 2.2f;

    private const float SlowPart = 0.6f;
    private const float Rest = 1;

    public float Length => Stroke + LastDrop + SlowPart + Rest;

    private float SlowFrom => Stroke + LastDrop - SlowPart;

    /// <summary>How far the shot has come when the film has come so far.</summary>
    public float GetShotTime(float time)
    {
        var slow = Math.Clamp(time - SlowFrom, 0, 2 * SlowPart);
        return Math.Max(0, time - Stroke - slow / 2);
    }
}
