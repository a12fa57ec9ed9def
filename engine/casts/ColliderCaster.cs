/*
 * Turns a pixel into a point of the scene through the camera on the same object, then tests the
 * colliders there and keeps the one whose renderer sorts last. That renderer is looked for in the
 * collider's object and everything below it. The hit carries its layer and order, or the default
 * layer and 0 without one.
 */
using System.Numerics;

namespace Runa;

/// <summary>Lets the pointer reach objects by their colliders. It sits on the camera that shows them.</summary>
public sealed class ColliderCaster : PointerCaster
{
    /// <summary>Of several objects under the pointer it is the one drawn last.</summary>
    protected internal override PointerHit? Cast(Vector2 pixel)
    {
        if (GetComponent<Camera>() is not { } camera)
        {
            return null;
        }

        var point = camera.ScreenToWorld(pixel).AsVector2();
        Collider? topmost = null;
        var (topPlace, topRenderer) = (default(SortingPlace), default(Renderer));
        foreach (var collider in Application.Casts.Colliders)
        {
            var bit = 1u << collider.Node.Layer;
            collider.Follow();
            // The object's layer must be in both masks. Overlap is 0 on the outline itself, so a
            // point on the rim still counts.
            if ((EventMask & camera.LayerMask & bit) == 0 || collider.Overlap(point, 0) < 0)
            {
                continue;
            }

            var renderer = FindRenderer(collider.Node);
            // Without a renderer the object's depth gives it a place.
            var place = renderer?.SortingPlace ?? new(0, 0, collider.Transform.Position.Z);
            // At equal places the collider later in the list wins.
            if (topmost is null || place.CompareTo(topPlace) >= 0)
            {
                (topmost, topPlace, topRenderer) = (collider, place, renderer);
            }
        }

        return topmost is null ? null : new(topmost.Node, topRenderer?.SortingLayer ?? Drawing.DefaultLayer, topRenderer?.SortingOrder ?? 0);
    }

    /// <summary>The topmost thing that shows the object.</summary>
    private static Renderer? FindRenderer(SceneNode node)
    {
        Renderer? found = null;
        foreach (var component in node.Components)
        {
            if (component is Renderer { IsActiveAndEnabled: true } renderer)
            {
                found = Higher(found, renderer);
            }
        }

        foreach (var child in node.Children)
        {
            found = Higher(found, FindRenderer(child));
        }

        return found;
    }

    /// <summary>
    /// On a tie b wins, so a child beats its parent and a later sibling an earlier one.
    /// </summary>
    private static Renderer? Higher(Renderer? a, Renderer? b) =>
        a is null || (b is not null && b.SortingPlace.CompareTo(a.SortingPlace) >= 0) ? b : a;
}
