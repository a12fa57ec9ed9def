using System.Collections;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The base of what a match ends with.</summary>
public class MatchResultPopup : Popup
{
    private const int StepsPerSecond = 60;

    /// <summary>The share of the whole way that one step counts.</summary>
    private const float StepShare = 0.015f;

    public float fadeInTime = 0.5f;

    /// <summary>A step counts no less than this.</summary>
    public long amountLabelSpeedIncrement = 1;

    /// <summary>Counts an amount up, or down, on a text. The object around the text appears with it.</summary>
    protected void StartLabelAnimation(
        long startValue, long targetValue, Label label, bool shouldFadeIn, float delay, Action? endAction, long minIncrement)
    {
        var surroundings = label.Node.Parent!;
        var counting = IterateLongValueAfterDelay(startValue, targetValue, minIncrement, shouldFadeIn ? 0 : delay, Show, endAction);
        if (shouldFadeIn)
        {
            counting = FadeInAndStartRoutineAfterDelay(delay, surroundings, counting);
        }
        else
        {
            surroundings.IsActive = true;
        }

        StartRoutine(counting);

        void Show(long value) => label.Text = LocalizationKeys.WIN_POPUP_SCORE_AMOUNT.FormatLocalized(value);
    }

    private static IEnumerator IterateLongValueAfterDelay(
        long start, long target, long minIncrement, float delay, Action<long> changeAction, Action? endAction)
    {
        yield return new WaitForSeconds(delay);
        var way = Math.Abs(target - start);
        var step = Math.Max((long)(way * StepShare), minIncrement);
        var began = Application.Time.Now;
        for (var counted = 0L; ;)
        {
            // By time, not by frames: it takes as long on every machine.
            var steps = 1 + (long)Math.Round((Application.Time.Now - began) * StepsPerSecond);
            counted = Math.Min(steps * step, way);
            changeAction(start + counted * Math.Sign(target - start));
            if (counted == way)
            {
                break;
            }

            yield return null;
        }

        endAction?.Invoke();
    }

    private IEnumerator FadeInAndStartRoutineAfterDelay(float delay, SceneNode nodeToFade, IEnumerator routine)
    {
        yield return new WaitForSeconds(delay);
        nodeToFade.IsActive = true;
        StartRoutine(routine);
        foreach (var graphic in nodeToFade.GetComponentsInChildren<Graphic>())
        {
            graphic.FadeTo(graphic.Color.A, fadeInTime).From(0);
        }
    }
}
