namespace Rackmoor;

/// <summary>Where reports go. There is nobody yet who could read them: they end here.</summary>
public static class VandrelBusinessLayer
{
    public static void OnMatchStart()
    {
    }

    /// <summary>The report takes its values from <see cref="MatchReportVariables"/>.</summary>
    public static void OnMatchEnd()
    {
    }

    /// <summary>The match that ends has brought the player stars for the star road.</summary>
    public static void OnStarRoadProgress(int stars)
    {
    }
}
