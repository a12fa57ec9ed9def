namespace Rackmoor;

/// <summary>What is heard of a box while it opens.</summary>
public sealed class OpenBoxAnimationAudio : SceneComponent
{
    public void PlayAppear() => AudioEvents.DailyBonusAppearAudioEvent.Trigger(1);

    public void PlayExplosion() => AudioEvents.DailyBonusExplosionAudioEvent.Trigger(1);

    public void PlayIdle() => AudioEvents.DailyBonusIdleAudioEvent.Trigger(1);

    public void PlayReveal() => AudioEvents.DailyBonusRevealAudioEvent.Trigger(1);
}
