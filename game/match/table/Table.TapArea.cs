using System.Numerics;

namespace Rackmoor;

/// <summary>The area in which a click aims.</summary>
public sealed partial class Table
{
    /// <summary>Its size.</summary>
    public const float MaxTableWidth = 285;
    public const float MaxTableHeight = 150;

    private const string TapArea = "Debug Tap Area";

    private Rect tableBounds;

    public bool IsPointWithinTable(Vector2 point) => tableBounds.Contains(point);

    public void ShowTableBounds()
    {
        var line = new LineRenderer { SortingOrder = TableOrder.Marks };
        var (min, max) = (tableBounds.Min, tableBounds.Max);
        line.SetPoints(new(min, 0), new(min.X, max.Y, 0), new(max, 0), new(max.X, min.Y, 0), new(min, 0));
        new SceneNode(TapArea) { line }.Enter();
    }

    public void HideTableBounds() => Application.Scenes.FindNode(TapArea)?.Destroy();

    private void SetTapArea()
    {
        var size = new Vector2(MaxTableWidth, MaxTableHeight);
        tableBounds = new(Transform.Position.AsVector2() - size / 2, size);
    }
}
