using System.Numerics;

namespace Runa;

public enum ScrollMovement
{
    Unrestricted = 0,

    /// <summary>The content can be pulled past the view's edges, and springs back.</summary>
    Elastic = 1,

    /// <summary>The content never leaves the view's edges.</summary>
    Clamped = 2,
}

/// <summary>Shows a part of a larger content, which the player drags or turns the wheel over.</summary>
public class ScrollView : SceneComponent
{
    /// <summary>The content moved.</summary>
    public event Action? Scrolled;

    /// <summary>What moves.</summary>
    public RectTransform? Content { get; set; }

    /// <summary>Through which the content is seen; the view's own rectangle, unless another is given.</summary>
    public RectTransform? Viewport { get; set; }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    public ScrollMovement Movement { get; set; } = ScrollMovement.Elastic;

    /// <summary>The content glides on after a drag.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>Units that a notch of the wheel moves the content.</summary>
    public float WheelStep { get; set; } = 90;

    /// <summary>Units per second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>Places the content at once.</summary>
    public void JumpTo(Vector2 contentPosition)
    {
        if (Content is not null && Content.AnchoredPosition != contentPosition)
        {
            Content.AnchoredPosition = contentPosition;
            Scrolled?.Invoke();
        }
    }
}
