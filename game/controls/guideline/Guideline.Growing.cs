namespace Korvelin.Rackmoor.InGame;

/// <summary>An aim boost lets the lines grow anew: first to the touch, then beyond. They move as the cue asks for them.</summary>
public sealed partial class Guideline
{
    private const float GrowingTime = 0.3f;
    private const float GrowingDelay = 0.5f;

    private bool isAnimatingGuideline;
    private Tween? growing;
    private Tween? growingExtensions;

    public void ShowAimBoostAnimation()
    {
        growing?.Kill();
        growingExtensions?.Kill();
        ResetGuidelineLengthAnimation();
        isAnimatingGuideline = true;
        growing = Tween.To(() => guidelineData.GuidelineLengthAnimationMultiplier, v => guidelineData.GuidelineLengthAnimationMultiplier = v, 1, GrowingTime)
            .WithDelay(GrowingDelay).Then(GrowExtensions);
    }

    public void ResetGuidelineLengthAnimation() =>
        (guidelineData.GuidelineLengthAnimationMultiplier, guidelineData.ExtensionLengthAnimationMultiplier) = (0, 0);

    private void GrowExtensions()
    {
        isAnimatingGuideline = false;
        growingExtensions = Tween.To(() => guidelineData.ExtensionLengthAnimationMultiplier, v => guidelineData.ExtensionLengthAnimationMultiplier = v, 1, GrowingTime);
    }
}
