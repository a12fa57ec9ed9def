/*
 * Walks one canvas's tree against its drawing order to name the node that a pixel touches. The
 * entry Find turns away canvases that can't be hit or that their parent's search already covers.
 * The recursive one then tests what blocks a node, its children and lastly its own graphics.
 */
using System.Numerics;

namespace Runa;

/// <summary>Finds the topmost graphic of a canvas under a pixel. It goes the way that the canvas draws, backwards.</summary>
internal static class CanvasHits
{
    /// <summary>
    /// Groups above the canvas are asked here, since the search starts at its node and never meets
    /// them.
    /// </summary>
    public static SceneNode? Find(Canvas canvas, Vector2 pixel, in Matrix4x4 worldToPixels) =>
        canvas.DrawsWithParent || !canvas.IsHitTarget || IsLetThrough(canvas.Node.Parent) ? null : Find(canvas.Node, pixel, worldToPixels);

    private static SceneNode? Find(SceneNode node, Vector2 pixel, in Matrix4x4 worldToPixels)
    {
        for (var i = 0; i < node.Components.Count; i++)
        {
            var component = node.Components[i];
            // One enabled blocker drops the whole subtree, the node's own graphics included.
            if (component.Enabled && component switch
            {
                CanvasGroup group => !group.BlocksInput,
                Canvas canvas => !canvas.IsHitTarget,
                RectMask mask => !mask.GetArea(worldToPixels).Contains(pixel),
                _ => false,
            })
            {
                return null;
            }
        }

        for (var i = node.Children.Count - 1; i >= 0; i--)
        {
            var child = node.Children[i];
            if (child.IsActive && !Canvas.SortsItself(child) && Find(child, pixel, worldToPixels) is { } found)
            {
                return found;
            }
        }

        // These are drawn before the children and so lie beneath them: they count only when no
        // child was hit.
        for (var i = 0; i < node.Components.Count; i++)
        {
            if (node.Components[i] is Graphic { IsHitTarget: true, IsActiveAndEnabled: true } graphic && Contains(graphic, pixel, worldToPixels))
            {
                return node;
            }
        }

        return null;
    }

    /// <summary>
    /// A matrix without an inverse, as from a scale of 0, is a miss.
    /// </summary>
    private static bool Contains(Graphic graphic, Vector2 pixel, in Matrix4x4 worldToPixels) =>
        Matrix4x4.Invert(graphic.Transform.LocalToWorld * worldToPixels, out var toLocal) && graphic.IsHitAt(Vector2.Transform(pixel, toLocal));

    private static bool IsLetThrough(SceneNode? above)
    {
        for (; above is not null; above = above.Parent)
        {
            if (above.GetComponent<CanvasGroup>() is { Enabled: true, BlocksInput: false })
            {
                return true;
            }
        }

        return false;
    }
}
