using System.Numerics;

namespace Runa;

/// <summary>A ball seen from above. It shows its object's rotation about all three axes, so it can roll.</summary>
public sealed class SphereRenderer : Renderer
{
    // So small that no pixel lies on it.
    private const float NoDisc = 1e-6f;

    private readonly Material material = new(SphereShader.Shader);
    private PaintedPicture? disc;

    public float Radius { get; set; } = 1;

    public SphereSkin Skin { get; set; } = new(Color.White);

    public Color Color { get; set; } = Color.White;

    /// <summary>The colour of what lies below: it shines back on the sphere's lower side.</summary>
    public Color GroundColor { get; set; } = Color.Black;

    protected internal override void Draw(DrawList list, in Matrix4x4 worldToPixels)
    {
        var place = Transform.LocalToWorld;
        var radius = Radius * new Vector3(place.M11, place.M12, place.M13).Length();
        var pixelsPerUnit = new Vector2(worldToPixels.M11, worldToPixels.M12).Length();
        if (radius <= 0 || Color.A <= 0)
        {
            return;
        }

        Turn(Transform.Rotation);
        Paint(radius * pixelsPerUnit);

        // A pixel more on each side, for the smooth outline.
        var reach = 1 + 1 / (radius * pixelsPerUnit);
        var tint = Color.ToPremultiplied();
        var centre = place.Translation.AsVector2();
        list.Quad(null, [Corner(-1, -1, worldToPixels), Corner(-1, 1, worldToPixels), Corner(1, 1, worldToPixels), Corner(1, -1, worldToPixels)], material);

        Vertex Corner(float x, float y, in Matrix4x4 toPixels)
        {
            var at = new Vector2(x, y) * reach;
            return new(Vector2.Transform(centre + at * radius, toPixels), tint, at);
        }
    }

    /// <summary>The shader's Z points to the viewer, the scene's away from him.</summary>
    private void Turn(Quaternion rotation)
    {
        material.Set(SphereShader.XAxis, new Vector4(Vector3.Transform(Vector3.UnitX, rotation) * new Vector3(1, 1, -1), 0));
        material.Set(SphereShader.YAxis, new Vector4(Vector3.Transform(Vector3.UnitY, rotation) * new Vector3(1, 1, -1), 0));
        material.Set(SphereShader.ZAxis, new Vector4(Vector3.Transform(-Vector3.UnitZ, rotation) * new Vector3(1, 1, -1), 0));
    }

    private void Paint(float pixelRadius)
    {
        material.Set(SphereShader.Band, new Vector4(Skin.Color.R, Skin.Color.G, Skin.Color.B, Skin.BandHeight));
        material.Set(SphereShader.Spot, new Vector4(Skin.SpotColor.R, Skin.SpotColor.G, Skin.SpotColor.B, Skin.SpotRadius > 0 ? MathF.Sqrt(1 - Skin.SpotRadius * Skin.SpotRadius) : 2));
        material.Set(SphereShader.Ground, GroundColor);
        if (Skin.Disc is { } picture)
        {
            disc = Application.Pictures.Get(disc, picture, new(DiscPixels(2 * Skin.DiscRadius * pixelRadius)), 1);
        }

        var texture = Skin.Disc is null ? null : disc?.Texture;
        if (texture is not null)
        {
            material.Set(SphereShader.Disc, texture);
        }

        material.Set(SphereShader.Cap, new Vector4(Skin.CapColor.R, Skin.CapColor.G, Skin.CapColor.B, texture is null ? NoDisc : Skin.DiscRadius));
    }

    /// <summary>In steps, so that a sphere that grows isn't painted anew each frame. The shader reads it four times a pixel.</summary>
    private static float DiscPixels(float wanted)
    {
        var step = (float)BitOperations.RoundUpToPowerOf2((uint)Math.Clamp(wanted * 1.2f, 16, 1024));
        return wanted * 1.2f <= step * 0.75f ? step * 0.75f : step;
    }
}
