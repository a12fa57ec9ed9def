using System.Net;

namespace Korvelin.Holdry;

/// <summary>Further logins for the player's account. One that belongs to another account moves here, or the player moves there.</summary>
public sealed partial class DefaultHoldryService
{
    public async Task<HoldryResponse<AccountLinkingResult>> LinkLoginAsync(LoginType loginType, string loginToken, LoginLinkConflictResolutionCallback resolutionCallback, IDictionary<string, string>? loginOptions)
    {
        if (server is null)
        {
            return new(AccountLinkingResult.Failed, false, NoAddress);
        }

        if (IsBusy)
        {
            return new(AccountLinkingResult.Busy, false, AnotherRuns);
        }

        if (sessionToken is null)
        {
            return new(AccountLinkingResult.MustCreateSessionFirst, false, "Cannot request to link login without first creating the base session.");
        }

        if (loginType == LoginType.Guest)
        {
            return new(AccountLinkingResult.Forbidden, false, "Cannot link guest/debug holdry accounts.");
        }

        loginInProgress = true;
        try
        {
            var local = await CreateSnapshotAsync();
            await RenewWhenDueAsync();
            var (response, remote, links) = await RequestLinkLoginAsync(loginType, loginToken, forceLinking: false);
            if (response.result == AccountLinkingResult.Conflict)
            {
                return await ResolveAccountLinkingConflictAsync(loginType, loginToken, loginOptions, AskAsync(answer => resolutionCallback(local, remote, links, answer)));
            }

            if (response.success)
            {
                await UnsafeCreateSessionAsync(loginType, loginToken, loginOptions);
            }

            return response;
        }
        finally
        {
            loginInProgress = false;
        }
    }

    private static Task<ResolveConflictResult> AskAsync(Action<ConflictResolutionResultCallback> ask)
    {
        var answer = new TaskCompletionSource<ResolveConflictResult>();
        ask(result => answer.TrySetResult(result));
        return answer.Task;
    }

    private async Task<(HoldryResponse<AccountLinkingResult> Response, DataInfo Remote, string[] Links)> RequestLinkLoginAsync(LoginType loginType, string loginToken, bool forceLinking)
    {
        var body = new Dictionary<string, object?> { ["provider"] = GetRealm(loginType), ["credentials"] = GetCredentials(loginType, loginToken) };
        var answer = await SendAsync(forceLinking ? HttpMethod.Post : HttpMethod.Put, "link", body);
        if (loginType == LoginType.Apple && (answer.IsSuccess || (answer.Status == HttpStatusCode.Conflict && answer.Text.Length > 0)))
        {
            (lastTokenProvided, refreshToken) = (loginToken, answer.GetText("refresh-token") is { Length: > 0 } token ? token : refreshToken);
        }

        var (remote, links) = (new DataInfo(), Array.Empty<string>());
        return (answer.Status switch
        {
            _ when answer.IsSuccess => new(AccountLinkingResult.Success, true),
            HttpStatusCode.Unauthorized => new(AccountLinkingResult.InvalidToken, false, "Invalid or missing session token."),
            HttpStatusCode.Conflict when answer.Text.Length == 0 =>
                new(AccountLinkingResult.Forbidden, false, $"User already has a login of this type associated -- cannot link with another {loginType} account."),
            HttpStatusCode.Conflict when TryReadOwner(answer, ref remote, ref links) => new(AccountLinkingResult.Conflict, false, "Account to be linked with already associated with another user."),
            HttpStatusCode.Conflict => new(AccountLinkingResult.Failed, false, "There was a conflict linking the login but can't read remote data"),
            _ => new HoldryResponse<AccountLinkingResult>(AccountLinkingResult.Failed, false, answer.Reason),
        }, remote, links);
    }

    /// <summary>The account to which the login belongs. It may have no copy yet.</summary>
    private bool TryReadOwner(Answer answer, ref DataInfo remote, ref string[] links)
    {
        if (answer.Body?.GetValueOrDefault("links") is not List<object?> realms || !realms.TrueForAll(realm => realm is string))
        {
            return false;
        }

        links = [.. realms.Cast<string>()];
        if (answer.Body.GetValueOrDefault("index") is Dictionary<string, object?> index)
        {
            remote = ReadIndexInfo(index) ?? remote;
        }

        return true;
    }

    private async Task<HoldryResponse<AccountLinkingResult>> ResolveAccountLinkingConflictAsync(LoginType loginType, string loginToken, IDictionary<string, string>? loginOptions, Task<ResolveConflictResult> choice)
    {
        switch (await choice)
        {
            case ResolveConflictResult.KeepLocal:
                var (response, _, _) = await RequestLinkLoginAsync(loginType, loginToken, forceLinking: true);
                return (await UnsafeCreateSessionAsync(loginType, loginToken, loginOptions)).success ? response : new(AccountLinkingResult.Failed, false, response.reason);
            case ResolveConflictResult.KeepRemote:
                return (await UnsafeCreateSessionAsync(loginType, loginToken, loginOptions)).success
                    ? new(AccountLinkingResult.Success, true)
                    : new(AccountLinkingResult.Failed, false, "Was not able to login with the existing account!");
            default:
                return new(AccountLinkingResult.Failed, false, "Did not resolve conflict!");
        }
    }
}
