namespace Kv.Ads.CoreAds;

/// <summary>Whoever chooses among several networks.</summary>
public enum CoreAdsMediation
{
    /// <summary>There is only one.</summary>
    None,
}

public static class CoreAdsUtils
{
    /// <summary>For reports.</summary>
    public static string GetMediationName(CoreAdsMediation mediation) => mediation == CoreAdsMediation.None ? "" : mediation.ToString().ToLowerInvariant();
}
