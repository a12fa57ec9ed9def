/*
 * Paints the rounded, glassy ground in one color and wraps it in a blueprint, which ShopSections
 * gives to the segments whose cards share a shelf. The picture takes no hits. Paint works from
 * back to front: shadow, translucent body, then rim.
 */
using System.Numerics;
using Korvelin.Shop;
using Rackmoor;
using SkiaSharp;

namespace Korvelin.Rackmoor.Shop;

/// <summary>The ground that the cards of a row share.</summary>
internal sealed record ShopShelf(Color Color) : Picture
{
    private const float Radius = 38;

    public override float Bleed => 30;

    /// <summary>
    /// The height follows the card's: 540 + 28 = 568, so a shelf stays taller than its cards when
    /// CardHeight changes.
    /// </summary>
    public static Blueprint CreateTemplate(Color color) => new("Shelf", () => new("", Place.At(0, 1, 100, ShopSections.CardHeight + 28, 0, 4))
    {
        new HorizontalLayoutBackground { padding = new(16, 16) },
        new Image { Picture = new ShopShelf(color), IsHitTarget = false },
    });

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = new SKRect(0, 0, size.X, size.Y);
        using (var shadow = Brush.Soft(Color.Hex("#1A1450").WithAlpha(0.3f), 8))
        {
            canvas.DrawRoundRect(whole.Lower(6), Radius, Radius, shadow);
        }

        using (var glass = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Lighter(0.25f).WithAlpha(0.92f)), (1, Color.Darker(0.12f).WithAlpha(0.92f)))))
        {
            canvas.DrawRoundRect(whole, Radius, Radius, glass);
        }

        // The radius shrinks by the same 2 as the rectangle, which keeps the rim parallel to the
        // edge around the corners.
        using var rim = Brush.Line(Color.White.WithAlpha(0.55f), 2.5f);
        canvas.DrawRoundRect(whole.Shrink(2), Radius - 2, Radius - 2, rim);
    }
}
