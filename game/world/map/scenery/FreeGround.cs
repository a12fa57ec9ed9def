using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Remembers where something may still be placed in a city, on a coarse copy of the map.</summary>
internal sealed class FreeGround : IDisposable
{
    private const float Cell = 6;

    /// <summary>Soft shadows take no ground.</summary>
    private const byte Solid = 170;

    private readonly float left;
    private readonly SKBitmap taken;
    private readonly SKCanvas canvas;

    /// <summary>At first nothing is taken.</summary>
    public FreeGround(SKRect area)
    {
        left = area.Left;
        taken = new((int)(area.Width / Cell) + 1, (int)(TourPlan.Height / Cell), SKColorType.Rgba8888, SKAlphaType.Premul);
        canvas = new(taken);
        canvas.Scale(1 / Cell);
        canvas.Translate(-left, 0);
    }

    /// <summary>All but the land between the beaches is taken.</summary>
    public FreeGround(SKPath shore)
        : this(shore.TightBounds)
    {
        canvas.Clear(SKColors.Black);
        using var land = new SKPaint { BlendMode = SKBlendMode.Clear };
        canvas.DrawPath(shore, land);
        using var beach = Brush.Line(Color.Black, 2 * GroundPainter.Beach);
        canvas.DrawPath(shore, beach);
    }

    public void Take(Vector2 at, float radius)
    {
        using var black = Brush.Fill(Color.Black);
        canvas.DrawCircle(at.X, at.Y, radius, black);
    }

    public void Take(SKPath line, float width)
    {
        using var black = Brush.Line(Color.Black, width);
        canvas.DrawPath(line, black);
    }

    public void Take(SKPath area)
    {
        using var black = Brush.Fill(Color.Black);
        canvas.DrawPath(area, black);
    }

    /// <summary>Takes all that this paints.</summary>
    public void Take(Action<SKCanvas> paint)
    {
        canvas.Save();
        paint(canvas);
        canvas.Restore();
    }

    public bool IsFree(Vector2 at, float radius)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(taken.GetPixelSpan());
        var (x, y, reach) = ((at.X - left) / Cell, at.Y / Cell, radius / Cell);
        for (var row = (int)MathF.Floor(y - reach); row <= y + reach; row++)
        {
            var half = MathF.Sqrt(Math.Max(0, reach * reach - (row - y) * (row - y)));
            for (var column = (int)MathF.Floor(x - half); column <= x + half; column++)
            {
                if (row < 0 || row >= taken.Height || column < 0 || column >= taken.Width || pixels[row * taken.Width + column] >> 24 > Solid)
                {
                    return false;
                }
            }
        }

        return true;
    }

    public bool IsFree(SKRect area)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(taken.GetPixelSpan());
        for (var row = Math.Max(0, (int)(area.Top / Cell)); row < Math.Min(taken.Height, area.Bottom / Cell); row++)
        {
            for (var column = Math.Max(0, (int)((area.Left - left) / Cell)); column < Math.Min(taken.Width, (area.Right - left) / Cell); column++)
            {
                if (pixels[row * taken.Width + column] >> 24 > Solid)
                {
                    return false;
                }
            }
        }

        return true;
    }

    public void Dispose()
    {
        canvas.Dispose();
        taken.Dispose();
    }
}
