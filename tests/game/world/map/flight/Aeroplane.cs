using System.Numerics;
using Rackmoor;
using SkiaSharp;

namespace Tests.Game.World;

/// <summary>
/// Paints a round little aeroplane, seen from the side, in a square of 100 units. Whoever flies sits between its two halves.
/// The game shows them from files, see <see cref="AeroplaneTests"/>.
/// </summary>
internal static class Aeroplane
{
    private const string Body = "M5 44 C4 39 9 37 14 39 C26 43 34 39 46 36 C60 32 74 32 83 38 C91 43 93 50 91 56 C88 65 76 69 62 69 C42 69 22 62 11 53 C7 50 5.5 47 5 44Z";
    private const string Opening = "M42 38.5 C47 46 64 45.5 70 36 L70 20 L42 20Z";

    private static readonly ReliefLayer[] Back =
    [
        new(canvas => Fill(canvas, "M50 38 C54 30 60 22 67 19 C71 17.5 73 20 72 24 L66 40Z", "#2E6FE0", "#1C4DB4", 18, 42), 4) { Gloss = 0.5f, Warmth = 0 },
        new(canvas => Fill(canvas, "M42 37.5 C46 47 64 47 70 36 L67 32.5 L45 35.5Z", "#0F2A78", "#2A55B8", 33, 46), 3) { Gloss = 0.2f, Warmth = 0, Shadow = 0, IsCarved = true },
    ];

    private static readonly ReliefLayer[] Front =
    [
        new(canvas => Fill(canvas, "M7 43 C3 34 2 24 5 19 C7 16 12 16 14 19 L25 40 C20 46 12 47 7 43Z", "#69B8FF", "#1F62DC", 16, 46), 6) { Gloss = 0.9f, Warmth = 0 },
        new(PaintBody, 19) { Gloss = 0.7f, Warmth = 0, Shadow = 0.35f },
        new(PaintBelly, 6) { Height = 0.35f, Gloss = 0.4f, Warmth = 0, Shadow = 0.15f },
        new(PaintWindows, 2) { Height = 0.7f, Gloss = 0.9f, Warmth = 0, Shadow = 0, IsCarved = true },
        new(canvas => Line(canvas, "M42 38.5 C47 46 64 45.5 70 36", "#FFC42E", 3), 2) { Gloss = 0.9f },
        new(canvas => Fill(canvas, "M40 56 C46 53 58 53 63 56 C60 66 47 82 33 87 C27 89 23 85 25 80 C29 71 34 62 40 56Z", "#7CC4FF", "#2268E4", 52, 88), 6) { Gloss = 0.95f, Warmth = 0, Shadow = 0.5f },
        new(canvas => Fill(canvas, "M9.5 46.5 C13 44.6 18 45.6 20 47.8 C17.4 53 10.6 58.6 4.6 60 C2 60.4 0.9 58.2 1.9 56 C3.6 52 6 48.8 9.5 46.5Z", "#7CC4FF", "#2268E4", 44, 61), 4) { Gloss = 0.9f, Warmth = 0, Shadow = 0.45f },
        new(canvas => Line(canvas, "M29 79 L36.5 83", "#FFD23E", 3.2f), 1.4f) { Gloss = 0.4f, Shadow = 0 },
        new(canvas => Fill(canvas, "M87 42.5 C94 43 99 47 99 50.5 C99 54 94 58 87 58.5 C89 53 89 48 87 42.5Z", "#FFDD55", "#F28A10", 42, 59), 6) { Gloss = 1, Shadow = 0.4f },
    ];

    /// <summary>By the names of their files.</summary>
    public static IReadOnlyDictionary<string, Action<SKCanvas, Vector2>> ByName => new Dictionary<string, Action<SKCanvas, Vector2>>
    {
        ["aeroplane_back_right"] = (canvas, size) => new Relief(Back).Paint(canvas, size),
        ["aeroplane_back_left"] = (canvas, size) => new Relief([.. Back.Select(Mirror)]).Paint(canvas, size),
        ["aeroplane_front_right"] = (canvas, size) => PaintFront(canvas, size, layer => layer, 1),
        ["aeroplane_front_left"] = (canvas, size) => PaintFront(canvas, size, Mirror, -1),
    };

    private static void PaintFront(SKCanvas canvas, Vector2 size, Func<ReliefLayer, ReliefLayer> turn, float direction)
    {
        canvas.Save();
        canvas.Scale(size.X / 100, size.Y / 100);
        canvas.Scale(direction, 1, 50, 0);
        PaintWindscreen(canvas);
        canvas.Restore();
        new Relief([.. Front.Select(turn)]).Paint(canvas, size);
    }

    /// <summary>It flies the other way; the lamp stays where it is.</summary>
    private static ReliefLayer Mirror(ReliefLayer layer) => layer with
    {
        Draw = canvas =>
        {
            canvas.Scale(-1, 1, 50, 0);
            layer.Draw(canvas);
        },
    };

    private static void PaintBody(SKCanvas canvas)
    {
        using var opening = SKPath.ParseSvgPathData(Opening)!;
        canvas.ClipPath(opening, SKClipOperation.Difference, true);
        Fill(canvas, Body, "#FFFFFF", "#D4E0F6", 32, 70);
    }

    private static void PaintBelly(SKCanvas canvas)
    {
        using var body = SKPath.ParseSvgPathData(Body)!;
        canvas.ClipPath(body, SKClipOperation.Intersect, true);
        Fill(canvas, "M0 50 C24 66 60 66 100 52 L100 80 L0 80Z", "#4FA4FF", "#1B55CC", 52, 70);
    }

    private static void PaintWindows(SKCanvas canvas)
    {
        using var glass = Brush.Fill(Brush.Down(45, 54, (0, Color.Hex("#1B3E9C")), (1, Color.Hex("#66C4FF"))));
        canvas.DrawCircle(30.5f, 47.5f, 3.1f, glass);
        canvas.DrawCircle(39, 47.5f, 3.1f, glass);
    }

    private static void PaintWindscreen(SKCanvas canvas)
    {
        using var screen = SKPath.ParseSvgPathData("M65 42.4 C68.4 40.8 70.8 38.4 71.8 35.4 C72.8 31 72 26.4 69.8 23 C69.8 29.4 68.4 33.2 64.8 35.8 C64.2 38 64.3 40.4 65 42.4Z")!;
        using var glass = Brush.Fill(Brush.Along(new(63, 24), new(75, 42), (0, Color.White.WithAlpha(0.8f)), (0.5f, Color.Hex("#BFE6FF").WithAlpha(0.4f)), (1, Color.Hex("#7CC4FF").WithAlpha(0.75f))));
        canvas.DrawPath(screen, glass);
        using var rim = Brush.Line(Color.White.WithAlpha(0.95f), 0.9f);
        canvas.DrawPath(screen, rim);
    }

    private static void Fill(SKCanvas canvas, string shape, string top, string low, float from, float to)
    {
        using var path = SKPath.ParseSvgPathData(shape)!;
        using var fill = Brush.Fill(Brush.Down(from, to, (0, Color.Hex(top)), (1, Color.Hex(low))));
        canvas.DrawPath(path, fill);
    }

    private static void Line(SKCanvas canvas, string shape, string color, float width)
    {
        using var path = SKPath.ParseSvgPathData(shape)!;
        using var line = Brush.Line(Color.Hex(color), width);
        canvas.DrawPath(path, line);
    }
}
