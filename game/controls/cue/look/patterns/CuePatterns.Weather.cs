using System.Numerics;

namespace Rackmoor;

/// <summary>Snow and fire.</summary>
internal static partial class CuePatterns
{
    private static void Flakes(CueSkin skin, float length, CueColors c)
    {
        using (var night = Brush.Fill(Brush.Along(new(0, 0), new(length, 0), (0, Color.Lerp(c.Sleeve, c.Inlay, 0.25f)), (1, c.Sleeve.Shade(6, 1.1f, 0.62f)))))
        {
            skin.Colors.DrawRect(-1, -1, length + 2, High + 2, night);
        }

        var random = new Random(4);
        for (var i = 0; i < length / 2.4f; i++)
        {
            using var snow = Brush.Fill(c.Inlay.WithAlpha(0.35f + random.NextSingle() * 0.5f));
            skin.Colors.DrawCircle(random.NextSingle() * length, random.NextSingle() * High, 0.7f + random.NextSingle() * 1.3f, snow);
        }

        var count = Math.Max(1, (int)MathF.Round(length / 48));
        var step = length / count;
        for (var i = 0; i < count; i++)
        {
            Flake(new((i + 0.5f) * step, 50), 21, i * 9);
            Flake(new(i * step, 17), 12, 10 + i * 17);
            Flake(new(i * step, 84), 13, 25 + i * 13);
        }

        void Flake(Vector2 centre, float radius, float turn)
        {
            using var flake = Shapes.Build(b =>
            {
                for (var arm = 0; arm < 6; arm++)
                {
                    var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180 + arm * MathF.PI / 3);
                    Vector2 At(float along, float aside) => centre + new Vector2(cos * along - sin * aside, sin * along + cos * aside) * radius;
                    void Line(Vector2 from, Vector2 to)
                    {
                        b.MoveTo(from.X, from.Y);
                        b.LineTo(to.X, to.Y);
                    }

                    Line(centre, At(1, 0));
                    foreach (var (at, size) in new[] { (0.42f, 0.2f), (0.68f, 0.24f) })
                    {
                        Line(At(at, 0), At(at + size, size));
                        Line(At(at, 0), At(at + size, -size));
                    }
                }
            });
            using (var glow = Brush.SoftLine(Color.Hex("#0B2A55").WithAlpha(0.6f), 3.6f, 1.6f))
            {
                skin.Colors.DrawPath(flake, glow);
            }

            skin.Line(flake, c.Inlay, radius * 0.115f, Stuff.Inlay);
        }
    }

    private static void Flames(CueSkin skin, float length, CueColors c)
    {
        using (var night = Brush.Fill(Brush.Along(new(0, 0), new(length, 0), (0, c.Wrap.Darker(0.1f)), (0.7f, c.Wrap.Lighter(0.06f)), (1, c.Sleeve))))
        {
            skin.Colors.DrawRect(-1, -1, length + 2, High + 2, night);
        }

        foreach (var (share, width, color, shift) in new[]
        {
            (0.97f, 1.0f, c.Sleeve.Shade(-6, 1.1f, 0.72f), 0f), (0.82f, 0.86f, c.Sleeve.Lighter(0.05f), 1.5f), (0.62f, 0.68f, c.Metal, 2.5f), (0.44f, 0.48f, c.Inlay, 3.5f), (0.24f, 0.28f, Color.Hex("#FFF6D0"), 4f),
        })
        {
            foreach (var (y, tall) in new[] { (-2f, 0.8f), (24, 0.72f), (50, 1f), (76, 0.7f), (102, 0.85f) })
            {
                Tongue(y, length * share * tall, 17 * width, color, shift * ((int)y % 4 == 0 ? 1 : -1));
            }
        }

        void Tongue(float y, float reach, float half, Color color, float bend)
        {
            var (foot, tip) = (length + 2, length - reach);
            var sway = (y is 24 or 102 or 50 ? -1 : 1) * (7 + bend);
            using var tongue = Shapes.Build(b =>
            {
                b.MoveTo(foot, y - half);
                b.CubicTo(foot - reach * 0.30f, y - half * 1.5f + sway * 0.3f, foot - reach * 0.55f, y - half * 0.1f - sway * 1.1f, tip, y + sway * 0.7f);
                b.CubicTo(foot - reach * 0.62f, y + half * 0.5f + sway * 0.2f, foot - reach * 0.40f, y + half * 1.6f - sway * 0.4f, foot, y + half);
                b.Close();
            });
            using (var glow = Brush.Soft(color.WithAlpha(0.5f), 3))
            {
                skin.Colors.DrawPath(tongue, glow);
            }

            skin.Fill(tongue, color, Stuff.Lacquer with { Height = 0.55f });
        }
    }
}
