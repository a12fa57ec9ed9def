using System.Diagnostics.CodeAnalysis;

namespace Korvelin.Holdry;

/// <summary>The player's account: see <see cref="IHoldryService"/>, of which this calls the current one.</summary>
public static class HoldryService
{
    /// <summary>Setting null brings the default back.</summary>
    [AllowNull]
    public static IHoldryService Implementation
    {
        get => ServiceProvider<IHoldryService, DefaultHoldryService>.Implementation;
        set => ServiceProvider<IHoldryService, DefaultHoldryService>.Implementation = value;
    }

    public static void SetURL(string holdryURL) => Implementation.SetURL(holdryURL);

    public static void SetMessagesHandler(IHoldryMessagesHandler? handler) => Implementation.SetMessagesHandler(handler);

    public static void RegisterHoldryable(IHoldryable record, string[]? relevantEntries) => Implementation.RegisterHoldryable(record, relevantEntries);

    public static Task<HoldryResponse<NewSessionResult>> CreateSessionAsync(LoginType loginType, string? loginToken, IDictionary<string, string>? options) =>
        Implementation.CreateSessionAsync(loginType, loginToken, options);

    public static Task<HoldryResponse<AccountLinkingResult>> LinkLoginAsync(LoginType loginType, string loginToken, LoginLinkConflictResolutionCallback resolutionCallback, IDictionary<string, string>? loginOptions) =>
        Implementation.LinkLoginAsync(loginType, loginToken, resolutionCallback, loginOptions);

    public static Task<HoldryResponse<SyncResult>> SyncAsync(ConflictResolutionCallback resolutionCallback, Func<DataInfo, DataInfo, bool> mayReplace) =>
        Implementation.SyncAsync(resolutionCallback, mayReplace);

    public static void DoUnasked(Action step) => Implementation.DoUnasked(step);

    public static Task<HoldryResponse<FriendsInfo>> GetFriendsAsync() => Implementation.GetFriendsAsync();

    public static Task<HoldryResponse<int>> GetTimeAsync() => Implementation.GetTimestampAsync();
}
