using System.Collections;

namespace Rackmoor;

/// <summary>The ways from the map into a match, and back.</summary>
public sealed partial class SagaMap
{
    private readonly LoadSceneCommand play = new() { scene = GameplayScene.Name, shouldFade = true };

    /// <summary>Goes to the pin, wherever it is, and opens the card of its level. When it waits over the aeroplane, they fly on.</summary>
    public void PlayCurrentLevel()
    {
        if (IsBusy)
        {
            return;
        }

        if (IsPinWaiting)
        {
            ScrollToPin(OnNextTourLauncherClicked);
        }
        else if (SagaMapService.Instance.CanShowLevelInfoPopup())
        {
            ScrollToPin(() => ShowInfoPopup(World.WorldLayoutData!.GetLevel(Player.Profile.CurrentLevelNumberIndex)!));
        }
    }

    private void OnClickLevelLauncher(int levelNumber)
    {
        var data = GetLevelLauncherData(levelNumber);
        if (IsBusy || data is null || !SagaMapService.Instance.CanShowLevelInfoPopup())
        {
            return;
        }

        scrollRect.StopMovement();
        if (ShouldShowPlayerPinOnLevel(levelNumber))
        {
            ShowInfoPopup(data.LevelSettings);
        }
        else
        {
            inputBlocker.IsActive = true;
            StandOn(data);
            StartRoutine(ShowInfoPopup(data.LevelSettings, infoPopupShowDelay));
        }
    }

    private IEnumerator ShowInfoPopup(LevelSettings level, float delay)
    {
        yield return new WaitForSeconds(delay);
        ShowInfoPopup(level);
        inputBlocker.IsActive = false;
    }

    private void ShowInfoPopup(LevelSettings level, bool isAsked = true)
    {
        LevelVariables.Instance.intendedLevel.Value = level;
        SagaMapService.Instance.ShowLevelInfoPopup(ignoreSuppression: isAsked);
        StartRoutine(LevelTable.Prepare(level));
    }

    /// <summary>Whoever sets the current level on the map starts its match.</summary>
    private void LoadLevel()
    {
        MatchVariables.Instance.isReplay.Value = false;
        inputBlocker.IsActive = true;
        play.Execute();
    }

    /// <summary>A win leads on to the next level, once.</summary>
    private void HandleMapEntering()
    {
        var hasAdvanced = Result.AdvanceToNextLevel || Result.StarsToAnimate > 0;
        (Result.AdvanceToNextLevel, Result.LevelUnlocked, Result.StarsToAnimate) = (false, false, 0);
        if (Player.MetaGame.UnlockingLevel.IsUnlocking)
        {
            Player.MetaGame.UnlockingLevel.ClearUnlockingLevel();
        }

        if (!hasAdvanced || !GoToNextLevel())
        {
            inputBlocker.IsActive = false;
        }
    }

    /// <returns>False at the world's end.</returns>
    private bool GoToNextLevel()
    {
        var next = Player.Profile.CurrentLevelNumberIndex + 1;
        if (GetLevelLauncherData(next) is { } data)
        {
            StandOn(data);
            scrollRect.TravelTo(data.Position.X, 0.6f);
            ShowInfoPopup(data.LevelSettings, isAsked: false);
            inputBlocker.IsActive = false;
            return true;
        }

        if (nextTourLauncher is not null)
        {
            playerPin.IsHoveringNextTourLauncher = true;
            ShowPinOverLauncher();
            scrollRect.TravelTo(nextTourLauncher.PlayerPinPlaceholder.X, 0.6f);
            inputBlocker.IsActive = false;
            return true;
        }

        return false;
    }

    /// <summary>Puts the player's pin on this level, for good.</summary>
    private void StandOn(LevelLauncherData data)
    {
        playerPin.IsHoveringNextTourLauncher = false;
        nextTourLauncher?.TourLauncherAnimator.Wait(isPinWaiting: false);
        Player.Sagamap.SetPositionInMap(data.Position.X);
        Player.Sagamap.SetCurrentTourIdentifier(World.visibleTourLayout.Value!.name);
        World.currentTourLayout.Value = World.visibleTourLayout.Value;
        Player.Profile.SetCurrentLevelNumber(data.LevelSettings.LevelNumber);
        if (data.LevelLauncher is { } launcher)
        {
            playerPin.PositionAt(launcher);
            AudioEvents.AvatarMove.Trigger(1);
        }
        else
        {
            // Its button comes into view with the map.
            playerPin.LeaveCurrentLevelLauncher();
            playerPin.PositionAt(data.Position);
        }
    }
}
