using Rackmoor;
using SkiaSharp;

namespace Tests;

public static partial class ReliefIcons
{
    private const string Upper = "#FFD84A";
    private const string Lower = "#F79A0E";

    public static readonly Relief Chest = new(
        new ReliefLayer(PaintBox, 9) { Gloss = 0.5f, Warmth = 0 },
        new ReliefLayer(canvas => PaintBand(canvas, 17), 4) { Height = 0.9f, Shadow = 0.4f },
        new ReliefLayer(canvas => PaintBand(canvas, 71), 4) { Height = 0.9f, Shadow = 0.4f },
        new ReliefLayer(canvas => Fill(canvas, Lid, "#56B4FF", "#1C6BE4", 10, 58), 16) { Gloss = 0.75f, Warmth = 0, Shadow = 0.6f },
        new ReliefLayer(canvas => PaintLidBand(canvas, 17), 5) { Height = 0.9f, Shadow = 0.4f },
        new ReliefLayer(canvas => PaintLidBand(canvas, 71), 5) { Height = 0.9f, Shadow = 0.4f },
        new ReliefLayer(canvas => Fill(canvas, Box(4, 48, 96, 60, 5), Upper, Lower, 48, 60), 5) { Height = 0.9f, Gloss = 0.9f, Shadow = 0.5f },
        new ReliefLayer(canvas => Fill(canvas, Box(37, 41, 63, 71, 8), "#FFE47A", Lower, 41, 71), 7) { Height = 0.9f, Gloss = 0.9f, Shadow = 0.55f },
        new ReliefLayer(PaintKeyhole, 3) { Height = 0.6f, Gloss = 0, Warmth = 0, Shadow = 0, IsCarved = true });

    private static SKPath Lid => SKPath.ParseSvgPathData(
        "M6 53 L6 38 C6 20 18 10 34 10 L66 10 C82 10 94 20 94 38 L94 53 C94 56 92 58 89 58 L11 58 C8 58 6 56 6 53Z")!;

    private static void PaintBox(SKCanvas canvas)
    {
        Fill(canvas, Box(9, 46, 91, 92, 9), "#2E8BF5", "#1251C8", 46, 92);
        using var joint = Brush.Line(Color.Hex("#0D3E9F").WithAlpha(0.55f), 1.4f);
        canvas.DrawLine(12, 61, 88, 61, joint);
        canvas.DrawLine(12, 76, 88, 76, joint);
    }

    private static void PaintBand(SKCanvas canvas, float left) => Fill(canvas, Box(left, 45, left + 12, 93, 3), Upper, Lower, 46, 92);

    private static void PaintLidBand(SKCanvas canvas, float left)
    {
        using var lid = Lid;
        canvas.ClipPath(lid, SKClipOperation.Intersect, true);
        Fill(canvas, Box(left, 5, left + 12, 62, 1), Upper, Lower, 10, 58);
    }

    private static void PaintKeyhole(SKCanvas canvas)
    {
        Dot(canvas, 50, 53, 4.6f, "#7A3A06");
        Fill(canvas, Box(47.8f, 53, 52.2f, 64, 2), "#7A3A06", "#7A3A06");
    }
}
