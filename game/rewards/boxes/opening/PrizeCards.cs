/*
 * Builds the nodes for a box's prizes, laid out in centred rows of at most five. Compose creates
 * the cards, has LayOut set their position and scale, then hangs each in a wrapper of no size that
 * takes over the position, so the opening can scale the wrapper while the card keeps its own
 * scale. TopOf expects such wrappers, with the card as first child.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>The cards of a box, each at the place where it comes to rest.</summary>
internal static class PrizeCards
{
    /// <summary>So many lie side by side.</summary>
    public const int CardContainerMaximumAmount = 5;

    private const float Gap = 18;
    private const float Middle = 118;

    /// <summary>Several rows have to lie closer.</summary>
    private const float ScaleInRows = 0.78f;

    public static List<SceneNode> Compose(OpenBoxAnimationSettings settings)
    {
        var cards = settings.cards.Select(CreateCard).ToList();
        // The extra card is added last, so it takes the last place and the highest number. An
        // empty box gets none.
        if (settings.cards.Length > 0 && !settings.IsCueBox && RewardedVideoAd.ExtraCardRewardedVideo.IsMeetingRequirementsToShowCard())
        {
            cards.Add(CardPrizeAdsExtraCard.Create(PlaceOf(CardPrizeCoinAndConsumable.Size)));
        }

        var rows = cards.Chunk(CardContainerMaximumAmount).ToArray();
        var scale = rows.Length > 1 ? ScaleInRows : 1;
        for (var i = 0; i < rows.Length; i++)
        {
            // Rows spread evenly about Middle, the first on top: two rows get the factors 0.5 and
            // -0.5, a single one gets 0 and sits at 118.
            LayOut(rows[i], Middle + ((rows.Length - 1) / 2f - i) * scale * (CardPrizeCoinAndConsumable.Size.Y + Gap), scale);
        }

        // The opening moves and grows them by their names.
        return [.. cards.Select((card, i) => new SceneNode($"Card {i}", Place.Centre(0, 0, card.Rect.AnchoredPosition.X, card.Rect.AnchoredPosition.Y)) { AtCentre(card) })];
    }

    /// <summary>The upper edge of all of them.</summary>
    public static float TopOf(IReadOnlyList<SceneNode> cards) =>
        cards.Select(card => card.Rect.AnchoredPosition.Y + card.Children[0].Rect.SizeDelta.Y / 2 * card.Children[0].Rect.LocalScale.Y).DefaultIfEmpty().Max();

    private static SceneNode CreateCard(OpenBoxAnimationSettings.Card data)
    {
        if (data.cueIdentifier is not null)
        {
            var cue = CardPrizeCue.Create(PlaceOf(CardPrizeCue.Size));
            cue.GetComponent<CardPrizeCue>()!.SetCue(data.cueIdentifier, willAnimateCardEffects: true);
            return cue;
        }

        var node = CardPrizeCoinAndConsumable.Create(PlaceOf(CardPrizeCoinAndConsumable.Size));
        var card = node.GetComponent<CardPrizeCoinAndConsumable>()!;
        card.SetPrize(data.RewardVisualData);
        if (data.count > 1)
        {
            card.SetCounter(data.count);
        }

        return node;
    }

    private static void LayOut(SceneNode[] row, float y, float scale)
    {
        // This is the left edge of the unscaled row. Two cards 100 wide start at -109 and get the
        // centres -59 and 59; scaling those afterwards shrinks the gaps along with the cards.
        var x = -(row.Sum(card => card.Rect.SizeDelta.X) + (row.Length - 1) * Gap) / 2;
        foreach (var card in row)
        {
            card.Rect.AnchoredPosition = new Vector2((x + card.Rect.SizeDelta.X / 2) * scale, y);
            card.Rect.LocalScale = new(scale);
            x += card.Rect.SizeDelta.X + Gap;
        }
    }

    private static SceneNode AtCentre(SceneNode card)
    {
        // The wrapper has already taken the position, which would count twice if it stayed here.
        card.Rect.AnchoredPosition = default;
        return card;
    }

    private static RectTransform PlaceOf(Vector2 size) => Place.Centre(size.X, size.Y);
}
