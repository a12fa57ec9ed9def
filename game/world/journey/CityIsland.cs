using System.Numerics;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>A city as an island in the sea, with its levels along a way.</summary>
public static class CityIsland
{
    private static readonly Vector2 Size = new(1280, 560);

    private static readonly Vector2 Way = new(1010, 250);

    /// <param name="open">Gets the level that the player has clicked.</param>
    public static SceneNode Create(CityLayout city, Action<LevelSettings> open)
    {
        var world = WorldLayoutService.Instance.WorldLayoutData!;
        var (tour, records) = (world.FindTour(city)!, PlayerDataService.Instance.PlayerData.MetaGame.ToursData);
        var way = new SceneNode("Way", Place.Centre(Way.X, Way.Y, 0, -8)) { new Image { Picture = new Route(), IsHitTarget = false } };
        for (var i = 0; i < city.Levels.Length; i++)
        {
            var level = city.Levels[i];
            var at = Route.At(i / Math.Max(1f, city.Levels.Length - 1), Way);
            way.Add(LevelStop.Create(level, records.GetStars(tour.name, level.LevelNumber), at, () => open(level)));
        }

        return new("Island", Place.Centre(Size.X, Size.Y, 0, -6))
        {
            new Image { Picture = new IslandPicture(city.Landmark), IsHitTarget = false },
            way,
            new SceneNode("Name", Place.At(0.5f, 1, 330, 74, 0, 34))
            {
                new Image { Picture = new CityPlate() },
                new SceneNode("Text", Place.Fill(20, 4, 20)) { new Label { Style = CityPlate.Lettering, MinSize = 20 }, new GTX_LocalizedKey(new(city.NameToLocalize)) },
            },
        };
    }
}
