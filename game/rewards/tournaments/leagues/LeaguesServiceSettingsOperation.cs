/*
 * Makes the loading of the league limits a load operation by handing on the service's own
 * enumerator.
 */
using System.Collections;

namespace Rackmoor;

/// <summary>Learns who changes his league.</summary>
public sealed class LeaguesServiceSettingsOperation : LoadOperation
{
    protected override IEnumerator LoadInternalEnumerator() => LeaguesService.Instance.WaitForConfigurationServiceEnumerator();
}
