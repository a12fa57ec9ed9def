using System.Numerics;

namespace Runa;

/// <summary>Shows a mesh, each of its triangle lists in the material at the same place.</summary>
public sealed class MeshRenderer : Renderer, IColored
{
    private Vertex[] corners = [];

    public Mesh? Mesh { get; set; }

    /// <summary>A theme replaces them by name. Where one is missing, its triangles don't show.</summary>
    public Material?[] Materials { get; set; } = [];

    public Color Color { get; set; } = Color.White;

    /// <summary>The mesh's rectangle in the world.</summary>
    public Rect Bounds => Mesh?.GetBounds(Transform.LocalToWorld) ?? default;

    protected internal override void Draw(DrawList list, in Matrix4x4 worldToPixels)
    {
        if (Mesh is null)
        {
            return;
        }

        var toPixels = Transform.LocalToWorld * worldToPixels;
        for (var i = 0; i < Math.Min(Mesh.Triangles.Length, Materials.Length); i++)
        {
            if (Materials[i] is { } material && Mesh.Triangles[i].Length > 0)
            {
                Place(Mesh, material, toPixels);
                list.Triangles(material.Texture, corners.AsSpan(0, Mesh.Positions.Length), Mesh.Triangles[i], material);
            }
        }
    }

    private void Place(Mesh mesh, Material material, in Matrix4x4 toPixels)
    {
        if (corners.Length < mesh.Positions.Length)
        {
            corners = new Vertex[mesh.Positions.Length];
        }

        var tint = Color * material.Color;
        var plain = tint.ToPremultiplied();
        for (var i = 0; i < mesh.Positions.Length; i++)
        {
            corners[i] = new(
                Vector3.Transform(mesh.Positions[i], toPixels).AsVector2(),
                i < mesh.Colors.Length ? (mesh.Colors[i] * tint).ToPremultiplied() : plain,
                i < mesh.TexCoords.Length ? mesh.TexCoords[i] * material.Tiling + material.Offset : default);
        }
    }
}
