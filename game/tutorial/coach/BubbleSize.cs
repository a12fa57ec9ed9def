using System.Numerics;

namespace Rackmoor;

/// <summary>Makes a bubble as large as its text, in lines of about the same length.</summary>
public sealed class BubbleSize(Label text) : LayoutRule
{
    private const float MostWidth = 560;
    private const float Margin = 36;
    private const float MarginAbove = 20;
    private const float LeastHeight = 92;

    /// <summary>Lines can't be broken anywhere.</summary>
    private const float Spare = 1.16f;

    protected override bool Apply()
    {
        var (rect, before) = (Node.Rect, Node.Rect.Rect.Size);
        var (whole, room) = (text.PreferredWidth + 2, MostWidth - 2 * Margin);
        var lines = MathF.Ceiling(whole / room);
        rect.SetSize(new(Math.Min(room, lines > 1 ? Spare * whole / lines : whole) + 2 * Margin, before.Y));
        rect.SetSize(new(rect.Rect.Width, Math.Max(LeastHeight, text.PreferredHeight + 2 * MarginAbove)));
        return Vector2.DistanceSquared(before, rect.Rect.Size) > 0.01f;
    }
}
