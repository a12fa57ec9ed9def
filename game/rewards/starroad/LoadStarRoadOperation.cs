using System.Collections;

namespace Rackmoor;

/// <summary>Lays out the star road, once tables and catalogue are there.</summary>
public sealed class LoadStarRoadOperation : LoadOperation
{
    protected override IEnumerator LoadInternalEnumerator() => StarRoadSystem.Instance!.Load();
}
