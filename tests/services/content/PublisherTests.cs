/*
 * Checks how content is published: the numbers of versions, the catalogue that games read, and the
 * refusal of what would harm players or what no game accepts. The constructor writes a small
 * content folder, and publishing copies it below the server's data folder, from where the server
 * hands it out over HTTP. Publishing changes both sides, since the new number also goes back into
 * version.txt, so the order of writing and publishing in a test matters. In many tests the first
 * version is only there for the second to be compared with.
 */
using System.IO.Compression;
using System.Text;
using System.Text.Json;
using Korvelin.FetchableAssets;
using Rackmoor.Services.Content;

namespace Tests.Services.Content;

public sealed class PublisherTests : IDisposable
{
    private readonly string content = Directory.CreateTempSubdirectory("publisher-test-").FullName;
    private readonly ServerInside server = new();

    public PublisherTests()
    {
        // The content begins at 7, so the first version that a test publishes is 8.
        Write("version.txt", "7");
        Write("fonts/letters.ttf", "letters");
        Write("texts/en_text.json", "{}");
        // Levels are counted through all cities: A is 1, B is 2 and C is 3, all in the tour One.
        // The remark in the file checks that a world with comments can be read.
        Write("world.json", """{ "tours": [ { "name": "One", "cities": [ { "levels": ["A", "B"] }, { "levels": ["C"] } ] } ], /* more to come */ }""");
    }

    public void Dispose()
    {
        server.Dispose();
        Directory.Delete(content, recursive: true);
    }

    [Fact]
    public async Task AVersionIsWholeAndItsNumberIsHigherThanAnyBefore()
    {
        // The slash at the end matters: without it a relative address would replace the generation
        // instead of following it.
        using var client = new HttpClient(server.CreateHandler()) { BaseAddress = new($"http://server/content/{Publisher.Generation}/") };
        Publish();
        // Here the disk was full.
        var broken = Directory.CreateDirectory(Path.Combine(server.Folder, "content", Publisher.Generation, ".8.new"));
        // Both texts get the same three bytes, so the catalogue below has one hash for two
        // addresses.
        Write("texts/en_text.json", "{ }");
        Write("texts/de_text.json", "{ }");
        File.Delete(Path.Combine(content, "world.json"));
        // Version 8 came from the first call, so this is 9. The font and version.txt aren't
        // listed: they come with the build and not with a version.
        Assert.Equal("Version 9 is out.\n  new      texts/de_text.json\n  changed  texts/en_text.json\n  gone     world.json", Publish());
        // The half-written folder of the failed attempt is cleared away by the next one.
        Assert.False(Directory.Exists(broken.FullName));

        Assert.Equal("9\n", await client.GetStringAsync("latest.txt"));
        Assert.Equal("9\n", File.ReadAllText(Path.Combine(content, "version.txt")));
        const string Hash = "257c1be96ae69f4b01c2c69bdb6d78605f59175819fb007d0bf245bf48444c4a";
        // The addresses are in ordinal order and the text has no spaces, since it is compared
        // character by character.
        var catalogue = $$"""{"version":9,"files":[{"address":"texts/de_text.json","size":3,"sha256":"{{Hash}}"},{"address":"texts/en_text.json","size":3,"sha256":"{{Hash}}"}]}""";
        Assert.Equal(catalogue, await client.GetStringAsync("9/catalog_9.json"));
        using var compressed = new GZipStream(await client.GetStreamAsync("9/catalog_9.json.gz"), CompressionMode.Decompress);
        Assert.Equal(catalogue, new StreamReader(compressed, Encoding.UTF8).ReadToEnd());
        // A file is stored under its hash and not under its address.
        Assert.Equal("{ }", await client.GetStringAsync($"9/{Hash}"));

        // Whoever takes a version back goes on from there.
        File.WriteAllText(Path.Combine(server.Folder, "content", Publisher.Generation, "latest.txt"), "8");
        // The server says 8 again, but 9 was used already, so the next number is 10. Games that
        // have version 9 would otherwise meet other content under the same number.
        Assert.StartsWith("Version 10 is out.", Publish());
        // Nothing was written since, and a version without a change is refused.
        Assert.Contains("since version 10", Assert.Throws<PublishingException>(Publish).Message);
    }

