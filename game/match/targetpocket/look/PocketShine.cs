using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The light that leaves a pocket: a soft beam from the middle of the picture downwards.</summary>
public sealed record PocketShine : Picture
{
    private static readonly Color Light = Color.Hex("#FFE58A");

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var (middle, reach) = (size / 2, size.X / 2);
        using var fading = Brush.Around(
            middle, reach, (0, Light.WithAlpha(0.9f)), (0.2f, Light.WithAlpha(0.75f)), (0.5f, Light.WithAlpha(0.28f)), (1, Light.WithAlpha(0)));
        using var beam = SKShader.CreateSweepGradient(
            new(middle.X, middle.Y),
            [SKColors.Transparent, SKColors.White, SKColors.White, SKColors.Transparent],
            [0.05f, 0.2f, 0.3f, 0.45f]);
        using var paint = Brush.Fill(SKShader.CreateCompose(fading, beam, SKBlendMode.DstIn));
        canvas.DrawRect(0, 0, size.X, size.Y, paint);
    }
}
