using System.Collections;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Counts from the number that shows to a new one.</summary>
public sealed class ScrollingNumberAnimation : SceneComponent
{
    private const float StepTime = 1 / 60f;

    /// <summary>The higher it is, the fewer and larger the steps.</summary>
    public float animationDuration = 1;
    public required Label textComponent;

    /// <summary>Digits in groups, no decimals.</summary>
    public string numberFormat = "N0";

    private int currentNumber;
    private Routine? scrollingResumable;

    public void Initialize(int initialNumber)
    {
        currentNumber = initialNumber;
        textComponent.Text = initialNumber.ToString(numberFormat, NumberFormats.Spaced);
    }

    public void TriggerScrollNumberAnimation(int newValue) => ResumableSurrogate.StopAndStart(ref scrollingResumable, Scroll(newValue), this);

    private IEnumerator Scroll(int goal)
    {
        var pause = StepTime * animationDuration;
        var (start, began) = (currentNumber, Application.Time.Now);
        var step = Math.Max(1, (int)MathF.Ceiling(MathF.Abs(goal - start) * pause));
        while (currentNumber != goal)
        {
            // A slow frame takes several steps.
            var way = step * (1 + (int)((Application.Time.Now - began) / pause));
            Initialize(start < goal ? Math.Min(start + way, goal) : Math.Max(start - way, goal));
            yield return null;
        }
    }
}
