using Korvelin.Core;
using Rackmoor;

namespace Tests.Common.Shell;

public sealed class ApplicationSettingsTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>The system tells of such errors on a thread of its own, often late: an error there would end the program.</summary>
    [Fact]
    public void AnErrorThatNobodyWaitedForEndsNothingWhenItCanNoLongerBeLogged()
    {
        game.Open();
        var log = new ClosedLog();
        LogProcessor.LogListeners.Add(log);

        ApplicationSettings.LogUnobserved(null, new(new(new InvalidOperationException("forgotten"))));

        Assert.True(log.WasAsked);
    }

    private sealed class ClosedLog : ILogListener
    {
        public bool WasAsked { get; private set; }

        public void Log(LogInfo entry)
        {
            WasAsked = true;
            throw new InvalidOperationException("No game is running.");
        }
    }
}
