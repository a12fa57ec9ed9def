using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A table in a projector's beam: bright where it falls, and dusk at the far end.</summary>
/// <param name="Table">As in a match.</param>
/// <param name="Scale">How much larger than itself it is shown: its shadow needs as much more room.</param>
internal sealed record LitTable(TablePicture Table, float Scale) : Picture
{
    public override float Bleed => Table.Bleed * Scale;

    public override bool IsSlow => true;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        canvas.SaveLayer();
        canvas.Save();
        Table.Paint(canvas, size);
        canvas.Restore();

        var (middle, reach) = (size * new Vector2(0.40f, 0.36f), size.X);
        Cover(Brush.Around(middle, reach * 0.34f, (0, Color.Hex("#F6FFC8").WithAlpha(0.22f)), (0.5f, Color.Hex("#EEFFC0").WithAlpha(0.10f)), (1, Color.Hex("#EEFFC0").WithAlpha(0))));
        Cover(Brush.Around(middle, reach * 0.68f, (0.42f, Color.Hex("#03061E").WithAlpha(0)), (1, Color.Hex("#03061E").WithAlpha(0.52f))));
        canvas.Restore();

        void Cover(SKShader light)
        {
            using var paint = Brush.Fill(light);
            // Only on the table.
            paint.BlendMode = SKBlendMode.SrcATop;
            canvas.DrawRect(0, 0, size.X, size.Y, paint);
        }
    }
}
