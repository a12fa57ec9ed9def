/*
 * Swings the group's alpha between two bounds while enabled. OnWake keeps the alpha found at the
 * start, and OnDisable puts it back.
 */
namespace Rackmoor;

/// <summary>Lets what lies below its <see cref="CanvasGroup"/> glimmer, again and again.</summary>
public sealed class FadeLooping : SceneComponent
{
    public float minimumIntensity = 0.2f;
    public float maximumIntensity = 0.4f;

    /// <summary>In seconds, one way.</summary>
    public float duration = 1.5f;

    private float intensity;
    private Tween? loop;

    private CanvasGroup Group => this.GetOrAddComponent<CanvasGroup>();

    protected override void OnWake() => intensity = Group.Alpha;

    protected override void OnEnable()
    {
        Group.Alpha = minimumIntensity;
        // With a duration of 1.5 a full swing, there and back, takes 3 seconds.
        loop = Group.FadeTo(maximumIntensity, duration).WithEase(Ease.InOutSine).BackAndForth().LinkedTo(this);
    }

    protected override void OnDisable()
    {
        // Killed before the alpha is put back, or the loop could overwrite it.
        loop?.Kill();
        Group.Alpha = intensity;
    }
}
