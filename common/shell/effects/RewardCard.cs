/*
 * Composes the node of a reward card and connects its parts to a RewardVisual. Labels, image and
 * particle systems are made first because each is used twice: handed to the RewardVisual and
 * placed in a child node. The card comes back without texts or picture, which
 * RewardVisual.SetupInformation supplies.
 */
namespace Rackmoor;

/// <summary>How a <see cref="RewardVisual"/> is composed.</summary>
public static class RewardCard
{
    /// <summary>
    /// The size factor follows half a sine wave: 0 at age 0, 1 at 0.5 and 0 again at 1, so stars
    /// grow and shrink instead of popping in and out.
    /// </summary>
    private static readonly ParticleEffect Stars = new()
    {
        Picture = Icons.Star,
        Rate = 9,
        Loops = true,
        Area = new(70, 60),
        Life = new(0.5f, 1.1f),
        Size = new(10, 22),
        Spin = new(-90, 90),
        SizeOverLife = age => MathF.Sin(age * MathF.PI),
    };

    /// <summary>
    /// Each spot swells from 60 to 120, as its factor goes from 1 to 2, while its colour goes from
    /// clear to half opaque and back, so its end is not seen.
    /// </summary>
    private static readonly ParticleEffect Glow = new()
    {
        Picture = new SoftLight(SoftLight.Gold, 20),
        Glows = true,
        Rate = 2.5f,
        Loops = true,
        Life = 1.2f,
        Size = 60,
        SizeOverLife = age => 1 + age,
        Colors = Gradient.Between(Color.White.WithAlpha(0), Color.White.WithAlpha(0.5f), Color.White.WithAlpha(0)),
    };

    public static SceneNode Create(RectTransform place)
    {
        var (title, subTitle, iconLabel) = (new Label { Style = TextStyles.Amount, MinSize = 18 }, new Label { Style = TextStyles.Body, MinSize = 16 }, new Label { Style = TextStyles.Counter with { Size = 34 } });
        var icon = new Image();
        var (glow, stars) = (new ParticleSystem { Effect = Glow }, new ParticleSystem { Effect = Stars });
        return new("Reward", place)
        {
            new Image { Picture = CardFace.Blue },
            new RewardVisual { titleLabel = title, subTitleLabel = subTitle, icon = icon, iconLabel = iconLabel, iconGlowVFX = glow, iconStarsVFX = stars },
            new SceneNode("Glow", Place.Centre(10, 10)) { glow, new ParticleGraphic() },
            new SceneNode("Icon", Place.Centre(120, 120)) { icon, new SceneNode("Text", Place.Centre(110, 44)) { iconLabel } },
            new SceneNode("Stars", Place.Centre(10, 10)) { stars, new ParticleGraphic() },
            new SceneNode("Title", Place.Top(46, -6)) { title },
            new SceneNode("Subtitle", Place.Bottom(42, 6)) { subTitle },
        };
    }
}
