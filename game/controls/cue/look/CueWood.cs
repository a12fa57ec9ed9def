using SkiaSharp;

namespace Rackmoor;

/// <summary>What all cues have in common: grain, thread and the small ring of ticks that cue makers are proud of.</summary>
internal static class CueWood
{
    public static void PaintGrain(CueSkin skin, SKRect area, Color color, float strength)
    {
        var random = new Random(7);
        skin.Colors.Save();
        skin.Colors.ClipRect(area);
        for (var i = 0; i < 46; i++)
        {
            var y = area.Height * random.NextSingle();
            var x = area.Left + area.Width * (random.NextSingle() * 1.2f - 0.3f);
            var reach = area.Width * (0.3f + random.NextSingle() * 0.5f);
            using var vein = Brush.Line((i % 3 == 0 ? color.Lighter(0.5f) : color.Shade(-8, 1.1f, 0.45f)).WithAlpha(strength * (0.4f + random.NextSingle())), 0.5f + random.NextSingle() * 1.3f);
            using var path = Shapes.Build(b =>
            {
                b.MoveTo(x, y);
                b.CubicTo(x + reach * 0.3f, y + 3 - 6 * random.NextSingle(), x + reach * 0.7f, y + 4 - 8 * random.NextSingle(), x + reach, y + 3 - 6 * random.NextSingle());
            });
            skin.Colors.DrawPath(path, vein);
        }

        skin.Colors.Restore();
    }

    public static void PaintDashes(CueSkin skin, float from, float to, CueColors colors)
    {
        if (to - from < 2)
        {
            return;
        }

        const int Count = 14;
        var step = skin.Size.Y / Count;
        for (var i = 0; i < Count; i++)
        {
            skin.Fill(new SKRect(from, i * step + step * 0.2f, to, i * step + step * 0.8f), i % 2 == 0 ? colors.Inlay : colors.Metal, Stuff.Inlay);
        }
    }

    public static void PaintWrap(CueSkin skin, SKRect area, CueColors colors)
    {
        skin.Fill(area, colors.Wrap, Stuff.Thread);
        skin.Clip(area);
        var step = skin.Size.Y / 22;
        using var light = Brush.Line(Color.Lerp(colors.Wrap, colors.Sleeve, 0.4f).Lighter(0.22f).WithAlpha(0.55f), step * 0.36f);
        using var dark = Brush.Line(colors.Wrap.Darker(0.55f).WithAlpha(0.8f), step * 0.3f);
        for (var x = area.Left - 3 * step; x < area.Right; x += step)
        {
            using var thread = Shapes.Build(b =>
            {
                b.MoveTo(x, 0);
                b.LineTo(x + step * 2.4f, area.Height);
            });
            skin.Fill(thread, light, Stuff.Thread with { Height = 0.62f });
            skin.Colors.DrawPath(thread, dark, step * 0.5f, 0);
        }

        skin.Unclip();
    }
}
