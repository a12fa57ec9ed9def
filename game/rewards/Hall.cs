/*
 * Paints an indoor background in layers, each over the one before: wall, faint diamonds, four
 * beams, floor, a pool of light on the floor and a thin bright line where wall and floor meet.
 * Paint lets Strips call PaintAll with a canvas and the size of the whole picture, so all
 * coordinates refer to the whole. The horizon is worked out once from the height and Floor, and
 * the helpers get it as an argument. Y grows downwards.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A hall in the evening, in which the player gets something: lamps under the ceiling, a shining floor.</summary>
/// <param name="Wall">Where it is lit.</param>
/// <param name="Night">In its corners.</param>
/// <param name="Lamp">The light's.</param>
/// <param name="Floor">Where the floor begins, in units below the middle.</param>
internal sealed record Hall(Color Wall, Color Night, Color Lamp, float Floor) : Picture
{
    /// <summary>
    /// Distance between neighbouring places of the grid. As only every second place is filled, the
    /// diamonds of one row stand 120 apart.
    /// </summary>
    private const float Diamond = 60;

    public static readonly Hall Blue = new(Color.Hex("#4A36B4"), Color.Hex("#1B1458"), Color.Hex("#A98BFF"), 144);

    public static readonly Hall Purple = new(Color.Hex("#6B3FB0"), Color.Hex("#2A1458"), Color.Hex("#D79BFF"), 248);

    public override int Coarseness => 2;

    public override void Paint(SKCanvas canvas, Vector2 size) => Strips.Paint(canvas, strip => PaintAll(strip, size));

    private void PaintAll(SKCanvas canvas, Vector2 size)
    {
        // With a height of 1000 and a Floor of 144 the horizon lies at 500 + 144 = 644.
        var horizon = size.Y / 2 + Floor;
        Fill(canvas, new(0, 0, size.X, horizon), Brush.Around(new(size.X / 2, horizon * 0.72f), size.X * 0.62f, (0, Wall.Lighter(0.18f)), (0.4f, Wall), (1, Night)));
        PaintDiamonds(canvas, size, horizon);
        // From and To are shares of the picture's width: where the lamp hangs and where its beam
        // lands. On a width of 1000 the first beam leads from 40 to 340. Width is half of the
        // beam's breadth at its lower end, and Light is its opacity at the top.
        ReadOnlySpan<(float From, float To, float Width, float Light)> lamps = [(0.04f, 0.34f, 250, 0.34f), (0.27f, 0.47f, 210, 0.26f), (0.73f, 0.55f, 210, 0.2f), (0.96f, 0.68f, 250, 0.24f)];
        foreach (var lamp in lamps)
        {
            PaintBeam(canvas, size.X * lamp.From, size.X * lamp.To, lamp.Width, horizon, lamp.Light);
        }

        // Has to come after the beams: they reach 60 units below the horizon, and the floor covers
        // their ends.
        Fill(canvas, new(0, horizon, size.X, size.Y), Brush.Down(horizon, size.Y, (0, Night.Shade(4, 1, 1.5f)), (0.2f, Wall.Shade(4, 1, 0.86f)), (1, Night.Shade(0, 1, 0.8f))));
        canvas.Save();
        canvas.ClipRect(new(0, horizon, size.X, size.Y));
        // Puts the origin in the middle of the pool, about a third of the way down the floor. It
        // must come before Scale, which would otherwise shrink this offset to a fifth too.
        canvas.Translate(size.X / 2, horizon + (size.Y - horizon) * 0.34f);
        // Flattens the circle drawn at the origin, and its gradient with it, into an ellipse five
        // times as wide as high.
        canvas.Scale(1, 0.2f);
        using (var pool = Brush.Fill(Brush.Around(Vector2.Zero, size.X * 0.56f, (0, Lamp.Lighter(0.35f).WithAlpha(0.6f)), (0.5f, Lamp.WithAlpha(0.25f)), (1, Lamp.WithAlpha(0)))))
        {
            canvas.DrawCircle(0, 0, size.X * 0.56f, pool);
        }

        canvas.Restore();
        // Uses the picture's own coordinates again, so it must follow Restore. The line is 3 units
        // high, half above and half below the horizon, and the clip would have cut off its upper
        // half.
        Fill(canvas, new(0, horizon - 1.5f, size.X, horizon + 1.5f), Brush.Along(default, new(size.X, 0), (0, Lamp.WithAlpha(0)), (0.5f, Lamp.Lighter(0.6f).WithAlpha(0.75f)), (1, Lamp.WithAlpha(0))));
    }

    private static void PaintDiamonds(SKCanvas canvas, Vector2 size, float horizon)
    {
        using var light = Brush.Fill(Color.White.WithAlpha(0.035f));
        canvas.Save();
        canvas.ClipRect(new(0, 0, size.X, horizon));
        // Goes on a little past the horizon, so that no gap is left above it; the clip cuts off
        // the rest. With a horizon of 644 the last row is 11, with its middle at 640.
        for (var y = 0; y * Diamond < horizon + Diamond; y++)
        {
            // Counted from the middle of the picture. With a width of 600, x runs from -6 to 5; a
            // diamond in column 6 would begin at 304, beyond the right edge at 300.
            for (var x = -(int)(size.X / Diamond / 2) - 1; x * Diamond < size.X / 2 + Diamond; x++)
            {
                // Works left of the middle as well: there the remainder of an odd sum is -1
                // instead of 1, but still not 0.
                if ((x + y) % 2 == 0)
                {
                    var middle = new Vector2(size.X / 2 + x * Diamond, y * Diamond - 20);
                    using var diamond = Shapes.Polygon(middle + new Vector2(0, -56), middle + new Vector2(56, 0), middle + new Vector2(0, 56), middle + new Vector2(-56, 0));
                    canvas.DrawPath(diamond, light);
                }
            }
        }

        canvas.Restore();
    }

    private void PaintBeam(SKCanvas canvas, float from, float to, float width, float horizon, float light)
    {
        // Starts above the upper edge of the picture, 44 units wide, and spreads on its way down.
        // The gradient has faded out at 40 units below the horizon, before the shape ends at 60,
        // so no hard lower edge appears.
        using (var beam = Shapes.Polygon(new(from - 22, -20), new(from + 22, -20), new(to + width, horizon + 60), new(to - width, horizon + 60)))
        using (var soft = Brush.Fill(Brush.Down(-20, horizon + 40, (0, Lamp.Lighter(0.5f).WithAlpha(light)), (0.5f, Lamp.WithAlpha(light * 0.42f)), (1, Lamp.WithAlpha(0)))))
        using (var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9))
        {
            soft.MaskFilter = blur;
            canvas.DrawPath(beam, soft);
        }

        using var glow = Brush.Fill(Brush.Around(new(from, -6), 120, (0, Color.White.WithAlpha(0.85f)), (0.25f, Lamp.Lighter(0.4f).WithAlpha(0.5f)), (1, Lamp.WithAlpha(0))));
        canvas.DrawCircle(from, -6, 120, glow);
    }

    private static void Fill(SKCanvas canvas, SKRect area, SKShader gradient)
    {
        using var paint = Brush.Fill(gradient);
        canvas.DrawRect(area, paint);
    }
}
