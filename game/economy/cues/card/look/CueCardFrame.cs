using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A frame around a sheet of paper. A picture of the cue covers its upper part.</summary>
/// <param name="Color">The frame's.</param>
/// <param name="IsDim">The paper lies in the shade.</param>
/// <param name="PaperHeight">What the picture leaves free, the frame included.</param>
public sealed record CueCardFrame(Color Color, bool IsDim = false, float PaperHeight = 0) : Picture
{
    public const float Border = 8;
    public const float Radius = 28;

    public static readonly CueCardFrame Blue = new(Color.Hex("#4A97F2"));

    /// <summary>The cue in use.</summary>
    public static readonly CueCardFrame Gold = new(Color.Hex("#FFC02B"));

    /// <summary>One that is offered.</summary>
    public static readonly CueCardFrame Orange = new(Color.Hex("#FF9F1A"));

    public static readonly CueCardFrame Locked = new(Color.Hex("#8496BE"), IsDim: true);

    public override float Bleed => 50;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = new SKRect(0, 0, size.X, size.Y);
        canvas.DrawRound(whole.Lower(12), Radius, Brush.Soft(Color.Hex("#0A1A55").WithAlpha(0.34f), 13));
        canvas.DrawRound(whole.Lower(4), Radius, Brush.Soft(Color.Hex("#0A1A55").WithAlpha(0.4f), 3));
        canvas.DrawRound(new(0, 0, size.X, size.Y + 6), Radius, Brush.Fill(Color.Shade(4, 0.95f, 0.62f)));
        canvas.DrawRound(whole, Radius, Brush.Fill(Brush.Down(0, size.Y, (0, Color.Shade(-6, 1.1f, 1.22f)), (0.5f, Color), (1, Color.Shade(3, 1, 0.86f)))));
        canvas.DrawRound(whole.Shrink(1.2f), Radius - 1, Brush.Line(Color.White.WithAlpha(0.6f), 1.8f));

        var inside = whole.Shrink(Border);
        var paper = Color.Hex(IsDim ? "#D5DEEF" : "#FFFEFA");
        canvas.DrawRound(inside, Radius - Border, Brush.Fill(Brush.Down(inside.Top, inside.Bottom, (0, paper), (1, Color.Lerp(paper, Color, 0.1f)))));
        using var sill = Brush.Fill(Color.Shade(2, 1, 0.95f));
        canvas.DrawRect(inside.Left, size.Y - PaperHeight - 1, inside.Width, 4, sill);
    }
}
