namespace Rackmoor;

/// <summary>Switches something on and off: its knob slides to the right or to the left.</summary>
public sealed class KVSwitch : Control, IPointerClick
{
    private const float SlideTime = 0.14f;

    private readonly RectTransform switchVisual;

    /// <summary>From the end where the knob lies to its middle.</summary>
    private readonly float inset;

    private bool isOn;

    private KVSwitch(RectTransform knob, float inset) => (switchVisual, this.inset) = (knob, inset);

    public event Action<bool>? onValueChanged;

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn != value)
            {
                isOn = value;
                Show(IsActiveAndEnabled ? SlideTime : 0);
                onValueChanged?.Invoke(value);
            }
        }
    }

    public static SceneNode Create(bool isOn, Action<bool>? changed = null, RectTransform? place = null)
    {
        place ??= Place.Centre(88, 44);
        var height = place.SizeDelta.Y;
        var knob = new SceneNode("Knob", Place.Centre(height - 6, height - 6)) { new Image { Picture = new Knob(), IsHitTarget = false } };
        var toggle = new KVSwitch(knob.Rect, height / 2) { isOn = isOn };
        toggle.onValueChanged += changed;
        return new SceneNode("Switch", place) { new Image(), toggle, new ClickSound(), knob };
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (IsOperable && pointer.Button == InputEvent.LeftButton)
        {
            IsOn = !isOn;
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Show(0);
    }

    /// <summary>The knob is held by the end where it lies, so that it stays there whatever the switch's width is.</summary>
    private void Show(float duration)
    {
        GetComponent<Image>()!.Picture = new Groove(isOn ? ButtonColor.Green : Color.Hex("#8796B8"));
        switchVisual.KillTweens();
        var before = switchVisual.LocalPosition.X;
        switchVisual.AnchorMin = switchVisual.AnchorMax = new(isOn ? 1 : 0, 0.5f);
        switchVisual.AnchoredPosition = new(switchVisual.AnchoredPosition.X + before - switchVisual.LocalPosition.X, 1);
        var slide = switchVisual.AnchoredMoveToX(isOn ? -inset : inset, duration).IgnoringTimeScale();
        if (duration == 0)
        {
            slide.Complete();
        }
    }
}
