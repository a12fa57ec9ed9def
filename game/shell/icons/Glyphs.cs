/*
 * Holds the signs as path data, drawn about the point 24, 24. Solid has closed shapes, Lines has
 * strokes that get their thickness from LineWidth, and a sign may use both.
 */
namespace Rackmoor;

/// <summary>Every sign there is.</summary>
public static class Glyphs
{
    /// <summary>
    /// Two bars, each 7 wide and 27 high, with a gap of 10 centred on 24.
    /// </summary>
    public static readonly Glyph Pause = new() { Solid = "M12 10.5 H19 V37.5 H12Z M29 10.5 H36 V37.5 H29Z" };

    public static readonly Glyph Close = new() { Lines = "M13 13 L35 35 M35 13 L13 35", LineWidth = 9.5f };

    public static readonly Glyph Plus = new() { Lines = "M24 10 V38 M10 24 H38", LineWidth = 10 };

    public static readonly Glyph Tick = new() { Lines = "M10.5 25 L20 34.5 L37.5 14.5", LineWidth = 8 };

    public static readonly Glyph Back = new() { Lines = "M29 10 L15 24 L29 38", LineWidth = 8.5f };

    /// <summary>
    /// Back mirrored at x = 24: 29 becomes 19 and 15 becomes 33. Change both together.
    /// </summary>
    public static readonly Glyph Forward = new() { Lines = "M19 10 L33 24 L19 38", LineWidth = 8.5f };

    public static readonly Glyph Menu = new() { Lines = "M11 13 H37 M11 24 H37 M11 35 H37", LineWidth = 6.5f };

    /// <summary>
    /// Two closed outlines in one path: the second, smaller flame lies within the lower part of the
    /// first.
    /// </summary>
    public static readonly Glyph Flame = new()
    {
        Solid = "M25 5 C26 14 38 18 38 30 A14 13 0 0 1 10 30 C10 22 15 19 16 13 C19 15 21 18 21.5 21 C24.5 17 25.5 11 25 5Z "
            + "M24.5 25 C24.5 29 30 30.5 30 35 A6 5.5 0 0 1 18 35 C18 31 23.5 29.5 24.5 25Z",
    };

    /// <summary>
    /// The outline of the teeth, then a circle of radius 7 about the centre, made of two half arcs.
    /// </summary>
    public static readonly Glyph Gear = new()
    {
        Solid = "M36.7 20.5 L42.3 20.7 L42.3 27.3 L36.7 27.5 L35.5 30.5 L39.3 34.6 L34.6 39.3 L30.5 35.5 L27.5 36.7 L27.3 42.3 L20.7 42.3 L20.5 36.7 L17.5 35.5 L13.4 39.3 L8.7 34.6 L12.5 30.5 L11.3 27.5 L5.7 27.3 L5.7 20.7 L11.3 20.5 L12.5 17.5 L8.7 13.4 L13.4 8.7 L17.5 12.5 L20.5 11.3 L20.7 5.7 L27.3 5.7 L27.5 11.3 L30.5 12.5 L34.6 8.7 L39.3 13.4 L35.5 17.5Z M17 24 a7 7 0 1 0 14 0 a7 7 0 1 0 -14 0Z",
    };

    /// <summary>
    /// The dot is solid; the stem below it is a line.
    /// </summary>
    public static readonly Glyph Info = new()
    {
        Solid = "M20.4 12 a3.6 3.6 0 1 0 7.2 0 a3.6 3.6 0 1 0 -7.2 0Z",
        Lines = "M24 22.5 V37",
        LineWidth = 8,
    };

    /// <summary>
    /// The fingers start at y = 26, below the palm's upper edge at 24.5, so that no gap shows
    /// between them.
    /// </summary>
    public static readonly Glyph Hand = new()
    {
        Solid = "M13 24.5 H34.5 V32 C34.5 37.5 30.5 40.5 25 40.5 C19 40.5 15.5 38 13 33Z",
        Lines = "M14.5 26 V16 M20.8 26 V10.5 M27.1 26 V9.5 M33.4 26 V13 M33 35 L40 27",
        LineWidth = 5,
    };

    /// <summary>
    /// The shackle's ends stand at y = 22, on the upper edge of the body.
    /// </summary>
    public static readonly Glyph Lock = new()
    {
        Solid = "M11 22 H37 V39.5 H11Z M24 26.2 a3.1 3.1 0 0 1 1.7 5.6 V35 H22.3 V31.8 A3.1 3.1 0 0 1 24 26.2Z",
        Lines = "M16.5 22 V15.5 C16.5 6.5 31.5 6.5 31.5 15.5 V22",
        LineWidth = 4.8f,
    };

    /// <summary>
    /// A circle of radius 16 with two bent meridians and two parallels. The parallels lie 5.5 above
    /// and below the centre, where the circle is about 15 wide to either side; hence their ends at
    /// 9 and 39.
    /// </summary>
    public static readonly Glyph Globe = new()
    {
        Lines = "M8 24 a16 16 0 1 0 32 0 a16 16 0 1 0 -32 0Z M24 8 C15 15 15 33 24 40 M24 8 C33 15 33 33 24 40 M9 18.5 H39 M9 29.5 H39",
        LineWidth = 3.6f,
    };
}
