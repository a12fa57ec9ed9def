using System.Numerics;

namespace Rackmoor;

/// <summary>Climbs, flashes, and bursts into a ball of glowing sparks of its colour around a golden heart.</summary>
public sealed class Rocket(Color color, Vector2 goal) : SceneComponent
{
    public const float FlightTime = 0.6f;

    private const float BurstTime = 1.6f;

    private static readonly Color Gold = Color.Hex("#FFD873");

    private readonly ParticleSystem trail = new()
    {
        Effect = new()
        {
            Picture = new GlowDot(Gold),
            UsesWorldSpace = true,
            Glows = true,
            Rate = 90,
            Duration = FlightTime,
            Life = new(0.25f, 0.55f),
            Speed = new(5, 40),
            Size = new(9, 18),
            Gravity = new(0, -120),
            SizeOverLife = age => 1 - age,
        },
    };

    private readonly ParticleSystem shell = new()
    {
        PlaysAtOnce = false,
        Effect = CreateSparks(color) with { Burst = 72, Speed = new(330, 520), Life = new(1, BurstTime), Size = new(20, 32) },
    };

    private readonly ParticleSystem heart = new()
    {
        PlaysAtOnce = false,
        Effect = CreateSparks(Gold) with { Burst = 34, Speed = new(40, 270), Life = new(0.7f, 1.3f), Size = new(16, 22) },
    };

    private readonly Image comet = new() { Picture = new CometTail(Gold), Material = new(Shader.Light), IsHitTarget = false };
    private readonly Image flash = CreateLight(new GlowDot(Color.White, 0.3f));
    private readonly Image shine = CreateLight(new GlowDot(color, 0));

    public static SceneNode Create(Color color, Vector2 start, Vector2 goal)
    {
        var rocket = new Rocket(color, goal);
        return new("Rocket", Place.Centre(10, 10, start.X, start.Y))
        {
            rocket,
            new SceneNode("Shine", Place.Centre(440, 440)) { rocket.shine },
            new SceneNode("Comet", new RectTransform { SizeDelta = new(22, 190), Pivot = new(0.5f, 0.96f) }) { rocket.comet },
            new SceneNode("Trail", Place.Centre(10, 10)) { rocket.trail, new ParticleGraphic() },
            new SceneNode("Shell", Place.Centre(10, 10)) { rocket.shell, new ParticleGraphic() },
            new SceneNode("Heart", Place.Centre(10, 10)) { rocket.heart, new ParticleGraphic() },
            new SceneNode("Flash", Place.Centre(260, 260)) { rocket.flash },
        };
    }

    protected override void OnStart() => new Sequence()
        .Append(() => AudioEvents.RocketRise.Trigger())
        .Append(Node.Rect.AnchoredMoveTo(goal, FlightTime).WithEase(Ease.OutQuad))
        .Append(Burst)
        .Wait(BurstTime)
        .Append(Node.Destroy)
        .LinkedTo(this);

    /// <summary>They fly fast, hang in the air, and sink with a tail.</summary>
    private static ParticleEffect CreateSparks(Color color) => new()
    {
        Picture = new GlowDot(color, 0.14f),
        Glows = true,
        Tail = 0.17f,
        BirthColors = Gradient.Between(Color.Lerp(Color.White, color, 0.4f), Color.White),
        Gravity = new(0, -170),
        Drag = 1.7f,
        Colors = new([new(Color.White, 0)], [new(1, 0.55f), new(0, 1)]),
        SizeOverLife = age => 1 - 0.55f * age,
    };

    private static Image CreateLight(Picture picture) => new() { Picture = picture, Material = new(Shader.Light), Enabled = false, IsHitTarget = false };

    private void Burst()
    {
        AudioEvents.RocketBurst.Trigger();
        comet.Enabled = false;
        shell.Play();
        heart.Play();
        Shine(flash, 0.12f);
        Shine(shine, 0.4f);
    }

    /// <summary>Switched off when it is dark: large lights take long to draw, even where they add nothing.</summary>
    private void Shine(Image light, float time)
    {
        light.Enabled = true;
        light.SetAlpha(0.5f);
        light.FadeTo(0, time).LinkedTo(this).Then(() => light.Enabled = false);
    }
}
