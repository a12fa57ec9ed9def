/*
 * Lets simulated players play levels through LevelTry and judges the levels by how often they are
 * won. The levels of the game are read from the content folder and go through CheckWins. Levels
 * made up for a test go through Try, which writes them to a temporary folder, hands the test a
 * LevelFolder over both sources and deletes the temporary one afterwards. Each try gets a seed of
 * its own.
 */
using Rackmoor.Levels;

namespace Tests.Game.Match;

/// <summary>A simple player wins every level, but not one that can't be won.</summary>
public sealed class LevelPlayerTests
{
    /// <summary>
    /// Levels are counted by their layout files and numbered from 1, so the files need to be
    /// numbered without gaps.
    /// </summary>
    public static TheoryData<int> Levels => [.. Enumerable.Range(1, Directory.GetFiles(Path.Combine(Content, "levels"), "* Layout.json").Length)];

    private static string Content => Path.Combine(AppContext.BaseDirectory, "content");

    [Trait("Checks", "Content")]
    [Theory]
    [MemberData(nameof(Levels))]
    public void ASimplePlayerWinsTheLevel(int level)
    {
        CheckWins(level, "a simple player", seed => new(seed));
        CheckWins(level, "one who uses boosters without a plan", seed => new RestlessPlayer(seed));
        CheckWins(level, "one who has lost ten times", seed => new(seed), times: 1, lost: 10);
    }

    [Fact]
    public void NobodyWinsALevelWhoseBallIsWalledIn()
    {
        // The text after which the walls are inserted. It must occur in standard.json exactly like
        // this, as Replace leaves the table unchanged when it finds nothing.
        const string Rails = "[-127, 63.5]] }";
        // One outline that runs around a square ring: outside at 20, inside at 12, with a slit 1
        // wide at the top where both ends meet. The ball at (0, 0) lies within.
        const string Prison = """
            , { "name": "prison", "points": [[-0.5, 20], [-20, 20], [-20, -20], [20, -20], [20, 20], [0.5, 20],
              [0.5, 12], [12, 12], [12, -12], [-12, -12], [-12, 12], [-0.5, 12]] }
            """;
        var table = File.ReadAllText(Path.Combine(Content, "tables/standard.json")).Replace(Rails, Rails + Prison);
        const string Settings = """{ "rules": {}, "turnConstraints": 4 }""";
        const string Ball = """{ "number": 1, "at": [0, 0] }""";
        // Settings and ball are the same for both levels, so only the walls can make the
        // difference between 3 wins of 3 and none.
        Assert.Equal([3, 0], CountWins(table, (Settings, "standard", Ball), (Settings, "own", Ball)));
    }

    /// <summary>Whoever checks all levels must hear of it, and come to the next one.</summary>
    [Fact]
    public void AGameThatBreaksEndsTheTry()
    {
        using var content = new DamagedContent();
        content.Replace("configurations/table_qel.transactions.json", "\"bundle_id\": 12", "\"bundle_id\": 1299");
        // The try has to throw, not count as lost, and the message must name the id that was
        // swapped in.
        Assert.Contains("1299", Assert.Throws<InvalidOperationException>(() => LevelTry.Play(content.Folder, 0, new(1))).Message);
    }

    /// <summary>Until then there is nothing to aim at.</summary>
    [Fact]
    public void ASimplePlayerPlaysOnUntilALateBallEnters() => Assert.Equal([3], CountWins(
        "",
        ("""{ "rules": { "spawnerRule": "OnTurnX" }, "turnConstraints": 12 }""", "standard", """{ "number": 1, "at": [0, 0], "spawnAt": 3 }""")));

    /// <summary>The ball enters after the last turn that the level gives.</summary>
    [Fact]
    public void WhoPlaysOnTellsWithHowManyTurnsHeWouldHaveWon()
    {
        var level = ("""{ "rules": { "spawnerRule": "OnTurnX" }, "turnConstraints": 2, "scoreProgression": [500, 1000, 1500] }""", "standard", """{ "number": 1, "at": [0, 0], "spawnAt": 4 }""");
        var (stopped, played) = Try("", content => (Play(content, more: 0), Play(content, more: 10)), level);

        Assert.Equal((null, 1), (stopped.Turns, stopped.BallsLeft));
        // The ball enters on turn 4 and the player has 2 + 10 = 12 turns, so the win falls between
        // these. A null becomes 0 and fails the range.
        Assert.InRange(played.Turns ?? 0, 4, 12);
        // The extra turns don't turn it into a win: IsWon stays false and one ball still counts as
        // left. IsWonWith tells what another number of turns would have brought.
        Assert.Equal((false, false, true, 1), (played.IsWon, played.IsWonWith(3), played.IsWonWith(12), played.BallsLeft));

        static LevelTry Play(LevelFolder content, int more) => LevelTry.Play(content.ContentFolder, 0, new ExpertPlayer(1), more);
    }

