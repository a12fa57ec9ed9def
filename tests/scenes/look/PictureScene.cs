/*
 * Shows one coral disc of 300 by 300 and checks that its centre falls on half the screen size.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor.Scenes;

/// <summary>One painted picture in the middle of the window.</summary>
public sealed class PictureScene : TestScene
{
    protected override void Build()
    {
        var image = Add(new SceneNode("Disc", Place.Centre(300, 300)) { new Image { Picture = new Disc() } });
        Check("the picture lies in the middle of the window", () => Player.CentreOf(image) == Application.Screen.Size / 2);
    }

    private sealed record Disc : Picture
    {
        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            using var paint = new SKPaint { IsAntialias = true, Color = SKColors.Coral };
            // DrawOval takes a centre and two radii, so half the size serves for both and the disc
            // reaches its bounds.
            canvas.DrawOval(size.X / 2, size.Y / 2, size.X / 2, size.Y / 2, paint);
        }
    }
}
