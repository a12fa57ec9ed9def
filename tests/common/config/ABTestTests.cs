using System.Collections;
using System.Globalization;
using Korvelin.ABTest;
using Korvelin.Configuration;
using Rackmoor;

namespace Tests.Common.Config;

/// <summary>Cells that are not the same for every player.</summary>
public sealed class ABTestTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly TableTexts texts = new();

    public ABTestTests()
    {
        game.Open();
        ConfigurationService.Setup(new(texts));
        ABTestService.RegisterConfigurationABTestPlugin();
        ABTestService.RegisterConfigurationABTestPlugin();
        texts.Write<LivesToPlay>("""[ { "key": "default", "maxLives": 5, "rechargeIntervalSeconds": 1800 } ]""");
    }

    public void Dispose() => game.Dispose();

    private static (int MaxLives, float Seconds) Row => ConfigurationService.Get<LivesToPlay>()["default"] is var row ? (row.MaxLives, row.RechargeIntervalSeconds) : default;

    [Fact]
    public void AGroupHasItsValueAtOnceAndWhoLeavesTheTestThatOfControl()
    {
        texts.WriteOverrides<LivesToPlay>($"[ {Test("lives", "maxLives", """ "Control": 6, "a": 7 """)}, {Test("lives", "rechargeIntervalSeconds", """ "a": "60" """)} ]");
        var row = Row;
        Assert.Equal((6, 1800), row);
        var changes = new CountChanges();
        ConfigurationService.AddPlugin(changes);

        ABTestService.SetUserGroups(("lives", "a"), ("another", "b"));
        Assert.Equal((7, 60), Row);
        Assert.Equal(["lives"], ABTestService.AllTests.Select(test => test.TestName));
        Assert.Equal(["lives", "another"], ABTestService.ActiveTestNames);

        // It lasts through new content.
        ConfigurationService.ClearEntireCache();
        Assert.Equal((7, 60), Row);

        // Without a value for Control, a cell stays as it is.
        ABTestService.RemoveUserFromTests("lives");
        Assert.Equal((6, 60), Row);
        Assert.Equal(("Control", 3), (ABTestService.GetActiveUserGroup("lives"), changes.Count));
    }

    [Fact]
    public void AValueThatIsRefusedLeavesTheOldOne()
    {
        texts.WriteOverrides<LivesToPlay>($"[ {Test("lives", "maxLives", """ "Control": 6, "a": -1 """)} ]");
        Assert.Equal(6, Row.MaxLives);
        Assert.Throws<FormatException>(() => ABTestService.SetUserGroups(("lives", "a")));
        Assert.Equal(6, Row.MaxLives);
    }

    /// <summary>Whichever end of a range is written first.</summary>
    [Theory]
    [InlineData("max 2, min 1", 1, 2)]
    [InlineData("min 12, max 15", 12, 15)]
    [InlineData("max 1, min 2", null, null)]
    [InlineData("max 4", null, null)]
    [InlineData("min 11", null, null)]
    public void AGroupMovesBothEndsOfARangeTogether(string cells, int? min, int? max)
    {
        texts.Write<FailsCounterSettings>("""[ { "key": "default", "min": 5, "max": 10 } ]""");
        texts.WriteOverrides<FailsCounterSettings>($"[ {string.Join(", ", cells.Split(", ").Select(cell => cell.Split(' ')).Select(cell => Test("lives", cell[0], $"\"a\": {cell[1]}")))} ]");
        var row = ConfigurationService.Get<FailsCounterSettings>()["default"];
        var refusal = Record.Exception(() => ABTestService.SetUserGroups(("lives", "a")));
        Assert.Equal((min ?? 5, max ?? 10, min is null), (row.Min, row.Max, refusal is FormatException));
    }

    [Fact]
    public void ASegmentHasItsValueUnlessATestDecides()
    {
        texts.WriteOverrides<LivesToPlay>($$"""
            [
              { "column": "maxLives", "pk": { "any": "default" }, "segment_values": { "default": 10, "rich": 20, "new": {{Test("gift", "rechargeIntervalSeconds", """ "Control": 100, "a": 200 """)}} } }
            ]
            """);
        Assert.Equal((10, 100), Row);

        var service = (DefaultABTestServiceImplementation)ABTestService.Implementation;
        service.ActiveSegment = "rich";
        Assert.Equal(20, Row.MaxLives);
        ABTestService.SetUserGroups(("gift", "a"));
        service.ActiveSegment = "new";
        Assert.Equal((20, 200), Row);

        game.Restart();
        Assert.Equal("new", ABTestService.ActiveSegment);
    }

    [Fact]
    public void AGroupWithoutANameIsRefusedAndTheOthersCount()
    {
        var error = Assert.Throws<ArgumentNullException>(() => ABTestService.SetUserGroups(("", "a"), ("lives", "b")));
        Assert.Equal("ABTest user groups cannot contain null!: Test name: Group:a ", error.ParamName);
        Assert.Equal("b", ABTestService.GetActiveUserGroup("lives"));
    }

    /// <summary>What a designer or the server has got wrong must not pass for a table without overrides.</summary>
    [Theory]
    [InlineData("[ 5 ]")]
    [InlineData("""[ { "column": "maxLives", "pk": { "key": "default" } } ]""")]
    [InlineData("""[ { "test": "lives", "pk": { "key": "default" }, "group_values": { "Control": 1 } } ]""")]
    [InlineData("""[ { "test": "lives", "column": "maxLives", "pk": { "key": "default" }, "group_values": { "Control": "many" } } ]""")]
    public void ABrokenOverrideFailsTheLoad(string json)
    {
        texts.WriteOverrides<LivesToPlay>(json);
        var loading = ConfigurationService.PreloadAllAsync();
        game.StepUntil(() => loading.IsCompleted);
        Assert.Contains("configurations/table_+abtest+livesToPlay.json", loading.Exception!.InnerException!.Message);
    }

    /// <summary>The game itself passes over a row or column that isn't there, and whoever leaves a test without Control would keep its value.</summary>
    [Trait("Checks", "Content")]
    [Fact]
    public void WhatShipsNamesCellsThatExistAndHasAControlGroup()
    {
        ConfigurationService.Setup(new(new FetchablesReader()));
        var files = Application.Content.List("configurations").Where(address => address.Contains("+abtest+", StringComparison.Ordinal)).ToList();
        foreach (var info in TableRuntimeInfo.AllTablesRuntimeInfo.Where(info => files.Remove($"configurations/{TableOverrides.GetFileName(info)}")))
        {
            var table = JsonDataParser.Read(info, new FetchablesReader());
            var found = TableOverrides.Read(table, new FetchablesReader().ReadFileAsText(TableOverrides.GetFileName(info)))!;
            var file = TableOverrides.GetFileName(info);
            Faults.ExpectNone(found.Tests.Where(test => !test.Values.ContainsKey("Control")).Select(test => $"{file}: {test.TestName} has no value for \"Control\"."));
            IUserSegmentation[] cells = [.. found.Tests, .. found.Segments, .. found.Segments.SelectMany(segment => segment.GetABTestData())];
            foreach (var cell in cells)
            {
                Assert.True(((IDictionary)table).Contains(table.ParsePrimaryKey(cell.PK)), $"{file}: {info.FileName} has no row {string.Join(", ", cell.PK)}.");
                Assert.True(Column.AllOf(info.TableType.BaseType!.GetGenericArguments()[1]).Exists(column => column.Name == cell.ColumnName), $"{file}: {info.FileName} has no column {cell.ColumnName}.");
            }

            // A player gets all values of his group together.
            foreach (var group in cells.SelectMany(cell => cell.Values.Select(value => (Cell: cell, Group: value.Key, value.Value))).Where(value => value.Value is not TestData).GroupBy(value => ((value.Cell as TestData)?.TestName, value.Group)))
            {
                var refusal = Record.Exception(() => JsonDataParser.Read(info, new FetchablesReader()).ReplaceValues(group.Select(value => (table.ParsePrimaryKey(value.Cell.PK), value.Cell.ColumnName, value.Value))));
                Assert.True(refusal is null, $"{file}, {group.Key.Group}: {refusal?.Message}");
            }
        }

        Faults.ExpectNone(files.Select(file => $"{file}: there is no such table."));
    }

    [Fact]
    public void TheRefillOfLivesCostsWhatTheTestersWant()
    {
        game.RestartWhole();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => !loading.IsRunning);
        var test = ABTestService.AllTests.Single(test => test.TestName == "LivesToPlay_ConsumableCosts_v1");
        Assert.All(test.Values, price =>
        {
            ABTestService.SetUserGroups((test.TestName, price.Key));
            Assert.Equal(Convert.ToInt64(price.Value, CultureInfo.InvariantCulture), EconomyWrapper.CoinPrice("buy_life_refill"));
        });
    }

    private static string Test(string name, string column, string values) =>
        $$"""{ "test": "{{name}}", "column": "{{column}}", "pk": { "key": "default" }, "group_values": { {{values}} } }""";

    private sealed class CountChanges : IConfigurationPlugin
    {
        public int Count { get; private set; }

        public void OnProcessedTable(ITable table, TableRuntimeInfo info, IFileReader fileReader)
        {
        }

        public void OnTablesCacheClear()
        {
        }

        public void OnTableDataModified() => Count++;
    }
}
