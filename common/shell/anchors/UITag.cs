namespace Rackmoor;

/// <summary>Things on the screen that others look for: where rewards fly to, what lessons point at.</summary>
public enum UITag
{
    StarRoadButton,
    StarRoadButtonStar,
    StarRoadCollectButton,
    WalletCoinIcon,
    WalletHeartIcon,
    WorldTourButton,
    CrownReminderNotification,
    TargetPocketHighlight,
    TableLeftEdge,
    TableRightEdge,
    CueRoomEntry,
    ShopButtonsContainer,
    AimWheelController,
    CuePowerController,
    NewControlCanvas,
    CuePowerLocations,
    AimWheelLocations,
    ShopButtons,
    InGameCue,
    GameStats,
    InMatchObjectiveHud,
    LivesGui,
    TurnsDecreaseHud,
    TournamentsEntryButton,
    UndoButton,
    RepositionButton,
    AimBoostButton,
    TurnsPlate,
}
