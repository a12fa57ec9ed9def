using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The light that leaves a pocket in the middle of the picture: a soft beam downwards. The hole itself stays dark.</summary>
public sealed record PocketShine : Picture
{
    /// <summary>The hole's radius, as a share of the way that the light reaches.</summary>
    private const float Hole = 0.135f;

    private static readonly Color Light = Color.Hex("#FFE58A");

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var (middle, reach) = (size / 2, size.X / 2);
        using var fading = Brush.Around(
            middle, reach, (Hole, Light.WithAlpha(0)), (Hole + 0.02f, Light.WithAlpha(0.85f)), (0.2f, Light.WithAlpha(0.75f)), (0.5f, Light.WithAlpha(0.28f)), (1, Light.WithAlpha(0)));
        using var beam = SKShader.CreateSweepGradient(
            new(middle.X, middle.Y),
            [SKColors.Transparent, SKColors.White, SKColors.White, SKColors.Transparent],
            [0.05f, 0.2f, 0.3f, 0.45f]);
        using var paint = Brush.Fill(SKShader.CreateCompose(fading, beam, SKBlendMode.DstIn));
        canvas.DrawRect(0, 0, size.X, size.Y, paint);
    }
}
