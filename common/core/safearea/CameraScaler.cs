using System.Numerics;

namespace Rackmoor;

/// <summary>Keeps all of the view that the camera beside it was composed for on the screen, whatever shape the window has.</summary>
public sealed class CameraScaler : SceneComponent
{
    /// <summary>What the view was composed for. Only its shape counts.</summary>
    public Vector2 targetResolution = Vector2.One;

    /// <summary>Fits the view into the part of the screen that nothing covers.</summary>
    public bool useSafeArea;

    private Camera cam = null!;
    private float originalOrthographicSize;
    private Vector3 originalPosition;
    private float desiredAspectRatio;
    private Vector2 currentResolution;
    private Rect currentSafeArea;

    /// <summary>Half the height of what a camera sees that keeps this view on the screen: a narrow window shows the full width, and more above and below.</summary>
    public static float FitToScreen(float orthographicSize, Vector2 view) =>
        orthographicSize * Math.Max(1, view.X / view.Y / (Application.Screen.Width / Application.Screen.Height));

    public void AdaptToScreen()
    {
        if (useSafeArea)
        {
            AdaptToSafeArea();
        }
        else
        {
            AdaptToFullScreen();
        }
    }

    public void AdaptToFullScreen()
    {
        var screen = Application.Screen.Size;
        if (screen != currentResolution)
        {
            currentResolution = screen;
            cam.OrthographicSize = FitToScreen(originalOrthographicSize, targetResolution);
        }
    }

    /// <summary>Puts the view into the middle of the safe area, as large as it can be there.</summary>
    public void AdaptToSafeArea()
    {
        var (screen, safe) = (Application.Screen.Size, SafeArea.GetSafeArea());
        if (screen == currentResolution && safe == currentSafeArea)
        {
            return;
        }

        (currentResolution, currentSafeArea) = (screen, safe);
        cam.OrthographicSize = originalOrthographicSize * screen.Y / Math.Min(safe.Height, safe.Width / desiredAspectRatio);
        var unitsPerPixel = 2 * cam.OrthographicSize / screen.Y;
        Transform.Position = originalPosition - new Vector3((safe.Centre - screen / 2) * unitsPerPixel, 0);
    }

    protected override void OnWake()
    {
        cam = GetComponent<Camera>()!;
        originalOrthographicSize = cam.OrthographicSize;
        originalPosition = Transform.Position;
        desiredAspectRatio = targetResolution.X / targetResolution.Y;
        AdaptToScreen();
    }

    protected override void OnUpdate() => AdaptToScreen();
}
