using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The card of a day's gift: a thick frame with a band for the title, and a lit field.</summary>
/// <param name="Frame">Its upper colour.</param>
/// <param name="FrameLow">Its lower colour.</param>
/// <param name="Field">The field's, where light falls on it.</param>
/// <param name="FieldLow">The field's at its edges.</param>
/// <param name="Edge">What is cast by the frame and below it.</param>
/// <param name="Band">How high the title's band is.</param>
internal sealed record GiftCard(Color Frame, Color FrameLow, Color Field, Color FieldLow, Color Edge, float Band) : Picture
{
    private static readonly Color Shine = Color.Hex("#FFD25E");

    /// <summary>Today's card: light surrounds it.</summary>
    public bool IsLit { get; init; }

    public override float Bleed => IsLit ? 66 : 28;

    /// <summary>One that still comes, or was collected.</summary>
    public static GiftCard Blue(float band) => new(Color.Hex("#4B9CFF"), Color.Hex("#1D57D2"), Color.Hex("#CFE6FF"), Color.Hex("#8DBBF4"), Color.Hex("#123F9E"), band);

    public static GiftCard Gold(float band) => new(Color.Hex("#FFD24A"), Color.Hex("#F2900E"), Color.Hex("#FFFBE4"), Color.Hex("#FFD36A"), Color.Hex("#A85F06"), band) { IsLit = true };

    public static GiftCard White(float band) => new(Color.White, Color.Hex("#D5DEF3"), Color.Hex("#F6F8FF"), Color.Hex("#DCE4F6"), Color.Hex("#A3B2D8"), band);

    /// <summary>Deep blue inside, for something precious.</summary>
    public static GiftCard Night(float band) => Blue(band) with { Field = Color.Hex("#7FD0FF"), FieldLow = Color.Hex("#2A3FC0") };

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = new SKRect(0, 0, size.X, size.Y);
        var (radius, border) = (Math.Min(38, size.X * 0.13f), Math.Min(11, size.X * 0.038f));
        if (IsLit)
        {
            Glow(canvas, whole, radius, 20, 24, 0.75f);
            Glow(canvas, whole, radius, 7, 7, 1);
        }

        using (var shadow = Brush.Soft(Color.Hex("#140A3A").WithAlpha(0.45f), 9))
        {
            canvas.DrawRoundRect(new(4, 12, size.X + 4, size.Y + 14), radius, radius, shadow);
        }

        canvas.DrawRound(new(0, 0, size.X, size.Y + border * 0.8f), radius, Brush.Fill(Edge));
        canvas.DrawRound(whole, radius, Brush.Fill(Brush.Down(0, size.Y, (0, Frame.Lighter(0.2f)), (0.35f, Frame), (1, FrameLow))));
        using (var light = Brush.Line(Brush.Down(0, size.Y, (0, Color.White.WithAlpha(0.9f)), (0.5f, Color.White.WithAlpha(0.15f))), 2.5f))
        {
            canvas.DrawRoundRect(whole.Shrink(2), radius - 2, radius - 2, light);
        }

        var field = new SKRect(border, Band, size.X - border, size.Y - border);
        canvas.DrawRound(field.Shrink(-2), radius - border + 2, Brush.Fill(Edge));
        canvas.DrawRound(field, radius - border, Brush.Fill(Brush.Around(new(size.X * 0.42f, Band + field.Height * 0.36f), field.Height * 0.8f, (0, Field), (1, FieldLow))));
        canvas.DrawRound(field, radius - border, Brush.Fill(Brush.Down(Band, Band + 16, (0, Edge.WithAlpha(0.35f)), (1, Edge.WithAlpha(0)))));
    }

    private static void Glow(SKCanvas canvas, SKRect card, float radius, float reach, float blur, float strength)
    {
        using var glow = Brush.Soft(Shine.WithAlpha(strength), blur);
        canvas.DrawRoundRect(card.Shrink(-reach), radius + reach, radius + reach, glow);
    }
}
