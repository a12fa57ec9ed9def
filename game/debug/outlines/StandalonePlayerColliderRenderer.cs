/*
 * Outlines active colliders and controls in two colours. OnUpdate collects the objects and the
 * camera at intervals into arrays, and DrawOutlines reads the current transforms of those objects
 * at each draw. Movement therefore shows at once, while a new object waits for the next search.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>
/// Draws over everything what a ball can meet and what the player can press, as thin closed lines. It looks for new ones now
/// and then; those that it knows it follows.
/// </summary>
public sealed class StandalonePlayerColliderRenderer : OutlineGraphic
{
    private const int CircleCorners = 16;

    private static readonly Color colliderColor = Color.Hex("#FF3FD0");
    private static readonly Color selectableColor = Color.Hex("#35F0FF");

    /// <summary>In seconds of real time.</summary>
    public float refreshRate = 1;

    private Collider[] colliders = [];
    private Control[] selectables = [];
    private Camera? mainCamera;
    /// <summary>
    /// Starts at zero, so the first update already searches.
    /// </summary>
    private double nextRefresh;

    /// <summary>How many shapes it draws.</summary>
    public int Count => colliders.Length + selectables.Length;

    protected override void OnUpdate()
    {
        if (Application.Time.RealNow >= nextRefresh)
        {
            nextRefresh = Application.Time.RealNow + refreshRate;
            colliders = [.. Application.Casts.Colliders];
            selectables = [.. Application.Scenes.FindAll<Control>()];
            mainCamera = Application.Scenes.FindAll<Camera>().FirstOrDefault();
        }
    }

    protected override void DrawOutlines()
    {
        // Colliders lie in the world and need the camera; without one they are all skipped. The
        // arrays can be older than the scene, so the state is checked at each draw.
        foreach (var collider in colliders.Where(collider => collider is { IsActiveAndEnabled: true } && mainCamera.Exists()))
        {
            // The offset is applied first, in the collider's own space, so it turns and scales
            // with the object. Whatever isn't a circle must be an EdgeCollider, or the cast
            // throws.
            Outline(collider is CircleCollider circle ? CreateCircle(circle) : ((EdgeCollider)collider).Points, Matrix4x4.CreateTranslation(new(collider.Offset, 0)) * collider.Transform.LocalToWorld * mainCamera!.WorldToPixels, colliderColor);
        }

        foreach (var control in selectables.Where(control => control is { IsActiveAndEnabled: true }))
        {
            if (control.Node.GetComponentInParent<Canvas>()?.Root is { } canvas && GetPixels(canvas) is { } pixels)
            {
                var area = control.Node.Rect.Rect;
                // The corners go round the rectangle; in another order the lines would cross it.
                Outline([area.Min, new(area.Right, area.Y), area.Max, new(area.X, area.Top)], control.Transform.LocalToWorld * pixels, selectableColor);
            }
        }
    }

    /// <summary>
    /// Corners stand 22.5 degrees apart in the circle's own space. With radius 2, corner 4 is a
    /// quarter turn and lands at (0, 2).
    /// </summary>
    private static Vector2[] CreateCircle(CircleCollider circle) =>
        [.. Enumerable.Range(0, CircleCorners).Select(corner => circle.Radius * new Vector2(MathF.Cos(MathF.Tau * corner / CircleCorners), MathF.Sin(MathF.Tau * corner / CircleCorners)))];

    /// <summary>
    /// Canvases outside the world have their own matrix. Those in the world need the main camera,
    /// and without it the result is null and the control is left out.
    /// </summary>
    private Matrix4x4? GetPixels(Canvas canvas) => canvas.Mode != CanvasMode.World ? canvas.WorldToPixels : mainCamera.Exists() ? mainCamera.WorldToPixels : null;
}
