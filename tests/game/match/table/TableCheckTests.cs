/*
 * Hands deliberately broken designs, files and ball layouts to the checks for tables, and compares
 * the faults they report. Most cases start from StandardTable.Design and change one thing, so that
 * a fault can be traced to that change: FindFaults swaps the cushions, FaultOf the shape of a lone
 * pocket, and Aim the further aim of the first pocket. Where a list is compared with Assert.Equal,
 * it must hold these faults alone and in this order; Assert.Contains lets others stand beside the
 * expected one.
 */
using System.Numerics;
using System.Text.Json;
using Rackmoor;

namespace Tests.Game.Match;

public sealed class TableCheckTests
{
    /// <summary>
    /// The points run clockwise, and the tests below rely on their order and on where the loop
    /// begins.
    /// </summary>
    private static readonly Vector2[] Rails = StandardTable.Design.Cushions[0].Points;
    /// <summary>
    /// A square of 28 by 28 round the middle, down the left side, along the bottom and up the
    /// right: counter-clockwise with Y upwards.
    /// </summary>
    private static readonly Vector2[] Island = [new(-14, 14), new(-14, -14), new(14, -14), new(14, 14)];

    [Fact]
    public void ASoundTableHasNoFaults()
    {
        Assert.Empty(FindFaults());
        Assert.Empty(FindFaults(islands: Island));
    }

    [Fact]
    public void EveryFaultOfACushionIsNamed()
    {
        // The spread makes a new array, so the shared Rails keep their order for the other tests.
        Assert.Equal(["cushion \"rails\" has to run clockwise"], FindFaults([.. Rails.Reverse()]));
        Assert.Equal(["cushion \"island\" has to run counter-clockwise, as an island"], FindFaults(islands: [.. Island.Reverse()]));
        // A bow tie: the side from (50, 50) to (-50, -50) meets the closing side from (50, -50) to
        // (-50, 50) at the origin.
        Assert.Equal(["cushion \"rails\" crosses itself"], FindFaults([new(-50, 50), new(50, 50), new(-50, -50), new(50, -50)]));
        // Moving the first six points to the end leaves the outline the same and only shifts where
        // it begins.
        Assert.Contains("pocket \"top left\" lies where a cushion begins: begin it in the middle of a rail", FindFaults([.. Rails[6..], .. Rails[..6]]));
        // Leaves out the second point, the one that lies in the mouth of the top pocket.
        Assert.Contains("pocket \"top\" has no point of a cushion in its mouth", FindFaults([Rails[0], .. Rails[2..]]));
    }

    [Fact]
    public void EveryFaultOfAPocketIsNamed()
    {
        Assert.Contains("no ball gets through", FaultOf(throat: 2));
        Assert.Contains("not far enough behind", FaultOf(pull: -1));
        Assert.Contains("no room", FaultOf(catching: 5.2f));
        Assert.Contains("jaw circle", FaultOf(jaws: 16));
        Assert.Contains("exactly at a corner", FaultOf(HoleForm.Circle));

        // A call changes one argument and leaves the others at values that raise no fault of their
        // own, or Assert.Single would fail.
        static string FaultOf(HoleForm form = HoleForm.Keyhole, float throat = 10, float pull = 60, float catching = 4, float jaws = 10)
        {
            // The circle is centred right on the corner, which is the fault wanted. The keyhole
            // sits 4 units further out on both axes and is turned by -45 degrees.
            var at = form == HoleForm.Circle ? new Vector2(127, 63.5f) : new(131, 67.5f);
            var shape = new PocketShape { Type = PocketType.CornerPocket, Form = form, Radius = 9, ThroatWidth = throat, ThroatAngle = throat, ThroatLength = 24, PullDistance = pull, CatchRadius = catching, JawRadius = jaws };
            return Assert.Single(new TableCheck(new() { Cushions = [new("rails", Rails)], PocketShapes = new() { ["odd"] = shape }, Pockets = [new("top right", "odd", at, form == HoleForm.Circle ? 0 : -45)] }).FindFaults());
        }
    }

