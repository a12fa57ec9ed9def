/*
 * Composes the trophy as two siblings, picture and trail, so that End can shrink the picture to
 * nothing while the trail is left to fade.
 */
namespace Rackmoor;

/// <summary>How a trophy looks that flies over the map.</summary>
internal static class FlyingTrophy
{
    /// <summary>
    /// Compose and End must use the same name: End finds the picture by it and doesn't check for
    /// null.
    /// </summary>
    private const string Trophy = "Trophy";

    public static SceneNode Compose()
    {
        var trail = new ParticleSystem { Effect = FlyingStar.Trail };
        return new("Flying trophy", Place.Centre(10, 10))
        {
            new ParticleSystemManager { particleSystems = [trail], maximumBezierOffset = 190 },
            new SceneNode("Trail", Place.Centre(10, 10)) { trail, new ParticleGraphic() },
            new SceneNode(Trophy, Place.Centre(84, 84)) { new Image { Picture = Icons.Trophy, IsHitTarget = false }, new MovingTrophyVFX() },
        };
    }

    /// <summary>It has arrived; its trail fades.</summary>
    public static void End(ParticleSystemManager trophy) => trophy.Node.FindChild(Trophy)!.Transform.LocalScale = default;
}
