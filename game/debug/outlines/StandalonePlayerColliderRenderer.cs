using System.Numerics;
using System.Runtime.InteropServices;

namespace Rackmoor;

/// <summary>
/// Draws over everything what a ball can meet and what the player can press, as thin closed lines. It looks for new ones now
/// and then; those that it knows it follows.
/// </summary>
public sealed class StandalonePlayerColliderRenderer : Graphic
{
    private const int CircleCorners = 16;

    /// <summary>In pixels of a window of 900.</summary>
    private const float Width = 2.5f;

    private static readonly Color colliderColor = Color.Hex("#FF3FD0");
    private static readonly Color selectableColor = Color.Hex("#35F0FF");

    /// <summary>In seconds of real time.</summary>
    public float refreshRate = 1;

    private readonly List<Vertex> corners = [];
    private readonly List<int> order = [];
    private Collider[] colliders = [];
    private Control[] selectables = [];
    private Camera? mainCamera;
    private double nextRefresh;

    public StandalonePlayerColliderRenderer() => IsHitTarget = false;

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

    protected override void Draw(DrawList list, in Matrix4x4 toPixels, Color tint)
    {
        corners.Clear();
        order.Clear();
        foreach (var collider in colliders.Where(collider => collider is { IsActiveAndEnabled: true } && mainCamera.Exists()))
        {
            Draw(collider is CircleCollider circle ? CreateCircle(circle) : ((EdgeCollider)collider).Points, collider.Offset, collider.Transform.LocalToWorld * mainCamera!.WorldToPixels, colliderColor);
        }

        foreach (var control in selectables.Where(control => control is { IsActiveAndEnabled: true }))
        {
            if (control.Node.GetComponentInParent<Canvas>()?.Root is { } canvas && GetPixels(canvas) is { } pixels)
            {
                var area = control.Node.Rect.Rect;
                Draw([area.Min, new(area.Right, area.Y), area.Max, new(area.X, area.Top)], default, control.Transform.LocalToWorld * pixels, selectableColor);
            }
        }

        if (corners.Count > 0)
        {
            list.Triangles(null, CollectionsMarshal.AsSpan(corners), CollectionsMarshal.AsSpan(order));
        }
    }

    private static Vector2[] CreateCircle(CircleCollider circle) =>
        [.. Enumerable.Range(0, CircleCorners).Select(corner => circle.Radius * new Vector2(MathF.Cos(MathF.Tau * corner / CircleCorners), MathF.Sin(MathF.Tau * corner / CircleCorners)))];

    private Matrix4x4? GetPixels(Canvas canvas) => canvas.Mode != CanvasMode.World ? canvas.WorldToPixels : mainCamera.Exists() ? mainCamera.WorldToPixels : null;

    private void Draw(Vector2[] points, Vector2 offset, in Matrix4x4 toPixels, Color color)
    {
        var (paint, half) = (color.ToPremultiplied(), Width * Application.Screen.Size.Y / 900 / 2);
        for (var i = 0; i < points.Length; i++)
        {
            var from = Vector2.Transform(offset + points[i], toPixels);
            var to = Vector2.Transform(offset + points[(i + 1) % points.Length], toPixels);
            if (from == to)
            {
                continue;
            }

            var along = Vector2.Normalize(to - from) * half;
            var side = new Vector2(-along.Y, along.X);
            var first = corners.Count;
            order.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
            corners.AddRange([new(from - along + side, paint, default), new(to + along + side, paint, default), new(to + along - side, paint, default), new(from - along - side, paint, default)]);
        }
    }
}
