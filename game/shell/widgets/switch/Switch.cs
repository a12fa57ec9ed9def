/*
 * Builds an on/off switch whose knob slides over a painted track. Create puts the toggle, this
 * component and the knob on one node. While enabled, the component listens to the toggle, repaints
 * the track at once and tweens the knob to its new side.
 */
namespace Rackmoor;

/// <summary>Switches something on and off.</summary>
public sealed class Switch : SceneComponent
{
    private const float SlideTime = 0.14f;

    private readonly SceneNode knob = new("Knob", Place.Centre(38, 38, 0, 1)) { new Image { Picture = new Knob() } };

    private Toggle toggle = null!;

    public static SceneNode Create(bool isOn, Action<bool>? changed = null, RectTransform? place = null)
    {
        var look = new Switch { toggle = new() { IsOn = isOn } };
        look.toggle.Changed += changed;
        return new SceneNode("Switch", place ?? Place.Centre(88, 44)) { new Image(), look.toggle, look, look.knob };
    }

    protected override void OnEnable()
    {
        toggle.Changed += Slide;
        ShowTrack(toggle.IsOn);
        knob.Rect.AnchoredPosition = new(GetPlace(toggle.IsOn), 1);
    }

    protected override void OnDisable()
    {
        toggle.Changed -= Slide;
        Application.Tweens.Kill(knob.Rect);
    }

    private void Slide(bool isOn)
    {
        ShowTrack(isOn);
        // A slide still under way would go on pulling the knob to the old side.
        Application.Tweens.Kill(knob.Rect);
        knob.Rect.AnchoredMoveToX(GetPlace(isOn), SlideTime).IgnoringTimeScale();
    }

    private void ShowTrack(bool isOn) => GetComponent<Image>()!.Picture = new SwitchTrack(isOn);

    private float GetPlace(bool isOn)
    {
        var size = Node.Rect.Rect.Size;
        // At 88 by 44 the knob rests at 22 when on and at -22 when off.
        return (size.X - size.Y) / (isOn ? 2 : -2);
    }
}
