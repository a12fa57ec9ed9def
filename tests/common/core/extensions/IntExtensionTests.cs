/*
 * Pins KiloFormat: below 1000 the digits stay, negatives too; from there on thousands get up to
 * two decimals, so 1049 gives 1.05K.
 */
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class IntExtensionTests
{
    [Theory]
    [InlineData(-2000, "-2000")]
    [InlineData(999, "999")]
    [InlineData(1000, "1K")]
    [InlineData(1049, "1.05K")]
    [InlineData(1005, "1.01K")]
    [InlineData(1500, "1.5K")]
    [InlineData(999999, "1000K")]
    public void LargeNumbersAreShownInThousands(int number, string text) => Assert.Equal(text, number.KiloFormat());
}
