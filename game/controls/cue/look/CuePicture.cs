using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>
/// A cue whose tip touches the middle of the right edge. Its skin is painted flat, as if it were peeled off, and then wrapped
/// around the stick. Places along it count from the tip, as shares of the whole.
/// </summary>
/// <param name="Colors">What it is made of.</param>
/// <param name="Pattern">What its sleeve is inlaid with.</param>
/// <param name="Lean">By how many degrees whoever shows it turns it upwards: the light still falls from the upper left.</param>
public sealed record CuePicture(CueColors Colors, CuePattern Pattern = CuePattern.Diamonds, float Lean = 0) : Picture
{
    /// <summary>The sleeve lies between these two: it is the part by which one knows a cue.</summary>
    public const float SleeveStart = 0.577f;
    public const float SleeveEnd = 0.70f;

    /// <summary>As a share of the butt's.</summary>
    internal const float TipWidth = 0.4f;

    private const float Joint = 0.56f;
    private const float WrapEnd = 0.93f;
    private const float Cap = 0.982f;

    /// <summary>Whoever shows it may turn it: then it must be finer than the screen.</summary>
    private const int Oversampling = 2;

    /// <summary>The butt's, for which all that is painted is measured: on the table, where a unit is a centimetre, the cue looks as on its card.</summary>
    private const float Thickness = 112;

    /// <summary>Turned, its edges would else be cut into steps.</summary>
    public override float Bleed => 0.3f;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        canvas.Scale(size.Y / Thickness);
        size *= Thickness / size.Y;

        // A card shows only a piece of it.
        var seen = SKRect.Intersect(canvas.LocalClipBounds, new(0, 0, size.X, size.Y));
        if (seen.Width <= 0 || seen.Height <= 0)
        {
            return;
        }

        const int Margin = 2;
        using var skin = new CueSkin(new(size.X, size.Y * MathF.PI / 2), canvas.TotalMatrix.MapRadius(1) * Oversampling, size.X - seen.Right, size.X - seen.Left);
        PaintSkin(skin, size.X);
        using var stick = new CueLight(skin, Lean).Paint(size.Y, Margin);
        var (width, height) = (stick.Width / skin.Scale, stick.Height / skin.Scale);
        canvas.DrawImage(stick, SKRect.Create(seen.Right - width, (size.Y - height) / 2, width, height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }

    /// <summary>The whole cue's outline, for its shadow.</summary>
    internal static SKPath CreateOutline(Vector2 size) => Shapes.Polygon(
        new(size.X, size.Y / 2 * (1 - TipWidth)), new(size.X, size.Y / 2 * (1 + TipWidth)), new(0, size.Y), new(0, 0));

    private void PaintSkin(CueSkin skin, float length)
    {
        var (around, unit) = (skin.Size.Y, skin.Size.Y / 100);
        skin.Fill(Part(0, 0.011f), Color.Hex("#2F86D8"), new(0.1f, 0, 0.5f));
        skin.Fill(Part(0.011f, 0.031f), Color.Hex("#FFFBEF"), Stuff.Lacquer);
        skin.Fill(Part(0.031f, Joint), Colors.Shaft, Stuff.Wood);
        CueWood.PaintGrain(skin, Part(0.031f, Joint), Colors.Shaft, 0.20f);

        var jointEnd = SleeveStart * length;
        skin.Fill(Part(Joint - 0.004f, SleeveStart), Colors.Wrap.Darker(0.2f), Stuff.Lacquer);
        skin.Ring(Joint * length, Joint * length + 9 * unit, Colors.Metal, Stuff.Brass);
        CueWood.PaintDashes(skin, Joint * length + 11 * unit, jointEnd - 11 * unit, Colors);
        skin.Ring(jointEnd - 9 * unit, jointEnd, Colors.Metal, Stuff.Brass);

        PaintSleeve(skin, Part(SleeveStart, SleeveEnd));
        skin.Ring(SleeveEnd * length, SleeveEnd * length + 9 * unit, Colors.Metal, Stuff.Brass);

        CueWood.PaintWrap(skin, new(SleeveEnd * length + 9 * unit, 0, WrapEnd * length, around), Colors);
        skin.Ring(WrapEnd * length, WrapEnd * length + 9 * unit, Colors.Metal, Stuff.Brass);
        PaintSleeve(skin, new(WrapEnd * length + 9 * unit, 0, Cap * length, around));
        skin.Ring(Cap * length, Cap * length + 7 * unit, Colors.Metal, Stuff.Brass);
        skin.Fill(new SKRect(Cap * length + 7 * unit, 0, length, around), Color.Hex("#2B2D38"), new(0.2f, 0, 0.5f));

        SKRect Part(float from, float to) => new(from * length, 0, to * length, around);
    }

    private void PaintSleeve(CueSkin skin, SKRect area)
    {
        const float Shade = 7;
        if (!skin.Shows(area))
        {
            return;
        }

        skin.Clip(area);
        skin.Fill(area, Colors.Sleeve, Stuff.Lacquer);
        CueWood.PaintGrain(skin, area, Colors.Sleeve, 0.16f);
        CuePatterns.Paint(skin, area, Pattern, Colors);

        // The rings beside it keep the lamp off.
        foreach (var (at, to) in new[] { (area.Left, area.Left + Shade), (area.Right, area.Right - Shade) })
        {
            using var shade = Brush.Fill(Brush.Along(new(at, 0), new(to, 0), (0, Color.Black.WithAlpha(0.42f)), (1, Color.Black.WithAlpha(0))));
            skin.Colors.DrawRect(SKRect.Create(Math.Min(at, to), 0, Shade, area.Height), shade);
        }

        skin.Unclip();
    }
}
