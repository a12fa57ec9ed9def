namespace Rackmoor;

/// <summary>The sounds of a won level. The win's animation calls for them.</summary>
public sealed class WinSoundController : SceneComponent
{
    public AudioEvent applauseSound = AudioEvents.WinApplause;
    public AudioEvent[] starSounds = [AudioEvents.WinStar1, AudioEvents.WinStar2, AudioEvents.WinStar3];

    public void PlayApplause() => applauseSound.Trigger(1);

    public void PlayStar1() => starSounds[0].Trigger(1);

    public void PlayStar2() => starSounds[1].Trigger(1);

    public void PlayStar3() => starSounds[2].Trigger(1);
}
