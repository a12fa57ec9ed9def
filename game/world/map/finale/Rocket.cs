using System.Numerics;

namespace Rackmoor;

/// <summary>Climbs, and bursts into sparks of its colour.</summary>
public sealed class Rocket(Color color, Vector2 goal) : SceneComponent
{
    public const float FlightTime = 0.6f;

    private const float BurstTime = 1.6f;

    private readonly ParticleSystem trail = new()
    {
        Effect = new()
        {
            UsesWorldSpace = true,
            Glows = true,
            Rate = 60,
            Duration = FlightTime,
            Life = new(0.25f, 0.5f),
            Speed = new(5, 30),
            Size = new(4, 9),
            BirthColors = Gradient.Between(Color.White, color),
            SizeOverLife = age => 1 - age,
        },
    };

    private readonly ParticleSystem burst = new()
    {
        PlaysAtOnce = false,
        Effect = new()
        {
            Glows = true,
            Burst = 70,
            Life = new(0.8f, BurstTime),
            Speed = new(60, 460),
            Size = new(6, 13),
            Gravity = new(0, -190),
            Drag = 1.6f,
            BirthColors = Gradient.Between(color, color, Color.White),
            Colors = new([new(Color.White, 0)], [new(1, 0.5f), new(0, 1)]),
            SizeOverLife = age => 1 - 0.6f * age,
        },
    };

    public static SceneNode Create(Color color, Vector2 start, Vector2 goal)
    {
        var rocket = new Rocket(color, goal);
        return new("Rocket", Place.Centre(10, 10, start.X, start.Y))
        {
            rocket,
            new SceneNode("Trail", Place.Centre(10, 10)) { rocket.trail, new ParticleGraphic() },
            new SceneNode("Burst", Place.Centre(10, 10)) { rocket.burst, new ParticleGraphic() },
        };
    }

    protected override void OnStart() => new Sequence()
        .Append(Node.Rect.AnchoredMoveTo(goal, FlightTime).WithEase(Ease.OutQuad))
        .Append(() => burst.Play())
        .Wait(BurstTime)
        .Append(Node.Destroy)
        .LinkedTo(this);
}
