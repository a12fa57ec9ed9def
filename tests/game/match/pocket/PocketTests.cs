/*
 * Checks the pockets of a table from three sides: that the scene and the physics share the same
 * ones, how a single pocket compares places, and how the mesh of its shade is built. The game is
 * opened before each test and disposed after it, since xUnit makes a new instance of the class per
 * test.
 */
using System.Numerics;
using Rackmoor;

namespace Tests.Game.Match;

public sealed class PocketTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public PocketTests() => game.OpenWhole();

    public void Dispose() => game.Dispose();

    [Fact]
    public void APocketOfTheSceneIsTheOneThatThePhysicsKnows()
    {
        var table = TableTemplate.Get("standard").Create();
        var pockets = TableVariables.Instance.currentPockets;

        Assert.Equal<Pocket?>(table.GetPockets(), pockets.GetRepresentations());
        Assert.All(table.GetPockets(), pocket => Assert.True(pockets.ContainsRepresentation(pocket)));
        Assert.Equal(2, pockets.Values.Count(pocket => pocket.Type == PocketType.SidePocket));

        // The same cut serves every copy of the table.
        Assert.Same(table.GetPockets(), TableTemplate.Get("standard").Create().GetPockets());
        // The same ray from the centre hits with the pocket mask and misses with the others, so a
        // pocket lies on a layer of its own.
        Assert.NotNull(Application.Casts.Ray(Vector2.Zero, Vector2.UnitY, layerMask: TableLayers.PocketMask));
        Assert.Null(Application.Casts.Ray(Vector2.Zero, Vector2.UnitY, layerMask: TableLayers.CushionMask | TableLayers.BallMask));
    }

    [Fact]
    public void APocketKnowsItsPlaceAndItsJaws()
    {
        // A place equals the pocket while it is nearer than 4: 13.9 is 3.9 away and matches, 14 is
        // exactly 4 away and does not.
        Pocket pocket = At(new(10, 0)), near = At(new(13.9f, 0)), next = At(new(14, 0));

        Assert.Equal([true, true, false], new[] { pocket, near, next }.Select(pocket.Equals));
        Assert.Equal([true, false], new[] { new Vector2(10, 10), new(10, 10.01f) }.Select(pocket.IsPointInCushionArea));

        static Pocket At(Vector2 place) => new(place, [place], 4, place, [], 10, place);
    }

    [Fact]
    public void TheShadeOfAPocketIsADiscThatIsBuiltOnce()
    {
        var shade = new MeshRenderer();
        var generator = new KeyholeMeshGenerator { cutter = new() { Position = new(10, 0), Radius = 2 }, filter = shade, circlePoints = 4 };
        new SceneNode("Shade", new() { LocalPosition = new(10, 0, 0) }) { shade, generator }.Enter();

        // The added 1 marks a vertex that is exactly zero, so the list reads as one centre and
        // four rim points at radius 2.
        Assert.Equal([1, 2, 2, 2, 2], shade.Mesh!.Positions.Select(place => MathF.Round(place.Length(), 3) + (place == default ? 1 : 0)));
        // A fan around vertex 0; the last triangle joins rim point 4 to 1 and closes the disc.
        Assert.Equal([2, 1, 0, 3, 2, 0, 4, 3, 0, 1, 4, 0], shade.Mesh.Triangles[0]);
        Assert.Equal(new(0, 2), Vector3.Round(shade.Mesh.Positions[1]).AsVector2());

        var first = shade.Mesh;
        generator.GenerateMesh();
        Assert.Same(first, shade.Mesh);
        generator.circleScale = 2;
        generator.GenerateMesh();
        Assert.Equal(4, shade.Mesh.Positions[3].Length(), 0.001f);
    }
}
