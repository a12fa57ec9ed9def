namespace Korvelin.Holdry;

/// <summary>What the server says of a session that it has opened.</summary>
internal sealed record NewSession(string Token, string LoginToken, string? UserID, string? UserDisplayName, string? GDPRToken, string? RefreshToken, DateTime Expiration)
{
    /// <summary>The saves lie under this name.</summary>
    private const int LongestUserID = 64;

    private const int LongestToken = 4096;

    public override string ToString() => $"A session of {UserID}";

    /// <exception cref="FormatException">It says too little.</exception>
    public static NewSession Read(Answer answer)
    {
        if (answer.Body is null)
        {
            throw new FormatException("Invalid response -- Result is not a valid dict<str,str>");
        }

        if (answer.GetText("uid")?.Length > LongestUserID || answer.GetText("display-name")?.Length > LongestUserID
            || new[] { "session-token", "login-token", "gdpr-token", "refresh-token" }.Any(token => answer.GetText(token)?.Length > LongestToken))
        {
            throw new FormatException("Invalid response -- it is too long");
        }

        return new(
            answer.GetText("session-token") ?? throw new FormatException("Invalid response -- Session Token missing"),
            answer.GetText("login-token") ?? throw new FormatException("Invalid response -- Login Token missing"),
            answer.GetText("uid"),
            answer.GetText("display-name"),
            answer.GetText("gdpr-token"),
            answer.GetText("refresh-token"),
            answer.Body.GetValueOrDefault("session-token-expire") switch
            {
                int seconds => UnixTimeHelper.ToDateTime(seconds, DateTimeKind.Utc),
                null => throw new FormatException("Invalid response -- session expiration missing"),
                _ => throw new FormatException("Invalid response -- session expiration is no 32-bit integer"),
            });
    }
}
