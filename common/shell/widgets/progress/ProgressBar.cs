namespace Rackmoor;

/// <summary>How far something has come, from 0 to 1.</summary>
public sealed class ProgressBar : SceneComponent
{
    private const float Gap = 3.5f;

    private readonly SceneNode fill = new("Fill", Place.Fill());

    public float Value
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            fill.IsActive = field > 0;
            fill.Rect.AnchorMax = new(field, 1);
            fill.Rect.OffsetMin = new(Gap, Gap);
            fill.Rect.OffsetMax = new(Gap - 2 * Gap * field, -Gap);
        }
    }

    /// <param name="value">How far it has come.</param>
    /// <param name="color">The bar's colour; gold without one.</param>
    /// <param name="place">Where it lies.</param>
    /// <param name="markers">Pictures that stand on the bar, each at its share of the length.</param>
    public static SceneNode Create(
        float value, ProgressFill? color = null, RectTransform? place = null, params ReadOnlySpan<(float At, Picture Picture, float Size)> markers)
    {
        var bar = new ProgressBar { Value = value };
        bar.fill.Add(new Image { Picture = color ?? ProgressFill.Gold });
        var node = new SceneNode("Progress", place ?? Place.Centre(270, 24)) { new Image { Picture = new ProgressTrack() }, bar, bar.fill };
        foreach (var (at, picture, size) in markers)
        {
            var marker = Place.At(at, 1, size, size, 0, 16);
            marker.Pivot = new(0.5f, 0.5f);
            node.Add(new SceneNode("Marker", marker) { new Image { Picture = picture } });
        }

        return node;
    }

    public Tween GrowTo(float value, float seconds) => Tween.To(() => Value, v => Value = v, value, seconds).LinkedTo(this);
}
