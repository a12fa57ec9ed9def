using System.Numerics;
using Rackmoor;
using SkiaSharp;

namespace Korvelin.Rackmoor.Shop;

/// <summary>What lies behind the shop's cards: the sky, the city's roofs, and what floats in the air.</summary>
internal static class ShopScenery
{
    public static SceneNode Create(ShopItems theme) => new("Scenery", Place.Fill())
    {
        new Image { Picture = new Backdrop(theme.BackgroundColor, theme.Skyline) },
        ShopAir.Create(theme.ParticleEffect),
    };

    /// <summary>All that stands still is one picture: behind scrolling cards it is drawn anew in each frame.</summary>
    private sealed record Backdrop(KVGradientSlicedImageColors Sky, string Skyline) : Picture
    {
        private const float SunSize = 1240;
        private const float SkylineHeight = 460;
        private const float SkylineWidth = 2140;

        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            using (var sky = Brush.Fill(Brush.Down(0, size.Y, (0, Sky.FillTopColor), (1, Sky.FillBottomColor))))
            {
                canvas.DrawRect(0, 0, size.X, size.Y, sky);
            }

            PaintSun(canvas, new(size.X * 0.2f + SunSize * 0.3f, SunSize / 2 - 560));

            // It ends behind the upper half of the cards, wherever these lie.
            var skyline = new Vector2(SkylineWidth, SkylineHeight) * Math.Max(1, size.X / SkylineWidth);
            canvas.Translate((size.X - skyline.X) / 2, size.Y / 2 - 450 + (SkylineHeight - skyline.Y) / 2);
            new ImageFile(Skyline).Paint(canvas, skyline);
        }

        private void PaintSun(SKCanvas canvas, Vector2 centre)
        {
            var light = Sky.FillTopColor.Lighter(0.55f);
            using var sun = Brush.Fill(Brush.Around(centre, SunSize / 2, (0, light.WithAlpha(0.8f)), (0.25f, light.WithAlpha(0.42f)), (1, light.WithAlpha(0))));
            canvas.DrawCircle(centre.X, centre.Y, SunSize / 2, sun);
        }
    }
}
