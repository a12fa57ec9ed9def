namespace Runa;

public readonly record struct ColorKey(Color Color, float Time);

public readonly record struct AlphaKey(float Alpha, float Time);

/// <summary>A colour that changes from time 0 to 1. Its alpha has keys of its own. A single colour is a gradient too.</summary>
public sealed class Gradient
{
    public static readonly Gradient White = new([new(Color.White, 0)], [new(1, 0)]);

    private readonly ColorKey[] colorKeys;
    private readonly AlphaKey[] alphaKeys;

    public Gradient(IEnumerable<ColorKey> colorKeys, IEnumerable<AlphaKey> alphaKeys)
    {
        this.colorKeys = [.. colorKeys.OrderBy(static key => key.Time)];
        this.alphaKeys = [.. alphaKeys.OrderBy(static key => key.Time)];
        if (this.colorKeys.Length == 0 || this.alphaKeys.Length == 0)
        {
            throw new ArgumentException("A gradient needs at least one colour and one alpha.");
        }
    }

    public IReadOnlyList<ColorKey> ColorKeys => colorKeys;

    public IReadOnlyList<AlphaKey> AlphaKeys => alphaKeys;

    public static implicit operator Gradient(Color color) => Between(color);

    /// <summary>Through these colours, at equal distances.</summary>
    public static Gradient Between(params Color[] colors)
    {
        var last = Math.Max(1, colors.Length - 1);
        return new(
            colors.Select((color, i) => new ColorKey(color with { A = 1 }, i / (float)last)),
            colors.Select((color, i) => new AlphaKey(color.A, i / (float)last)));
    }

    public Color Evaluate(float time)
    {
        var next = 0;
        while (next < colorKeys.Length && colorKeys[next].Time <= time)
        {
            next++;
        }

        var (from, to) = (colorKeys[Math.Max(0, next - 1)], colorKeys[Math.Min(next, colorKeys.Length - 1)]);
        return Color.Lerp(from.Color, to.Color, Share(from.Time, to.Time, time)).WithAlpha(EvaluateAlpha(time));
    }

    private float EvaluateAlpha(float time)
    {
        var next = 0;
        while (next < alphaKeys.Length && alphaKeys[next].Time <= time)
        {
            next++;
        }

        var (from, to) = (alphaKeys[Math.Max(0, next - 1)], alphaKeys[Math.Min(next, alphaKeys.Length - 1)]);
        return float.Lerp(from.Alpha, to.Alpha, Share(from.Time, to.Time, time));
    }

    private static float Share(float from, float to, float time) => to > from ? Math.Clamp((time - from) / (to - from), 0, 1) : 0;
}
