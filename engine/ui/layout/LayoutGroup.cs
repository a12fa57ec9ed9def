using System.Numerics;

namespace Runa;

/// <summary>Free room along the edges, in units.</summary>
public readonly record struct Padding(float Left = 0, float Right = 0, float Top = 0, float Bottom = 0)
{
    public static Padding All(float width) => new(width, width, width, width);

    public Vector2 Size => new(Left + Right, Top + Bottom);
}

/// <summary>
/// Places the children of its object. They are moved only when the arrangement changes: in between, an animation may move
/// them.
/// </summary>
public abstract class LayoutGroup : LayoutRule, IContentSize
{
    private readonly List<SceneNode> elements = [];
    private List<Slot> wanted = [];
    private List<Slot> placed = [];

    public Padding Padding { get; set; }

    /// <summary>Where the children gather when there is room left: (0, 0) is the lower left corner, (1, 1) the upper right one.</summary>
    public Vector2 Alignment { get; set; } = new(0, 1);

    public abstract float PreferredWidth { get; }

    public abstract float PreferredHeight { get; }

    /// <summary>The children that take part.</summary>
    protected IReadOnlyList<SceneNode> Elements => elements;

    /// <summary>The room for the children.</summary>
    protected Vector2 InnerSize => Node.Rect.Rect.Size - Padding.Size;

    /// <summary>Places every child anew, also where an animation moved it.</summary>
    public void Rebuild()
    {
        placed.Clear();
        Application.Layouts.Rebuild(Node);
    }

    protected internal override void OnEnable()
    {
        base.OnEnable();
        placed.Clear();
    }

    protected internal sealed override bool Apply()
    {
        FindElements();
        wanted.Clear();
        Arrange();
        if (IsAsPlaced())
        {
            return false;
        }

        (wanted, placed) = (placed, wanted);
        foreach (var slot in placed)
        {
            slot.Element.Rect.PlaceFromTopLeft(slot.Place, slot.Size);
        }

        return true;
    }

    /// <summary>Works out where each element belongs, and tells it to <see cref="Place"/>.</summary>
    protected abstract void Arrange();

    /// <summary>Lays an element so many units from the left and upper edge of the group.</summary>
    protected void Place(SceneNode element, float left, float top, Vector2 size) => wanted.Add(new(element, new(left, top), size));

    /// <summary>Finds the elements; sizes are asked for at any time, not only while arranging.</summary>
    protected void FindElements()
    {
        elements.Clear();
        for (var i = 0; i < Node.Children.Count; i++)
        {
            var child = Node.Children[i];
            if (child is { IsActive: true, Transform: RectTransform } && child.GetComponent<LayoutElement>() is not { Enabled: true, Ignore: true })
            {
                elements.Add(child);
            }
        }
    }

    private bool IsAsPlaced()
    {
        if (wanted.Count != placed.Count)
        {
            return false;
        }

        for (var i = 0; i < wanted.Count; i++)
        {
            if (wanted[i] != placed[i])
            {
                return false;
            }
        }

        return true;
    }

    private readonly record struct Slot(SceneNode Element, Vector2 Place, Vector2 Size);
}
