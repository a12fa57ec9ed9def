/*
 * Holds the store in files and the one in memory to the same behaviour, seen through the static
 * PersistenceService. Each test first calls Use, which opens a game and picks the store, then
 * saves values and reads them back by key, domain, user and scope.
 */
using Korvelin.Persistence;

namespace Tests.Common.Data;

/// <summary>What holds wherever values are kept.</summary>
public sealed class PersistenceTests : IDisposable
{
    private readonly HeadlessGame game = new();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ValuesAreFoundByKeyDomainAndUser(bool inFiles)
    {
        Use(inFiles);
        PersistenceService.Set("k", "anyone's");
        PersistenceService.Set("k", "a player's", userId: "Ann");
        PersistenceService.Set("k", "the machine's", scope: PersistenceScope.Device);
        PersistenceService.Set("k", "elsewhere", domain: "Shop");

        // An empty domain and the user "_" mean the same as giving neither.
        Assert.Equal("anyone's", PersistenceService.Get<string>("k", domain: "", userId: "_"));
        Assert.Equal("a player's", PersistenceService.Get<string>("k", userId: "Ann"));
        // In the device scope the user makes no difference: Ann finds the value saved without her.
        Assert.Equal("the machine's", PersistenceService.Get<string>("k", scope: PersistenceScope.Device, userId: "Ann"));
        Assert.Equal("elsewhere", PersistenceService.Get<string>("k", "Shop"));
        Assert.Equal(["Ann", "_"], PersistenceService.GetPersistedUserIds().Order());
        Assert.Equal(["Shop", "_"], PersistenceService.GetDomains().Order());
        Assert.Equal(["k"], PersistenceService.GetDomainKeys("Shop"));

        PersistenceService.DeleteDomain("Shop");
        // Setting null deletes the value for Ann alone, so her default comes back while the value
        // without a user stays.
        PersistenceService.Set<string>("k", null, userId: "Ann");

        Assert.Null(PersistenceService.Get<string>("k", "Shop"));
        Assert.Equal("none", PersistenceService.Get("k", userId: "Ann", defaultValue: "none"));
        Assert.Equal("anyone's", PersistenceService.Get<string>("k"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void EveryKindOfValueComesBackAndNothingElseDoes(bool inFiles)
    {
        Use(inFiles);
        PersistenceService.Set("int", -7);
        PersistenceService.Set("long", long.MaxValue);
        PersistenceService.Set("bool", true);
        PersistenceService.Set("text", "Grün ✓");
        PersistenceService.Set("bytes", new byte[] { 0, 255 });
        PersistenceService.Set("texts", new Dictionary<string, string> { ["b"] = "2", ["a"] = "1" });
        PersistenceService.Set("amounts", new Dictionary<string, byte[]> { ["coin"] = [1, 2] });

        Assert.Equal(-7, PersistenceService.Get<int>("int"));
        // An int may be read as a long, but not the other way round: the long below gives the
        // default when an int is asked for.
        Assert.Equal(-7L, PersistenceService.Get<long>("int"));
        Assert.Equal(long.MaxValue, PersistenceService.Get<long>("long"));
        Assert.True(PersistenceService.Get<bool>("bool"));
        Assert.Equal("Grün ✓", PersistenceService.Get<string>("text"));
        Assert.Equal([0, 255], PersistenceService.Get<byte[]>("bytes")!);
        Assert.Equal("1", PersistenceService.Get<Dictionary<string, string>>("texts")!["a"]);
        Assert.Equal([1, 2], PersistenceService.Get<Dictionary<string, byte[]>>("amounts")!["coin"]);

        // A value of another kind counts as missing and gives the default; it neither throws nor
        // is converted.
        Assert.Equal(3, PersistenceService.Get("text", defaultValue: 3));
        Assert.Equal(3, PersistenceService.Get("long", defaultValue: 3));
        Assert.Null(PersistenceService.Get<Dictionary<string, string>>("int"));
        Assert.Equal(0, PersistenceService.Get<int>("missing"));
        // A missing bool comes back as false here, not as null.
        Assert.Equal(false, PersistenceService.GetNullableValue<bool>("missing"));
        Assert.Equal(-1, PersistenceService.DataVersion);
    }

    public void Dispose() => game.Dispose();

    private void Use(bool files)
    {
        game.Open();
        // Null selects the store that writes files. This follows Open, so it applies to the game
        // that has just been opened.
        PersistenceService.Implementation = files ? null : new VolatilePersistenceService();
    }
}
