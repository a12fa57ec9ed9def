/*
 * Gives typed access to single lessons out of the collection's Values. Each property passes its
 * own name to Find without writing it, and FTUETrackers names its items with nameof of these same
 * properties, so both sides meet at one string. Renaming a property therefore changes the lesson's
 * key as well.
 */
using System.Runtime.CompilerServices;

namespace Rackmoor;

/// <summary>The lessons by their names, which stand in the saves.</summary>
public abstract partial class FTUETracker
{
    public static FTUETutorialTracker FtueTutorialTracker => Find<FTUETutorialTracker>();

    /// <summary>
    /// Typed as the shared base class, which other lessons derive from too, so here the name alone
    /// tells which lesson is meant.
    /// </summary>
    public static FTUELevelTracker FtueObjectivesHighlightTracker => Find<FTUELevelTracker>();

    public static FTUETargetVariantTracker FtueVariantTrackerTarget => Find<FTUETargetVariantTracker>();

    public static FTUEAimBoostTracker FtueAimBoostTracker => Find<FTUEAimBoostTracker>();

    public static FTUESequenceVariantTracker FtueVariantTrackerSequence => Find<FTUESequenceVariantTracker>();

    public static FTUEForcedUndoTracker FtueForcedUndoTracker => Find<FTUEForcedUndoTracker>();

    public static FTUERepositionTracker FtueRepositionTracker => Find<FTUERepositionTracker>();

    public static FTUESpawnVariantTracker FtueVariantTrackerSpawn => Find<FTUESpawnVariantTracker>();

    public static FTUEPocketVariantTracker FtueVariantTrackerPocket => Find<FTUEPocketVariantTracker>();

    public static FTUECrownTracker FtueCrownTracker => Find<FTUECrownTracker>();

    public static FTUEFirstTimeInSagamapTracker FtueFirstTimeInSagamapTracker => Find<FTUEFirstTimeInSagamapTracker>();

    public static FTUEStarRoadReadyTracker FtueStarRoadReadyTracker => Find<FTUEStarRoadReadyTracker>();

    public static FTUEStarRoadCollectTracker FtueStarRoadCollectTracker => Find<FTUEStarRoadCollectTracker>();

    public static FTUEStarRoadTracker FtueStarRoadTracker => Find<FTUEStarRoadTracker>();

    public static FTUECueRoomEntryTracker FtueCueRoomEntryTracker => Find<FTUECueRoomEntryTracker>();

    public static FTUECueRoomTracker FtueCueRoomTracker => Find<FTUECueRoomTracker>();

    public static FTUEPickYourNameTracker FtuePickYourNameTracker => Find<FTUEPickYourNameTracker>();

    public static FTUENotificationsTracker FtueNotificationsTracker => Find<FTUENotificationsTracker>();

    public static FTUETournamentsTracker FtueTournamentsTracker => Find<FTUETournamentsTracker>();

    /// <summary>
    /// The compiler fills in the calling property's name: FtueCrownTracker asks for
    /// Values["FtueCrownTracker"]. Call it from a property named like the item, without an
    /// argument. The cast throws when the item has another type than the property promises.
    /// </summary>
    private static T Find<T>([CallerMemberName] string name = "") where T : FTUETracker => (T)Values[name];
}
