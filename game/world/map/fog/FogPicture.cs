using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Clouds seen from above, row behind row. Copies side by side join without a seam.</summary>
/// <param name="HasEdge">It has none on its left side.</param>
internal sealed record FogPicture(bool HasEdge) : Picture
{
    public const float Width = 900;

    private const int PuffsInRow = 6;
    private const float RowHeight = 92;
    private const float Step = Width / PuffsInRow;

    public static readonly FogPicture Middle = new(false);
    public static readonly FogPicture Edge = new(true);

    /// <summary>Copies overlap a little: where two don't quite meet, the land would shine through.</summary>
    public override float Bleed => 2;

    public override int Coarseness => 2;

    public override bool IsSlow => true;

    public override void Paint(SKCanvas canvas, Vector2 size) => Strips.Paint(canvas, strip => PaintRows(strip, size));

    private void PaintRows(SKCanvas canvas, Vector2 size)
    {
        var random = new Random(7);
        for (var row = 0; row * RowHeight < size.Y + 160; row++)
        {
            var y = row * RowHeight - 30;
            var edge = HasEdge ? 190 + 70 * MathF.Sin(row * 1.1f) + 30 * MathF.Sin(row * 2.7f) : float.MinValue;
            var puffs = Enumerable.Range(0, PuffsInRow)
                .Select(i => (At: new Vector2((i + row % 2 * 0.5f + 0.3f * random.NextSingle()) * Step, y + 34 * random.NextSingle()), Radius: 104 + 44 * random.NextSingle()))
                .OrderBy(_ => random.Next()).ToArray();
            foreach (var copy in (int[])[-1, 0, 1])
            {
                foreach (var (at, radius) in puffs)
                {
                    var place = at + new Vector2(copy * Width, 0);
                    if (place.X > edge && place.X < Width + 200)
                    {
                        Add(canvas, CloudPuff.Near, place, radius);
                    }
                }
            }

            if (HasEdge)
            {
                // Small ones around the last of the row make its outline soft.
                Add(canvas, CloudPuff.Near, new(edge - 10, y + 44), 58);
                Add(canvas, CloudPuff.Near, new(edge + 34, y), 84);
            }
        }
    }

    private static void Add(SKCanvas canvas, CloudPuff puff, Vector2 middle, float radius)
    {
        canvas.Save();
        canvas.Translate(middle.X - radius, middle.Y - radius);
        puff.Paint(canvas, new(2 * radius));
        canvas.Restore();
    }
}
