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
        if (ShouldShowPlayerPinOnLevel(levelNumber) && !playerPin.IsHoveringNextTourLauncher)
        {
            ShowInfoPopup(data.LevelSettings);
        }
        else
        {
            JumpTo(data);
        }
    }

    private void JumpTo(LevelLauncherData data)
    {
        inputBlocker.IsActive = true;
        playerPin.PrepareForJumpSequence(scrollRect.Left, scrollRect.Left + scrollRect.ViewWidth);
        playerPin.LeaveCurrentLevelLauncher();
        animationsManager.CacheData(null, data.LevelLauncher, null);
        if (animationsManager.Data.IsLevelUnlock)
        {
            animationsManager.PlayLevelUnlockSequenceFromTourUnlock();
        }
        else
        {
            var hasBox = MidCityRewardManager.HasAvailableRewardOnLevel(data.LevelSettings.LevelNumber + 1);
            StartRoutine(ReleaseMap(hasBox ? null : data.LevelSettings));
            animationsManager.PlaySequence(AnimationSequence.PlayerPinJump);
        }

        SaveAsCurrentLevel(data);
    }

    /// <param name="level">Whose card opens. Where a box waits, that opens in its place.</param>
    private IEnumerator ReleaseMap(LevelSettings? level)
    {
        yield return new WaitForSeconds(infoPopupShowDelay);
        if (level is not null)
        {
            ShowInfoPopup(level);
        }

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

    /// <summary>Shows what the last match has brought, once; or what a level that waits has still to be shown of it.</summary>
    private void HandleMapEntering()
    {
        if (FindLevelToLeave() is not { } left)
        {
            inputBlocker.IsActive = false;
            StartRoutine(Rest(MapVariables.Instance.onEnterMapAnimationsEnd.Trigger));
            return;
        }

        var (from, to) = (GetLevelLauncherData(left), GetLevelLauncherData(left + 1));
        if (from?.LevelLauncher is { } start)
        {
            playerPin.PositionAt(start);
        }

        animationsManager.AnimateEntrance(from?.LevelLauncher, to?.LevelLauncher, () => ShowNextLevelPopup(to));
        (Result.AdvanceToNextLevel, Result.LevelUnlocked, Result.StarsToAnimate) = (false, false, 0);
        if (to is not null)
        {
            SaveAsCurrentLevel(to);
        }
    }

    /// <summary>The level from which the pin goes on. A sequence that was broken off begins there again.</summary>
    private static int? FindLevelToLeave()
    {
        var (current, waiting) = (Player.Profile.CurrentLevelNumberIndex, Player.MetaGame.UnlockingLevel);
        if (Result.AdvanceToNextLevel || Result.StarsToAnimate > 0)
        {
            return current;
        }

        if (SagaMapService.Instance.IsFirstVisitOnSagaMap && current == World.currentTourLayout.Value!.LastLevelNumber && current < Player.Profile.MaximumUnlockedLevelIndex && !waiting.IsUnlocking)
        {
            // The world has grown since he finished it: the aeroplane takes him on.
            return current;
        }

        var before = waiting.UnlockingLevelNumber - 1;
        return waiting.IsUnlocking && (current == before || current == before + 1) ? before : null;
    }

    private void ShowNextLevelPopup(LevelLauncherData? next)
    {
        // When the offers have gone, nobody knows any more what the sequence was about.
        var isCityUnlock = animationsManager.Data.IsCityUnlock;
        StartRoutine(Rest(() =>
        {
            MapVariables.Instance.onEnterMapAnimationsEnd.Trigger();
            if (next is not null && !isCityUnlock && !StateIdentifier.InfoPopupState.IsOpen())
            {
                ShowInfoPopup(next.LevelSettings, isAsked: false);
            }
        }));
    }

    /// <summary>Today's gift and a tournament's end come first, then offers, then lessons and the next level's card.</summary>
    private IEnumerator Rest(Action goOn)
    {
        MapVariables.Instance.onRest.Trigger();
        while (StartUp.Instance.dailyBonus.IsUnderWay)
        {
            yield return null;
        }

        offers.OnAllCurrentPromosShown += GoOn;
        MapVariables.Instance.canShowPromoPopup.Value = true;

        void GoOn()
        {
            offers.OnAllCurrentPromosShown -= GoOn;
            goOn();
        }
    }

    /// <summary>The player stands there from now on.</summary>
    private void SaveAsCurrentLevel(LevelLauncherData data)
    {
        World.RememberTour();
        playerPin.IsHoveringNextTourLauncher = false;
        nextTourLauncher?.TourLauncherAnimator.Wait(isPinWaiting: false);
        Player.Sagamap.SetPositionInMap(data.Position.X);
        Player.Sagamap.SetCurrentTourIdentifier(World.visibleTourLayout.Value!.name);
        World.currentTourLayout.Value = World.visibleTourLayout.Value;
        Player.Profile.SetCurrentLevelNumber(data.LevelSettings.LevelNumber);
    }
}
