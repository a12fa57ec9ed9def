using System.Collections;

namespace Rackmoor;

/// <summary>The map is the one place where another game can take the place of this one, and where the player is asked.</summary>
public partial class GameSession
{
    /// <summary>In seconds. A slow server doesn't keep the player from his map.</summary>
    private const double LongestHiding = 1;

    /// <summary>In seconds. A slow server doesn't keep him from his gifts either.</summary>
    private const double LongestSettling = 3;

    private Routine? waitForMap;
    private bool hasSettled;

    /// <summary>The server has a newer copy, and the map was too busy to begin anew with it.</summary>
    private bool isCopyWaiting;

    /// <summary>The player can be asked something, or brought to the game's beginning.</summary>
    private static bool IsMapAtRest => SceneLoader.Instance.CanReloadInCurrentState()
        && SagaMapService.Instance.SagaMapInstance is { IsMapLoaded: true, IsBusy: false }
        && !ApplicationEvents.IsQuitting;

    /// <summary>The map is still hidden: another game can take its place before the player has seen this one.</summary>
    private static bool IsMapComing => SagaMapService.Instance.SagaMapInstance is { HasAppeared: false } && StateIdentifier.SagaMapState.IsFocused() && BlackOverlayService.Instance.IsBlack;

    private static BoolVariable Hidden => MapVariables.Instance.staysHidden;

    private void OnMapComes() => isReloading = Hidden.Value = false;

    private void SyncOnMap()
    {
        if (waitForMap is not { IsRunning: true })
        {
            waitForMap = ResumableSurrogate.StartResumable(Wait());
        }

        IEnumerator Wait()
        {
            yield return new WaitUntil(() => IsMapAtRest || IsMapComing);
            Hidden.Value = IsMapComing;
            Sync(SyncReason.EnterMainMenu, true);
            if (Hidden.Value)
            {
                ResumableSurrogate.StartResumable(ShowMap());
            }

            if (!hasSettled && !SessionVariables.Instance.isTrial.Value)
            {
                hasSettled = true;
                ResumableSurrogate.StartResumable(SettleProgress());
            }
        }
    }

    /// <summary>When the sync ends, or takes too long, a question which game counts has its answer, and no newer copy waits for the map.</summary>
    private IEnumerator SettleProgress()
    {
        for (var end = Application.Time.RealNow + LongestSettling; HasConflict.Value || isCopyWaiting || (syncInProgress && Application.Time.RealNow < end);)
        {
            yield return null;
        }

        if (isReloading)
        {
            // The game begins anew with another copy. Its map settles it.
            hasSettled = false;
            yield break;
        }

        SessionVariables.Instance.onProgressSettled.Trigger();
    }

    /// <summary>When the sync has brought no other one.</summary>
    private IEnumerator ShowMap()
    {
        for (var end = Application.Time.RealNow + LongestHiding; Hidden.Value && syncInProgress && Application.Time.RealNow < end;)
        {
            yield return null;
        }

        // When the game begins anew, this map is never seen.
        Hidden.Value &= isReloading;
    }
}
