using SkiaSharp;

namespace Rackmoor;

/// <summary>Lines that run around the stick or along it.</summary>
internal static partial class CuePatterns
{
    private static void Circuit(CueSkin skin, float length, CueColors c)
    {
        var middle = length / 2;
        var random = new Random(5);
        for (var lane = 0; lane < 9; lane++)
        {
            var y = 6 + lane * 11f;
            var reach = 24 + random.Next(3) * 14f;
            var bend = (lane - 4) * 3.2f;
            foreach (var side in new[] { -1, 1 })
            {
                var start = middle + side * 22;
                var end = Math.Abs(lane - 4) > 2 ? middle + side * (length / 2 - 10 - random.Next(20)) : middle + side * Math.Min(length / 2 + 5, 30 + reach + 40);
                using var trace = Shapes.Build(b =>
                {
                    b.MoveTo(Math.Abs(lane - 4) > 2 ? middle + side * random.Next(2, 16) : start, y);
                    b.LineTo(middle + side * (30 + reach * 0.4f), y);
                    b.LineTo(middle + side * (30 + reach * 0.4f + Math.Abs(bend)), y + bend * 0.6f);
                    b.LineTo(end, y + bend * 0.6f);
                });
                using (var glow = Brush.SoftLine(c.Inlay.WithAlpha(0.55f), 5, 3))
                {
                    skin.Colors.DrawPath(trace, glow);
                }

                skin.Line(trace, c.Inlay, 2.1f, Stuff.Inlay);
                skin.Dome(new(end, y + bend * 0.6f), 3.9f, c.Metal, Stuff.Brass);
                skin.Dome(new(end, y + bend * 0.6f), 1.5f, c.Wrap, Stuff.Lacquer, 0);
            }
        }

        for (var i = -3; i <= 3; i++)
        {
            skin.Fill(new SKRect(middle + i * 6 - 1.4f, 27, middle + i * 6 + 1.4f, 73), c.Metal, Stuff.Brass);
        }

        using var chip = Shapes.Build(b => b.AddRoundRect(new SKRoundRect(new SKRect(middle - 24, 32, middle + 24, 68), 4)));
        skin.Inlay(chip, c.Wrap.Lighter(0.06f), Stuff.Inlay, 3);
        using var heart = Shapes.Build(b => b.AddRoundRect(new SKRoundRect(new SKRect(middle - 13, 40, middle + 13, 60), 2)));
        using (var glow = Brush.SoftLine(c.Inlay, 4, 4))
        {
            skin.Colors.DrawPath(heart, glow);
        }

        skin.Fill(heart, c.Inlay, Stuff.Lacquer);
    }

    private static void Stripes(CueSkin skin, float length, CueColors c)
    {
        using (var fur = Brush.Fill(Brush.Down(0, High, (0, c.Sleeve.Darker(0.1f)), (0.5f, Color.Lerp(c.Sleeve, c.Metal, 0.75f).Lighter(0.12f)), (1, c.Sleeve.Darker(0.1f)))))
        {
            skin.Colors.DrawRect(-1, -1, length + 2, High + 2, fur);
        }

        var count = Math.Max(2, (int)MathF.Round(length / 19));
        var step = length / count;
        var random = new Random(11);
        for (var i = 0; i <= count; i++)
        {
            foreach (var side in new[] { 0, 1 })
            {
                var x = (i + side * 0.5f) * step;
                var reach = 46 + random.NextSingle() * 20;
                var width = step * (0.30f + random.NextSingle() * 0.1f);
                var lean = 9 + random.NextSingle() * 8;
                using var stripe = Shapes.Build(b =>
                {
                    float Y(float y) => side == 0 ? y : High - y;
                    b.MoveTo(x - width, Y(-2));
                    b.CubicTo(x - width * 0.9f, Y(reach * 0.35f), x + lean * 0.2f - width * 0.9f, Y(reach * 0.6f), x + lean, Y(reach));
                    b.CubicTo(x + lean * 0.5f + width * 0.5f, Y(reach * 0.62f), x + width * 1.2f, Y(reach * 0.3f), x + width, Y(-2));
                    b.Close();
                });
                skin.Fill(stripe, c.Inlay, Stuff.Lacquer);
            }
        }
    }

    private static void Spiral(CueSkin skin, float length, CueColors c)
    {
        var count = Math.Max(1, (int)MathF.Round(length / 34));
        var step = length / count;
        for (var i = -4; i <= count + 1; i++)
        {
            Band(i * step, step * 0.46f, c.Inlay, Stuff.Lacquer with { Height = 0.62f });
            Band(i * step + step * 0.66f, step * 0.12f, c.Wrap.Lighter(0.1f), Stuff.Lacquer);
        }

        void Band(float x, float width, Color color, Stuff stuff)
        {
            const float Slant = 78;
            using var band = Shapes.Polygon(new(x, -1), new(x + width, -1), new(x + width + Slant, High + 1), new(x + Slant, High + 1));
            skin.Inlay(band, color, stuff, 1.2f, 0.35f);
        }
    }
}
