namespace Korvelin.PromoSystem;

/// <summary>Reports what players see of offers. Nobody collects reports yet.</summary>
public static class PromoAnalytics
{
    /// <summary>Why something is shown.</summary>
    public enum DisplayGenerationType
    {
        Auto,
        Manual,
        Cycle,
    }

    /// <param name="offerConfig">What the player sees for the first time.</param>
    /// <param name="displayName">The name of the place where he sees it.</param>
    /// <param name="generationType">Why.</param>
    public static void SendImpressionEvent(OfferConfig offerConfig, string displayName, DisplayGenerationType generationType)
    {
    }
}
