/*
 * Composes the crown banner as two nested nodes. The outer one stays at the top of the screen and
 * carries the tag and the CrownReminderNotification; the plate inside holds the level badge and
 * two lines of text, and is what that component slides and switches off. The level number is left
 * empty here for the component to fill.
 */
using System.Numerics;
using Korvelin.Localization;
using SkiaSharp;

namespace Rackmoor;

/// <summary>How the banner looks that calls the player to a crown: the level as he will see it on the map, and what to do for it.</summary>
public static class CrownReminderLook
{
    /// <summary>To the screen's upper edge.</summary>
    public const float Margin = 12;

    /// <summary>
    /// The slide's distance follows from this: the plate's 112 plus the Margin of 12 puts it 124
    /// higher, past the screen's edge.
    /// </summary>
    private const float Height = 112;
    private const float BadgeWidth = 118;

    /// <summary>It hangs over the score, which says nothing before the first shot.</summary>
    public static SceneNode Compose()
    {
        var number = new Label { Style = TextStyles.OnButton(ButtonColor.Blue, 33), MinSize = 18 };
        var plate = new SceneNode("Plate", Place.Fill())
        {
            new Image { Picture = new RoyalPlate(), IsHitTarget = false },
            new SceneNode("Badge", Place.At(0, 0.5f, BadgeWidth, Height, 4, 4))
            {
                new SceneNode("Ring", Place.Centre(84, 84)) { new Image { Picture = new CrownRing(), IsHitTarget = false } },
                new SceneNode("Level", Place.Centre(68, 68)) { new Image { Picture = new ButtonFace(ButtonColor.Blue, IsRound: true), IsHitTarget = false }, new SceneNode("Number", Place.Fill(6, 0, 6)) { number } },
                new SceneNode("Crown", Place.Centre(46, 46, 0, -36)) { new Image { Picture = Icons.Crown, IsHitTarget = false } },
            },
            CreateLine(LocalizationKeys.GAMEPLAY_CROWNREMINDER_TITLE, TextStyles.Heading(38, Color.Hex("#FFE27A"), Color.Hex("#3A1270")), bottom: 46, top: 12),
            CreateLine(LocalizationKeys.GAMEPLAY_CROWNREMINDER_CONTENT, TextStyles.Body with { Size = 23, Color = Color.White }, bottom: 14, top: 62),
        };
        // The component must not sit on the plate: it turns the plate off on waking and still has
        // to wait for the first turn.
        return new("Crown reminder", Place.At(0.5f, 1, 590, Height, 0, -Margin))
        {
            new UIMark(UITag.CrownReminderNotification),
            new CrownReminderNotification { containerRectTransform = plate.Rect, levelNumberText = number },
            plate,
        };
    }

    /// <summary>
    /// The left inset keeps the text clear of the badge. In height the title is left 112 - 46 - 12
    /// = 54 and the content 112 - 14 - 62 = 36.
    /// </summary>
    private static SceneNode CreateLine(LocalizedKey text, TextStyle style, float bottom, float top) => new("Line", Place.Fill(BadgeWidth, bottom, 24, top))
    {
        new Label { Style = style, MinSize = 15 },
        new GTX_LocalizedKey(text),
    };

    /// <summary>Purple glass with a golden rim.</summary>
    private sealed record RoyalPlate : Picture
    {
        public override float Bleed => 32;

        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            var (whole, radius) = (new SKRect(0, 0, size.X, size.Y), 30);
            using (var shadow = Brush.Soft(Color.Black.WithAlpha(0.45f), 8))
            {
                canvas.DrawRoundRect(whole.Lower(7), radius, radius, shadow);
            }

            using (var glass = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Hex("#8A45DE")), (1, Color.Hex("#4A1C93")))))
            {
                canvas.DrawRoundRect(whole, radius, radius, glass);
            }

            // A stroke lies half on each side of its path. Moving the path in by 2.5, half the
            // width of 5, keeps the rim's outer edge on the plate's, and the radius drops to 27.5
            // so that the corners stay parallel.
            using var rim = Brush.Line(Brush.Down(0, size.Y, (0, Color.Hex("#FFEFA0")), (0.5f, Color.Hex("#FFC928")), (1, Color.Hex("#E98A10"))), 5);
            canvas.DrawRoundRect(whole.Shrink(2.5f), radius - 2.5f, radius - 2.5f, rim);
        }
    }
}
