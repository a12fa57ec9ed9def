using System.Numerics;

namespace Runa;

/// <summary>Looks straight at the scene and shows it in the window or in a texture.</summary>
public class Camera : SceneComponent
{
    /// <summary>Half the height of what the camera sees, in units.</summary>
    public float OrthographicSize { get; set; } = 5;

    /// <summary>Cameras draw in this order.</summary>
    public int DrawOrder { get; set; }

    /// <summary>A bit for each layer that the camera shows.</summary>
    public uint LayerMask { get; set; } = uint.MaxValue;

    /// <summary>Fills the target first; null draws over what is there.</summary>
    public Color? Background { get; set; } = Color.Black;

    public RenderTexture? Target { get; set; }

    public Vector2 PixelSize => Target is { } target ? new(target.Width, target.Height) : Application.Screen.Size;

    public float Aspect => PixelSize.X / PixelSize.Y;

    /// <summary>Pixels that one unit takes.</summary>
    public float PixelsPerUnit => PixelSize.Y / (2 * OrthographicSize);

    public Matrix4x4 WorldToPixels =>
        (Matrix4x4.Invert(Transform.LocalToWorld, out var view) ? view : Matrix4x4.Identity)
        * Matrix4x4.CreateScale(PixelsPerUnit, PixelsPerUnit, 1)
        * Matrix4x4.CreateTranslation(PixelSize.X / 2, PixelSize.Y / 2, 0);

    /// <summary>From the world to pixels of the target, its lower left corner being the origin.</summary>
    public Vector3 WorldToScreen(Vector3 point) => Vector3.Transform(point, WorldToPixels);

    public Vector3 ScreenToWorld(Vector2 pixel) =>
        Matrix4x4.Invert(WorldToPixels, out var inverse) ? Vector3.Transform(new Vector3(pixel, 0), inverse) : default;

    /// <summary>From the world to shares of the view: (0, 0) is its lower left corner, (1, 1) its upper right one.</summary>
    public Vector3 WorldToViewport(Vector3 point) => WorldToScreen(point) / new Vector3(PixelSize, 1);

    protected internal override void OnEnable() => Application.Drawing.Add(this);

    protected internal override void OnDisable() => Application.Drawing.Remove(this);
}
