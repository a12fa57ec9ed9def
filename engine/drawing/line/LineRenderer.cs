using System.Numerics;

namespace Runa;

public enum LineCap
{
    /// <summary>Ends right at its last point.</summary>
    Butt,

    Round,
}

public enum LineJoin
{
    /// <summary>Pointed corners; very sharp ones are cut off.</summary>
    Mitre,

    Round,
}

/// <summary>Shows a line through points. Its edges are smooth, whatever the window offers.</summary>
public sealed class LineRenderer : Renderer
{
    private readonly List<Vector3> points = [];
    private readonly LinePath path = new();
    private readonly LineStroke stroke = new();

    public IReadOnlyList<Vector3> Points => points;

    /// <summary>Off: the points lie in the object's own space and move with it.</summary>
    public bool UsesWorldSpace { get; set; } = true;

    /// <summary>The last point is joined to the first.</summary>
    public bool IsClosed { get; set; }

    public float StartWidth { get; set; } = 1;

    public float EndWidth { get; set; } = 1;

    /// <summary>Widens the line all along.</summary>
    public float WidthMultiplier { get; set; } = 1;

    /// <summary>The width from time 0 to 1 along the line, in place of the two ends' widths.</summary>
    public Func<float, float>? WidthCurve { get; set; }

    /// <summary>The colours along the line.</summary>
    public Gradient Colors { get; set; } = Gradient.White;

    public LineCap Cap { get; set; }

    public LineJoin Join { get; set; } = LineJoin.Round;

    /// <summary>Length of the dashes, each with caps of its own; 0 draws the line in one.</summary>
    public float DashLength { get; set; }

    public float GapLength { get; set; }

    /// <summary>Moves the dashes along the line.</summary>
    public float DashOffset { get; set; }

    /// <summary>The length over which the texture lies once; 0 stretches it over the whole line.</summary>
    public float TextureLength { get; set; }

    /// <summary>
    /// Its texture lies along the line: X from 0 at the start to 1 at the end, Y from 0 at the left edge to 1 at the right one.
    /// </summary>
    public Material? Material { get; set; }

    public void SetPoints(params ReadOnlySpan<Vector3> places)
    {
        points.Clear();
        points.AddRange(places);
    }

    internal float WidthAt(float time) => WidthMultiplier * (WidthCurve?.Invoke(time) ?? float.Lerp(StartWidth, EndWidth, time));

    protected internal override void Draw(DrawList list, in Matrix4x4 worldToPixels)
    {
        var toPixels = UsesWorldSpace ? worldToPixels : Transform.LocalToWorld * worldToPixels;
        var pixelsPerUnit = new Vector2(toPixels.M11, toPixels.M12).Length();
        path.Fill(this, toPixels);
        if (path.Length <= 0 || pixelsPerUnit <= 0)
        {
            return;
        }

        stroke.Begin(this, path, pixelsPerUnit);
        if (DashLength > 0 && GapLength > 0)
        {
            DrawDashes(pixelsPerUnit);
        }
        else
        {
            stroke.Add(0, path.Length, IsClosed);
        }

        list.Triangles(Material?.Texture, stroke.Corners, stroke.Order, Material);
    }

    private void DrawDashes(float pixelsPerUnit)
    {
        // A dash that would be shorter than a pixel is not seen as one.
        var dash = Math.Max(1, DashLength * pixelsPerUnit);
        var period = dash + Math.Max(1, GapLength * pixelsPerUnit);
        var offset = DashOffset * pixelsPerUnit % period;
        for (var start = offset > 0 ? offset - period : offset; start < path.Length; start += period)
        {
            var (from, to) = (Math.Max(0, start), Math.Min(path.Length, start + dash));
            if (to - from > LinePath.Nearest)
            {
                stroke.Add(from, to, isClosed: false);
            }
        }
    }
}
