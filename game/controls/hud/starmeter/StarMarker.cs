namespace Rackmoor;

/// <summary>A star on the bar: an empty form until it is won, then it pops up, glows and throws sparks.</summary>
public static class StarMarker
{
    private const string Shining = "Star_Shine";

    public static SceneNode Create(RectTransform place)
    {
        var size = place.SizeDelta.X;
        var sparks = StarSparks.Create(size);
        return new("Star", place)
        {
            CreateAnimator(sparks.GetComponent<ParticleSystem>()!),
            new SceneNode("Light", Place.Centre(size * 0.4f, size * 0.4f)) { new Image { Picture = new SoftLight(SoftLight.Gold, size * 0.3f) } },
            new SceneNode("Form", Place.Fill()) { new Image { Picture = Icons.EmptyStar } },
            new SceneNode("Gold", Place.Fill()) { new Image { Picture = Icons.Star } },
            sparks,
        };
    }

    private static Animator CreateAnimator(ParticleSystem sparks)
    {
        var animator = new Animator
        {
            { StarMeter.LockSilent, CreatePose(StarMeter.LockSilent, gold: 0) },
            { StarMeter.UnlockSilent, CreatePose(StarMeter.UnlockSilent, gold: 1) },
            { StarMeter.Unlock, CreateUnlock() },
            { Shining, CreateShining() },
            new Transition(StarMeter.LockSilent, StarMeter.Unlock) { When = StarMeter.Unlock },
            new Transition(StarMeter.UnlockSilent, StarMeter.Unlock) { When = StarMeter.Unlock },
            new Transition(StarMeter.UnlockSilent, Shining) { When = StarMeter.Shine, Blend = 0.2f },
            new Transition(StarMeter.Unlock, Shining),
            new Transition(StarMeter.Unlock, StarMeter.UnlockSilent) { When = StarMeter.StopShine, Blend = 0.3f },
            new Transition(Shining, StarMeter.UnlockSilent) { When = StarMeter.StopShine, Blend = 0.3f },
        };
        animator.On("Sparks", () => sparks.Play());
        return animator;
    }

    private static AnimationClip CreatePose(string name, float gold) => new(name)
    {
        { "Gold", Animated.Scale, AnimationCurve.Constant(gold) },
        { "Light", Animated.Alpha, AnimationCurve.Constant(0) },
    };

    private static AnimationClip CreateUnlock() => new(StarMeter.Unlock)
    {
        { 0.12f, "Sparks" },
        { "Gold", Animated.Scale, AnimationCurve.Smooth((0, 0), (0.18f, 1.7f), (0.36f, 0.9f), (0.5f, 1)) },
        { "Light", Animated.Alpha, AnimationCurve.Smooth((0, 0), (0.15f, 1), (0.5f, 0.6f)) },
    };

    private static AnimationClip CreateShining() => new(Shining, loops: true)
    {
        { "Gold", Animated.Scale, AnimationCurve.Smooth((0, 1), (0.4f, 1.08f), (0.8f, 1)) },
        { "Light", Animated.Alpha, AnimationCurve.Smooth((0, 0.6f), (0.4f, 0.9f), (0.8f, 0.6f)) },
    };
}
