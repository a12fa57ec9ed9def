using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>Bursts, a fountain and sparks: in the world, in the interface, and with the trail of an object that moves.</summary>
public sealed class ParticlesScene : WorldScene
{
    private static readonly ParticleEffect Paper = Confetti.Burst with { Area = new(10, 2), Speed = new(40, 180), Size = new(4, 7), Gravity = new(0, -60) };

    private static readonly ParticleEffect Sparks = new()
    {
        Picture = new GlowDot(Color.Hex("#FFC21A")),
        Glows = true,
        Tail = 0.1f,
        Rate = 150,
        Loops = true,
        Life = new(0.3f, 0.9f),
        Speed = new(5, 40),
        Size = new(5, 12),
        Drag = 2,
        SizeOverLife = age => 1 - age,
        UsesWorldSpace = true,
    };

    protected override void BuildWorld()
    {
        Camera.Background = Color.Hex("#2B2F6B");
        var burst = Show("Burst", new(-70, -20, 0), new() { Effect = Paper, PlaysAtOnce = false });
        Show("Comet", new(40, 20, 0), new() { Effect = Sparks }).Node.Add(new Circling());

        var stars = new ParticleSystem { Effect = Sparks with { UsesWorldSpace = false, Burst = 80, Rate = 0, Loops = false, Life = new(1, 1.6f), Speed = new(200, 600), Size = new(20, 40), Gravity = new(0, -170) }, PlaysAtOnce = false };
        Add(new SceneNode("Stars", Place.Centre(10, 10, 400, -200)) { stars, new ParticleGraphic() });

        Do("confetti bursts", () =>
        {
            burst.Play();
            stars.Play();
        });
        Check("all of it at once", () => burst.Count == 130);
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
}
