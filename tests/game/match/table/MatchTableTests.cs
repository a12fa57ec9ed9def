/*
 * Checks the table and what is drawn with it: cue sounds and power, how balls are placed, skipped
 * animation, the tap area, camera fitting and themes. The table tests play a level with one object
 * ball, and the camera and theme tests build bare scene nodes in a headless game. Several results
 * appear after a game step, so the tests step before they look.
 */
using System.Numerics;
using Korvelin.Rackmoor.Audio.Events;
using Rackmoor;
using static Tests.Game.Match.PlayedLevel;

namespace Tests.Game.Match;

public sealed class MatchTableTests
{
    /// <summary>
    /// The change of sound lies above 0.7, which itself still counts as weak.
    /// </summary>
    [Theory]
    [InlineData(0.7f, 0.7f, 0)]
    [InlineData(0.75f, 0, 0.75f)]
    public void HardStrokesHaveASoundOfTheirOwn(float force, float weak, float strong)
    {
        // The sound events are shared, so both values are cleared first; the sound that is not
        // played must still read 0 afterwards.
        using var level = new PlayedLevel(Level(new(-60, 0), 0, [new() { Number = 1, At = new(0, 50) }]));
        (AudioEvents.CueWeak.VolumeModifier, AudioEvents.CueStrong.VolumeModifier) = (0, 0);

        level.Match.CurrentTable.TakeShot(force * 685, 0, default);

        Assert.Equal((weak, strong), (AudioEvents.CueWeak.VolumeModifier, AudioEvents.CueStrong.VolumeModifier));
    }

    [Fact]
    public void AStrongerCueStrikesHarder()
    {
        using var level = new PlayedLevel(Level(new(-60, 0), 0, [new() { Number = 1, At = new(0, 50) }]));
        var cue = CueData.SixVictoryCue;
        Assert.True(cue.CalculatedPower > CueData.OneBeginnerCue.CalculatedPower);
        CueVariables.Instance.currentCueData.Value = cue;

        level.Strike(Vector2.Zero, 1);

        // The shot runs along the x axis from (-60, 0) to the centre, so the x part of the
        // velocity is the whole speed. It is read straight after the strike, before rolling can
        // slow the ball.
        Assert.Equal(cue.CalculatedPower, level.CueBall.Velocity.X, 0.01f);
    }

    [Fact]
    public void BallsAreRackedALittleUnevenlyTheSameWayEachTime()
    {
        using var level = new PlayedLevel(Level(new(-60, 0), 0, [new() { Number = 1, At = new(0, 50) }]));
        var place = level.Ball(1).Position;
        // The lower bound proves that the ball was moved at all, and the upper one that the shift
        // stays tiny. The replay must then give the very same shift.
        Assert.InRange(Vector2.Distance(new(0, 50), place), 0.0001f, 0.01f);

        level.Replay();

        Assert.Equal(place, level.Ball(1).Position);
    }

    [Fact]
    public void AShotThatIsSkippedEndsWhereItWouldHaveRolled()
    {
        // The positions are compared exactly, so skipping has to run the same steps as rolling
        // does, not an estimate of the end.
        Assert.Equal(Play(table => table.SkipTableAnimation()), Play(_ => { }));

        static Vector2 Play(Action<Table> begin)
        {
            using var level = new PlayedLevel(Level(new(-60, 0), 0, [new() { Number = 1, At = new(0, 3) }]));
            level.Strike(Vector2.Zero, 0.5f);
            begin(level.Match.CurrentTable);
            level.WaitForTurn();
            return level.Ball(1).Position;
        }
    }

    [Fact]
    public void ClicksCountUpToTheEdgeOfTheirArea()
    {
        using var level = new PlayedLevel(Level(new(-60, 0), 0, [new() { Number = 1, At = new(0, 50) }]));
        var table = level.Match.CurrentTable;

        // The lower left corner counts as inside, but the right and upper edges do not.
        Assert.True(table.IsPointWithinTable(new(-142.5f, -75)));
        Assert.False(table.IsPointWithinTable(new(142.5f, 0)));
        Assert.False(table.IsPointWithinTable(new(0, 75)));

        table.ShowTableBounds();
        Assert.NotNull(Application.Scenes.FindNode("Debug Tap Area"));
        table.HideTableBounds();
        // The node is looked for after one step, since hiding need not remove it from the scene at
        // once.
        level.Game.Step();
        Assert.Null(Application.Scenes.FindNode("Debug Tap Area"));
    }

    [Fact]
    public void ACameraFitsAModelAndZoomsIn()
    {
        using var game = new HeadlessGame();
        var model = new MeshRenderer { Mesh = new() { Positions = [new(-30, -10, 0), new(30, -10, 0), new(0, 10, 0)] } };
        game.Show(new SceneNode("Model") { model });
        var camera = new Camera();
        var fitting = new CameraSizeToRenderModel { modelRenderer = model, offsetPercentage = 0.1f };
        game.Show(new SceneNode("Camera") { camera, fitting });
        // The model reaches 30 to either side, and the margin of 0.1 makes that 30 × 1.1 = 33.
        Assert.Equal(33, camera.OrthographicSize, 0.001f);

        fitting.zoomPercentage = 0.5f;
        game.Step();
        game.Step();
        // A zoom of 0.5 halves the fitted size, 33 × 0.5 = 16.5.
        Assert.Equal(16.5f, camera.OrthographicSize, 0.001f);
    }

    [Fact]
    public void AThemeReplacesMaterialsByName()
    {
        using var game = new HeadlessGame();
        Material[] own = [new("wood", Color.Black), new("cloth", Color.Black), new("metal", Color.Black)];
        // The empty slot has to survive the theme in its place, as the list is compared slot by
        // slot.
        var renderer = new MeshRenderer { Materials = [.. own, null] };
        var theme = new TableTheme { materials = [new("cloth", Color.White)] };
        game.Show(new SceneNode("Table") { new TableThemeSetter { theme = theme }, new SceneNode("Mesh") { renderer } });

        Assert.Equal([own[0], theme.materials[0], own[2], null], renderer.Materials);
        // A theme without replacements must bring back the mesh's own materials, so these have to
        // be remembered when a theme is first applied.
        TableThemeSetter.SetTheme(new(), renderer.Node);
        Assert.Same(own[0], renderer.Materials[0]);
    }
}
