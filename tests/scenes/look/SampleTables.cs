/*
 * Gives ready-made table shapes. Create derives the pocket holes from a clockwise outline, corner
 * pockets first and side pockets after them, while Islands and Cut reuse the outline and pockets
 * of Rectangle. Static properties are set in the order they are written, so Rectangle must stay
 * above those two.
 */
using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>Tables of many shapes, to look at.</summary>
public static class SampleTables
{
    private const float PocketRadius = 29;

    /// <summary>
    /// Pockets 0 to 3 are the corners, clockwise from the top left, 4 is the top middle and 5 the
    /// bottom middle; Cut picks them by these numbers.
    /// </summary>
    public static TableShape Rectangle { get; } = Create([new(-550, 275), new(550, 275), new(550, -275), new(-550, -275)], [0, 1, 2, 3], [0, 2]);

    public static TableShape Angle { get; } = Create(
        [new(0, 0), new(700, 0), new(700, -300), new(330, -300), new(330, -620), new(0, -620)], [0, 1, 2, 4, 5]);

    public static TableShape Hexagon { get; } = Create(
        [new(190, 0), new(570, 0), new(760, -310), new(570, -620), new(190, -620), new(0, -310)], [0, 1, 2, 3, 4, 5]);

    public static TableShape Cross { get; } = Create(
        [
            new(240, 0), new(480, 0), new(480, -220), new(720, -220), new(720, -440), new(480, -440),
            new(480, -660), new(240, -660), new(240, -440), new(0, -440), new(0, -220), new(240, -220),
        ],
        [0, 1, 3, 4, 6, 7, 9, 10]);

    public static TableShape Triangle { get; } = Create([new(360, 0), new(720, -600), new(0, -600)], [0, 1, 2], [0, 1, 2]);

    public static TableShape Oval { get; } = Create([.. Enumerable.Range(0, 40).Select(OnOval)], [0, 7, 13, 20, 27, 33]);

    public static TableShape Trapeze { get; } = Create([new(0, 0), new(760, 0), new(620, -600), new(140, -600)], [0, 1, 2, 3], [0]);

    public static TableShape Islands { get; } = new()
    {
        Outline = Rectangle.Outline,
        Pockets = Rectangle.Pockets,
        Islands = [[.. Enumerable.Range(0, 24).Select(i => 90 * OnCircle(i / 24f))], [new(-330, 60), new(-270, 0), new(-330, -60), new(-390, 0)]],
    };

    /// <summary>Its pocket mouths are cut into the cushions already, as the balls feel them: wide ones.</summary>
    public static TableShape Cut { get; } = new()
    {
        Outline = Rectangle.Outline,
        Pockets = Rectangle.Pockets,
        CutOutline =
        [
            .. CutMouth(new(-550, 225), Rectangle.Pockets[0].Centre, new(-500, 275)),
            .. CutMouth(new(-60, 275), Rectangle.Pockets[4].Centre, new(60, 275)),
            .. CutMouth(new(500, 275), Rectangle.Pockets[1].Centre, new(550, 225)),
            .. CutMouth(new(550, -225), Rectangle.Pockets[2].Centre, new(500, -275)),
            .. CutMouth(new(60, -275), Rectangle.Pockets[5].Centre, new(-60, -275)),
            .. CutMouth(new(-500, -275), Rectangle.Pockets[3].Centre, new(-550, -225)),
        ],
    };

    /// <param name="outline">Clockwise, Y upwards.</param>
    /// <param name="corners">The ones that have a pocket.</param>
    /// <param name="sides">The ones that have a pocket in their middle, each by the corner where it begins.</param>
    private static TableShape Create(Vector2[] outline, int[] corners, params int[] sides)
    {
        // Corner pockets move out along the bisector of their two edges: the one at (-550, 275)
        // goes 29 * 0.44 ≈ 12.8 outward, to about (-559, 284).
        var pockets = corners.Select(i => outline[i] + Vector2.Normalize(GetOutward(i - 1) + GetOutward(i)) * PocketRadius * 0.44f)
            .Concat(sides.Select(i => (At(i) + At(i + 1)) / 2 + GetOutward(i) * PocketRadius * 0.58f));
        return new() { Outline = outline, Pockets = [.. pockets.Select(centre => new PocketHole(centre, PocketRadius))] };

        // Wraps around the outline, so that i - 1 at corner 0 means the last corner.
        Vector2 At(int i) => outline[(i + outline.Length) % outline.Length];

        Vector2 GetOutward(int i)
        {
            // A quarter turn to the left points outward only because the outline runs clockwise.
            var along = Vector2.Normalize(At(i + 1) - At(i));
            return new(-along.Y, along.X);
        }
    }

    /// <summary>From the nose of one cushion around the hole to the nose of the next.</summary>
    private static IEnumerable<Vector2> CutMouth(Vector2 from, Vector2 hole, Vector2 to)
    {
        // Its length is the pocket's radius, not 1, so the arc below needs no further factor.
        var along = Vector2.Normalize(to - from) * PocketRadius;
        var outward = new Vector2(-along.Y, along.X);
        // Nine points in steps of 22.5 degrees make a half circle, from hole - along over hole +
        // outward to hole + along.
        return [from, .. Enumerable.Range(0, 9).Select(i => hole - along * MathF.Cos(i * MathF.PI / 8) + outward * MathF.Sin(i * MathF.PI / 8)), to];
    }

    /// <summary>
    /// Starts at the top and runs clockwise, as Create needs: 0 gives (390, 0) and 10 gives (780,
    /// -300).
    /// </summary>
    private static Vector2 OnOval(int i) => new Vector2(390, -300) + OnCircle(0.25f - i / 40f) * new Vector2(390, 300);

    private static Vector2 OnCircle(float turns)
    {
        var (sin, cos) = MathF.SinCos(turns * MathF.Tau);
        return new(cos, sin);
    }
}
