using System.Numerics;

namespace Rackmoor;

/// <summary>Builds the disc that lies over a pocket's hole: balls below it are in the dark, the more so in the middle.</summary>
public sealed class KeyholeMeshGenerator : SceneComponent
{
    public required CircleCushionCutter cutter;

    /// <summary>Shows the disc.</summary>
    public required MeshRenderer filter;
    public float circleScale = 1;
    public int circlePoints = 500;
    public Vector2 circleOffset;

    private KeyholeData cashedData;

    /// <summary>Does nothing while the disc would be the same.</summary>
    public void GenerateMesh()
    {
        var data = new KeyholeData(circleScale, circlePoints, circleOffset, cutter.Position, cutter.Radius);
        if (data != cashedData)
        {
            cashedData = data;
            filter.Mesh = GetCircleMesh();
        }
    }

    public void ResetMesh()
    {
        cashedData = default;
        filter.Mesh = new();
    }

    public Mesh GetCircleMesh()
    {
        var rim = cutter.GetRoundCorners(circlePoints, circleScale).Take(circlePoints);
        return new()
        {
            Positions = [Vector3.Zero, .. rim.Select(point => Transform.ToLocal(new(point + circleOffset, Transform.Position.Z)))],
            Colors = [Color.White, .. Enumerable.Repeat(Color.White.WithAlpha(0), circlePoints)],
            Triangles = [[.. Enumerable.Range(1, circlePoints).SelectMany(i => new[] { i % circlePoints + 1, i, 0 })]],
        };
    }

    protected override void OnWake() => GenerateMesh();

    /// <summary>The settings that the present mesh was built with.</summary>
    private readonly record struct KeyholeData(float CircleScale, int CirclePoints, Vector2 CircleOffset, Vector2 Centre, float Radius);
}
