using System.Numerics;

namespace Rackmoor;

/// <summary>How coins and hearts fly from where they are given to their counters.</summary>
public static class FlyingRewards
{
    /// <summary>Where they arrive.</summary>
    public static readonly ParticleEffect Burst = new()
    {
        Picture = new Spark(),
        Burst = 5,
        Life = new(0.3f, 0.6f),
        Speed = new(60, 190),
        Size = new(14, 30),
        Drag = 2,
        SizeOverLife = age => 1 - age,
    };

    public static SceneNode ComposeBurst() => new("Burst", Place.Centre(10, 10)) { new ParticleSystem { Effect = Burst }, new ParticleGraphic() };

    /// <param name="picture">Of one of them.</param>
    /// <param name="swerve">So far they go first.</param>
    public static ItemsMoveWithEmphasisAnimation Create(Picture picture, Vector2 swerve) => new()
    {
        itemBlueprint = new("Reward", () => new("Reward", Place.Centre(64, 64)) { new Image { Picture = picture, IsHitTarget = false }, new ItemMoveWithEmphasis() }),
        midPositionOffsetRelativeToStartPosition = new(swerve, 0),
        startPositionRandomRadius = new(50, 40),
        midPositionRandomRadius = new(60, 50),
        delayBetweenItems = 0.05f,
    };
}
