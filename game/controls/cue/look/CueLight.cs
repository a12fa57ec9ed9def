using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Lets the game's lamp shine on a cue's skin, and wraps it around the stick.</summary>
/// <param name="skin">Painted flat.</param>
/// <param name="lean">By how many degrees the stick is turned upwards.</param>
internal sealed class CueLight(CueSkin skin, float lean)
{
    /// <summary>Columns that are lit at a time: all at once would take many times the memory of the picture.</summary>
    private const int Band = 16;

    private static readonly Vector3 Shadow = new(0.018f, 0.004f, 0.03f);
    private static readonly Vector3 Floor = new(0.42f, 0.34f, 0.62f);

    private readonly int width = skin.Width;
    private readonly int height = skin.Height;
    private readonly Vector3 lamp = FindLamp(lean);
    private readonly Vector3 glare = Vector3.Normalize(new(0, FindLamp(lean).Y, FindLamp(lean).Z + 1));

    /// <summary>The piece of the stick whose skin it is, its tip to the right.</summary>
    /// <param name="thickness">At the butt.</param>
    /// <param name="margin">Rows that stay empty above and below.</param>
    public SKImage Paint(float thickness, int margin)
    {
        var rows = (int)MathF.Ceiling(thickness * skin.Scale) + 2 * margin;
        using var bitmap = new SKBitmap(new SKImageInfo(width, rows, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        var pixels = MemoryMarshal.Cast<byte, SkinPixel>(bitmap.GetPixelSpan());
        pixels.Clear();
        var lit = new Vector3[height * Band];
        var sums = new Vector3[height + 1];
        for (var x = 0; x < width; x++)
        {
            if (x % Band == 0)
            {
                Light(lit, x);
            }

            for (var y = 0; y < height; y++)
            {
                sums[y + 1] = sums[y] + lit[y * Band + x % Band];
            }

            var along = skin.From + (x + 0.5f) / skin.Scale;
            WrapColumn(sums, float.Lerp(CuePicture.TipWidth, 1, along / skin.Size.X) * thickness / 2 * skin.Scale, pixels[(width - 1 - x)..], rows);
        }

        // The image then takes the pixels as they are, without a copy.
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }

    /// <summary>The screen's lamp, as the turned stick sees it.</summary>
    private static Vector3 FindLamp(float lean)
    {
        var (sin, cos) = MathF.SinCos(lean * MathF.PI / 180);
        var lamp = new Vector2(-0.42f, -0.66f);
        lamp = new(lamp.X * cos - lamp.Y * sin, lamp.X * sin + lamp.Y * cos);
        return Vector3.Normalize(new(lamp.X * 0.45f, Math.Min(lamp.Y, -0.62f), 0.62f));
    }

    private static float Smooth(float from, float to, float value)
    {
        var share = Math.Clamp((value - from) / (to - from), 0, 1);
        return share * share * (3 - 2 * share);
    }

    /// <summary>Each pixel takes the mean of all the skin that it sees: towards the edges that is more and more.</summary>
    private void WrapColumn(Vector3[] sums, float radius, Span<SkinPixel> column, int rows)
    {
        var (middle, before) = (rows / 2f, 0f);
        for (var row = 0; row < rows; row++)
        {
            var (top, bottom) = (Math.Clamp((row - middle) / radius, -1, 1), Math.Clamp((row + 1 - middle) / radius, -1, 1));
            if (bottom <= top)
            {
                continue;
            }

            var until = (MathF.Asin(bottom) / MathF.PI + 0.5f) * height;
            var color = (SumUntil(until) - SumUntil(before)) / Math.Max(until - before, 1e-4f);
            before = until;
            column[row * width] = new(Byte(color.X), Byte(color.Y), Byte(color.Z), Byte((bottom - top) * radius));
        }

        Vector3 SumUntil(float at)
        {
            var whole = Math.Min((int)at, height - 1);
            return Vector3.Lerp(sums[whole], sums[whole + 1], at - whole);
        }

        static byte Byte(float share) => (byte)(Math.Clamp(share, 0, 1) * 255 + 0.5f);
    }

    /// <summary>Those columns of the skin that begin here.</summary>
    private void Light(Vector3[] lit, int from)
    {
        var colors = skin.ColorPixels;
        var stuffs = skin.StuffPixels;
        var reach = Math.Max(1, (int)MathF.Round(0.8f * skin.Scale));
        for (var y = 0; y < height; y++)
        {
            var (sin, cos) = MathF.SinCos(((y + 0.5f) / height - 0.5f) * MathF.PI);
            var turned = float.Lerp(0.42f, 1, Smooth(0, 0.42f, cos));
            var (above, below) = (Math.Max(y - reach, 0) * width, Math.Min(y + reach, height - 1) * width);
            for (var x = from; x < Math.Min(from + Band, width); x++)
            {
                var at = y * width + x;
                var slope = new Vector2(Rise(stuffs[y * width + Math.Min(x + reach, width - 1)], stuffs[y * width + Math.Max(x - reach, 0)]), Rise(stuffs[above + x], stuffs[below + x]));
                var flat = Vector3.Normalize(new(slope * 1.5f, 1));
                var normal = new Vector3(flat.X, flat.Y * cos + flat.Z * sin, flat.Z * cos - flat.Y * sin);
                lit[y * Band + x - from] = Shine(new Vector3(colors[at].Red, colors[at].Green, colors[at].Blue) / 255, stuffs[at], normal) * turned;
            }
        }

        static float Rise(SkinPixel a, SkinPixel b) => (a.Blue - b.Blue) / 255f;
    }

    private Vector3 Shine(Vector3 color, SkinPixel stuff, Vector3 normal)
    {
        var share = Smooth(-0.3f, 0.92f, Vector3.Dot(normal, lamp));
        var lit = Vector3.Lerp(color * color * 0.42f + color * 0.16f + Shadow, color + (Vector3.One - color) * 0.09f, share);
        if (stuff.Green > 0)
        {
            // Metal shows the room: sky, horizon, floor.
            var up = -2 * normal.Z * normal.Y;
            var room = float.Lerp(0.34f, 0.72f, Smooth(-1, -0.15f, up)) - 0.42f * Smooth(-0.2f, 0.05f, up) + Smooth(0.08f, 0.62f, up) - 0.22f * Smooth(0.8f, 1, up);
            var metal = color * room * 1.12f + new Vector3(0.5f * Smooth(0.45f, 0.7f, up) * (1 - Smooth(0.75f, 0.95f, up)));
            lit = Vector3.Lerp(lit, metal, stuff.Green / 255f * 0.85f);
        }

        // A lamp's streak on the lacquer, and a wide soft window below it.
        var glance = Math.Max(0, Vector3.Dot(normal, glare));
        var (g2, g4) = (glance * glance, glance * glance * glance * glance);
        var streak = Smooth(0.972f, 0.997f, glance) * 0.34f + Smooth(0.99f, 0.9965f, glance) * 0.22f + g4 * g4 * g4 * g2 * 0.2f;
        lit = Vector3.Lerp(lit, Vector3.One, Math.Clamp(streak * stuff.Red / 255, 0, 1));

        // Light thrown back from below.
        var edge = 1 - Math.Max(normal.Z, 0);
        return lit + (color * 0.55f + new Vector3(0.05f)) * Floor * (edge * MathF.Sqrt(edge) * Math.Max(normal.Y, 0));
    }
}