    [Fact]
    public void APocketMayBeAimedAtInMorePlacesIfTheyLieInIt()
    {
        Vector2 deeper = new(125, 61.5f);
        // The pocket's own aim stays first and the further one is added behind it.
        Assert.Equal([StandardTable.Cut().Pockets[0].GetDefaultAimPosition(), deeper], Aim(deeper).Cut().Pockets[0].AimPositions);
        Assert.Empty(new TableCheck(Aim(deeper)).FindFaults());
        // By the opposite corner, well out on the cloth, and on the right rail but below the
        // pocket.
        foreach (var beside in new Vector2[] { new(-125, 61.5f), new(100, 45), new(127, 50) })
        {
            Assert.Equal(["pocket \"top right\" is aimed at where no ball drops into it"], new TableCheck(Aim(beside)).FindFaults());
        }

        static TableDesign Aim(Vector2 at)
        {
            var design = StandardTable.Design;
            // The with expression copies the pocket, so the design it came from keeps its aims.
            return new() { Cushions = design.Cushions, PocketShapes = design.PocketShapes, Pockets = [design.Pockets[0] with { MoreAims = [at] }, .. design.Pockets[1..]] };
        }
    }

    [Fact]
    public void DoubledNamesAndUnknownShapesAreNamed()
    {
        var design = StandardTable.Design;
        // Adds an exact copy of the first pocket, and the second one under a new name with a shape
        // that is not in PocketShapes.
        var doubled = new TableDesign { Cushions = design.Cushions, PocketShapes = design.PocketShapes, Pockets = [.. design.Pockets, design.Pockets[0], design.Pockets[1] with { Name = "odd", Shape = "star" }] };

        Assert.Equal(["more than one pocket is called \"top right\"", "pocket \"odd\" has the unknown shape \"star\""], new TableCheck(doubled).FindFaults());
    }

    [Fact]
    public void ATableThatCantBePlayedIsRefusedWithItsFile()
    {
        var folder = Directory.CreateTempSubdirectory("broken-table-").FullName;
        Directory.CreateDirectory(Path.Combine(folder, "tables"));
        // Two points enclose nothing, so the file is readable JSON but no table.
        File.WriteAllText(Path.Combine(folder, "tables/broken.json"), """{ "cushions": [{ "name": "rails", "points": [[0, 0], [9, 9]] }], "pocketShapes": {}, "pockets": [] }""");
        // The application is disposed at the end of this block, before its folder is deleted.
        using (new Application(new() { ContentFolder = folder, DataFolder = folder, ConfigFolder = folder, CacheFolder = folder }))
        {
            var message = Assert.Throws<ContentException>(() => TableTemplate.Get("broken")).Message;
            Assert.Contains("tables/broken.json", message);
            Assert.Contains("cushion \"rails\" needs three points", message);
        }

        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void AnUnknownWoodIsAFaultOfTheFileAndAnUnknownLandmarkIsLeftOut()
    {
        Assert.Equal(new(TableWood.Oak, TableMetal.Silver), Read("""{ "wood": "oak", "metal": "silver" }"""));
        Assert.Contains("$.wood", Assert.Throws<JsonException>(() => Read("""{ "wood": "oka" }""")).Message);

        using var game = new HeadlessGame();
        using var painted = Pictures.Paint(TableTemplate.Get("standard", new(Print: "clock-towr")).Picture, new(200, 100), 1);
        // Reached only if the painting went through: the misspelt landmark is reported as an
        // error, not thrown.
        game.ExpectError("clock-towr");

        static TableStyle? Read(string style) => JsonSerializer.Deserialize<TableStyle>(style, ContentJson.Options);
    }

    [Fact]
    public void EveryFaultOfTheBallsIsNamed()
    {
        // Number 15 and a height of 61 are still allowed; 16 and 80, below, are not.
        Assert.Empty(FaultsOf(new() { Number = 1, At = new(60, 0) }, new() { Number = 15, At = new(60, 61) }));
        Assert.Equal(["more than one ball is called \"1\""], FaultsOf(new() { Number = 1, At = new(60, 0) }, new() { Number = 1, At = new(0, 0) }));
        // One ball can have two faults, and the first must not hide the second.
        Assert.Equal(["there is no ball 16", "the ball at 20, 80 lies beyond the cushions"], FaultsOf(new LevelBall { Number = 16, At = new(20, 80) }));

        static IReadOnlyList<string> FaultsOf(params LevelBall[] balls) =>
            new LevelLayout { Table = "standard", CueBall = new(-60, 0), Balls = balls }.FindFaults(StandardTable.Cut());
    }

    private static IReadOnlyList<string> FindFaults(Vector2[]? rails = null, Vector2[]? islands = null)
    {
        var design = StandardTable.Design;
        // The names given here are the ones quoted in the fault texts. Without islands the table
        // has the rails as its one cushion.
        CushionDesign[] cushions = islands is null ? [new("rails", rails ?? Rails)] : [new("rails", rails ?? Rails), new("island", islands)];
        return new TableCheck(new() { Cushions = cushions, PocketShapes = design.PocketShapes, Pockets = design.Pockets }).FindFaults();
    }
}
