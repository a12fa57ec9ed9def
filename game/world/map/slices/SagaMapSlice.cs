namespace Rackmoor;

/// <summary>A part of the map. Its place is always there, what it shows comes and goes.</summary>
public sealed class SagaMapSlice(int index, float width, SceneNode place)
{
    public int Index => index;

    public float Left => index * TourPlan.SliceWidth;

    public float Right => Left + width;

    public SceneNode Place => place;

    /// <summary>What it shows; null while it is far away.</summary>
    public SceneNode? Content { get; private set; }

    /// <summary>The view sees it.</summary>
    public bool Active { get; internal set; }

    /// <summary>Ends when it can be seen.</summary>
    public Task Painting { get; private set; } = Task.CompletedTask;

    /// <summary>Or about to be.</summary>
    internal bool IsPainted { get; private set; }

    internal void Load(Blueprint? blueprint)
    {
        // One that is missing leaves its place empty, and isn't asked for again.
        Content = blueprint?.Compose() ?? new("Missing");
        Content.Add(new CanvasGroup());
        Content.IsActive = false;
        Content.Enter(place);
    }

    /// <summary>Has all of its pictures painted, and kept while nobody sees them.</summary>
    internal void Paint(float pixelsPerUnit)
    {
        Painting = Task.WhenAll(Content!.GetComponentsInChildren<Image>(includeInactive: true)
            .Where(image => image.Picture is { IsSlow: true })
            .Select(image => Application.Pictures.Prepare(image.Picture!, image.Node.Rect.Rect.Size, pixelsPerUnit)));
        if (!IsPainted && !Painting.IsCompleted)
        {
            FadeInWhenPainted(Content!.GetComponent<CanvasGroup>()!).ReportErrors(Content);
        }

        IsPainted = true;
    }

    internal void Unload()
    {
        Content?.Destroy();
        (Content, IsPainted) = (null, false);
    }

    /// <summary>Land that the player has reached before it was painted doesn't jump at him.</summary>
    private async Task FadeInWhenPainted(CanvasGroup group)
    {
        group.Alpha = 0;
        await Painting;
        if (group.Exists())
        {
            group.FadeTo(1, Active ? 0.25f : 0).LinkedTo(group);
        }
    }
}
