namespace Rackmoor;

/// <summary>The way in which the view travels over the map.</summary>
public enum MovementDirection
{
    Left = 0,
    Right = 2,
    None = 4,
}

/// <summary>The view of the map. Its content has the map's coordinates, and moves from side to side.</summary>
public sealed class SagaMapScrollRect : ScrollView
{
    private float before;
    private float goal;

    public SagaMapScrollRect()
    {
        Horizontal = true;
        Vertical = false;
        WheelStep = 240;
    }

    public required Camera camera;

    /// <summary>Units per second of a scroll that is given no time.</summary>
    public float automatedScrollSpeed = 7500;

    public MovementDirection CurrentMovementDirection { get; private set; } = MovementDirection.None;

    public float ViewWidth => Node.Rect.SizeDelta.X;

    /// <summary>Where on the map the view begins.</summary>
    public float Left => -ContentPosition.X;

    /// <summary>The middle of the view on the map.</summary>
    public float Centre => Left + ViewWidth / 2;

    /// <summary>Whether this place of the map is in view, so far from its edges.</summary>
    public bool Shows(float x, float margin = 0) => x > Left + margin && x < Left + ViewWidth - margin;

    public void CentreOn(float x)
    {
        FitView();
        JumpTo(new(ViewWidth / 2 - x, 0));
    }

    /// <param name="x">The place of the map that comes to the middle, as far as the map reaches.</param>
    /// <param name="seconds">Without it the distance tells how long it takes.</param>
    /// <param name="done">Runs also when the player ends it early.</param>
    public void TravelTo(float x, float? seconds = null, Action? done = null)
    {
        goal = x;
        ScrollTo(new(ViewWidth / 2 - x, 0), seconds ?? MathF.Abs(x - Centre) / automatedScrollSpeed, done);
    }

    /// <summary>Asked again while it is at it, it goes so much further.</summary>
    public void TravelBy(float distance) => TravelTo((IsTravelling ? goal : Centre) + distance, 0.35f);

    /// <summary>Moves on at this speed for now, and glides from it.</summary>
    public void Push(float unitsPerSecond)
    {
        StopMovement();
        Velocity = new(-unitsPerSecond / MathF.Pow(DecelerationRate, Application.Time.UnscaledDeltaTime), 0);
    }

    protected override void OnLateUpdate()
    {
        FitView();
        base.OnLateUpdate();
        var moved = ContentPosition.X - before;
        before = ContentPosition.X;
        CurrentMovementDirection = moved > 0 ? MovementDirection.Left : moved < 0 ? MovementDirection.Right : MovementDirection.None;
    }

    /// <summary>In a window of another width the same place stays in the middle.</summary>
    private void FitView()
    {
        var size = camera.View.Size;
        var wider = size.X - ViewWidth;
        if (MathF.Abs(wider) > 0.01f)
        {
            Node.Rect.SizeDelta = new(size.X, MathF.Max(size.Y, TourPlan.Height));
            ShiftContent(new(wider / 2, 0));
            if (!IsTravelling && !IsDragging)
            {
                JumpTo(ContentPosition);
            }
        }
    }
}
