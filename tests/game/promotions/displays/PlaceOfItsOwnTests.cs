/*
 * Tests two kinds of display that the tests put on the screen themselves. The single display shows
 * one offer, then pauses for its cooldown, which a restart doesn't shorten or renew. The table
 * lets the player turn through its offers and marks the current one with a larger dot. Offers come
 * from ShownOffers.Add, and each Expect lets a moment pass before it looks at what can be seen.
 */
using Korvelin.PromoSystem;
using static Korvelin.Rackmoor.Promos.RKMLayoutDelegateDisplayTypes;

namespace Tests.Game.Promotions;

/// <summary>Displays for which the game has no place yet: one offer by itself, and a table to turn through.</summary>
public sealed class PlaceOfItsOwnTests : IDisposable
{
    /// <summary>
    /// Ranks an offer behind those of default priority. The comma at the end is needed, as Add puts
    /// this text in front of further JSON properties.
    /// </summary>
    private const string Later = "\"badgePriority\": -1,";

    private readonly ShownOffers offers = new();

    private HeadlessGame Game => offers.Game;

    public void Dispose() => offers.Dispose();

    [Fact]
    public void ASingleDisplayPausesAfterEachOfferAlsoThroughARestart()
    {
        ShownOffers.Add("first", StartPagePopup);
        ShownOffers.Add("second", StartPagePopup, more: Later);
        var display = ShowSingle();
        Expect("first");
        display.CloseDisplay();
        Game.Pass(200);
        Assert.Empty(ShownOffers.Seen);

        // Restart sets the clock back to where it was, so only the time passed by the test counts
        // towards the pause.
        offers.Restart();
        ShownOffers.Add("second", StartPagePopup);
        ShowSingle();
        Game.Pass(200);
        Assert.Empty(ShownOffers.Seen);
        // 200 seconds before the restart, 200 after it and these 250 make 650, more than the
        // cooldown of 600.
        Game.Pass(250);
        Expect("second");

        // What he asks for doesn't wait, and neither does what answers him.
        var asked = ShownOffers.Add("asked", StartPagePopup, more: Later);
        Assert.True(PromoManager.ShowOfferForDisplayType(nameof(StartPagePopup), asked));
        Expect("asked");
        PromoSystem.Instance.ComponentPerDisplayType[StartPagePopup].CloseDisplay();
        ShownOffers.Add("answer", StartPagePopup, more: "\"offerType\": \"Triggered\",");
        Expect("answer");
    }

    [Fact]
    public void ATableTurnsBothWaysAndCountsItsOffersWithDots()
    {
        // Priorities 9, 8 and 7 fix the order a, b, c.
        var deals = "abc".Select((name, i) => ShownOffers.Add($"{name}", DealBadge, more: $"\"badgePriority\": {9 - i},")).ToArray();
        var (dots, arrow) = (new SceneNode("Dots", Place.Fill()), new SceneNode("Arrow", Place.Fill()));
        var table = new CyclicTable { displayTypes = [DealBadge], promotionComponentName = "table" };
        Game.Show(new SceneNode("Table", Place.Centre(400, 300))
        {
            new DefaultCyclicTableManager { dotsParentTransform = dots, arrows = [arrow], dotBlueprint = Dot(20), selectedDotBlueprint = Dot(30) },
            table,
            dots,
            arrow,
        });
        // The dots are 30, 20 and 20 wide with gaps of 25, together 120. Centred on zero they
        // begin at -60, which puts their middles at -45, 5 and 50.
        Expect("a", -45, 5, 50);
        // Going back from the first offer wraps round to the last.
        table.ShowPreviousOffer();
        Expect("c", -50, -5, 45);
        table.ShowNextOffer();
        Expect("a", -45, 5, 50);

        deals[1].Kill();
        // Two dots take 30 + 25 + 20 = 75, so they begin at -37.5.
        Expect("a", -22.5f, 27.5f);
        deals[2].Kill();
        Expect("a", 0);
        // With one offer left there is nothing to turn to.
        Assert.False(arrow.IsActive);

        table.CloseDisplay();
        Assert.True(table.ShowOffer(deals[0]));
        Expect("a", 0);

        void Expect(string name, params float[] places)
        {
            Game.Pass(0.7);
            Assert.Equal([name], ShownOffers.Seen);
            Assert.Equal(places, dots.Children.Select(dot => dot.Rect.AnchoredPosition.X));
        }
    }

    private static Blueprint Dot(float size) => new("Dot", () => new("Dot", Place.Centre(size, size)));

    private SingleDisplayComponent ShowSingle()
    {
        var display = new SingleDisplayComponent { displayTypes = [StartPagePopup], promotionComponentName = "single", autoCooldownSeconds = 600 };
        Game.Show(new SceneNode("Place", Place.Fill()) { display });
        return display;
    }

    private void Expect(string name)
    {
        Game.Pass(0.7);
        Assert.Equal([name], ShownOffers.Seen);
    }
}
