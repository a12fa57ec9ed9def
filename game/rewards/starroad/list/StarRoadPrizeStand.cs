/*
 * Shows one prize of the road as ready, collected, next or still out of reach. Compose builds the
 * nodes once, and Show then changes only pictures, texts, sizes and visibility, so a recycled
 * slice can present one prize after another. Compose must come first, because Show needs the nodes
 * that it creates. Whatever depends on the prize has to be set in each Show, or a trace of the
 * former prize would remain.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>A prize on its podium, over the star that names its price.</summary>
public sealed class StarRoadPrizeStand
{
    /// <summary>
    /// Podium, picture, card, check mark and texts count their height from here and move with it;
    /// light, sparks and star have heights of their own.
    /// </summary>
    private const float Foot = -16;
    private const float Size = 204;
    private const float ReadySize = 246;

    private static readonly Color Shade = Color.Hex("#B4A9E4");

    private readonly Image podium = new();
    private readonly Image star = new();
    private readonly Label minStarsToUnlock = new() { MinSize = 16 };
    private readonly Label prizeName = new() { Style = TextStyles.Counter with { Size = 28 }, MinSize = 16 };
    private readonly Label amount = new() { MinSize = 18 };
    private readonly Image picture = new();
    private readonly SceneNode light = new("Light", Place.Centre(620, 620, 0, 104)) { new Image { Picture = Sunburst.Gold, IsHitTarget = false } };
    private readonly SceneNode sparks = new("Sparks", Place.Centre(10, 10, 0, 100)) { new ParticleSystem { Effect = Spark.Twinkle(new(330, 250), 9) }, new ParticleGraphic() };
    private readonly SceneNode checkMark = new("Check mark", Place.Centre(70, 70, 0, Foot - 32)) { new Image { Picture = Icons.Done, IsHitTarget = false } };
    private readonly SceneNode nextPrizeLabel = new("Next prize", Place.Centre(196, 44, 0, Foot - 142)) { new Image { Picture = new CounterPill(), IsHitTarget = false } };
    /// <summary>
    /// Its centre lies half its own height above Foot + 12, so the lower edge keeps its place if
    /// the card's size changes.
    /// </summary>
    private readonly SceneNode card = SmallCueCard.Create(Place.Centre(SmallCueCard.Size.X, SmallCueCard.Size.Y, 0, Foot + 12 + SmallCueCard.Size.Y / 2));
    private readonly SceneNode shown;

    /// <summary>
    /// Made here because a field initializer can't refer to picture, another field of the instance.
    /// </summary>
    public StarRoadPrizeStand() => shown = new("Picture", new RectTransform()) { picture };

    public SceneNode Node { get; private set; } = null!;

    public StarRoadCollectButton CollectButton { get; } = new();

    public SceneNode Compose(float barHeight)
    {
        nextPrizeLabel.Add(new SceneNode("Text", Place.Fill(12, 0, 12))
        {
            new Label { Style = TextStyles.Counter with { Size = 25, Color = Color.Hex("#FFE37A") }, MinSize = 14 },
            new GTX_LocalizedKey(LocalizationKeys.STAR_ROAD_NEXT_PRIZE_LABEL),
        });
        return Node = new("Prize", Place.At(1, 0.5f, 0, 0))
        {
            light,
            new SceneNode("Podium", Place.Centre(Size, 0, 0, Foot)) { podium },
            shown,
            card,
            sparks,
            checkMark,
            new SceneNode("Amount", Place.Centre(170, 40, 0, Foot - 33)) { amount },
            new SceneNode("Name", Place.Centre(290, 42, 0, Foot - 90)) { prizeName },
            nextPrizeLabel,
            new SceneNode("Star", Place.Centre(92, 92, 0, barHeight + 4)) { star, new SceneNode("Text", Place.Fill(16, 0, 16, 8)) { minStarsToUnlock } },
            CollectButton.Compose(Place.Centre(214, 76, 0, Foot - 150), new("Picture button", Place.Centre(ReadySize, 260, 0, Foot + 90))),
        };
    }

    public void Show(StarRoadPrize prize, bool isReached, bool isNext)
    {
        var isCollected = isReached && StarRoadSystem.IsPrizeCollected(prize.id);
        var isReady = isReached && !isCollected;
        var size = isReady ? ReadySize : Size;
        // The order decides: a collected prize is blue, and violet is left for the next prize that
        // is not yet reached.
        podium.Picture = isReady ? Podium.Gold : isCollected ? Podium.Blue : isNext ? Podium.Violet : Podium.Dim;
        // Podium draws its ellipses 0.34 of the width high, so the 24 that remain are the
        // thickness of its side, at both sizes. A width of 204 gives a height of about 93, one of
        // 246 about 108.
        podium.Node.Rect.SizeDelta = new(size, size * 0.34f + 24);
        ShowPicture(prize, isReady ? 1.35f : 1, isReached || isNext ? Color.White : Shade);

        star.Picture = isReached ? Icons.Star : Icons.EmptyStar;
        amount.Style = TextStyles.Heading(30, Color.White, Color.Hex(isReady ? "#A04A06" : "#22215E"));
        minStarsToUnlock.Style = TextStyles.Heading(31, Color.White, Color.Hex(isReached ? "#9A4A06" : "#111C4A"));
        minStarsToUnlock.Text = $"{prize.minStarsToUnlock}";
        // StarRoadSlice passes isNext only for a prize that is not reached, so this label and the
        // collect button, which lie almost at the same place, don't show together.
        nextPrizeLabel.IsActive = isNext;
        checkMark.IsActive = isCollected;
        // The check mark takes the amount's place once the prize is collected.
        amount.Node.IsActive = !isCollected;
        light.IsActive = sparks.IsActive = isReady;
        CollectButton.prizeId = prize.id;
        CollectButton.SetIsCollectable(isReady);
    }

    private void ShowPicture(StarRoadPrize prize, float scale, Color tint)
    {
        (card.IsActive, shown.IsActive) = (prize.IsCue, !prize.IsCue);
        prizeName.Text = prize.IsCue ? "" : StarRoadSystem.GetPrizeName(prize);
        // Cleared before the branch, since the way for cues returns early and would keep the
        // former prize's amount.
        amount.Text = "";
        if (prize.IsCue)
        {
            var cue = card.GetComponent<SmallCueCard>()!;
            cue.SetCue(prize.qelProductId, animate: false);
            cue.SetTint(tint);
            return;
        }

        var visual = RewardService.Instance.GetRewardVisualDataForProductID(prize.qelProductId, prize.quantity, prize.qelBundleKey);
        picture.Sprite = visual.sprite;
        picture.Color = tint;
        shown.Rect.SizeDelta = new(156 * scale);
        // The centre lies half the picture's size above Foot + 2: at 64 for scale 1, at 91.3 for
        // 1.35. A larger picture so grows upward and not down into the podium.
        shown.Rect.AnchoredPosition = new(0, Foot + 2 + 78 * scale);

        // Coins have their number in the name.
        amount.Text = visual.iconText.Length > 0 ? visual.iconText : visual.amount > 1 && prize.displayNameParam.Length == 0 ? $"+{visual.amount}" : "";
    }
}
