using System.Numerics;

namespace Runa;

/// <summary>Finds what the player sees topmost under a pixel: the drawing order, backwards.</summary>
internal static class HitTest
{
    public static PointerHit? At(Vector2 pixel)
    {
        var drawing = Application.Drawing;
        drawing.Sort();
        for (var i = drawing.Renderers.Count - 1; i >= 0; i--)
        {
            if (drawing.Renderers[i] is Canvas { IsOverlay: true } canvas && CanvasHits.Find(canvas, pixel, Matrix4x4.Identity) is { } node)
            {
                return new(node);
            }
        }

        for (var i = drawing.Cameras.Count - 1; i >= 0; i--)
        {
            if (drawing.Cameras[i] is { Target: null } camera && Seen(camera, pixel) is { } hit)
            {
                return hit with { Camera = camera };
            }
        }

        return null;
    }

    private static PointerHit? Seen(Camera camera, Vector2 pixel)
    {
        var onCanvas = OnCanvas(camera, pixel);
        var inWorld = InWorld(camera, pixel);
        return onCanvas is { } near && inWorld is { } far && IsAbove(far, near) ? far : onCanvas ?? inWorld;
    }

    private static PointerHit? OnCanvas(Camera camera, Vector2 pixel)
    {
        var renderers = Application.Drawing.Renderers;
        var worldToPixels = camera.WorldToPixels;
        for (var i = renderers.Count - 1; i >= 0; i--)
        {
            if (renderers[i] is Canvas canvas && Drawing.IsShownBy(canvas, camera) && CanvasHits.Find(canvas, pixel, worldToPixels) is { } node)
            {
                return new(node, canvas.SortingLayer, canvas.SortingOrder);
            }
        }

        return null;
    }

    private static PointerHit? InWorld(Camera camera, Vector2 pixel)
    {
        PointerHit? found = null;
        for (var i = 0; i < camera.Node.Components.Count; i++)
        {
            if (camera.Node.Components[i] is PointerCaster { IsActiveAndEnabled: true } caster && caster.Cast(pixel) is { } hit && (found is null || IsAbove(hit, found.Value)))
            {
                found = hit;
            }
        }

        return found;
    }

    private static bool IsAbove(PointerHit a, PointerHit b)
    {
        var layers = Application.Drawing.SortingLayers;
        var byLayer = layers.IndexOf(a.SortingLayer).CompareTo(layers.IndexOf(b.SortingLayer));
        return byLayer != 0 ? byLayer > 0 : a.SortingOrder > b.SortingOrder;
    }
}
