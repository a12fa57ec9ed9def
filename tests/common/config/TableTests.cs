/*
 * Feeds the configuration service with texts written by each test, and checks how it converts,
 * refuses, caches and changes tables. The constructor opens the game first and then sets up the
 * service with TableTexts, which answers "[]" for what was not written. A test must write its text
 * before the table is first read, since a loaded table is kept until the cache is cleared. Loads
 * that run on are driven by Wait, which steps the game until the task is done.
 */
using Korvelin.Configuration;
using Korvelin.Core;
using Rackmoor;

namespace Tests.Common.Config;

/// <summary>Tables with other texts than those of the game.</summary>
public sealed class TableTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly TableTexts texts = new();

    public TableTests()
    {
        game.Open();
        ConfigurationService.Setup(new(texts));
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void ValuesBecomeWhatTheirColumnsHold()
    {
        // Halves go to the even neighbour: 2.5 becomes 2 and 3.5 becomes 4. Numbers and booleans
        // may be written as text. The unknown "ofALaterVersion" is passed over, and so is
        // "Enabled", because case counts; row a therefore stays disabled. The rows keep the order
        // of the text, b before a.
        texts.Write<PocketRewards>("""
            [
              { "key": "b", "enabled": "true", "fixedChanceRate": 1, "turnLimitMin": 2.5, "matchMaxAppearanceLimit": "12", "ofALaterVersion": [1] },
              { "key": "a", "Enabled": true, "turnLimitMin": 3.5 }
            ]
            """);
        Assert.Equal(
            [("b", true, 1f, 2, 12), ("a", false, 0f, 4, 0)],
            ConfigurationService.Get<PocketRewards>().Values.Select(row => (row.Key, row.Enabled, row.FixedChanceRate, row.TurnLimitMin, row.MatchMaxAppearanceLimit)));
    }

    [Theory]
    [InlineData("", "File \"table_storeLinks.json\" failed to load!")]
    [InlineData("{ }", "Failed to deserialize json data! \n json: { }")]
    [InlineData("[ 5 ]", "One of its rows is no object.")]
    [InlineData("""[ { "key": "a" """, "The text ends too early.")]
    [InlineData("""[ { "key": "a", "playstore": 5 } ]""", "Failed to convert field \"playstore\" value! 5 is no text.")]
    [InlineData("""[ { "key": "a" }, { "key": "a" } ]""", "It has two rows for a.")]
    [InlineData("""[ { "playstore": "a" } ]""", "One of its rows has no key.")]
    public void ABrokenTableIsNamedAndNoneIsTakenOver(string json, string reason)
    {
        texts.Write<StoreLinks>(json);
        var loading = ConfigurationService.PreloadAllAsync();
        game.StepUntil(() => loading.IsCompleted);
        // The task wraps its error in an AggregateException, so the table's own exception is the
        // inner one.
        var error = Assert.IsType<TableLoadingException>(loading.Exception!.InnerException);
        Assert.Equal($"The configuration table \"storeLinks\" failed to load: \"{reason}\"", error.Message);
        // AimBoost reads a sound "[]", yet it is not taken over either: a preload brings in all
        // tables or none.
        Assert.False(ConfigurationService.IsLoaded<AimBoost>());
        // The failure leaves no empty table behind. Get reads the text again, which is still the
        // broken one, and fails too.
        Assert.Throws<TableLoadingException>(ConfigurationService.Get<StoreLinks>);

        // A mended text is enough for the next preload; the cache need not be cleared after a
        // failure.
        texts.Write<StoreLinks>("[]");
        Wait(ConfigurationService.PreloadAllAsync());
        Assert.True(ConfigurationService.IsLoaded<AimBoost>());
        Assert.Empty(ConfigurationService.Get<StoreLinks>());
    }

    /// <summary>
    /// 2147483648 is one more than an int can hold, and must be refused rather than wrap round to a
    /// negative number.
    /// </summary>
    [Theory]
    [InlineData("null")]
    [InlineData("\"abc\"")]
    [InlineData("2147483648")]
    [InlineData("[]")]
    public void ANumberMustBeOne(string value)
    {
        // With two dollar signs only the doubled braces insert the value; the single ones stay
        // part of the JSON.
        texts.Write<AimBoost>($$"""[ { "key": "a", "boostAmount": {{value}} } ]""");
        var error = Assert.Throws<TableLoadingException>(ConfigurationService.Get<AimBoost>);
        Assert.Contains("\"aimBoost\" failed to load: \"Failed to convert field \"boostAmount\" value! ", error.Message);
    }

    /// <summary>
    /// Where numbers is null, the cell must be refused. Elements convert as single cells do, so 2.4
    /// becomes 2 and "3" becomes 3. A null in place of the list gives an empty list, but a null
    /// inside it is refused.
    /// </summary>
    [Theory]
    [InlineData("""[1, 2.4, "3"]""", "1 2 3")]
    [InlineData("[]", "")]
    [InlineData("null", "")]
    [InlineData("5", null)]
    [InlineData("\"1, 2\"", null)]
    [InlineData("[1, null]", null)]
    [InlineData("[1, [2]]", null)]
    public void ACellMayHoldAList(string json, string? numbers)
    {
        var (row, column) = (new RowWithList(), Column.AllOf(typeof(RowWithList)).Single());
        var refusal = Record.Exception(() => column.Write(row, Json.Deserialize(json)));
        Assert.Equal(numbers, refusal is null ? string.Join(' ', row.Levels) : null);
        // A refusal must be a FormatException; another type would mean that the conversion broke
        // down instead of rejecting the cell.
        Assert.True(refusal is null or FormatException);
    }

    /// <summary>Whoever can't wait is told so. Whoever waits for a load that fails tries it himself.</summary>
    [Fact]
    public void ATableOnItsWayIsWaitedFor()
    {
        // The first read gets "{ }" and fails, the second gets "[]". All three loads start before
        // the game takes a step, so the later two find the first on its way.
        texts.Write<StoreLinks>("{ }", "[]");
        var first = ConfigurationService.GetAsync<StoreLinks>();
        var second = ConfigurationService.GetAsync<StoreLinks>();
        var all = ConfigurationService.PreloadAllAsync();
        Assert.Throws<ConfigurationAccessDuringConfigurationLoadException>(ConfigurationService.Get<StoreLinks>);

        game.StepUntil(() => first.IsCompleted);
        Assert.True(first.IsFaulted);
        // These two waited for the failed load and then tried again. The second read succeeds, and
        // its table is the one that Get returns.
        Wait(all);
        Assert.Same(ConfigurationService.Get<StoreLinks>(), Wait(second));
    }

    [Fact]
    public void WhatWasOnItsWayWhenTheCacheWasClearedIsForgotten()
    {
        // The first read takes "old". Clearing the cache discards that load, so the task that was
        // already waiting must read again and end with "new".
        texts.Write<StoreLinks>("""[ { "key": "old" } ]""", """[ { "key": "new" } ]""");
        var loading = ConfigurationService.GetAsync<StoreLinks>();
        ConfigurationService.ClearEntireCache();
        Assert.Equal(["new"], Wait(loading).Keys);
        Assert.Equal("new", Wait(new StoreLinksConfigurationObserver { entityKey = "new" }.EntityAsync()).Key);
    }

    /// <summary>
    /// A worker and the test's own thread must get the same table, not a copy each.
    /// </summary>
    [Fact]
    public void AWorkerMayReadATable() =>
        Assert.Same(Wait(Application.Workers.Run(ConfigurationService.Get<AimBoost>)), ConfigurationService.Get<AimBoost>());

    [Fact]
    public void PluginsHearOfEveryTableAndMayChangeIt()
    {
        texts.Write<ProgressiveVideoRewardsPrizes>("""[ { "step": 3, "reward": "coin", "amount": 5 } ]""");
        texts.Write<LevelDifficultySettings>("""[ { "levelNumber": 12 } ]""");
        var plugin = new Overrides();
        ConfigurationService.AddPlugin(plugin);
        Wait(ConfigurationService.PreloadAllAsync());

        // The plugin is called for tables that no test has written, too. Its own replacements were
        // made in batch mode, so they are not counted as changes.
        Assert.Equal((TableRuntimeInfo.AllTablesRuntimeInfo.Length, 0, 0), (plugin.Tables, plugin.Changes, plugin.Clears));
        Assert.Equal(7, ConfigurationService.Get<ProgressiveVideoRewardsPrizes>()[new(3, "coin")].Amount);
        // Of the plugin's three replacements only the first takes hold. A column in the wrong case
        // and a key that is no number are passed over without an exception.
        Assert.Equal("Hard", ConfigurationService.Get<LevelDifficultySettings>()[12].LevelDifficulty);

        // Outside batch mode a single replacement is announced at once, which raises Changes from
        // 0 to 1.
        ConfigurationService.ReplaceValueInTable(typeof(LevelDifficultySettings), 12, "levelDifficulty", "Normal", batchMode: false);
        Assert.Equal(("Normal", 1), (ConfigurationService.Get<LevelDifficultySettings>()[12].LevelDifficulty, plugin.Changes));
        ConfigurationService.ClearEntireCache();
        Assert.Equal(1, plugin.Clears);
    }

    [Fact]
    public void ATableOfAnotherAgeStaysEmpty()
    {
        // The text has a row, but the table's schema version, 2.0.0, is outside the accepted
        // range, so the row is not taken over. The samples below show the range: 0.4.0 is still
        // in, 2.0.0 already out.
        texts.Write<OutdatedTable>("""[ { "key": "a" } ]""");
        Assert.Empty(ConfigurationService.Get<OutdatedTable>());
        Assert.Equal([false, true, true, false], new[] { "0.3.9", "0.4.0", "1.99.99", "2.0.0" }.Select(version => SchemaVersionManager.IsCompatibleVersion(new(version))));
    }

    [Fact]
    public void AChangedNumberChangesTheGame()
    {
        texts.Write<ShotAwardConfiguration>("""[ { "key": "default", "targetAward": 123 } ]""");
        game.Restart(new PlayerDataService());
        // The constructor's setup was for the game before the restart, so the texts are set up
        // again before the score is asked for.
        ConfigurationService.Setup(new(texts));
        ScoringSystem.Instance.OnTargetPotted();
        Assert.Equal(123, ScoreVariables.Instance.currentScore.Value);
    }

    /// <summary>
    /// GetResult throws the task's own exception, without the AggregateException that Wait or
    /// Result would put around it.
    /// </summary>
    private void Wait(Task task)
    {
        game.StepUntil(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }

    private T Wait<T>(Task<T> task)
    {
        // Without the cast this overload would be chosen again and call itself without end. After
        // this line the task is complete, so Result does not block.
        Wait((Task)task);
        return task.Result;
    }

    private sealed class RowWithList
    {
        public int[] Levels { get; init; } = [];
    }

    [TableSchema("outdated", "2.0.0")]
    private sealed class OutdatedTable() : Table<string, StoreLink>(row => row.Key);

    /// <summary>
    /// Counts what it hears, and replaces values while a table is being processed, before the
    /// preload is complete.
    /// </summary>
    private sealed class Overrides : IConfigurationPlugin
    {
        public int Tables { get; private set; }

        public int Changes { get; private set; }

        public int Clears { get; private set; }

        public void OnProcessedTable(ITable table, TableRuntimeInfo info, IFileReader fileReader)
        {
            Assert.True(Application.MainThread.IsCurrent);
            Tables++;
            if (table is ProgressiveVideoRewardsPrizes)
            {
                // The key has two columns, so it is built from a value for each and matches new(3,
                // "coin") in the test.
                var key = table.ParsePrimaryKey(new Dictionary<string, object?> { ["step"] = 3, ["reward"] = "coin" });
                ConfigurationService.ReplaceValueInTable(info.TableType, key, "amount", "7", batchMode: true);
            }
            else if (table is LevelDifficultySettings)
            {
                // The level number comes as text and must become the number 12, or the replacement
                // below would miss its row.
                var key = table.ParsePrimaryKey(new Dictionary<string, object?> { ["levelNumber"] = "12" });
                ConfigurationService.ReplaceValueInTable(info.TableType, key, "levelDifficulty", "Hard", batchMode: true);
                // If case were ignored, this would turn "Hard" back into "Normal".
                ConfigurationService.ReplaceValueInTable(info.TableType, key, "LevelDifficulty", "Normal", batchMode: true);
                ConfigurationService.ReplaceValueInTable(info.TableType, "abc", "levelDifficulty", "Normal", batchMode: true);
            }
        }

        public void OnTablesCacheClear() => Clears++;

        public void OnTableDataModified() => Changes++;
    }
}
