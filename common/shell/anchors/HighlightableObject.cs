/*
 * Lifts an element in one of two ways: by giving it a canvas with its own sorting order, or by
 * hanging it under another parent. Each way has its own call to undo it. Only the second is
 * tracked by Highlighted, and it stores parent, place, scale and sibling index so that hiding can
 * put them back.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>Something on the screen that can be lifted above a popup, so that the player sees or uses it there.</summary>
public sealed class HighlightableObject : SceneComponent
{
    public ButtonGlow? glow;

    private SceneNode? originalParent;
    private Vector2 originalPlace;
    private Vector3 originalLocalScale;
    private int siblingIndex;
    private LayoutGroup? parentLayoutGroup;
    private SceneNode? placeHolderInParentLayout;

    public bool Highlighted { get; private set; }

    /// <summary>Draws it above all canvases of a lower order, without moving it to another parent.</summary>
    public void AdjustCanvasOrderAndHighlight(int targetCanvasOrder)
    {
        var canvas = this.GetOrAddComponent<Canvas>();
        (canvas.OverrideSorting, canvas.SortingOrder) = (true, targetCanvasOrder);
        glow?.GlowEnabled = true;
    }

    public void ResetCanvasOrder()
    {
        GetComponent<Canvas>()?.OverrideSorting = false;
        glow?.GlowEnabled = false;
    }

    /// <param name="newParent">Lies above the popup.</param>
    /// <param name="createPlaceHolderInParentLayout">Keeps its place free between its neighbours.</param>
    public void ShowHighlight(SceneNode newParent, bool createPlaceHolderInParentLayout)
    {
        // A second call would store the popup's parent as the original one, and the way back would
        // be lost.
        if (Highlighted)
        {
            return;
        }

        Highlighted = true;
        glow?.GlowEnabled = true;
        originalParent = Node.Parent;
        (originalPlace, originalLocalScale) = (Node.Rect.AnchoredPosition, Transform.LocalScale);
        siblingIndex = Node.SiblingIndex;
        parentLayoutGroup = originalParent?.GetComponent<LayoutGroup>();
        if (parentLayoutGroup is not null)
        {
            // Must come before the move, while the element still has its size and index in the
            // layout.
            HoldPlace(createPlaceHolderInParentLayout);
        }

        Node.SetParent(newParent);
    }

    public void HideHighlight()
    {
        if (!Highlighted)
        {
            return;
        }

        Highlighted = false;
        glow?.GlowEnabled = false;
        // Goes before the element returns, so that the stored index counts the same neighbours as
        // before.
        placeHolderInParentLayout?.DestroyNow();
        placeHolderInParentLayout = null;
        if (!originalParent.Exists())
        {
            // With the old parent gone, the element stays where it hangs now.
            return;
        }

        Node.SetParent(originalParent);
        (Node.Rect.AnchoredPosition, Transform.LocalScale) = (originalPlace, originalLocalScale);
        Node.SiblingIndex = siblingIndex;
        parentLayoutGroup?.Enabled = true;
    }

    private void HoldPlace(bool withPlaceHolder)
    {
        if (!withPlaceHolder)
        {
            // Without a placeholder the layout is halted, or the neighbours would close the gap.
            parentLayoutGroup!.Enabled = false;
            return;
        }

        var size = Node.Rect.Rect.Size;
        placeHolderInParentLayout = new SceneNode("Placeholder", Place.Centre(size.X, size.Y)).Enter(originalParent);
        // At index 2 the placeholder pushes the element to 3, which then leaves.
        placeHolderInParentLayout.SiblingIndex = siblingIndex;
    }
}
