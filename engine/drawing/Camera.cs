using System.Numerics;

namespace Runa;

/// <summary>Looks straight at the scene and shows it in the window or in a texture.</summary>
public class Camera : SceneComponent
{
    private const double RestAfter = 0.2;

    private float restingPixelsPerUnit;
    private float lastPixelsPerUnit;
    private double lastChange;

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

    /// <summary>What the camera sees, in the world; of a turned camera the rectangle around it.</summary>
    public Rect View => Around(new(Vector2.Zero, PixelSize), PixelsToWorld);

    // Worked out anew each time, so that the answers follow a move at once.
    public Matrix4x4 WorldToPixels =>
        (Matrix4x4.Invert(Transform.LocalToWorld, out var view) ? view : Matrix4x4.Identity)
        * Matrix4x4.CreateScale(PixelsPerUnit, PixelsPerUnit, 1)
        * Matrix4x4.CreateTranslation(PixelSize.X / 2, PixelSize.Y / 2, 0);

    private Matrix4x4 PixelsToWorld => Matrix4x4.Invert(WorldToPixels, out var inverse) ? inverse : Matrix4x4.Identity;

    /// <summary>From the world to pixels of the target, its lower left corner being the origin.</summary>
    public Vector3 WorldToScreen(Vector3 point) => Vector3.Transform(point, WorldToPixels);

    /// <summary>The point lies in the camera's own plane.</summary>
    public Vector3 ScreenToWorld(Vector2 pixel) => Vector3.Transform(new Vector3(pixel, 0), PixelsToWorld);

    /// <summary>From the world to shares of the view: (0, 0) is its lower left corner, (1, 1) its upper right one.</summary>
    public Vector3 WorldToViewport(Vector3 point) => WorldToScreen(point) / new Vector3(PixelSize, 1);

    /// <summary>Whether any part of this rectangle of the world is in view.</summary>
    public bool Sees(Rect area) => Around(area, WorldToPixels).Overlaps(new(Vector2.Zero, PixelSize));

    public bool Sees(RectTransform element) => Around(element.Rect, element.LocalToWorld * WorldToPixels).Overlaps(new(Vector2.Zero, PixelSize));

    /// <summary>
    /// Pixels that one unit takes while the view doesn't zoom: what pictures are painted for. A running zoom only stretches
    /// them.
    /// </summary>
    internal float RestPixelsPerUnit()
    {
        var now = Application.Time.RealNow;
        if (lastPixelsPerUnit != PixelsPerUnit)
        {
            lastPixelsPerUnit = PixelsPerUnit;
            lastChange = now;
        }

        if (restingPixelsPerUnit == 0 || now - lastChange >= RestAfter)
        {
            restingPixelsPerUnit = lastPixelsPerUnit;
        }

        return restingPixelsPerUnit;
    }

    protected internal override void OnEnable() => Application.Drawing.Add(this);

    protected internal override void OnDisable() => Application.Drawing.Remove(this);

    private static Rect Around(Rect area, in Matrix4x4 matrix)
    {
        var (a, b) = (Vector2.Transform(area.Min, matrix), Vector2.Transform(area.Max, matrix));
        var (c, d) = (Vector2.Transform(new(area.X, area.Top), matrix), Vector2.Transform(new(area.Right, area.Y), matrix));
        return Rect.Between(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
    }
}
