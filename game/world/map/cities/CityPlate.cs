using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The wooden plate that bears a city's name.</summary>
public sealed record CityPlate : Picture
{
    private static readonly Color Brown = Color.Hex("#6B3A14");

    // The thin outline closes the gaps that small letters have without one.
    public static readonly TextStyle Lettering = TextStyles.Heading(36, Brown, Brown) with { OutlineWidth = 0.04f, Thickness = 0, HasCapitals = true };

    public override float Bleed => 20;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = new SKRect(0, 0, size.X, size.Y);
        var radius = size.Y * 0.3f;
        using (var shadow = Brush.Soft(Color.Black.WithAlpha(0.35f), 5))
        {
            canvas.DrawRoundRect(whole.Lower(6), radius, radius, shadow);
        }

        using (var lip = Brush.Fill(Color.Hex("#A9692E")))
        {
            canvas.DrawRoundRect(whole, radius, radius, lip);
        }

        var face = whole;
        face.Bottom -= 6;
        using (var rim = Brush.Fill(Color.Hex("#E0A458")))
        {
            canvas.DrawRoundRect(face, radius, radius, rim);
        }

        face = face.Shrink(4);
        using var paper = Brush.Fill(Brush.Down(face.Top, face.Bottom, (0, Color.Hex("#FFFBEF")), (1, Color.Hex("#FFE7B8"))));
        canvas.DrawRoundRect(face, radius - 4, radius - 4, paper);
    }
}
