namespace Runa.Desktop;

/// <summary>Rectangles of whole pixels.</summary>
internal static class PixelRect
{
    public const int Sides = 4;

    public static Rect Round(Rect area) => Rect.Between(System.Numerics.Vector2.Round(area.Min), System.Numerics.Vector2.Round(area.Max));

    /// <summary>What is left of a rectangle around a hole in it: below, above, left or right of it.</summary>
    public static Rect Beside(Rect all, Rect hole, int side) => side switch
    {
        0 => Rect.Between(all.Min, new(all.Right, hole.Y)),
        1 => Rect.Between(new(all.X, hole.Top), all.Max),
        2 => Rect.Between(new(all.X, hole.Y), new(hole.X, hole.Top)),
        _ => Rect.Between(new(hole.Right, hole.Y), new(all.Right, hole.Top)),
    };
}
