using System.Collections;
using System.Numerics;

namespace Rackmoor;

/// <summary>What can be seen of a ball. It follows the ball's place, and rolls as the ball spins.</summary>
public sealed partial class Ball
{
    public const float ShadowOffsetHorizontalFactor = 0.01f;
    public const float ShadowOffsetVerticalFactor = 0.02f;

    /// <summary>The usual time to fade in or out.</summary>
    public const float FadeTime = 0.5f;

    /// <summary>Holds all that can be seen, so that it can stand a little apart from the place that casts find.</summary>
    public Transform? visuals;
    public SphereRenderer? ballMeshRenderer;
    public Transform? rotatingVisuals;
    public Transform? shadow;
    public Transform? highlight;
    public Animator? ballAnimator;
    public bool highlightAnimationActivated;

    private Vector2 positionBeforeStep;
    private RunningRoutine? activateHighlightResumable;

    public Transform? RotatingVisuals
    {
        get => rotatingVisuals;
        set => rotatingVisuals = value;
    }

    public Transform? Highlight => highlight;

    /// <summary>Shows the ball where it is.</summary>
    public void UpdateVisualBall()
    {
        Transform.Position = new(Position, Transform.Position.Z);
        positionBeforeStep = Position;
        visuals?.LocalPosition = Vector3.Zero;
    }

    /// <summary>The next step of the physics moves the ball away from here.</summary>
    internal void RememberPosition() => positionBeforeStep = Position;

    /// <summary>Shows the ball on its way through the last step; casts find it at the end of it.</summary>
    /// <param name="share">0 is before the step, 1 after it.</param>
    internal void ShowWithinStep(float share)
    {
        Transform.Position = new(Position, Transform.Position.Z);
        visuals?.LocalPosition = new((positionBeforeStep - Position) * (1 - share), 0);
    }

    /// <summary>Turns what can be seen by the ball's spin.</summary>
    public void Rotate(float seconds)
    {
        var turn = Spin * seconds;
        if (turn != Vector3.Zero)
        {
            rotatingVisuals?.LocalRotation =
                Quaternion.Normalize(Quaternion.CreateFromAxisAngle(Vector3.Normalize(turn), turn.Length()) * rotatingVisuals.LocalRotation);
        }
    }

    public void UpdateShadow(Vector2 lightSource)
    {
        var isShown = State?.onTable ?? false;
        shadow?.Node.IsActive = isShown;
        if (isShown)
        {
            var offset = (Position - lightSource) * new Vector2(ShadowOffsetHorizontalFactor, ShadowOffsetVerticalFactor);
            shadow?.LocalPosition = new(offset, shadow.LocalPosition.Z);
        }
    }

    public void Fade(bool fadeOut, float duration)
    {
        var alpha = fadeOut ? 0 : 1f;
        Application.Tweens.Kill(this);
        if (duration <= 0)
        {
            // Not even for one frame may it be seen as it was.
            SetAlpha(alpha);
        }
        else if (ballMeshRenderer is { } body && !body.Color.A.IsAbout(alpha))
        {
            Tween.To(() => body.Color.A, SetAlpha, alpha, duration).WithTarget(this).LinkedTo(this);
        }
    }

    public void ActivateHighlight(float delay) => activateHighlightResumable = StartRoutine(HighlightAfter(delay));

    public void DeactivateHighlight()
    {
        ballAnimator?.SetTrigger("HighlightFadeOut");
        highlightAnimationActivated = false;
        StopRoutine(activateHighlightResumable);
    }

    public void ResetBallHighlight() => ballAnimator?.Play("Idle");

    private IEnumerator HighlightAfter(float delay)
    {
        yield return new WaitForSeconds(delay);
        if (!highlightAnimationActivated)
        {
            highlightAnimationActivated = true;
            yield return null;
            // A fade-out that came while nothing glowed still waits for its turn.
            ballAnimator?.ResetTrigger("HighlightFadeOut");
            ballAnimator?.SetTrigger("Highlight");
        }
    }

    private void SetAlpha(float alpha)
    {
        ballMeshRenderer?.Color = ballMeshRenderer.Color.WithAlpha(alpha);
        shadow?.Node.GetComponent<SpriteRenderer>()?.Color = Color.White.WithAlpha(alpha);
    }

    /// <summary>A caught ball is shown by its pocket, into which it sinks.</summary>
    private void ShowOrHide() => visuals?.Node.IsActive = !IsInPocket();
}
