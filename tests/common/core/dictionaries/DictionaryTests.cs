/*
 * Checks two lookup types: a table asset built from a list of entries, and a dictionary that
 * travels as a key list and a value list. The first test loads a table with gaps and a repeated
 * key, then asks it in both directions. The second carries the lists from one dictionary to
 * another between BeforeWrite and AfterRead.
 */
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class DictionaryTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void OfEntriesWithOneKeyTheLastIsFoundAndGapsAreReported()
    {
        var (old, current) = (new Entry("one"), new Entry("one"));
        var table = DataAsset.Load(new Table { name = "Sounds", entries = [old, null, new(null!), current] });
        game.ExpectError("Entry is null, ignoring it");
        game.ExpectError("has null Key, ignoring it");

        Assert.Same(current, table["one"]);
        // Going back goes by the entry object, not its key: the shadowed old entry still answers,
        // a stranger with an equal key gives null.
        Assert.Equal("one", table.GetKey(old));
        Assert.Null(table.GetKey(new("one")));

        Assert.Null(table["two"]);
        game.ExpectError("Sounds does not contain an entry for two");
    }

    [Fact]
    public void AMapComesBackFromItsLists()
    {
        var written = new SerializableDictionary<string, int> { ["a"] = 1, ["b"] = 2 };
        written.BeforeWrite();
        // The leftover pair shows that AfterRead replaces the content instead of adding to it.
        var read = new SerializableDictionary<string, int> { ["old"] = 0 };
        (read.keys, read.values) = (written.keys, written.values);
        read.AfterRead();
        Assert.Equal(new Dictionary<string, int> { ["a"] = 1, ["b"] = 2 }, read);

        // With two keys but an empty or null value list, the map must end up empty.
        foreach (var missing in new List<int>?[] { [], null })
        {
            read.values = missing;
            read.AfterRead();
            Assert.Empty(read);
        }
    }

    private sealed class Entry(string key) : IInspectorDictionaryEntry<string>
    {
        public string Key { get; } = key;
    }

    private sealed class Table : InspectorDictionary<Table, string, Entry>;
}
