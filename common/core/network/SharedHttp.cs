namespace Korvelin.Core;

/// <summary>The game's one way to the network. It hands out clients, which all share the same connections.</summary>
public static class SharedHttp
{
    private static readonly PerGame<Network> network = new(Network.OpenInternet);
    private static readonly PerGame<Ending> ending = new(() => new());
    private static readonly PerGame<ServerClient> client = new(() => new(null, TimeSpan.FromSeconds(30), finishesAtEnd: false));

    /// <summary>For single questions, each with its whole address.</summary>
    public static ServerClient Client => client.Value;

    internal static Network Network => network.Value;

    /// <summary>Called when the game starts: what is under way when it ends must not hold it up.</summary>
    public static void Initialize() => ApplicationEvents.Instance!.Quitting += () =>
    {
        ending.Value.Begun.Cancel();
        // On the system's clock: the game's own stands still by now.
        ending.Value.Over.CancelAfter(network.Value.TimeForLastRequests);
    };

    /// <param name="baseAddress">Paths are added to it.</param>
    /// <param name="timeLimit">For each whole answer, on the game's clock. Downloads have none.</param>
    /// <param name="finishesAtEnd">When the game ends, its requests are not broken off at once but after two seconds.</param>
    public static ServerClient CreateClient(string baseAddress, TimeSpan timeLimit, bool finishesAtEnd = false) =>
        new(new Uri(baseAddress.EndsWith('/') ? baseAddress : baseAddress + "/"), timeLimit, finishesAtEnd);

    /// <summary>Lets something else than the network answer all clients, also those that were handed out before.</summary>
    /// <param name="handler">Gets each request on a worker.</param>
    /// <param name="framesWait">
    /// Frames without a window wait for its answers: right for a real server inside a test. One that answers at once or waits
    /// on the game's clock needs it not, and one that never answers would hold them for seconds. The game's end leaves them
    /// more time too: on a busy machine two seconds may not do.
    /// </param>
    public static void ReplaceNetwork(HttpMessageHandler handler, bool framesWait) =>
        network.Value = new(handler, framesWait) { TimeForLastRequests = TimeSpan.FromSeconds(framesWait ? 30 : 2) };

    /// <summary>Tells when requests are to be broken off because the game ends.</summary>
    internal static CancellationToken GetEnd(bool finishesAtEnd) => (finishesAtEnd ? ending.Value.Over : ending.Value.Begun).Token;

    private sealed class Ending
    {
        public CancellationTokenSource Begun { get; } = new();

        public CancellationTokenSource Over { get; } = new();
    }
}
