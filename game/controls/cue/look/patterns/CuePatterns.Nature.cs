using System.Numerics;

namespace Rackmoor;

/// <summary>Water, feathers, wool and leaves.</summary>
internal static partial class CuePatterns
{
    private static void Waves(CueSkin skin, float length, CueColors c)
    {
        const int Bands = 8;
        for (var k = 0; k < Bands; k++)
        {
            var top = -16 + k * 17f;
            var color = (k % 3) switch { 0 => Color.Lerp(c.Sleeve, c.Inlay, 0.30f), 1 => Color.Lerp(c.Sleeve, c.Inlay, 0.06f).Darker(0.12f), _ => Color.Lerp(c.Sleeve, c.Inlay, 0.68f) };
            using var band = Shapes.Build(b =>
            {
                b.MoveTo(-2, 140);
                for (var x = -2f; x <= length + 2; x += 2)
                {
                    b.LineTo(x, Crest(x, k, top));
                }

                b.LineTo(length + 2, 140);
                b.Close();
            });
            using (var shadow = Brush.Soft(Color.Black.WithAlpha(0.45f), 2.4f))
            {
                skin.Colors.Save();
                skin.Colors.Translate(0, -1.4f);
                skin.Colors.DrawPath(band, shadow);
                skin.Colors.Restore();
            }

            skin.Fill(band, color, Stuff.Lacquer with { Height = 0.35f + k % 2 * 0.2f });
            using var crest = Shapes.Build(b =>
            {
                b.MoveTo(-2, Crest(-2, k, top));
                for (var x = -2f; x <= length + 2; x += 2)
                {
                    b.LineTo(x, Crest(x, k, top));
                }
            });
            skin.Line(crest, k % 3 == 2 ? c.Metal : c.Inlay.WithAlpha(0.8f), k % 3 == 2 ? 2.2f : 1.1f, k % 3 == 2 ? Stuff.Brass : Stuff.Inlay);
        }

        static float Crest(float x, int k, float top) => top + 8.5f * MathF.Sin(x / 15 + k * 1.15f) + 3.5f * MathF.Sin(x / 7.3f + k * 2.1f);
    }

    private static void Scales(CueSkin skin, float length, CueColors c)
    {
        const float Row = 17, Wide = 20;
        var rows = (int)(length / Row) + 3;
        for (var i = rows; i >= -1; i--)
        {
            for (var k = -1; k <= 6; k++)
            {
                var (x, y) = (i * Row, (k + (i & 1) * 0.5f) * Wide);
                var share = Math.Clamp(x / length, 0, 1);
                using var scale = Shapes.Build(b =>
                {
                    b.MoveTo(x - 10, y - Wide * 0.52f);
                    b.LineTo(x + 10, y - Wide * 0.52f);
                    b.CubicTo(x + 19, y - Wide * 0.46f, x + 25, y - Wide * 0.2f, x + 29, y);
                    b.CubicTo(x + 25, y + Wide * 0.2f, x + 19, y + Wide * 0.46f, x + 10, y + Wide * 0.52f);
                    b.LineTo(x - 10, y + Wide * 0.52f);
                    b.Close();
                });
                var color = Color.Lerp(c.Inlay.Darker(0.03f), Color.Lerp(c.Sleeve, c.Metal, (i * 7 + k * 5) % 3 * 0.09f), Math.Clamp((share - 0.16f) * 2.4f, 0, 1));
                using (var shadow = Brush.Soft(Color.Black.WithAlpha(0.6f), 2))
                {
                    skin.Colors.Save();
                    skin.Colors.Translate(2, 0);
                    skin.Colors.DrawPath(scale, shadow);
                    skin.Colors.Restore();
                }

                using (var feather = Brush.Fill(Brush.Along(new(x, 0), new(x + 29, 0), (0, color.Darker(0.42f)), (0.6f, color), (1, Color.Lerp(color, c.Inlay, 0.5f)))))
                {
                    skin.Fill(scale, feather, Stuff.Lacquer with { Gloss = 0.5f, Height = 0.55f });
                }

                using var quill = Shapes.Build(b =>
                {
                    b.MoveTo(x, y);
                    b.LineTo(x + 24, y);
                });
                skin.Line(quill, color.Darker(0.45f).WithAlpha(0.7f), 1.1f, Stuff.Lacquer);
            }
        }
    }

