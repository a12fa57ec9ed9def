namespace Rackmoor;

/// <summary>Small stars that fly off as a star is won.</summary>
public static class StarSparks
{
    /// <param name="size">The width of the star.</param>
    public static SceneNode Create(float size) => new("Sparks", Place.Centre(10, 10))
    {
        new ParticleSystem { Effect = CreateEffect(size), PlaysAtOnce = false },
        new ParticleGraphic(),
    };

    private static ParticleEffect CreateEffect(float size) => new()
    {
        Picture = Icons.Star,
        Burst = 14,
        Life = new(0.4f, 0.8f),
        Speed = new(2.2f * size, 5.5f * size),
        Size = new(0.15f * size, 0.33f * size),
        Spin = new(-300, 300),
        Gravity = new(0, -5.5f * size),
        Drag = 2,
        SizeOverLife = age => 1 - age * age,
    };
}
