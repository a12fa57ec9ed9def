/*
 * Fades a canvas group beside the slider, and clears it at once when the cue is reset. Derived
 * classes ask for the alpha they want in their updates. A single fade is kept here, and killed
 * before another takes over.
 */
namespace Korvelin.Rackmoor.InGame;

/// <summary>Shows beside the pulled cue that letting go would shoot.</summary>
public abstract class CuePowerDecoration : SceneComponent
{
    private const float FadeTime = 0.3f;

    public required InGameCuePowerController inGameCuePowerController;
    public required CanvasGroup canvasGroup;

    private Tween<float>? fade;

    public void SetAlpha(float targetAlpha, bool instant)
    {
        // The request comes again frame after frame, so a fade already on its way to this target
        // is left to run instead of being restarted.
        if (canvasGroup.Alpha.IsAbout(targetAlpha) || (!instant && fade.IsTweeningTo(targetAlpha)))
        {
            return;
        }

        fade?.Kill();
        fade = canvasGroup.FadeTo(targetAlpha, FadeTime);
        if (instant)
        {
            fade.Complete();
        }
    }

    protected override void OnWake()
    {
        inGameCuePowerController.OnCueResetEvent += OnCueReset;
        AtEnd(() => inGameCuePowerController.OnCueResetEvent -= OnCueReset);
    }

    protected override void OnDestroy()
    {
        fade?.Kill();
    }

    protected virtual void OnCueReset()
    {
        fade?.Kill();
        canvasGroup.Alpha = 0;
    }
}
