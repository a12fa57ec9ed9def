/*
 * Triggers one audio event for each step of the passing days: the popup's opening, the tick, the
 * slide to tomorrow and tomorrow's arrival.
 */
namespace Rackmoor;

/// <summary>What is heard while the days pass.</summary>
public sealed class ConsecutiveRewardAudio : SceneComponent
{
    public void PlayMenuAppear() => AudioEvents.DailyBonusMenuAppearAudioEvent.Trigger(1);

    public void PlayMenuCheck() => AudioEvents.DailyBonusMenuCheckAudioEvent.Trigger(1);

    public void PlayMenuTear() => AudioEvents.DailyBonusMenuTearAudioEvent.Trigger(1);

    public void PlayTomorrow() => AudioEvents.DailyBonusMenuTomorrowAudioEvent.Trigger(1);
}
