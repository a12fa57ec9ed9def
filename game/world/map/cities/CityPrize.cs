namespace Rackmoor;

/// <summary>Waits in a closed city for the player's pin.</summary>
public sealed class CityPrize : SceneComponent
{
    private readonly ParticleSystem particles = new() { Effect = Spark.Twinkle(new(120, 110), 5) };

    public int LevelNumber { get; private init; }

    public ParticleSystem Particles => particles;

    public static CityPrize Create(LevelLauncher launcher)
    {
        var prize = new CityPrize { LevelNumber = launcher.LevelNumber };
        new SceneNode("City prize", Place.Centre(110, 110, 0, 20))
        {
            prize,
            new Image { Picture = Icons.Chest, IsHitTarget = false },
            new SceneNode("Sparks", Place.Centre(10, 10)) { prize.particles, new ParticleGraphic() },
        }.Enter(launcher.Node);
        return prize;
    }
}
