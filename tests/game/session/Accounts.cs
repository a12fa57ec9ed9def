using Korvelin.Holdry;

namespace Tests.Game.Session;

/// <summary>In the place of the client: ends each sync as the test wants it.</summary>
public sealed class Accounts : IHoldryService
{
    public int Syncs { get; set; }

    public int Sessions { get; private set; }

    public int Links { get; private set; }

    /// <summary>How the next sessions begin; then they succeed.</summary>
    public Queue<NewSessionResult> SessionResults { get; } = new();

    /// <summary>How the next links end; then they succeed.</summary>
    public Queue<AccountLinkingResult> LinkResults { get; } = new();

    public TaskCompletionSource? Pause { get; set; }

    public Func<ConflictResolutionCallback, Func<DataInfo, DataInfo, bool>, Task<SyncResult>>? Work { get; set; }

    public async Task<HoldryResponse<SyncResult>> SyncAsync(ConflictResolutionCallback resolutionCallback, Func<DataInfo, DataInfo, bool> mayReplace)
    {
        Syncs++;
        await (Pause?.Task ?? Task.CompletedTask);
        var result = Work is null ? SyncResult.AlreadyInSync : await Work(resolutionCallback, mayReplace);
        return new(result, result > SyncResult.Faulted);
    }

    public void SetURL(string holdryURL)
    {
    }

    public void SetMessagesHandler(IHoldryMessagesHandler? handler)
    {
    }

    public void RegisterHoldryable(IHoldryable record, string[]? relevantEntries)
    {
    }

    public Task<HoldryResponse<NewSessionResult>> CreateSessionAsync(LoginType loginType, string? loginToken, IDictionary<string, string>? options)
    {
        Sessions++;
        var result = SessionResults.TryDequeue(out var wanted) ? wanted : NewSessionResult.Success;
        return Task.FromResult(new HoldryResponse<NewSessionResult>(result, result == NewSessionResult.Success));
    }

    public Task<HoldryResponse<AccountLinkingResult>> LinkLoginAsync(LoginType loginType, string loginToken, LoginLinkConflictResolutionCallback resolutionCallback, IDictionary<string, string>? loginOptions)
    {
        Links++;
        var result = LinkResults.TryDequeue(out var wanted) ? wanted : AccountLinkingResult.Success;
        return Task.FromResult(new HoldryResponse<AccountLinkingResult>(result, result == AccountLinkingResult.Success));
    }

    public Task<HoldryResponse<FriendsInfo>> GetFriendsAsync() => Task.FromResult(new HoldryResponse<FriendsInfo>(new(null), false));

    public Task<HoldryResponse<int>> GetTimestampAsync() => Task.FromResult(new HoldryResponse<int>(2_000_000_000, true));
}