    [Fact]
    public void LevelsThatLookTheSameAreFound()
    {
        const string Settings = """{ "rules": {}, "turnConstraints": 4 }""";
        const string Three = """{ "number": 1, "at": [0, 0] }, { "number": 2, "at": [50, 0] }, { "number": 3, "at": [0, 40] }""";
        // Other numbers, another order, places a few units off and one ball more than in Three:
        // (0, 40) has become (3, 41), for example. It must still count as alike, while Three on
        // the oval table must not.
        const string Four = """{ "number": 7, "at": [3, 41] }, { "number": 5, "at": [2, 3] }, { "number": 1, "at": [-50, 9] }, { "number": 2, "at": [48, 2] }""";

        Assert.Equal(["1"], Try("", content => content.FindLike("0"), (Settings, "standard", Three), (Settings, "standard", Four), (Settings, "oval", Three)));
    }

    /// <summary>Measurements of a new level must not pass for those of one in the game.</summary>
    [Fact]
    public void NewLevelsTakeNoNumberOfTheGame()
    {
        var level = ("""{ "rules": {} }""", "standard", """{ "number": 1, "at": [0, 0] }""");

        Assert.Equal([null, 1, 57], Try("", content => new[] { "0", "Level_01", "Level_57" }.Select(content.GetNumberInGame), level));
    }

    /// <summary>How many of three tries are won of each level.</summary>
    /// <param name="table">The levels know it as "own".</param>
    private static int[] CountWins(string table, params (string Settings, string Table, string Ball)[] levels) => Try(
        table,
        content => levels.Select((_, level) => Enumerable.Range(0, 3).Count(seed => LevelTry.Play(content.ContentFolder, level, new(seed)).IsWon)).ToArray(),
        levels);

    /// <summary>
    /// Level i is written as "i.json" and "i Layout.json", so its place in the array is both its
    /// index and its name. The cue ball starts at (-60, 0) in each.
    /// </summary>
    private static T Try<T>(string table, Func<LevelFolder, T> attempt, params (string Settings, string Table, string Ball)[] levels)
    {
        var folder = Directory.CreateTempSubdirectory("levels-").FullName;
        Directory.CreateDirectory(Path.Combine(folder, "tables"));
        File.WriteAllText(Path.Combine(folder, "tables/own.json"), table);
        for (var i = 0; i < levels.Length; i++)
        {
            File.WriteAllText(Path.Combine(folder, $"{i}.json"), levels[i].Settings);
            // With two dollar signs only double braces are filled in, so the single ones stay
            // JSON. The balls go in between brackets, which lets one text hold several, separated
            // by commas.
            File.WriteAllText(Path.Combine(folder, $"{i} Layout.json"), $$"""{ "table": "{{levels[i].Table}}", "cueBall": [-60, 0], "balls": [{{levels[i].Ball}}] }""");
        }

        try
        {
            // The using ends with the try block, so the content is disposed before the finally
            // deletes the folder that it was made from.
            using var content = new LevelFolder(Content, folder);
            // What new players are given must not matter.
            File.WriteAllText(Path.Combine(content.ContentFolder, "configurations/table_gameplayControlsABTest.json"), """[{ "key": "default", "gameplayControls": "new" }]""");
            return attempt(content);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>On so many levels somebody always has bad luck for a while, and any edit moves it: he may go on.</summary>
    private static void CheckWins(int level, string name, Func<int, LevelPlayer> create, int times = 3, int lost = 0)
    {
        const int MostTries = 30;
        var wins = 0;
        try
        {
            // Where and Take are lazy: seeds 100 to 129 are tried in turn only until enough wins
            // are found, so an easy level costs 3 tries and not 30. LevelTry counts levels from
            // zero, hence the minus one.
            wins = Enumerable.Range(100, MostTries).Where(seed => LevelTry.Play(Content, level - 1, create(seed), lost: lost).IsWon).Take(times).Count();
        }
        catch (Exception e)
        {
            // An exception would not say which level was played, so it is turned into a failure
            // that does.
            Assert.Fail($"Level {level} can't be played: {e.Message}");
        }

        Assert.True(wins == times, $"Level {level}: {name} wins it {wins} times in {MostTries}.");
    }
}
