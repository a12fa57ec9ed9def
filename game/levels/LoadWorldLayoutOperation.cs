using System.Collections;

namespace Rackmoor;

/// <summary>Loads the world of cities and levels.</summary>
public sealed class LoadWorldLayoutOperation : LoadOperation
{
    protected override IEnumerator LoadInternalEnumerator()
    {
        yield return WorldLayoutService.Instance.LoadWorldLayoutAsync().AsResumable();
    }
}
