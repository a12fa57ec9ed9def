namespace Rackmoor;

/// <summary>Something that a button does. It lies beside the button, and brings the sound of a click along.</summary>
public class ButtonBase : SceneComponent
{
    public Button? button;

    public Button? Button => button;

    protected override void OnWake()
    {
        button ??= GetComponent<Button>();
        button?.Clicked += OnButtonClicked;
        AtEnd(() => button?.Clicked -= OnButtonClicked);
    }

    /// <summary>An override calls its base for the sound.</summary>
    protected virtual void OnButtonClicked() => AudioEvents.Button.Trigger(1);
}
