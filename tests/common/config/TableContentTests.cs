/*
 * Holds the shipped tables, and the checks themselves, against what the code expects. Tests of
 * plain text open the game and hand the files to ConfigurationCheck. Tests of references go
 * through OpenWhole, which loads the tables by way of a chosen reader, because FindLost gets no
 * text and looks at loaded tables. The content tests gather their faults as sentences and pass
 * them to Faults.ExpectNone together, so that one run names them side by side.
 */
using Korvelin.Configuration;
using Qel;
using Rackmoor;

namespace Tests.Common.Config;

public sealed class TableContentTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so rows changed through one game are
    /// not meant for the next.
    /// </summary>
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>Also that no column is misspelt: the game itself passes over what it doesn't know.</summary>
    [Trait("Checks", "Content")]
    [Fact]
    public void EveryTableHasAFileAndEveryFileATable()
    {
        game.Open();
        var loading = ConfigurationService.PreloadAllAsync();
        game.StepUntil(() => loading.IsCompleted);
        // The keys get the folder in front, so that they compare directly with the paths that the
        // content lists.
        var tables = TableRuntimeInfo.AllTablesRuntimeInfo.Where(info => info.IsCompatible).ToDictionary(info => $"configurations/{info.FileName}");
        // Files with "+abtest+" in their names belong to no table of their own and would be
        // reported as unknown.
        var files = Application.Content.List("configurations").Where(file => !file.Contains("+abtest+", StringComparison.Ordinal)).ToArray();
        Faults.ExpectNone([.. tables.Keys.Except(files).Select(file => $"{file} is missing."), .. files.Except(tables.Keys).Select(file => $"{file} is no table that the game knows.")]);
        // The row type is the second type argument of the table's base, as in Table<string,
        // StoreLink>. Names are compared with their case, so "Enabled" does not pass for
        // "enabled".
        Faults.ExpectNone(
            from table in tables
            let columns = Column.AllOf(table.Value.TableType.BaseType!.GetGenericArguments()[1]).Select(column => column.Name).ToHashSet()
            from row in ConfigurationCheck.ReadRows(Application.Content.ReadText(table.Key))
            from name in row.Keys
            where !columns.Contains(name)
            select $"{table.Value.FileName}: there is no column \"{name}\".");
    }

    /// <summary>The game itself stops at the first fault, and goes on with older content.</summary>
    [Trait("Checks", "Content")]
    [Fact]
    public void EveryRowHoldsWhatItsColumnsAllow()
    {
        game.Open();
        Faults.ExpectNone(TableRuntimeInfo.AllTablesRuntimeInfo.Where(info => info.IsCompatible).SelectMany(info => ConfigurationCheck.FindFaults(info, Application.Content.ReadText($"configurations/{info.FileName}"))));
    }

    [Trait("Checks", "Content")]
    [Fact]
    public void AllThatATableNamesIsThere()
    {
        // SoundRows cuts a faulty table down to cells that convert, or to no rows, so that one bad
        // cell does not keep the references of other tables from being checked.
        OpenWhole(new SoundRows());
        Faults.ExpectNone(TableRuntimeInfo.AllTablesRuntimeInfo.Where(info => info.IsCompatible).SelectMany(ConfigurationCheck.FindLost));
    }

    [Fact]
    public void AllFaultsOfATableAreNamedAtOnce()
    {
        var weights = TableRuntimeInfo.Of(typeof(DailyBonusWeights));
        // One call names both faults. That "fixedChanceRate" is 0 in all rows holds here too but
        // is not named; the next call, whose only row is otherwise sound, names it.
        Assert.Equal(
            [
                "table_dailyBonusWeights.json, row a: \"variableChanceRate\" is -1, and must be at least 0.",
                "table_dailyBonusWeights.json: It has two rows for b.",
            ],
            ConfigurationCheck.FindFaults(weights, """[ { "key": "a", "variableChanceRate": -1 }, { "key": "b" }, { "key": "b" } ]"""));
        Assert.Equal(["table_dailyBonusWeights.json: \"fixedChanceRate\" is 0 in all rows."], ConfigurationCheck.FindFaults(weights, """[ { "key": "a" } ]"""));

        // A comma after the last row is accepted and changes nothing in the result.
        Assert.Equal(["table_dailyBonusWeights.json: \"fixedChanceRate\" is 0 in all rows."], ConfigurationCheck.FindFaults(weights, """[ { "key": "a" }, ]"""));
        Assert.StartsWith("The content file configurations/table_dailyBonusWeights.json can't be used: line 2: ", Assert.Single(ConfigurationCheck.FindFaults(weights, "[\n{ \"key: \"a\" } ]")));

        Assert.Equal(
            ["table_dailyBonusWeights.json, row a: Failed to convert field \"fixedChanceRate\" value! The input string 'one' was not in a correct format."],
            ConfigurationCheck.FindFaults(weights, """[ { "key": "a", "fixedChanceRate": "one" } ]"""));
        // The row is named by both parts of its key, 11 and 3, although the bad "amount" stands
        // before them.
        Assert.StartsWith(
            "table_qel.bundle_products.json, row 11, 3: Failed to convert field \"amount\" value! ",
            Assert.Single(ConfigurationCheck.FindFaults(TableRuntimeInfo.Of(typeof(BundleProducts)), """[ { "amount": "one", "bundle_id": 11, "product_id": 3 } ]""")));
        // A range names both of its ends: 1800000 is above 86400.
        Assert.Equal(
            ["table_livesToPlay.json, row default: \"rechargeIntervalSeconds\" is 1800000, and must be from 1 to 86400."],
            ConfigurationCheck.FindFaults(TableRuntimeInfo.Of(typeof(LivesToPlay)), """[ { "key": "default", "maxLives": 5, "rechargeIntervalSeconds": 1800000 } ]"""));
        // This rule spans two columns: 5 and 4 are each accepted alone, but not as "min" and
        // "max".
        Assert.Equal(
            ["table_failsCounterSettings.json, row default: \"max\" is below \"min\"."],
            ConfigurationCheck.FindFaults(TableRuntimeInfo.Of(typeof(FailsCounterSettings)), """[ { "key": "default", "min": 5, "max": 4 } ]"""));

        // From here the rows are changed in the loaded tables, after loading, because that is
        // where FindLost looks. The expected lists are complete, so another lost name in the same
        // table would fail the test as well.
        OpenWhole(new FetchablesReader());
        ConfigurationService.Get<LevelDifficultySettings>()[10] = new() { LevelNumber = 10, LevelDifficulty = "Hart" };
        Assert.Equal(["table_levelDifficultySettings.json, row 10: there is no difficulty Hart, which \"levelDifficulty\" names."], ConfigurationCheck.FindLost(TableRuntimeInfo.Of(typeof(LevelDifficultySettings))));
        ConfigurationService.Get<BundleRewards>()["login"] = new() { Key = "login", BundleId = "coin 501" };
        Assert.Equal(["table_bundleRewards.json, row login: there is no bundle coin 501, which \"bundleId\" names."], ConfigurationCheck.FindLost(TableRuntimeInfo.Of(typeof(BundleRewards))));
    }

    /// <summary>A screen or a match that asks for a row that isn't there breaks off.</summary>
    [Trait("Checks", "Content")]
    [Fact]
    public void EveryRowThatTheCodeNamesIsThere()
    {
        game.Open();
        var named = NamedRows.FindAll().ToArray();
        // These three known rows prove that the search works. If it found nothing, the last check
        // would pass without having looked at a row.
        Assert.Contains((typeof(GameplayControlsABTest), "default"), named);
        Assert.Contains((typeof(LevelUnlockables), "pocketRewards"), named);
        Assert.Contains((typeof(StartingWalletBundle), "StartingWalletBundle"), named);
        Faults.ExpectNone(named.Where(row => !NamedRows.IsThere(row)).Select(row => $"{TableRuntimeInfo.Of(row.Table).FileName} has no row \"{row.Key}\", which the game needs."));
    }

    [Fact]
    public void ALevelIsAsHardAsItsRowSays()
    {
        game.Open(new LevelService());
        var rows = ConfigurationService.Get<LevelDifficultySettings>();
        rows[5] = new() { LevelNumber = 5, LevelDifficulty = "Very Hard" };
        rows[6] = new() { LevelNumber = 6, LevelDifficulty = "very hard" };

        // Levels count from 0 and rows from 1: level 4 reads row 5, "Very Hard". Level 5 reads row
        // 6, whose lower-case text is not recognised and gives Normal. Level 9 reads row 10 of the
        // game's own content.
        Assert.Equal(
            [LevelDifficulty.Normal, LevelDifficulty.VeryHard, LevelDifficulty.Normal, LevelDifficulty.Hard],
            new[] { 3, 4, 5, 9 }.Select(LevelService.Instance.GetLevelDifficulty));
    }

    /// <summary>
    /// Setup stands between opening and loading: the load then reads through the given reader.
    /// Stepping the game lets the load go on until it completes.
    /// </summary>
    private void OpenWhole(IFileReader tables)
    {
        game.OpenWhole();
        ConfigurationService.Setup(new(tables));
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
    }
}
