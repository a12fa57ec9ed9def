namespace Rackmoor;

/// <summary>What reports call a product: its family, and what it is in it. The catalogue writes both with a point in between.</summary>
public static class AnalyticsTagParser
{
    private const string Undefined = "Undefined";

    /// <returns>False when the catalogue has a mistake: then neither is defined.</returns>
    public static bool Parse(string productId, string compositeTag, out string family, out string subFamily)
    {
        if (compositeTag.Split('.') is [var first, var second])
        {
            (family, subFamily) = (first, second);
            return true;
        }

        (family, subFamily) = (Undefined, Undefined);
        Application.Log.Error($"Product ({productId}) {(compositeTag.Length == 0 ? "is missing an" : "has invalid")} analyticsTag: {compositeTag}");
        return false;
    }
}
