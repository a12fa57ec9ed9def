using System.Numerics;
using Rackmoor;
using SkiaSharp;

namespace Korvelin.Rackmoor.Shop;

/// <summary>What lies behind the shop's cards: the sky, the city's roofs, and what floats in the air.</summary>
internal static class ShopScenery
{
    private const float SkylineHeight = 460;
    private const float SkylineRatio = 2140 / SkylineHeight;

    public static SceneNode Create(ShopItems theme)
    {
        var skyline = new SceneNode("Picture", Place.Fill())
        {
            new Image { Picture = new ImageFile(theme.Skyline), IsHitTarget = false },
            new AspectFitter { Mode = AspectMode.CoverParent, AspectRatio = SkylineRatio },
        };
        return new("Scenery", Place.Fill())
        {
            new SceneNode("Sky", Place.Fill()) { new KVGradientSlicedImage(new Plain(), theme.BackgroundColor) },
            new SceneNode("Sun", Place.At(0.2f, 1, 1240, 1240, 0, 560)) { new Image { Picture = new SunLight(theme.BackgroundColor.FillTopColor.Lighter(0.55f)), IsHitTarget = false } },

            // It ends behind the upper half of the cards, wherever these lie.
            new SceneNode("Skyline", Place.Middle(SkylineHeight, 450 - SkylineHeight / 2)) { skyline },
            ShopAir.Create(theme.ParticleEffect),
        };
    }

    private sealed record Plain : Picture
    {
        public override void Paint(SKCanvas canvas, Vector2 size) => canvas.DrawRect(0, 0, size.X, size.Y, new() { Color = SKColors.White });
    }

    private sealed record SunLight(Color Light) : Picture
    {
        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            using var light = Brush.Fill(Brush.Around(size / 2, size.X / 2, (0, Light.WithAlpha(0.8f)), (0.25f, Light.WithAlpha(0.42f)), (1, Light.WithAlpha(0))));
            canvas.DrawRect(0, 0, size.X, size.Y, light);
        }
    }
}
