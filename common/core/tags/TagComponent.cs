/*
 * Supplies a fixed set of tags for controls and the component that puts one on a scene object.
 * Registering and finding come from BaseTagComponent, as in TagComponent.FindAll(Tag.AdButton).
 */
using Korvelin.TestAutomation.Release.Tags;

namespace Korvelin.Rackmoor.Tests;

/// <summary>Controls of the game that others may look for. The numbers are fixed: they are stored.</summary>
public enum Tag
{
    /// <summary>
    /// Zero is also the default value of the enum, so a Tag that was never set reads as this one.
    /// </summary>
    FTUEWelcomePlayButton = 0,
    SagaMapLevelLauncher = 3,
    LevelInfoPlayButton = 4,
    InGameMenuLeaveButton = 6,
    InGameLeaveConfirmationLeaveButton = 7,
    InGameMenuRestartButton = 8,
    MainMenuShareLinksButton = 16,
    ShareLinksFacebookMessengerButton = 17,
    ShareLinksWhatsappMessengerButton = 18,
    ReplayLevel = 23,
    GameOverExitButton = 25,
    AdButton = 26,
    ExitApplicationConfirmationLeaveButton = 27,
    PowerBarOrientationHorizontalSettingsToggle = 33,
    PowerBarOrientationVerticalSettingsToggle = 34,
    DebugMenu = 35,
    LivesRefillButton = 43,
    CloseButtonSettings = 44,
    PlayerPin = 49,
    CueRoomItemsContainer = 53,
    MainMenuPromoComponent = 54,
    KeepPlayingButton = 60,
    InGameLeaveConfirmationRestartButton = 61,
    InGameCloseButton = 62,
    CityPolaroid = 63,
    AskFriendButton = 65,
    PurchaseBuyButton = 66,
    ShopBanner = 67,
    CityDealBadge = 68,
    /// <summary>
    /// The highest number in use. A new tag can go anywhere in the list, as long as its number is
    /// written out and not taken.
    /// </summary>
    ProfileEditNameButton = 69,
}

public class TagComponent : BaseTagComponent<Tag>;
