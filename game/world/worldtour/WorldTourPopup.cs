using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Shows the player's way through the cities, and pays what they bring.</summary>
public sealed class WorldTourPopup : Popup
{
    public static SceneNode Compose()
    {
        var popup = new WorldTourPopup();
        var coins = CurrencyNode.Create(Place.At(0, 1, 176, 44, 50, -32));
        var flight = WorldTourFlight.Create(coins);
        var sheet = new SceneNode("Content", Place.Fill()) { new SceneNode("Cities", Place.Fill()) { new CityPolaroidGridAdapter(flight.GetComponent<WorldTourFlight>()!) } };
        popup.content = sheet.Transform;
        return new("World tour", Place.Fill())
        {
            new Canvas(),
            new KVCanvasScaler(),
            new CanvasGroup(),
            popup,
            new SceneNode("World", Place.Fill()) { new Image { Picture = new WorldFloor() } },
            sheet,
            new SceneNode("Safe area", Place.Fill())
            {
                new SafeArea(),
                coins,
                Ribbon.Create(LocalizationKeys.WORLDTOUR_POPUP_TITLE.Localize(), Place.At(0.5f, 1, 440, 84, 0, -22)),
                new SceneNode("Message", Place.At(0.5f, 1, 900, 44, 0, -128)) { new Label { Text = LocalizationKeys.WORLDTOUR_POPUP_SUBTITLE.Localize(), Style = TextStyles.Counter with { Size = 30 }, MinSize = 18 } },
                ComposeHint(),
                IconButton.Create(Glyphs.Close, ButtonColor.Red, popup.ClosePopup, Place.At(1, 1, 74, 74, -26, -22)),
            },
            flight,
        };
    }

    /// <summary>For who has not finished a city yet.</summary>
    private static SceneNode ComposeHint()
    {
        var text = new Label { Text = LocalizationKeys.WORLDTOUR_POPUP_POLAROID_BUBBLE.Localize(), Style = TextStyles.Speech with { Size = 28 }, MinSize = 16 };
        var hint = Card.Create(CardFace.Gold, Place.At(0.5f, 0, 540, 62, 0, 26), new SceneNode("Text", Place.Fill(20, 0, 20)) { text });
        hint.Add(new YellowBubble { yoyoDisplacement = 8 });
        hint.IsActive = !CityPolaroidData.CreateAll(WorldLayoutService.Instance.WorldLayoutData!).Any(city => city.Conquered);
        return hint;
    }
}
