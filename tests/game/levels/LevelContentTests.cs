/*
 * Checks the levels, cities and landmarks that ship with the game, and checks the checker itself
 * with levels that are broken on purpose. The constructor loads the whole game, because Cities and
 * Levels read the world that this brings in. Most content tests gather one message for each fault
 * and hand them all to Faults.ExpectNone, so one run can name several bad places. LoadLayout turns
 * the loading of a layout, which takes frames, into a plain call.
 */
using System.Text.Json;
using Korvelin.Core;
using Korvelin.Localization;
using Rackmoor;

namespace Tests.Game.Levels;

/// <summary>Every level that ships can be played.</summary>
public sealed class LevelContentTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public LevelContentTests()
    {
        game.OpenWhole();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
    }

    private static IEnumerable<CityLayout> Cities => WorldLayoutService.Instance.WorldLayoutData!.Tours.SelectMany(tour => tour.Cities);

    private static IEnumerable<LevelSettings> Levels => Cities.SelectMany(city => city.Levels);

    public void Dispose() => game.Dispose();

    [Trait("Checks", "Content")]
    [Fact]
    public void EveryLevelOfTheWorldIsSound()
    {
        // The query is lazy: layouts are loaded, and the game stepped, only while ExpectNone goes
        // through the faults.
        var faults = Levels.SelectMany(level => new LevelCheck(level, LoadLayout(level)).FindFaults().Select(fault => $"levels/{level.name}: {fault}."));

        Faults.ExpectNone(faults);
    }

    /// <summary>The first lesson will show only roughly where to aim.</summary>
    [Trait("Checks", "Content")]
    [Fact]
    public void TheFirstLevelIsWonWithEveryShotThatIsAboutRight()
    {
        var layout = LoadLayout(WorldLayoutService.Instance.WorldLayoutData!.GetLevel(0)!);
        var table = TableDesign.Load(layout.Table).Cut();
        // 0.125 is exact in binary, so 17 itself is tried, which makes 13 angles. The force grows
        // by 0.05, which is not exact, so whether the last step near 1 is still tried depends on
        // rounding.
        for (var degrees = 15.5f; degrees <= 17; degrees += 0.125f)
        {
            for (var force = 0.5f; force <= 1; force += 0.05f)
            {
                // Each try gets its balls placed afresh, as the shot before has moved them. Only
                // the layout's first ball is put beside the cue ball, which makes it number 1 in
                // shot.Balls.
                var shot = StandardTable.Place(table, layout.CueBall, layout.Balls[0].At);
                shot.Shoot(force, degrees);
                shot.PlayOut();
                Assert.True(shot.Balls[1].PocketOwner is not null, "levels/Level_01 Layout: the first lesson shows only roughly where to aim, and so its ball is missed.");
            }
        }
    }

    [Trait("Checks", "Content")]
    [Fact]
    public void EveryLevelFileBelongsToTheWorldOnce()
    {
        var files = Application.Content.List("levels").Select(file => Path.GetFileNameWithoutExtension(file)!).ToArray();
        // A level takes two files, its settings and its layout, and both names have to be found in
        // the folder.
        var named = Levels.SelectMany(level => new[] { level.name, level.LayoutName }).ToArray();

        // Except compares sets and drops repeats, so a level listed twice would pass the first two
        // checks; the grouping catches it. Only level names are grouped, so two levels may share a
        // layout.
        Faults.ExpectNone(
        [
            .. files.Except(named).Select(file => $"levels/{file}.json belongs to no city of world.json."),
            .. named.Except(files).Select(file => $"levels/{file}.json is missing."),
            .. Levels.GroupBy(level => level.name).Where(same => same.Count() > 1).Select(same => $"world.json: {same.Key} stands there {same.Count()} times."),
        ]);
    }

    /// <summary>
    /// A key without a text comes back unchanged, so a result equal to the key means that the text
    /// is missing.
    /// </summary>
    [Trait("Checks", "Content")]
    [Fact]
    public void EveryCityHasAName() =>
        Faults.ExpectNone(Cities.Where(city => city.NameToLocalize == LocalizationService.GetLocalizedText(city.NameToLocalize)).Select(city => $"world.json: there is no text {city.NameToLocalize}."));

    [Fact]
    public void TheSameTableKeepsItsClothInAnotherCityButNotItsWood()
    {
        // Levels of one city share their colours and collapse into one entry under Distinct. There
        // must be as many entries as cities with a standard table, all with the same cloth and
        // each with its own wood.
        var cities = Cities.Count(city => city.Levels.Any(level => LoadLayout(level).Table == "standard"));
        var tables = Levels.Select(level => (Layout: LoadLayout(level), Level: level)).Where(found => found.Layout.Table == "standard")
            .Select(found => LevelTable.Load(found.Level, found.Layout)!.Picture.Colors).Distinct().ToArray();

        Assert.Equal(cities, tables.Length);
        Assert.Single(tables.DistinctBy(colors => colors.Cloth));
        Assert.Equal(tables.Length, tables.DistinctBy(colors => colors.Wood).Count());
    }

    /// <summary>One that is missing would only be missed by who sees its table.</summary>
    [Trait("Checks", "Content")]
    [Fact]
    public void EveryLandmarkHasAnOutline()
    {
        // OfType drops the cities whose table has no print. For an unknown landmark the outline is
        // empty, which is how a missing one is told.
        var landmarks = Cities.Select(city => city.TableStyle.Print).OfType<string>();

        Faults.ExpectNone(landmarks.Where(landmark => Landmarks.GetOutline(landmark).Length == 0).Select(landmark => $"world.json: map/landmarks.tsv has no {landmark}."));
    }

    /// <summary>Faults that once written would only show in play.</summary>
    [Theory]
    [InlineData("marked balls and an order", """{ "rules": { "targetBallsRule": "On", "sequenceRule": "On" } }""", """{ "number": 1, "at": [0, 0], "isTarget": true, "sequence": 1 }""")]
    [InlineData("an order of balls", """{ "rules": { "sequenceRule": "On" } }""", """{ "number": 1, "at": [0, 0] }""")]
    [InlineData("a rule for late balls", """{ "rules": { } }""", """{ "number": 1, "at": [0, 0], "spawnAt": 2 }""")]
    [InlineData("it needs three rising scores", """{ "rules": { }, "scoreProgression": [500, 400, 900] }""", """{ "number": 1, "at": [0, 0] }""")]
    [InlineData("its last star takes more than the 2500", """{ "rules": { }, "turnConstraints": 5, "scoreProgression": [500, 1000, 2600] }""", """{ "number": 1, "at": [0, 0] }""")]
    [InlineData("its last star takes more than the 1500", """{ "rules": { "spawnerRule": "OnTurnX" }, "turnConstraints": 5, "scoreProgression": [500, 1000, 1600] }""", """{ "number": 1, "at": [0, 0], "spawnAt": 3 }""")]
    [InlineData("there is no transaction enter_levels", """{ "rules": { }, "enterTransactions": ["enter_levels"] }""", """{ "number": 1, "at": [0, 0] }""")]
    [InlineData("the ball at -125, 0", """{ "rules": { } }""", """{ "number": 1, "at": [-125, 0] }""")]
    [InlineData("the ball at 0, 200", """{ "rules": { } }""", """{ "number": 1, "at": [0, 200] }""")]
    [InlineData("the ball at -54, 0", """{ "rules": { } }""", """{ "number": 1, "at": [-54, 0] }""")]
    public void ABadLevelIsFound(string fault, string settings, string ball)
    {
        // Each case breaks one rule and gives the beginning of the message expected. With 5 turns
        // a last star at 2600 is over the limit of 2500; with a ball that comes on turn 3 the
        // limit falls to 1500, so 1600 is already too much.
        var level = JsonSerializer.Deserialize<LevelSettings>(settings, ContentJson.Options)!;
        // With two dollar signs single braces are plain JSON and only {{ball}} is filled in. The
        // cue ball lies at -60, 0, so the case with a ball at -54, 0 puts it just 6 away.
        var layout = JsonSerializer.Deserialize<LevelLayout>($$"""{ "table": "standard", "cueBall": [-60, 0], "balls": [{{ball}}] }""", ContentJson.Options)!;

        // A prefix is enough, since messages go on with details, and the level may have other
        // faults besides.
        Assert.Contains(new LevelCheck(level, layout).FindFaults(), found => found.StartsWith(fault, StringComparison.Ordinal));
    }

    private LevelLayout LoadLayout(LevelSettings level)
    {
        LevelLayout? layout = null;
        // The routine hands its result to a callback, at the latest some frames on, so the game is
        // stepped until it is there.
        ResumableSurrogate.StartResumable(level.LoadLayoutRoutine(loaded => layout = loaded));
        game.StepUntil(() => layout is not null);
        return layout!;
    }
}
