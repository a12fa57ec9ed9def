namespace Korvelin.Holdry;

/// <summary>
/// The way to the player's account on the game's server, where a copy of his records is kept. It never fails: what goes wrong
/// is an answer too. Only the main thread uses it.
/// </summary>
public interface IHoldryService
{
    /// <summary>Without an address there is no server, and everything else ends at once.</summary>
    void SetURL(string holdryURL);

    /// <summary>Takes the place of the one before; null for none.</summary>
    void SetMessagesHandler(IHoldryMessagesHandler? handler);

    /// <summary>The record takes the place of an earlier one of the same id.</summary>
    void RegisterHoldryable(IHoldryable record, string[]? relevantEntries);

    /// <summary>Opens the account of this login.</summary>
    /// <param name="loginType">As whom.</param>
    /// <param name="loginToken">Null: with the one that was stored last. A guest who has none gets a new account.</param>
    /// <param name="options">What else the server should know of the player.</param>
    Task<HoldryResponse<NewSessionResult>> CreateSessionAsync(LoginType loginType, string? loginToken, IDictionary<string, string>? options);

    /// <summary>Gives the player's account another login.</summary>
    Task<HoldryResponse<AccountLinkingResult>> LinkLoginAsync(LoginType loginType, string loginToken, LoginLinkConflictResolutionCallback resolutionCallback, IDictionary<string, string>? loginOptions);

    /// <summary>Brings the records here and their copy on the server together.</summary>
    /// <param name="resolutionCallback">Decides when the player has gone on with both.</param>
    /// <param name="mayReplace">
    /// Asked, with both copies, whether the player can do without his records for a moment or be asked something. If not, or if
    /// the records change meanwhile, the server's copy doesn't replace them.
    /// </param>
    Task<HoldryResponse<SyncResult>> SyncAsync(ConflictResolutionCallback resolutionCallback, Func<DataInfo, DataInfo, bool> mayReplace);

    /// <summary>
    /// For what the game does without the player, such as paying a prize that waits on the map. His other computers' games do it
    /// too: alone, it is no reason to keep this copy of his records.
    /// </summary>
    void DoUnasked(Action step) => step();

    Task<HoldryResponse<FriendsInfo>> GetFriendsAsync();

    /// <summary>The server's time in seconds since 1970.</summary>
    Task<HoldryResponse<int>> GetTimestampAsync();
}

/// <summary>What the server knows of the player's friends.</summary>
/// <param name="FriendsDataJson">As it came; null when there is none.</param>
public sealed record FriendsInfo(string? FriendsDataJson);
