using System.Globalization;

namespace Korvelin.Core;

public static class IntExtensions
{
    /// <summary>From a thousand on in thousands, with two decimals at most: 1234 is 1.23K.</summary>
    public static string KiloFormat(this int n) =>
        n < 1000 ? n.ToString(CultureInfo.InvariantCulture) : (n / 1000f).ToString("0.##", CultureInfo.InvariantCulture) + "K";
}
