using System.Globalization;

namespace Rackmoor;

/// <summary>Shows the postcard of the city to which a level belongs, by the level's number. A city without one leaves the image as it was.</summary>
public sealed class CityPolaroidAssetComponent : AssetComponent
{
    public override async Task<bool> ReloadComponentAsync()
    {
        await base.ReloadComponentAsync();
        return IsReady = FindCity(assetName) is not null;
    }

    protected override Task<Sprite?> LoadAsset(string name) => Task.FromResult(FindCity(name)?.PolaroidPicture);

    private static CityLayout? FindCity(string name)
    {
        var world = WorldLayoutService.Instance.WorldLayoutData;
        return int.TryParse(name, CultureInfo.InvariantCulture, out var number) && world?.GetLevel(number) is { } level ? world.FindCity(level) : null;
    }
}
