using System.Numerics;
using SkiaSharp;

namespace Rackmoor.Scenes;

/// <summary>Bursts, a fountain and sparks: in the world, in the interface, and with the trail of an object that moves.</summary>
public sealed class ParticlesScene : WorldScene
{
    private static readonly ParticleEffect Confetti = new()
    {
        Burst = 120,
        Life = new(1.2f, 2.2f),
        Direction = new(30, 150),
        Speed = new(40, 130),
        Size = new(1.5f, 3.5f),
        Angle = new(0, 360),
        Spin = new(-500, 500),
        Gravity = new(0, -90),
        Drag = 0.8f,
        BirthColors = Gradient.Between(Color.Hex("#FFC21A"), Color.Hex("#EE2D2D"), Color.Hex("#7A35D8"), Color.Hex("#1763E8")),
        Colors = new([new(Color.White, 0)], [new(1, 0.7f), new(0, 1)]),
    };

    private static readonly ParticleEffect Sparks = new()
    {
        Picture = new SoftDot(),
        Glows = true,
        Rate = 150,
        Loops = true,
        Life = new(0.3f, 0.9f),
        Speed = new(5, 40),
        Size = new(3, 7),
        Drag = 2,
        Colors = Gradient.Between(Color.White, Color.Hex("#FFC21A"), Color.Hex("#EE2D2D00")),
        SizeOverLife = age => 1 - age,
        UsesWorldSpace = true,
    };

    protected override void BuildWorld()
    {
        Camera.Background = Color.Hex("#2B2F6B");
        var burst = Show("Burst", new(-70, -20, 0), new() { Effect = Confetti, PlaysAtOnce = false });
        Show("Comet", new(40, 20, 0), new() { Effect = Sparks }).Node.Add(new Circling());

        var stars = new ParticleSystem { Effect = Confetti with { Picture = new SoftDot(), Size = 40, Speed = new(200, 600), Gravity = new(0, -400) }, PlaysAtOnce = false };
        Add(new SceneNode("Stars", Place.Centre(10, 10, 400, -200)) { stars, new ParticleGraphic() });

        Do("confetti bursts", () =>
        {
            burst.Play();
            stars.Play();
        });
        Check("all of it at once", () => burst.Count == 120);
        Do("half a second passes", () =>
        {
            burst.Simulate(0.5f);
            stars.Simulate(0.5f);
        });
        Do("it is stopped: what flies goes on", () => burst.Stop());
        Check("it still flies", () => burst is { IsPlaying: false, IsAlive: true });
    }

    private ParticleSystem Show(string name, Vector3 place, ParticleSystem system)
    {
        new SceneNode(name, new() { LocalPosition = place }) { system, new ParticleRenderer() }.Enter(World);
        return system;
    }

    private sealed class Circling : SceneComponent
    {
        protected override void OnUpdate()
        {
            var (sin, cos) = MathF.SinCos((float)Application.Time.Now * 3);
            Transform.LocalPosition = new(40 + 40 * cos, 20 + 25 * sin, 0);
        }
    }

    private sealed record SoftDot : Picture
    {
        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            using var shader = SKShader.CreateRadialGradient(new(size.X / 2, size.Y / 2), size.X / 2, [SKColors.White, SKColors.White.WithAlpha(90), SKColors.Transparent], [0, 0.4f, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shader };
            canvas.DrawPaint(paint);
        }
    }
}
