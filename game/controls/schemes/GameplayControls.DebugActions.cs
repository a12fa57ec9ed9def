/*
 * Offers debug actions that switch the controls' group, show the table's bounds and tune the
 * tap-to-aim animation. The group goes through SetControlsABTestGroup, like a dealt one, while the
 * other actions reach the current cue or table and do nothing when there is none.
 */
namespace Rackmoor;

/// <summary>Lets developers change the controls, and how they feel.</summary>
public sealed partial class GameplayControls
{
    private const float AnimationTimeStep = 0.01f;

    /// <summary>
    /// Looked up anew at each use, so an action never holds on to the cue of an earlier match.
    /// </summary>
    private static Cue? Cue => GameplayService.Instance.CurrentCue;

    private static Table? Table => GameplayService.Instance.CurrentMatch?.CurrentTable;

    [DebuggableAction("ABTest - Set to Classic")]
    private void SetToClassic() => SetGroup(ClassicABTestControlsGroup);

    [DebuggableAction("ABTest - Set to New")]
    private void SetToNew() => SetGroup(NewABTestControlsGroup);

    [DebuggableAction("TapArea - Show")]
    private void ShowTapArea() => Table?.ShowTableBounds();

    [DebuggableAction("TapArea - Hide")]
    private void HideTapArea() => Table?.HideTableBounds();

    [DebuggableAction("TapToAim - Slower animation")]
    private void SlowDownTapToAim() => LogTime(Cue?.IncrementAnimationTime(AnimationTimeStep));

    [DebuggableAction("TapToAim - Faster animation")]
    private void SpeedUpTapToAim() => LogTime(Cue?.IncrementAnimationTime(-AnimationTimeStep));

    [DebuggableAction("TapToAim - Default time")]
    private void ResetTapToAim() => LogTime(Cue?.ResetAnimationTime());

    private static void LogTime(float? time)
    {
        // Null means there was no cue, hence no new time.
        if (time is not null)
        {
            DebugMenu.Instance?.Log($"New time: {time}");
        }
    }

    private void SetGroup(string group)
    {
        // Also stores the name in the options, so KeepsGroup then ignores later deals. A player's
        // own choice of controls still outranks it in NewControlsEnabled.
        SetControlsABTestGroup(group);
        DebugMenu.Instance?.Log($"GameplayControlsABTest Group: {entityObserver.CurrentABTestGroup}");
    }
}
