namespace Tests.Engine.Drawing;

public sealed class LineTests : IDisposable
{
    private readonly Eye eye = new();
    private readonly HeadlessGame game;

    public LineTests()
    {
        game = new(eye);
        game.Show(new SceneNode("camera") { new Camera { OrthographicSize = 450 } });
    }

    public void Dispose() => game.Dispose();

    // One unit is a pixel. Half covered edges count half, so the sum is the area that the eye sees.
    [Theory]
    [InlineData(LineCap.Butt, 100 * 20)]
    [InlineData(LineCap.Round, 100 * 20 + MathF.PI * 100)]
    public void ALineCoversItsWidthAndCaps(LineCap cap, float area)
    {
        var line = new LineRenderer { StartWidth = 20, EndWidth = 20, Cap = cap };
        line.SetPoints(default, new(60, 80, 0));
        Assert.Equal(area, AreaOf(line), area * 0.01f);
    }

    [Fact]
    public void CornersOverlapNowhere()
    {
        var corner = new LineRenderer { StartWidth = 20, EndWidth = 20 };
        corner.SetPoints(new(-100, 0, 0), default, new(0, 100, 0));

        // Two arms with half a square of each in common, and a quarter of a disc around the corner.
        Assert.Equal((2 * 100 * 20) - 100 + (MathF.PI * 25), AreaOf(corner), 10f);

        var square = new LineRenderer { StartWidth = 20, EndWidth = 20, IsClosed = true, Join = LineJoin.Mitre };
        square.SetPoints(default, new(100, 0, 0), new(100, 100, 0), new(0, 100, 0));
        Assert.Equal((120 * 120) - (80 * 80), AreaOf(square), 10f);
    }

    [Fact]
    public void DashesRepeatAndMove()
    {
        var line = new LineRenderer { StartWidth = 10, EndWidth = 10, DashLength = 20, GapLength = 5, DashOffset = -10 };
        line.SetPoints(default, new(100, 0, 0));

        // 10, then three whole ones, and 15 of the last: gaps lie at 10, 35, 60 and 85.
        Assert.Equal(80 * 10, AreaOf(line), 5f);
    }

    [Fact]
    public void AThinLineIsFaintButNeverGone()
    {
        var line = new LineRenderer { StartWidth = 0.25f, EndWidth = 0.25f };
        line.SetPoints(default, new(100, 0, 0));
        Assert.Equal(25, AreaOf(line), 1f);
    }

    private float AreaOf(LineRenderer line)
    {
        var node = new SceneNode("line") { line }.Enter();
        game.Step();
        node.DestroyNow();
        var area = 0f;
        var vertices = eye.Frame.Vertices;
        var indices = eye.Frame.Indices;
        for (var i = 0; i < indices.Length; i += 3)
        {
            var (a, b, c) = (vertices[indices[i]], vertices[indices[i + 1]], vertices[indices[i + 2]]);
            var (u, v) = (b.Position - a.Position, c.Position - a.Position);
            var cover = ((a.Color >> 24) + (b.Color >> 24) + (c.Color >> 24)) / (3 * 255f);
            area += MathF.Abs((u.X * v.Y) - (u.Y * v.X)) / 2 * cover;
        }

        return area;
    }
}
