using Rackmoor.Levels;

namespace Tests;

/// <summary>A simple player wins every level, but not one that can't be won.</summary>
public sealed class LevelPlayerTests
{
    public static TheoryData<int> Levels => [.. Enumerable.Range(1, Directory.GetFiles(Path.Combine(Content, "levels"), "* Layout.json").Length)];

    private static string Content => Path.Combine(AppContext.BaseDirectory, "content");

    [Theory]
    [MemberData(nameof(Levels))]
    public void ASimplePlayerWinsTheLevelThreeTimesInTen(int level)
    {
        Assert.Equal(3, CountWins(level, seed => new(seed)));
        // So does one who uses boosters without a plan.
        Assert.Equal(3, CountWins(level, seed => new RestlessPlayer(seed)));
    }

    [Fact]
    public void NobodyWinsALevelWhoseBallIsWalledIn()
    {
        const string Rails = "[-127, 63.5]] }";
        const string Prison = """
            , { "name": "prison", "points": [[-0.5, 20], [-20, 20], [-20, -20], [20, -20], [20, 20], [0.5, 20],
              [0.5, 12], [12, 12], [12, -12], [-12, -12], [-12, 12], [-0.5, 12]] }
            """;
        var folder = Directory.CreateTempSubdirectory("walled-in-").FullName;
        Directory.CreateDirectory(Path.Combine(folder, "tables"));
        File.WriteAllText(Path.Combine(folder, "tables/walled.json"), File.ReadAllText(Path.Combine(Content, "tables/standard.json")).Replace(Rails, Rails + Prison));
        foreach (var (name, table) in new[] { ("Free", "standard"), ("Walled", "walled") })
        {
            File.WriteAllText(Path.Combine(folder, $"{name}.json"), """{ "rules": {}, "turnConstraints": 4 }""");
            File.WriteAllText(Path.Combine(folder, $"{name} Layout.json"), $$"""{ "table": "{{table}}", "cueBall": [-60, 0], "balls": [{ "number": 1, "at": [0, 0] }] }""");
        }

        using (var levels = new LevelFolder(Content, folder))
        {
            Assert.Equal(["Free", "Walled"], levels.Levels);
            Assert.Equal([3, 0], Enumerable.Range(0, 2).Select(level => Enumerable.Range(0, 3).Count(seed => LevelTry.Play(levels.ContentFolder, level, new(seed)).IsWon)));
        }

        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Three are enough.</summary>
    private static int CountWins(int level, Func<int, LevelPlayer> create) =>
        Enumerable.Range(100, 10).Where(seed => LevelTry.Play(Content, level - 1, create(seed)).IsWon).Take(3).Count();
}
