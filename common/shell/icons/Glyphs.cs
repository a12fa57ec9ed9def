/*
 * Holds the button signs as path data in the 48-unit square that Glyph.Paint scales to the size
 * asked for, with y running downwards. An entry is only strings and a width until it is painted,
 * so a mistake in a path shows when that sign is drawn, not when it is made. Solid is filled and
 * also outlined 2.4 wide, which adds 1.2 units around a shape and takes 1.2 from each side of a
 * hole. Lines are stroked on top with LineWidth, which doesn't change that outline.
 */
namespace Rackmoor;

/// <summary>The plain, one-coloured signs on buttons.</summary>
public static class Glyphs
{
    /// <summary>
    /// The box has its middle at x = 27, not 24, because a triangle's weight lies near its flat
    /// side: the mean of the corners, (16 + 38 + 16) / 3, is about 23.3.
    /// </summary>
    public static readonly Glyph Play = new() { Solid = "M16 11 L38 24 L16 37Z" };

    public static readonly Glyph Pause = new() { Solid = "M12 10.5 H19 V37.5 H12Z M29 10.5 H36 V37.5 H29Z" };

    public static readonly Glyph Close = new() { Lines = "M13 13 L35 35 M35 13 L13 35", LineWidth = 9.5f };

    public static readonly Glyph Plus = new() { Lines = "M24 10 V38 M10 24 H38", LineWidth = 10 };

    public static readonly Glyph Tick = new() { Lines = "M10.5 25 L20 34.5 L37.5 14.5", LineWidth = 8 };

    public static readonly Glyph ArrowUp = new() { Solid = "M24 7 L41 24.5 H33 V39 H15 V24.5 H7Z" };

    /// <summary>
    /// ArrowUp turned over: each y is 48 minus the other's, so the tip moves from 7 to 41.
    /// ArrowLeft is ArrowUp with x and y swapped, so a change of shape belongs in all three.
    /// </summary>
    public static readonly Glyph ArrowDown = new() { Solid = "M24 41 L41 23.5 H33 V9 H15 V23.5 H7Z" };

    public static readonly Glyph ArrowLeft = new() { Solid = "M7 24 L24.5 7 V15 H39 V33 H24.5 V41Z" };

    public static readonly Glyph Back = new() { Lines = "M29 10 L15 24 L29 38", LineWidth = 8.5f };

    public static readonly Glyph Forward = new() { Lines = "M19 10 L33 24 L19 38", LineWidth = 8.5f };

    public static readonly Glyph Menu = new() { Lines = "M11 13 H37 M11 24 H37 M11 35 H37", LineWidth = 6.5f };

    public static readonly Glyph Heart = new()
    {
        Solid = "M24 40 C11 31 7 24 7 17.5 C7 12 11 9 15.5 9 C19.5 9 22.5 11 24 14.5 C25.5 11 28.5 9 32.5 9 C37 9 41 12 41 17.5 C41 24 37 31 24 40Z",
    };

    public static readonly Glyph Infinity = new()
    {
        Lines = "M24 24 C20 17.5 17 15.5 13.5 15.5 C9 15.5 6 19.5 6 24 C6 28.5 9 32.5 13.5 32.5 C17 32.5 20 30.5 24 24 "
            + "C28 17.5 31 15.5 34.5 15.5 C39 15.5 42 19.5 42 24 C42 28.5 39 32.5 34.5 32.5 C31 32.5 28 30.5 24 24Z",
    };

    public static readonly Glyph Flame = new()
    {
        Solid = "M25 5 C26 14 38 18 38 30 A14 13 0 0 1 10 30 C10 22 15 19 16 13 C19 15 21 18 21.5 21 C24.5 17 25.5 11 25 5Z "
            + "M24.5 25 C24.5 29 30 30.5 30 35 A6 5.5 0 0 1 18 35 C18 31 23.5 29.5 24.5 25Z",
    };

