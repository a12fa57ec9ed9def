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

/// <summary>
/// Shows a part of a larger content, which the player drags, throws or turns the wheel over. A <see cref="RectMask"/> beside
/// it hides the rest.
/// </summary>
public class ScrollView : NonDrawingGraphic, IPotentialDrag, IBeginDrag, IDrag, IEndDrag, IScroll
{
    private const float WheelTime = 0.18f;
    private const float SlowestGlide = 8;

    /// <summary>About the time, in seconds, in which pulled content springs back.</summary>
    private const float SpringTime = 0.1f;

    private readonly ScrollTravel travel = new();
    private Vector2 grabbedAt;
    private Vector2 contentAtGrab;
    private Vector2 contentBefore;
    private Vector2 velocity;
    private bool wasDragged;

    /// <summary>The content moved.</summary>
    public event Action? Scrolled;

    /// <summary>What moves: the first child, unless another is given.</summary>
    public RectTransform? Content
    {
        get => field ?? (IsAttached && Node.Children.Count > 0 ? Node.Children[0].Transform as RectTransform : null);
        set;
    }

    /// <summary>Through which the content is seen: the view's own rectangle, unless another is given.</summary>
    public RectTransform Viewport
    {
        get => field ?? Node.Rect;
        set;
    }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    public ScrollMovement Movement { get; set; } = ScrollMovement.Elastic;

    /// <summary>Units that a notch of the wheel moves the content.</summary>
    public float WheelStep { get; set; } = 110;

    /// <summary>The share of its speed that gliding content keeps after a second. In a long list a throw is to reach far.</summary>
    public float DecelerationRate { get; init; } = 0.135f;

    /// <summary>How fast the content moves by itself, in units per second.</summary>
    public Vector2 Velocity
    {
        get => velocity;
        set => velocity = value;
    }

    public bool IsDragging { get; private set; }

    /// <summary>A smooth scroll is under way.</summary>
    public bool IsTravelling => travel.IsRunning;

    /// <summary>Where the content is; its anchored position.</summary>
    public Vector2 ContentPosition => Content?.AnchoredPosition ?? default;

    /// <summary>Puts the content to this place at once, as far as its edges allow.</summary>
    public void JumpTo(Vector2 contentPosition)
    {
        StopMovement();
        Application.Layouts.Rebuild(Node);
        MoveContent(Limit(contentPosition));
    }

    /// <summary>Moves the content smoothly to this place, as far as its edges allow.</summary>
    /// <param name="contentPosition">Its anchored position there.</param>
    /// <param name="seconds">How long it takes.</param>
    /// <param name="done">Runs when it is over, also when the player or another scroll ended it early.</param>
    public void ScrollTo(Vector2 contentPosition, float seconds, Action? done = null)
    {
        StopMovement();
        Application.Layouts.Rebuild(Node);
        travel.Start(ContentPosition, Limit(contentPosition), seconds, done);
    }

    /// <summary>Ends gliding, springing and smooth scrolls.</summary>
    public virtual void StopMovement()
    {
        velocity = default;
        travel.Stop();
    }

    public void OnInitializePotentialDrag(PointerEvent pointer)
    {
        if (IsMine(pointer))
        {
            StopMovement();
        }
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (IsMine(pointer))
        {
            StopMovement();
            IsDragging = true;
            grabbedAt = Viewport.ScreenToLocal(pointer.PressPosition, pointer.PressCamera);
            contentAtGrab = ContentPosition;
        }
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!IsDragging || !IsMine(pointer))
        {
            return;
        }

        wasDragged = true;
        var wanted = contentAtGrab + Viewport.ScreenToLocal(pointer.Position, pointer.PressCamera) - grabbedAt;
        var excess = FindExcess(wanted);
        var place = wanted - excess;
        if (Movement == ScrollMovement.Elastic)
        {
            place += ScrollEdges.Stretch(excess, Viewport.Rect.Size);
        }

