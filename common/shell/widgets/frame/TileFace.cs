/*
 * Paints a rounded tile as three copies of one shape, from the back to the front: a soft shadow, a
 * grey lip and a white face.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A thick white tile, to be coloured by a gradient.</summary>
public sealed record TileFace : Picture
{
    public static readonly KVGradientSlicedImageColors Blue = new(Color.Hex("#5FB4FF"), Color.Hex("#2462D8"));

    /// <summary>Something waits behind it.</summary>
    public static readonly KVGradientSlicedImageColors Gold = new(Color.Hex("#FFE37A"), Color.Hex("#F7960F"));

    private const float Lip = 6;

    public override float Bleed => 16;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        // The face gives up 6 units of height to the lip. In a size of 100 it spans 0 to 94 and
        // the lip 6 to 100, so the lip shows only below it.
        var tile = SKRect.Create(size.X, size.Y - Lip);
        using (var shadow = Brush.Soft(Color.Black.WithAlpha(0.35f), 6))
        {
            canvas.DrawRoundRect(tile.Lower(Lip + 5), 24, 24, shadow);
        }

        // The grey stays darker than the face when GradientFrame multiplies both by its colours,
        // and so the tile keeps its thickness.
        using (var lip = Brush.Fill(new Color(0.5f, 0.5f, 0.58f)))
        {
            canvas.DrawRoundRect(tile.Lower(Lip), 24, 24, lip);
        }

        using var face = Brush.Fill(Color.White);
        canvas.DrawRoundRect(tile, 24, 24, face);
    }
}
