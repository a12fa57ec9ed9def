using System.Globalization;

namespace Rackmoor;

/// <summary>Shows the postcard of the city to which a level belongs, by the level's number.</summary>
public sealed class CityPolaroidAssetComponent : AssetComponent
{
    protected override Task<Sprite?> LoadAsset(string name)
    {
        var world = WorldLayoutService.Instance.WorldLayoutData;
        var city = int.TryParse(name, CultureInfo.InvariantCulture, out var number) && world?.GetLevel(number) is { } level ? world.FindCity(level) : null;
        return Task.FromResult(city?.PolaroidPicture);
    }
}
