using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A cue's whole card as one small picture. It is as large as the place allows, whatever its shape.</summary>
/// <param name="Colors">The cue's.</param>
/// <param name="Pattern">The cue's.</param>
/// <param name="PaperHeight">What stays free for its name.</param>
public sealed record CueCardFace(CueColors Colors, CuePattern Pattern, float PaperHeight = CueCardFrame.Border) : Picture
{
    public static readonly Vector2 Size = new(164, 208);

    /// <summary>It is a large card that was made smaller.</summary>
    public const float Scale = 0.7f;

    public override float Bleed => 35;

    public override bool IsSlow => true;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        const float Border = CueCardFrame.Border;
        var scale = Math.Min(size.X / Size.X, size.Y / Size.Y);
        canvas.Translate((size.X - Size.X * scale) / 2, (size.Y - Size.Y * scale) / 2);
        canvas.Scale(scale * Scale);
        var card = Size / Scale;
        (CueCardFrame.Blue with { PaperHeight = PaperHeight }).Paint(canvas, card);
        canvas.Translate(Border, Border);
        var stage = card - new Vector2(2 * Border, Border + PaperHeight);
        canvas.Save();
        new CueStage(CueStage.GetHue(Colors), HasRays: true).Paint(canvas, stage);
        canvas.Restore();
        new LeaningCue(Colors, Pattern).Paint(canvas, stage);
    }
}