    /// <summary>Game and servers each have their own list of what belongs to a build.</summary>
    [Fact]
    public void AVersionHoldsAllThatGamesFetch()
    {
        using var shipped = new DamagedContent();
        // Starting from 1 makes the published version 2, which the path of the catalogue below
        // relies on.
        shipped.Replace("version.txt", "1"u8.ToArray());
        new Publisher(shipped.Folder, server.Folder).Publish();

        using var catalogue = JsonDocument.Parse(File.ReadAllText(Path.Combine(server.Folder, Publisher.Generation, "2/catalog_2.json")));
        // Catalogues use forward slashes on all systems, while the paths found here use those of
        // the platform.
        var files = Directory.GetFiles(shipped.Folder, "*", SearchOption.AllDirectories).Select(path => Path.GetRelativePath(shipped.Folder, path).Replace('\\', '/'));
        // The game's own list decides what is expected, the publisher's what is in the catalogue.
        // A file on only one of the lists shows up here, as would another order.
        Assert.Equal(
            files.Where(address => !InstalledFiles.IsOfTheBuild(address)).Order(StringComparer.Ordinal),
            catalogue.RootElement.GetProperty("files").EnumerateArray().Select(file => file.GetProperty("address").GetString()!));
    }

    /// <summary>
    /// Stars hang on a level's number and its tour. So levels may be added at the end, get another
    /// name in their place or be dropped from the end. Putting D after A moves B from 2 to 3 and is
    /// refused, and so is a level that comes to another tour, even if the tour was only renamed.
    /// </summary>
    [Theory]
    [InlineData("""[ { "name": "One", "cities": [ { "levels": ["A", "B", "C", "D"] } ] }, { "name": "Two", "cities": [ { "levels": ["E"] } ] } ]""", null)]
    [InlineData("""[ { "name": "One", "cities": [ { "levels": ["A", "B2", "C"] } ] } ]""", null)]
    [InlineData("""[ { "name": "One", "cities": [ { "levels": ["A"] } ] } ]""", null)]
    [InlineData("""[ { "name": "One", "cities": [ { "levels": ["A", "D", "B", "C"] } ] } ]""", "B was level 2 and would be level 3. New levels come at the end.")]
    [InlineData("""[ { "name": "First", "cities": [ { "levels": ["A", "B", "C"] } ] } ]""", "Level 1 was in One and would be in First.")]
    [InlineData("""[ { "name": "One", "cities": [ { "levels": ["A", "B"] } ] }, { "name": "Two", "cities": [ { "levels": ["C"] } ] } ]""", "Level 3 was in One and would be in Two.")]
    public void AWorldThatCostsPlayersTheirStarsIsRefused(string tours, string? loss)
    {
        // This version has A, B and C in One and is what the next is measured against.
        Publish();
        Write("world.json", $$"""{ "tours": {{tours}} }""");
        if (loss is null)
        {
            Publish();
        }
        else
        {
            Assert.Equal($"Players would lose stars. {loss}", Assert.Throws<PublishingException>(Publish).Message);
        }
    }

