using System.Numerics;

namespace Rackmoor;

/// <summary>The card of coins or a booster.</summary>
public class CardPrizeCoinAndConsumable : CardPrizeBase
{
    public static readonly Vector2 Size = new(230, 260);

    private readonly Image prizeIcon = new() { IsHitTarget = false };
    private readonly Label iconText = new() { Style = TextStyles.Counter with { Size = 38 }, MinSize = 18, Enabled = false };

    public static SceneNode Create(RectTransform place) => new CardPrizeCoinAndConsumable().Compose(place, PrizeCardFace.Blue);

    /// <summary>Says for how long something lasts, say. Without a text it stays as it was.</summary>
    public void SetIconText(string text)
    {
        if (text.Length > 0)
        {
            (iconText.Enabled, iconText.Text) = (true, text);
        }
    }

    public void SetSprite(Sprite? sprite) => prizeIcon.Sprite = sprite;

    protected SceneNode Compose(RectTransform place, Picture face) => Compose(
        place,
        new SceneNode("Face", Place.Fill()) { new Image { Picture = face } },
        new SceneNode("Light", Place.Centre(210, 210, 0, 4)) { new Image { Picture = new SoftGlow(Color.White), IsHitTarget = false } },
        new SceneNode("Icon", Place.Centre(128, 128, 0, 4)) { prizeIcon },
        new SceneNode("Sparks", Place.Centre(0, 0, 0, 4)) { new ParticleSystem { Effect = Spark.Twinkle(new(84, 66), 3.5f) }, new ParticleGraphic() },
        new SceneNode("Title", Place.Top(48, -10)) { new SceneNode("Text", Place.Fill(12, 0, 12)) { itemName } },
        new SceneNode("Amount", Place.Bottom(50, 10)) { new SceneNode("Text", Place.Fill(12, 0, 12)) { itemAmount }, new SceneNode("Icon text", Place.Fill(12, 0, 12)) { iconText } });
}
