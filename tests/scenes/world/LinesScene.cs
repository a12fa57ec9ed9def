using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>Lines with all caps, joins, colours and dashes.</summary>
public sealed class LinesScene : WorldScene
{
    protected override void BuildWorld()
    {
        Vector3[] zigzag = [new(-120, 60, 0), new(-90, 30, 0), new(-80, 62, 0), new(-72, 30, 0), new(-40, 34, 0), new(-40, 60, 0)];
        Show("Round", new() { StartWidth = 8, EndWidth = 8, Cap = LineCap.Round, Colors = Color.White.WithAlpha(0.6f) }, zigzag);
        Show("Mitre", new() { StartWidth = 8, EndWidth = 8, Join = LineJoin.Mitre, Colors = Color.Hex("#FFC21A") }, Moved(zigzag, 100));
        Show("Thin", new() { StartWidth = 0.15f, EndWidth = 0.15f, Colors = Color.White }, Moved(zigzag, 180));
        Show("Tapered", new() { StartWidth = 0, EndWidth = 10, Cap = LineCap.Round, Colors = Gradient.Between(Color.Hex("#E62929"), Color.Hex("#FFC21A"), Color.White) }, new(-120, 15, 0), new(-20, 10, 0));
        Show("Swelling", new() { WidthCurve = time => 8 * MathF.Sin(time * MathF.PI), Colors = Color.Hex("#1763E8") }, new(0, 15, 0), new(100, 10, 0));
        Show("Dashes", new() { StartWidth = 1.2f, EndWidth = 1.2f, Cap = LineCap.Round, DashLength = 4, GapLength = 4 }, new(-120, -5, 0), new(-20, -12, 0), new(0, -2, 0), new(100, -8, 0));
        Show("Circle", new() { StartWidth = 1, EndWidth = 1, IsClosed = true }, Circle(new(-100, -45), 18));
        Show("Triangle", new() { StartWidth = 5, EndWidth = 5, IsClosed = true, Colors = Color.Black.WithAlpha(0.5f) }, new(-60, -60, 0), new(-45, -30, 0), new(-30, -60, 0));

        var ruler = new Texture2D(2, 1, [255, 255, 255, 255, 0, 0, 0, 0]) { Repeats = true };
        var tiled = new LineRenderer { StartWidth = 4, EndWidth = 4, TextureLength = 8, Material = new("Ruler", Color.White, ruler) };
        Show("Textured", tiled, new(0, -35, 0), new(100, -35, 0));

        var glow = new Material(GlowLine.Shader);
        glow.Set(GlowLine.LineColor, Color.Hex("#FFC21A"));
        glow.Set(GlowLine.GlowColor, Color.Hex("#FFF3C0"));
        glow.Set(GlowLine.GlowInfluence, 0.7f);
        glow.Set(GlowLine.AspectRatio, 100 / 8f);
        glow.Set(GlowLine.TileTexture, ruler);
        glow.SetTiling(GlowLine.TileTexture, new(100 / 6f, 1), Vector2.Zero);
        Show("Glow", new() { StartWidth = 8, EndWidth = 8, Material = glow }, new(0, -55, 0), new(100, -55, 0));
        Check("lines follow their points", () => World.FindChild("Glow")!.GetComponent<LineRenderer>()!.Points.Count == 2);
    }

    private static Vector3[] Moved(Vector3[] points, float by) => [.. points.Select(point => point + new Vector3(by, 0, 0))];

    private static Vector3[] Circle(Vector2 centre, float radius) =>
        [.. Enumerable.Range(0, 48).Select(i => new Vector3(centre + radius * new Vector2(MathF.Cos(i * MathF.Tau / 48), MathF.Sin(i * MathF.Tau / 48)), 0))];

    private void Show(string name, LineRenderer line, params ReadOnlySpan<Vector3> points)
    {
        line.SetPoints(points);
        new SceneNode(name) { line }.Enter(World);
    }
}
