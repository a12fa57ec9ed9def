using System.Collections;

namespace Rackmoor;

/// <summary>Learns how tournaments go.</summary>
public sealed class TournamentsServiceSettingsOperation : LoadOperation
{
    protected override IEnumerator LoadInternalEnumerator() => TournamentsService.Instance.GetSettingsConfigurationEnumerator();
}
