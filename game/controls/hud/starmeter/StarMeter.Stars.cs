namespace Rackmoor;

/// <summary>The stars along the bar.</summary>
public sealed partial class StarMeter
{
    public const string Unlock = "Unlock";
    public const string Shine = "Shine";
    public const string StopShine = "StopShine";
    public const string UnlockSilent = "Star_Unlock_Silent";
    public const string LockSilent = "Star_Lock_Silent";

    /// <summary>Where they stand says how full the bar is when each is reached. The last one stands at its end.</summary>
    public required RectTransform[] starsRectTransform;
    public required Animator[] starAnimators;
    public required AudioEvent[] starUnlockEvents;

    /// <summary>The index of the last star that is lit; -1 for none.</summary>
    public IntVariable currentUnlockedStars = new() { initialValue = -1 };

    private float[] starFillPercentages = [];
    private bool[] isShining = [];

    private void SetStarsFillPercentages()
    {
        var end = starsRectTransform[^1].AnchoredPosition.X;
        starFillPercentages = [.. starsRectTransform.Select(star => star.AnchoredPosition.X / end)];
    }

    private int GetUnlockedStarIndex(float percentage) => Array.FindLastIndex(starFillPercentages, reached => reached <= percentage);

    private void UpdateStars(float percentage, bool animate)
    {
        var unlocked = GetUnlockedStarIndex(percentage);
        for (var i = 0; i < starAnimators.Length; i++)
        {
            if (i > unlocked)
            {
                Show(i, LockSilent);
            }
            else if (animate && currentUnlockedStars.Value >= i)
            {
                ShineStar(i);
            }
            else
            {
                UnlockStar(i, animate);
            }
        }
    }

    private void UnlockStar(int index, bool animate)
    {
        if (animate)
        {
            starUnlockEvents[index].Trigger();
            starAnimators[index].SetTrigger(Unlock);
            isShining[index] = true;
        }
        else
        {
            Show(index, UnlockSilent);
        }

        currentUnlockedStars.Value = Math.Max(currentUnlockedStars.Value, index);
    }

    private void ShineStar(int index)
    {
        if (!isShining[index])
        {
            starAnimators[index].SetTrigger(Shine);
            isShining[index] = true;
        }
    }

    private void StopStarShine(int index)
    {
        if (isShining[index])
        {
            starAnimators[index].SetTrigger(StopShine);
            isShining[index] = false;
        }
    }

    private void Show(int index, string state)
    {
        var animator = starAnimators[index];

        // One that still waits would play when nobody expects it any more.
        animator.ResetTrigger(Unlock);
        animator.ResetTrigger(Shine);
        animator.ResetTrigger(StopShine);
        if (!animator.IsInState(state))
        {
            animator.Play(state);
        }
    }
}
