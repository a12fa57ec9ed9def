/*
 * Checks how content files are read, how their mistakes are explained and what happens when other
 * files take their place. The first two tests compare error texts meant for people who write
 * content. The third swaps the files under a running game through OtherCoin, which passes on the
 * shipped files but gives one sound the data of another.
 */
using System.Text.Json;

namespace Tests.Engine.Content;

public sealed class ContentTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The last address leads to a neighbour that a comparison of bare path beginnings would take
    /// for the inside of a folder named content.
    /// </summary>
    [Theory]
    [InlineData("tables/none.json", "it is not in")]
    [InlineData("fonts", "denied")]
    [InlineData("../secrets", "points out of the content folder")]
    [InlineData("../content-of-others/secrets", "points out of the content folder")]
    public void AFileThatCannotBeReadIsNamedWithTheReason(string address, string reason)
    {
        var error = Assert.Throws<ContentException>(() => Application.Content.ReadText(address));
        Assert.Contains(address, error.Message);
        Assert.Contains(reason, error.Message);
    }

    /// <summary>Whoever writes levels knows neither the reader nor its classes.</summary>
    [Theory]
    [InlineData("{ \"rules\": {}\n \"turnConstraints\": 3 }", "line 2: '\"' is invalid after a value. Expected either ',', '}', or ']'")]
    [InlineData("""{ "rules": { "sequenceRules": "On" } }""", "line 1: there is no word \"sequenceRules\"")]
    [InlineData("""{ "rules": { "sequenceRule": "Yes" } }""", "line 1: \"sequenceRule\" can't have this value")]
    [InlineData("""{ "turnConstraints": "many" }""", "line 1: \"turnConstraints\" can't have this value")]
    public void AFileWithASlipIsExplained(string json, string slip)
    {
        var error = Assert.Throws<JsonException>(() => JsonSerializer.Deserialize<Rackmoor.LevelSettings>(json, ContentJson.Options));
        Assert.Equal(slip, ContentJson.Explain(error));
    }

    /// <summary>What was made of the old files goes, but for sounds that are the same: to decode them takes long.</summary>
    [Fact]
    public void OtherFilesMayTakeTheirPlace()
    {
        var content = Application.Content;
        var made = new PerContent<object>(() => new());
        var (old, coin, tap) = (made.Value, content.LoadClip("sounds/coin.ogg"), content.LoadClip("sounds/tap.ogg"));
        Assert.Same(old, made.Value);

        content.Replace(new OtherCoin(content.Shipped));
        Assert.NotSame(old, made.Value);
        // The data of this sound didn't change, so the clip already decoded is kept.
        Assert.Same(tap, content.LoadClip("sounds/tap.ogg"));
        Assert.Equal(tap.Length, content.LoadClip("sounds/coin.ogg").Length);
        // Makes sure that the two sounds differed before; otherwise the equal lengths above would
        // prove nothing.
        Assert.NotEqual(tap.Length, coin.Length);
    }

    private sealed class OtherCoin(IContentFiles shipped) : IContentFiles
    {
        public bool Exists(string address) => shipped.Exists(address);

        public IReadOnlyList<string> List(string below) => shipped.List(below);

        /// <summary>
        /// Only the data changes: Exists and List answer as before, so the address stays known.
        /// </summary>
        public Stream Open(string address) => shipped.Open(address == "sounds/coin.ogg" ? "sounds/tap.ogg" : address);
    }
}
