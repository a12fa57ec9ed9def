namespace Rackmoor;

/// <summary>Why the player's progress is sent to the server.</summary>
public enum SyncReason
{
    InitialSync = 0,
    WalletChange = 1,
    ApplicationPause = 2,
    ApplicationResume = 3,
    Login = 4,
    PendingSyncRequest = 5,
    EnterMainMenu = 6,
    PlayerDataSaved = 7,
    FinishedLoadingTimeInformation = 8,
    ChangeCloudVariableCommand = 9,
    NewHoldrySession = 10,
}
