using System.Numerics;
using Rackmoor;
using SkiaSharp;

namespace Korvelin.Rackmoor.Promos;

/// <summary>The lit niche in which the best of a deal stands.</summary>
/// <param name="Color">Of its walls.</param>
/// <param name="Light">Where the light comes from, as a share of the height from the top.</param>
internal sealed record Niche(Color Color, float Light = 0.6f) : Picture
{
    public const float Radius = 24;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = new SKRect(0, 0, size.X, size.Y);
        var (light, mid, dark) = (Color.Shade(4, 0.9f, 1.28f).Lighter(0.16f), Color, Color.Shade(-4, 1.12f, 0.6f));
        using var clip = Shapes.Build(path => path.AddRoundRect(whole, Radius, Radius));
        canvas.Save();
        canvas.ClipPath(clip, SKClipOperation.Intersect, true);
        using (var wall = Brush.Fill(Brush.Around(new(size.X / 2, size.Y * Light), size.X * 0.56f, (0, light), (0.45f, mid), (1, dark))))
        {
            canvas.DrawRect(whole, wall);
        }

        var floor = size.Y * 0.74f;
        using (var ground = Brush.Fill(Brush.Down(floor, size.Y, (0, dark.WithAlpha(0)), (0.22f, dark.WithAlpha(0.5f)), (0.5f, mid.WithAlpha(0.75f)), (1, light.WithAlpha(0.85f)))))
        {
            canvas.DrawRect(0, floor, size.X, size.Y - floor, ground);
        }

        var shade = dark.Shade(0, 1, 0.5f);
        using (var top = Brush.Fill(Brush.Down(0, 60, (0, shade.WithAlpha(0.65f)), (1, shade.WithAlpha(0)))))
        {
            canvas.DrawRect(0, 0, size.X, 60, top);
        }

        canvas.Restore();
    }
}

/// <summary>Its rim, which lies over all that stands in it.</summary>
internal sealed record NicheRim(Color Color) : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var rim = Brush.Line(Color.Shade(-4, 1.12f, 0.42f), 3);
        canvas.DrawRoundRect(new SKRect(0, 0, size.X, size.Y).Shrink(1.5f), Niche.Radius - 1.5f, Niche.Radius - 1.5f, rim);
    }
}
