using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A chest, closed. Its parts lie in the same square, so that it can open.</summary>
/// <param name="Colour">As its files are called.</param>
public sealed record Chest(string Colour) : Picture
{
    public static readonly Chest Blue = new("blue");

    public static readonly Chest Purple = new("purple");

    public static readonly Chest Green = new("green");

    public static readonly Chest Red = new("red");

    public static readonly Chest Wood = new("wood");

    public static readonly Chest White = new("white");

    public static readonly Chest Gold = new("gold");

    public static readonly Chest Silver = new("silver");

    public static readonly Chest Bronze = new("bronze");

    public static readonly Chest Teal = new("teal");

    public static readonly Chest Slate = new("slate");

    public ImageFile Front => new($"icons/chests/{Colour}_front.webp");

    /// <summary>Lies on the front.</summary>
    public ImageFile Lid => new($"icons/chests/{Colour}_lid.webp");

    /// <summary>Stands behind the front.</summary>
    public ImageFile OpenLid => new($"icons/chests/{Colour}_open_lid.webp");

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        Front.Paint(canvas, size);
        Lid.Paint(canvas, size);
    }
}
