using System.Runtime.CompilerServices;

namespace Rackmoor;

/// <summary>The lessons by their names, which stand in the saves.</summary>
public abstract partial class FTUETracker
{
    public static FTUELevelTracker FtueObjectivesHighlightTracker => Find<FTUELevelTracker>();

    public static FTUETargetVariantTracker FtueVariantTrackerTarget => Find<FTUETargetVariantTracker>();

    public static FTUEAimBoostTracker FtueAimBoostTracker => Find<FTUEAimBoostTracker>();

    public static FTUESequenceVariantTracker FtueVariantTrackerSequence => Find<FTUESequenceVariantTracker>();

    public static FTUEForcedUndoTracker FtueForcedUndoTracker => Find<FTUEForcedUndoTracker>();

    public static FTUERepositionTracker FtueRepositionTracker => Find<FTUERepositionTracker>();

    public static FTUESpawnVariantTracker FtueVariantTrackerSpawn => Find<FTUESpawnVariantTracker>();

    public static FTUEPocketVariantTracker FtueVariantTrackerPocket => Find<FTUEPocketVariantTracker>();

    private static T Find<T>([CallerMemberName] string name = "") where T : FTUETracker => (T)Values[name];
}
