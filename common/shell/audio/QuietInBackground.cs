/*
 * Fades music and effects towards a wanted volume that a change of focus only sets; the update
 * does the moving, in real time.
 */
namespace Rackmoor;

/// <summary>Turns everything down while the player works in another window.</summary>
public sealed class QuietInBackground : SceneComponent
{
    private const float QuietVolume = 0.2f;
    private const float VolumePerSecond = 2;

    private float volume = 1;
    private float wanted = 1;

    protected override void OnApplicationFocus(bool hasFocus) => wanted = hasFocus ? 1 : QuietVolume;

    protected override void OnUpdate()
    {
        if (volume != wanted)
        {
            var step = VolumePerSecond * Application.Time.UnscaledDeltaTime;
            // The clamp lands exactly on the wanted value, which ends the updates: 1 to 0.2 takes
            // 0.4 seconds.
            volume += Math.Clamp(wanted - volume, -step, step);
            AudioManager.Instance?.SetVolume(AudioSourcePoolType.Music, this, volume);
            AudioManager.Instance?.SetVolume(AudioSourcePoolType.SoundEffect, this, volume);
        }
    }
}
