/*
 * Shows the latest reports as a list with the time of each. Reports pass through the main-thread
 * dispatcher before they touch the queue or the text, and the queue starts empty at each switching
 * on.
 */
namespace Rackmoor;

/// <summary>The last reports.</summary>
public sealed class LogVandrelEventsCommand : ToggleDebugDisplayLog
{
    /// <summary>The rest of a long one stands in the console.</summary>
    private const int LongestLine = 160;

    public int maxOfVandrelMessages = 10;

    private readonly Queue<string> messages = [];

    protected override void OnToggleOn()
    {
        messages.Clear();
        Vandrel.Instance.OnLogInfoReceived += OnReport;
        Refresh();
    }

    protected override void OnToggleOff() => Vandrel.Instance.OnLogInfoReceived -= OnReport;

    private void OnReport(string report) => RunaThreadDispatcher.Invoke(
        () =>
        {
            // A report that runs after switching off would fill the text again that the base class
            // has emptied.
            if (!Active)
            {
                return;
            }

            // A report of 200 characters keeps its first 160 and gets an ellipsis; one of exactly
            // 160 stays whole.
            messages.Enqueue($"{Application.Time.Now:F1}: {(report.Length > LongestLine ? $"{report.AsSpan(0, LongestLine)}…" : report)}");
            if (messages.Count > maxOfVandrelMessages)
            {
                messages.Dequeue();
            }

            Refresh();
        },
        runImmediately: true);

    private void Refresh() => logString.Value = string.Join('\n', messages.Prepend("Latest Vandrel Posted Logs:"));
}
