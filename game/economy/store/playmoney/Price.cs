using System.Globalization;

namespace Rackmoor;

/// <summary>How prices are written: 1.99$, or 4$.</summary>
public static class Price
{
    public static string Write(double amount) => (MathF.Round((float)amount * 100) / 100).ToString(CultureInfo.InvariantCulture) + "$";
}