    /// <summary>Players keep the dates of an offer that they have.</summary>
    [Theory]
    [InlineData("""{ "badgePriority": 2, "start": { "events": ["WON"], "willActivate": true }, "badgeEnd": { "after": "3d" } }""", null)]
    [InlineData("""{ "start": { "events": ["LOST"] }, "badgeEnd": { "after": "3d" } }""", "start")]
    [InlineData("""{ "start": { "events": ["WON"] }, "badgeEnd": { "after": "4d" } }""", "badgeEnd")]
    [InlineData("""{ "start": { "events": ["WON"] } }""", "badgeEnd")]
    [InlineData("""{ "offerId": "pack_b", "start": { "events": ["WON"] } }""", null)]
    public void AnOfferWithOtherDatesNeedsAnotherId(string offer, string? changed)
    {
        Write("promotions/deals/pack.json", """{ "start": { "events": ["WON"] }, "badgeEnd": { "after": "3d" } }""");
        Publish();
        Write("promotions/deals/pack.json", offer);
        // The badge's priority and the activation may change, but neither the events of the start
        // nor the end, and leaving the end out is a change too. With an id of its own the offer
        // counts as a new one and is compared with nothing.
        if (changed is null)
        {
            Publish();
        }
        else
        {
            Assert.StartsWith($"promotions/deals/pack has another \"{changed}\"", Assert.Throws<PublishingException>(Publish).Message);
        }
    }

    [Fact]
    public void WithoutAWordWhichVersionIsOutTheNewestCounts()
    {
        // The first version has no forerunner, and the answer says that the checks had nothing to
        // compare.
        Assert.Contains("Nothing was compared", Publish());
        // Without latest.txt the comparison falls back on version 8, the newest there is, and
        // finds that A and B have changed places.
        File.Delete(Path.Combine(server.Folder, "content", Publisher.Generation, "latest.txt"));
        Write("world.json", """{ "tours": [ { "name": "One", "cities": [ { "levels": ["B", "A"] } ] } ] }""");
        Assert.StartsWith("Players would lose stars. ", Assert.Throws<PublishingException>(Publish).Message);

        // The levels are as they were, but the remark is gone, so the file differs and there is
        // something to publish.
        Write("world.json", """{ "tours": [ { "name": "One", "cities": [ { "levels": ["A", "B"] }, { "levels": ["C"] } ] } ] }""");
        // The refused attempt has used up no number.
        Assert.StartsWith("Version 9 is out.", Publish());
    }

    /// <summary>Its number counts up what ships with the next build.</summary>
    [Fact]
    public void AVersionWhoseNumberCantBeWrittenIsNotOut()
    {
        File.Delete(Path.Combine(content, "version.txt"));
        // A folder with the name of the file makes writing the number fail.
        Directory.CreateDirectory(Path.Combine(content, "version.txt"));
        Assert.ThrowsAny<Exception>(Publish);
        // Games look here for the newest version, so it must not be announced before its number is
        // kept.
        Assert.False(File.Exists(Path.Combine(server.Folder, "content", Publisher.Generation, "latest.txt")));
    }

    /// <summary>
    /// 201 &lt;&lt; 20 is 201 MB in a single file. In the other row each entry of the catalogue
    /// takes about 305 characters, so 14,000 of them pass 4 MB although the files are empty. The
    /// two files more are the text and the world.
    /// </summary>
    [Theory]
    [InlineData(1, 201 << 20, "It has 201 MB, and no game takes more than 200.")]
    [InlineData(14_000, 0, "It has 14002 files, and no game reads a list of more than 4 MB.")]
    public void WhatNoGameAcceptsIsRefused(int count, int size, string reason)
    {
        for (var i = 0; i < count; i++)
        {
            // The number in front keeps the names apart, and the 200 letters make the catalogue
            // long.
            using var file = File.Create(Path.Combine(content, $"{i} {new string('a', 200)}"));
            // Setting the length gives the file its size without writing that much from here.
            file.SetLength(size);
        }

        Assert.Equal(reason, Assert.Throws<PublishingException>(Publish).Message);
    }

    private string Publish() => new Publisher(content, Path.Combine(server.Folder, "content")).Publish();

    private void Write(string address, string text)
    {
        var file = new FileInfo(Path.Combine(content, address));
        // Writing a file doesn't create the folders above it.
        file.Directory!.Create();
        File.WriteAllText(file.FullName, text);
    }
}
