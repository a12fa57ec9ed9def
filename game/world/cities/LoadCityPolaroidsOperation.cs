using System.Collections;

namespace Rackmoor;

/// <summary>Brings the postcard of every city.</summary>
public sealed class LoadCityPolaroidsOperation : LoadOperation
{
    protected override IEnumerator LoadInternalEnumerator()
    {
        var cities = WorldLayoutService.Instance.WorldLayoutData?.Tours.SelectMany(tour => tour.Cities) ?? [];
        foreach (var loading in cities.Select(city => ResumableSurrogate.StartResumable(city.PreloadCityPolaroidEnumerator())).ToArray())
        {
            yield return loading;
        }
    }
}
