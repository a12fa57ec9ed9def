/*
 * Paints two cues, each turned about the middle of the picture. They are taken from places 1 and 2
 * of CuesData, so at least three must be there.
 */
using System.Numerics;
using Rackmoor;
using SkiaSharp;

namespace Korvelin.Rackmoor.Shop;

/// <summary>Two cues, one across the other: the sign of all cues.</summary>
internal sealed record CrossedCues : Picture
{
    private const float Thickness = 0.17f;

    public override float Bleed => 4;

    public override bool IsSlow => true;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var cues = CuesData.Instance.Items;
        var reach = size.X * 1.3f;
        foreach (var (cue, angle) in new[] { (cues[1], -132f), (cues[2], -48f) })
        {
            canvas.Save();
            canvas.Translate(size.X / 2, size.Y / 2);
            canvas.RotateDegrees(angle);
            // Moves back by half the cue's length and thickness, so that it turns about its own
            // centre. At a width of 100 that is 65 and 8.5.
            canvas.Translate(-reach / 2, -size.X * Thickness / 2);
            new CuePicture(cue.Colors, cue.Pattern, -angle).Paint(canvas, new(reach, size.X * Thickness));
            canvas.Restore();
        }
    }
}
