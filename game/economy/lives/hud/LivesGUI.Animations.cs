using System.Numerics;

namespace Rackmoor;

/// <summary>How a life comes and goes before the player's eyes.</summary>
public sealed partial class LivesGUI
{
    private const float AnimationDuration = 1.5f;
    private const float FakeAnimationDuration = 0.5f;
    private const float AnimationStepDuration = 0.4f * AnimationDuration;

    /// <summary>There and back: the heart beats twice.</summary>
    private static readonly AnimationCurve IncreaseCurve = AnimationCurve.Smooth((0, 0), (0.12f, 1), (0.3f, 0.1f), (0.42f, 0.6f), (0.7f, 0), (1, 0));

    private Sequence? textAnimationSequence;

    /// <summary>The heart beats for a life that a prize brings, as it arrives.</summary>
    public void AnimateFakeIncrease()
    {
        StopAnimation();
        Beat(FakeAnimationDuration);
    }

    private void AnimateIncrease(Label text, int lives)
    {
        text.Text = $"{lives}";
        text.Transform.LocalScale = Vector3.Zero;
        textAnimationSequence = new Sequence().Append(text.Transform.ScaleTo(1, AnimationStepDuration).WithEase(Ease.OutBounce)).LinkedTo(this);
        Beat(AnimationDuration);
    }

    private void AnimateDecrease(Label text, int lives) => textAnimationSequence = new Sequence()
        .Append(text.Transform.ScaleTo(0, AnimationStepDuration).WithEase(Ease.InBack))
        .Append(() =>
        {
            text.SetAlpha(0);
            text.Transform.LocalScale = Vector3.One;
            text.Text = $"{lives}";
        })
        .Append(text.FadeTo(1, AnimationStepDuration))
        .LinkedTo(this);

    private void Beat(float duration) => heartIcon?.ScaleTo(1.3f, duration).WithEase(IncreaseCurve);

    /// <summary>The lives and the heart are shown as they are.</summary>
    private void StopAnimation()
    {
        textAnimationSequence?.Kill(complete: true);
        textAnimationSequence = null;
        heartIcon?.KillTweens();
        heartIcon?.LocalScale = Vector3.One;
    }
}
