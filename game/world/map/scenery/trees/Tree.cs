using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <param name="Size">Its height.</param>
/// <param name="Width">From the stem to the edge of its crown, as a share of the size.</param>
/// <param name="Height">Of the crown's middle, as a share of the size.</param>
internal sealed record Tree(float Size, float Width, float Height, Action<SKCanvas, Vector2, float> Paint)
{
    public static Tree Round(float size, Color leaves) => new(size, 0.3f, 0.55f, (canvas, foot, height) => RoundTree.Paint(canvas, foot, height, leaves));
}
