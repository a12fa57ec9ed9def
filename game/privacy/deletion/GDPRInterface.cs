/*
 * Asks for, orders or cancels the deletion of an account by sending GET, POST or DELETE to one and
 * the same address. Each public method goes through Send, which runs the request on a worker and
 * brings back the status together with the deadline that ReadDeadline finds in the body. The
 * method then maps that pair to its own enum. A request that fails comes back as a pair of nulls,
 * not as an exception, so callers have only the results to check.
 */
using System.Net;

namespace Korvelin.Services;

public enum FetchForgetStatusResult
{
    UnknownError = 0,
    ForgetScheduled = 1,
    ForgetNotScheduled = 2,
    InvalidToken = 3,
    ConnectionError = 4,
}

public enum ForgetUserResult
{
    ForgetUserResultSuccess = 0,
    ForgetUserResultPermissionDeniedError = 1,
    ForgetUserResultUnknownError = 4,
}

public enum CancelForgetUserResult
{
    CancelForgetUserResultSuccess = 0,
    CancelForgetUserResultPermissionDeniedError = 1,

    /// <summary>Nothing was to be deleted.</summary>
    CancelForgetUserResultUserNotFoundError = 2,

    CancelForgetUserResultDeletionAlreadyStartedError = 4,
    CancelForgetUserResultUnknownError = 6,
}

/// <summary>Asks the accounts server to delete a player's account, or to keep it after all.</summary>
/// <param name="endPointUrl">Where the server is.</param>
/// <param name="userToken">With it the player proves that the account is his.</param>
public sealed class GDPRInterface(string endPointUrl, string userToken)
{
    private static readonly TimeSpan TimeLimit = TimeSpan.FromSeconds(15);

    private readonly ServerClient client = SharedHttp.CreateClient(endPointUrl, TimeLimit);

    /// <returns>Whether it is to be deleted, and when, also if that is over.</returns>
    public async Task<(FetchForgetStatusResult Result, DateTime Deadline)> FetchForgetStatus() => await Send(HttpMethod.Get) switch
    {
        (HttpStatusCode.OK, { } deadline) => (FetchForgetStatusResult.ForgetScheduled, deadline),
        (HttpStatusCode.NotFound, _) => (FetchForgetStatusResult.ForgetNotScheduled, default),
        (HttpStatusCode.Unauthorized, _) => (FetchForgetStatusResult.InvalidToken, default),
        _ => (FetchForgetStatusResult.ConnectionError, default),
    };

    /// <summary>
    /// Success takes a usable deadline as well as status 200. An OK whose body names none ends as
    /// the unknown error, just as a failed request does.
    /// </summary>
    public async Task<ForgetUserResult> ForgetUser() => await Send(HttpMethod.Post) switch
    {
        (HttpStatusCode.OK, not null) => ForgetUserResult.ForgetUserResultSuccess,
        (HttpStatusCode.Unauthorized, _) => ForgetUserResult.ForgetUserResultPermissionDeniedError,
        _ => ForgetUserResult.ForgetUserResultUnknownError,
    };

    /// <summary>
    /// Only the status is looked at, so an OK without a deadline still counts as success here,
    /// unlike in the other two requests.
    /// </summary>
    public async Task<CancelForgetUserResult> CancelForgetUser() => (await Send(HttpMethod.Delete)).Status switch
    {
        HttpStatusCode.OK => CancelForgetUserResult.CancelForgetUserResultSuccess,
        HttpStatusCode.NotFound => CancelForgetUserResult.CancelForgetUserResultUserNotFoundError,
        HttpStatusCode.Unauthorized => CancelForgetUserResult.CancelForgetUserResultPermissionDeniedError,
        HttpStatusCode.Gone => CancelForgetUserResult.CancelForgetUserResultDeletionAlreadyStartedError,
        _ => CancelForgetUserResult.CancelForgetUserResultUnknownError,
    };

    private Task<(HttpStatusCode? Status, DateTime? Deadline)> Send(HttpMethod method) => Application.Workers.Run(async () =>
    {
        try
        {
            // The body is read inside the try as well: if that fails, the status is lost too. The
            // cast makes the status nullable, so that this tuple and the one of nulls below have
            // the same type.
            using var response = await client.SendAsync(method, "v1.0/forget", userToken);
            return ((HttpStatusCode?)response.StatusCode, ReadDeadline(await response.Content.ReadAsStringAsync()));
        }
        catch (Exception e)
        {
            // Whatever it is, also the game's end.
            Application.Log.Message($"The accounts server says nothing of the account's deletion: {e.Message}");
            // A null status matches none of the callers' cases, so it falls to their last one:
            // ConnectionError when fetching, the unknown error when ordering or cancelling.
            return (null, null);
        }
    });

    /// <returns>Null when the answer names none that there can be.</returns>
    private static DateTime? ReadDeadline(string answer)
    {
        try
        {
            // The number must be a positive int, in seconds since 1970: 86400 gives 2 January
            // 1970, 00:00 UTC, while 0, a text, a missing key or an answer that is no object gives
            // null.
            return (Json.Deserialize(answer) as Dictionary<string, object?>)?.GetValueOrDefault("deadline") is int seconds and > 0 ? UnixTimeHelper.ToDateTime(seconds, DateTimeKind.Utc) : null;
        }
        catch (Exception e) when (e is FormatException or OverflowException)
        {
            return null;
        }
    }
}
