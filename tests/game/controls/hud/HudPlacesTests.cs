/*
 * Checks that the coins, the stars and a booster button take the place that belongs to the chosen
 * controls, both when the display enters and when the option changes while it is open.
 */
using Rackmoor;

namespace Tests.Game.Controls;

public sealed class HudPlacesTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheDisplayMakesRoomForTheControlsThatThePlayerChooses()
    {
        game.OpenWhole();
        var options = Korvelin.Rackmoor.PlayerDataService.Instance.PlayerData.Options;
        options.SetControlsTypeSetByUser(true);
        options.SetNewControlsSetByUser(true);
        var screen = new SceneNode("Screen", Place.Fill());
        var (coins, stars, booster) = (Add(Place.Centre(10, 10)), Add(Place.Centre(10, 10)), Add(Place.Centre(10, 10, 7, 7)));
        // The two anchor points differ in anchor, position and, through the next line, scale, so a
        // value that is not taken over shows up.
        var (classic, other) = (Add(Place.At(0, 1, 10, 10, 5, -5)), Add(Place.At(1, 0, 10, 10, -8, 8)));
        other.LocalScale = new(0.5f);
        screen.Add(new InGameHUDByControlsTypeSelector
        {
            coinWallet = coins,
            coinWalletClassicAnchorPoint = classic,
            coinWalletNewAnchorPoint = other,
            starMeter = stars,
            starMeterAnchorClassicControlsPoint = classic,
            starMeterAnchorNewControlsAnchorPoint = other,
            consumableButtons = [booster],
            consumablesButtonsClassicControlsParent = classic,
            consumablesButtonsNewControlsParent = other,
        });
        screen.Enter();
        AssertLiesLike(other);

        // No step follows: the selector must react to the change of the option itself.
        options.SetNewControlsSetByUser(false);
        AssertLiesLike(classic);

        RectTransform Add(RectTransform place)
        {
            screen.Add(new SceneNode("Part", place));
            return place;
        }

        void AssertLiesLike(RectTransform place)
        {
            Assert.All(new[] { coins, stars }, part => Assert.Equal((place.AnchorMin, place.AnchoredPosition, place.LocalScale), (part.AnchorMin, part.AnchoredPosition, part.LocalScale)));
            // The booster is handled differently from the coins and stars: it becomes a child of
            // the anchor point and takes its scale, but keeps its own position of (7, 7).
            Assert.Equal((place, new(7, 7), place.LocalScale), (booster.Parent, booster.AnchoredPosition, booster.LocalScale));
        }
    }
}
