using System.Collections;

namespace Rackmoor;

/// <summary>Grows with a scene's loading, and shows one caption after the other meanwhile.</summary>
public sealed class LoadingBar : SceneComponent
{
    private const float FillTime = 0.15f;

    public required SceneLoaderTransition backgroundToLoadingTransition;
    public required ProgressBar bar;
    public required Label caption;

    /// <summary>The time in which the bar nearly reaches where the loading is.</summary>
    public float smoothTime = 1;

    /// <summary>In whole bars a second.</summary>
    public float maxSpeed = 1;

    /// <summary>One in each line. None may be there at first.</summary>
    public string possibleCaptions = "";
    public float secondsPerCaption = 3;

    private Routine? loadingBarRoutine;
    private Routine? captionsRoutine;

    /// <summary>Shows that all is there.</summary>
    public Tween RunFull()
    {
        ResumableSurrogate.StopAndClear(ref loadingBarRoutine);
        return Tween.To(() => bar.Value, value => bar.Value = value, 1, FillTime).LinkedTo(this);
    }

    protected override void OnStart()
    {
        ResumableSurrogate.StopAndStart(ref loadingBarRoutine, Grow());
        ResumableSurrogate.StopAndStart(ref captionsRoutine, ShowCaptions());
    }

    protected override void OnDestroy()
    {
        ResumableSurrogate.StopAndClear(ref loadingBarRoutine);
        ResumableSurrogate.StopAndClear(ref captionsRoutine);
    }

    private IEnumerator Grow()
    {
        var (target, velocity) = (0f, 0f);
        while (true)
        {
            if (backgroundToLoadingTransition is { IsLoading: true, Operations: var steps })
            {
                // Steps that ran once, at an earlier start, count too: else the bar would never be full.
                target = (float)steps.Count(step => step.RanOnce) / Math.Max(steps.Length, 1);
            }

            bar.Value = SmoothDamp.Step(bar.Value, target, ref velocity, smoothTime, Application.Time.DeltaTime, maxSpeed);
            yield return null;
        }
    }

    /// <summary>In a new order each time, none twice before all have been shown.</summary>
    private IEnumerator ShowCaptions()
    {
        yield return new WaitUntil(() => possibleCaptions.Length > 0);
        var wait = new WaitForSeconds(secondsPerCaption);
        var left = new List<string>();
        while (true)
        {
            if (left.Count == 0)
            {
                left.AddRange(possibleCaptions.Split('\n'));
            }

            var index = Application.Random.Next(left.Count);
            caption.Text = left[index];
            left.RemoveAt(index);
            yield return wait;
        }
    }
}
