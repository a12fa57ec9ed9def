using Korvelin.Rackmoor.Promos;

namespace Rackmoor;

/// <summary>Who plays, and what he has: crowns, coins, hearts and stars.</summary>
public static class MapBar
{
    public static IEnumerable<SceneNode> Compose() =>
    [
        PlayerPicture.Create(Place.At(0, 1, 88, 88, 22, -18)),
        PlayerCrowsCountDisplayGUI.Create(Place.At(0, 1, 96, 34, 18, -112)),
        ShopButtonsGUI.Create(Place.At(0, 1, 382, 46, 144, -38)),
        PromoPlaces.ComposeBanner(Place.At(0, 1, 196, 40, 132, -92)),
        LivesAdPrompt.Create(Place.At(0, 1, 100, 40, 390, -92)),
        Counter.Create(Icons.Star, Counter.Write(PlayerDataService.Instance.PlayerData.Profile.TotalStars), place: Place.At(0, 1, 96, 46, 564, -38)),
    ];
}