    private static void Curls(CueSkin skin, float length, CueColors c)
    {
        using (var ground = Brush.Fill(c.Sleeve.Darker(0.25f)))
        {
            skin.Colors.DrawRect(-1, -1, length + 2, High + 2, ground);
        }

        var random = new Random(3);
        const float Step = 19;
        for (var i = -1; i * Step * 0.87f < length + 20; i++)
        {
            for (var k = -1; k <= 6; k++)
            {
                var centre = new Vector2(i * Step * 0.87f + random.NextSingle() * 3, (k + (i & 1) * 0.5f) * Step + random.NextSingle() * 3);
                var radius = 11f + random.NextSingle() * 1.6f;
                skin.Dome(centre, radius, Color.Lerp(c.Sleeve, c.Inlay, 0.72f + random.NextSingle() * 0.28f), Stuff.Thread with { Height = 0.6f, Gloss = 0.2f }, 0.75f);
                var turn = random.NextSingle() * MathF.Tau;
                var way = random.Next(2) * 2 - 1;
                using var curl = Shapes.Build(b =>
                {
                    for (var t = 0f; t <= 1; t += 0.04f)
                    {
                        var (sin, cos) = MathF.SinCos(turn + way * t * 9.2f);
                        var at = centre + new Vector2(cos, sin) * radius * (0.12f + 0.74f * t);
                        if (t == 0)
                        {
                            b.MoveTo(at.X, at.Y);
                        }
                        else
                        {
                            b.LineTo(at.X, at.Y);
                        }
                    }
                });
                skin.Line(curl, c.Wrap.Lighter(0.25f).WithAlpha(0.75f), 1.5f, Stuff.Thread with { Height = 0.45f });
            }
        }
    }

    private static void Leaves(CueSkin skin, float length, CueColors c)
    {
        float Stem(float x, float y) => y + 7 * MathF.Sin(x / 19);
        foreach (var middle in new[] { 50f, 0f, 100f })
        {
            using var stem = Shapes.Build(b =>
            {
                b.MoveTo(-2, Stem(-2, middle));
                for (var x = 0f; x <= length + 2; x += 3)
                {
                    b.LineTo(x, Stem(x, middle));
                }
            });
            skin.Line(stem, Color.Black.WithAlpha(0.4f), 3.6f, Stuff.Lacquer);
            skin.Line(stem, c.Metal, 2.2f, Stuff.Brass);
            for (var x = length + 4; x > -20; x -= 15)
            {
                Leaf(new(x, Stem(x, middle)), 180 + 42, 24);
                Leaf(new(x - 6, Stem(x - 6, middle)), 180 - 42, 24);
            }
        }

        for (var x = 8f; x < length; x += 30)
        {
            skin.Dome(new(x, 26), 2.8f, c.Inlay.Lighter(0.3f), Stuff.Inlay);
            skin.Dome(new(x, 75), 2.8f, c.Inlay.Lighter(0.3f), Stuff.Inlay);
        }

        void Leaf(Vector2 foot, float degrees, float size)
        {
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            Vector2 At(float along, float aside) => foot + new Vector2(cos * along - sin * aside, sin * along + cos * aside) * size;
            using var leaf = Shapes.Build(b =>
            {
                var (a1, a2, tip, b1, b2) = (At(0.2f, 0.28f), At(0.65f, 0.27f), At(1, 0), At(0.65f, -0.27f), At(0.2f, -0.28f));
                b.MoveTo(foot.X, foot.Y);
                b.CubicTo(a1.X, a1.Y, a2.X, a2.Y, tip.X, tip.Y);
                b.CubicTo(b1.X, b1.Y, b2.X, b2.Y, foot.X, foot.Y);
                b.Close();
            });
            skin.Inlay(leaf, c.Inlay, Stuff.Brass with { Metal = 0.35f, Height = 0.68f }, 2, 0.55f);
            using var rib = Shapes.Build(b =>
            {
                b.MoveTo(foot.X, foot.Y);
                b.LineTo(At(0.85f, 0).X, At(0.85f, 0).Y);
            });
            skin.Line(rib, c.Metal.Shade(-8, 1, 0.62f), 1, Stuff.Brass with { Height = 0.4f });
        }
    }
}
