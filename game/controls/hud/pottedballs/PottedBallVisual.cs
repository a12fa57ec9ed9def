/*
 * Builds the blueprint of the effect for a potted ball. PottedBallAnimationHandler plays the
 * ring's animation and, when that is complete, destroys the whole node, stars included. The stars
 * are not among its animations, so the ring's clip has to last as long as they do.
 */
namespace Rackmoor;

/// <summary>Shows that a pot counts: a ring of light runs out from the pocket, and stars fly up.</summary>
public static class PottedBallVisual
{
    private const float Length = 0.9f;

    public static Blueprint<PottedBallAnimationHandler> CreateBlueprint() => new("Potted ball", () =>
    {
        // The ring must not destroy itself: the handler above it does the clearing up.
        var ring = new SimpleAnimation { animationClip = new() { Clip = CreateRing() }, destroyAfterComplete = false };
        return new("Potted ball")
        {
            new PottedBallAnimationHandler { animations = [ring] },
            new SceneNode("Ring")
            {
                ring,
                ring.animationClip,
                new SpriteRenderer { Picture = PocketRing.Wave, Size = new(34), Color = Color.White.WithAlpha(0), Material = new(Shader.Light), SortingOrder = TableOrder.Marks },
            },
            new SceneNode("Stars") { new ParticleSystem { Effect = Stars }, new ParticleRenderer { SortingOrder = TableOrder.PocketRewards } },
        };
    });

    private static ParticleEffect Stars => new()
    {
        Picture = Icons.Star,
        Burst = 9,
        Duration = 0.1f,
        Life = new(0.45f, Length),
        Speed = new(35, 75),
        Size = new(3, 6.5f),
        Angle = new(0, 360),
        Spin = new(-250, 250),
        Gravity = new(0, -70),
        Drag = 1.5f,
        SizeOverLife = age => 1 - age * age,
    };

    /// <summary>
    /// The ring has faded after 0.5 seconds, but the clip runs for 0.9, the longest life of a star,
    /// so that the stars can finish.
    /// </summary>
    private static AnimationClip CreateRing() => new("Ring", Length)
    {
        { Animated.Scale, AnimationCurve.EaseInOut(0, 0.8f, 0.5f, 2.2f) },
        { Animated.Alpha, AnimationCurve.Linear(0, 1, 0.5f, 0) },
    };
}
