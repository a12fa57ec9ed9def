using System.Collections.Immutable;

namespace Rackmoor;

/// <summary>The light and the paper around a won match: the more stars, the more of both.</summary>
public sealed class WinLight
{
    public const int AllStars = 3;

    /// <summary>Of the rays, in degrees a second: they come with a swing, and calm down.</summary>
    private const float FirstSpeed = 20;

    /// <summary>Only on the paper: behind it they come to rest, since each of their moves has the whole screen drawn anew.</summary>
    private const float LastSpeed = 2;
    private const float CalmingTime = 5;

    private static readonly ImmutableArray<int> Pieces = [20, 40, 80, 130];

    private readonly TurningRays rays = new() { Color = Color.Hex("#FFD15E").WithAlpha(0.75f), Cover = 0.6f };
    private readonly TurningRays innerRays = new() { Color = Color.Hex("#FFC637").WithAlpha(0.6f), Cover = 1 };
    private readonly CanvasGroup behind = new();
    private readonly CanvasGroup onPaper = new();
    private readonly ParticleSystem confetti = new() { PlaysAtOnce = false };

    /// <param name="height">Of the stars, from the panel's middle.</param>
    public WinLight(float height)
    {
        Behind = new("Light", Place.Fill())
        {
            new SceneNode("Rays", Place.Centre(1600, 1600, 0, 90)) { behind, rays, CreateSparks(-530), CreateSparks(530) },
            new SceneNode("Confetti", Place.Centre(10, 10, 0, -120)) { confetti, new ParticleGraphic() },
        };
        OnPaper = new("Light", Place.Fill())
        {
            new RectMask(),
            onPaper,
            new SceneNode("Glow", Place.Centre(760, 520, 0, height)) { new Image { Picture = new SoftGlow(Color.Hex("#FFD65A")), Color = Color.White.WithAlpha(0.7f), IsHitTarget = false } },
            new SceneNode("Rays", Place.Centre(700, 700, 0, height)) { innerRays },
        };
    }

    /// <summary>Lies between the darkened table and the panel.</summary>
    public SceneNode Behind { get; }

    /// <summary>Lies on the panel, under the stars.</summary>
    public SceneNode OnPaper { get; }

    public void Show(int stars)
    {
        behind.Alpha = onPaper.Alpha = (float)stars / AllStars;
        confetti.Effect = Confetti.Burst with { Burst = Pieces[stars] };
        Calm(rays, FirstSpeed, 0);
        Calm(innerRays, -FirstSpeed, -LastSpeed);
    }

    public void ThrowPaper() => confetti.Play();

    /// <summary>They go on in the light beside the panel when it has come to rest.</summary>
    private static SceneNode CreateSparks(float x) => new("Sparks", Place.Centre(10, 10, x, -90))
    {
        new CanvasGroup { IsCalm = true },
        new ParticleSystem { Effect = Spark.Twinkle(new(180, 360), 2) with { Size = new(16, 38) } },
        new ParticleGraphic(),
    };

    private static void Calm(TurningRays rays, float first, float last) =>
        Tween.To(() => rays.Speed, speed => rays.Speed = speed, last, CalmingTime).From(first).WithEase(Ease.OutQuad).LinkedTo(rays);

    /// <summary>A small light that runs over each star in turn.</summary>
    public static SceneNode CreateGlint(float size, int star)
    {
        const string Light = "Light";
        const float Period = 2.5f;
        var start = 0.5f + 0.3f * star;
        var twinkle = new AnimationClip("Twinkle", Period, loops: true)
        {
            { Light, Animated.Scale, AnimationCurve.Smooth((0, 0), (start, 0), (start + 0.22f, 1), (start + 0.5f, 0), (Period, 0)) },
            { Light, Animated.Angle, AnimationCurve.Linear(start, -30, start + 0.5f, 30) },
        };
        return new("Glint", Place.Centre(10, 10, size * 0.23f, size * 0.22f))
        {
            new CanvasGroup { IsCalm = true },
            new Animator { { "Twinkle", twinkle } },
            new SceneNode(Light, Place.Centre(size * 0.46f, size * 0.46f)) { new Image { Picture = new Spark(), IsHitTarget = false } },
        };
    }
}
