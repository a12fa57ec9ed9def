using Korvelin.User;

namespace Korvelin.Holdry;

/// <summary>Asks the accounts server. One thing at a time: who comes meanwhile is told that it is busy.</summary>
public sealed partial class DefaultHoldryService : DataAsset, IHoldryService, IServiceImplementation
{
    private const string NoAddress = "Invalid state: The Holdry base URL was not set.";
    private const string AnotherRuns = "Another operation is already in progress.";

    private readonly SortedDictionary<string, (IHoldryable Record, string[]? RelevantEntries)> registeredHoldryables = new(StringComparer.Ordinal);

    private AccountsServer? server;
    private AccountsServer? impatientServer;
    private IHoldryMessagesHandler? messagesHandler;
    private bool loginInProgress;
    private bool syncInProgress;
    private bool hasTrouble;

    /// <summary>By which the player's account there is told from others.</summary>
    private string serverName = "";

    private bool IsBusy => loginInProgress || syncInProgress;

    /// <summary>What proves who the player is at one server never reaches another.</summary>
    public void SetURL(string holdryURL)
    {
        (server, impatientServer) = (new(holdryURL, finishesAtEnd: true), new(holdryURL, finishesAtEnd: false));
        var name = ServerName.Of(holdryURL);
        if (name == serverName)
        {
            return;
        }

        (serverName, sessionToken) = (name, null);
        var known = StoredAccount.GetUser(name);
        if (UserService.User is HoldryUser user && user.UserId != known.UserId)
        {
            user.GoTo(known);
            (refreshToken, lastTokenProvided) = (null, null);
        }
    }

    public void SetMessagesHandler(IHoldryMessagesHandler? handler) => messagesHandler = handler;

    public void RegisterHoldryable(IHoldryable record, string[]? relevantEntries)
    {
        registeredHoldryables[record.HoldryID] = (record, relevantEntries);
        if (record.IsOutdated)
        {
            ForgetLastCopy();
        }
    }

    public void SetSelfAsImplementation() => HoldryService.Implementation = this;

    public void OnSetAsImplementation(object? previousImplementation)
    {
        (refreshToken, lastTokenProvided) = (StoredAccount.RefreshToken, StoredAccount.LastTokenProvided);
        var user = StoredAccount.User;
        UserID = user.UserId;
        UserService.User = user;
        LoadLastCopy();
    }

    public void OnRemovedAsImplementation()
    {
    }

    /// <summary>The game can do without the server, and so can its log: one line tells that something is wrong.</summary>
    private HoldryResponse<T> Note<T>(HoldryResponse<T> response)
    {
        if (!response.success && !hasTrouble && server is not null && !ApplicationEvents.IsQuitting)
        {
            Application.Log.Message($"The game does without the accounts server: {response.reason}");
        }

        hasTrouble = !response.success;
        return response;
    }
}
