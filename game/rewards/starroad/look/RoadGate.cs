/*
 * Builds the gate from which the road starts and paints its arch. Create stacks rays, arch, coach,
 * clouds and sparks, in that order from back to front. Paint makes one outline and uses it for
 * shadow, depth, metal and rim, then adds stars, bands and flag on top. The places of these
 * ornaments follow from the outline's outer radius, which is half the width.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A golden arch with a flag where the star road begins. In it stands the coach and waves.</summary>
internal sealed record RoadGate : Picture
{
    /// <summary>
    /// StarRoadRCYListAdapter also uses it to place the gate and to decide when to hide it.
    /// </summary>
    public const float Width = 370;

    /// <summary>
    /// A fixed thickness that doesn't grow with the picture, so the width must be more than twice
    /// this for an opening to remain.
    /// </summary>
    private const float Pillar = 58;

    private static readonly Color Gold = Color.Hex("#FFC02B");
    private static readonly Color Light = Color.Hex("#FFF2B0");
    private static readonly Color Brown = Color.Hex("#C8690C");

    /// <summary>For the flag.</summary>
    public override float Bleed => 90;

    /// <param name="barHeight">Of the road's bar, above the middle.</param>
    public static SceneNode Create(float barHeight) => new("Gate", Place.At(0, 0.5f, Width, 400, 0, barHeight + 186))
    {
        new SceneNode("Rays", Place.Centre(900, 900, 0, 30)) { new TurningRays { Color = Color.Hex("#FFD46A").WithAlpha(0.75f), Speed = 4, Cover = 0.7f } },
        new SceneNode("Arch", Place.Fill()) { new Image { Picture = new RoadGate(), IsHitTarget = false } },
        new SceneNode("Coach", Place.At(0.5f, 0, 236, 236)) { new Image { Picture = new ImageFile("coach/hello.webp"), IsHitTarget = false }, new Waving() },
        new SceneNode("Clouds", Place.At(0.5f, 0, 470, 120, -34, -80)) { new Image { Picture = new GateClouds(), IsHitTarget = false } },
        new SceneNode("Sparks", Place.Centre(10, 10, 0, 60)) { new ParticleSystem { Effect = Spark.Twinkle(new(230, 210), 4) }, new ParticleGraphic() },
    };

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var outer = size.X / 2;
        using var arch = Outline(size, outer);
        using (var shadow = Brush.Soft(Color.Hex("#0B0A3A").WithAlpha(0.5f), 14))
        {
            canvas.DrawPath(arch, shadow, 8, 12);
        }

        // Its depth, to the right and inside.
        using (var depth = Brush.Fill(Brush.Down(0, size.Y, (0, Brown), (1, Color.Hex("#8E3F12")))))
        {
            for (var aside = 12; aside > 0; aside -= 2)
            {
                // Six copies, from 12 down to 2 aside, lie close enough together to look like one
                // solid body. The metal then covers the place without an offset.
                canvas.DrawPath(arch, depth, aside, aside * 0.3f);
            }
        }

        using (var metal = Brush.Fill(Brush.Along(default, size * new Vector2(1, 0.5f), (0, Light), (0.22f, Gold.Lighter(0.25f)), (0.55f, Gold), (0.8f, Color.Hex("#F7A01C")), (1, Color.Hex("#F08A10")))))
        {
            canvas.DrawPath(arch, metal);
        }

        using (var rim = Brush.Line(Light, 5))
        {
            canvas.Save();
            // Only the inner half of the line, 2.5 wide, remains, so it doesn't spill onto the
            // depth. Restore lifts the clip again for the stars, bands and flag, which may pass
            // the edge.
            canvas.ClipPath(arch, SKClipOperation.Intersect, true);
            canvas.DrawPath(arch, rim);
            canvas.Restore();
        }

        // Half a pillar inside the outer edge is the middle of the metal: for a width of 370, 185
        // − 29 = 156.
        PaintStars(canvas, new(outer), outer - Pillar / 2);
        PaintBands(canvas, size.X, outer);
        // The pole's foot is 4 below the arch's top, so that it stands in the metal and not above
        // it.
        PaintFlag(canvas, new(outer, 4));
    }

    /// <summary>
    /// One closed path: up the left outside, over the top, down the right, then back along the
    /// inside. The opening therefore needs no second path to cut it out.
    /// </summary>
    private static SKPath Outline(Vector2 size, float outer) => Shapes.Build(path =>
    {
        path.MoveTo(0, size.Y);
        path.LineTo(0, outer);
        path.ArcTo(new SKRect(0, 0, size.X, 2 * outer), 180, 180, false);
        path.LineTo(size.X, size.Y);
        path.LineTo(size.X - Pillar, size.Y);
        path.LineTo(size.X - Pillar, outer);
        // Has the same centre as the outer arc. At a width of 370 it spans 58 to 312, a radius of
        // 127 against 185, and its negative sweep leads back over the top from right to left.
        path.ArcTo(new SKRect(Pillar, Pillar, size.X - Pillar, 2 * outer - Pillar), 0, -180, false);
        path.LineTo(Pillar, size.Y);
        path.Close();
    });

    private static void PaintStars(SKCanvas canvas, Vector2 middle, float radius)
    {
        for (var i = -3; i <= 3; i++)
        {
            // In radians from the top. The outermost stars lie at 1.32, about 76 degrees, and so
            // still on the round part above the pillars.
            var (sin, cos) = MathF.SinCos(i * 0.44f);
            // The cosine is negative because y grows downward; i = 0 gives the highest point.
            var at = middle + new Vector2(sin, -cos) * radius;
            using var star = Shapes.Star(at, i == 0 ? 25 : 16, 0.52f, 3);
            using var edge = Brush.Line(Color.Hex("#B4540A"), 5);
            // Drawn before the white, which covers the inner half of the line and leaves a thin
            // edge outside.
            canvas.DrawPath(star, edge);
            using var white = Brush.Fill(Brush.Down(at.Y - 20, at.Y + 20, (0, Color.White), (1, Color.Hex("#FFE69A"))));
            canvas.DrawPath(star, white);
        }
    }

    /// <summary>Two around each pillar.</summary>
    private static void PaintBands(SKCanvas canvas, float width, float top)
    {
        // Here top is the outer radius, where the arc turns into straight pillars; at 185 the
        // bands start at 199 and 277.
        foreach (var y in new[] { top + 14, top + 92 })
        {
            using var red = Brush.Fill(Brush.Down(y, y + 22, (0, Color.Hex("#FF6F86")), (1, Color.Hex("#C9234A"))));
            // Five wider than the pillar on both sides, so that it seems to go around it.
            canvas.DrawRoundRect(-5, y, Pillar + 10, 22, 8, 8, red);
            canvas.DrawRoundRect(width - Pillar - 5, y, Pillar + 10, 22, 8, 8, red);
        }
    }

    private static void PaintFlag(SKCanvas canvas, Vector2 foot)
    {
        // The gradient runs across the pole's width of 8, light on the left and brown on the
        // right, which makes it look round.
        using (var pole = Brush.Line(Brush.Along(foot - new Vector2(4, 0), foot + new Vector2(4, 0), (0, Light), (1, Brown)), 8))
        {
            canvas.DrawLine(foot.X, foot.Y, foot.X, foot.Y - 78, pole);
        }

        using var cloth = Shapes.Build(path =>
        {
            path.MoveTo(foot.X + 3, foot.Y - 78);
            path.CubicTo(foot.X + 34, foot.Y - 96, foot.X + 58, foot.Y - 60, foot.X + 98, foot.Y - 74);
            // The notch between the two tips: it lies 18 and 16 further in than they do.
            path.LineTo(foot.X + 80, foot.Y - 50);
            path.LineTo(foot.X + 96, foot.Y - 26);
            path.CubicTo(foot.X + 58, foot.Y - 14, foot.X + 34, foot.Y - 48, foot.X + 3, foot.Y - 30);
            path.Close();
        });
        var (bright, dark) = (Color.Hex("#FF5C74"), Color.Hex("#D8224A"));
        // Bright and dark take turns along the cloth, so that it seems to lie in folds.
        using var red = Brush.Fill(Brush.Along(foot, foot + new Vector2(98, 0), (0, bright), (0.4f, dark), (0.7f, bright), (1, dark)));
        canvas.DrawPath(cloth, red);
        using var star = Shapes.Star(foot + new Vector2(40, -53), 14, 0.5f, 2);
        using var white = Brush.Fill(Color.White);
        canvas.DrawPath(star, white);
        using var knob = Brush.Fill(Gold);
        // Painted last, over the pole's end. Its top is the flag's highest point, at 4 − 82 − 8 =
        // −86, just within the Bleed of 90; a longer pole needs a larger one.
        canvas.DrawCircle(foot.X, foot.Y - 82, 8, knob);
    }
}
