/*
 * Checks the path of a log entry through LogProcessor to its listeners, the recent messages and
 * the application's log. The constructor opens the game and collects what reaches that last stage
 * in written, as level and text. The second test sends the engine's Debug calls down to the same
 * log.
 */
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class LogTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> written = [];

    public LogTests()
    {
        game.Open();
        Application.Log.Written += entry => written.Add($"{entry.Level} {entry.Text}");
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void AnEntryIsKeptWithItsCallersToldAndPassedOn()
    {
        var listener = new Listener();
        LogProcessor.LogListeners.Add(listener);
        // Limits the recent messages only: the listener still hears three entries, while the
        // oldest is dropped here.
        LogProcessor.MaxMessagesToKeep = 2;

        // Without arguments the text isn't treated as a format, so its braces survive.
        Korvelin.Core.Log.LogRelease("100 % {sure}");
        LogProcessor.Log("net", null, LogSeverity.Warning, "{0} tries", 3);
        Korvelin.Core.Log.LogRelease("last");

        Assert.Equal(["Message 100 % {sure}", "Warning 3 tries", "Message last"], written);
        Assert.Equal(["3 tries", "last"], LogProcessor.RecentMessages.Select(entry => entry.Message));
        Assert.Equal(3, listener.Heard.Count);
        Assert.Matches(
            @"^LogTests\.AnEntryIsKeptWithItsCallersToldAndPassedOn\(\) \(at .*LogTests\.cs:\d+\)$",
            listener.Heard[0].OriginatingSourceLocation?.FormattedMethodNameWithFileName);
    }

    [Fact]
    public void DiagnosticsReachTheDevelopmentLogButOnlyExceptionsAreErrors()
    {
        Korvelin.Debug.Log("a");
        Korvelin.Debug.LogWarningFormat("{0}", "b");
        Korvelin.Debug.LogError("c");
        Korvelin.Debug.LogException(new InvalidOperationException("d"));

        game.ExpectError("d");
        // LogError arrives as a warning; the exception is left out of the slice and claimed as an
        // error above.
        Assert.Equal(["Message a", "Warning b", "Warning c"], written[..3]);
    }

    private sealed class Listener : ILogListener
    {
        public List<LogInfo> Heard { get; } = [];

        public void Log(LogInfo logInfo)
        {
            Heard.Add(logInfo);
            // Logging from a listener must not call it again. Otherwise this would recurse without
            // end; the test expects three entries heard and no trace of this text.
            Korvelin.Core.Log.LogRelease("from inside a listener");
        }
    }
}
