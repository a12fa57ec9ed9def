using System.Collections;

namespace Rackmoor;

/// <summary>Brings the postcard of every city.</summary>
public sealed class LoadCityPolaroidsOperation : LoadOperation
{
    protected override IEnumerator LoadInternalEnumerator()
    {
        foreach (var city in WorldLayoutService.Instance.WorldLayoutData?.Tours.SelectMany(tour => tour.Cities) ?? [])
        {
            yield return city.PreloadCityPolaroidEnumerator();
        }
    }
}
