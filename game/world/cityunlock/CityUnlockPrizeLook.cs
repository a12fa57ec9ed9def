using Korvelin.Configuration;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>How the <see cref="CityUnlockPrizePopup"/> is composed: the city's postcard on the left, the prizes beside it.</summary>
internal static class CityUnlockPrizeLook
{
    private const float Right = 252;

    public static SceneNode Compose(CityLayout city)
    {
        var name = new LocalizedKey(city.NameToLocalize).Localize();
        var collect = GameButton.Create(LocalizationKeys.STAR_ROAD_REWARD_ACTION, ButtonColor.Green, null, Place.Centre(310, 100, Right, -198));
        var (coin, heart) = (Place.Centre(84, 84, -117, 36), Place.Centre(84, 84, 117, 36));
        var (group, rays) = (new CanvasGroup(), new SceneNode("Rays", Place.Centre(3200, 3200, 0, 10)) { new TurningRays { Color = Color.Hex("#FFA91F"), Cover = 0.3f } });
        var claim = new PrizeClaimAnimationController
        {
            popupContainerCanvasGroup = group,
            collectCoinAnimation = FlyingRewards.Create(Icons.Coin, new(-160, -60)),
            collectHeartAnimation = FlyingRewards.Create(Icons.Heart, new(160, -60)),
            coinEndPosition = UITag.WorldTourButton,
            fadeOutDelay = 0.3f,
        };
        (claim.collectCoinAnimation.startPosition, claim.collectHeartAnimation.startPosition) = (coin, heart);
        var postcard = CreatePostcard(city, name);
        var sheet = new SceneNode("Sheet", Place.Fill()) { CreatePanel(name, CityUnlockPrizePopup.GetBeatenPlayers(city), coin, heart, collect), postcard };
        var popup = new CityUnlockPrizePopup { claimButton = collect.GetComponent<Button>()!, prizeClaimAnimationController = claim, postcard = postcard.Transform, content = sheet.Transform };
        return new("City finished", Place.Fill())
        {
            new Canvas(),
            new KVCanvasScaler(),
            new CanvasGroup(),
            popup,
            claim,
            new EscapeAction(StateIdentifier.CityUnlockPrizePopupState, popup.OnClaimButtonPressed),
            // The coins fly over the map: all else fades before they arrive.
            new SceneNode("Prize", Place.Fill()) { group, Dimmer.Create(), rays, CreateConfetti(), sheet },
            new SceneNode("Coins", Place.Fill()) { claim.collectCoinAnimation },
            new SceneNode("Hearts", Place.Fill()) { claim.collectHeartAnimation },
        };
    }

    private static SceneNode CreatePanel(string name, int? beatenPlayers, RectTransform coin, RectTransform heart, SceneNode collect)
    {
        var coins = ConfigurationService.Get<WorldTourSettings>().GetValueOrDefault("completeCityReward")?.Coins ?? 0;
        var message = new Label { Text = LocalizationKeys.FTUE_CITY_CONQUER_DESCRIPTION.FormatLocalized(name), Style = TextStyles.Headline with { Size = 41, LineHeight = 1.16f }, Wraps = true, MinSize = 22 };
        var panel = Panel.Create(name, null, Place.Centre(1100, 600, 0, -14),
            new SceneNode("Message", Place.Centre(500, 112, Right, 157)) { message },
            Card.Create(
                Place.Centre(490, 178, Right, 1),
                CreateAmount(Icons.Coin, coin, coins, LocalizationKeys.WORLDTOUR_POPUP_TITLE),
                Card.CreateSeparator(),
                CreateAmount(Icons.Heart, heart, LivesService.Instance.MaxLives, LocalizationKeys.LIFE_REFILL_IN_STOCK)),
            collect);
        if (beatenPlayers is { } count)
        {
            var players = new Label { Text = LocalizationKeys.YOU_BEAT_X_PLAYERS.FormatLocalized(count), Style = TextStyles.Body with { Font = "heading", Size = 30 }, Align = TextAlign.Left, MinSize = 16 };
            panel.Add([
                new SceneNode("Trophy", Place.Centre(50, 50, Right - 178, -116)) { new Image { Picture = Icons.Trophy } },
                new SceneNode("Beaten players", Place.Centre(370, 40, Right + 40, -118)) { players },
            ]);
        }

        return panel;
    }

    private static SceneNode CreateConfetti() => new("Confetti", Place.At(0.5f, 1, 10, 10, 0, 40)) { new ParticleSystem { Effect = Confetti.Rain(1100, 30) }, new ParticleGraphic() };

    /// <param name="icon">What it is.</param>
    /// <param name="place">Of the icon.</param>
    /// <param name="amount">So much of it.</param>
    /// <param name="whereabouts">Where the player finds it.</param>
    private static SceneNode CreateAmount(Picture icon, RectTransform place, int amount, LocalizedKey whereabouts) => new("Prize", Place.Fill())
    {
        new SceneNode("Icon", place) { new Image { Picture = icon } },
        new SceneNode("Amount", Place.Centre(160, 44, place.AnchoredPosition.X, -27)) { new Label { Text = LocalizationKeys.AMOUNT_MORE.FormatLocalized(amount), Style = TextStyles.Amount with { Size = 36 } } },
        new SceneNode("Whereabouts", Place.Centre(206, 30, place.AnchoredPosition.X, -65)) { new Label { Text = whereabouts.Localize(), Style = TextStyles.Body with { Size = 23 }, MinSize = 12 } },
    };

    private static SceneNode CreatePostcard(CityLayout city, string name)
    {
        var picture = city.PolaroidPicture is { } postcard ? new Turnable(postcard.Picture) : null;
        return new("Postcard", new RectTransform { SizeDelta = new(508, 494), AnchoredPosition = new(-322, -26), LocalAngle = -4.5f })
        {
            new Image { Picture = PolaroidPaper.White },
            new SceneNode("Photo", Place.Centre(464, 348, 0, 51)) { new Image { Picture = picture }, new SceneNode("Gloss", Place.Fill()) { new Image { Picture = new PhotoGloss(false) } } },
            new SceneNode("Name", Place.Centre(440, 80, 0, -178)) { new Label { Text = name, Style = TextStyles.Headline with { Size = 62 }, MinSize = 30 } },
        };
    }
}
