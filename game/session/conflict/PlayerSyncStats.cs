/*
 * Builds a card with a heading and a row of icon, name and amount for each statistic, and keeps
 * the amount labels in fields so that they can be written later. Create sets no amounts: ShowData
 * does that, and the colour setters then touch only the style, so neither undoes the other.
 * PlayerDataStatsGUI drives both for a pair of cards.
 */
using Korvelin.Localization;
using static Korvelin.Localization.LocalizationKeys;

namespace Rackmoor;

/// <summary>What one of the player's games holds, as a card.</summary>
public sealed class PlayerSyncStats : SceneComponent
{
    private const float RowHeight = 68;

    private readonly Label levels = CreateValue();
    private readonly Label stars = CreateValue();
    private readonly Label coins = CreateValue();
    private readonly Label cues = CreateValue();
    private readonly Label crowns = CreateValue();

    /// <param name="title">Says where that game lies.</param>
    /// <param name="place">Where the card does.</param>
    public static SceneNode Create(LocalizedKey title, RectTransform place)
    {
        var stats = new PlayerSyncStats();
        // The order here is the order of the rows from the top down. A new row also needs its own
        // label field and a line in ShowData, or its amount is never written.
        ReadOnlySpan<(Picture Icon, Label Value, LocalizedKey Text)> all =
        [
            (Icons.Flag, stats.levels, SYNC_POPUP_STATS_LEVEL),
            (Icons.Star, stats.stars, SYNC_POPUP_STATS_STARS),
            (Icons.Coin, stats.coins, SYNC_POPUP_STATS_COINS),
            (Icons.Cues, stats.cues, SYNC_POPUP_STATS_CUES),
            (Icons.Crown, stats.crowns, SYNC_POPUP_STATS_CROWNS),
        ];
        var heading = new Label { Style = TextStyles.Headline with { Size = 38 }, MinSize = 24 };
        var card = Card.Create(place, new SceneNode("Title", Place.At(0.5f, 1, place.SizeDelta.X - 40, 56, 0, -10)) { heading, new GTX_LocalizedKey(title) });
        var names = new List<Label>();
        for (var i = 0; i < all.Length; i++)
        {
            var (icon, value, text) = all[i];
            var name = new Label { Style = TextStyles.Body with { Size = 28 }, Align = TextAlign.Left, MinSize = 18 };
            names.Add(name);
            // Each row begins where the one above it ends, as height and step are both RowHeight.
            // The offsets run from -76 to -348, so the fifth row ends 416 below the top, within
            // the 434 that SyncPopup gives the card.
            card.Add(new SceneNode("Row", Place.At(0.5f, 1, place.SizeDelta.X - 44, RowHeight, 0, -76 - i * RowHeight))
            {
                new SceneNode("Icon", Place.At(0, 0.5f, 56, 56)) { new Image { Picture = icon } },
                new SceneNode("Text", Place.Fill(66, 0, 158)) { name, new GTX_LocalizedKey(text) },
                new SceneNode("Amount", Place.At(1, 0.5f, 150, 48))
                {
                    new Image { Picture = new CounterPill() },
                    new SceneNode("Value", Place.Fill(14, 0, 14)) { value },
                },
            });
        }

        // Comes after the loop because it takes a copy of the finished list. Its limits repeat the
        // names' own 18 and 28, so change them together.
        card.Add(new FontSizeEqualizer([.. names]) { minSize = 18, maxSize = 28 });
        // Puts the component on the card's node, where SyncPopup finds it again with GetComponent.
        card.Add(stats);
        return card;
    }

    public void ShowData(ProfileSummary summary)
    {
        levels.Text = $"{summary.MaximumUnlockedLevel}";
        stars.Text = $"{summary.TotalStars}";
        coins.Text = summary.GetCoins().ToString("N0", NumberFormats.Spaced);
        cues.Text = $"{summary.TotalUnlockedCues}";
        crowns.Text = $"{summary.TotalEarnedCrows}";
    }

    public void SetLevelsColor(Color color) => SetColor(levels, color);

    public void SetStarsColor(Color color) => SetColor(stars, color);

    public void SetCoinsColor(Color color) => SetColor(coins, color);

    public void SetCuesColor(Color color) => SetColor(cues, color);

    public void SetCrownsColor(Color color) => SetColor(crowns, color);

    private static Label CreateValue() => new() { Style = TextStyles.Counter with { Size = 31 }, MinSize = 18 };

    /// <summary>
    /// Swaps in a copy of the style that differs only in colour: the size of 31 stays, and other
    /// labels made from TextStyles.Counter keep their colour.
    /// </summary>
    private static void SetColor(Label label, Color color) => label.Style = label.Style with { Color = color };
}
