using System.Collections;
using System.Numerics;

namespace Rackmoor;

/// <summary>How hard the cue strikes, and when.</summary>
public sealed partial class Cue
{
    private const float FadeAfterStroke = 0.2f;

    public float swingAnimationDuration = 0.3f;
    public AnimationCurve swingAnimationCurve = AnimationCurve.EaseInOut(0, 0, 1, 1);

    /// <summary>The share of the stroke after which the cue meets the ball.</summary>
    public float swingHitNormalizedDelay = 0.8f;

    /// <summary>From this force on a stroke is a strong one.</summary>
    public float strongShotThreshold = 0.75f;
    public AnimationCurve strongAnimationCurve = AnimationCurve.EaseInOut(0, 0, 1, 1);
    public float strongSwingHitNormalizedDelay = 0.5f;

    /// <summary>Marks where the cue lies when it is drawn back for full force.</summary>
    public required Transform maximumForceCuePosition;

    private Vector3 initialVisualsLocalPosition;
    private Vector3 maximumVisualsLocalPosition;
    private float swingForceMultiplier;
    private Routine? swing;

    private Transform Visuals => spriteRenderer.Transform;

    public bool CanSetWingForce() => Visuals.Node.Exists();

    /// <summary>Draws the cue back for the coming shot.</summary>
    /// <param name="multiplier">From 0 to 1.</param>
    public void SetSwingForceMultiplier(float multiplier)
    {
        swingForceMultiplier = multiplier;
        Visuals.LocalPosition = initialVisualsLocalPosition + (maximumVisualsLocalPosition - initialVisualsLocalPosition) * multiplier;
    }

    /// <summary>Where the cue ball will go; the length says nothing.</summary>
    public Vector2 GetDirectionForce() => TableVariables.Instance.cueBall.Value!.Position - maximumForceCuePosition.Position.AsVector2();

    /// <summary>Strikes the ball. False when there is no shot to take, or no force.</summary>
    /// <param name="animated">The cue is seen to come forward first; else the ball is struck before this returns.</param>
    public bool Swing(bool animated)
    {
        if (!IsActiveAndEnabled || !IsPrepared || swingForceMultiplier < float.Epsilon)
        {
            return false;
        }

        ResumableSurrogate.StopAndStart(ref swing, SwingRoutine(animated), this);
        return true;
    }

    private IEnumerator SwingRoutine(bool animated)
    {
        var force = swingForceMultiplier;
        var currentMatch = GameplayService.Instance.CurrentMatch!;

        // From here on nobody can turn it.
        Enabled = false;
        IsPrepared = false;
        currentMatch.OnBeforeTakeShot();
        guideline.HideGuidelineUI();

        var isStrong = force >= strongShotThreshold;
        Visuals.KillTweens();
        var stroke = Visuals.LocalMoveTo(initialVisualsLocalPosition, swingAnimationDuration).WithEase(isStrong ? strongAnimationCurve : swingAnimationCurve);
        if (animated)
        {
            yield return new WaitForSeconds(swingAnimationDuration * (isStrong ? strongSwingHitNormalizedDelay : swingHitNormalizedDelay));
        }
        else
        {
            stroke.Complete();
        }

        currentMatch.TakeShot(GetDirectionForce(), CueSpin.Value, force);
        if (stroke.IsPlaying)
        {
            yield return stroke;
        }

        SetSwingForceMultiplier(0);

        // After the weakest shots the next turn has already begun, and needs the cue.
        cueBoostAnimation?.IsActive = IsPrepared && IsBoosted;
        if (!IsPrepared)
        {
            spriteRenderer.KillTweens();
            spriteRenderer.FadeTo(0, FadeAfterStroke).Then(PutAway);
        }
    }

    private void PutAway()
    {
        spriteRenderer.Node.IsActive = false;
        spriteRenderer.Color = spriteRenderer.Color.WithAlpha(1);
    }
}
