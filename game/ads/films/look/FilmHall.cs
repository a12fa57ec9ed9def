/*
 * Paints the hall in layers: a dark ground, a shine around the centre, then the projector's beam
 * with specks of dust in it. Strips.Paint calls back with a canvas, and the callback places
 * everything by the whole picture's size. Its result must therefore depend on nothing but that
 * size, which is also why the dust is drawn from a fixed seed.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A dark hall: a projector's light falls from the upper left onto the middle.</summary>
internal sealed record FilmHall : Picture
{
    private const int Specks = 90;

    public override int Coarseness => 2;

    public override void Paint(SKCanvas canvas, Vector2 size) => Strips.Paint(canvas, part =>
    {
        using (var dark = Brush.Fill(Brush.Around(size * 0.46f, size.X * 0.62f, (0, Color.Hex("#4B48B4")), (0.45f, Color.Hex("#29257A")), (0.8f, Color.Hex("#130F45")), (1, Color.Hex("#0B0930")))))
        {
            part.DrawRect(0, 0, size.X, size.Y, dark);
        }

        // What the table throws back.
        using (var shine = Brush.Fill(Brush.Around(size / 2, size.X * 0.5f, (0, Color.Hex("#8F8BFF").WithAlpha(0.5f)), (0.5f, Color.Hex("#8F8BFF").WithAlpha(0.28f)), (1, Color.Hex("#8F8BFF").WithAlpha(0)))))
        {
            part.DrawRect(0, 0, size.X, size.Y, shine);
        }

        PaintBeam(part, size);
    });

    private static void PaintBeam(SKCanvas canvas, Vector2 size)
    {
        // Outside the picture, beyond its upper left corner, so the cones' common tip stays out of
        // sight.
        var lamp = new Vector2(-40, -60);
        var (way, reach) = (size * 0.62f - lamp, size.X * 1.3f);
        var middle = MathF.Atan2(way.Y, way.X);
        // Half angles in radians. The cones share one axis, so the light adds up towards the
        // middle, where all three overlap.
        foreach (var (half, blur) in new[] { (0.36f, 46f), (0.24f, 30f), (0.12f, 20f) })
        {
            // The far edge can't be seen as a line: even in the widest cone it is 1.3 * cos(0.36)
            // = 1.22 widths away, and the light ends at 1.02.
            using var cone = Shapes.Polygon(lamp, lamp + Turn(middle - half), lamp + Turn(middle + half));
            using var light = Brush.Fill(Brush.Around(lamp, size.X * 1.02f, (0, Color.Hex("#C9C6FF").WithAlpha(0.39f)), (0.35f, Color.Hex("#A49EFF").WithAlpha(0.2f)), (1, Color.Hex("#8C86FF").WithAlpha(0))));
            using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
            light.MaskFilter = soft;
            canvas.DrawPath(cone, light);
        }

        // The same seed gives the same specks at each call; another order of the draws below would
        // scatter them differently.
        var random = new Random(4);
        for (var i = 0; i < Specks; i++)
        {
            var (far, aside) = (random.NextSingle(), random.NextSingle() - 0.5f);
            using var speck = Brush.Soft(Color.White.WithAlpha(0.10f + 0.25f * random.NextSingle()), 1.2f);
            // The specks fan out from the corner: at far = 1 they lie between 0.245 and 0.995 of
            // the height. The fourth power keeps most small: a draw of 0.5 gives a radius of 0.94,
            // and the largest stays below 3.
            canvas.DrawCircle(size.X * far, size.Y * far * (0.62f + 0.75f * aside), 0.8f + 2.2f * MathF.Pow(random.NextSingle(), 4), speck);
        }

        Vector2 Turn(float angle) => new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * reach;
    }
}
