namespace Rackmoor;

/// <summary>Lets the camera on its object show just one model, whatever size that has.</summary>
public sealed class CameraSizeToRenderModel : SceneComponent
{
    public required MeshRenderer modelRenderer;

    /// <summary>Room around the model, as a share of its size.</summary>
    public float offsetPercentage;

    /// <summary>How much nearer the camera looks, as a share of its view. It may change at any time.</summary>
    public float zoomPercentage;

    private float baseSize;
    private Camera? cameraComponent;

    public void UpdateBaseSize()
    {
        var size = modelRenderer.Bounds.Size;
        baseSize = Math.Max(size.X, size.Y) / 2 * (1 + offsetPercentage);
        cameraComponent?.OrthographicSize = baseSize;
    }

    protected override void OnWake() => cameraComponent = GetComponent<Camera>();

    protected override void OnEnable() => UpdateBaseSize();

    protected override void OnLateUpdate() => cameraComponent?.OrthographicSize = baseSize * (1 - zoomPercentage);
}
