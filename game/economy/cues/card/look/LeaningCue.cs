using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A cue so large that only its sleeve is seen: it leans in the middle and is cut by the picture's edges.</summary>
/// <param name="Colors">The cue's.</param>
/// <param name="Pattern">The cue's.</param>
/// <param name="Thickness">Of its butt.</param>
/// <param name="Lean">In degrees.</param>
/// <param name="Radius">Of the upper corners.</param>
public sealed record LeaningCue(CueColors Colors, CuePattern Pattern, float Thickness = 112, float Lean = 58, float Radius = CueCardFrame.Radius - CueCardFrame.Border) : Picture
{
    public override bool IsSlow => true;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        CueStage.Clip(canvas, size, Radius);
        var stick = new Vector2(Thickness * 19.5f, Thickness);
        using var outline = CuePicture.CreateOutline(stick);
        var shade = CueStage.GetHue(Colors).Shade(14, 1, 0.22f);
        foreach (var (offset, blur, alpha) in new[] { (new Vector2(16, 20), 11f, 0.6f), (new(4, 6), 3, 0.5f) })
        {
            var share = Thickness / 112;
            using var shadow = Brush.Soft(shade.WithAlpha(alpha), blur * share);
            canvas.Save();
            Lay(offset * share);
            canvas.DrawPath(outline, shadow);
            canvas.Restore();
        }

        Lay(Vector2.Zero);
        new CuePicture(Colors, Pattern, Lean).Paint(canvas, stick);

        void Lay(Vector2 offset)
        {
            canvas.Translate(size.X / 2 + offset.X, size.Y / 2 + offset.Y);
            canvas.RotateDegrees(-Lean);
            canvas.Translate(-stick.X * (1 - (CuePicture.SleeveStart + CuePicture.SleeveEnd) / 2), -stick.Y / 2);
        }
    }
}
