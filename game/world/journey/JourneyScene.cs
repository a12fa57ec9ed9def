using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The place between matches: the cities with their levels. Leaving, winning and losing lead here.</summary>
public static class JourneyScene
{
    public const string Name = "SagaMap";

    public static SceneTemplate CreateTemplate() => new(Name, Compose);

    public static IEnumerable<SceneNode> Compose()
    {
        var view = new SceneNode("City", Place.Fill());
        var journey = new Journey
        {
            view = view,
            previousCity = IconButton.Create(Glyphs.Back, ButtonColor.Blue, place: Place.At(0, 0.5f, 92, 92, 30)),
            nextCity = IconButton.Create(Glyphs.Forward, ButtonColor.Blue, place: Place.At(1, 0.5f, 92, 92, -30)),
        };
        var play = GameButton.Create(LocalizationKeys.INFO_PLAY, ButtonColor.Green, journey.OpenNextLevel, Place.At(1, 0, 248, 96, -54, 40));
        var coins = CurrencyNode.Create(Place.At(0, 1, 176, 44, 158, -32));
        return
        [
            new("Journey", Place.Fill())
            {
                new Canvas(),
                new KVCanvasScaler(),
                journey,
                new ExitApplicationConfirmationPopupController(StateIdentifier.SagaMapState),
                Sea.Create(),
                new SceneNode("Safe area", Place.Fill())
                {
                    new SafeArea(),
                    view,
                    journey.previousCity,
                    journey.nextCity,
                    PlayerPicture.Create(Place.At(0, 1, 96, 96, 22, -14)),
                    coins,
                    Counter.Create(Icons.Star, Counter.Write(PlayerDataService.Instance.PlayerData.Profile.TotalStars), place: Place.At(0, 1, 150, 44, 384, -32)),
                    IconButton.Create(Glyphs.Gear, ButtonColor.Blue, StateIdentifier.SettingsState.Enter, Place.At(1, 1, 78, 78, -24, -20)),
                    play,
                },
            },
        ];
    }
}
