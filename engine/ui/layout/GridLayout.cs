using System.Numerics;

namespace Runa;

/// <summary>Lays its children in cells of one size, row by row from the upper left corner.</summary>
public sealed class GridLayout : LayoutGroup
{
    public Vector2 CellSize { get; set; } = new(100);

    public Vector2 Spacing { get; set; }

    /// <summary>So many cells side by side; 0 takes as many as the width holds, or as <see cref="Rows"/> leaves.</summary>
    public int Columns { get; set; }

    /// <summary>So many rows; the columns follow from it.</summary>
    public int Rows { get; set; }

    public override float PreferredWidth => GetContentSize().X;

    public override float PreferredHeight => GetContentSize().Y;

    protected override void Arrange()
    {
        var columns = CountColumns();
        var left = InnerSize - GetCellsSize(columns);
        for (var i = 0; i < Elements.Count; i++)
        {
            var cell = new Vector2(i % columns, i / columns) * (CellSize + Spacing);
            Place(Elements[i], Padding.Left + Alignment.X * left.X + cell.X, Padding.Top + (1 - Alignment.Y) * left.Y + cell.Y, CellSize);
        }
    }

    private Vector2 GetContentSize()
    {
        FindElements();
        return GetCellsSize(CountColumns()) + Padding.Size;
    }

    private Vector2 GetCellsSize(int columns)
    {
        var cells = new Vector2(Math.Min(columns, Elements.Count), (Elements.Count + columns - 1) / columns);
        return Vector2.Max(Vector2.Zero, cells * (CellSize + Spacing) - Spacing);
    }

    private int CountColumns()
    {
        if (Columns > 0)
        {
            return Columns;
        }

        var columns = Rows > 0
            ? (Elements.Count + Rows - 1) / Rows
            : (int)((InnerSize.X + Spacing.X + 0.001f) / (CellSize.X + Spacing.X));
        return Math.Max(1, columns);
    }
}
