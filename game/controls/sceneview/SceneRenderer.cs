using System.Numerics;

namespace Rackmoor;

/// <summary>
/// Shows a part of the scene within the interface: a camera of its own draws it into the <see cref="RawImage"/> beside this,
/// in the canvas's units and as large as the canvas.
/// </summary>
public sealed class SceneRenderer : SceneComponent
{
    /// <summary>What is shown; a camera lies in it.</summary>
    public required SceneNode scene;

    /// <summary>Pixels drawn for each unit of the canvas.</summary>
    public float quality = 1;

    private RawImage rawImage = null!;
    private RectTransform canvasRectTransform = null!;
    private Camera camera = null!;

    protected override void OnWake()
    {
        rawImage = GetComponent<RawImage>()!;
        camera = scene.GetComponentInChildren<Camera>()!;
        canvasRectTransform = Node.GetComponentInParent<Canvas>()!.Root.Node.Rect;
    }

    protected override void OnLateUpdate()
    {
        var size = canvasRectTransform.Rect.Size;
        var (width, height) = ((int)MathF.Round(size.X * quality), (int)MathF.Round(size.Y * quality));
        if (width > 0 && height > 0 && (camera.Target?.Width, camera.Target?.Height) != (width, height))
        {
            Fit(size, new(width, height));
        }
    }

    protected override void OnDestroy() => camera.Target?.Dispose();

    private void Fit(Vector2 size, RenderTexture target)
    {
        camera.Target?.Dispose();
        rawImage.Texture = camera.Target = target;
        rawImage.Node.Rect.SetSize(size);
        camera.OrthographicSize = size.Y / 2;
    }
}
