using System.Collections;

namespace Rackmoor;

/// <summary>Learns which levels are hard.</summary>
public sealed class LevelDifficultySettingsOperation : LoadOperation
{
    protected override IEnumerator LoadInternalEnumerator() => LevelService.Instance.GetSettingsConfigurationEnumerator();
}
