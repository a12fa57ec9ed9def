using System.Collections;

namespace Rackmoor;

/// <summary>Lets a flash of light sweep over the shiny images of its object, once or again and again.</summary>
public sealed class KVShinyMaterialManipulator : SceneComponent
{
    public ShinyAnimation animation = new();

    /// <summary>Over what the flash sweeps; all shiny images below the object unless they are given.</summary>
    public KVShinyImage[] graphics = [];

    private Tween? sweep;
    private Routine? nextSweep;

    /// <summary>Where the flash is: 0 is the left edge of what it crosses, 1 the right one.</summary>
    public float ShinyTime { get; set; }

    public float ShinySharpness { get; set; } = 7;

    public float ShinySlope { get; set; } = 0.4f;

    public void Animate()
    {
        StopAnimation();
        ShinyTime = animation.InitShinyTime;
        sweep = Tween.To(() => ShinyTime, time => ShinyTime = time, animation.FinalShinyTime, animation.Duration)
            .WithEase(animation.Ease).LinkedTo(this).OnUpdate(() => UpdateMaterial(ShinyTime)).Then(OnSwept);
    }

    public void StopAnimation()
    {
        sweep?.Kill();
        ResumableSurrogate.StopAndClear(ref nextSweep);
        UpdateMaterial(null);
    }

    protected override void OnWake()
    {
        if (graphics.Length == 0)
        {
            graphics = [.. Node.GetComponentsInChildren<KVShinyImage>(includeInactive: true)];
            Array.ForEach(graphics, graphic => graphic.shineReferenceFrame ??= Node.Rect);
        }
    }

    protected override void OnEnable()
    {
        if (animation.PlayOnEnable)
        {
            Animate();
        }
    }

    protected override void OnDisable() => StopAnimation();

    private void UpdateMaterial(float? time) => Array.ForEach(graphics, graphic => graphic.Shine(time, ShinySharpness, ShinySlope));

    private void OnSwept()
    {
        UpdateMaterial(null);
        if (animation.ShouldLoop)
        {
            nextSweep = ResumableSurrogate.StartResumable(DelayedAnimateEnumerator(), this);
        }
    }

    private IEnumerator DelayedAnimateEnumerator()
    {
        yield return new WaitForSeconds(animation.LoopDelay + Application.Random.Range(0, animation.RandomLoopDelay));
        Animate();
    }

    /// <summary>How the flash sweeps. It starts and ends beside what it crosses.</summary>
    public sealed record ShinyAnimation
    {
        public float InitShinyTime { get; init; } = -0.16f;

        public float FinalShinyTime { get; init; } = 1.6f;

        public float Duration { get; init; } = 1;

        public bool ShouldLoop { get; init; }

        /// <summary>Between two sweeps.</summary>
        public float LoopDelay { get; init; } = 0.1f;

        /// <summary>Up to so many seconds more.</summary>
        public float RandomLoopDelay { get; init; } = 0.5f;

        public bool PlayOnEnable { get; init; } = true;

        public Ease Ease { get; init; } = Ease.InOutCirc;
    }
}
