/*
 * Builds the scene objects for a level's cue ball and its other balls, and gathers them under one
 * node. ComposeAll has Compose make each ball from the same parts: its visuals, the Ball
 * component, a collider, a spawner and an animator. It then adds what differs: registration as the
 * cue ball, or the level's data on target, sequence and spawning. The animator reaches the visuals
 * by node paths, so the names given in Compose and CreateAnimator must agree.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>How the scene objects of balls are composed.</summary>
internal static class BallTemplate
{
    /// <summary>
    /// The physics' own radius, so that body, collider and shadow keep to the size with which the
    /// balls collide.
    /// </summary>
    private const float Radius = BallMotions.Radius;

    /// <summary>
    /// Replaces only the alpha, so a sprite keeps its colour while it fades.
    /// </summary>
    private static readonly Animated Alpha = Animated.Of<SpriteRenderer>("Alpha", s => s.Color.A, (s, alpha) => s.Color = s.Color.WithAlpha(alpha));

    private static TableVariables Table => TableVariables.Instance;

    /// <param name="cloth">Shines back on the balls.</param>
    public static SceneNode ComposeAll(LevelLayout level, Color cloth)
    {
        // Number 0 is the cue ball. Compose registers it in currentBalls like the others, so it is
        // found there as well as in cueBall. It gets no targetter or sequencer, and its spawner
        // keeps the default of not spawning.
        var cueBall = Compose(0, level.CueBall, cloth);
        cueBall.Add(new RegisterBallVariable { componentVariable = Table.cueBall });
        cueBall.Add(new RegisterTransformVariable { componentVariable = Table.cueBallTransform });
        var balls = new SceneNode("Balls") { cueBall };
        foreach (var ball in level.Balls)
        {
            var node = Compose(ball.Number, ball.At, cloth);
            node.Add(new BallTargetter { isTarget = ball.IsTarget });
            node.Add(new BallSequencer { useBallSequence = ball.UseBallSequence, sequence = ball.Sequence ?? 0 });
            // Compose gives each ball a spawner, so the lookup can't come back empty.
            var spawner = node.GetComponent<BallSpawner>()!;
            (spawner.spawnBall, spawner.spawnAt, spawner.spawnRadius) = (ball.SpawnBall, ball.SpawnAt ?? 0, ball.SpawnRadius);
            balls.Add(node);
        }

        return balls;
    }

    private static SceneNode Compose(int number, Vector2 place, Color cloth)
    {
        var body = new SphereRenderer { Radius = Radius, Skin = BallSkins.Of(number), GroundColor = cloth };
        // Ball.Rotate turns this node. Shadow, mark, halo and glint are its siblings, not its
        // children, so they don't roll with the ball.
        var turning = new SceneNode("Body", new() { LocalRotation = TurnOf(number) }) { body };
        var shadow = new SceneNode("Shadow") { new SpriteRenderer { Picture = new BallShadow(2 * Radius), Size = new(2 * Radius), SortingOrder = TableOrder.Shadows } };
        var mark = new SceneNode("Mark") { new SpriteRenderer { Picture = new BallMark(), Color = Color.White.WithAlpha(0), Size = new(2 * Radius), SortingOrder = TableOrder.Marks } };
        var halo = new SceneNode("Halo") { new SpriteRenderer { Picture = new BallHalo(), Color = Color.White.WithAlpha(0), Size = new(4.4f * Radius), SortingOrder = TableOrder.Shadows } };
        // Scale 0 hides the glint, since its sprite isn't made transparent as mark and halo are.
        // The animator drives this scale, while the spawner scales the mark, so the two don't
        // overwrite each other.
        var glint = new SceneNode("Glint", new() { LocalPosition = new(0.72f * Radius, 0.72f * Radius, 0), LocalScale = new(0) }) { new SpriteRenderer { Picture = new Spark(), Size = new(2.4f * Radius), SortingOrder = TableOrder.Marks } };
        var visuals = new SceneNode("Visuals") { halo, shadow, turning, mark, glint };
        var ball = new SceneNode($"Ball {number}", new() { LocalPosition = new(place, 0) })
        {
            new Ball
            {
                // Ball.UpdateBallInfo reads type, number and colour through this name when the
                // ball wakes.
                ballIndirectReference = new(BallIdentifiers.NameOf(number)),
                visuals = visuals.Transform,
                ballMeshRenderer = body,
                rotatingVisuals = turning.Transform,
                shadow = shadow.Transform,
                highlight = mark.Transform,
            },
            new RegisterBallsVariable { componentVariable = Table.currentBalls },
            new CircleCollider { Radius = Radius },
            new BallSpawner
            {
                awaitingToSpawn = MatchAssets.Instance.ballStateAwaitingToSpawn,
                spawnAudioEvent = AudioEvents.BallSpawn,
                sphereTransform = turning.Transform,
                shadowTransform = shadow.Transform,
                shineTransform = mark.Transform,
            },
            CreateAnimator(number),
            visuals,
        };
        ball.Layer = TableLayers.Balls;
        return ball;
    }

    /// <summary>
    /// The number shifts the moment of the glint: ball 1 gets 0.1 + 0.62 * 1.8 = 1.216, ball 2 gets
    /// 0.1 + 0.24 * 1.8 = 0.532. The remainder stays below 1, so a glint is over before 2.35 and
    /// its keys stay in order ahead of the last one at 2.4.
    /// </summary>
    private static Animator CreateAnimator(int number)
    {
        // They glint one after another.
        var glint = 0.1f + (number * 0.62f % 1) * 1.8f;
        const string Mark = "Visuals/Mark";
        const string Halo = "Visuals/Halo";
        const string Glint = "Visuals/Glint";
        // Ball sets the triggers Highlight and HighlightFadeOut by these names. The halo's curve
        // starts and ends at 0.5, so the loop doesn't jump. A highlight may return during the
        // fade-out, which needs no way back to Idle because it ends just as invisible.
        return new()
        {
            { "Idle", new("Idle") { { Mark, Alpha, AnimationCurve.Constant(0) }, { Halo, Alpha, AnimationCurve.Constant(0) }, { Glint, Animated.Scale, AnimationCurve.Constant(0) } } },
            {
                "Highlight", new("Highlight", loops: true)
                {
                    { Mark, Alpha, AnimationCurve.Constant(1) },
                    { Halo, Alpha, AnimationCurve.Smooth((0, 0.5f), (0.6f, 1), (1.2f, 0.5f), (1.8f, 1), (2.4f, 0.5f)) },
                    { Glint, Animated.Scale, AnimationCurve.Smooth((0, 0), (glint, 0), (glint + 0.18f, 1), (glint + 0.45f, 0), (2.4f, 0)) },
                }
            },
            {
                "HighlightFadeOut", new("HighlightFadeOut")
                {
                    { Mark, Alpha, AnimationCurve.Linear(0, 1, 0.25f, 0) },
                    { Halo, Alpha, AnimationCurve.Linear(0, 0.7f, 0.25f, 0) },
                    { Glint, Animated.Scale, AnimationCurve.Constant(0) },
                }
            },
            new Transition("Idle", "Highlight") { When = "Highlight" },
            new Transition("HighlightFadeOut", "Highlight") { When = "Highlight" },
            new Transition("Highlight", "HighlightFadeOut") { When = "HighlightFadeOut" },
        };
    }

    /// <summary>Racked balls lie as they come to lie, but show their number, and not under the lamp's reflection at the upper left.</summary>
    internal static Quaternion TurnOf(int number) =>
        Quaternion.CreateFromYawPitchRoll(0.12f * MathF.Sin(number * 2.1f) - 0.12f, 0.12f * MathF.Cos(number * 1.7f) - 0.18f, 0.5f * MathF.Sin(number));
}
