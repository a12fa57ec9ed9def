using System.Numerics;

namespace Runa;

/// <summary>What one place shows of a sphere.</summary>
internal sealed class SphereLook
{
    // So small that no pixel lies on it.
    private const float NoDisc = 1e-6f;

    // Radii that reach around any sphere.
    private const float AllOfIt = 4;

    private PaintedPicture? disc;

    private Material Material { get; } = new(SphereShader.Shader);

    /// <summary>The shader's Z points to the viewer, the scene's away from him.</summary>
    public void Turn(Quaternion rotation)
    {
        var toViewer = new Vector3(1, 1, -1);
        Material.Set(SphereShader.XAxis, new Vector4(Vector3.Transform(Vector3.UnitX, rotation) * toViewer, 0));
        Material.Set(SphereShader.YAxis, new Vector4(Vector3.Transform(Vector3.UnitY, rotation) * toViewer, 0));
        Material.Set(SphereShader.ZAxis, new Vector4(Vector3.Transform(-Vector3.UnitZ, rotation) * toViewer, 0));
    }

    public void Paint(SphereSkin skin, Color ground, float pixelRadius)
    {
        var spot = skin.SpotRadius > 0 ? MathF.Sqrt(1 - skin.SpotRadius * skin.SpotRadius) : 2;
        Set(SphereShader.Band, skin.Color, skin.BandHeight);
        Set(SphereShader.Cap, skin.CapColor, SetDisc(skin, pixelRadius) ? skin.DiscRadius : NoDisc);
        Set(SphereShader.Spot, skin.SpotColor, spot);
        Set(SphereShader.Ground, ground, 0);
    }

    public void Open((Vector2 Centre, float Radius)? opening, Vector2 place, float radius)
    {
        var (centre, reach) = opening ?? (place, AllOfIt * radius);
        Material.Set(SphereShader.Opening, new Vector4((centre - place) / radius, reach / radius, 0));
    }

    /// <param name="list">Takes the drawing.</param>
    /// <param name="centre">In pixels.</param>
    /// <param name="right">From there to the sphere's edge, in pixels.</param>
    /// <param name="up">The same upwards.</param>
    /// <param name="color">Multiplied into the skin.</param>
    public void Draw(DrawList list, Vector2 centre, Vector2 right, Vector2 up, Color color)
    {
        // A pixel more on each side, for the smooth outline.
        var reach = 1 + 1 / right.Length();
        var tint = color.ToPremultiplied();
        (right, up) = (right * reach, up * reach);
        list.Quad(
            null,
            [
                new(centre - right - up, tint, new(-reach, -reach)),
                new(centre - right + up, tint, new(-reach, reach)),
                new(centre + right + up, tint, new(reach, reach)),
                new(centre + right - up, tint, new(reach, -reach)),
            ],
            Material);
    }

    private void Set(string parameter, Color color, float number) => Material.Set(parameter, new Vector4(color.R, color.G, color.B, number));

    private bool SetDisc(SphereSkin skin, float pixelRadius)
    {
        if (skin.Disc is null)
        {
            return false;
        }

        disc = Application.Pictures.Get(disc, skin.Disc, new(DiscPixels(2 * skin.DiscRadius * pixelRadius)), 1);
        if (disc.Texture is { } texture)
        {
            Material.Set(SphereShader.Disc, texture);
        }

        return disc.Texture is not null;
    }

    /// <summary>
    /// In steps, so that a sphere that grows isn't painted anew each frame, and never smaller than it shows, or its digits
    /// crumble.
    /// </summary>
    private static float DiscPixels(float shown)
    {
        var step = (float)BitOperations.RoundUpToPowerOf2((uint)Math.Clamp(shown * 1.2f, 16, 1024));
        return shown * 1.2f <= step * 0.75f ? step * 0.75f : step;
    }
}
