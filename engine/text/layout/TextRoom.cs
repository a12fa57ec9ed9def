using System.Numerics;

namespace Runa;

/// <summary>The rectangle that a text has, and how it may use it.</summary>
/// <param name="Area">The rectangle's size.</param>
/// <param name="Wraps">Goes on in the next line where the rectangle ends.</param>
/// <param name="Overflow">What happens to the rest.</param>
/// <param name="MinSize">The font may shrink down to this size, so that all fits.</param>
/// <param name="MaxSize">And grow up to this one.</param>
internal readonly record struct TextRoom(Vector2 Area, bool Wraps, TextOverflow Overflow, float MinSize, float MaxSize)
{
    /// <summary>A text still fits a rectangle that was made for it.</summary>
    public const float RoundingError = 0.05f;
}
