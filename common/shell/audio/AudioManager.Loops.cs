/*
 * Polls the registered loops from one endless routine and, on request, replaces a sounding source
 * by a new round of the same event. Each crossfade runs as routines of its own, which change only
 * the volume modifiers of the two sources. A source leaves the polled list as soon as its
 * successor has started.
 */
using System.Collections;

namespace Korvelin.Core;

/// <summary>Lets each round of a loop fade into the next, where its ends don't fit together.</summary>
public sealed partial class AudioManager
{
    private const float PollSeconds = 0.25f;
    private const float SilentSeconds = 2;
    private const float FadeSeconds = 4;

    private readonly List<AudioSourceWrapper> loopables = [];

    public void Add(AudioSourceWrapper loopable)
    {
        if (!loopables.Contains(loopable))
        {
            loopables.Add(loopable);
        }
    }

    public void Remove(AudioSourceWrapper loopable) => loopables.Remove(loopable);

    public void Crossfade(AudioSourceWrapper source) => ResumableSurrogate.StartResumable(HandleCrossfading(source));

    private IEnumerator HandleLoopables()
    {
        while (true)
        {
            // Runs backwards, so that a source removed during its own poll makes the loop skip
            // none.
            for (var i = loopables.Count - 1; i >= 0; i--)
            {
                loopables[i].PollLoop();
            }

            yield return new WaitForSeconds(PollSeconds);
        }
    }

    private IEnumerator HandleCrossfading(AudioSourceWrapper currentSource)
    {
        // Without a new round the old one goes on: better a seam than silence.
        if (Play(currentSource.SampleKey) is not { } newSource || newSource == currentSource)
        {
            yield break;
        }

        Remove(currentSource);
        newSource.VolumeModifier = 0;
        ResumableSurrogate.StartResumable(Fade(currentSource, fadeIn: false, pause: true));
        yield return new WaitForSeconds(SilentSeconds);
        // The old round fades over seconds 0 to 4, the new one over 2 to 6; at second 3 both stand
        // at 0.25.
        ResumableSurrogate.StartResumable(Fade(newSource, fadeIn: true));
    }

    private static IEnumerator Fade(AudioSourceWrapper source, bool fadeIn = false, bool pause = false)
    {
        // Serves as a mark of the present sound: once it differs, this fade neither sets the
        // volume nor pauses.
        var playTime = source.PlayTime;
        for (var t = 0f; t < 1;)
        {
            t = Math.Min(t + Application.Time.DeltaTime / FadeSeconds, 1);
            source.VolumeModifier = fadeIn ? t : 1 - t;
            yield return null;

            // Another sound has taken the source.
            if (source.PlayTime != playTime)
            {
                yield break;
            }
        }

        if (pause)
        {
            source.Pause();
        }
    }
}
