/*
 * Looks at the texture in squares of 16 pixels, from its top row down. For each column of squares
 * it keeps the height of the unbroken opaque run that ends at the current row, then searches for
 * the largest rectangle standing on that row. As only whole squares count, the result may be
 * smaller than the true largest one.
 */
using System.Runtime.InteropServices;

namespace Runa.Desktop;

/// <summary>Finds the largest rectangle of a texture through which nothing shows.</summary>
internal static class SolidPart
{
    /// <summary>Pixels of one side of the squares that are looked at.</summary>
    private const int Cell = 16;

    private const byte Opaque = byte.MaxValue;

    /// <returns>In pixels from the texture's lower left corner; empty if there is none.</returns>
    public static Rect Find(Texture2D texture)
    {
        var (best, size) = (new Rect(0, 0, 0, 0), 0f);
        var heights = new int[(texture.Width + Cell - 1) / Cell];
        for (var y = 0; y < texture.Height; y += Cell)
        {
            var bottom = Math.Min(y + Cell, texture.Height);
            for (var i = 0; i < heights.Length; i++)
            {
                // One pixel that is not opaque sets the column back to 0. The last row of squares
                // may add less than 16.
                heights[i] = IsSolid(texture, i * Cell, y, bottom) ? heights[i] + bottom - y : 0;
            }

            for (var i = 0; i < heights.Length; i++)
            {
                var height = heights[i];
                // Widened to the right, a rectangle is as high as its lowest column. Heights 32,
                // 16, 16 give areas 512, 512 and 768, so the third wins; of equal areas the first
                // found stays.
                for (var end = i; end < heights.Length && heights[end] > 0; end++)
                {
                    height = Math.Min(height, heights[end]);
                    var width = Math.Min((end + 1) * Cell, texture.Width) - i * Cell;
                    if (width * height > size)
                    {
                        (best, size) = (new(i * Cell, texture.Height - bottom, width, height), width * height);
                    }
                }
            }
        }

        return best;
    }

    private static bool IsSolid(Texture2D texture, int x, int y, int bottom)
    {
        // The last square of a row is cut at the texture's right edge.
        var width = Math.Min(Cell, texture.Width - x);
        for (; y < bottom; y++)
        {
            foreach (var pixel in MemoryMarshal.Cast<byte, uint>(texture.Pixels).Slice(y * texture.Width + x, width))
            {
                if (pixel >> 24 != Opaque)
                {
                    return false;
                }
            }
        }

        return true;
    }
}
