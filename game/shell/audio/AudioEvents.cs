namespace Rackmoor;

/// <summary>The sounds that code plays by name.</summary>
public static class AudioEvents
{
    private static readonly PerGame<AudioEvent> button = new(() => DataAsset.Load(new AudioEvent { name = nameof(Button) }));
    private static readonly PerGame<AudioEvent> popupIn = new(() => DataAsset.Load(new AudioEvent { name = nameof(PopupIn) }));
    private static readonly PerGame<AudioEvent> popupOut = new(() => DataAsset.Load(new AudioEvent { name = nameof(PopupOut) }));

    public static AudioEvent Button => button.Value;

    public static AudioEvent PopupIn => popupIn.Value;

    public static AudioEvent PopupOut => popupOut.Value;
}
