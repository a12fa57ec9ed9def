/*
 * Keeps the interface sounds in PerGame holders, which Sound fills by a factory, and hands out
 * their values through properties.
 */
namespace Rackmoor;

/// <summary>The sounds that code plays by name.</summary>
public static class AudioEvents
{
    private static readonly PerGame<AudioEvent> button = Sound(nameof(Button), "tap");
    private static readonly PerGame<AudioEvent> popupIn = Sound(nameof(PopupIn), "swoosh");
    private static readonly PerGame<AudioEvent> popupOut = Sound(nameof(PopupOut), "close");

    public static AudioEvent Button => button.Value;

    public static AudioEvent PopupIn => popupIn.Value;

    public static AudioEvent PopupOut => popupOut.Value;

    /// <summary>
    /// The clip goes without folder and ending, as SoundEffects adds both: "tap" is read from
    /// sounds/tap.ogg.
    /// </summary>
    private static PerGame<AudioEvent> Sound(string name, string clip) =>
        new(() => DataAsset.Load(new AudioEvent { name = name, clips = [clip] }));
}
