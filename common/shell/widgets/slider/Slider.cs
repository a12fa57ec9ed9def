/*
 * Keeps one number, Value, and lays out the fill and the knob from it. A press or a drag ends in
 * OnDrag, which turns the pointer's position into a share of the slider's area and assigns it to
 * Value. The setter limits it, calls Show and then raises Changed, so listeners find the slider
 * already up to date.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>A value from 0 to 1 that the player drags along a groove: to the right, or upwards on one that stands.</summary>
public sealed class Slider : Control, IDrag
{
    private readonly SceneNode knob;
    private readonly SceneNode fill;
    private readonly bool isStanding;

    private Slider(Picture fill, SceneNode knob, bool isStanding)
    {
        this.knob = knob;
        this.isStanding = isStanding;
        this.fill = new SceneNode("Fill", Place.Fill()) { new Image { Picture = fill, IsHitTarget = false } };
    }

    public event Action<float>? Changed;

    public float Value
    {
        get;
        set
        {
            var limited = Math.Clamp(value, 0, 1);
            // An unchanged value stops here, so dragging on past an end raises no further events.
            if (field != limited)
            {
                field = limited;
                Show();
                Changed?.Invoke(limited);
            }
        }
    }

    /// <summary>A slider for settings.</summary>
    public static SceneNode Create(float value, Action<float>? changed = null, RectTransform? place = null)
    {
        var knob = new SceneNode("Knob", Place.Centre(44, 44)) { new Image { Picture = new Knob() } };
        return Create(value, changed, place ?? Place.Centre(300, 26), ProgressFill.Blue, knob, isStanding: false);
    }

    /// <summary>One with any fill and knob.</summary>
    public static SceneNode Create(float value, Action<float>? changed, RectTransform place, Picture fill, SceneNode knob, bool isStanding)
    {
        // The value is set before the listener is added, so the starting value isn't reported as a
        // change.
        var slider = new Slider(fill, knob, isStanding) { Value = value };
        slider.Changed += changed;
        return new SceneNode("Slider", place)
        {
            new Image { Picture = new ProgressTrack(isStanding ? Color.Hex("#9CC0FF").WithAlpha(0.6f) : null) },
            slider,
            slider.fill,
            knob,
        };
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        // A press counts as a drag at once, so the knob jumps to the pointer without waiting for
        // it to move.
        OnDrag(pointer);
    }

    public void OnDrag(PointerEvent pointer)
    {
        // The pointer comes in pixels. Inverting the way from local space over the world to pixels
        // brings it back into the slider's own space, also when that is scaled or turned.
        if (!IsOperable || pointer.Button != InputEvent.LeftButton
            || !Matrix4x4.Invert(Transform.LocalToWorld * knob.GetComponentInParent<Canvas>()!.WorldToPixels, out var toLocal))
        {
            return;
        }

        var area = Node.Rect.Rect;
        // In an area from -150 to 150, a pointer at 75 gives (75 + 150) / 300 = 0.75. Past the
        // ends the share leaves 0 to 1, and Value limits it.
        var share = (Vector2.Transform(pointer.Position, toLocal) - area.Min) / area.Size;
        Value = isStanding ? share.Y : share.X;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        // A starting value of 0 equals the field's default and skips the setter's Show, so the
        // parts are laid out here too.
        Show();
    }

    private void Show()
    {
        const float Gap = 5;
        var end = isStanding ? new Vector2(1, Value) : new(Value, 1);
        fill.IsActive = Value > 0;
        fill.Rect.AnchorMax = end;
        fill.Rect.OffsetMin = new(Gap);
        fill.Rect.OffsetMax = new(-Gap);
        // Both anchors lie on one point, so the knob keeps its size and only moves: 0.25 gives
        // (0.25, 0.5) lying and (0.5, 0.25) standing.
        knob.Rect.AnchorMin = knob.Rect.AnchorMax = isStanding ? new(0.5f, Value) : new(Value, 0.5f);
    }
}
