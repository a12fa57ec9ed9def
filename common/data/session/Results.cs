namespace Korvelin.Holdry;

public enum NewSessionResult
{
    Busy = 0,
    Failed = 1,
    InvalidToken = 2,
    Forbidden = 3,

    /// <summary>No account has this login.</summary>
    UnlinkedAccount = 4,

    InvalidResponse = 5,
    Success = 6,
}

public enum AccountLinkingResult
{
    Busy = 0,
    MustCreateSessionFirst = 1,
    Failed = 2,
    InvalidToken = 3,

    /// <summary>The login belongs to another account.</summary>
    Conflict = 4,

    /// <summary>The account has another login of this kind.</summary>
    Forbidden = 5,

    Success = 6,
}

public enum SyncResult
{
    Busy = 0,

    /// <summary>Nothing was changed, since nobody decided or the player was in the middle of something.</summary>
    Canceled = 1,

    Faulted = 2,
    AlreadyInSync = 3,

    /// <summary>The server has this device's game now.</summary>
    BackupSuccess = 4,

    /// <summary>This device has the server's game now.</summary>
    RestoreSuccess = 5,
}

/// <summary>Which of two games the player goes on with.</summary>
public enum ResolveConflictResult
{
    /// <summary>Neither is touched.</summary>
    Cancel = 0,

    KeepLocal = 1,
    KeepRemote = 2,
}
