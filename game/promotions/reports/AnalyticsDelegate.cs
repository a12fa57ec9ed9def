namespace Korvelin.PromoSystem;

/// <summary>Takes what there is to report of offers.</summary>
public class AnalyticsDelegate
{
    /// <param name="eventType">What has happened, and in which place.</param>
    /// <param name="eventParameters">To which offer, and how.</param>
    public virtual void PostAnalyticsEvent(string eventType, IReadOnlyDictionary<string, string> eventParameters)
    {
    }
}
