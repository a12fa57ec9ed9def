using System.Numerics;
using SkiaSharp;

namespace Runa;

/// <summary>
/// How to paint something at any size. Pictures are records: two that are equal share one painted texture.
/// </summary>
public abstract record Picture
{
    /// <summary>How far the painting reaches beyond its rectangle on each side, in units: a shadow, a glow.</summary>
    public virtual float Bleed => 0;

    /// <summary>Takes longer than a frame: it is painted in the background, and shown when it is ready.</summary>
    public virtual bool IsSlow => false;

    /// <summary>Rarely shown a second time, as a number that counts up: its texture may go to the next one at once.</summary>
    public virtual bool IsFleeting => false;

    /// <summary>How many of the screen's pixels one of its own covers, in each direction. What is soft all over needs but few.</summary>
    public virtual int Coarseness => 1;

    /// <summary>
    /// Paints the rectangle from (0, 0) to the size, Y growing downwards. The canvas is scaled already: one unit is as many
    /// pixels as it has on the screen, or fewer for a coarse picture. May run on any thread.
    /// </summary>
    public abstract void Paint(SKCanvas canvas, Vector2 size);
}