        MoveContent(place);
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (IsMine(pointer))
        {
            IsDragging = false;
        }
    }

    public void OnScroll(PointerEvent pointer)
    {
        // The usual wheel turns only one way: it moves a list that lies on its side too.
        var turned = pointer.Scroll.X == 0 && !Vertical ? new(-pointer.Scroll.Y, 0) : pointer.Scroll;
        var goal = travel.IsRunning ? travel.Goal : ContentPosition;
        ScrollTo(goal - turned * WheelStep, WheelTime);
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        IsDragging = false;
        StopMovement();
    }

    protected internal override void OnLateUpdate()
    {
        var seconds = Application.Time.UnscaledDeltaTime;
        if (Content is null || seconds <= 0)
        {
            return;
        }

        if (IsDragging || wasDragged)
        {
            // A quick throw can begin and end within one frame.
            wasDragged = false;
            var speed = (ContentPosition - contentBefore) / seconds;
            velocity = Vector2.Lerp(velocity, speed, Math.Min(1, seconds * 20));
        }

        if (travel.IsRunning)
        {
            MoveContent(travel.Advance(seconds));
            travel.FinishIfDone();
        }
        else if (!IsDragging)
        {
            Glide(seconds);
        }

        contentBefore = ContentPosition;
    }

    /// <summary>
    /// Lets the content be seen at whole pixels from the view's corner: there its pictures are as sharp as at rest, and take far
    /// less work than between pixels.
    /// </summary>
    internal Matrix4x4 ToWholePixels(in Matrix4x4 worldToPixels)
    {
        if (Content is not { } content)
        {
            return worldToPixels;
        }

        var way = FindCorner(content, worldToPixels) - FindCorner(Viewport, worldToPixels);
        var rest = Vector2.Round(way) - way;
        return worldToPixels * Matrix4x4.CreateTranslation(rest.X, rest.Y, 0);
    }

    /// <summary>Moves the content, on the axes that scroll, and tells it.</summary>
    protected void MoveContent(Vector2 to)
    {
        if (Content is not { } content)
        {
            return;
        }

        to = new(Horizontal ? to.X : ContentPosition.X, Vertical ? to.Y : ContentPosition.Y);
        if (Vector2.DistanceSquared(to, ContentPosition) > 1e-8f)
        {
            content.AnchoredPosition = to;
            OnScrollPositionChanged();
        }
    }

    /// <summary>Moves the content with all that is under way: for the player it stays where it is.</summary>
    protected void ShiftContent(Vector2 by)
    {
        if (by != default && Content is { } content)
        {
            content.AnchoredPosition += by;
            contentAtGrab += by;
            contentBefore += by;
            travel.Shift(by);
        }
    }

    protected virtual void OnScrollPositionChanged() => Scrolled?.Invoke();

    private static Vector2 FindCorner(RectTransform place, in Matrix4x4 worldToPixels) =>
        Vector2.Transform(new Vector2(place.Rect.X, place.Rect.Top), place.LocalToWorld * worldToPixels);

    private static bool IsMine(PointerEvent pointer) => pointer.Button == InputEvent.LeftButton;

    private void Glide(float seconds)
    {
        var excess = FindExcess(ContentPosition);
        if (velocity == default && excess == default)
        {
            return;
        }

        var place = ContentPosition;
        for (var axis = 0; axis < 2; axis++)
        {
            if (Movement == ScrollMovement.Elastic && excess[axis] != 0)
            {
                var speed = velocity[axis];
                place[axis] = SmoothDamp.Step(place[axis], place[axis] - excess[axis], ref speed, SpringTime, seconds);
                velocity[axis] = speed;
                if (Math.Abs(speed) < SlowestGlide && Math.Abs(excess[axis]) < 0.1f)
                {
                    place[axis] = ContentPosition[axis] - excess[axis];
                    velocity[axis] = 0;
                }
            }
            else
            {
                velocity[axis] *= MathF.Pow(DecelerationRate, seconds);
                velocity[axis] = Math.Abs(velocity[axis]) < SlowestGlide ? 0 : velocity[axis];
                place[axis] += velocity[axis] * seconds;
            }
        }

        MoveContent(Movement == ScrollMovement.Clamped ? Limit(place) : place);
    }

    private Vector2 Limit(Vector2 place) => Movement == ScrollMovement.Unrestricted ? place : place - FindExcess(place);

    /// <summary>How far the content would be pulled past the view's edges if it were there.</summary>
    private Vector2 FindExcess(Vector2 place)
    {
        if (Movement == ScrollMovement.Unrestricted || Content is not { } content)
        {
            return default;
        }

        var excess = ScrollEdges.FindExcess(Viewport, content, place - content.AnchoredPosition);
        return new(Horizontal ? excess.X : 0, Vertical ? excess.Y : 0);
    }
}
