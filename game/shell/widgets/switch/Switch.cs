namespace Rackmoor;

/// <summary>Switches something on and off.</summary>
public sealed class Switch : SceneComponent
{
    private readonly SceneNode knob = new("Knob", Place.Centre(38, 38, 0, 1)) { new Image { Picture = new Knob() } };

    private Toggle? toggle;

    public static SceneNode Create(bool isOn, Action<bool>? changed = null, RectTransform? place = null)
    {
        var look = new Switch();
        var toggle = new Toggle { IsOn = isOn };
        toggle.Changed += changed;
        return new SceneNode("Switch", place ?? Place.Centre(88, 44)) { new Image(), toggle, look, look.knob };
    }

    protected override void OnEnable()
    {
        toggle = GetComponent<Toggle>()!;
        toggle.Changed += Show;
        Show(toggle.IsOn);
    }

    protected override void OnDisable() => toggle!.Changed -= Show;

    private void Show(bool isOn)
    {
        GetComponent<Image>()!.Picture = new SwitchTrack(isOn);
        var size = Node.Rect.Rect.Size;
        var way = (size.X - size.Y) / 2;
        knob.Rect.AnchoredPosition = new(isOn ? way : -way, 1);
    }
}
