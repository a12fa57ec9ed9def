/*
 * Creates a ring of light that fades out and then destroys its own node, so whoever enters it has
 * nothing to clean up.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A golden light around a pocket that has just caught a ball.</summary>
internal sealed record PocketFlash : Picture
{
    private const float Seconds = 0.7f;

    public static SceneNode Create(Vector2 place, float radius)
    {
        var light = new Image { Picture = new PocketFlash(), IsHitTarget = false };
        var node = new SceneNode("Flash", Place.Centre(5.2f * radius, 5.2f * radius, place.X, place.Y)) { light };
        // Runs on unscaled time, so a slowed or halted game doesn't hold the flash.
        light.FadeTo(0, Seconds).IgnoringTimeScale().LinkedTo(light).Then(node.Destroy);
        return node;
    }

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var (middle, reach) = (size / 2, size.X / 2);
        // The picture reaches 2.6 pocket radii from its centre, so the brightest stop, at 0.40,
        // lies at 1.04 radii: just outside the pocket's rim. Within 0.78 radii it stays clear.
        using var halo = Brush.Fill(Brush.Around(middle, reach, (0.30f, Color.Hex("#FFD84A").WithAlpha(0)), (0.40f, Color.Hex("#FFF0A8").WithAlpha(0.95f)), (0.52f, Color.Hex("#FFC93A").WithAlpha(0.6f)), (1, Color.Hex("#FFC93A").WithAlpha(0))));
        canvas.DrawCircle(middle.X, middle.Y, reach, halo);
    }
}
