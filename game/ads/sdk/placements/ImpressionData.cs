namespace Kv.Ads;

/// <summary>What somebody has paid for a video that was seen.</summary>
public sealed record ImpressionData(double? RevenueAmount, string RevenueCurrency, string AdUnit)
{
    public string MediationName { get; } = Configurator.MediatorName;
}
