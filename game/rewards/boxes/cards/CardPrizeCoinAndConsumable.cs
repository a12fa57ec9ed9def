/*
 * Builds a coloured card with a picture, a title and one line of text at the foot, for prizes that
 * are no cue. Create makes the component and lays out its nodes; SetPrize then fills them from the
 * reward's data. The sparks wait until AnimateCard plays them. Derived classes can change the face
 * and the picture's place.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>The card of coins or a booster.</summary>
public class CardPrizeCoinAndConsumable : CardPrizeBase
{
    public static readonly Vector2 Size = new(230, 260);

    private readonly Image face = new();
    private readonly Image prizeIcon = new() { IsHitTarget = false };
    /// <summary>
    /// Lies in the same spot as itemAmount, so only one of the two should have text. It stays
    /// disabled until SetIconText gets some.
    /// </summary>
    private readonly Label iconText = new() { Style = TextStyles.Counter with { Size = 38 }, MinSize = 18, Enabled = false };
    private readonly ParticleSystem sparks = new() { Effect = Spark.Twinkle(new(84, 66), 3.5f), PlaysAtOnce = false };
    private readonly SceneNode picture;

    protected CardPrizeCoinAndConsumable()
    {
        picture = new("Icon", Place.Centre(0, 0)) { prizeIcon };
        // The node was made with no size; this gives the picture its square of 128, raised by 4.
        PlacePicture(128, 4);
    }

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

    /// <summary>Shows all that is known of a prize.</summary>
    public void SetPrize(RewardVisualData prize)
    {
        // The order is free, but iconText must not be null, as its length is read. With "2 h" and
        // "x1" the foot reads "2 h"; with "" and "x1" it reads "x1".
        SetTitle(prize.title);
        SetSprite(prize.sprite);
        SetIconText(prize.iconText);

        // How long something lasts says more than that there is one of it.
        if (prize.iconText.Length == 0 && !string.IsNullOrWhiteSpace(prize.subTitle))
        {
            SetSubTitle(prize.subTitle);
        }
    }

    public override void AnimateCard() => sparks.Play();

    protected void SetFace(PrizeCardFace shown) => face.Picture = shown;

    protected void PlacePicture(float size, float y) => (picture.Rect.SizeDelta, picture.Rect.AnchoredPosition) = (new(size), new(0, y));

    protected SceneNode Compose(RectTransform place, PrizeCardFace shown)
    {
        // The second argument picks the overload: a PrizeCardFace leads here, while the nodes
        // below go to the base class, which adds the badge after them.
        SetFace(shown);
        return Compose(
            place,
            new SceneNode("Face", Place.Fill()) { face },
            new SceneNode("Light", Place.Centre(210, 210, 0, 4)) { new Image { Picture = new SoftGlow(Color.White), IsHitTarget = false } },
            picture,
            new SceneNode("Sparks", Place.Centre(0, 0, 0, 4)) { sparks, new ParticleGraphic() },
            new SceneNode("Title", Place.Top(48, -10)) { new SceneNode("Text", Place.Fill(16, 0, 16)) { itemName } },
            new SceneNode("Amount", Place.Bottom(50, 10)) { new SceneNode("Text", Place.Fill(12, 0, 12)) { itemAmount }, new SceneNode("Icon text", Place.Fill(12, 0, 12)) { iconText } });
    }
}
