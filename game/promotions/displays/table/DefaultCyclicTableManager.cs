namespace Korvelin.PromoSystem;

/// <summary>Moves the displays of a table through its place, and shows with dots which one of how many it is.</summary>
public sealed class DefaultCyclicTableManager : SceneComponent
{
    private const float Seconds = 0.35f;

    public Blueprint? dotBlueprint;
    public Blueprint? selectedDotBlueprint;

    /// <summary>Between two dots.</summary>
    public float dotMargin = 25;

    /// <summary>Holds the dots.</summary>
    public SceneNode? dotsParentTransform;

    /// <summary>Lead to the next offer and back. With a single one they are away.</summary>
    public SceneNode[] arrows = [];

    private SceneNode? displayHolder;

    /// <summary>The old one leaves as the new one comes.</summary>
    public void SwitchDisplay(SceneNode newDisplayHolder, SceneNode? old, DisplayDirection direction)
    {
        var way = direction switch
        {
            DisplayDirection.FromLeft => -Node.Rect.Rect.Width,
            DisplayDirection.FromRight => Node.Rect.Rect.Width,
            _ => 0,
        };
        if (old.Exists())
        {
            old.Rect.AnchoredMoveToX(-way, Seconds).WithEase(Ease.InOutSine).Then(old.Destroy);
        }

        newDisplayHolder.IsActive = true;
        newDisplayHolder.Rect.AnchoredPosition = newDisplayHolder.Rect.AnchoredPosition with { X = way };
        newDisplayHolder.Rect.AnchoredMoveToX(0, Seconds).WithEase(Ease.InOutSine);
        displayHolder = newDisplayHolder;
    }

    public void RemoveTable()
    {
        displayHolder?.Destroy();
        UpdateDots(0, 0);
    }

    /// <summary>Lays them out anew: offers come and go.</summary>
    public void UpdateDots(int count, int selected)
    {
        Array.ForEach(arrows, arrow => arrow.IsActive = count > 1);
        if (dotsParentTransform is null || dotBlueprint is null || selectedDotBlueprint is null)
        {
            return;
        }

        foreach (var dot in dotsParentTransform.Children.ToArray())
        {
            dot.DestroyNow();
        }

        var dots = Enumerable.Range(0, count).Select(i => (i == selected ? selectedDotBlueprint : dotBlueprint).Create(dotsParentTransform).Rect).ToArray();
        var x = -(dots.Sum(dot => dot.SizeDelta.X) + Math.Max(0, count - 1) * dotMargin) / 2;
        foreach (var dot in dots)
        {
            dot.AnchoredPosition = new(x + dot.SizeDelta.X / 2, 0);
            x += dot.SizeDelta.X + dotMargin;
        }
    }
}
