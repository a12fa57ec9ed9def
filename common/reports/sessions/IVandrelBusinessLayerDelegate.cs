namespace Korvelin.Analytics;

/// <summary>Knows what the game has to tell when a session, a match or a stretch of one begins or ends. Always on the main thread.</summary>
public interface IVandrelBusinessLayerDelegate
{
    void ReportInitEvent();

    /// <summary>Right after the other one.</summary>
    void ReportClientInitEvent();

    /// <summary>A match has ended, or the window was minimised during one: then there will be another report on the same match.</summary>
    void ReportMatchEvent(Guid matchId, long durationInSeconds);

    void ReportSessionEvent(long durationInSeconds);
}
