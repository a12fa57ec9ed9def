namespace Rackmoor;

/// <summary>Shows one object while the toggle beside it is on, and another one while it is off.</summary>
public class KVToggle : SceneComponent
{
    public SceneNode? objectOff;
    public SceneNode? objectOn;

    public Toggle Toggle { get; private set; } = null!;

    public void SetIsOnWithoutNotify(bool value)
    {
        Toggle.SetWithoutNotify(value);
        Show(value);
    }

    protected override void OnWake()
    {
        Toggle = GetComponent<Toggle>() ?? throw new InvalidOperationException($"{this} needs a toggle beside it.");
        Toggle.Changed += Show;
        AtEnd(() => Toggle.Changed -= Show);
    }

    protected override void OnEnable() => Show(Toggle.IsOn);

    private void Show(bool isOn)
    {
        objectOff?.IsActive = !isOn;
        objectOn?.IsActive = isOn;
    }
}
