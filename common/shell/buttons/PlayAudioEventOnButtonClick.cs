namespace Rackmoor;

/// <summary>Gives the button beside it a sound of its own.</summary>
public class PlayAudioEventOnButtonClick : SceneComponent
{
    public AudioEvent? audioEvent;

    private Button? button;

    protected override void OnWake()
    {
        button = GetComponent<Button>();
        button?.Clicked += Play;
        AtEnd(() => button?.Clicked -= Play);
    }

    private void Play() => audioEvent?.Trigger(1);
}
