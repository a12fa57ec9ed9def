namespace Runa;

/// <summary>The objects that lie under the pointer: the topmost one and all above it in the tree.</summary>
internal sealed class Hover
{
    private List<SceneNode> over = [];
    private List<SceneNode> before = [];
    private SceneNode? goal;
    private bool isTelling;

    public bool Contains(SceneNode node) => over.Contains(node);

    /// <summary>A handler may end all hovering itself: first everybody hears of the present move.</summary>
    public void MoveTo(SceneNode? hit, PointerEvent pointer)
    {
        goal = hit;
        if (isTelling)
        {
            return;
        }

        isTelling = true;
        do
        {
            hit = goal;
            Tell(hit, pointer);
        }
        while (goal != hit);
        isTelling = false;
    }

    private void Tell(SceneNode? hit, PointerEvent pointer)
    {
        if (hit == (over.Count > 0 ? over[0] : null) && !HasMoved())
        {
            return;
        }

        (over, before) = (before, over);
        over.Clear();
        for (var node = hit; node is not null; node = node.Parent)
        {
            over.Add(node);
        }

        foreach (var node in before)
        {
            if (!over.Contains(node))
            {
                PointerDelivery.Tell<IPointerExit>(node, pointer, static (handler, e) => handler.OnPointerExit(e));
            }
        }

        foreach (var node in over)
        {
            if (!before.Contains(node))
            {
                PointerDelivery.Tell<IPointerEnter>(node, pointer, static (handler, e) => handler.OnPointerEnter(e));
            }
        }
    }

    /// <summary>The topmost object got other parents meanwhile.</summary>
    private bool HasMoved()
    {
        for (var i = 0; i < over.Count; i++)
        {
            if (over[i].Parent != (i + 1 < over.Count ? over[i + 1] : null))
            {
                return true;
            }
        }

        return false;
    }
}
