namespace Rackmoor;

/// <summary>How high a flat shape rises at each of its pixels, when its edges are rounded.</summary>
internal sealed class HeightField
{
    private readonly int size;
    private readonly float[] heights;

    /// <param name="pixels">The flat shape, four bytes a pixel, alpha last.</param>
    /// <param name="size">Pixels on each side.</param>
    /// <param name="bevel">Width of the rounded edge, in pixels.</param>
    /// <param name="height">Of the top, as a share of the bevel; below zero the shape is sunk in.</param>
    public HeightField(ReadOnlySpan<byte> pixels, int size, float bevel, float height)
    {
        this.size = size;
        heights = new float[size * size];
        for (var i = 0; i < heights.Length; i++)
        {
            heights[i] = pixels[i * 4 + 3] > 127 ? 1e9f : 0;
        }

        EachLine(MeasureDistance);
        for (var i = 0; i < heights.Length; i++)
        {
            var inwards = 1 - Math.Min(MathF.Sqrt(heights[i]) / bevel, 1);
            heights[i] = bevel * height * MathF.Sqrt(1 - inwards * inwards);
        }

        var blur = Math.Max(1, (int)(bevel * 0.16f));
        EachLine((start, step) => Smooth(start, step, blur));
        EachLine((start, step) => Smooth(start, step, blur));
    }

    public (float X, float Y) GetSlope(int x, int y)
    {
        var row = y * size;
        return (
            (heights[row + Math.Min(x + 1, size - 1)] - heights[row + Math.Max(x - 1, 0)]) / 2,
            (heights[Math.Min(y + 1, size - 1) * size + x] - heights[Math.Max(y - 1, 0) * size + x]) / 2);
    }

    /// <summary>Treats all columns, then all rows.</summary>
    private void EachLine(Action<int, int> treat)
    {
        Parallel.For(0, size, x => treat(x, size));
        Parallel.For(0, size, y => treat(y * size, 1));
    }

    /// <summary>
    /// The squared distance to the nearest pixel outside: the lowest of the parabolas that stand on the line's pixels
    /// (Felzenszwalb and Huttenlocher).
    /// </summary>
    private void MeasureDistance(int start, int step)
    {
        var values = new float[size];
        var feet = new int[size];
        var borders = new float[size + 1];
        for (var i = 0; i < size; i++)
        {
            values[i] = heights[start + i * step];
        }

        var last = 0;
        (borders[0], borders[1]) = (float.NegativeInfinity, float.PositiveInfinity);
        for (var i = 1; i < size; i++)
        {
            var border = Meet(i, feet[last]);
            while (border <= borders[last])
            {
                border = Meet(i, feet[--last]);
            }

            feet[++last] = i;
            (borders[last], borders[last + 1]) = (border, float.PositiveInfinity);
        }

        for (int i = 0, at = 0; i < size; i++)
        {
            while (borders[at + 1] < i)
            {
                at++;
            }

            var away = i - feet[at];
            heights[start + i * step] = away * away + values[feet[at]];
        }

        float Meet(int a, int b) => (values[a] + (float)a * a - values[b] - (float)b * b) / (2 * (a - b));
    }

    private void Smooth(int start, int step, int reach)
    {
        var line = new float[size];
        for (var i = 0; i < size; i++)
        {
            line[i] = heights[start + i * step];
        }

        var sum = 0f;
        for (var i = -reach; i <= reach; i++)
        {
            sum += line[Math.Clamp(i, 0, size - 1)];
        }

        for (var i = 0; i < size; i++)
        {
            heights[start + i * step] = sum / (2 * reach + 1);
            sum += line[Math.Min(i + reach + 1, size - 1)] - line[Math.Max(i - reach, 0)];
        }
    }
}
