namespace Rackmoor;

/// <summary>Has only those parts of the map that the view sees, and some beside them.</summary>
public sealed class SagaMapStreamer : SceneComponent
{
    /// <summary>Of the levels: they are there before their middle comes into view.</summary>
    private const float Overhang = 120;

    /// <summary>Seconds. Pictures that nobody asks for may be dropped.</summary>
    private const float Reminder = 0.5f;

    public required SagaMapScrollRect scrollRect;

    /// <summary>Holds the slices.</summary>
    public required SceneNode slicesParent;
    public required Camera camera;

    /// <summary>So many are kept on each side of those in view. All but the furthest are painted, which takes much memory.</summary>
    public int numSlicesToBuffer = 2;

    private readonly List<SagaMapSlice> slices = [];
    private Func<string, Blueprint?> getSlice = _ => null;
    private string tourTag = "";
    private double nextReminder;
    private float paintedScale;

    /// <summary>The view begins or ceases to see a slice.</summary>
    public event Action<SagaMapSlice, bool>? OnSliceActiveStatusChanged;

    public IReadOnlyList<SagaMapSlice> Slices => slices;

    /// <summary>Ends when all that the view sees is painted.</summary>
    public Task Painting => Task.WhenAll(slices.Where(slice => slice.Active).Select(slice => slice.Painting));

    /// <summary>Makes a place for every slice, and shows what is in view.</summary>
    /// <param name="plan">The tour's map.</param>
    /// <param name="tag">The tour's, from which the names of its slices are made.</param>
    /// <param name="blueprints">Finds a slice by its name.</param>
    public void Initialize(TourPlan plan, string tag, Func<string, Blueprint?> blueprints)
    {
        Clear();
        (tourTag, getSlice) = (tag, blueprints);
        for (var i = 0; i < plan.SliceCount; i++)
        {
            var width = plan.GetSliceWidth(i);
            var place = new SceneNode($"PositionRect{i}", Place.At(0, 0.5f, width, TourPlan.Height, i * TourPlan.SliceWidth));
            slices.Add(new(i, width, place.Enter(slicesParent)));
        }

        Stream();
    }

    public static int GetSliceIndexAtCoordinate(float x) => (int)(x / TourPlan.SliceWidth);

    public void Clear()
    {
        foreach (var slice in slices)
        {
            Activate(slice, false);
            slice.Place.Destroy();
        }

        slices.Clear();
    }

    /// <summary>After the view has moved: its content, its size, or both.</summary>
    protected override void OnLateUpdate() => Stream();

    private void Stream()
    {
        if (slices.Count == 0)
        {
            return;
        }

        var (left, right) = (scrollRect.Left, scrollRect.Left + scrollRect.ViewWidth);
        var (first, last) = (FindSlice(left), FindSlice(right));
        for (var i = first; i <= last; i++)
        {
            Load(slices[i]);
        }

        if (FindNextToLoad(first, last) is { } ahead)
        {
            Load(ahead);
        }

        foreach (var slice in slices)
        {
            Activate(slice, slice.Right > left - Overhang && slice.Left < right + Overhang && slice.Content is not null);
            if (slice.Index < first - numSlicesToBuffer || slice.Index > last + numSlicesToBuffer)
            {
                slice.Unload();
            }
        }

        Paint(Math.Max(0, first - numSlicesToBuffer + 1), Math.Min(slices.Count - 1, last + numSlicesToBuffer - 1));
    }

    private int FindSlice(float x) => Math.Clamp(GetSliceIndexAtCoordinate(x), 0, slices.Count - 1);

    /// <summary>One in each frame: first on the side to which the view travels, then on the other.</summary>
    private SagaMapSlice? FindNextToLoad(int first, int last)
    {
        var ahead = Enumerable.Range(1, numSlicesToBuffer).Select(i => last + i);
        var behind = Enumerable.Range(1, numSlicesToBuffer).Select(i => first - i);
        var wanted = scrollRect.CurrentMovementDirection == MovementDirection.Left ? behind.Concat(ahead) : ahead.Concat(behind);
        return wanted.Where(i => i >= 0 && i < slices.Count).Select(i => slices[i]).FirstOrDefault(slice => slice.Content is null);
    }

    private void Load(SagaMapSlice slice)
    {
        if (slice.Content is null)
        {
            var name = $"{tourTag}_{slice.Index}";
            var blueprint = getSlice(name);
            if (blueprint is null)
            {
                Application.Log.Error($"Slice not found: {name}", this);
            }

            slice.Load(blueprint);
        }
    }

    /// <summary>In a window of another size they are painted anew, and those behind its edges too.</summary>
    private void Paint(int first, int last)
    {
        var isTime = Application.Time.RealNow >= nextReminder;
        if (isTime)
        {
            nextReminder = Application.Time.RealNow + Reminder;
        }

        // A window that is drawn larger has many sizes: not each of them counts.
        var isStill = paintedScale == camera.PixelsPerUnit;
        for (var i = first; i <= last; i++)
        {
            if (slices[i] is { Content: not null } slice && (!slice.IsPainted || (isTime && isStill)))
            {
                slice.Paint(camera.PixelsPerUnit);
            }
        }

        paintedScale = isTime ? camera.PixelsPerUnit : paintedScale;
    }

    private void Activate(SagaMapSlice slice, bool isActive)
    {
        if (slice.Active != isActive)
        {
            slice.Active = isActive;
            slice.Content?.IsActive = isActive;
            OnSliceActiveStatusChanged?.Invoke(slice, isActive);
        }
    }
}
