namespace Rackmoor;

/// <summary>Waits in a closed city for the player's pin, and bursts under it.</summary>
public sealed class CityPrize : SceneComponent
{
    private const float BurstTime = 3;

    private readonly ParticleSystem particles = new() { Effect = Spark.Twinkle(new(300, 260), 5) };

    public int LevelNumber { get; private init; }

    public ParticleSystem Particles => particles;

    public static CityPrize Create(LevelLauncher launcher)
    {
        var prize = new CityPrize { LevelNumber = launcher.LevelNumber };
        new SceneNode("City prize", Place.Centre(124, 124, 0, 34))
        {
            prize,
            new VerticalSinWaveLooping { displacementDuration = 0.7f },
            new SceneNode("Gift", Place.Fill()) { new Image { Picture = Icons.Gift, IsHitTarget = false } },
            // Around the lock, before the fog: there is something behind it.
            new SceneNode("Sparks", Place.Centre(10, 10, 0, 36)) { new Canvas { OverrideSorting = true, SortingOrder = 1 }, prize.particles, new ParticleGraphic() },
        }.Enter(launcher.Node);
        return prize;
    }

    /// <summary>Leaves paper and light in its place.</summary>
    public void Burst()
    {
        var burst = new SceneNode("Burst", Place.Centre(10, 10, 0, 30))
        {
            new SceneNode("Light", Place.Centre(10, 10)) { new ParticleSystem { Effect = FlyingRewards.Burst with { Burst = 18, Speed = new(150, 480), Size = new(20, 50) } }, new ParticleGraphic() },
            new SceneNode("Paper", Place.Centre(10, 10)) { new ParticleSystem { Effect = Confetti.Burst with { Burst = 60, Area = new(60, 10), Speed = new(250, 800) } }, new ParticleGraphic() },
        }.Enter(Node.Parent);
        Tween.After(BurstTime, burst.Destroy).LinkedTo(burst);
        Node.Destroy();
    }
}
