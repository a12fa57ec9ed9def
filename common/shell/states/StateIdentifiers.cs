using static Rackmoor.StateIdentifier;

namespace Rackmoor;

/// <summary>All states that the game names. Of several that wait, the one that stands first here enters first.</summary>
public sealed class StateIdentifiers : AssetCollection<StateIdentifier>
{
    protected override IEnumerable<StateIdentifier> CreateItems() =>
    [
        Screen(nameof(LoadingState)),
        Screen(nameof(ContentUpdateInstallationState)),
        Screen(nameof(MainMenuState)),
        Screen(nameof(SagaMapState)),
        Screen(nameof(GameplayState)),

        // What opens by itself on the map: one after the other, in this order, when the map has come to rest.
        After(nameof(TimelineState), nameof(CrownRewardAnimationState)),
        Step(nameof(CrownRewardAnimationState)),
        Prize(nameof(CityUnlockPrizePopupState)),
        Popup(nameof(LeaguesPopupState), requiredOnTop: nameof(SagaMapState)),
        Step(nameof(OpenBoxState), requiredOnTop: nameof(BoxRewardFadeOverlay)),
        Step(nameof(BoxRewardFadeOverlay), requiredOnTop: [nameof(SagaMapState), nameof(StarRoadState)]),
        Step(nameof(ConsecutiveRewardState)),
        Popup(nameof(TournamentPopupState), requiredOnTop: nameof(SagaMapState)),
        Popup(nameof(MainMenuPromoPopupState), requiredOnTop: nameof(SagaMapState)),
        Popup(nameof(RatePopupState), requiredOnTop: nameof(SagaMapState)),
        Popup(nameof(FacebookUpgradeState), requiredOnTop: nameof(SagaMapState)),
        Lesson(nameof(FtueNotificationsState), nameof(SagaMapState)),
        Lesson(nameof(FtueStarRoadReadyState), nameof(SagaMapState)),
        Lesson(nameof(FtueStarRoadState), nameof(SagaMapState)),
        Lesson(nameof(FtuePickYourNameState), nameof(SagaMapState)),
        Lesson(nameof(FtueCueRoomEntryState), nameof(SagaMapState)),
        Lesson(nameof(TournamentsIntroductionPopupState), nameof(SagaMapState)),
        Popup(nameof(InfoPopupState), requiredOnTop: nameof(SagaMapState)),

        Step(nameof(AdPlayingState)),
        Step(nameof(NativeFbLoginState)),
        Step(nameof(TryShopConnectionState)),
        Lesson(nameof(FtueAimBoostState), nameof(GameplayState)),
        Lesson(nameof(FtueCrownState), nameof(GameplayState)),
        Lesson(nameof(FtueForcedUndoState), nameof(GameplayState)),
        Lesson(nameof(FtueHighlightObjectivesState), nameof(GameplayState)),
        Lesson(nameof(FtuePocketState), nameof(GameplayState)),
        Lesson(nameof(FtueRepositionState), nameof(GameplayState)),
        Lesson(nameof(FtueSequenceState), nameof(GameplayState)),
        Lesson(nameof(FtueSpawnState), nameof(GameplayState)),
        Lesson(nameof(FtueStarRoadCollectState), nameof(StarRoadState)),
        Lesson(nameof(FtueTargetState), nameof(GameplayState)),
        Lesson(nameof(FtueTutorialState), nameof(GameplayState), leavesControlsOn: true),
        Lesson(nameof(FtueCueRoomState), nameof(CueRoomState)),
        Lesson(nameof(FtueFirstTimeOnSagamapState), nameof(SagaMapState), evenWhileBusy: true),

        Step(nameof(WinState)),
        Step(nameof(LosePopupState)),
        Step(nameof(OutOfLivesPopupState)),
        Step(nameof(OutOfTurnsState)),
        Step(nameof(OutOfTurnsAdState)),
        Step(nameof(InterstitialAdBreakPopupState)),
        Step(nameof(VersionUpdatePopupState)),
        Step(nameof(SyncPopupState)),
        Step(nameof(SyncConfirmationPopupState)),
        Step(nameof(AdsConsentPopup)),
        Step(nameof(PrivacyPolicyUpdate)),
        Step(nameof(PrivacyPolicyTargetedAdsState)),

        Popup(nameof(AccountAlreadyAssociatedState)),
        Popup(nameof(AimBoostPurchasePopupState)),
        Popup(nameof(CompanyPageState)),
        Popup(nameof(CreditsState)),
        Popup(nameof(DownloadFailedState)),
        Popup(nameof(EditorInterstitialPopupState)),
        Popup(nameof(ExitApplicationConfirmationState)),
        Popup(nameof(InGameMenuState)),
        Popup(nameof(LanguagePopupState)),
        Popup(nameof(LeaveConfirmationState)),
        Popup(nameof(LivesWalletPopupState)),
        Popup(nameof(PlayerComparisonPopup)),
        Popup(nameof(PlayerProfileState)),
        Popup(nameof(PurchaseCompletePopupState)),
        Popup(nameof(PurchaseFailedPopupState)),
        Popup(nameof(RepositionPurchasePopupState)),
        Popup(nameof(RulesState)),
        Popup(nameof(SettingsState)),
        Popup(nameof(ConnectionFailedPopupState)),
        Popup(nameof(ShopPopupState)),
        Popup(nameof(StarRoadRewardState)),
        Popup(nameof(StarRoadState)),
        Popup(nameof(UndoPurchasePopupState)),
        Popup(nameof(WorldTourPopupState)),
        Popup(nameof(CueRoomState)),
        Popup(nameof(TournamentRulesPopup)),
        Popup(nameof(ProgressiveVideoRewardsPopupState)),
        Popup(nameof(NoAdsAvailablePopupState)),
        Popup(nameof(VideoComingPopupState)),
        Popup(nameof(PickNameInputPopupState)),
        Popup(nameof(AreYouSureAccountDeletionPopupState)),
        Popup(nameof(RequestRegisteredAccountDeletionPopupState)),
        Popup(nameof(DeletionScheduledAccountDeletionPopupState)),
        Popup(nameof(AccountDeletionCanceledPopupState)),
        Popup(nameof(SevenDayLoginRewardsState)),
        Popup(nameof(RevokeTargetedAdsState)),

        Popup(nameof(DailyBonusReminderPopupState)),
        Popup(nameof(GameplayPromoPopupState)),
        Popup(nameof(ShareWithFriendsPopupState)),
        Popup(nameof(KeepRentingCuePopupState)),
        Popup(nameof(MoreSettingsState)),
        Popup(nameof(BuyCuePopupState)),
        Popup(nameof(NotEnoughCoinsPopupState)),
    ];

