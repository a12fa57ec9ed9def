namespace Rackmoor;

/// <summary>What the player sees of the map right now.</summary>
public sealed partial class SagaMap
{
    public IEnumerable<LevelLauncherData> ShownLevels => levelLaunchers.Where(level => level.LevelLauncher is not null);

    public bool IsPlayerPinVisible => SideOfPin == 0;

    /// <summary>It lies beyond it, or in a tour before this one.</summary>
    public bool IsPlayerPinOnLeftEdge => SideOfPin < 0;

    /// <param name="targetLevelNumber">Counts from 0.</param>
    /// <param name="margin">At each edge so much of the view's width doesn't count.</param>
    /// <returns>False also for a level of another tour.</returns>
    public bool IsLevelLauncherVisibleOnSagaMap(int targetLevelNumber, float margin = 0) =>
        GetLevelLauncherData(targetLevelNumber) is { } level && scrollRect.Shows(level.Position.X, margin * scrollRect.ViewWidth);

    /// <summary>It lies right of what is in view, in this tour.</summary>
    /// <param name="targetLevelNumber">As the player reads it.</param>
    public bool IsLevelLauncherAhead(int targetLevelNumber) =>
        GetLevelLauncherData(targetLevelNumber - 1) is { } level && level.Position.X > scrollRect.Left + scrollRect.ViewWidth;
}
