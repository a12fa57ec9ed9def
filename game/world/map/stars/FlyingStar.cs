/*
 * Composes the nodes of a flying star and its burst, and switches the star's picture on and off
 * around a flight. StarsCollectedAnimation pools what Compose and ComposeBurst make, so one star
 * may fly many times: Begin must restore what the last flight changed, and End prepares it for
 * rest.
 */
namespace Rackmoor;

/// <summary>How a star looks that flies over the map, and the burst where it arrives.</summary>
internal static class FlyingStar
{
    /// <summary>
    /// Compose names the picture's node so, and Begin and End find it by this name.
    /// </summary>
    private const string Star = "Star";
    private const float Size = 62;

    public static readonly ParticleEffect Trail = new()
    {
        Picture = Icons.Star,
        UsesWorldSpace = true,
        Rate = 40,
        Duration = 5,
        Life = new(0.3f, 0.6f),
        Area = new(10, 10),
        Speed = new(5, 30),
        Size = new(8, 18),
        Spin = new(-200, 200),
        Colors = new([new(Color.White, 0)], [new(0.9f, 0), new(0, 1)]),
        SizeOverLife = age => 1 - age,
    };

    public static SceneNode Compose()
    {
        // One particle system serves twice: the manager holds it, and the trail's node contains
        // it.
        var trail = new ParticleSystem { Effect = Trail };
        return new("Flying star", Place.Centre(10, 10))
        {
            new ParticleSystemManager { particleSystems = [trail], maximumBezierOffset = 190 },
            new SceneNode("Trail", Place.Centre(10, 10)) { trail, new ParticleGraphic() },
            new SceneNode(Star, Place.Centre(Size, Size)) { new Image { Picture = Icons.Star, IsHitTarget = false } },
        };
    }

    public static SceneNode ComposeBurst()
    {
        var burst = StarSparks.Create(44);
        burst.GetComponent<ParticleSystem>()!.PlaysAtOnce = true;
        return burst;
    }

    /// <summary>It grows towards the player, and becomes as small as the button's star.</summary>
    public static void Begin(ParticleSystemManager star, float duration)
    {
        // A star from the pool may have been hidden and shrunk by its last flight, so both are set
        // back first.
        var picture = star.Node.FindChild(Star)!;
        picture.IsActive = true;
        picture.Transform.LocalScale = new(0.7f);
        // The two parts fill the flight: of 1.2 seconds, 0.48 go to growing and 0.72 to shrinking.
        new Sequence()
            .Append(picture.Transform.ScaleTo(1.5f, 0.4f * duration).WithEase(Ease.OutQuad))
            .Append(picture.Transform.ScaleTo(0.75f, 0.6f * duration).WithEase(Ease.InQuad))
            .LinkedTo(star);
    }

    /// <summary>
    /// Hides only the picture, so the trail's particles can still fade.
    /// </summary>
    public static void End(ParticleSystemManager star) => star.Node.FindChild(Star)!.IsActive = false;
}
