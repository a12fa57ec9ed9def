using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The paper of an instant photograph.</summary>
/// <param name="Light">At its upper left corner.</param>
/// <param name="Shade">At its lower right corner.</param>
internal sealed record PolaroidPaper(Color Light, Color Shade) : Picture
{
    public static readonly PolaroidPaper White = new(Color.White, Color.Hex("#EAF1FC"));
    public static readonly PolaroidPaper Cream = new(Color.White, Color.Hex("#FFF3D0"));
    public static readonly PolaroidPaper Grey = new(Color.Hex("#E3E9F6"), Color.Hex("#BECBE6"));
    public static readonly PolaroidPaper Gold = new(Color.Hex("#FFFDF5"), Color.Hex("#FFF0C8")) { Frame = Color.Hex("#FFC531") };

    private const float Corner = 14;

    /// <summary>Of metal, around a city whose every star is won.</summary>
    public Color? Frame { get; init; }

    public override float Bleed => 60;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var sheet = SKRect.Create(size.X, size.Y);
        using (var wide = Brush.Soft(Color.Hex("#0A1F66").WithAlpha(0.5f), 16))
        {
            canvas.DrawRoundRect(new(8, 18, size.X + 8, size.Y + 18), Corner, Corner, wide);
        }

        using (var tight = Brush.Soft(Color.Hex("#0A1F66").WithAlpha(0.45f), 4))
        {
            canvas.DrawRoundRect(sheet.Lower(5), Corner, Corner, tight);
        }

        if (Frame is { } metal)
        {
            using (var lip = Brush.Fill(metal.Shade(-10, 1, 0.6f)))
            {
                canvas.DrawRoundRect(sheet.Lower(4), Corner, Corner, lip);
            }

            using var face = Brush.Fill(Brush.Along(
                default, size, (0, metal.Lighter(0.6f)), (0.25f, metal), (0.5f, metal.Lighter(0.5f)), (0.75f, metal.Shade(-6, 1, 0.86f)), (1, metal)));
            canvas.DrawRoundRect(sheet, Corner, Corner, face);
            sheet = sheet.Shrink(7);
        }

        using (var paper = Brush.Fill(Brush.Along(default, size, (0, Light), (1, Shade))))
        {
            canvas.DrawRoundRect(sheet, 10, 10, paper);
        }

        using var edge = Brush.Line(Color.White.WithAlpha(0.8f), 2);
        canvas.DrawRoundRect(sheet.Shrink(1.5f), 9, 9, edge);
    }
}

/// <summary>The light around a card on which something waits.</summary>
internal sealed record PolaroidGlow : Picture
{
    public override float Bleed => 110;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        foreach (var (reach, blur, strength) in new[] { (26f, 30f, 0.75f), (9, 9, 1) })
        {
            using var light = Brush.Soft(Color.Hex("#FFE27A").WithAlpha(strength), blur);
            canvas.DrawRoundRect(SKRect.Create(size.X, size.Y).Shrink(-reach), 24, 24, light);
        }
    }
}
