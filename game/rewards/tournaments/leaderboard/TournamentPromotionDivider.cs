/*
 * Draws the marker between leaderboard rows where a zone begins: a coloured line that fades at
 * both ends, with a pill in its middle that bears a text and two arrows. Create builds the nodes
 * without pictures or text, so Initialize must follow to choose the promotion or demotion look.
 * ZoneLine paints line and pill in a single picture.
 */
using Korvelin.Localization;
using SkiaSharp;
using System.Numerics;

namespace Rackmoor;

/// <summary>The line across which a league is left, upwards or downwards.</summary>
public sealed class TournamentPromotionDivider : SceneComponent
{
    public const float Height = 38;

    private readonly Image line = new() { IsHitTarget = false };
    private readonly Label label = new() { MinSize = 14 };
    private readonly Image[] arrows = [new() { IsHitTarget = false }, new() { IsHitTarget = false }];

    public static SceneNode Create()
    {
        var divider = new TournamentPromotionDivider();
        return new("Zone", Place.Centre(100, Height))
        {
            divider,
            divider.line,
            new SceneNode("Text", Place.Centre(138, 34, 0, 1)) { divider.label },
            new SceneNode("Arrow", Place.Centre(26, 26, -84)) { divider.arrows[0] },
            new SceneNode("Arrow", Place.Centre(26, 26, 84)) { divider.arrows[1] },
        };
    }

    /// <summary>
    /// Sets the tone, the text and the arrows together, so a divider can be turned from one kind
    /// into the other.
    /// </summary>
    public void Initialize(bool isPromotion)
    {
        var tone = isPromotion ? Color.Hex("#2FBF57") : Color.Hex("#E8443F");
        line.Picture = new ZoneLine(tone);
        label.Style = TextStyles.Heading(24, Color.White, tone.Shade(4, 1, 0.5f));
        label.Text = (isPromotion ? LocalizationKeys.TOURNAMENTS_PROMOTION_ZONE : LocalizationKeys.TOURNAMENTS_DEMOTION_ZONE).Localize();
        foreach (var arrow in arrows)
        {
            arrow.Picture = isPromotion ? Glyphs.ArrowUp : Glyphs.ArrowDown;
        }
    }

    private sealed record ZoneLine(Color Tone) : Picture
    {
        private const float PillWidth = 222;

        public override float Bleed => 8;

        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            var middle = size.Y / 2;
            using (var line = Brush.Line(Brush.Along(Vector2.Zero, new(size.X, 0), (0, Tone.WithAlpha(0)), (0.12f, Tone), (0.88f, Tone), (1, Tone.WithAlpha(0))), 5))
            {
                canvas.DrawLine(0, middle, size.X, middle, line);
            }

            // Keeps its width of 222 however long the line is, and takes its height from the size.
            var pill = SKRect.Create((size.X - PillWidth) / 2, 0, PillWidth, size.Y);
            using (var edge = Brush.Fill(Tone.Shade(4, 1, 0.6f)))
            {
                // Half the height as radius makes the ends round. Lowered by 3 and painted before
                // the face, it shows as a darker rim below.
                canvas.DrawRoundRect(pill.Lower(3), middle, middle, edge);
            }

            using var face = Brush.Fill(Brush.Down(0, size.Y, (0, Tone.Lighter(0.25f)), (1, Tone.Shade(3, 1, 0.9f))));
            canvas.DrawRoundRect(pill, middle, middle, face);
        }
    }
}
