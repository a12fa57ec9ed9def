using System.Collections;
using System.Text.Json.Serialization;
using Korvelin.FetchableAssets;

namespace Rackmoor;

/// <summary>A city: levels that are played one after another.</summary>
public sealed class CityLayout : DataAsset
{
    /// <summary>The key of the city's name.</summary>
    public required string NameToLocalize { get; init; }

    /// <summary>The file of its postcard.</summary>
    public string? PolaroidPictureAssetReference { get; init; }

    /// <summary>The look of its shop: see <see cref="Rackmoor.ShopItems"/>.</summary>
    public string? ShopItems { get; init; }

    /// <summary>Null until it is loaded.</summary>
    [JsonIgnore]
    public Sprite? PolaroidPicture { get; set; }

    /// <summary>What the city's tables are made of, and what is printed on them.</summary>
    public TableStyle TableStyle { get; init; } = new();

    /// <summary>In the file: the levels' names.</summary>
    [JsonConverter(typeof(LevelsByName))]
    public required LevelSettings[] Levels { get; init; }

    public int FirstLevelNumber => Levels[0].LevelNumber;

    public int LastLevelNumber => Levels[^1].LevelNumber;

    public bool HasLevel(LevelSettings settings) => Levels.Contains(settings);

    public IEnumerator PreloadCityPolaroidEnumerator()
    {
        if (PolaroidPictureAssetReference is null || PolaroidPicture is not null)
        {
            yield return null;
            yield break;
        }

        var loading = KVFetchables.LoadAssetAsync<Sprite>(PolaroidPictureAssetReference);
        yield return loading;
        PolaroidPicture = loading.Result;
    }
}
