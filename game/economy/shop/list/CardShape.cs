using System.Numerics;

namespace Korvelin.Shop;

/// <summary>How wide a template's copies are. The list must know it before there is one.</summary>
public sealed record CardShape(float Width);

/// <summary>How a block holds cards in several rows.</summary>
public sealed record GridShape(int constraintCount, Vector2 cellSize, Vector2 spacing, Padding padding)
{
    public float GetWidth(int cards)
    {
        var columns = (cards + constraintCount - 1) / constraintCount;
        return columns * cellSize.X + padding.Left + padding.Right + columns * spacing.X - 1;
    }

    public GridLayout CreateLayout() => new() { Rows = constraintCount, CellSize = cellSize, Spacing = spacing, Padding = padding };
}
