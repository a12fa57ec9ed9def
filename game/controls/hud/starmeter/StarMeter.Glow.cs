using System.Collections;
using System.Numerics;

namespace Rackmoor;

/// <summary>The light on the bar while it fills.</summary>
public sealed partial class StarMeter
{
    public const string ShowGlow = "ShowGlow";
    public const string ShowFullGlow = "ShowFullGlow";
    public const string HideGlow = "HideGlow";

    /// <summary>How long the light stays once the bar is filled.</summary>
    public float shineStopDelay = 0.8f;

    /// <summary>How far the shine lies behind the bar's head, as a share of its own width.</summary>
    public float shinePercentageOffset = 0.25f;
    public float minimumGlowWidth = 100;
    public float glowWidthPadding = 24;

    /// <summary>Lies behind the bar.</summary>
    public required RectTransform glow;

    /// <summary>Travels with the bar's head.</summary>
    public required RectTransform shine;
    public required Animator meterAnimator;

    private Vector2 initialGlowSize;
    private bool hasGlow;

    private void UpdateGlows(float percentage)
    {
        if (!hasGlow)
        {
            hasGlow = true;
            meterAnimator.SetTrigger(percentage < 1 ? ShowGlow : ShowFullGlow);
        }

        // A full bar has no head any more.
        shine.Node.IsActive &= percentage < 1;
        var (area, width) = (fillArea.Rect.Width, shine.Rect.Width);
        var x = Math.Max(-area / 2, percentage * area - area / 2 - width * shinePercentageOffset);
        shine.AnchoredPosition = shine.AnchoredPosition with { X = x };

        var glowWidth = percentage * initialGlowSize.X;
        glow.SetSize(initialGlowSize with { X = glowWidth > minimumGlowWidth ? glowWidth + glowWidthPadding : minimumGlowWidth });
    }

    private IEnumerator DelayStop()
    {
        yield return new WaitForSeconds(shineStopDelay);
        StopGlowAndShines();
    }

    private void StopGlowAndShines()
    {
        StopRoutine(stopRoutine);
        if (hasGlow)
        {
            meterAnimator.SetTrigger(HideGlow);
            hasGlow = false;
        }

        for (var i = 0; i < isShining.Length; i++)
        {
            StopStarShine(i);
        }
    }
}
