namespace Rackmoor;

/// <summary>Draws the player's eye to a button: it grows, swings, flashes and bounces back.</summary>
public sealed class ButtonWiggleAnimation : SceneComponent
{
    private const float BounceDuration = 0.5f;

    /// <summary>How far it swings to each side, in degrees.</summary>
    public float rotationAngle = 10;

    /// <summary>From the middle to one side, in seconds.</summary>
    public float rotationDuration = 0.2f;
    public int rotations = 3;
    public float scaleValue = 1.5f;

    /// <summary>Flashes after the swings; one is made unless it is given.</summary>
    public KVShinyMaterialManipulator? shinyMaterialAnimator;

    private Sequence animationSequence = null!;

    /// <summary>Begins anew when it runs already.</summary>
    /// <param name="delay">In seconds.</param>
    public void Animate(float delay = 0) => animationSequence.Restart(delay);

    /// <summary>It has its own size again at once.</summary>
    public void Stop()
    {
        animationSequence.Rewind();
        shinyMaterialAnimator?.StopAnimation();
    }

    protected override void OnWake()
    {
        if (shinyMaterialAnimator is null)
        {
            Node.Add(shinyMaterialAnimator = new() { animation = new() { PlayOnEnable = false } });
        }

        var (startAngle, startScale) = (Transform.LocalAngle, Transform.LocalScale);
        animationSequence = new Sequence()
            .Append(Transform.ScaleTo(startScale * scaleValue, rotationDuration * rotations).WithEase(Ease.InSine))
            .Join(CreateSwings(startAngle))
            .Append(shinyMaterialAnimator.Animate)
            .Append(Transform.ScaleTo(startScale, BounceDuration).WithEase(Ease.OutBounce))
            .LinkedTo(this);
        animationSequence.Pause();
    }

    protected override void OnDisable() => Stop();

    private Sequence CreateSwings(float startAngle)
    {
        var swings = new Sequence().Append(TurnTo(rotationAngle, rotationDuration));
        for (var i = 0; i < rotations; i++)
        {
            swings.Append(TurnTo(i % 2 == 0 ? -rotationAngle : rotationAngle, 2 * rotationDuration));
        }

        return swings.Append(TurnTo(0, 2 * rotationDuration));

        Tween TurnTo(float angle, float duration) => Transform.TurnTo(startAngle + angle, duration).WithEase(Ease.InOutCubic);
    }
}
