namespace Runa;

public static class FloatExtensions
{
    /// <summary>Equal but for the rounding that calculations leave behind.</summary>
    public static bool IsAbout(this float a, float b) =>
        Math.Abs(a - b) < Math.Max(0.000001f * Math.Max(Math.Abs(a), Math.Abs(b)), 8 * float.Epsilon);
}
