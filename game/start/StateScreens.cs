/*
 * Hands the states the functions that build their screens, so that whoever enters a state needn't
 * know the class of its popup. TieToStates only stores these functions in members of
 * StateIdentifier and composes nothing itself. A composer without arguments is handed over by
 * name; one that needs a button or a tracker is wrapped in a lambda, which fetches it when the
 * popup is composed. Three states, the star road, the shop and its connection sign, get a
 * FetchableAsset instead of a PopupBlueprint. No assignment reads what another has stored, so
 * their order is free.
 */
using Korvelin.Rackmoor.PurchaseComplete;
using Korvelin.Rackmoor.Shop;
using static Rackmoor.StateIdentifier;

namespace Rackmoor;

/// <summary>What the player sees of each state. It opens when the state is entered, by a button, a command or anyone else.</summary>
public static class StateScreens
{
    /// <summary>
    /// The bare names on the left are members of StateIdentifier, brought in by `using static`. A
    /// state entered before this has run finds no composer from here, and a new popup state needs
    /// its own line.
    /// </summary>
    public static void TieToStates()
    {
        CreditsState.PopupBlueprint = new(CreditsPopup.Compose);
        ExitApplicationConfirmationState.PopupBlueprint = new(ExitApplicationConfirmationPopup.Compose);
        LanguagePopupState.PopupBlueprint = new(LanguagePopup.Compose);
        // Both buttons are made inside the lambda, so each composing gets new ones. Made outside
        // it, the same two nodes would be handed to every popup composed from this blueprint.
        LivesWalletPopupState.PopupBlueprint = new(() => LivesWalletPopup.Compose(
            FreeLifeAdButton.Create(), ShareWithFriendsPopup.CreateShareButton(LivesWalletPopupState, Place.At(0.5f, 0, 300, 66, 0, 26))));
        // The ad button is made anew here as well, so this popup and the lives wallet don't share
        // a node.
        OutOfLivesPopupState.PopupBlueprint = new(() => OutOfLivesPopup.Compose(FreeLifeAdButton.Create()));
        PickNameInputPopupState.PopupBlueprint = new(PickNameInputPopup.Compose);
        PlayerProfileState.PopupBlueprint = new(PlayerProfilePopup.Compose);
        // The state and the popup class have the same name, so both are written with their
        // qualifiers.
        StateIdentifier.PlayerComparisonPopup.PopupBlueprint = new(Korvelin.Rackmoor.UI.PlayerComparison.PlayerComparisonPopup.Compose);
        FacebookUpgradeState.PopupBlueprint = new(FacebookUpgradePopup.Compose);
        // Here the namespace and the class in it are both called RatePopup, hence the full name.
        RatePopupState.PopupBlueprint = new(Korvelin.Rackmoor.RatePopup.RatePopup.Compose);
        ShareWithFriendsPopupState.PopupBlueprint = new(ShareWithFriendsPopup.Compose);
        // Cover is passed on without being called. It enters its picture into the scene by itself,
        // so calling it here would cover the screen while the states are still being tied.
        SyncPopupState.PopupBlueprint = new(() => SyncPopup.Compose(LoadingPicture.Cover));
        SyncConfirmationPopupState.PopupBlueprint = new(SyncConfirmationPopup.Compose);
        AccountAlreadyAssociatedState.PopupBlueprint = new(AccountAlreadyAssociatedPopup.Compose);
        NotEnoughCoinsPopupState.PopupBlueprint = new(NotEnoughCoinsPopup.Compose);
        PurchaseFailedPopupState.PopupBlueprint = new(PurchaseFailedPopup.Compose);
        MoreSettingsState.PopupBlueprint = new(MoreSettingsPopup.Compose);
        SettingsState.PopupBlueprint = new(SettingsPopup.Compose);
        VersionUpdatePopupState.PopupBlueprint = new(VersionUpdatePopup.Compose);

        CompanyPageState.PopupBlueprint = new(CompanyPagePopup.Compose);
        PrivacyPolicyUpdate.PopupBlueprint = new(PrivacyPolicyPopup.Compose);
        PrivacyPolicyTargetedAdsState.PopupBlueprint = new(PrivacyPolicyTargetedAdsPopup.Compose);
        RevokeTargetedAdsState.PopupBlueprint = new(RevokeTargetedAdsPopup.Compose);
        AreYouSureAccountDeletionPopupState.PopupBlueprint = new(AreYouSureAccountDeletionPopup.Compose);
        RequestRegisteredAccountDeletionPopupState.PopupBlueprint = new(RequestRegisteredAccountDeletionPopup.Compose);
        DeletionScheduledAccountDeletionPopupState.PopupBlueprint = new(DeletionScheduledAccountDeletionPopup.Compose);
        AccountDeletionCanceledPopupState.PopupBlueprint = new(AccountDeletionCanceledPopup.Compose);

        InfoPopupState.PopupBlueprint = new(LevelInfoPopup.Compose);
        // This is for a missing level. When the loading itself fails no state is involved:
        // LoadingFailure enters a LoadingQuestion directly.
        DownloadFailedState.PopupBlueprint = new(LevelMissingPopup.Compose);

        // Only this blueprint, StarRoadRewardState's and BoxRewardFadeOverlay's set
        // UseCacheSystem. The others leave it at its default.
        InGameMenuState.PopupBlueprint = new(InGameMenuPopup.Compose) { UseCacheSystem = true };
        LeaveConfirmationState.PopupBlueprint = new(LeaveConfirmationPopup.Compose);
        OutOfTurnsAdState.PopupBlueprint = new(OutOfTurnsAdPopup.Compose);
        InterstitialAdBreakPopupState.PopupBlueprint = new(InterstitialADBreakPopup.Compose);
        OutOfTurnsState.PopupBlueprint = new(OutOfTurnsPopup.Compose);
        LosePopupState.PopupBlueprint = new(LosePopup.Compose);
        WinState.PopupBlueprint = new(WinPanel.Compose);

        CueRoomState.PopupBlueprint = new(CueRoomPopup.Compose);
        KeepRentingCuePopupState.PopupBlueprint = new(PromptCueRentalPopup.Compose);
        ProgressiveVideoRewardsPopupState.PopupBlueprint = new(ProgressiveVideoRewardsPopup.Compose);
        NoAdsAvailablePopupState.PopupBlueprint = new(AdUnavailablePopup.Compose);
        VideoComingPopupState.PopupBlueprint = new(VideoComingPopup.Compose);

        FtueTutorialState.PopupBlueprint = new(FTUETutorialPopup.Compose);
        FtueHighlightObjectivesState.PopupBlueprint = new(FTUEHighlightObjectivesPopup.Compose);
        // Target, sequence, spawn and pocket share one composer, and the tracker passed in is all
        // that tells them apart here. A wrong tracker would still compile and show the lesson of
        // another variant. The tracker is read when the lesson is composed.
        FtueTargetState.PopupBlueprint = new(() => VariantLesson.Compose(FTUETracker.FtueVariantTrackerTarget));
        FtueSequenceState.PopupBlueprint = new(() => VariantLesson.Compose(FTUETracker.FtueVariantTrackerSequence));
        FtueSpawnState.PopupBlueprint = new(() => VariantLesson.Compose(FTUETracker.FtueVariantTrackerSpawn));
        FtuePocketState.PopupBlueprint = new(() => VariantLesson.Compose(FTUETracker.FtueVariantTrackerPocket));
        // The lessons for aim boost and undo are two methods of one class, while the one for
        // reposition has a class of its own.
        FtueAimBoostState.PopupBlueprint = new(BoosterLessons.ComposeAimBoost);
        FtueForcedUndoState.PopupBlueprint = new(BoosterLessons.ComposeUndo);
        FtueRepositionState.PopupBlueprint = new(FTUERepositionPopup.Compose);
        FtueCrownState.PopupBlueprint = new(FTUECrownPopup.Compose);

        FtueFirstTimeOnSagamapState.PopupBlueprint = new(FTUEFirstTimeInSagamapPopup.Compose);
        // Ready, collect and road are three lessons from one class, each with its own method and
        // its own state.
        FtueStarRoadReadyState.PopupBlueprint = new(StarRoadLessons.ComposeReady);
        FtueStarRoadCollectState.PopupBlueprint = new(StarRoadLessons.ComposeCollect);
        FtueStarRoadState.PopupBlueprint = new(StarRoadLessons.ComposeRoad);
        FtueCueRoomEntryState.PopupBlueprint = new(CueRoomLessons.ComposeEntry);
        FtueCueRoomState.PopupBlueprint = new(CueRoomLessons.ComposeRoom);
        FtuePickYourNameState.PopupBlueprint = new(FTUEPickYourNamePopup.Compose);
        FtueNotificationsState.PopupBlueprint = new(FTUENotificationsPopup.Compose);

        CityUnlockPrizePopupState.PopupBlueprint = new(CityUnlockPrizePopup.Compose);
        WorldTourPopupState.PopupBlueprint = new(WorldTourPopup.Compose);
        // The inner `new` joins a name to the composer, and the outer one makes the asset from
        // that.
        StarRoadState.FetchableAsset = new(new("Star road", StarRoadMenuController.Compose));
        StarRoadRewardState.PopupBlueprint = new(RewardCollectPopup.Compose) { UseCacheSystem = true };

        BoxRewardFadeOverlay.PopupBlueprint = new(BoxRewardFadeOverlayPopup.Compose) { UseCacheSystem = true };
        OpenBoxState.PopupBlueprint = new(OpenBoxAnimation.Compose);
        ConsecutiveRewardState.PopupBlueprint = new(ConsecutiveRewardsAnimation.Compose);
        DailyBonusReminderPopupState.PopupBlueprint = new(DailyBonusReminderPopup.Compose);
        SevenDayLoginRewardsState.PopupBlueprint = new(SevenDayLoginRewardsScreen.Compose);

        LeaguesPopupState.PopupBlueprint = new(LeaguesPopup.Compose);
        TournamentsIntroductionPopupState.PopupBlueprint = new(TournamentsIntroduction.Compose);
        TournamentPopupState.PopupBlueprint = new(TournamentPopup.Compose);
        // Within this namespace the bare name would mean the popup class, which is found before
        // the members brought in by `using static`. So the state needs its qualifier, and
        // `global::` makes plain that the right side is the class.
        StateIdentifier.TournamentRulesPopup.PopupBlueprint = new(global::Rackmoor.TournamentRulesPopup.Compose);

        // The second argument loads the shop's items. As it is a lambda, RKMShopSettings.Instance
        // is looked up only when it runs: the settings must exist by then, but needn't while the
        // states are tied.
        ShopPopupState.FetchableAsset = new(new("Shop", RKMShopManager.Compose), () => RKMShopSettings.Instance!.LoadShopItems());
        // Unlike the shop, the sign is given no loading step, only its name and composer.
        TryShopConnectionState.FetchableAsset = new(new("Connection", ShopConnectionSign.Compose));
        ConnectionFailedPopupState.PopupBlueprint = new(ConnectionFailedPopup.Compose);
        BuyCuePopupState.PopupBlueprint = new(BuyCuePopup.Compose);
        PurchaseCompletePopupState.PopupBlueprint = new(RKMPurchaseCompleteManager.Compose);

        // Undo, reposition and aim boost are bought in popups from one class. Each state picks its
        // own method, so a change to what they share in that class can touch all three.
        UndoPurchasePopupState.PopupBlueprint = new(ConsumablePurchasePopup.ComposeUndo);
        RepositionPurchasePopupState.PopupBlueprint = new(ConsumablePurchasePopup.ComposeReposition);
        AimBoostPurchasePopupState.PopupBlueprint = new(ConsumablePurchasePopup.ComposeAimBoost);
    }
}