    /// <summary>
    /// The circle at the end lies inside the ring of eight teeth and so becomes a hole; the outline
    /// narrows its radius from 7 to 5.8.
    /// </summary>
    public static readonly Glyph Gear = new()
    {
        Solid = "M36.7 20.5 L42.3 20.7 L42.3 27.3 L36.7 27.5 L35.5 30.5 L39.3 34.6 L34.6 39.3 L30.5 35.5 L27.5 36.7 L27.3 42.3 L20.7 42.3"
            + " L20.5 36.7 L17.5 35.5 L13.4 39.3 L8.7 34.6 L12.5 30.5 L11.3 27.5 L5.7 27.3 L5.7 20.7 L11.3 20.5 L12.5 17.5 L8.7 13.4 L13.4 8.7 L17.5 12.5 L20.5 11.3 L20.7 5.7"
            + " L27.3 5.7 L27.5 11.3 L30.5 12.5 L34.6 8.7 L39.3 13.4 L35.5 17.5Z M17 24 a7 7 0 1 0 14 0 a7 7 0 1 0 -14 0Z",
    };

    public static readonly Glyph Shop = new() { Solid = "M12 8 H36 L41 18 V21 H7 V18Z M10 25 H38 V40 H10Z M26 29 H33.5 V40 H26Z" };

    public static readonly Glyph Info = new()
    {
        Solid = "M20.4 12 a3.6 3.6 0 1 0 7.2 0 a3.6 3.6 0 1 0 -7.2 0Z",
        Lines = "M24 22.5 V37",
        LineWidth = 8,
    };

    public static readonly Glyph Question = new()
    {
        Solid = "M21 38.5 a3 3 0 1 0 6 0 a3 3 0 1 0 -6 0Z",
        Lines = "M15.5 17 C15.5 7 32.5 7 32.5 16.5 C32.5 22.5 24 22 24 29",
        LineWidth = 7,
    };

    public static readonly Glyph Restart = new()
    {
        Solid = "M29.5 17.5 H41 V6Z",
        Lines = "M35.5 15 A14.5 14.5 0 1 0 38.5 25",
        LineWidth = 6,
    };

    /// <summary>
    /// The arc is a half circle: its ends are 19.6 apart, twice the radius of 9.8, so these change
    /// together.
    /// </summary>
    public static readonly Glyph Undo = new()
    {
        Solid = "M18.5 7.5 V26 L8 16.8Z",
        Lines = "M18 16.8 H28.5 A9.8 9.8 0 0 1 28.5 36.4 H15",
        LineWidth = 6,
    };

    /// <summary>
    /// Fingers stand 6.3 apart and are 5 wide, which leaves gaps of 1.3; a LineWidth above 6.3
    /// would close them.
    /// </summary>
    public static readonly Glyph Hand = new()
    {
        Solid = "M13 24.5 H34.5 V32 C34.5 37.5 30.5 40.5 25 40.5 C19 40.5 15.5 38 13 33Z",
        Lines = "M14.5 26 V16 M20.8 26 V10.5 M27.1 26 V9.5 M33.4 26 V13 M33 35 L40 27",
        LineWidth = 5,
    };

    /// <summary>
    /// The keyhole's slot is 3.4 wide, of which the outline leaves only 1.
    /// </summary>
    public static readonly Glyph Lock = new()
    {
        Solid = "M11 22 H37 V39.5 H11Z M24 26.2 a3.1 3.1 0 0 1 1.7 5.6 V35 H22.3 V31.8 A3.1 3.1 0 0 1 24 26.2Z",
        Lines = "M16.5 22 V15.5 C16.5 6.5 31.5 6.5 31.5 15.5 V22",
        LineWidth = 4.8f,
    };

    public static readonly Glyph Pencil = new() { Solid = "M9 39 L12 29.5 L18.5 36Z M15 26.5 L30 11.5 L36.5 18 L21.5 33Z M33.5 8 L35.5 6 L42 12.5 L40 14.5Z" };

    public static readonly Glyph Globe = new()
    {
        Lines = "M8 24 a16 16 0 1 0 32 0 a16 16 0 1 0 -32 0Z M24 8 C15 15 15 33 24 40 M24 8 C33 15 33 33 24 40 M9 18.5 H39 M9 29.5 H39",
        LineWidth = 3.6f,
    };

    public static readonly Glyph Exit = new()
    {
        Solid = "M31 15 L41 24 L31 33Z",
        Lines = "M21 9.5 H10 V38.5 H21 M19 24 H31",
        LineWidth = 5.4f,
    };
}
