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
        var step = Math.Max(1, (int)MathF.Ceiling(MathF.Abs(goal - currentNumber) * pause));
        while (currentNumber != goal)
        {
            Initialize(currentNumber < goal ? Math.Min(currentNumber + step, goal) : Math.Max(currentNumber - step, goal));
            yield return new WaitForSeconds(pause);
        }
    }
}
