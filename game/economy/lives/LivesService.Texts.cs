using System.Globalization;
using Korvelin.Localization;
using Rackmoor;

namespace Korvelin.Economy.Lives;

/// <summary>How lives and the times around them are written.</summary>
public sealed partial class LivesService
{
    private const string LIVES_AMOUNT_FOR_INFINITE_LIVES = "infinite";

    public string DisplayTimeToNextLife => IsFull ? LocalizationKeys.CONSUMABLES_FULL.Localize() : GetWaitText(TimeToNextLife);

    /// <summary>For reports.</summary>
    public string GetLivesDisplayValueForBI()
    {
        UpdateLivesData();
        return HasInfiniteLivesModifier ? LIVES_AMOUNT_FOR_INFINITE_LIVES : LivesAmount.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>How much time the store sells at once.</summary>
    public static string DisplayInfinityLivesIapHours => GetInfiniteLivesDurationText(LivesVariables.Instance.infiniteLives6Hours.AmountPerUse);

    /// <summary>What a refill brings.</summary>
    public static string GetLivesRefillAmountText(int totalLives) => $"+{totalLives}";

    /// <summary>From an hour on in hours: 1.5h.</summary>
    public static string GetInfiniteLivesDurationText(long minutes) => minutes >= 60 ? $"{minutes / 60.0}h" : $"{minutes}m";

    /// <summary>Null when there is no such bundle.</summary>
    public static string? GetInfiniteLivesDurationText(string bundleId) =>
        EconomyWrapper.GetBundle(bundleId) is null ? null : GetInfiniteLivesDurationText(GetInfiniteLivesMinutes(bundleId));

    /// <summary>What a bundle gives of them; 0 also when there is no such bundle.</summary>
    public static long GetInfiniteLivesMinutes(string bundleId) => GetInfiniteLivesMinutes(EconomyWrapper.GetBundle(bundleId));

    private static long GetInfiniteLivesMinutes(IBundle? bundle) =>
        EconomyWrapper.GetProduct(ProductIds.InfiniteLives) is { } product ? bundle?.GetAmount(product) ?? 0 : 0;

    /// <summary>Empty when they can run out.</summary>
    public string DisplayInfiniteLivesRemainingTime()
    {
        if (Data.ActiveModifiers.Find(modifier => modifier is InfiniteLivesModifier) is not { RemainingDuration: var left })
        {
            return "";
        }

        return left.TotalMinutes < 1 ? $"{left.Seconds:D2}s" : GetWaitText(left);
    }

    public override string ToString()
    {
        var lines = new List<string>
        {
            $"Lives: {LivesAmount}",
            $"Next Refill: {DisplayTimeToNextLife}",
            $"Last Refill: {(Data.LastLifeChangeDateTime ?? Now).ToString("T", CultureInfo.InvariantCulture)}",
        };
        return string.Join('\n', [.. lines, .. Data.ActiveModifiers.Select(modifier => $"{modifier.Modifier} -> {modifier.RemainingDuration}")]);
    }

    /// <summary>Hours only when there are some.</summary>
    private static string GetWaitText(TimeSpan left) => $"{((int)left.TotalHours is > 0 and var hours ? $"{hours:D2}:" : "")}{left.Minutes:D2}:{left.Seconds:D2}";
}
