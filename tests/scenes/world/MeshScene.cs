using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>Meshes in named materials: a tiled cloth with a wooden rim. Another theme changes both.</summary>
public sealed class MeshScene : WorldScene
{
    private static readonly Vector2[] Outline = [new(-110, -50), new(-20, -58), new(60, -45), new(115, -50), new(100, 10), new(112, 55), new(0, 45), new(-108, 55)];

    protected override void BuildWorld()
    {
        var checks = new Texture2D(2, 2, [255, 255, 255, 255, 215, 215, 215, 255, 215, 215, 215, 255, 255, 255, 255, 255]) { Repeats = true };
        var table = new MeshRenderer
        {
            Mesh = Compose(),
            Materials = [new("cloth", Color.Hex("#26C3A8"), checks) { Tiling = new(1 / 12f) }, new("rail", Color.Hex("#A35A2C"))],
        };
        new SceneNode("Table") { table }.Enter(World);

        Material[] night = [new("rail", Color.Hex("#3C2A6B")), new("cloth", Color.Hex("#2F6FE0"), checks) { Tiling = new(1 / 24f) }];
        Do("the night theme is put on", () => table.Materials = [.. table.Materials.Select(old => Array.Find(night, material => material.name == old!.name))]);
        Check("by the materials' names", () => table.Materials[0]!.Color == Color.Hex("#2F6FE0"));
    }

    /// <summary>A fan from the middle to the outline, and a strip around it.</summary>
    private static Mesh Compose()
    {
        var count = Outline.Length;
        var cloth = Enumerable.Range(0, count).SelectMany(i => new[] { 0, 1 + i, 1 + (i + 1) % count });
        var rail = Enumerable.Range(0, count).SelectMany(i =>
        {
            var (a, b) = (1 + i, 1 + (i + 1) % count);
            return new[] { a, a + count, b + count, a, b + count, b };
        });
        Vector2[] places = [default, .. Outline, .. Outline.Select(point => point * 1.08f)];
        return new()
        {
            Positions = [.. places.Select(place => new Vector3(place, 0))],
            TexCoords = places,
            Colors = [Color.White, .. Outline.Select(_ => new Color(0.75f, 0.75f, 0.75f)), .. Outline.Select(_ => Color.White)],
            Triangles = [[.. cloth], [.. rail]],
        };
    }
}
