/*
 * Checks casts and overlap queries of rays and circles against circle and edge colliders. Ball and
 * Edge put colliders into a headless game, a test casts through Application.Casts, and AssertHit
 * compares name, point, normal and distance. The expected numbers follow from plane geometry: a
 * moving circle meets a ball when the centres are as far apart as the sum of the radii, and the
 * hit distance is how far its centre has travelled.
 */
using System.Numerics;

namespace Tests.Engine.Casts;

public sealed class CastTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public CastTests() => game.Open();

    public void Dispose() => game.Dispose();

    [Fact]
    public void ACircleMeetsWhatItTouchesFirst()
    {
        // A ball of radius 2 at (10, 0), and a cushion from (20, -10) to (20, 10).
        Ball("ball", new(10, 0), 2);
        Edge("cushion", new(20, -10), new(20, 10));

        // The centres are 4 apart at the touch, so the circle travels 10 - 4 = 6.
        AssertHit(Application.Casts.Circle(default, 2, Vector2.UnitX), "ball", new(8, 0), new(-1, 0), 6);
        // The direction has length 5, yet the distance is 20 - 2 = 18 in units. At height 7 the
        // circle clears the ball, which reaches only to 4 for its centre.
        AssertHit(Application.Casts.Circle(new(0, 7), 2, new(5, 0)), "cushion", new(20, 7), new(-1, 0), 18);
        Assert.Null(Application.Casts.Circle(new(0, 7), 2, Vector2.UnitX, distance: 17.9f));
        Assert.Null(Application.Casts.Circle(default, 2, -Vector2.UnitX));

        // A cut: the centres are 3 apart across the way and 4 along it when both balls of radius 2.5 touch.
        Ball("cut", new(50, 3), 2.5f);
        AssertHit(Application.Casts.Circle(new(30, 0), 2.5f, Vector2.UnitX), "cut", new(48, 1.5f), new(-0.8f, -0.6f), 16);
    }

    [Fact]
    public void ACircleMeetsTheEndsOfAnEdgeToo()
    {
        Edge("edge", new(10, 3), new(10, 30));
        // At x = 6 the centre is 4 across and 3 below the end of the edge, which makes 5, its
        // radius. The ray from the same place passes under that end.
        AssertHit(Application.Casts.Circle(default, 5, Vector2.UnitX), "edge", new(10, 3), new(-0.8f, -0.6f), 6);
        Assert.Null(Application.Casts.Ray(default, Vector2.UnitX));
        // Coming from the other side the normal is turned round: it faces whoever casts.
        AssertHit(Application.Casts.Ray(new(20, 5), -Vector2.UnitX), "edge", new(10, 5), new(1, 0), 10);
    }

    /// <summary>
    /// Even on its way out, a cast that begins inside is a hit. The normal leads from the ball's
    /// centre to the start, and the point lies one cast radius back along it: 13 - 2 = 11, or the
    /// start itself for a ray.
    /// </summary>
    [Fact]
    public void ACastThatBeginsInsideMeetsItAtDistanceZero()
    {
        Ball("ball", new(10, 0), 2);
        AssertHit(Application.Casts.Ray(new(11, 0), Vector2.UnitX), "ball", new(11, 0), new(1, 0), 0);
        AssertHit(Application.Casts.Circle(new(13, 0), 2, Vector2.UnitX), "ball", new(11, 0), new(1, 0), 0);
    }

    /// <summary>
    /// An overlap of 0.0005 doesn't count for a ball that moves along or away from what it touches,
    /// but does when it moves further in. The cushion's middle point lies right under the ball, so
    /// the joint of its two parts mustn't stop it either.
    /// </summary>
    [Theory]
    [InlineData(1, 0, null)] // along the cushion
    [InlineData(-1, 0, "other")] // past the ball that it touches
    [InlineData(0, 1, "touching")] // away from the cushion
    [InlineData(0, -1, "cushion")]
    public void ABallThatLiesAgainstOthersIsFreeToLeave(float x, float y, string? expected)
    {
        Edge("cushion", new(-50, 0), new(0, 0), new(50, 0));
        Ball("touching", new(0, 11.4f), 3.8f);
        Ball("other", new(-30, 3.8f), 3.8f);

        // A little too deep in the cushion, as rounding leaves it.
        var hit = Application.Casts.Circle(new(0, 3.7995f), 3.8f, new(x, y), distance: 40);
        Assert.Equal(expected, hit?.Name);
    }

    [Fact]
    public void ABufferHoldsTheNearestHitsInOrder()
    {
        // Added out of order, so the buffer can't just keep the first three it finds. The balls
        // are met at 7, 17, 27 and 37; the last doesn't fit, and a limit of 20 leaves two.
        foreach (var x in new[] { 40, 10, 30, 20 })
        {
            Ball($"{x}", new(x, 0), 2);
        }

        var hits = new CastHit[3];
        Assert.Equal(3, Application.Casts.Circle(default, 1, Vector2.UnitX, hits));
        Assert.Equal(["10", "20", "30"], hits.Select(hit => hit.Name));
        Assert.Equal(2, Application.Casts.Circle(default, 1, Vector2.UnitX, hits, distance: 20));
    }

    [Fact]
    public void CollidersFollowTheirObjectsAndLayersChooseThem()
    {
        // The parent's scale doubles place and radius: 20 - 4 = 16. Its move adds 3, and the
        // offset of 1 is scaled as well and adds 2, which gives 21.
        var parent = new SceneNode("table", new() { LocalScale = new(2, 2, 1) }).Enter();
        var ball = Ball("ball", new(10, 0), 2, parent);
        ball.Layer = 5;
        AssertHit(Application.Casts.Ray(default, Vector2.UnitX), "ball", new(16, 0), new(-1, 0), 16);

        parent.Transform.LocalPosition = new(3, 0, 0);
        Assert.Equal(19, Application.Casts.Ray(default, Vector2.UnitX)?.Distance);
        ball.GetComponent<CircleCollider>()!.Offset = new(1, 0);
        Assert.Equal(21, Application.Casts.Ray(default, Vector2.UnitX)?.Distance);
        Assert.Null(Application.Casts.Ray(default, Vector2.UnitX, layerMask: ~(1u << 5)));

        ball.IsActive = false;
        Assert.Null(Application.Casts.Ray(default, Vector2.UnitX));
    }

    [Fact]
    public void TouchingIsNoOverlap()
    {
        Ball("ball", new(10, 0), 2);
        Edge("edge", new(0, 20), new(20, 20));
        // The centres are 5 apart and the radii add up to 5, so the circles only touch. At 5.1 the
        // gap is 4.9 and they overlap.
        Assert.Null(Application.Casts.OverlapCircle(new(5, 0), 3));
        Assert.Equal("ball", Application.Casts.OverlapCircle(new(5.1f, 0), 3)?.Node.name);
        Assert.Equal("edge", Application.Casts.OverlapCircle(new(22, 20), 2.1f)?.Node.name);
        Assert.Null(Application.Casts.OverlapCircle(new(10, 0), 1, layerMask: 0));
    }

    /// <summary>
    /// The place is relative to the parent if there is one.
    /// </summary>
    private static SceneNode Ball(string name, Vector2 place, float radius, SceneNode? parent = null) =>
        new SceneNode(name, new() { LocalPosition = new(place, 0) }) { new CircleCollider { Radius = radius } }.Enter(parent);

    private static void Edge(string name, params Vector2[] points) =>
        new SceneNode(name) { new EdgeCollider { Points = points } }.Enter();

    private static void AssertHit(CastHit? found, string name, Vector2 point, Vector2 normal, float distance)
    {
        Assert.NotNull(found);
        var hit = found.Value;
        Assert.Equal(name, hit.Name);
        Assert.Equal(distance, hit.Distance, 1e-4f);
        // Point and normal are compared by distance, so small errors in both coordinates count
        // together.
        Assert.True(Vector2.Distance(point, hit.Point) < 1e-4f, $"met at {hit.Point}, not {point}");
        Assert.True(Vector2.Distance(normal, hit.Normal) < 1e-4f, $"the normal is {hit.Normal}, not {normal}");
    }
}