    /// <summary>Takes the place of everything else.</summary>
    private static StateIdentifier Screen(string name) => new() { name = name, Root = true, Fullscreen = true };

    /// <summary>An animation, a lesson or a question that the player must answer: Esc doesn't end it.</summary>
    /// <param name="name">Its own.</param>
    /// <param name="requiredOnTop">It waits until nothing lies over one of these states.</param>
    private static StateIdentifier Step(string name, params string[] requiredOnTop) => new() { name = name, requirements = OnTop(requiredOnTop) };

    /// <param name="name">Its own.</param>
    /// <param name="other">It waits until this one has closed.</param>
    private static StateIdentifier After(string name, string other) => new()
    {
        name = name,
        requirements = OnTop([other])! with { parentStatesCheck = ParentStatesRequirements.NoneOfTheStatesAreOpen },
    };

    /// <summary>Its popup says what Esc does.</summary>
    /// <param name="name">Its own.</param>
    /// <param name="screen">Shows what it speaks of. Nothing may lie over that.</param>
    /// <param name="leavesControlsOn">The player tries them meanwhile.</param>
    /// <param name="evenWhileBusy">It hides what happens there.</param>
    private static StateIdentifier Lesson(string name, string screen, bool leavesControlsOn = false, bool evenWhileBusy = false) => new()
    {
        name = name,
        requirements = OnTop([screen])! with { evenWhileBusy = evenWhileBusy },
        DisablesBackgroundInput = !leavesControlsOn,
    };

    /// <summary>Ends a sequence on the map, which is busy until then. Its own screen says what Esc does.</summary>
    private static StateIdentifier Prize(string name) => new() { name = name, requirements = OnTop([nameof(SagaMapState)])! with { evenWhileBusy = true } };

    /// <param name="name">Its own.</param>
    /// <param name="requiredOnTop">It waits until nothing lies over this state.</param>
    private static StateIdentifier Popup(string name, params string[] requiredOnTop) => new() { name = name, exitOnEscape = true, requirements = OnTop(requiredOnTop) };

    private static StateRequirementData? OnTop(string[] states) => states.Length == 0 ? null : new() { parentStates = [.. states.Select(name => new StateIdentifier { name = name })] };
}
