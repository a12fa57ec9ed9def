/*
 * Checks that the setters report a real change: null equals null and NaN equals NaN, and the
 * second true proves that "a" was stored.
 */
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class SetPropertyTests
{
    [Fact]
    public void AFieldTellsWhetherItChanged()
    {
        string? text = null;
        Assert.False(SetPropertyUtility.SetClass(ref text, null));
        Assert.True(SetPropertyUtility.SetClass(ref text, "a"));
        Assert.True(SetPropertyUtility.SetClass(ref text, null));
        var number = float.NaN;
        Assert.False(SetPropertyUtility.SetStruct(ref number, float.NaN));
    }
}
