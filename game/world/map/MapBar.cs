namespace Rackmoor;

/// <summary>Who plays, and what he has: coins, hearts and stars.</summary>
public static class MapBar
{
    public static IEnumerable<SceneNode> Compose()
    {
        var coins = CurrencyNode.Create(Place.At(0, 1, 172, 46, 144, -38));
        coins.FindChild("Icon")!.Add(new UIMark(UITag.WalletCoinIcon));
        var hearts = Counter.Create(Icons.Heart, LivesService.Instance.GetLivesDisplayValueForBI(), place: Place.At(0, 1, 172, 46, 354, -38));
        hearts.Add(new UIMark(UITag.LivesGui));
        hearts.FindChild("Icon")!.Add(new UIMark(UITag.WalletHeartIcon));
        return
        [
            PlayerPicture.Create(Place.At(0, 1, 88, 88, 22, -18)),
            new("Bar", Place.Fill())
            {
                new UIMark(UITag.ShopButtonsContainer),
                coins,
                hearts,
                Counter.Create(Icons.Star, Counter.Write(PlayerDataService.Instance.PlayerData.Profile.TotalStars), place: Place.At(0, 1, 96, 46, 564, -38)),
            },
        ];
    }
}
