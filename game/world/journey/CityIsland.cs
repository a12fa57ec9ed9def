using System.Numerics;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>A city as an island in the sea, with its levels along a way.</summary>
public static class CityIsland
{
    private static readonly Vector2 Size = new(1290, 560);

    private static readonly Vector2 Way = new(1040, 286);

    /// <param name="open">Gets the level that the player has clicked.</param>
    public static SceneNode Create(CityLayout city, Action<LevelSettings> open)
    {
        var picture = new IslandPicture(city.Landmark);
        var island = new SceneNode("Island", Place.Centre(Size.X, Size.Y, 0, -14)) { new Image { Picture = picture, IsHitTarget = false } };
        foreach (var (x, y, size) in new[] { (-374, 200, 70), (-314, 178, 88), (334, 190, 88), (394, 208, 66), (-552, -34, 68), (-322, -142, 90), (-256, -158, 68), (552, -40, 64), (262, -156, 70), (328, -140, 92) })
        {
            island.Add(new SceneNode("Tree", Place.Centre(size, size, x, y)) { new Image { Picture = picture.HasBlossoms && size > 80 ? TreePicture.Blossoming : TreePicture.Green, IsHitTarget = false } });
        }

        island.Add(CreateWay(city, open));
        island.Add(new SceneNode("Name", Place.At(0.5f, 0, 330, 74, 0, -30))
        {
            new Image { Picture = new CityPlate() },
            new SceneNode("Text", Place.Fill(20, 6, 20)) { new Label { Style = CityPlate.Lettering, MinSize = 20 }, new GTX_LocalizedKey(new(city.NameToLocalize)) },
        });
        return island;
    }

    /// <summary>Paints the island before it is shown.</summary>
    /// <param name="pixelsPerUnit">Of the canvas that will show it.</param>
    public static Task PrepareAsync(CityLayout city, float pixelsPerUnit) =>
        Application.Pictures.Prepare(new IslandPicture(city.Landmark), Size, pixelsPerUnit);

    private static SceneNode CreateWay(CityLayout city, Action<LevelSettings> open)
    {
        var tour = WorldLayoutService.Instance.WorldLayoutData!.FindTour(city)!;
        var records = PlayerDataService.Instance.PlayerData.MetaGame.ToursData;
        var way = new SceneNode("Way", Place.Centre(Way.X, Way.Y, 0, -6)) { new Image { Picture = new Route(city.Levels.Length), IsHitTarget = false } };
        foreach (var (level, place) in city.Levels.Zip(Route.Divide(city.Levels.Length, Way)))
        {
            way.Add(LevelStop.Create(level, records.GetStars(tour.name, level.LevelNumber), place, () => open(level)));
        }

        return way;
    }
}
