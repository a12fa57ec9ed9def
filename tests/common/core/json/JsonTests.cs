/*
 * Checks the JSON reader and writer, mostly by reading a text and writing it again. The reader
 * forgives many mistakes but throws FormatException for texts that break off or nest too deep.
 */
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class JsonTests
{
    /// <summary>
    /// A missing comma is forgiven, a repeated key keeps its place but takes the last value, and an
    /// unknown escape is dropped. An object without its colon becomes null, and its remains are
    /// read as further elements: 1, then null for the brace.
    /// </summary>
    [Theory]
    [InlineData("""{ "a" : [1, 2.5, true, null, "x"], "b": {} }""", """{"a":[1,2.5,true,null,"x"],"b":{}}""")]
    [InlineData("""{"a":1 "b":2, "a":3}""", """{"a":3,"b":2}""")]
    [InlineData("[1,,2]", "[1,2]")]
    [InlineData("""["\u00e9 \"\/\n\x"]""", """["\u00e9 \"/\n"]""")]
    [InlineData("[2147483647, 2147483648, -0, 1.0, 1e3, 0.1]", "[2147483647,2147483648,0,1,1000,0.1]")]
    [InlineData("""[{"a" 1}, 5]""", "[null,1,null,5]")]
    [InlineData("<html>", "null")]
    [InlineData("", "null")]
    public void ItReadsLenientlyAndWritesCompactly(string text, string written) => Assert.Equal(written, Json.Serialize(Json.Deserialize(text)));

    [Theory]
    [InlineData("[1, 2")]
    [InlineData("""{"a": """)]
    [InlineData("""{"a": "cut""")]
    [InlineData("""["\u00""")]
    [InlineData("""["\uwxyz"]""")]
    [InlineData("  ")]
    [InlineData("[:")]
    public void ACutOffOrHopelessTextFails(string text) => Assert.Throws<FormatException>(() => Json.Deserialize(text));

    [Fact]
    public void ATextNestedTooDeepFailsInsteadOfEndingTheGame()
    {
        // 200 levels must work. Far deeper ones need an exception, because .NET can't catch a
        // stack overflow.
        var deepest = new string('[', 200) + new string(']', 200);
        Assert.Equal(deepest, Json.Serialize(Json.Deserialize(deepest)));
        Assert.Throws<FormatException>(() => Json.Deserialize(new string('[', 1_000_000)));
        Assert.Throws<FormatException>(() => Json.Deserialize(string.Concat(Enumerable.Repeat("""{"a":""", 1_000_000))));
    }

    [Fact]
    public void NumbersKeepTheirKindAndOtherThingsBecomeText()
    {
        // 3000000000 doesn't fit an int and becomes a long; twenty digits don't fit a long and
        // become a double.
        var numbers = Assert.IsType<List<object?>>(Json.Deserialize("[1, 3000000000, 1.0, 99999999999999999999]"));
        Assert.Equal([typeof(int), typeof(long), typeof(double), typeof(double)], numbers.Select(number => number!.GetType()));

        // NaN is written as null, since JSON has no such number.
        var value = new Dictionary<int, object?> { [5] = new object?[] { 1.5f, 0.1, 2m, 'x', KeyCode.A, byte.MaxValue, double.NaN } };
        Assert.Equal("""{"5":[1.5,0.1,2,"x","A",255,null]}""", Json.Serialize(value));
    }
}
