namespace Rackmoor;

/// <summary>Where reports go. There is nobody yet who could read them: they end here.</summary>
public static class VandrelBusinessLayer
{
    public static void OnMatchStart()
    {
    }

    public static void OnMatchEnd(MatchAnalytics match)
    {
    }

    /// <summary>The match that ends has brought the player stars for the star road.</summary>
    public static void OnStarRoadProgress(int stars)
    {
    }
}
