using System.Collections;
using Korvelin.Rackmoor.TimeManagement;

namespace Rackmoor;

/// <summary>Reads the server's time, before anything is counted that comes with time.</summary>
public sealed class LoadServerDateTimeOperation : LoadOperation
{
    protected override IEnumerator LoadInternalEnumerator() => TimeService.Instance.UpdateTimeFromServerEnumerator();
}
