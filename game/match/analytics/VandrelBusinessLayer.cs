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
    /// <summary>The player has got or lost something in another way than by buying and using it.</summary>
    /// <param name="change">Of what, and how much.</param>
    /// <param name="context">In which way.</param>
    /// <param name="refId">Changes with the same one belong together.</param>
    public static void OnProductChanged(IProductAmountChange change, string context, string? refId = null)
    {
    }

    /// <summary>The player has chosen between two games.</summary>
    /// <param name="remoteUserId">By which reports knew him in the online one.</param>
    /// <param name="refId">Of what follows from it.</param>
    public static void ReportSessionChangeDueToConflictResolution(string remoteUserId, string refId)
    {
    }
}
