using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Puffs from a side of the view inwards, as far as an edge that bulges.</summary>
/// <param name="Puff">What it is made of.</param>
/// <param name="Reach">How far it comes in.</param>
/// <param name="IsRight">It stands on the right side.</param>
/// <param name="Seed">Gives each bank other puffs.</param>
/// <param name="Hidden">So much of it, from its side on, always lies behind nearer banks, and is left out.</param>
public sealed record CloudBank(CloudPuff Puff, float Reach, bool IsRight, int Seed, float Hidden = 0) : Picture
{
    /// <summary>The view for which banks are composed; the lamp stands at its upper left.</summary>
    public static readonly Vector2 View = new(1600, 900);

    /// <summary>How far its edge swings in and out, and each of its balls besides.</summary>
    private const float Bulge = 48;
    private const float Jitter = 50;

    private static readonly Color LitSide = Color.Hex("#FFFBEE");
    private static readonly Color ShadySide = Color.Hex("#DCDDFF");

    /// <summary>Its edge comes in at least so far.</summary>
    public float Closed => Reach - Bulge - Jitter;

    /// <summary>With the balls at its edge, and what is left out.</summary>
    public float Width => Reach + Bulge + Jitter + 1.5f * Puff.Radius;

    public override bool IsSlow => true;

    public override int Coarseness => 2;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var puff = PaintPuff(canvas.TotalMatrix.ScaleX);
        canvas.Translate(IsRight ? 0 : -Hidden, 0);
        size.X += Hidden;
        var (random, radius) = (new Random(Seed), Puff.Radius);
        for (var y = -radius / 2; y < size.Y + radius; y += 0.74f * radius)
        {
            // From the outside in: the inmost puff lies on top, with small ones around its edge.
            var edge = Reach + Bulge * MathF.Sin(6 * y / size.Y + Seed) + Around(Jitter);
            for (var x = edge - MathF.Ceiling((edge + 0.6f * radius) / (1.05f * radius)) * 1.05f * radius; x < edge - radius / 2; x += 1.05f * radius)
            {
                Add(new(x + Around(0.2f * radius), y + Around(0.2f * radius)), 0.95f + Around(0.2f));
            }

            var (last, share) = (new Vector2(edge, y + Around(0.2f * radius)), 0.9f + Around(0.25f));
            foreach (var angle in (float[])[-1.1f, -0.35f, 0.45f])
            {
                Add(last + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * radius * share * 0.86f, 0.42f + Around(0.09f));
            }

            Add(last, share);
        }

        Light(canvas, size);

        float Around(float most) => most * (2 * random.NextSingle() - 1);

        void Add(Vector2 at, float share)
        {
            var reach = radius * share * (1 + 2 * Puff.Bleed / Puff.Size);
            canvas.DrawImage(puff, SKRect.Create((IsRight ? size.X - at.X : at.X) - reach, at.Y - reach, 2 * reach, 2 * reach), new SKSamplingOptions(SKFilterMode.Linear));
        }
    }

    /// <summary>One painting serves all.</summary>
    private SKImage PaintPuff(float scale)
    {
        var side = (int)MathF.Ceiling((Puff.Size + 2 * Puff.Bleed) * scale);
        using var surface = SKSurface.Create(new SKImageInfo(side, side, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Scale(scale);
        surface.Canvas.Translate(Puff.Bleed, Puff.Bleed);
        Puff.Paint(surface.Canvas, new(Puff.Size));
        return surface.Snapshot();
    }

    /// <summary>Warm towards the lamp, violet away from it.</summary>
    private void Light(SKCanvas canvas, Vector2 size)
    {
        var corner = new Vector2(IsRight ? size.X - View.X : 0, 0);
        using var light = Brush.Fill(Brush.Along(corner, corner + View, (0, LitSide), (1, ShadySide)));
        light.BlendMode = SKBlendMode.Modulate;
        canvas.DrawRect(0, 0, size.X, size.Y, light);
    }
}
