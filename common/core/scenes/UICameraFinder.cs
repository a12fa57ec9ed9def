/*
 * Copies its settings to the canvas on the same node when it wakes, then chooses the camera once.
 * A camera that appears later is not picked up.
 */
namespace Korvelin.Core;

/// <summary>Gives the canvas beside it a camera that is part of another scene.</summary>
public class UICameraFinder : SceneComponent
{
    public CanvasMode canvasRenderMode = CanvasMode.Camera;
    public float planeDistance = 100;
    public string sortingLayer = Drawing.DefaultLayer;
    public SearchMode searchMode = SearchMode.MainCamera;
    public string tagText = "";
    /// <summary>
    /// Used as a mask of layers, not as the number of one layer.
    /// </summary>
    public uint layer;

    public enum SearchMode
    {
        Tag = 0,
        Layer = 1,
        MainCamera = 2,
    }

    protected override void OnWake()
    {
        var canvas = GetComponent<Canvas>() ?? throw new InvalidOperationException($"{this} needs a canvas beside it.");
        canvas.Mode = canvasRenderMode;
        canvas.PlaneDistance = planeDistance;
        canvas.SortingLayer = sortingLayer;
        canvas.Camera = Find() ?? Application.Drawing.MainCamera;
    }

    /// <summary>
    /// Null sends OnWake to the main camera, both for MainCamera and when no camera matches.
    /// Inactive cameras count too, and of several matches the first is taken.
    /// </summary>
    private Camera? Find() => searchMode == SearchMode.MainCamera
        ? null
        : Application.Scenes.FindAll<Camera>(includeInactive: true).FirstOrDefault(camera =>
            searchMode == SearchMode.Tag ? camera.Node.Tag == tagText : layer.IsInLayerMask(camera.Node.Layer));
}
