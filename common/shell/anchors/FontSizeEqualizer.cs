using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Gives several labels one size: that at which each of them fits its rectangle.</summary>
public sealed class FontSizeEqualizer(params Label[] labels) : SceneComponent
{
    public float minSize = 30;
    public float maxSize = 100;

    private bool isStale = true;

    public IReadOnlyList<Label> Labels => labels;

    protected override void OnEnable()
    {
        LocalizationService.LanguageUpdated += Forget;
        AtEnd(() => LocalizationService.LanguageUpdated -= Forget);
    }

    /// <summary>By then all texts are there and the layouts have placed the labels.</summary>
    protected override void OnLateUpdate()
    {
        if (!isStale || labels.Length == 0)
        {
            return;
        }

        isStale = false;
        SetSizes(minSize, maxSize);
        var size = labels.Min(label => label.FontSize);
        SetSizes(size, size);
    }

    private void Forget(string language) => isStale = true;

    private void SetSizes(float min, float max) => Array.ForEach(labels, label => (label.MinSize, label.MaxSize) = (min, max));
}
